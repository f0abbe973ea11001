// What lies on the floor of a wood: toadstools, a log and a stump.
import {
  C, CX, FLAT, GROUND, grassBeside, type Lump, leaf, type Pen, type Point, panel, puff, shaped, traceMound, wash,
} from '../kit'
import { FAINTER } from './props'

export function mushroom(g: Pen) {
  stalk(g, [[380, GROUND], [384, 388], [392, 352], [403, 342], [414, 352], [422, 388], [426, GROUND]])
  cap(g, 'M350 356 C352 283 454 283 456 356 Q403 372 350 356 Z', [
    [380, 330, 13], [414, 316, 8], [434, 342, 10], [404, 349, 6],
  ])

  stalk(g, [[176, GROUND], [184, 350], [204, 252], [CX, 230], [276, 252], [296, 350], [304, GROUND]])
  g.ellipse(CX, 312, 64, 13, C.cream, { lw: 5 })
  cap(g, 'M64 252 C70 23 398 23 404 252 Q234 304 64 252 Z', [
    [232, 134, 35], [142, 198, 27], [326, 180, 30], [236, 228, 24], [374, 236, 14], [92, 236, 12], [304, 244, 13],
  ])
  g.shine(150, 136, 30, 11, -0.75, 0.4)

  grassBeside(g, 166, 316)
}

function stalk(g: Pen, outline: readonly Point[]) {
  const [rightFoot] = outline[outline.length - 1]
  shaped(g, ctx => traceMound(ctx, outline), C.cream, () => g.rect(rightFoot - 34, 200, 80, 230, 0, '#ecd9b8', FLAT))
}

function cap(g: Pen, dome: string, spots: readonly Lump[]) {
  shaped(g, dome, C.red, () => {
    for (const [x, y, r] of spots) g.ellipse(x, y, r, 0.82 * r, C.white, { lw: 4 })
  })
}

export function log(g: Pen) {
  leaf(g, 328, 254, 46, -0.45)
  g.limb([[296, 304], [320, 258]], 22, C.trunk)

  panel(g, 92, 290, 324, 128, [20, 46, 46, 20], C.trunk, () => {
    g.rect(92, 378, 324, 40, 0, C.trunkDark, wash(0.55))
    const bark = `M156 322 Q196 318 236 323 M272 316 Q322 312 376 320 M164 354 Q210 359 254 353
      M338 350 Q366 347 394 352 M150 392 Q184 388 218 393 M258 390 Q314 396 374 388`
    g.path(bark, null, FAINTER)
  })
  g.ellipse(296, 352, 13, 9, C.trunkDark, { lw: 4 })
  puff(g, [[180, 292, 15], [204, 287, 20], [229, 293, 14]], C.leaf, { lw: 5 })

  g.ellipse(98, 354, 38, 64, C.woodPale)
  g.ellipse(98, 354, 24, 43, null, FAINTER)
  g.ellipse(98, 354, 10, 19, null, FAINTER)

  grassBeside(g, 168, 402)
}

export function treeStump(g: Pen) {
  shaped(g, 'M56 420 C104 404 119 366 119 258 H361 C361 366 376 404 424 420 Z', C.trunk, () => {
    g.path('M318 250 Q316 370 344 424 H440 V250 Z', C.trunkDark, wash(0.5))
    const bark = `M146 300 Q146 356 126 398 M182 330 Q182 372 174 406 M218 312 L216 362
      M256 346 L258 404 M292 310 Q292 348 298 376 M338 304 Q338 362 360 402`
    g.path(bark, null, FAINTER)
  })

  g.ellipse(CX, 258, 121, 41, C.woodPale)
  g.ellipse(237, 258, 84, 27, null, FAINTER)
  g.ellipse(234, 258, 48, 15, null, FAINTER)
  g.ellipse(232, 258, 12, 5, C.woodDark, wash(0.6))
  g.path('M268 264 L292 274 L300 272 L322 285', null, FAINTER)

  g.limb([[326, 254], [324, 232], [330, 214]], 6, C.leafDark, { lw: 4.5 })
  leaf(g, 328, 214, 46, Math.PI + 0.6)
  leaf(g, 331, 214, 42, -0.5)

  grassBeside(g, 102, 380)
}
