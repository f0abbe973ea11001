// Two streets of shops and houses above a pavement and a road: one in the sun, one in the rain.
import { H, W } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import { rgba, type ScenePainter } from '../../painter'
import { block, floorShadow, lampPost, paving, pool, rainfall, skyline, solid, strokes } from '../../scenery/buildings'
import { blendDown, fairClouds } from '../../scenery/nature'
import { type Terrace, terrace } from './buildings'
import { grit, kerb, manhole } from './grounds'
import { DAY, RED, rounded, streetLamp, YELLOW } from './props'
import { shaded, footShadow } from '../../scenery/light'

const ASPHALT = '#8d93a1'
const WET_ASPHALT = '#76819a'

const SHOPS: Terrace = [
  [-34, 214, 300, { wall: '#ffd9c2', roof: 'flat', tiles: '#c9684a', floors: 1, shop: ['#ff6b6b', '#ffffff'], sign: 'loaf', signColor: '#c9684a' }],
  [180, 226, 336, { wall: '#cfe8ff', roof: 'gable', tiles: '#5b8fd8', shop: ['#4db8ff', '#ffffff'], sign: 'fish', signColor: '#5b8fd8' }],
  [406, 214, 284, { wall: '#fff1b8', roof: 'step', floors: 1, shop: ['#59d86b', '#ffffff'], sign: 'flower', signColor: '#4fa85a' }],
  [620, 236, 324, { wall: '#e6d4ff', roof: 'flat', tiles: '#9a7bd1', across: 3, shop: ['#b98cff', '#ffffff'], sign: 'book', signColor: '#9a7bd1' }],
  [856, 214, 290, { wall: '#ffe2b8', roof: 'curve', floors: 1, shop: ['#ffa13d', '#ffffff'], sign: 'ice', signColor: '#e88a2e' }],
  [1070, 244, 330, { wall: '#d4f2e0', roof: 'gable', tiles: '#e0584a', shop: ['#ff6fb5', '#ffffff'], sign: 'cup', signColor: '#e0584a' }],
]

export function shoppingStreet(s: ScenePainter) {
  s.sky(DAY)
  fairClouds(s, [[160, 73, 0.8], [1066, 60, 0.7]])
  skyline(s, 446, { color: '#c6dcf4', min: 260, max: 410, widths: [70, 130] })
  terrace(s, 446, SHOPS)

  paving(s, 446, 548, '#ece4d6')
  floorShadow(s, 446, 476)
  road(s, 560, H, 646)
  manhole(s, 1130, 596, 46, ASPHALT)
  kerb(s, 548, '#cfc6b6')
  streetLamp(s, 180, 540, 250)
  streetLamp(s, 1070, 540, 250)
  postBox(s, 862, 538)
}

function road(s: ScenePainter, y0: number, y1: number, dashY: number) {
  s.rect(0, y0, W, y1 - y0, ASPHALT)
  grit(s, y0, y1, ASPHALT)
  for (let x = 40; x < W; x += 180) s.rect(x, dashY - 5, 90, 10, '#ffffff', { alpha: 0.7, radius: 5 })
}

function postBox(s: ScenePainter, x: number, y: number) {
  footShadow(s, x, y, 32)
  block(s, x - 22, y - 10, 44, 10, '#3f3a4c', { line: 0, radius: 2 })
  solid(s, ctx => ctx.rect(x - 20, y - 88, 40, 80), RED, () => {
    rounded(s, x - 20, y - 88, 40, 80)
    shaded(s, x - 20, y - 88, 40, 12, 0.16)
  })
  block(s, x - 24, y - 100, 48, 18, RED, { line: 4, radius: 9 })
  s.rect(x - 12, y - 68, 24, 6, '#5a1f1a', { radius: 3 })
  // An envelope on its door.
  s.rect(x - 10, y - 52, 20, 14, '#ffffff', { radius: 2 })
  s.line([[x - 9, y - 51], [x, y - 44], [x + 9, y - 51]], RED, 1.5)
  s.rect(x - 18, y - 22, 36, 3, YELLOW)
}

