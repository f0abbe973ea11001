// The wall walk of a castle high above the sea, on a frosty night.
import type { ScenePainter } from '../../painter'
import { brazier } from '../../scenery/ancient'
import { battlements, block, box, floorShadow, plump, pool, sparkle, spike, type Stroke, strokes, times, tower, vignette, wall, plankDoor } from '../../scenery/buildings'
import { aurora, ridge, shadow, shimmer } from '../../scenery/nature'
import { arch, every, lowSky } from './props'

const DARK_STONE = '#717ca8'
const FROST = '#f2f8ff'
const FROST_EDGE = { line: 2, edge: '#c3d6ee' }
const NIGHT = '#0b1238'

export function frostyBattlements(s: ScenePainter) {
  lowSky(s, 380, NIGHT, '#1b2b64', '#3a5490')
  aurora(s, 236, 150, '#5cffa8', { wave: 26, length: 700, alpha: 0.44 })
  s.stars(130, { y1: 260, color: FROST, big: 0.14, moon: [1010, 104, 44] })
  s.moon(1010, 104, 44, '#eef6ff', { crescent: true })

  s.rect(0, 292, 1280, 200, '#22336e')
  s.shape([...ridge([[560, 296], [720, 280], [880, 272], [1040, 284], [1200, 266], [1310, 274]]), [1310, 296]], '#16225a')
  s.line([[0, 294], [1280, 294]], '#34498a', 3)
  shimmer(s, 34, { x0: 900, x1: 1130, y0: 300, y1: 346, color: '#dfe9ff', alpha: 0.6 })

  parapet(s)
  wallWalk(s)
  watchTower(s)
  watchFire(s)
  for (const [x, y, radius] of [[330, 600, 9], [760, 540, 7], [980, 680, 10], [470, 690, 8], [620, 470, 6], [1000, 470, 7]]) sparkle(s, x, y, radius, '#ffffff', 0.8)
  vignette(s, '6,10,36', 0.45, 0.5)
}

function parapet(s: ScenePainter) {
  // Eleven teeth fill the wall from end to end, which narrows the gaps asked for.
  const [tooth, gap] = [74, 52.6]
  battlements(s, -30, 1310, 482, 84, '#8b96c0', { tooth, gap: 58, rise: 46 })
  wall(s, 400, 479, '#8b96c0', { kind: 'stones', size: 86, second: DARK_STONE })
  for (let i = 0; i < 11; i++) {
    const x = -30 + (tooth + gap) * i
    s.rect(x - 3, 348, tooth + 6, 9, FROST, { ...FROST_EDGE, radius: 4 })
    s.line([[x + 20, 372], [x + 54, 372]], DARK_STONE, 3)
    if (i === 10) break
    for (const share of [0.3, 0.62]) spike(s, x + tooth + share * gap, 399, 9, 16 + 7 * (i % 3), '#e4f0ff', 1, { line: 2, edge: '#b9cfee' })
    s.line([[x + tooth + 4, 397], [x + tooth + gap - 4, 397]], FROST, 6)
  }
}

function wallWalk(s: ScenePainter) {
  s.rect(0, 480, 1280, 240, '#7883ad')
  s.line([[0, 480], [1280, 480]], '#5f6a96', 5)
  for (const [back, y, step, first] of [[482, 528, 150, 60], [528, 596, 200, 20], [596, 690, 260, 80]])
    strokes(s, [[0, y, 1280, y], ...every(step, first, 1400).map(x => [x, y, x - 0.1 * (x - 640), back] as const)], '#6c77a2', 3)
  floorShadow(s, 482, 540, 'rgba(8,10,40,0.3)')
  for (const [x, w] of [[352, 80], [520, 90], [860, 140], [1240, 100]]) {
    plump(s, ctx => {
      ctx.moveTo(x - 0.85 * w, 488)
      ctx.bezierCurveTo(x - 0.5 * w, 484, x - 0.4 * w, 468, x - 0.1 * w, 474)
      ctx.bezierCurveTo(x + 0.25 * w, 452, x + 0.4 * w, 482, x + 0.85 * w, 488)
      ctx.quadraticCurveTo(x, 504, x - 0.85 * w, 488)
    }, '#e4eefb', 5, FROST_EDGE)
  }
  s.speckle(80, FROST, { y0: 492, y1: 716, size: [1, 2.6] })
  pool(s, 700, 620, 420, 100, '200,215,255', 0.16)
}

