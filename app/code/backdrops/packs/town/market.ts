// The cobbled market square under its clock tower, and the stall that the funfair has too.
import type { ScenePainter } from '../../painter'
import {
  awning, block, bunting, door, floorShadow, pane, pole, type Stroke, solid, strokes, stud, times,
} from '../../scenery/buildings'
import { type Terrace, terrace, tiledRoof, wallClock } from './buildings'
import { cobbled, yard } from './grounds'
import { WOOD } from './props'
import { shaded, footShadow } from '../../scenery/light'
import { fairClouds } from '../../scenery/nature'

const SQUARE = '#eadcc2'
const STONE = '#eadbc0'

const HOUSES: Terrace = [
  [-30, 150, 190, { wall: '#f2c9a8', roof: 'gable', tiles: '#c9684a', shutters: '#7fb08a' }],
  [120, 140, 230, { wall: '#c9dcf2', roof: 'step', shutters: '#5b8fd8' }],
  [260, 150, 200, { wall: '#f6e3a6', roof: 'curve', shutters: '#c9684a' }],
  [410, 156, 220, { wall: '#d9c6ec', roof: 'gable', tiles: '#7a6a9a' }],
  [714, 156, 220, { wall: '#f2c9a8', roof: 'step', shutters: '#7fb08a' }],
  [870, 140, 200, { wall: '#c8e6d0', roof: 'curve', shutters: '#5b8fd8' }],
  [1010, 150, 230, { wall: '#f6e3a6', roof: 'gable', tiles: '#c9684a' }],
  [1160, 150, 190, { wall: '#c9dcf2', roof: 'step', shutters: '#c9684a' }],
]

export function marketSquare(s: ScenePainter) {
  s.sky('#a9ddff', '#fff3d6')
  fairClouds(s, [[250, 80, 0.9], [960, 70, 0.8]])
  terrace(s, 426, HOUSES)
  clockTower(s)

  yard(s, 426, SQUARE, '#cdbd9f', 0.35)
  cobbled(s, 434, SQUARE, 80, [[0, 340, 330, 660], [940, 340, 1280, 660]]) // the stalls
  floorShadow(s, 426, 456, 'rgba(110,70,50,0.18)')

  bunting(s, -10, 110, 600, 150, { sag: 70 })
  bunting(s, 680, 150, 1290, 110, { sag: 70 })
  for (const x of [600, 680]) stud(s, x, 150, 4.5, '#8a7a9a')
  stall(s, 14, 642, 290, 300, ['#ff6b6b', '#ffffff'], ['#ff5b5b', '#ffa13d', '#8fd16a'])
  stall(s, 976, 642, 290, 300, ['#4db8ff', '#ffffff'], ['#ffd23f', '#b98cff', '#ff8fb8'])
}

function clockTower(s: ScenePainter) {
  const slate = '#7a6a9a'
  solid(s, ctx => ctx.rect(566, 132, 148, 294), STONE, () => {
    // Corner stones, long and short by turns.
    for (let i = 0; i < 14; i++) {
      const w = i % 2 ? 13 : 22
      for (const x of [566, 714 - w]) s.rect(x, 132 + 21 * i, w, 21, s.edge(STONE, 0.05), { line: 2, edge: s.edge(STONE, 0.13) })
    }
    shaded(s, 566, 132, 148, 16)
    shaded(s, 702, 148, 12, 280, 0.06)
  })
  tiledRoof(s, [[552, 136], [640, 36], [728, 136]], slate)
  stud(s, 640, 31, 7, '#ffd23f', 2)
  wallClock(s, 640, 204, 42, [4, 0], slate, '#4a4468')
  pane(s, 622, 266, 36, 44, { arch: true, bars: false, sill: false, glass: '#8a84a8' })
  door(s, 640, 426, 76, 98, '#8a5a35', { arch: true, frame: s.edge(STONE, 0.06) })
}

/** A stall with its left side at x, h tall to the top of its awning: two colours of cloth, three of goods. */
export function stall(s: ScenePainter, x: number, y: number, w: number, h: number, colors: readonly string[], goods: readonly string[], { fruit = true } = {}) {
  const [top, table] = [y - h + 30, y - 0.42 * h]
  const cloth = s.shade(colors[0], 0.22)
  footShadow(s, x + 0.45 * w, y + 2, 0.56 * w, 13)
  s.rect(x + 12, top, w - 24, table - top, cloth)
  for (let fold = x + 34; fold < x + w - 30; fold += 44) s.shape([[fold, top], [fold + 12, table], [fold - 6, table]], colors[0], { alpha: 0.6 })
  for (const post of [x + 10, x + w - 10]) pole(s, [[post, y - 6], [post, y - h + 20]], WOOD, 8)

  for (let i = 0; i < 3; i++) tray(s, x + (0.06 + 0.305 * i) * w, table, 0.27 * w, goods[i % goods.length], fruit)

  block(s, x, table, w, y - table, '#b98552', { line: 4, radius: 4 })
  const panel = (w - 16) / 5
  for (let i = 0; i < 5; i++) {
    const left = x + 8 + i * panel
    s.rect(left, table + 12, panel, y - table - 14, colors[i % 2], { radius: [0, 0, 9, 9] })
    s.shape([[left + 0.72 * panel, table + 12], [left + 0.86 * panel, y - 3], [left + 0.62 * panel, y - 3]], s.edge(colors[i % 2], 0.06))
  }
  shaded(s, x + 8, table + 12, w - 16, 9, 0.14)
  block(s, x - 4, table, w + 8, 13, '#c9975a', { radius: 4 })
  awning(s, x - 8, y - h, w + 16, 56, colors, { flare: 16 })
}

/** A slatted tray on the line y, heaped with seven balls, or with fruit that has its leaves on. */
function tray(s: ScenePainter, x: number, y: number, w: number, color: string, fruit: boolean) {
  const r = 0.12 * w
  for (const [u, up] of [[0.27, 50], [0.505, 50], [0.74, 50], [0.15, 36], [0.385, 36], [0.62, 36], [0.855, 36]]) {
    stud(s, x + u * w, y - up, r, color, 2)
    if (fruit && up > 36) s.ellipse(x + u * w + 3, y - up - r - 1, 4.5, 2.4, '#4fa85a', { rot: -0.6, line: 1 })
  }
  block(s, x, y - 30, w, 30, '#c9975a', { radius: 3 })
  strokes(s, times(2, (i): Stroke => [x + 9 + i * (w - 18), y - 29, x + 9 + i * (w - 18), y]), '#a87a42', 2)
  strokes(s, [[x + 9, y - 15, x + w - 9, y - 15]], '#a87a42', 2)
}
