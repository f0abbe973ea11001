// The king's walled garden at night. The golden bird has been at the apples, and has dropped a feather.
import { H, W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import { foliage } from '../../../painter/foliage'
import { block, floorShadow, leaf, oval, path, plump, pool, wideningBand, sparkle, strokes, tower, vignette, wall, arched } from '../../../scenery/buildings'
import { rose } from '../../../scenery/fairytale'
import { type BandPoint, ribbon as limb, shadow, tufts } from '../../../scenery/nature'
import { bush, feather, grit, petal } from '../props'

const BARK = '#6a4a3a'
const BRIGHT_GOLD = '#ffcf3a'
const OLD_GOLD = '#d99a1f'

export function goldenAppleGarden(s: ScenePainter) {
  s.sky('#0f1844', '#22306a', '#3d4a88')
  s.stars(70, { y1: 340, moon: [1130, 92, 34] })
  s.moon(1130, 92, 34, '#fff6cf', { crescent: true })

  tower(s, 870, 360, 56, 190, { stone: '#3f4a84', roof: '#2c3668', lit: true })
  tower(s, 1080, 360, 56, 180, { stone: '#3f4a84', roof: '#2c3668', lit: true })
  tower(s, 975, 360, 84, 236, { stone: '#46528e', roof: '#313c74', lit: true })
  s.about(650, 118, { size: 1.9 }, () => goldenBird(s, 650, 118))

  wall(s, 336, 446, '#56608f', { kind: 'stones', size: 74, second: '#4c5684' })
  block(s, -10, 324, W + 20, 16, '#6a74a4', { radius: 4 })
  const gate = arched(926, 344, 100, 104)
  path(s, gate, '#1f2752')
  s.clip(gate, () => strokes(s, [...[946, 966, 986, 1006].map(x => [x, 344, x, 446] as const), [926, 392, 1026, 392]], '#8a8fb0', 3))
  path(s, gate, null, { line: 6, edge: '#6a74a4' })

  s.rect(0, 444, W, H - 444, '#2d5a4c')
  floorShadow(s, 444)
  s.line([[0, 444], [W, 444]], '#24493e', 5)
  for (const x of [700, 1220]) bush(s, [[x, 346, 9, 17], [x, 372, 17, 24], [x, 402, 24, 26], [x, 432, 30, 23]], '#2a5a46')
  tufts(s, '#447a66', [[138, 566, 2], [238, 690, 2], [198, 620, 2], [408, 600, 2], [478, 680, 2], [508, 560, 2], [998, 640, 2], [1068, 690, 2]], 1.2)
  wideningBand(s, [[976, 446, 80], [940, 520, 130], [820, 620, 230], [760, 740, 340]], '#7b80a6', { line: 4, edge: '#666b92' })
  grit(s, [[972, 476, 5], [930, 516, 6], [918, 560, 7], [848, 584, 6], [790, 640, 8], [864, 664, 7], [720, 696, 9], [820, 704, 8]], '#7b80a6')

  appleTree(s)

  shadow(s, 1120, 604, 96, 9, 0.25)
  for (const x of [1050, 1180]) block(s, x - 12, 564, 24, 40, '#aeb3d4', { radius: 3 })
  block(s, 1030, 548, 170, 18, '#c9cde6', { radius: 6 })

  for (const [x, y] of [[560, 470], [1160, 476], [80, 640], [1210, 650]]) {
    shadow(s, x + 10, y + 22, 70, 9, 0.25)
    bush(s, [[x + 16, y - 6, 38, 28], [x - 30, y, 34, 24], [x + 50, y + 4, 26, 20]], '#3a6e52', 3)
    for (const [dx, dy] of [[-34, -6], [-6, -16], [22, -4], [48, -6], [6, 6]]) rose(s, x + dx, y + dy, 8, '#f4ecf6')
  }

  pool(s, 596, 640, 70, 30, '255,214,90', 0.6)
  feather(s, 556, 652, 92, 26, 1.25, BRIGHT_GOLD, OLD_GOLD)
  sparkle(s, 632, 612, 10, '#fff3b0')
  vignette(s, '8,10,40', 0.45, 0.5)
}

function goldenBird(s: ScenePainter, x: number, y: number) {
  pool(s, x, y, 52, 52, '255,216,106', 0.6)
  // Glitter falls from its train.
  for (const [i, [dx, dy]] of [[56, 12], [64, 28], [70, 8], [77, 24], [84, 38], [90, 20]].entries()) sparkle(s, x + dx, y + dy, 5.5 - 0.6 * i, '#ffe9a8')
  const rim = { line: 0.8, edge: OLD_GOLD }

  // The far wing, and a peacock's train that streams out behind.
  for (const [turn, length] of [[0.1, 32], [-0.12, 33], [-0.34, 29]]) petal(s, x, y - 1, length, 9, turn, '#f2a02e', rim)
  for (const [dx, dy, bend] of [[34, 22, 12], [46, 13, 11], [42, 0, 6]]) {
    limb(s, [[x + 6, y + 2, 5], [x + 0.55 * dx, y + bend, 3.4], [x + dx, y + dy, 1.6]], '#ffb52e', { line: 0 })
    petal(s, x + dx - 5, y + dy, 13, 9, Math.PI / 2 + 0.02 * (dy - 6), BRIGHT_GOLD, rim)
    s.circle(x + dx + 2, y + dy, 2, '#e0584a')
  }

  s.shape([[x - 26, y - 9], [x - 35, y - 5], [x - 26, y - 4]], '#f28a2e')
  for (const [dx, dy] of [[-25, -19], [-20, -18], [-16, -15]]) {
    s.line([[x - 23, y - 9], [x + dx, y + dy]], BRIGHT_GOLD, 1)
    s.circle(x + dx, y + dy, 1.6, '#e0584a')
  }
  limb(s, [[x - 20, y - 5, 6], [x - 12, y + 1, 8], [x, y + 3, 13], [x + 11, y + 3, 4]], '#ffe27a', rim)
  s.circle(x - 23, y - 7, 5, '#ffe27a', rim)
  s.circle(x - 24.5, y - 8, 1.3, '#5a3a1e')
  for (const [turn, length] of [[1.2, 25], [0.95, 32], [0.7, 37], [0.45, 38]]) petal(s, x - 2, y + 4, length, 10, turn, '#ffd23f', rim)
}

function appleTree(s: ScenePainter) {
  const trunk: BandPoint[] = [[300, 572, 84], [292, 470, 60], [318, 360, 48], [300, 250, 30]]
  const wood: BandPoint[][] = [
    [[296, 520, 30], [264, 562, 24], [230, 578, 5]],
    [[304, 520, 30], [338, 562, 24], [374, 578, 5]],
    trunk,
    [[310, 360, 30], [210, 280, 18], [130, 236, 8]],
    [[320, 330, 26], [430, 260, 14], [500, 220, 6]],
  ]
  pool(s, 300, 560, 320, 80, '255,210,90', 0.3)
  shadow(s, 304, 576, 92, 11, 0.25)
  // Edges first, so that none shows where the limbs join.
  for (const line of [8, 0]) for (const points of wood) limb(s, points, BARK, { line })
  limb(s, trunk.map(([x, y, w]): BandPoint => [x - 0.28 * w, y - 6, 0.16 * w]), '#94704a', { line: 0 })
  s.line([[312, 556], [302, 500], [306, 446], [322, 396]], s.edge(BARK), 3, { smooth: true })
  s.ellipse(292, 486, 5, 10, s.edge(BARK, 0.3))
  foliage(s.ctx, [
    [[170, 300, 70], [440, 300, 70], [300, 4, 90]],
    [[110, 220, 100], [480, 210, 96], [300, 250, 110]],
    [[220, 130, 120], [370, 120, 116]],
  ], '#2f6a4a', { tuft: 36 })

  for (const [x, y] of [
    [120, 230], [190, 170], [270, 110], [360, 160], [440, 220], [230, 280], [380, 280],
    [330, 60], [480, 300], [150, 310], [300, 200], [420, 100], [90, 290], [250, 40],
  ]) {
    pool(s, x, y, 40, 40, '255,214,90', 0.7)
    plump(s, oval(x, y, 15, 14), BRIGHT_GOLD, 3, { line: 3, edge: OLD_GOLD })
    s.circle(x - 5, y - 5, 4, '#fff3b0')
    s.arc(x + 1, y - 12, 5, 3, 0.3, Math.PI - 0.3, OLD_GOLD, 2)
    s.line([[x, y - 10], [x + 3, y - 20]], BARK, 3)
    leaf(s, x + 2, y - 17, 14, -0.4, '#7fb85a', { line: 1.5, vein: false })
  }
}
