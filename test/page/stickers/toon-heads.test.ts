// The everyday hats, hair and faces on plain wearers: other packs put them on anybody.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import type { Point } from '../../../app/code/core/points'
import '../../../app/code/stickers/toons/people/everyday/heads'
import { drawToon, PARTS, SHEET_H, SHEET_W, type ToonSpec } from '../../../app/code/stickers/toons/rig'
import { boxOf, fingerprint, GREEN, greenOn } from '../pictures'

type Wearing = Partial<ToonSpec>

function picture(wearing: Wearing, look = '') {
  const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })
  drawToon(ctx, { id: 'person', name: 'Person', ...wearing }, look)
  return canvas
}

const printOf = (wearing: Wearing, look = '') => fingerprint(picture(wearing, look))

const ANIMALS = 'cat bear mouse bunny horn spikes frog fin feelers horns antlers comb mane'.split(' ')

const HEADS: [name: string, wearing: Wearing][] = [
  ...[...PARTS.hair.keys()].map((style): [string, Wearing] => [style, { hair: { style } }]),
  ...[
    ...PARTS.hat.keys(),
    ...ANIMALS.map(animal => ({ type: 'animal-hood', animal })),
    { type: 'animal-hood', teeth: true },
    { type: 'hood', peak: true, trim: '#ffffff' },
    { type: 'tophat', tall: true },
    { type: 'pointed-cap', bell: true },
    { type: 'turban', feather: '#ffffff' },
  ].map((hat): [string, Wearing] => [JSON.stringify(hat), { hat }]),
]

test.each(HEADS)('%s stays on the sheet and lets moods show', (name, wearing) => {
  for (const look of ['run1', 'run2', 'sad']) {
    const [left, top, right] = boxOf(picture({ ...wearing, build: 'adult' }, look))!
    expect(Math.min(left, top, SHEET_W - right), look).toBeGreaterThan(0)
  }
  if (/bee-veil|space-helmet/.test(name)) return // net and glass pale the eyes
  for (const build of ['kid', 'adult'] as const)
    for (const look of ['sad', 'angry']) {
      const bare = { build, face: { eyeColor: GREEN } }
      const shown = greenOn(picture({ ...bare, ...wearing }, look)) / greenOn(picture(bare, look))
      expect(shown, `${build} ${look}`).toBeGreaterThan(0.93)
    }
})

test.each([
  ['animal-hood', 'animal', ANIMALS],
  ['peaked-cap', 'badge', ['shield', 'wings', 'anchor', 'none']],
  ['bow', 'side', ['left', 'top']],
  ['petals', 'shape', ['ray']],
])('%s has a picture for each %s, and its usual one for any other word', (type, option, words) => {
  const prints = [undefined, ...words].map(word => printOf({ hat: { type, [option]: word } }))
  expect(new Set(prints).size).toBe(words.length + 1)
  expect(printOf({ hat: { type, [option]: 'constructor' } })).toBe(prints[0])
})

test.each([
  ['bandana', 'spots'],
  ['knight-helmet', 'plume'],
])('only false takes off the %s’s %s', (type, option) => {
  const [usual, empty, on, off] = [undefined, '', true, false].map(value =>
    printOf({ hat: { type, [option]: value } }),
  )
  expect([empty === usual, on === usual, off === usual]).toEqual([true, true, false])
})

test.each([
  ['lashes', ['', 'think', 'angry'], ['cheer', 'sleep', 'scared']],
  ['brows', ['', 'scared'], ['sad', 'angry']],
  ['fangs', ['', 'wave', 'talk'], ['sleep', 'think', 'sad', 'scared']],
])('%s show only in the looks that they suit', (extra, shown, hidden) => {
  const shows = (look: string) => printOf({ extras: [extra] }, look) !== printOf({}, look)
  expect([...shown, ...hidden].filter(shows)).toEqual(shown)
})

test.each<Wearing>([
  { hat: 'jester-hat' },
  { hat: 'peaked-cap' },
  { hat: 'animal-hood' },
  { hair: { style: 'puffs' } },
])("a sleeper's letters are clear of %j", wearing => {
  const sleeper = (zzz?: Point) => {
    const canvas = picture({ ...wearing, shape: { zzz } }, 'sleep')
    return new Uint32Array(canvas.getContext('2d')!.getImageData(0, 0, SHEET_W, SHEET_H).data.buffer)
  }
  const lettered = sleeper()
  const covered = sleeper([-SHEET_W, -SHEET_H]).filter(
    (pixel, i) => pixel >>> 24 > 200 && pixel !== lettered[i],
  )
  expect(covered.length).toBeLessThan(25)
})
