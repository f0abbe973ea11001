// When the studio rests: what is made ahead then takes no moment from a stroke or a playing movie.
import { nextTurn, sleep } from '../../core/time'
import { state } from '../../model/state'

/** The studio rests once the child has done nothing for this long, in ms. */
const PAUSE = 600

let touched = 0
for (const event of ['pointerdown', 'pointermove', 'keydown', 'wheel'])
  addEventListener(event, () => (touched = performance.now()), { capture: true, passive: true })

const rests = () =>
  performance.now() - touched > PAUSE && !state.playing && !state.recording && !state.busy && !document.hidden

/** Completes on the next turn at which the studio rests. */
export async function whileResting() {
  await nextTurn()
  while (!rests()) await sleep(PAUSE / 5)
}
