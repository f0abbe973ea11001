// A thatched lookout on four splayed legs, with a ladder up the middle.
import { C, CX, cut, GROUND, knob, lerp, type Pen, type Point, tuft, W } from '../../kit'
import { shadySlope } from './props'

/** The middle of each front leg at the height y. */
const leftLeg = (y: number): Point => [124 + (GROUND - y) / 5, y]
const rightLeg = (y: number): Point => [W - leftLeg(y)[0], y]

export function watchtower(g: Pen) {
  g.mirror(CX, () => g.poly([[173, GROUND], [193, 176], [215, 176], [195, GROUND]], C.woodDark, { lw: 5 }))
  for (const y of [356, 262]) g.limb([leftLeg(y), rightLeg(y)], 12, C.woodDark, { lw: 5 })
  for (const [low, high] of [[356, 262], [262, 180]]) {
    g.limb([leftLeg(low), rightLeg(high)], 10, C.woodDark, { lw: 5 })
  }
  g.mirror(CX, () => g.poly([[109, GROUND], [159, 170], [189, 170], [139, GROUND]], C.wood))

  for (const x of [222, 258]) g.limb([[x, GROUND - 6], [x, 170]], 8, C.woodLight, { lw: 4.5 })
  for (let y = 396; y >= 200; y -= 28) g.limb([[222, y], [258, y]], 6, C.woodLight, { lw: 4 })

  for (const x of [150, 330]) g.rect(x - 8, 88, 16, 80, 4, C.woodDark, { lw: 5 })
  for (const [i, color] of [C.woodLight, C.wood, C.woodLight].entries()) {
    g.rect(142, 114 + 17 * i, 196, 19, 4, color, { lw: 5 })
  }
  g.rect(126, 162, 228, 22, 8, C.woodDark)

  cut(g, [[118, 100], [CX, 34], [362, 100]], C.straw, () => {
    for (let x = 138; x <= 342; x += 17) g.line([[lerp(CX, x, 0.16), 42], [x, 104]], C.strawDark, 4)
    shadySlope(g, [[CX, 30], [380, 110], [270, 110]], 0.1)
  })
  knob(g, CX, 32, 9)

  for (const x of [92, 392]) tuft(g, x, GROUND, 0.8)
}
