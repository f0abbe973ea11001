// The animals that storytellers carry, each out of its own tale. They sit or stand on the origin.
import { darker, INK, lighter, type Pen } from '../../../kit'
import { chosen, type PartChoice } from '../../rig'
import { FLAT, GLOW, grooves } from '../kit/grips'
import { C, featherAt, GOLD, PINK, RED, sparkleAt, WHITE } from '../kit'

const EDGE = { lw: 4 }

function eye(g: Pen, x: number, y: number, r: number) {
  g.ellipse(x, y, r, 1.2 * r, INK, FLAT)
  g.circle(x - 0.3 * r, y - 0.45 * r, 0.38 * r, WHITE, FLAT)
}

/** The ugly one: grey, and ruffled all over. */
export function duckling(g: Pen, item: PartChoice) {
  const { color } = chosen(item, { color: '#b4b9c6' })
  g.path(
    `M-33 -41 Q-26 -38 -23 -33 L-17 -45 Q-11 -33 1 -35 C-5 -46 -1 -58 8 -61 L5 -69 L13 -64 L17 -72 L20 -61
     C33 -56 33 -40 24 -33 C34 -16 20 -2 0 -2 C-20 -2 -28 -16 -33 -41Z`,
    color,
    EDGE,
  )
  g.ellipse(15, -18, 7, 10, lighter(color, 0.12), { lw: 0, rot: 0.5 })
  g.path('M7 -25 Q-4 -30 -17 -25 L-12 -20 L-15 -17 Q2 -7 8 -19', darker(color, 0.08), { lw: 2.4 }) // the wing
  g.path('M24 -49 Q33 -46 42 -50 C49 -49 46 -38 32 -38 Q20 -38 24 -49Z', C.orange, { lw: 2.8 })
  grooves(g, 'M26 -43 Q35 -41 43 -45', 1.5, 0.6)
  eye(g, 16, -51, 3.4)
  g.circle(12, -42, 3, PINK, FLAT)
}

export function goldenGoose(g: Pen, item: PartChoice) {
  const { color } = chosen(item, { color: GOLD })
  g.path('M29 -78 Q38 -74 46 -69 Q38 -64 28 -66Z', C.orange, { lw: 3.2 })
  g.path(
    `M-34 -38 Q-20 -30 -6 -33 Q10 -36 12 -44 C14 -54 6 -62 9 -73 C13 -87 32 -85 32 -72 Q32 -64 24 -62
     C22 -52 33 -40 32 -23 C30 -6 14 0 -1 0 C-20 0 -30 -14 -34 -38Z`,
    color,
    EDGE,
  )
  g.path(
    'M14 -24 Q0 -32 -23 -27 Q-21 -21 -15 -21 Q-15 -14 -8 -15 C0 -6 18 -10 14 -24Z', darker(color, 0.12),
    { lw: 2.4 },
  )
  g.shine(23, -28, 3, 7, -0.1, 0.6)
  eye(g, 23, -74, 2.7)
  sparkleAt(g, -16, -52, 9, GLOW, 2.2)
}

export function puss(g: Pen, item: PartChoice) {
  const { color, boots, feather, hat } = chosen(item, { color: '#ff9d4d', boots: '#5a3520', feather: WHITE, hat: RED })
  g.limb([[12, -28], [28, -28], [33, -42], [29, -54]], 6, color, { lw: 3.5 }) // the tail
  g.ellipse(0, -38, 17, 20, color, EDGE)
  g.ellipse(0, -35, 9, 12, lighter(color, 0.2), FLAT)
  g.mirror(0, () => {
    g.path('M3 -19 H15 V-9 Q25 -8 24 0 H3Z', lighter(boots, 0.1), { lw: 3.2 })
    g.path('M1 -25 H19 L17 -16 H2Z', lighter(boots, 0.25), { lw: 3 })
    grooves(g, 'M14 -47 Q12 -38 5 -39', 2.4, 0.8) // a forepaw
    g.path('M8 -80 L23 -92 L20 -68Z', color, { lw: 3.5 })
  })

  g.ellipse(0, -66, 20, 17, color, EDGE)
  g.ellipse(0, -58.5, 8.5, 5.5, lighter(color, 0.25), FLAT)
  for (const x of [-8, 8]) eye(g, x, -67, 2.9)
  g.poly([[-4.2, -64], [4.2, -64], [0, -59]], '#ff7aa8', { lw: 1.2 })
  g.mirror(0, () => grooves(g, 'M0 -60 Q2 -55 5 -58 M12 -62 L27 -65 M12 -59 L26 -56', 1.4, 1))

  g.at(-2, -81, () => {
    featherAt(g, -3, -7, 28, feather, { rot: -0.7, lw: 2.8 })
    g.path('M-10 0 C-11 -18 11 -18 10 0Z', hat, { lw: 3.2 })
    g.ellipse(0, 0, 20, 4, hat, { lw: 3.2 })
  }, { rot: -0.16 })
}

export function frogPrince(g: Pen, item: PartChoice) {
  const { color } = chosen(item, { color: '#58b947' })
  g.mirror(0, () => g.ellipse(19, -13, 8, 12, color, { lw: 3.5, rot: 0.5 })) // haunches
  g.ellipse(0, -16, 18, 15, color, EDGE)
  g.ellipse(0, -13, 10, 10, lighter(color, 0.28), FLAT)
  g.mirror(0, () => g.path('M11 -7 L8 1 L15 -1 L20 2 L22 -2 L29 -1 L21 -8Z', color, { lw: 2.8 }))

  g.path('M-8 -46 L-12 -68 L-5 -61 L0 -71 L5 -61 L12 -68 L8 -46Z', GOLD, { lw: 3 })
  const head = 'M-21 -41 C-26 -57 -5 -59 -4 -46 H4 C5 -59 26 -57 21 -41 C32 -18 -32 -18 -21 -41Z'
  g.path(head, color, EDGE)
  g.mirror(0, () => {
    g.circle(13, -46, 5.4, WHITE, FLAT)
    g.circle(12.4, -45.6, 3, INK, FLAT)
    g.circle(17, -34, 2.6, PINK, FLAT)
  })
  grooves(g, 'M-12 -36 Q0 -26 12 -36', 2.4, 1)
}
