// What is carried along the road: the ant's sack of grain, the traveller's cloak and a suitcase.
import { C, CX, darker, FLAT, INK, lighter, panel, type Pen, type Point, rounded, roundShade, shaped } from '../kit'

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
  rounded(g, body, SACKCLOTH, outline => {
    roundShade(g, outline, 40, darker(SACKCLOTH, 0.12), 1)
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

export function cloak(g: Pen, look: string) {
  const dark = darker(CAPE, 0.14)
  if (look === 'dropped') return droppedCloak(g, dark)

  // Laid out flat and open, so that its lining shows.
  g.path('M191 186 H289 L370 402 Q305 417 240 405 Q175 417 110 402 Z', LINING)
  g.path('M240 225 V402 M219 254 Q201 333 175 405 M261 254 Q279 333 305 405', null, { lw: 5, alpha: 0.18 })
  const half = 'M247 198 L293 183 Q354 192 375 225 Q412 311 467 385 Q449 406 412 401 Q382 418 344 406 Q330 411 317 408 Q305 297 247 198 Z'
  g.mirror(CX, () => {
    shaped(g, half, CAPE, () => {
      g.path('M467 385 Q449 406 412 401 Q382 418 344 406 Q330 411 317 408 Q305 297 247 198', null, { lw: 26, ink: C.gold })
      g.path('M324 218 Q354 304 393 381 M356 225 Q379 297 430 369', null, { lw: 6, ink: dark })
    })
  })

  // A high collar, and the clasp with its cord.
  g.path('M189 202 Q175 170 198 149 Q240 165 282 149 Q305 170 291 202 Q240 219 189 202 Z', LINING)
  g.mirror(CX, () => g.path('M240 212 Q282 208 291 202 Q307 170 282 149 Q330 159 335 192 Q310 215 254 224 Z', lighter(CAPE, 0.07)))
  g.mirror(CX, () => {
    g.limb([[247, 222], [261, 244], [257, 262]], 5, C.gold, { lw: 3.5 })
    g.path('M248 261 H267 L271 280 H243 Z', C.gold, { lw: 4 })
  })
  g.circle(CX, 219, 17, C.gold, { lw: 5 })
  g.shine(235, 215, 5, 6, -0.5, 0.7)
}

/** Slipped to the ground, as plain as he wore it: the neck lies open, and all the rest falls in folds round it. */
function droppedCloak(g: Pen, dark: string) {
  const heap = `M30 402 Q38 372 88 368 Q116 326 168 322 Q202 282 250 290 Q306 280 334 322 Q384 328 402 366
    Q448 374 450 400 Q428 420 392 406 Q358 428 318 408 Q280 432 238 410 Q196 430 158 408 Q118 426 84 408 Q50 420 30 402 Z`
  shaped(g, heap, CAPE, () => {
    const folds = `M176 338 Q120 350 84 412 M206 352 Q166 372 158 414 M246 360 Q232 380 238 416 M290 350 Q322 372 318 414
      M322 336 Q376 350 392 412`
    g.path(folds, null, { lw: 9, ink: dark })
    g.path('M104 372 Q124 344 156 338 M342 338 Q368 344 384 364', null, { lw: 7, ink: lighter(CAPE, 0.14) })
  })
  g.path('M88 368 Q112 362 130 376 M402 366 Q380 360 364 374', null, { lw: 5 })

  g.path('M172 326 Q202 294 250 300 Q304 292 328 326 Q252 366 172 326 Z', darker(CAPE, 0.34), { lw: 6 })
  g.circle(250, 348, 15, C.gold, { lw: 5 })
  g.shine(246, 344, 4, 5, -0.5, 0.7)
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
  g.circle(CX, 237, 4.5, INK, FLAT)

  g.at(226, 328, () => {
    g.circle(0, 0, 29, C.red, { lw: 4.5 })
    g.star(0, 0, 16, 7, 5, C.white, FLAT)
  }, { rot: -0.2 })
  g.at(254, 288, () => {
    g.rect(-27, -17, 54, 34, 6, C.blue, { lw: 4.5 })
    g.rect(-25, -5, 50, 10, 0, C.white, FLAT)
  }, { rot: 0.14 })
}
