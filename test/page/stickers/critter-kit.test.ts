import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { rgbToHex } from '../../../app/code/core/colors'
import type { Point } from '../../../app/code/core/points'
import {
  blob,
  canBlush,
  capsule,
  drawBeak,
  drawFace,
  FLAT,
  inside,
  isDark,
  moves,
  oval,
  paintMerged,
  placed,
  poly,
  poseFor,
  ringPoints,
  scatter,
  sideEye,
  smoothPoints,
  stroke,
  taper,
} from '../../../app/code/stickers/critters/kit'
import type { CritterSpec } from '../../../app/code/stickers/critters/plans'
import { CAT, COW, HEN, make, tabby } from '../../../app/code/stickers/critters/species/families'
import { INK, type Pen, pen } from '../../../app/code/stickers/kit'
import { boxOf, fingerprint } from '../pictures'

const [RED, BLUE, WHITE] = ['#ff0000', '#0000ff', '#ffffff']

// biome-ignore format: points read best in a row
const SQUARE: Point[] = [[40, 40], [120, 40], [120, 120], [40, 120]]

function drawn(draw: (g: Pen) => void) {
  const { canvas, ctx } = makeCanvas(200, 200, { willReadFrequently: true })
  draw(pen(ctx))
  const colorAt = (x: number, y: number) => {
    const [r, g, b, alpha] = ctx.getImageData(x, y, 1, 1).data
    return alpha ? rgbToHex(r, g, b) : null
  }
  /** The colours met along a row, each once. */
  const row = (y: number, from: number, to: number) => [
    ...new Set(Array.from({ length: to - from }, (_, i) => colorAt(from + i, y))),
  ]
  return { canvas, colorAt, row }
}

// ---------------------------------------------------------------- species

test('a species merges records into its family, replaces lists, drops parts and leaves the family alone', () => {
  const before = structuredClone([CAT, COW])
  const cat = make(CAT, 'cat', 'Cat', tabby(RED), { marks: [{ type: 'chest' }], tail: { rings: { n: 2 } } })
  expect(cat).toMatchObject({ id: 'cat', name: 'Cat', head: { r: 36, marks: [{ color: RED }] } })
  expect([cat.marks, cat.tail]).toEqual([[{ type: 'chest' }], { type: 'cat', rings: { color: RED, n: 2 } }])
  expect(make(COW, 'calf', 'Calf', { horns: null })).toEqual({
    ...COW,
    id: 'calf',
    name: 'Calf',
    horns: null,
  })
  expect(make(cat, 'kitten', 'Kitten').id).toBe('kitten')
  expect([CAT, COW]).toEqual(before)
})

// Never run: the compiler is the test.
void ((): CritterSpec[] => [
  // @ts-expect-error no such setting
  make(CAT, 'a', 'A', { head: { muzzle: { length: 3 } } }),
  // @ts-expect-error a setting of another plan
  make(HEN, 'a', 'A', { ears: { type: 'round' } }),
  // @ts-expect-error a setting of another mark
  make(CAT, 'a', 'A', { marks: [{ type: 'belly', step: 3 }] }),
  // @ts-expect-error a setting of another body
  { id: 'a', name: 'A', plan: 'odd', body: 'worm', crown: true },
  // @ts-expect-error no such tail
  { id: 'a', name: 'A', tail: { type: 'fork' } },
  // @ts-expect-error a bird's setting
  { id: 'a', name: 'A', plan: 'quad', comb: {} },
])

// ---------------------------------------------------------------- shapes

test('one outline runs round a piece, wholly outside it, and later shapes lie on top', () => {
  const { row, canvas } = drawn(g =>
    paintMerged(
      g,
      [
        poly(SQUARE, RED),
        null,
        stroke(
          [
            [100, 80],
            [170, 80],
          ],
          10,
          BLUE,
        ),
      ],
      { lw: 6 },
    ),
  )
  expect(row(80, 40, 94)).toEqual([RED])
  expect(row(80, 97, 174)).toEqual([BLUE])
  expect([row(80, 34, 40), row(72, 126, 170)]).toEqual([[INK], [INK]])
  expect(boxOf(canvas)).toEqual([34, 34, 181, 126])
})

test('marks cross overlapping shapes evenly, whichever way round they were written, and spare the outline', () => {
  const coat = [
    poly(SQUARE.toReversed(), WHITE),
    blob(SQUARE.toReversed(), WHITE),
    ...placed([capsule([0, 0], 20, [0, -60], 14, WHITE)], 100, 80, Math.PI / 2),
  ]
  const { row, colorAt } = drawn(g => {
    paintMerged(g, coat)
    inside(g, coat, () => {
      g.rect(0, 0, 200, 200, 0, RED, FLAT)
      g.rect(0, 0, 200, 200, 0, BLUE, { lw: 0, alpha: 0.5 })
    })
  })
  expect(row(80, 34, 170)).toHaveLength(1)
  expect([colorAt(34, 80) === WHITE, colorAt(177, 80), colorAt(190, 80)]).toEqual([false, INK, null])
})

