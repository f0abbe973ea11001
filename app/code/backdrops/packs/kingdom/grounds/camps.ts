// Two camps: an army's tents at dusk, and the outlaws' clearing in the greenwood.
import { TAU } from '../../../../core/numbers'
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import { foliage, type Lump } from '../../../painter/foliage'
import { block, leaf, path, pavilion, plump, pole, polygon, pool, solid, strokes, times } from '../../../scenery/buildings'
import { BLUE, campfire, farCastle, flag, GOLD, GREEN, RED, shield, spear, target } from '../../../scenery/kingdom'
import { blendDown, heightAt, land, lightShafts, mist, overCrest, ribbon, ridge, toadstool, tufts } from '../../../scenery/nature'
import { bow, CREAM, IVORY, rackBar, rackLegs, seatLog, stuckArrow } from '../props'
import { footShadow } from '../../../scenery/light'

export function armyCamp(s: ScenePainter) {
  s.blend(['#4a5aa8', '#c98aa8', '#ffb98a', '#ffe0a8'], 0, 520)
  s.stars(30, { y0: 0, y1: 160 })
  s.moon(1080, 90, 26, '#fff6cf', { crescent: true })
  const hill = land(s, ridge([[-20, 400], [200, 350], [420, 316], [640, 360], [900, 384], [1300, 370]]), '#7f8fb0', { line: 3 })
  farCastle(s, 420, heightAt(hill, 420) + 18, 0.78, { stone: '#c9bfdc', roof: '#6a5aa8', roof2: '#8a6ab8', lit: true, edge: '#9a8fb8' })
  mist(s, 446, 50, '#e6b9b0', 0.35)
  const field = land(s, ridge([[-20, 452], [300, 440], [640, 456], [980, 438], [1300, 450]]), blendDown(s, 440, 720, ['#8fae6a', '#7a9c66']), { line: 4, edge: '#7a9a5c' })
  tufts(s, '#5f8256', [[290, 506, 2], [490, 516, 2], [676, 500, 2], [24, 644, 3], [110, 690, 3], [610, 604, 2], [630, 700, 3], [720, 656, 2], [750, 560, 2], [800, 704, 3], [1030, 652, 3], [1120, 700, 3]])

  const tent = (x: number, y: number, w: number, h: number, stripes: string[], pennant: string) => {
    footShadow(s, x, y + 2, w / 2)
    pavilion(s, x, y, w, h, stripes, { flag: pennant })
  }
  for (const [x, y, w, h, color, pennant] of [
    [734, 456, 110, 120, '#c94a5a', GOLD],
    [868, 452, 120, 130, '#4a7ac9', '#ff8fb8'],
    [1000, 450, 110, 120, GREEN, GOLD],
    [290, 452, 120, 128, '#d9a03a', RED],
  ] as const) tent(x, y, w, h, [color, '#fff0dc'], pennant)
  flag(s, 600, heightAt(field, 600) + 10, RED, { tall: 230, w: 110, h: 66, sign: 'tower' })
  tent(130, 590, 250, 290, [RED, CREAM], GOLD)
  tent(1150, 600, 260, 300, [BLUE, CREAM], GOLD)

  campfire(s, 400, 640, 0.9)
  for (const x of [230, 430]) seatLog(s, x, 660, 140, 30)

  rackLegs(s, [846, 994], 520, 642)
  for (const x of [860, 900, 940, 980]) spear(s, x, 640, 210)
  rackBar(s, 836, 520, 168)
  shield(s, 880, 560, 70, BLUE, { sign: 'fleur' })
  shield(s, 960, 566, 70, IVORY, { second: RED, split: 'chevron' })
  pool(s, 400, 600, 360, 160, '255,190,110', 0.25)
}

const BARK = '#8a6a4a'
const STICK = '#6a4a32'

