// The humpbacked bridge, and as much of the troll as shows under it.
import {
  BARE, C, CX, darker, GROUND, glow, INK, lighter, type Pen, type Point, shaped, stones, sweep, tuft,
} from '../../kit'
import { DEEP_SHADE } from '../props'
import { EERIE_GLOW } from './props'

const STONE = '#bdb6cf'
const TROLL = '#8cbf5a'
const BODY = 'M26 420 V330 Q240 120 454 330 V420 H372 A132 140 0 0 0 108 420 Z'
const OPENING = 'M108 420 A132 140 0 0 1 372 420 Z'

export function drawTrollBridge(g: Pen) {
  shaped(g, BODY, lighter(STONE, 0.06), () => {
    g.poly([[330, 200], [480, 300], [480, 440], [372, 440]], darker(STONE, 0.08), BARE)
    g.ellipse(CX, GROUND, 150, 158, null, { lw: 36, ink: darker(STONE, 0.06) })
    for (let k = 1; k <= 11; k++) {
      const angle = Math.PI + (k * Math.PI) / 12
      const out = (rx: number, ry: number): Point => [CX + rx * Math.cos(angle), GROUND + ry * Math.sin(angle)]
      g.line([out(132, 140), out(166, 176)], INK, 4, { alpha: 0.35 })
    }
    stones(g, darker(STONE, 0.14), [
      [44, 352, 30], [60, 390, 24], [400, 346, 28], [410, 388, 26], [362, 300, 22], [92, 316, 20],
    ])
  })

  shaped(g, OPENING, DEEP_SHADE, () => {
    g.rect(90, 398, 300, 30, 0, C.navy, { lw: 4 })
    for (const [x, y] of [[170, 408], [270, 412]]) g.line([[x, y], [x + 34, y]], C.waterLight, 4, { alpha: 0.6 })
    glow(g, CX, 344, 52, EERIE_GLOW, 0.25)
  })
  lurkingTroll(g)

  const crown = sweep([26, 330], [CX, 120], [454, 330], 12)
  g.limb(crown.map(([x, y]) => [x, y - 14]), 24, lighter(STONE, 0.08))
  for (const [x, y] of crown.filter((_, i) => i % 2)) g.line([[x, y - 24], [x, y - 6]], INK, 3.5, { alpha: 0.35 })
  for (const x of [52, 432]) tuft(g, x, GROUND, 0.8)
}

function lurkingTroll(g: Pen) {
  for (const side of [-1, 1]) {
    const x = CX + 24 * side
    g.ellipse(x, 344, 17, 13, '#ffe14a', { lw: 4 })
    g.ellipse(x - 6, 346, 6, 9, INK, BARE)
    g.limb([[x - 16, 330 - 2 * side], [x + 16, 330 + 2 * side]], 6, TROLL, { lw: 3 })
  }

  // Each finger follows the curve of the arch, so that all three grip its edge.
  for (const [tip, y] of [[134, 314], [118, 336], [106, 358]]) {
    g.limb([[tip + 34, y + 4], [tip + 16, y - 6], [tip, y + 4]], 11, TROLL, { lw: 4.5 })
    g.ellipse(tip + 1, y + 3, 4, 3, C.cream, BARE)
  }
}
