// The royal stables: three stalls, with the saddles and bridles hung between them.
import type { Point } from '../../../../core/points'
import type { ScenePainter } from '../../../painter'
import {
  block, box, floorShadow, plump, pole, polygon, pool, SIDES, type Stroke, sack, solid, strokes, stud, timber, times, wall,
} from '../../../scenery/buildings'
import { BEAM, BLUE, DARK_WOOD, emblem, GOLD, IRON, RED, WOOD } from '../../../scenery/kingdom'
import { lightShafts } from '../../../scenery/nature'
import { baleStack, ceilingBeam, horseshoe, PALE_WOOD } from '../props'
import { underShade, footShadow } from '../../../scenery/light'

const HAY = '#f2cf63'
const LEATHER = '#6a3f28'

export function royalStables(s: ScenePainter) {
  wall(s, 0, 470, '#c9975a', { kind: 'planks', size: 60, second: '#b8864c' })
  strawFloor(s)

  ceilingBeam(s, 30)
  solid(s, box(590, 30, 100, 64), '#bfeaff', () => s.cloud(620, 80, 0.3), { line: 6, edge: BEAM })
  s.line([[640, 30], [640, 94]], BEAM, 5)
  underShade(s, 0, 116, 1280, 24)
  timber(s, -10, 100, 1300, 16, BEAM)

  for (const x of [140, 640, 1140]) stall(s, x)
  for (const x of [390, 890]) block(s, x - 90, 220, 180, 12, BEAM, { radius: 4 })
  saddle(s, 362, RED)
  saddle(s, 918, BLUE)
  bridle(s, 456)
  bridle(s, 824)
  lightShafts(s, [[600, 70]], { y0: 90, slant: 0.3, color: '#fff6cf', alpha: 0.26 })

  baleStack(s, [10, 700, 170, 82], [40, 620, 120, 72])
  pitchfork(s)
  bucket(s)
  footShadow(s, 1210, 712, 50)
  sack(s, 1210, 712, 100, 110, '#d9c08f')
}

function strawFloor(s: ScenePainter) {
  s.rect(0, 470, 1280, 250, '#e6c97a')
  pool(s, 760, 610, 380, 90, '255,246,207', 0.45)
  s.speckle(140, '#c9a24a', { y0: 470, size: [2, 5], alpha: 0.4 })
  const straws = times(40, (): Stroke => {
    const [x, y, a] = [s.range(0, 1280), s.range(480, 720), s.range(-0.6, 0.6)]
    return [x, y, x + 30 * Math.cos(a), y + 16 * Math.sin(a)]
  })
  strokes(s, straws, '#c9a24a', 3)
  strokes(s, straws.map(([x0, y0, x1, y1]) => [x0 + 6, y1 + 3, x1 + 8, y0 - 4]), '#f9e6a6', 3)
  floorShadow(s, 470, 510, 'rgba(80,40,20,0.2)')
}

function stall(s: ScenePainter, x: number) {
  block(s, x - 150, 150, 300, 320, '#7a5234', { line: 4 })
  solid(s, box(x - 130, 170, 260, 300), '#5a3a24', () => {
    strokes(s, times(5, i => [x - 87 + 43.5 * i, 170, x - 87 + 43.5 * i, 330]), '#4c301e', 3)
    underShade(s, x - 130, 170, 260, 70, 0.4)
  }, { line: 3 })
  for (const side of SIDES) s.shape([[x + side * 131, 214], [x + side * 131, 196], [x + side * 104, 169], [x + side * 86, 169]], '#7a5234', { line: 3 })

  const heap: Point[] = [[x - 120, 300], [x - 90, 266], [x - 30, 258], [x + 40, 262], [x + 110, 278], [x + 124, 300]]
  const wisps = (count: number, y: number, long: number) =>
    times(count, (i): Stroke => {
      const dx = -100 + (204 * i) / (count - 1)
      const root = y + (dx / 26) ** 2 + ((i * 5) % 3) * 3
      return [x + dx, root, x + dx + dx / 9 + (i % 2 ? 7 : -7), root - long]
    })
  s.clip(box(x - 130, 170, 260, 160), () => {
    strokes(s, wisps(19, 264, 18), '#e0b848', 3)
    s.blob(heap, HAY, { line: 3 })
    strokes(s, wisps(14, 282, 14), '#d1a63c', 2.5)
    strokes(s, wisps(11, 272, 16), '#fde9a0', 2.5)
  })
  timber(s, x - 124, 296, 248, 30, DARK_WOOD)

  solid(s, box(x - 132, 330, 264, 140), WOOD, () => {
    for (const left of [-132, -44, 44]) s.rect(x + left, 330, 44, 140, s.shade(WOOD, 0.07))
    strokes(s, times(5, i => [x - 88 + 44 * i, 334, x - 88 + 44 * i, 466]), s.edge(WOOD, 0.14), 3)
    for (const side of SIDES) pole(s, [[x - side * 132, 334], [x + side * 132, 466]], s.edge(WOOD, 0.15), 8)
    underShade(s, x - 132, 338, 264, 16)
  })
  block(s, x - 140, 322, 280, 16, s.shade(WOOD, 0.06), { radius: 4 })
  for (const y of [362, 436]) block(s, x - 140, y, 34, 9, IRON, { line: 2, radius: [2, 5, 5, 2] })
  horseshoe(s, x, 122, 1.1)
  plump(s, ctx => ctx.arc(x, 400, 26, 0, 2 * Math.PI), GOLD, 3, { line: 3 })
  emblem(s, 'crown', x, 400, 12, '#fff3c4')
}

