// The doors, steps and table legs that several of the castle's rooms share.
import type { ScenePainter } from '../../../painter'
import { block, strokes, stud, times } from '../../../scenery/buildings'
import { DARK_WOOD, GOLD, IRON, type Vista } from '../../../scenery/kingdom'
import { turned } from '../../../scenery/kingdom/turned'
import { underShade } from '../../../scenery/light'

export const OAK = '#9a6a42'
export const FIRELIGHT = '255,170,70'

/** A door of planks banded with iron, to fill an `opening`. With a `grille` colour it has a barred peephole. */
export const strongDoor = (s: ScenePainter, { wood = DARK_WOOD, iron = IRON, lock = GOLD, grille = '' } = {}): Vista => (x, y, w, h) => {
  s.rect(x, y, w, h, wood)
  for (const share of [0.2, 0.6]) s.rect(x + share * w, y, w / 5, h, s.shade(wood, 0.07))
  strokes(s, times(4, i => [x + ((i + 1) * w) / 5, y, x + ((i + 1) * w) / 5, y + h]), s.edge(wood, 0.18), 3)
  for (const share of [0.36, 0.78]) {
    underShade(s, x, y + share * h + 9, w, 9, 0.25)
    block(s, x - 2, y + share * h - 9, w + 14, 18, iron, { line: 2 })
    for (const across of [0.1, 0.3, 0.5, 0.7, 0.9]) stud(s, x + across * w, y + share * h, 4, s.shade(iron, 0.3))
  }
  underShade(s, x, y, w, 0.3 * h, 0.3)

  if (grille) {
    s.rect(x + 0.3 * w, y + 0.14 * h, 0.4 * w, 0.14 * h, grille, { line: 4, edge: iron, radius: 4 })
    strokes(s, [0.4, 0.5, 0.6].map(across => [x + across * w, y + 0.14 * h, x + across * w, y + 0.28 * h]), iron, 4)
  }

  const [ringX, ringY] = [x + 0.78 * w, y + 0.58 * h]
  s.circle(ringX + 1.5, ringY + 2, 11, null, { line: 6, edge: s.edge(wood, 0.26) })
  s.circle(ringX, ringY, 11, null, { line: 5, edge: lock })
  stud(s, ringX, ringY - 12, 5, lock, 1.5)
}

/** A table's turned leg, w thick and h long, standing on (x, y). */
export function turnedLeg(s: ScenePainter, x: number, y: number, w: number, h: number, wood: string) {
  const half = w / 2
  turned(s, x, y, 1, [[half, 0], [half, 6], [0.6 * half, 12], [1.15 * half, 0.52 * h], [0.6 * half, 0.64 * h], [half, 0.7 * h], [half, h]], wood)
}

/** A flight of steps seen from the front, each given by its top left corner and centred in the picture. */
export function steps(s: ScenePainter, deep: number, edge: string, flight: readonly (readonly [x: number, y: number, color: string])[]) {
  for (const [x, y, color] of flight) block(s, x, y, s.W - 2 * x, deep, color, { line: 4, edge, radius: 3 })
}
