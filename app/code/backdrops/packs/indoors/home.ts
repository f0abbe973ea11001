// A family's living room by day, and the child's bedroom at bedtime.
import { W } from '../../../core/config'
import type { ScenePainter } from '../../painter'
import { armchair, block, boards, bookcase, bunting, curtainPair, hangingLamp, oval, picture, plump, polygon, pool, potPlant, rug, shelf, SIDES, skirting, solid, star, starryNight, strokes, stud, wall, windowOn, china } from '../../scenery/buildings'
import { fade } from '../../scenery/nature'
import { ball, beside, CREAM, drawer, rounded } from './props'
import { INK, ledgeShade, footShadow, wallShadow } from '../../scenery/light'

export function cosyRoom(s: ScenePainter) {
  wall(s, 0, 480, '#ffd9a8', { kind: 'stripes', second: '#ffcf96', size: 64 })
  fade(s, '#c9683a', 0, 130, 0.14, 0)
  boards(s, 480, '#c98d52')
  skirting(s, 480, '#fff3dc', 22)
  pool(s, 470, 540, 260, 54, '255,240,190', 0.35)

  windowOn(s, 310, 120, 280, 220)
  curtainPair(s, 310, 120, 280, 220, '#f08878')
  picture(s, 700, 190, 110, 130, { kind: 'flower', frame: '#c9973f' })
  picture(s, 835, 215, 124, 100, { kind: 'hills', frame: '#8a5a35' })
  hangingLamp(s, 800, 44)

  wallShadow(s, 1012, 150, 222, 322)
  footShadow(s, 1120, 481, 110)
  bookcase(s, 1010, 480, 220, 330)
  footShadow(s, 950, 482, 16, 6)
  potPlant(s, 950, 482, 1.25)
  armchair(s, 130, 540, 1.1)
  rug(s, 640, 615, 330, 70, ['#e0584a', '#ffd23f'], 'petals')
}

export function bedroom(s: ScenePainter) {
  wall(s, 0, 480, '#aebcf0', { kind: 'dots', second: '#c6d0f7', size: 92 })
  fade(s, '#4b4fa8', 0, 260, 0.26, 0)
  boards(s, 480, '#d9a873')
  skirting(s, 480, '#ffffff', 20)

  windowOn(s, 560, 110, 250, 220, { view: nightOutside(s) })
  curtainPair(s, 560, 110, 250, 220, '#ffd166', { tieColor: '#ff8fb8' })
  bunting(s, 16, 96, 470, 120, { sag: 44, size: 24, colors: ['#ff8fb8', '#ffe08a', '#8fe0c0', '#ffffff'] })
  for (const [x, y] of [[16, 96], [470, 120]]) stud(s, x, y, 5, CREAM, 2)
  picture(s, 150, 196, 150, 112, { kind: 'sea', frame: '#ffffff' })
  shelf(s, 930, 236, 300, { things: 'nursery', wood: '#ffffff' })
  toyBox(s, 1030, 520, 190, 110, '#f58a62')
  rug(s, 690, 626, 290, 62, ['#f29ac0', '#ffe08a', '#f29ac0'], 'dots')

  footShadow(s, 478, 492, 42, 7)
  block(s, 436, 416, 84, 76, '#c98d52', { line: 4, radius: 5 })
  drawer(s, 446, 428, 64, 24, '#d9a066')
  s.rect(446, 460, 64, 22, '#8f5f36', { radius: 3 })
  block(s, 452, 472, 46, 10, '#7fa8f2', { line: 2, radius: 2 })
  tableLamp(s, 478, 416)
  bed(s, 420, 552, { dir: -1 })
}

/** The stars keep clear of the curtains, the bars, the moon and the hill. */
function nightOutside(s: ScenePainter) {
  const curtained = beside(685, [[0, 150, 40], [150, 190, 54], [190, 220, 74], [220, 250, 98], [250, 340, 100]])
  const sky = starryNight(s, {
    sky: ['#27286b', '#4b4fa8'], stars: 23, low: 0.85, moon: [0.625, 0.345], radius: 24.2, crescent: false, craters: true,
    clear: [...curtained, [0, 0, W, 120], [680, 0, 690, 340], [560, 215, 810, 225], [688, 158, 744, 214], [560, 280, 700, 340], [560, 290, 740, 340], [560, 304, 770, 340]],
  })
  return (x: number, y: number, w: number, h: number) => {
    sky(x, y, w, h)
    s.ellipse(x + 0.3 * w, y + 1.6 * h, 0.95 * w, 0.8 * h, '#1f2057', { line: 3 })
  }
}

