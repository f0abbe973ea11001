// The sea off Troy: the island that the fleet hides behind, and a strip of rolling waves.
import {
  BARE, C, cut, CX, GROUND, type Lump, oval, type Pen, type Point, puff, shaped, traceMound, wash,
} from '../kit'
import { SAND, SEA, SEA_LIGHT } from './props'

const CRAG: Point[] = [
  [38, 388], [56, 352], [92, 318], [128, 274], [172, 230], [214, 172], [252, 150],
  [288, 170], [318, 212], [356, 248], [392, 300], [422, 346], [442, 388],
]

const SCRUB: Lump[][] = [
  [[110, 300, 26], [140, 288, 22], [170, 300, 20]],
  [[200, 210, 18], [226, 200, 22]],
  [[340, 270, 20], [366, 286, 18]],
  [[62, 366, 20], [90, 354, 24], [118, 366, 18]],
]

export function island(g: Pen) {
  oval(g, CX, 398, 228, 22, SEA, () => g.ellipse(CX, 411, 120, 3, SEA_LIGHT, BARE), { lw: 5.5 })

  const cracks = `M150 340 L176 326 L196 344 M260 236 L276 254 L296 250 M350 330 L372 344 L390 338
    M228 300 L246 312`
  shaped(g, ctx => traceMound(ctx, CRAG), '#d4b78c', () => {
    g.poly([[252, 140], [480, 430], [330, 430], [300, 260]], '#b99a6e', wash(0.6))
    for (const bush of SCRUB) puff(g, bush, '#8cbf55', { lw: 4 })
    g.path(cracks, null, { lw: 4, alpha: 0.3 })
  })

  oliveTree(g, 150, 268, 0.9)
  oliveTree(g, 196, 214, 1)
  cypress(g, 294, 184, 128)
  cypress(g, 326, 222, 98)

  const surf: Point[] = [[36, 398], [62, 395], [92, 402], [280, 401], [330, 395], [360, 399], [440, 397]]
  g.line(surf, C.white, 6, { smooth: true })
  g.path('M56 392 Q130 350 262 380 Q210 404 56 392 Z', SAND, { lw: 5 })
  const boulders = [[404, 386, 28, 18], [434, 394, 18, 12], [292, 388, 16, 11]]
  for (const [x, y, rx, ry] of boulders) g.ellipse(x, y, rx, ry, C.rock, { lw: 5 })
}

function oliveTree(g: Pen, x: number, y: number, s: number) {
  g.limb([[x, y + 8], [x - 6, y - 14], [x + 4, y - 30]], 11 * s, C.trunk, { lw: 5 })
  const crown: Lump[] = [
    [x, y - 50 * s, 28 * s], [x - 26 * s, y - 38 * s, 20 * s],
    [x + 26 * s, y - 40 * s, 22 * s], [x + 4, y - 72 * s, 20 * s],
  ]
  puff(g, crown, '#a3bf6e', { lw: 5, inside: () => g.circle(x + 20 * s, y - 30 * s, 26 * s, '#86a356', BARE) })
}

function cypress(g: Pen, x: number, y: number, tall: number) {
  const [tip, shoulder, waist, skirt] = [1, 0.8, 0.4, 0.1].map(k => -k * tall)
  const tree = `M0 ${tip} C14 ${shoulder} 30 ${waist} 20 ${skirt} Q0 0 -20 ${skirt}
    C-30 ${waist} -14 ${shoulder} 0 ${tip} Z`
  g.at(x, y, () => {
    g.rect(-5, -12, 10, 16, 3, C.trunk, { lw: 4 })
    shaped(g, tree, '#2c9460', () => g.ellipse(18, waist, 14, 0.4 * tall, '#23784d', BARE), { lw: 5 })
  })
}

const LEFT = 8
const RIGHT = 472
const FAR_WAVE = (RIGHT - LEFT) / 4
const NEAR_WAVE = (RIGHT - LEFT) / 3

export function waves(g: Pen, look: string) {
  const shift = look === 'run2' ? 0.5 : 0
  rowOfWaves(g, 352, FAR_WAVE, 0.25 + shift, SEA_LIGHT)
  rowOfWaves(g, 386, NEAR_WAVE, shift, SEA)

  const spray = [[-10, 310, 5], [6, 302, 4], [16, 314, 3.5]]
  for (let n = 0; n <= 4; n++) {
    const peak = LEFT + FAR_WAVE * (0.25 - shift + n)
    if (peak < 24 || peak > 456) continue
    for (const [dx, y, r] of spray) g.circle(peak + dx, y, r, C.white, { lw: 3 })
  }
}

/** Waves `span` long that rise from the height `base`, moved left by `phase` of one wave. */
function rowOfWaves(g: Pen, base: number, span: number, phase: number, color: string) {
  const crest: Point[] = []
  const underFoam: Point[] = []
  for (let x = LEFT; x <= RIGHT; x += 4) {
    const rise = Math.sin(Math.PI * (((x - LEFT) / span + phase) % 1))
    const y = base - 30 * rise ** 0.7
    crest.push([x, y])
    underFoam.push([x, y + 4 + 12 * rise ** 6])
  }
  const water = (surface: Point[]): Point[] => [[LEFT, GROUND], ...surface, [RIGHT, GROUND]]

  cut(g, water(crest), C.white, () => {
    g.poly(water(underFoam), color, BARE)
    for (let k = 0; k < 6; k++) {
      const x = LEFT + 0.66 * span * ((k + 6.5 - phase) % 6)
      g.line([[x - 30, base + 18], [x + 30, base + 18]], C.white, 5, { alpha: 0.45 })
    }
  })
}
