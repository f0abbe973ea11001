// Two windmills: a green one among Dutch tulips, and a white one from the plains of Spain.
import {
  around, C, CX, cut, darker, FLAT, GROUND, HOLLOW, INK, type Pen, type Point, sticks, wash,
} from '../../kit'
import { gleam, row, seam } from '../props'
import { doubleDoor, grass } from './props'

/**
 * Draws two windmills, each a tapering tower with its details cut to the outline, then the cap,
 * then four sails and a hub. A sail is drawn once, pointing up from the origin at its root, and is
 * placed four times by turning it about the hub. The hub must follow the sails, because it hides
 * where their spars meet. Tulips or grass finish the foreground.
 */
export function dutchWindmill(g: Pen) {
  cut(g, [[160, GROUND], [200, 186], [280, 186], [320, GROUND]], '#3f9a6e', () => {
    for (const y of row(206, 24, 4)) seam(g, [[150, y], [330, y]], 0.22)
    g.rect(150, 322, 180, 100, 0, C.brick, FLAT)
    for (const [course, y] of row(334, 22, 4).entries()) {
      // Odd courses start at 170 instead of 150, half of the 40 step, to stagger the bricks.
      for (let x = course % 2 ? 170 : 150; x < 330; x += 40) g.rect(x, y, 24, 9, 4, darker(C.brick, 0.12), FLAT)
    }
    g.poly([[264, 170], [340, 170], [340, 440], [298, 440]], INK, wash(0.1))
  })
  g.rect(224, 242, 28, 37, 14, C.glass, { lw: 5 }) // clear of the sail
  g.line([[224, 261], [252, 261]], INK, 4)
  doubleDoor(g, CX, GROUND, 50, 74, C.woodDark)

  // The stage, from which the miller reaches the sails.
  g.mirror(CX, () => g.limb([[176, 352], [142, 322]], 6, C.woodDark, { lw: 4 }))
  // The posts reach down to 314, and the deck that starts at 312 covers their feet.
  const uprights = row(140, 25, 9).map((x): Point[] => [[x, 288], [x, 314]])
  sticks(g, [[[134, 288], [346, 288]], ...uprights], C.white, 5, 3.5)
  g.rect(128, 312, 224, 13, 5, C.woodLight)

  g.path('M184 194 Q192 126 240 120 Q288 126 296 194 Z', '#8a5a34')
  g.rect(180, 186, 120, 13, 5, C.white)

  for (const rot of around(4, 0.7)) g.at(CX, 164, () => clothSail(g), { rot })
  g.circle(CX, 164, 15, C.gold)
  g.shine(235, 159, 4, 5, -0.5, 0.6)

  // One row of tulips, every second one shorter, with a gap in front of the door and the bricks.
  const colors = [C.red, C.yellow, C.pink, C.orange]
  // The index counts through both groups, so heights and colours carry on across the gap: the
  // fifth tulip is 66 tall and red, the sixth 50 tall and yellow.
  for (const [i, x] of [...row(32, 32, 5), ...row(323, 36, 4)].entries()) tulip(g, x, i % 2 ? 50 : 66, colors[i % 4])
}

function clothSail(g: Pen) {
  g.rect(6, -138, 41, 104, 3, C.cream, { lw: 5 })
  // Three battens at -112, -86 and -60 divide the cloth, from -138 to -34, into four equal parts.
  // The cloth lies on one side of the spar only, and the spar covers its inner edge.
  for (const y of row(-112, 26, 3)) g.line([[6, y], [47, y]], INK, 3.5)
  g.line([[26.5, -138], [26.5, -34]], INK, 3.5)
  g.rect(-5, -138, 11, 138, 4, '#b5553c', { lw: 5 })
}

/** It stands on the ground at x. */
function tulip(g: Pen, x: number, tall: number, color: string) {
  const cup = 'M-14 -14 L-6 -5 L0 -15 L6 -5 L14 -14 C18 6 10 14 0 14 C-10 14 -18 6 -14 -14 Z'
  g.limb([[x, GROUND], [x, GROUND + 20 - tall]], 4, C.leafDark, { lw: 3.5 })
  g.path('M0 0 Q-18 -5 -18 -23 Q-2 -18 0 0 Q1 -20 18 -28 Q20 -6 0 0 Z', C.leaf, { x, y: GROUND, lw: 4 })
  // The cup's middle lies 15 below the full height and its tips reach 15 up, so the flower is
  // exactly `tall` high. The stem ends 5 below that middle, hidden inside the cup.
  g.path(cup, color, { x, y: GROUND + 15 - tall, lw: 4 })
  gleam(g, [[x - 7, GROUND + 12 - tall], [x - 5, GROUND + 20 - tall]], 4, 0.6)
}

export function spanishWindmill(g: Pen) {
  cut(g, [[164, GROUND], [178, 200], [302, 200], [316, GROUND]], C.white, () => {
    g.poly([[266, 180], [330, 180], [330, 440], [284, 440]], '#e3e7f2', FLAT)
    g.rect(150, 388, 180, 50, 0, C.navy, { lw: 4 })
  })
  // All three windows are clear of the sails.
  for (const x of [209, 271]) g.rect(x - 7, 300, 14, 16, 3, HOLLOW, { lw: 4 })
  g.rect(231, 246, 18, 22, 3, HOLLOW, { lw: 4 })
  doubleDoor(g, CX, GROUND, 52, 84, C.wood)
  g.circle(254, 380, 5, C.gold, { lw: 3.5 })

  // The roof comes after the tower, so its eaves at 208 cover the wall's top edge at 200.
  g.poly([[156, 208], [CX, 100], [324, 208]], '#6b5870')
  gleam(g, [[214, 146], [188, 190]], 6, 0.25)

  for (const rot of around(4, 0.58)) g.at(CX, 170, () => latticeSail(g), { rot })
  g.circle(CX, 170, 12, C.woodDark)
  grass(g, [[150, 0.8], [334, 0.7]], C.strawDark)
}

function latticeSail(g: Pen) {
  const sides = [-21, 21].map((x): Point[] => [[x, -36], [x, -146]])
  // The negative step goes outwards from -36 to -146, so the first and last bars close both ends
  // of the side rails. The spar goes on 6 further and crosses in front of the bars.
  const bars = row(-36, -22, 6).map((y): Point[] => [[-21, y], [21, y]])
  sticks(g, [...sides, ...bars], C.woodLight, 5, 3)
  g.rect(-5.5, -152, 11, 152, 4, C.woodDark, { lw: 4.5 })
}
