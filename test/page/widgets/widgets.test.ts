import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { play } from '../../../app/code/audio/effects'
import { el, rem } from '../../../app/code/core/elements'
import { state } from '../../../app/code/model/state'
import {
  button,
  cancelCountdown,
  closeTopModal,
  confirmDialog,
  countdown,
  holdButton,
  hushTips,
  initTooltips,
  keepBusy,
  modalOpen,
  openModal,
  promptDialog,
  say,
} from '../../../app/code/widgets'

vi.mock('../../../app/code/audio/effects', () => ({ play: vi.fn() }))

const overlay = el('div', { id: 'overlay' })
const app = el('div', { id: 'app' })
document.body.append(app, overlay)
initTooltips()

const sounds = () => vi.mocked(play).mock.calls.map(([name]) => name)
const find = <E extends HTMLElement = HTMLElement>(selector: string) => document.querySelector<E>(selector)
const press = (element: Element | null, type = 'pointerdown', pointerType = '') =>
  element?.dispatchEvent(new PointerEvent(type, { bubbles: true, pointerType }))

beforeEach(() => {
  vi.useFakeTimers()
  vi.mocked(play).mockClear()
})

afterEach(() => {
  cancelCountdown()
  vi.runAllTimers()
  vi.useRealTimers()
  app.replaceChildren()
  overlay.replaceChildren()
})

test('a press sounds at a fresh pitch, squashes, and then acts; a control that is off does nothing', () => {
  const heard: unknown[] = []
  let pitch = 1
  const save = button({
    label: 'Save',
    pitch: () => ++pitch,
    onClick: (_, pressed) => heard.push(pressed.classList.contains('pop'), sounds().length),
  })
  save.click()
  save.click()
  expect(vi.mocked(play).mock.calls).toEqual([
    ['click', { pitch: 2 }],
    ['click', { pitch: 3 }],
  ])
  expect(heard).toEqual([true, 1, true, 2])
  save.classList.add('is-off')
  save.click()
  expect(heard).toHaveLength(4)
})

test('a tooltip waits, stays inside the window and goes with a press', () => {
  const tipped = button({ label: 'Save', tip: 'Save your work now' })
  Object.assign(tipped.style, { position: 'fixed', top: '0', right: '0' })
  app.append(tipped)
  const over = (element: Element) => press(element, 'pointerover')
  const tip = () => find('.bubble--tip')

  over(tipped)
  vi.advanceTimersByTime(300)
  over(tipped.firstElementChild!) // moving about on the button doesn't start the wait again
  vi.advanceTimersByTime(249)
  expect(tip()).toBeNull()
  vi.advanceTimersByTime(1)
  expect(tip()!.offsetLeft + tip()!.offsetWidth).toBeCloseTo(innerWidth - 6, -1)
  expect(tip()!.offsetTop).toBeGreaterThan(tipped.getBoundingClientRect().bottom)

  press(tipped)
  expect(tip()).toBeNull()
  over(tipped)
  over(app)
  vi.advanceTimersByTime(1000)
  expect(tip()).toBeNull()
})

test('the studio stays busy until the last dialog or full-screen show has closed', () => {
  const first = openModal({ title: 'One' })
  const endShow = keepBusy()
  const second = openModal({ title: 'Two', closable: false })
  first.close()
  expect([state.busy, modalOpen()]).toEqual([true, true])
  expect(closeTopModal()).toBe(true) // there is one, but the child can't close it
  expect(second.closed).toBe(false)
  second.close()
  expect([state.busy, modalOpen(), closeTopModal()]).toEqual([true, false, false])
  endShow()
  expect(state.busy).toBe(false)
})

test('a dialog closes once, gives its result and leaves the page', () => {
  const onClose = vi.fn()
  const dialog = openModal({ title: 'Hello', body: 'text', onClose })
  dialog.close(7)
  dialog.close(8)
  expect(onClose.mock.calls).toEqual([[7]])
  expect(sounds()).toEqual(['whoosh', 'bloop'])
  expect(find('#overlay > .backdrop:not(.is-closing) > .modal')).toBeNull()
  vi.advanceTimersByTime(180)
  expect(find('.backdrop')).toBeNull()
})

test.each([
  ['yes', () => find('.modal-foot .btn--green')!.click(), true],
  ['no', () => find('.modal-foot .btn')!.click(), false],
  ['the close button', () => find('.modal-head .btn--red')!.click(), false],
  ['a press beside it', () => press(find('.backdrop')), false],
  ['a tap beside it', () => press(find('.backdrop'), 'click', 'touch'), false],
  ['Escape', () => closeTopModal(), false],
])('a question closed by %s', async (_, close, answer) => {
  const asked = confirmDialog({ title: 'All done?', text: 'Really?' })
  press(find('.modal')) // on the panel itself: nothing
  press(find('.backdrop'), 'pointerdown', 'touch') // it may be a hand that rests
  expect(modalOpen()).toBe(true)
  close()
  expect(await asked).toBe(answer)
})

test('a name is trimmed and never blank, and its keys stay in the field', async () => {
  const shortcut = vi.fn()
  document.addEventListener('keydown', shortcut)
  const key = (key: string) =>
    find('.text-input')!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }))

  const named = promptDialog({ title: 'Name', value: '  ', random: () => ' Silly Dragon ' })
  key('Enter')
  expect([sounds().at(-1), modalOpen()]).toEqual(['bonk', true])
  find('.prompt-row .btn--sun')!.click()
  key('x')
  expect(sounds().at(-1)).toBe('type')
  key('Enter')
  expect(await named).toBe('Silly Dragon')

  vi.runAllTimers()
  const cancelled = promptDialog({ title: 'Name', value: 'Kept' })
  key('Escape')
  expect(await cancelled).toBeNull()
  expect(shortcut).not.toHaveBeenCalled()
  document.removeEventListener('keydown', shortcut)
})

