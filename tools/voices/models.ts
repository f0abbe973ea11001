// Asks the voice models how a sentence goes: its pitch, its spectrum and how voiced it is, every 5 ms.
import { execFileSync } from 'node:child_process'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Character } from './characters'

/** Seconds from one frame to the next. */
export const HOP = 0.005

export interface Speech {
  frames: number
  /** The sample rate and the frequency warping of the model's spectra. */
  rate: number
  alpha: number
  /** The pitch of each frame, 0 where nothing is voiced. */
  pitch: number[]
  /** The spectrum of each frame as a mel-cepstrum. */
  spectrum: Float32Array[]
  /** How voiced five bands of each frame are, for the models that say so. */
  voiced: number[][] | null
}

export interface Sentence {
  text: string
  model: Character['model']
  pace: number
}

const FINE_MODEL = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice'

export function listen(sentences: Sentence[], dir: string): Speech[] {
  const out: Speech[] = []
  const numbered = sentences.map((sentence, i) => ({ ...sentence, i, file: join(dir, String(i)) }))

  const fine = numbered.filter(one => one.model === 'slt32')
  if (fine.length) {
    const script = fine.map(
      ({ text, file }) =>
        `(set! said (utt.synth (Utterance Text "${text.replace(/["\\]/g, '')}")))\n` +
        `(hts_dump_feats said hts_feats_list "${file}.lab")`,
    )
    writeFileSync(join(dir, 'fine.scm'), ['(voice_cmu_us_slt_arctic_hts)', ...script].join('\n'))
    execFileSync('festival', ['-b', join(dir, 'fine.scm')])
    for (const { i, file, pace } of fine) out[i] = fineSpeech(file, pace)
  }

  // The flite models answer in one run for each voice and pace.
  const voiceOf = (one: Sentence) => `${one.model} ${(1 / one.pace).toFixed(3)}`
  const others = numbered.filter(one => one.model !== 'slt32')
  for (const voice of new Set(others.map(voiceOf))) {
    const group = others.filter(one => voiceOf(one) === voice)
    const input = group.map(({ text, file }) => `${file}.par\t${text}\n`).join('')
    execFileSync(dumper(dir), voice.split(' '), { input })
    for (const { i, file } of group) out[i] = dumpedSpeech(readFloats(`${file}.par`))
  }
  return out
}

function readFloats(file: string) {
  const bytes = readFileSync(file)
  return new Float32Array(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length))
}

function fineSpeech(file: string, pace: number): Speech {
  const outputs = ['-om', `${file}.mgc`, '-of', `${file}.lf0`]
  execFileSync('hts_engine', ['-m', FINE_MODEL, '-r', String(pace), '-jm', '1', ...outputs, `${file}.lab`])
  const logPitch = readFloats(`${file}.lf0`)
  const spectra = readFloats(`${file}.mgc`)
  const order = spectra.length / logPitch.length
  return {
    frames: logPitch.length,
    rate: 32000,
    alpha: 0.45,
    pitch: Array.from(logPitch, v => (v > 0 ? Math.exp(v) : 0)),
    spectrum: Array.from(logPitch, (_, t) => spectra.subarray(t * order, (t + 1) * order)),
    voiced: null,
  }
}

function dumpedSpeech(data: Float32Array): Speech {
  const [rate, frames, channels, bands, alpha] = data
  const speech: Speech = { frames, rate, alpha, pitch: [], spectrum: [], voiced: [] }
  for (let t = 0, at = 6; t < frames; t++, at += channels + bands) {
    speech.pitch.push(data[at] > 40 ? data[at] : 0)
    speech.spectrum.push(data.subarray(at + 1, at + channels))
    speech.voiced?.push(
      Array.from(data.subarray(at + channels, at + channels + bands), x => x / Math.hypot(x, 1 - x)),
    )
  }
  return speech
}

/** The small program that questions the flite models, compiled into this run's own folder. */
function dumper(dir: string) {
  const source = join(import.meta.dirname, 'cgdump.c')
  const program = join(dir, 'cgdump')
  if (!existsSync(program)) {
    const voices = ['rms', 'awb', 'slt'].map(name => `-lflite_cmu_us_${name}`)
    execFileSync('gcc', [
      '-O1',
      '-w',
      source,
      '-o',
      program,
      ...voices,
      '-lflite_usenglish',
      '-lflite_cmulex',
      '-lflite',
      '-lm',
    ])
  }
  return program
}
