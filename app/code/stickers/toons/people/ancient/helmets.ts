// The helmets of Romans, Celts, Greeks and gladiators, drawn about the head's middle. All end at `hemY` over
// the eyes and keep their cheek guards outside them, so that a soldier can still look sad or cross.
import { lerp, type Point } from '../../../../core/util'
import { darker, INK, lighter, type Pen } from '../../../kit'
import { choicesOf, type ToonHead, type ToonSpec } from '../../rig'
import { roundCrown } from '../everyday/heads/caps'
import { crease, hemY, outline, shaded, streak, symmetric, unlessOff } from '../everyday/heads/fitting'
import { C, choices, edged, GOLD, patterned, rad, RED } from '../kit'
import { BRONZE, STEEL } from './materials'

// ---------------------------------------------------------------- pieces

const bowlTop = ({ ry }: ToonHead) => -ry - 14

function bowl(g: Pen, head: ToonHead, color: string) {
  shaded(g, roundCrown(head.rx + 5, hemY(head) - 4, bowlTop(head)), color)
  g.shine(-0.46 * head.rx, -head.ry + 1, 11, 4, -0.55, 0.55)
}

/**
 * They hang over the ears, `reach` of the way to the chin, and curve `wide` inwards towards the mouth. They
 * are darker than the bowl, so that bronze stands out from a tanned face.
 */
function cheekGuards(g: Pen, head: ToonHead, color: string, reach: number, wide: number) {
  const { rx, ry } = head
  const [top, foot] = [hemY(head) - 6, reach * ry]
  const [inner, outer, tip] = [rx - 11, rx + 10, rx - wide]
  const guard = outline(
    [inner - 2, top], [outer - 4, top], [outer + 3, 0, outer, 0.36 * ry],
    [outer - 10, foot - 6, tip + 2, foot + 5], [tip - 4, foot - 8, tip + 1, 0.46 * ry],
    [inner + 4, 0.42 * ry, inner - 2, top],
  )
  g.mirror(0, side => g.path(guard, darker(color, side > 0 ? 0.13 : 0.06), { lw: 5.5 }))
}

/** Under the chin. A cap with neither cheek guards nor a strap looks like the lid of a pot. */
function buckledStrap(g: Pen, { rx, ry }: ToonHead, color: string) {
  edged(g, ctx => ctx.ellipse(0, 0, rx - 3, ry - 1, 0, rad(-32), rad(212)), color, 7, 3)
  g.at(0.66 * rx, 0.71 * ry, () => g.rect(-6, -5.5, 12, 11, 3, GOLD, { lw: 3 }), { rot: -0.72 })
}

/** Horsehair that runs from front to back: from the front it is a brush. */
function crestBrush(g: Pen, { ry }: ToonHead, color: string, tall: number) {
  const [foot, top] = [-ry - 6, -ry - tall - 12]
  const brush = symmetric(
    [0, top], [7, top - 2, 10, top + 5], [18, top - 1, 22, top + 10], [31, top + 9, 28, top + 21],
    [16, top + 0.6 * tall, 12, foot], [0, foot],
  )
  shaded(g, brush, color, () => {
    for (const u of [-1, 0, 1]) crease(g, [[4 * u, foot], [6 * u, top + 26, 11 * u, top + 9]], 0.3, 2.5)
  }, { lw: 6 })
}

/** A centurion's, from ear to ear. */
function crestAcross(g: Pen, { rx, ry }: ToonHead, color: string) {
  const tufts = 10
  const at = (i: number, grow = 0): Point => {
    const angle = rad(lerp(196, 344, i / tufts))
    return [(rx + 22 + grow) * Math.cos(angle), -ry + 22 + (66 + grow) * Math.sin(angle)]
  }
  const root: Point = [0, -ry + 20]
  const edge = Array.from({ length: tufts }, (_, i) => [...at(i + 0.5, 7), ...at(i + 1)])
  patterned(g, outline(root, at(0), ...edge), color, () => {
    for (let i = 1; i < tufts; i++) crease(g, [root, at(i)], 0.3, 2.5)
  }, { lw: 6 })
}

