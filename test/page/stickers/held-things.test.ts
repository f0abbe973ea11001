// The everyday things to hold, where they come nearest to an eye or to the sheet's edge, and their choices.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import '../../../app/code/stickers/toons/people/everyday'
import {
  drawToon,
  PARTS,
  type PartChoice,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
} from '../../../app/code/stickers/toons/rig'
import { boxOf, fingerprint, GREEN, greenOn } from '../pictures'

type Build = ToonSpec['build']

const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })

/** Somebody with green eyes who has the thing in both hands. */
function holding(item: PartChoice | undefined, build: Build = 'kid', look = '') {
  if (item) expect(PARTS.held.has(item.type ?? ''), item.type).toBe(true)
  ctx.reset()
  drawToon(ctx, { id: '', name: '', build, face: { eyeColor: GREEN }, held: { l: item, r: item } }, look)
  return canvas
}

test.each<[string, Build, string]>([
  ['pompom', 'kid', 'scared'],
  ['pompom', 'adult', 'scared'],
  ['trident', 'kid', ''],
  ['trident', 'slim', 'think'],
  ['stop-sign', 'tiny', 'sit'],
  ['archer-bow', 'tiny', 'sit'],
  ['walking-stick', 'adult', 'scared'],
  ['shield', 'adult', 'scared'],
  ['tray', 'adult', 'scared'],
  ['kite', 'adult', 'surprised'],
])('a %s hides no eye of the %s build in the look "%s"', (type, build, look) => {
  const shown = greenOn(holding({ type }, build, look)) / greenOn(holding(undefined, build, look))
  expect(shown).toBeGreaterThan(0.93)
})

test.each<[PartChoice, Build, string]>([
  [{ type: 'torch' }, 'kid', 'point'],
  [{ type: 'torch' }, 'kid', 'cheer'],
  [{ type: 'party-balloon', shape: 'star' }, 'kid', 'point'],
  [{ type: 'trident' }, 'adult', 'cheer'],
  [{ type: 'bag', kind: 'suitcase' }, 'adult', 'sit'],
])('%j stays on the sheet of the %s build in the look "%s"', (item, build, look) => {
  const [left, top, right, bottom] = boxOf(holding(item, build, look)) ?? []
  expect([left > 0, top > 0, right < SHEET_W, bottom < SHEET_H]).toEqual([true, true, true, true])
})

const printOf = (type: string, choice: PartChoice = {}) => fingerprint(holding({ type, ...choice }))

test.each<[string, string, unknown[]]>([
  ['ball', 'kind', ['basket', 'beach', 'tennis', 'volley', 'rugby', 'bowling', 'odd']],
  ['racket', 'kind', ['badminton', 'pingpong']],
  ['bag', 'kind', ['shopping', 'doctor', 'tools', 'suitcase']],
  ['basket', 'full', ['eggs', 'apples', 'flowers', 'bread']],
  ['toy', 'kind', ['car', 'boat', 'duck', 'robot', 'rocket']],
  ['pet', 'kind', ['dog', 'rabbit', 'chick', 'odd']],
  ['magic-staff', 'top', ['crystal', 'snowflake', 'heart']],
  ['shield', 'emblem', ['none', 'crown']],
  ['drumstick', 'bead', [false]],
  ['pan', 'food', [false, '#ffffff']],
])('each choice of a %s for its %s is another picture', (type, option, values) => {
  const prints = [undefined, ...values].map(value => printOf(type, { [option]: value }))
  expect(new Set(prints).size).toBe(prints.length)
})

test.each<[string, PartChoice]>([
  ['bag', { kind: 'odd' }],
  ['basket', { full: 'odd' }],
  ['toy', { kind: 'odd' }],
  ['pan', { food: '' }],
  ['bouquet', { colors: [] }],
  ['juggling-balls', { colors: ['#ff4757', '#ffd23f', '#3fb8ff', '#000000'] }],
])('a %s with %j is the usual one', (type, choice) => expect(printOf(type, choice)).toBe(printOf(type)))
