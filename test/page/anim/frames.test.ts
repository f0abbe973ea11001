import { beforeEach, expect, test, vi } from 'vitest'
import { basePose, makeActor } from '../../../app/code/anim/actors'
import * as edits from '../../../app/code/anim/frames'
import { goToFrame } from '../../../app/code/anim/player'
import { makeClip } from '../../../app/code/audio/clips'
import { initAudio } from '../../../app/code/audio/engine'
import { MAX_FRAMES } from '../../../app/code/core/config'
import { el } from '../../../app/code/core/elements'
import { canUndo, redo, reset, undo } from '../../../app/code/core/history'
import { set, state } from '../../../app/code/core/state'
import { Frame, Movie } from '../../../app/code/model/movie'
import { initStage, stage } from '../../../app/code/paint/engine'

initAudio()
initStage(document.body)
document.body.append(el('div', { id: 'overlay' }))

let movie: Movie

/** The flipbook in short: each frame's letter, hold and scene, with the current one in brackets. */
let names: Map<Frame, string>
function shown() {
  const scenes = [...movie.backdrops.keys()]
  return movie.frames
    .map((frame, i) => {
      if (!names.has(frame)) names.set(frame, 'abcdefghij'[names.size])
      const text = `${names.get(frame)}${frame.hold}${'xyz'[scenes.indexOf(frame.bgId)]}`
      return i === state.frameIndex ? `[${text}]` : text
    })
    .join(' ')
}

beforeEach(() => {
  movie = new Movie()
  movie.frames.push(new Frame(movie.frames[0].bgId), new Frame(movie.frames[0].bgId))
  movie.frames[1].hold = 3
  Object.assign(state, { movie, frameIndex: 0, time: 0 })
  names = new Map()
  reset()
  goToFrame(1)
  expect(shown()).toBe('a1x [b3x] c1x')
})

test.each<[string, () => void, after: string, undone: string]>([
  ['add', edits.addFrame, 'a1x b3x [d1x] c1x', 'a1x [b3x] c1x'],
  ['copy', edits.duplicateFrame, 'a1x b3x [d3x] c1x', 'a1x [b3x] c1x'],
  ['new scene', edits.addScene, 'a1x b3x c1x [d24y]', 'a1x [b3x] c1x'],
  ['delete', edits.deleteFrame, 'a1x [c1x]', 'a1x [b3x] c1x'],
  ['move', () => edits.moveFrame(0, 9), 'b3x c1x [a1x]', '[a1x] b3x c1x'],
  ['hold longer', () => edits.changeHold(1), 'a1x [b4x] c1x', 'a1x [b3x] c1x'],
])('%s, undo and redo', (_, edit, after, undone) => {
  edit()
  expect(shown()).toBe(after)
  undo()
  expect(shown()).toBe(undone)
  redo()
  expect(shown()).toBe(after)
  undo()
  expect(canUndo()).toBe(false)
})

const reopen = () => {
  movie = Movie.fromJSON(JSON.parse(JSON.stringify(movie)))
  set('movie', movie)
}
const hold = (by: number) => () => edits.changeHold(by)

test.each<[string, [edit: () => unknown, holds: number[]][]]>([
  [
    'a scene of one picture stands for a while, until its second makes it a flipbook',
    [
      [edits.addScene, [24, 24]],
      [edits.duplicateFrame, [24, 1, 1]],
      [edits.deleteFrame, [24, 24]],
      [() => edits.changeSpeed(-1), [24, 24]],
      [reopen, [24, 24]],
      [edits.addFrame, [24, 1, 1]],
    ],
  ],
  [
    'a number that a child has set stays, whatever it is',
    [
      [hold(1), [2]],
      [hold(-1), [1]],
      [edits.addScene, [1, 24]],
      [hold(-1), [1, 23]],
      [hold(1), [1, 24]],
      [reopen, [1, 24]],
      [edits.addFrame, [1, 24, 1]],
    ],
  ],
])('%s', (_, steps) => {
  movie.frames.length = 1
  goToFrame(0)
  for (const [edit, holds] of steps) {
    edit()
    expect(movie.frames.map(frame => frame.hold)).toEqual(holds)
  }
})

