// The tools of the helper bots, which they carry in the right hand.
import type { Point } from '../../../../core/points'
import type { Pen } from '../../../kit'
import type { HeadBox } from '../../parts/head-shapes'
import { finer } from '../../parts/pieces'
import type { RobotPose } from '../../poses'
import { GROUND } from '../../sheet'
import type { RobotSpec, Tool } from '../../spec'
import type { Grip } from './handles'
import { cake, iceCream, lolly, pan, rollingPin, teapot, tray, whisk } from './kitchen'
import { basket, beachFlag, carrot, flowerPot, lantern, lifebelt, net, rod, telescope, wateringCan } from './outdoors'
import { balloon, cards, maraca, present, trumpet, wand } from './party'
import {
  bag, book, books, camera, flask, letter, magnifier, parcel, pencil, testTube, thermometer, torch,
} from './town'
import { brush, bucket, duster, hammer, hose, mop, oilCan, roller, spanner } from './workshop'

export const TOOLS: Record<Tool, (g: Pen, grip: Grip) => void> = {
  whisk, pan, brush, roller, wateringCan, flowerPot, mop, duster, hammer, spanner, bag, thermometer, letter, parcel,
  hose, bucket, tray, teapot, book, pencil, trumpet, maraca, wand, cards, magnifier, torch, telescope, lantern, cake,
  rollingPin, rod, net, camera, flask, testTube, basket, carrot, oilCan, ring: lifebelt, beachFlag, books, balloon,
  present, iceCream, lolly,
}

/** Larger than life, so that a job can still be told in a cell of the sticker book. */
const SIZE = 1.2

export function drawTool(g: Pen, { job }: RobotSpec, [x, y]: Point, H: HeadBox, P: RobotPose) {
  if (!job) return
  const grip = { floor: (GROUND - y) / SIZE, head: (H.x + H.rx - x) / SIZE, off: Boolean(P.off) }
  g.at(x, y, () => TOOLS[job.tool](finer(g), grip), { s: SIZE })
}
