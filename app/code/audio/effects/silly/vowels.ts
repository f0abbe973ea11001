// The vowels of a small, squeaky cartoon. The kit's `say` has a grown-up's.
import type { Path } from '../../blocks'
import type { Mouth } from '../kit'

/** The two lower formants; the third is the same for all. */
const VOWELS = {
  ah: [900, 1400],
  oo: [400, 950],
  oh: [560, 1000],
  uh: [700, 1350],
  aw: [650, 1000],
  mm: [280, 1100],
}

/** The `mouths` of a voice that slides from vowel to vowel. They never follow the pitch. */
export function say(steps: readonly (readonly [seconds: number, vowel: keyof typeof VOWELS])[]): Mouth {
  const formant = (k: number): Path => steps.map(([at, vowel]) => [at, VOWELS[vowel][k]])
  return [[formant(0), 4, 1], [formant(1), 6, 0.6], [3000, 6, 0.2]]
}
