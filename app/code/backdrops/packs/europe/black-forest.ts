// A clearing with a timbered house, ringed by fir-clad hills that grow darker as they come nearer.
import { W } from '../../../core/config'
import type { Point } from '../../../core/points'
import { boughLine, firRow } from '../../scenery/buildings'
import { timbered } from '../../scenery/europe'
import { band, land, mist, puff, railFence, ridge, shadow, toadstool } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foreground, RED } from './props'

const HILLS: { through: Point[]; color: string; size: number; misty?: number }[] = [
  { through: [[-20, 300], [240, 256], [520, 300], [800, 244], [1080, 294], [1300, 262]], color: '#9cc4bc', size: 0.2, misty: 336 },
  { through: [[-20, 360], [200, 334], [460, 366], [740, 322], [1020, 360], [1300, 326]], color: '#6fa896', size: 0.3, misty: 398 },
  { through: [[-20, 424], [260, 398], [560, 428], [860, 390], [1120, 418], [1300, 400]], color: '#3f7f6a', size: 0.42 },
]

export function blackForest(s: ScenePainter) {
  s.sky('#74b9f0', '#bfe1f7', '#f2f6e4')
  puff(s, 330, 110, 0.8, '#ffffff', { kind: 0, shadow: '#dcebf5' })
  puff(s, 860, 70, 0.5, '#ffffff', { kind: 2, shadow: '#dcebf5' })

  for (const { through, color, size, misty } of HILLS) {
    const top = ridge(through)
    firRow(s, top, [0.85 * size, 1.15 * size], color, { x1: W + 39, gap: 96 * size, sink: 14 })
    land(s, boughLine(top, size), color, { line: 0 })
    if (misty) mist(s, misty, 24, '#ffffff', 0.4)
  }
  // The wood comes right down to the clearing.
  firRow(s, 492, [0.3, 0.42], ['#3a7763', '#36715e'], { gap: 44, shift: 10 })

  foreground(s, [[-20, 480], [340, 464], [760, 484], [1300, 466]], '#8fd36c', { line: 4, patch: ['#a2de7e', 580, 591], deepen: ['#2f8f3f', 590, 0.14] })
  // On both sides of the way, clear of the flowers.
  for (const [count, x0, x1] of [[6, 230, 350], [10, 600, 680], [6, 866, 970], [12, 1080, 1250]])
    s.grass(count, '#57b04a', { x0, x1, y0: 640, y1: 714 })
  // The way from the door.
  band(s, [[922, 558], [896, 586], [800, 622], [716, 660], [690, 730]], [[956, 558], [958, 590], [900, 634], [846, 674], [850, 730]], '#dcc893', { line: 3, edge: '#b9b06c' })
  shadow(s, 1010, 566, 230, 16)
  timbered(s, 850, 562, 290, 176, { floors: 2, across: 3, roof: '#6a4c40' })
  shadow(s, 214, 567, 76, 8)
  shadow(s, 110, 620, 150, 14)
  s.tree(210, 566, 0.85, 'pine', { leaf: '#35875f' })
  s.tree(96, 618, 1.45, 'pine', { leaf: '#2f7d5c' })
  logPile(s, 380, 590, 11)
  railFence(s, 590, 1150, 1330, { gap: 90, height: 44 })
  s.flowers(10, { x0: 300, x1: 620, y0: 630, y1: 712, colors: ['#ffffff', '#ffe36e', '#ffb3d1'] })
  toadstool(s, 1010, 690, 0.32, RED, { line: 2.5, dots: 3 })
  toadstool(s, 1050, 704, 0.26, RED, { line: 2.5, dots: 3 })
}

/** Logs with their cut ends towards us; the lowest row has two more than there are rows. */
function logPile(s: ScenePainter, x: number, y: number, r = 16, rows = 3) {
  const ends: Point[] = []
  for (let j = 0; j < rows; j++)
    for (let i = 0, count = rows + 2 - j; i < count; i++) ends.push([x + (2 * i - count + 1) * r, y - r - 1.74 * r * j])
  shadow(s, x + r, y - 1, (rows + 4) * r, 0.5 * r)
  for (const [bark, wide] of [['#6a4428', 2 * r + 3], ['#8a5a35', 2 * r - 3]] as const)
    for (const [lx, ly] of ends) s.line([[lx, ly], [lx + 1.1 * r, ly - 0.4 * r]], bark, wide)
  for (const [i, [lx, ly]] of ends.entries()) {
    s.circle(lx, ly, r, s.shade('#dcae72', 0.08 * (i % 3)), { line: 3, edge: '#8a5a35' })
    s.circle(lx, ly, 0.5 * r, null, { line: 2, edge: '#c08a4a' })
    s.line([[lx, ly], [lx + 0.75 * r * Math.cos(2.4 * i), ly + 0.75 * r * Math.sin(2.4 * i)]], '#b07a42', 1.5)
  }
}
