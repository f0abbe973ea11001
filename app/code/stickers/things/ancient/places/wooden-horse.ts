// The wooden horse of Troy: half built, finished, and with the Greeks looking out of its side or its belly. The film
// changes its look while it stands, so wheels, legs, body, neck and head are in one place in all of them.
import {
  BARE, C, cut, darker, GROUND, HOLLOW, INK, lerp, type Pen, type Point, plank, SCARLET, shaped, spokedWheel, strip,
  type Tracer, traceBox, traceLines, tube,
} from '../../kit'

/** The dark inside, before it is boarded over. */
const UNBOARDED = '#4f3828'

const NECK: Tracer = ctx => traceLines(ctx, [[288, 212], [300, 104], [324, 66], [378, 62], [388, 140], [376, 212]])
const BODY: Tracer = ctx => traceBox(ctx, 98, 144, 270, 120, 56)

export function trojanHorse(g: Pen, look: string) {
  if (look === 'building') return halfBuilt(g)

  tail(g)
  mane(g)
  legsOnWheels(g)
  shaped(g, NECK, C.wood, () => {
    g.rect(350, 60, 60, 160, 0, C.woodDark, { lw: 0, alpha: 0.35 })
    for (const x of [318, 346]) g.line([[x - 10, 210], [x + 4, 70]], INK, 3, { alpha: 0.25 })
  })
  shaped(g, BODY, C.wood, () => {
    boarding(g, 380, [[150, 144], [290, 144], [124, 174], [330, 174], [160, 204], [300, 204], [136, 234], [270, 234]])
    g.shine(170, 160, 50, 9, -0.08, 0.25)
  })
  collar(g)
  head(g)

  if (look === 'open') openSide(g)
  else door(g, 166, 204, 182)
  if (look === 'hatch') bellyHatch(g)
}

// ---------------------------------------------------------------- the horse

function tail(g: Pen) {
  g.poly([
    [124, 166], [92, 178], [70, 222], [56, 296], [74, 280], [80, 306], [94, 278], [104, 300], [106, 246], [124, 206],
  ], C.straw, { lw: 6 })
  for (const [x, y] of [[84, 220], [96, 226]]) {
    g.line([[x + 14, y - 30], [x, y], [x - 8, y + 54]], C.strawDark, 4, { smooth: true })
  }
}

function mane(g: Pen) {
  const roots = Array.from({ length: 11 }, (_, i): Point => [lerp(300, 334, i / 10), lerp(204, 54, i / 10)])
  const spikes = roots.map(([x, y], i): Point => {
    const out = i % 2 ? 42 - 0.8 * i : 4
    return [x - 0.98 * out, y - 0.2 * out]
  })
  cut(g, [...spikes, [352, 62], [330, 200]], C.straw, () => {
    for (const [x, y] of roots.filter((_, i) => i % 2)) g.line([[x, y], [x - 26, y - 6]], C.strawDark, 4)
  }, { lw: 6 })
}

function legsOnWheels(g: Pen) {
  for (const x of [130, 350]) spokedWheel(g, x, 384, 36, { spokes: 6 })
  plank(g, 64, 328, 352, 30, C.woodLight, { radius: 9 })
  for (const x of [142, 306]) leg(g, x, C.woodDark)
  for (const x of [176, 338]) leg(g, x, C.wood)
}

function leg(g: Pen, x: number, color: string) {
  g.rect(x - 14, 236, 28, 86, 6, color)
  g.rect(x - 18, 306, 36, 24, 7, darker(color, 0.16))
}

/** The body's four rows of planks, from the rump as far as `front`. Each of the `ends` is nailed down. */
function boarding(g: Pen, front: number, ends: readonly Point[]) {
  g.rect(90, 238, front - 90, 40, 0, C.woodDark, { lw: 0, alpha: 0.4 })
  for (const y of [174, 204, 234]) g.line([[90, y], [front, y]], INK, 3.5, { alpha: 0.3 })
  for (const [x, y] of ends) {
    g.line([[x, y], [x, y + 30]], INK, 3.5, { alpha: 0.3 })
    g.circle(x + 7, y + 15, 3, INK, { lw: 0, alpha: 0.35 })
  }
}

function collar(g: Pen) {
  g.poly([[290, 146], [384, 134], [388, 160], [290, 172]], SCARLET, { lw: 5.5 })
  for (const x of [312, 338, 364]) g.circle(x, 154 - 0.12 * (x - 312), 5.5, C.gold, { lw: 3 })
}

function head(g: Pen) {
  g.at(378, 92, () => {
    g.poly([[-30, -24], [-20, -66], [-6, -26]], C.woodDark, { lw: 5.5 }) // far ear
    shaped(g, ctx => traceBox(ctx, -50, -32, 104, 62, 26), C.wood, () => {
      g.rect(-50, 10, 104, 20, 0, C.woodDark, { lw: 0, alpha: 0.3 })
    })
    g.poly([[-44, -24], [-34, -70], [-18, -26]], C.wood, { lw: 5.5 })
    g.line([[-36, -30], [-32, -52]], INK, 3, { alpha: 0.35 })

    for (const x of [-24, 24]) g.limb([[x, -34], [x, 32]], 7, SCARLET, { lw: 4 }) // bridle
    g.limb([[-24, 0], [24, 0]], 6, SCARLET, { lw: 4 })
    g.circle(-24, 0, 6, C.gold, { lw: 3.5 })

    g.circle(-6, -12, 11, C.white, { lw: 4 })
    g.circle(-3, -11, 6, INK, BARE)
    g.circle(-5, -14, 2, C.white, BARE)
    g.ellipse(42, 4, 4, 6, INK, BARE) // nostril
    g.line([[30, 20], [40, 24], [50, 20]], INK, 4, { smooth: true })
  }, { rot: 0.45 })
}

