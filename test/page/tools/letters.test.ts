import { beforeEach, expect, test, vi } from 'vitest'
import { cdp } from 'vitest/browser'
import { emit } from '../../../app/code/core/bus'
import { el } from '../../../app/code/core/elements'
import { canUndo, undo } from '../../../app/code/core/history'
import { set, setVariant } from '../../../app/code/core/state'
import { nextFrame } from '../../../app/code/core/time'
import type { Movie } from '../../../app/code/model/movie'
import { flush } from '../../../app/code/storage'
import { currentTool, finishPending, stage } from '../../../app/code/paint/engine'
import { FONTS, finishTyping, isTyping } from '../../../app/code/tools/letters'
import { onPulse } from '../../../app/code/widgets/idle'
import { fakeBridge } from '../bridge'
import * as studio from '../../../app/code/screens/studio/undo'
import { Hand, openStage } from '../hand'
import { boxOf, fingerprint } from '../pictures'

fakeBridge()
const mouse = new Hand()
let movie: Movie

beforeEach(async () => {
  await Promise.all([...document.fonts].map(font => font.load()))
  finishTyping()
  finishPending()
  movie = openStage(2)
  set('playing', false)
  set('busy', false)
  set('sizeIndex', 2)
  setVariant('text', 'fredoka')
  set('tool', 'text')
})

const press = (key: string, more: KeyboardEventInit = {}) =>
  currentTool()!.key!(new KeyboardEvent('keydown', { key, ...more }))
const type = (text: string) => [...text].map(letter => press(letter))
const click = (x: number, y: number) => mouse.stroke([[x, y]])
const painted = () => boxOf(stage.canvas.cel)
/** The line looks after the keyboard at each of these. */
const pulse = () =>
  new Promise<void>(done => {
    const stop = onPulse(() => {
      stop()
      done()
    })
  })
const steps = () => {
  let count = 0
  while (canUndo()) {
    undo()
    count++
  }
  return count
}

test('each line becomes paint when it is finished, and is one step', () => {
  expect(press('a')).toBe(false)
  click(200, 200)
  type('HI')
  expect([painted(), isTyping()]).toEqual([null, true])
  press('Enter')
  const first = painted()!
  type('HI')
  click(900, 600)
  const both = painted()!
  expect([both[0], both[2]]).toEqual([first[0], first[2]])
  expect(Math.abs(both[3] - first[3] - 1.12 * 76)).toBeLessThan(1.5)
  type('  ')
  set('tool', 'pen')
  expect([isTyping(), steps(), painted()]).toEqual([false, 2, null])
})

test('keys that belong to the line, and keys that stay shortcuts', () => {
  click(200, 200)
  const used = ['ArrowLeft', 'Tab', 'Delete', 'F5', 'Dead', 'Backspace', ' ', 'é', '🦄'].map(key =>
    press(key),
  )
  expect(used).toEqual([false, false, false, false, false, true, true, true, true])
  expect(press('z', { ctrlKey: true })).toBe(false)
  press('Backspace') // the whole unicorn
  press('Backspace')
  press('Backspace')
  click(200, 400)
  expect(painted()).toBe(null)

  type('oops')
  expect(press('Escape')).toBe(true)
  expect([isTyping(), painted(), press('Escape')]).toEqual([false, null, false])
})

test('letters that the system puts together from several keys are written, once', async () => {
  const written = async (write: () => unknown) => {
    click(200, 200)
    await write()
    finishTyping()
    const picture = fingerprint(stage.canvas.cel)
    undo()
    return picture
  }
  const browser = cdp() as { send(method: string, params: object): Promise<unknown> }
  const accent = () =>
    browser.send('Input.imeSetComposition', { text: '´', selectionStart: 1, selectionEnd: 1 })
  const composed = await written(async () => {
    type('Zo')
    ;(document.activeElement as HTMLElement).blur() // as after the press of a button
    await vi.waitFor(() => expect(document.activeElement).not.toBe(document.body))
    await accent()
    expect(press('e', { keyCode: 229 })).toBe(true)
    await browser.send('Input.insertText', { text: 'é' })
    await browser.send('Input.insertText', { text: 'ñ' })
    await accent() // never finished
  })
  expect(composed).toBe(await written(() => type('Zoéñ')))
})

test('a text field keeps the keyboard while a line is open', async () => {
  const name = document.body.appendChild(el('input'))
  click(200, 200)
  name.focus()
  await pulse()
  expect(document.activeElement).toBe(name)
  name.remove()
})

test('a line holds 80 letters', () => {
  const typed = (count: number) => {
    click(10, 300)
    type('i'.repeat(count))
    finishTyping()
    const box = painted()
    undo()
    return box
  }
  set('sizeIndex', 0)
  expect(typed(95)).toEqual(typed(80))
  expect(typed(79)).not.toEqual(typed(80))
})

test('after a save for good, typing goes on where the words end', async () => {
  click(200, 200)
  type('One')
  await flush()
  expect([isTyping(), painted() !== null]).toEqual([true, true])
  const first = painted()!
  type('I')
  press('Enter')
  expect(painted()![2]).toBeGreaterThan(first[2])
  expect(painted()![0]).toBe(first[0])
  type('One')
  finishTyping()
  expect(painted()![0]).toBe(first[0]) // below the first word again
  expect(steps()).toBe(3)
})

test('undo takes back the words that are being typed, not what was painted before them', () => {
  click(200, 200)
  type('One')
  click(200, 400)
  const first = painted()
  type('Two')
  studio.undo()
  expect([isTyping(), painted()]).toEqual([false, first])
  studio.redo()
  expect(painted()![3]).toBeGreaterThan(first![3])
})

test('a line is finished before the movie plays or a show begins, and never reaches another movie', async () => {
  for (const key of ['playing', 'busy'] as const) {
    click(200, 200)
    type('Hi')
    set(key, true)
    expect([key, isTyping(), movie.frames[0].cel.empty]).toEqual([key, false, false])
    set(key, false)
    steps()
  }
  click(200, 200)
  type('Hi')
  emit('movie:opened', movie)
  expect([isTyping(), painted()]).toEqual([false, null])
  await nextFrame()
  expect(boxOf(stage.canvas.overlay)).toBe(null)
})

test('all fonts write in their own letters, about equally large', () => {
  const widths = new Set<number>()
  for (const { id } of FONTS) {
    click(200, 300)
    type('Ham')
    setVariant('text', id) // the font counts that is chosen when the line is finished
    finishTyping()
    const [left, top, right, bottom] = painted()!
    undo()
    widths.add(right - left)
    expect(bottom - top, id).toBeGreaterThan(40)
    expect(bottom - top, id).toBeLessThan(100)
  }
  expect(widths.size).toBeGreaterThan(FONTS.length - 4)
})
