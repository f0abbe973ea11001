// The top of a giant's kitchen table, where a teacup is as tall as a house.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import { block, blossom, boards, box, oval, path, plump, pole, polygon, smoke, solid, wall, windowOn } from '../../scenery/buildings'
import { shadow } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { CREAM, GOLD, ripples } from './props'
import { footShadow } from '../../scenery/light'

const CHINA = '#f4f8ff'
const CHINA_RIM = '#b9c6dc'
const CHINA_SHADE = '#dde6f5'
const BLUE = '#5b8fd8'
const SILVER = '#dfe5ee'
const SILVER_RIM = '#aab3c5'
const GRAIN = '#c98d4a'
const TABLE_SHADE = '#5a2f10'

export function giantsTable(s: ScenePainter) {
  wall(s, 0, 400, '#f6e3c4', { kind: 'stripes', size: 130, second: '#f0d6b0' })
  windowOn(s, 420, -70, 440, 330, { frame: CREAM, thick: 26 })
  s.tint(CREAM, 0.3, 0, 400)

  boards(s, 398, '#d9a05b', { gap: 430, squeeze: 0.72, ends: false, line: 5 })
  ripples(s, [[180, 470, 190], [520, 560, 260], [900, 500, 220], [300, 680, 300], [840, 670, 260]], 0.07, GRAIN)
  block(s, -20, 388, 1340, 16, GRAIN, { line: 4 })

  shaker(s, 790, '#ffffff')
  shaker(s, 900, '#f2d6a0')
  spoon(s)
  sugarCube(s, 470, 500)
  sugarCube(s, 530, 512)
  teacup(s, 196, 640)

  shadow(s, 1052, 646, 232, 42, 0.2, TABLE_SHADE)
  plump(s, oval(1040, 632, 230, 44), CHINA, 6, { edge: CHINA_RIM })
  s.ellipse(1040, 630, 180, 30, null, { line: 4, edge: BLUE })
  cheese(s)
  for (const [x, y] of [[800, 640], [850, 664], [770, 690], [1230, 676]])
    s.blob([[x - 7, y + 3], [x - 3, y - 6], [x + 5, y - 4], [x + 7, y + 4]], '#f0c95a', { line: 2 })
}

/** A tall pot of salt or pepper. */
function shaker(s: ScenePainter, x: number, color: string) {
  footShadow(s, x, 465, 58, 12, TABLE_SHADE)
  solid(s, box(x - 44, 250, 88, 216, [20, 20, 12, 12]), color, () => {
    s.rect(x - 44, 300, 88, 14, BLUE)
    s.rect(x + 20, 250, 24, 216, '#4a5a8a', { alpha: 0.12 })
    s.line([[x - 28, 330], [x - 28, 440]], '#ffffff', 8, { alpha: 0.7 })
    blossom(s, x, 380, 17, '#7fa8e6')
  }, { edge: SILVER_RIM })
  plump(s, ctx => {
    ctx.arc(x, 252, 44, Math.PI, TAU)
    ctx.closePath()
  }, SILVER, 6, { edge: SILVER_RIM })
  block(s, x - 46, 250, 92, 14, SILVER, { edge: SILVER_RIM, radius: 5 })
  for (const [dx, y] of [[-16, 234], [0, 224], [16, 234], [0, 241]]) s.circle(x + dx, y, 3.5, '#8a93a8')
}

function spoon(s: ScenePainter) {
  s.line([[428, 481], [610, 450]], TABLE_SHADE, 20, { alpha: 0.16 })
  s.ellipse(658, 443, 62, 24, TABLE_SHADE, { rot: -0.12, alpha: 0.16 })
  pole(s, [[420, 470], [600, 440]], SILVER, 20, { edge: SILVER_RIM })
  s.line([[424, 465], [570, 441]], '#ffffff', 4)
  s.ellipse(650, 432, 62, 26, SILVER, { rot: -0.12, line: 4, edge: SILVER_RIM })
  s.ellipse(650, 431, 52, 19, '#c5cedd', { rot: -0.12 })
  s.ellipse(656, 434, 40, 13, '#f4f6fa', { rot: -0.12 })
}

