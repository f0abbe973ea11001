// Speaks lines into mono Vorbis files. `speak` is all that the tool knows of voices: others can take its place.
import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { characterOf, SPELLED, type Voice } from './characters'
import { melody } from './melody'
import { listen } from './models'
import { even, SAMPLE_RATE, sound, trim } from './sound'

export interface Line {
  /** Where the recording goes, ending in .ogg. */
  file: string
  text: string
  /** What the voice says in their place, where it stumbles over the words as they are shown. */
  speak?: string
  voice: Voice
}

/** The words as the models read them best. */
function readable(text: string) {
  let out = text
    .replaceAll('\u2019', "'")
    .replace(/[\u201c\u201d"]/g, '')
    .replace(/\s*(\u2014|\u2013|\u2026|\.\.\.)\s*/g, ', ')
  for (const [word, spelled] of Object.entries(SPELLED))
    out = out.replace(new RegExp(`\\b${word}\\b`, 'g'), spelled)
  return out
}

const sentencesOf = (text: string) =>
  (readable(text).match(/[^.!?]+[.!?]*/g) ?? []).map(one => one.trim()).filter(one => /\w/.test(one))

export function speak(lines: Line[]) {
  const dir = mkdtempSync(join(tmpdir(), 'voices-'))
  try {
    const sentences = lines.flatMap(line => {
      const character = characterOf(line.voice)
      return sentencesOf(line.speak ?? line.text).map(text => ({
        line,
        character,
        text,
        model: character.model,
        pace: character.pace,
      }))
    })
    const heard = listen(sentences, dir)
    const samples = sentences.map(({ character, text }, i) =>
      trim(sound(heard[i], melody(heard[i], character, text), character)),
    )
    for (const line of lines) {
      const parts = samples.filter((_, i) => sentences[i].line === line)
      write(line.file, even(concat(parts, characterOf(line.voice).gap)))
    }
  } finally {
    rmSync(dir, { recursive: true })
  }
}

function concat(parts: Float64Array[], gap: number) {
  const silence = Math.round(gap * SAMPLE_RATE)
  const length = parts.reduce((sum, part) => sum + part.length, silence * (parts.length - 1))
  const out = new Float64Array(length)
  let at = 0
  for (const part of parts) {
    out.set(part, at)
    at += part.length + silence
  }
  return out
}

function write(file: string, samples: Float64Array) {
  const raw = Buffer.from(Int16Array.from(samples, v => Math.round(v * 32767)).buffer)
  mkdirSync(dirname(file), { recursive: true })
  // A fixed serial number: the same words give the same file.
  const format = ['--raw', '--raw-rate', String(SAMPLE_RATE), '--raw-chan', '1', '--raw-bits', '16']
  execFileSync('oggenc', ['-Q', '-q', '2', '--serial', '1', ...format, '-o', file, '-'], { input: raw })
}
