// Bugs with clear wings: bees, flies and fireflies from the side, and dragonflies from above.
import { darker, type Pen } from '../../kit'
import {
  type BodyMoves, bands, type CritterPose, drawZzz, FLAT, gapes, inside, oval, paintMerged, poly, stoop, taper,
} from '../kit'
import { clearWing, DARK, eyesAhead, feelers, HEADING, leg, SIDES, sideFace, vein } from './parts'
import type { BugSettings } from './settings'

export function flyer(g: Pen, spec: BugSettings<'flyer'>, pose: CritterPose, { step, hop, asleep }: BodyMoves) {
  const { fur = '#ffd23f', fuzz = fur, head = fur, shell, eye, knob = true } = spec
  const fold = asleep ? 0.9 : step < 0 ? 0.5 : -0.2
  const nod = 18 * stoop(pose)
  const atShoulder = (rot: number, draw: () => void) => g.at(-24, -30, draw, { rot })

  g.at(0, -hop, () => {
    atShoulder(-1.6 + 0.8 * fold, () => clearWing(g, 44, 54, 24, 0.8))
    for (const [x, splay] of [[-54, -6], [-34, 2], [-12, 10]])
      leg(g, [[x, 22], [x + splay + 2, 48], [x + splay - 10, 62]], DARK, 5)
    flyerRear(g, fur, spec)
    paintMerged(g, [oval(-34, -4, 36, 34, fuzz)])
    paintMerged(g, [oval(-86, 4 + nod, 31, 30, head)])
    feelers(g, [-90, nod - 26], 42, DARK, knob ? DARK : undefined)

    if (shell) atShoulder(-0.5 + 0.3 * fold, () => g.ellipse(52, 0, 60, 22, shell))
    atShoulder(-0.9 + 0.9 * fold, () => {
      clearWing(g, 48, 58, 26, 0.88)
      vein(g, [10, 0], [84, 0])
    })

    // A fly's coloured eye is half of its head.
    if (eye) g.ellipse(-94, nod - 7, 22, 22, eye, { lw: 4 })
    const chin = eye && !gapes(pose) ? 21 : 15 // clear of that eye
    g.at(-86, 4 + nod, () =>
      sideFace(g, pose, head, { eye: [-6, -6, 1.05], cheek: [10, 12, 0.9], mouth: [-22, chin, 0.7], white: eye }),
    )
    if (asleep) drawZzz(g, -76, -86)
  })
}

function flyerRear(g: Pen, fur: string, spec: BugSettings<'flyer'>) {
  const { stripes, stripeAt = [23, 51, 79], rump, glow, sting } = spec
  if (glow) for (const [r, alpha] of [[58, 0.45], [40, 0.5]]) g.circle(86, 12, r, '#fff3a0', { lw: 0, alpha })
  if (sting) paintMerged(g, [poly([[92, 2], [118, 14], [90, 20]], DARK)], { lw: 4.5 })

  const rear = [oval(40, 6, 62, 46, glow ? '#ffe14d' : fur, 0.12)]
  paintMerged(g, rear)
  inside(g, rear, () => {
    if (stripes) for (const x of stripeAt) g.line([[x + 6, -60], [x - 8, 70]], stripes, 17)
    if (rump) g.circle(106, 10, 34, rump, FLAT)
    if (glow) g.rect(-40, -60, 66, 130, 0, fur, FLAT)
  })
}

export function dragonfly(g: Pen, spec: BugSettings<'dragonfly'>, pose: CritterPose, move: BodyMoves) {
  const { step, hop, asleep } = move
  const { fur = '#2fa8d6', chest = darker(fur, 0.08), eye = '#9be22d', dot = darker(fur, 0.1) } = spec
  // How far each pair leans towards the tail from straight out.
  const [fore, hind] = asleep ? [-0.36, 0.5] : [-0.2 - 0.16 * step, 0.26 + 0.16 * step]
  const wing = (len: number) => {
    clearWing(g, len / 2, len / 2, 19, 0.86)
    vein(g, [8, 0], [len - 12, 0])
    g.circle(len - 22, -5, 5, dot, { lw: 0, alpha: 0.7 })
  }

  g.at(-20, -30 - hop, () => {
    for (const side of SIDES) {
      g.at(-14, 0, () => wing(126), { rot: (hind - Math.PI / 2) * side, sy: side })
      g.at(-32, 0, () => wing(140), { rot: (fore - Math.PI / 2) * side, sy: side })
    }

    const tail = [taper([[-4, 0], [90, 2 + 3 * step], [196, -2 - 4 * step]], [12, 6], fur)]
    paintMerged(g, tail)
    inside(g, tail, () => bands(g, [[19, 0], [200, 0]], 40, darker(fur, 0.2), [5, 19]))
    paintMerged(g, [oval(-26, 0, 34, 24, chest)])

    paintMerged(g, [oval(-70, 0, 22, 26, fur)])
    eyesAhead(g, -80, { gap: 21, r: 20, color: eye, lid: fur }, pose)
  }, { rot: HEADING })
  if (asleep) drawZzz(g, -34, -168)
}
