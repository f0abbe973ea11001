// The potter's work: a storage jar, a painted vase and an oil lamp.
import {
  C, CX, FLAT, flame, GLAZE, glow, HOLLOW, INK, leaf, meander, type Pen, type Point, roundShade, shaped, TAU, tube, turned, wash,
} from '../../kit'

const VASE_CLAY = '#f79a3e'

export function amphora(g: Pen) {
  g.mirror(CX, () => {
    g.limb([[206, 96], [142, 100], [128, 160], [148, 208]], 15, C.clay)
    g.limb([[166, 356], [140, 414]], 13, C.woodDark, { lw: 5.5 })
  })

  const profile: Point[] = [
    [36, 50], [32, 80], [30, 130], [52, 172], [104, 214], [118, 262], [104, 318], [68, 372], [30, 404], [14, 412],
  ]
  shaped(g, turned(CX, profile, 414), C.clay, outline => {
    roundShade(g, outline, 54, C.clayDark, 0.5)
    g.rect(140, 226, 11, 84, 6, C.white, wash(0.4))
    for (const y of [188, 198]) g.line([[120, y], [360, y]], C.clayDark, 4)
    paintedGrapes(g)
  })
  g.rect(192, 36, 96, 28, 13, C.clay) // lip

  g.rect(148, 342, 184, 22, 10, C.wood) // the rack's ring
}

/** The sign of a wine jar. */
function paintedGrapes(g: Pen) {
  g.line([[CX, 240], [CX, 214]], GLAZE, 6)
  leaf(g, CX, 232, 44, -0.35, GLAZE, { lw: 0, vein: false })
  leaf(g, CX, 232, 44, Math.PI + 0.35, GLAZE, { lw: 0, vein: false })
  for (const [row, count] of [4, 3, 2, 1].entries()) {
    for (let i = 0; i < count; i++) g.circle(CX + 23 * (i - (count - 1) / 2), 252 + 20 * row, 10, GLAZE, FLAT)
  }
}

export function vase(g: Pen) {
  g.mirror(CX, () => g.limb([[196, 100], [118, 104], [104, 166], [128, 212]], 15, GLAZE))
  g.rect(164, 388, 152, 30, 11, GLAZE)

  const profile: Point[] = [
    [60, 52], [46, 80], [42, 126], [68, 168], [124, 214], [134, 264], [114, 326], [74, 372], [48, 394],
  ]
  shaped(g, turned(CX, profile, 396), VASE_CLAY, outline => {
    g.rect(100, 0, 280, 146, 0, GLAZE, FLAT)
    g.rect(100, 346, 280, 60, 0, GLAZE, FLAT)
    meander(g, 167, 175, 150, 17, 9, GLAZE, 3.2)
    g.line([[100, 192], [380, 192]], GLAZE, 3.2)
    g.line([[100, 332], [380, 332]], GLAZE, 5)
    g.at(CX, 330, () => g.at(-CX, -330, () => paintedWarrior(g)), { s: 0.94 })
    roundShade(g, outline, 54, '#000000', 0.14)
    g.rect(124, 222, 11, 84, 6, C.white, wash(0.4))
  })
  g.rect(172, 38, 136, 26, 12, GLAZE)
  g.line([[188, 49], [222, 49]], C.white, 5, { alpha: 0.3 })
  g.line([[210, 84], [211, 126]], C.white, 6, { alpha: 0.3 })
}

function paintedWarrior(g: Pen) {
  const paint = (points: Point[], width: number) => g.line(points, GLAZE, width)

  // spear, and the arm that lifts it
  paint([[164, 234], [306, 212]], 5)
  g.poly([[296, 213], [303, 205], [326, 209], [305, 219]], GLAZE, FLAT)
  paint([[230, 246], [208, 250], [200, 229]], 8)

  paint([[236, 286], [222, 308], [202, 320], [208, 327]], 10)
  paint([[246, 286], [268, 302], [266, 326], [276, 326]], 10)
  g.poly([[226, 240], [256, 240], [250, 276], [258, 298], [220, 296], [231, 276]], GLAZE, FLAT)
  g.circle(242, 226, 13, GLAZE, FLAT)
  g.path('M244 214 L256 202 Q236 188 220 204 Q214 212 216 220 Q226 208 238 214 Z', GLAZE, FLAT) // crest
  g.circle(258, 264, 25, GLAZE, FLAT)
  g.circle(258, 264, 14, null, { lw: 4, ink: VASE_CLAY })
}

export function oilLamp(g: Pen) {
  // Moved left, so that the glow stays on the sheet.
  g.at(-22, 0, () => {
    glow(g, 400, 150, 90, '#ffe36e', 0.4)
    tube(g, ctx => ctx.arc(80, 300, 30, 0, TAU), 14, C.clay)
    g.ellipse(212, 396, 86, 20, C.clayDark)

    const body = `M102 310 C102 246 170 238 236 240 C300 242 356 250 412 226 Q446 232 434 262
      C360 280 352 392 214 392 C132 392 102 356 102 310 Z`
    shaped(g, body, C.clay, () => {
      g.ellipse(240, 400, 170, 40, C.clayDark, wash(0.6))
      g.shine(142, 290, 12, 30, 0.5, 0.4)
    })

    // one hole for the oil, one for the wick
    g.ellipse(214, 254, 70, 15, C.clayDark, { lw: 5 })
    g.ellipse(214, 252, 28, 6, HOLLOW, FLAT)
    g.ellipse(406, 244, 20, 8, HOLLOW, { lw: 4.5 })
    flame(g, 404, 238, 130, { lean: 10 })
    g.line([[405, 244], [404, 218]], INK, 6)
  })
}
