// A pretend pointer for the panels: presses, moves and lets go of an element, at places in the window.

// Events made by a script have no pointer that could be captured.
Element.prototype.setPointerCapture = () => {}

export function pointer(
  target: Element,
  type: string,
  [x, y]: readonly [x: number, y: number],
  pointerType = 'mouse',
  pointerId = 1,
) {
  const at = { clientX: x, clientY: y, pointerId, pointerType, bubbles: true, cancelable: true }
  target.dispatchEvent(new PointerEvent(`pointer${type}`, { ...at, buttons: type === 'up' ? 0 : 1 }))
}

export function middleOf(element: Element): [x: number, y: number] {
  const { left, top, width, height } = element.getBoundingClientRect()
  return [left + width / 2, top + height / 2]
}

/** Presses the element and lets go `by` pixels to the right, or has the press cancelled there. */
export function drag(target: Element, by: number, end: 'up' | 'cancel' = 'up') {
  const [x, y] = middleOf(target)
  pointer(target, 'down', [x, y])
  if (by) pointer(target, 'move', [x + by, y])
  pointer(target, end, [x + by, y])
  target.dispatchEvent(new PointerEvent('lostpointercapture', { pointerId: 1, bubbles: true }))
}
