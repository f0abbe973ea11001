// The options of the Actors tool: new actors, recording their moves, and for the chosen one its dances,
// poses and pins with pictures of the actor itself.
import '../../../styles/actor-options.css'
import {
  addPin,
  bringToFront,
  DANCES,
  danceNow,
  duplicateActor,
  eraseMoves,
  flipActor,
  hasPinHere,
  looksOf,
  lookNow,
  nearbyPin,
  pinning,
  pinsOf,
  previewDance,
  previewLook,
  removeActor,
  removePin,
  selectedActor,
  setDance,
  setGlide,
  setLook,
} from '../../anim/actors'
import { danceMove } from '../../anim/dances'
import { setTime, stop } from '../../anim/player'
import { play } from '../../audio/effects'
import { emit, on } from '../../core/bus'
import { DEFAULT_BPM } from '../../core/config'
import { set, state } from '../../core/state'
import { el } from '../../core/util'
import type { Actor } from '../../model/records'
import { drawSpriteCell, getSprite, spriteLookName } from '../../stickers/sprites'
import { openActorPicker } from './newcomers'
import { onPulse } from '../../widgets/idle'
import { choice, grid, note, type OptionItem, pagedGrid, row, wide } from '../../widgets/optionkit'
import { toggleRecordMoves } from './record-moves'
import { button, say, setOn } from '../../widgets'

type TabId = 'dance' | 'pose' | 'moves'

let tab: TabId = 'dance'
/** Pictures of the actor: three rows that share the panel's room, with the arrows at the end of the last one. */
const PICTURES = { perPage: 10, cols: 4, size: 'cell' } as const

export const actorTab = () => tab

// ---------------------------------------------------------------- the panel

export function buildOptions(body: HTMLElement) {
  stopDancing()
  const actor = selectedActor()
  shown = actor ? keyOf(actor) : ''
  if (state.recording === 'moves') body.append(...recordingPanel())
  else if (!actor) body.append(...startPanel())
  else body.append(tabRow(), el('div.actor-tab-body', null, TABS[tab].build(actor)), jobs(actor))
}

const recordingPanel = () => [
  wide({
    icon: 'stop',
    label: 'Stop',
    cls: 'btn--red',
    tip: 'Stop recording',
    sound: null,
    toggles: true,
    onClick: toggleRecordMoves,
  }),
  note('Recording! Drag an actor to move it. Scroll to grow or shrink it, Q and E spin it, F flips it.'),
]

const recordTip = 'Play the movie and record your actors as you drag them'

const startPanel = () => [
  row(
    wide({
      icon: 'plus',
      label: 'Actor',
      cls: 'btn--green',
      tip: 'Add a new actor',
      sound: 'whoosh',
      onClick: openActorPicker,
    }),
    wide({
      icon: 'record',
      label: 'Record',
      cls: 'btn--sun',
      tip: recordTip,
      sound: null,
      toggles: true,
      onClick: toggleRecordMoves,
    }),
  ),
  note(
    state.movie?.actors.length
      ? 'Click an actor to pick it. Drag it to move it. Drag it off the paper to hide it backstage.'
      : 'Actors are characters and props that move! Add one here, or cut one out of your drawing with the Scissors.',
  ),
]

const TABS: Record<TabId, { label: string; tip: string; build: (actor: Actor) => HTMLElement[] }> = {
  dance: { label: 'Dance', tip: 'Pick a dance', build: danceTab },
  pose: { label: 'Pose', tip: 'Pick a pose', build: poseTab },
  moves: { label: 'Moves', tip: 'Record its moves, or move it frame by frame', build: movesTab },
}

function tabRow(): HTMLElement {
  const adder = button({
    icon: 'plus',
    cls: 'btn--mini btn--green',
    tip: 'Add another actor',
    sound: 'whoosh',
    onClick: openActorPicker,
  })
  const tabs = (Object.keys(TABS) as TabId[]).map(id => {
    const { label, tip } = TABS[id]
    const onClick = () => {
      tab = id
      emit('options:refresh')
    }
    const element = button({ label, tip, cls: 'btn--mini actor-tab', sound: 'flip', onClick })
    setOn(element, id === tab)
    return element
  })
  return el('div.actor-tabs', null, adder, tabs)
}

interface Job extends OptionItem {
  act: (actor: Actor) => unknown
  sound?: string
}

const JOBS: Job[] = [
  { id: 'flip', icon: 'flip', name: 'Face the other way (F)', act: flipActor, sound: 'swish' },
  { id: 'front', icon: 'front', name: 'Bring to the front', act: bringToFront, sound: 'pop' },
  { id: 'copy', icon: 'copy', name: 'Make a twin', act: duplicateActor, sound: 'plink' },
  { id: 'still', icon: 'spin', name: 'Forget all its moves', act: eraseMoves, sound: 'undo' },
  { id: 'bye', icon: 'trash', name: 'Send it home (Delete)', act: removeActor },
]

