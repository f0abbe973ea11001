// The first ways to fly: a king's balloon, an airship, and a machine that flaps its wings.
import { C, CX, darker, FLAT, INK, type Pen, type Point, roundShade, shaped, sticks, tube } from '../../kit'
import { RED, row, seam } from '../props'
import { livery, railing } from './props'

const ROYAL_BLUE = '#2b57c9'

export function royalBalloon(g: Pen) {
  // Long ropes and a deep basket: without them it would be a painted egg on a stand.
  g.mirror(CX, () => {
    g.line([[349, 152], [324, 338]], INK, 5)
    g.line([[286, 262], [292, 338]], INK, 5)
  })
  g.at(CX, 14, () => g.at(-CX, -22, () => {
    const bag = `M240 22 C328 22 372 82 370 150 C368 228 312 274 292 314 H188 C168 274 112 228 110 150
      C108 82 152 22 240 22 Z`
    shaped(g, bag, ROYAL_BLUE, outline => {
      royalPattern(g)
      roundShade(g, outline, 58)
      g.shine(160, 116, 16, 40, 0.3, 0.35)
    })
    g.rect(184, 306, 112, 20, 7, C.gold)
  }), { s: 0.87 })

  // The brazier stands on the middle post of the railing.
  g.path('M240 286 Q266 306 254 324 H226 Q214 306 240 286 Z', C.orange, { lw: 4.5 })
  g.path('M240 302 Q252 314 246 324 H234 Q228 314 240 302 Z', C.yellow, FLAT)
  g.path('M210 322 H270 L260 338 H220 Z', C.night, { lw: 4.5 })
  sticks(g, railing(144, 336, 340, row(144, 32, 7), 376), C.woodDark, 5, 3.5)

  shaped(g, 'M138 370 H342 L328 414 Q240 426 152 414 Z', C.wood, () => {
    for (const x of row(130, 15, 15)) seam(g, [[x + 12, 366], [x - 4, 424]], 0.16, 2.5)
    for (const x of row(151, 13.6, 13)) seam(g, [[x, 376], [x + 16, 424]], 0.45, 4)
    tube(g, `M120 368 ${'q24 36 48 0 '.repeat(5)}`, 10, RED, 4)
  })
}

function royalPattern(g: Pen) {
  livery(g, 10, 58, C.gold, 4)
  for (const x of row(172, 34, 5)) g.circle(x, 42, 6, ROYAL_BLUE, FLAT)
  tube(g, `M124.5 84 ${'q16.5 46 33 0 '.repeat(7)}`, 6, C.gold, 2.5)
  for (const x of [166, CX, 314]) {
    g.star(x, 166, 30, 19, 12, C.gold, { lw: 4 })
    g.circle(x, 166, 15, C.goldLight, { lw: 3 })
  }
  g.path(`M60 252 ${'q22.5 -16 45 0 '.repeat(8)} V330 H60 Z`, RED, { lw: 4.5 })
  for (const x of row(105, 45, 8)) g.circle(x, 256, 6, C.gold, { lw: 3 })
}

export function airship(g: Pen) {
  const cloth = '#fbf1d6'
  g.poly([[84, 112], [46, 50], [138, 92]], RED)
  g.poly([[84, 158], [46, 220], [138, 178]], RED)
  for (let i = 0; i < 6; i++) g.line([[120 + 50 * i, 170], [196 + 18 * i, 288]], INK, 3, { alpha: 0.8 })

  shaped(g, 'M34 136 C90 46 380 42 448 134 C380 226 90 226 34 136 Z', cloth, () => {
    g.path('M20 154 Q240 206 460 154 V240 H20 Z', darker(cloth, 0.1), FLAT)
    // The middle one of its three seams runs along the foot of the red band.
    for (const [end, middle] of [[118, 92], [147, 147], [154, 180]]) seam(g, [[20, end], [CX, middle], [460, end]], 0.2)
    livery(g, 134, 146, RED)
    g.shine(200, 84, 90, 14, -0.04, 0.6)
  })

  g.limb([[150, 300], [196, 300]], 6, C.metalDark, { lw: 4 })
  g.ellipse(146, 300, 10, 40, C.yellow, { lw: 5 })
  g.circle(146, 300, 7, C.metal, { lw: 4 })

  g.rect(244, 252, 16, 30, 3, C.night, { lw: 4.5 })
  shaped(g, 'M186 286 H320 Q314 334 280 334 H214 Q188 330 186 286 Z', C.wood, () => seam(g, [[180, 312], [320, 312]]))
  g.rect(180, 278, 146, 14, 6, C.woodLight, { lw: 5 })
}

export function flyingMachine(g: Pen) {
  g.rect(234, 54, 12, 130, 4, C.woodDark, { lw: 5 }) // mast
  g.mirror(CX, () => batWing(g))
  g.path('M228 66 L152 122 M252 66 L328 122', null, { lw: 3 })
  g.circle(CX, 66, 15, C.woodLight, { lw: 5 })
  g.circle(CX, 66, 5, C.metal, { lw: 3 })

  g.mirror(CX, () => g.limb([[264, 268], [286, 312]], 8, C.woodDark, { lw: 4.5 }))
  g.rect(176, 308, 128, 14, 7, C.woodLight, { lw: 5 })

  // A little boat hangs between the wings. The flyer turns the crank.
  g.rect(204, 146, 72, 74, 22, RED, { lw: 5.5 })
  for (const [x, y] of [[224, 168], [256, 168], [CX, 190]]) g.circle(x, y, 4, darker(RED, 0.2), FLAT)
  shaped(g, 'M168 196 Q240 222 312 196 Q308 262 268 288 H212 Q172 262 168 196 Z', C.wood, () => {
    for (const y of [224, 248]) g.path(`M160 ${y - 8} Q240 ${y + 16} 320 ${y - 8}`, null, { lw: 3.5, alpha: 0.3 })
    g.path('M284 190 H320 V290 H262 Q290 250 284 190 Z', C.woodDark, { lw: 0, alpha: 0.4 })
  })
  g.limb([[164, 194], [CX, 224], [316, 194]], 9, C.woodLight, { lw: 5 })
  g.circle(CX, 246, 20, C.woodPale, { lw: 5 })
  g.limb([[CX, 246], [256, 230]], 6, C.metalDark, { lw: 4 })
  g.circle(257, 229, 6, RED, { lw: 4 })
}

/** The right wing: ribs of wood that fan out under a long spar, and cloth between them. */
function batWing(g: Pen) {
  const ribs: [Point, Point][] = [
    [[452, 52], [462, 142]],
    [[422, 63], [440, 196]],
    [[390, 74], [408, 236]],
    [[358, 96], [374, 256]],
    [[328, 111], [340, 260]],
  ]
  const ends = ribs.map(([, end]) => end)
  const scallops = ends.slice(1).map(([x, y], i) => {
    const [fromX, fromY] = ends[i]
    return `Q${(fromX + x) / 2 - 4} ${(fromY + y) / 2 - 28} ${x} ${y}`
  })
  const cloth = `M270 150 Q360 80 452 52 L462 142 ${scallops.join(' ')} L270 230 Z`
  shaped(g, cloth, '#f6e4b8', () => g.path('M270 240 Q360 130 460 100 V30 H270 Z', C.white, { lw: 0, alpha: 0.35 }))
  sticks(g, ribs, C.woodDark)
  g.limb([[280, 152], [356, 84], [452, 52]], 10, C.woodDark, { lw: 5 })
}
