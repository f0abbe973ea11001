// The bells and glitter that this pack's sounds share. They are made of `ping`s, so they start a little more
// softly and reach higher than the kit's `chime` and `sparkles`.
import { rand } from '../../../core/chance'
import { BELL, handBell, ping } from '../kit'

/** A small bell, which beats `shimmer` times a second whatever its pitch. */
export function chime(
  c: BaseAudioContext, out: AudioNode, t: number, f: number,
  { dur = 1, gain = 0.2, shimmer = 0, partials = BELL } = {},
) {
  handBell(c, out, t, f, dur, gain, partials)
  if (shimmer) ping(c, out, t, { f: f + shimmer, dur, gain: 0.6 * gain })
}

/** Tiny notes from `lo` to `hi` Hz over `span` seconds, ever fainter; every other one has a reedy fifth. */
export function sparkles(
  c: BaseAudioContext, out: AudioNode, t: number,
  { count = 8, span = 0.5, lo = 3000, hi = 6000, gain = 0.05, dur = 0.18 } = {},
) {
  for (let i = 0; i < count; i++) {
    const along = i / count
    const at = t + along * span + rand(0.02)
    const f = rand(lo, hi)
    const level = gain * (1 - 0.6 * along)
    ping(c, out, at, { f, dur: dur * rand(0.7, 1.3), gain: level })
    if (i % 2 === 0) ping(c, out, at, { type: 'triangle', f: 1.5 * f, dur: 0.5 * dur, gain: 0.4 * level })
  }
}
