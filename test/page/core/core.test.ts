import { expect, onTestFinished, test, vi } from 'vitest'
import { seeded } from '../../../app/code/core/chance'
import { hslToHex, rgbToHsl, shade } from '../../../app/code/core/colors'
import { makeCrew } from '../../../app/code/core/crew'
import { el } from '../../../app/code/core/elements'
import { letterOf } from '../../../app/code/core/keyboard'
import { rleDecode, rleEncode } from '../../../app/code/core/rle'
import { formatTime } from '../../../app/code/core/time'

test.each([
  ['Z', 90, 'z'],
  ['Я', 90, 'z'], // Russian
  [';', 90, 'z'], // in the place of a letter
  ['z', 87, 'z'], // French, where W is elsewhere
  ['ń', 78, 'ń'],
  ['é', 50, 'é'],
  ['Delete', 46, 'Delete'],
  ['+', 187, '+'],
])('the key "%s" with the code %i stands for "%s"', (key, keyCode, letter) => {
  expect(letterOf(new KeyboardEvent('keydown', { key, keyCode }))).toBe(letter)
})

test('a crew works on after a long rest, a job that failed and a worker that broke', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
  const work = `onmessage = ({ data }) => {
    if (data === 'break') throw new Error('Broken')
    postMessage(data === 'fail' ? { error: 'Failed' } : { answer: data.toUpperCase() })
  }`
  const address = URL.createObjectURL(new Blob([work]))
  const hire = vi.fn(() => new Worker(address))
  const ask = makeCrew<string, string>(hire, 2)
  expect(await Promise.all(['a', 'b', 'c'].map(job => ask(job)))).toEqual(['A', 'B', 'C'])
  vi.advanceTimersByTime(60_000)
  expect(await Promise.all(['d', 'e', 'f'].map(job => ask(job)))).toEqual(['D', 'E', 'F'])
  // Those that had nothing to do were sent home.
  expect(hire).toHaveBeenCalledTimes(4)

  const jobs = ['break', 'fail', 'break', 'g'].map(job => ask(job).catch((error: Error) => error.message))
  expect(await Promise.all(jobs)).toEqual([
    expect.stringContaining('Broken'),
    'Failed',
    expect.stringContaining('Broken'),
    'G',
  ])
})

test.each([
  ['runs and a literal stretch', [7, 7, 7, 7, 8, 9, 9, 5, 5, 5], [4, 7, 0x80000003, 8, 9, 9, 3, 5]],
  ['a run between strays', [1, 2, 2, 2, 3], [0x80000001, 1, 3, 2, 0x80000001, 3]],
  ['one pixel at the end', [0, 0, 0, 0, 6], [4, 0, 0x80000001, 6]],
  ['nothing at all', [0, 0, 0, 0], null],
])('packs %s', (_, pixels, code) => {
  const packed = rleEncode(Uint32Array.from(pixels))
  expect(packed && [...packed]).toEqual(code)
  const out = new Uint32Array(pixels.length).fill(99)
  rleDecode(packed, out)
  expect([...out]).toEqual(pixels)
})

test('packs a sheet in which every pixel differs from the next', () => {
  const pixels = Uint32Array.from({ length: 50_000 }, (_, i) => (i % 2 ? 0xffffffff : 0xff000001))
  const packed = rleEncode(pixels)
  expect(packed).toHaveLength(50_001)
  const out = new Uint32Array(pixels.length)
  rleDecode(packed, out)
  expect(out).toEqual(pixels)
})

test('elements are made from a spec, props and children', () => {
  const pressed = vi.fn()
  const button = el(
    'button.btn.btn--big',
    { data: { tip: 'Play' }, hidden: false, onclick: pressed },
    null,
    'Go',
    [el('i'), [el('b')]],
  )
  button.click()
  expect(button.outerHTML).toBe('<button class="btn btn--big" data-tip="Play">Go<i></i><b></b></button>')
  expect(pressed).toHaveBeenCalledOnce()
  expect(el('.card').tagName).toBe('DIV')
})

test('seeds give their own sequence for ever', () => {
  const first = (seed: number) => Array.from({ length: 3 }, seeded(seed)).map(n => Math.floor(n * 1e6))
  // Pictures in saved movies depend on these very numbers.
  expect([first(1), first(7918992094)]).toMatchInlineSnapshot(`
    [
      [
        537442,
        454165,
        82430,
      ],
      [
        157384,
        249338,
        765013,
      ],
    ]
  `)
  expect(first(7918992094)).not.toEqual(first(7918992094 % 2 ** 32))
})

test('colours and times', () => {
  expect(shade('#3fb8ff', 0)).toBe('#3fb8ff')
  expect(shade('#808080', -0.5)).toBe('#404040')
  expect(shade('rgba(128, 128, 128, 0.4)', -0.5)).toBe('rgba(64,64,64,0.4)')
  expect(shade('#80808066', -0.5)).toBe('#40404066')
  for (const color of ['#ff3b3b', '#0f8f6f', '#5b3bd6', '#a9a6b8']) {
    const rgb = [1, 3, 5].map(i => Number.parseInt(color.slice(i, i + 2), 16)) as [number, number, number]
    expect(hslToHex(...rgbToHsl(...rgb))).toBe(color)
  }
  expect([0, 4.96, 59.95, 64.5, 600].map(formatTime)).toEqual(['0.0', '4.9', '59.9', '1:04.5', '10:00.0'])
})