test('in a film from before, pictures stand or flash by as they did', () => {
  const scene = (seen: object) => ({ ...seen, bgId: movie.addBackdrop().id })
  const frames = [scene({ hold: 24, heldBy: 'scene' }), scene({ hold: 1 }), scene({ hold: 20 })]
  movie = Movie.fromJSON({ backdrops: [...movie.backdrops.keys()], frames })
  set('movie', movie)
  const stays = () => movie.frames.map((_, i) => movie.stayOf(i))
  expect(stays()).toEqual([24, 1, 20])
  goToFrame(0)
  edits.addFrame()
  expect(stays()).toEqual([1, 1, 1, 20])
})

test('what sounds and moves after a new scene waits until it is over', () => {
  movie.frames = [movie.frames[0], new Frame(movie.addBackdrop().id)]
  for (const frame of movie.frames) frame.hold = 16
  const pose = { y: 0, s: 1, r: 0, f: false }
  // A recorded run is parted where a scene opens.
  const walk = [0, 1.999, 2, 4].map(t => ({ t, x: 100 * t, ...pose, ...(t === 2 && { cut: true as const }) }))
  const actor = { ...makeActor('cut', 'none'), track: walk }
  movie.actors = [actor]
  const sound = (start: number) =>
    makeClip({ track: 'voice', kind: 'caption', ref: '', name: '', start, dur: 1 })
  movie.clips = [sound(0.5), sound(2)]
  const now = () => [
    movie.clips.map(({ start }) => start),
    [1, 2, 3, 4, 5, 6, 7].map(t => Math.round(basePose(actor, t).x)),
  ]
  const before = now()
  goToFrame(0)
  edits.addScene()
  expect(now()).toEqual([
    [0.5, 5],
    [100, 200, 200, 200, 200, 300, 400],
  ])
  undo()
  expect(now()).toEqual(before)
  goToFrame(1)
  edits.addScene()
  expect(now()).toEqual(before)
})

/** Three scenes of one picture each, which stand for three seconds. */
function threeScenes() {
  movie.frames = [0, 1, 2].map(() => new Frame(movie.addBackdrop().id))
  for (const frame of movie.frames) Object.assign(frame, { hold: 24, heldBy: 'scene' })
  goToFrame(0)
}
const times = (count: number, edit: () => unknown) => () => {
  for (let i = 0; i < count; i++) edit()
}
const on = (index: number, edit: () => unknown) => () => {
  goToFrame(index)
  edit()
}

test.each<[string, sounds: [start: number, dur: number][], [edit: () => unknown, starts: number[]][]]>([
  [
    'comes along with its scene, and goes with it',
    [
      [3, 1],
      [7, 1],
    ],
    [
      [edits.addFrame, [0.25, 4.25]],
      [edits.duplicateFrame, [0.375, 4.375]],
      [times(2, on(1, edits.deleteFrame)), [3, 7]],
      [on(1, edits.deleteFrame), [4]],
    ],
  ],
  [
    'is waited for',
    [
      [0, 2.5],
      [3, 1],
      [7, 1],
    ],
    [
      [edits.addFrame, [0, 2.5, 6.5]],
      [times(8, edits.addFrame), [0, 2.5, 6.5]],
      [times(14, edits.addFrame), [0, 3, 7]],
      [on(23, edits.addScene), [0, 6, 10]],
    ],
  ],
  [
    'comes along with every number that a child sets',
    [[3, 1]],
    [
      [hold(8), [4]],
      [hold(-8), [3]],
      [edits.addScene, [6]],
      [edits.addFrame, [3.25]],
      [times(21, hold(1)), [5.875]],
    ],
  ],
])('a voice %s', (_, sounds, steps) => {
  threeScenes()
  movie.clips = sounds.map(([start, dur]) =>
    makeClip({ track: 'voice', kind: 'rec', ref: '', name: '', start, dur }),
  )
  const starts = () => movie.clips.map(({ start }) => start)
  for (const [edit, after] of steps) {
    edit()
    expect(starts()).toEqual(after.map(start => expect.closeTo(start, 6)))
  }
  while (canUndo()) undo()
  expect(starts()).toEqual(sounds.map(([start]) => start))
})

