// The see-through hand that acts out what the child is to do, and the trail it leaves when it drags.
import { el } from '../../core/elements'
import { icon } from '../../widgets/icons'
import { distance, type Spot } from './boxes'
import type { HandDemo } from './demos'

const RUN: KeyframeAnimationOptions = { duration: 2600, easing: 'ease-in-out' }

/** The part of a run in which the hand is pressed down, and its size then. */
const DOWN = 0.22
const UP = 0.8
const PRESSED = 0.88

/** A way no longer than this, in px, is a press in place. */
const IN_PLACE = 4

const pose = (offset: number, { x, y }: Spot, scale: number, lift = 0): Keyframe => ({
  offset,
  opacity: lift ? 0 : 1,
  transform: `translate(${x}px, ${y - lift}px) scale(${scale})`,
})

export function buildGhostHand() {
  const hand = el('div.lesson-ghost', { hidden: true, html: icon('hand') })
  const trail = el('div.lesson-trail', { hidden: true })
  let runs: Animation[] = []

  function rest() {
    for (const run of runs) run.cancel()
    runs = []
    hand.hidden = trail.hidden = true
  }

  function drawTrail(points: HandDemo) {
    const line = points.map(({ x, y }) => `${x},${y}`).join(' ')
    trail.innerHTML = `<svg aria-hidden="true"><polyline points="${line}" pathLength="1"/></svg>`
    trail.hidden = false
    return trail.querySelector('polyline')!.animate(
      [
        { offset: 0, strokeDashoffset: 1, opacity: 0 },
        { offset: DOWN, strokeDashoffset: 1, opacity: 0 },
        { offset: DOWN, strokeDashoffset: 1, opacity: 0.85 },
        { offset: UP, strokeDashoffset: 0, opacity: 0.85 },
        { offset: 0.9, strokeDashoffset: 0, opacity: 0.85 },
        { offset: 1, strokeDashoffset: 0, opacity: 0 },
      ],
      RUN,
    )
  }

  function actOut(points: HandDemo | null) {
    rest()
    if (!points?.length) return
    const [first, last] = [points[0], points.at(-1)!]
    let length = 0
    const reached = points.slice(1).map((point, i) => (length += distance(points[i], point)))
    const drags = length > IN_PLACE
    const pressedDown = drags
      ? reached.map((far, i) => pose(DOWN + (UP - DOWN) * (far / length), points[i + 1], PRESSED))
      : [pose(0.4, first, 1.1), pose(0.55, first, PRESSED), pose(UP, first, PRESSED)]

    hand.hidden = false
    const run = hand.animate(
      [
        pose(0, first, 1.15, 40),
        pose(0.14, first, 1.15),
        pose(DOWN, first, PRESSED),
        ...pressedDown,
        pose(0.88, last, 1.1),
        pose(1, last, 1.1, 30),
      ],
      RUN,
    )
    run.onfinish = rest
    runs = drags ? [run, drawTrail(points)] : [run]
  }

  return { elements: [trail, hand], actOut, rest }
}
