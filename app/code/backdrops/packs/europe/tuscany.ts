// Golden hills in Tuscany: a farmhouse, and a pale road that zigzags down from it between cypresses.
import { from, strokes, times, plankDoor } from '../../scenery/buildings'
import { bentPine, spindleCypress } from '../../scenery/europe'
import { band, farTree, heightAt, land, mist, onLand, overCrest, puff, ribbon, ridge, roundBale, shadow } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foreground, pantiles, plaster } from './props'

const ROAD = '#fbf3df'
const VERGE = '#d9c8a0'

export function tuscanHills(s: ScenePainter) {
  s.sky('#58aef2', '#b3defa', '#fff0c4')
  s.sun(1080, 112, 58, '#ffe680', { rays: 14 })
  puff(s, 300, 130, 0.8, '#ffffff', { kind: 1, shadow: '#e6eef8' })
  puff(s, 700, 84, 0.5, '#ffffff', { kind: 2, shadow: '#e6eef8' })

  land(s, ridge([[-20, 322], [210, 296], [450, 330], [700, 290], [960, 326], [1300, 298]]), '#c5d9ec', { line: 0 })
  const far = land(s, ridge([[-20, 366], [250, 338], [540, 372], [820, 334], [1090, 366], [1300, 344]]), '#bcd9a0', { line: 0 })
  for (const [x, h] of [[770, 26], [790, 34], [812, 28], [944, 24], [962, 30], [640, 20]])
    farTree(s, x, heightAt(far, x) + 2, h, '#86b584', { kind: 'poplar', trunk: '#86b584', line: 0 })
  mist(s, 380, 26, '#fff6dc', 0.5)

  const golden = land(s, ridge([[-20, 420], [160, 380], [330, 362], [520, 396], [760, 432], [1000, 414], [1300, 436]]), '#e8d37c', { line: 4 })
  onLand(s, golden, () => {
    s.blob([[700, 440], [860, 402], [1080, 400], [1140, 450], [900, 470]], '#d3ce74', { alpha: 0.8 })
    s.blob([[-30, 410], [110, 396], [200, 430], [150, 480], [-30, 480]], '#c8d27a', { alpha: 0.8 })
    for (let i = 0; i < 6; i++)
      s.line([[226 + 22 * i, 388], [216 + 30 * i, 424], [170 + 44 * i, 476]], '#d9bf62', 3, { smooth: true, alpha: 0.7 })
    ribbon(s, [[330, 370, 7], [404, 392, 10], [470, 398, 13], [522, 420, 17], [476, 446, 22], [530, 474, 28], [600, 496, 34]], ROAD, { line: 2.5, edge: VERGE })
  })
  for (const [x, y, h] of [
    [158, 384, 74], [186, 376, 96], [206, 372, 66], [404, 368, 80], [426, 376, 58],
    [452, 380, 60], [500, 388, 64], [552, 410, 72], [446, 436, 80], [580, 442, 88],
  ])
    spindleCypress(s, x, y + 6, h, '#3f7d55', { line: 2.5 })
  farmhouse(s, 300, heightAt(golden, 300) + 5, 1.2)

  const near = land(s, ridge([[-20, 478], [240, 456], [520, 480], [800, 446], [1040, 430], [1300, 452]]), '#b5d672', { line: 4 })
  onLand(s, near, () => {
    s.blob([[-30, 490], [200, 470], [420, 500], [380, 560], [-30, 560]], '#c9dd7c', { alpha: 0.8 })
    for (let i = 0; i < 8; i++)
      s.line([[950 + 44 * i, 450 + i], [900 + 54 * i, 488], [800 + 70 * i, 550]], '#8fbc5c', 8, { smooth: true, dash: [3, 9] })
  })
  // As wide at the crest as the road that comes down to it from behind.
  overCrest(s, near, () =>
    band(s, [[466, 464], [503, 478], [564, 500], [588, 522], [560, 556]], [[556, 462], [586, 474], [642, 496], [666, 522], [672, 556]], ROAD, { line: 3, edge: VERGE }))
  for (const [x, h] of [[840, 104], [878, 136], [914, 100]]) spindleCypress(s, x, heightAt(near, x) + 8, h)
  for (const [x, y, r] of [[196, 506, 22], [296, 522, 26], [400, 510, 20]]) roundBale(s, x, y, r)

  foreground(s, [[-20, 548], [400, 532], [860, 548], [1300, 530]], '#8fcc5f', { patch: ['#a2d974', 640, 617], deepen: ['#2f8f3f', 590, 0.12] })
  shadow(s, 1150, 610, 130, 13)
  bentPine(s, 1140, 608, 330)
  shadow(s, 86, 628, 90, 10)
  spindleCypress(s, 110, 618, 300, '#39764f', { line: 4 })
  spindleCypress(s, 52, 634, 380, '#3f7d55', { line: 4 })
  const tufts = s.grass(36, '#5fb24c', { x0: 180, x1: 1060, y0: 560, y1: 714 })
  s.flowers(12, { x0: 160, x1: 1100, y0: 630, y1: 712, colors: ['#ff5b5b', '#ff5b5b', '#ffe36e', '#ffffff'], clear: tufts })
}

/** Two low wings and a short tower, 162 wide at size 1. */
function farmhouse(s: ScenePainter, x: number, y: number, k = 1) {
  const at = from(x, y, k)
  const [wall, roof, opening] = ['#f6d9a0', '#d9774f', '#8a6a4a']
  // The walls go on a little below the foot, where the hill falls away.
  plaster(s, ...at(-72, 46), 60 * k, 49 * k, wall, { line: 3 })
  pantiles(s, [at(-80, 42), at(-66, 60), at(-12, 60), at(-12, 42)], roof, 3)
  plaster(s, ...at(18, 40), 56 * k, 43 * k, s.edge(wall, 0.03), { line: 3 })
  pantiles(s, [at(18, 36), at(18, 52), at(68, 52), at(82, 36)], roof, 3)
  plaster(s, ...at(-18, 78), 38 * k, 81 * k, s.shade(wall, 0.15), { line: 3 })
  pantiles(s, [at(-25, 76), at(1, 96), at(27, 76)], roof, 3)
  for (const [dx, up] of [[-4, 62], [-58, 32], [-36, 32], [34, 28], [54, 28]]) {
    s.rect(...at(dx, up), 9 * k, 12 * k, opening, { radius: 2 })
    strokes(s, times(2, i => [...at(dx - 2 + 13 * i, up - 1), ...at(dx - 2 + 13 * i, up - 11)]), '#6f9a6a', 3 * k)
  }
  plankDoor(s, x + k, y + 2 * k, 14 * k, 25 * k, opening, { line: 1.5 })
}
