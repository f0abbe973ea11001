// A triumphal arch and a length of aqueduct. Their arches are real holes: what stands behind shows through.
import {
  above, BARE, C, CX, GROUND, MARBLE, type Pen, shaped, TAU, type Tracer, traceArchGap, tube, word,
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
    blocks(g, STONE_SHADE, [[84, 150, 30], [140, 176, 26], [270, 142, 30]])
    blocks(g, STONE_DARK, [[342, 160, 28], [368, 300, 26]])
  })

  for (const x of [116, 364]) {
    g.rect(x - 52, 394, 104, 26, 5, STONE_SHADE)
    column(g, x, 396, 266, 36)
  }
  g.poly([[224, 156], [256, 156], [251, 192], [229, 192]], MARBLE, { lw: 5.5 }) // keystone
  for (const x of [166, 314]) tube(g, ctx => ctx.arc(x, 148, 15, 0, TAU), 5, C.gold, 4) // wreaths

  g.rect(52, 106, 376, 24, 6, STONE)
  g.rect(66, 36, 348, 74, 4, STONE)
  g.rect(104, 50, 272, 46, 5, MARBLE, { lw: 5 })
  word(g, 'SPQR', CX, 75, 34, STONE_DARK, { lw: 2.5, ink: '#8a6f3c', fit: 220 })
  g.rect(54, 22, 372, 20, 6, STONE)
}

/** It ends in half piers, which make a whole one with those of the next length. */
export function aqueduct(g: Pen) {
  const { left, width, middles } = CITY
  g.rect(left, 40, width, 18, 0, C.water)
  for (const x of [70, 180, 290, 400]) g.line([[x, 49], [x + 34, 49]], C.waterLight, 5)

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
  g.rect(left, 54, width, 28, 0, STONE_SHADE)
  for (const x of [left, 422]) g.rect(x, 396, 38, 24, 0, STONE_SHADE)
  g.rect(200, 396, 80, 24, 4, STONE_SHADE)
}
