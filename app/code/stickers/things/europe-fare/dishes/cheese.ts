// Cheese, whole and melted: a stack of wheels and a fondue.
import {
  C, CX, cut, darker, FLAT, flame, H, joined, lighter, type Pen, type Point, puff, roundShade, shaped, TAU, type Tracer,
  traceLines, W, wash,
} from '../../kit'
import { CRUST, CRUST_LIGHT, drum, fleck, onOval, PAN, traceRun } from './props'

const POT = '#e8334a'

/** The coat of a cheese from Holland. */
const WAX = '#cf2f3c'

export function cheeseWheels(g: Pen) {
  const middle: Point = [CX, 112]
  const [left, right] = [2.02, 0.86].map(angle => onOval(...middle, 114, 24, angle))
  const allButTheWedge: Tracer = ctx => {
    ctx.rect(0, 0, W, H)
    traceLines(ctx, [middle, left, [left[0], H], [right[0], H], right])
  }
  const cutSide = ([x, y]: Point, color: string, holes: number[][]) =>
    cut(g, [middle, [x, y], [x, y + 86], [CX, 198]], color, () => {
      for (const [dx, dy, r] of holes) hole(g, CX + dx, 112 + dy, r, 1.2 * r)
    }, { lw: 5.5 })

  g.at(-28, 0, () => {
    cheese(g, 184, 36, 302, 384, '#d98a2a', '#f0b04c')
    cheese(g, 150, 30, 208, 292, WAX, '#de4652')
    g.clip(allButTheWedge, () => {
      cheese(g, 114, 24, 112, 198, C.goldDark, C.gold)
      for (const [x, y, r] of [[170, 106, 13], [228, 97, 9], [306, 101, 12]]) hole(g, x, y, r, 0.4 * r)
    }, 'evenodd')
    cutSide(left, '#fff0a8', [[-22, 40, 10], [-10, 72, 6]])
    cutSide(right, '#ffe27a', [[30, 34, 11], [54, 66, 8], [18, 72, 7]])
  })
  wedge(g)
}

/** The piece that was cut out, in front: nobody takes it for cake. */
function wedge(g: Pen) {
  g.poly([[232, 352], [398, 286], [462, 330]], '#fff0a8')
  shaped(g, 'M232 352 L462 330 V404 L232 420 Z', C.gold, () => {
    const holes = [[292, 382, 15], [350, 366, 12], [386, 398, 17], [432, 356, 11], [262, 366, 6]]
    for (const [x, y, r] of holes) hole(g, x, y, r, r)
    g.path('M462 320 V410', null, { lw: 22, ink: C.goldDark })
  })
}

const hole = (g: Pen, x: number, y: number, rx: number, ry: number) => g.ellipse(x, y, rx, ry, C.goldDark, { lw: 3.5 })

function cheese(g: Pen, rx: number, ry: number, top: number, bottom: number, rind: string, face: string) {
  const tall = bottom - top
  shaped(g, drum(CX, rx, ry, top, bottom), rind, outline => {
    roundShade(g, outline, 0.46 * rx, darker(rind, 0.1), 1)
    g.rect(CX - 0.86 * rx, top + 0.8 * ry, 11, 0.62 * tall, 5.5, C.white, wash(0.45))
  })
  g.ellipse(CX, top, rx, ry, face)
}

export function fondue(g: Pen) {
  g.mirror(CX, () => g.limb([[148, 316], [118, 414]], 10, PAN, { lw: 5 }))
  g.rect(204, 392, 72, 26, 8, C.metal)
  flame(g, CX, 394, 62, { lw: 5 })
  g.limb([[122, 326], [358, 326]], 10, PAN, { lw: 5 })

  g.limb([[380, 238], [444, 226]], 22, C.woodDark)
  shaped(g, 'M88 204 C88 304 150 324 240 324 C330 324 392 304 392 204 Z', POT, outline => {
    roundShade(g, outline, 52, darker(POT, 0.12), 1)
    for (let i = 0; i < 6; i++) g.circle(128 + 45 * i, i % 2 ? 292 : 270, 9, C.white, FLAT)
    g.shine(116, 256, 8, 26, 0.2, 0.4)
  })
  g.ellipse(CX, 204, 152, 34, lighter(POT, 0.1))

  joined(g, [
    ctx => ctx.ellipse(CX, 206, 130, 22, 0, 0, TAU),
    'M136 216 Q156 226 156 246 L304 249 Q304 230 330 220 Z',
    ctx => traceRun(ctx, CX, 204, 152, 34, 156, 304, 14, [[184, 58], [230, 74], [276, 46]]),
  ], C.gold, { lw: 5.5 })
  g.shine(184, 200, 30, 4, 0, 0.6)
  g.shine(226, 276, 4, 22, 0, 0.6)

  g.limb([[196, 208], [140, 110]], 6, C.metal, { lw: 4.5 })
  g.limb([[142, 114], [112, 56]], 14, C.blue)

  // The second fork lifts a cube of bread on a string of cheese.
  g.limb([[300, 150], [302, 206]], 9, C.gold, { lw: 4.5 })
  g.ellipse(302, 211, 16, 8, C.gold, FLAT)
  g.limb([[312, 132], [356, 86]], 6, C.metal, { lw: 4.5 })
  g.limb([[354, 88], [398, 44]], 14, C.green)
  fleck(g, 300, 142, 52, 52, 8, CRUST, g.lw, 0.5)
  fleck(g, 300, 142, 36, 36, 5, CRUST_LIGHT, 0, 0.5)
  puff(g, [[300, 160, 22], [280, 152, 13], [320, 152, 13]], C.gold, { lw: 5 })
}
