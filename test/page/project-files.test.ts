// The studio as it starts with several project files, before a shell that lives in memory.
import { expect, test, vi } from 'vitest'
import { el } from '../../app/code/core/elements'
import { state } from '../../app/code/model/state'
import { closeTopModal } from '../../app/code/widgets'
import type { ImportResult } from '../../main/channels'
import { fakeBridge } from './bridge'

test('somebody reads that the first file would not open before the next one comes', async () => {
  const { bridge, files, heard } = fakeBridge()
  files.set('gift/movie.json', new TextEncoder().encode('{"name":"A gift"}'))
  const waiting: ImportResult[] = [{ error: 'bad-file' }, { id: 'gift', name: 'A gift' }]
  bridge.projects.importPending = async () => {
    const file = waiting.shift()
    if (waiting.length) heard.open()
    return file ?? null
  }
  document.body.append(...['app', 'overlay', 'boot'].map(id => el('div', { id })), el('canvas', { id: 'fx' }))
  await import('../../app/code/main')
  await vi.waitFor(() => expect(globalThis.__ready).toBe(true), { timeout: 100_000 })

  expect(waiting).toHaveLength(1)
  expect(document.querySelector('.modal')!.textContent).toContain('would not open')
  closeTopModal()
  await vi.waitFor(() => expect(state.movie!.name).toBe('A gift'), { timeout: 100_000 })
})
