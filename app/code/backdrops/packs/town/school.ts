// The brick school with its bell and clock, seen across a playground with chalk on it.
import { H, W } from '../../../core/config'
import type { ScenePainter } from '../../painter'
import { block, blossom, heart, pane, plump, SIDES, solid, star, strokes, stud } from '../../scenery/buildings'
import { land, ridge, fairClouds } from '../../scenery/nature'
import { brickFront, tiledRoof, wallClock } from './buildings'
import { grit, yard } from './grounds'
import { DARK_LEAF, FAR_HILL, PALE_DAY, railings, houseShadow, YELLOW } from './props'
import { shaded } from '../../scenery/light'

const SLATE = '#6f7fa8'
const TARMAC = '#c9ced8'
const BRICKS = { color: '#e8876a', second: '#dc7a5c', edge: '#b85a40', size: 54 }

export function school(s: ScenePainter) {
  s.sky(PALE_DAY)
  fairClouds(s, [[190, 100, 0.9], [1080, 120, 1]])
  land(s, ridge([[-20, 400], [240, 384], [1040, 380], [1300, 404]]), FAR_HILL, { line: 0 })
  s.tree(96, 452, 0.9)
  s.tree(1196, 452, 0.95, 'round', { leaf: DARK_LEAF })

  yard(s, 450, TARMAC, '#aab0bd', 0.12)
  grit(s, 456, H, TARMAC)
  houseShadow(s, 230, 1050, 450)

  classrooms(s)
  middleBlock(s)
  entrance(s)
  for (const [x0, x1] of [[0, 230], [1050, W]]) railings(s, x0, x1, 452, { height: 62, gap: 38, color: '#4a5a78' })

  s.ellipse(640, 612, 250, 66, null, { line: 6, edge: '#ffffff', alpha: 0.55 })
  hopscotch(s)
}

function classrooms(s: ScenePainter) {
  brickFront(s, 230, 1050, 222, 450, BRICKS)
  tiledRoof(s, [[212, 226], [262, 160], [1018, 160], [1068, 226]], SLATE)
  for (const x of [262, 354, 446, 770, 862, 954]) for (const y of [250, 356]) pane(s, x, y, 58, 72)

  // Paper shapes that the children have stuck to the glass.
  star(s, 277, 411, 11, YELLOW, { line: 1.5 })
  heart(s, 397, 304, 18, '#ff6b8a')
  blossom(s, 489, 410, 10, '#ff8fd0')
  heart(s, 785, 410, 18, '#ff6b6b')
  blossom(s, 877, 304, 10, '#b98cff')
  star(s, 997, 411, 11, '#59d86b', { line: 1.5 })
}

function middleBlock(s: ScenePainter) {
  bellTower(s)
  shaded(s, 740, 176, 14, 274, 0.14)
  brickFront(s, 540, 740, 172, 450, { ...BRICKS, color: '#f09a7e', second: '#e58a6c' })
  tiledRoof(s, [[522, 176], [640, 94], [758, 176]], SLATE)
  wallClock(s, 640, 232, 34, [4, 0], SLATE, '#4a5578')
}

function bellTower(s: ScenePainter) {
  block(s, 617, 42, 46, 72, '#ffffff', { edge: '#b9bfcf' })
  s.rect(624, 48, 32, 40, '#55628c', { radius: [16, 16, 2, 2] })
  stud(s, 640, 80, 3.5, '#d9a441')
  plump(s, ctx => {
    ctx.moveTo(627, 78)
    ctx.bezierCurveTo(634, 70, 629, 55, 640, 55)
    ctx.bezierCurveTo(651, 55, 646, 70, 653, 78)
    ctx.closePath()
  }, YELLOW, 3, { line: 2 })
  tiledRoof(s, [[608, 44], [640, 16], [672, 44]], SLATE, 10)
}

function entrance(s: ScenePainter) {
  s.rect(586, 316, 108, 134, '#ffffff', { line: 4, edge: '#c9c2b6', radius: [54, 54, 0, 0] })
  solid(s, ctx => ctx.roundRect(596, 328, 88, 122, [44, 44, 0, 0]), '#3f7fc8', () => {
    for (const side of SIDES) {
      const left = 640 + 21 * side - 13
      s.rect(left, 346, 26, 40, '#bfeaff', { line: 3, edge: '#2f5f9a', radius: side < 0 ? [22, 2, 2, 2] : [2, 22, 2, 2] })
      s.rect(left, 408, 26, 32, '#5391d6', { line: 2.5, edge: '#2f5f9a', radius: 2 })
    }
    strokes(s, [[640, 330, 640, 450]], '#2f5f9a', 4)
  })
  for (const x of [630, 650]) stud(s, x, 396, 4.5, YELLOW)
  block(s, 566, 450, 148, 14, '#e6e0d4')
  block(s, 550, 464, 180, 14, '#ded7ca')
}

/** The squares of the hopscotch from its far end: their top left corners as seen from above, and their chalk. */
const SQUARES = [
  [-28, 0, '#ff8fb8'], [-28, 56, '#ffe066'], [-56, 112, '#7fd0ff'], [0, 112, '#8fe08a'],
  [-28, 168, '#ffb070'], [-56, 224, '#c9a6ff'], [0, 224, '#ff8fb8'],
] as const

function hopscotch(s: ScenePainter) {
  s.ctx.save()
  s.ctx.transform(1, 0, -0.55, 0.5, 240, 560)
  for (const [u, v, chalk] of SQUARES) {
    s.rect(u, v, 56, 56, chalk, { alpha: 0.45 })
    s.rect(u, v, 56, 56, null, { line: 5, edge: '#ffffff', alpha: 0.7 })
  }
  s.ctx.restore()
}
