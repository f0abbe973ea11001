// A roof terrace at dusk, looking over the roofs of Paris to its iron tower.
import { W } from '../../../core/config'
import { lerp } from '../../../core/numbers'
import { block, box, paving, polygon, pool, solid, strokes, times } from '../../scenery/buildings'
import { ironTower, roofline } from '../../scenery/europe'
import { birds, clump, fade, type Lump, mist, shadow, shine, streak } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { flowerPot, glazed, PINK, parapet, plaster, SHADE } from './props'

const BRICK = '#c98a72'
const CLAY = '#e07f55'
const LAMPLIT = '#ffe08a'
const IRON = '#4a4468'

export function parisRooftops(s: ScenePainter) {
  s.sky('#44479a', '#8f6cb6', '#ee9a94', '#ffd591')
  s.stars(20, { y1: 170, big: 0.2 })
  s.moon(1150, 96, 30, '#fff3cf', { crescent: true })
  shine(s, 520, 450, 430, '#fff2b8', 0.6)
  streak(s, 330, 250, 380, 16, '#ffb9a8', 0.7)
  streak(s, 470, 286, 220, 11, '#ffd0a8', 0.6)
  streak(s, 1060, 226, 320, 14, '#d58fc0', 0.6)
  streak(s, 560, 168, 200, 10, '#c98fc8', 0.5)
  birds(s, [[480, 206, 0.7], [530, 190, 0.5], [440, 182, 0.5]], '#5a4a8a')

  roofline(s, 444, '#c88fae', { min: 22, max: 50 })
  s.rect(0, 444, W, 56, '#c88fae')
  ironTower(s, 770, 456, 376, '#6c507c', { lights: '#ffe9a0' })
  // The tower's feet are lost among roofs and the trees of its garden.
  roofline(s, 470, '#b07fa9', { min: 26, max: 36, widths: [40, 70] })
  s.rect(0, 470, W, 30, '#b07fa9')
  clump(s, times(13, (i): Lump => [692 + 13 * i, 452 + 4 * Math.sin(2.1 * i), 13, 11 + 2 * Math.sin(3.7 * i)]), '#a478a4', { line: 0 })
  roofline(s, 496, '#9a70a4', { min: 26, max: 48, widths: [60, 130] })
  mist(s, 480, 26, '#ffd9b8', 0.3)
  for (let i = 0; i < 19; i++) s.rect(370 + 39 * i + 11 * Math.sin(2.4 * i), 480 + 3 * Math.sin(1.7 * i), 5, 8, LAMPLIT, { radius: 1.5, alpha: 0.85 })

  // High enough for its balconies to show over the parapet.
  mansard(s, -30, 514, 372, 236, { lit: 0.55 })

  parapet(s, 496, 552, ['#d9bcae', '#eed6c4'], { joints: times(8, i => 60 + 170 * i) })
  paving(s, 552, 720, '#cdb6ba', { rows: 3, slab: 150 })
  s.line([[0, 552], [W, 552]], '#b39aa0', 4)
  pool(s, 560, 620, 480, 70, '255,214,170', 0.3)
  fade(s, '#3a2a6a', 600, 720, 0, 0.14)

  shadow(s, 1180, 660, 110, 12)
  for (const x of [1136, 1166, 1196, 1226]) {
    solid(s, polygon([[x - 11, 306], [x - 8, 264], [x + 8, 264], [x + 11, 306]]), CLAY, () => s.rect(x + 3, 264, 9, 44, s.edge(CLAY, 0.12)), { line: 3 })
    block(s, x - 12, 258, 24, 9, '#e9906a', { line: 2.5, radius: 3 })
  }
  brickStack(s, 1118, 318, 124, 342, 32)
  block(s, 1108, 304, 144, 22, '#dba48c', { line: 4, radius: 4 })

  flowerPot(s, 420, 496, 0.9)
  flowerPot(s, 470, 496, 0.75, PINK)
  flowerPot(s, 1040, 660, 1.5)
}

