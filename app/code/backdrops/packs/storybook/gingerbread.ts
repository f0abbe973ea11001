// A village of gingerbread houses in the snow, with biscuits for stepping stones.
import { lerp } from '../../../core/numbers'
import {
  biscuit,
  block,
  box,
  candyCane,
  door,
  groundAt,
  heart,
  lollipop,
  pole,
  polygon,
  pool,
  SIDES,
  solid,
  stud,
} from '../../scenery/buildings'
import { roofTiles } from '../../scenery/buildings/roofing'
import { fade, shadedCloud } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { GOLD, gumdrop, litPorthole } from './props'
import { footShadow } from '../../scenery/light'

const WHITE = '#ffffff'
const ICING_EDGE = '#e3cdd0'
const SNOW_SHADE = '#d6e4f7'
const BLUE_SHADE = '#4a6fb0'
const PINK = '#ff5b8f'
const MINT = '#59d8c8'
const LILAC = '#b98cff'

export function gingerbreadVillage(s: ScenePainter) {
  s.sky('#bfe0ff', '#ffe6f1', '#fff6e6')
  shadedCloud(s, 240, 90, 0.9, { under: '#e9eefc' })
  shadedCloud(s, 1000, 110, 1, { under: '#e9eefc' })

  s.hills(410, 110, '#f7e6ef', { bumps: 2, line: 0 })
  const far = s.hills(440, 80, '#fff4f8', { bumps: 1.8, line: 0 })
  s.line(far, '#f0d3e0', 4, { smooth: true })
  lollipop(s, 110, groundAt(far, 110) + 6, 0.4, [MINT, WHITE])
  lollipop(s, 1190, groundAt(far, 1190) + 6, 0.44, [PINK, WHITE])
  gingerbreadHouse(s, 250, groundAt(far, 250) + 10, 112, 70)
  gingerbreadHouse(s, 1040, groundAt(far, 1040) + 10, 122, 76)

  s.line(s.hills(490, 30, WHITE, { bumps: 2.2, line: 0 }), SNOW_SHADE, 5, { smooth: true })
  fade(s, '#a9c4e4', 540, 720, 0, 0.26)
  gingerbreadHouse(s, 440, 506, 220, 138)
  gingerbreadHouse(s, 800, 500, 190, 120)
  gumdrop(s, 300, 512, 70, 44, '#8fe0a0')
  gumdrop(s, 624, 516, 60, 38, '#ff8a5b')
  gumdrop(s, 950, 510, 70, 44, LILAC)
  pool(s, 300, 640, 190, 22, '184,206,236', 0.6)
  pool(s, 1000, 650, 210, 22, '184,206,236', 0.6)
  for (const [x, y, k] of [[640, 686, 1], [596, 624, 0.8], [650, 584, 0.62], [612, 546, 0.48]]) biscuit(s, x, y, k)

  for (const [x, y] of [[150, 678], [64, 690], [1130, 678], [1220, 694]]) footShadow(s, x, y, 32, 6, BLUE_SHADE)
  candyCane(s, 150, 678, 1.3)
  lollipop(s, 64, 690, 0.9, ['#ffc93c', WHITE])
  candyCane(s, 1130, 678, 1.3, { dir: -1 })
  lollipop(s, 1220, 694, 0.9, [MINT, WHITE])
  s.speckle(90, WHITE, { size: [2, 4.5], alpha: 0.95 })
}

/** w and h are its walls'. */
function gingerbreadHouse(s: ScenePainter, x: number, y: number, w: number, h: number) {
  const [bread, roof] = ['#c98a4a', '#b0703a']
  const top = y - h
  const peak = top - 0.72 * h
  footShadow(s, x, y, 0.62 * w, 0.12 * w, BLUE_SHADE)

  block(s, x + 0.2 * w, peak + 0.16 * h, 0.13 * w, 0.42 * h, '#a86a34', { line: 4 })
  s.ellipse(x + 0.265 * w, peak + 0.16 * h, 0.09 * w, 0.035 * w, WHITE, { line: 2, edge: ICING_EDGE })
  solid(s, box(x - w / 2, top, w, h), bread, () => {
    s.rect(x + 0.43 * w, top, 0.07 * w, h, s.edge(bread, 0.08))
    s.rect(x - w / 2, top, w, 0.12 * h, s.edge(bread, 0.14))
    for (const side of SIDES) s.line([[x + 0.465 * w * side, top], [x + 0.465 * w * side, y]], WHITE, 0.024 * w, { dash: [0, 0.04 * w] })
  })

  solid(s, polygon([[x - 0.62 * w, top + 6], [x, peak], [x + 0.62 * w, top + 6]]), roof, () =>
    roofTiles(s, x - 0.62 * w, x + 0.62 * w, peak, top, 0.13 * h, '#ffe2bd'),
  )
  const beads = SIDES.flatMap(side => [1, 2, 3, 4, 5].map(i => [lerp(x, x + 0.6 * w * side, i / 5.3), lerp(peak, top + 6, i / 5.3) + 0.035 * w]))
  for (const [bx, by] of beads) s.circle(bx, by, 0.05 * w, WHITE, { line: 2, edge: ICING_EDGE })
  pole(s, [[x - 0.6 * w, top + 4], [x, peak + 2], [x + 0.6 * w, top + 4]], WHITE, 0.07 * w, { edge: ICING_EDGE })
  // Once more without their rims, so that beads and edge run together.
  for (const [bx, by] of beads) s.circle(bx, by, 0.05 * w - 1, WHITE)

  s.rect(x - 0.13 * w, y - 0.56 * h - 0.02 * w, 0.26 * w, 0.56 * h + 0.02 * w, WHITE, { radius: [0.13 * w, 0.13 * w, 0, 0] })
  door(s, x, y, 0.22 * w, 0.56 * h, '#7a4a2a', { arch: true, knob: PINK })
  heart(s, x, top + 0.2 * h, 0.1 * w, PINK)
  for (const side of SIDES) litPorthole(s, x + 0.3 * w * side, top + 0.44 * h, 0.095 * w, '#ffe98a', WHITE, { rim: 0.035 * w, bars: 0.02 * w })
  for (const [u, color] of [[-0.24, PINK], [-0.4, GOLD], [0.24, MINT], [0.4, LILAC]] as const) stud(s, x + u * w, y - 0.09 * h, 0.04 * w, color)
}
