import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import type { Point } from '../../../app/code/core/points'
import { choose, type Pen, pen } from '../../../app/code/stickers/kit'
import { boxOf } from '../pictures'

function draw(work: (g: Pen) => void) {
  const { canvas, ctx } = makeCanvas(200, 200, { willReadFrequently: true })
  work(pen(ctx))
  return canvas
}

/** Where each drawing shows anything: left, top, right, bottom. */
test.each<[string, (g: Pen) => void, number[]]>([
  [
    'a shape is outlined half inside, half outside',
    g => g.rect(50, 50, 40, 20, 50, '#fff', { lw: 6 }),
    [47, 47, 93, 73],
  ],
  [
    'a path keeps its outline however it is scaled',
    g => g.path('M0 0H20V10H0Z', '#fff', { x: 50, y: 50, s: 3, lw: 6 }),
    [47, 47, 113, 83],
  ],
  [
    'a placed drawing scales its outline',
    g => g.at(50, 50, () => g.rect(0, 0, 20, 10, 0, '#fff', { lw: 4 }), { s: 3 }),
    [44, 44, 116, 86],
  ],
  [
    'a path can be mirrored where it stands',
    g => g.path('M10 10H50V20H10Z', '#fff', { x: 100, flip: true, lw: 0 }),
    [50, 10, 90, 20],
  ],
  [
    'a limb has an edge on both sides',
    g =>
      g.limb(
        [
          [40, 100],
          [100, 100],
        ],
        10,
        '#fff',
        { lw: 5, cap: 'butt' },
      ),
    [40, 90, 100, 110],
  ],
  [
    'a sleeve is round at its start only',
    g =>
      g.limb(
        [
          [40, 100],
          [100, 100],
        ],
        10,
        '#fff',
        { lw: 5, cap: 'butt', roundStart: true },
      ),
    [30, 90, 100, 110],
  ],
  [
    'three points bend a limb towards the middle one',
    g =>
      g.limb(
        [
          [40, 100],
          [100, 40],
          [160, 100],
        ],
        10,
        '#fff',
        { lw: 0, cap: 'butt' },
      ),
    [36, 65, 164, 104],
  ],
  [
    'a mirrored half is drawn on the other side',
    g => g.mirror(100, side => g.rect(60, 50, 10, side > 0 ? 10 : 30, 0, '#fff', { lw: 0 })),
    [60, 50, 140, 80],
  ],
  [
    'a clip cuts outlines too',
    g =>
      g.clip(
        () => g.ctx.rect(80, 80, 20, 20),
        () => g.circle(90, 90, 30, '#fff'),
      ),
    [80, 80, 100, 100],
  ],
  [
    'by the even-odd rule a clip leaves out what lies in both its outlines',
    g =>
      g.clip(
        'M0 0H200V200H0Z M0 0H100V200H0Z',
        () => g.rect(50, 50, 100, 20, 0, '#fff', { lw: 0 }),
        'evenodd',
      ),
    [100, 50, 150, 70],
  ],
  [
    'each corner of a box can have a radius of its own',
    g => g.clip('M0 0H200V60H0Z', () => g.rect(0, 0, 100, 100, [100, 0, 0, 0], '#fff', { lw: 0 })),
    [8, 0, 100, 60],
  ],
  [
    'a traced shape is placed like any other',
    g => g.path(ctx => ctx.rect(0, 0, 20, 10), '#fff', { x: 50, y: 50, s: 3, lw: 6 }),
    [47, 47, 113, 83],
  ],
])('%s', (_, work, expected) => {
  expect(boxOf(draw(work))).toEqual(expected)
})

test('shapes without a colour stay open, and only an opacity of its own puts the colours back', () => {
  for (const none of [null, undefined, '']) {
    const canvas = draw(g => g.circle(100, 100, 50, none))
    expect(canvas.getContext('2d')!.getImageData(100, 100, 1, 1).data[3]).toBe(0)
    const points: Point[] = [
      [20, 20],
      [80, 80],
    ]
    expect(boxOf(draw(g => g.line(points, none, 5)))).toBe(null)
  }
  const { ctx } = makeCanvas(10, 10)
  const g = pen(ctx)
  g.circle(5, 5, 2, '#ff0000')
  g.circle(5, 5, 2, '#00ff00', { alpha: 0.5 })
  expect([ctx.fillStyle, ctx.lineCap, ctx.globalAlpha]).toEqual(['#ff0000', 'round', 1])
  expect(choose(() => 0.999, ['a', 'b', 'c'])).toBe('c')
})
