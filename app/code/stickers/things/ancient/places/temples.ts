// Two temples: one under a gable, and a round one.
import { C, CX, FLAT, MARBLE, MARBLE_SHADE, type Pen, shaped } from '../../kit'
import { column, doubleDoor, FRIEZE, lintel, TILE, TILE_GROOVE, TILE_RIDGE } from './props'

/** The wall that stands in the shade behind the columns. */
const INNER_WALL = '#cfc5b4'

export function temple(g: Pen) {
  g.rect(26, 396, 428, 24, 5, MARBLE_SHADE)
  g.rect(44, 374, 392, 26, 5, MARBLE)
  g.rect(62, 352, 356, 26, 5, MARBLE)

  g.rect(84, 176, 312, 178, 0, INNER_WALL)
  doubleDoor(g, 354, 62, 128, 300)
  for (const x of [96, 192, 288, 384]) column(g, x, 354, 176, 44)
  lintel(g, 56, 138, 368, 44, 4)

  g.poly([[44, 142], [CX, 36], [436, 142]], MARBLE)
  g.poly([[102, 128], [CX, 62], [378, 128]], FRIEZE, { lw: 5 })
  g.circle(CX, 104, 19, C.gold, { lw: 5 })
  g.circle(CX, 104, 8, C.goldDark, FLAT)
  for (const [x, y, r] of [[CX, 32, 12], [48, 136, 9], [432, 136, 9]]) g.circle(x, y, r, C.gold, { lw: 5 })
}

/** How far the middle of a ring, seen from a little above, hangs below its ends. */
const BULGE = 14

/** The near side of a ring that reaches `half` to each side of the sheet's middle. */
function ring(half: number, top: number, bottom: number, bulge = BULGE) {
  return `M${CX - half} ${top} Q${CX} ${top + 2 * bulge} ${CX + half} ${top} V${bottom}
    Q${CX} ${bottom + 2 * bulge} ${CX - half} ${bottom} Z`
}

/** How far such a ring has sunk at x. */
const sag = (x: number, half: number) => BULGE * (1 - ((x - CX) / half) ** 2)

export function roundTemple(g: Pen) {
  shaped(g, 'M62 146 Q130 76 240 60 Q350 76 418 146 Q240 176 62 146 Z', TILE, () => {
    for (let x = 58; x <= 422; x += 26) {
      const eave = 150 + sag(x, 178)
      g.line([[CX, 56], [x, eave]], TILE_GROOVE, 5)
      g.line([[242, 56], [x + 7, eave]], TILE_RIDGE, 3.5)
    }
  })
  g.rect(234, 40, 12, 24, 4, C.goldDark, { lw: 4.5 })
  g.circle(CX, 30, 14, C.gold)
  g.shine(236, 25, 4.5, 3.5, -0.5, 0.7)

  g.path(ring(206, 386, 406), MARBLE_SHADE)
  g.path(ring(195, 364, 388), MARBLE)
  g.path(ring(184, 342, 366), MARBLE)

  shaped(g, ring(140, 180, 346, 12), INNER_WALL, () => g.rect(310, 180, 80, 190, 0, '#bdb19d', FLAT))
  doubleDoor(g, 358, 62, 128, 304)
  for (const turn of [-1.36, 1.36, -0.82, 0.82, -0.27, 0.27]) {
    const x = CX + 162 * Math.sin(turn)
    column(g, x, 348 + sag(x, 164), 160, 34)
  }

  g.path(ring(180, 156, 190), MARBLE)
  g.path(ring(174, 166, 180), FRIEZE, FLAT)
  g.path(ring(188, 140, 160), MARBLE)
}
