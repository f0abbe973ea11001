// Speaks every line that is new or was reworded: npm run voices
// Lets a recogniser listen to all of them, or to those with a word in their files' names:
//   npm run voices -- check fox-crow
// The programs it needs are free packages of Debian and Ubuntu; the recordings are kept with the project,
// so nobody else needs them.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join, posix } from 'node:path'
import { hear } from './voices/hear'
import { SOURCES } from './voices/sources'
import { type Line, speak } from './voices/speak'

const PACKAGES = 'festival festvox-us-slt-hts htsengine flite1-dev gcc libc6-dev vorbis-tools'
const TO_CHECK = 'sox libsox-fmt-all pocketsphinx pocketsphinx-en-us'

export default async function voices([command = '', ...words]: string[]) {
  try {
    if (command === 'check') check(words)
    else for (const list of new Set(SOURCES.map(source => source.words))) record(list)
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error
    console.error(`A program is missing. On Debian and Ubuntu: apt install ${PACKAGES} ${TO_CHECK}`)
    process.exitCode = 1
  }
}

/** Both by the recordings' paths from the list's folder. The page reads only the first. */
interface WordList {
  lines?: Record<string, string>
  spoken?: Record<string, string>
}

/** What a recording depends on besides its words; nothing when the mascot or the narrator reads them as shown. */
function manner({ text, speak = text, voice }: Line): string | undefined {
  if (speak !== text) return `${voice}: ${speak}`
  return voice === 'mibbo' || voice === 'narrator' ? undefined : voice
}

/** Brings a list of words, and the recordings in its folder, up to date. */
function record(list: string) {
  const folder = dirname(list)
  const lines = SOURCES.flatMap(source => (source.words === list ? source.lines : []))
  const keyOf = (line: Line) => posix.relative(folder, line.file)
  const old: WordList = existsSync(list) ? JSON.parse(readFileSync(list, 'utf8')) : {}
  const isRecorded = (line: Line) =>
    old.lines?.[keyOf(line)] === line.text &&
    old.spoken?.[keyOf(line)] === manner(line) &&
    existsSync(line.file)
  const fresh = lines.filter(line => !isRecorded(line))
  if (fresh.length) speak(fresh)
  for (const line of fresh) console.log(`${keyOf(line)}  ${line.text}`)

  mkdirSync(folder, { recursive: true })
  const known = new Set(lines.map(line => join(line.file)))
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (name.endsWith('.ogg') && !known.has(join(folder, name))) rmSync(join(folder, name))
  }
  const byKey = (value: (line: Line) => string | undefined) =>
    lines.some(value) ? Object.fromEntries(lines.map(line => [keyOf(line), value(line)])) : undefined
  writeFileSync(
    list,
    `${JSON.stringify({ lines: byKey(line => line.text), spoken: byKey(manner) }, null, 2)}\n`,
  )
  console.log(`${list}: ${fresh.length ? `${fresh.length} lines spoken` : 'every line is spoken already'}.`)
}

function check(words: string[]) {
  const lines = SOURCES.flatMap(source => source.lines).filter(
    ({ file }) => !words.length || words.some(word => file.includes(word)),
  )
  if (!lines.length) return console.log(`No recording has "${words.join('" or "')}" in its name.`)
  const heard = hear(lines).sort((a, b) => b.wrong - a.wrong)
  const mean = heard.reduce((sum, one) => sum + one.wrong, 0) / heard.length
  for (const { line, heard: text, wrong } of heard.slice(0, 15)) {
    console.log(`${String(Math.round(wrong * 100)).padStart(4)} %  ${line.text}  |  heard: ${text}`)
  }
  console.log(`On average ${Math.round(mean * 100)} % of the words were misheard.`)
  const lost = heard.filter(one => one.wrong > 0.5)
  for (const { line } of lost) console.error(`Mostly misheard, please reword: ${line.file}`)
  if (lost.length) process.exitCode = 1
}
