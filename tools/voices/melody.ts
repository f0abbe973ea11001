// The melody of a sentence: a character's own pitch and range. Questions rise, exclamations are livelier.
import type { Character } from './characters'
import { HOP, type Speech } from './models'
import { chance } from './numbers'

const SEMITONE = Math.LN2 / 12
const YES_OR_NO = /^(is|are|am|was|were|do|does|did|can|could|will|would|shall|should|may|have|has|had)\b/i

export function melody({ pitch }: Speech, voice: Character, text: string): number[] {
  const voiced = pitch.flatMap((hz, t) => (hz ? [t] : []))
  if (!voiced.length) return pitch
  // The mean is taken of logarithms, so that equal steps are equal musical intervals at any pitch.
  const mean = voiced.reduce((sum, t) => sum + Math.log(pitch[t]), 0) / voiced.length
  const base = voice.hz ? Math.log(voice.hz) : mean
  const lively = text.endsWith('!')
  const range = voice.range * (lively ? 1.2 : 1)
  const last = voiced[voiced.length - 1]
  const luck = chance()
  let drift = 0

  return pitch.map((hz, t) => {
    // Drift moves on before the unvoiced frames are left out, so it also wanders through the
    // pauses.
    drift = drift * 0.97 + luck.normal() * 0.0022
    if (!hz) return 0
    let tone = base + (Math.log(hz) - mean) * range + drift + (lively ? 0.06 : 0)
    if (text.endsWith('?')) {
      // "Can you…?" ends high, "Who…?" much less so.
      const near = Math.max(0, 1 - ((last - t) * HOP) / 0.45)
      const pull = near * near * (3 - 2 * near) * (YES_OR_NO.test(text) ? 1 : 0.35)
      // The target climbs from 5 semitones below the base to 5 above over the last 0.45 s, passing
      // the base halfway, where near is 0.5.
      const end = YES_OR_NO.test(text) ? 5 * (2 * near - 1) : 2
      tone += (base + end * SEMITONE - tone) * pull
    }
    tone += voice.tremor * SEMITONE * Math.sin(2 * Math.PI * 5.3 * t * HOP)
    // Limits the tone around the base: for 200 Hz the result stays between about 94 and 468 Hz.
    return Math.exp(Math.max(base - 0.75, Math.min(base + 0.85, tone)))
  })
}
