// For feast days, each with a ribbon: a gingerbread heart, painted eggs and a tall fruit loaf.
import {
  around, bow, C, CX, darker, FLAT, GROUND, INK, leaf, lerp, type Pen, type Point, polar, roundShade, seeded, shadow, shaped,
  type Tracer, traceHeart, wash,
} from '../../kit'
import { basket, basketRim, CRUST, CRUST_DARK, dusting, fleck, onOval, RAISIN } from './props'

export function gingerbreadHeart(g: Pen) {
  const heart = (y: number, size: number): Tracer => ctx => traceHeart(ctx, CX, y, size)

  g.limb([[178, 196], [194, 96], [240, 46], [286, 96], [302, 196]], 15, C.red)
  shaped(g, heart(262, 330), '#b5651d', () => {
    g.ellipse(350, 332, 110, 150, '#8f4a12', wash(0.5))
    g.shine(148, 184, 34, 13, -0.6, 0.3)
  })

  // With round caps, dashes of next to no length are dots of icing. Twenty-seven of them go evenly round.
  g.ctx.setLineDash([0.1, 26.76])
  g.path(heart(265, 270.6), null, { lw: 17, ink: C.white })
  g.ctx.setLineDash([])
  g.path(heart(268, 198), null, { lw: 6, ink: C.rose })

  leaf(g, 220, 266, 52, 2.5, C.leaf, { lw: 4 })
  leaf(g, 260, 266, 52, 0.64, C.leaf, { lw: 4 })
  for (const angle of around(5)) g.circle(...polar(CX, 246, 21, angle), 15, C.white, { lw: 3.5 })
  g.circle(CX, 246, 12, C.yellow, { lw: 3.5 })
  for (const x of [174, 306]) g.heart(x, 200, 30, C.rose, { lw: 3.5 })
}

export function easterEggs(g: Pen) {
  const stripe = (top: number, tall: number, color: string) => g.rect(-50, top, 100, tall, 0, color, FLAT)

  g.limb([[92, 292], [102, 156], [240, 58], [378, 156], [388, 292]], 16, C.wood)

  paintedEgg(g, 136, 244, -0.22, C.blue, () => {
    const dots = [[-14, -42], [16, -30], [-26, -14], [6, -4], [-36, 14], [-12, 24]]
    for (const [x, y] of dots) g.circle(x, y, 9, C.white, FLAT)
  })
  paintedEgg(g, 344, 244, 0.22, C.purple, () => {
    for (const y of [-36, -8, 20]) stripe(y - 7, 14, C.yellow)
  })
  paintedEgg(g, CX, 220, 0, C.pink, () => {
    for (const y of [-30, 0]) {
      g.line(Array.from({ length: 9 }, (_, i): Point => [-56 + 14 * i, i % 2 ? y - 11 : y + 11]), C.yellow, 8)
    }
    stripe(18, 30, C.teal)
  })
  paintedEgg(g, 186, 272, -0.1, C.orange, () => {
    for (const [x, y] of [[0, -38], [-21, -10], [22, -10]]) {
      for (const angle of around(5, 0)) g.circle(...polar(x, y, 9, angle), 6, C.white, FLAT)
      g.circle(x, y, 5, C.red, FLAT)
    }
  })
  paintedEgg(g, 296, 274, 0.12, C.green, () => {
    stripe(-36, 22, C.white)
    for (let x = -35; x <= 35; x += 14) g.circle(x, -25, 5, C.red, FLAT)
    stripe(-6, 10, C.yellow)
  })

  const grass = Array.from({ length: 19 }, (_, i): Point => [66 + 19.4 * i, i % 2 ? 270 : 296])
  g.poly([[62, 306], ...grass, [418, 306]], C.leaf, { lw: 5 })
  basket(g, 'M72 300 H408 L380 396 Q376 414 356 414 H124 Q104 414 100 396 Z', 52, 300)
  basketRim(g, 56, 286, 32)

  bow(g, CX, 61, 56, 54, C.yellow, 5.5)
  g.mirror(CX, () => g.limb([[234, 70], [214, 112]], 10, C.yellow, { lw: 5 }))
  g.circle(CX, 60, 12, C.goldDark, { lw: 5 })
}

