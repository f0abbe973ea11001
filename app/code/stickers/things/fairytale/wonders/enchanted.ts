// Things under a spell: the mirror on the wall, the rose, the tinderbox and a jar of fairy dust.
import {
  around, C, CX, cut, darker, FLAT, face, flame, glow, INK, leaf, lighter, mound, oval, type Pen, panel,
  type Point, roundShade, shaped, sparkle, twinkles, wash,
} from '../../kit'
import { CANDLELIGHT, DEEP_SHADE } from '../props'
import { BOTTLE_GLASS, cork } from './props'

const PETAL_LIGHT = '#ffd9ec'
const FLINT = '#6b7386'

export function magicMirror(g: Pen, look: string) {
  mirrorFrame(g)
  if (look === 'face') return spirit(g)

  oval(g, CX, 232, 110, 138, C.sky, () => {
    g.ellipse(304, 356, 110, 60, '#9fd3f5', wash(0.7))
    g.poly([[202, 70], [246, 70], [150, 310], [114, 310]], C.white, wash(0.55))
    g.poly([[268, 70], [286, 70], [182, 390], [164, 390]], C.white, wash(0.4))
    if (look === 'cracked') cracks(g)
  }, { lw: 6 })
}

function mirrorFrame(g: Pen) {
  g.mirror(CX, () => {
    for (const [x, y, r] of [[386, 154, 22], [394, 232, 26], [386, 310, 22], [326, 90, 20], [326, 374, 20]]) {
      g.circle(x, y, r, C.goldDark)
      g.circle(x, y, 0.42 * r, C.goldLight, { lw: 3.5 })
    }
  })
  g.poly([[186, 92], [192, 36], [217, 62], [CX, 20], [263, 62], [288, 36], [294, 92]], C.gold)
  g.circle(CX, 406, 19, C.goldDark)

  g.ellipse(CX, 232, 144, 172, C.gold)
  for (const angle of around(16, Math.PI / 16)) {
    g.circle(CX + 127 * Math.cos(angle), 232 + 155 * Math.sin(angle), 5.5, C.goldLight, { lw: 3 })
  }
  g.circle(CX, 70, 11, C.red, { lw: 4 })
}

function spirit(g: Pen) {
  oval(g, CX, 232, 110, 138, '#8a6be8', () => {
    g.ellipse(210, 328, 120, 46, '#c5a8ff', { ...wash(0.7), rot: 0.3 })
    g.ellipse(290, 128, 90, 34, '#b79cff', { ...wash(0.8), rot: -0.3 })
    g.blob([[CX, 140], [306, 182], [298, 266], [CX, 320], [182, 266], [174, 182]], '#e9fbff', wash(0.92))
  }, { lw: 6 })
  face(g, CX, 208, { size: 1.5, mouth: 'talk', mouthY: 58 })
  g.mirror(CX, () => g.line([[254, 178], [288, 170]], INK, 6))
  twinkles(g, [[160, 158, 12], [316, 298, 10], [302, 132, 8]])
}

function cracks(g: Pen) {
  const blow: Point = [268, 196]
  const bends: Point[] = [[306, 160], [322, 214], [286, 258], [232, 252], [212, 200], [238, 150]]
  const ends: Point[] = [[326, 104], [356, 238], [318, 336], [212, 372], [126, 228], [186, 96]]
  const shard = (i: number) => [blow, bends[i], ends[i], ends[i + 1], bends[i + 1]]

  g.poly([blow, bends[0], bends[1]], C.white, wash(0.6))
  g.poly(shard(2), '#8fc6ee', wash(0.7))
  g.poly(shard(4), '#d9f2ff', wash(0.8))
  for (const [i, bend] of bends.entries()) g.line([blow, bend, ends[i]], INK, 4.5)
  g.poly(bends, null, { lw: 3.5 })
}

