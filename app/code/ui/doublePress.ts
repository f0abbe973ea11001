// Small hands press twice where once is enough. When the first press opens or closes a dialog, the second one
// was never meant for what has come under the pointer since: it would close the dialog again, or dot the picture.

/** Presses that follow each other as quickly as this, in ms… */
const QUICK = 500
/** …and as near as this, in px, are one hasty press. */
const NEAR = 24

/** The newest press, whether it repeats the one before it, and when the first of the row came. */
let press = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, first: 0, repeats: false }
let changed = Number.NEGATIVE_INFINITY

/** Tells that other things lie under the pointer now. */
export function screenChanged() {
  changed = performance.now()
}

/** Whether the press that is being answered only repeats the one before it. */
export const isRepeated = () => press.repeats

const isStray = () => press.repeats && press.first <= changed

addEventListener(
  'pointerdown',
  event => {
    if (!event.isTrusted) return // a script's hand doesn't shake
    const { clientX: x, clientY: y } = event
    const time = performance.now()
    const repeats = time - press.time < QUICK && Math.hypot(x - press.x, y - press.y) < NEAR
    press = { x, y, time, first: repeats ? press.first : time, repeats }
    if (isStray()) event.stopImmediatePropagation()
  },
  true,
)
addEventListener(
  'click',
  event => {
    // A click by the keyboard comes from no pointer.
    if (event.pointerType && isStray()) event.stopImmediatePropagation()
  },
  true,
)
