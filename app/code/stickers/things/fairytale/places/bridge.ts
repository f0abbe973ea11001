// The humpbacked bridge, and as much of the troll as shows under it.
import {
  C, CX, FLAT, GROUND, glow, INK, lighter, type Pen, type Point, shaped, stonework, sweep, tuft, wash,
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

  fingers(g)

  const crown = sweep([26, 330], [CX, 120], [454, 330], 12)
  g.limb(crown.map(([x, y]) => [x, y - 14]), 24, lighter(STONE, 0.08))
  for (const [x, y] of crown.filter((_, i) => i % 2)) g.line([[x, y - 24], [x, y - 6]], INK, 3.5, { alpha: 0.35 })
  for (const x of [52, 432]) tuft(g, x, GROUND, 0.8)
}

/** His eyes peer out of the dark at whoever comes over the bridge: more nosy than fierce. */
function lurkingTroll(g: Pen) {
  const head = 'M178 352 C180 318 208 302 240 302 C272 302 300 318 302 352 Q322 326 344 330 Q338 372 302 386'
    + ' Q292 428 240 428 Q188 428 178 386 Q142 372 136 330 Q158 326 178 352 Z'
  g.path(head, TROLL, wash(0.28))

  for (const side of [-1, 1]) {
    const x = CX + 27 * side
    g.ellipse(x, 348, 20, 17, '#ffe14a', { lw: 4.5 })
    g.ellipse(x - 8, 350, 7, 10, INK, FLAT)
    g.circle(x - 10, 346, 3, C.white, FLAT)
    g.limb([[x - 18, 324 - 3 * side], [x + 18, 324 + 3 * side]], 7, TROLL, { lw: 4 })
  }
}

/** Three knobbly fingers hold on to the edge of the arch. */
function fingers(g: Pen) {
  for (const [x, y] of [[158, 306], [140, 328], [128, 351]]) {
    g.limb([[x + 22, y + 8], [x + 4, y - 10], [x - 18, y + 4]], 14, TROLL, { lw: 4.5 })
    g.ellipse(x - 18, y + 3, 5, 4, C.cream, FLAT)
  }
}
