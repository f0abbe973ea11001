// What comes through the air: a flying trunk, the witch's mortar, and a feather that the firebird dropped.
import {
  C, darker, FLAT, flame, glow, INK, lerp, type Pen, type Point, panel, puff, roundShade, shaped, twinkles, wash,
} from '../../kit'
import { dust, streaks } from '../hurry'
import { DARK_BROWN } from './props'

const HIDE = '#2a9d8f'

export function flyingTrunk(g: Pen) {
  streaks(g, 8, [[26, 150, 72], [34, 206, 70], [28, 262, 76]])
  puff(g, [
    [150, 372, 40], [206, 384, 34], [258, 374, 42], [318, 384, 32], [104, 390, 24], [360, 394, 20],
  ], C.white, { inside: () => g.ellipse(232, 418, 150, 22, C.snowShade, FLAT) })
  g.at(254, 204, () => trunk(g), { rot: -0.13 })
  twinkles(g, [[60, 76, 13], [436, 312, 12], [410, 56, 9]])
}

function trunk(g: Pen) {
  const straps = () => g.mirror(0, () => g.rect(80, -130, 32, 260, 0, C.woodDark, { lw: 5 }))

  g.limb([[150, 10], [178, 14], [178, 60], [150, 64]], 9, C.woodDark, { lw: 5 })
  panel(g, -158, -112, 316, 106, [58, 58, 6, 6], darker(HIDE, 0.06), () => {
    g.shine(-70, -92, 50, 9, -0.1, 0.3)
    straps()
  })
  panel(g, -150, -14, 300, 124, [4, 4, 14, 14], HIDE, () => {
    g.rect(-150, 86, 300, 30, 0, darker(HIDE, 0.14), FLAT)
    straps()
    g.mirror(0, () => g.circle(150, 110, 36, C.gold, { lw: 5 }))
  })

  g.rect(-162, -20, 324, 18, 7, C.gold)
  g.mirror(0, () => g.rect(81, 22, 30, 24, 6, C.gold, { lw: 4.5 }))
  g.rect(-20, -16, 40, 46, 9, C.gold, { lw: 5 })
  g.circle(0, 10, 5.5, INK, FLAT)
}

export function flyingMortar(g: Pen) {
  dust(g, [[110, 401, 22], [134, 407, 17]])
  dust(g, [[354, 402, 21], [377, 408, 16]])
  streaks(g, 6, [[26, 236, 74], [32, 290, 64]])

  g.at(246, 252, () => {
    g.ellipse(0, -70, 132, 30, DARK_BROWN)

    const tie: Point = [-108, -148]
    g.limb([[-30, -40], tie], 11, C.woodDark)
    g.at(...tie, () => broomHead(g), { rot: -0.62 })

    g.limb([[36, -40], [132, -196]], 36, C.woodLight) // pestle
    g.line([[60, -88], [112, -172]], C.white, 6, { alpha: 0.35 })

    mortar(g)
  }, { rot: -0.1 })

  twinkles(g, [[52, 176, 12], [424, 150, 14]])
}

/** The bristles point up from their binding, which is on the origin. */
function broomHead(g: Pen) {
  const bristles = 'M-14 0 Q-36 -30 -42 -76 L-23 -66 L-14 -87 L0 -70 L14 -87 L23 -66 L42 -76 Q36 -30 14 0 Z'
  shaped(g, bristles, C.straw, () => {
    g.path('M-7 -10 L-23 -66 M0 -10 V-70 M7 -10 L23 -66', null, { lw: 4, ink: C.strawDark })
  }, { lw: 5.5 })
  g.rect(-19, -10, 38, 20, 6, C.red, { lw: 4.5 })
}

function mortar(g: Pen) {
  const bowl = 'M-132 -70 A132 30 0 0 0 132 -70 C134 10 112 70 84 118 L98 142 H-98 L-84 118 '
    + 'C-112 70 -134 10 -132 -70 Z'
  const zigzag = Array.from({ length: 15 }, (_, i): Point => [20 * i - 140, i % 2 ? 2 : 22])
  shaped(g, bowl, C.wood, outline => {
    roundShade(g, outline, 58, C.woodDark, 0.4)
    g.rect(-140, -8, 280, 40, 0, C.red, { lw: 4.5 })
    g.line(zigzag, C.white, 6)
    g.rect(-140, 92, 280, 16, 0, C.metalDark, { lw: 4.5 })
    g.rect(-112, -34, 10, 18, 5, C.white, wash(0.4))
  })
}

export function firebirdFeather(g: Pen) {
  glow(g, 290, 190, 136, '#fff07a', 0.42)
  g.limb([[196, 320], [150, 372], [116, 404]], 8, C.cream, { lw: 5 })
  g.path('M186 332 Q148 330 146 288 Q164 310 190 312 Z', C.orange, { lw: 4.5 }) // down
  g.path('M186 334 Q196 368 240 360 Q212 350 206 328 Z', C.orange, { lw: 4.5 })

  const vane: Point[] = [
    [368, 46], [400, 112], [378, 204], [316, 286], [244, 334], [192, 336], [178, 290], [200, 212], [262, 126],
    [326, 68],
  ]
  const core = (part: number) => vane.map(([x, y]): Point => [lerp(290, x, part), lerp(196, y, part)])
  // The edge parts between the barbs, and the tip curls: a smooth edge would make a leaf of it.
  const edge = 'M384 34 Q412 84 398 146 L372 162 L394 166 Q386 200 362 232 L330 240 L354 246 Q332 278 298 300 '
    + 'L266 300 L286 310 Q240 344 192 334 Q170 300 182 254 L194 274 L190 232 Q202 196 226 166 L234 194 L236 152 '
    + 'Q258 122 288 100 L290 124 L300 88 Q330 58 384 34 Z'
  shaped(g, edge, C.red, () => {
    g.blob(core(0.76), C.orange, FLAT)
    g.blob(core(0.5), C.yellow, FLAT)
    for (let i = 1; i <= 6; i++) {
      const x = 196 + 24 * i
      const y = 322 - 37 * i
      g.line([[x + 62, y - 6], [x, y], [x - 16, y - 58]], INK, 3.5, { alpha: 0.25 })
    }
  })
  g.line([[194, 324], [240, 252], [296, 168], [364, 62]], C.cream, 6, { smooth: true })

  g.circle(340, 116, 27, C.gold, { lw: 5 })
  g.circle(340, 116, 16, C.teal, { lw: 4 })
  g.circle(340, 116, 7, C.navy, FLAT)

  twinkles(g, [
    [120, 150, 18, C.goldLight], [430, 262, 16, C.goldLight], [202, 70, 12], [404, 372, 11], [96, 300, 10],
  ])
  for (const [x, y, tall] of [[436, 180, 34], [150, 232, 30], [300, 372, 28]]) flame(g, x, y, tall, { lw: 4 })
}
