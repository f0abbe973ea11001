import { beforeEach, expect, test, vi } from 'vitest'
import { play } from '../../../app/code/audio/effects'
import { choice, grid, pagedGrid } from '../../../app/code/widgets/optionkit'

vi.mock('../../../app/code/audio/effects', () => ({ play: vi.fn() }))
beforeEach(() => void vi.mocked(play).mockClear())

const items = Array.from({ length: 31 }, (_, i) => ({ id: `i${i}`, label: `${i}` }))
const cells = (root: HTMLElement) => [...root.querySelectorAll<HTMLElement>('.cell')]
const lit = (root: HTMLElement) => root.querySelector('.is-on')?.textContent
const counter = (root: HTMLElement) => root.querySelector('.pager-count')?.textContent
const first = (root: HTMLElement) => cells(root)[0].textContent
const arrow = (root: HTMLElement, end: 'first' | 'last') =>
  root.querySelector<HTMLElement>(`.pager .btn:${end}-of-type`)!.click()

test('a grid lights what was picked and sings up the scale, eight cells at a time', () => {
  const onPick = vi.fn()
  const pens = grid(items.slice(0, 9), { onPick })
  expect(lit(pens)).toBeUndefined()
  for (const index of [0, 7, 8]) cells(pens)[index].click()
  expect(vi.mocked(play).mock.calls.map(([, options]) => options?.pitch?.toFixed(2))).toEqual([
    '0.85',
    '1.34',
    '0.85',
  ])
  expect(onPick).toHaveBeenLastCalledWith('i8', items[8])
  expect(lit(pens)).toBe('8')
  pens.select('nothing')
  expect(lit(pens)).toBeUndefined()

  const jobs = grid(items, { momentary: true })
  cells(jobs)[3].click()
  expect(lit(jobs)).toBeUndefined()
})

test('drawn faces start from a clear canvas each time', () => {
  const colors = ['#ff0000', '#0000ff']
  const faces = grid([{ id: 'a' }], {
    size: 8,
    draw: canvas => {
      const ctx = canvas.getContext('2d')!
      ctx.fillStyle = colors.shift()!
      ctx.fillRect(colors.length * 4, 0, 4, 8)
    },
  })
  faces.redraw()
  const { data } = faces.querySelector('canvas')!.getContext('2d')!.getImageData(0, 0, 8, 1)
  expect([data[2], data[4 * 4 + 3]]).toEqual([255, 0])
})

test('pages open where the current item is, then where the child left them', () => {
  const open = (list = items) => pagedGrid('pens', list, { current: () => 'i20' })
  const pens = open()
  expect([counter(pens), lit(pens)]).toEqual(['2 / 3', '20'])
  pens.dispatchEvent(new WheelEvent('wheel', { deltaY: 100, cancelable: true }))
  arrow(pens, 'last')
  expect([counter(pens), first(pens)]).toEqual(['1 / 3', '0'])
  arrow(pens, 'first')
  expect([counter(pens), first(pens)]).toEqual(['3 / 3', '30'])
  expect(counter(open())).toBe('3 / 3')
  expect(counter(open(items.slice(0, 20)))).toBe('2 / 2')
  const one = open(items.slice(0, 10))
  expect([counter(one), one.childElementCount]).toEqual([undefined, 1])
})

test('exactly one button of a choice is lit', () => {
  const onPick = vi.fn()
  const modes = choice(
    [
      { id: 'all', label: 'Whole movie' },
      { id: 'frame', label: 'This frame' },
    ],
    'all',
    onPick,
  )
  expect(lit(modes)).toBe('Whole movie')
  cells(modes)[1].click()
  expect([lit(modes), modes.querySelectorAll('.is-on').length]).toEqual(['This frame', 1])
  expect(onPick).toHaveBeenCalledExactlyOnceWith('frame')
})
