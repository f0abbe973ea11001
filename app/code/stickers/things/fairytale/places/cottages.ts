// Two friendly houses deep in the wood: grandmother's, and the seven dwarfs'.
import {
  C, CX, cut, darker, FLAT, GROUND, INK, joined, lighter, type Pen, type Point, pane, panel, shadow, shaped, TAU,
  type Tracer, traceLines, tuft,
} from '../../kit'
import { creases } from '../props'
import { buttonToadstool, frontDoor, LIT_WINDOW, logWall, strands } from './props'

const TIMBER = '#6b4226'
const THATCH = '#d9a84e'
const MOSS = '#5fae3c'

export function drawGrandmothersHouse(g: Pen) {
  fir(g, 74, 52, 64, GROUND)
  fir(g, 410, 80, 56, GROUND)

  const beams: Point[][] = [
    [[176, 250], [176, 430]], [[304, 250], [304, 430]],
    [[100, 358], [380, 358]],
    [[112, GROUND], [176, 364]], [[368, GROUND], [304, 364]],
  ]
  panel(g, 112, 250, 256, 170, 2, C.cream, () => {
    for (const beam of beams) g.limb(beam, 13, TIMBER, { lw: 4, cap: 'butt' })
    shadow(g, 330, 250, 40, 170, 0.07)
  })
  for (const x of [124, 316]) curtainedWindow(g, x)

  frontDoor(g, 70, 118, '#2f9e6a', () => creases(g, 'M226 300 V420 M254 300 V420', 0.3, 3))
  g.line([[258, 344], [290, 344]], INK, 5)
  g.line([[286, 344], [288, 378]], INK, 3)
  g.rect(280, 376, 16, 20, 4, C.woodLight, { lw: 3.5 })
  for (const y of [376, 391]) g.rect(277, y, 22, 5, 2, C.woodDark, FLAT)

  const roof = 'M84 256 C94 190 170 104 240 96 C310 104 386 190 396 256 Q398 274 380 274 H100 Q82 274 84 256 Z'
  shaped(g, roof, THATCH, () => {
    g.path('M250 90 Q330 170 318 280 H410 V90 Z', darker(THATCH, 0.12), FLAT)
    strands(g, 90, 100, 390, 250, 46, 13, 0, [darker(THATCH, 0.18), lighter(THATCH, 0.2)])
    g.rect(80, 256, 320, 20, 0, darker(THATCH, 0.16), FLAT)
    creases(g, 'M84 256 H396', 0.4, 4)
  })

  for (const [x, color, heart] of [
    [124, C.pink, C.gold], [148, C.yellow, C.orange], [332, C.blue, C.gold], [356, C.pink, C.gold],
  ] as const) {
    g.limb([[x, GROUND - 2], [x, 396]], 4, C.leafDark, { lw: 3 })
    g.circle(x, 392, 9, color, { lw: 3.5 })
    g.circle(x, 392, 3.5, heart, FLAT)
  }
}

/** A dark fir of three tiers, the lowest `half` wide to each side. */
function fir(g: Pen, x: number, top: number, half: number, foot: number) {
  const tier = (foot - 40 - top) / 3
  const lowest = top + 2.85 * tier
  g.rect(x - 12, lowest - 4, 24, foot - lowest + 4, 4, C.trunkDark, { lw: 5 })
  for (const i of [2, 1, 0]) {
    const apex = top + 0.8 * i * tier
    const reach = half * (0.55 + 0.22 * i)
    const base = apex + 1.25 * tier
    g.poly([[x, apex], [x + reach, base], [x - reach, base]], i === 1 ? '#2f8a4a' : '#26763f', { lw: 6 })
  }
}

function curtainedWindow(g: Pen, x: number) {
  g.rect(x, 290, 40, 50, 4, C.glass, { lw: 5 })
  g.mirror(x + 20, () => g.poly([[x, 292], [x + 18, 292], [x, 330]], C.red, { lw: 3.5 }))
  g.rect(x - 4, 338, 48, 10, 4, TIMBER, { lw: 4 })
}

export function drawDwarfsHouse(g: Pen) {
  cut(g, [[48, 316], [CX, 184], [432, 316]], C.woodLight, () => {
    for (let x = 64; x <= 402; x += 26) g.line([[x, 180], [x, 316]], INK, 3, { alpha: 0.22 })
  })
  logWall(g, 48, 316, GROUND)

  for (const x of [64, 114, 164, 276, 326, 376]) {
    pane(g, x, 314, 40, 40, LIT_WINDOW, 5)
    g.rect(x - 5, 352, 50, 11, 4, C.woodDark, { lw: 4 })
  }
  g.circle(CX, 248, 24, LIT_WINDOW, { lw: 5.5 })
  g.path('M216 248 H264 M240 224 V272', null, { lw: 4 })

  frontDoor(g, 58, 88, C.red, () => {
    creases(g, 'M228 330 V420 M252 330 V420', 0.3, 3)
    for (const y of [352, 396]) g.rect(210, y, 34, 8, 3, C.metalDark, { lw: 3 })
  })
  g.circle(258, 384, 5, C.gold, { lw: 3.5 })

  mossyRoof(g)
  buttonToadstool(g, 150, 224, 0.82, C.red)
  buttonToadstool(g, 331, 226, 0.66, C.red)

  g.limb([[452, GROUND - 5], [438, 312]], 9, C.wood, { lw: 4.5 })
  g.path('M-34 14 Q0 -26 34 14 Q0 0 -34 14 Z', C.metal, { x: 438, y: 312, rot: -0.1, lw: 4.5 })
  tuft(g, 30, GROUND, 0.6)
}

function mossyRoof(g: Pen) {
  const slopes: Tracer = ctx => traceLines(ctx, [[30, 314], [CX, 162], [450, 314], [425, 317], [CX, 190], [55, 317]])
  const clumps = [[78, 276, 13], [124, 244, 11], [180, 206, 14], [304, 208, 12], [360, 248, 13], [410, 284, 11]]
  joined(g, [slopes, ...clumps.map(([x, y, r]): Tracer => ctx => ctx.arc(x, y, r, 0, TAU))], MOSS, { lw: 6.5 })
  g.clip(slopes, () => {
    for (const [x, y] of [[100, 273], [166, 226], [320, 231], [390, 282], [CX, 177]]) {
      g.circle(x, y, 7, lighter(MOSS, 0.18), FLAT)
    }
  })
}
