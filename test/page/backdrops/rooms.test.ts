// The scenery of rooms, houses and storybook things: what the backgrounds built from it rely on.
import { expect, test } from 'vitest'
import { H, W } from '../../../app/code/core/config'
import type { Point } from '../../../app/code/core/points'
import * as b from '../../../app/code/backdrops/scenery/buildings'
import { at, ctx, paint, painted, type ScenePainter, takes } from './scenes'

// What a picture draws next by chance depends on how many numbers went before.
test.each<[string, number, (s: ScenePainter) => unknown]>([
  ['rain', 30, s => b.rainfall(s, 10)],
  [
    'walls without chance',
    0,
    s =>
      (['plain', 'stripes', 'dots', 'diamonds', 'tiles'] as const).map(kind =>
        b.wall(s, 0, 90, '#cc9966', { kind }),
      ),
  ],
  ['2 and 3 bricks', 5, s => b.wall(s, 0, 42, '#cc9966', { kind: 'bricks', size: 50, x1: 100 })],
  ['boards', 17, s => b.boards(s, 480, '#cc9966')],
  [
    'boards without ends, tiles and paving',
    0,
    s => [
      b.boards(s, 480, '#cc9966', { ends: false }),
      b.tiledFloor(s, 480, '#fff', '#000'),
      b.paving(s, 480, 700, '#cccccc'),
    ],
  ],
  ['10 stars in a window', 40, s => b.windowOn(s, 100, 100, 160, 150, { view: 'night' })],
  ['9 snowflakes in a window', 27, s => b.windowOn(s, 100, 100, 160, 150, { view: 'snow' })],
  ['a window on the day', 0, s => b.windowOn(s, 100, 100, 160, 150)],
  ['a jar on a shelf', 4, s => b.shelf(s, 100, 300, 63)],
  ['two potted plants on a shelf', 4, s => b.shelf(s, 100, 300, 123, { things: 'pots' })],
  ['a bookcase too narrow for books', 0, s => b.bookcase(s, 100, 400, 43, 200)],
  ['a bale', 10, s => b.hayBale(s, 100, 400, 130, 80)],
  ['a narrow house', 4, s => b.townHouse(s, 100, 400, 150, 300)],
  ['a wide house, all dark', 6, s => b.townHouse(s, 100, 400, 220, 300, { lit: 0 })],
  ['a wide house without upstairs windows', 2, s => b.townHouse(s, 100, 400, 220, 300, { floors: 0 })],
  ['a shop', 4, s => b.townHouse(s, 100, 400, 220, 300, { shop: ['#ff0000', '#ffffff'], lit: 1 })],
  ['one block of the skyline', 4, s => b.skyline(s, 400, { x0: 0, x1: 20 })],
  ['one block without a top', 3, s => b.skyline(s, 400, { x0: 0, x1: 20, tops: false })],
  ['5 and 4 faces', 27, s => b.crowd(s, 0, 100, 300, 340, { rows: 2, gap: 20 })],
  ['cobbles', 20, s => b.cobbles(s, 400, 700, '#cccccc', { count: 10 })],
  ['10 coins and 2 glints', 26, s => b.goldPile(s, 300, 400, 160, 80)],
  ['18 coins and 4 glints', 48, s => b.goldPile(s, 300, 400, 280, 80)],
  [
    'what has no chance in it',
    0,
    s => [
      b.battlements(s, 0, 300, 400, 90, '#cccccc'),
      b.tower(s, 500, 400, 90, 200),
      b.cottage(s, 700, 400, 170, 104, { thatch: true }),
      b.chest(s, 900, 400, 150, 90),
    ],
  ],
])('%s: %i random numbers', (_, count, draw) => {
  expect(takes(count, draw)).toBe(true)
})

test('a pattern stays on its wall', () => {
  for (const kind of ['stripes', 'dots', 'diamonds', 'bricks', 'stones', 'planks', 'tiles'] as const) {
    paint(s => b.wall(s, 120, 330, '#cc9966', { kind, x0: 200, x1: 500 }))
    expect(painted(), kind).toEqual([200, 120, 500, 330])
  }
})

test('the front row of a tiled floor begins right of the middle with the second colour', () => {
  paint(s => b.tiledFloor(s, 480, '#ffffff', '#336699'))
  expect([-100, 100, 250].map(dx => at(W / 2 + dx, H - 2))).toEqual(['#ffffff', '#336699', '#ffffff'])
})

