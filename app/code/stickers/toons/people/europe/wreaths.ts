// What girls wear on their heads for a feast: flowers, candles and the kokoshnik.
import { darker, type Pen } from '../../../kit'
import { choicesOf, headEdge, type ToonHead, type ToonSpec } from '../../rig'
import { outline, streak, symmetric } from '../kit/fitting'
import { colorsOf, FLAT, GLOW } from '../kit/grips'
import { bandOver, C, choices, drawEmblem, flowerAt, GOLD, patterned, RED, rad, WHITE } from '../kit'
import { LEAF, leafAt } from './millinery'

export function kokoshnik(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim, pearls, gem } = choices(spec, { color: RED, trim: GOLD, pearls: WHITE, gem: C.sky })
  const { rx, ry } = head
  const base = -0.34 * ry
  const w = rx + 16
  const overHead = [[rx - 3, base], [0.7 * rx, -0.92 * ry, 0, -0.92 * ry]]

  const halo = symmetric(
    [0, -ry - 66], [0.3 * w, -ry - 44, w + 12, -ry - 44, w, base], ...overHead,
  )
  patterned(g, halo, color, () => {
    for (const [edge, width] of [[darker(color, 0.3), 26], [trim, 22]] as const)
      g.mirror(0, () => streak(g, overHead, edge, width))
    g.mirror(0, () => {
      flowerAt(g, 0.56 * rx, -ry - 9, 9, trim, { middle: pearls, lw: 1.5 })
      for (const [u, up] of [[0.24, 38], [0.5, 29], [0.72, 14], [0.85, -6]])
        g.circle(u * w, -ry - up, 4.4, pearls, { lw: 1.5 })
    })
    g.circle(0, -ry - 50, 4.4, pearls, { lw: 1.5 })
  })
  g.poly([[0, -ry - 39], [10, -ry - 25], [0, -ry - 11], [-10, -ry - 25]], gem, { lw: 3.5 })
  g.shine(-2, -ry - 28, 2, 4, 0.5, 0.7)
}

export function wreathRibbons(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { ribbons } = choices(spec, { ribbons: [] as string[] })
  for (const [i, color] of ribbons.entries()) {
    const pair = Math.floor(i / 2)
    const [from, x, end] = [rx + 2 + 5 * pair, rx + 31 + 17 * pair, ry + 66 - 14 * pair]
    const ribbon = outline(
      [from - 8, -0.5 * ry], [x - 2, 0, x - 16, ry, x - 6, end], [x, end - 8], [x + 8, end - 2],
      [x - 3, ry, x + 12, -4, from, -0.66 * ry],
    )
    g.path(ribbon, color, { lw: 4, flip: i % 2 === 0 })
  }
}

export function wreath(g: Pen, head: ToonHead, spec: ToonSpec) {
  const colors = colorsOf(choicesOf(spec.hat), [RED, GOLD, C.sky, WHITE, C.rose])
  const { middle } = choices(spec, { middle: '' })
  for (let angle = 215; angle < 336; angle += 22) leafAt(g, ...headEdge(head, angle, 18), 24, rad(angle))
  for (let i = 0; i < 7; i++)
    flowerAt(g, ...headEdge(head, 204 + 22 * i, 3), 15.5, colors[i % colors.length], {
      middle: middle || (i % 2 ? C.orange : GOLD), lw: 2.5,
    })
}

export function candleCrown(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: WHITE })
  for (const u of [-0.66, -0.34, 0, 0.34, 0.66])
    g.at(u * head.rx, -head.ry * Math.sqrt(1 - u * u) - 44, () => {
      g.circle(0, -9, 15, GLOW, { lw: 0, alpha: 0.5 })
      g.rect(-5.5, 0, 11, 44, 2, color, { lw: 3.5 })
      drawEmblem(g, 'flame', 0, -11, 10, C.orange, 2.5)
      g.ellipse(0, -7, 2.2, 3.4, C.lemon, FLAT)
    })

  bandOver(g, head, LEAF, { width: 11, from: 206, to: 334, grow: 3 })
  for (let i = 0; i < 9; i++) {
    const angle = 212 + 14.5 * i
    leafAt(g, ...headEdge(head, angle, i % 2 ? 6 : 0), 22, rad(angle + (i % 2 ? 55 : 125)))
  }
}

export function hairFlower(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { side, size, color, middle } = choices(spec, { side: 'left', size: 17, color: RED, middle: GOLD })
  const out = side === 'right' ? 1 : -1
  const [x, y] = headEdge(head, 270 + 50 * out)
  leafAt(g, x + out * size, y + 0.9 * size, 1.6 * size, 0.8 * out)
  flowerAt(g, x, y, 1.2 * size, color, { middle })
}
