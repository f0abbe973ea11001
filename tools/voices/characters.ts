// The voices of the studio: the mascot, the storyteller and the cast of the story films. Each is a free
// voice model with a pitch, a pace and a throat of its own.

export interface Character {
  /** rms and awb are men, slt a woman; slt32 is she again, from a finer model. */
  model: 'rms' | 'awb' | 'slt' | 'slt32'
  /** Above 1 speaks faster. */
  pace: number
  /** The middle of the voice's melody; 0 keeps the model's own. */
  hz: number
  /** How far the melody moves around it. */
  range: number
  /** Above 1 is a small throat: a child, a mouse. */
  size: number
  /** 0 to 1: how much air, trembling and growling there is in the voice. */
  breath: number
  tremor: number
  growl: number
  /** Brings the vowels out more clearly. */
  sharp: number
  /** Seconds between sentences. */
  gap: number
}

const PLAIN: Character = {
  model: 'slt32',
  pace: 0.85,
  hz: 0,
  range: 1.5,
  size: 1,
  breath: 0,
  tremor: 0,
  growl: 0,
  sharp: 0,
  gap: 0.3,
}

// biome-ignore format: a table reads best as a table
const CAST = {
  narrator:   { model: 'rms', pace: 0.87, range: 1.4, sharp: 0.3 },
  mibbo:      { model: 'rms', pace: 0.87, hz: 250, range: 1.6, size: 1.25, sharp: 0.3, gap: 0.22 },

  king:       { model: 'awb', pace: 0.8, hz: 96, range: 1.3, size: 0.95, sharp: 0.4, breath: 0.05, tremor: 0.3 },
  girl:       { model: 'slt32', pace: 0.82, hz: 268, range: 1.5, size: 1.05, breath: 0.1 },
  wolf:       { model: 'rms', pace: 0.84, hz: 76, range: 1.5, size: 0.92, sharp: 0.4, growl: 0.3 },
  mouse:      { model: 'awb', pace: 0.9, hz: 340, range: 1.4, size: 1.28, sharp: 0.4 },

  zeus:       { model: 'awb', pace: 0.82, hz: 84, range: 1.6, size: 0.9, sharp: 0.4, growl: 0.12 },
  hera:       { model: 'slt32', pace: 0.82, hz: 172, range: 1.5, size: 0.94 },
  athena:     { model: 'slt', pace: 0.85, hz: 205, range: 1.8, size: 0.98, sharp: 0.4 },
  aphrodite:  { model: 'slt32', pace: 0.8, hz: 225, range: 1.8, size: 1.02, breath: 0.3 },
  paris:      { model: 'rms', pace: 0.93, hz: 150, range: 1.5, size: 1.12, sharp: 0.3 },
  agamemnon:  { model: 'rms', pace: 0.88, hz: 90, range: 1.6, size: 0.94, sharp: 0.4, growl: 0.15 },
  odysseus:   { model: 'awb', pace: 0.86, hz: 128, range: 1.5, size: 1, sharp: 0.4 },
  achilles:   { model: 'slt32', pace: 0.88, hz: 135, range: 1.8, size: 0.88 },
  hector:     { model: 'slt32', pace: 0.8, hz: 104, range: 1.4, size: 0.81 },
  andromache: { model: 'slt', pace: 0.8, hz: 185, range: 1.6, size: 0.95, sharp: 0.4, breath: 0.25 },
  priam:      { model: 'awb', pace: 0.78, hz: 104, range: 1.3, size: 0.96, sharp: 0.4, breath: 0.05, tremor: 0.35 },
  cassandra:  { model: 'slt32', pace: 0.9, hz: 255, range: 1.9, size: 0.99, breath: 0.1, tremor: 0.2 },
} satisfies Record<string, Partial<Character>>

export type Voice = keyof typeof CAST

export function voiceNamed(name: string): Voice {
  if (!Object.hasOwn(CAST, name)) throw new Error(`No voice called "${name}": see tools/voices/characters.ts`)
  return name as Voice
}

export const characterOf = (voice: Voice): Character => ({ ...PLAIN, ...CAST[voice] })

/** Words that the models stumble over, as they should be read. */
export const SPELLED: Record<string, string> = {
  Wheeee: 'Wee',
  Shh: 'Shush',
  Agamemnon: 'Agga memnon',
  Aphrodite: 'Afro dye tee',
  Menelaus: 'Mennel ay us',
  Andromache: 'an drommaky',
  Aeneas: 'a nee us',
  Anchises: 'an kie seez',
  Peleus: 'Peely us',
}
