// The studio's keyboard map. A text field sees a key first, then an open dialog, then the current tool.
import { goToFrame, stop, toggle } from './anim/player'
import { addFrame } from './anim/frames'
import { removeClip, selectedClip } from './anim/soundtrack'
import { play } from './audio/effects'
import { state } from './core/state'
import { currentTool, finishPending } from './paint/engine'
import { saveProject } from './screens/dialogs'
import { cancelCountdown } from './widgets/bubble'
import { isPicture } from './screens/studio'
import { redo, undo } from './screens/studio/toolbin'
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

/** Does what a key stands for; false when it stands for nothing. */
function press(event: KeyboardEvent): boolean {
  const key = event.key.length === 1 ? event.key.toLowerCase() : event.key
  const action =
    event.ctrlKey || event.metaKey
      ? withCtrl(key, event.shiftKey)
      : (ANYWHERE[key] ?? (isPicture() ? undefined : IN_MOVIES[key]))
  if (!action) return false
  // A held key counts once, but for the keys that step along.
  if (event.repeat && !REPEATING.has(key)) return true
  return action() !== false
}

type Action = () => unknown

const REPEATING = new Set(['ArrowLeft', 'ArrowRight', 'z', 'y'])

function withCtrl(key: string, shift: boolean): Action | undefined {
  if (key === 'z') return shift ? redo : undo
  return { y: redo, s: () => saveProject() }[key]
}

const ANYWHERE: Record<string, Action | undefined> = {
  Escape() {
    cancelCountdown()
    stop()
  },
}

const IN_MOVIES: Record<string, Action | undefined> = {
  ' ': toggle,
  ArrowRight: () => step(1),
  ArrowLeft: () => step(-1),
  n() {
    addFrame()
    play('pop')
  },
  Delete: removeSelectedClip,
  Backspace: removeSelectedClip,
}

function step(by: number) {
  stop()
  finishPending()
  const index = state.frameIndex + by
  if (!state.movie?.frames[index]) {
    play('bonk')
    return
  }
  goToFrame(index)
  play('flip', { pitch: 0.9 + (index % 6) * 0.06 })
}

function removeSelectedClip() {
  const clip = selectedClip()
  if (state.timelineTab !== 'sound' || !clip) return false
  removeClip(clip)
  return true
}
