// The studio's keyboard. A text field sees a key first, then an open dialog, then the current tool, and at last the
// list of controls.
import { play } from './audio/effects'
import { on } from './core/bus'
import { type State, state } from './core/state'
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
  if (toTool(event) || press(event) || toPage(event)) event.preventDefault()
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
  return control !== undefined && run(control, event)
}

function run(control: StudioControl, event: KeyboardEvent): boolean {
  if (control.inMovies && isPicture()) return false
  // A key that is hit by chance would end a recording in the middle of a word.
  if (control.inMovies && control !== CONTROLS.play && state.recording) return true
  // A held key counts once, but for those that step along.
  if (event.repeat && !control.repeats) return true
  if (control.action() === false) return false
  if (control.sound) play(control.sound)
  return true
}

// ---------------------------------------------------------------- the Delete key

/**
 * The tab of the timeline on which a sound or a page was chosen, unless an actor was chosen since. Delete removes just
 * what was chosen last; the others stay chosen, for whatever else can be done with them.
 */
let chosenOn: State['timelineTab'] | null = null

addEventListener('pointerdown', ({ target }) => {
  const place = target instanceof Element && target.closest('.filmstrip, .soundboard, .stage-area, .options')
  if (place) chosenOn = place.matches('.filmstrip') ? 'frames' : place.matches('.soundboard') ? 'sound' : null
})
// What has just been added is chosen without a press.
on('state:selectedActor', actor => {
  if (actor) chosenOn = null
})
on('state:selectedClip', clip => {
  if (clip) chosenOn = 'sound'
})

/** Keys with Ctrl are meant for the studio, whatever the tool does with the same letter. */
function toTool(event: KeyboardEvent): boolean {
  const { key, ctrlKey, metaKey } = event
  const keepsActor =
    /^(Delete|Backspace)$/.test(key) && state.tool === 'actors' && chosenOn === state.timelineTab
  return !ctrlKey && !metaKey && !keepsActor && currentTool()?.key?.(event) === true
}

function toPage(event: KeyboardEvent): boolean {
  const isPageChosen = chosenOn === 'frames' && state.timelineTab === 'frames'
  return isPageChosen && event.key === 'Delete' && !event.ctrlKey && run(CONTROLS.deleteFrame, event)
}
