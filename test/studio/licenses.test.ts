// What the built page owes to those whose work it contains.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { SHELL } from './launch'

test('the licences of all fonts, and of what makes the films, stand beside the page', () => {
  const licenses = readFileSync(join(SHELL, '../../app/licenses.md'), 'utf8')
  const titles = licenses.split('\n').filter(line => line.startsWith('## '))
  const fonts = readFileSync('app/styles/fonts.css', 'utf8').match(/@fontsource\/[^/]+/g)!
  const makers = ['@mediabunny/aac-encoder', 'mediabunny', 'gifenc', 'FFmpeg', 'Noto Color Emoji']
  for (const name of new Set([...fonts, ...makers]))
    expect(
      titles.some(title => title.startsWith(`## ${name}`)),
      name,
    ).toBe(true)
  for (const license of [
    'SIL OPEN FONT LICENSE',
    'Apache License',
    'Mozilla Public License',
    'GNU LESSER GENERAL',
  ])
    expect(licenses).toContain(license)
})