export function greenwoodCamp(s: ScenePainter) {
  s.sky('#bfe6c0', '#eaf8e0')
  for (let n = 0; n < 16; n++) woodTrunk(s, n, -20 + 90 * n + s.range(0, 30), s.range(24, 40), '#b0d3a0', 0)
  foliage(s.ctx, [times(12, (n): Lump => [116 * n, 462 - 9 * (n % 3), 74, 44])], '#a9d396', { line: 0 })
  for (let n = 0; n < 9; n++) woodTrunk(s, n, 30 + 140 * n + s.range(-20, 20), s.range(36, 54), '#8fb07a', 3)

  const clearing = land(s, ridge([[-20, 470], [300, 460], [640, 474], [980, 458], [1300, 470]]), '#a9cf7a', { line: 4 })
  overCrest(s, clearing, () => s.path('#d9c99a', { x: 700, nearW: 300, farX: 690, farY: 460, farW: 44, sway: 60 }))
  tufts(s, '#7fae5a', [[180, 506, 2], [170, 574, 2], [212, 628, 2], [470, 506, 2], [490, 570, 3], [490, 626, 2], [360, 704, 3], [860, 524, 3], [970, 540, 3], [1056, 516, 2], [850, 592, 3], [1036, 600, 3]])
  lightShafts(s, [[420, 70], [760, 70], [980, 70]], { slant: 0.2, color: '#fffbe0', alpha: 0.65 })

  oak(s, 90, 120, 1)
  oak(s, 1180, 140, -1)
  const lumps = times(16, (n): Lump => [-40 + 90 * n, s.range(20, 70), s.range(70, 100)])
  foliage(s.ctx, [lumps.filter((_, n) => n % 2), lumps.filter((_, n) => n % 2 === 0)], '#4f9a55')

  target(s, 1180, 330, 46, 330)
  stuckArrow(s, 1168, 322)
  stuckArrow(s, 1188, 340)
  bowAndQuiver(s)
  shelter(s)
  cookingFire(s)
  for (const x of [220, 420]) seatLog(s, x, 650, 120, 26)

  s.flowers(6, { x0: 868, x1: 1020, y0: 640, y1: 712, colors: ['#ffffff', '#ffd23f'] })
  toadstool(s, 1060, 700, 0.5)
  pool(s, 640, 560, 520, 140, '255,250,200', 0.2)
}

/** The n-th trunk of a row in the wood, its left side at x. Each bends and forks a little differently. */
function woodTrunk(s: ScenePainter, n: number, x: number, w: number, color: string, line: number) {
  const [middle, side, fork] = [x + w / 2, n % 2 ? 1 : -1, 230 + 34 * (n % 3)]
  const rim = { line, edge: '#7a9a6a' }
  ribbon(s, [[middle, fork + 30, 0.5 * w], [middle + side * 38, fork - 36, 0.36 * w], [middle + side * 58, 60, 0.24 * w]], color, rim)
  ribbon(s, [[middle, 486, 1.5 * w], [middle, 440, w], [middle + side * 4, 280, 0.9 * w], [middle - side * 8, -10, 0.7 * w]], color, rim)
  if (line) s.line([[middle + 0.22 * w, 440], [middle + 0.22 * w + side * 4, 300], [middle + 0.16 * w - side * 3, 150]], '#82a46e', 0.2 * w, { smooth: true })
}

/** A great trunk up the whole side of the picture, with a bough that reaches in towards `dir`. */
function oak(s: ScenePainter, x: number, w: number, dir: 1 | -1) {
  const [left, right] = [x - w / 2, x + w / 2]
  ribbon(s, [[x, 250, 64], [x + dir * 110, 168, 44], [x + dir * 190, 80, 30]], s.edge(BARK, 0.06), { line: 4 })
  solid(s, ctx => {
    ctx.moveTo(left - 50, 726)
    ctx.quadraticCurveTo(left, 690, left, 580)
    ctx.bezierCurveTo(left + 10, 400, left - 2, 200, left + 10, 0)
    ctx.lineTo(right - 10, 0)
    ctx.bezierCurveTo(right - 2, 200, right - 12, 400, right, 580)
    ctx.quadraticCurveTo(right, 690, right + 50, 726)
    ctx.closePath()
  }, BARK, () => {
    s.line([[right - 10, 0], [right - 12, 400], [right - 4, 640], [right + 30, 730]], s.edge(BARK, 0.12), 40, { smooth: true })
    s.line([[left + 20, 0], [left + 16, 400], [left + 8, 640], [left - 24, 730]], s.shade(BARK, 0.12), 12, { smooth: true })
    // Two deep furrows run down the bark, round the knothole between them.
    for (const [d, out] of [[-0.2, -1], [0.15, 1]])
      s.line([[x + d * w, 40], [x + d * w + 6, 170], [x + d * w - 3, 300], [x + d * w + 3, 420], [x + d * w + 10 * out, 510], [x + d * w + 2 * out, 600], [x + d * w + 12 * out, 690]], '#654a32', 4, { smooth: true })
    s.ellipse(x - 4, 500, 10, 17, '#5a4230', { line: 5, edge: '#9c7c5a' })
  })
}

