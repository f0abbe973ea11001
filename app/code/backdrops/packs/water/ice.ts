// Cold waters: a sea of icebergs, and a lake frozen hard enough to skate on.
import { TAU } from '../../../core/numbers'
import { lowered, type Point } from '../../../core/points'
import { block, plump, polygon, SIDES, solid, strokes, stud } from '../../scenery/buildings'
import { blendDown, clump, craggyPeak, fade, heightAt, iceberg, type Lump, land, puffs, ridge, shimmer, shine, snowPine, fissure } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { groundLine, waters } from './props'
import { sunlight, snowShadow } from '../../scenery/light'

const ICE_SIDE = '#a9d3ec'
const ICE_EDGE = '#a3c9e6'
const SNOW_EDGE = '#c5d9ee'

function paleSun(s: ScenePainter, x: number, y: number, r: number, reach: number) {
  shine(s, x, y, reach, '#fffbe6', 0.8)
  s.sun(x, y, r, '#fffdf2', { glow: false })
}

export function icebergSea(s: ScenePainter) {
  s.sky('#8fd3f5', '#cfeefa', '#f3fbff')
  paleSun(s, 330, 150, 44, 200)
  puffs(s, [[900, 110, 0.6, 2]], '#dcedf8')

  waters(s, 360, s.H, ['#2f7fb8', '#3f93c9', '#4fa8d9'], '#2a70a8')
  shimmer(s, 46, { y0: 372, y1: 590 })
  iceberg(s, 620, 366, 180, 70, { line: 2 })
  iceberg(s, 780, 364, 100, 40, { line: 2 })
  bigIceberg(s, 250, 440, 440, 270)
  bigIceberg(s, 1010, 420, 330, 190)
  for (const [x, y, w] of [[560, 470, 130], [760, 520, 170], [470, 540, 110], [1180, 500, 120]]) floe(s, x, y, w)

  const rim = land(s, groundLine(600, 586, 604, 588, 600), ICE_SIDE, { line: 0 })
  land(s, lowered(rim, 16), '#f2f8ff', { line: 4, edge: '#c5dff2' })
  sunlight(s, 640, 672, 360, 32, '#dbe9f8')
  for (const crack of [[[200, 640], [270, 660], [250, 700]], [[900, 630], [960, 664], [1040, 660]], [[560, 690], [620, 706]]] as Point[][])
    fissure(s, crack, '#9fc3e2')
  fade(s, '#a9c4e4', 640, 720, 0, 0.18)
  s.speckle(30, '#ffffff', { y0: 620, y1: 714, size: [1.5, 3.5], alpha: 0.9 })
}

/** In the iceberg's width and height above the middle of its waterline. */
const BERG = {
  sunken: [[-0.5, 0], [0.5, 0], [0.3, -0.36], [0.06, -0.5], [-0.26, -0.4]],
  sunkenShade: [[0.06, 0], [0.5, 0], [0.3, -0.36], [0.06, -0.5], [0.12, -0.22]],
  faces: [
    [[-0.22, 0.46], [-0.4, 0.52], [-0.31, 0.3], [-0.33, 0], [-0.2, 0], [-0.16, 0.24]],
    [[-0.06, 1], [-0.1, 0.56], [-0.04, 0.36], [-0.07, 0], [0.06, 0]],
    [[0.3, 0.8], [0.26, 0.42], [0.31, 0.26], [0.28, 0], [0.5, 0]],
    [[0.14, 0.7], [0.12, 0.36], [0.19, 0.1], [0.17, 0.4]],
  ] as Point[][],
} satisfies Record<string, Point[] | Point[][]>

/** Near enough to show its faces, and the part that lies under the water. */
function bigIceberg(s: ScenePainter, x: number, y: number, w: number, h: number) {
  const at = (points: readonly Point[]) => points.map(([dx, up]): Point => [x + dx * w, y - up * h])
  s.shape(at(BERG.sunken), '#bfe6f7', { alpha: 0.3 })
  s.shape(at(BERG.sunkenShade), '#2a70a8', { alpha: 0.16 })
  iceberg(s, x, y, w, h)
  for (const face of BERG.faces) s.shape(at(face), '#7fbfe8', { alpha: 0.28 })
  strokes(s, [[x - 0.52 * w, y + 2, x + 0.52 * w, y + 2]], '#dff3fc', 5)
}

function floe(s: ScenePainter, x: number, y: number, w: number) {
  const slab = (down: number) =>
    [[-0.5, 0], [-0.36, -9], [0.04, -12], [0.38, -8], [0.5, 2], [0.22, 11], [-0.26, 10]].map(([dx, dy]): Point => [x + dx * w, y + dy + down])
  s.ellipse(x, y + 12, 0.6 * w, 15, '#bfe6f7', { alpha: 0.25 })
  s.shape([slab(0)[0], slab(9)[0], ...slab(9).slice(4).reverse(), slab(0)[4]], ICE_SIDE, { line: 2, edge: ICE_SIDE })
  s.shape(slab(0), '#f4faff', { line: 2, edge: ICE_EDGE })
}

