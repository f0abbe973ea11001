// The slow pulse of everything that moves while the studio waits for the child. Without a graphics card each
// displayed frame costs the processor dearly, so these small motions take few steps, and none behind a dialog.
import { on } from '../core/bus'
import { state } from '../core/state'

/** From one step to the next, in ms: eight pictures a second, as in a new flipbook. */
const STEP = 125

/**
 * Takes a motion's steps, each with the page's clock, until the answer is called. What is drawn steps together,
 * in one displayed frame, and halfway between the steps of the stylesheets: the window is put together anew
 * in one box around all that has changed, and from the logo to the options that would be the whole of it.
 */
export const onPulse = (step: (now: number) => void) => repeat(step, STEP / 2)

function repeat(step: (now: number) => void, offset: number): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined
  const wait = () => {
    clearTimeout(timer)
    if (state.busy) return
    // A timer may be a hair early, and must not take the same step twice.
    const since = (performance.now() + 2 + STEP - offset) % STEP
    timer = setTimeout(pulse, STEP + 2 - since)
  }
  const pulse = () => {
    wait()
    step(performance.now())
  }
  const stopListening = on('state:busy', wait)
  wait()
  return () => {
    clearTimeout(timer)
    stopListening()
  }
}

/** Has the stylesheets' endless animations inside an element go by the pulse. */
export function pulseAnimations(root: Element) {
  let endless: Animation[] = []
  const collect = () => {
    endless = root
      .getAnimations({ subtree: true })
      .filter(({ effect }) => effect?.getTiming().iterations === Number.POSITIVE_INFINITY)
    for (const animation of endless) animation.pause()
  }
  root.addEventListener('animationstart', collect)
  repeat(() => {
    // Setting its time would bring back one that has been taken away. All are asked before the first is moved:
    // each question has the styles worked out.
    endless = endless.filter(({ playState }) => playState === 'paused')
    const times = endless.map(({ currentTime }) => Number(currentTime))
    for (const [i, animation] of endless.entries()) animation.currentTime = times[i] + STEP
  }, 0)
}
