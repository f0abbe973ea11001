// The tails of birds. Each is drawn from its root at (0, 0) backwards, to the right; the plan places and
// turns it.
import { type Point, scaled } from '../../../core/points'
import { darker, INK, lighter, type Pen } from '../../kit'
import {
  blob, FLAT, inside, mid, oval, paintMerged, poly, rad, scatter, taper, type TaperRadius, turn,
} from '../kit'
import { featherLine } from './feathers'
import type { BirdTail } from './settings'

interface TailShape {
  /** `len` is scaled already, and `color` the tail's own or the one that goes with the body. */
  draw: (g: Pen, len: number, color: string, tail: BirdTail) => void
  /** How far it hangs below its own line, as a share of its length: the plan keeps that off the ground. */
  hang: number
}

export const TAILS: Record<BirdTail['type'], TailShape> = {
  fan: { draw: fan, hang: 0.3 },
  long: { draw: long, hang: 0.14 },
  fork: { draw: fork, hang: 0.14 },
  plume: { draw: plume, hang: 0.1 },
  train: { draw: train, hang: 0.28 },
  wheel: { draw: wheel, hang: 0.14 },
  tuft: { draw: tuft, hang: 0.5 },
  stub: { draw: stub, hang: 0.14 },
  flame: { draw: flame, hang: 0.42 },
}

function fan(g: Pen, len: number, color: string, { tip }: BirdTail) {
  const end = scaled(len, [[0.7, -0.34], [1, -0.06], [0.9, 0.24]])
  const feathers = [blob([[-10, -11], ...end, [-6, 13]], color, 0.7)]
  paintMerged(g, feathers)
  if (tip) inside(g, feathers, () => g.rect(0.7 * len, -len, len, 2 * len, 0, tip, FLAT))
  const lines: Point[][] = [
    [[0.2 * len, 0], [0.84 * len, -0.14 * len]], [[0.2 * len, 5], [0.82 * len, 0.06 * len]],
  ]
  for (const line of lines) featherLine(g, line, color, 3, !!tip && { color: tip, edge: 0.7 * len })
}

function long(g: Pen, len: number, color: string, { wide, bars }: BirdTail) {
  const w = wide || 9
  const edge: Point[] = [
    [-10, -w], [0.6 * len, -w - 1], [len, -0.4 * w], [1.02 * len, 0.5 * w], [0.6 * len, w], [-10, w + 2],
  ]
  const feathers = [blob(edge, color, 0.7)]
  paintMerged(g, feathers)
  if (bars)
    inside(g, feathers, () => {
      for (let x = 0.2 * len; x < len; x += 16) g.rect(x, -30, 6, 60, 0, bars, FLAT)
    })
  featherLine(g, [[0.1 * len, 0], [0.9 * len, 0]], color, 3)
}

function fork(g: Pen, len: number, color: string) {
  paintMerged(g, [poly([[-8, -9], ...scaled(len, [[1, -0.3], [0.5, 0], [1, 0.3]]), [-8, 9]], color)])
}

function stub(g: Pen, len: number, color: string) {
  paintMerged(g, [blob([[-8, -9], [len, -4], [0.9 * len, 8], [-6, 10]], color, 0.7)])
}

/** An ostrich's bunch of fluff. */
function tuft(g: Pen, len: number, color: string) {
  const puff = (x: number, y: number, rx: number, ry: number) =>
    oval(x * len, y * len, rx * len, ry * len, color)
  paintMerged(g, [puff(0.2, -0.1, 0.5, 0.42), puff(0.56, 0.12, 0.44, 0.38), puff(0.5, -0.4, 0.4, 0.34)])
}

/** A peacock's, trailing behind it. */
function train(g: Pen, len: number, color: string, { eye = '#ffd23f', pupil = '#3f6bd8' }: BirdTail) {
  const end = scaled(len, [[0.5, -0.16], [1, 0.02], [0.98, 0.24], [0.5, 0.22]])
  const tips = scaled(len, [[0.78, -0.04], [0.93, 0.05], [0.96, 0.17], [0.81, 0.21], [0.64, 0.19]])
  const feathers = [
    blob([[-12, -14], ...end, [-6, 16]], color, 0.8),
    ...tips.map(tip => oval(...tip, 0.11 * len, 0.075 * len, color, 0.2)),
  ]
  paintMerged(g, feathers)
  for (const tip of tips) featherLine(g, [mid([0, 0], tip, 0.14), tip], color, 3)
  inside(g, feathers, () =>
    scatter(6, [0.2 * len, -0.14 * len, len, 0.22 * len], 30, (x, y) => {
      g.circle(x, y, 9, eye, FLAT)
      g.circle(x + 1, y, 5.5, pupil, FLAT)
    }),
  )
}

/** A turkey's, raised and spread from over its back to behind it. */
function wheel(g: Pen, len: number, color: string, { band = '#f6ecd0' }: BirdTail) {
  const along = (feather: number, share: number) => turn([share * len, 0], rad(-170 + 22 * feather))
  const rim = Array.from({ length: 9 }, (_, i) => along(i, i % 2 ? 1 : 0.93))
  // Each feather ends round: the rim alone would have corners like a rock.
  const tips = rim.map((_, i) => oval(...along(i, 0.88), 0.18 * len, 0.18 * len, color))
  const feathers = [blob([[-10, 14], ...rim], color, 0.5), ...tips]
  paintMerged(g, feathers)
  inside(g, feathers, () => {
    g.circle(0, 0, 0.86 * len, null, { lw: 9, ink: band })
    g.circle(0, 0, 0.62 * len, null, { lw: 4, ink: INK, alpha: 0.3 })
    for (let i = 0.5; i < 8; i++) featherLine(g, [along(i, 0.2), along(i, 1)], color, 3)
  })
}

// ---------------------------------------------------------------- tails of three loose feathers

const ROOTS: readonly Point[] = [[0, 4], [0, 0], [-4, -4]]

function streamers(g: Pen, len: number, curves: Point[][], radius: TaperRadius, colors: readonly string[]) {
  for (const [i, curve] of curves.entries())
    paintMerged(g, [taper([ROOTS[i], ...scaled(len, curve)], radius, colors[i % colors.length])])
}

/** A rooster's sickles. */
function plume(g: Pen, len: number, color: string, { colors }: BirdTail) {
  const sickles: Point[][] = [
    [[0.36, -0.5], [0.82, -0.56], [1.04, -0.06]],
    [[0.2, -0.7], [0.64, -0.9], [0.98, -0.5]],
    [[0.04, -0.8], [0.4, -1.14], [0.8, -0.92]],
  ]
  streamers(g, len, sickles, [9, 4], colors ?? [color, darker(color, 0.12), lighter(color, 0.1)])
}

/** A phoenix's, in the colours of fire whatever the bird's. */
function flame(g: Pen, len: number, _color: string, { colors = ['#ff4757', '#ff8a3d', '#ffd23f'] }: BirdTail) {
  const tongues: Point[][] = [
    [[0.4, 0.2], [0.8, 0.1], [1.1, 0.36]],
    [[0.4, -0.12], [0.84, -0.3], [1.2, -0.14]],
    [[0.3, -0.4], [0.7, -0.7], [1.04, -0.62]],
  ]
  streamers(g, len, tongues, t => 5 + 9 * Math.sin(Math.PI * Math.min(1, 1.1 * t)), colors)
}
