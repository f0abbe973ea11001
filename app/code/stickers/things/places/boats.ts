// Things that float: a sailing boat, a rowing boat and a pirate ship.
import { C, darker, FLAT, type Pen, type Point, shaped } from '../kit'
import { BLACK, CREAM_SHADE, FAINT, LAMPLIGHT } from './props'

const SEA_GREEN = '#2fb8a8'

export function sailingBoat(g: Pen) {
  g.poly([[230, 40], [280, 54], [230, 68]], C.yellow, { lw: 5 })
  g.rect(220, 36, 12, 296, 6, C.woodDark, { lw: 5.5 })

  shaped(g, 'M236 78 Q360 160 400 296 H236 Z', C.white, () => {
    g.rect(230, 216, 180, 30, 0, C.blue, FLAT)
    g.rect(230, 258, 180, 12, 0, C.blue, FLAT)
  })
  g.path('M216 104 Q120 180 90 296 H216 Z', C.orange)
  g.rect(228, 294, 180, 11, 5, C.woodDark, { lw: 5 })

  shaped(g, 'M58 324 Q250 344 424 312 Q404 384 344 400 H128 Q74 386 58 324 Z', C.red, () => {
    g.path('M50 339 Q250 360 430 327', null, { lw: 18, ink: C.white })
    g.rect(58, 378, 366, 30, 0, darker(C.red, 0.12), FLAT)
  })
  for (const x of [170, 240, 310]) g.circle(x, 366, 9, C.glass, { lw: 4.5 })
}

export function rowingBoat(g: Pen) {
  oar(g, 318, 206, 46) // the boat hides its middle
  shaped(g, 'M44 230 Q240 186 436 230 Q240 300 44 230 Z', C.woodDark, () => {
    g.path('M44 230 Q240 186 436 230', null, { lw: 24, ink: C.woodLight })
    for (const x of [130, 290]) g.poly([[x, 218], [x + 42, 218], [x + 50, 262], [x + 6, 262]], C.woodPale, { lw: 4.5 })
  })

  const alongTop = (below: number, lw: number, ink?: string) => {
    g.path('M44 230 Q240 270 436 230', null, { y: below, lw, ink })
  }
  shaped(g, 'M44 230 Q240 270 436 230 Q420 314 352 334 H128 Q60 314 44 230 Z', SEA_GREEN, () => {
    g.rect(44, 316, 392, 30, 0, darker(SEA_GREEN, 0.1), FLAT)
    alongTop(60, 4, darker(SEA_GREEN, 0.14))
    alongTop(28, 12, C.white)
    alongTop(0, 34, C.woodLight)
    alongTop(18, 4.5)
  })

  g.rect(201, 238, 38, 20, 6, C.metalDark, { lw: 4.5 })
  oar(g, 218, 250)
}

/** An oar through its rowlock at (x, y), dipped into the water down to the left; `longer` reaches deeper. */
function oar(g: Pen, x: number, y: number, longer = 0) {
  g.at(x, y, () => {
    g.limb([[-56, 0], [128 + longer, 0]], 9, C.woodLight, { lw: 5 })
    g.path('M104 -5 Q130 -20 180 -19 Q188 0 180 19 Q130 20 104 5 Z', C.woodLight, { x: longer, lw: 5.5 })
    g.limb([[-56, 0], [-38, 0]], 11, C.woodDark, { lw: 5 })
  }, { rot: 2.135 })
}

export function pirateShip(g: Pen) {
  g.rect(214, 16, 12, 260, 5, C.woodDark, { lw: 5.5 })
  g.rect(352.5, 86, 11, 170, 5, C.woodDark, { lw: 5.5 })
  blackFlag(g)
  g.rect(200, 62, 40, 22, [2, 2, 8, 8], C.wood, { lw: 5 })

  squareSail(g, 220, 96, 116, 58)
  squareSail(g, 220, 170, 150, 82)
  squareSail(g, 358, 120, 92, 104)

  g.limb([[400, 256], [456, 220]], 9, C.woodDark, { lw: 5 })

  const hull = `M40 204 L132 214 L142 262 Q236 274 330 258 L340 234 L430 222 Q428 320 374 376 Q340 398 240 398
    Q130 398 92 366 Q50 312 40 204 Z`
  shaped(g, hull, C.wood, () => {
    g.path('M20 356 Q230 386 450 340 V420 H20 Z', C.woodDark, { lw: 4.5 })
    g.path('M20 284 Q230 318 450 268', null, { lw: 23 })
    g.path('M20 284 Q230 318 450 268', null, { lw: 14, ink: C.red })
    for (const y of [0, 24]) g.path('M20 316 Q230 346 450 300', null, { ...FAINT, y })
  })
  for (const x of [160, 234, 308]) {
    g.circle(x, 336, 14, C.gold, { lw: 4.5 })
    g.circle(x, 336, 7, C.glass, { lw: 3 })
  }
  for (const x of [66, 98]) g.rect(x, 234, 22, 28, [10, 10, 3, 3], LAMPLIGHT, { lw: 4.5 })

  const rails: Point[][] = [[[40, 202], [134, 212]], [[338, 234], [432, 221]]]
  for (const rail of rails) g.limb(rail, 8, C.woodLight, { lw: 5 })
}

/** It only bears two crossed bones and no skull, so that it frightens nobody. */
function blackFlag(g: Pen) {
  g.path('M226 14 Q266 2 326 20 L312 33 L322 46 L308 58 L316 74 Q266 56 226 68 Z', BLACK, { lw: 5 })
  for (const rot of [0.6, Math.PI - 0.6]) g.at(269, 37, () => bone(g), { rot, s: 0.84 })
}

function bone(g: Pen) {
  g.line([[-28, 0], [28, 0]], C.white, 7.5)
  for (const x of [-31, 31]) for (const y of [-4.2, 4.2]) g.circle(x, y, 5, C.white, FLAT)
}

/** A sail full of wind, under its yard. */
function squareSail(g: Pen, mast: number, top: number, w: number, deep: number) {
  g.at(mast - w / 2, top, () => {
    const cloth = `M0 0 H${w} Q${w + 18} ${deep / 2} ${w + 4} ${deep}
      Q${w / 2 + 4} ${deep - 20} 4 ${deep} Q18 ${deep / 2} 0 0 Z`
    shaped(g, cloth, C.cream, () => {
      g.rect(0, 0.62 * deep, w + 20, deep, 0, CREAM_SHADE, FLAT)
      for (const x of [w / 3, (2 * w) / 3]) g.path(`M${x} 0 q18 ${deep / 2} 4 ${deep}`, null, FAINT)
    })
    g.rect(-12, -5, w + 24, 10, 5, C.woodDark, { lw: 5 })
  })
}
