// The scenery of castles and kingdoms: what the backgrounds built from it rely on.
import { expect, test } from 'vitest'
import { H, W } from '../../../app/code/core/config'
import * as k from '../../../app/code/backdrops/scenery/kingdom'
import { scene } from '../../../app/code/backdrops/painter'
import { at, ctx, paint, painted, type ScenePainter, takes } from './scenes'

function boxOf(draw: (s: ScenePainter) => void) {
  paint(draw)
  return painted()
}

// What a picture draws next by chance depends on how many numbers went before.
test.each<[string, number, (s: ScenePainter) => unknown]>([
  ['7 stars in a window', 28, s => k.lancet(s, 100, 100, 84, 232, { view: 'night' })],
  ['a window at dusk', 0, s => k.lancet(s, 100, 100, 84, 232, { view: 'dusk' })],
  ['5 marks on a hedge', 15, s => k.hedge(s, 100, 100, 130, 100)],
  [
    '82 marks and 52 roses',
    402,
    s => k.hedge(s, -20, 268, 1320, 162, undefined, { roses: ['#ff0000'], every: 64 }),
  ],
  ['one rose on a tiny hedge', 3, s => k.hedge(s, 100, 100, 20, 20, undefined, { roses: ['#ff0000'] })],
  [
    'what has no chance in it',
    0,
    s => [
      k.rampart(s, 0, 300, 400, 90, '#cccccc', { snow: '#ffffff' }),
      k.farCastle(s, 500, 400),
      k.timberHouse(s, 700, 400, 160, 190, { smoke: true }),
      k.roundWell(s, 1000, 400),
      k.road(s, k.roadLine(s), '#cccccc', { stones: true }),
    ],
  ],
])('%s: %i random numbers', (_, count, draw) => {
  expect(takes(count, draw)).toBe(true)
})

test('an arch fills its box, and a low one begins to bend at its feet', () => {
  const arch = (w: number, h: number, options?: k.ArchOptions) => {
    paint(s => {
      ctx.beginPath()
      k.castleArchPath(ctx, 100, 100, w, h, options)
      ctx.fill()
      s.rect(0, 0, 1, 1, '#000000')
    })
    return [at(100 + w / 2, 101), at(101, 100 + h - 2), at(101, 100 + h / 2)].map(Boolean)
  }
  expect(arch(100, 300)).toEqual([true, true, true])
  expect(arch(100, 60)).toEqual([true, true, false])
  expect(arch(100, 50, { pointed: false })).toEqual([true, true, false])
})

test('what lies beyond a window or a gate is painted into its hole and no further', () => {
  const boxes: number[][] = []
  const inside = (...box: number[]) => {
    boxes.push(box)
    ctx.fillStyle = '#ff0000'
    ctx.fillRect(0, 0, W, H)
  }
  paint(s => {
    k.lancet(s, 100, 100, 100, 200, { view: inside })
    k.opening(s, 600, 400, 120, 200, { inside })
  })
  expect(boxes).toEqual([
    [100, 100, 100, 200],
    [540, 200, 120, 200],
  ])
  expect([at(150, 200), at(600, 300)]).toEqual(['#ff0000', '#ff0000'])
  expect([at(104, 104), at(300, 200), at(545, 205), at(600, 420)]).not.toContain('#ff0000')
})

test.each([
  [84, 232, 2, 7],
  [136, 286, 3, 15],
])('in a window %i wide and %i tall, with %i rails, all %i stars show whole', (w, h, rails, stars) => {
  const places: number[][] = []
  paint(s => {
    const view = () => s.rect(0, 0, W, H, '#000000')
    const noting = { ...s, circle: (x: number, y: number) => places.push([x, y].map(Math.round)) }
    k.lancet(noting as ScenePainter, 100, 100, w, h, { view, stars, bars: 1, rails, frame: '#ff0000' })
  })
  expect(places).toHaveLength(stars)
  for (const [x, y] of places)
    expect([at(x - 3, y), at(x + 3, y), at(x, y - 3), at(x, y + 3)]).toEqual(Array(4).fill('#000000'))
})

test('a narrow gate has three bars, and a low one nothing across', () => {
  paint(s => k.portcullis(s, 100, 100, 60, 20, { color: '#ff0000', gap: 90 }))
  const across = Array.from({ length: 80 }, (_, i) => at(90 + i, 105))
  expect(across.filter(Boolean)).toHaveLength(24)
})

test('a device nobody knows leaves a shield, a banner and a flag plain', () => {
  const odd = 'dragon' as k.EmblemKind
  for (const draw of [
    (s: ScenePainter, sign: k.EmblemKind | '') => k.shield(s, 200, 100, 90, '#cc3333', { sign }),
    (s: ScenePainter, sign: k.EmblemKind | '') => k.standard(s, 200, 100, 90, 200, '#cc3333', { sign }),
    (s: ScenePainter, sign: k.EmblemKind | '') => k.flag(s, 200, 300, '#cc3333', { sign }),
  ]) {
    const plain = paint(s => draw(s, ''))
    expect(paint(s => draw(s, odd)).every((pixel, i) => pixel === plain[i])).toBe(true)
    expect(paint(s => draw(s, 'star')).every((pixel, i) => pixel === plain[i])).toBe(false)
  }
})

