// Undo and redo as the child knows them, with their sounds.
import { play } from '../../audio/effects'
import { emit } from '../../core/bus'
import * as history from '../../core/history'
import { finishPending } from '../../paint/engine'

/** Takes one step through the history, or says with a bonk that there is none. */
function travel(step: () => boolean, sound: string) {
  emit('player:stop')
  finishPending()
  play(step() ? sound : 'bonk')
}

export const undo = () => travel(history.undo, 'undo')
export const redo = () => travel(history.redo, 'redo')
