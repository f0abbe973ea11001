// What floats over a scene: clouds, rain, the moon and a rainbow.
import { C, CX, FLAT, type Lump, oval, type Pen, puff, shaped, TAU, traceBand, traceCrescent } from '../kit'

const MOONLIGHT = '#ffe98a'
const MOON_SHADE = '#f7da6e'
const CRATER = '#f0cd5c'

interface CloudOptions {
  color?: string
  shade?: string
  /** The edges of lumps, between two angles, where they lie over their neighbours. */
  creases?: [...lump: Lump, from: number, to: number][]
}

/** A cloud with a flat, shaded base. */
function cloud(
  g: Pen, lumps: readonly Lump[], floor: number, { color = C.white, shade = C.snowShade, creases = [] }: CloudOptions = {},
) {
  const from = Math.min(...lumps.map(([x, , r]) => x - r))
  const to = Math.max(...lumps.map(([x, , r]) => x + r))
  const inside = () => {
    for (const [x, y, r, start, end] of creases) g.path(ctx => ctx.arc(x, y, r, start, end), null, { lw: 5, alpha: 0.25 })
    g.ellipse((from + to) / 2, floor + 6, (to - from) / 2, 30, shade, FLAT)
    const [x, y, r] = lumps.reduce((lit, lump) => (lump[0] + lump[1] < lit[0] + lit[1] ? lump : lit))
    g.shine(x - 0.3 * r, y - 0.6 * r, 0.28 * r, 0.12 * r, -0.5, 0.6)
  }
  puff(g, [...lumps, ...stuffing(lumps, floor)], color, { floor, inside })
}

/** Hidden lumps along the floor: without them, the sky shows through the notches between the others. */
function stuffing(lumps: readonly Lump[], floor: number): Lump[] {
  const middles = lumps.map(([x]) => x)
  const left = Math.min(...middles) + 30
  const span = Math.max(...middles) - 30 - left
  const gaps = Math.ceil(span / 40)
  return Array.from({ length: gaps + 1 }, (_, i) => [left + (span * i) / gaps, floor - 10, 36])
}

export function bigCloud(g: Pen) {
  const lumps: Lump[] = [[240, 214, 70], [140, 240, 64], [344, 236, 68], [190, 164, 60], [300, 154, 64]]
  cloud(g, lumps, 300, { creases: [[300, 154, 64, 2.9, 3.5], [344, 236, 68, -2.1, -1.3]] })
}

export function littleCloud(g: Pen) {
  cloud(g, [[240, 214, 70], [170, 246, 48], [314, 244, 50]], 292, { creases: [[170, 246, 48, -1.53, -0.75]] })
}

export function longCloud(g: Pen) {
  const lumps: Lump[] = [[104, 240, 38], [164, 222, 50], [240, 208, 62], [318, 220, 54], [382, 240, 40]]
  cloud(g, lumps, 270, { creases: [[164, 222, 50, -1.11, -0.35], [318, 220, 54, -2.85, -2.09]] })
}

export function rainCloud(g: Pen, look: string) {
  const lumps: Lump[] = [[240, 160, 64], [150, 172, 60], [334, 168, 64], [196, 112, 54], [292, 104, 58]]

  if (look === 'storm') {
    const drops = [[150, 270], [122, 332], [96, 394], [386, 272], [364, 336], [340, 400]]
    for (const [x, y] of drops) raindrop(g, x, y, 0.9, 0.3)
    g.poly([[228, 204], [296, 204], [262, 282], [304, 282], [210, 412], [234, 318], [190, 318]], C.yellow)
    cloud(g, lumps, 224, { color: '#7f8cab', shade: '#66728f' })
  } else {
    const drops = [[150, 268], [240, 276], [330, 268], [196, 334], [286, 334], [150, 392], [240, 400], [330, 392]]
    for (const [x, y] of drops) raindrop(g, x, y)
    cloud(g, lumps, 224, { color: '#b9c6dc', shade: '#9eadc8' })
  }
}

function raindrop(g: Pen, x: number, y: number, s = 1, rot = 0) {
  g.at(x, y, () => {
    g.path('M0 -22 C4 -9 12 -1 12 8 A12 12 0 0 1 -12 8 C-12 -1 -4 -9 0 -22 Z', C.water, { lw: 5 / s })
    g.shine(-4, 8, 3, 5, 0.3, 0.6)
  }, { rot, s })
}

export function moon(g: Pen, look: string) {
  if (look === 'full') fullMoon(g)
  else crescentMoon(g)
}

function crescentMoon(g: Pen) {
  shaped(g, ctx => traceCrescent(ctx, CX, 220, 150, CX + 72, 186, 132), MOONLIGHT, () => {
    for (const [x, y, r] of [[146, 252, 20], [200, 318, 14], [152, 180, 12], [262, 342, 9]]) {
      g.circle(x, y, r, CRATER, FLAT)
    }
  })
  g.shine(118, 180, 6, 32, 0.34, 0.6)
}

function fullMoon(g: Pen) {
  const craters = [
    [186, 226, 30], [262, 128, 18], [296, 262, 36], [204, 310, 20], [326, 176, 13], [130, 262, 12], [244, 188, 13],
  ]
  oval(g, CX, 220, 150, 150, MOON_SHADE, () => {
    g.circle(CX - 18, 204, 142, MOONLIGHT, FLAT)
    for (const [x, y, r] of craters) {
      g.circle(x, y, r, CRATER, FLAT)
      g.circle(x - 0.12 * r, y - 0.14 * r, 0.74 * r, MOON_SHADE, FLAT)
    }
  })
  g.shine(164, 132, 40, 15, -0.7, 0.55)
}

export function rainbow(g: Pen) {
  const band = (inner: number, outer: number) => () => traceBand(g.ctx, CX, 338, inner, outer, Math.PI, TAU)

  for (const [i, color] of [C.red, C.orange, C.yellow, C.green, C.blue, C.purple].entries()) {
    const outer = 200 - 17 * i
    g.path(band(outer - 17.6, outer + 0.6), color, FLAT) // neighbours overlap, or a seam would show
  }
  g.path(band(98, 200))

  g.mirror(CX, () => cloud(g, [[91, 330, 42], [50, 352, 28], [134, 352, 30]], 376))
}