export function enchantedRose(g: Pen, look: string) {
  const falling = look === 'falling'
  glow(g, CX, 124, 100, '#ff9ecb', falling ? 0.3 : 0.55)

  g.limb([[CX, 282], [233, 240], [246, 204], [CX, 166]], 9, C.leafDark)
  leaf(g, 236, 246, 64, Math.PI + 0.5)
  leaf(g, 243, 231, 66, -0.27)
  g.mirror(CX, () => leaf(g, CX, 180, 46, 0.6, C.leafDark, { vein: false }))
  g.at(CX, 120, () => openRose(g))

  const vase = 'M214 270 C216 312 166 318 166 364 C166 394 192 414 212 414 H268 '
    + 'C288 414 314 394 314 364 C314 318 264 312 266 270 Z'
  shaped(g, vase, C.navy, outline => {
    roundShade(g, outline, 38, darker(C.navy, 0.12), 1)
    g.rect(150, 338, 180, 22, 0, C.gold, { lw: 4 })
    g.shine(192, 372, 8, 30, 0.2, 0.4)
  })
  g.rect(204, 258, 72, 20, 9, lighter(C.navy, 0.12))

  if (falling) fallenPetals(g)
  else twinkles(g, [[142, 76, 17], [340, 60, 14], [354, 164, 11, PETAL_LIGHT], [128, 172, 9, PETAL_LIGHT]])
}

/** Wide open and facing us, 144 across round (0, 0): five great petals about a heart still folded. */
function openRose(g: Pen) {
  const [deep, red, light] = [darker(C.red, 0.16), C.red, lighter(C.red, 0.1)]
  const petals: [shape: string, color: string][] = [
    ['M-46 -24 C-58 -66 -18 -82 2 -66 C22 -82 60 -64 46 -22 Z', deep],
    ['M-18 -46 C-60 -60 -84 -16 -66 16 C-56 38 -24 30 -14 8 Z', deep],
    ['M18 -46 C60 -60 84 -16 66 16 C56 38 24 30 14 8 Z', deep],
    ['M70 -8 C86 38 40 74 -4 66 C-14 36 20 8 70 -8 Z', red],
    ['M-70 -8 C-86 40 -38 78 12 64 C26 40 -14 4 -70 -8 Z', light],
    ['M-36 -14 C-46 -50 -12 -62 4 -50 C28 -60 48 -34 36 -8 Z', red],
    ['M42 -26 C56 14 24 36 -8 28 C-10 4 14 -14 42 -26 Z', red],
    ['M-42 -26 C-56 16 -20 38 14 26 C14 6 -12 -12 -42 -26 Z', light],
  ]
  g.circle(0, -10, 40, deep, FLAT)
  for (const [shape, color] of petals) {
    shaped(g, shape, color, outline => roundShade(g, outline, 10, INK, 0.12), { lw: 5 })
  }
  g.path('M-20 -18 C-24 -40 18 -46 22 -24 C24 -6 -2 -4 -2 -18 C-2 -26 10 -28 10 -20', deep, { lw: 4.5 })
  g.shine(-54, 22, 7, 16, -0.35, 0.45)
}

function fallenPetals(g: Pen) {
  const petal: Point[] = [[0, -17], [13, -3], [9, 14], [-5, 17], [-13, 1]]
  const places = [
    [334, 214, 0.6], [146, 258, -0.9], [356, 318, 1.5], [124, 404, 1.2], [352, 406, -1.3], [384, 398, 1.9],
  ]
  twinkles(g, [[150, 80, 13], [336, 62, 10]])
  for (const [x, y, rot] of places) g.at(x, y, () => g.blob(petal, C.red, { lw: 4.5 }), { rot })
}

/** The flint glances off the steel, and its sparks light the tinder in the tin. */
export function tinderbox(g: Pen) {
  openTin(g)

  const steel = 'M310 352 C272 336 260 388 296 400 H420 C458 390 448 336 408 352'
  g.path(steel, null, { lw: 40 })
  g.path(steel, null, { lw: 26, ink: C.metal })
  g.path('M300 396 H416', null, { lw: 7, ink: C.metalLight })

  g.star(318, 330, 60, 28, 10, C.yellow, { lw: 5.5 })
  g.star(318, 330, 34, 16, 10, C.white, FLAT)
  const flint: Point[] = [[322, 322], [326, 236], [380, 188], [444, 204], [464, 270], [412, 326]]
  g.poly(flint, FLINT, FLAT)
  g.poly([[326, 236], [380, 188], [444, 204], [396, 250]], C.rockLight, FLAT)
  g.poly([[326, 236], [396, 250], [412, 326], [322, 322]], C.rock, FLAT)
  g.line([[344, 233], [381, 202]], C.white, 6, { alpha: 0.8 })
  g.poly(flint)
  for (const [x, y, r] of [[274, 262, 17], [294, 206, 14], [270, 166, 12], [314, 150, 10]]) sparkle(g, x, y, r, C.yellow)
}

