// Chance that hangs on a place alone. Clouds, trees and rocks take their form from it, and leave the painter's own
// numbers, on which the rest of the picture hangs, as they are.
import { seeded } from '../../core/chance'

export const chanceAt = (x: number, y: number) =>
  seeded((Math.imul(Math.round(x), 73856093) ^ Math.imul(Math.round(y), 19349663)) >>> 0)
