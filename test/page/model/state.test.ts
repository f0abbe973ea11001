import { expect, test, vi } from 'vitest'
import { emit, on } from '../../../app/code/model/bus'
import { canRedo, canUndo, push, redo, reset, undo } from '../../../app/code/model/history'
import { set, setAll, state } from '../../../app/code/model/state'

test('a listener that fails does not stop the others', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  const heard: string[] = []
  const off = [
    on('frames:changed', () => heard.push('first')),
    on('frames:changed', () => {
      throw new Error('no')
    }),
    on('frames:changed', () => heard.push('third')),
  ]
  emit('frames:changed')
  for (const stop of off) stop()
  emit('frames:changed')
  expect(heard).toEqual(['first', 'third'])
  expect(log).toHaveBeenCalledOnce()
  log.mockRestore()
})

test('the state announces a change once, and several when all are made', () => {
  const heard: unknown[] = []
  const off = on('state:sizeIndex', size => heard.push(size, state.onion))
  set('sizeIndex', 4)
  set('sizeIndex', 4)
  setAll({ sizeIndex: 2, onion: false })
  expect(heard).toEqual([4, true, 2, false])
  off()
  set('onion', true)
})

test('the history holds the newest 60 steps, and a new step ends what could be redone', () => {
  reset()
  let value = 0
  for (let i = 0; i < 61; i++) {
    value++
    push({ label: 'count', undo: () => value--, redo: () => value++ })
  }
  let undone = 0
  while (undo()) undone++
  expect([undone, value, canRedo()]).toEqual([60, 1, true])
  redo()
  push({ label: 'other', undo() {}, redo() {} })
  expect([canRedo(), canUndo(), value]).toEqual([false, true, 2])
  reset()
})

test('what was undone before a new step is never undone again', () => {
  reset()
  const undone: string[] = []
  for (const label of ['add', 'hold']) {
    push({ label, undo: () => undone.push(label), redo() {} })
    undo()
  }
  expect([undo(), undone]).toEqual([false, ['add', 'hold']])
  reset()
})