/** We look down into it, on a nest of tinder that has just caught. Its lid stands open behind. */
function openTin(g: Pen) {
  cut(g, [[30, 274], [18, 92], [238, 92], [226, 274]], darker(C.clay, 0.12))
  cut(g, [[44, 264], [34, 107], [222, 107], [212, 264]], C.gold, null, { lw: 4.5 })
  cut(g, [[56, 270], [47, 120], [209, 120], [200, 270]], '#c2364a', () => {
    glow(g, 128, 220, 96, CANDLELIGHT, 0.4)
    g.star(128, 143, 15, 6.5, 5, C.gold, { lw: 3.5 })
  }, { lw: 4 })

  cut(g, [[28, 264], [228, 264], [246, 318], [10, 318]], DEEP_SHADE)
  const tinder = 'M36 318 Q30 294 58 290 Q70 270 98 274 Q128 260 158 274 Q186 270 198 290 Q226 294 220 318 Z'
  g.path(tinder, C.straw, { lw: 5 })
  g.path('M58 304 L80 286 M176 286 L198 304 M90 300 L104 288 M152 288 L166 300', null, { lw: 5, ink: C.strawDark })
  flame(g, 128, 298, 126, { lean: 8 })

  panel(g, 8, 312, 240, 104, [4, 4, 16, 16], C.clay, () => {
    g.rect(0, 392, 262, 30, 0, C.clayDark, wash(0.5))
    g.rect(0, 328, 262, 14, 0, C.gold, { lw: 4 })
    g.rect(24, 354, 11, 34, 5.5, C.white, wash(0.3))
  })
  g.rect(110, 318, 36, 46, 9, C.gold, { lw: 5 })
  g.circle(128, 335, 5.5, INK, FLAT) // keyhole
  g.line([[128, 335], [128, 351]], INK, 5)
}

export function fairyDust(g: Pen) {
  glow(g, CX, 296, 116, '#fff3a8', 0.5)
  cork(g, 206, 96, 68, 54)

  const jar = 'M196 150 V178 C160 190 128 206 128 250 V376 Q128 414 166 414 H314 Q352 414 352 376 V250 '
    + 'C352 206 320 190 284 178 V150 Z'
  const heap: Point[] = [[110, 440], [130, 300], [200, 262], [262, 276], [320, 250], [366, 300], [370, 440]]
  const glints = [
    [176, 318, 12, C.white], [256, 306, 9, C.pink], [310, 330, 13, C.white], [214, 366, 9, C.teal],
    [280, 376, 11, C.white], [160, 384, 8, C.pink], [326, 388, 7, C.teal],
  ] as const
  const motes = [[186, 232, 11], [222, 214, 7], [246, 244, 10], [328, 228, 6]]
  shaped(g, jar, BOTTLE_GLASS, () => {
    mound(g, heap, CANDLELIGHT, { lw: 4.5 })
    g.ellipse(250, 420, 130, 40, C.goldDark, wash(0.4))
    for (const [x, y, r, color] of glints) g.star(x, y, r, 0.34 * r, 4, color, FLAT)
    for (const [x, y, r] of motes) g.star(x, y, r, 0.34 * r, 4, C.goldDark, FLAT)
    g.rect(144, 220, 12, 150, 6, C.white, wash(0.7))
  })
  g.rect(186, 142, 108, 22, 9, BOTTLE_GLASS)

  g.limb([[196, 176], [240, 184], [284, 176]], 8, C.pink, { lw: 4.5 })
  g.mirror(292, () => {
    g.ellipse(272, 186, 20, 12, C.pink, { lw: 4.5, rot: -0.4 })
    g.limb([[292, 190], [278, 232]], 7, C.pink, { lw: 4 })
  })
  g.circle(292, 186, 8, C.rose, { lw: 4 })

  twinkles(g, [
    [92, 150, 18, CANDLELIGHT], [398, 130, 20, CANDLELIGHT], [326, 70, 13], [150, 70, 11], [404, 250, 11],
    [78, 262, 10],
  ])
}
