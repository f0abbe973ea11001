// The dungeon: two empty cells, the keys just out of reach, and a mouse for company.
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import {
  barrel, block, floorShadow, lamplight, oval, path, paving, plump, pole, polygon, pool, solid, strokes, stud, times, torch, vignette, wall,
} from '../../../scenery/buildings'
import { BEAM, chain, cobweb, GOLD, IRON, opening, type Vista } from '../../../scenery/kingdom'
import { steps, strongDoor } from './fittings'
import { footShadow } from '../../../scenery/light'

const WALL = '#75709a'
const PALE = '#928dba'
const BARS = '#9a95b4'
const DARK = '#28224a'
const PEG = '#4a4468'
const STRAW = '#d9b860'
const PAIL_WOOD = '#96643a'

export function dungeon(s: ScenePainter) {
  wall(s, 0, 486, WALL, { kind: 'stones', size: 104, second: '#625d86' })
  paving(s, 486, 720, '#817ca6', { rows: 4, slab: 140 })
  floorShadow(s, 486, 546, 'rgba(20,14,48,0.3)')
  for (const x of [236, 1044]) opening(s, x, 486, 250, 310, { stone: PALE, dark: '#38315c', rim: 18, inside: cell(s) })

  opening(s, 640, 410, 176, 250, { stone: PALE, rim: 18, inside: strongDoor(s, { wood: '#7a4f2c', grille: '#ffd98a' }) })
  const step = s.shade(PALE, 0.03)
  steps(s, 28, s.edge(step), [[515, 408, step], [485, 434, step], [455, 460, step]])
  for (const x of [486, 794]) {
    lamplight(s, x, 210, 170, '255,150,60', 0.22)
    torch(s, x, 232)
  }
  keys(s)
  shackles(s)
  s.rect(858, 456, 34, 31, DARK, { radius: [17, 17, 0, 0] })
  mouse(s, 832, 512, -1)

  pool(s, 640, 570, 340, 90, '255,180,90', 0.25)
  s.blob([[620, 656], [664, 641], [736, 640], [818, 652], [784, 668], [736, 667], [680, 673]], '#9fb0e6', { alpha: 0.4 })
  s.line([[680, 652], [740, 652]], '#ffffff', 3, { alpha: 0.4 })
  strawBed(s)
  bucket(s)
  footShadow(s, 1166, 668, 56)
  barrel(s, 1166, 668, 112, 142, '#7a5234')
  footShadow(s, 1030, 714, 38)
  for (const dx of [-26, 0, 26]) pole(s, [[1030 + dx / 2, 668], [1030 + dx, dx ? 712 : 706]], BEAM, 6)
  s.ellipse(1030, 672, 44, 12, s.edge(PAIL_WOOD, 0.12), { line: 4 })
  plump(s, oval(1030, 666, 44, 12), s.shade(PAIL_WOOD, 0.1), 2, { line: 3 })

  cobweb(s, 0, 0, 170, 0, Math.PI / 2)
  cobweb(s, 1280, 0, 150, Math.PI / 2, Math.PI)
  vignette(s, '20,14,48', 0.5, 0.45)
}

const cell = (s: ScenePainter): Vista => (x, y, w, h) => {
  const middle = x + w / 2
  s.rect(middle - 30, y + 74, 60, 46, '#7f9fe6', { line: 5, edge: DARK, radius: 6 })
  strokes(s, [-10, 10].map(dx => [middle + dx, y + 74, middle + dx, y + 120]), DARK, 4)
  s.shape([[middle - 30, y + 122], [middle + 30, y + 122], [middle + 96, y + h], [middle - 64, y + h]], '#9fb6ff', { alpha: 0.2 })
  s.ellipse(middle, y + h + 4, 0.4 * w, 30, STRAW, { line: 3 })
  for (const i of times(14, i => i - 6.5)) s.line([[middle + 12 * i, y + h - 6], [middle + 14 * i + 9 * Math.sin(5 * i), y + h - 32 + 0.4 * i * i]], '#eed488', 2.5)

  for (let bar = x + 22; bar < x + w - 6; bar += 34) pole(s, [[bar, y], [bar, y + h]], BARS, 5, { edge: DARK })
  for (const share of [0.42, 0.84]) {
    block(s, x, y + share * h, w, 12, BARS, { line: 2.5, edge: DARK })
    for (let bar = x + 22; bar < x + w - 6; bar += 34) s.circle(bar, y + share * h + 6, 2.2, PEG)
  }
}

