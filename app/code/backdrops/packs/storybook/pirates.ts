// A pirate's day: on deck, and on the island where the treasure lies.
import { type Ctx, traceSpline } from '../../../core/canvas'
import { lerp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import {
  groundAt,
  barrel,
  block,
  boards,
  box,
  chest,
  crate,
  oval,
  path,
  plump,
  pole,
  polygon,
  pool,
  ropeCoil,
  sailBoat,
  shipWheel,
  SIDES,
  solid,
  type Stroke,
  strokes,
  stud,
  times,
} from '../../scenery/buildings'
import { birds, blendDown, fade, type Lump, shadedCloud } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foliage } from '../../painter/foliage'
import { DARK_WOOD } from './props'
import { footShadow } from '../../scenery/light'

const DECK_WOOD = '#b07a48'
const PALE_WOOD = '#c98d52'
const ROPE = '#c9a66b'
const CANVAS = '#fff3d6'
const SUN = '#ffe98a'

export function pirateDeck(s: ScenePainter) {
  s.sky('#6ec6ff', '#d6f1ff')
  s.sun(1130, 96, 50, SUN, { rays: 12 })
  shadedCloud(s, 790, 110, 1)
  shadedCloud(s, 1030, 236, 0.7)
  birds(s, [[880, 196, 1.2], [940, 168, 1.2], [706, 246, 1.2]], '#ffffff')

  solid(s, oval(1000, 368, 130, 36), '#7fcf7a', () => s.rect(870, 358, 260, 6, '#ffe2a8'), { line: 0 })
  s.water(364, '#3fa9e0', { bottom: 480 })

  ropeLadder(s, 158, 258)
  ropeLadder(s, 438, 538)
  rail(s)
  boards(s, 480, '#d2a366', { gap: 120 })
  // Moved aside, so that the mast stands between two of the rail's posts, as the wheel does.
  s.placed(-12, 0, {}, () => {
    mast(s)
    sail(s)
  })

  footShadow(s, 1068, 590, 56)
  block(s, 1054, 440, 28, 142, DARK_WOOD, { line: 4 })
  block(s, 1032, 572, 72, 18, DARK_WOOD, { line: 4, radius: 5 })
  shipWheel(s, 1068, 440, 72)
  footShadow(s, 104, 610, 66)
  barrel(s, 104, 612, 110, 140, '#96623a')
  footShadow(s, 222, 690, 68)
  crate(s, 170, 690, 104)
  footShadow(s, 1190, 650, 70)
  ropeCoil(s, 1190, 640, 66, { edge: '#b99a62' })
}

/** From the masthead down to the rail, where it spreads from x0 to x1. */
function ropeLadder(s: ScenePainter, x0: number, x1: number) {
  const down = (x: number, u: number): Point => [lerp(348, x, u), lerp(-10, 388, u)]
  const rungs = times(7, (i): Stroke => [...down(x0, (i + 13) / 20), ...down(x1, (i + 13) / 20)])
  const side = (x: number): Stroke => [...down(x, 0), ...down(x, 1)]
  const sides = [x0, x1].map(side)
  strokes(s, [1 / 3, 2 / 3].map(u => side(lerp(x0, x1, u))), s.edge(ROPE, 0.25), 3) // finer ropes tie the rungs together
  strokes(s, [...rungs, ...sides], s.edge(ROPE, 0.45), 6)
  strokes(s, rungs, ROPE, 3)
  strokes(s, sides, ROPE, 4)
}

function rail(s: ScenePainter) {
  for (let x = 24; x <= 1248; x += 72) {
    block(s, x - 7, 392, 14, 60, DECK_WOOD)
    plump(s, oval(x, 418, 11, 9), DECK_WOOD, 3, { line: 3 })
  }
  block(s, -20, 436, 1340, 44, DECK_WOOD, { line: 4 })
  s.line([[0, 458], [s.W, 458]], '#96643a', 3)
  for (let x = 60; x < s.W; x += 144) for (const y of [449, 467]) s.circle(x, y, 2.2, '#6f4526')
  block(s, -20, 378, 1340, 20, PALE_WOOD, { line: 4, radius: 6 })
}

