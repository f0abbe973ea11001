// A child rests one hand on the screen and presses with the other. The browser takes two touches for a gesture
// and makes no click of either, so those clicks are made here.

/** A touch that stays longer than this, in ms, is the hand that rests. */
const TAP = 1000
/** One that travels farther than this, in px, drags something or slides off. */
const SLIP = 24

/** The fingers on the screen, and whether each has had company. */
const touches = new Map<number, { down: PointerEvent; target: EventTarget | null; crowded: boolean }>()

function touch(down: PointerEvent) {
  if (down.pointerType !== 'touch') return
  if (down.isPrimary) touches.clear() // there is no other, whatever lift the window has missed
  touches.set(down.pointerId, { down, target: down.target, crowded: false })
  if (touches.size > 1) for (const one of touches.values()) one.crowded = true
}

function lift(up: PointerEvent) {
  const finger = touches.get(up.pointerId)
  touches.delete(up.pointerId)
  if (!finger?.crowded || up.type !== 'pointerup') return
  const { down, target } = finger
  const { clientX, clientY, pointerId, pointerType } = up
  const slipped = Math.hypot(clientX - down.clientX, clientY - down.clientY) > SLIP
  if (slipped || up.timeStamp - down.timeStamp > TAP) return
  // After the lift has been heard, as the browser's own click is.
  setTimeout(() => {
    if (!(target instanceof Element) || !target.isConnected || target.closest('[inert], :disabled')) return
    if (target instanceof HTMLInputElement) target.focus()
    const click = { clientX, clientY, pointerId, pointerType, bubbles: true, cancelable: true, detail: 1 }
    target.dispatchEvent(new PointerEvent('click', click))
  })
}

addEventListener('pointerdown', touch, true)
addEventListener('pointerup', lift, true)
addEventListener('pointercancel', lift, true)
