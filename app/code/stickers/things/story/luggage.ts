// What is carried along the road: the ant's sack of grain, the traveller's cloak and a suitcase.
import { BARE, C, CX, darker, INK, lighter, panel, type Pen, type Point, rounded, shaped } from '../kit'

const SACKCLOTH = '#ecd09a'
const WHEAT = '#e2a330'
/** The purple of the cape that the traveller wears until he takes it off. */
const CAPE = '#7a4bd6'
const LINING = '#c9b0f5'
const LEATHER = '#c4823f'
const STRAP = '#8f5a2a'
const DARK_LEATHER = '#5a3520'

export function grainSack(g: Pen) {
  const neck: Point[] = [[204, 200], [184, 150], [214, 164], [240, 142], [266, 164], [296, 150], [276, 200]]
  g.blob(neck, SACKCLOTH, { tension: 0.6 })

  const body: Point[] = [
    [150, 404], [128, 310], [160, 218], [240, 194], [320, 218], [352, 310], [330, 404], [240, 416],
  ]
  rounded(g, body, SACKCLOTH, () => {
    g.ellipse(346, 330, 46, 110, darker(SACKCLOTH, 0.12), BARE)
    g.shine(170, 270, 16, 44, 0.2, 0.4)
  })

  g.limb([[200, 200], [280, 200]], 9, C.woodDark, { lw: 4.5 })
  g.limb([[278, 200], [304, 222], [296, 244]], 5, C.woodDark, { lw: 4 })

  g.line([[CX, 376], [CX, 270]], '#b9791f', 6)
  for (const y of [284, 306, 328, 350]) {
    g.mirror(CX, () => g.ellipse(225, y, 13, 7, WHEAT, { lw: 3.5, rot: -0.7 }))
  }
  g.ellipse(CX, 262, 8, 13, WHEAT, { lw: 3.5 })

  const spilled = [[356, 410, 0.3], [378, 414, -0.4], [366, 398, 0.9], [118, 412, -0.2]]
  for (const [x, y, rot] of spilled) g.ellipse(x, y, 9, 5.5, C.gold, { lw: 3, rot })
}

export function cloak(g: Pen) {
  const dark = darker(CAPE, 0.14)

  // It lies where it was dropped, open, so that it can't pass for a blanket.
  const wing = 'M240 262 Q300 244 334 286 Q372 346 432 388 Q408 416 376 402 Q344 424 314 404 Q262 350 240 262 Z'
  g.path('M240 262 L336 396 Q300 424 270 404 Q240 390 210 404 Q180 424 144 396 Z', LINING)
  g.path('M240 290 V392 M222 312 Q212 360 200 404 M258 312 Q268 360 280 404', null, { lw: 4, alpha: 0.16 })
  g.mirror(CX, () => {
    shaped(g, wing, CAPE, () => {
      g.path('M432 388 Q408 416 376 402 Q344 424 314 404 Q262 350 240 262', null, { lw: 26, ink: C.gold })
      g.path('M300 292 Q330 350 370 388', null, { lw: 6, ink: dark })
    })
  })

  g.path('M240 280 Q160 272 176 226 Q194 186 252 172 Q296 196 306 230 Q316 272 240 280 Z', lighter(CAPE, 0.07))
  g.path('M240 270 Q190 258 200 232 Q214 210 242 206 Q270 212 282 234 Q288 258 240 270 Z', LINING, { lw: 5 })
  g.circle(CX, 278, 15, C.gold, { lw: 5 })
  g.shine(236, 274, 4, 5, -0.5, 0.7)
}

export function suitcase(g: Pen) {
  const straps = [158, 322]

  g.limb([[200, 184], [204, 136], [276, 136], [280, 184]], 15, DARK_LEATHER)
  for (const x of [140, 340]) g.rect(x - 22, 392, 44, 24, 8, DARK_LEATHER)

  panel(g, 84, 178, 312, 222, 28, LEATHER, () => {
    const corners = [[84, 178], [396, 178], [84, 400], [396, 400]]
    for (const [x, y] of corners) g.circle(x, y, 48, STRAP, { lw: 5 })
    for (const x of straps) g.rect(x - 16, 168, 32, 242, 0, STRAP, { lw: 5 })
    g.rect(98, 192, 14, 110, 7, C.white, { lw: 0, alpha: 0.25 })
  })

  for (const x of straps) {
    g.rect(x - 21, 228, 42, 30, 7, C.gold, { lw: 4.5 })
    g.rect(x - 9, 236, 18, 14, 3, STRAP, { lw: 3.5 })
  }
  g.rect(223, 222, 34, 30, 7, C.gold, { lw: 4.5 })
  g.circle(CX, 237, 4.5, INK, BARE)

  g.at(226, 328, () => {
    g.circle(0, 0, 29, C.red, { lw: 4.5 })
    g.star(0, 0, 16, 7, 5, C.white, BARE)
  }, { rot: -0.2 })
  g.at(254, 288, () => {
    g.rect(-27, -17, 54, 34, 6, C.blue, { lw: 4.5 })
    g.rect(-25, -5, 50, 10, 0, C.white, BARE)
  }, { rot: 0.14 })
}