/** A bed from the side, its head end on (x, y); it stretches 390 to the right, or to the left for `dir` -1. */
function bed(s: ScenePainter, x: number, y: number, { dir = 1, frame = '#c98d52', cover = '#7fa8f2', spots = '#ffffff' } = {}) {
  s.placed(x, y, { dir }, () => {
    s.ellipse(190, -2, 216, 15, INK, { alpha: 0.18 })
    for (const leg of [8, 362]) block(s, leg, -30, 16, 30, frame, { radius: 3 })
    block(s, 20, -44, 344, 22, frame)
    plump(s, rounded(20, -94, 344, 54, 10), CREAM, 8, { line: 4 })

    s.about(82, -106, { turn: 0.14 }, () => {
      china(s, rounded(30, -130, 102, 44, 20), 7, { line: 3, edge: '#c9d1de' })
      s.line([[44, -114], [54, -108], [46, -100]], '#c9d1de', 2.5, { smooth: true })
    })

    plump(s, ctx => {
      ctx.moveTo(116, -40)
      ctx.lineTo(116, -94)
      ctx.quadraticCurveTo(116, -118, 140, -118)
      ctx.bezierCurveTo(220, -126, 290, -112, 366, -114)
      ctx.lineTo(366, -40)
      for (let hem = 366; hem > 116; hem -= 50) ctx.quadraticCurveTo(hem - 25, -24, hem - 50, -40)
    }, cover, 9, { line: 4 }, () => {
      for (const [sx, sy] of [[162, -60], [186, -96], [222, -64], [254, -98], [288, -62], [320, -96], [344, -60]]) s.circle(sx, sy, 7, spots)
    })
    china(s, rounded(112, -121, 34, 86, [22, 8, 8, 8]), 5, { line: 3, edge: '#b3c3e6' })

    for (const [left, top, w] of [[-6, -196, 32], [360, -124, 28]]) {
      plump(s, rounded(left, top, w, -20 - top, [w / 2, w / 2, 4, 4]), frame, 6, { line: 4 })
      strokes(s, [[left + 2, top + 26, left + w - 2, top + 26], [left + 2, top + 34, left + w - 2, top + 34]], s.edge(frame, 0.16), 2.5)
      stud(s, left + w / 2, top - 6, 0.4 * w, frame, 3)
    }
  })
}

/** A lamp that is switched on, its base on (x, y). */
function tableLamp(s: ScenePainter, x: number, y: number, k = 1, color = '#ffd166') {
  pool(s, x, y - 70 * k, 140 * k, 120 * k, '255,236,170', 0.6)
  s.placed(x, y, { size: k }, L => {
    s.rect(-5, -50, 10, 48, '#8a7a9a', { radius: 3 })
    s.ellipse(0, -3, 20, 6, '#8a7a9a', { line: L(2) })
    stud(s, 0, -20, 12, '#9f8fb0', L(2))
    solid(s, polygon([[-18, -92], [18, -92], [34, -46], [-34, -46]]), color, () => {
      pool(s, -4, -62, 30, 30, '255,250,220', 0.9)
      strokes(s, [[-9, -92, -17, -46], [0, -92, 0, -46], [9, -92, 17, -46]], s.edge(color, 0.1), L(1.5))
      s.rect(-36, -53, 72, 8, s.edge(color, 0.08))
    }, { line: L(3) })
  })
}

/** A chest with a ball and a teddy looking over its rim; (x, y) is its bottom left corner. */
function toyBox(s: ScenePainter, x: number, y: number, w: number, h: number, color = '#ff8a5b') {
  const [rim, fur] = [y - h, '#c9975a']
  footShadow(s, x + w / 2, y, w / 2)
  ball(s, x + 0.26 * w, rim - 12, 27, '#ffd23f', { line: 3 }, () => s.ellipse(x + 0.26 * w, rim - 14, 32, 9, '#ff6b6b', { rot: -0.3 }))

  const teddy = x + 0.68 * w
  for (const side of SIDES) {
    s.circle(teddy + 20 * side, rim - 46, 11, fur, { line: 3 })
    s.circle(teddy + 21 * side, rim - 47, 5, '#f0d9b0')
  }
  plump(s, oval(teddy, rim - 26, 27), fur, 4, { line: 3 })
  s.ellipse(teddy, rim - 18, 11, 9, '#f0d9b0')
  s.ellipse(teddy, rim - 22, 4.5, 3, '#5a3a2a')
  s.arc(teddy, rim - 19, 5, 5, 0.4, Math.PI - 0.4, '#5a3a2a', 1.8)
  for (const side of SIDES) s.circle(teddy + 10 * side, rim - 32, 3, '#5a3a2a')

  block(s, x, rim, w, h, color, { line: 4, radius: 6 })
  strokes(s, [0.42, 0.7].map(u => [x + 3, rim + u * h, x + w - 3, rim + u * h]), s.edge(color, 0.1), 2.5)
  ledgeShade(s, x, rim + 14, w, 7)
  block(s, x - 5, rim - 2, w + 10, 16, s.shade(color, 0.15), { radius: 5 })
  star(s, x + w / 2, rim + 0.58 * h, 0.28 * h, '#ffe08a', { line: 2.5 })
  for (const side of SIDES) plump(s, oval(teddy + 28 * side, rim + 1, 10, 9), fur, 2, { line: 3 })
}
