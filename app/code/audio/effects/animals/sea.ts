// The singers of the sea.
import { echoInto, type Path, tone } from '../../blocks'
import { cartoonVoice, flutterInto, type Recipe, shaped, times } from '../kit'

/** A swooping whistle over a creaky run of clicks, then a chattering laugh. */
export const dolphin: Recipe = (c, out, t, p) => {
  tone(c, out, t, {
    fcurve: times([[0, 2400], [0.16, 5200], [0.28, 4200], [0.4, 5600]], p),
    dur: 0.43, gain: 0.2, attack: 0.03, hold: 0.28,
  })
  // Of so slow a sawtooth, the high-pass leaves only a click for each tooth.
  tone(c, out, t + 0.03, {
    type: 'sawtooth', f: 30, f2: 150, dur: 0.4, gain: 0.2, attack: 0.02, hold: 0.25, hp: 5000,
  })

  for (let i = 0; i <= 8; i++) {
    cartoonVoice(c, out, t + 0.5 + 0.095 * i, {
      pitch: times([[0, 0.85], [0.05, 1.15]], (1050 + 500 * Math.sin((Math.PI * i) / 8)) * p),
      shape: [[0, 0], [0.01, 1], [0.045, 0.8], [0.065, 0]],
      mouths: [[2300, 4, 1], [3700, 5, 0.7]],
      gain: 0.8,
    })
  }
}

interface Moan {
  pitch: Path
  shape: Path
  gain: number
  /** The level of the buzz around the pure note, in parts of `gain`. */
  rough: number
}

function moan(c: BaseAudioContext, out: AudioNode, t: number, { pitch, shape, gain, rough }: Moan) {
  const note = { pitch, shape, vib: { rate: 4, depth: 4 } }
  cartoonVoice(c, out, t, { ...note, type: 'sine', gain })
  cartoonVoice(c, out, t, { ...note, mouths: [[650, 2]], gain: gain * rough })
}

/** A slow climb that whoops up, a sliding sigh and a throbbing groan, all echoing through deep water. */
export const whaleSong: Recipe = (c, out, t, p) => {
  const closing = shaped(c, out, t, [[0, 1], [3.3, 1], [3.75, 0]])
  const deep = echoInto(c, closing, { time: 0.37, feedback: 0.42, wet: 0.4 })

  moan(c, deep, t, {
    pitch: times([[0, 170], [0.45, 195], [0.95, 430], [1.15, 400]], p),
    shape: [[0, 0], [0.3, 0.8], [0.9, 1], [1.15, 0]],
    gain: 0.3, rough: 0.6,
  })
  moan(c, deep, t + 1.25, {
    pitch: times([[0, 620], [0.3, 540], [0.7, 300], [0.9, 335]], p),
    shape: [[0, 0], [0.12, 1], [0.6, 0.8], [0.9, 0]],
    gain: 0.22, rough: 0.6,
  })
  moan(c, flutterInto(c, deep, t + 2.2, 0.95, { rate: 9, depth: 0.7 }), t + 2.2, {
    pitch: times([[0, 165], [0.5, 138], [0.9, 185]], p),
    shape: [[0, 0], [0.2, 1], [0.65, 0.9], [0.95, 0]],
    gain: 0.3, rough: 2.2,
  })
}
