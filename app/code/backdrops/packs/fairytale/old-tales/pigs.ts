// The three little pigs' houses on their hills, each with what was left over from building it.
import type { ScenePainter } from '../../../painter'
import { block, hayBale, pole, wideningBand } from '../../../scenery/buildings'
import { pigHouse } from '../../../scenery/fairytale'
import { type BandPoint, farTree, heightAt, land, ridge, shadow, shadedCloud, tufts } from '../../../scenery/nature'
import { grit } from '../props'

const LANE = '#f0dcae'
const LANES: BandPoint[][] = [
  [[224, 420, 46], [240, 440, 40], [330, 474, 46], [470, 540, 80], [570, 620, 130], [590, 740, 200]],
  [[1042, 420, 46], [1028, 440, 40], [950, 474, 46], [810, 540, 80], [710, 620, 130], [690, 740, 200]],
  [[616, 416, 48], [650, 470, 56], [640, 540, 100], [640, 620, 170], [640, 740, 280]],
]

export function threeLittleHouses(s: ScenePainter) {
  s.sky('#8fd3ff', '#e6f7ff')
  s.sun(1150, 90, 46, '#ffe98a', { rays: 12 })
  shadedCloud(s, 260, 110, 1)
  shadedCloud(s, 760, 76, 0.8)
  land(s, ridge([[-20, 380], [300, 334], [640, 374], [940, 326], [1300, 368]]), '#b5e39a', { line: 0 })
  for (const [x, h] of [[82, 70], [420, 60], [470, 80], [830, 74], [1210, 80], [1250, 60]]) farTree(s, x, 392, h, '#8fcf8a', { trunk: '#b09a7a', line: 0 })

  // Its three tops are broad, or the corners of the houses would hang in the air.
  const hill = land(s, ridge([
    [-20, 450], [130, 420], [240, 414], [350, 421], [450, 450], [540, 415], [640, 408],
    [740, 415], [840, 448], [930, 421], [1040, 414], [1150, 420], [1300, 452],
  ]), '#8fd16a', { line: 4 })
  land(s, ridge([[-20, 524], [330, 504], [660, 524], [1000, 502], [1300, 520]]), '#7ccf5f', { line: 4 })
  tufts(s, '#5fb851', [
    [138, 584, 2], [390, 576, 2], [44, 668, 2], [108, 706, 2], [284, 676, 2], [408, 660, 2],
    [1048, 584, 2], [1098, 640, 2], [1178, 664, 2], [972, 690, 2], [1058, 700, 2], [1148, 706, 2],
  ])

  // Edges first, so that none crosses the place where the lanes meet.
  for (const lane of LANES) wideningBand(s, lane, LANE, { line: 8, edge: '#d3bd8a' })
  for (const lane of LANES) wideningBand(s, lane, LANE, { line: 0 })
  grit(s, [[400, 506, 5], [500, 562, 7], [654, 500, 5], [850, 520, 6], [730, 590, 7], [600, 640, 9], [690, 690, 11]], LANE)

  for (const [kind, x, w, h] of [['straw', 240, 220, 122], ['sticks', 640, 220, 122], ['bricks', 1040, 236, 130]] as const) {
    const y = heightAt(hill, x) + 12
    shadow(s, x + 6, y, 0.48 * w, 7)
    pigHouse(s, kind, x, y, w, h)
  }
  leftovers(s)
  s.flowers(8, { x0: 60, x1: 430, y0: 600, y1: 700 })
  s.flowers(8, { x0: 850, x1: 1220, y0: 600, y1: 700 })
}

function leftovers(s: ScenePainter) {
  for (const x of [86, 796, 1226]) shadow(s, x, 470, 46, 7)
  hayBale(s, 40, 470, 84, 56)

  for (const [x, lean] of [[770, 30], [784, 6], [800, -8], [814, -32]]) {
    pole(s, [[x + 0.75 * lean, 420], [x + 0.75 * lean + Math.sign(lean) * 14, 412]], '#96643a', 1)
    pole(s, [[x, 468], [x + lean, 404]], '#96643a', 3)
  }
  pole(s, [[781, 432], [802, 432]], '#e3c58a', 3)

  for (const [x, y] of [[1190, 456], [1222, 456], [1206, 442]]) block(s, x, y, 30, 14, '#d9735a', { line: 2.5, radius: 2 })
}