test('a view is painted into the glass and no further', () => {
  const boxes: number[][] = []
  paint(s => {
    const view = (...box: number[]) => {
      boxes.push(box)
      s.fill('#ff0000')
    }
    b.windowOn(s, 100, 100, 160, 120, { view, bars: [1, 1] })
    b.roundWindow(s, 500, 200, 60, { view, bars: false })
  })
  expect(boxes).toEqual([
    [100, 100, 160, 120],
    [440, 140, 120, 120],
  ])
  expect([at(180, 160), at(500, 200), at(300, 160), at(444, 144)]).toEqual(['#ff0000', '#ff0000', '', ''])
})

test('curtains hang inwards from their outer corner', () => {
  paint(s => {
    b.curtain(s, 100, 100, 120, 300, '#cc3333')
    b.curtain(s, 700, 100, 120, 300, '#cc3333', { side: 'right' })
  })
  expect(painted()).toEqual([95, 98, 705, 402])
  expect([at(215, 104), at(585, 104)].every(Boolean)).toBe(true)
  expect([at(215, 300), at(585, 300)]).toEqual(['', ''])
})

test('the teeth of a wall fill it from end to end', () => {
  paint(s => b.battlements(s, -30, 1310, 482, 84, '#cccccc', { tooth: 74, gap: 58, rise: 46 }))
  const teeth = Array.from({ length: 11 }, (_, i) => -30 + 126.6 * i)
  for (const left of teeth) {
    expect(at(Math.round(left + 40), 356), `tooth at ${left}`).not.toBe('')
    if (left < 1200) expect(at(Math.round(left + 74 + 26), 390), `gap after ${left}`).toBe('')
  }
  paint(s => b.battlements(s, 300, 432, 400, 96, '#cccccc'))
  const [left, top, right] = painted()
  expect(left >= 294 && right <= 438 && top >= 400 - 96 - 52 && top < 400 - 96).toBe(true)
})

test('a tower keeps its windows and the tip of its roof where others light and flag them', () => {
  paint(s => b.tower(s, 640, 500, 84, 250, { roof: '#ff0000', lit: true }))
  const top = 250
  expect([50, 84, 134, 168].map(down => at(640, top + down))).toEqual(Array(4).fill('#ffe68a'))
  expect([at(640, top + 40), at(640, top + 110), at(640 + 16, top + 80)]).not.toContain('#ffe68a')
  expect(Math.abs(painted()[1] - (top - 1.2 * 84))).toBeLessThan(5)
  paint(s => b.tower(s, 640, 500, 84, 250, { roof: '', flag: '#00ff00' }))
  expect(painted()[1]).toBeLessThan(top - 16 - 40)
})

test('the ground is found between, before and after the points of a hill', () => {
  const line: Point[] = [
    [0, 400],
    [32, 380],
  ]
  expect([16, -32, 100].map(x => b.groundAt(line, x))).toEqual([390, 420, 380])
  expect(b.groundAt([[0, 50]], 9)).toBe(50)
})

test('a creeper blossoms where it crosses its line', () => {
  paint(s => b.vine(s, 0, 100, 400, 100))
  expect([100, 200, 300, 400].map(x => at(x, 100))).toEqual(Array(4).fill('#fff3c4'))
})

test('an outline without a colour is an edge alone', () => {
  paint(s => {
    b.path(s, c => c.rect(100, 100, 100, 100), null, { line: 8, edge: '#ff0000' })
    b.path(s, c => c.rect(300, 100, 100, 100), '#00ff00')
  })
  expect([at(150, 150), at(100, 150), at(350, 150), at(298, 150)]).toEqual(['', '#ff0000', '#00ff00', ''])
})

test('soft light has faded out before the edge of its box', () => {
  paint(s => b.pool(s, 300, 200, 120, 60, '255,0,0', 1))
  const strength = (x: number, y: number) => ctx.getImageData(x, y, 1, 1).data[3] / 255
  expect(strength(300, 200)).toBeGreaterThan(0.98)
  for (const [x, y] of [
    [182, 200],
    [300, 142],
    [190, 146],
    [410, 254],
  ])
    expect(strength(x, y), `at ${x}, ${y}`).toBeLessThan(0.03)
})

test("the light along a block's top stays within its round corners", () => {
  paint(s => b.block(s, 100, 100, 44, 84, '#d9b98a', { line: 0, radius: [10, 10, 20, 20] }))
  expect([at(101, 101), at(142, 101)]).toEqual(['', ''])
  expect(at(116, 102)).not.toBe(at(116, 140))
})
