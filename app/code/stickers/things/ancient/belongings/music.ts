// Three instruments: the poet's lyre, the shepherd's pipes and the legion's horn.
import {
  C, CX, curve, darker, FLAT, HOLLOW, INK, lerp, lighter, oval, type Pen, type Point, polar, SCARLET, shaped, traceCurve, type Tracer,
} from '../../kit'
import { LEATHER } from './props'

const REED = '#f4cf63'

export function lyre(g: Pen) {
  g.mirror(CX, () => g.limb([[174, 318], [104, 250], [90, 150], [128, 76], [102, 36]], 22, C.gold))
  g.rect(88, 82, 304, 22, 10, C.woodDark)
  for (const x of [82, 398]) g.circle(x, 93, 16, C.gold, { lw: 5.5 })

  // sound box
  oval(g, CX, 334, 116, 84, LEATHER, () => {
    g.ellipse(300, 380, 110, 60, darker(LEATHER, 0.1), FLAT)
    g.shine(178, 290, 34, 12, -0.6, 0.3)
  })
  g.ellipse(CX, 334, 92, 62, null, { lw: 5, ink: C.gold })
  // Where each arm is let into it.
  g.mirror(CX, () => g.at(141, 288, () => g.rect(-24, -11, 48, 22, 8, C.goldDark, { lw: 5.5 }), { rot: -0.7 }))

  for (let k = -2.5; k <= 2.5; k++) g.line([[CX + 30 * k, 100], [CX + 17 * k, 364]], INK, 4)
  g.rect(178, 358, 124, 18, 8, C.gold, { lw: 5 })
}

export function panPipes(g: Pen) {
  const top = -176
  g.at(244, 232, () => {
    for (let i = 0; i < 7; i++) {
      const x = -161 + 46 * i
      const length = 336 - 30 * i
      const joint = Math.max(top + 0.7 * length, -31) // below the bands
      g.rect(x, top, 46, length, 10, i % 2 ? REED : lighter(REED, 0.08))
      g.ellipse(x + 23, top + 14, 14, 6, '#8a6a2b', { lw: 3.5 })
      g.line([[x + 7, joint], [x + 39, joint]], INK, 3, { alpha: 0.3 })
    }

    for (const y of [-130, -70]) {
      g.rect(-171, y, 342, 28, 10, SCARLET)
      for (let x = -150; x < 150; x += 23) g.line([[x, y + 8], [x + 9, y + 20]], C.cream, 4)
    }
  }, { rot: -0.1 })
}

export function horn(g: Pen) {
  const [x, y, r] = [222, 250, 146]
  const { PI } = Math
  // From the mouthpiece round the player's back and over his shoulder, wider all the way.
  const coil = Array.from({ length: 25 }, (_, i) => polar(x, y, r, PI * (0.1 + (1.48 * i) / 24)))
  const spine: Point[] = [[x + r + 4, y + 10], ...coil, [290, 117], [332, 128], [372, 139]]
  const last = spine.length - 1
  const bore = (i: number) => 7 + 11 * (i / last) + 38 * Math.max(0, (i - last + 5) / 5) ** 2.8

  // The bar that he holds it by runs from one side of the tube to the other.
  const [from, to] = [polar(x, y, r, 0.72 * PI), polar(x, y, r, 1.66 * PI)]
  g.limb([from, to], 16, C.woodDark)
  const along = (k: number): Point => [lerp(from[0], to[0], k), lerp(from[1], to[1], k)]
  g.line([along(0.303), along(0.657)], INK, 33, { cap: 'butt' })
  g.limb([along(0.32), along(0.64)], 22, SCARLET, { lw: 5.5, cap: 'butt' })

  const sides = [1, -1].map(side => spine.map(([px, py], i): Point => {
    const [before, after] = [spine[i - 1] ?? spine[i], spine[i + 1] ?? spine[i]]
    return polar(px, py, bore(i), Math.atan2(after[1] - before[1], after[0] - before[0]) + (side * PI) / 2)
  }))
  const tubing: Tracer = ctx => {
    traceCurve(ctx, sides[0])
    for (const point of curve(sides[1].toReversed(), 6)) ctx.lineTo(...point)
    ctx.closePath()
  }
  shaped(g, tubing, C.gold, () => {
    g.line(sides[1], C.goldDark, 12, { smooth: true, alpha: 0.6 })
    g.line(coil.slice(3), C.goldLight, 4, { smooth: true })
  })
  for (const at of [0.74, 1.24]) { // collars
    g.at(...polar(x, y, r, at * PI), () => {
      g.rect(-23, -10, 46, 20, 9, C.goldDark, { lw: 5 })
      g.line([[2, 0], [13, 0]], C.goldLight, 5)
    }, { rot: at * PI })
  }

  const mouthpiece = 'M-8 14 V0 Q-20 -10 -19 -26 H19 Q20 -10 8 0 V14 Z'
  g.at(x + r + 5, y + 4, () => g.path(mouthpiece, C.goldDark), { rot: 0.22 })
  g.ellipse(376, 140, 19, 58, C.goldDark, { rot: 0.26 })
  g.ellipse(379, 141, 9, 42, HOLLOW, { lw: 0, rot: 0.26 })
}
