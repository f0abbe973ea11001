// By the sea: a sandcastle, and an island with a cross where the treasure lies.
import {
  arch, C, CX, crenellated, cut, FLAT, GROUND, mound, type Pen, type Point, shaped, sticks, traceMound, wash,
} from '../kit'
import { drawPalm } from './palm'
import { grains, SAND, SAND_DARK } from './props'

const DUG_OUT = '#a8782e'

export function sandcastle(g: Pen) {
  mound(g, [[28, GROUND], [76, 392], [CX, 380], [404, 392], [452, GROUND]], SAND)
  grains(g, [[104, 411], [148, 412], [196, 411], [284, 412], [330, 411], [368, 412]])

  g.limb([[CX, 166], [CX, 88]], 5, C.woodDark, { lw: 4 })
  g.poly([[245, 90], [300, 107], [245, 124]], C.red, { lw: 5 })

  block(g, 190, 184, 100, 320, 3)
  slit(g, CX, 216)
  for (const x of [84, 312]) {
    block(g, x, 254, 84, 402, 3)
    slit(g, x + 42, 290)
  }
  block(g, 152, 314, 176, 402, 4)
  arch(g, CX, 402, 52, 62, DUG_OUT, { lw: 5.5 })

  g.star(408, 398, 17, 7.5, 5, C.orange, { lw: 4, rot: -1.2 })
  shell(g, 66, 404)
}

/** A bucketful of sand whose teeth rise above `top`. */
function block(g: Pen, x: number, top: number, width: number, bottom: number, teeth: number) {
  const steps = 2 * teeth - 1
  const outline = crenellated(x, top - 22, top, Array(steps).fill(width / steps), bottom)
  cut(g, outline, SAND, () => g.rect(x + 0.7 * width, top - 22, width, bottom, 0, SAND_DARK, FLAT))
}

function slit(g: Pen, x: number, top: number) {
  g.rect(x - 8, top, 16, 32, 8, DUG_OUT, { lw: 4 })
}

function shell(g: Pen, x: number, y: number) {
  g.ellipse(x, y, 13, 10, C.rose, { lw: 4 })
  g.path('M-2 7 L-7 -3 M0 7 V-6 M2 7 L7 -3', null, { x, y, lw: 2, alpha: 0.45 })
}

export function island(g: Pen) {
  g.ellipse(CX, 398, 222, 26, C.water)

  const hump: Point[] = [[62, 396], [112, 338], [180, 306], [244, 298], [312, 308], [378, 342], [424, 396]]
  shaped(g, ctx => traceMound(ctx, hump), SAND, () => {
    g.ellipse(CX, 402, 200, 24, SAND_DARK, wash(0.7))
    grains(g, [[134, 350], [176, 362], [222, 348], [262, 322], [376, 368]])
  })
  for (const [x, y] of [[86, 405], [196, 409], [306, 409], [400, 404]]) {
    g.line([[x - 24, y], [x - 8, y + 3], [x + 8, y - 1], [x + 24, y + 2]], C.waterLight, 5, { smooth: true })
  }

  drawPalm(g, [196, 322], [222, 124], -34, 0.8)
  const heap = 'M154 332 C168 326 172 308 196 308 C220 308 224 326 238 332' // open below: it is the island's own sand
  g.path(heap, SAND, FLAT)
  g.path(heap, null, { lw: 5 })

  sticks(g, [[[304, 334], [346, 366]], [[346, 334], [304, 366]]], C.red, 9, 5)
  g.ellipse(122, 374, 14, 9, C.rockLight, { lw: 4 })
  shell(g, 250, 372)
}
