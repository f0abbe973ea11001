// Toys: a box full of them, a teddy, a beach ball and a kite.
import {
  bow, C, CX, cut, darker, FLAT, face, INK, lighter, type Pen, type Point, panel, polar, TAU,
} from '../kit'

const FUR = '#c98d52'
const PALE_FUR = '#f3dcc0'
const NOSE = '#4a2c1e'

export function toyBox(g: Pen) {
  const deep = darker(C.blue, 0.12)
  cut(g, [[84, 252], [66, 128], [414, 128], [396, 252]], deep, () => {
    g.poly([[104, 252], [90, 148], [390, 148], [376, 252]], darker(C.blue, 0.22), FLAT)
  })

  rabbitsHead(g, 246, 236)
  g.limb([[288, 256], [308, 140]], 8, C.woodPale, { lw: 4.5 })
  g.star(310, 126, 30, 14, 5, C.yellow, { lw: 5, rot: -1.4 })
  teddysHead(g, 148, 206)
  beachBall(g, 352, 220, 42, 5.5)

  panel(g, 76, 252, 328, 164, 14, C.blue, () => g.rect(76, 392, 328, 24, 0, deep, FLAT))
  g.star(CX, 340, 44, 19, 5, C.yellow, { lw: 5 })
  const spots = [[116, 316, C.red], [160, 360, C.green], [320, 360, C.pink], [364, 316, C.orange]] as const
  for (const [x, y, color] of spots) g.circle(x, y, 14, color, { lw: 4.5 })
  g.rect(68, 256, 344, 22, 10, lighter(C.blue, 0.12))
}

function rabbitsHead(g: Pen, x: number, y: number) {
  const fur = '#ffe3ee'
  for (const [out, rot] of [[-19, -0.14], [19, 0.16]]) {
    g.ellipse(x + out, y - 70, 14, 46, fur, { lw: 5.5, rot })
    g.ellipse(x + out, y - 68, 6, 31, C.rose, { lw: 0, rot })
  }
  g.circle(x, y, 38, fur, { lw: 5.5 })
  g.mirror(x, () => g.circle(x - 14, y - 11, 4.5, INK, FLAT))
  g.ellipse(x, y + 1, 6.5, 4.5, C.pink, { lw: 2.5 })
}

function teddysHead(g: Pen, x: number, y: number) {
  g.mirror(x, () => {
    g.circle(x - 38, y - 38, 19, FUR, { lw: 5.5 })
    g.circle(x - 39, y - 39, 9, PALE_FUR, FLAT)
  })
  g.circle(x, y, 50, FUR, { lw: 5.5 })
  g.ellipse(x, y + 17, 23, 18, PALE_FUR, { lw: 4 })
  g.ellipse(x, y + 11, 9, 6.5, NOSE, FLAT)
  g.mirror(x, () => g.circle(x - 19, y - 11, 5, INK, FLAT))
}

export function teddy(g: Pen) {
  g.mirror(CX, () => {
    g.circle(156, 62, 40, FUR)
    g.circle(156, 62, 22, PALE_FUR, FLAT)
    g.limb([[176, 236], [128, 254], [106, 304]], 46, FUR)
  })

  g.ellipse(CX, 296, 96, 104, FUR)
  g.ellipse(CX, 312, 58, 66, PALE_FUR, FLAT)
  g.mirror(CX, () => {
    g.ellipse(152, 378, 56, 38, FUR, { rot: -0.2 })
    g.ellipse(146, 380, 32, 21, PALE_FUR, { lw: 0, rot: -0.2 })
  })

  g.ellipse(CX, 132, 104, 92, FUR)
  g.ellipse(CX, 170, 44, 34, PALE_FUR, { lw: 4.5 })
  face(g, CX, 120, { gap: 44, size: 1.35, mouth: '', blush: 0.4, mouthY: 62 })
  g.ellipse(CX, 156, 16, 11, NOSE, { lw: 3.5 })
  g.shine(235, 152, 5.5, 2.8, -0.2, 0.7)
  g.line([[CX, 166], [CX, 178]], INK, 4.5)
  g.path('M218 179 Q229 194 240 178 Q251 194 262 179', null, { lw: 4.5 })

  bow(g, CX, 226, 36, 40, C.red, 5.5)
  g.circle(CX, 226, 10, darker(C.red, 0.14), { lw: 5 })
}

export function ball(g: Pen) {
  beachBall(g, CX, 222, 176)
}

function beachBall(g: Pen, x: number, y: number, r: number, lw = g.lw) {
  const pole: Point = [x - 0.2 * r, y - 0.3 * r]
  const seam = (k: number) => {
    const end = polar(x, y, 1.2 * r, (k * TAU) / 6 + 0.36)
    const bend: Point = [x + 1.5 * ((pole[0] + end[0]) / 2 - x), y + 1.5 * ((pole[1] + end[1]) / 2 - y)]
    return { bend, end }
  }

  g.circle(x, y, r, C.white, { lw })
  g.clip(ctx => ctx.arc(x, y, r - lw / 2 + 0.5, 0, TAU), () => {
    for (const [i, color] of [C.red, C.white, C.yellow, C.white, C.blue, C.white].entries()) {
      const [from, to] = [seam(i), seam(i + 1)]
      g.path(`M${pole} Q${from.bend} ${from.end} L${to.end} Q${to.bend} ${pole} Z`, color, { lw: 0.7 * lw })
    }
    g.path(ctx => { // what a ball of the same size, moved towards the light, leaves in shade
      ctx.arc(x, y, r, 0, TAU)
      ctx.moveTo(x + 0.84 * r, y - 0.2 * r)
      ctx.arc(x - 0.16 * r, y - 0.2 * r, r, 0, TAU, true)
    }, INK, { lw: 0, alpha: 0.12 })
  })
  g.circle(x, y, r, null, { lw })
  g.circle(...pole, 0.13 * r, C.white, { lw: 0.7 * lw })
  g.shine(x + 0.16 * r, y - 0.74 * r, 0.17 * r, 0.07 * r, 0.2, 0.65)
}

export function kite(g: Pen) {
  const [top, right, bottom, left, crossing]: Point[] = [[292, 26], [398, 150], [250, 306], [170, 132], [275, 140]]

  const tail: Point[] = [
    bottom, [246, 322], [232, 340], [198, 346], [172, 346], [162, 364], [160, 386], [134, 386], [114, 392], [98, 420],
  ]
  g.line(tail, INK, 4.5, { smooth: true })
  const bows = [[tail[2], 0.5, C.pink], [tail[5], -0.3, C.orange], [tail[8], 0.6, C.purple]] as const
  for (const [[x, y], rot, color] of bows) g.at(x, y, () => bow(g, 0, 0, 20, 22, color, 4.5), { rot })

  g.poly([top, left, crossing], C.red, { lw: 5 })
  g.poly([top, right, crossing], C.yellow, { lw: 5 })
  g.poly([bottom, left, crossing], C.blue, { lw: 5 })
  g.poly([bottom, right, crossing], C.green, { lw: 5 })
  g.poly([top, right, bottom, left])

  g.path(`M${crossing} Q310 320 430 398`, null, { lw: 3.5 })
  g.circle(...crossing, 7, INK, FLAT)
}
