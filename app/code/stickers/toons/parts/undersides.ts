// What some animals stand on in place of two legs: flukes, tentacles, a bug's hind end or its many feet. Their
// wearers have the shape NO_LEGS. All are drawn about the middle of the body, with the ground at 0.
import type { Point } from '../../../core/util'
import { darker, INK, lighter, type Pen, type Tracer } from '../../kit'
import { BARE, horn, sized, tapering } from '../pals/kit/shapes'
import { along, crease, outline, streak, symmetric } from '../people/kit/fitting'
import { edged, patterned } from '../people/kit'
import {
  bodyColor, chosen, type ExtraPart, type PartChoice, type ToonMetrics, type ToonPose, type ToonSpec,
} from '../rig'

type Underside = (g: Pen, m: ToonMetrics, spec: ToonSpec, choice: PartChoice, sway: number) => void

/** How far they swing where others step or jump, in radians. */
const SWAY: { [legs in ToonPose['legs']]?: number } = {
  walk1: 0.09, walk2: -0.09, run1: 0.14, run2: -0.14, jump: 0.05,
}

/** How high the hips are above the ground. */
const hipsOf = (m: ToonMetrics) => m.ground - m.hipY

// ---------------------------------------------------------------- in the sea

const FLUKES = new Map<string, Tracer>(Object.entries({
  whale: symmetric([0, -36], [12, -36], [16, -14, 52, -22, 92, -22], [82, 0, 44, 12, 26, 10], [10, 10, 0, 0]),
  /** Longer, sharper and hollow behind. */
  shark: symmetric([0, -36], [12, -36], [22, -16, 56, -24, 96, -42], [88, -12, 48, 8, 28, 10], [10, 10, 0, -2]),
  /** A lobster's. */
  fan: symmetric(
    [0, -36], [16, -36], [30, -30, 50, -28, 52, -14], [56, 0, 42, 4, 32, 0], [28, 12, 14, 12, 10, 4],
    [6, 9, 0, 9],
  ),
}))

const fluke: Underside = (g, _m, spec, choice, sway) => {
  const { color, kind, size } = chosen(choice, { color: bodyColor(spec), kind: 'whale', size: 1 })
  const shape = sized(FLUKES.get(kind) ?? FLUKES.get('whale')!, size)
  g.at(0, -10, () => patterned(g, shape, color, () => {
    g.mirror(0, () => {
      crease(g, [[13 * size, -12 * size], [38 * size, -6 * size, 58 * size, -12 * size]], 0.3)
    })
  }), { rot: sway })
}

/** A seal's hind feet: webs on long toes. */
const flippers: Underside = (g, _m, spec, choice, sway) => {
  const { color } = chosen(choice, { color: darker(bodyColor(spec), 0.14) })
  const web = outline(
    [-14, -20], [10, -24, 34, -20, 52, -10], [50, -4, 44, -3], [44, 4, 36, 5], [32, 12, 22, 9],
    [4, 10, -14, 4],
  )
  g.mirror(0, side => g.at(18, -15, () => patterned(g, web, color, () => {
    crease(g, [[10, -8], [43, -4]], 0.35)
    crease(g, [[10, -4], [35, 4]], 0.35)
  }, { lw: 6 }), { rot: 0.4 * side * sway, s: 1.4 }))
}

const TENTACLES: readonly Point[][] = [
  [[18, -84], [58, -66], [88, -44], [112, -44], [120, -66], [104, -76]],
  [[16, -78], [48, -48], [74, -19], [104, -14], [116, -28], [106, -37]],
  [[10, -74], [24, -44], [30, -20], [48, -11], [62, -20], [54, -30]],
]

/** Six of an octopus's eight; its arms are the others. */
const tentacles: Underside = (g, _m, spec, choice, sway) => {
  const { color } = chosen(choice, { color: bodyColor(spec) })
  const sucker = lighter(color, 0.5)
  for (const [i, spine] of TENTACLES.entries())
    g.mirror(0, side => g.at(0, 0, () => patterned(g, tapering(spine, 36, 12), color, () => {
      for (const t of [1.7, 2.3, 2.9, 3.4]) {
        const [[ax, ay], [bx, by]] = [spine[Math.floor(t)], spine[Math.floor(t) + 1]]
        const u = t % 1
        g.circle(ax + (bx - ax) * u, ay + (by - ay) * u + 6, 3.4, sucker, BARE)
      }
    }, { lw: 6 }), { rot: side * sway * (i === 1 ? -0.4 : 0.4) }))
}

