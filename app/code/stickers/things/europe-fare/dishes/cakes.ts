// For the tea table: two big cakes, and scones on their stand.
import {
  around, C, CX, FLAT, joined, type Lump, leaf, type Pen, polar, puff, roundShade, INK, shaped, TAU, tube, wash,
} from '../../kit'
import {
  CHOCOLATE, CINNAMON, CREAM, CRUST, CRUST_DARK, CRUST_LIGHT, type Drip, drum, fleck, MELTED_CHOCOLATE, nearRim,
  onOval, plate, RAISIN, strawberry, traceRun,
} from './props'

const CHERRY = '#d81b3c'
const JAM = '#e8334a'

/** The line of a filling round a cake with these radii. It runs on past the sides: else its round ends would show. */
const filling = (y: number, rx: number, ry: number) => nearRim(CX, y - 0.95 * ry, 1.145 * rx, 1.95 * ry)

export function cherryCake(g: Pen) {
  const top = 162
  g.ellipse(CX, 408, 88, 11, C.snowShade)
  g.rect(226, 356, 28, 50, 4, C.white)
  g.ellipse(CX, 359, 208, 27, C.snowShade)
  g.ellipse(CX, 348, 208, 27, C.white)

  shaped(g, drum(CX, 166, 40, top, 318), CHOCOLATE, outline => {
    for (const y of [214, 268]) {
      tube(g, filling(y, 166, 40), 21, CREAM, 4.5)
      tube(g, filling(y, 166, 40), 7, CHERRY, 0)
    }
    roundShade(g, outline, 66, INK, 0.22)
    g.rect(90, 192, 10, 150, 5, C.white, wash(0.25))
  })
  g.ellipse(CX, top, 166, 40, CREAM)

  // The shavings lie where the rosettes leave room.
  const shavings = [
    [-10, 133, 0.4], [11, 134, -0.5], [-9, 146, -0.3], [11, 147, 0.6], [-23, 158, 0.5], [0, 158, -0.2], [22, 158, -0.7],
    [-22, 171, -0.4], [1, 170, 0.7], [24, 171, 0.2], [-9, 182, 0.2], [11, 183, -0.5], [0, 194, 0.1],
    [-78, 159, 0.9], [-80, 173, -0.3], [80, 167, -0.8],
  ]
  for (const [i, [x, y, rot]] of shavings.entries()) {
    fleck(g, CX + x, y, 18, 7, 3, i % 3 ? CHOCOLATE : '#8a5230', 0, rot)
  }

  const rosettes = around(8, TAU / 16).map(angle => onOval(CX, top, 128, 27, angle))
  for (const [x, y] of rosettes.sort((a, b) => Math.round(a[1] - b[1]))) {
    puff(g, [[x, y - 8, 17], [x - 15, y + 2, 11], [x + 15, y + 2, 11]], CREAM, { lw: 4.5 })
    g.limb([[x + 2, y - 36], [x + 8, y - 50], [x + 18, y - 56]], 3, C.leafDark, { lw: 2.5 })
    g.circle(x, y - 26, 14, CHERRY, { lw: 4.5 })
    g.shine(x - 5, y - 31, 3.5, 4.5, -0.5, 0.7)
  }
}

export function chocolateCake(g: Pen) {
  const top = 178
  const drips: Drip[] = [[88, 62], [130, 100], [180, 70], [232, 112], [284, 76], [334, 104], [386, 60]]

  plate(g, CX, 358, 222, 48, C.gold)
  shaped(g, drum(CX, 176, 44, top, 342), CINNAMON, outline => {
    tube(g, filling(286, 176, 44), 15, CREAM, 4.5)
    roundShade(g, outline, 68, INK, 0.22)
  })

  joined(g, [
    ctx => ctx.ellipse(CX, top, 176, 44, 0, 0, TAU),
    ctx => traceRun(ctx, CX, top, 176, 44, 64, 416, 24, drips, 14),
  ], MELTED_CHOCOLATE)
  g.path(ctx => ctx.ellipse(CX, top, 170, 40, 0, 0.2, Math.PI - 0.2), null, { lw: 4, ink: '#7a4526' })
  g.shine(162, 164, 62, 9, -0.06, 0.5)
  g.shine(104, 180, 12, 5, 0.3, 0.5)
  for (const [x, y] of [[126, 262], [228, 274], [330, 266]]) g.shine(x, y, 3, 16, 0, 0.5)

  leaf(g, 244, 170, 54, -0.5, C.leaf, { lw: 4.5 })
  leaf(g, 236, 170, 50, -2.6, C.leafDark, { lw: 4.5 })
  for (const [x, y] of [[214, 174], [266, 176], [240, 148]]) raspberry(g, x, y, 24)
}

