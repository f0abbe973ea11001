// Two white bowls with painted borders: one of Greek salad, one of beetroot soup.
import {
  around, C, CX, darker, FLAT, INK, type Lump, leaf, oval, type Pen, type Point, polar, puff, roundShade, shaped, steam, TAU, tube,
  wash,
} from '../../kit'
import { CREAM, halfDisc } from './props'

const BEETROOT = '#b3174f'
const BEETROOT_PINK = '#e04a86'

export function greekSalad(g: Pen) {
  const lettuce: Lump[] = [
    [132, 226, 46], [192, 190, 52], [262, 186, 56], [330, 200, 50], [364, 236, 36], [240, 236, 64],
    [116, 270, 42], [184, 270, 52], [298, 270, 52], [364, 270, 42],
    // None behind the cheese, where only their edge would show.
    ...around(17, Math.PI).filter((_, i) => i < 4 || (i > 5 && i < 10))
      .map((a): Lump => [CX + 158 * Math.cos(a), 248 + 108 * Math.sin(a), 21]),
  ]
  const veins = () => {
    for (const [x, y, r] of lettuce) g.circle(x + 0.2 * r, y + 0.3 * r, 0.7 * r, C.leaf, wash(0.35))
    for (const [x, y] of [[166, 152], [380, 190], [222, 262], [320, 260]]) {
      g.line([[x - 16, y + 10], [x, y - 6], [x + 16, y + 8]], C.leafDark, 5, { smooth: true, alpha: 0.65 })
    }
  }

  g.rect(178, 394, 124, 24, 9, C.snowShade)
  g.ellipse(CX, 256, 188, 36, C.snowShade)
  puff(g, lettuce, C.leafLight, { inside: veins })

  for (const [x, y] of [[126, 244], [332, 172], [214, 152]]) cucumber(g, x, y)
  for (const [x, y, rot] of [[176, 232, -0.5], [368, 240, 0.9], [296, 232, 0.2]]) tomato(g, x, y, rot)
  for (const [x, y, r] of [[258, 226, 24], [154, 186, 19]]) tube(g, ctx => ctx.arc(x, y, r, 0, TAU), 7, '#c56fd8', 4)
  g.at(262, 150, () => whiteCheese(g), { rot: 0.1 })
  for (const [x, y, rot] of [[206, 214, 0.3], [330, 228, -0.4], [108, 222, 0.5], [300, 124, 0.2]]) {
    g.ellipse(x, y, 18, 15, '#3a2a52', { lw: 4.5, rot })
    g.shine(x - 6, y - 6, 5, 3, -0.5, 0.6)
  }

  shaped(g, 'M52 256 A188 36 0 0 0 428 256 C428 360 340 404 240 404 C140 404 52 360 52 256 Z', C.white, outline => {
    roundShade(g, outline, 58, C.snowShade, 1)
    keyBorder(g)
  })
}

/** A Greek key that dips with the bowl's curve. */
function keyBorder(g: Pen) {
  const topAt = (x: number) => 312 + 34 * Math.sqrt(Math.max(0, 1 - ((x - CX) / 200) ** 2))
  for (let x = 62; x <= 402; x += 34) {
    const y = topAt(x + 14)
    g.path(`M${x + 34} ${topAt(x + 48) + 24} L${x} ${y + 24} v-24 h22 v15 h-12 v-7`, null, { lw: 5, ink: C.navy })
  }
}

function cucumber(g: Pen, x: number, y: number) {
  g.circle(x, y, 31, C.leafDark, { lw: 5 })
  g.circle(x, y, 23, '#dff5bd', FLAT)
  for (const rot of around(6, 0)) g.ellipse(...polar(x, y, 12, rot), 4, 2.4, '#b9dc8c', { lw: 0, rot })
}

function tomato(g: Pen, x: number, y: number, rot: number) {
  g.at(x, y, () => {
    halfDisc(g, 0, 36, '#f03a3a', 5)
    halfDisc(g, -3, 23, '#ff7a6b')
    for (const seed of [-11, 0, 11]) g.ellipse(seed, -10, 2.6, 4, '#ffe08a', FLAT)
  }, { rot })
}

function whiteCheese(g: Pen) {
  g.poly([[-58, -14], [38, -34], [62, -6], [62, 18], [-34, 38], [-58, 10]], darker(CREAM, 0.1))
  g.poly([[-58, -14], [38, -34], [62, -6], [-34, 14]], C.white)
  for (const [x, y] of [[-20, -10], [16, -18], [30, -6], [-4, 0]]) g.circle(x, y, 2.6, C.leafDark, FLAT)
}

export function beetrootSoup(g: Pen) {
  const x = 212
  wholeBeetroot(g)
  steam(g, x, 146, 92, 3, 70)

  g.rect(146, 380, 132, 34, 10, C.snowShade)
  shaped(g, 'M40 180 C40 320 122 384 212 384 C302 384 384 320 384 180 Z', C.white, outline => {
    roundShade(g, outline, 56, C.snowShade, 0.8)
    g.line(Array.from({ length: 17 }, (_, i): Point => [36 + 22 * i, i % 2 ? 274 : 254]), C.red, 7, { smooth: true })
    for (let i = 0; i < 8; i++) g.circle(88 + 35.4 * i, 304, 8.5, C.red, FLAT)
  })
  g.ellipse(x, 180, 172, 42, '#eef4fb')
  oval(g, x, 184, 150, 31, '#c2185b', () => {
    g.ellipse(252, 206, 120, 22, '#a0124a', FLAT)
    g.ellipse(142, 174, 40, 7, BEETROOT_PINK, { lw: 0, rot: -0.1 })
  }, { lw: 5 })

  puff(g, [[216, 182, 20], [190, 186, 15], [244, 188, 14]], C.white, { lw: 4.5 })
  g.line([[202, 184], [216, 176], [230, 186]], INK, 3, { smooth: true, alpha: 0.25 })
  const dill: Point[] = [[118, 184], [128, 178], [140, 178], [150, 186], [114, 194]]
  for (const tip of dill) g.line([[136, 192], tip], C.leafDark, 4)
}

function wholeBeetroot(g: Pen) {
  for (const [x, y, rot] of [[411, 268, -1.72], [440, 274, -1.15]]) {
    g.limb([[420, 326], [x, y]], 8, BEETROOT_PINK, { lw: 4.5 })
    leaf(g, x, y, 60, rot)
  }
  g.limb([[422, 394], [438, 410], [456, 412]], 5, BEETROOT, { lw: 4 })
  g.circle(416, 358, 46, BEETROOT)
  g.shine(398, 338, 9, 16, 0.5, 0.35)
}
