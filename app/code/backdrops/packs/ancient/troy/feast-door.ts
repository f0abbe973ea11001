// The feast of the gods and, beyond its wall, whoever was not invited. A film shows both at once.
import { H, W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import { block, floorShadow, rain, smoke } from '../../../scenery/buildings'
import { fade, peak } from '../../../scenery/nature'
import { olympusFeast } from './olympus'

const GOLD = '#f5c95a'
const MARBLE = '#fffaf0'
const VEIN = '#e6d4b0'

/** The wall is cut through, and people walk in and out under it. */
const WALL = { x: 955, wide: 44, doorTop: 352 }

export function feastDoor(s: ScenePainter) {
  // Its middle is the middle of what the wall leaves of the hall.
  s.placed(-160, 0, {}, () => olympusFeast(s, []))
  s.clip(ctx => ctx.rect(WALL.x, 0, W, H), () => outside(s))

  const { x, wide, doorTop } = WALL
  s.rect(x + wide, 0, 16, doorTop, '#2c2a4a', { alpha: 0.18 })
  // The far doorpost, and the wall over the door.
  block(s, x - 2, doorTop - 20, 20, 160, MARBLE, { edge: VEIN })
  block(s, x - 6, 478, 28, 14, GOLD, { radius: 3 })
  block(s, x, -8, wide, doorTop, MARBLE, { edge: VEIN })
  for (const y of [70, 170, 270]) s.rect(x + 2, y, wide - 4, 10, GOLD)
  block(s, x - 12, doorTop - 26, wide + 24, 24, GOLD, { radius: 5 })
  block(s, x - 8, 640, wide + 16, 16, GOLD, { radius: 5 })
}

/** Cold grey rock under a cloud that rains. */
function outside(s: ScenePainter) {
  s.sky('#6f7699', '#99a0be', '#b9bdd0')
  peak(s, 1080, 500, 220, 190, '#8289a8', { lean: 0.1 })
  peak(s, 1240, 500, 260, 280, '#777e9f', { lean: -0.1 })
  s.rect(0, 486, W, H, '#a3a7bb', { line: 4, edge: '#7a7f99' })
  fade(s, '#5b6080', 486, H, 0, 0.25)
  for (const [x, y, w] of [[1070, 560, 60], [1180, 600, 90], [1090, 680, 110], [1240, 690, 70]]) {
    s.line([[x, y], [x + w, y + 4]], '#868ba5', 5)
  }
  floorShadow(s, 486, 520, 'rgba(50,50,90,0.25)')
  rain(s, 260, { alpha: 0.4, length: 26 })
  smoke(s, [[1060, 130, 46], [1130, 108, 66], [1210, 120, 58], [1270, 140, 40]], '#555b7d', 1)
}
