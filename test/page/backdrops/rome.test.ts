// What the films rely on in the pictures of Rome and Greece.
import { expect, test } from 'vitest'
import { hexToRgb } from '../../../app/code/core/colors'
import { BACKDROPS } from '../../../app/code/backdrops/library'
import '../../../app/code/backdrops/packs'
import { at, paint } from './scenes'

test.each([
  ['roman-forum', 640, 650, '#eedfc4'],
  ['greek-theatre', 640, 560, '#ecd8ac'],
  ['greek-theatre', 330, 650, '#ecd8ac'],
  ['greek-theatre', 960, 650, '#ecd8ac'],
])('on %s an actor at (%i, %i) stands on open ground', (id, x, y, ground) => {
  paint(BACKDROPS.find(entry => entry.id === id)!.draw, id)
  for (let dx = -60; dx <= 60; dx += 10) {
    const off = hexToRgb(at(x + dx, y)).map((channel, i) => Math.abs(channel - hexToRgb(ground)[i]))
    expect(Math.max(...off), `at x ${x + dx}`).toBeLessThan(28)
  }
})
