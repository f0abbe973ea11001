// Random numbers that depend on a place alone. Clouds, trees and rocks take their form from these, and leave the
// painter's own, on which the rest of the picture depends, as they are.
import { seeded } from '../../core/chance'

export const chanceAt = (x: number, y: number) =>
  seeded((Math.imul(Math.round(x), 73856093) ^ Math.imul(Math.round(y), 19349663)) >>> 0)
