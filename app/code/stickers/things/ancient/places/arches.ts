// A triumphal arch and a length of aqueduct. Their arches are real holes: what stands behind shows through.
import {
  above, C, CX, GROUND, leaf, lighter, MARBLE, type Pen, polar, shadow, shaped, stonework, TAU, type Tracer,
  traceArchGap, traceBand, word,
} from '../../kit'
import { BOLD_STONE, CITY, column, STONE, STONE_DARK, STONE_SHADE } from './props'

/** The wedges that hold up an arch r wide to each side of (x, y), each `deep`. */
function archRing(g: Pen, x: number, y: number, r: number, deep: number, count: number) {
  g.path(ctx => traceBand(ctx, x, y, r, r + deep, Math.PI, TAU), lighter(STONE, 0.05), { lw: 4, ink: STONE_DARK })
  for (let i = 1; i < count; i++) {
    const angle = Math.PI * (1 + i / count)
    g.line([polar(x, y, r, angle), polar(x, y, r + deep, angle)], STONE_DARK, 4)
  }
}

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
    stonework(g, 66, 120, 174, 340, 4, STONE, { bold: { color: BOLD_STONE, blocks: [8, 15, 20] } })
    stonework(g, CX, 120, 174, 340, 8, STONE, { bold: { color: STONE_DARK, blocks: [5, 17] } })
    shadow(g, 330, 120, 90, 340, 0.1)
    archRing(g, CX, 241, 75, 26, 13)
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
  word(g, 'S P Q R', CX, 74, 34, STONE_DARK, { lw: 2.5, ink: '#8a6f3c', fit: 220 })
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
    stonework(g, left, 186, width, 230, 7, STONE, { bold: { color: BOLD_STONE, blocks: [29, 33] } })
    stonework(g, left, 82, width, 100, 3, STONE, { bold: { color: BOLD_STONE, blocks: [2, 6, 11, 15] } })
    for (const pier of [left, CX]) shadow(g, pier + 8, 180, 22, 260, 0.1)
    for (const x of [130, 350]) archRing(g, x, 282, 80, 24, 13)
    for (const x of middles) archRing(g, x, 133, 31, 14, 7)
  })

  g.rect(left, 172, width, 15, 0, STONE_SHADE)
  g.rect(left, 62, width, 20, 0, STONE_SHADE)
  for (const x of [left, 422]) g.rect(x, 396, 38, 24, 0, STONE_SHADE)
  g.rect(200, 396, 80, 24, 4, STONE_SHADE)
}
