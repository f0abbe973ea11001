// What several of Troy's drawings share: colours, a ring, a goblet and a wheel.
import { BRONZE, C, type Pen, roundShade, shaped, spokedWheel, type SpokedWheelOptions, TAU, tube } from '../kit'

export const PURPLE = '#8a4fe0'
export const SEA_BLUE = '#2f8fdb'
export const NIGHT_BLUE = '#2c3f8f'
export const LEATHER = '#a8673a'
export const LEATHER_DARK = '#7d4a26'
export const SAND = '#f3dca4'
export const SEA = '#2f9fd8'
export const SEA_LIGHT = '#6fd0ff'
export const BLACK = '#000000'

export function ringHandle(g: Pen, x: number, y: number, r: number, width: number, color = BRONZE, lw = 5) {
  tube(g, ctx => ctx.arc(x, y, r, 0, TAU), width, color, lw)
}

/** A golden goblet with the middle of its base on (x, foot). */
export function goblet(g: Pen, x: number, foot: number, tall: number) {
  const half = 0.5 * tall
  const mouth = -tall
  const bottom = -0.46 * tall
  const bulge = 0.48 * tall
  const cup = `M${-half} ${mouth} H${half} Q${bulge} ${bottom} 0 ${bottom} Q${-bulge} ${bottom} ${-half} ${mouth} Z`
  g.at(x, foot, () => {
    g.ellipse(0, -4, 0.34 * tall, 7, C.goldDark, { lw: 5 })
    g.rect(-5, -0.52 * tall, 10, half, 4, C.gold, { lw: 4.5 })
    shaped(g, cup, C.gold, outline => {
      roundShade(g, outline, 0.26 * tall, C.goldDark, 0.5)
      g.shine(-0.24 * tall, -0.8 * tall, 4, 0.12 * tall, 0, 0.6)
    }, { lw: 5 })
    g.ellipse(0, mouth, half, 7, C.goldLight, { lw: 4.5 })
  })
}

export function trojanWheel(g: Pen, x: number, y: number, r: number, opts: SpokedWheelOptions) {
  spokedWheel(g, x, y, r, { spokes: 6, band: 13, hub: BRONZE, cap: C.metalLight, ...opts })
}