test('a shield is parted inside its outline, and a chief pushes its device down', () => {
  const gold = '#ffd23f'
  const signed = (split: k.ShieldOptions['split'], second: string) => {
    paint(s => k.shield(s, 300, 100, 100, '#cc3333', { split, second, sign: 'star' }))
    // The star's upper tip stands 25 above its middle.
    return [at(300, 100 + 52 - 20), at(300, 100 + 70 + 8)].map(color => color === gold)
  }
  expect(signed('chief', '')).toEqual([true, false])
  expect(signed('chief', '#3333cc')).toEqual([false, true])
  for (const split of ['pale', 'chief', 'chevron', 'bend'] as const) {
    const box = boxOf(s => k.shield(s, 300, 100, 100, '#cc3333', { split, second: '#3333cc' }))
    expect(box, split).toEqual(boxOf(s => k.shield(s, 300, 100, 100, '#cc3333')))
  }
})

test('things are as big as the pictures built with them expect', () => {
  const near = (box: number[], expected: (number | null)[]) => {
    for (const [i, edge] of expected.entries())
      if (edge !== null) expect(Math.abs(box[i] - edge), `side ${i} of ${box}`).toBeLessThanOrEqual(5)
  }
  near(
    boxOf(s => k.crown(s, 300, 300, 100)),
    [242, 230, 358, 300],
  )
  near(
    boxOf(s => k.throne(s, 300, 400, 1, { top: '' })),
    [200, 92, null, null],
  )
  near(
    boxOf(s => k.armourStand(s, 300, 400)),
    [null, 82, null, null],
  )
  near(
    boxOf(s => k.goblet(s, 300, 300, 2)),
    [274, 208, 326, 300],
  )
  near(
    boxOf(s => k.sword(s, 300, 200, 200, Math.PI)),
    [270, 150, 330, 400],
  )
  near(
    boxOf(s => k.spear(s, 300, 400, 210, { head: 'axe', dir: -1 })),
    [null, 190, 309, 400],
  )
  near(
    boxOf(s => k.roundWell(s, 300, 400)),
    [208, 148, null, null],
  )
  near(
    boxOf(s => k.farCastle(s, 300, 400, 1, { line: 0 })),
    [160, 120, 440, 400],
  )
  near(
    boxOf(s => k.topiary(s, 300, 400)),
    [null, 170, null, null],
  )
  near(
    boxOf(s => k.fountain(s, 300, 400)),
    [120, 146, null, null],
  )
  for (const foot of [330, 400])
    near(
      boxOf(s => k.target(s, 300, 250, 50, foot)),
      [250, 200, null, foot],
    )
})

test('a flag to the left carries its device on the left', () => {
  for (const dir of [1, -1] as const) {
    paint(s => k.flag(s, 300, 300, '#000000', { dir, sign: 'star' }))
    const gold = (side: number) => ctx.getImageData(300 + 40 * side, 215, 1, 1).data[0] > 200
    expect([gold(dir), gold(-dir)], `dir ${dir}`).toEqual([true, false])
  }
})

test('a road runs from below the picture to where it vanishes', () => {
  const s = scene(ctx)
  const line = k.roadLine(s, { x: 600, farX: 858, farY: 274, nearW: 520, farW: 12, sway: 0 })
  expect([line.length, line[0], line[48]]).toEqual([49, [600, H + 12, 260], [858, 274, 6]])
  for (const [x, y] of line) expect((x - 600) / 258).toBeCloseTo((H + 12 - y) / (H + 12 - 274))
  const plain = boxOf(s => k.road(s, line, '#cc9966'))
  expect(boxOf(s => k.road(s, line, '#cc9966', { stones: true }))).toEqual(plain)
})

test('a castle wall fills its height, and its battlements can stand alone', () => {
  const wall = (h: number) => boxOf(s => k.rampart(s, 100, 400, 300, h, '#cccccc', { rise: 20, line: 2 }))
  expect(wall(120)).toEqual([99, 159, 401, 301])
  expect(wall(0)).toEqual([99, 279, 401, 302])
})

test('a timber house has its windows where its panels and its door leave room', () => {
  /** Whether there is a window upstairs in each of the panels, and downstairs at shares of the width. */
  const windows = (w: number, panels: number, downstairs: number[], options: k.TimberHouseOptions = {}) => {
    paint(s => k.timberHouse(s, 300, 500, w, 200, { glass: '#00ff00', jetty: 0, ...options }))
    const glass = (u: number, y: number) => {
      const { data } = ctx.getImageData(Math.round(300 + u * w) - 7, y - 7, 15, 15)
      let green = 0
      for (let i = 0; i < data.length; i += 4) green += +(data[i + 1] - data[i] > 80)
      return green > 60
    }
    const upstairs = Array.from({ length: panels }, (_, i) => glass((i + 0.5) / panels, 350))
    return [upstairs, downstairs.map(u => glass(u, 450))]
  }
  const [no, yes] = [false, true]
  expect(windows(120, 3, [0.2, 0.8])).toEqual([
    [no, yes, no],
    [no, no],
  ])
  expect(windows(120, 3, [0.5], { doorColor: '' })[1]).toEqual([yes])
  expect(windows(250, 4, [0.18, 0.82])).toEqual([
    [no, yes, yes, no],
    [no, yes],
  ])
  expect(windows(320, 5, [0.3, 0.9], { doorAt: 0.7 })).toEqual([
    [no, yes, no, yes, no],
    [yes, no],
  ])
})
