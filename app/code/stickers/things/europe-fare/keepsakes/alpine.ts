// From the mountains: a cuckoo clock and a cowbell.
import {
  around, C, CX, darker, FLAT, INK, leaf, lighter, oval, type Pen, panel, polar, roundShade, shaped, TAU, traceBox, tube,
} from '../../kit'
import { DARK_WOOD, EBONY, gleam, IVORY, row, seam } from '../props'

const WALNUT = '#9a5a30'
const BELL_BRONZE = '#e8ac3c'

export function cuckooClock(g: Pen, look: string) {
  pineConeWeight(g, 192, 344)
  pineConeWeight(g, 288, 330)
  g.rect(236, 290, 8, 84, 3, DARK_WOOD, { lw: 3.5 })
  leaf(g, CX, 360, 54, Math.PI / 2, C.gold, { lw: 4.5 })

  panel(g, 150, 128, 180, 172, 0, WALNUT, () => {
    g.rect(298, 120, 40, 190, 0, darker(WALNUT), FLAT)
    for (const x of row(168, 24, 7)) seam(g, [[x, 128], [x, 300]], 0.18, 2.5)
  })
  for (const x of row(152, 22, 9)) g.circle(x, 312, 9, DARK_WOOD, { lw: 4 })
  g.rect(134, 288, 212, 22, 8, DARK_WOOD)

  g.poly([[150, 152], [150, 134], [CX, 66], [330, 134], [330, 152]], lighter(WALNUT))
  g.poly([[104, 150], [CX, 46], [376, 150], [356, 162], [CX, 74], [124, 162]], DARK_WOOD)
  g.mirror(CX, () => {
    for (let i = 0; i < 4; i++) leaf(g, 272 + 30 * i, 82 + 22 * i, 36, -0.6, C.leafDark, { lw: 4 })
  })
  leaf(g, CX, 50, 40, -Math.PI / 2, C.leafDark, { lw: 4 })

  g.rect(218, 100, 44, 52, [22, 22, 3, 3], EBONY, { lw: 4.5 })
  if (look === 'cuckoo') {
    g.rect(262, 100, 18, 52, [6, 14, 3, 6], lighter(WALNUT), { lw: 4.5 })
    g.limb([[234, 152], [182, 152]], 6, C.woodPale, { lw: 3.5 })
    g.at(212, 130, () => cuckoo(g), { s: 0.92 })
  } else {
    g.rect(223, 105, 34, 44, [17, 17, 2, 2], lighter(WALNUT), { lw: 3.5 })
    g.circle(249, 130, 3.5, C.gold, { lw: 2 })
  }

  dial(g, CX, 224)
}

function pineConeWeight(g: Pen, x: number, top: number) {
  for (let y = 292; y < top; y += 11) g.ellipse(x, y, 4, 6.5, null, { lw: 3 })
  oval(g, x, top + 34, 19, 38, C.gold, () => {
    for (const [i, y] of row(top + 6, 12, 6).entries()) {
      for (const out of row(i % 2 ? -6 : -12, 12, 3)) g.ellipse(x + out, y, 7, 6, null, { lw: 2.5, ink: C.goldDark })
    }
    g.shine(x - 8, top + 22, 4, 12, 0, 0.6)
  }, { lw: 4.5 })
  g.rect(x - 8, top - 4, 16, 10, 3, C.goldDark, { lw: 3.5 })
}

function cuckoo(g: Pen) {
  g.poly([[-28, -20], [-50, -19], [-28, -4]], C.orange, { lw: 3.5 })
  g.poly([[-30, -7], [-47, 8], [-24, 8]], C.orange, { lw: 3.5 })
  g.ellipse(4, 4, 34, 22, C.blue, { lw: 4.5 })
  g.circle(-18, -8, 17, C.blue, { lw: 4.5 })
  g.ellipse(8, 2, 18, 11, darker(C.blue), { lw: 3, rot: 0.3 })
  g.circle(-22, -12, 4, INK, FLAT)
  g.ellipse(-8, 16, 12, 6, '#ffd9b0', FLAT)
}

function dial(g: Pen, x: number, y: number) {
  g.circle(x, y, 58, DARK_WOOD)
  g.circle(x, y, 47, IVORY, { lw: 4 })
  for (const [hour, angle] of around(12).entries()) {
    g.line([polar(x, y, 34, angle), polar(x, y, 42, angle)], INK, hour % 3 ? 2.5 : 5)
  }
  g.line([[x, y], [x - 16, y - 20]], INK, 6)
  g.line([[x, y], [x + 26, y - 8]], INK, 4.5)
  g.circle(x, y, 5, C.gold, { lw: 2.5 })
}

export function cowbell(g: Pen) {
  const bell = 'M176 228 Q240 206 304 228 C330 280 330 340 372 384 H108 C150 340 150 280 176 228 Z'

  collar(g)
  g.rect(196, 196, 88, 36, 12, DARK_WOOD)

  shaped(g, bell, BELL_BRONZE, outline => {
    roundShade(g, outline, 44, darker(BELL_BRONZE), 1)
    for (const y of [262, 348]) g.line([[100, y], [380, y + 4]], darker(BELL_BRONZE, 0.22), 6)
    gleam(g, [[186, 252], [170, 330], [148, 372]], 9, 0.5)
    g.star(CX, 306, 26, 11, 6, C.goldLight, { lw: 3.5 })
    g.circle(CX, 306, 7, BELL_BRONZE, FLAT)
  })

  // Seen from a little below: the clapper hangs out of the open mouth, over the far lip.
  g.ellipse(CX, 386, 134, 20, '#7a5320', { lw: 6 })
  g.limb([[CX, 372], [CX, 390]], 7, C.metalDark, { lw: 4 })
  g.circle(CX, 400, 18, C.metalDark)
}

/** Where they sit round the strap, evenly and clear of the bell and the buckle. */
const STUDS = [1.98, 2.32, 3.89, 4.19, 4.46, 4.71, 4.96, 5.22, 5.51, 5.88, 6.37, 6.82, 7.16, 7.44]

function collar(g: Pen) {
  const [y, rx, ry] = [132, 174, 82]
  tube(g, ctx => ctx.ellipse(CX, y, rx, ry, 0, 0, TAU), 42, '#3a2a52')

  g.ctx.setLineDash([7, 7])
  for (const out of [14, -14]) g.ellipse(CX, y, rx + out, ry + out, null, { lw: 2.5, ink: C.white })
  g.ctx.setLineDash([])

  for (const [i, angle] of STUDS.entries()) {
    g.at(CX + rx * Math.cos(angle), y + ry * Math.sin(angle), () => {
      if (i % 2) return g.circle(0, 0, 8, C.red, { lw: 3 })
      g.star(0, 0, 18, 7, 6, C.white, { lw: 3 })
      g.circle(0, 0, 5, C.yellow, FLAT)
    })
  }
  tube(g, ctx => traceBox(ctx, 50, 102, 32, 60, 9), 8, C.gold, 6)
}
