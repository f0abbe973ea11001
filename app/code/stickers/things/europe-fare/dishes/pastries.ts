// From the pastry cook's: apple strudel, churros with chocolate, and a custard tart.
import {
  around, C, CX, FLAT, type Lump, oval, type Pen, type Point, puff, seeded, roundShade, shaped, TAU, wash,
} from '../../kit'
import {
  CINNAMON, CRUST, CRUST_DARK, CRUST_LIGHT, dusting, fleck, MELTED_CHOCOLATE, onOval, plate, RAISIN, RISEN,
} from './props'

export function appleStrudel(g: Pen) {
  plate(g, CX, 350, 216, 62, C.green)
  g.at(26, -30, () => roll(g))

  // One slice lies on the plate.
  shaped(g, 'M60 338 V352 A84 42 0 0 0 228 352 V338 Z', CRUST, outline => roundShade(g, outline, 30, CRUST_DARK, 0.7))
  strudelFace(g, 144, 338, 84, 42)

  appleWedge(g, 292, 366, 0.2)
  appleWedge(g, 388, 344, -0.16)
}

/** Dusted with sugar, and cut open at its right end. */
function roll(g: Pen) {
  shaped(g, 'M304 166 H140 C64 166 34 206 34 258 C34 312 66 344 140 344 H304 Z', CRUST, () => {
    g.rect(30, 304, 300, 60, 0, CRUST_DARK, wash(0.7))
    for (const y of [232, 262, 290]) g.path(`M44 ${y} Q160 ${y - 12} 310 ${y}`, null, { lw: 4.5, ink: CRUST_DARK, alpha: 0.7 })
    // The leaves of pastry gape where they were slashed.
    for (const x of [112, 170, 228]) {
      g.path(`M${x + 22} 192 Q${x - 16} 214 ${x - 22} 276 Q${x + 18} 250 ${x + 22} 192 Z`, CRUST_LIGHT, { lw: 4.5 })
    }
    const sugar = `M40 190 Q80 150 320 150 V196 Q300 206 286 192 Q262 182 244 198 Q222 208 204 190
      Q176 184 162 200 Q140 208 124 194 Q92 190 74 214 Z`
    g.path(sugar, C.white, wash(0.92))
    dusting(g, seeded(4), 60, (along, across) => [52 + 186 * across, 212 + 76 * along])
  })
  strudelFace(g, 304, 255, 56, 89)
}

/** Where the roll was cut: thin pastry winds through the filling, between pieces of apple and raisins. */
function strudelFace(g: Pen, x: number, y: number, rx: number, ry: number) {
  const [inX, inY] = [rx - 10, ry - 10]
  const wound = Array.from({ length: 41 }, (_, i) => {
    const out = 1 - i / 52
    return onOval(x, y, out * inX, out * inY, 1 + (1.6 * TAU * i) / 40)
  })
  oval(g, x, y, rx, ry, CRUST, () => {
    g.ellipse(x, y, inX, inY, '#ffe9a8', { lw: 4 })
    const apple = [[-0.08, -0.72], [0.42, -0.42], [-0.5, -0.22], [0.02, 0.02], [0.5, 0.34], [-0.44, 0.3], [0.06, 0.66]]
    for (const [i, [dx, dy]] of apple.entries()) {
      fleck(g, x + dx * inX, y + dy * inY, 18, 12, 4, i % 2 ? '#fffdf0' : '#f7cf74', 0, 0.7 * i)
    }
    g.line(wound, CRUST_DARK, 6, { smooth: true })
    for (const [dx, dy] of [[-0.3, -0.5], [0.34, 0.1], [-0.2, 0.44], [0.1, -0.2], [-0.5, 0.06]]) {
      g.ellipse(x + dx * rx, y + dy * ry, 6, 5, RAISIN, FLAT)
    }
  })
}

function appleWedge(g: Pen, x: number, y: number, rot: number) {
  g.at(x, y, () => {
    shaped(g, 'M-58 -22 Q0 -4 58 -22 C58 20 34 42 0 42 C-34 42 -58 20 -58 -22 Z', C.red, () => {
      g.path('M-70 -30 H70 C50 10 30 28 0 28 C-30 28 -50 10 -70 -30 Z', '#fff6d0', FLAT)
      g.path('M-26 -14 Q0 26 26 -14', null, { lw: 3.5, ink: CRUST })
    }, { lw: 5 })
    for (const pip of [-8, 8]) g.ellipse(pip, -3, 3.5, 6, RAISIN, { lw: 0, rot: -0.04 * pip })
  }, { rot, s: 0.84 })
}

export function churros(g: Pen) {
  plate(g, CX, 384, 214, 32, C.orange)

  g.limb([[92, 258], [50, 262], [54, 322], [106, 334]], 14, C.white)
  g.ellipse(176, 228, 92, 23, C.white)
  g.ellipse(176, 232, 76, 15, MELTED_CHOCOLATE, { lw: 5 })
  g.path('M114 236 A66 11 0 0 0 238 236', null, { lw: 4, ink: '#8a5230' }) // its near edge
  churro(g, [158, 262], [112, 62])
  churro(g, [204, 262], [250, 50])
  shaped(g, 'M84 228 A92 23 0 0 0 268 228 C268 338 242 378 212 378 H140 C110 378 84 338 84 228 Z', C.white, outline => {
    g.rect(84, 294, 184, 30, 0, C.orange, FLAT)
    g.rect(84, 332, 184, 9, 0, C.orange, FLAT)
    roundShade(g, outline, 38, C.snowShade, 0.7)
  })

  churro(g, [284, 336], [414, 320])
  churro(g, [272, 358], [408, 346])
  churro(g, [288, 380], [418, 372])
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
