// Windows refuses to move a folder while a virus scanner looks into it.
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { linux, type System, system, windows } from '../../main/desktop/systems'
import { duplicateProject, removeProject, writeProjectFile } from '../../main/projects'
import { openPlace } from './place'

vi.mock('trash', () => ({ default: () => Promise.reject(new Error('No bin here')) }))

/** How often each folder was to be moved, and how often that is refused. */
const scanner = vi.hoisted(() => ({ tries: new Map<string, number>(), refusals: 0 }))

vi.mock('node:fs/promises', async load => {
  const real = await load<typeof import('node:fs/promises')>()
  const rename = async (from: string, to: string) => {
    const tries = (scanner.tries.get(from) ?? 0) + 1
    scanner.tries.set(from, tries)
    if ((await real.stat(from)).isDirectory() && tries <= scanner.refusals)
      throw Object.assign(new Error('Another program is looking into it'), { code: 'EPERM' })
    return real.rename(from, to)
  }
  const link = () => Promise.reject(new Error('OneDrive allows no second name'))
  return { ...real, rename, link }
})

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
})

function pretendSystem({ holdsFolders }: System) {
  const real = system.holdsFolders
  system.holdsFolders = holdsFolders
  onTestFinished(() => void (system.holdsFolders = real))
}

test('a project is copied and thrown away once nothing holds its folder', async () => {
  const place = openPlace()
  await writeProjectFile('m1', 'movie.json', '{"name":"Cat"}')
  await writeProjectFile('m1', 'thumb.png', 'cat')
  pretendSystem(windows)
  scanner.refusals = 7
  await duplicateProject('m1', 'm2', 'Twin')
  await removeProject('m1')
  expect(readdirSync(join(place, 'Movies')).sort()).toEqual(['m1', 'm2'])
  // Its pictures stay for a month.
  expect(readdirSync(join(place, 'Movies/m1')).sort()).toEqual(['Thrown away.txt', 'thumb.png'])
  expect(readdirSync(join(place, 'Thrown Away'))).toEqual([expect.stringMatching(/^Cat /)])
})

test('other systems refuse for good, and nobody waits', async () => {
  const place = openPlace()
  await writeProjectFile('m1', 'movie.json', '{"name":"Cat"}')
  pretendSystem(linux)
  scanner.refusals = Infinity
  await expect(removeProject('m1')).rejects.toThrow('looking into it')
  expect(scanner.tries.get(join(place, 'Movies/m1'))).toBe(1)
  expect(readdirSync(join(place, 'Movies'))).toEqual(['m1'])
})