export function frozenLake(s: ScenePainter) {
  s.sky('#7fb5ec', '#bfdcf5', '#f1f6fc')
  paleSun(s, 980, 150, 46, 220)
  puffs(s, [[300, 124, 0.8, 1], [660, 80, 0.5, 2]], '#dbe8f6')
  craggyPeak(s, 330, 446, 600, 216, '#b9c8e6')
  craggyPeak(s, 900, 446, 680, 246, '#aebfe2')

  const bank = land(s, ridge([[-20, 440], [300, 424], [640, 442], [980, 422], [1300, 438]]), '#f1f6fd', { line: 4, edge: SNOW_EDGE })
  for (const [x, size] of [[322, 0.34], [234, 0.46], [136, 0.62], [34, 0.8], [860, 0.32], [960, 0.44], [1084, 0.6], [1244, 0.8]])
    snowPine(s, x, heightAt(bank, x) + 10, size, { line: 3 })

  land(s, ridge([[-20, 478], [300, 468], [640, 482], [980, 466], [1300, 476]]), blendDown(s, 466, 600, ['#9fd3ef', '#b9e1f4']), { line: 4, edge: '#a3cbe6' })
  fade(s, '#ffffff', 480, 720, 0, 0.35)
  const shines = [[200, 524, 240], [620, 504, 300], [900, 566, 260], [360, 614, 320], [760, 664, 300], [370, 696, 190]]
  strokes(s, shines.map(([x, y, w]) => [x, y, x + w, y - 6]), '#ffffff', 5, 0.6)
  for (const track of [
    [[300, 560], [420, 604], [560, 592], [640, 634], [600, 688]],
    [[760, 540], [860, 584], [820, 632], [900, 664]],
    [[420, 520], [520, 544], [610, 522]],
  ] as Point[][]) {
    s.line(track, '#7fb5da', 3, { smooth: true, alpha: 0.7 })
    s.placed(-9, 7, {}, () => s.line(track, '#ffffff', 2.5, { smooth: true, alpha: 0.8 }))
  }

  snowBank(s, [[-20, 706, 130], [120, 736, 110], [250, 768, 90]])
  snowBank(s, [[1300, 690, 150], [1150, 734, 116], [1020, 770, 90]])
  snowman(s, 1186, 636, 1)
  s.speckle(70, '#ffffff', { size: [2, 4.5], alpha: 0.9 })
}

function snowBank(s: ScenePainter, heaps: readonly Lump[]) {
  const low = heaps.map(([x, y, r]): Lump => [x, y, 1.25 * r, r])
  clump(s, low, blendDown(s, 630, 740, ['#ffffff', '#e0ecf9']), { line: 3, edge: SNOW_EDGE })
}

/** Stands on (x, y), 176 tall at size 1. */
function snowman(s: ScenePainter, x: number, y: number, k: number) {
  const [stick, wool, coal] = ['#7a5a45', '#ef5b5b', '#3a3550']
  s.placed(x, y, { size: k }, () => {
    snowShadow(s, 10, 2, 70, 9)
    for (const side of SIDES) {
      s.line([[30 * side, -96], [78 * side, -126]], stick, 5)
      s.line([[65 * side, -134], [64 * side, -117], [81 * side, -113]], stick, 3.5)
    }
    for (const [up, r] of [[44, 48], [104, 36], [150, 26]])
      solid(s, ctx => ctx.arc(0, -up, r, 0, TAU), '#dfebf8', () => s.circle(-0.14 * r, -up - 0.16 * r, r, '#ffffff'), { line: 3, edge: '#bcd3ea' })

    block(s, 12, -128, 12, 32, wool, { line: 2, radius: 4 })
    strokes(s, [[14, -108, 22, -108], [14, -102, 22, -102]], '#ffffff', 2)
    plump(s, ctx => ctx.roundRect(-28, -132, 56, 11, 5), wool, 3, { line: 2 })
    for (const [dx, up] of [[-9, 157], [9, 157], [0, 110], [0, 95], [0, 80]]) stud(s, dx, -up, 3.5, coal)
    for (let i = -2; i <= 2; i++) s.circle(5 * i, -136.5 - i * i, 1.5, coal)
    solid(s, polygon([[0, -152], [24, -148], [0, -144]]), '#ff8a3d', () => s.line([[0, -144], [24, -147]], '#e0702a', 4), { line: 1.5 })
  })
}
