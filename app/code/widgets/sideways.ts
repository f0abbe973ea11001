// Strips that are longer than the screen: the mouse wheel runs them sideways, whichever way it turns.

export function sidewaysWheel(strip: HTMLElement) {
  const onWheel = (event: WheelEvent) => {
    event.preventDefault()
    strip.scrollLeft += event.deltaY + event.deltaX
  }
  strip.addEventListener('wheel', onWheel, { passive: false })
}