function raspberry(g: Pen, x: number, y: number, r: number) {
  const beads = around(6, 0).map((angle): Lump => [...polar(x, y, 0.62 * r, angle), 0.4 * r])
  puff(g, [[x, y, 0.7 * r], ...beads], '#f0356b', { lw: 4 })
  for (const [bx, by] of [...beads, [x, y]]) g.circle(bx, by, 0.3 * r, null, { lw: 2, alpha: 0.35 })
  g.shine(x - 0.3 * r, y - 0.4 * r, 0.2 * r, 0.14 * r, -0.5, 0.7)
}

export function creamTea(g: Pen) {
  g.ellipse(CX, 407, 88, 10, C.gold)
  tier(g, 364, 206)
  g.rect(233, 80, 14, 284, 4, C.gold)
  for (const x of [116, 364]) g.at(x, 362, () => creamScone(g))
  g.at(CX, 387, () => wholeScone(g))

  tier(g, 224, 136)
  g.rect(233, 80, 14, 140, 4, C.gold)
  tube(g, ctx => ctx.arc(CX, 56, 22, 0, TAU), 7, C.gold, 5)

  dish(g, 180, 178, 36, 40, C.rose, () => {
    g.ellipse(180, 178, 28, 6, JAM, { lw: 4 })
    g.shine(172, 177, 9, 2, 0, 0.6)
  })
  dish(g, 302, 178, 36, 40, C.blue, () => {
    puff(g, [[302, 166, 20], [284, 174, 12], [320, 174, 12], [302, 148, 11]], CREAM, { lw: 4.5 })
  })
  strawberry(g, CX, 204, 19, 0.2)
}

function tier(g: Pen, y: number, rx: number) {
  g.ellipse(CX, y + 11, rx, 0.14 * rx, C.snowShade)
  g.ellipse(CX, y, rx, 0.14 * rx, C.white)
  g.ellipse(CX, y - 1, 0.84 * rx, 0.1 * rx, null, { lw: 4, ink: C.rose })
}

/** With raisins, a dab of cream and a strawberry on top. */
function wholeScone(g: Pen) {
  const scone = 'M-46 0 Q-57 0 -57 -10 V-34 C-64 -78 64 -78 57 -34 V-10 Q57 0 46 0 Z'
  shaped(g, scone, CRUST, outline => {
    // It rose and split: the sides are pale there, and the top is brown.
    g.path('M-70 -34 Q-44 -24 -22 -32 T22 -32 T70 -34 V-16 Q44 -8 22 -16 T-22 -14 T-70 -16 Z', CRUST_LIGHT, FLAT)
    g.path('M-70 -34 Q-44 -24 -22 -32 T22 -32 T70 -34', null, { lw: 5, ink: CRUST_DARK })
    for (const [x, y] of [[-38, -43], [-10, -46], [21, -44]]) g.ellipse(x, y, 5, 4, RAISIN, FLAT)
    roundShade(g, outline, 24, CRUST_DARK, 0.6)
    g.ellipse(-32, -56, 12, 5, CRUST_LIGHT, { lw: 0, rot: -0.45 })
  })
  puff(g, [[-14, -68, 11], [14, -68, 11], [0, -74, 14]], CREAM, { lw: 4.5 })
  strawberry(g, 0, -90, 15, 0.15)
}

/** Half a scone, under jam, cream and a strawberry. */
function creamScone(g: Pen) {
  shaped(g, 'M-52 -38 Q-62 0 -40 0 H40 Q62 0 52 -38 Z', CRUST, () => {
    g.path('M-60 -14 Q-20 -22 0 -14 Q30 -8 60 -16 V-24 Q20 -16 0 -24 Q-30 -30 -60 -22 Z', CRUST_LIGHT, FLAT)
    g.rect(26, -50, 40, 60, 0, CRUST_DARK, wash(0.4))
  })
  g.path('M-55 -40 Q-50 -56 0 -56 Q50 -56 55 -40 Q54 -28 42 -30 Q36 -14 26 -28 H-10 Q-20 -12 -30 -28 Q-56 -26 -55 -40 Z',
    JAM, { lw: 4.5 })
  g.shine(-42, -42, 8, 3, -0.4, 0.6)
  puff(g, [[-20, -56, 16], [20, -56, 16], [0, -66, 20]], CREAM, { lw: 4.5 })
  g.line([[-16, -52], [0, -64], [14, -50]], INK, 3, { smooth: true, alpha: 0.25 })
  strawberry(g, 0, -86, 15, 0.15)
}

/** A little china pot with the middle of its rim on (x, y); `fill` draws what is in it. */
function dish(g: Pen, x: number, y: number, wide: number, deep: number, color: string, fill: () => void) {
  const [belly, foot] = [0.9 * wide, 0.4 * wide]
  const body = `M${-wide} 0 H${wide} Q${belly} ${deep} ${foot} ${deep} H${-foot} Q${-belly} ${deep} ${-wide} 0 Z`
  g.at(x, y, () => {
    shaped(g, body, C.white, () => g.rect(-wide, 0.34 * deep, 2 * wide, 0.24 * deep, 0, color, FLAT), { lw: 5 })
    g.ellipse(0, 0, wide, 0.24 * wide, C.snowShade, { lw: 5 })
  })
  fill()
}
