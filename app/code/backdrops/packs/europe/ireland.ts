// A patchwork of walled green fields in Ireland, under a rainbow.
import type { Point } from '../../../core/points'
import { cottage, times } from '../../scenery/buildings'
import { stoneWall } from '../../scenery/europe'
import { farTree, fieldStrips, heightAt, land, mist, onLand, puff, ridge } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foreground, UNDER } from './props'

const GREENS = ['#8fd97a', '#6fc766', '#a5e389', '#7fd070', '#63bd60']
const STONE = '#c2bdb5'

export function irishHills(s: ScenePainter) {
  s.sky('#62b0f2', '#b5dcf9', '#f1fbff')
  s.placed(690, 480, { alpha: 0.8 }, () => s.rainbow(0, 0, 430, 46))
  puff(s, 190, 164, 1.2, '#eef2f8', { kind: 1, shadow: '#c5d2e3' })
  puff(s, 450, 96, 0.7, '#ffffff', { kind: 2, shadow: UNDER })
  puff(s, 1130, 110, 0.8, '#ffffff', { kind: 0, shadow: UNDER })

  land(s, ridge([[-20, 330], [200, 296], [460, 340], [720, 300], [1000, 336], [1300, 300]]), '#b5ddc0', { line: 0 })
  mist(s, 360, 20, '#ffffff', 0.25)

  const hill = land(s, ridge([[-20, 384], [240, 352], [520, 394], [800, 352], [1060, 386], [1300, 358]]), '#7fd070', { line: 4 })
  const between = (x: number) => 430 + 9 * Math.sin(x / 130)
  onLand(s, hill, () => {
    fieldRow(s, [-40, 250, 470, 640, 860, 1040, 1250, 1400], x => between(x) - 3, () => 500, 30, 2)
    fieldRow(s, [-80, 150, 330, 540, 720, 930, 1110, 1340], () => 330, between, 20, 0)
  })
  cottage(s, 420, heightAt(hill, 420) + 12, 104, 56, { wall: '#ffffff', roof: '#e3b85a', thatch: true, smoke: true, boxes: false, doorColor: '#3f9a62' })
  farTree(s, 500, heightAt(hill, 500) + 6, 56, '#4fa85a')

  const near = land(s, ridge([[-20, 474], [300, 456], [640, 484], [960, 454], [1300, 476]]), '#6fc766', { line: 4 })
  onLand(s, near, () => fieldRow(s, [-60, 210, 500, 800, 1080, 1360], () => 440, () => 560, 44, 1))
  s.line(near, s.edge('#6fc766', 0.12), 4)
  for (const [x, h] of [[150, 60], [920, 70], [980, 52]]) farTree(s, x, heightAt(near, x) + 6, h, '#4fa85a', { line: 3 })

  foreground(s, [[-20, 552], [420, 538], [880, 554], [1300, 536]], '#66c058', { patch: ['#7bcd68', 640, 626], deepen: ['#2f8f3f', 600, 0.14] })
  stoneWall(s, [[-30, 578], [130, 570], [290, 578], [404, 570]], { height: 52 })
  stoneWall(s, [[876, 574], [1010, 566], [1160, 576], [1310, 566]], { height: 52 })
  const tufts = s.grass(40, '#4fa648', { x0: 60, x1: 1220, y0: 590, y1: 714 })
  s.flowers(16, { y0: 620, y1: 712, colors: ['#ffffff', '#ffffff', '#ffe14d', '#ffe14d', '#ffb3d1'], clear: tufts })
}

type Line = (x: number) => number

/** Fields between two lines, with a wall up each border and one along their foot. */
function fieldRow(s: ScenePainter, borders: readonly number[], far: Line, near: Line, lean: number, shift: number) {
  const fields = fieldStrips(s, borders, far, near, times(5, i => GREENS[(i + shift) % 5]), { lean })
  const walls: Point[][] = [...fields.map(([head, , , foot]) => [head, foot]), times(34, i => [40 * i - 20, near(40 * i - 20)])]
  for (const wall of walls) s.line(wall, s.edge(STONE, 0.26), 7)
  for (const wall of walls) s.line(wall, STONE, 4.5, { dash: [4, 6, 1, 6, 6, 6] })
}