/** A seahorse's, which winds round whatever it can find. */
const curl: Underside = (g, m, spec, choice, sway) => {
  const [x, y] = [40 * sway, -30 * Math.abs(sway)]
  const { color } = chosen(choice, { color: bodyColor(spec) })
  const top = -hipsOf(m)
  const spine: Point[] = [
    [0, top - 24], [-6, 0.66 * top], [2 + x, -22 + y], [32 + x, -17 + y], [52 + x, -30 + y], [46 + x, -50 + y],
    [28 + x, -49 + y], [27 + x, -37 + y],
  ]
  // Cut off at the hips, so that it grows out of the body.
  g.clip(outline([-120, top - 2], [120, top - 2], [120, 20], [-120, 20]), () =>
    patterned(g, tapering(spine, 2 * m.hipW + 6, 11), color, () => {
      for (let y = top + 13; y < top + 60; y += 13) crease(g, [[-34, y], [-4, y + 9, 20, y]], 0.35)
    }, { lw: 7 }))
}

/** A snail's one broad foot. */
const sole: Underside = (g, _m, spec, choice, sway) => {
  const { color } = chosen(choice, { color: darker(bodyColor(spec), 0.08) })
  // It stretches and draws itself together, and so creeps along.
  const [front, back] = [-64 - 70 * sway, 126 - 70 * sway]
  const foot = outline(
    [front + 8, -4], [front - 8, -24, front + 20, -36, -20, -38], [60, -38], [0.8 * back, -30, back, -8],
    [back + 3, -2, back - 8, -2],
  )
  patterned(g, foot, color, () => crease(g, [[front + 14, -12], [20, -8, back - 30, -10]], 0.25))
}

// ---------------------------------------------------------------- bugs and crabs

/** A bee's or a butterfly's banded hind end, or with a `glow` a firefly's. */
const abdomen: Underside = (g, m, spec, choice, sway) => {
  const { color, band, wide, sting, glow } = chosen(choice, {
    color: bodyColor(spec), band: INK, wide: 42, sting: false, glow: '',
  })
  const top = -hipsOf(m) - 22
  const tip = sting ? -14 : -8
  const shape = symmetric(
    [0, top], [1.2 * wide, top, 1.3 * wide, 0.42 * top, 0.55 * wide, 0.2 * top + tip / 2],
    [0.3 * wide, tip, 0, tip],
  )
  g.at(0, 0, () => {
    if (glow)
      for (const r of [1.5, 1.25])
        g.ellipse(0, 0.52 * top, r * wide, -0.3 * r * top, glow, { lw: 0, alpha: 0.35 })
    if (sting) horn(g, [0, tip - 8], [0, -3], 0, 13, INK, { lw: 3 })
    patterned(g, shape, glow || color, () => {
      const gap = -top / 4.4
      for (let y = top + 1.35 * gap; y < tip; y += gap)
        streak(g, [[-1.3 * wide, y - 5], [0, y + 11, 1.3 * wide, y - 5]], band, 0.46 * gap)
      if (glow) g.shine(-0.35 * wide, 0.55 * top, 6, 12, 0.3, 0.9)
    })
  }, { rot: sway })
}

/** Three pairs with high knees: a spider's, or a crab's `short` ones. */
const feet: Underside = (g, m, spec, choice, sway) => {
  const { color, short, pairs } = chosen(choice, { color: bodyColor(spec), short: false, pairs: 3 })
  const hips = hipsOf(m)
  const legs: readonly Point[][] = short
    ? [[[0.5 * m.hipW, -hips - 14], [m.hipW + 42, -hips - 16], [m.hipW + 50, -6]],
      [[0.5 * m.hipW, -hips], [m.hipW + 20, -hips - 8], [m.hipW + 24, -6]],
      [[0.3 * m.hipW, -hips], [0.66 * m.hipW, -hips + 4], [0.6 * m.hipW, -6]]]
    : [[[20, -hips - 18], [104, -hips - 84], [134, -6]],
      [[20, -hips - 8], [76, -hips - 48], [98, -6]],
      [[14, -hips], [44, -hips - 18], [58, -6]]]
  for (const [i, leg] of legs.slice(-pairs).entries())
    g.mirror(0, side => {
      // They step in turn, as many feet must.
      const lift = sway * side * (i % 2 ? -1 : 1) > 0 ? 9 : 0
      const [hip, knee, [x, y]] = leg
      edged(g, along(hip, knee, [x, y - lift]), color, short ? 11 : 10, 6)
    })
}

// ---------------------------------------------------------------- as an extra

const BEHIND = new Map<string, Underside>(Object.entries({ feet, abdomen, flippers, sole }))
const BEFORE = new Map<string, Underside>(Object.entries({ fluke, tentacles, curl }))

const standing = (kinds: Map<string, Underside>) =>
  (g: Pen, m: ToonMetrics, spec: ToonSpec, pose: ToonPose, choice: PartChoice) => {
    const draw = kinds.get(String(choice.style))
    if (draw) g.at(m.cx, m.ground, () => draw(g, m, spec, choice, SWAY[pose.legs] ?? 0))
  }

/** Some lie behind the body, and some over its lower end. */
export const underside: ExtraPart = { legs: standing(BEHIND), torso: standing(BEFORE) }
