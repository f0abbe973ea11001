// The one record of what the studio is doing right now. It is changed here only, and every change is announced.
import { FIRST_COLOR, SIZES } from '../core/config'
import { emit } from './bus'
import type { Movie } from './movie'
import type { StickerRef } from './records'

export interface State {
  movie: Movie | null
  tool: string
  previousTool: string
  /** The chosen kind of each tool: the pen's brush, the shape, the lettering font… */
  variant: Readonly<Record<string, string>>
  color: string
  /** The child's own: mixed, or picked up from a picture. */
  customColor: string
  sizeIndex: number
  shapeFilled: boolean
  layer: 'cel' | 'bg'
  onion: boolean
  sticker: StickerRef
  monsterSeeds: number[]
  selectedActor: string | null
  actorMode: 'all' | 'frame'
  timelineTab: 'frames' | 'sound'
  selectedClip: string | null
  frameIndex: number
  time: number
  playing: boolean
  recording: null | 'moves' | 'voice'
  repeat: boolean
  busy: boolean
}

const now: State = {
  movie: null,
  tool: 'pen',
  previousTool: 'pen',
  variant: {
    pen: 'marker',
    magic: 'rainbow',
    shape: 'rect',
    fill: 'solid',
    text: 'fredoka',
    scissors: 'cut',
  },
  color: FIRST_COLOR,
  customColor: '#00c2a8',
  sizeIndex: 2,
  shapeFilled: false,
  layer: 'cel',
  onion: true,
  sticker: { kind: 'toon', ref: 'fox' },
  monsterSeeds: Array.from({ length: 24 }, () => 1 + Math.floor(Math.random() * 999999)),
  selectedActor: null,
  actorMode: 'all',
  timelineTab: 'frames',
  selectedClip: null,
  frameIndex: 0,
  time: 0,
  playing: false,
  recording: null,
  repeat: true,
  busy: false,
}

export const state: Readonly<State> = now

// The event's arguments follow from the key, which the types can't see through a union of keys.
const announce = emit as (event: `state:${keyof State}`, value: unknown) => void

export function set<K extends keyof State>(key: K, value: State[K]) {
  if (now[key] === value) return
  now[key] = value
  announce(`state:${key}`, value)
}

/** Sets several things at once: whoever hears of one finds the others changed, too. */
export function setAll(values: Partial<State>) {
  const changed = (Object.keys(values) as (keyof State)[]).filter(key => now[key] !== values[key])
  Object.assign(now, values)
  for (const key of changed) announce(`state:${key}`, now[key])
}

export function setVariant(tool: string, variant: string) {
  if (state.variant[tool] !== variant) set('variant', { ...state.variant, [tool]: variant })
}

/** The current brush size in stage pixels. */
export function brushSize() {
  return SIZES[state.sizeIndex]
}
