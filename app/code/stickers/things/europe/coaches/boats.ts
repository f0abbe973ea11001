// Two boats for canals: a gondola from Venice, and a painted English narrowboat.
import { BARE, C, INK, leaf, lighter, type Pen, type Point, panel, shaped, sticks, tube, word } from '../../kit'
import { gleam, RED, row } from '../props'
import { COACH_GREEN, COACH_RED, livery } from './props'

export function gondola(g: Pen) {
  // The oar lies in the notch of its rest.
  g.path('M108 310 Q122 284 112 268 Q94 258 98 238 Q110 254 122 252 Q130 246 126 236 Q142 250 130 272 L136 310 Z',
    C.woodDark, { lw: 4.5 })
  g.limb([[70, 164], [180, 340]], 9, C.woodLight, { lw: 5 })

  g.rect(192, 232, 42, 80, 16, C.gold)
  g.rect(202, 244, 22, 56, 9, RED, { lw: 3.5 })
  g.limb([[40, 236], [34, 220], [28, 190], [42, 178], [52, 190]], 9, C.night, { lw: 5 }) // stern curl

  const hull = 'M30 214 Q66 304 150 304 H330 Q390 302 414 252 C416 308 386 350 336 350 H146 C72 350 32 296 30 214 Z'
  shaped(g, hull, C.night, () => {
    g.path('M26 232 Q62 315 150 315 H330 Q396 313 420 262', null, { lw: 5, ink: C.gold })
    g.line([[104, 326], [160, 334], [320, 334], [380, 320]], lighter(C.night, 0.16), 5, { smooth: true })
  })

  const teeth = row(178, 13, 6).map((y): Point[] => [[420, y], [446, y]])
  sticks(g, [...teeth, [[414, 246], [396, 250]]], C.metalLight, 6, 3.5)
  g.limb([[412, 262], [424, 220], [418, 172]], 12, C.metalLight, { lw: 4 })
  g.path('M404 178 Q402 158 410 146 Q426 130 452 134 Q444 150 448 170 Z', C.metalLight, { lw: 5 })

  g.rect(214, 282, 98, 26, 12, RED)
  gleam(g, [[230, 291], [280, 291]], 4)
  tube(g, 'M314 302 C336 300 338 274 323 274 C314 274 313 285 321 286', 5, C.gold, 3.5)
}

export function canalBoat(g: Pen) {
  g.limb([[46, 304], [40, 256], [62, 236], [104, 238]], 7, C.gold, { lw: 4.5 }) // tiller
  onTheRoof(g)

  panel(g, 72, 214, 304, 92, 0, COACH_GREEN, () => {
    livery(g, 214, 228, COACH_RED)
    livery(g, 290, 306, COACH_RED)
    for (const y of [228, 290]) livery(g, y - 2, y + 2, C.yellow)
  })
  g.rect(66, 204, 316, 16, 6, COACH_RED)
  for (const x of [306, 354]) {
    g.circle(x, 260, 17, C.gold, { lw: 5 })
    g.circle(x, 260, 10, C.glass, { lw: 3 })
  }
  g.rect(134, 240, 140, 40, 8, C.cream, { lw: 4.5 })
  word(g, 'ROSIE', 204, 261, 30, COACH_RED, { lw: 0, fit: 120 })

  // The back doors, with a painted rose.
  g.rect(80, 236, 44, 50, 5, COACH_RED, { lw: 4.5 })
  g.mirror(102, () => leaf(g, 102, 270, 17, 0.5, C.leaf, { lw: 2.5, vein: false }))
  g.circle(102, 260, 10, C.rose, { lw: 3 })
  g.circle(102, 260, 3.5, COACH_RED, BARE)
  g.limb([[62, 236], [84, 234]], 11, COACH_RED, { lw: 4.5 }) // the tiller's handle

  shaped(g, 'M34 300 H420 Q442 296 456 278 Q452 360 400 372 H70 Q32 364 34 300 Z', C.night, () => {
    livery(g, 270, 316, COACH_RED)
    livery(g, 314, 318, INK)
    livery(g, 338, 342, lighter(C.night, 0.18))
  })
  g.poly([[382, 300], [382, 236], [420, 300]], C.cream, { lw: 5 })
  g.poly([[390, 292], [390, 266], [406, 292]], COACH_RED, BARE)
  g.limb([[42, 302], [42, 334]], 3, C.rope, { lw: 2.5 })
  g.circle(42, 344, 14, C.rope, { lw: 5 })
  g.path('M33 340 l10 13 M39 335 l11 13', null, { lw: 3, ink: C.ropeDark })
}

/** The chimney, a water can and a pot of flowers. */
function onTheRoof(g: Pen) {
  g.rect(320, 136, 22, 82, 4, C.night)
  for (const y of [150, 186]) g.rect(316, y, 30, 9, 3, C.gold, { lw: 3.5 })

  tube(g, 'M184 166 C182 132 224 132 222 166', 4, C.night, 2.5)
  g.limb([[222, 192], [240, 168]], 7, COACH_GREEN, { lw: 4 })
  g.rect(180, 162, 46, 56, 6, COACH_GREEN, { lw: 5 })
  g.rect(178, 157, 50, 11, 5, COACH_RED, { lw: 4 })
  g.circle(203, 186, 9, COACH_RED, { lw: 3 })

  for (const [x, y, color] of [[266, 175, C.yellow], [290, 175, C.white], [278, 164, C.pink]] as const) {
    g.circle(x, y, 9, color, { lw: 3.5 })
  }
  g.poly([[260, 184], [296, 184], [290, 214], [266, 214]], C.clay, { lw: 5 })
}
