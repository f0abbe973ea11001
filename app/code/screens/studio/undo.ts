// Undo and redo as the child knows them, with their sounds.
import { takeToUndo } from '../../anim/recording'
import { play } from '../../audio/effects'
import { emit } from '../../core/bus'
import * as history from '../../core/history'
import { finishPending } from '../../paint/engine'
import { cancelCountdown } from '../../widgets'

/** Takes one step through the history, or says with a bonk that there is none. */
function travel(step: () => boolean, sound: string) {
  emit('player:stop')
  finishPending()
  play(step() ? sound : 'bonk')
}

export async function undo() {
  // A recording that has not begun, or whose voice is still on its way into the history, is the newest thing there is.
  if (cancelCountdown()) {
    play('undo')
    return
  }
  emit('player:stop')
  const take = takeToUndo()
  if (take && !(await take)) play('undo')
  else travel(history.undo, 'undo')
}

export const redo = () => travel(history.redo, 'redo')
