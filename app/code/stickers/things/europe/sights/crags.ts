// High rocks: one with a castle on it, and the Matterhorn.
import { arch, archHole, BARE, C, cut, GROUND, HOLLOW, INK, type Pen, type Point, wash } from '../../kit'
import { gleam, row } from '../props'

const WALL = '#fcf7ec'
const WALL_SHADE = '#e4dfd3'
const ROOF = '#4f86d6'

export function cragCastle(g: Pen) {
  g.rect(166, 20, 5, 30, 2, C.woodDark, { lw: 4 })
  g.poly([[173, 22], [206, 31], [173, 41]], C.red, { lw: 4.5 })
  roundTower(g, 128, 190, 38, 44)
  roundTower(g, 168, 106, 36, 60)

  g.rect(186, 152, 126, 150, 3, WALL)
  g.rect(190, 211, 118, 8, 0, WALL_SHADE, BARE)
  for (const sill of [202, 256]) {
    for (const x of row(210, 26, 4)) arch(g, x, sill, 14, 30, HOLLOW, { lw: 3.5 })
  }
  g.poly([[178, 158], [198, 106], [300, 106], [320, 158]], ROOF)
  gleam(g, [[212, 116], [200, 148]], 5)
  roundTower(g, 330, 128, 36, 54)

  gatehouse(g)
  crag(g)
  for (const [x, s] of [[76, 1], [118, 0.7], [410, 0.9], [300, 0.6]]) fir(g, x, s)
}

function roundTower(g: Pen, x: number, top: number, w: number, cone: number) {
  g.rect(x - w / 2, top, w, 300 - top, 3, WALL)
  g.rect(x + 0.2 * w - 3, top + 3, 0.3 * w, 290 - top, 0, WALL_SHADE, BARE)
  g.poly([[x - w / 2 - 8, top + 6], [x, top - cone], [x + w / 2 + 8, top + 6]], ROOF)
  gleam(g, [[x - 4, top - 0.6 * cone], [x - 0.3 * w, top - 6]], 5)
  for (let y = top + 26; y < 250; y += 48) g.rect(x - 4.5, y, 9, 20, 4.5, HOLLOW, { lw: 3.5 })
}

function gatehouse(g: Pen) {
  const stone = '#f0a07c'
  g.rect(348, 212, 70, 90, 3, stone)
  for (const x of row(348, 19, 4)) g.rect(x, 198, 13, 20, 3, stone, { lw: 5 })
  g.rect(351.5, 215, 63, 8, 0, stone, BARE) // makes the merlons one with the wall
  archHole(g, 383, 300, 30, 66, C.woodDark)
}

function crag(g: Pen) {
  cut(g, [
    [26, 420], [48, 364], [82, 344], [96, 304], [126, 276], [170, 266], [214, 276],
    [262, 264], [318, 274], [366, 262], [408, 278], [426, 320], [446, 350], [456, 420],
  ], C.rock, () => {
    g.poly([[262, 264], [318, 274], [300, 340], [330, 440], [230, 440], [248, 330]], C.rockDark, BARE)
    g.poly([[408, 278], [426, 320], [446, 350], [460, 440], [392, 440], [398, 340]], C.rockDark, BARE)
    g.poly([[96, 304], [126, 276], [170, 266], [150, 330], [110, 350]], C.rockLight, BARE)
    g.poly([[48, 364], [82, 344], [110, 350], [84, 440], [30, 440]], C.rockDark, wash(0.6))
  })
  const cracks: Point[][] = [
    [[170, 266], [150, 330], [172, 376]],
    [[366, 262], [352, 322], [372, 372]],
    [[214, 330], [200, 386]],
  ]
  for (const crack of cracks) g.line(crack, INK, 4, { alpha: 0.35 })
}

function fir(g: Pen, x: number, s: number) {
  g.rect(x - 4 * s, GROUND - 16 * s, 8 * s, 16 * s, 2, C.trunk, { lw: 4 })
  for (const [half, foot, tip] of [[24, 12, 52], [18, 40, 78]]) {
    const y = GROUND - foot * s
    g.poly([[x - half * s, y], [x, GROUND - tip * s], [x + half * s, y]], '#2fa64f', { lw: 5 })
  }
}

export function matterhorn(g: Pen) {
  const snow = (points: Point[]) => g.poly(points, C.snow, { lw: 5 })
  cut(g, [
    [22, 420], [64, 378], [108, 344], [140, 290], [164, 222], [184, 146], [198, 72], [206, 38], [220, 24],
    [234, 44], [248, 92], [274, 116], [292, 172], [332, 220], [352, 276], [398, 328], [432, 380], [458, 420],
  ], '#8f96b8', () => {
    snow([
      [150, 0], [150, 236], [176, 196], [194, 226], [214, 178], [236, 216], [256, 170], [276, 204], [300, 176],
      [360, 176], [360, 0],
    ])

    // Snow on the ledges, and the snowfield at its foot.
    snow([[104, 346], [170, 306], [192, 312], [150, 344]])
    snow([[168, 268], [214, 246], [226, 252], [190, 276]])
    snow([[282, 318], [330, 292], [352, 310], [316, 332]])
    g.path('M10 450 V400 Q70 362 142 388 Q220 412 296 384 Q390 356 470 404 V450 Z', C.snow, { lw: 5 })

    const ridge: Point[] = [[220, 24], [234, 112], [248, 196], [262, 292], [292, 440]]
    g.poly([...ridge, [480, 440], [480, 24]], '#3f4a8c', wash(0.26))
    g.line(ridge, INK, 4, { alpha: 0.4 })
  })
}
