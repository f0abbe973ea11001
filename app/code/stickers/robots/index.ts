// Robots, aliens and saucers, each made from nothing but a name and a number: maker/ chooses the parts, and the
// painter draws them. Loading this registers the sticker kind 'robot' and makes the Robots tab of the book.
import { randInt } from '../../core/util'
import { registerKind } from '../sprites'
import { robotName } from './book'
import { parseRef, type RobotRef } from './maker'
import { paintRobot, robotLooks } from './painter'
import { SHEET_H, SHEET_W } from './sheet'

export { ROBOT_GROUPS } from './book'

/** A robot that nobody expects: of the family or job, where there is one of that name. */
export function randomRobotRef(family = ''): RobotRef {
  const seed = randInt(1, 999_999)
  return parseRef(`${family}-1`) ? `${family}-${seed}` : seed
}

registerKind('robot', { w: SHEET_W, h: SHEET_H, draw: paintRobot, looks: robotLooks, name: robotName })
