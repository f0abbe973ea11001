// From the land of tulips: clogs, a blue and white vase, and a windmill to pull along.
import { around, C, CX, cut, darker, FLAT, INK, leaf, lerp, lighter, type Pen, panel, posy, scaled, roundShade, shaped } from '../../kit'
import { DARK_WOOD, seam } from '../props'
import { DELFT } from './props'

/** A tulip with the bottom of its cup on (x, y). */
function tulip(g: Pen, x: number, y: number, s: number, color: string, rot = 0) {
  g.at(x, y, () => {
    g.path('M-22 -42 L-10 -26 L0 -46 L10 -26 L22 -42 Q28 2 0 2 Q-28 2 -22 -42 Z', color, { lw: 5 / s })
    g.mirror(0, () => seam(g, [[10, -26], [6, -4]], 0.3, 2.5 / s))
    g.shine(-12, -20, 3.5, 9, 0.2, 0.5)
  }, { s, rot })
}

export function clogs(g: Pen) {
  scaled(g, 260, 266, 1.12, clog, { rot: -0.15 })
  scaled(g, 202, 404, 1.12, clog)
}

function clog(p: Pen) {
  const shoe = `M-118 0 Q-136 -64 -122 -128 Q-70 -142 -10 -132 C40 -128 76 -92 116 -90 Q142 -88 160 -100
    Q176 -104 174 -88 C164 -30 110 4 40 4 H-20 Q-44 2 -54 -12 L-58 2 Z`
  const painted = { lw: 3.5, vein: false }

  shaped(p, shoe, C.yellow, () => {
    p.rect(-170, -18, 350, 30, 0, C.goldDark, FLAT)
    p.shine(70, -112, 110, 40, 0.3, 0.35)
    p.line([[-130, -108], [-60, -104], [0, -114], [40, -134]], C.red, 9, { smooth: true })
    p.line([[30, -20], [34, -56]], C.leafDark, 5)
    leaf(p, 30, -26, 44, -2.4, C.leaf, painted)
    leaf(p, 32, -32, 44, -0.6, C.leaf, painted)
    tulip(p, 34, -54, 0.85, C.red)
  })
  p.ellipse(-64, -133, 60, 16, '#ffe680', { lw: 4.5, rot: 0.03 })
  p.ellipse(-62, -131, 46, 10, DARK_WOOD, { lw: 3, rot: 0.03 })
}

export function vaseOfTulips(g: Pen) {
  const heads = [
    [118, 152, -0.5, C.red],
    [176, 98, -0.24, C.yellow],
    [250, 80, 0.04, C.pink],
    [322, 104, 0.3, C.orange],
    [372, 168, 0.56, C.purple],
  ] as const
  const vase = 'M196 248 H284 Q270 262 272 280 C372 304 372 386 300 404 H180 C108 386 108 304 208 280 Q210 262 196 248 Z'

  for (const [x, y] of heads) {
    g.limb([[lerp(CX, x, 0.1), 270], [lerp(CX, x, 0.5), y + 70], [x, y]], 8, C.leafDark, { lw: 4.5 })
  }
  for (const [length, rot] of [[120, -2.2], [116, -0.9], [90, -2.7], [92, -0.4]]) {
    leaf(g, CX, 262, length, rot, C.leaf, { lw: 4.5 })
  }
  for (const [x, y, rot, color] of heads) tulip(g, x, y, 1.3, color, rot)

  g.rect(176, 396, 128, 22, 8, C.white)
  shaped(g, vase, C.white, outline => {
    roundShade(g, outline, 38, C.snowShade, 1)
    g.ellipse(178, 322, 16, 33, lighter(C.snowShade, 0.35), { lw: 0, rot: 0.4 }) // glaze round its white glint
    g.shine(176, 318, 8, 22, 0.4, 1)
    for (const y of [262, 290, 392]) g.line([[120, y], [360, y]], DELFT, 5)
    posy(g, CX, 342, 40, DELFT, { petals: 6, heart: C.white })
    g.mirror(CX, () => {
      leaf(g, 272, 352, 46, 0.3, DELFT, { lw: 0, vein: false })
      for (const [out, y] of [[84, 316], [92, 360], [70, 380]]) g.circle(CX + out, y, 5, DELFT, FLAT)
    })
  }, { lw: 6 })
  g.ellipse(CX, 248, 44, 8, DELFT, { lw: 5 })
}

export function toyWindmill(g: Pen) {
  g.limb([[410, 378], [440, 366], [446, 332]], 4, C.red, { lw: 3 })
  g.circle(446, 326, 7, C.red, { lw: 3.5 })

  g.rect(66, 352, 348, 40, 10, C.woodLight)
  seam(g, [[90, 364], [190, 364]], 0.25)
  seam(g, [[290, 380], [390, 380]], 0.25)
  for (const x of [110, 370]) {
    g.circle(x, 396, 23, C.red)
    g.circle(x, 396, 7, C.gold, { lw: 3.5 })
  }

  cut(g, [[168, 356], [312, 356], [286, 172], [194, 172]], C.blue, () => {
    g.poly([[270, 160], [320, 160], [330, 370], [292, 370]], darker(C.blue), FLAT)
    for (const y of [210, 300]) g.line([[160, y], [320, y]], C.white, 5)
    for (const x of [204, 276]) g.heart(x, 276, 22, C.white, FLAT)
  })
  g.rect(218, 300, 44, 56, [22, 22, 0, 0], C.red, { lw: 4.5 })
  g.circle(252, 330, 4, C.gold, FLAT)
  g.rect(222, 224, 36, 36, 8, C.yellow, { lw: 4.5 })
  g.line([[CX, 226], [CX, 258]], INK, 3.5)
  g.line([[224, 242], [256, 242]], INK, 3.5)

  g.path('M182 180 Q192 114 240 108 Q288 114 298 180 Z', C.red)
  g.rect(178, 170, 124, 18, 8, C.gold, { lw: 4.5 })

  for (const [i, rot] of around(4, 0.62).entries()) g.at(CX, 146, () => sail(g, i % 2 ? C.yellow : C.white), { rot })
  g.circle(CX, 146, 16, C.gold)
  g.shine(235, 141, 4, 5, -0.5, 0.6)
}

function sail(g: Pen, color: string) {
  panel(g, 6, -124, 40, 94, 6, color, () => g.rect(6, -94, 40, 16, 0, C.red, FLAT), { lw: 4.5 })
  g.rect(-6, -128, 12, 128, 5, C.wood, { lw: 4.5 })
}
