// What the looks and the lists of people rely on in the everyday clothes.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import '../../../app/code/stickers/toons/people/everyday'
import { SEATED } from '../../../app/code/stickers/toons/people/kit'
import {
  drawToon,
  type PartChoice,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
} from '../../../app/code/stickers/toons/rig'
import { boxOf, fingerprint, GREEN, greenOn } from '../pictures'

function picture(spec: Partial<ToonSpec>, look = '') {
  const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })
  drawToon(ctx, { id: 'person', name: 'Person', ...spec }, look)
  return canvas
}

const green = (spec: Partial<ToonSpec>, look = '') => greenOn(picture(spec, look))

const WORN = {
  deco: (deco: PartChoice) => ({ outfit: { top: '#5b7bff', deco } }),
  extra: (extra: PartChoice) => ({ extras: [extra] }),
}

test.each([
  ['deco', 'coat', 'buttons'],
  ['deco', 'waistcoat', 'buttons'],
  ['deco', 'one-shoulder', 'spots'],
  ['extra', 'apron', 'pocket'],
  ['extra', 'necklace', 'pendant'],
  ['extra', 'neckerchief', 'woggle'],
  ['extra', 'swim-ring', 'stripe'],
] as const)(
  'the %s %s shows its %s in a chosen colour, and leaves it off for false',
  (group, type, piece) => {
    const wearing = (value?: string | false) => picture(WORN[group]({ type, [piece]: value }))
    expect(greenOn(wearing(GREEN))).toBeGreaterThan(10)
    expect(fingerprint(wearing(false))).not.toBe(fingerprint(wearing()))
  },
)

test.each(['backpack', 'jetpack', 'air-tank', 'quiver', 'scabbard', 'satchel', 'guitar'])(
  'hanging arms leave the %s in sight',
  type => {
    for (const build of ['kid', 'adult'] as const)
      expect(green({ build, extras: [{ type, color: GREEN }] })).toBeGreaterThan(200)
  },
)

test('the stripes on a shirt leave the trousers free', () => {
  const trousers = (deco?: PartChoice) =>
    green({ outfit: { top: '#5b7bff', sleeves: 'none', bottom: GREEN, deco } })
  expect(trousers({ type: 'stripes' })).toBe(trousers())
})

test('a shirt that is tucked into a short skirt keeps all its stars', () => {
  const stars = (skirt: string) => {
    const deco = { type: 'stars', color: GREEN }
    return green({
      build: 'adult',
      outfit: { top: '#5b7bff', sleeves: 'none', skirt: { color: skirt, len: 0.4 }, deco },
    })
  }
  expect(stars('#ff4757')).toBeGreaterThan(0.95 * stars('#5b7bff'))
})

test.each(['cloak', 'pauldrons', 'epaulettes', 'ruff', 'fur-collar'])(
  '%s: under a long beard and under hands at the face',
  type => {
    const bearded = [{ type: 'beard', long: true, color: GREEN }]
    expect(green({ extras: [...bearded, type] })).toBe(green({ extras: bearded }))
    const outfit = { gloves: GREEN }
    expect(green({ outfit, extras: [type] }, 'scared')).toBe(green({ outfit }, 'scared'))
  },
)

test.each(['kid', 'adult', 'tiny', 'slim'] as const)(
  'neither a beard, a satchel nor a scabbard hides the buckle of a belt: %s',
  build => {
    const outfit = { top: '#5b7bff', deco: [{ type: 'belt', buckle: GREEN }] }
    for (const extra of [{ type: 'beard', long: true }, 'satchel', 'scabbard'])
      expect(green({ build, outfit, extras: [extra] })).toBe(green({ build, outfit }))
  },
)

test.each(['kid', 'adult', 'big'] as const)(
  'a belt leaves the lowest of three patches in sight: %s',
  build => {
    const outfit = (...more: string[]) => ({
      top: '#5b7bff',
      deco: [{ type: 'patches', colors: ['red', 'red', GREEN] }, ...more],
    })
    expect(green({ build, outfit: outfit('belt') })).toBeGreaterThan(0.8 * green({ build, outfit: outfit() }))
  },
)

test('a shirt ends at the strings of an apron when the skirt has another colour', () => {
  const outfit = { top: GREEN, sleeves: 'none' as const, skirt: { color: '#5b7bff' } }
  const lowest = (extras: string[]) => {
    const { data, width } = picture({ outfit, extras }).getContext('2d')!.getImageData(0, 0, SHEET_W, SHEET_H)
    for (let i = data.length - 4; i > 0; i -= 4)
      if (data[i + 1] === 208 && !data[i] && !data[i + 2]) return Math.floor(i / 4 / width)
    return 0
  }
  expect(lowest(['apron'])).toBeLessThan(lowest([]) - 15)
})

test.each(['ghost-head', 'mummy-head', 'skull-head'])('eyes and brows show through a %s', type => {
  const face = { eyeColor: GREEN, eyeGap: 30, eyeY: -6 }
  for (const look of ['', 'angry', 'sad', 'sleep'])
    expect(green({ face, extras: [type] }, look)).toBeGreaterThanOrEqual(green({ face }, look))
})

test.each<[string, Partial<ToonSpec>]>([
  ['somebody in a wheelchair', { shape: SEATED, extras: ['wheelchair'] }],
  ['a surfboard', { extras: ['surfboard'] }],
  ['a pair of skis', { extras: ['skis'] }],
])('%s is as tall in sitting as otherwise', (_name, spec) => {
  expect(boxOf(picture(spec, 'sit'))?.[1]).toBe(boxOf(picture(spec))?.[1])
})

test('a tree has places for four baubles', () => {
  const baubles = (count: number) =>
    green({ extras: [{ type: 'tree-suit', baubles: Array(count).fill(GREEN) }] })
  expect(baubles(3)).toBeLessThan(baubles(4))
  expect(baubles(6)).toBe(baubles(4))
})
