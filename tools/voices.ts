// Speaks every line that is new or was reworded: npm run voices
// Lets a recogniser listen to all of them: npm run voices -- check
// The programs it needs are free packages of Debian and Ubuntu; the recordings are kept with the project,
// so nobody else needs them.
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { MIBBO_LINES, mibboFile } from '../app/code/audio/mibbo-lines'
import { hear } from './voices/hear'
import { type Line, speak } from './voices/speak'

const WORDS = 'app/voice/voice.json'
const PACKAGES = 'festival festvox-us-slt-hts htsengine flite1-dev gcc libc6-dev vorbis-tools'
const TO_CHECK = 'sox libsox-fmt-all pocketsphinx pocketsphinx-en-us'

/** Every line of the packaged speech. */
const lines: Line[] = MIBBO_LINES.map(({ id, text }) => ({
  file: join('app', mibboFile(id)),
  text,
  voice: 'mibbo',
}))

const keyOf = (line: Line) => line.file.replace('app/voice/', '')

export default async function voices([command = '']: string[]) {
  try {
    if (command === 'check') check()
    else record()
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error
    console.error(`A program is missing. On Debian and Ubuntu: apt install ${PACKAGES} ${TO_CHECK}`)
    process.exitCode = 1
  }
}

function record() {
  const spoken: Record<string, string> = existsSync(WORDS)
    ? JSON.parse(readFileSync(WORDS, 'utf8')).lines
    : {}
  const fresh = lines.filter(line => spoken[keyOf(line)] !== line.text || !existsSync(line.file))
  if (fresh.length) speak(fresh)
  for (const line of fresh) console.log(`${keyOf(line)}  ${line.text}`)

  const keys = new Set(lines.map(keyOf))
  for (const file of readdirSync('app/voice', { recursive: true, encoding: 'utf8' })) {
    if (file.endsWith('.ogg') && !keys.has(file)) rmSync(join('app/voice', file))
  }
  const words = Object.fromEntries(lines.map(line => [keyOf(line), line.text]))
  writeFileSync(WORDS, `${JSON.stringify({ lines: words }, null, 2)}\n`)
  console.log(fresh.length ? `${fresh.length} lines spoken.` : 'Every line is spoken already.')
}

function check() {
  const heard = hear(lines).sort((a, b) => b.wrong - a.wrong)
  const mean = heard.reduce((sum, one) => sum + one.wrong, 0) / heard.length
  for (const { line, heard: text, wrong } of heard.slice(0, 15)) {
    console.log(`${String(Math.round(wrong * 100)).padStart(4)} %  ${line.text}  |  heard: ${text}`)
  }
  console.log(`On average ${Math.round(mean * 100)} % of the words were misheard.`)
  const lost = heard.filter(one => one.wrong > 0.5)
  for (const { line } of lost) console.error(`Mostly misheard, please reword: ${keyOf(line)}`)
  if (lost.length) process.exitCode = 1
}
