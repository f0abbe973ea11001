// The senate's hall: cushioned benches in a half round, under tall windows and bronze doors.
import { H, W } from '../../../../core/config'
import { lerp, TAU } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import { archPath, brazier, MARBLE, meander, pillar } from '../../../scenery/ancient'
import { block, SIDES, solid, strokes, stud, times } from '../../../scenery/buildings'
import { blendDown, lightShafts } from '../../../scenery/nature'
import { grandStairs } from './floors'
import { arch, BRONZE, sandShadow, GOLD, ROMAN_RED, redBanner, SHADE, wreath } from './props'
import { below, between, bowed, lowered, sweep } from './tiers'

const DARK = '#cdbb9c'
const TRIM = '#e6d6ba'

/** The tops of the four benches, and the floor's back edge. */
const TIERS = [bowed(296, -18), bowed(336, 2), bowed(378, 24), bowed(422, 48), bowed(468, 74)]

export function senateHouse(s: ScenePainter) {
  s.fill('#f3e7d2')
  s.blend(['#e6d3b4', '#f3e7d2', '#ecdcc0'], 40, 300)
  s.rect(-6, -6, W + 12, 46, TRIM, { line: 4, edge: DARK })
  meander(s, 0, W, 10, 6, '#b8707a')
  for (const x of [188, 400, 880, 1092]) {
    tallWindow(s, x)
    redBanner(s, x, 176, 68, 96, 18)
  }
  bronzeDoors(s)
  for (const x of [84, 294, 506, 774, 986, 1196]) {
    s.rect(x + 12, 42, 18, 280, SHADE, { alpha: 0.12 })
    pillar(s, x, 330, 38, 290, MARBLE, { kind: 'leafy', line: 3 })
  }

  for (let tier = 0; tier < 4; tier++) bench(s, tier)
  grandStairs(s, [296, 44], [468, 76], '#f8f0e0', DARK)
  floor(s)
  lightShafts(s, [[150, 80], [362, 80]], { y0: 50, y1: 600, slant: 0.42, color: '#fff3c0', alpha: 0.3 })
  for (const x of [86, 1194]) {
    sandShadow(s, x, 702, 60, 11)
    brazier(s, x, 702, 1.15, { metal: BRONZE })
  }
}

function tallWindow(s: ScenePainter, x: number) {
  solid(s, ctx => archPath(ctx, x, 150, 84, 100), '#bfe3ff', () => {
    s.rect(x - 42, 50, 84, 100, blendDown(s, 50, 150, ['#96cef8', '#d6eeff']))
    s.cloud(x + (x % 3) * 16 - 16, 142, 0.34)
    strokes(s, [[x, 54, x, 150], [x - 40, 104, x + 40, 104]], TRIM, 4)
  }, { line: 6, edge: DARK })
  block(s, x - 50, 148, 100, 9, MARBLE, { line: 2.5, edge: DARK, radius: 2 })
}

function bronzeDoors(s: ScenePainter) {
  const seam = '#8f6428'
  arch(s, 640, 320, 196, 262, TRIM, { line: 4, edge: DARK })
  s.arc(640, 156, 89, 89, Math.PI, TAU, DARK, 16, { cap: 'butt', dash: [2.5, 28.3] })
  solid(s, ctx => archPath(ctx, 640, 320, 160, 240), BRONZE, () => {
    s.arc(646, 166, 84, 84, Math.PI, TAU, s.edge(BRONZE, 0.1), 16)
    strokes(s, [[640, 84, 640, 320]], seam, 4)
    wreath(s, 640, 118, 19)
  })
  for (const side of SIDES) {
    const middle = 640 + 42 * side
    for (const [y, h] of [[150, 52], [212, 36], [258, 32]]) {
      block(s, middle - 25, y, 50, h, '#c99a50', { line: 2.5, edge: seam, radius: 3 })
      stud(s, middle, y + h / 2, 4, '#dcb468')
    }
    stud(s, 640 + 10 * side, 250, 6, GOLD, 2)
  }
}

function bench(s: ScenePainter, tier: number) {
  const [top, foot, odd] = [TIERS[tier], TIERS[tier + 1], tier % 2]
  // A pale seat, deep enough to sit on, over a riser in the shade.
  between(s, top, foot, odd ? '#d3bd98' : '#dac6a4', { line: 3, edge: '#b8a27c' })
  below(s, lowered(top, 22), 7, SHADE, { alpha: 0.2 })
  below(s, top, 22, '#fbf5ea', { line: 2, edge: DARK })
  // Sixteen cushions on the first and third bench, fifteen on the others, none of them cut by the picture's edge.
  const nearest = odd ? 108 : 96
  const seats = SIDES.flatMap(side => {
    const count = odd && side < 0 ? 7 : 8
    return times(count, i => 640 + side * lerp(nearest, 612, i / (count - 1)))
  })
  strokes(s, seats.map(x => [x - 37, top(x - 37) + 26, x - 37, foot(x - 37) - 4]), '#b8a27c', 2, 0.7)

  const red = odd ? '#a83a48' : ROMAN_RED
  for (const x of seats)
    s.placed(x, top(x), { turn: Math.atan(top(x + 0.5) - top(x - 0.5)) }, () => {
      // A flat cushion, seen from above, with a tassel at each front corner.
      s.shape([[-22, 4], [22, 4], [26, 16], [-26, 16]], red, { line: 2 })
      s.shape([[-20, 5], [20, 5], [22, 9], [-22, 9]], s.shade(red, 0.2))
      s.rect(-26, 15, 52, 5, s.edge(red, 0.16), { radius: 2 })
      for (const side of SIDES) s.ellipse(26 * side, 19, 2.4, 4, GOLD)
    })
}

function floor(s: ScenePainter) {
  const [back, cream, rose] = [TIERS[4], '#f8f1e2', '#b8707a']
  between(s, back, () => H + 10, '#f4ead8')
  // Slabs that run round the medallion.
  strokes(s, times(11, i => [140 + 100 * i, back(140 + 100 * i), 640 + 250 * (i - 5), H]), '#eadcc4', 3)
  for (const curve of [bowed(520, 104), bowed(590, 170)]) s.line(sweep(curve), '#eadcc4', 3)
  s.line(sweep(back), DARK, 5)
  below(s, back, 30, SHADE, { alpha: 0.08 })
  s.placed(640, 634, { squash: 0.25 }, () => {
    s.circle(0, 0, 300, rose, { line: 6, edge: '#8f4f5a' })
    for (const [r, color] of [[262, cream], [236, '#d9b25f'], [214, cream]] as const) s.circle(0, 0, r, color)
    s.arc(0, 0, 281, 281, 0, TAU, cream, 14, { dash: [0.1, 49] })
    for (let i = 0; i < 18; i++)
      s.placed(0, 0, { turn: (i * TAU) / 18 }, () => s.ellipse(162, 0, 38, 15, i % 2 ? '#d9b25f' : '#8fa98a'))
    s.circle(0, 0, 110, '#8fa98a', { line: 6, edge: '#6f8a6a' })
    s.circle(0, 0, 60, rose)
  })
}