function watchTower(s: ScenePainter) {
  shadow(s, 156, 524, 140, 16, 0.3, NIGHT)
  tower(s, 150, 524, 230, 484, { stone: '#7d88b6', roof: '', windows: 1, lit: true })
  s.placed(0, 0, { alpha: 0.6 }, () => wall(s, 220, 521, '#7d88b6', { kind: 'stones', size: 76, second: '#636e9c', x0: 37, x1: 263 }))
  // The same courses go on up to the battlements, round the window.
  s.rect(37, 62, 226, 158, '#7d88b6', { alpha: 0.6 })
  const courses: Stroke[] = times(4, i => [37, 220 - 45.6 * i, 263, 220 - 45.6 * i])
  const joints: Stroke[] = [[78, 83, 78, 129], [222, 83, 222, 129], [98, 129, 98, 174], [200, 129, 200, 174], [64, 174, 64, 220], [238, 174, 238, 220]]
  strokes(s, [...courses, ...joints], '#636e9c', 3, 0.6)
  s.rect(120, 86, 60, 115, '#ffe68a', { line: 3, edge: s.edge('#7d88b6', 0.3), radius: [30, 30, 2, 2] })
  const round = s.ctx.createLinearGradient(37, 0, 263, 0)
  for (const [at, tone] of [[0, 'rgba(24,28,76,0.3)'], [0.3, 'rgba(210,222,255,0.22)'], [0.6, 'rgba(24,28,76,0.05)'], [1, 'rgba(24,28,76,0.5)']] as const) round.addColorStop(at, tone)
  s.rect(37, 44, 226, 480, round)
  strokes(s, [[150, 88, 150, 200], [122, 128, 178, 128], [122, 164, 178, 164]], '#575f80', 4)
  pool(s, 150, 140, 90, 100, '255,220,140', 0.3)
  block(s, 112, 200, 76, 10, FROST, { ...FROST_EDGE, radius: 4 })
  for (const x of [24, 121, 218]) s.rect(x, 16, 58, 8, FROST, { ...FROST_EDGE, radius: 4 })
  strokes(s, [[83, 34, 120, 34], [180, 34, 217, 34]], FROST, 6)

  plump(s, arch(150, 524, 112, 168), '#5f6a96', 3)
  plankDoor(s, 150, 524, 90, 156, '#5a4a5f')
  strokes(s, [420, 488].map(y => [108, y, 184, y]), '#3f3a4c', 6)
  s.circle(178, 458, 6, null, { line: 3, edge: '#c9b56a' })
}

function watchFire(s: ScenePainter) {
  shadow(s, 1124, 612, 78, 14, 0.3, NIGHT)
  pool(s, 1124, 600, 260, 90, '255,170,90', 0.25)
  brazier(s, 1124, 612, 1.05, { metal: '#8a7258' })
  shadow(s, 1200, 678, 56, 8, 0.3, NIGHT)
  for (const [x, y, w] of [[1196, 676, 90], [1206, 660, 80], [1190, 644, 70]]) {
    plump(s, box(x - w / 2, y - 14, w, 16, 8), '#8a6248', 3, { line: 3 }, () => s.line([[x - 0.3 * w, y - 7], [x + 0.1 * w, y - 8]], '#6f4c38', 2))
    s.circle(x + w / 2 - 8, y - 6, 6, '#c9a27a', { line: 2 })
  }
}