function mast(s: ScenePainter) {
  footShadow(s, 360, 498, 48)
  solid(s, box(338, -10, 44, 506), DARK_WOOD, () => {
    s.rect(368, 0, 8, 496, s.shade(DARK_WOOD, 0.16))
    s.rect(338, 0, 13, 496, s.edge(DARK_WOOD, 0.12))
  })
  for (const y of [330, 420]) block(s, 334, y, 52, 12, '#6f4526', { line: 2, radius: 4 })
  block(s, 328, 484, 64, 16, DARK_WOOD, { radius: 5 })
}

function sail(s: ScenePainter) {
  const cloth = (ctx: Ctx) => {
    ctx.moveTo(150, 34)
    ctx.lineTo(570, 34)
    ctx.quadraticCurveTo(612, 164, 590, 292)
    ctx.quadraticCurveTo(360, 334, 130, 292)
    ctx.quadraticCurveTo(108, 164, 150, 34)
  }
  solid(s, cloth, CANVAS, () => {
    // The stripes belly out with the wind.
    const belly = (x: number) => x + 0.16 * (x - 360)
    for (const x of [190, 310, 430, 550])
      path(s, ctx => {
        ctx.moveTo(x, 20)
        ctx.quadraticCurveTo(belly(x), 170, x, 350)
        ctx.lineTo(x + 60, 350)
        ctx.quadraticCurveTo(belly(x + 60), 170, x + 60, 20)
      }, '#e8635a')
    s.rect(100, 34, 520, 290, blendDown(s, 34, 320, ['rgba(110,50,50,0.14)', 'rgba(255,255,255,0.1)', 'rgba(110,50,50,0)', 'rgba(110,50,50,0.2)']))
    skullAndBones(s, 360, 170)
  }, { edge: '#c9b48a' })
  pole(s, [[126, 32], [594, 32]], DARK_WOOD, 12)
  strokes(s, times(8, (i): Stroke => [164 + 56 * i, 24, 164 + 56 * i, 44]), '#e3c592', 4)
}

/** The badge that tells a pirate's sail from a merchant's. */
function skullAndBones(s: ScenePainter, x: number, y: number) {
  const [dark, bone] = ['#3a2f50', '#fffaf0']
  s.placed(x, y, {}, () => {
    s.circle(0, 0, 68, dark, { line: 5, edge: CANVAS })
    for (const side of SIDES)
      s.placed(0, 14, { turn: 0.55 * side }, () => {
        s.line([[-44, 0], [44, 0]], bone, 9)
        for (const end of [-45, 45]) for (const knob of [-5, 5]) s.circle(end, knob, 6.5, bone)
      })
    s.rect(-16, 0, 32, 24, bone, { line: 3, edge: dark, radius: 7 })
    s.ellipse(0, -16, 29, 27, bone, { line: 3, edge: dark })
    s.rect(-14, 2, 28, 12, bone)
    for (const side of SIDES) s.circle(11 * side, -14, 7.5, dark)
    s.shape([[0, -6], [4, 2], [-4, 2]], dark)
    strokes(s, [[-5, 14, -5, 23], [5, 14, 5, 23]], dark, 2.5)
  })
}

const TURNED_SAND = '#f2cf8a'
const MARK = '#e0453a'

