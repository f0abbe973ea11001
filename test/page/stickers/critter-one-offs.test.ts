// The one-off bodies themselves. The species that wear them are swept with all others.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { SHEET_H, SHEET_W } from '../../../app/code/stickers/critters/kit'
import { drawOdd } from '../../../app/code/stickers/critters/one-offs'
import type { OddBodies, OddSettings } from '../../../app/code/stickers/critters/one-offs/settings'
import { pen } from '../../../app/code/stickers/kit'
import { boxOf, fingerprint, GREEN, greenOn } from '../pictures'

type Body = keyof OddBodies

function picture(body: Body, settings = {}, look = '') {
  const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })
  drawOdd(pen(ctx), { plan: 'odd', body, ...settings } as OddSettings, look)
  expect(ctx.getTransform().isIdentity, 'the origin is put back').toBe(true)
  return canvas
}

const print = (...what: Parameters<typeof picture>) => fingerprint(picture(...what))

/** Every setting of every body, away from its default. */
const CHANGED: { [B in Body]: Required<OddBodies[B]> } = {
  octopus: {},
  squid: {},
  jellyfish: { rings: GREEN },
  crab: {},
  crustacean: { claws: false, curl: true },
  starfish: {},
  seahorse: {},
  turtle: { shell: GREEN },
  ray: {},
  seal: { belly: GREEN, muzzle: GREEN, big: true, spots: true, tusks: true, eared: true },
  plesiosaur: { belly: GREEN },
  serpent: { belly: GREEN, humps: [[40, 70, 50]], solid: true, fin: GREEN },
  kraken: { sucker: GREEN, ship: false },
  frog: { belly: GREEN, eye: GREEN, pad: true, crown: GREEN, spots: true },
  snake: {
    pattern: 'spots',
    mark: GREEN,
    ring: GREEN,
    belly: GREEN,
    crest: GREEN,
    eye: GREEN,
    hood: true,
    rattle: true,
  },
  bat: { wing: GREEN },
  snail: { shell: GREEN },
  worm: {},
}

test.each(Object.keys(CHANGED) as Body[])('every setting of the %s shows', body => {
  const base = body === 'snake' ? { pattern: 'rings' } : {}
  const plain = print(body, base)
  const unseen = Object.entries({ fur: GREEN, ...CHANGED[body] }).filter(([name, value]) => {
    const changed = picture(body, { ...base, [name]: value })
    return value === GREEN ? greenOn(changed) < 40 : fingerprint(changed) === plain
  })
  expect(unseen).toEqual([])
})

test('a look that a body does not offer is its plain picture', () => {
  expect([print('crab', {}, 'fly1'), print('snake', {}, 'constructor')]).toEqual([
    print('crab'),
    print('snake'),
  ])
})

test('a running frog has two pictures, and leaps higher than in either', () => {
  const [sits, hops, bounds, leaps] = ['', 'run2', 'run1', 'jump'].map(
    look => boxOf(picture('frog', {}, look))![1],
  )
  expect([hops < sits, bounds < hops, leaps < bounds]).toEqual([true, true, true])
})

test("a snake's pattern stays off its face", () => {
  const face = makeCanvas(56, 36, { willReadFrequently: true })
  face.ctx.drawImage(picture('snake', { mark: GREEN, belly: GREEN }), -130, -224)
  expect(greenOn(face.canvas)).toBe(0)
})
