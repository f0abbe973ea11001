// Every character of the sticker book, one test each: `-t 'Kids'` picks a page, `-t 'court-'` some ids.
import { describe, expect, test, vi } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { metrics } from '../../../app/code/stickers/toons/rig/body'
import {
  allToons,
  drawToon,
  faceSpots,
  LOOKS,
  PARTS,
  type PartGroup,
  type PartRef,
  partName,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
  toonById,
} from '../../../app/code/stickers/toons/rig'
import { fingerprint, GREEN, greenOn } from '../pictures'

const warn = vi.spyOn(console, 'warn')
const { CATEGORIES } = await import('../../../app/code/stickers/catalog')
const WARNINGS = warn.mock.calls.flat()
warn.mockRestore()
await Promise.all([...document.fonts].map(font => font.load()))

const PAGES = CATEGORIES.flatMap(tab => tab.groups)
  .map(({ name, items }) => ({
    name,
    ids: items.filter(item => item.kind === 'toon').map(item => `${item.ref}`),
  }))
  .filter(page => page.ids.length)

/** The rig skips these without a word. */
function missingParts(toon: ToonSpec) {
  const { held } = toon
  const hands = typeof held === 'object' && (held.l || held.r) ? [held.l, held.r] : [held && String(held)]
  const named: Record<PartGroup, readonly (PartRef | undefined)[]> = {
    hair: [toon.hair && { type: toon.hair.style }],
    hat: [toon.hat],
    deco: [toon.outfit?.deco].flat(),
    held: hands,
    ears: [toon.ears],
    muzzle: [toon.muzzle],
    tail: [toon.tail],
    marks: toon.marks ?? [],
    extra: toon.extras ?? [],
  }
  return (Object.keys(named) as PartGroup[]).flatMap(group =>
    named[group]
      .filter(ref => ref !== undefined && !PARTS[group].has(partName(ref)))
      .map(ref => `${group} "${partName(ref)}"`),
  )
}

type Box = readonly [x: number, y: number, w: number, h: number]

const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })

function picture(toon: ToonSpec, look = '') {
  ctx.reset()
  drawToon(ctx, toon, look)
  return canvas
}

const EDGES: [name: string, box: Box][] = [
  ['left', [0, 0, 1, SHEET_H]],
  ['top', [0, 0, SHEET_W, 1]],
  ['right', [SHEET_W - 1, 0, 1, SHEET_H]],
  ['bottom', [0, SHEET_H - 1, SHEET_W, 1]],
]

function edgesTouched(toon: ToonSpec, look: string) {
  picture(toon, look)
  const shows = (box: Box) => ctx.getImageData(...box).data.some((value, i) => i % 4 === 3 && value > 12)
  return EDGES.filter(([, box]) => shows(box)).map(([edge]) => `${look || 'plain'}: ${edge}`)
}

const eyes = makeCanvas(140, 70, { willReadFrequently: true })

/** Only the strip round the eyes is drawn, for speed. */
function eyesShown(toon: ToonSpec, look: string) {
  const { head } = metrics(toon, LOOKS.get(look)!)
  eyes.ctx.reset()
  eyes.ctx.translate(70 - head.x, Math.round(40 - faceSpots(head, toon).eyeY))
  drawToon(eyes.ctx, { ...toon, face: { ...toon.face, eyeColor: GREEN } }, look)
  return greenOn(eyes.canvas)
}

/** Hands at the sides, up, out, and at the face. */
const HOLDING = ['', 'cheer', 'surprised', 'scared', 'think']

const hidesAnEye = (toon: ToonSpec, look: string) =>
  eyesShown(toon, look) < 0.85 * eyesShown({ ...toon, held: undefined }, look)

test('loading warns of nothing', () => expect(WARNINGS).toEqual([]))

test('everybody is on exactly one page', () => {
  const registered = allToons().map(toon => toon.id)
  expect(PAGES.flatMap(page => page.ids).sort()).toEqual(registered.sort())
})

test('no two characters are alike', () => {
  const alike = new Map<string, string[]>()
  for (const toon of allToons()) {
    const print = fingerprint(picture(toon))
    alike.set(print, [...(alike.get(print) ?? []), toon.id])
  }
  expect([...alike.values()].filter(ids => ids.length > 1)).toEqual([])
})

for (const { name, ids } of PAGES)
  describe(name, () => {
    test.each(ids)('%s', id => {
      const toon = toonById(id)!
      expect({
        missingParts: missingParts(toon),
        touchesTheEdge: [...LOOKS.keys()].flatMap(look => edgesTouched(toon, look)),
        holdsSomethingOverAnEye: toon.held ? HOLDING.filter(look => hidesAnEye(toon, look)) : [],
      }).toEqual({ missingParts: [], touchesTheEdge: [], holdsSomethingOverAnEye: [] })
    })
  })
