// The players' wardrobe: a rail of costumes under a shelf of hats.
import type { ScenePainter } from '../../painter'
import { block, box, oval, path, plump, pole, SIDES, solid, strokes } from '../../scenery/buildings'
import { crown, RED, WOOD } from '../../scenery/kingdom'
import { ball, every, GILT, CREAM } from './props'
import { footShadow } from '../../scenery/light'

export const RAFTER = '#7a5236'
export const TIN = '#c9ccd8'

const GARMENTS = { gown, cloak, doublet }

export function wardrobe(s: ScenePainter) {
  footShadow(s, 225, 490, 200)
  for (const x of [50, 400]) pole(s, [[x - 30, 484], [x, 140], [x + 30, 484]], RAFTER, 7)
  block(s, 16, 136, 420, 12, '#9a9aaa', { radius: 6 })
  costume(s, 92, 142, 'gown', '#5b8fd8')
  costume(s, 148, 142, 'cloak', '#7a3a6a')
  costume(s, 262, 142, 'gown', '#e9b949')
  costume(s, 206, 142, 'doublet', '#3f8a5a')
  costume(s, 320, 142, 'cloak', '#2f4a8a')
  costume(s, 372, 142, 'doublet', RED)

  crown(s, 92, 104, 50, { gold: GILT, jewels: [] })
  plump(s, oval(210, 100, 44, 8), '#4a6a3a', 2, { line: 3 })
  plump(s, box(186, 70, 48, 30, [16, 16, 0, 0]), '#4a6a3a', 5, { line: 3 }, () => s.rect(186, 88, 48, 7, GILT))
  plump(s, ctx => {
    ctx.moveTo(226, 86)
    ctx.bezierCurveTo(236, 40, 286, 44, 266, 92)
    ctx.quadraticCurveTo(262, 58, 226, 86)
  }, '#e0584a', 2, { line: 2 })
  plump(s, oval(330, 78, 24, 20), '#a3a6b8', 3, { line: 2.5 })
  plump(s, ctx => {
    ctx.arc(330, 100, 30, Math.PI, 0)
    ctx.closePath()
  }, TIN, 5, { line: 3 }, () => s.arc(330, 100, 22, 22, 3.6, 4.3, '#ffffff', 4))
  s.line([[330, 70], [330, 100]], '#a3a6b8', 4)
  plump(s, ctx => {
    ctx.moveTo(284, 82)
    ctx.quadraticCurveTo(330, 108, 376, 82)
    ctx.bezierCurveTo(364, 112, 296, 112, 284, 82)
  }, TIN, 2, { line: 3 })
  for (const x of [310, 330, 350]) s.circle(x, 98, 2, GILT)
  block(s, 20, 104, 400, 12, RAFTER, { radius: 3 })
}

/** On a hanger whose hook lies over the rail at (x, y). */
function costume(s: ScenePainter, x: number, y: number, kind: keyof typeof GARMENTS, color: string) {
  s.placed(x, y, {}, () => {
    s.arc(0, 1, 8, 8, 0.9 * Math.PI, 2.1 * Math.PI, '#5f5f70', 3)
    s.line([[8, 3], [0, 10], [0, 16]], '#5f5f70', 3)
    GARMENTS[kind](s, color, s.edge(color, 0.16))
    pole(s, [[-26, 27], [0, 16], [26, 27]], WOOD, 2)
  })
}

function gown(s: ScenePainter, color: string, dark: string) {
  for (const side of SIDES) plump(s, oval(25 * side, 40, 12, 15), s.shade(color, 0.15), 3, { line: 3 })
  plump(s, ctx => {
    ctx.moveTo(-22, 26)
    ctx.lineTo(22, 26)
    ctx.lineTo(14, 96)
    ctx.quadraticCurveTo(44, 130, 48, 270)
    ctx.quadraticCurveTo(0, 280, -48, 270)
    ctx.quadraticCurveTo(-44, 130, -14, 96)
    ctx.closePath()
  }, color, 7, { line: 3 }, () => {
    strokes(s, [-24, 0, 24].map(dx => [0.4 * dx, 110, dx, 262]), dark, 3)
    for (const dx of every(12, -48, 48)) s.circle(dx, 272 - Math.abs(dx) / 12, 7, CREAM)
    s.line([[-6, 48], [6, 56], [-6, 64], [5, 72], [-4, 80]], CREAM, 2)
  })
  s.rect(-16, 88, 32, 10, GILT, { line: 2, radius: 3 })
  path(s, ctx => ctx.arc(0, 26, 12, 0, Math.PI), s.shade(color, 0.4), { line: 2, edge: dark })
}

function cloak(s: ScenePainter, color: string, dark: string) {
  plump(s, ctx => {
    ctx.moveTo(-16, 24)
    ctx.lineTo(16, 24)
    ctx.quadraticCurveTo(40, 140, 48, 236)
    ctx.quadraticCurveTo(0, 246, -48, 236)
    ctx.quadraticCurveTo(-40, 140, -16, 24)
  }, color, 7, { line: 3 }, () => {
    strokes(s, [-24, 0, 24].map(dx => [0.3 * dx, 50, dx, 230]), dark, 3)
    s.shape([[0, 50], [12, 244], [-12, 244]], s.shade(color, 0.3), { line: 2.5, edge: GILT })
    s.line([[0, 110], [0, 244]], dark, 3)
  })
  s.shape([[-26, 22], [26, 22], [18, 44], [-18, 44]], GILT, { line: 2.5 })
  ball(s, 0, 46, 5, RED)
}

function doublet(s: ScenePainter, color: string, dark: string) {
  for (const side of SIDES) {
    block(s, 32 * side - 8, 56, 16, 66, color, { radius: 5 })
    s.rect(32 * side - 9, 118, 18, 8, CREAM, { line: 2, radius: 3 })
    plump(s, oval(28 * side, 46, 16, 22), s.shade(color, 0.08), 3, { line: 3 }, () => strokes(s, [28, 36].map(dx => [dx * side, 34, dx * side, 58]), GILT, 2.5))
  }
  solid(s, ctx => {
    for (const [dx, y] of [[-24, 134], [24, 134], [30, 158], [-30, 158]]) ctx.lineTo(dx, y)
    ctx.closePath()
  }, dark, () => strokes(s, [-14, 0, 14].map(dx => [dx, 134, 1.2 * dx, 158]), color, 3), { line: 2.5 })
  plump(s, box(-26, 24, 52, 112, [10, 10, 4, 4]), color, 6, { line: 3 })
  s.line([[-20, 30], [0, 50], [20, 30]], CREAM, 5)
  for (const y of every(18, 40, 130)) s.circle(0, y, 4, GILT)
}