function bowAndQuiver(s: ScenePainter) {
  const hide = '#7a4a2a'
  bow(s, 62, 200, 340, 60, '#d9a866')
  s.circle(66, 198, 4, '#4a3226')
  s.line([[110, 272], [123, 214], [137, 272]], '#4a3226', 3)
  s.circle(123, 214, 4, '#4a3226')
  for (const [x, y] of [[113, 236], [123, 230], [133, 236]]) {
    s.shape([[x - 4, y + 18], [x - 4, y], [x, y + 5], [x + 4, y], [x + 4, y + 18], [x, y + 22]], '#ffffff', { line: 1.5, edge: '#a9a2bd' })
    s.line([[x, y + 7], [x, 262]], STICK, 2)
  }
  block(s, 108, 260, 30, 80, s.shade(hide, 0.1), { radius: [4, 4, 12, 12], edge: s.edge(hide, 0.3) })
  strokes(s, [[110, 274, 136, 274], [110, 324, 136, 324]], GOLD, 4)
}

/** Branches leant against a ridge pole, with a dark way in and leaves on top. */
function shelter(s: ScenePainter) {
  const green = '#5fa85a'
  footShadow(s, 940, 476, 124)
  s.shape([[820, 474], [900, 330], [1070, 330], [1060, 474]], '#5a3e2a', { line: 4 })
  for (let n = 0; n < 10; n++) {
    const x = 840 + 22 * n
    pole(s, [[x, 472 + (n % 2) * 3], [x + 70 - 0.2 * (x - 840), 336]], n % 3 ? '#8a6846' : '#9c7a52', 11, { edge: '#5a3e2a' })
  }
  const door: Point[] = [[882, 483], [958, 368], [1006, 483]]
  solid(s, polygon(door), '#3d2e28', () => s.ellipse(946, 484, 56, 16, '#c9a85a'), { line: 0 })
  pole(s, [door[0], [968, 354]], '#9c7a52', 7)
  pole(s, [door[2], [952, 354]], '#9c7a52', 7)
  pole(s, [[830, 474], [916, 296]], STICK, 9)
  pole(s, [[1056, 474], [1068, 296]], STICK, 9)
  foliage(s.ctx, [[[900, 330, 30], [960, 320, 40, 32], [1030, 326, 40, 28], [1070, 340, 22]]], green, { line: 3, tuft: 18 })
  for (const [x, y, turn] of [[862, 396, 0.52], [866, 392, 0.3], [1036, 388, 0.2], [1034, 390, 0.38], [1030, 446, 0.6]]) leaf(s, x, y, 24, turn * TAU, green)
}

function cookingFire(s: ScenePainter) {
  const iron = '#4a4458'
  pole(s, [[372, 584], [357, 456]], s.edge(STICK, 0.1), 5)
  campfire(s, 360, 600, 0.85)
  pole(s, [[292, 614], [367, 456]], STICK, 6)
  pole(s, [[428, 614], [353, 456]], STICK, 6)
  strokes(s, [[353, 468, 367, 468], [353, 473, 367, 473]], '#e3c592', 3)
  s.line([[360, 474], [360, 492]], iron, 3)
  s.arc(360, 510, 24, 19, Math.PI, TAU, iron, 3)
  const pot = (ctx: CanvasRenderingContext2D) => {
    ctx.moveTo(334, 508)
    ctx.bezierCurveTo(322, 536, 340, 548, 360, 548)
    ctx.bezierCurveTo(380, 548, 398, 536, 386, 508)
    ctx.closePath()
  }
  plump(s, pot, iron, 4, { line: 3 }, () => path(s, ctx => ctx.arc(356, 522, 16, 0.7 * Math.PI, Math.PI), null, { line: 3, edge: '#8a849a' }))
  block(s, 330, 504, 60, 8, iron, { line: 2, radius: 4 })
}
