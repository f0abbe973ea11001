// The palace of Sparta on the side where it is open to the sea: in a film one sees who comes by ship, and who leaves.
import { H, W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import { isle } from '../../../scenery/ancient'
import { block, floorShadow, strokes } from '../../../scenery/buildings'
import { birds, fairClouds, shimmer, swell } from '../../../scenery/nature'
import { palacePillar, spartaHall } from './sparta'

/** Where the hall ends, and the edge of the quay. */
const END = 620
const QUAY = 540

export function spartaTerrace(s: ScenePainter) {
  // Throne and hearth stand in the middle of what is left of the hall.
  s.placed(-340, 0, {}, () => spartaHall(s))
  s.clip(ctx => ctx.rect(END, 0, W, QUAY), () => openSea(s))

  block(s, END - 20, QUAY - 6, W, 24, '#f3e2c0', { edge: '#c9a66b' })
  s.rect(END, QUAY + 18, W, 200, '#ecd5ac')
  strokes(s, [[END, 610, W, 610], [END, 680, W, 680]], '#dcbf8e', 4)
  strokes(s, [700, 860, 1020, 1180].map(x => [x, QUAY + 20, x + 0.3 * (x - 640), H] as const), '#dcbf8e', 4)
  floorShadow(s, QUAY + 18, QUAY + 50, 'rgba(110,60,30,0.16)')
  for (const x of [780, 1230]) {
    s.rect(x - 12, QUAY - 30, 24, 34, '#7a4e30', { line: 3, radius: 6 })
    s.rect(x - 15, QUAY - 16, 30, 8, '#d9b77a', { line: 2, radius: 4 })
  }
  s.shape([[END - 14, 596], [END + 16, 596], [END + 2, H + 4], [END - 46, H + 4]], '#f3e2c0', { line: 4, edge: '#c9a66b' })
  palacePillar(s, END, 600, 84, 606, 5)
}

function openSea(s: ScenePainter) {
  s.sky('#5fb2f0', '#bfe3ff', '#fff3da', '#fff3da')
  s.sun(1130, 100, 44, '#fff1a8', { rays: 12 })
  fairClouds(s, [[820, 110, 0.8], [1010, 190, 0.55]])
  birds(s, [[930, 120, 1], [980, 100, 0.8]], '#ffffff')
  isle(s, 760, 330, 180, 30, '#9fc2e0')
  for (const [y, color, length, phase] of [[330, '#6fbdea', 60, 0], [380, '#5aaee0', 90, 0.4], [440, '#4fa3da', 110, 0.7], [500, '#45a0dc', 130, 0.2]] as const) {
    swell(s, y, color, { amp: 3 + (y - 330) / 50, length, phase, bottom: y + 90, foam: 'rgba(255,255,255,0.45)', line: 3 })
  }
  shimmer(s, 24, { x0: 700, y0: 340, y1: 520, alpha: 0.45 })
}
