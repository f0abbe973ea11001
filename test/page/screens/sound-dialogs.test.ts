import { beforeEach, expect, test, vi } from 'vitest'
import { initAudio } from '../../../app/code/audio/engine'
import * as clips from '../../../app/code/audio/clips'
import * as music from '../../../app/code/audio/music'
import { el } from '../../../app/code/core/elements'
import { Movie } from '../../../app/code/model/movie'
import { set, state } from '../../../app/code/model/state'
import { initStage } from '../../../app/code/paint/engine'
import { openJukebox, openSoundEffects } from '../../../app/code/screens/sounds'
import { closeTopModal, modalOpen } from '../../../app/code/widgets'
import { fakeBridge } from '../bridge'

vi.mock('../../../app/code/audio/clips', async original => {
  const real = await original<typeof clips>()
  return { ...real, auditionBuffer: vi.fn(real.auditionBuffer) }
})
vi.mock('../../../app/code/audio/music', async original => ({
  ...(await original<typeof music>()),
  renderTune: vi.fn(),
}))

initAudio()
document.body.append(el('div', { id: 'overlay' }))
initStage(document.body)
const { bridge } = fakeBridge()

const find = (selector: string) => [
  ...document.querySelectorAll<HTMLElement>(`.backdrop:not(.is-closing) ${selector}`),
]
const named = (selector: string, words: string) =>
  find(selector).find(one => one.textContent!.endsWith(words))!
const lit = (selector: string) =>
  find(`${selector}.is-on`).map(one => one.querySelector('.label')!.textContent)

const LOOP = new AudioBuffer({ length: 96000, sampleRate: 48000 })
/** Tunes that are being made, by their id. */
const making = new Map<string, (loop: AudioBuffer) => void>()
const heard = () => vi.mocked(clips.auditionBuffer).mock.calls.length

beforeEach(() => {
  while (modalOpen()) closeTopModal()
  set('movie', new Movie())
  making.clear()
  vi.mocked(clips.auditionBuffer).mockClear()
  vi.mocked(music.renderTune).mockImplementation(id => new Promise(done => making.set(id, done)))
})

test('only the tune that was chosen last is heard, and none after the Jukebox has closed', async () => {
  openJukebox()
  expect(lit('.section-tab')).toEqual(['Happy'])
  const game = music.tunesIn('game')
  named('.section-tab', 'Video game').click()
  const picks = find('.pick')
  picks[0].click()
  picks[1].click()
  making.get(game[0].id)!(LOOP)
  making.get(game[1].id)!(LOOP)
  await vi.waitFor(() => expect(picks[1].classList.contains('is-playing')).toBe(true))
  expect([heard(), find('.is-loading')]).toEqual([1, []])
  picks[1].click() // stops it
  expect(find('.is-playing')).toEqual([])
  picks[0].click()
  closeTopModal()
  making.get(game[0].id)!(LOOP)
  await Promise.resolve()
  expect(heard()).toBe(1)
  openJukebox()
  expect(lit('.section-tab')).toEqual(['Video game'])
})

test('the chosen tune stays chosen in other sections, and is added', async () => {
  openJukebox()
  const add = named('.modal-foot .btn', 'Add to my movie!')
  add.click()
  expect([modalOpen(), add.classList.contains('is-off')]).toEqual([true, true])
  named('.section-tab', 'Happy').click()
  named('.pick', 'Bouncy Bop').click()
  named('.section-tab', 'Silly').click()
  expect(lit('.pick')).toEqual([])
  vi.mocked(music.renderTune).mockResolvedValue(LOOP)
  add.click()
  await vi.waitFor(() => expect(state.movie!.clips.map(clip => clip.ref)).toEqual(['bouncy']))
  expect(modalOpen()).toBe(false)
})

test('a tune that can not be added says so', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  openJukebox()
  named('.section-tab', 'Happy').click()
  vi.mocked(music.renderTune).mockRejectedValue(new Error('No memory'))
  find('.pick')[0].click()
  named('.modal-foot .btn', 'Add to my movie!').click()
  await vi.waitFor(() => expect(find('h2')[0]?.textContent).toBe('Oh no!'))
})

test('one question for a song at a time, and the Jukebox stays when there is none', async () => {
  const pick = vi.spyOn(bridge.dialog, 'pickAudio').mockResolvedValue(null)
  openJukebox()
  const own = named('.modal-foot .btn', 'Use my own music')
  own.click()
  own.click()
  await vi.waitFor(() => expect(document.querySelector('.patience')).toBeNull())
  expect([pick.mock.calls.length, modalOpen()]).toEqual([1, true])
})

test('an effect is heard with each press and lands at the playhead', async () => {
  state.movie!.frames[0].hold = 40
  set('time', 2.5)
  openSoundEffects()
  expect(lit('.section-tab')).toEqual(['Silly'])
  const boing = named('.pick', 'Boing')
  boing.click()
  boing.click()
  await vi.waitFor(() => expect(heard()).toBe(2))
  named('.modal-foot .btn', 'Add it!').click()
  await vi.waitFor(() =>
    expect(state.movie!.clips.map(({ track, ref, start }) => [track, ref, start])).toEqual([
      ['sfx', 'boing', 2.5],
    ]),
  )
})

test.each([
  ['Jukebox', openJukebox],
  ['sound effects', openSoundEffects],
])('no tab of the %s leads to an empty page', (_, open) => {
  open()
  const found = find('.section-tab').map(tab => {
    tab.click()
    return find('.pick').length
  })
  expect(found).not.toContain(0)
})
