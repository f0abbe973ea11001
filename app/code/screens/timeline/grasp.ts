// Strips whose things can be dragged, under a finger: a swipe scrolls, as everywhere, and whoever wants to move a
// thing holds it for a moment first.

/** How long a finger holds a thing to pick it up, in ms… */
const HOLD = 350
/** …and how far it may slip meanwhile, in px. The browser mostly takes it for a swipe sooner. */
const SLIP = 24

/**
 * Makes a strip ready, and gives what its presses go through: `grasp` runs at once for a mouse, and for a finger once it
 * has held still, or when it lifts after a tap.
 */
export function graspOn(strip: HTMLElement) {
  let holds = false
  const keepStill = (event: TouchEvent) => {
    if (holds) event.preventDefault()
  }
  strip.addEventListener('touchmove', keepStill, { passive: false })

  return (press: PointerEvent, grasp: (held: boolean) => void) => {
    if (press.pointerType !== 'touch') {
      grasp(false)
      return
    }
    const touch = new AbortController()
    const hold = setTimeout(() => {
      holds = true
      grasp(true)
    }, HOLD)
    const end = () => {
      clearTimeout(hold)
      touch.abort()
      holds = false
    }
    const hear = (
      type: 'pointermove' | 'pointerup' | 'pointercancel',
      answer: (event: PointerEvent) => void,
    ) => {
      const mine = (event: PointerEvent) => event.pointerId === press.pointerId && answer(event)
      // Before the strip itself: a tap is a press and a release there.
      addEventListener(type, mine, { capture: true, signal: touch.signal })
    }
    hear('pointermove', ({ clientX, clientY }) => {
      if (!holds && Math.hypot(clientX - press.clientX, clientY - press.clientY) > SLIP) end()
    })
    hear('pointerup', () => {
      const taps = !holds
      end()
      if (taps) grasp(false)
    })
    hear('pointercancel', end)
  }
}
