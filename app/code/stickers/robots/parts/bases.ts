// What a robot stands, rolls or flies on.
import type { Pen } from '../../kit'
import type { LegLine } from '../layout'
import type { RobotPose } from '../poses'
import type { Base, BaseType, RobotColors } from '../spec'
import { disc, hover, rings, rockets, skids } from './jets'
import { blocks, feet, legs3, pillars, pogo, roly, spider, twoLegs } from './legs'
import { finer } from './pieces'
import { ball, pods, rover, tracks, wheel1, wheels2, wheels3 } from './wheels'

type Drawer<T extends BaseType> = (g: Pen, base: Base<T>, C: RobotColors, L: LegLine, P: RobotPose) => void

export const BASES: { [T in BaseType]: Drawer<T> } = {
  legs2: twoLegs, dangle: twoLegs, legs3, spider, pogo,
  wheels2, wheel1, wheels3, tracks, pods, ball,
  hover, rings, disc, rockets, skids,
  feet, roly, pillars, blocks, rover,
}

export function drawBase<T extends BaseType>(g: Pen, base: Base<T>, C: RobotColors, L: LegLine, P: RobotPose) {
  BASES[base.type](finer(g), base, C, L, P)
}
