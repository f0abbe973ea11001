// The three little pigs' houses on their hills, each with what was left over from building it.
import type { ScenePainter } from '../../../painter'
import { block, hayBale, pole, ribbon } from '../../../scenery/buildings'
import { pigHouse } from '../../../scenery/fairytale'
import { type BandPoint, farTree, heightAt, land, ridge, shadow } from '../../../scenery/nature'
import { shadedCloud } from '../../storybook/props'
import { grit } from './props'

const LANE = '#f0dcae'
const LANES: BandPoint[][] = [
  [[236, 428, 34], [330, 470, 50], [470, 540, 80], [590, 620, 130]],
  [[1040, 428, 34], [950, 470, 50], [810, 540, 80], [690, 620, 130]],
  [[640, 422, 40], [660, 470, 56], [640, 540, 100], [640, 620, 170], [640, 740, 280]],
]

export function threeLittleHouses(s: ScenePainter) {
  s.sky('#8fd3ff', '#e6f7ff')
  s.sun(1150, 90, 46, '#ffe98a', { rays: 12 })
  shadedCloud(s, 260, 110, 1)
  shadedCloud(s, 760, 76, 0.8)
  land(s, ridge([[-20, 380], [300, 334], [640, 374], [940, 326], [1300, 368]]), '#b5e39a', { line: 0 })
  for (const [x, h] of [[120, 70], [420, 60], [470, 80], [830, 74], [1210, 80], [1250, 60]]) farTree(s, x, 392, h, '#8fcf8a', { trunk: '#b09a7a', line: 0 })

  const hill = land(s, ridge([[-20, 450], [240, 414], [450, 456], [640, 408], [840, 454], [1040, 414], [1300, 452]]), '#8fd16a', { line: 4 })
  for (const [kind, x, w, h] of [['straw', 240, 220, 122], ['sticks', 640, 220, 122], ['bricks', 1040, 236, 130]] as const) {
    const y = heightAt(hill, x) + 12
    // A mound of turf, or the corners of the house would hang over the hill's flanks.
    s.ellipse(x, y + 14, 0.56 * w, 22, '#8fd16a')
    pigHouse(s, kind, x, y, w, h)
  }
  land(s, ridge([[-20, 524], [330, 504], [660, 524], [1000, 502], [1300, 520]]), '#7ccf5f', { line: 4 })

  // Edges first, so that none crosses the place where the lanes meet.
  for (const lane of LANES) ribbon(s, lane, LANE, { line: 8, edge: '#d3bd8a' })
  for (const lane of LANES) ribbon(s, lane, LANE, { line: 0 })
  grit(s, [[400, 506, 5], [500, 562, 7], [654, 500, 5], [850, 520, 6], [730, 590, 7], [600, 640, 9], [690, 690, 11]], LANE)

  leftovers(s)
  s.flowers(8, { x0: 60, x1: 430, y0: 600, y1: 700 })
  s.flowers(8, { x0: 850, x1: 1220, y0: 600, y1: 700 })
  s.grass(24, '#5fb851', { x0: 40, x1: 1240, y0: 560, y1: 714 })
}

function leftovers(s: ScenePainter) {
  for (const x of [86, 796, 1226]) shadow(s, x, 470, 46, 7)
  hayBale(s, 40, 470, 84, 56)

  for (const [x, lean] of [[770, -12], [784, 6], [800, -3], [814, 14.4]]) {
    pole(s, [[x + 0.6 * lean, 432], [x + 1.4 * lean + Math.sign(lean) * 5, 420]], '#96643a', 1)
    pole(s, [[x, 468], [x + lean, 408]], '#96643a', 4)
  }
  pole(s, [[764, 449], [792, 452], [821, 448]], '#e3c58a', 1, { smooth: true })

  for (const [x, y] of [[1190, 456], [1222, 456], [1206, 442]]) block(s, x, y, 30, 14, '#d9735a', { line: 2.5, radius: 2 })
}
