// A paved garden by moonlight, under the lit balcony of a rosy house.
import type { ScenePainter } from '../../painter'
import { cypress, potTree, tileRoof, umbrellaPine } from '../../scenery/ancient'
import { block, box, fireflies, floorShadow, lantern, oval, path, plump, pool, SIDES, solid, strokes, vignette, vine, plankDoor, courses } from '../../scenery/buildings'
import { GOLD } from '../../scenery/kingdom'
import { turned } from '../../scenery/kingdom/turned'
import { blendDown, heightAt, land, ridge, shadow } from '../../scenery/nature'
import { arch, ball, every, lowSky } from './props'
import { underShade } from '../../scenery/light'

const STONE = '#d4cbe6'
const WALL = '#b88c9f'
const SHUTTER = '#5f8a86'
const SLAT = '#4c726f'
const ROSES = { stem: '#4a6a52', leaves: ['#4f8a62', '#3f7a58'], flowers: ['#f29ab8', '#fff3f6'], every: 2 }

export function moonlitBalcony(s: ScenePainter) {
  lowSky(s, 420, '#141c58', '#2c3684', '#5753a3')
  s.stars(80, { y1: 380, color: '#fff8e0', big: 0.14 })
  s.moon(930, 150, 74, '#fff3c4')
  const hills = land(s, ridge([[380, 404], [560, 376], [800, 392], [1040, 362], [1300, 384]]), '#2e3876', { line: 3, edge: '#3a4588' })
  for (const [x, h] of [[632, 48], [656, 66], [990, 58], [1016, 54], [1168, 76]])
    cypress(s, x, heightAt(hills, x) + 4, h, '#232c60', { trunk: '#232c60', line: 0 })
  for (const [x, h] of [[520, 270], [590, 200], [1120, 300], [1212, 236]]) cypress(s, x, 410, h, '#2f5a68', { trunk: '#5f5068' })
  umbrellaPine(s, 712, 412, 0.8, { leaf: '#3a6070', trunk: '#5f5068' })

  solid(s, box(410, 404, 900, 78), '#7d78ae', () => {
    courses(s, 410, 1310, [410, 434, 458, 482], '#7d78ae', { long: 120, first: 470, mortar: '#6f6aa0' })
    underShade(s, 410, 410, 900, 18, 0.3)
  })
  block(s, 404, 396, 900, 14, '#9893c6', { radius: 4 })
  vine(s, 440, 400, 620, 398, { ...ROSES, waves: 5, sway: 6, size: 0.8 })
  vine(s, 960, 400, 1200, 398, { ...ROSES, waves: 7, sway: 6, size: 0.8 })

  pavedGarden(s)
  fountain(s)
  house(s)
  balcony(s)
  groundFloor(s)
  vine(s, 412, 484, 394, 236, { ...ROSES, waves: 9, sway: 14, size: 1.05 })
  vine(s, 18, 484, 44, 240, { ...ROSES, waves: 8, sway: 12 })

  shadow(s, 1180, 704, 64, 12, 0.2)
  potTree(s, 1180, 704, 1.3, { leaf: '#3f7a62', pot: '#a8707a', trunk: '#6a5060' })
  for (const [x, y] of [[1141, 519], [1201, 485], [1219, 529], [1170, 554], [1172, 502]]) {
    s.circle(x + 5, y + 7, 2.5, '#f2d66a')
    plump(s, oval(x, y, 9, 7, 0.9), '#f2d66a', 2, { line: 2 })
  }
  fireflies(s, [[520, 330], [700, 300], [980, 420], [1080, 330], [600, 440], [1250, 420]], { rgb: '255,240,150', alpha: 0.8, dot: 3 })
  vignette(s, '10,8,40', 0.35, 0.5)
}

function pavedGarden(s: ScenePainter) {
  s.rect(0, 482, 1280, 238, '#8d88bc')
  s.line([[0, 482], [1280, 482]], '#76719f', 5)
  floorShadow(s, 484, 530, 'rgba(20,16,60,0.2)')
  for (const [y, next, step] of [[520, 574, 120], [574, 646, 160], [646, 730, 210]])
    strokes(s, [[0, y, 1280, y], ...every(step, 40, 1280).map(x => [x, y, x + 0.08 * (x - 640), next] as const)], '#7f7ab0', 3)
  pool(s, 760, 610, 460, 110, '230,235,255', 0.2)
  pool(s, 230, 520, 200, 44, '255,214,140', 0.25)
}