export function treasureIsland(s: ScenePainter) {
  s.sky('#7fd0ff', '#e6f7ff')
  s.sun(198, 98, 54, SUN, { rays: 12 })
  shadedCloud(s, 540, 96, 1)
  shadedCloud(s, 900, 150, 0.8)

  s.water(350, '#35b6d6', { bottom: 490 })
  fade(s, '#b0ffe8', 400, 490, 0, 0.6)
  sailBoat(s, 400, 430, 0.95, { hull: DARK_WOOD, sail: CANVAS, flag: MARK })
  s.line(times(9, i => [328 + 18 * i, i % 2 ? 440 : 435]), '#e6fbff', 6, { smooth: true })

  const hill: Point[] = [[690, 520], [760, 340], [900, 236], [1060, 204], [1200, 262], [1310, 390], [1310, 520]]
  solid(s, ctx => traceSpline(ctx, hill, true), '#5fbf6a', () => {
    pool(s, 880, 280, 200, 110, '190,235,130', 0.6)
    // Jungle grows round a clearing, darker and thicker towards the hill's foot.
    for (const [row, color] of ['#6cc873', '#59b866', '#48a65b'].entries()) {
      const woods = times(9 + row, (i): Lump => {
        const x = 700 + 72 * i + 34 * (row % 2)
        return [x, 344 + 62 * row + 0.00042 * (x - 1040) ** 2 + 8 * Math.sin(2.3 * i + row), 50, 36]
      })
      foliage(s.ctx, [woods], color, { line: 0, tuft: 26 })
      s.rect(680, 420 + 62 * row, 640, 80, s.edge(color, 0.11))
    }
    const clearing: Point[] = [[860, 520], [930, 380], [1060, 330], [1180, 380], [1250, 520]]
    solid(s, ctx => traceSpline(ctx, clearing, true), '#74cc78', () => pool(s, 1010, 370, 150, 60, '190,235,130', 0.6), { line: 0 })
  }, { line: 5 })
  for (const [x, y, size] of [[880, 306, 0.5], [1030, 250, 0.62], [1170, 300, 0.5]]) palm(s, x, y, size)
  for (const [x, y, size] of [[858, 478, 0.8], [1246, 478, 0.9]]) s.tree(x, y, size, 'bush', { leaf: '#45ab5c' })
  s.rock(770, 486, 110, 70, '#a9a4b8')

  const shore = s.hills(480, 24, '#ffe2a8', { bumps: 2.4 })
  // The surf runs up to the hill's foot.
  const surf = [...shore.filter(([x]) => x < 650), [662, groundAt(shore, 662)]]
  s.line(surf.map(([x, y]) => [x, y - 5]), '#ffffff', 6, { smooth: true, alpha: 0.85 })
  fade(s, '#e0a050', 560, 720, 0, 0.22)
  s.speckle(60, TURNED_SAND, { y0: 506, y1: 715, alpha: 0.7 })

  s.line([[40, 706], [200, 640], [380, 664], [540, 604], [690, 612]], ROPE, 7, { smooth: true, dash: [16, 18] })
  const cross: Stroke[] = [[738, 586, 822, 632], [822, 586, 738, 632]]
  strokes(s, cross, s.edge(MARK), 21)
  strokes(s, cross, MARK, 15)
  dig(s)
  footShadow(s, 1120, 664, 108, 14, DARK_WOOD)
  chest(s, 1120, 664, 176, 98)

  palm(s, 120, 630, 1.35)
  plump(s, polygon([[300, 560], [308, 578], [326, 580], [312, 592], [316, 610], [300, 600], [284, 610], [288, 592], [274, 580], [292, 578]]), '#ff8a5b', 2, { line: 2.5 })
  for (const [x, y] of [[300, 575], [313, 584], [308, 598], [292, 598], [287, 584]]) s.circle(x, y, 1.6, '#ffe2c4')
  s.rect(464, 697, 12, 7, '#ffd6e6', { line: 2.5, edge: '#e6a0bc', radius: 2 })
  solid(s, oval(470, 690, 16, 11), '#ffd6e6', () =>
    strokes(s, times(5, (i): Stroke => [470, 702, 450 + 10 * i, 676]), '#e6a0bc', 1.5), { line: 2.5, edge: '#e6a0bc' })
}

function palm(s: ScenePainter, x: number, y: number, size: number) {
  footShadow(s, x, y, 44 * size)
  s.tree(x, y, size, 'palm')
  for (const [dx, up] of [[-7, 208], [14, 206], [3, 198]]) stud(s, x + dx * size, y - up * size, 9 * size, '#7a4a2a', 2)
}

/** A spade stuck in the turned sand. */
function dig(s: ScenePainter) {
  s.ellipse(906, 640, 70, 18, TURNED_SAND, { line: 3 })
  s.ellipse(904, 641, 46, 10, '#d9ad66')
  pole(s, [[914, 616], [956, 500]], PALE_WOOD, 9)
  s.line([[942, 494], [972, 504]], DARK_WOOD, 9)
  solid(s, polygon([[894, 598], [936, 612], [922, 650], [882, 640]]), '#aab3c5', () => {
    s.shape([[894, 598], [915, 605], [902, 646], [882, 640]], '#ccd3e0')
    s.line([[916, 602], [909, 624]], '#8a93a8', 6)
  }, { line: 3 })
  s.blob([[866, 648], [886, 634], [912, 640], [938, 643], [944, 651], [904, 655]], TURNED_SAND)
}
