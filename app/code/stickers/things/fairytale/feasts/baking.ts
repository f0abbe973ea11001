// Fresh from the oven: gingerbread people, a pie with blackbirds in it, and the queen's jam tarts.
import {
  above, around, C, darker, FLAT, INK, joined, knob, type Lump, type Pen, type Point, panel, polar, puff, quaver,
  shaped, TAU, type Tracer, traceBox, traceMound, twinkles, wash,
} from '../../kit'
import { CURRANT, JAM, plate } from './props'

/**
 * Draws a tray of gingerbread figures, a pie with birds in its crust, and a pile of tarts.
 * Outlines are made as Tracer functions, which only trace a path, so several can be merged into
 * one silhouette with a single outline. Faces and icing are added afterwards in plain strokes. In
 * each scene the order of drawing decides what lies on top, and in the pie it also hides where
 * dish, crust and birds meet.
 */
const GINGER = '#c9793a'
const PASTRY = '#eab05a'
const PASTRY_DARK = '#cf8d3a'
const GLAZED = '#f2bd62'
const FEATHERS = '#3a3352'
const BEAK = '#ffb21a'

/** A bar whose round ends are centred on the two points. */
function capsule(x1: number, y1: number, x2: number, y2: number, r: number): Tracer {
  // The angle at right angles to the bar, where the first half circle starts. If both points
  // coincide, atan2 gives 0 and the two halves form a full circle.
  const across = Math.atan2(y2 - y1, x2 - x1) + Math.PI / 2
  return ctx => {
    // Going anticlockwise takes this arc round the outer end. For a bar pointing right it runs
    // from 90 degrees through 0 to -90; clockwise it would turn back into the bar. The canvas
    // joins the two arcs with straight sides.
    ctx.arc(x2, y2, r, across, across - Math.PI, true)
    ctx.arc(x1, y1, r, across - Math.PI, across - TAU, true)
    ctx.closePath()
  }
}

export function gingerbreadTray(g: Pen) {
  panel(g, 28, 92, 424, 304, 28, C.metal, () => g.rect(28, 360, 424, 40, 0, C.metalDark, wash(0.5)))
  panel(g, 50, 112, 380, 262, 14, '#b4bdca', () => {
    g.rect(50, 112, 380, 14, 0, C.metalDark, wash(0.5))
    g.line([[64, 140], [64, 360]], C.white, 6, { alpha: 0.35 })
  }, { lw: 4.5 })

  // They hold hands, so all three are one biscuit.
  joined(g, [128, 240, 352].flatMap(dough), GINGER)
  // The icing must follow the merged dough, which would otherwise cover it.
  decorate(g, 128, [C.red, C.green, C.yellow])
  decorate(g, 240, [C.blue, C.pink, C.green])
  decorate(g, 352, [C.yellow, C.red, C.blue])
  // Only the two free hands at the ends of the chain get an iced cuff.
  for (const x of [86, 394]) g.line([[x - 5, 190], [x + 5, 198], [x - 5, 206], [x + 5, 214]], C.white, 5)

  const crumbs = [[66, 352, 5], [76, 366, 3.5], [412, 132, 4.5], [418, 358, 5]]
  for (const [x, y, r] of crumbs) g.circle(x, y, r, GINGER, { lw: 3 })
}

/**
 * The hands lie 56 to each side, so figures 112 apart share a hand: 128 + 56 and 240 - 56 are both
 * 184. Another spacing would part them. The function is passed straight to flatMap, so a second
 * parameter here would receive the index.
 */
function dough(x: number): Tracer[] {
  return [
    ctx => ctx.arc(x, 160, 36, 0, TAU),
    ctx => traceBox(ctx, x - 33, 184, 66, 100, 30),
    ...[-1, 1].flatMap(side => [
      capsule(x, 216, x + 56 * side, 198, 16),
      capsule(x + 14 * side, 268, x + 32 * side, 334, 18),
    ]),
  ]
}

function decorate(g: Pen, x: number, sweets: readonly string[]) {
  g.shine(x - 14, 144, 12, 6, -0.6, 0.35)
  for (const side of [-1, 1]) {
    g.circle(x + 13 * side, 154, 6, CURRANT, FLAT)
    g.circle(x + 13 * side - 2, 152, 2, C.white, FLAT)
    // Five points 6.5 apart make a zigzag 26 wide across the leg, its heights alternating between
    // 323 and 313.
    const ankle = [0, 1, 2, 3, 4].map((k): Point => [x + 26 * side - 13 + 6.5 * k, k % 2 ? 313 : 323])
    g.line(ankle, C.white, 5)
  }
  g.limb([[x - 15, 170], [x, 184], [x + 15, 170]], 5, C.white, { lw: 2.5 })
  // Three sweets sit at 206, 232 and 258. A fourth would land at 284, on the lower edge of the
  // body.
  for (const [k, color] of sweets.entries()) knob(g, x, 206 + 26 * k, 8.5, color, 3.5)
}

