import { beforeAll, expect, test, vi } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { el } from '../../../app/code/core/elements'
import { burst, confetti, fly, initFx, type Particle } from '../../../app/code/widgets/fx'

const canvas = el('canvas', { id: 'fx' })

beforeAll(() => {
  vi.useFakeTimers({ toFake: ['requestAnimationFrame', 'performance'] })
  burst(10, 10) // before the layer exists: nothing, and no error
  confetti()
  document.body.append(canvas)
  initFx()
  return () => vi.useRealTimers()
})

test('a crowd takes no more bursts, and the loop sleeps when the last particle is gone', () => {
  const drawn = vi.spyOn(canvas.getContext('2d')!, 'fillRect')
  const frame = () => {
    drawn.mockClear()
    vi.advanceTimersToNextFrame()
    return drawn.mock.calls.length
  }
  const rects = { shapes: ['rect'], life: 1 } as const
  burst(50, 50, { ...rects, count: 900 })
  burst(50, 50, { ...rects, count: 30 })
  burst(50, 50, { ...rects, count: 1 })
  expect(frame()).toBe(930)
  for (let i = 0; i < 100; i++) frame()
  expect(vi.getTimerCount()).toBe(0)
  burst(50, 50, rects)
  expect(frame()).toBe(10)
})

test('a particle is solid for most of its life, then fades, shrinks and is dropped', () => {
  const { ctx } = makeCanvas(100, 100)
  const particle: Particle = {
    ...{ x: 50, y: 50, vx: 0, vy: 0, gravity: 0, drag: 0, rot: 0, spin: 0 },
    ...{ size: 30, color: '#ff0000', shape: 'dot', life: 1, max: 1 },
  }
  const look = (step: number) => {
    const alive = fly(ctx, [particle], step)
    const { data } = ctx.getImageData(0, 0, 100, 100)
    let width = 0
    for (let x = 0; x < 100; x++) if (data[(50 * 100 + x) * 4 + 3]) width++
    return { alive: alive.length, alpha: data[(50 * 100 + 50) * 4 + 3] / 255, width }
  }
  // A canvas as wide as the window shows one pixel for each of its pixels.
  vi.stubGlobal('innerWidth', 100)
  expect(look(0.64)).toMatchObject({ alpha: 1, width: 48 })
  expect(look(0.185).alpha).toBeCloseTo(0.5, 1)
  expect(look(0.174).width).toBeLessThan(24)
  expect(look(0.01)).toEqual({ alive: 1, alpha: 0, width: 0 })
  expect(look(0.01).alive).toBe(0)
  vi.unstubAllGlobals()
})
