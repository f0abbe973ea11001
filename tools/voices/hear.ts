// Lets a speech recogniser listen to recordings: what it mishears, a child may mishear too.
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { characterOf } from './characters'
import type { Line } from './speak'

const MODEL = '/usr/share/pocketsphinx/model/en-us'

export interface Heard {
  line: Line
  heard: string
  /** The share of the words that came out wrong. */
  wrong: number
}

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('\u2019', "'")
    .replace(/[^a-z' ]/g, ' ')
    .split(' ')
    .filter(Boolean)

/** How many words must be changed, added or left out to turn one list into the other. */
function distance(a: string[], b: string[]) {
  let row = b.map((_, i) => i + 1)
  row.unshift(0)
  for (const [i, x] of a.entries()) {
    const next = [i + 1]
    for (const [j, y] of b.entries())
      next.push(Math.min(row[j + 1] + 1, next[j] + 1, row[j] + (x === y ? 0 : 1)))
    row = next
  }
  return row[b.length]
}

export function hear(lines: Line[]): Heard[] {
  const dir = mkdtempSync(join(tmpdir(), 'hear-'))
  try {
    for (const [i, line] of lines.entries()) {
      // The recogniser only knows grown-ups: a small throat is made big again first.
      const { size } = characterOf(line.voice)
      const grown = [
        'speed',
        String(1 / size),
        'rate',
        '16000',
        'tempo',
        '-s',
        String(size),
        'pad',
        '0.25',
        '0.25',
      ]
      // With -R the same recording always gives the same sound, and so the same verdict.
      execFileSync('sox', ['-V1', '-R', line.file, '-b', '16', join(dir, `${i}.wav`), 'gain', '-4', ...grown])
    }
    writeFileSync(join(dir, 'list'), lines.map((_, i) => `${i}\n`).join(''))
    const options = {
      adcin: 'yes',
      adchdr: '44',
      cepdir: dir,
      cepext: '.wav',
      ctl: join(dir, 'list'),
      hyp: join(dir, 'heard'),
      hmm: `${MODEL}/en-us`,
      lm: `${MODEL}/en-us.lm.bin`,
      dict: `${MODEL}/cmudict-en-us.dict`,
      cmn: 'batch',
      remove_noise: 'no',
      remove_silence: 'no',
    }
    execFileSync(
      'pocketsphinx_batch',
      Object.entries(options).flatMap(([key, value]) => [`-${key}`, value]),
      {
        stdio: 'ignore',
      },
    )
    const heard = new Map(
      readFileSync(join(dir, 'heard'), 'utf8')
        .split('\n')
        .flatMap(row => {
          const found = /^(.*) \((\d+) -?\d+\)$/.exec(row)
          return found ? [[Number(found[2]), found[1].replace(/\(\d\)/g, '')] as const] : []
        }),
    )
    return lines.map((line, i) => {
      const words = wordsOf(line.text)
      const text = heard.get(i) ?? ''
      return { line, heard: text, wrong: distance(words, wordsOf(text)) / words.length }
    })
  } finally {
    rmSync(dir, { recursive: true })
  }
}
