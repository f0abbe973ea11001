import { expect, test } from 'vitest'
import { getBuffer, makeClip, setBuffer } from '../../../app/code/audio/clips'
import { initAudio } from '../../../app/code/audio/engine'
import { Movie } from '../../../app/code/model/movie'
import { soundsAhead } from '../../../app/code/screens/shelf/sounds-ahead'
import { silentSong } from '../songs'

initAudio()

test('a film holds the sounds that are due, and gives the open project its own back', async () => {
  const movie = new Movie()
  const refs = ['first', 'middle', 'last']
  movie.clips = refs.map((ref, i) =>
    makeClip({ track: 'voice', kind: 'file', ref, name: ref, start: 100 * i, dur: 1 }),
  )
  const buffer = new AudioBuffer({ length: 100, sampleRate: 48000 })
  setBuffer('file:last', buffer)
  const atHand = () => refs.filter((_, i) => getBuffer(movie.clips[i]))

  const sounds = refs.map(ref => ({ ref, bytes: silentSong(1) }))
  const supply = soundsAhead({ movie, sounds, problems: [], seconds: 201, timing: [], chapters: [] })
  await expect.poll(atHand).toEqual(['first'])
  for (const [t, due] of [
    [80, 'middle'],
    [200, 'last'],
    // Back to the beginning, whose sound was let go.
    [0, 'first'],
  ] as const) {
    supply.keepUp(t)
    await expect.poll(atHand, { timeout: 60_000 }).toEqual([due])
  }
  supply.end()
  expect([atHand(), getBuffer(movie.clips[2])]).toEqual([['last'], buffer])
})

test('the tune of a chapter is there before anybody jumps to it', async () => {
  const movie = new Movie()
  const refs = ['bouncy', 'sleepy', 'spooky']
  movie.clips = refs.map((ref, i) =>
    makeClip({ track: 'music', kind: 'tune', ref, name: ref, start: 100 * i, dur: 100, loop: true }),
  )
  const chapters = [{ title: 'The end', t: 250, n: 2 }]
  const supply = soundsAhead({ movie, sounds: [], problems: [], seconds: 300, timing: [], chapters })
  const atHand = () => refs.filter((_, i) => getBuffer(movie.clips[i]))
  await expect.poll(atHand, { timeout: 60_000 }).toEqual(['bouncy', 'spooky'])
  supply.keepUp(150)
  await expect.poll(atHand, { timeout: 60_000 }).toEqual(['sleepy', 'spooky'])
  supply.end()
})
