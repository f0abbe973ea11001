// A triumphal arch and a length of aqueduct. Their arches are real holes: what stands behind shows through.
import {
  above, BARE, C, CX, GROUND, leaf, MARBLE, type Pen, polar, shaped, type Tracer, traceArchGap, word,
} from '../../kit'
import { blocks, CITY, column, STONE, STONE_DARK, STONE_SHADE } from './props'

/** A wall that is traced on below the ground and cut off there, so that no outline closes its arches. */
function piercedWall(g: Pen, outline: Tracer, inside: () => void) {
  above(g, GROUND + g.lw / 2, () => shaped(g, outline, STONE, inside))
}

export function triumphalArch(g: Pen) {
  const wall: Tracer = ctx => {
    ctx.rect(66, 120, 348, 340)
    traceArchGap(ctx, CX, 460, 150, 294)
  }
  piercedWall(g, wall, () => {
    g.rect(330, 120, 90, 340, 0, STONE_SHADE, BARE)
    blocks(g, STONE_SHADE, [[72, 190, 20], [138, 330, 22], [256, 138, 24]])
    blocks(g, STONE_DARK, [[388, 190, 20], [388, 300, 20]])
  })

  for (const x of [116, 364]) {
    g.rect(x - 52, 394, 104, 26, 5, STONE_SHADE)
    column(g, x, 396, 266, 36)
  }
  g.poly([[224, 156], [256, 156], [251, 192], [229, 192]], MARBLE, { lw: 5.5 }) // keystone
  for (const x of [172, 308]) wreath(g, x, 157)

  g.rect(52, 106, 376, 24, 6, STONE)
  g.rect(66, 36, 348, 74, 4, STONE)
  g.rect(104, 50, 272, 46, 5, MARBLE, { lw: 5 })
  word(g, 'S P Q R', CX, 75, 36, STONE_DARK, { lw: 2, ink: '#6b5228', fit: 220 })
  g.rect(54, 22, 372, 20, 6, STONE)
}

/** Two golden sprays of laurel that nearly meet at the top. */
function wreath(g: Pen, x: number, y: number) {
  g.mirror(x, () => {
    for (const angle of [-0.6, 0.1, 0.8, 1.5]) {
      leaf(g, ...polar(x, y, 14, angle), 20, angle - 1.7, C.gold, { lw: 3, vein: false })
    }
  })
}

/** It ends in half piers, which make a whole one with those of the next length. */
export function aqueduct(g: Pen) {
  const { left, width, middles } = CITY
  g.rect(left, 40, width, 24, 0, C.water)
  for (const x of [70, 180, 290, 400]) g.line([[x, 51], [x + 34, 51]], C.waterLight, 5)

  const arcade: Tracer = ctx => {
    ctx.rect(left, 78, width, 400)
    for (const x of [130, 350]) traceArchGap(ctx, x, 470, 160, 268)
    for (const x of middles) traceArchGap(ctx, x, 172, 62, 70)
  }
  piercedWall(g, arcade, () => {
    for (const pier of [left, CX]) g.rect(pier + 8, 180, 22, 260, 0, STONE_SHADE, BARE)
    blocks(g, STONE_SHADE, [
      [112, 88, 28], [232, 124, 26], [330, 86, 28], [28, 132, 20], [222, 300, 24], [436, 250, 20],
    ])
  })

  g.rect(left, 172, width, 15, 0, STONE_SHADE)
  g.rect(left, 62, width, 20, 0, STONE_SHADE)
  for (const x of [left, 422]) g.rect(x, 396, 38, 24, 0, STONE_SHADE)
  g.rect(200, 396, 80, 24, 4, STONE_SHADE)
}