test('the hold button acts once, after it was held down long enough and while it is still there', () => {
  const onDone = vi.fn()
  const hold = holdButton({ label: 'Hold me', onDone })
  app.append(hold)
  press(hold)
  vi.advanceTimersByTime(1400)
  press(hold, 'pointerup')
  vi.advanceTimersByTime(1000)
  expect(onDone).not.toHaveBeenCalled()
  press(hold)
  vi.advanceTimersByTime(1500)
  expect(onDone).toHaveBeenCalledOnce()
  press(hold)
  hold.remove()
  vi.advanceTimersByTime(3000)
  expect(onDone).toHaveBeenCalledOnce()
})

test('a new sentence replaces the one on screen and stays its full time; a hushed one is lost', () => {
  const shown = () =>
    [...overlay.querySelectorAll('.bubble--mascot:not(.is-closing)')].map(b => b.textContent)
  say('One', 1000)
  vi.advanceTimersByTime(900)
  say('Two', 1000)
  expect(shown()).toEqual(['Two'])
  vi.advanceTimersByTime(999)
  expect(shown()).toEqual(['Two'])
  hushTips(true)
  say('Three')
  hushTips(false)
  vi.advanceTimersByTime(1)
  expect(shown()).toEqual([])
  vi.advanceTimersByTime(220)
  expect(overlay.childElementCount).toBe(0)
})

test('what was said goes when a dialog comes up; what is said there stays', () => {
  const shown = () => overlay.querySelector('.bubble--mascot:not(.is-closing)')?.textContent
  say('Before')
  const dialog = openModal({})
  expect(shown()).toBeUndefined()
  say('Inside')
  openModal({}).close()
  expect(shown()).toBe('Inside')
  dialog.close()
})

test('the bubble speaks from its anchor, from the mascot, or from the corner', () => {
  const at = (left: number) => ({ style: `position:fixed;left:${left}px;top:100px;width:100px;height:100px` })
  const place = () => [find('.bubble--mascot')!.offsetLeft, find('.bubble--mascot')!.offsetTop]
  say('Hi')
  expect(place()).toEqual([Math.round(2 * rem()), Math.round(2 * rem())])
  const mascot = el('div.mascot', at(0))
  app.append(mascot)
  say('Hi')
  expect(place()).toEqual([70, 185])
  expect(mascot.classList.contains('is-happy')).toBe(true)
  const anchor = el('div', at(50))
  app.append(anchor)
  say('Hi', 1000, { anchor })
  expect(place()).toEqual([120, 185])
})

test('no bubble lies over the first tools, the way out of a dialog, or what Mibbo says', () => {
  const at = (left: number, top: number) => ({
    style: `position:fixed;left:${left}px;top:${top}px;width:50px;height:50px`,
  })
  const pens = el('button.tool', at(0, 60))
  const tipped = el('button', { ...at(200, 60), 'data-tip': 'Wipe it all' })
  const cross = el('button.btn--red', at(200, 0))
  const mascot = el('div.mascot', { ...at(0, 5), 'data-tip': 'Hello!' })
  app.append(el('div', null, mascot), el('div.toolbin', null, pens), el('div', null, tipped))
  app.append(el('div.modal-head', null, cross))
  const apart = (bubble: HTMLElement, element: Element) => {
    const box = element.getBoundingClientRect()
    const { offsetLeft: left, offsetTop: top, offsetWidth: width, offsetHeight: height } = bubble
    return left >= box.right || left + width <= box.left || top >= box.bottom || top + height <= box.top
  }
  say('Pick a pen!')
  expect(apart(find('.bubble--mascot')!, pens)).toBe(true)
  for (const growing of document.getAnimations()) growing.finish()
  press(mascot, 'pointerover')
  vi.advanceTimersByTime(600)
  expect(find('.bubble--tip')).toBeNull() // there is no room for it
  press(tipped, 'pointerover')
  vi.advanceTimersByTime(600)
  expect(apart(find('.bubble--tip')!, cross)).toBe(true)
  press(app, 'pointerover')
})

test('the bubble waits for a speaker that is still dropping in', async () => {
  const anchor = el('div.drop-in', { style: 'position:fixed;left:0;top:100px;width:100px;height:100px' })
  app.append(anchor)
  const entrance = anchor.animate({ translate: ['300px 0', '0 0'] }, 1e6)
  say('Hi', 1e6, { anchor })
  const bubble = find('.bubble--mascot')!
  expect(bubble.hidden).toBe(true)
  entrance.finish()
  await vi.waitFor(() => expect([bubble.hidden, bubble.offsetLeft]).toEqual([false, 70]))
})

test('the countdown beeps three times and says go; a newer one or a cancel ends it', async () => {
  const run = countdown()
  await vi.advanceTimersByTimeAsync(1859)
  expect([sounds().join(), find('.countdown')!.textContent]).toEqual(['beep,beep,beep', '1'])
  await vi.advanceTimersByTimeAsync(1)
  expect([await run, find('.countdown')!.textContent]).toEqual([true, 'GO!'])
  await vi.advanceTimersByTimeAsync(650)
  expect(find('.countdown')).toBeNull()

  const overtaken = countdown()
  const cancelled = countdown()
  cancelCountdown()
  expect(find('.countdown')).toBeNull()
  await vi.advanceTimersByTimeAsync(620)
  expect(await Promise.all([overtaken, cancelled])).toEqual([false, false])
})
