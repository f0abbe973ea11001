// Things to draw on, seen straight on: a blackboard, pages from an exercise book, a wall, planks and a lawn.
import { H, W } from '../../../../core/config'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { block, blossom, pool, SIDES, strokes, stud, times } from '../../../scenery/buildings'
import { across, down } from '../rules'
import { rosette, strewn } from '../props'

export function blackboard(s: ScenePainter) {
  s.fill('#b98552')
  strokes(s, [across(12), across(700)], '#a8743f', 3, 0.6)

  s.rect(30, 30, 1220, 624, '#3f7a5c', { radius: 10 })
  s.line([[38, 650], [38, 38], [1246, 38]], '#1f4a3a', 10, { alpha: 0.3 }) // the frame's shadow
  s.rect(30, 30, 1220, 624, null, { radius: 10, line: 8, edge: '#8a5f36' })
  for (const [x, y, rx, ry] of [[360, 250, 280, 100], [880, 400, 320, 120], [600, 520, 240, 70]]) wipedChalk(s, x, y, rx, ry)
  s.speckle(90, '#ffffff', { x0: 60, x1: 1220, y0: 610, y1: 646, size: [0.7, 1.6], alpha: 0.25 })

  s.rect(0, 686, W, 9, '#5a3a1c', { alpha: 0.25 })
  block(s, -6, 660, 1292, 26, '#c9975f', { line: 4 })
  for (const [i, chalk] of ['#ffffff', '#ffb8d9', '#ffe98a', '#9fd8ff'].entries())
    block(s, 120 + 60 * i, 648, 44, 13, chalk, { line: 2, edge: '#c9c2b6', radius: 4 })

  block(s, 1014, 648, 112, 13, '#8a93a8', { radius: 4 })
  block(s, 1010, 634, 120, 16, '#8a5f36', { radius: 4 })
}

/** The dust that the eraser left, with the streaks of its sweep. */
function wipedChalk(s: ScenePainter, x: number, y: number, rx: number, ry: number) {
  pool(s, x, y, rx, ry, '255,255,255', 0.08)
  for (const [i, width] of [26, 9, 18, 5].entries()) {
    const [from, to] = [4.05 + 0.11 * (i % 3), 5.3 - 0.13 * (i % 2)]
    s.arc(x, y + 1.1 * ry + 20 * i, rx, 1.5 * ry, from, to, '#ffffff', width, { alpha: 0.025, rot: -0.1 })
  }
}

export function squaredPaper(s: ScenePainter) {
  const rule = (gap: number, color: string, width: number) => {
    for (let x = gap; x < W; x += gap) strokes(s, [down(x)], color, width)
    for (let y = gap; y < H; y += gap) strokes(s, [across(y)], color, width)
  }
  s.fill('#fcfeff')
  rule(40, '#cfe6f5', 2)
  rule(200, '#a9d3ee', 3)
}

export function linedPaper(s: ScenePainter) {
  s.fill('#fffdf6')
  strokes(s, times(12, i => across(96 + 52 * i)), '#a9d3f0', 2.5)
  strokes(s, [down(150)], '#ff9f9f', 3.5)
  for (const y of [130, 360, 590]) {
    s.circle(70, y, 20, '#d8d0e6', { line: 3, edge: '#cfc6de' })
    s.circle(72, y + 2, 16, '#e9e3f2')
  }
}

export function brickWall(s: ScenePainter) {
  const bricks: Point[] = []
  for (let row = 0; row < 10; row++)
    for (let x = row % 2 ? -80 : 0; x < W; x += 160) bricks.push([x + 4, 72 * row + 4])
  const clays = bricks.map(() => s.pick(['#e59a7c', '#e08f70', '#eaa488', '#e59a7c']))

  s.fill('#f4dccb')
  for (const [i, [x, y]] of bricks.entries()) {
    const clay = clays[i]
    s.rect(x, y, 152, 64, s.edge(clay, 0.09), { radius: 6 })
    s.rect(x, y, 149, 59, clay, { radius: 6 })
    s.line([[x + 9, y + 6], [x + s.range(50, 135), y + 6]], s.shade(clay, 0.2), 3)
    s.speckle(7, s.edge(clay, 0.18), { x0: x + 10, x1: x + 140, y0: y + 14, y1: y + 54, size: [0.8, 2.4], alpha: 0.4 })
  }
}

const PLANK = 120
const JOINT = '#a8743a'

export function planks(s: ScenePainter) {
  const tones = ['#d9a66a', '#d39e60', '#deae74', '#cf9958']
  for (let row = 0; row < H / PLANK; row++) {
    const y = PLANK * row
    plank(s, y, tones[row % tones.length])
    if (row) strokes(s, [across(y)], JOINT, 5)
  }
}

function plank(s: ScenePainter, y: number, wood: string) {
  s.rect(0, y, W, PLANK + 1, wood)
  s.rect(0, y, W, 7, s.shade(wood, 0.18))
  s.rect(0, y + PLANK - 9, W, 10, s.edge(wood, 0.05))

  for (const below of [30, 60, 90]) {
    const grain = times(17, (i): Point => [80 * i - 20, y + below + s.range(-7, 7)])
    grain.push([W + 60, y + below])
    s.line(grain, '#c08a4a', 2.5, { smooth: true, alpha: 0.45 })
    const fibres = grain.map(([gx, gy]): Point => [gx, (gy + y + below) / 2 + 13])
    s.line(fibres, '#c08a4a', 1.5, { smooth: true, alpha: 0.35, dash: [150 + below, 70, 40, 200 - below] })
  }

  if (s.r() < 0.7) {
    const [kx, ky] = [s.range(80, 1200), y + PLANK * s.range(0.3, 0.7)]
    // Rings that trail off to one side: even ones would make an eye.
    s.ellipse(kx + 14, ky, 44, 15, s.edge(wood, 0.03))
    s.arc(kx + 24, ky, 54, 16, 1.3, 5.3, '#c08a4a', 2, { alpha: 0.6 })
    s.arc(kx + 8, ky, 30, 12, -2.2, 1.7, '#c08a4a', 2, { alpha: 0.6 })
    s.ellipse(kx, ky, 16, 9, '#b98148')
    s.ellipse(kx - 3, ky + 1, 8, 4.5, '#a06a34')
  }

  const join = s.range(200, 1080)
  s.line([[join, y + 3], [join, y + PLANK - 3]], JOINT, 4)
  for (const side of SIDES) for (const below of [30, 90]) stud(s, join + 16 * side, y + below, 4.5, '#8a6a4a')
}

export function lawn(s: ScenePainter) {
  s.stripes(['#7fd162', '#76ca5a'], 150, 0.5)
  const flowers = strewn(s, 24, 30)
  const tufts = strewn(s, 120, 20, flowers)
  for (const place of tufts) tuft(s, place, '#5fb84a')
  for (const place of strewn(s, 90, 14, [...flowers, ...tufts])) tuft(s, place, '#97de78', 0.8)

  for (const [i, [x, y]] of flowers.entries()) {
    s.circle(x + 2, y + 3, 10, '#4a9e3c', { alpha: 0.4 })
    if (i % 3) rosette(s, x, y, s.range(12, 17), '#ffffff', '#ffd23f', 7)
    else blossom(s, x, y, 9, '#ffe14d', '#ffb020', 8)
  }
}

/** Taller towards the front, with its middle on the place. */
function tuft(s: ScenePainter, [x, y]: Point, color: string, size = 1) {
  const foot = y + 8
  s.grass(1, color, { x0: x, x1: x + 1, y0: foot, y1: foot + 1, size: size * (0.8 + (0.4 * y) / H) })
}
