// What a child sees as one page. Every frame has two sheets, its own drawing in front of a background, and this is
// the one place that tells which of them a tool looks at and which it changes:
//
//                          pens, stamps, letters…   the paint bucket     zaps, wipes and
//                          paint on                 looks at             the eraser take
//   a picture              the drawing              both                 both: the page is one
//   a movie, "Frame"       the drawing              both                 the drawing
//   a movie, "Background"  the background           the background       the background
//
// The eraser spares the background behind a drawing that it meets. Scissors take what these take, but cut a photo or a
// colouring page with all that is painted on it, in a movie, too. A movie whose tools are tucked away stays a movie, at
// "Frame": its background stands behind other frames, which nobody sees there.
import { state } from '../core/state'
import { curFrame, type Sheet } from './stage'

/** The sheets that are zapped, wiped, rubbed and cut as one, from below. */
export function pageSheets(): readonly Sheet[] {
  const { mode, frames } = state.movie!
  return mode === 'picture' && frames.length === 1 ? ['bg', 'cel'] : [state.layer]
}

/** The sheets that stop the paint of whoever paints now: nobody fills round what stands in front of the background. */
export const sheetsInView = (): readonly Sheet[] => (state.layer === 'bg' ? ['bg'] : ['bg', 'cel'])

/** Whether other frames show the background on the stage, too. */
export function isBackgroundShared(): boolean {
  const here = curFrame()
  return state.movie!.frames.some(frame => frame !== here && frame.bgId === here.bgId)
}
