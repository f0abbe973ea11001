// Sweeps every species that a list brings. One list or one animal alone: -t Farm, -t "Pets: pug".
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { categoryById, categoryItems } from '../../../app/code/stickers/catalog'
import { critterById } from '../../../app/code/stickers/critters'
import { mix, SHEET_H, SHEET_W } from '../../../app/code/stickers/critters/kit'
import { drawQuad } from '../../../app/code/stickers/critters/quad'
import type { QuadSettings } from '../../../app/code/stickers/critters/quad/settings'
import { SPECIES } from '../../../app/code/stickers/critters/species'
import { pen } from '../../../app/code/stickers/kit'
import { getSprite, kindInfo, spriteLooks, spriteName } from '../../../app/code/stickers/sprites'
import { boxOf, fingerprint, GREEN, greenOn } from '../pictures'

const ALL = SPECIES.flatMap(([title, list]) => list.map(spec => ({ title, ...spec })))

/** Draws animals on one sheet that is shrunk by a factor. */
function easel(shrink: number) {
  const { canvas, ctx } = makeCanvas(SHEET_W / shrink, SHEET_H / shrink, { willReadFrequently: true })
  return (id: string, look = '') => {
    ctx.reset()
    ctx.scale(1 / shrink, 1 / shrink)
    kindInfo('critter')!.draw(ctx, id, look)
    return canvas
  }
}

// There are thousands of pictures: only one that comes near an edge is drawn at its full size.
const [small, full] = [easel(4), easel(1)]

function staysOn(sheet: HTMLCanvasElement) {
  const [left, top, right, bottom] = boxOf(sheet) ?? []
  return left > 0 && top > 0 && right < sheet.width && bottom < sheet.height
}

for (const { title, id } of ALL)
  test(`${title}: ${id} shows in every look, stays on its sheet and moves from step to step`, () => {
    const prints = new Map<string, string>()
    const astray = ['', ...spriteLooks('critter', id)].filter(look => {
      const picture = small(id, look)
      prints.set(look, fingerprint(picture))
      return !staysOn(picture) && !staysOn(full(id, look))
    })
    expect(astray, 'looks that are empty or touch an edge').toEqual([])
    for (const gait of ['walk', 'run', 'fly'])
      if (prints.has(`${gait}1`)) expect(prints.get(`${gait}1`), gait).not.toBe(prints.get(`${gait}2`))
    expect(fingerprint(small(id)), 'the same picture again').toBe(prints.get(''))
  })

/** Whether more than a speck of one picture is plainly of another colour in the other. */
function differ(a: Uint8ClampedArray, b: Uint8ClampedArray, speck = 30) {
  let found = 0
  for (let i = 0; i < a.length; i++) if (Math.abs(a[i] - b[i]) > 24 && ++found > speck) return true
  return false
}

const pixelsOf = (canvas: HTMLCanvasElement) =>
  canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height).data

test('no two species look alike', () => {
  const pictures = ALL.map(({ id }) => ({ id, pixels: pixelsOf(small(id)) }))
  const twins = pictures.flatMap((one, i) =>
    pictures
      .slice(0, i)
      .filter(other => !differ(one.pixels, other.pixels))
      .map(other => `${other.id} and ${one.id}`),
  )
  expect(twins).toEqual([])
})

test.each(['cerberus', 'dragon-three-headed', 'hydra'])('no head of %s hides behind another', id => {
  const beast = mix(critterById(id) as QuadSettings, { head: { muzzle: { tip: GREEN } } })
  const noses = (settings: QuadSettings, look: string) => {
    const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })
    drawQuad(pen(ctx), settings, look)
    return greenOn(canvas)
  }
  for (const look of ['happy', 'sad', 'sleep'])
    expect(noses(beast, look) / noses({ ...beast, heads: [] }, look), look).toBeCloseTo(
      1 + beast.heads!.length,
      0,
    )
})

test('no mane, horn or wool hides the ears of an animal', () => {
  const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })
  const earless = ALL.filter(({ id, plan }) => {
    const beast = critterById(id) as QuadSettings
    if (plan || !beast.ears?.type) return false
    ctx.reset()
    drawQuad(pen(ctx), mix(beast, { ears: { color: GREEN, tip: GREEN, inner: false } }), '')
    return greenOn(canvas) < 30
  })
  expect(earless.map(({ id }) => id)).toEqual([])
})

test.each([
  ['is seen to talk', '', 'talk'],
  ['is as sad as one can see', '', 'sad'],
  ['grieves otherwise than it rages', 'sad', 'angry'],
])('every animal %s', (_, before, after) => {
  const unmoved = ALL.filter(({ id }) => {
    if (!spriteLooks('critter', id).includes(after)) return false
    return !differ(pixelsOf(small(id, before)), pixelsOf(small(id, after)), 120)
  })
  expect(unmoved.map(({ id }) => id)).toEqual([])
})

test('the Animals tab holds every species once under its name, and then the emoji', () => {
  const tab = categoryById('animals')
  const species = categoryItems(tab).filter(item => item.kind === 'critter')
  expect(species.map(item => [item.ref, spriteName('critter', item.ref)])).toEqual(
    ALL.map(({ id, name }) => [id, name]),
  )
  expect(new Set(species.map(item => item.ref)).size).toBe(ALL.length)
  expect(tab.groups.map(({ name }) => name)).toEqual([
    'Mythical beasts',
    'Castle and forest animals',
    'Pets',
    'Farm',
    'Woods and fields',
    'Jungle and plains',
    'Snow and mountains',
    'Sea and river',
    'Bugs',
    'Dinosaurs and dragons',
    'Animal emoji',
  ])
})

test.each(['no-such-animal', 'constructor', '__proto__', 7])(
  'an opened movie that names %s shows nothing',
  ref => {
    expect([critterById(ref), getSprite('critter', ref, 'walk1')]).toEqual([null, null])
    expect([spriteLooks('critter', ref), spriteName('critter', ref)]).toEqual([[], ''])
  },
)
