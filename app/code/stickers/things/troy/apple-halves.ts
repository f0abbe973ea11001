// The golden apple cut in two, for two who share it.
import { C, FLAT, type Pen, shaped, twinkles } from '../kit'

export function appleHalves(g: Pen) {
  g.mirror(240, () => half(g))
  twinkles(g, [[240, 150, 24, C.yellow], [228, 400, 15, C.yellow]])
}

/** The right one, with its cut side to us. */
function half(g: Pen) {
  g.limb([[366, 196], [372, 156]], 13, C.trunk)
  g.path('M366 200 C398 168 464 182 462 268 C460 348 412 398 366 390 C320 398 272 348 270 268 C268 182 334 168 366 200 Z', C.gold)
  shaped(g, 'M366 226 C392 202 440 212 438 270 C436 328 402 368 366 362 C330 368 296 328 294 270 C292 212 340 202 366 226 Z', '#fff6d6', () => {
    g.ellipse(366, 292, 34, 46, '#ffe9a8', FLAT)
  }, { lw: 5 })
  for (const x of [354, 378]) g.ellipse(x, 294, 8, 14, C.woodDark, { lw: 4 })
}