// ---------------------------------------------------------------- the ways in and out

/** The door in its side, shut or hanging from its hinges, by the heights of its parts. */
function door(g: Pen, top: number, hinges: number, ring: number) {
  plank(g, 186, top, 72, 60, C.woodLight, { lw: 5.5 })
  for (const x of [200, 236]) g.rect(x, hinges, 8, 26, 3, C.metalDark, { lw: 3.5 })
  g.circle(222, ring, 9, null, { lw: 4.5, ink: C.metalDark })
}

/** A Greek in the dark; (x, y) lies between his eyes. */
function peepingEyes(g: Pen, x: number, y: number, gap: number, size: number) {
  for (const eye of [x - gap, x + gap]) {
    g.ellipse(eye, y, 7.5 * size, 10 * size, C.white, BARE)
    g.circle(eye + 1.5 * size, y + 2, 4.5 * size, INK, BARE)
  }
}

function openSide(g: Pen) {
  g.rect(186, 166, 72, 60, 6, HOLLOW, { lw: 5.5 })
  peepingEyes(g, 205, 188, 9, 1)
  peepingEyes(g, 239, 204, 9, 1)
  g.limb([[246, 220], [266, 268], [256, 330]], 6, C.rope, { lw: 4 })
  door(g, 226, 222, 272)
}

function bellyHatch(g: Pen) {
  g.ellipse(232, 258, 44, 13, HOLLOW, { lw: 5.5 })
  peepingEyes(g, 226, 258, 7, 2 / 3)

  g.limb([[204, 262], [205.4, 296], [200, 330]], 5, C.rope, { lw: 3.5 })
  g.limb([[244, 262], [248.6, 296], [248, 330]], 5, C.rope, { lw: 3.5 })
  for (const y of [278, 294, 310, 326]) g.rect(194 - 0.05 * (y - 262), y - 4, 60, 8, 4, C.wood, { lw: 3.5 })

  g.at(272, 260, () => {
    plank(g, -6, 0, 30, 64, C.woodLight, { lw: 5 })
    for (const y of [12, 44]) g.rect(-8, y, 18, 8, 3, C.metalDark, { lw: 3 })
  }, { rot: -0.28 })
}

// ---------------------------------------------------------------- in the carpenters' yard

function halfBuilt(g: Pen) {
  scaffolding(g)
  legsOnWheels(g)

  frame(g, NECK, () => {
    for (const y of [92, 126, 160, 194]) g.rect(280, y - 7, 120, 14, 0, C.wood, { lw: 4.5 })
    strip(g, [[300, 206], [376, 80]], 8, C.wood, 4)
  })
  frame(g, BODY, () => {
    for (const y of [236, 252]) g.rect(90, y, 290, 12, 0, '#6b4a2e', BARE) // floor
    g.rect(90, 196, 300, 14, 0, C.wood, { lw: 4.5 })
    for (let rib = 196; rib <= 340; rib += 36) g.rect(rib - 8, 130, 16, 150, 0, C.wood, { lw: 4.5 })

    g.rect(90, 130, 76, 150, 0, C.wood, BARE)
    boarding(g, 166, [[150, 144], [124, 174], [146, 204], [130, 234]])
    g.line([[166, 130], [166, 280]], INK, 5)
  })
  head(g)

  ladder(g)
  g.limb([[236, 96], [282, 92]], 8, C.woodLight, { lw: 4.5 }) // mallet
  g.rect(278, 76, 30, 26, 8, C.woodDark, { lw: 5 })
}

/** A part that is still open: its `timbers` before the dark, and a beam all round. */
function frame(g: Pen, outline: Tracer, timbers: () => void) {
  shaped(g, outline, UNBOARDED, timbers, BARE)
  tube(g, outline, 10, C.wood, 6)
}

function scaffolding(g: Pen) {
  const poles = [50, 430]
  for (const x of poles) g.rect(x - 8, 34, 16, GROUND - 34, 5, C.woodDark)
  g.limb([[50, 300], [430, 120]], 9, C.woodDark, { lw: 5 })
  for (const y of [112, 234]) {
    plank(g, 30, y - 9, 420, 18, C.woodLight, { radius: 5, lw: 5.5, grain: false })
    for (const x of poles) g.rect(x - 11, y - 14, 22, 28, 6, C.rope, { lw: 4 })
  }
}

function ladder(g: Pen) {
  g.limb([[18, 418], [92, 96]], 9, C.wood, { lw: 5 })
  g.limb([[52, 418], [124, 96]], 9, C.wood, { lw: 5 })
  for (let up = 0.08; up < 1; up += 0.11) {
    const y = lerp(418, 96, up)
    g.line([[lerp(18, 92, up), y], [lerp(52, 124, up), y]], C.woodDark, 6)
  }
}