/** (x, y) is the bottom left corner of its front. */
function sugarCube(s: ScenePainter, x: number, y: number) {
  const rim = { line: 3, edge: SILVER_RIM }
  footShadow(s, x + 26, y - 1, 34, 7, TABLE_SHADE)
  s.placed(x, y, {}, () => {
    s.shape([[40, 0], [52, -9], [52, -43], [40, -34]], CHINA_SHADE, rim)
    s.shape([[0, -34], [12, -43], [52, -43], [40, -34]], '#ffffff', rim)
    s.rect(0, -34, 40, 34, '#ffffff', rim)
    for (const [dx, up] of [[9, 24], [22, 19], [31, 26], [13, 9], [30, 9]]) s.circle(dx, -up, 1.4, CHINA_RIM)
  })
}

/** Full of hot tea; (x, y) is the middle of its saucer's foot. */
function teacup(s: ScenePainter, x: number, y: number, k = 1) {
  const cup = (ctx: Ctx) => {
    ctx.moveTo(-140, -222)
    ctx.lineTo(140, -222)
    ctx.bezierCurveTo(140, -84, 92, -18, 50, -18)
    ctx.quadraticCurveTo(0, -6, -50, -18)
    ctx.bezierCurveTo(-92, -18, -140, -84, -140, -222)
  }
  s.placed(x, y, { size: k }, () => {
    const rim = { line: 4 / k, edge: CHINA_RIM }
    smoke(s, [[-30, -280, 22], [10, -326, 28], [-20, -380, 34]], '#ffffff', 0.8)
    shadow(s, 14, 8, 198, 28, 0.2, TABLE_SHADE)
    plump(s, oval(0, -6, 196, 30), CHINA, 5, rim)
    s.ellipse(0, -8, 172, 21, null, { line: 3, edge: BLUE })
    s.ellipse(12, -10, 92, 13, CHINA_SHADE)

    s.ellipse(150, -134, 46, 58, null, { line: 30, edge: CHINA_RIM })
    s.ellipse(150, -134, 46, 58, null, { line: 22, edge: CHINA })
    plump(s, cup, CHINA, 16, rim, () => {
      // Band and flowers go round the cup as its rim does.
      s.arc(0, -190, 150, 26, 0, Math.PI, BLUE, 24)
      for (let i = -3; i <= 3; i++) blossom(s, 41 * i, -112 - 2.2 * i * i, 13, '#7fa8e6', GOLD)
    })
    s.ellipse(0, -222, 140, 26, CHINA, rim)
    solid(s, oval(0, -220, 120, 18), '#c98d5a', () => s.ellipse(-24, -217, 62, 6, '#dba878'), { line: 2 })
  })
}

function cheese(s: ScenePainter) {
  const rind = { line: 4, edge: '#d9a41f' }
  const hole = (x: number, y: number, rx: number, ry = rx) =>
    solid(s, oval(x, y, rx, ry), '#d9a41f', () => s.ellipse(x + 0.2 * rx, y + 0.26 * ry, rx, ry, '#f0b92a'), { line: 0 })
  s.shape([[904, 640], [1196, 622], [1222, 630], [1000, 652]], CHINA_SHADE)
  solid(s, polygon([[900, 640], [900, 574], [1196, 526], [1196, 628]]), GOLD, () => {
    for (const [x, y, r] of [[1084, 588, 25], [1150, 560, 15], [992, 600, 19], [1160, 604, 12]]) hole(x, y, r)
  }, rind)
  const top = (ctx: Ctx) => {
    ctx.moveTo(900, 574)
    ctx.lineTo(1110, 486)
    ctx.quadraticCurveTo(1176, 492, 1196, 526)
    ctx.closePath()
  }
  path(s, top, '#ffe08a', rind)
}
