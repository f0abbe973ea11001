// The humpbacked bridge, and as much of the troll as shows under it.
import {
  C, CX, darker, FLAT, GROUND, glow, INK, lighter, type Pen, type Point, shaped, stonework, sweep, tuft, wash,
} from '../../kit'
import { DEEP_SHADE } from '../props'
import { EERIE_GLOW } from './props'

const STONE = '#bdb6cf'
const TROLL = '#9dd364'
const BODY = 'M26 420 V330 Q240 120 454 330 V420 H372 A132 140 0 0 0 108 420 Z'
const OPENING = 'M108 420 A132 140 0 0 1 372 420 Z'

export function drawTrollBridge(g: Pen) {
  shaped(g, BODY, STONE, () => {
    stonework(g, 26, 200, 430, 220, 8, STONE)
    g.poly([[330, 200], [480, 300], [480, 440], [372, 440]], INK, wash(0.1))
    g.ellipse(CX, GROUND, 150, 158, null, { lw: 36, ink: lighter(STONE, 0.08) })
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

  const crown = sweep([26, 330], [CX, 120], [454, 330], 12)
  g.limb(crown.map(([x, y]) => [x, y - 14]), 24, lighter(STONE, 0.08))
  for (const [x, y] of crown.filter((_, i) => i % 2)) g.line([[x, y - 24], [x, y - 6]], INK, 3.5, { alpha: 0.35 })
  for (const x of [52, 432]) tuft(g, x, GROUND, 0.8)
}

/** He peeps out of the stream, more nosy than fierce. */
function lurkingTroll(g: Pen) {
  g.path('M216 322 L212 298 L230 308 L240 290 L250 308 L268 298 L264 322 Z', C.orange, { lw: 4 })
  g.mirror(CX, () => g.path('M284 338 Q304 322 324 326 Q320 358 290 368 Z', TROLL, { lw: 4 }))
  g.ellipse(CX, 364, 58, 52, TROLL, { lw: 4.5 })
  g.path('M208 380 Q240 402 272 380', null, { lw: 4.5 })
  g.mirror(CX, () => {
    g.poly([[254, 389], [267, 384], [263, 371]], C.cream, { lw: 3 })
    g.ellipse(260, 344, 13, 14, '#fff3a8', { lw: 3.5 })
    g.circle(258, 346, 6, INK, FLAT)
  })
  g.ellipse(CX, 365, 17, 14, darker(TROLL, 0.1), { lw: 4 })
}
