// The buildings of a farm: its cottage, its barn and its windmill.
import {
  arch, around, C, CX, cut, darker, FLAT, GROUND, grassBeside, INK, knob, mound, type Pen, type Point, pane, panel,
  stonework, strip, wash,
} from '../kit'
import { CREAM_SHADE, doorKnob, FAINT, ROOF_RED } from './props'

export function cottage(g: Pen) {
  g.rect(300, 62, 46, 90, 4, C.brick)
  g.rect(292, 50, 62, 20, 6, darker(C.brick, 0.1))

  panel(g, 88, 246, 304, GROUND - 246, 4, C.cream, () => {
    g.rect(88, 246, 304, 30, 0, CREAM_SHADE, FLAT)
    g.rect(356, 246, 40, 180, 0, CREAM_SHADE, FLAT)
  })

  for (const x of [112, 304]) {
    pane(g, x, 294, 64, 58)
    g.shine(x + 15, 308, 4, 8, 0.6, 0.7)
    g.rect(x - 6, 356, 76, 20, 5, C.woodDark, { lw: 5 })
    for (const [i, color] of [C.red, C.yellow, C.pink].entries()) g.circle(x + 10 + 22 * i, 352, 8, color, { lw: 4 })
  }

  const door = arch(g, CX, GROUND, 62, 106, C.wood)
  g.clip(door, () => g.path('M229 356 V420 M251 356 V420', null, FAINT))
  g.heart(CX, 341, 18, '#6b3f1f', FLAT)
  doorKnob(g, 258, 376)

  cut(g, [[112, 122], [368, 122], [428, 256], [52, 256]], ROOF_RED, () => {
    roofTiles(g)
    g.poly([[330, 110], [440, 110], [440, 270], [376, 270]], INK, wash(0.1))
  })

  grassBeside(g, 70, 412)
}

function roofTiles(g: Pen) {
  for (let row = 0; row < 5; row++) {
    const scallops = `M${31 - 19 * (row % 2)} ${133 + 25 * row} ${'q19 26 38 0 '.repeat(12)}`
    g.path(scallops, null, { lw: 4.5, ink: darker(ROOF_RED, 0.14) })
  }
}

export function barn(g: Pen) {
  const gable: Point[] = [[126, 164], [CX, 104], [354, 164]]
  cut(g, [[80, GROUND], [80, 244], ...gable, [400, 244], [400, GROUND]], '#d9453a', () => {
    for (let x = 114; x < 400; x += 36) g.line([[x, 104], [x, GROUND]], INK, 3.5, { alpha: 0.2 })
    g.rect(344, 100, 60, 330, 0, INK, wash(0.12))
  })
  strip(g, [[66, 262], ...gable, [414, 262]], 15, '#7d8799')

  g.rect(202, 170, 76, 70, 5, C.white, { lw: 5.5 })
  const hay = () => mound(g, [[206, 234], [220, 210], [242, 202], [262, 212], [274, 234]], C.straw, { lw: 4 })
  panel(g, 213, 181, 54, 48, 2, '#3c2a4a', hay, { lw: 4.5 })

  g.rect(158, 276, 164, GROUND - 276, 4, C.white)
  for (const x of [171, 244]) {
    const brace = () => g.path(`M${x} 289 l65 120 m0 -120 l-65 120`, null, { lw: 8, ink: C.white })
    panel(g, x, 289, 65, 120, 2, '#b8362d', brace, { lw: 4.5 })
  }

  grassBeside(g, 60, 422)
}

export function windmill(g: Pen) {
  cut(g, [[164, GROUND], [198, 168], [282, 168], [316, GROUND]], C.cream, () => {
    stonework(g, 164, 168, 152, GROUND - 168, 4, C.cream, { bold: { color: '#e3cfa6', blocks: [4, 11, 12, 18, 20] } })
    g.poly([[262, 168], [320, 168], [320, GROUND], [282, GROUND]], '#c9a266', wash(0.25))
  })
  g.path('M190 174 C190 78 290 78 290 174 Z', ROOF_RED)

  g.rect(226, 264, 28, 44, 14, C.glass, { lw: 5 })
  g.line([[228, 287], [252, 287]], INK, 4)
  arch(g, CX, GROUND, 54, 82, C.wood)
  g.path('M240 342 V416', null, FAINT)
  doorKnob(g, 253, 386, 5)

  for (const rot of around(4, 0.4)) g.at(CX, 156, () => millSail(g), { rot })
  knob(g, CX, 156, 15)

  grassBeside(g, 150, 332)
}

/** Points straight up from the hub. */
function millSail(g: Pen) {
  g.rect(2, -148, 42, 110, 3, C.white, { lw: 5.5 })
  g.path('M2 -120.5 h42 M2 -93 h42 M2 -65.5 h42 M25 -148 v110', null, { lw: 3.5 })
  g.rect(-5, -150, 10, 150, 4, C.woodDark, { lw: 5 })
}
