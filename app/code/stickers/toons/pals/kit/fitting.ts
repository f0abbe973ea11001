// How drawings are fitted to an animal. What belongs to the head is drawn about the head's middle, with
// `onFace` or as below; what belongs to the body is drawn about the middle of the shoulders.
import type { Pen } from '../../../kit'
import { centred, type onFace } from '../../people/kit/fitting'
import {
  elbowAt, handAt, type PartChoice, type ToonHead, type ToonMetrics, type ToonPose, type ToonSpec, withHead,
} from '../../rig'

type Drawing<On> = (g: Pen, on: On, spec: ToonSpec, choice: PartChoice) => void

/** A moment of an extra that is drawn before or after the head, but grows out of it and tips with it. */
export const tipped = (draw: Parameters<typeof onFace>[0]) =>
  (g: Pen, m: ToonMetrics, spec: ToonSpec, pose: ToonPose, choice: PartChoice) =>
    withHead(g, m, pose, head => centred(draw)(g, head, spec, choice, pose))

/** The same for the `neck` moment, which the rig tips by itself: behind the head, but over the shoulders. */
export const roundNeck = (draw: Drawing<ToonHead>) =>
  (g: Pen, m: ToonMetrics, spec: ToonSpec, _pose: ToonPose, choice: PartChoice) =>
    centred(draw)(g, m.head, spec, choice)

/** A decoration, or a mark on the body: the shoulders are at 0 and the hips at `torsoH`. */
export const onChest = (draw: Drawing<ToonMetrics>): Drawing<ToonMetrics> => (g, m, spec, choice) =>
  g.at(m.cx, m.shoulderY, () => draw(g, m, spec, choice))

/** The same for a moment of an extra. */
export const onBody = (draw: Drawing<ToonMetrics>) =>
  (g: Pen, m: ToonMetrics, spec: ToonSpec, _pose: ToonPose, choice: PartChoice) =>
    onChest(draw)(g, m, spec, choice)

/** Whether an arm is stretched up past the head, over what hangs from it or lies round the shoulders. */
export const isArmRaised = (m: ToonMetrics, { arms }: ToonPose) =>
  arms.some((arm, i) => {
    const side = i ? 1 : -1
    return !elbowAt(m, side, arm) && handAt(m, side, arm)[1] < m.shoulderY - 20
  })

/** How far below the shoulders things worn round the neck begin to show. */
export const underChin = (m: ToonMetrics) => Math.max(0, m.neck)
