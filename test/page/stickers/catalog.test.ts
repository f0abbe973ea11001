import { expect, test, vi } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import {
  CATEGORIES,
  categoryById,
  categoryIcon,
  categoryItems,
  categorySections,
  stickerCount,
} from '../../../app/code/stickers/catalog'
import { EMOJI_ANIMALS } from '../../../app/code/stickers/critters/emoji'
import { emojiGroup, kindGroup, toonGroup } from '../../../app/code/stickers/groups'
import { FOOD_GROUPS, PLACES_GROUPS, STUFF_GROUPS } from '../../../app/code/stickers/emoji'
import { kindInfo } from '../../../app/code/stickers/sprites'
import { boxOf, fingerprint } from '../pictures'

test('groups are written as text, as refs or as the ids of characters', () => {
  const { items } = emojiGroup('Some', ' 🍎 apple ,, 🍋\u200d🟩   lime  green,\n🍐 ')
  expect(items.map(item => [item.ref, item.name])).toEqual([
    ['🍎', 'apple'],
    ['🍋\u200d🟩', 'lime  green'],
    ['🍐', ''],
  ])
  expect(kindGroup('Some', 'monster', [7, [8, ''], ['x', 'X']]).items.map(item => item.name)).toEqual([
    '',
    '',
    'X',
  ])
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  expect(toonGroup('Some', ['fox', 'constructor', 'bear']).items.map(item => item.ref)).toEqual([
    'fox',
    'bear',
  ])
  expect(warn.mock.calls).toEqual([['Sticker book: no character called "constructor"']])
  warn.mockRestore()
})

test('sections say where groups begin, and groups without stickers have none', () => {
  const category = {
    id: 'some',
    name: 'Some',
    groups: [
      kindGroup('A', 'x', []),
      kindGroup('B', 'x', [1, 2]),
      kindGroup('C', 'x', []),
      kindGroup('D', 'x', [3]),
    ],
  }
  expect(categorySections(category, 24)).toEqual([
    { name: 'B', index: 24 },
    { name: 'D', index: 26 },
  ])
  expect(categoryIcon(category).ref).toBe(1)
  expect(categoryIcon({ ...category, groups: [] })).toMatchObject({ kind: 'monster', ref: 7 })
  const [fresh] = kindGroup('', 'y', [9]).items
  expect(categoryItems(category, [fresh]).map(item => item.ref)).toEqual([9, 1, 2, 3])
})

test('the book keeps its tabs, names no section twice in one, and begins with its monsters', () => {
  const ids = CATEGORIES.map(category => category.id)
  expect(ids).toEqual(['monsters', 'people', 'pals', 'animals', 'robots', 'food', 'stuff', 'places'])
  for (const { groups } of CATEGORIES)
    expect(new Set(groups.map(group => group.name)).size).toBe(groups.length)
  expect(categoryById('constructor')).toBe(CATEGORIES[0])
  const monsters = categoryItems(CATEGORIES[0]).map(item => item.ref)
  expect([monsters[0], monsters[1], monsters[263]]).toEqual([1000, 1037, 10731])
  expect(stickerCount()).toBeGreaterThanOrEqual(264 + 801 + 652 + 374 + 350 + 312 + 531)
})

test('every emoji is whole and like no other, joined ones one picture', async () => {
  await Promise.all([...document.fonts].map(font => font.load()))
  const groups = [EMOJI_ANIMALS, ...FOOD_GROUPS, ...STUFF_GROUPS, ...PLACES_GROUPS]
  const items = groups.flatMap(group => group.items)
  const refs = items.map(item => String(item.ref))
  // An editor that drops their invisible characters would change what saved movies mean.
  const joined = /^.\ufe0f?(\u200d.\ufe0f?)*$/u
  const plainText = /(?!\p{Emoji_Presentation})\p{Emoji}(?!\ufe0f)/u
  expect(refs.filter(ref => !joined.test(ref) || plainText.test(ref))).toEqual([])
  expect(items.filter(item => !item.name)).toEqual([])

  // Small, for speed: the sheet is 460 px wide.
  const small = 92
  const seen = new Map<string, string>()
  for (const ref of refs) {
    const { canvas, ctx } = makeCanvas(small, small, { willReadFrequently: true })
    ctx.scale(small / 460, small / 460)
    kindInfo('emoji')!.draw(ctx, ref, '')
    const [left, , right] = boxOf(canvas) ?? [0, 0, 0]
    // Two emoji side by side would run off the sheet.
    expect([left > 0, right < small], ref).toEqual([true, true])
    const print = fingerprint(canvas)
    expect(seen.get(print), `${ref} looks like another`).toBeUndefined()
    seen.set(print, ref)
  }
})
