// The dwarfs' mine: jewels in the rock, and a cart full of them on the line out of the tunnel.
import { mid } from '../../../../core/points'
import type { Point } from '../../../../core/util'
import type { ScenePainter } from '../../../painter'
import { block, gem, lantern, path, plump, pole, polygon, pool, solid, sparkle, spike, stud, timber, vignette } from '../../../scenery/buildings'
import { WOOD } from '../../../scenery/kingdom'
import { type BandPoint, land, ribbon, ridge, shadow, shine } from '../../../scenery/nature'
import { gleam } from '../../../scenery/light'
import { grit } from '../props'

const ROCK = '#6f5f92'
const DARK_ROCK = '#3f3464'
const ROCK_EDGE = '#2c2450'
const STEEL = '#aab3c5'
const [PINK, TEAL, YELLOW, BLUE, VIOLET, GREEN] = ['#ff5b8f', '#59d8c8', '#ffd23f', '#7fd6ff', '#b98cff', '#8fe07a']

export function jewelMine(s: ScenePainter) {
  rockFace(s)
  tunnel(s)
  land(s, ridge([[-20, 522], [320, 510], [640, 524], [960, 508], [1300, 522]]), '#9a8480', { line: 4, edge: '#6f5f5e' })
  pool(s, 640, 600, 420, 110, '255,206,130', 0.22)
  grit(s, [[180, 548, 14], [420, 660, 9], [560, 690, 12], [700, 686, 9], [940, 532, 10], [1140, 548, 13]], '#9a8480')
  // It levels out where the cart stands, whose wheels rest on the near rail.
  railTrack(s, [[638, 496, 22], [668, 546, 42], [740, 596, 52], [830, 638, 58], [930, 660, 62], [1030, 662, 64], [1130, 662, 64], [1230, 662, 64], [1300, 662, 64]])
  pitProps(s)

  for (const [x, y, w, color] of [
    [150, 300, 44, PINK], [300, 200, 34, TEAL], [246, 420, 30, YELLOW], [960, 190, 40, BLUE], [1090, 330, 46, VIOLET],
    [1000, 440, 30, GREEN], [380, 120, 28, VIOLET], [900, 330, 26, PINK], [1166, 204, 30, YELLOW], [128, 196, 30, BLUE],
  ] as const) jewelInRock(s, x, y, w, color)

  roofAndSides(s)
  cart(s)
  pickaxe(s)
  for (const [x, y, w, color] of [[190, 680, 34, TEAL], [236, 700, 28, PINK], [150, 706, 26, GREEN]] as const) {
    shadow(s, x + 4, y, 0.6 * w)
    gem(s, x, y, w, w, color)
  }
  vignette(s, '20,10,50', 0.5, 0.45)
}

function rockFace(s: ScenePainter) {
  s.fill(ROCK)
  for (const y of [130, 270, 400])
    s.line([[0, y], [170, y - 30], [290, y + 14], [480, y - 22], [760, y + 10], [930, y - 34], [1090, y + 8], [1280, y - 20]], s.edge(ROCK, 0.08), 4)
  for (let i = 0; i < 14; i++) {
    const [x, y] = [s.range(0, s.W), s.range(60, 480)]
    const color = s.shade(ROCK, i % 2 ? 0.04 : -0.04)
    s.placed(x, y, { size: 0.55 + 0.7 * ((0.618 * i) % 1), dir: i % 3 ? 1 : -1, turn: 0.5 * Math.sin(2 * i) }, () =>
      plump(s, polygon([[-70, 0], [-20, -36], [60, -20], [80, 20], [0, 34]]), color, 7, { line: 0 }, () =>
        s.shape([[-70, 0], [-20, -36], [60, -20], [-12, -12]], s.shade(color, 0.08))))
  }
}

function tunnel(s: ScenePainter) {
  solid(s, ctx => {
    ctx.moveTo(474, 530)
    ctx.bezierCurveTo(466, 340, 520, 250, 640, 250)
    ctx.bezierCurveTo(760, 250, 814, 340, 806, 530)
  }, '#241c44', () => {
    pool(s, 640, 440, 130, 120, '255,200,110', 0.6)
    s.shape([[474, 530], [600, 488], [680, 488], [806, 530]], '#6a5458')
    for (const x of [574, 706]) block(s, x - 8, 372, 16, 134, '#6a4a34', { line: 2 })
    block(s, 560, 362, 160, 16, '#6a4a34', { line: 2 })
    s.line([[640, 378], [640, 414]], '#3a2c34', 2)
    s.circle(640, 420, 7, '#ffe08a')
  }, { line: 8, edge: DARK_ROCK })
}

/** Two rails on sleepers through [x, y, gauge], the far end first. */
function railTrack(s: ScenePainter, points: readonly BandPoint[]) {
  const rails = [1, -1].map(side =>
    points.map(([x, y, w], i): Point => {
      const [before, after] = [points[i - 1] ?? points[i], points[i + 1] ?? points[i]]
      const [dx, dy] = [after[0] - before[0], after[1] - before[1]]
      const reach = (side * w) / 2 / (Math.hypot(dx, dy) || 1)
      return [x - dy * reach, y + dx * reach]
    }))

  for (let i = 0; i < points.length - 1; i++)
    for (const u of [0, 0.5]) {
      const [left, right] = rails.map(rail => mid(rail[i], rail[i + 1], u))
      pole(s, [mid(left, right, -0.2), mid(left, right, 1.2)], '#7a5230', Math.max(6, 0.14 * points[i][2]))
    }
  for (const [color, base] of [['#3a3450', 15], ['#dfe6f2', 8]] as const)
    for (const rail of rails) ribbon(s, rail.map(([x, y], i): BandPoint => [x, y, base * Math.max(0.5, points[i][2] / 120)]), color, { line: 0 })
}

