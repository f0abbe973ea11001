// What a bird species can set. Sizes are pixels before `scale`, angles degrees, and `size` a factor unless
// it says otherwise. Null takes away a part that the family has.
import type { Beak, Change, EyeSettings } from '../kit'

/** A bird as its plan reads it, laid over the defaults. */
export interface Bird {
  fur: string
  scale?: number
  /** Moves it along the sheet, in pixels that are not scaled. */
  at?: readonly [x: number]
  /** false: it can't fly. */
  fly?: boolean
  /** It never lands. */
  hover?: boolean
  /** How far above the ground its feet stand, to leave room for a hanging tail. */
  perch?: number
  /** How far it tips to and fro as it walks. */
  waddle?: number
  /** The tilt raises the breast: 80 stands it upright. In flight it is at most `flyTilt`. */
  body: { len: number; deep: number; tilt: number; flyTilt?: number }
  head: BirdHead
  neck: BirdNeck
  beak: Beak & { len: number }
  wing: BirdWing
  tail: BirdTail | null
  legs: BirdLegs
  marks?: readonly BirdMark[]
  comb?: { color?: string; size?: number } | null
  wattle?: { color?: string; size?: number } | null
  /** An owl's ears. */
  tufts?: { color?: string } | null
  /** Without a type it is swept back. `dots` is the colour of a ball on each feather. */
  crest?: { type?: 'fan' | 'horn'; color?: string; size?: number; dots?: string } | null
}

export type BirdSettings = Change<Bird> & { plan: 'bird' }

export interface BirdHead {
  r: number
  /** A factor on its length. */
  long?: number
  color?: string
  /** Its place is in radii of the head. */
  eye?: EyeSettings
  /** The stern ridge over the eye that tells a bird of prey from a parrot. */
  brow?: boolean
  /** A falconer's leather cap, and the plume on top of it. */
  hood?: { color: string; plume: string }
  /** It turns to look at us, out of an owl's heart-shaped face. */
  facing?: { color: string; rim: string }
  marks?: readonly BirdHeadMark[]
}

interface BirdNeck {
  /** 0 sets the head straight on the body. */
  len: number
  /** Above the horizontal, leaning forwards. */
  ang: number
  /** Its widths at the head and at the body. */
  w: number
  w0?: number
  /** An S-bend, as a share of its length. */
  bend?: number
  color?: string
  /** The colour of a band round it. */
  ring?: string
}

interface BirdWing {
  type?: 'feather' | 'skin'
  color?: string
  /** The colours of its end, and of a bar across it while it is folded. */
  tip?: string
  bar?: string
  /** Factors on the folded and on the spread wing. */
  size?: number
  span?: number
  /** No near wing. */
  none?: boolean
}

interface BirdLegs {
  /** From the body's lowest point to the ground. */
  len: number
  w: number
  color: string
  foot: 'toes' | 'web'
  toe: number
  /** Where the hips sit behind the body's centre, as a share of its length. */
  at?: number
  /** Between the near and the far one. */
  gap?: number
  /** Feathered thighs: true, or a factor on their size. */
  thigh?: boolean | number
}

export interface BirdTail {
  type: 'fan' | 'long' | 'fork' | 'plume' | 'train' | 'wheel' | 'tuft' | 'stub' | 'flame'
  len: number
  /** Down from the line of the body; negative raises it. */
  ang?: number
  color?: string
  /** The colour of a fan's end. */
  tip?: string
  /** Half the width of a long tail, and the colour of bars across it. */
  wide?: number
  bars?: string
  /** Of the three feathers of a plume or a flame. */
  colors?: readonly string[]
  /** The colours of a train's eye spots. */
  eye?: string
  pupil?: string
  /** The colour of a wheel's rim. */
  band?: string
}

export interface BirdMark {
  type: 'breast' | 'belly' | 'front' | 'back' | 'collar' | 'rump' | 'speckles'
  color?: string
  /** A factor on a breast; the share of the body's depth for a belly, a front or a back. */
  size?: number
  /** Of speckles. */
  seed?: number
  step?: number
  /** Where they begin, below a neck of another colour: a share of the body's depth from its middle. */
  top?: number
}

export interface BirdHeadMark {
  type: 'cap' | 'mask' | 'cheek' | 'face' | 'disc' | 'bib' | 'nape' | 'lores'
  color?: string
  /** A factor on a cheek; for the others, how far they reach in radii of the head. */
  size?: number
}