test.each<[string, Point[]]>([
  [
    'a straight',
    [
      [20, 100],
      [180, 100],
    ],
  ],
  [
    'a bent',
    [
      [20, 100],
      [100, 90],
      [180, 100],
    ],
  ],
])('the tip of %s tail takes its colour and keeps its shape', (_, line) => {
  const tail = taper(line, [20, 8], RED)
  const tipped = drawn(g => paintMerged(g, [tail, taper(line, [20, 8], BLUE, { from: 0.5 })]))
  expect([tipped.colorAt(40, 98), tipped.colorAt(160, 98)]).toEqual([RED, BLUE])
  expect(boxOf(tipped.canvas)).toEqual(boxOf(drawn(g => paintMerged(g, [tail])).canvas))
})

test('a capsule with one end inside the other is the larger circle', () => {
  const picture = (shape: ReturnType<typeof oval>) => fingerprint(drawn(g => paintMerged(g, [shape])).canvas)
  expect(picture(capsule([95, 100], 5, [100, 100], 30, RED))).toBe(picture(oval(100, 100, 30, 30, RED)))
})

test('points along a curve pass through the given ones and lie on what is drawn', () => {
  const [open, ring] = [smoothPoints(SQUARE.slice(0, 3)), ringPoints(SQUARE)]
  expect([open.length, open[6], open[12]]).toEqual([13, SQUARE[1], SQUARE[2]])
  expect([ring.length, ring[0], ring[18]]).toEqual([24, SQUARE[0], SQUARE[3]])
  const { ctx } = makeCanvas(1, 1)
  blob(SQUARE).trace(ctx)
  expect(ring.filter(([x, y]) => !ctx.isPointInStroke(x, y))).toEqual([])
})

test('spots fall in staggered rows, and always on the same places', () => {
  const spots = () => {
    const found: number[][] = []
    scatter(3, [0, 0, 14, 60], 30, (x, y, chance) => found.push([x, y, chance()]))
    return found
  }
  // The middle row begins half a step in, which is outside this narrow box.
  expect(spots().map(([, y]) => Math.round(y / 25.2) + 0)).toEqual([0, 2])
  expect(spots()).toEqual(spots())
})

// ---------------------------------------------------------------- faces and looks

test('coats are told apart for eyes and for cheeks', () => {
  expect(['#5b5b5b', '#5c5c5c'].map(isDark)).toEqual([true, false])
  expect(['#f7f4ee', '#9aa0b0', '#ffb3c1'].map(canBlush)).toEqual([true, true, true])
  expect(['#7ccf4a', '#3fa8ff', '#7a4a2a'].map(canBlush)).toEqual([false, false, false])
})

test('open and shut eyes show white on a dark coat only', () => {
  const showsWhite = (look: string, fur: string, y: number) =>
    drawn(g => sideEye(g, 100, 100, 2, poseFor(look), fur))
      .row(y, 70, 130)
      .includes(WHITE)
  expect([showsWhite('', '#2a2838', 106), showsWhite('sleep', '#2a2838', 111)]).toEqual([true, true])
  expect([showsWhite('', '#e8c170', 106), showsWhite('sleep', '#e8c170', 111)]).toEqual([false, false])
})

test('both brows of an angry face dip towards its middle', () => {
  const { colorAt } = drawn(g => drawFace(g, 100, 100, 40, 2, poseFor('angry')))
  expect([colorAt(82, 84), colorAt(118, 84), colorAt(38, 84), colorAt(162, 84)]).toEqual([
    INK,
    INK,
    null,
    null,
  ])
})

test('an opening beak moves its lower half only, and a coloured tip keeps the line between the halves', () => {
  const beak = (open: number) =>
    drawn(g => g.at(170, 90, () => drawBeak(g, 60, { len: 100, drop: 0, tip: RED, tipSize: 2 }, open)))
  const [shut, open] = [beak(0), beak(30)]
  expect(boxOf(open.canvas)![3]).toBeGreaterThan(boxOf(shut.canvas)![3] + 20)
  expect(open.row(80, 0, 200)).toEqual(shut.row(80, 0, 200))
  expect([88, 96, 102].map(y => shut.colorAt(110, y))).toEqual([RED, INK, RED])
})

const STILL = { step: 0, fast: false, hop: 0, jump: false, asleep: false }

test.each([
  ['constructor', {}],
  ['sit', {}],
  ['walk1', { step: 1 }],
  ['fly2', { step: -1 }],
  ['run2', { step: -1, fast: true }],
  ['jump', { hop: 44, jump: true }],
  ['surprised', { hop: 8 }],
  ['sleep', { asleep: true }],
])('what the look %s moves', (look, moved) => {
  expect(moves(poseFor(look))).toEqual({ ...STILL, ...moved })
})
