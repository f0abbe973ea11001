// From the pastry cook's: apple strudel, churros with chocolate, and a custard tart.
import {
  around, C, CX, FLAT, type Lump, oval, type Pen, type Point, panel, puff, seeded, roundShade, shaped, type Tracer, wash,
} from '../../kit'
import {
  CINNAMON, CRUST, CRUST_DARK, CRUST_LIGHT, dusting, MELTED_CHOCOLATE, onOval, plate, RAISIN, RISEN,
} from './props'

export function appleStrudel(g: Pen) {
  plate(g, CX, 350, 216, 62, C.green)
  panel(g, 40, 176, 262, 164, [82, 0, 0, 82], CRUST, () => {
    g.rect(30, 292, 280, 60, 0, CRUST_DARK, wash(0.7))
    // Leaves of pastry laid over each other, and parted over the apples.
    for (const x of [96, 158, 220, 282]) {
      g.path(`M${x} 166 Q${x - 44} 230 ${x - 8} 350`, null, { lw: 5, ink: CRUST_DARK })
      g.path(`M${x - 10} 196 Q${x - 38} 240 ${x - 16} 290 Q${x - 12} 240 ${x - 10} 196 Z`, '#ffe08a', { lw: 4 })
    }
    g.line([[74, 196], [290, 190]], CRUST_LIGHT, 8, { alpha: 0.7 })
    dusting(g, seeded(4), 70, 56, 180, 240, 60)
  })
  strudelFace(g, 302, 258, 46, 83)

  // Two slices lean on the roll.
  for (const [x, y] of [[356, 284], [406, 304]]) {
    g.ellipse(x + 13, y, 44, 74, CRUST_DARK)
    strudelFace(g, x, y, 44, 74)
  }
  appleWedge(g, 150, 360, 0.2)
  appleWedge(g, 248, 374, -0.2)
}

/** Where the roll was cut: slices of apple with their peel on, and raisins, tightly packed in a thin crust. */
function strudelFace(g: Pen, x: number, y: number, rx: number, ry: number) {
  const slices = [[-0.3, -0.46, 0.5], [0.36, -0.42, 1.3], [-0.36, 0.08, -0.5], [0.3, 0.12, 2.8], [-0.2, 0.58, 0.2], [0.3, 0.62, -0.7]]
  oval(g, x, y, rx, ry, CRUST_LIGHT, () => {
    oval(g, x, y, rx - 8, ry - 8, CINNAMON, () => {
      for (const [dx, dy, rot] of slices) {
        g.at(x + dx * rx, y + dy * ry, () => {
          g.path('M-19 -5 A19 19 0 0 0 19 -5 Z', '#fff0b4', { lw: 3.5 })
          g.path('M-15 1 A16 16 0 0 0 15 1', null, { lw: 6, ink: C.red })
        }, { rot, s: rx / 46 })
      }
      for (const [dx, dy] of [[0.02, -0.72], [-0.02, -0.12], [0.02, 0.36], [-0.6, -0.2], [0.62, 0.4]])
        g.circle(x + dx * rx, y + dy * ry, 5.5, RAISIN, FLAT)
    }, { lw: 4 })
  })
}

function appleWedge(g: Pen, x: number, y: number, rot: number) {
  const slice = (up: number, r: number, from: number): Tracer => ctx => {
    ctx.arc(0, -up, r, from, Math.PI - from)
    ctx.closePath()
  }
  g.at(x, y, () => {
    shaped(g, slice(10, 46, 0.15), C.red, () => g.path(slice(12, 37, 0.2), '#fff6d0', FLAT), { lw: 4.5 })
    for (const pip of [-7, 7]) g.ellipse(pip, 6, 3, 5, RAISIN, FLAT)
  }, { rot, s: 1.15 })
}

export function churros(g: Pen) {
  plate(g, CX, 384, 214, 32, C.orange)

  g.limb([[92, 258], [50, 262], [54, 322], [106, 334]], 14, C.white)
  g.ellipse(176, 228, 92, 23, C.white)
  g.ellipse(176, 232, 76, 15, MELTED_CHOCOLATE, { lw: 5 })
  g.line([[116, 236], [140, 241], [170, 243]], '#8a5230', 4, { smooth: true })
  churro(g, [158, 262], [112, 62])
  churro(g, [204, 262], [250, 50])
  shaped(g, 'M84 228 A92 23 0 0 0 268 228 C268 338 242 378 212 378 H140 C110 378 84 338 84 228 Z', C.white, outline => {
    g.rect(84, 294, 184, 30, 0, C.orange, FLAT)
    g.rect(84, 332, 184, 9, 0, C.orange, FLAT)
    roundShade(g, outline, 38, C.snowShade, 0.7)
  })

  churro(g, [288, 346], [430, 330])
  churro(g, [274, 368], [424, 356])
  churro(g, [292, 390], [432, 382])
}

function churro(g: Pen, from: Point, to: Point) {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]]
  const long = Math.hypot(dx, dy)
  g.at(...from, () => {
    g.limb([[0, 0], [long, 0]], 30, CRUST)
    for (const ridge of [-6, 6]) g.line([[0, ridge], [long, ridge]], CRUST_DARK, 4)
    for (let i = 1; i < 9; i++) g.circle((long * i) / 9, i % 2 ? 11.4 : -10.8, 2.6, C.white, FLAT)
  }, { rot: Math.atan2(dy, dx) })
}

export function custardTart(g: Pen) {
  const rim = 226
  const scorches = [
    [170, 196, 38, 20, -0.3], [290, 244, 46, 23, 0.2], [214, 280, 24, 12, 0], [336, 186, 24, 13, -0.4],
    [116, 250, 20, 12, 0.5], [250, 168, 18, 9, 0.1],
  ]

  shaped(g, 'M50 226 H430 L384 376 A144 36 0 0 1 96 376 Z', CRUST, () => {
    for (let i = 0; i <= 10; i++) {
      const across = (i - 5) / 5
      const flute: Point[] = [[CX + 190 * across, 234], [CX + 150 * across, 304], [CX + 122 * across, 420]]
      g.line(flute, i % 2 ? CRUST_DARK : RISEN, 7, { smooth: true, alpha: 0.75 })
    }
    g.ellipse(390, 330, 70, 120, CRUST_DARK, wash(0.5))
  })

  const crimps = around(26, 0).map((angle): Lump => [...onOval(CX, rim, 190, 112, angle), 21])
  puff(g, crimps, '#f2bd62')
  for (const [x, y] of crimps) g.shine(x - 5, y - 8, 7, 4, -0.4, 0.4)

  oval(g, CX, rim, 174, 97, '#ffd75e', () => {
    for (const [x, y, rx, ry, rot] of scorches) {
      g.ellipse(x, y, rx, ry, CRUST_DARK, { lw: 0, rot })
      g.ellipse(x + 2, y + 1, 0.6 * rx, 0.55 * ry, CINNAMON, { lw: 0, rot })
    }
    g.ellipse(CX, 320, 170, 26, '#f2b632', wash(0.7))
    g.shine(150, 166, 30, 8, -0.3, 0.6)
  }, { lw: 5.5 })
}
