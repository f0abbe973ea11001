// Tooltips: the text of an element's "data-tip" in a small bubble, after the pointer has rested on it.
import { clamp, el } from '../core/util'

const WAIT = 550
const GAP = 10
const EDGE = 6

let tipped: Element | null = null
let timer: ReturnType<typeof setTimeout> | undefined
let bubble: HTMLElement | null = null

/** Starts the tooltips for the whole page. */
export function initTooltips() {
  document.addEventListener('pointerover', event => {
    const element = event.target instanceof Element ? event.target.closest('[data-tip]') : null
    if (element === tipped) return
    hideTip()
    if (!element) return
    tipped = element
    timer = setTimeout(() => showTip(element as HTMLElement), WAIT)
  })
  document.addEventListener('pointerdown', hideTip, true)
  window.addEventListener('blur', hideTip)
}

function hideTip() {
  clearTimeout(timer)
  bubble?.remove()
  tipped = bubble = null
}

function showTip(element: HTMLElement) {
  const text = element.dataset.tip
  if (!text || !element.isConnected) return
  bubble = el('div.bubble.bubble--tip', { text })
  document.getElementById('overlay')!.append(bubble)
  // The layout size: on screen the bubble is still growing.
  const { offsetWidth: width, offsetHeight: height } = bubble
  const box = element.getBoundingClientRect()
  const left = clamp(box.left + box.width / 2 - width / 2, EDGE, Math.max(EDGE, innerWidth - width - EDGE))
  const above = box.top - height - GAP
  const top = above < EDGE ? box.bottom + GAP : above
  Object.assign(bubble.style, { left: `${left}px`, top: `${top}px` })
}
