// Gadgets: a camera, a television, a computer and a telephone.
import {
  around, C, CX, cut, darker, FLAT, INK, joined, type Pen, type Point, panel, polar, puff, shaped, TAU,
} from '../kit'
import { glare } from './props'

const SWITCHED_ON = '#7cf06a'
const CASE = '#eef1f6'

export function camera(g: Pen) {
  g.path('M172 152 L190 112 Q194 104 204 104 H276 Q286 104 290 112 L308 152 Z', C.metalDark)
  g.rect(338, 124, 46, 30, 9, C.red)
  g.rect(98, 130, 44, 24, 6, C.metal)
  g.mirror(CX, () => g.circle(53, 190, 9, C.metal, { lw: 5 }))

  panel(g, 60, 148, 360, 230, 30, C.metalLight, () => g.rect(50, 206, 380, 124, 0, C.teal, { lw: 5 }))
  g.rect(88, 164, 58, 28, 7, '#fff7c2', { lw: 4.5 }) // flash
  g.rect(342, 164, 48, 28, 7, C.night, { lw: 4.5 }) // viewfinder
  g.shine(356, 174, 7, 3.5, -0.4, 0.7)

  g.circle(CX, 268, 88, C.night)
  g.circle(CX, 268, 68, C.metal, { lw: 5 })
  g.circle(CX, 268, 50, C.navy, { lw: 5 })
  g.circle(CX, 268, 24, INK, FLAT)
  g.shine(220, 246, 17, 10, -0.7, 0.85)
  g.shine(264, 293, 6, 4.5, -0.7, 0.6)
}

export function television(g: Pen, look: string) {
  const on = look === 'on'
  g.mirror(CX, () => {
    g.limb([[CX - 4, 112], [CX - 66, 46]], 6, C.metal, { lw: 4.5 })
    g.circle(CX - 66, 46, 10, C.red, { lw: 5 })
    g.poly([[112, 372], [146, 372], [116, 418], [96, 418]], C.woodDark)
  })
  g.ellipse(CX, 124, 38, 24, C.night)

  panel(g, 50, 122, 380, 258, 36, C.orange, () => g.rect(50, 352, 380, 28, 0, darker(C.orange, 0.1), FLAT))
  g.rect(70, 140, 264, 222, 32, C.cream, { lw: 5 })
  const picture = () => (on ? sunnyHills(g) : glare(g, 186, 154, 194, 0.13))
  panel(g, 84, 154, 236, 194, 22, on ? '#8fd8ff' : C.night, picture, { lw: 5 })

  for (const [y, angle] of [[174, -0.9], [230, -2.3]]) {
    g.circle(380, y, 20, C.cream, { lw: 5 })
    g.line([[380, y], polar(380, y, 13, angle)], INK, 5)
  }
  for (const y of [274, 290, 306]) g.line([[360, y], [400, y]], INK, 5)
  g.circle(380, 334, 8, on ? SWITCHED_ON : darker(C.orange, 0.25), { lw: 4 })
}

function sunnyHills(g: Pen) {
  g.circle(270, 202, 25, C.yellow, { lw: 4.5 })
  puff(g, [[126, 210, 15], [148, 199, 20], [171, 210, 15]], C.white, { lw: 4 })
  g.ellipse(140, 350, 110, 78, C.leaf, { lw: 4.5 })
  g.ellipse(278, 360, 108, 68, C.leafLight, { lw: 4.5 })
}

export function computer(g: Pen) {
  g.poly([[218, 284], [262, 284], [274, 332], [206, 332]], C.metal)
  g.rect(172, 326, 136, 18, 9, C.metalDark)

  panel(g, 84, 58, 312, 232, 20, CASE, () => g.rect(84, 258, 312, 32, 0, '#d3dae5', FLAT))
  panel(g, 104, 78, 272, 170, 9, C.blue, () => desktop(g), { lw: 5 })
  g.circle(CX, 272, 5.5, SWITCHED_ON, { lw: 3 })

  cut(g, [[96, 362], [384, 362], [404, 414], [76, 414]], CASE, () => {
    for (let row = 0; row < 3; row++) {
      const [left, top] = [106 - 7 * row, 369.5 + 14 * row]
      const step = (268 + 14 * row + 5) / 11
      for (let i = 0; i < 11; i++) g.rect(left + step * i, top, step - 5, 9, 2.5, '#aab4c4', FLAT)
    }
  })

  g.ellipse(436, 390, 19, 26, CASE, { lw: 6 }) // mouse
  g.path('M436 365 V386 M418 386 H454', null, { lw: 3.5 })
}

function desktop(g: Pen) {
  g.ellipse(270, 268, 190, 62, '#2f9ee8', FLAT)

  const titleBar = () => g.rect(118, 90, 170, 30, 0, C.pink, { lw: 4 })
  panel(g, 126, 98, 150, 104, 7, C.white, titleBar, { lw: 4 })
  for (const [y, end] of [[140, 256], [160, 240], [180, 208]]) g.line([[144, y], [end, y]], INK, 5, { alpha: 0.3 })

  g.star(338, 116, 20, 9, 5, C.yellow, { lw: 3.5 })
  g.circle(338, 166, 15, SWITCHED_ON, { lw: 3.5 })
  g.path('M0 0 V36 L9 28 L15 41 L23 37 L17 25 H28 Z', C.white, { x: 286, y: 190, lw: 3.5 }) // pointer
}

export function telephone(g: Pen) {
  const deep = darker(C.red, 0.1)
  const cord: Point[] = [
    [104, 236], [78, 256], [106, 270], [72, 290], [102, 304], [70, 324],
    [102, 336], [76, 358], [106, 366], [96, 390], [140, 388],
  ]
  g.limb(cord, 5, C.night, { lw: 3 })
  g.mirror(CX, () => g.rect(188, 190, 22, 58, 6, deep))

  const body = `M192 240 H288 Q308 240 314 260 L350 380 Q357 404 332 404
    H148 Q123 404 130 380 L166 260 Q172 240 192 240 Z`
  shaped(g, body, C.red, () => {
    g.rect(120, 380, 240, 26, 0, deep, FLAT)
    g.shine(167, 310, 5, 34, 0.29, 0.45)
  })
  g.circle(CX, 320, 64, C.cream, { lw: 6 })
  for (const angle of around(10)) g.circle(...polar(CX, 320, 44, angle), 9, deep, { lw: 3.5 })
  g.circle(CX, 320, 19, C.gold, { lw: 4.5 })

  joined(g, [
    'M88 210 C90 132 390 132 392 210 H326 C318 182 162 182 154 210 Z',
    ctx => ctx.ellipse(124, 214, 40, 30, 0, 0, TAU),
    ctx => ctx.ellipse(356, 214, 40, 30, 0, 0, TAU),
  ], deep)
  g.path('M124 184 Q170 162 262 165', null, { ink: C.white, alpha: 0.35 })
}
