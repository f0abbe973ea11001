import { expect, test, vi } from 'vitest'
import { speakFile } from '../../../app/code/audio/voice'
import { hushTips, say } from '../../../app/code/widgets/bubble'
import { bubbleMs, mibboSays } from '../../../app/code/widgets/mibbo'

vi.mock('../../../app/code/audio/voice', () => ({ speakFile: vi.fn(async () => false) }))
vi.mock('../../../app/code/widgets/bubble', async real => ({ ...(await real()), say: vi.fn() }))

test('a group never gives the same line twice in a row, whatever is said in between', () => {
  let last = mibboSays('poke')
  for (let i = 0; i < 60; i++) {
    mibboSays('poke-boing')
    const line = mibboSays('poke')
    expect(line?.group).toBe('poke')
    expect(line).not.toBe(last)
    last = line
  }
})

test('the words are shown and spoken, for as long as they take to read', () => {
  const line = mibboSays('welcome', { ms: 0 })!
  expect(say).toHaveBeenLastCalledWith(line.text, bubbleMs(line.text), { anchor: undefined })
  expect(speakFile).toHaveBeenLastCalledWith('voice/mibbo/welcome.ogg', { text: line.text })
  expect(bubbleMs('Wheeee!')).toBe(2600)
  expect(bubbleMs('one two three four five six seven eight nine ten eleven twelve')).toBe(5960)
  vi.mocked(say).mockClear()
  expect(mibboSays('nobody')).toBeNull()
  expect(say).not.toHaveBeenCalled()
})

test('the mascot never talks over a lesson', () => {
  vi.mocked(speakFile).mockClear()
  hushTips(true)
  mibboSays('welcome')
  hushTips(false)
  mibboSays('lesson-stopped')
  expect(vi.mocked(speakFile).mock.calls.map(([url]) => url)).toEqual(['voice/mibbo/lesson-stopped.ogg'])
})