export function blackbirdPie(g: Pen) {
  shaped(g, 'M72 312 H408 L368 400 Q362 416 344 416 H136 Q118 416 112 400 Z', C.blue, () => {
    g.rect(60, 344, 360, 18, 0, C.white, FLAT)
    for (let x = 104; x <= 376; x += 34) g.circle(x, 353, 4.5, C.blue, FLAT)
    g.poly([[330, 300], [430, 300], [430, 430], [298, 430]], C.navy, wash(0.4))
  })

  const crust: Point[] = [[64, 312], [90, 246], [160, 200], [240, 184], [320, 200], [390, 246], [416, 312]]
  shaped(g, ctx => traceMound(ctx, crust), '#e9a94f', () => {
    g.ellipse(150, 248, 58, 16, '#f7cf86', { lw: 0, rot: -0.45 })
    g.ellipse(364, 304, 84, 60, '#d18f3a', wash(0.6))
    for (const [x, y, rot] of [[214, 264, -0.62], [266, 264, 0.62], [240, 266, -1.57]]) {
      g.ellipse(x, y, 26, 11, GLAZED, { lw: 3.5, rot }) // pastry leaves
    }
  })

  // The outer birds come first, so the middle one overlaps them.
  blackbird(g, [150, 252], [140, 188], () => watching(g, -1))
  blackbird(g, [330, 252], [340, 188], () => watching(g, 1))
  blackbird(g, [240, 220], [240, 152], () => singing(g))
  quaver(g, 352, 76, 1, C.purple)
  quaver(g, 136, 70, 0.85, C.pink)

  // Ten lumps run from 70 to about 410. At 37.8 apart and with a radius of 23 they overlap into
  // one border, which hides the line at 312 where the crust meets the dish.
  const crimps = Array.from({ length: 10 }, (_, i): Lump => [70 + 37.8 * i, 310, 23])
  puff(g, crimps, GLAZED)
  for (const [x] of crimps) g.shine(x - 6, 300, 7, 4, -0.4, 0.4)
}

/** A bird that comes up through a hole in the crust. `features` draws round the middle of its head. */
function blackbird(g: Pen, [x, y]: Point, [hx, hy]: Point, features: () => void) {
  g.ellipse(x, y, 40, 15, '#7a3a1e', { lw: 5 })
  // The neck starts 10 below the middle of the hole, but nothing is drawn lower than 4 below it,
  // so the bird seems to rise out of the dark.
  above(g, y + 4, () => {
    // The neck follows only 0.6 of the head's sideways shift, and its upper end lies within the
    // head, so the two merge without a gap.
    const neck = capsule(x, y + 10, x + 0.6 * (hx - x), hy + 30, 25)
    joined(g, [neck, ctx => ctx.arc(hx, hy, 35, 0, TAU)], FEATHERS, { lw: 5 })
  })
  g.shine(hx - 12, hy - 16, 12, 6, -0.6, 0.35)
  g.at(hx, hy, features)
}

/**
 * Side is -1 or 1 and flips every x, so one drawing serves both birds. The pupil sits slightly
 * further out than the iris, which turns the gaze outwards.
 */
function watching(g: Pen, side: number) {
  g.poly([[22 * side, -10], [62 * side, 2], [22 * side, 12]], BEAK, { lw: 4.5 })
  g.circle(6 * side, -6, 11, BEAK, { lw: 3.5 })
  g.circle(7 * side, -6, 6, INK, FLAT)
  g.circle(5 * side, -9, 2.4, C.white, FLAT)
}

function singing(g: Pen) {
  g.poly([[24, -14], [50, -28], [52, -8], [22, 8]], '#a8324a', { lw: 4.5 }) // its throat
  g.path('M14 -28 Q40 -34 62 -52 Q54 -18 28 -8 Z', BEAK, { lw: 4.5 })
  g.path('M28 -8 Q44 -4 62 -14 Q50 14 18 18 Z', darker(BEAK, 0.1), { lw: 4.5 })
  g.path(ctx => ctx.arc(4, -2, 10, 1.1 * Math.PI, 1.9 * Math.PI), null, { lw: 5, ink: C.yellow })
}

export function jamTarts(g: Pen) {
  plate(g, 380, 216, 38, C.rose)
  // The lower row is drawn first. Rows are 90 apart and tarts about 128 wide, so each higher one
  // rests on those below, with the heart on top.
  for (const [x, y] of [[116, 334], [240, 334], [364, 334], [178, 244], [302, 244]]) jamTart(g, x, y, 64)
  jamTart(g, 240, 154, 64, true)
  twinkles(g, [[92, 160, 14], [392, 150, 16], [330, 86, 10]])
}

function jamTart(g: Pen, x: number, y: number, r: number, heart = false) {
  // For r = 64 the fourteen lumps have a radius of about 15 and sit about 23 apart, so they
  // overlap into a crinkled edge. The 12 here and the 10 of the disc below are fixed while the
  // rest scales with r, so a very different size changes the proportions.
  const crinkles = around(14, 0).map((angle): Lump => [...polar(x, y, r - 12, angle), 0.24 * r])
  const inside = () => {
    g.circle(x + 0.34 * r, y + 0.4 * r, 0.9 * r, PASTRY_DARK, wash(0.55))
    g.shine(x - 0.5 * r, y - 0.56 * r, 0.2 * r, 0.08 * r, -0.7, 0.45)
  }
  puff(g, [[x, y, r - 10], ...crinkles], PASTRY, { lw: 5.5, inside })

  g.circle(x, y, 0.64 * r, '#f5c97e', { lw: 4.5 })
  if (heart) g.heart(x, y + 0.04 * r, 0.98 * r, JAM, { lw: 4.5 })
  else g.circle(x, y, 0.5 * r, JAM, { lw: 4.5 })
  g.shine(x - 0.18 * r, y - 0.2 * r, 0.16 * r, 0.08 * r, -0.6, 0.8)
}
