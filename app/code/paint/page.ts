// What a child sees as one page. Every frame has two sheets, its own drawing before a background, and this is the one
// place that tells which of them a tool looks at and which it changes:
//
//                          pens, stamps, letters…   the paint bucket     zaps, wipes, eraser
//                          paint on                 looks at             and scissors take
//   a picture              the drawing              both                 both: the page is one
//   a movie, "Frame"       the drawing              both                 the drawing
//   a movie, "Background"  the background           the background       the background
//
// Photos and colouring pages are pictures, too. There the eraser and the scissors spare the scenery behind a drawing
// that they meet. A movie whose tools are tucked away stays a movie, at "Frame": its background stands behind other
// frames, which nobody sees there.
import { state } from '../core/state'
import type { Sheet } from './stage'

/** The sheets that are zapped, wiped, rubbed and cut as one, from below. */
export function pageSheets(): readonly Sheet[] {
  const { mode, frames } = state.movie!
  return mode === 'picture' && frames.length === 1 ? ['bg', 'cel'] : [state.layer]
}

/** The sheets that stop the paint of whoever paints now: nobody fills round what stands before the background. */
export const sheetsInView = (): readonly Sheet[] => (state.layer === 'bg' ? ['bg'] : ['bg', 'cel'])