/** A chimney from its top left corner, in courses of the given height. */
function brickStack(s: ScenePainter, x: number, y: number, w: number, h: number, course: number) {
  const long = w / 2
  solid(s, box(x, y, w, h), BRICK, () => {
    for (let row = 0, top = y + 6; top < y + h; row++, top += course)
      for (let i = 0; i < 3; i++) {
        const tone = [0, 0.08, -0.04, 0.03, -0.02][(2 * row + 3 * i) % 5]
        s.rect(x + (i - (row % 2) / 2) * long, top, long, course, s.shade(BRICK, tone), { line: Math.min(2.5, course / 7), edge: '#b47862' })
      }
    s.rect(x + 0.78 * w, y, w, h, SHADE, { alpha: 0.13 })
    s.rect(x, y, w, 0.6 * course, SHADE, { alpha: 0.13 })
  })
}

/** The top floor and the steep zinc roof of a city house, whose ridge is h above y. */
function mansard(s: ScenePainter, x: number, y: number, w: number, h: number, { wall = '#ecd2b8', roof = '#8794bd', lit = 0.5, across = 4 } = {}) {
  const [top, steep, bay] = [y - h, 0.34 * h, w / across]
  const eave = top + steep

  for (const left of [x + 28, x + w - 72]) {
    for (const i of [0, 1, 2]) s.rect(left + 5 + 15 * i, top - 62, 11, 22, CLAY, { line: 2.5, radius: [4, 4, 0, 0] })
    brickStack(s, left, top - 44, 52, 70, 12)
  }
  plaster(s, x, eave, w, y - eave, wall, { line: 4 }, () => {
    strokes(s, times(7, i => [x, eave + 22 * (i + 1), x + w, eave + 22 * (i + 1)]), s.edge(wall, 0.07), 2)
  })
  solid(s, polygon([[x - 6, eave + 2], [x + 16, top], [x + w - 16, top], [x + w + 6, eave + 2]]), roof, () => {
    strokes(s, times(17, i => [lerp(x + 16, x + w - 16, i / 16), top, lerp(x - 6, x + w + 6, i / 16), eave]), s.edge(roof, 0.11), 2)
    s.rect(x, top, w, 9, s.shade(roof, 0.22))
  })
  block(s, x - 9, eave - 3, w + 18, 11, s.shade(wall, 0.05), { radius: 3 })

  const glass = () => (s.r() < lit ? LAMPLIT : '#5a5f95')
  const [dw, dh] = [Math.min(40, 0.44 * bay), 0.62 * steep]
  const [ww, wh, sill] = [Math.min(46, 0.46 * bay), Math.min(104, y - eave - 54), eave + 28]
  for (let i = 0; i < across; i++) {
    const middle = x + (i + 0.5) * bay
    const radius = [dw / 2, dw / 2, 0, 0]
    s.rect(middle - dw / 2 + 4, eave - 8 - dh, dw + 4, dh + 4, SHADE, { radius, alpha: 0.2 })
    glazed(s, middle - dw / 2, eave - 8 - dh, dw, dh, glass(), { line: 5, edge: s.shade(roof, 0.35), radius, bar: 2.5, transom: 0.42 })
    glazed(s, middle - ww / 2, sill, ww, wh, glass(), { line: 4, edge: s.edge(wall, 0.28), radius: 3, bar: 3, transom: 0.26 })

    const [left, wide, foot] = [middle - ww / 2 - 7, ww + 14, sill + wh]
    s.rect(left, foot - 24, wide, 24, null, { line: 2.5, edge: IRON })
    strokes(s, times(4, n => [left + ((n + 1) * wide) / 5, foot - 24, left + ((n + 1) * wide) / 5, foot]), IRON, 2.5)
    for (let n = 0; n < 5; n++) s.circle(left + ((n + 0.5) * wide) / 5, foot - 17, 4, null, { line: 1.5, edge: IRON })
  }
}
