// The big furniture: a bed, a table and a bookshelf.
import { C, FLAT, GROUND, INK, leaf, oval, type Pen, type Point, plank, seeded, shaped } from '../kit'

export function bed(g: Pen) {
  bedpost(g, 40, 184, 18)
  plank(g, 70, 346, 340, 30, C.woodDark)
  g.rect(74, 300, 336, 54, 16, C.cream)

  const pillow: Point[] = [[92, 252], [130, 250], [166, 262], [178, 286], [164, 305], [126, 307], [92, 303], [80, 278]]
  g.blob(pillow, C.white, { tension: 0.9 })
  g.line([[102, 272], [122, 281], [146, 279]], INK, 3.5, { smooth: true, alpha: 0.25 })

  const blanket = `M178 284 C240 264 340 270 410 292 V358 ${'q-29 26 -58 0 '.repeat(4)} Z`
  const stars = [[232, 302, 11], [258, 340, 14], [288, 298, 8], [318, 332, 11], [352, 304, 7], [378, 338, 12]]
  shaped(g, blanket, C.blue, () => {
    for (const [x, y, r] of stars) g.star(x, y, r, 0.45 * r, 5, C.yellow, FLAT)
  })
  g.rect(168, 274, 32, 98, 13, C.white) // the sheet, folded back

  bedpost(g, 404, 272, 16)
}

function bedpost(g: Pen, x: number, top: number, knob: number) {
  plank(g, x, top, 36, GROUND - top)
  g.circle(x + 18, top - knob + 4, knob, C.woodLight)
}

export function table(g: Pen) {
  for (const x of [116, 340]) plank(g, x, 240, 24, 148, C.woodDark, { grain: false })
  g.rect(140, 262, 200, 32, 2, C.woodDark)
  for (const x of [56, 394]) plank(g, x, 268, 30, GROUND - 268)

  g.poly([[104, 206], [376, 206], [436, 252], [44, 252]], C.woodLight)
  g.line([[128, 222], [268, 222]], INK, 3, { alpha: 0.28 })
  g.line([[210, 237], [374, 237]], INK, 3, { alpha: 0.28 })
  plank(g, 44, 252, 392, 22)
}

const COVERS = [C.red, C.orange, C.yellow, C.green, C.teal, C.blue, C.navy, C.purple, C.pink]

/** From the top down: where the books stand, and how far to the right they may reach. */
const SHELVES = [[135, 300], [220, 356], [305, 286], [396, 292]]

export function bookshelf(g: Pen) {
  g.rect(96, 36, 288, 380, 10, C.wood)
  g.rect(116, 56, 248, 340, 2, C.woodDark, { lw: 4.5 })
  rowsOfBooks(g)

  for (const rot of [-2.2, -1.57, -0.94]) leaf(g, 332, 111, 30, rot, C.leaf, { lw: 3.5, vein: false })
  g.poly([[318, 110], [346, 110], [342, 135], [322, 135]], C.clay, { lw: 4 })

  g.at(300, 305, () => book(g, -9, 0, 18, 58, C.pink), { rot: 0.32 })
  const stripe = () => g.path('M322 276 Q338 294 362 286', null, { lw: 6, ink: C.white })
  oval(g, 340, 285, 20, 20, C.red, stripe, { lw: 4 })

  g.rect(298, 378, 60, 18, 3, C.teal, { lw: 4 })
  g.rect(303, 360, 48, 18, 3, C.orange, { lw: 4 })

  for (const [floor] of SHELVES.slice(0, 3)) g.rect(116, floor, 248, 12, 2, C.wood, { lw: 4.5 })
  g.rect(86, 26, 308, 22, 8, C.woodDark)
  g.rect(88, 398, 304, 22, 6, C.woodDark)
}

function rowsOfBooks(g: Pen) {
  const r = seeded(21)
  for (const [row, [floor, limit]] of SHELVES.entries()) {
    for (let x = 123, cover = 2 * row; ; cover++) {
      const w = 17 + Math.floor(13 * r())
      const h = 46 + Math.floor(22 * r())
      if (x + w > limit) break
      book(g, x, floor, w, h, COVERS[cover % COVERS.length])
      x += w
    }
  }
}

function book(g: Pen, x: number, floor: number, w: number, h: number, color: string) {
  const top = floor - h
  g.rect(x, top, w, h, 3, color, { lw: 4 })
  g.line([[x + 4.5, top + 11], [x + w - 4.5, top + 11]], C.white, 3, { alpha: 0.7 })
}
