// The humpbacked bridge, and the troll who lives under it.
import {
  C, CX, darker, FLAT, GROUND, glow, INK, lighter, oval, type Pen, type Point, roundShade, shaped, stonework, sweep, tuft, wash,
} from '../../kit'
import { DEEP_SHADE } from '../props'
import { EERIE_GLOW } from './props'

const STONE = '#bdb6cf'
const TROLL = '#9dd364'
const BODY = 'M26 420 V330 Q240 120 454 330 V420 H372 A132 140 0 0 0 108 420 Z'
const OPENING = 'M108 420 A132 140 0 0 1 372 420 Z'

export function drawTrollBridge(g: Pen) {
  shaped(g, BODY, STONE, () => {
    stonework(g, 26, 200, 430, 220, 8, STONE, {
      mortar: darker(STONE, 0.18), bold: { color: darker(STONE, 0.11), blocks: [22, 26, 29, 34, 36, 41] },
    })
    g.poly([[330, 200], [480, 300], [480, 440], [372, 440]], INK, wash(0.1))
    g.ellipse(CX, GROUND, 150, 158, null, { lw: 36, ink: darker(STONE, 0.1) })
    for (let k = 1; k <= 11; k++) {
      const angle = Math.PI + (k * Math.PI) / 12
      const out = (rx: number, ry: number): Point => [CX + rx * Math.cos(angle), GROUND + ry * Math.sin(angle)]
      g.line([out(132, 140), out(166, 176)], INK, 4, { alpha: 0.35 })
    }
  })

  shaped(g, OPENING, DEEP_SHADE, () => {
    glow(g, CX, 350, 120, EERIE_GLOW, 0.34)
    lurkingTroll(g)
    g.rect(90, 398, 300, 30, 0, C.navy, { lw: 4 })
    for (const [x, y] of [[170, 408], [270, 412]]) g.line([[x, y], [x + 34, y]], C.waterLight, 4, { alpha: 0.6 })
  })

  fingers(g)

  const crown = sweep([26, 330], [CX, 120], [454, 330], 12)
  g.limb(crown.map(([x, y]) => [x, y - 14]), 24, lighter(STONE, 0.08))
  for (const [x, y] of crown.filter((_, i) => i % 2)) g.line([[x, y - 24], [x, y - 6]], INK, 3.5, { alpha: 0.35 })
  for (const x of [52, 432]) tuft(g, x, GROUND, 0.8)
}

/** He stands in the stream and peers out at whoever comes over the bridge: more nosy than fierce. */
function lurkingTroll(g: Pen) {
  const shade = darker(TROLL, 0.12)
  g.limb([[206, 420], [186, 392], [168, 342]], 30, TROLL, { lw: 4.5 }) // the arm that holds on
  g.path('M240 322 L238 298 L255 307 L268 289 L281 307 L298 298 L296 322 Z', C.orange, { lw: 4 })
  g.mirror(268, () => g.path('M312 348 Q330 326 354 328 Q348 360 314 370 Z', TROLL, { lw: 4.5 }))
  oval(g, 268, 364, 54, 54, TROLL, outline => roundShade(g, outline, 16, INK, 0.14), { lw: 4.5 })

  for (const side of [-1, 1]) {
    const x = 268 + 21 * side
    g.ellipse(x, 350, 16, 14, '#ffe14a', { lw: 4 })
    g.ellipse(x - 6, 352, 5.5, 8, INK, FLAT)
    g.circle(x - 8, 349, 2.2, C.white, FLAT)
    g.line([[x - 13, 329 - 2 * side], [x + 13, 329 + 2 * side]], INK, 5.5)
  }
  g.path('M240 380 Q268 396 296 378', null, { lw: 4.5 })
  g.mirror(268, () => g.poly([[279, 388], [290, 384], [286, 371]], C.cream, { lw: 3 }))
  g.ellipse(264, 367, 14, 11, shade, { lw: 4 })
}

/** His hand holds on to the edge of the arch with three knobbly fingers. */
function fingers(g: Pen) {
  const finger = `M28 -9 Q14 -14 6 -10 Q-6 -16 -18 -12 Q-30 -8 -29 2 Q-28 13 -14 12 Q-2 14 6 10
    Q16 13 26 10 Q38 0 28 -9 Z`
  for (const [x, y, rot] of [[150, 314, 0.42], [138, 338, 0.1], [134, 363, -0.16]]) {
    g.at(x, y, () => {
      g.path(finger, TROLL, { lw: 4.5 })
      g.ellipse(-22, 0, 6, 6.5, C.cream, { lw: 2.5 })
      g.path('M6 -9 Q1 -4 3 1', null, { lw: 3, alpha: 0.6 })
    }, { rot })
  }
}
