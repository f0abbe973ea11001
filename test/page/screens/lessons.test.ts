import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { Hand } from '../hand'
import '../../../app/styles/widgets.css'
import '../../../app/code/backdrops/packs'
import { addActor, initActors, renderActors } from '../../../app/code/anim/actors'
import { addFrame, duplicateFrame } from '../../../app/code/anim/frames'
import { goToFrame, initPlayer } from '../../../app/code/anim/player'
import { initAudio } from '../../../app/code/audio/engine'
import { mibboLine } from '../../../app/code/audio/mibbo-lines'
import { loadVoice } from '../../../app/code/audio/voice'
import { emit } from '../../../app/code/core/bus'
import { canUndo } from '../../../app/code/core/history'
import { set, state } from '../../../app/code/core/state'
import { el, nextFrame } from '../../../app/code/core/util'
import { CONTROLS, type ControlId } from '../../../app/code/screens/controls'
import { lessonRunning, openLessons, startLesson, stopLesson } from '../../../app/code/screens/lessons'
import { aim } from '../../../app/code/screens/lessons/aim'
import { demoFor } from '../../../app/code/screens/lessons/demos'
import { newButton } from '../../../app/code/screens/lessons/detours'
import type { Lesson } from '../../../app/code/screens/lessons/lesson'
import { LESSONS } from '../../../app/code/screens/lessons/list'
import { furtherAlong } from '../../../app/code/screens/lessons/marks'
import { lessonVoiceLines } from '../../../app/code/screens/lessons/words'
import { buildStudio } from '../../../app/code/screens/studio'
import { clearBackdrop } from '../../../app/code/screens/studio/backdrop-picker'
import { setMode } from '../../../app/code/screens/studio/mode'
import { buildTimeline } from '../../../app/code/screens/timeline'
import { stageToClient } from '../../../app/code/paint/engine'
import { initStorage, newMovie, setLeaveQuestion } from '../../../app/code/storage'
import { TOOLS } from '../../../app/code/tools'
import { ACTOR_CONTROLS } from '../../../app/code/tools/actors/controls'
import { WIPES } from '../../../app/code/tools/eraser/wipes'
import { type Control, closeAll, keepBusy, openModal } from '../../../app/code/widgets'
import { fakeBridge } from '../bridge'

const { hooks, settings } = fakeBridge()
const app = el('div', { id: 'app' })
document.body.append(app, el('div', { id: 'overlay' }))
await page.viewport(1366, 768)

// This studio speaks a language that the lessons have never heard: they know its controls by their names.
const listed = [CONTROLS, ACTOR_CONTROLS].flatMap(list => Object.values<Control>(list))
for (const one of [...listed, ...TOOLS]) Object.assign(one, { label: one.label && 'Blub', tip: 'Blubber' })
for (const wipe of WIPES) Object.assign(wipe, { name: 'Blub' })

const nothing = () => {}
initAudio()
buildTimeline(
  buildStudio(app, {
    home: nothing,
    save: nothing,
    gallery: nothing,
    savePicture: nothing,
    showTime: nothing,
    exportMovie: nothing,
    backdrops: nothing,
    help: openLessons,
    settings: nothing,
    quit: nothing,
  }).timeline,
)
initPlayer()
initActors()
initStorage(renderActors)

const [doodle, magic, scene, flipbook, actors, moves, sound, share] = LESSONS

const find = (selector: string) => document.querySelector<HTMLElement>(selector)
const step = () => document.querySelectorAll('.lesson-dots > .is-on').length
const tip = () => find('.lesson-tip')!.textContent

/** The lesson looks at the studio, the test's own clock jumps ahead, and the lesson looks again. */
async function wait(ms: number) {
  await nextFrame()
  vi.advanceTimersByTime(ms)
  await nextFrame()
  await nextFrame() // the pointers follow a frame later
}

/** Long enough for a step that is done to be cheered. */
const cheer = () => wait(900)

const ringBox = ({ x, y, r }: { x: number; y: number; r: number }) => ({
  x: x - r,
  y: y - r,
  w: 2 * r,
  h: 2 * r,
})

const draw = (x = 200) =>
  new Hand().stroke([
    [x, 300],
    [x + 60, 360],
  ])

function skipTo(number: number) {
  while (step() < number) find('.lesson-skip')!.click()
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] })
  Object.assign(settings, { readAloud: false, lessonsDone: undefined })
  hooks.before = nothing
  newMovie('picture')
})

