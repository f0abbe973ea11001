import { beforeEach, expect, test, vi } from 'vitest'
import { initAudio } from '../../../app/code/audio/engine'
import { canUndo, undo } from '../../../app/code/core/history'
import { addBackdrops } from '../../../app/code/backdrops/library'
import { stage } from '../../../app/code/paint/engine'
import {
  applyBackdrop,
  clearBackdrop,
  importBackdrop,
  openBackdropPicker,
} from '../../../app/code/screens/studio/backdrop-picker'
import { closeTopModal, modalOpen } from '../../../app/code/widgets'
import { makeCanvas } from '../../../app/code/core/canvas'
import { el } from '../../../app/code/core/elements'
import type { Movie } from '../../../app/code/model/movie'
import { fakeBridge } from '../bridge'
import { openStage } from '../hand'

initAudio()
document.body.append(el('div', { id: 'overlay' }))
const { bridge } = fakeBridge()

addBackdrops('paper', [{ id: 'test-0', name: 'Test paper', draw: s => s.fill('#123456') }])

let movie: Movie

beforeEach(() => {
  movie = openStage()
  while (modalOpen()) closeTopModal()
})

const pixel = (x: number, y: number) => [...stage.ctx.bg.getImageData(x, y, 1, 1).data]
const all = (selector: string) => [
  ...document.querySelectorAll<HTMLElement>(`.backdrop:not(.is-closing) ${selector}`),
]
const shown = () => all('.backdrop-cell').map(cell => cell.textContent)

test('a background lands as paint, in one step to undo', () => {
  expect(applyBackdrop('no-such-place')).toBe(false)
  expect(applyBackdrop('test-0')).toBe(true)
  expect(pixel(600, 300)).toEqual([0x12, 0x34, 0x56, 255])
  expect(applyBackdrop('test-0')).toBe(true) // it stands there already: nothing more to undo
  undo()
  expect([canUndo(), movie.backdropOf(movie.frames[0])!.empty]).toEqual([false, true])
  expect(clearBackdrop()).toBe(false)
  movie.backdrops.clear()
  expect(applyBackdrop('test-0')).toBe(false)
})

test('a tall picture fills the stage with its middle', async () => {
  const { canvas, ctx } = makeCanvas(500, 1000)
  ctx.fillStyle = '#ff0000'
  ctx.fillRect(0, 0, 500, 1000)
  ctx.fillStyle = '#0000ff'
  ctx.fillRect(0, 500, 500, 500)
  const blob = await new Promise<Blob | null>(done => canvas.toBlob(done))
  const data = new Uint8Array(await blob!.arrayBuffer())
  let picked = (_: unknown) => {}
  vi.spyOn(bridge.dialog, 'pickImage').mockReturnValue(
    new Promise(done => {
      picked = done as typeof picked
    }),
  )
  const first = importBackdrop()
  expect(await importBackdrop()).toBe(false) // one question at a time
  picked({ name: 'photo', ext: 'png', data })
  expect(await first).toBe(true)
  expect([pixel(3, 3), pixel(1276, 716)]).toEqual([
    [255, 0, 0, 255],
    [0, 0, 255, 255],
  ])
})

test.each([
  ['too big', async () => ({ error: 'too-big' })],
  ['no picture', async () => ({ name: 'x', ext: 'png', data: new Uint8Array(9) })],
  ['on a stick that was pulled out', () => Promise.reject(new Error('ENOENT'))],
])('a file that is %s changes nothing and says so', async (_, answer) => {
  vi.spyOn(bridge.dialog, 'pickImage').mockImplementation(answer as never)
  const answered = importBackdrop()
  await vi.waitFor(() => expect(all('.modal')[0]?.textContent).toContain('would not open'))
  closeTopModal()
  expect([await answered, canUndo()]).toEqual([false, false])
})

test('the picker opens where it was left, and a choice closes it', async () => {
  openBackdropPicker()
  expect(all('.backdrop-tab.is-on')[0].textContent).toContain('Outdoors')
  all('.backdrop-tab')
    .find(tab => tab.textContent!.includes('Paper'))!
    .click()
  const pager = () => all('.opt-pager')[0]
  expect([shown().length, pager().textContent]).toEqual([12, '1 / 5'])
  // Thumbnails come a few at a time.
  const last = all('.backdrop-cell canvas')[11] as HTMLCanvasElement
  await vi.waitFor(() => expect(last.getContext('2d')!.getImageData(5, 5, 1, 1).data[3]).toBe(255))
  all('.opt-pager .btn')[0].click() // back from the first page to the last
  expect(shown()).toEqual([
    'Illuminated page',
    'Castle stones',
    'Red curtain',
    "Wizard's cloth",
    'Test paper',
  ])
  all('.backdrop-grid')[0].dispatchEvent(new WheelEvent('wheel', { deltaY: 100, cancelable: true }))
  expect(shown()[0]).toBe('Snow')
  all('.opt-pager .btn')[1].click()

  closeTopModal()
  openBackdropPicker()
  expect(shown()[0]).toBe('Sunset')
  all('.backdrop-cell')[0].click()
  expect([modalOpen(), movie.backdropOf(movie.frames[0])!.empty]).toEqual([false, false])
})

test('no tab leads to an empty page', () => {
  openBackdropPicker()
  const found = all('.backdrop-tab').map(tab => {
    tab.click()
    return shown().length
  })
  expect(found).not.toContain(0)
})
