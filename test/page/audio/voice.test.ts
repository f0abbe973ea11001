import { beforeAll, expect, test, vi } from 'vitest'
import { initAudio } from '../../../app/code/audio/engine'
import { MIBBO_LINES, mibboFile, mibboGroup, mibboLine } from '../../../app/code/audio/mibbo-lines'
import { hushVoice, loadVoice, setTalk, speakFile, talkOn, voiceBusy } from '../../../app/code/audio/voice'
import { set } from '../../../app/code/model/state'

beforeAll(() => initAudio())

const line = mibboLine('secret-found')!
const url = mibboFile(line.id)

test('every line has a recording of exactly its words', async () => {
  const { lines } = await (await fetch('voice/voice.json')).json()
  expect(MIBBO_LINES.map(({ id }) => lines[`mibbo/${id}.ogg`])).toEqual(MIBBO_LINES.map(({ text }) => text))
  const sounds = await Promise.all(MIBBO_LINES.map(({ id }) => loadVoice(mibboFile(id))))
  for (const sound of sounds) expect(sound?.duration).toBeGreaterThan(0.4)
})

test('groups keep their order', () => {
  expect(mibboGroup('secret').map(one => one.id)).toEqual(['secret-found', 'secret-shh', 'secret-sharp'])
  expect(mibboGroup('constructor')).toEqual([])
})

test('who could not be heard once is heard the next time', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('Not found', { status: 500 }))
  expect(await speakFile(url, { text: line.text })).toBe(false)
  expect(log).toHaveBeenCalledOnce()
  expect(await speakFile(url, { text: line.text })).toBe(true)
})

test('a line is heard to its end, unless its words were changed', async () => {
  expect(await speakFile(url, { text: line.text })).toBe(true)
  expect(await speakFile(url, { text: `${line.text}!` })).toBe(false)
  expect(await speakFile('voice/mibbo/nobody.ogg')).toBe(false)
  expect(voiceBusy()).toBe(false)
})

test('the newest line wins, and switching the voice off stops it at once', async () => {
  const start = vi.spyOn(AudioBufferSourceNode.prototype, 'start')
  const first = speakFile(url, { text: line.text })
  const second = speakFile(mibboFile('secret-all'))
  expect(await first).toBe(false)
  await vi.waitFor(() => expect(start).toHaveBeenCalledOnce())
  expect(voiceBusy()).toBe(true)
  setTalk(false)
  expect(await second).toBe(false)
  expect([voiceBusy(), talkOn(), await speakFile(url)]).toEqual([false, false, false])
  expect(await speakFile(url, { force: true })).toBe(true)
  setTalk(true)
  hushVoice()
})

test("nobody talks into a child's recording; her actors' moves are recorded without a microphone", async () => {
  const cutOff = speakFile(mibboFile('secret-all'))
  set('recording', 'voice')
  expect([await cutOff, await speakFile(url)]).toEqual([false, false])
  set('recording', 'moves')
  expect(await speakFile(url)).toBe(true)
  set('recording', null)
})
