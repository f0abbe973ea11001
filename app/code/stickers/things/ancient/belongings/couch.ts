// The couch that a Roman lies on to dine, with supper on a small table before it.
import { BRONZE_DARK, C, darker, FLAT, lighter, type Pen, SCARLET, scaled, shaped } from '../../kit'

const PURPLE = '#9a55d8'

export function couch(g: Pen) {
  for (const x of [78, 410]) beadedLeg(g, x)

  // headrest
  g.limb([[70, 262], [48, 190], [72, 116], [122, 106]], 30, C.wood)
  g.circle(126, 108, 20, C.gold)

  // seat and cushion
  shaped(g, 'M88 262 V204 Q90 180 116 184 Q190 194 262 184 Q350 172 420 178 Q448 182 444 214 V262 Z', PURPLE, () => {
    g.path('M80 230 Q180 246 262 232 Q350 218 460 230 V280 H80 Z', darker(PURPLE, 0.13), FLAT)
    g.path('M108 200 Q190 208 262 198 Q320 190 348 189', null, { lw: 9, ink: lighter(PURPLE, 0.14) })
    g.path('M376 170 Q386 220 376 270 M404 170 Q414 220 404 270', null, { lw: 12, ink: C.gold })
  })
  const cushion = `M-60 -26 L-46 -24 Q0 -46 46 -24 L60 -26 L54 -13 Q64 0 54 13 L60 26 L46 24
    Q0 46 -46 24 L-60 26 L-54 13 Q-64 0 -54 -13 Z`
  g.at(164, 156, () => shaped(g, cushion, SCARLET, () => {
    g.ellipse(10, 40, 80, 22, darker(SCARLET, 0.1), FLAT)
    g.path('M-60 -2 Q0 14 60 -2', null, { lw: 7, ink: C.gold })
    g.shine(-14, -19, 22, 5, -0.12)
  }), { rot: 0.14, s: 1.12 })

  // frame
  g.rect(46, 250, 404, 38, 11, C.wood)
  g.rect(62, 264, 372, 10, 4, C.gold, FLAT)

  scaled(g, 248, 420, 0.9, supperTable, { lw: 6 })
}

function beadedLeg(g: Pen, x: number) {
  g.rect(x - 9, 280, 18, 126, 5, BRONZE_DARK)
  for (const [y, rx] of [[308, 18], [346, 24], [384, 17]]) g.ellipse(x, y, rx, 15, C.gold, { lw: 5.5 })
  g.rect(x - 19, 404, 38, 16, 7, C.goldDark)
}

/** Round and low, on three legs that stand on (0, 0), with a bowl of fruit and a cup. */
function supperTable(p: Pen) {
  p.limb([[0, -80], [0, -8]], 12, C.woodDark)
  p.mirror(0, () => p.limb([[74, -80], [92, -40], [80, -5]], 12, C.woodDark))

  p.circle(8, -136, 20, C.red)
  p.circle(46, -140, 22, C.orange)
  p.circle(78, -126, 18, '#9be22d')
  for (const [x, y] of [[92, -108], [106, -122], [110, -100], [124, -112], [120, -90]]) {
    p.circle(x, y, 12, C.purple, { lw: 0.8 * p.lw })
  }
  const bowl = 'M-18 -124 H100 Q94 -82 62 -78 H20 Q-12 -82 -18 -124 Z'
  shaped(p, bowl, C.metalLight, () => p.rect(58, -130, 50, 60, 0, C.metal, FLAT))

  p.rect(-70, -94, 10, 20, 2, C.goldDark)
  p.path('M-88 -136 H-42 Q-40 -92 -65 -92 Q-90 -92 -88 -136 Z', C.gold)
  p.rect(-110, -82, 220, 20, 10, C.woodLight)
}
