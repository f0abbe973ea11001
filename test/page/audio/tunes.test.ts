// Every tune of the jukebox, one test each: `-t troy-` picks some ids.
import { beforeEach, describe, expect, test, vi } from 'vitest'
import {
  type ParsedNote,
  parseChord,
  parseNotes,
  renderTune,
  stepsPerBar,
  TUNES,
  type Tune,
  tuneProblems,
  tuneSeconds,
  tunesIn,
} from '../../../app/code/audio/music'
import { seeded } from '../../../app/code/core/util'
import { loudest, RATE } from '../hear'

const warn = vi.spyOn(console, 'warn')
await import('../../../app/code/audio/packs')
const warnings = [...warn.mock.calls]
warn.mockRestore()

beforeEach(() => {
  const { random } = Math
  Math.random = seeded(1)
  return () => {
    Math.random = random
  }
})

const ids = (tunes: Tune[]) => tunes.map(({ id }) => id)
const words = (text: string) => text.trim().split(/\s+/)

test('the packs load behind the first tunes without a warning', () => {
  expect(warnings).toEqual([])
  expect(ids(TUNES.slice(0, 10))).toEqual(
    words('bouncy spooky disco jungle sleepy robot pirate funky march chip'),
  )
  expect(ids(tunesIn('adventure').slice(0, 2))).toEqual(['pirate', 'march'])
  expect(tunesIn('nothing')).toEqual([])
})

/** Saved movies name these ids, and are cut to these lengths in seconds. */
const SECTIONS = {
  court: `
    court-welcome:53.33 court-procession:41.74 court-dance:27.83 court-minstrel:48.00 court-tournament:32.00
    court-quest:30.48 court-dragon:50.53 court-forest:53.33 court-fairies:31.30 court-ball:36.00
    court-lullaby:57.60 court-rome:38.40 court-lyre:45.71 court-tavern:30.32 court-viking:45.71
    court-swordfight:25.26 court-lament:43.64 court-fair:29.09
    troy-theme:57.60 troy-olympus:43.64 troy-ida:43.20 troy-voyage:40.00 troy-battle:40.00
    troy-lament:56.47 troy-horse:51.43`,
}

test.each(Object.entries(SECTIONS))('the section %s keeps its tunes, in order', (section, listed) => {
  expect(ids(tunesIn(section)).map(id => `${id}:${tuneSeconds(id).toFixed(2)}`)).toEqual(words(listed))
})

// ---------------------------------------------------------------- the notes

const melodies = ({ lead, lead2 }: Tune) => (lead2 ? [lead.notes, lead2.notes] : [lead.notes])

function inChord(tune: Tune, { step, midis }: ParsedNote) {
  const bars = step / stepsPerBar(tune)
  const names = [tune.prog[Math.floor(bars)]].flat()
  const { pc, tones } = parseChord(names[Math.floor((bars % 1) * names.length)])
  return midis.every(midi => tones.includes((midi - pc) % 12))
}

/** The leaps and lengths of a tune's first four bars, which are the same in any key. */
function opening(tune: Tune) {
  const notes = parseNotes(tune.lead.notes).filter(({ step }) => step < 4 * stepsPerBar(tune))
  return notes.map(({ step, midis }) => `${step}:${midis[0] - notes[0].midis[0]}`).join(' ')
}

describe.each(TUNES.map(tune => [tune.id, tune] as const))('%s', (id, tune) => {
  test('keeps the rules, and every bar is full', () => {
    expect(tuneProblems(tune)).toEqual([])
    // One bar too long and the next too short add up, and would put the notes between off their chords.
    for (const bar of melodies(tune).flatMap(notes => notes.split('|'))) {
      expect(parseNotes(bar).totalSteps, bar).toBe(stepsPerBar(tune))
    }
  })

  test('has a melody of its own that goes with its chords', () => {
    expect(ids(TUNES.filter(other => opening(other) === opening(tune)))).toEqual([id])
    for (const notes of melodies(tune)) {
      const strong = parseNotes(notes).filter(({ step }) => step % (stepsPerBar(tune) / 2) === 0)
      const fitting = strong.filter(note => inChord(tune, note))
      expect(fitting.length).toBeGreaterThanOrEqual(0.6 * strong.length)
    }
  })

  test('renders whole and without a seam', async () => {
    const loop = await renderTune(id)
    expect(loop.length).toBe(Math.round(tuneSeconds(id) * RATE))
    const channels = [0, 1].map(channel => loop.getChannelData(channel))
    expect(Math.max(...channels.map(loudest))).toBeCloseTo(0.8, 5)
    for (const x of channels) {
      // A string that is plucked on the first beat starts with a step, as it does anywhere in the tune.
      // Plucks are made of noise, so by chance that one may be the largest by a little.
      const steps = x.subarray(1).map((v, i) => v - x[i])
      expect(Math.abs(x[0] - x[x.length - 1])).toBeLessThan(1.25 * loudest(steps))
    }
  })
})