function keys(s: ScenePainter) {
  stud(s, 864, 296, 7, PEG)
  s.circle(864, 314, 15, null, { line: 4.5, edge: GOLD })
  for (const [x, turn] of [[856, 0.16], [872, -0.2]])
    s.placed(x, 330, { turn }, () => {
      s.circle(0, 3, 6, null, { line: 4, edge: '#ffd873' })
      s.line([[0, 10], [0, 45]], GOLD, 4.5)
      s.rect(0, 32, 10, 5, GOLD)
      s.rect(0, 40, 8, 5, GOLD)
    })
}

function shackles(s: ScenePainter) {
  for (const [x, y] of [[414, 360], [452, 346]]) {
    s.line([[432, 258], [x, y]], DARK, 8, { alpha: 0.6 })
    chain(s, 432, 258, x, y, { color: BARS })
    for (const [edge, line] of [[DARK, 6], [BARS, 3]] as const) s.circle(x, y + 14, 13, null, { line, edge })
  }
  stud(s, 432, 254, 8, PEG)
}

function strawBed(s: ScenePainter) {
  const heap: Point[] = [[30, 708], [80, 640], [170, 620], [262, 650], [300, 710]]
  footShadow(s, 165, 714, 140)
  s.blob(heap, STRAW, { line: 4 })
  // Loose stalks lie every way and stick out past the heap's edge, or it would pass for sand.
  for (const [row, reach] of [1, 0.78, 0.55, 0.3].entries())
    for (let i = 0, count = Math.round(26 * reach); i <= count; i++) {
      const angle = (Math.PI * i) / count
      const [x, y] = [165 - 126 * reach * Math.cos(angle), 712 - 84 * reach * Math.sin(angle)]
      const lie = angle + 0.8 * Math.sin(7 * i + row)
      s.line([[x + 8 * Math.cos(lie), y + 5 * Math.sin(lie)], [x - 22 * Math.cos(lie), y - 15 * Math.sin(lie)]], ['#f0d888', '#c6a44a', '#e6c872'][(i + row) % 3], 3)
    }
  for (const [x, y, lean] of [[90, 670, -10], [150, 650, 6], [210, 668, 12], [130, 690, -4], [240, 692, 8]]) s.line([[x, y], [x + 1.8 * lean, y - 32]], '#a8842f', 3.5)
}

function bucket(s: ScenePainter) {
  footShadow(s, 359, 704, 30)
  s.arc(359, 640, 30, 30, Math.PI, 2 * Math.PI, IRON, 4)
  solid(s, polygon([[326, 640], [392, 640], [384, 704], [334, 704]]), PAIL_WOOD, () => {
    s.shape([[376, 640], [392, 640], [384, 704], [372, 704]], s.edge(PAIL_WOOD, 0.1))
    strokes(s, [[342, 640, 346, 704], [359, 640, 359, 704], [376, 640, 372, 704]], s.edge(PAIL_WOOD), 2)
    for (const y of [654, 690]) s.arc(359, y - 2, 36, 5, 0, Math.PI, IRON, 5)
  })
  s.ellipse(359, 640, 33, 6, '#6f86c4', { line: 3, edge: s.edge(PAIL_WOOD) })
}

/** It crouches on (x, y), facing right for `dir` 1 and left for -1. */
function mouse(s: ScenePainter, x: number, y: number, dir = 1) {
  footShadow(s, x, y + 1, 18)
  s.placed(x, y, { dir }, () => {
    path(s, ctx => {
      ctx.moveTo(-14, -4)
      ctx.quadraticCurveTo(-34, -2, -40, -16)
    }, null, { line: 3, edge: '#d9b0c4' })
    s.blob([[-16, -4], [-11, -17], [2, -19], [14, -14], [21, -7], [12, -1], [-6, 0]], '#c4bcd0', { line: 2.5, edge: '#564f78' })
    s.circle(6, -20, 6, '#c9bfd0', { line: 2, edge: '#564f78' })
    s.circle(6.5, -20, 3.2, '#e89ab0')
    s.circle(14, -11, 1.8, '#2a2444')
    s.circle(21, -7, 2.2, '#e89ab0')
    for (const foot of [-6, 9]) s.ellipse(foot, 0, 4, 1.8, '#e89ab0')
  })
}
