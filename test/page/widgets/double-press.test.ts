import { beforeEach, expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { el } from '../../../app/code/core/elements'
import { button, closeTopModal, modalOpen, openModal } from '../../../app/code/widgets'

const app = el('div', { id: 'app' })
document.body.append(app, el('div', { id: 'overlay' }))

// However slow the machine, presses are hasty until the hand rests.
let now = performance.now()
vi.spyOn(Event.prototype, 'timeStamp', 'get').mockImplementation(() => now)
function rest() {
  now += 510
}
beforeEach(rest)

test('a double press opens a dialog, and never reaches what comes or lies under it', async () => {
  const below = vi.fn()
  const opener = button({ label: 'My Stuff', onClick: () => openModal({ title: 'My Stuff' }) })
  app.replaceChildren(el('div', { onpointerdown: below, onclick: below }, opener))
  await userEvent.tripleClick(opener)
  expect(modalOpen()).toBe(true)
  below.mockClear()

  rest()
  const backdrop = document.querySelector('.backdrop')!
  await userEvent.tripleClick(backdrop, { position: { x: 5, y: 5 } })
  expect([modalOpen(), below.mock.calls]).toEqual([false, []])
})

test('a button whose dialog has gone answers again at once, but the one that closed it only once', async () => {
  const done = vi.fn(closeTopModal)
  const foot = () => [button({ label: 'Done', onClick: done })]
  const opener = button({ label: 'My Stuff', onClick: () => openModal({ foot: foot() }) })
  app.replaceChildren(opener)

  await userEvent.click(opener)
  closeTopModal()
  await expect.poll(() => document.querySelector('.backdrop')).toBeNull()
  await userEvent.click(opener)
  expect(modalOpen()).toBe(true)

  await userEvent.tripleClick(document.querySelector('.modal-foot .btn')!)
  expect([modalOpen(), done.mock.calls.length]).toEqual([false, 1])
})

test('what a double press turns on stays on, and it makes one thing; other buttons count every press', async () => {
  const presses = { toggle: 0, make: 0, count: 0 }
  const toggle = button({ label: 'Play', toggles: true, onClick: () => presses.toggle++ })
  const count = button({ label: 'Undo', onClick: () => presses.count++ })
  const make = button({ label: 'New', paced: true, onClick: () => presses.make++ })
  app.replaceChildren(toggle, make, count)
  await userEvent.dblClick(toggle)
  await userEvent.tripleClick(make)
  await userEvent.dblClick(count)
  toggle.click() // with the keyboard
  make.click()
  expect(presses).toEqual({ toggle: 2, make: 2, count: 2 })

  // Whoever goes on pressing, three times a second, wants more than one.
  for (let i = 0; i < 4; i++) {
    now += 330
    await userEvent.click(make)
  }
  expect(presses.make).toBe(4)
})
