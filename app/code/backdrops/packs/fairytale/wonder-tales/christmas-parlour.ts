// The parlour on Christmas Eve, ten minutes before the toys wake up.
import { W } from '../../../../core/config'
import { lerp } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import {
  block, boards, box, candle, curtainPair, fireplace, flame, oval, panelling, plump, pool, rug, SIDES, skirting, solid, strokes, stud, times, toy, vine, wall, windowOn,
} from '../../../scenery/buildings'
import { clockFace } from '../../../scenery/fairytale'
import { shadow } from '../../../scenery/nature'
import { GOLD, ROSE_RED } from '../props'

const WOOD = '#7a4a2e'
const FIR = '#2f7a4a'

export function christmasParlour(s: ScenePainter) {
  wall(s, 0, 500, '#f1e0c0', { kind: 'stripes', second: '#ead4ae', size: 40 })
  panelling(s, 372, 500, '#8a4a3a', { width: 160 })
  block(s, -10, -6, W + 20, 30, '#a8713f', { line: 4 })
  boards(s, 496, '#a8703f')
  skirting(s, 496, '#6a3a2e', 18)

  windowOn(s, 420, 86, 180, 250, { view: 'snow', arch: true, bars: [2, 3], frame: '#fff6e6' })
  curtainPair(s, 420, 86, 180, 250, FIR, { tieColor: GOLD, long: 36 })

  fireplace(s, 170, 500, 250, 250, { stone: '#e6dccf' })
  for (const x of [56, 284]) candle(s, x, 236, 0.8)
  vine(s, 36, 256, 304, 256, { waves: 7, sway: 9, stem: FIR, leaves: ['#3f8f55', FIR], flowers: [] })
  for (let i = 0; i < 7; i++) for (const [dx, dy] of [[-5, 0], [4, -3], [1, 5]]) stud(s, 55 + 38 * i + dx, 258 + dy, 5, ROSE_RED, 1.5)
  tallClock(s)

  pool(s, 1020, 360, 330, 330, '255,226,150', 0.5)
  festiveTree(s, 1024, 572, 530)
  present(s, 900, 646, 74, 52, '#5b8fd8')
  present(s, 1016, 652, 96, 64, ROSE_RED)
  present(s, 1148, 668, 66, 72, '#ffd23f', ROSE_RED)
  toy(s, 'drum', 1220, 626, 0.8, ROSE_RED)
  rug(s, 560, 654, 300, 52, ['#a8324a', GOLD, FIR], 'diamonds')
  toy(s, 'ball', 830, 640, 0.6, '#5b8fd8')

  pool(s, 170, 560, 220, 70, '255,170,70', 0.35)
  pool(s, 640, 600, 500, 120, '255,236,190', 0.2)
}

function tallClock(s: ScenePainter) {
  shadow(s, 730, 499, 62, 7)
  plump(s, box(684, 150, 82, 346, [40, 40, 4, 4]), WOOD, 6)
  stud(s, 725, 144, 7, GOLD, 2)
  s.arc(725, 191, 32, 32, 1.15 * Math.PI, 1.85 * Math.PI, GOLD, 2.5)
  block(s, 678, 256, 94, 11, s.shade(WOOD, 0.1), { radius: 3 })
  s.rect(698, 442, 54, 20, null, { line: 2, edge: s.shade(WOOD, 0.25), radius: 4 })
  block(s, 674, 470, 102, 28, s.edge(WOOD, 0.06), { radius: 4 })
  clockFace(s, 725, 214, 32, 11, 50, { rim: GOLD })
  s.rect(704, 280, 42, 150, '#3a2a30', { line: 3, edge: '#5a3a28', radius: 20 })
  s.line([[725, 286], [725, 390]], GOLD, 3)
  stud(s, 725, 400, 14, GOLD, 3)
}