function fountain(s: ScenePainter) {
  shadow(s, 826, 500, 130, 18, 0.2)
  plump(s, ctx => {
    ctx.ellipse(820, 490, 120, 20, 0, 0, Math.PI)
    ctx.lineTo(700, 470)
    ctx.lineTo(940, 470)
    ctx.closePath()
  }, '#a59fd0', 5)
  s.ellipse(820, 470, 122, 20, STONE, { line: 3, edge: '#847ea8' })
  s.ellipse(820, 470, 100, 13, '#8fb6e6', { line: 2 })
  turned(s, 820, 474, 1, [[18, 0], [9, 10], [13, 26], [8, 42], [26, 50], [44, 64]], STONE)
  s.ellipse(820, 410, 44, 8, '#8fb6e6', { line: 3, edge: STONE })
  s.line([[820, 410], [820, 388]], '#cfe6ff', 5)
  for (const side of SIDES) {
    path(s, ctx => {
      ctx.moveTo(820, 392)
      ctx.bezierCurveTo(820 + 24 * side, 352, 820 + 66 * side, 380, 820 + 70 * side, 470)
    }, null, { line: 4, edge: '#cfe6ff' })
    s.ellipse(820 + 70 * side, 470, 14, 4, null, { line: 2, edge: '#eef6ff' })
    for (const [dx, y] of [[60, 388], [76, 420], [82, 456]]) s.circle(820 + dx * side, y, 2.5, '#cfe6ff')
  }
  s.circle(820, 390, 6, '#cfe6ff')
}

function house(s: ScenePainter) {
  s.rect(-10, -10, 444, 494, WALL, { line: 4 })
  for (const [i, y] of every(60, 20, 440).entries()) {
    const wide = i % 2 ? 23 : 33
    block(s, 434 - wide, y, wide, Math.min(52, 484 - y), s.shade(WALL, 0.12), { edge: s.edge(WALL, 0.14) })
  }
  underShade(s, 0, 22, 434, 36, 0.3)
  tileRoof(s, -30, -14, 480, 36, '#9a5a6a', { gap: 30 })
  pool(s, 220, 210, 230, 170, '255,214,140', 0.45)

  for (const x of [123, 317]) {
    block(s, x - 15, 92, 30, 210, SHUTTER, { radius: 3 })
    strokes(s, every(22, 110, 286).map(y => [x - 9, y, x + 9, y + 6]), SLAT, 3)
  }
  plump(s, arch(220, 300, 150, 214), STONE, 3)
  solid(s, arch(220, 300, 124, 198), '#ffd98a', () => {
    s.rect(158, 102, 124, 198, blendDown(s, 102, 300, ['#ffd98a', '#fff2c4']))
    for (const dir of SIDES)
      s.about(220, 0, { dir }, () => {
        solid(s, ctx => {
          ctx.moveTo(222, 100)
          ctx.quadraticCurveTo(228, 176, 268, 208)
          ctx.quadraticCurveTo(250, 250, 248, 300)
          ctx.lineTo(284, 300)
          ctx.lineTo(284, 100)
        }, '#d95a6a', () => strokes(s, [[240, 110, 272, 204], [260, 116, 278, 204], [274, 214, 264, 300]], '#bd4658', 3), { line: 3 })
        s.line([[266, 208], [284, 210]], GOLD, 5)
      })
  }, { line: 3, edge: '#d9a85a' })
}

function balcony(s: ScenePainter) {
  underShade(s, 46, 320, 348, 40, 0.3)
  for (const x of [86, 220, 354])
    plump(s, ctx => {
      ctx.moveTo(x - 16, 318)
      ctx.quadraticCurveTo(x - 16, 344, x, 352)
      ctx.quadraticCurveTo(x + 16, 344, x + 16, 318)
    }, s.edge(STONE, 0.1), 4, { line: 3 })
  for (const x of every(26, 77, 363)) baluster(s, x, 296, 60, STONE)
  block(s, 46, 294, 348, 26, STONE, { line: 4, radius: 4 })
  block(s, 40, 224, 360, 16, STONE, { line: 4, radius: 6 })
}

/** A stone post shaped like a vase; (x, y) is the middle of its foot. */
const baluster = (s: ScenePainter, x: number, y: number, h: number, color: string) =>
  turned(s, x, y, h / 60, [[8, 0], [8, 5], [5, 8], [10, 16], [10, 22], [4, 43], [6, 52], [6, 60]], color, 2.5)

function groundFloor(s: ScenePainter) {
  plump(s, arch(153, 484, 112, 158), STONE, 3)
  plankDoor(s, 153, 484, 88, 145, '#7a5a64')
  ball(s, 181, 418, 5, GOLD)

  block(s, 282, 376, 92, 74, SHUTTER, { radius: [8, 8, 0, 0] })
  strokes(s, every(11, 386, 441).map(y => [288, y, 368, y]), SLAT, 3)
  s.line([[328, 378], [328, 448]], SLAT, 4)
  underShade(s, 276, 458, 104, 10, 0.2)
  block(s, 272, 448, 112, 10, STONE, { radius: 3 })
  block(s, 272, 368, 112, 12, STONE, { radius: 3 })

  lantern(s, 236, 372, 0.9, { metal: '#4a4058' })
  s.line([[214, 384], [214, 370], [240, 370]], '#4a4058', 5)
}
