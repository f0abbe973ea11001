// A wall of white tiles, each with a small picture painted on it in blue.
import { H, W } from '../../../../core/config'
import { TAU } from '../../../../core/numbers'
import { rgba, type ScenePainter } from '../../../painter'
import { leaf, path, pool, star, vignette } from '../../../scenery/buildings'
import { toward } from '../props'
import { BARE, ripple } from './props'

const [BLUE, PALE] = ['#2f5d9e', '#b4c4df']
const blue = (line: number) => ({ line, edge: BLUE })

const TILE = 120
/** So that a joint runs down the middle of the picture. */
const LEFT = -80

/** Each is drawn round (0, 0). */
const PICTURES = [tulip, sailingBoat, windmill, bird, eightPointedStar]

export function dutchTiles(s: ScenePainter) {
  s.fill('#cbd3dc')
  for (let row = 0, y = 0; y < H; row++, y += TILE)
    for (let column = 0, x = LEFT; x < W; column++, x += TILE)
      s.placed(x + TILE / 2, y + TILE / 2, {}, () => {
        s.rect(-58, -58, 116, 116, '#f7f8fb', { radius: 4 })
        pool(s, -18, -24, 60, 48, '255,255,255', 0.7)
        s.circle(0, 0, 38, null, { ...blue(2.5), alpha: 0.75 })
        s.circle(0, 0, 33, null, { ...blue(1.5), alpha: 0.5 })
        PICTURES[(2 * row + 3 * column) % PICTURES.length](s)
      })

  for (let y = 0; y <= H; y += TILE) for (let x = LEFT + TILE; x < W; x += TILE) tileCorner(s, x, y)
  vignette(s, '40,60,100', 0.15, 0.6)
}

function tileCorner(s: ScenePainter, x: number, y: number) {
  for (let i = 0; i < 4; i++) {
    const angle = ((i + 0.5) / 4) * TAU
    leaf(s, x, y, 22, angle, rgba(BLUE, 0.55), BARE)
    s.circle(...toward(x, y, angle, 26), 2.5, BLUE)
  }
  s.circle(x, y, 5, BLUE)
}

function tulip(s: ScenePainter) {
  s.line([[0, 24], [0, -2]], BLUE, 3)
  for (const angle of [-2.3, -0.8]) leaf(s, 0, 22, 22, angle, PALE, { vein: false })
  path(s, ctx => {
    for (const [x, y] of [[-11, -20], [-5, -13], [0, -23], [5, -13], [11, -20]]) ctx.lineTo(x, y)
    ctx.bezierCurveTo(15, 7, -15, 7, -11, -20)
  }, BLUE)
}

function sailingBoat(s: ScenePainter) {
  s.shape([[-22, 8], [22, 8], [14, 18], [-14, 18]], BLUE)
  s.line([[0, 8], [0, -24]], BLUE, 2.5)
  s.shape([[3, -22], [3, 4], [20, 4]], PALE, blue(2))
  s.shape([[-3, -18], [-3, 4], [-16, 4]], PALE, blue(2))
  for (const x of [-11, 11]) ripple(s, x, 24, 4.2, BLUE, 0.9)
}

function windmill(s: ScenePainter) {
  s.clip(ctx => ctx.arc(0, 0, 32, 0, TAU), () => s.ellipse(0, 28, 28, 10, PALE))
  s.shape([[-10, 22], [-6, -6], [6, -6], [10, 22]], PALE, blue(2))
  s.shape([[-8, -6], [0, -14], [8, -6]], BLUE)
  for (let i = 0; i < 4; i++)
    s.placed(0, -8, { turn: 0.6 + (i / 4) * TAU }, () => {
      s.line([[0, 0], [23, 0]], BLUE, 2.5)
      s.rect(8, 0, 15, 6, PALE, blue(1.5))
    })
  s.rect(-3, 12, 6, 10, BLUE, { radius: [3, 3, 0, 0] })
}

function bird(s: ScenePainter) {
  s.line([[-24, 18], [22, 12]], BLUE, 2.5)
  leaf(s, 12, 14, 12, -0.6, PALE, { line: 1.5, vein: false })
  s.ellipse(-2, 0, 15, 11, PALE, blue(2.5))
  leaf(s, 5, -2, 18, 3, BLUE, BARE) // its wing
  s.circle(12, -9, 7, BLUE)
  s.circle(13.5, -10.5, 1.6, '#ffffff')
  s.shape([[18, -11], [26, -8], [18, -6]], BLUE)
  s.shape([[-14, -2], [-28, -10], [-26, 4]], BLUE)
  s.line([[-4, 10], [-2, 16]], BLUE, 2)
}

function eightPointedStar(s: ScenePainter) {
  star(s, 0, 0, 24, PALE, { points: 8, ...blue(2.5) })
  s.circle(0, 0, 6, BLUE)
}
