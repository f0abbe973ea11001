// The round playhouse of plaster, timber and thatch, open to the sky.
import { arch, C, CX, cut, GROUND, HOLLOW, INK, lerp, type Pen, type Point, wash } from '../kit'

const PLASTER = '#fbf4e4'
const TIMBER = '#5a3a24'
const STRAW = '#f2c25a'

/** Half the width of the wall. */
const WALL = 196

/** How far the near edge of a ring of radius r dips at x, as we look down on it. */
const dip = (x: number, r = WALL) => (30 / WALL) * Math.sqrt(Math.max(0, r ** 2 - (x - CX) ** 2))

/** The near edge of a ring whose ends are at the height y, from left to right. */
function nearEdge(y: number, r = WALL): Point[] {
  return Array.from({ length: 41 }, (_, i) => {
    const x = lerp(CX - r, CX + r, i / 40)
    return [x, y + dip(x, r)]
  })
}

export function globeTheatre(g: Pen) {
  g.ellipse(CX, 136, 168, 30, STRAW)
  g.ellipse(CX, 135, 128, 15, '#8a6a4a', { lw: 5 })

  g.rect(235.5, 18, 9, 80, 3, TIMBER, { lw: 3.5 })
  g.poly([[243, 22], [332, 36], [243, 54]], C.red, { lw: 5 })
  g.circle(CX, 16, 8, C.gold, { lw: 4 })

  g.rect(196, 96, 88, 50, 4, PLASTER, { lw: 5.5 })
  for (const x of [226, 254]) g.line([[x, 100], [x, 143.5]], TIMBER, 6, { cap: 'butt' })
  g.poly([[184, 100], [CX, 66], [296, 100]], STRAW, { lw: 5.5 })

  timberedWall(g)
  arch(g, CX, GROUND, 60, 42, C.woodDark, { lw: 5.5 })
  g.line([[CX, 380], [CX, GROUND]], INK, 3, { alpha: 0.4 })
  nearThatch(g)
}

function timberedWall(g: Pen) {
  const posts = Array.from({ length: 11 }, (_, k) => CX - WALL * Math.cos((k * Math.PI) / 10))
  cut(g, [...nearEdge(206), ...nearEdge(390).reverse()], PLASTER, () => {
    for (const y of [276, 344]) g.line(nearEdge(y), TIMBER, 10)
    for (const x of posts) g.line([[x, 200], [x, GROUND]], TIMBER, 10)
    for (const bay of [2, 3, 6, 7]) {
      const [x, w] = [(posts[bay] + posts[bay + 1]) / 2, 0.36 * (posts[bay + 1] - posts[bay])]
      for (const y of [236, 304]) g.rect(x - w / 2, y + dip(x), w, 26, 4, HOLLOW, { lw: 3.5 })
    }
    g.rect(80, 200, 30, 220, 0, '#000000', wash(0.05))
    g.rect(380, 200, 60, 220, 0, '#000000', wash(0.08))
  })
}

function nearThatch(g: Pen) {
  const ridge = nearEdge(136, 168)
  const eaves = nearEdge(206, WALL + 10)
  const stalk = (i: number, from: number, to: number) =>
    [from, to].map((u): Point => [lerp(ridge[i][0], eaves[i][0], u), lerp(ridge[i][1], eaves[i][1], u)])
  cut(g, [...ridge, ...eaves.toReversed()], STRAW, () => {
    for (let i = 1; i < 40; i += 2) g.line(stalk(i, 0, 0.9), '#d39a32', 3.5, { alpha: 0.7 })
    for (let i = 8; i <= 32; i += 4) g.line(stalk(i, 0.3, 0.6), '#ffe08a', 4)
  })
}