function pitProps(s: ScenePainter) {
  for (const dir of [-1, 1])
    s.placed(640, 0, { dir }, () => {
      shadow(s, 194, 538, 34, 8)
      pole(s, [[180, 322], [116, 252]], s.edge(WOOD, 0.08), 14)
      s.about(194, 540, { turn: -0.07 }, () => timber(s, 180, 246, 28, 294, WOOD, 4))
    })
  timber(s, 424, 222, 432, 36, WOOD, 5)
  for (const x of [466, 814]) stud(s, x, 240, 5, '#5a5468')
  lantern(s, 640, 258, 1.2)
}

function jewelInRock(s: ScenePainter, x: number, y: number, w: number, color: string) {
  s.placed(x, y - 0.55 * w, { size: w }, () =>
    s.shape([[-0.8, -0.2], [-0.4, -0.72], [0.45, -0.68], [0.82, -0.05], [0.4, 0.66], [-0.35, 0.7]], DARK_ROCK, { alpha: 0.7 }))
  shine(s, x, y - 0.5 * w, 1.5 * w, color, 0.35)
  gem(s, x, y, w, 1.1 * w, color)
  // Rock still grips its lower half.
  s.placed(x, y, { size: w }, () => {
    s.shape([[-0.86, -0.36], [-0.5, -0.5], [-0.24, -0.3], [0.06, -0.42], [0.34, -0.26], [0.62, -0.48], [0.88, -0.3], [0.66, 0.12], [0.1, 0.24], [-0.56, 0.16]], ROCK, { line: 3 / w, edge: DARK_ROCK })
    s.shape([[-0.86, -0.36], [-0.5, -0.5], [-0.24, -0.3], [0.06, -0.42], [0.34, -0.26], [0.1, -0.16], [-0.4, -0.2]], s.shade(ROCK, 0.14))
  })
  sparkle(s, x + 0.3 * w, y - 0.9 * w, 0.26 * w)
}

function roofAndSides(s: ScenePainter) {
  for (const [x, w, long] of [[120, 90, 110], [270, 70, 70], [560, 60, 60], [730, 70, 76], [1010, 80, 90], [1160, 96, 120]])
    spike(s, x, 40, w, long, DARK_ROCK, 1, { line: 4, edge: ROCK_EDGE })
  s.shape([[0, 0], [1280, 0], [1280, 60], [1090, 44], [1000, 52], [880, 66], [800, 46], [640, 58], [500, 44], [400, 64], [310, 48], [190, 56], [0, 46]], DARK_ROCK)
  for (const side of [
    [[-60, -40], [80, 70], [100, 280], [60, 430], [120, 560], [70, 680], [20, 760], [-60, 760]],
    [[1340, -40], [1210, 70], [1186, 270], [1226, 430], [1180, 560], [1230, 660], [1270, 760], [1340, 760]],
  ] satisfies Point[][]) s.blob(side, DARK_ROCK, { line: 5, edge: ROCK_EDGE })
  for (const ledge of [
    [[20, 190], [56, 214], [88, 206]], [[10, 370], [40, 352], [66, 362]], [[24, 560], [70, 540], [104, 556]],
    [[1270, 170], [1236, 150], [1204, 162]], [[1276, 350], [1244, 336], [1216, 346]], [[1268, 570], [1230, 548], [1196, 560]],
  ] satisfies Point[][]) s.line(ledge, s.shade(DARK_ROCK, 0.12), 5)
}

function cart(s: ScenePainter) {
  shadow(s, 1036, 672, 120, 20, 0.25)
  for (const [x, y, color] of [[1016, 548, YELLOW], [1056, 556, TEAL], [980, 566, PINK], [1086, 570, VIOLET], [1034, 576, BLUE]] as const) gem(s, x, y, 40, 44, color)
  plump(s, polygon([[924, 566], [1136, 566], [1112, 660], [948, 660]]), '#8a93a8', 9, {}, () => {
    for (const x of [980, 1030, 1080]) {
      s.line([[x, 574], [x, 656]], '#6f788c', 3)
      for (const y of [588, 610, 632]) stud(s, x - 8, y, 2.6, STEEL)
    }
    gleam(s, [[942, 584], [952, 624]], 5, 0.35)
  })
  block(s, 916, 556, 228, 16, STEEL, { radius: 6 })
  for (const x of [976, 1084]) {
    s.circle(x, 668, 24, '#4a4f5e', { line: 4 })
    s.circle(x, 668, 17, null, { line: 2.5, edge: '#6f788c' })
    stud(s, x, 668, 8, STEEL)
  }
  sparkle(s, 1004, 520, 13)
  sparkle(s, 1078, 534, 10)
}

function pickaxe(s: ScenePainter) {
  shadow(s, 330, 612, 96, 12, 0.25)
  s.rock(336, 610, 150, 104, '#7d6da0')
  shadow(s, 262, 642, 30, 6)
  pole(s, [[250, 640], [330, 470]], WOOD, 10)
  s.placed(326, 478, { turn: 0.44 }, () => {
    plump(s, ctx => {
      ctx.moveTo(-72, 24)
      ctx.quadraticCurveTo(0, -46, 72, 24)
      ctx.quadraticCurveTo(0, -8, -72, 24)
    }, STEEL, 3, { line: 3, edge: '#5a6078' })
    path(s, ctx => ctx.roundRect(-10, -15, 20, 28, 4), '#8a93a8', { line: 3, edge: '#5a6078' })
  })
}