function jobs(actor: Actor): HTMLElement {
  const onPick = (_: string, { act, sound }: Job) => {
    act(actor)
    if (sound) play(sound)
  }
  return grid(JOBS, { momentary: true, sound: null, onPick })
}

// ---------------------------------------------------------------- dances

let stopDancing = () => {}

/** Repaints the cells for as long as they are on screen. */
function keepDancing(cells: HTMLElement & { redraw: () => void }) {
  stopDancing()
  stopDancing = onPulse(() => (cells.isConnected ? cells.redraw() : stopDancing()))
}

function drawDancer(canvas: HTMLCanvasElement, { kind, ref }: Actor, dance: string) {
  const plain = getSprite(kind, ref)
  if (!plain) return
  const { width, height } = canvas
  // With a little room to hop and sway in.
  const fit = 0.86 * Math.min(width / plain.w, height / plain.h)
  const bpm = state.movie?.bpm ?? DEFAULT_BPM
  const move = danceMove(dance, performance.now() / 1000, bpm, plain.h * fit)
  const sprite = (move.look && getSprite(kind, ref, move.look)) || plain
  const ctx = canvas.getContext('2d')!
  const travel = height / 640 // the highest jump keeps its face in the picture
  ctx.translate(0.5 * width + travel * move.dx, 0.55 * height + travel * move.dy)
  ctx.rotate(move.dr)
  ctx.scale(move.flip ? -fit * move.kx : fit * move.kx, fit * move.ky)
  ctx.imageSmoothingQuality = 'medium'
  ctx.drawImage(sprite.canvas, sprite.dx - sprite.w / 2, sprite.dy - sprite.h / 2)
}

function danceTab(actor: Actor): HTMLElement[] {
  const cells = pagedGrid('dances', DANCES, {
    ...PICTURES,
    current: () => danceNow(actor),
    draw: (canvas, { id }) => drawDancer(canvas, actor, id),
    onPick(dance) {
      pick(() => setDance(actor, dance))
      previewDance(actor, dance)
    },
  })
  keepDancing(cells)
  const words = pinning()
    ? 'It will dance like this from this frame on.'
    : 'Click a dance to see it. It dances when the movie plays!'
  return [cells, note(words)]
}

// ---------------------------------------------------------------- poses

const POSES: OptionItem[] = [
  { id: '', name: 'Stand' },
  { id: 'wave', name: 'Wave' },
  { id: 'cheer', name: 'Cheer' },
  { id: 'point', name: 'Point' },
  { id: 'walk1', name: 'Step' },
  { id: 'run1', name: 'Run' },
  { id: 'jump', name: 'Jump' },
  { id: 'fly1', name: 'Fly' },
  { id: 'sit', name: 'Sit' },
  { id: 'sleep', name: 'Sleep' },
  { id: 'rest', name: 'Rest' },
  { id: 'talk', name: 'Talk' },
  { id: 'happy', name: 'Happy' },
  { id: 'sad', name: 'Sad' },
  { id: 'angry', name: 'Cross' },
  { id: 'surprised', name: 'Surprised' },
  { id: 'scared', name: 'Scared' },
  { id: 'think', name: 'Thinking' },
]

/** The second steps of walking, running and flapping: only dances use them. */
const DANCE_STEPS = ['walk2', 'run2', 'fly2']

function posesOf(actor: Actor): OptionItem[] {
  const looks = looksOf(actor)
  const own = looks.filter(look => !DANCE_STEPS.includes(look) && !POSES.some(pose => pose.id === look))
  return [
    ...POSES.filter(({ id }) => !id || looks.includes(id)),
    ...own.map(id => ({ id, name: spriteLookName(actor.kind, actor.ref, id) })),
  ]
}

/** The poses that show in the face more than in the body. */
const MOODS = ['talk', 'happy', 'sad', 'angry', 'surprised', 'scared', 'think']

function drawPose(canvas: HTMLCanvasElement, { kind, ref }: Actor, look: string) {
  const sprite = getSprite(kind, ref, look)
  // Only of those who stand upright is it known where the head is.
  if (!sprite || kind !== 'toon' || !MOODS.includes(look)) {
    drawSpriteCell(canvas, sprite, 0.98)
    return
  }
  const { width, height } = canvas
  const zoom = Math.min((1.5 * width) / sprite.w, (1.7 * height) / sprite.h)
  const ctx = canvas.getContext('2d')!
  ctx.imageSmoothingQuality = 'high'
  ctx.drawImage(sprite.canvas, width / 2 - (sprite.w * zoom) / 2, 0, sprite.w * zoom, sprite.h * zoom)
}

