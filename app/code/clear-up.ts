// Has the browser clear up while the child rests. It doesn't know how large sounds and pictures are, and by itself would
// keep hundreds of megabytes of them that nobody can reach any more, such as those of a film that is over.
import { state } from './core/state'
import { debounce } from './core/time'
import { theatreShowing } from './screens/theatre'
import { titleShowing } from './screens/title'

/**
 * So long after the last press or movement nobody notices that the page stands still for a moment, in ms. Much earlier,
 * some of a film that was just left would still be in use.
 */
const REST = 8000

const clearUp = debounce(() => {
  if (!state.playing && !theatreShowing() && !titleShowing()) (globalThis as { gc?: () => void }).gc?.()
}, REST)

export function clearUpAtRest() {
  for (const event of ['pointermove', 'pointerdown', 'keydown']) addEventListener(event, clearUp, true)
}
