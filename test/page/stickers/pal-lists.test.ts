// What the sweep over the whole cast can't know of the animal friends: their pages, and what kin must keep.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { PAL_GROUPS } from '../../../app/code/stickers/toons/pals'
import {
  drawToon,
  LOOKS,
  partName,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
  toonById,
} from '../../../app/code/stickers/toons/rig'
import { GREEN, greenOn } from '../pictures'

const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })

function greenIn(toon: ToonSpec, look = '') {
  ctx.reset()
  drawToon(ctx, toon, look)
  return greenOn(canvas)
}

test.each([
  ['Story animals', 'hare', 'cat-fiddle'],
  ['Fairy-tale animals', 'wolf-gentleman', 'owl-athena'],
  ['Pets', 'cat-tabby', 'gecko'],
  ['Farm', 'pig', 'turkey-party'],
  ['Woods and fields', 'fox-silver', 'spider'],
  ['Jungle and plains', 'lioness', 'peacock'],
  ['Snow and sea', 'polar-bear', 'goldfish'],
  ['Dinosaurs and magic', 'trex', 'sock-monkey'],
])('the page "%s" shows %s ahead of %s', (title, ...some) => {
  const ids = PAL_GROUPS.find(group => group.name === title)!.items.map(item => String(item.ref))
  expect(ids.filter(id => some.includes(id))).toEqual(some)
})

const PALS = PAL_GROUPS.flatMap(group => group.items).map(item => toonById(item.ref)!)

const wears = (toon: ToonSpec, part: string) => toon.extras?.some(extra => partName(extra) === part)

test.each<[string, (toon: ToonSpec) => unknown]>([
  ['pal-neck', toon => (toon.shape?.neck ?? 0) < 0],
  ['pal-popeyes', toon => toon.face?.eyeSize === 0],
  ['pal-trunk', toon => toon.muzzle?.type === 'trunk'],
  ['pal-bill', toon => toon.muzzle?.type === 'none' || toon.snouted],
])('nobody who needs a %s has lost it', (part, needs) => {
  expect(PALS.filter(toon => needs(toon) && !wears(toon, part)).map(toon => toon.id)).toEqual([])
})

test.each(['frog-prince', 'crocodile-hat'])('the hat of %s leaves the eyes on top of its head free', id => {
  const toon = toonById(id)!
  const greenEyed = { ...toon, face: { ...toon.face, eyeColor: GREEN } }
  expect(greenIn(greenEyed, 'happy') / greenIn({ ...greenEyed, hat: undefined }, 'happy')).toBeGreaterThan(
    0.9,
  )
})

test('stripes run on down bare arms and legs, but not over clothes', () => {
  const cat = { ...toonById('cat')!, marks: [{ type: 'stripes', color: GREEN }] }
  const dressed = (outfit: ToonSpec['outfit']) => greenIn({ ...cat, outfit: { top: '#ff4757', ...outfit } })
  const covered = dressed({ sleeves: 'long', bottom: '#3f6bd8' })
  expect(dressed({ sleeves: 'none', bottom: '#3f6bd8' })).toBeGreaterThan(covered + 100)
  expect(dressed({ sleeves: 'long' })).toBeGreaterThan(covered + 100)
})

test.each(['trex', 'trex-baby', 'crested-dino'])('the snout of %s hides no paw that waves', id => {
  const gloved = { ...toonById(id)!, outfit: { gloves: GREEN } }
  expect(greenIn(gloved, 'wave')).toBeGreaterThan(0.9 * greenIn(gloved))
})

test.each(['mouse-cheese', 'otter-fish', 'easter-bunny'])(
  'what %s holds is clear of its muzzle in thought',
  id => {
    const toon = toonById(id)!
    const nosed = { ...toon, muzzle: { ...toon.muzzle, nose: GREEN } }
    expect(greenIn(nosed, 'think')).toBeGreaterThan(0.9 * greenIn(nosed))
  },
)

test('a singer who sleeps sends up no notes', () => {
  const singer = { ...toonById('robin')!, extras: [{ type: 'palf-notes', colors: [GREEN] }] }
  expect(greenIn(singer, 'sit')).toBeGreaterThan(0)
  expect(greenIn(singer, 'sleep')).toBe(0)
})

test('the stork’s baby hangs free of beak and wings in every look', () => {
  const stork = toonById('stork')!
  const carrying = { ...stork, extras: [...stork.extras!, { type: 'palf-bundle', skin: GREEN }] }
  const faces = [...LOOKS.keys()].map(look => greenIn(carrying, look))
  expect(Math.min(...faces)).toBeGreaterThan(0.9 * Math.max(...faces))
})
