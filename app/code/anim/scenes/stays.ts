// How long pictures stay while no child has said so. A scene of one picture would be over before it is seen, so it
// stands for a while; its second picture makes it a flipbook.
import type { Frame } from '../../model/movie'

/** How long a scene of one picture stands, in ticks: three seconds at the usual speed. */
const STANDS = 24

/** The pictures that are scenes by themselves, between others. */
export function loners(frames: readonly Frame[]): ReadonlySet<Frame> {
  const isAlone = ({ bgId }: Frame, i: number) => frames[i - 1]?.bgId !== bgId && frames[i + 1]?.bgId !== bgId
  return new Set(frames.length > 1 ? frames.filter(isAlone) : [])
}

/** Says how long these frames stay. Those stand that are alone now and were not before. */
export function giveStays(frames: readonly Frame[], wereAlone: ReadonlySet<Frame>) {
  const alone = loners(frames)
  for (const frame of frames) {
    if (!alone.has(frame)) {
      if (frame.heldBy === 'scene') Object.assign(frame, { hold: 1, heldBy: undefined })
    } else if (!wereAlone.has(frame) && frame.hold === 1 && !frame.heldBy) {
      Object.assign(frame, { hold: STANDS, heldBy: 'scene' })
    }
  }
}