const WET_HOUSES: Terrace = [
  [-30, 230, 300, { wall: '#c9a9a4', roof: 'gable', tiles: '#8a6a6a' }],
  [200, 220, 330, { wall: '#a9b9d1', roof: 'flat', tiles: '#6f7fa8', shop: ['#5b8fd8', '#eef2f8'], sign: 'cup', signColor: '#5b8fd8' }],
  [420, 220, 290, { wall: '#d1c9a4', roof: 'step', floors: 1 }],
  [640, 230, 320, { wall: '#a9c9b4', roof: 'gable', tiles: '#5f8a70', shop: ['#e0584a', '#f8eeee'], sign: 'book', signColor: '#c9584a' }],
  [870, 210, 300, { wall: '#c4aed1', roof: 'curve', floors: 1 }],
  [1080, 230, 330, { wall: '#c9a9a4', roof: 'flat', tiles: '#8a6a6a' }],
]

export function rainyStreet(s: ScenePainter) {
  s.sky('#7787aa', '#b3c0d8')
  for (const [i, [x, y, size]] of [[120, 120, 1.7], [420, 90, 1.5], [700, 130, 1.8], [1000, 96, 1.6], [1240, 140, 1.5]].entries()) {
    const grey = i % 2 ? '#95a1c0' : '#8794b6'
    s.cloud(x, y, size, blendDown(s, y - 80 * size, y, [s.shade(grey, 0.36), s.shade(grey, 0.2), s.shade(grey, 0.06)]))
  }
  terrace(s, 446, WET_HOUSES, { lit: 0.6, glass: '#7f8fb0' })

  paving(s, 446, 550, '#a3aec2')
  s.rect(0, 550, W, H - 550, WET_ASPHALT)
  for (const [x, w, , { wall = '' }] of WET_HOUSES) {
    // The wet stones mirror each house and its lights.
    s.rect(x + 3, 446, w - 6, 90, blendDown(s, 446, 536, [rgba(s.edge(wall, 0.12), 0.7), rgba(wall, 0)]))
    pool(s, x + w / 2, 500, 0.36 * w, 70, '255,230,150', 0.28)
  }
  floorShadow(s, 446, 466)
  kerb(s, 546, '#8f9ab2')

  for (const x of [200, 1080]) {
    lampPost(s, x, 540, 250, { lit: true })
    pool(s, x, 560, 90, 26, '255,233,168', 0.4)
    for (const [i, half] of [30, 20, 34, 16, 22, 9].entries())
      strokes(s, [[x - half, 572 + 13 * i, x + half, 572 + 13 * i]], '#ffe9a8', 4, 0.5 - 0.07 * i)
  }
  puddle(s, 330, 616, 130, 24)
  puddle(s, 880, 668, 170, 28)
  puddle(s, 600, 510, 90, 14)
  puddle(s, 1130, 600, 100, 18)
  for (const [x, y] of [[70, 610], [140, 690], [520, 676], [610, 596], [780, 590], [1200, 684], [380, 506], [900, 516]]) splash(s, x, y)
  rainfall(s, 260)
}

/** How far a puddle's shore lies from its middle, all the way round. */
const SHORE = [1, 0.96, 1.12, 0.8, 1.06, 1, 0.98, 0.92, 1.1, 0.78, 1.08, 0.98]

function puddle(s: ScenePainter, x: number, y: number, rx: number, ry: number) {
  const shore = SHORE.map((reach, i) => [x + reach * rx * Math.cos((i * TAU) / 12), y + reach * ry * Math.sin((i * TAU) / 12)] as const)
  s.blob(shore, blendDown(s, y - ry, y + ry, ['#a5b7d6', '#bccbe3', '#ccd8ec']), { line: 3, edge: '#8fa0bf' })
  for (const [wide, high] of [[0.34, 0.42], [0.16, 0.2]])
    s.ellipse(x - 0.25 * rx, y, wide * rx, high * ry, null, { line: 2.5, edge: '#ffffff', alpha: 0.7 })
  strokes(s, [[x + 0.34 * rx, y - 0.2 * ry, x + 0.62 * rx, y - 0.2 * ry], [x + 0.46 * rx, y + 0.2 * ry, x + 0.58 * rx, y + 0.2 * ry]], '#ffffff', 2.5, 0.6)
}

/** Where a drop has just landed. */
function splash(s: ScenePainter, x: number, y: number) {
  s.ellipse(x, y, 15, 4, null, { line: 2, edge: '#e9f0ff', alpha: 0.5 })
  strokes(s, [[x - 6, y - 6, x - 11, y - 13], [x, y - 7, x, y - 16], [x + 6, y - 6, x + 11, y - 13]], '#e9f0ff', 2, 0.6)
}
