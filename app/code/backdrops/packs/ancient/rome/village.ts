// A whitewashed village on a Greek island, round a terrace above the sea.
import { H, W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { isle } from '../../../scenery/ancient'
import { block, blossom, floorShadow, from, leaf, polygon, solid, strokes, times } from '../../../scenery/buildings'
import { clump, type Lump, sailboat, shadow, shimmer, swell, fairClouds } from '../../../scenery/nature'
import { flagstones, lowWall } from './floors'
import { COOL_SHADE, WHITEWASH, WHITEWASH_EDGE, type WhiteHouse, whiteHouse } from './houses'
import { arch, FOAM, GREEK_BLUE } from './props'

const LEAF = '#5fa85a'
const RED = '#e0453a'

/** From the top of each hillside down. */
const HOUSES: [left: number, foot: number, w: number, h: number, WhiteHouse][] = [
  [180, 250, 110, 76, { windows: [[0.28, 0.7], [0.72, 0.7]], line: 3 }],
  [20, 258, 150, 100, { door: 0.3, windows: [[0.72, 0.72]], line: 3 }],
  [190, 352, 150, 104, { door: 0.86, windows: [[0.28, 0.72]], line: 3 }],
  [-30, 350, 210, 98, { door: 0.72, windows: [[0.36, 0.76]] }],
  [1180, 200, 130, 84, { windows: [[0.3, 0.7]], line: 3 }],
  [1040, 270, 150, 96, { door: 0.3, windows: [[0.7, 0.72]], line: 3 }],
  [1150, 350, 170, 110, { windows: [[0.21, 0.72], [0.58, 0.72]], line: 3 }],
  [950, 370, 180, 96, { door: 0.2, windows: [[0.7, 0.74]], line: 3 }],
  [1010, 488, 300, 150, { door: 0.3, windows: [[0.68, 0.76]] }],
  [-30, 488, 330, 156, { door: 0.66, windows: [[0.26, 0.76]] }],
]

export function islandVillage(s: ScenePainter) {
  s.sky('#4fa6ee', '#a9d8ff', '#e6f5ff')
  s.sun(700, 86, 46, '#fff6c4', { rays: 12 })
  fairClouds(s, [[470, 130, 0.6]])
  isle(s, 650, 304, 460, 50, '#8fb4de')
  swell(s, 300, '#3f93e0', { amp: 3, length: 70, bottom: 490 })
  swell(s, 340, '#3586d6', { amp: 5, length: 100, phase: 0.3, foam: FOAM, line: 3, bottom: 490 })
  swell(s, 392, '#2d79ca', { amp: 6, length: 130, phase: 0.7, foam: FOAM, line: 3, bottom: 490 })
  shimmer(s, 22, {
    x0: 380, x1: 920, y0: 312, y1: 426, size: 0.85,
    clear: [[0, 337, W, 353], [0, 390, W, 407], [300, 300, 392, 440], [386, 366, 456, 432], [516, 318, 614, 404], [854, 366, 1000, 432]],
  })
  sailboat(s, 560, 398, 0.5, { hull: '#5fa8ec', flag: RED, line: 2.5 })

  for (const hill of [
    [[-60, 500], [-40, 150], [120, 136], [260, 220], [340, 330], [380, 500]],
    [[900, 500], [950, 320], [1030, 210], [1170, 120], [1320, 130], [1340, 500]],
  ] satisfies Point[][])
    s.blob(hill, '#d9cfa8', { line: 4, edge: '#bfb48c' })
  clump(s, [[30, 140, 16, 11], [48, 144, 12, 8], [1022, 256, 14, 12]], '#9bb57c', { line: 2 })
  islandWindmill(s, 110, 150, 0.8)
  blueDome(s, 1115, 174)
  // Down from the two doors that open towards the sea.
  stair(s, 302, 352, 1)
  stair(s, 1004, 370, -1)
  for (const [x, y, w, h, house] of HOUSES) whiteHouse(s, x, y, w, h, house)
  bougainvillea(s, [[262, 344, 28], [250, 380, 32], [276, 408, 28], [264, 436, 22]], '#e0489a')
  bougainvillea(s, [[1040, 362, 24], [1046, 392, 27], [1036, 420, 23]], '#f0609a')

  s.rect(0, 486, W, H - 486, '#cdc4ba')
  flagstones(s, '#cdc4ba', '#fffaf0', { y0: 490, rows: 5, cell: 170, width: 5, alpha: 0.85 })
  strokes(s, [[0, 486, W, 486]], '#b3a898', 4)
  floorShadow(s, 488, 530, 'rgba(60,50,80,0.12)')
  lowWall(s, 296, 1014, 430, WHITEWASH, WHITEWASH, WHITEWASH_EDGE)
  flowerPot(s, 420, 430, 1, RED)
  flowerPot(s, 890, 430, 1, '#ff8fb8')
  for (const [x, y] of [[70, 700], [1214, 704]]) {
    shadow(s, x + 8, y, 38, 8)
    flowerPot(s, x, y, 1.9, RED)
  }
}

/** Whitewashed steps from a landing at (x, y) down to the terrace wall, towards the right or the left. */
function stair(s: ScenePainter, x: number, y: number, dir: 1 | -1) {
  const [landing, tread, steps] = [44, 11, 5]
  const rise = (434 - y) / steps
  const outline: Point[] = [[x, 470], [x, y], [x + dir * landing, y]]
  for (let i = 1; i <= steps; i++) {
    const out = x + dir * (landing + tread * (i - 1))
    outline.push([out, y + rise * i], [out + dir * tread, y + rise * i])
  }
  const foot = x + dir * (landing + tread * steps)
  solid(s, polygon([...outline, [foot, 470]]), WHITEWASH, () => {
    s.shape([[x, y + 12], [x + dir * landing, y + 12], [foot, 446], [foot, 480], [x, 480]], COOL_SHADE, { alpha: 0.18 })
  }, { line: 3, edge: WHITEWASH_EDGE })
}

/** A tower under a straw cap, with a wheel of eight little sails; (x, y) is the middle of its foot. */
function islandWindmill(s: ScenePainter, x: number, y: number, k: number) {
  const [at, straw, spar] = [from(x, y, k), '#cfa96a', '#8a6a4a']
  solid(s, polygon([at(-36, 0), at(-30, 100), at(30, 100), at(36, 0)]), WHITEWASH, () => {
    s.shape([at(14, 100), at(40, 100), at(40, 0), at(20, 0)], COOL_SHADE, { alpha: 0.2 })
  }, { line: 3, edge: WHITEWASH_EDGE })
  solid(s, polygon([at(-38, 98), at(0, 146), at(38, 98)]), straw, () => {
    strokes(s, times(5, i => [...at(0, 146), ...at(13 * i - 26, 98)]), s.edge(straw, 0.12), 1.5)
  }, { line: 3 })
  arch(s, ...at(8, 0), 20 * k, 36 * k, GREEK_BLUE, { line: 2.5 })

  const [hub, reach] = [at(-4, 112), 66 * k]
  const out = (a: number, share: number): Point => [hub[0] + share * reach * Math.cos(a), hub[1] + share * reach * Math.sin(a)]
  s.circle(...hub, reach, null, { line: 1.5, edge: '#a8937a' })
  for (const a of times(8, i => 0.2 + (i * TAU) / 8)) {
    s.shape([out(a, 0.2), out(a, 1), out(a + 0.5, 0.72)], '#ffffff', { line: 1.5, edge: '#c9bca8' })
    s.line([hub, out(a, 1)], spar, 2.5)
  }
  s.circle(...hub, 5 * k, spar)
}

/** On the roof at (x, y). */
function blueDome(s: ScenePainter, x: number, y: number) {
  solid(s, ctx => ctx.ellipse(x, y - 16, 42, 42, 0, Math.PI, TAU), s.edge(GREEK_BLUE, 0.08), () => {
    s.circle(x - 9, y - 20, 41, GREEK_BLUE)
    s.arc(x, y - 16, 31, 31, 3.5, 4.3, s.shade(GREEK_BLUE, 0.45), 5)
  }, { line: 3 })
  s.circle(x, y - 61, 5, WHITEWASH, { line: 2, edge: WHITEWASH_EDGE })
  block(s, x - 47, y - 18, 94, 18, WHITEWASH, { edge: WHITEWASH_EDGE, radius: 3 })
}

/** A creeper in flower that spills over a wall. */
function bougainvillea(s: ScenePainter, lumps: readonly Lump[], color: string) {
  /** Small lumps round the rim of each big one. */
  const frilled = (shift: number, size: number) =>
    lumps.flatMap(([x, y, r]) => times(9, (i): Lump => {
      const reach = i ? 0.66 * r * size : 0
      return [x - shift * r + reach * Math.cos(0.8 * i), y + shift * r + reach * Math.sin(0.8 * i), (i ? 0.36 : 0.7) * r * size]
    }))
  for (const [x, y, r] of lumps) for (const a of [0.6, 1.7, 2.6, 3.5]) leaf(s, x, y, 1.45 * r, a, LEAF, { vein: false })
  clump(s, frilled(0.3, 0.9), LEAF, { line: 2 })
  clump(s, frilled(0, 1), color, { line: 2 })
  for (const [x, y, r] of lumps)
    for (let i = 0; i < 7; i++) {
      const reach = 0.3 * r * Math.sqrt(i + 0.2)
      const [dx, dy] = [reach * Math.cos(2.4 * i + x), reach * Math.sin(2.4 * i + x)]
      blossom(s, x + dx, y + dy, 7, s.shade(color, dx + dy < 0 ? 0.38 : 0.16), '#fff3da', 3)
    }
}

function flowerPot(s: ScenePainter, x: number, y: number, k: number, color: string) {
  const at = from(x, y, k)
  for (const a of [-3, -2.4, -0.7, -0.1]) leaf(s, ...at(0, 32), 32 * k, a, LEAF)
  clump(s, [[...at(-12, 34), 13 * k], [...at(12, 34), 13 * k], [...at(0, 46), 14 * k]], LEAF, { line: 2.5 })
  for (const [dx, up] of [[-14, 42], [8, 36], [0, 54], [16, 47], [-5, 34]]) blossom(s, ...at(dx, up), 6.5 * k, color)
  solid(s, polygon([at(-17, 26), at(17, 26), at(12, 0), at(-12, 0)]), GREEK_BLUE, () => {
    s.shape([at(8, 26), at(20, 26), at(20, 0), at(5, 0)], s.edge(GREEK_BLUE, 0.1))
    s.line(times(9, i => at(4 * i - 16, 9 + (i % 2) * 4)), WHITEWASH, 1.4 * k)
  }, { line: 3 })
  block(s, ...at(-19, 27), 38 * k, 7 * k, GREEK_BLUE, { line: 2.5, radius: 3 })
}
