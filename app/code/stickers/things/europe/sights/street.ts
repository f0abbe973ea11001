// On the pavement: a telephone box, a post box and a café's table.
import { C, CX, darker, FLAT, HOLLOW, INK, type Pen, panel, pillarShade, shaped, wash, word } from '../../kit'
import { BROWN, gleam, LONDON_RED, row, seam } from '../props'

/**
 * Draws three street pieces with a Pen: a glazed red booth, a red pillar with a letter half in its
 * slot, and a table with two chairs under a striped parasol. Shapes go down from back to front,
 * and later ones hide the raw ends of earlier ones, so the order of calls is part of the picture.
 * The helpers use fixed coordinates, except the letter, which is drawn about an origin that its
 * caller places.
 */
const RED_SHADE = darker(LONDON_RED, 0.14)

export function telephoneBox(g: Pen) {
  g.path('M152 70 Q240 14 328 70 Z', LONDON_RED)
  g.rect(152, 104, 176, 300, 4, LONDON_RED)
  g.rect(300, 110, 24, 290, 0, RED_SHADE, FLAT)

  panel(g, 174, 126, 132, 234, 0, C.glass, () => {
    g.poly([[174, 300], [306, 170], [306, 230], [174, 360]], C.white, wash(0.35))
    // Five bars from 165 in steps of 39 cut the 234 high window into six equal rows. They come
    // after the pale streak, so the reflection stays on the panes and not on the frame.
    for (const y of row(165, 39, 5)) g.line([[174, y], [306, y]], LONDON_RED, 7)
    for (const x of [208, 272]) g.line([[x, 126], [x, 360]], LONDON_RED, 7)
  }, { lw: 5 })
  g.rect(174, 368, 132, 22, 4, RED_SHADE, { lw: 4.5 })

  g.rect(142, 60, 196, 50, 9, LONDON_RED)
  g.rect(162, 72, 156, 27, 5, C.white, { lw: 4.5 })
  word(g, 'TELEPHONE', CX, 86.5, 22, INK, { lw: 0, fit: 136 })

  g.rect(142, 398, 196, 22, 6, C.night)
  gleam(g, [[163, 132], [163, 380]], 6)
}

export function pillarBox(g: Pen) {
  // The front is painted twice, here and again over the letter. Sharing one function with fixed
  // coordinates makes the second patch match the first.
  const paint = () => {
    g.rect(172, 116, 136, 280, 0, LONDON_RED, FLAT)
    pillarShade(g, 172, 116, 136, 280, 0.13)
    g.rect(186, 150, 12, 220, 6, C.white, wash(0.3))
  }
  panel(g, 172, 116, 136, 280, 0, LONDON_RED, paint)

  g.rect(196, 168, 88, 22, 7, HOLLOW, { lw: 5 })
  g.at(244, 172, () => letter(g), { rot: -0.1 })
  g.clip(ctx => ctx.rect(190, 181, 100, 22), paint) // the lip, which the letter slides behind
  g.line([[197, 181], [283, 181]], INK, 5)

  g.rect(210, 226, 60, 46, 5, C.white, { lw: 4.5 })
  for (const y of row(239, 10, 3)) seam(g, [[220, y], [260, y]], 0.45)
  seam(g, [[174, 316], [306, 316]], 0.35, 4)
  g.rect(160, 388, 160, 32, 7, C.night)

  g.path('M158 112 Q164 62 240 56 Q316 62 322 112 Z', LONDON_RED)
  g.shine(206, 80, 22, 7, -0.25)
  g.rect(150, 104, 180, 22, 9, LONDON_RED)
}

function letter(g: Pen) {
  g.rect(-34, -34, 68, 46, 4, C.white, { lw: 5 })
  g.line([[-31, -31], [0, -8], [31, -31]], INK, 3.5)
  g.rect(14, -10, 12, 12, 2, C.blue, { lw: 2.5 })
}

const IRON_GREEN = '#2f9468'

export function cafeTable(g: Pen) {
  parasol(g)
  g.mirror(CX, () => caneChair(g))

  // The leg starts at 296, above the parasol pole's end at 300, and the table top, drawn last,
  // covers that joint as well as the bottoms of the vase and cups.
  g.rect(234, 296, 12, 112, 4, IRON_GREEN)
  g.limb([[196, 416], [CX, 398], [284, 416]], 8, IRON_GREEN, { lw: 5 })

  g.limb([[243, 262], [246, 236]], 4, C.leafDark, { lw: 3 })
  g.circle(247, 230, 9, C.yellow, { lw: 3.5 })
  g.rect(234, 258, 18, 28, 5, C.blue, { lw: 4.5 })
  g.mirror(CX, () => {
    g.limb([[304, 268], [322, 270], [303, 280]], 4, C.white, { lw: 3.5 })
    g.poly([[278, 264], [306, 264], [302, 284], [282, 284]], C.white, { lw: 4.5 })
    g.ellipse(292, 265, 13, 3.5, BROWN, { lw: 3 })
  })
  g.rect(142, 284, 196, 16, 8, C.cream)
}

function parasol(g: Pen) {
  const gore = 400 / 6
  g.rect(235, 60, 10, 240, 4, C.metalLight, { lw: 5 })
  // Six relative curves, each one gore to the left, bring the outline back from 440 to 40. Their
  // total must stay 400 wide, or the edge would miss its starting corner.
  const rim = `q${-gore / 2} 22 ${-gore} 0 `.repeat(6)

  // Each rib bows like the cloth and ends between two scallops, and the stripes lie between the ribs.
  const bow = (x: number) => `${CX + 0.88 * (x - CX)} 66`
  shaped(g, `M40 150 Q64 66 240 44 Q416 66 440 150 ${rim} Z`, C.white, () => {
    // Stripes start at 40, 173.3 and 306.7, so every second gore is red. They run down to 170,
    // past the scallops, and the outline trims them. At x = 40 the bow gives 64, the same control
    // point as the cloth's own edge.
    for (const x of row(40, 2 * gore, 3)) {
      g.path(`M240 44 Q${bow(x)} ${x} 150 v20 h${gore} v-20 Q${bow(x + gore)} 240 44 Z`, '#f03a47', FLAT)
    }
    for (const x of row(40 + gore, gore, 5)) g.path(`M240 44 Q${bow(x)} ${x} 150`, null, { lw: 3.5, alpha: 0.45 })
  })
  g.circle(CX, 40, 9, C.gold, { lw: 4.5 })
}

function caneChair(g: Pen) {
  const cane = '#f0c877'
  g.limb([[100, 334], [88, 417]], 7, IRON_GREEN, { lw: 4.5 })
  g.limb([[150, 334], [160, 417]], 7, IRON_GREEN, { lw: 4.5 })
  g.limb([[98, 336], [88, 280], [94, 226]], 8, IRON_GREEN, { lw: 4.5 })
  g.rect(80, 232, 16, 62, 7, cane, { lw: 4.5 })
  g.rect(86, 322, 76, 15, 7, cane)
}
