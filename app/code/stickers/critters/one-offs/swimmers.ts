// The gentle swimmers of warm seas: the seahorse, the sea turtle and the ray.
import type { Point } from '../../../core/points'
import { darker, INK, lighter, type Pen } from '../../kit'
import {
  type BodyMoves, blob, type CritterPose, capsule, drawFace, drawZzz, FLAT, gapes, inside, MOUTH, oval, paintMerged,
  poly, sideMouth, stoop, taper,
} from '../kit'
import { allAlong, CX, cheek, piece, profileEye, SIDES, type Spot, spots } from './parts'
import type { OddSettings } from './settings'

const RIDGE = 'rgba(27,16,53,0.2)'

/** From the neck, at 0, over the round belly to the tip of the tail. */
function seahorseGirth(t: number) {
  if (t < 0.22) return 19 + 19 * Math.sin((t / 0.22) * (Math.PI / 2))
  return t < 0.5 ? 26 + 12 * Math.cos(((t - 0.22) / 0.28) * Math.PI) : 14 - 15 * (t - 0.5)
}

export function seahorse(g: Pen, spec: OddSettings<'seahorse'>, pose: CritterPose, m: BodyMoves) {
  const { fur = '#ffb020' } = spec
  g.ctx.translate(CX, 96 - m.hop)
  const [hx, hy] = [-4, 26 + 16 * stoop(pose)]
  const pale = lighter(fur, 0.4)
  const flutter = 6 * m.step

  const fin = blob([[30, 112], [78, 96 + flutter], [90, 126], [82, 158 - flutter], [30, 160]], pale, 0.7)
  piece(g, fin, () => {
    for (const y of [108 + flutter, 128, 148 - flutter]) g.line([[20, 138], [90, y]], RIDGE, 3)
  })

  const crown = [-0.5, 0.1, 0.7].map(lean =>
    oval(hx + 40 * Math.sin(lean), hy - 38 * Math.cos(lean), 8, 13, darker(fur, 0.14), lean),
  )
  paintMerged(g, crown, { lw: 5 })

  const curl = [[38, 292], [72, 278], [76, 244], [52, 234], [42, 252]].map(([x, y]): Point => [x + flutter, y])
  const body = taper([[6, 50], [14, 96], [2, 148], [4, 204], [8, 260], ...curl], seahorseGirth, fur)
  const head = [oval(hx, hy, 36, 33, fur), capsule([hx - 20, hy + 10], 16, [hx - 82, hy + 22], 10, fur)]
  paintMerged(g, [body, ...head])
  inside(g, [body], () => {
    g.ellipse(-30, 146, 28, 66, pale, { ...FLAT, rot: 0.06 }) // belly
    allAlong(g, body.points, 18, t => g.line([[0, -seahorseGirth(t) - 3], [0, seahorseGirth(t) + 3]], RIDGE, 3))
  })

  profileEye(g, [hx - 8, hy - 6], 1.2, pose, fur)
  cheek(g, hx + 8, hy + 16, 1, pose, fur)
  if (gapes(pose)) g.ellipse(hx - 90, hy + 23, 8, pose.mouth === 'talk' ? 14 : 9, MOUTH, { lw: 3.5 })
  else {
    const [from, bend, to] = pose.mouth === 'frown' ? [24, 19, 22] : [21, 22, 16]
    g.line([[hx - 68, hy + from], [hx - 54, hy + bend], [hx - 42, hy + to]], INK, 3.6, { smooth: true })
  }
  if (m.asleep) drawZzz(g, hx + 68, hy - 44)
}

const TURTLE_FLIPPER: readonly Point[] = [[-12, -8], [22, -6], [56, 44], [62, 88], [34, 70], [-8, 30]]

export function turtle(g: Pen, spec: OddSettings<'turtle'>, pose: CritterPose, m: BodyMoves) {
  const { fur = '#6fbf5a', shell = '#3f8a5a' } = spec
  g.ctx.translate(CX, 236 - m.hop)
  const [hx, hy] = [-124, 22 * stoop(pose) - 8]
  const dark = darker(fur, 0.14)
  const swing = 0.34 * m.step

  g.at(-66, 16, () => piece(g, blob(TURTLE_FLIPPER, dark, 0.8)), { rot: 0.6 - swing })
  piece(g, blob([[80, 10], [128, 30 + 6 * m.step], [132, 50], [92, 32]], dark, 0.7)) // back flipper
  piece(g, poly([[92, 4], [124, 12], [94, 22]], fur)) // tail
  paintMerged(g, [capsule([-70, 6], 22, [hx, hy], 22, fur), oval(hx - 4, hy, 37, 31, fur)])

  piece(g, oval(4, 20, 96, 22, '#f6e9a8')) // underside
  const dome: Point[] = [[-92, 14], [-74, -32], [-22, -62], [40, -56], [86, -22], [100, 14], [0, 26]]
  piece(g, blob(dome, shell, 0.8), () => {
    for (const [x, y, rx, ry] of [[-44, -14, 24, 20], [6, -24, 28, 22], [56, -8, 22, 18]])
      g.ellipse(x, y, rx, ry, lighter(shell, 0.1), { lw: 3.5, ink: 'rgba(27,16,53,0.4)' })
  })

  g.at(-54, 24, () => piece(g, blob(TURTLE_FLIPPER, fur, 0.8)), { rot: -0.2 + swing })

  profileEye(g, [hx - 4, hy - 6], 1.1, pose, fur)
  cheek(g, hx + 8, hy + 12, 1, pose, fur)
  sideMouth(g, hx - 34, hy + 12, 0.8, pose.mouth)
  if (m.asleep) drawZzz(g, hx + 20, hy - 70)
}

const RAY_SPOTS: readonly Spot[] = [
  [4, -76, 7], [4, 76, 7], [30, -48, 6], [30, 48, 6], [48, 0, 6], [-30, -54, 5], [-30, 54, 5],
]

/** Seen from above. */
export function ray(g: Pen, { fur = '#5a7ab8' }: OddSettings<'ray'>, pose: CritterPose, m: BodyMoves) {
  g.ctx.translate(CX, 232 - 0.5 * m.hop)
  const flap = 26 * m.step

  piece(g, taper([[60, 0], [130, 6 + 6 * m.step], [214, -6 - 10 * m.step]], [8, 1.5], darker(fur, 0.1))) // whip
  const headFin = (side: number) =>
    taper([[-96, 20 * side], [-124, 28 * side], [-142, 20 * side]], [10, 6], fur)
  paintMerged(g, SIDES.map(headFin))

  const wings: Point[] = [
    [-116, 0], [-96, -32], [-46, -62], [10, flap - 124], [48, -46], [74, 0],
    [48, 46], [10, 124 - flap], [-46, 62], [-96, 32],
  ]
  const spread = 1 - Math.abs(flap) / 200
  piece(g, blob(wings, fur, 0.9), () =>
    spots(g, lighter(fur, 0.26), RAY_SPOTS.map(([x, y, r]) => [x, y * spread, r])),
  )

  drawFace(g, -18, -12, 31, 1.8, pose, { drop: 18, blush: false })
  if (m.asleep) drawZzz(g, -90, -96)
}
