// What the Actors panel can do, in the order of the panel. Most of it is done to the chosen actor.
import {
  addPin,
  bringToFront,
  duplicateActor,
  eraseMoves,
  flipActor,
  nearbyPin,
  pinning,
  removeActor,
  removePin,
  selectedActor,
  setGlide,
} from '../../anim/actors'
import { setTime, stop } from '../../anim/player'
import { play } from '../../audio/effects'
import { emit } from '../../model/bus'
import type { Actor } from '../../model/records'
import { type State, set, state } from '../../model/state'
import { isPicture } from '../../paint/engine'
import { type Control, say } from '../../widgets'
import { openActorPicker } from './newcomers'
import { toggleRecordMoves } from './record-moves'

// biome-ignore format: a line or two for each
export const ACTOR_CONTROLS = {
  addActor: { icon: 'plus', label: 'Actor', tip: 'Add a new actor', sound: 'whoosh', action: openActorPicker },
  recordMoves: { icon: 'record', label: 'Record its moves',
    tip: 'Play the movie and record your actors as you drag them',
    sound: null, toggles: true, action: toggleRecordMoves },
  stopRecording: { icon: 'stop', label: 'Stop', tip: 'Stop recording',
    sound: null, toggles: true, action: toggleRecordMoves },

  // the tabs
  dance: { label: 'Dance', tip: 'Pick a dance', sound: 'flip', action: () => showTab('dance') },
  pose: { label: 'Pose', tip: 'Pick a pose', sound: 'flip', action: () => showTab('pose') },
  moves: { label: 'Moves', tip: 'Record its moves, or move it frame by frame',
    sound: 'flip', action: () => showTab('moves') },

  // under "Moves"
  wholeMovie: { label: 'Whole movie', tip: 'When you move the actor, it moves in the whole movie',
    sound: 'select', action: () => moveIn('all') },
  thisFrame: { label: 'This frame',
    tip: 'Move the actor one frame at a time: each move is pinned to the frame you are on',
    sound: 'select', action: () => moveIn('frame') },
  previousPin: { icon: 'left', tip: 'Go to the pin before', sound: null, action: toActor(one => jumpToPin(one, -1)) },
  pin: { icon: 'pin', label: 'Pin', tip: 'Pin the actor where it is, so it waits here until this frame',
    sound: 'stamp', toggles: true, action: toActor(addPin) },
  unpin: { icon: 'trash', label: 'Unpin', tip: 'Take away the pose pinned to this frame',
    sound: 'crumple', toggles: true, action: toActor(removePin) },
  nextPin: { icon: 'right', tip: 'Go to the next pin', sound: null, action: toActor(one => jumpToPin(one, 1)) },
  glide: { icon: '🐸', tip: 'It jumps from pin to pin, like a flipbook. Click to make it glide smoothly',
    sound: 'select', action: toActor(glideOrJump) },

  // the bottom row
  flipActor: { icon: 'flip', tip: 'Face the other way (F)', sound: 'swish', action: toActor(flipActor) },
  toFront: { icon: 'front', tip: 'Bring to the front', sound: 'pop', action: toActor(bringToFront) },
  makeTwin: { icon: 'copy', tip: 'Make a twin', sound: 'plink', paced: true, action: toActor(duplicateActor) },
  forgetMoves: { icon: 'spin', tip: 'Forget all its moves', sound: 'undo', action: toActor(eraseMoves) },
  sendHome: { icon: 'trash', tip: 'Send it home (Delete)', sound: null, action: toActor(removeActor) },
} satisfies Record<string, Control>

export type ActorControl = keyof typeof ACTOR_CONTROLS

function toActor(act: (actor: Actor) => unknown) {
  return () => {
    const actor = selectedActor()
    if (actor) act(actor)
  }
}

// ---------------------------------------------------------------- what some of them do

export type ActorTab = 'dance' | 'pose' | 'moves'

let tab: ActorTab = 'dance'

/** In a picture nobody dances or moves. */
export const actorTab = () => (isPicture() ? 'pose' : tab)

function showTab(id: ActorTab) {
  tab = id
  emit('options:refresh')
}

function moveIn(mode: State['actorMode']) {
  set('actorMode', mode)
  if (pinning())
    say('Now each move is pinned to the frame you are on. Go to another frame and move it again!', 5200)
}

function jumpToPin(actor: Actor, direction: 1 | -1) {
  const t = nearbyPin(actor, direction)
  const { movie } = state
  if (t === null || !movie) {
    play('bonk')
    return
  }
  stop()
  // A pin may have been rounded to just before the frame that it was made on.
  const start = movie.frameStart(movie.frameIndexAt(t + 0.0005))
  setTime(Math.max(t, start), { refresh: true })
  play('flip', { pitch: direction > 0 ? 1.15 : 0.9 })
}

function glideOrJump(actor: Actor) {
  setGlide(actor, !actor.glide)
  say(actor.glide ? 'Whee! Now it glides from pin to pin.' : 'Now it jumps from pin to pin.', 2600)
}
