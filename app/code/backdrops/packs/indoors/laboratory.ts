// A science lab, its bench crowded with experiments.
import type { Ctx } from '../../../core/canvas'
import { W } from '../../../core/config'
import type { ScenePainter } from '../../painter'
import { block, flame, flask, pole, pool, shelf, solid, strokes, stud, tiledFloor, wall, windowOn, pipe } from '../../scenery/buildings'
import { ball, cupboard, GLASS_EDGE, SLATE } from './props'
import { ledgeShade, gleam, wallShadow } from '../../scenery/light'

const GLASS = '#f4fbff'
const RIM = '#8aa5bb'
/** The height of the bench top. */
const BENCH = 366

export function laboratory(s: ScenePainter) {
  wall(s, 0, 250, '#dff2f4')
  wall(s, 250, 480, '#f2fbfb', { kind: 'tiles', second: '#cde8ea', size: 58 })
  block(s, -6, 242, W + 12, 12, '#a9d9dc')
  tiledFloor(s, 480, '#f4f7fb', '#d6e1f0')
  block(s, -6, 470, W + 12, 11, '#a9d9dc')

  atomChart(s)
  windowOn(s, 540, 66, 200, 160)
  shelf(s, 830, 190, 330, { things: 'bottles', wood: '#ffffff', colors: ['#ff8fb8', '#ffd23f', '#8fd16a', '#b39ddb', '#7fb8ff', '#ffa13d'] })

  ledgeShade(s, 96, 486, 1100, 8)
  cupboard(s, 90, 386, 1100, 100, '#7fc9c9', { doors: 8, knobAt: 0.25 })
  ledgeShade(s, 90, 388, 1100, 7)
  block(s, 78, BENCH, 1124, 22, '#f6f8fb', { line: 4, edge: '#b9c6d6', radius: 4 })

  roundFlask(s, 170, 1.5, '#ff6fb5')
  roundFlask(s, 250, 1.1, '#59d86b')
  testTubes(s)
  conicalFlask(s, 590, BENCH, 1.5, '#4db8ff')
  for (const [x, y, r] of [[586, 240, 8], [600, 216, 11], [582, 184, 14]]) ball(s, x, y, r, '#ffffff', { line: 2.5, edge: GLASS_EDGE, alpha: 0.9 })
  burner(s)
  microscope(s)
  conicalFlask(s, 1070, BENCH, 1.05, '#ffd23f')
  roundFlask(s, 1140, 0.9, '#b98cff')
}

function atomChart(s: ScenePainter) {
  wallShadow(s, 108, 54, 200, 168)
  s.rect(110, 56, 196, 164, '#ffffff', { line: 7, edge: '#7a8fb5', radius: 6 })
  const turns = [0, 1.05, -1.05]
  for (const rot of turns) s.ellipse(208, 138, 72, 24, null, { rot, line: 4, edge: '#4db8ff' })
  for (const [i, turn] of turns.entries()) s.placed(208, 138, { turn }, () => stud(s, i === 1 ? -68 : 68, -8, 6.5, '#ffd23f', 1.5))
  stud(s, 208, 138, 13, '#ff6b6b')
}

/** On a cork ring, or it would roll away. */
function roundFlask(s: ScenePainter, x: number, k: number, color: string) {
  flask(s, x, BENCH - 2, k, color)
  block(s, x - 12 * k, BENCH - 7, 24 * k, 7, '#c9975a', { line: 2, radius: 3 })
}

function testTubes(s: ScenePainter) {
  for (const [i, color] of ['#ffa13d', '#4db8ff', '#b98cff', '#59d86b'].entries()) {
    const [x, level] = [356 + 30 * i, [306, 316, 298, 310][i]]
    s.rect(x - 8, 284, 16, 70, GLASS, { line: 2.5, edge: RIM, radius: [2, 2, 8, 8] })
    s.rect(x - 5.5, level, 11, 352 - level, color, { radius: [0, 0, 6, 6] })
    gleam(s, [[x - 3, 292], [x - 3, 344]], 2.5)
    s.rect(x - 10, 281, 20, 5, RIM, { radius: 2 })
  }
  for (const x of [332, 461]) block(s, x, 326, 9, 38, '#b98552', { line: 2.5 })
  for (const y of [326, 354]) block(s, 332, y, 138, 12, '#c9975a', { radius: 3 })
}

function cone(ctx: Ctx) {
  ctx.moveTo(-9, -72)
  ctx.lineTo(9, -72)
  ctx.lineTo(9, -46)
  ctx.lineTo(32, -4)
  ctx.quadraticCurveTo(34, 0, 28, 0)
  ctx.lineTo(-28, 0)
  ctx.quadraticCurveTo(-34, 0, -32, -4)
  ctx.lineTo(-9, -46)
  ctx.closePath()
}

/** Its foot is on (x, y). */
function conicalFlask(s: ScenePainter, x: number, y: number, k: number, color: string) {
  s.placed(x, y, { size: k }, () => {
    solid(s, cone, GLASS, () => {
      s.rect(-40, -30, 80, 32, color)
      s.shape([[11, -30], [30, -30], [40, 2], [22, 2]], s.edge(color, 0.09))
      s.ellipse(0, -30, 18, 2.6, s.shade(color, 0.35))
      for (const [bx, by, r] of [[-4, -10, 2.6], [6, -18, 2], [9, -7, 1.5]]) s.circle(bx, by, r, s.shade(color, 0.55))
      strokes(s, [-40, -50, -60].map(mark => [1, mark, 7, mark]), RIM, 1.3)
      gleam(s, [[-11, -33], [-23, -9]], 3, 0.7)
    }, { line: 3 / k, edge: RIM })
    s.rect(-12, -76, 24, 6, RIM, { radius: 2 })
  })
}

/** A flask on a tripod, over a blue flame. */
function burner(s: ScenePainter) {
  strokes(s, [[734, 364, 746, 298], [806, 364, 794, 298]], SLATE, 5)
  pool(s, 770, 324, 40, 40, '120,200,255', 0.45)
  block(s, 760, 344, 20, 20, '#8a93a8', { line: 2.5, radius: 3 })
  block(s, 752, 358, 36, 7, SLATE, { line: 2, radius: 3 })
  flame(s, 770, 344, 36, ['#4db8ff', '#cfeeff'])
  s.rect(740, 294, 60, 7, SLATE, { radius: 3 })
  flask(s, 770, 294, 1.3, '#ffa13d')
}

function microscope(s: ScenePainter) {
  pipe(s, [[962, 356], [976, 322], [966, 294], [942, 286]], SLATE, 10, true)
  block(s, 906, 354, 78, 12, SLATE, { radius: 4 })
  pole(s, [[921, 320], [928, 306]], '#e9b949', 6)
  pole(s, [[944, 274], [952, 257]], SLATE, 8)
  s.placed(936, 290, { turn: 0.44 }, () => {
    block(s, -9, -22, 18, 42, '#aab3c5', { radius: 3 })
    s.rect(-9, -42, 18, 6, SLATE, { line: 2, radius: 2 })
    gleam(s, [[-4, -14], [-4, 12]], 3)
  })
  s.rect(904, 332, 68, 7, '#8a93a8', { line: 2, radius: 3 })
  s.rect(910, 328, 22, 3.5, '#ff6fb5', { radius: 1 })
  s.ellipse(926, 348, 9, 3.5, '#cfeeff', { line: 2, edge: RIM, rot: -0.4 })
  stud(s, 973, 316, 8, '#aab3c5', 2)
}