/** An egg 96 by 124 about (x, y); `paint` decorates it round (0, 0). */
function paintedEgg(g: Pen, x: number, y: number, rot: number, color: string, paint: () => void) {
  const shell = 'M0 -62 C36 -62 48 -8 48 14 C48 46 26 62 0 62 C-26 62 -48 46 -48 14 C-48 -8 -36 -62 0 -62 Z'
  g.at(x, y, () => shaped(g, shell, color, () => {
    paint()
    g.shine(-22, -26, 7, 16, 0.4, 0.5)
  }), { rot })
}

export function panettone(g: Pen) {
  const dome = `M96 262 C62 236 62 186 104 150 C128 94 178 62 240 62
    C302 62 352 94 376 150 C418 186 418 236 384 262 Q240 296 96 262 Z`
  shaped(g, dome, CRUST_DARK, outline => {
    g.ellipse(190, 120, 120, 46, CRUST, { lw: 0, rot: -0.3 })
    roundShade(g, outline, 40, '#a85f1e', 0.6)
    dusting(g, seeded(6), 46, (along, across) => {
      const out = lerp(0.46 + 0.34 * along, 0.94, across)
      return onOval(CX, 206, 158 * out, 138 * out, Math.PI * (1.05 + 0.46 * along))
    })
    slicedOut(g)
  })

  const paperCase = `M104 246 ${'l17 17 l17 -17 '.repeat(8)} L366 400 Q364 416 348 416 H132 Q116 416 114 400 Z`
  shaped(g, paperCase, '#e0aa62', () => {
    for (let x = 112; x <= 352; x += 24) {
      g.rect(x, 236, 12, 184, 0, '#c98e48', FLAT)
      g.line([[x, 236], [x, GROUND]], INK, 3, { alpha: 0.25 })
    }
    shadow(g, 318, 236, 60, 184, 0.14)
  })

  g.rect(104, 322, 272, 30, 6, C.red)
  bow(g, CX, 337, 60, 58, C.red, 5.5)
  g.mirror(CX, () => g.limb([[232, 348], [210, 398]], 12, C.red, { lw: 5 }))
  g.circle(CX, 337, 13, darker(C.red), { lw: 5 })
}

/** The near right quarter is gone: one looks on two sides of yellow crumb that meet in the loaf's middle. */
function slicedOut(g: Pen) {
  const fruit = [RAISIN, C.orange, RAISIN, C.leaf, RAISIN, C.red]
  const next = seeded(14)
  let piece = 0
  const side = (crust: string, crumb: string, air: string, holes: readonly Point[], pieces: readonly Point[]) =>
    shaped(g, `${crust} H258 Z`, crumb, () => {
      for (const [x, y] of holes) g.ellipse(x, y, 4 + 3 * next(), 2.5 + 2 * next(), air, { lw: 0, rot: 3 * next() })
      for (const [i, [x, y]] of pieces.entries()) fleck(g, x, y, 21, 17, 6, fruit[piece++ % fruit.length], 3.5, 0.4 * i)
      g.path(crust, null, { lw: 26, ink: CRUST_DARK })
    }, { lw: 5.5 })
  side('M258 92 C214 112 188 200 190 300', '#f6cd6a', '#dfa844', [
    [246, 132], [226, 171], [246, 189], [249, 210], [221, 218], [214, 240],
  ], [[236, 156], [220, 200], [242, 232]])
  side('M258 92 C336 88 382 184 378 300', '#ffe08a', '#f2c45a', [
    [270, 112], [303, 126], [267, 141], [293, 153], [268, 157], [333, 162], [268, 173], [319, 178], [301, 189],
    [271, 190], [320, 197], [287, 201], [267, 205], [334, 208], [321, 227], [296, 228], [330, 241], [275, 241],
    [300, 243], [357, 243],
  ], [
    [284, 130], [318, 150], [288, 174], [338, 186], [306, 210], [276, 222], [346, 224],
  ])
}
