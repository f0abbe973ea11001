// A Roman warship with oars, a ram and one striped sail.
import type { Ctx } from '../../../../core/canvas'
import type { LineWidth, ScenePainter } from '../../../painter'
import { path, pole, solid, strokes, stud, times } from '../../../scenery/buildings'
import { BRONZE, GOLD, ROMAN_RED } from './props'

const HULL = '#a8693c'
const SPAR = '#8a5a35'
const ROPE = '#a88a5a'
const OAR = '#e0c08f'

/** 390 long at size 1; (x, y) is the middle of its waterline, and its ram points right for `dir` 1. */
export function galley(s: ScenePainter, x: number, y: number, size = 1, dir: 1 | -1 = 1) {
  const dark = s.edge(HULL)
  s.placed(x, y, { size, dir }, L => {
    pole(s, [[0, -40], [0, -236]], SPAR, L(7))
    strokes(s, [[0, -232, 158, -58], [0, -232, -166, -70]], ROPE, L(2.5))
    s.shape([[0, -238], [-38, -231], [0, -223]], ROMAN_RED, { line: 2 })
    sail(s, L)

    pole(s, [[-140, -34], [-174, -76], [-170, -108], [-152, -118]], HULL, L(13), { smooth: true })
    stud(s, -150, -120, 10, GOLD, L(3))
    pole(s, [[140, -34], [168, -62], [160, -96]], HULL, L(12), { smooth: true })
    stud(s, 159, -98, 8, GOLD, L(3))
    for (const shield of times(9, i => 27 * i - 112)) {
      s.circle(shield, -49, 12, ROMAN_RED, { line: L(2.5), edge: GOLD })
      s.circle(shield, -51, 3.5, GOLD)
    }

    solid(s, hull, HULL, () => {
      s.rect(-170, -10, 380, 16, s.edge(HULL, 0.1))
      strokes(s, [[-160, -23, 142, -23], [-150, -10, 170, -10]], dark, 1.5)
      strokes(s, [[-160, -41, 164, -41]], s.shade(HULL, 0.28), 5)
      strokes(s, [[-160, -33, 170, -33]], ROMAN_RED, L(6))
      s.shape([[184, -30], [214, -10], [190, 6], [172, 6]], s.shade(BRONZE, 0.25), { line: 2 })
    }, { line: L(4) })
    s.ellipse(156, -19, 11, 7, '#ffffff', { line: L(2), edge: dark })
    s.circle(158.5, -19, 4, '#3a2a2a')

    const locks = times(10, i => 23 * i - 108)
    for (const lock of locks) s.circle(lock, -15, 4.4, s.edge(HULL, 0.4))
    strokes(s, locks.map(lock => [lock, -15, lock - 16, 24]), OAR, L(3.5))
    strokes(s, locks.map(lock => [lock - 11.5, 13, lock - 16, 24]), OAR, 7)
  })
}

function hull(ctx: Ctx) {
  ctx.moveTo(-156, -44)
  ctx.lineTo(156, -44)
  ctx.quadraticCurveTo(172, -26, 206, -6)
  ctx.lineTo(200, 2)
  ctx.lineTo(-118, 3)
  ctx.quadraticCurveTo(-152, -6, -156, -44)
}

function sail(s: ScenePainter, L: LineWidth) {
  const outline = (ctx: Ctx) => {
    ctx.moveTo(-84, -212)
    ctx.lineTo(84, -212)
    ctx.quadraticCurveTo(98, -150, 80, -86)
    ctx.quadraticCurveTo(0, -70, -80, -86)
    ctx.quadraticCurveTo(-98, -150, -84, -212)
  }
  strokes(s, [[-80, -86, -104, -44], [80, -86, 62, -44]], ROPE, 2.5)
  solid(s, outline, '#fff3d6', () => {
    path(s, ctx => {
      for (const dx of [-56, 0, 56]) {
        ctx.moveTo(dx, -214)
        ctx.quadraticCurveTo(1.14 * dx + 6, -150, 0.95 * dx, -72)
      }
    }, null, { line: 24, edge: ROMAN_RED })
    s.blob([[96, -224], [68, -200], [64, -130], [26, -100], [-88, -94], [-56, -56], [120, -64]], '#6a4a4a', { alpha: 0.12 })
  }, { line: L(3), edge: '#c9b48a' })
  pole(s, [[-92, -214], [92, -214]], SPAR, L(6))
}