afterEach(() => {
  stopLesson()
  closeAll()
  vi.advanceTimersByTime(1000)
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('every step has a recording of exactly its words', async () => {
  const { lines } = await (await fetch('voice/voice.json')).json()
  const steps = lessonVoiceLines()
  expect(steps.map(({ text }) => text)).toEqual(LESSONS.flatMap(one => one.steps.map(({ say }) => say)))
  for (const { file, text } of steps) expect(lines[file.replace('voice/', '')]).toBe(text)
  for (const sound of await Promise.all(steps.map(({ file }) => loadVoice(file))))
    expect(sound?.duration).toBeGreaterThan(1)
})

// ---------------------------------------------------------------- starting, stopping and finishing

test('a lesson does not replace a painting that could not be saved', async () => {
  vi.spyOn(console, 'error').mockImplementation(nothing)
  const painting = state.movie
  hooks.before = () => Promise.reject(new Error('The disk is full'))
  setLeaveQuestion(async () => false)
  draw()
  await startLesson(doodle)
  expect(state.movie).toBe(painting)
  expect(lessonRunning()).toBe(false)
})

test('a stopped lesson is carried on at its step, but only in its own project', async () => {
  await startLesson(moves)
  expect([state.movie!.actors.length, canUndo()]).toEqual([1, false])
  skipTo(4)
  find('.lesson-corner .btn--red')!.click()
  find('.modal-foot .btn')!.click()
  await wait(1000)
  expect(lessonRunning()).toBe(false)
  expect(find('.top-actions .is-calling')?.dataset.control).toBe('help')

  await openLessons()
  expect(find('.lesson-carry-on')?.dataset.tip).toBe('Go back to step 4 of 13')
  closeAll()
  await wait(1000)
  newMovie('picture')
  await openLessons()
  expect(find('.lesson-carry-on')).toBeNull()
})

test('opening another project ends the lesson', async () => {
  await startLesson(doodle)
  newMovie('movie')
  expect([lessonRunning(), find('.lesson')]).toEqual([false, null])
})

test('the last lesson adds its star to the others, and leads to no further one', async () => {
  settings.lessonsDone = { doodle: true }
  await startLesson(share)
  skipTo(5)
  find('.lesson-next')!.click()
  await wait(100)
  expect(settings.lessonsDone).toEqual({ doodle: true, share: true })
  expect([...document.querySelectorAll('.modal-foot .btn')].map(one => one.textContent)).toEqual([
    'Keep playing',
  ])
})

// ---------------------------------------------------------------- the checks

test('Skip during a cheer moves on by one step only', async () => {
  await startLesson(doodle)
  set('color', '#123456')
  await wait(100)
  skipTo(2)
  await cheer()
  expect(step()).toBe(2)
})

test.for<[string, Lesson, number, string]>([
  ['colour', doodle, 1, '.swatch.is-on'],
  ['size', doodle, 3, '.size-dot.is-on'],
  ['pen', doodle, 4, '.options .cell.is-on'],
  ['dance', actors, 5, '.actor-tab-body .cell.is-on'],
  ['pose', actors, 8, '.actor-tab-body .cell.is-on'],
])('whoever likes the %s that is chosen already may press that', async ([, lesson, number, chosen]) => {
  await startLesson(lesson)
  skipTo(number)
  if (lesson === actors) {
    set('tool', 'actors')
    addActor('toon', 'fox')
  }
  if (number === 8) find('[data-control=pose]')!.click()
  await cheer()
  expect(step()).toBe(number)
  find(chosen)!.click()
  await cheer()
  expect(step()).toBe(number + 1)
})

test('plain white for a white page is a choice of a background', async () => {
  await startLesson(scene)
  clearBackdrop()
  await cheer()
  expect(step()).toBe(2)
})

test('looking at a fuller frame, or copying it, is not drawing', async () => {
  await startLesson(flipbook)
  draw()
  await cheer()
  addFrame()
  await cheer()
  goToFrame(0)
  await cheer()
  duplicateFrame()
  await cheer()
  expect(step()).toBe(3)
  draw(500)
  await cheer()
  expect(step()).toBe(4)
})

test('a saved picture is cheered only once its dialog has come and gone', async () => {
  await startLesson(doodle, { at: 7 })
  const release = keepBusy()
  emit('picture:saved', 'doodle.png')
  await cheer()
  expect(lessonRunning()).toBe(true)
  release()
  await cheer()
  expect(lessonRunning()).toBe(false)
})

test("the fox's walk is forgotten before it is pinned", async () => {
  await startLesson(moves)
  const [fox] = state.movie!.actors
  fox.track = [0, 1, 2, 3, 4, 5].map(t => ({ t, x: 400 + 50 * t, y: 470, s: 1, r: 0, f: false }))
  skipTo(5)
  expect(fox.track).toHaveLength(6)
  skipTo(6)
  expect(fox.track).toEqual([])
})

test.for([
  { x: 200, way: 1 },
  { x: 1150, way: -1 },
])('from a drawing at $x the next ring stays on the paper', async ({ x, way }) => {
  await startLesson(flipbook)
  draw(x)
  addFrame()
  const { from, to } = furtherAlong()!
  expect(Math.abs(from.x - (x + 30))).toBeLessThan(12)
  expect(Math.sign(to.x - from.x)).toBe(way)
})

// ---------------------------------------------------------------- showing how

test.each(LESSONS)(
  'in $title the see-through hand begins where it points, and keeps to its mark',
  async lesson => {
    await startLesson(lesson)
    for (const [i, one] of lesson.steps.entries()) {
      skipTo(i + 1)
      await wait(0)
      // A step that only explains points at Next.
      if (!one.until) continue
      const target = aim(one, 0)
      const mark = one.mark?.() ?? null
      const demo = target && demoFor(one, target, mark)
      expect(demo?.length, one.say).toBeTruthy()
      const { left, top, width, height } = target!.box
      expect(demo![0].x > left && demo![0].x < left + width, one.say).toBe(true)
      expect(demo![0].y > top && demo![0].y < top + height, one.say).toBe(true)
      if (mark) {
        const area = 'to' in mark ? ringBox(mark.to) : mark
        const [from, to] = [stageToClient(area.x, area.y), stageToClient(area.x + area.w, area.y + area.h)]
        const outside = demo!.filter(({ x, y }) => x < from.x || x > to.x || y < from.y || y > to.y)
        expect(outside, one.say).toEqual([])
        // The next ring lies beside what was drawn in this one.
        new Hand().stroke([
          [area.x + area.w / 2, area.y + area.h / 2],
          [area.x + area.w / 2 + 30, area.y + area.h / 2 + 30],
        ])
      } else if (one.point === newButton) addFrame()
    }
  },
)

// ---------------------------------------------------------------- the way on

test.for<[string, Lesson, number, () => void, ControlId]>([
  ['another tool', magic, 2, () => set('tool', 'eraser'), 'magic'],
  ['the other tab', sound, 2, () => set('timelineTab', 'frames'), 'soundTab'],
  ['the timeline tucked away', flipbook, 2, () => setMode('picture'), 'makeItMove'],
  ['no recording', moves, 3, () => find('.actor-tab:last-of-type')!.click(), 'recordMoves'],
])('with %s, the ring is on what brings the control back', async ([, lesson, number, mischief, id]) => {
  await startLesson(lesson)
  mischief()
  await wait(100)
  expect((aim(lesson.steps[number - 1], 0)!.element as HTMLElement).dataset.control).toBe(id)
})

test('help rises while nothing happens, and starts over at a dialog that is in the way', async () => {
  await startLesson(doodle)
  const help = () => [Boolean(find('.lesson-spot.is-on')), tip(), Boolean(find('.lesson-skip.is-calling'))]
  await wait(6900)
  expect(help()).toEqual([false, '', false])
  await wait(200)
  expect(help()).toEqual([true, '', false])
  await wait(11_000)
  expect(help()).toEqual([true, mibboLine('lesson-look')!.text, false])
  await wait(20_000)
  expect(help()).toEqual([true, mibboLine('lesson-skip')!.text, true])

  openModal({ title: 'Something else', body: [] })
  await wait(100)
  expect(find('.lesson-spot.is-on, .lesson-skip.is-calling')).toBeNull()
  await wait(18_000)
  expect(tip()).toBe(mibboLine('lesson-close')!.text)
})

test('Skip glows also when there is nothing to point at, and the check is broken', async () => {
  vi.spyOn(console, 'warn').mockImplementation(nothing)
  const until = () => {
    throw new Error('Broken')
  }
  await startLesson({ ...doodle, steps: [{ say: 'Press it.', point: '.nowhere', until }] })
  for (const quiet of [7000, 11_000, 20_100]) await wait(quiet)
  expect(find('.lesson-skip.is-calling')).not.toBeNull()
})
