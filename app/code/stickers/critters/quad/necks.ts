// Finds places on a neck, for the manes, fleeces and collars that it wears.
import { heading } from '../../../core/points'
import { lerp, type Point } from '../../../core/util'
import { type CritterShape, capsule, mid, plus, span, taper, turn } from '../kit'
import type { Neck, QuadSkeleton } from './skeleton'

export const neckLength = ({ HC, N0 }: Neck) => span(HC, N0)

/** The direction from the head to the body. */
export const neckAngle = ({ HC, N0 }: Neck) => heading(HC, N0)

/** At the share `t` of the way from the head to the body, and on into it. */
export const neckRadius = ({ nh, nb }: Neck, t: number) => lerp(nh, nb, Math.min(1, t))

/** The point at the share `t`, `up` pixels from the middle towards the crest; the throat is negative. */
export const onNeck = (neck: Neck, t: number, up = 0): Point =>
  plus(mid(neck.HC, neck.N0, t), turn([0, -up], neckAngle(neck)))

/** It dips from the chest before it rises to the head. */
export function saggingNeck(sk: QuadSkeleton, sag: number, color: string): CritterShape {
  const hang = (t: number, share: number) => onNeck(sk, t, -share * sag * neckLength(sk))
  return taper([sk.HC, hang(0.3, 0.9), hang(0.62, 1), sk.S], t => neckRadius(sk, t * t), color)
}

/** Fills the corners where the neck leaves the shoulders, so that it slopes into chest and back. */
export function neckSlope(sk: QuadSkeleton, color: string): CritterShape {
  const t = Math.max(0.15, 1 - (1.5 * sk.rs) / neckLength(sk))
  return capsule(sk.S, 0.88 * sk.rs, onNeck(sk, t), neckRadius(sk, t), color)
}
