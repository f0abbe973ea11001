// What the helper bots' tools share. Each tool is drawn upright about the hand at (0, 0), with the robot to its left.
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { Pen } from '../../../kit'
import { tube } from '../../../things/kit/shapes'

export interface Grip {
  /** How far below the hand the ground is. */
  floor: number
  /** How far to the right of the hand the robot's head ends. Mostly it ends to the left, and this is negative. */
  head: number
  /** The robot is asleep: its lamps are out and its water is turned off. */
  off: boolean
}

export const WOOD = '#a8743a'
export const DARK_WOOD = '#8a5a2b'
export const BRASS = '#c98a3c'
export const LEAF = '#2fbf4a'
export const ROSE = '#ff8fc4'
export const WATER = '#7fd4ff'
export const IRON = '#69728f'

export function stick(g: Pen, from: Point, to: Point, color = WOOD, width = 6) {
  g.limb([from, to], width, color, { lw: 3.4 })
}

export function hoop(g: Pen, x: number, y: number, rx: number, ry: number, color: string, turn = 0, width = 3.2) {
  tube(g, ctx => ctx.ellipse(x, y, rx, ry, turn, 0, TAU), width, color, 2.3)
}

/** Lets something that reaches 45 down hang by the top of its handle, or stand on the ground if that is nearer.
 * `draw` is told how far down the hand then is. */
export function hanging(g: Pen, { floor }: Grip, draw: (hand: number) => void) {
  const sink = Math.min(14, floor - 45)
  g.at(0, sink, () => draw(-sink))
}

/** Puts something on top of the hand, which would hide its lower edge. */
export function carried(g: Pen, draw: () => void) {
  g.at(2, -8, draw)
}
