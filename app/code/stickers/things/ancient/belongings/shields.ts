// The legionary's oblong shield and the Spartan's round one, both from the front.
import {
  around, BRONZE, BRONZE_DARK, BRONZE_LIGHT, C, CX, darker, FLAT, H, INK, lighter, oval, type Pen, type Point, polar,
  SCARLET, shaped, traceCrescent, wash,
} from '../../kit'

export function romanShield(g: Pen) {
  const board = (inset: number) => {
    const [left, right, top, bottom] = [108 + inset, 372 - inset, 62 + inset, 386 - inset]
    return `M${left} ${top} Q${CX} ${top - 48} ${right} ${top} V${bottom} Q${CX} ${bottom + 48} ${left} ${bottom} Z`
  }
  shaped(g, board(0), C.gold, () => g.rect(310, 0, 100, H, 0, C.goldDark, wash(0.5)))
  shaped(g, board(17), SCARLET, () => {
    g.rect(300, 0, 100, H, 0, darker(SCARLET, 0.09), FLAT)
    g.rect(138, 70, 13, 300, 6, C.white, wash(0.22))
  }, { lw: 5 })

  for (const sy of [1, -1]) g.at(CX, 224, () => wingedBolt(g), { sy })

  // boss
  g.rect(196, 190, 88, 68, 10, C.gold, { lw: 5 })
  g.circle(CX, 224, 25, C.metal, { lw: 5 })
  g.shine(232, 215, 7, 5, -0.5, 0.8)
}

/** The upper half of the legion's emblem, measured from the boss. */
function wingedBolt(g: Pen) {
  const fine = { lw: 4.5 }
  g.limb([[0, -30], [0, -112]], 9, C.gold, fine)
  g.poly([[-22, -108], [0, -150], [22, -108]], C.gold, fine)
  g.mirror(0, () => {
    g.poly([[38, -6], [50, -44], [100, -70], [92, -48], [106, -42], [92, -24], [104, -16], [84, 0]], C.gold, fine)
    g.line([[54, -18], [84, -42]], INK, 3, { alpha: 0.35 })
  })
}

export function greekShield(g: Pen) {
  oval(g, CX, 222, 194, 194, BRONZE, () => {
    g.path(ctx => traceCrescent(ctx, CX, 222, 196, 216, 200, 196), BRONZE_DARK, wash(0.5))
  })
  g.circle(CX, 222, 175, null, { lw: 5, ink: BRONZE_LIGHT })
  for (const angle of around(16)) g.circle(...polar(CX, 222, 175, angle), 7.5, BRONZE_LIGHT, { lw: 4 })
  // It bulges like a bowl.
  oval(g, CX, 222, 154, 154, C.navy, () => {
    g.path(ctx => traceCrescent(ctx, CX, 222, 156, 204, 186, 156), darker(C.navy, 0.12), FLAT)
    g.ellipse(196, 170, 84, 74, lighter(C.navy, 0.08), { lw: 0, rot: -0.7 })
    g.shine(150, 132, 44, 14, -0.75, 0.4)
  }, { lw: 5.5 })

  const lambda: Point[] = [[240, 106], [340, 314], [292, 314], [240, 200], [188, 314], [140, 314]]
  g.poly(lambda, C.cream, { lw: 6 })
}