/** Five tiers, h tall from its foot on (x, y). */
function festiveTree(s: ScenePainter, x: number, y: number, h: number) {
  const step = (h - 60) / 5
  const tiers = times(5, i => ({ top: y - h + i * step, bottom: y - h + (i + 1) * step + 46, half: 50 + (i + 1) * 0.072 * h }))
  shadow(s, x + 10, y + 4, 230, 24, 0.2)
  block(s, x - 16, y - 50, 32, 50, WOOD)

  // Each tier hangs over the one below, whose tip reaches well up under it: so no wall shows between them.
  for (const [i, { top, bottom, half }] of [...tiers.entries()].reverse()) {
    const [green, tip] = [i % 2 ? FIR : s.shade(FIR, 0.04), i ? top - 0.9 * step : top]
    const hem = (sixths: number) => lerp(x + half, x - half, sixths / 6)
    plump(s, ctx => {
      ctx.moveTo(x, tip)
      ctx.quadraticCurveTo(x + 0.42 * half, lerp(tip, bottom, 0.66), x + half, bottom)
      for (let j = 1; j <= 6; j++) ctx.quadraticCurveTo(hem(j - 0.5), bottom + 14, hem(j), bottom)
      ctx.quadraticCurveTo(x - 0.42 * half, lerp(tip, bottom, 0.66), x, tip)
    }, green, 9, { edge: '#22603a' }, () => {
      if (i) s.ellipse(x, top + 46, half, 22, '#22603a', { alpha: 0.5 })
      strokes(s, times(2 * (8 + 4 * i), n => {
        const u = (2 * (n + 0.5)) / (2 * (8 + 4 * i)) - 1
        const [nx, ny] = [x + 0.84 * u * half, bottom - 16 - ((n * 17) % 40)]
        return [nx, ny, nx + 9 * u, ny + 11]
      }), s.shade(FIR, 0.18), 2.5)
      if (!i) return
      const swag = [[x - 0.8 * half, top + 52], [x - 0.3 * half, top + 82], [x + 0.3 * half, top + 82], [x + 0.8 * half, top + 52]] as const
      s.line(swag, GOLD, 6, { smooth: true })
      s.line(swag, '#fff3b0', 3, { smooth: true, dash: [1, 9] })
    })
  }

  for (const [i, { bottom, half }] of tiers.entries())
    for (let j = 0; j < 2 + i; j++) {
      const u = (j + 0.5) / (2 + i) - 0.5
      const [bx, by] = [x + 1.6 * u * half, bottom - 6 - 6 * Math.abs(u)]
      if ((i + j) % 3 === 0) treeCandle(s, bx, by)
      else if ((i + j) % 3 === 1) apple(s, bx, by, j % 2 ? GOLD : '#e0453a')
      else sweet(s, bx, by)
    }

  const top = y - h + 4
  for (const side of SIDES) s.shape([[x, top], [x + 18 * side, top + 40], [x + 6 * side, top + 36]], ROSE_RED, { line: 3 })
  for (const side of SIDES) loop(s, x + 22 * side, top - 4, 22, 14, -0.3 * side, ROSE_RED, 3)
  s.circle(x, top, 9, '#c8283f', { line: 3 })
}

function treeCandle(s: ScenePainter, x: number, y: number) {
  pool(s, x, y - 30, 30, 30, '255,233,168', 0.7)
  s.rect(x - 5, y - 26, 10, 22, '#fff6e6', { line: 2, radius: 2 })
  s.ellipse(x, y - 3, 9, 3, GOLD, { line: 1.5 })
  flame(s, x, y - 26, 16)
}

function apple(s: ScenePainter, x: number, y: number, color: string) {
  s.line([[x, y - 10], [x, y]], GOLD, 1.5)
  plump(s, oval(x, y + 10, 11), color, 2.5, { line: 2.5 })
  s.circle(x - 4, y + 6, 3, '#fff3b0')
}

function sweet(s: ScenePainter, x: number, y: number) {
  s.line([[x, y - 10], [x, y + 2]], GOLD, 1.5)
  for (const side of SIDES) s.shape([[x + 9 * side, y + 8.5], [x + 20 * side, y + 2], [x + 20 * side, y + 15]], '#ffc2d9', { line: 1.5 })
  solid(s, box(x - 12, y + 2, 24, 13, 6), '#ff8fb8', () => strokes(s, [[x - 4, y + 3, x - 4, y + 14], [x + 4, y + 3, x + 4, y + 14]], '#ffffff', 3), { line: 2 })
}

/** One loop of a bow. */
function loop(s: ScenePainter, x: number, y: number, rx: number, ry: number, rot: number, color: string, line: number) {
  s.ellipse(x, y, rx, ry, color, { rot, line })
  s.ellipse(x, y + 0.1 * ry, 0.55 * rx, 0.3 * ry, s.edge(color), { rot })
}

function present(s: ScenePainter, x: number, y: number, w: number, h: number, color: string, ribbon = '#ffd23f') {
  const top = y - h
  shadow(s, x + 6, y, 0.62 * w, 7)
  plump(s, box(x - w / 2, top, w, h, 3), color, 5, { line: 3 }, () => {
    for (let row = 0; 14 * row < h; row++)
      for (let dx = 6 + (row % 2) * 9; dx < w; dx += 18) s.circle(x - w / 2 + dx, top + 14 * row, 2.4, s.shade(color, 0.5))
  })
  s.rect(x - 0.08 * w, top, 0.16 * w, h, ribbon)
  block(s, x - w / 2 - 3, top - 6, w + 6, 12, s.shade(color, 0.06), { radius: 3 })
  s.rect(x - 0.08 * w, top - 6, 0.16 * w, 12, ribbon)
  for (const side of SIDES) loop(s, x + 12 * side, top - 13, 12, 8, -0.4 * side, ribbon, 2.5)
  s.circle(x, top - 9, 4.5, ribbon, { line: 2 })
}
