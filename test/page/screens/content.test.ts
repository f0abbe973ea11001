// What a family finds in the studio, counted, and that whatever the kingdom and the lessons ask for is there.
// The films are asked the same in stories/scripts.test.ts.
import { expect, test, vi } from 'vitest'
import '../../../app/code/audio/packs'
import * as sfx from '../../../app/code/audio/effects'
import { SFX_LIBRARY } from '../../../app/code/audio/effects/registry'
import { MIBBO_LINES } from '../../../app/code/audio/mibbo-lines'
import { TUNES, tuneById } from '../../../app/code/audio/music'
import { BACKDROPS } from '../../../app/code/backdrops/library'
import '../../../app/code/backdrops/packs'
import { el } from '../../../app/code/core/elements'
import { LESSONS } from '../../../app/code/screens/lessons/list'
import { lessonVoiceLines } from '../../../app/code/screens/lessons/words'
import { drawKingdom } from '../../../app/code/screens/title/kingdom/frame'
import { KingdomWorld } from '../../../app/code/screens/title/kingdom/world'
import { SECRETS } from '../../../app/code/screens/title/secrets'
import { buildKingdom } from '../../../app/code/screens/title/things'
import { CATEGORIES, categoryItems } from '../../../app/code/stickers/catalog'
import * as sprites from '../../../app/code/stickers/sprites'
import { STORIES } from '../../../app/code/stories'
import { narration } from '../../../app/code/stories/narration'
import { openStage } from '../hand'

vi.mock('../../../app/code/audio/effects', { spy: true })
vi.mock('../../../app/code/stickers/sprites', { spy: true })

test('nothing is missing', () => {
  const tab = (id: string) => categoryItems(CATEGORIES.find(category => category.id === id)!).length
  const things = CATEGORIES.flatMap(category => categoryItems(category)).filter(
    ({ kind }) => kind === 'thing',
  )
  const spoken = [...STORIES.flatMap(narration), ...MIBBO_LINES, ...lessonVoiceLines()]
  const shelves: [name: string, holds: number, atLeast: number][] = [
    ['people', tab('people'), 652],
    ['friends', tab('pals'), 374],
    ['animals', tab('animals'), 446],
    ['robots', tab('robots'), 312],
    ['things', things.length, 531],
    ['backgrounds', BACKDROPS.length, 321],
    ['tunes', TUNES.length, 83],
    ['effects', SFX_LIBRARY.length, 412],
    ['films', STORIES.length, 9],
    ['lessons', LESSONS.length, 8],
    ['secrets', SECRETS.length, 12],
    ['recordings', spoken.length, 330],
  ]
  expect(shelves.filter(([, holds, atLeast]) => holds < atLeast)).toEqual([])
})

test('the kingdom names no sound and no character that is not there', () => {
  const canvas = el('canvas', { width: 1280, height: 720 })
  const ctx = canvas.getContext('2d')!
  const world = new KingdomWorld(canvas, () => {})
  buildKingdom(world)
  const wait = (seconds: number) => {
    for (let i = 0; i < seconds * 20; i++) world.update(0.05)
  }
  // Three quick taps wake most of what sleeps in it.
  const tapEverything = () => {
    for (const thing of [...world.things])
      for (const [x, y] of thing.spot?.(0) ?? []) {
        for (let i = 0; i < 3; i++) {
          thing.click?.(x, y)
          wait(0.5)
        }
        drawKingdom(ctx, world)
      }
  }
  tapEverything()
  world.setNight(true)
  wait(3)
  tapEverything()

  const sounds = vi.mocked(sfx.play).mock.calls.map(([name]) => name)
  expect(new Set(sounds).size).toBeGreaterThan(30)
  expect(sounds.filter(name => !sfx.soundNames().includes(name))).toEqual([])
  const { calls, results } = vi.mocked(sprites.getSprite).mock
  expect(calls.length).toBeGreaterThan(7)
  expect(calls.filter((_, i) => !results[i].value)).toEqual([])
  expect(tuneById('court-welcome')).not.toBeNull()
})

test.each([
  ['actors', 0],
  ['moves', 1],
  ['sound', 1],
  ['share', 1],
])('the lesson %s finds its scenery and its actors', (id, actors) => {
  const movie = openStage()
  LESSONS.find(lesson => lesson.id === id)!.setup!()
  expect(movie.backdropOf(movie.frames[0])!.empty).toBe(false)
  expect(movie.actors.map(({ kind, ref }) => sprites.hasSprite(kind, ref))).toEqual(Array(actors).fill(true))
})
