// How long frames stay while no child has said so. A scene of one picture would be over before it is seen, so it
// stands for a while; its second picture makes it a flipbook.
import { MAX_HOLD } from '../core/config'
import type { Frame } from '../model/movie'

/** How long a scene of one picture stands, in seconds. */
const SCENE_SECONDS = 3

/** How long a frame stays, and who has said so. */
export type Stay = Pick<Frame, 'hold' | 'heldBy'>

export const stayOf = ({ hold, heldBy }: Frame): Stay => ({ hold, heldBy })

/** Whether a child, or a story, has said how long it stays. */
export const isSet = ({ hold, heldBy }: Stay) => (heldBy ? heldBy === 'child' : hold > 1)

const FLIPS: Stay = { hold: 1, heldBy: undefined }
export const stands = (fps: number): Stay => ({
  hold: Math.min(Math.round(SCENE_SECONDS * fps), MAX_HOLD),
  heldBy: 'scene',
})

/** How many pictures each scene has, by its background. */
function countPictures(frames: readonly Pick<Frame, 'bgId'>[]): Map<string, number> {
  const counts = new Map<string, number>()
  for (const { bgId } of frames) counts.set(bgId, (counts.get(bgId) ?? 0) + 1)
  return counts
}

/**
 * How long these frames are to stay, which take the place of those before. Those stand that have become a scene by
 * themselves, and so does the one that was `left` for a new scene.
 */
export function staysIn(
  frames: readonly Frame[],
  before: readonly Pick<Frame, 'bgId'>[],
  fps: number,
  left?: Frame,
): Stay[] {
  const [had, has] = [before, frames].map(countPictures)
  return frames.map(frame => {
    const { hold, heldBy, bgId } = frame
    if (has.get(bgId) !== 1) return heldBy === 'scene' ? FLIPS : stayOf(frame)
    const isNew = frame === left || had.get(bgId) !== 1
    return isNew && frames.length > 1 && hold === 1 && !heldBy ? stands(fps) : stayOf(frame)
  })
}
