// The harbour: narrow houses on a cobbled quay, and boats before a headland with its lighthouse.
import { H, W } from '../../../core/config'
import { TAU } from '../../../core/numbers'
import type { ScenePainter } from '../../painter'
import { towardsSun } from '../../painter/sunlight'
import {
  barrel, block, crate, from, plump, pole, polygon, pool, type Stroke, sailBoat, solid, strokes, stud, times,
} from '../../scenery/buildings'
import { birds, boulder, fade, fairClouds } from '../../scenery/nature'
import { type Terrace, terrace } from './buildings'
import { cobbled } from './grounds'
import { IRON, RED, rounded, SHADE, sun, houseShadow } from './props'
import { footShadow } from '../../scenery/light'

const QUAY = '#e6dac6'
const ROPE = '#c9a66b'

const HOUSES: Terrace = [
  [-30, 150, 300, { wall: '#ffd9c2', roof: 'step' }],
  [120, 140, 344, { wall: '#bfe0f2', roof: 'curve' }],
  [260, 150, 290, { wall: '#fff1b8', roof: 'gable', tiles: '#c9684a' }],
  [410, 140, 330, { wall: '#f2b8c6', roof: 'step' }],
  [550, 156, 280, { wall: '#c8e6d0', roof: 'gable', tiles: '#5b8fd8', floors: 1, shop: ['#4db8ff', '#ffffff'], sign: 'fish', signColor: '#3f7fc8' }],
]

export function harbourStreet(s: ScenePainter) {
  s.sky('#8fd3ff', '#eaf8ff')
  sun(s, 1160, 84, 46)
  fairClouds(s, [[760, 100, 1]])
  birds(s, [[790, 196, 1], [846, 168, 0.8], [1200, 214, 0.7]])

  plump(s, ctx => ctx.ellipse(1130, 352, 250, 64, 0, 0, TAU), '#a5dd86', 22, { line: 0 })
  lighthouse(s, 1064, 296, 0.95)
  for (const [x, w, h] of [[896, 40, 18], [1010, 44, 16], [1046, 60, 24], [1120, 40, 14], [1230, 66, 26], [1274, 44, 18]])
    boulder(s, x, 348, w, h, '#b9bcc6', '#9a9eac')
  s.water(344, '#4fb0e6', { waves: 4, bottom: 470 })
  fade(s, '#2f86cf', 344, 400, 0.3, 0)
  for (const [x, y, k] of [[850, 404, 0.85], [1190, 410, 0.6]]) pool(s, x, y + 4, 110 * k, 12, '30,90,160', 0.5)
  sailBoat(s, 850, 404, 0.85, { hull: '#e0584a' })
  sailBoat(s, 1190, 410, 0.6, { hull: '#3f7fc8', sail: '#fff3d6', flag: '#ff6fb5' })

  terrace(s, 458, HOUSES, { shutters: '#ffffff' })

  s.rect(0, 458, W, H - 458, QUAY)
  pool(s, 640, 600, 560, 120, '255,250,232', 0.35)
  block(s, 700, 452, 600, 18, '#cdbfa6', { radius: 4 })
  strokes(s, times(8, (i): Stroke => [764 + 70 * i, 453, 764 + 70 * i, 469]), s.edge('#cdbfa6', 0.16), 2.5)
  strokes(s, [[0, 458, 700, 458]], '#cbbc9f', 5)
  cobbled(s, 476, QUAY, 60, [[0, 470, 244, 685], [750, 470, 1280, 508]]) // the cargo, and the posts with their rope
  houseShadow(s, -30, 690, 460, 18)

  for (const x of [780, 940, 1100]) {
    const slack = [[x, 472], [x + 36, 492], [x + 80, 500], [x + 124, 492], [x + 160, 472]] as const
    pole(s, slack, ROPE, 4, { smooth: true })
    s.line(slack, s.edge(ROPE, 0.14), 5, { smooth: true, dash: [2, 6], cap: 'butt' })
  }
  for (const x of [780, 940, 1100, 1260]) bollard(s, x, 500)

  footShadow(s, 120, 670, 120, 11)
  crate(s, 24, 668, 104)
  crate(s, 40, 566, 84)
  barrel(s, 190, 670, 84, 108)
}

function bollard(s: ScenePainter, x: number, y: number) {
  const iron = '#4a5568'
  footShadow(s, x, y, 22)
  solid(s, ctx => ctx.roundRect(x - 12, y - 36, 24, 36, [8, 8, 2, 2]), iron, () => rounded(s, x - 12, y - 36, 24, 36), { line: 3 })
  for (const up of [28, 22]) s.rect(x - 14, y - up, 28, 6, ROPE, { line: 1.5, radius: 3 })
  block(s, x - 17, y - 44, 34, 13, iron, { radius: 6 })
}

function lighthouse(s: ScenePainter, x: number, y: number, k: number) {
  const at = from(x, y, k)
  pool(s, ...at(0, 172), 90 * k, 90 * k, '255,251,228', 0.7)
  footShadow(s, x + 4, y + 1, 42 * k, 5)
  solid(s, polygon([at(-30, 0), at(-19, 150), at(19, 150), at(30, 0)]), '#ffffff', () => {
    for (const up of [50, 110, 170]) s.rect(...at(-30, up), 60 * k, 30 * k, RED)
    towardsSun(s.ctx, x, () => s.shape([at(12, 0), at(7, 150), at(30, 150), at(30, 0)], SHADE, { alpha: 0.12 }))
    for (const [up, h] of [[18, 18], [72, 13], [131, 12]]) s.rect(...at(-5, up), 10 * k, h * k, IRON, { radius: [5, 5, 0, 0] })
  }, { line: 3, edge: '#a9b6cc' })
  s.rect(...at(-14, 188), 28 * k, 32 * k, '#fff2b0', { line: 3, edge: IRON })
  s.circle(...at(0, 175), 7 * k, '#ffffff', { line: 2, edge: '#ffd23f' })
  strokes(s, [[...at(-22, 167), ...at(22, 167)], ...times(5, (i): Stroke => [...at(11 * i - 22, 167), ...at(11 * i - 22, 156)])], IRON, 1.8)
  s.rect(...at(-24, 158), 48 * k, 9 * k, IRON, { radius: 3 })
  s.shape([at(-20, 188), at(0, 212), at(20, 188)], RED, { line: 3 })
  stud(s, ...at(0, 215), 3.5, IRON)
}
