// The studio's keyboard. A text field sees a key first, then an open dialog, then the current tool, and at last the
// list of controls.
import { play } from './audio/effects'
import { state } from './core/state'
import { currentTool } from './paint/engine'
import { CONTROLS, type StudioControl } from './screens/controls'
import { isPicture } from './screens/studio/mode'
import { titleShowing } from './screens/title'
import { closeTopModal, modalOpen } from './widgets'

const isTypingIntoField = ({ target }: Event) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

const isInStudio = ({ target }: Event) => target instanceof Element && target.closest('#app') !== null

export function onKey(event: KeyboardEvent) {
  if (isTypingIntoField(event)) return
  // Tab reaches the studio's buttons even behind a dialog, where they must not be pressed.
  if (state.busy && event.key !== 'Tab' && isInStudio(event)) event.preventDefault()
  if (modalOpen()) {
    if (event.key === 'Escape') closeTopModal()
    return
  }
  // Nothing is open yet, or an opening screen covers it.
  if (!state.movie || state.busy || titleShowing() || document.querySelector('#boot, #overlay > .quillmoor'))
    return
  if (currentTool()?.key?.(event) || press(event)) event.preventDefault()
}

const KEYS = new Map(
  Object.values<StudioControl>(CONTROLS).flatMap(control =>
    (control.keys ?? []).map(key => [key, control] as const),
  ),
)

function controlOf({ key, ctrlKey, metaKey, shiftKey }: KeyboardEvent) {
  if (!ctrlKey && !metaKey) return KEYS.get(key.length === 1 ? key.toLowerCase() : key)
  const letter = key.toUpperCase()
  return (shiftKey && KEYS.get(`Ctrl+Shift+${letter}`)) || KEYS.get(`Ctrl+${letter}`)
}

/** Does what a key stands for; false when it stands for nothing. */
function press(event: KeyboardEvent): boolean {
  const control = controlOf(event)
  if (!control || (control.inMovies && isPicture())) return false
  // A held key counts once, but for those that step along.
  if (event.repeat && !control.repeats) return true
  if (control.action() === false) return false
  if (control.sound) play(control.sound)
  return true
}
