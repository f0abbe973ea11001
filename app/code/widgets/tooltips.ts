// Tooltips: the text of an element's "data-tip" in a small bubble, after the pointer has rested on it.
import { el } from '../core/elements'
import { clamp } from '../core/numbers'
import type { Point } from '../core/points'
import { wouldCover } from './uncovered'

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
  const tip = (bubble = el('div.bubble.bubble--tip', { text }))
  document.getElementById('overlay')!.append(tip)
  // The layout size: on screen the bubble is still growing.
  const { offsetWidth: width, offsetHeight: height } = tip
  const box = element.getBoundingClientRect()
  const left = clamp(box.left + box.width / 2 - width / 2, EDGE, Math.max(EDGE, innerWidth - width - EDGE))
  const above: Point = [left, box.top - height - GAP]
  const below: Point = [left, box.bottom + GAP]
  const beside: Point = [box.right + GAP, box.top + (box.height - height) / 2]
  const places = above[1] < EDGE ? [below, beside] : [above, below]
  // Neighbours in its own row may be covered: the pointer is just passing them.
  const free = places.find(([x, y]) => !wouldCover(x, y, tip, element.parentElement))
  if (free) Object.assign(tip.style, { left: `${free[0]}px`, top: `${free[1]}px` })
  else hideTip()
}