/** The metal cap of Romans and Celts: a knob stands where it has no crest. */
function metalCap(g: Pen, head: ToonHead, color: string, trim: string, { knob = true, cheeks = false } = {}) {
  const { rx } = head
  if (knob) g.circle(0, bowlTop(head) - 7, 7.5, trim, { lw: 5 })
  bowl(g, head, color)

  if (cheeks) {
    cheekGuards(g, head, color, 0.8, 24)
    g.mirror(0, () => g.circle(rx, 2, 3.6, trim, { lw: 2.5 })) // rivets
  }

  g.rect(-rx - 10, hemY(head) - 14, 2 * rx + 20, 14, 7, trim, { lw: 5.5 })
}

// ---------------------------------------------------------------- helmets

export function romanHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim, plume, cheeks } = choices(spec, { color: STEEL, trim: GOLD, plume: RED, cheeks: true })
  const { crest } = choicesOf(spec.hat)
  if (crest === 'across') crestAcross(g, head, plume)
  else if (crest) crestBrush(g, head, plume, 44)
  if (!cheeks) buckledStrap(g, head, trim)
  metalCap(g, head, color, trim, { knob: !crest, cheeks })
}

export function celtHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim } = choices(spec, { color: BRONZE, trim: '#c9722e' })
  const y = hemY(head)
  metalCap(g, head, color, trim)

  streak(g, [[0, bowlTop(head) + 6], [0, y - 19]], darker(color, 0.3), 6) // ridge
  for (const u of [-0.66, -0.33, 0, 0.33, 0.66]) g.circle(u * head.rx, y - 7, 3.4, GOLD, { lw: 1.5 })
}

/** It reads nothing of a character but its hat, so that other helmets can be built on it. */
export function greekHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: BRONZE })
  const crest = unlessOff(spec, 'crest', RED)
  const { rx } = head
  const y = hemY(head)

  if (crest) crestBrush(g, head, crest, 52)
  bowl(g, head, color)
  cheekGuards(g, head, color, 0.92, 29)

  const browAndNoseGuard = symmetric(
    [0, y - 19], [0.4 * rx, y - 11, rx + 4, y - 12], [rx + 11, y - 6, rx + 7, y + 3],
    [0.7 * rx, y - 1, 16, y - 1], [4, y - 1, 4.5, y + 12], [6, y + 27], [0, y + 33],
  )
  g.path(browAndNoseGuard, lighter(color, 0.16), { lw: 4.5 })
}

export function gladiatorHelmet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, trim } = choices(spec, { color: C.grey, trim: BRONZE })
  const { rx, ry } = head
  const y = hemY(head)

  const fin = symmetric([0, -ry - 56], [16, -ry - 56, 27, -ry - 44], [15, -ry - 28, 15, -ry], [0, -ry])
  shaded(g, fin, trim, () => {
    for (const u of [-1, 0, 1]) crease(g, [[5 * u, -ry], [6 * u, -ry - 30, 13 * u, -ry - 45]], 0.3, 2.5)
  }, { lw: 6 })

  bowl(g, head, color)
  cheekGuards(g, head, color, 0.96, 30)
  const airHoles: Point[] = [[rx - 1, 0.26 * ry], [rx - 7, 0.5 * ry], [rx - 17, 0.72 * ry]]
  g.mirror(0, () => {
    for (const hole of airHoles) g.circle(...hole, 2.6, INK, { lw: 0, alpha: 0.55 })
  })

  const brim = symmetric(
    [0, y - 20], [0.7 * rx, y - 20, rx + 10, y - 10, rx + 27, y + 9], [rx + 24, y + 16, rx + 12, y + 12],
    [0.7 * rx, y - 3, 0, y - 4],
  )
  g.path(brim, trim, { lw: 6 })
  g.shine(-0.5 * rx, y - 10, 12, 2, -0.16, 0.5)
}
