import { expect, test } from 'vitest'
import { fullPose, makeActor } from '../../../app/code/anim/actors'
import { beatAt } from '../../../app/code/anim/beat'
import { blendMoves, DANCES, danceById, danceMove } from '../../../app/code/anim/dances'
import { makeClip } from '../../../app/code/audio/clips'
import { newPattern } from '../../../app/code/audio/music'
import { Movie } from '../../../app/code/model/movie'
import type { Actor } from '../../../app/code/model/records'
import '../../../app/code/stickers/toons/starters'

test.each([
  { what: 'a bounce is highest between two beats', at: ['bounce', 0.25, 120], is: { dy: -46 } },
  { what: 'and lands on the beat', at: ['bounce', 0.5, 120], is: { dy: 0 } },
  { what: 'a spin takes two beats', at: ['spin', (60 / 112) * 2, 112], is: { dr: 2 * Math.PI } },
  { what: 'a jump begins with a crouch', at: ['jump', 0.07, 60, 100], is: { dy: 7, ky: 0.86, look: null } },
  {
    what: 'and is highest in the middle of its flight',
    at: ['jump', 0.57, 60],
    is: { dy: -96, look: 'jump' },
  },
  { what: 'talking opens the mouth', at: ['talk', 0.1, 60], is: { look: 'talk' } },
  { what: 'and closes it, whatever the tempo', at: ['talk', 0.2, 200], is: { look: null } },
  {
    what: 'a bow leaves the feet on the ground',
    at: ['bow', 0.7, 60, 200],
    is: { ky: 0.8, dy: 20, look: 'happy' },
  },
  { what: 'a waltz turns round after three beats', at: ['waltz', 3.1, 60], is: { flip: true } },
  { what: 'a dance from another time stands still', at: ['moonwalk', 3.1, 60], is: { dx: 0, dr: 0, kx: 1 } },
] as const)('$what', ({ at, is }) => {
  const move = danceMove(...(at as unknown as Parameters<typeof danceMove>))
  for (const [name, value] of Object.entries(is)) {
    const got = move[name as keyof typeof move]
    if (typeof value === 'number') expect(got).toBeCloseTo(value)
    else expect(got).toBe(value)
  }
})

test('every dance moves in its own way, and only a stamp and a shiver are sudden', () => {
  const strips = new Set<string>()
  for (const { id } of DANCES) {
    const strip = Array.from({ length: 1200 }, (_, i) => danceMove(id, i / 200, 112))
    strips.add(JSON.stringify(strip))
    const far = strip.slice(1).map((move, i) => {
      const { dx, dy, kx, ky, dr } = strip[i]
      return Math.hypot(
        move.dx - dx,
        move.dy - dy,
        100 * (move.kx - kx),
        100 * (move.ky - ky),
        100 * (move.dr - dr),
      )
    })
    if (id !== 'stomp' && id !== 'shake') expect(Math.max(...far), id).toBeLessThan(6)
  }
  expect(strips.size).toBe(DANCES.length)
  expect(danceById('moonwalk').id).toBe('none')
})

test('halfway between two dances the new one takes over its look and facing', () => {
  const [hop, flip] = [danceMove('cheer', 0.25, 120), danceMove('flip', 0.5, 120)]
  expect(blendMoves(hop, flip, 0.49)).toMatchObject({ look: 'cheer', flip: false, dy: expect.closeTo(-15.3) })
  expect(blendMoves(hop, flip, 0.5)).toMatchObject({ look: null, flip: true, dy: expect.closeTo(-15) })
  expect(blendMoves(danceMove('none', 8.5, 60), danceMove('spin', 8.5, 60), 1).dr).toBeCloseTo(Math.PI / 2)
})

const beat = (bpm: number) => ({ bpm, from: 0 })

const dancer = (from: string, to: string, at: number, rest: Partial<Actor> = {}): Actor => {
  const pose = { x: 640, y: 360, s: 1, r: 0, f: rest.flip ?? false }
  return {
    ...makeActor('toon', 'fox'),
    dance: from,
    track: [
      { t: 0, ...pose },
      { t: at, ...pose, d: to },
    ],
    ...rest,
  }
}

