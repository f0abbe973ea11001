// The undo history. Whoever changes the movie pushes one step that can take the change back.
import { emit } from './bus'

export interface HistoryStep {
  label: string
  undo: () => void
  redo: () => void
}

const MAX_STEPS = 60

const steps: HistoryStep[] = []
/** How many steps are applied; the rest can be redone. */
let position = 0

/** Records a change that the caller has already made. */
export function push(step: HistoryStep) {
  steps.length = position
  steps.push(step)
  if (steps.length > MAX_STEPS) steps.shift()
  position = steps.length
  emit('history')
}

export function undo(): boolean {
  if (position === 0) return false
  steps[--position].undo()
  emit('history')
  return true
}

export function redo(): boolean {
  if (position === steps.length) return false
  steps[position].redo()
  position++
  emit('history')
  return true
}

export const canUndo = () => position > 0
export const canRedo = () => position < steps.length

export function reset() {
  steps.length = position = 0
  emit('history')
}