/** A saddle over its cloth, on a rack. */
function saddle(s: ScenePainter, x: number, cloth: string) {
  const hide = '#8a4a2a'
  block(s, x - 70, 290, 140, 14, BEAM, { radius: 4 })
  solid(s, box(x - 54, 284, 108, 80, [0, 0, 10, 10]), cloth, () => {
    s.rect(x + 40, 284, 14, 80, s.edge(cloth, 0.12))
    s.rect(x - 54, 350, 108, 8, GOLD)
  }, { line: 3 })
  plump(s, ctx => {
    ctx.moveTo(x - 62, 298)
    ctx.lineTo(x - 58, 262)
    ctx.quadraticCurveTo(x - 54, 242, x - 40, 254)
    ctx.quadraticCurveTo(x, 292, x + 38, 254)
    ctx.quadraticCurveTo(x + 50, 236, x + 58, 252)
    ctx.lineTo(x + 62, 298)
    ctx.quadraticCurveTo(x, 312, x - 62, 298)
  }, hide, 4, { line: 3 })
  plump(s, box(x - 28, 284, 62, 52, [6, 6, 26, 22]), '#a8623a', 4, { line: 3, edge: LEATHER })
  s.line([[x - 46, 264], [x, 283], [x + 46, 262]], '#c98352', 4, { smooth: true })
  s.line([[x + 8, 288], [x + 8, 376]], LEATHER, 6)
  s.rect(x + 3, 310, 10, 9, null, { line: 2, edge: GOLD, radius: 2 })
  for (const [edge, line] of [[IRON, 7], ['#b9b3cc', 3.5]] as const) s.shape([[x + 2, 375], [x + 14, 375], [x + 21, 394], [x - 5, 394]], null, { line, edge })
}

/** Head straps, a bit between two rings, and the reins in a loop below. */
function bridle(s: ScenePainter, x: number) {
  s.line([[x - 13, 300], [x - 16, 350], [x - 4, 384], [x + 12, 352], [x + 13, 300]], LEATHER, 4, { smooth: true })
  s.arc(x, 268, 18, 34, 0.75 * Math.PI, 2.25 * Math.PI, LEATHER, 5)
  s.line([[x - 16, 254], [x + 16, 254]], RED, 5)
  s.line([[x - 17, 280], [x + 17, 280]], LEATHER, 4)
  s.line([[x - 10, 297], [x + 10, 297]], '#9a94ac', 4)
  for (const side of SIDES) s.circle(x + side * 13, 297, 5.5, null, { line: 3, edge: GOLD })
  stud(s, x, 236, 5, IRON)
}

function pitchfork(s: ScenePainter) {
  footShadow(s, 236, 710, 20)
  // It leans on the upper bale.
  s.placed(236, 708, { turn: -0.42 }, () => {
    pole(s, [[0, 0], [0, -232]], PALE_WOOD, 7)
    for (const [color, width] of [[IRON, 7], ['#a9a3ba', 3.5]] as const) {
      s.line([[0, -222], [0, -292]], color, width)
      s.line([[-17, -288], [-16, -252], [0, -238], [16, -252], [17, -288]], color, width, { smooth: true })
    }
  })
}

function bucket(s: ScenePainter) {
  const wood = '#96643a'
  footShadow(s, 1100, 704, 36)
  s.arc(1100, 640, 38, 40, Math.PI, 2 * Math.PI, IRON, 4)
  solid(s, polygon([[1060, 640], [1140, 640], [1130, 704], [1070, 704]]), wood, () => {
    s.shape([[1120, 640], [1140, 640], [1130, 704], [1115, 704]], s.edge(wood, 0.12))
    strokes(s, [[1080, 640, 1085, 704], [1100, 640, 1100, 704], [1120, 640, 1115, 704]], s.edge(wood), 2)
    for (const y of [654, 686]) s.arc(1100, y, 42, 7, 0, Math.PI, IRON, 5)
  })
  s.ellipse(1100, 640, 40, 9, '#7fb8d9', { line: 3, edge: '#6a4a32' })
  s.line([[1082, 639], [1100, 638]], '#dff4ff', 2.5)
}