function poseTab(actor: Actor): HTMLElement[] {
  if (!looksOf(actor).length) {
    return [
      note(
        'This actor has just one pose. Characters from the People, Animal friends and Animals pages can wave, sit, sleep and lots more!',
      ),
    ]
  }
  const cells = pagedGrid('poses', posesOf(actor), {
    ...PICTURES,
    current: () => lookNow(actor),
    draw: (canvas, { id }) => drawPose(canvas, actor, id),
    onPick(look) {
      pick(() => setLook(actor, look))
      previewLook(actor, look)
    },
  })
  return [
    cells,
    note(pinning() ? 'It will look like this from this frame on.' : 'Pick a pose for your actor.'),
  ]
}

// ---------------------------------------------------------------- moves

const MODES = [
  { id: 'all', label: 'Whole movie', tip: 'When you move the actor, it moves in the whole movie' },
  {
    id: 'frame',
    label: 'This frame',
    tip: 'Move the actor one frame at a time: each move is pinned to the frame you are on',
  },
]

function movesTab(actor: Actor): HTMLElement[] {
  const record = wide({
    icon: 'record',
    label: 'Record its moves',
    cls: 'btn--sun',
    tip: recordTip,
    sound: null,
    toggles: true,
    onClick: toggleRecordMoves,
  })
  const modes = choice(MODES, state.actorMode, id => {
    set('actorMode', id === 'frame' ? 'frame' : 'all')
    if (pinning())
      say('Now each move is pinned to the frame you are on. Go to another frame and move it again!', 5200)
  })
  if (pinning()) {
    const words = actor.glide ? 'It glides from pin to pin.' : 'It jumps from pin to pin.'
    return [record, modes, pinRow(actor), note(words)]
  }
  const words = pinsOf(actor).length
    ? 'This actor has pinned poses. Pick "This frame" to change them.'
    : 'Pick "This frame" to move it frame by frame, like a flipbook.'
  return [record, modes, note(words)]
}

function pinRow(actor: Actor): HTMLElement {
  const arrow = (icon: string, tip: string, direction: 1 | -1) => {
    const onClick = () => jumpToPin(actor, direction)
    return button({ icon, tip, cls: 'btn--mini btn--sky', sound: null, onClick })
  }
  const pin = hasPinHere(actor)
    ? wide({
        icon: 'trash',
        label: 'Unpin',
        tip: 'Take away the pose pinned to this frame',
        sound: 'crumple',
        onClick: () => removePin(actor),
      })
    : wide({
        icon: 'pin',
        label: 'Pin',
        cls: 'btn--pink',
        tip: 'Pin the actor where it is, so it waits here until this frame',
        sound: 'stamp',
        onClick: () => addPin(actor),
      })
  const glide = button({
    icon: actor.glide ? '🛝' : '🐸',
    cls: 'btn--mini',
    sound: 'select',
    tip: actor.glide
      ? 'It glides smoothly from pin to pin. Click to make it jump instead'
      : 'It jumps from pin to pin, like a flipbook. Click to make it glide smoothly',
    onClick() {
      setGlide(actor, !actor.glide)
      say(actor.glide ? 'Whee! Now it glides from pin to pin.' : 'Now it jumps from pin to pin.', 2600)
    },
  })
  setOn(glide, actor.glide)
  const before = arrow('left', 'Go to the pin before', -1)
  const next = arrow('right', 'Go to the next pin', 1)
  return el('div.opt-row.pin-row', null, before, pin, next, glide)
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

// ---------------------------------------------------------------- keeping up

const refresh = () => {
  if (state.tool === 'actors') emit('options:refresh')
}

let actorsSeen = -1
/** What the panel showed last of the chosen actor at the playhead. */
let shown = ''
let picking = false

const keyOf = (actor: Actor) =>
  [actor.id, danceNow(actor), lookNow(actor), hasPinHere(actor), actor.glide, pinsOf(actor).length].join('|')

/** Makes a change that the pressed cell shows by itself: the panel stays under the child's pointer. */
function pick(change: () => void) {
  picking = true
  change()
  picking = false
}

function followPlayhead() {
  const actor = state.tool === 'actors' && !state.playing ? selectedActor() : null
  if (!actor) return
  const now = keyOf(actor)
  if (now === shown) return
  shown = now
  if (!picking) refresh()
}

on('state:selectedActor', refresh)
on('state:recording', refresh)
on('state:actorMode', refresh)
on('state:tool', tool => {
  if (tool !== 'actors') stopDancing()
})
on('time', followPlayhead)
on('actors:changed', () => {
  const count = state.movie?.actors.length ?? 0
  if (count === actorsSeen) {
    followPlayhead()
    return
  }
  actorsSeen = count
  refresh()
})