test.each([
  ['none', 'spin'],
  ['spin', 'wiggle'],
  ['swordfight', 'sway'],
])('from %s to %s an actor never jerks, wherever the change falls and it faces', (from, to) => {
  for (let at = 1; at < 3; at += 0.13) {
    for (const flip of [false, true]) {
      const actor = dancer(from, to, at, { flip })
      let last = fullPose(actor, at - 0.01, beat(112))
      for (let t = at - 0.005; t < at + 0.3; t += 0.005) {
        const pose = fullPose(actor, t, beat(112))
        const turn = Math.abs(Math.sin((pose.r - last.r) / 2)) * 2
        expect(turn, `turning at ${t}`).toBeLessThan(0.2)
        expect(Math.hypot(pose.x - last.x, pose.y - last.y), `moving at ${t}`).toBeLessThan(8)
        last = pose
      }
    }
  }
})

test('an actor dances the way it faces, and strikes the looks that it has', () => {
  const fox = { ...makeActor('toon', 'fox', 100, 100), dance: 'swordfight', look: 'sit' }
  const lunge = fullPose(fox, 0.4, beat(60))
  expect([lunge.x, lunge.r, lunge.look]).toEqual([expect.closeTo(164), expect.closeTo(0.1), 'sit'])
  expect(fullPose(fox, 0.3, beat(60)).look).toBe('point')
  const flipped = fullPose({ ...fox, flip: true }, 0.4, beat(60))
  expect([flipped.x, flipped.r, flipped.sx < 0]).toEqual([expect.closeTo(36), expect.closeTo(-0.1), true])
  expect(fullPose({ ...makeActor('emoji', '🐳'), dance: 'walk' }, 0.1, beat(60)).look).toBe('')
})

/** A tune, a beat over its end and past it, and a song from the computer. */
const music = (): Movie => {
  const movie = new Movie()
  const beat = { ...newPattern(), bpm: 144 }
  movie.beats = { [beat.id]: beat }
  const clip = { track: 'music', name: '' } as const
  movie.clips = [
    makeClip({ ...clip, kind: 'file', ref: 'song', start: 12, dur: 5 }),
    makeClip({ ...clip, kind: 'beat', ref: beat.id, start: 8, dur: 4 }),
    makeClip({ ...clip, kind: 'tune', ref: 'bouncy', start: 2.2, dur: 7 }),
  ]
  return movie
}

test.each([
  ["without music the movie's own", 1, { bpm: 112, from: 0 }],
  ['that of the music, from its first beat', 2.2, { bpm: 126, from: 2.2 }],
  ['that of newer music', 8.5, { bpm: 144, from: 8 }],
  ["the movie's own again to a song whose beat nobody knows", 13, { bpm: 112, from: 0 }],
])('the beat is %s', (_, t, beat) => {
  expect(beatAt(music(), t)).toMatchObject(beat)
})

test('new music finds the dancers on its first beat, and nobody jerks when it begins or ends', () => {
  const movie = music()
  const bouncing = { ...makeActor('toon', 'fox', 640, 360), dance: 'bounce' }
  for (const start of [2.2, 8]) expect(fullPose(bouncing, start, beatAt(movie, start)).y).toBeCloseTo(360)
  for (const dance of ['bounce', 'spin', 'sway']) {
    const actor = { ...bouncing, dance }
    let last = fullPose(actor, 0, beatAt(movie, 0))
    for (let t = 0; t < 13; t += 0.005) {
      const pose = fullPose(actor, t, beatAt(movie, t))
      const far =
        Math.hypot(pose.x - last.x, pose.y - last.y) + 50 * Math.abs(Math.sin((pose.r - last.r) / 2))
      expect(far, `${dance} at ${t}`).toBeLessThan(8)
      last = pose
    }
  }
})