test('a recorded move comes along with its scene, and none of it is lost', () => {
  threeScenes()
  const pose = { y: 0, s: 1, r: 0, f: false }
  /** Walks of two seconds each, ten steps a second. */
  const walk = (from: number) =>
    Array.from({ length: 21 }, (_, i) => ({
      t: from + i / 10,
      x: 100 * from + i,
      ...pose,
      ...(!i && { cut: true as const }),
    }))
  const actor = { ...makeActor('cut', 'none'), track: [...walk(0), ...walk(3), ...walk(7)] }
  movie.actors = [actor]
  const { track } = actor
  const begins = () => actor.track.filter(({ cut }) => cut).map(({ t }) => t)
  const edit: [edit: () => unknown, begins: number[]][] = [
    [edits.addFrame, [0, 2.125, 6.125]],
    [times(22, edits.addFrame), [0, 3, 7]],
    [on(22, edits.addScene), [0, 6, 10]],
    [edits.deleteFrame, [0, 3, 7]],
  ]
  for (const [change, after] of edit) {
    change()
    expect(begins()).toEqual(after)
    expect(actor.track.map(({ x }) => x)).toEqual(track.map(({ x }) => x))
  }
  while (canUndo()) undo()
  expect(actor.track).toBe(track)
})

test('deleting the last frame goes to the one before, and undo shows it again', () => {
  goToFrame(2)
  edits.deleteFrame()
  expect(shown()).toBe('a1x [b3x]')
  undo()
  expect(state.frameIndex).toBe(2)
})

test('a copy goes its own way', () => {
  const { cel } = movie.frames[1]
  stage.ctx.cel.fillRect(0, 0, 50, 50)
  cel.capture(stage.ctx.cel)
  edits.duplicateFrame()
  const copy = movie.frames[2].cel
  expect(copy.rle).toBe(cel.rle)
  copy.set(null)
  expect(cel.empty).toBe(false)
})

test('the only frame is wiped, and its drawing comes back', () => {
  movie.frames.length = 1
  goToFrame(0)
  edits.deleteFrame()
  expect(canUndo()).toBe(false)
  const drawing = Uint32Array.of(1280 * 720, 0xff0000ff)
  movie.frames[0].cel.set(drawing)
  edits.deleteFrame()
  expect(movie.frames[0].cel.empty).toBe(true)
  undo()
  expect(movie.frames[0].cel.rle).toBe(drawing)
})

test('the speed steps through the choices, and the playhead stays on its frame', () => {
  const steps: [from: number, step: number, to: number][] = [
    [8, 1, 12],
    [10, 1, 12],
    [10, -1, 6],
    [24, 1, 24],
    [1, -1, 1],
  ]
  for (const [from, step, to] of steps) {
    movie.fps = from
    edits.changeSpeed(step)
    expect([from, step, movie.fps, state.frameIndex]).toEqual([from, step, to, 1])
  }
})

test('a held "+" is one step for each picture that it makes longer', () => {
  for (const [index, goesOn] of [
    [0, false],
    [0, true],
    [1, true],
  ] as const) {
    goToFrame(index)
    edits.changeHold(1, goesOn)
  }
  const holds = () => movie.frames.slice(0, 2).map(({ hold }) => hold)
  const before = movie.frames[1].hold - 1
  undo()
  expect(holds()).toEqual([3, before])
  undo()
  expect(holds()).toEqual([1, before])
})

test('at their limits, edits change nothing', () => {
  const touch = vi.spyOn(movie, 'touch')
  edits.moveFrame(2, 5)
  movie.frames[1].hold = 96
  edits.changeHold(1)
  while (movie.frames.length < MAX_FRAMES) movie.frames.push(movie.frames[0])
  for (const add of [edits.addFrame, edits.duplicateFrame, edits.addScene]) add()
  expect([movie.frames.length, movie.backdrops.size, canUndo()]).toEqual([MAX_FRAMES, 1, false])
  expect(touch).not.toHaveBeenCalled()
  expect(document.querySelector('.bubble')?.textContent).toContain('longest flipbook ever')
})
