// Behind the curtain by lamplight, among ropes, scenery and props.
import type { Ctx } from '../../../core/canvas'
import type { ScenePainter } from '../../painter'
import {
  block, boards, box, chest, lantern, path, plump, polygon, pool, sack, solid, strokes, timber, vignette, wall,
} from '../../scenery/buildings'
import { crown, DARK_WOOD, goblet, sword } from '../../scenery/kingdom'
import { blendDown, farTree, shadow } from '../../scenery/nature'
import { RAFTER, TIN, wardrobe } from './costumes'
import { ball, every, GILT } from './props'
import { INK, underShade } from '../../scenery/light'

const PLANKS = '#b0825a'
const OLD_WOOD = '#8a5e3a'
const VELVET = '#b8323f'
const HEMP = '#d9c08a'

export function backstage(s: ScenePainter) {
  wall(s, 0, 484, PLANKS, { kind: 'planks', size: 74, second: s.edge(PLANKS, 0.08) })
  s.blend(['rgba(40,22,30,0.55)', 'rgba(40,22,30,0)'], 0, 240)
  // High enough for the hats on their shelf to stand clear of it.
  timber(s, -10, 26, 1300, 26, RAFTER)
  boards(s, 482, '#c99a64', { gap: 140, squeeze: 0.6 })
  s.line([[0, 482], [1280, 482]], OLD_WOOD, 5)

  stageCurtain(s)
  flyRopes(s)
  s.placed(560, 484, { turn: -0.07 }, () => paintedFlat(s))
  wardrobe(s)
  s.line([[470, 50], [470, 86]], '#4a4058', 3)
  lantern(s, 470, 84, 0.9, { metal: '#4a4058' })
  propTable(s)
  trunk(s)
  vignette(s, '40,20,30', 0.35, 0.5)
}

/** The light of the stage falls through the gap between its halves. */
function stageCurtain(s: ScenePainter) {
  s.rect(970, 0, 80, 484, '#fff1c0')
  s.rect(970, 400, 80, 84, '#f2cf8a')
  for (const [x0, x1] of [[850, 998], [1022, 1300]])
    solid(s, box(x0, -10, x1 - x0, 496, [0, 0, 8, 8]), VELVET, () => {
      const folds = (dx: number) => every(30, x0 + 22, x1 - 9).map(x => [x + dx, 0, x + dx + 0.02 * (x - 1010), 482] as const)
      strokes(s, folds(-13), s.shade(VELVET, 0.1), 11)
      strokes(s, folds(0), s.edge(VELVET, 0.16), 5)
      s.rect(x0, 462, x1 - x0, 6, GILT)
      strokes(s, every(6, x0, x1).map(x => [x, 468, x, 484]), GILT, 2.5)
      underShade(s, x0, 0, x1 - x0, 200, 0.4)
    })
  pool(s, 1010, 300, 80, 260, '255,236,170', 0.45)
  s.shape([[996, 484], [1024, 484], [1260, 730], [720, 730]], blendDown(s, 484, 730, ['rgba(255,240,190,0.6)', 'rgba(255,240,190,0.16)']))
  timber(s, 838, 50, 460, 30, DARK_WOOD, 4)
}

function flyRopes(s: ScenePainter) {
  const rope = (x: number, end: number) => {
    s.line([[x, -10], [x, end]], HEMP, 4)
    s.line([[x, -10], [x, end]], s.edge(HEMP), 4, { dash: [2, 7], cap: 'butt' })
  }
  const lines = every(30, 690, 810)
  for (const x of lines) rope(x, 300)
  for (const [x, y] of [[735, 214], [795, 160]]) {
    rope(x, y - 50)
    sack(s, x, y, 46, 58, '#cdb488', { hangs: true })
  }
  underShade(s, 666, 314, 168, 16, 0.3)
  timber(s, 664, 296, 172, 18, RAFTER, 4)
  for (const x of lines) {
    block(s, x - 4, 286, 8, 40, '#d9b27a', { line: 2.5, radius: 3 })
    for (const [rx, ry] of [[11, 29], [7, 23]])
      for (const [edge, line] of [[s.edge(HEMP, 0.3), 6], [HEMP, 3]] as const) s.ellipse(x, 314 + ry, rx, ry, null, { line, edge })
  }
}

/** A piece of scenery, measured from the middle of its foot. */
function paintedFlat(s: ScenePainter) {
  s.shape([[104, -296], [112, -290], [122, 8], [104, 8]], INK, { alpha: 0.2 })
  block(s, -104, -300, 208, 308, OLD_WOOD, { line: 4 })
  solid(s, box(-94, -290, 188, 290), '#bfe3f5', () => {
    s.rect(-94, -290, 188, 290, blendDown(s, -220, -140, ['#bfe3f5', '#dff1fa']))
    s.sun(56, -240, 20, '#ffe48a')
    s.ellipse(-20, -40, 180, 110, '#8fc77a')
    s.blob([[-28, -108], [-12, -108], [4, -60], [-6, 10], [-66, 10], [-22, -60]], '#e6d4a6')
    block(s, -56, -196, 70, 90, '#ece4f4')
    for (const x of [-56, 14]) {
      block(s, x - 14, -226, 28, 120, '#ece4f4')
      plump(s, polygon([[x - 20, -226], [x, -262], [x + 20, -226]]), '#e0707a', 4, { line: 3 })
      s.rect(x - 4, -206, 8, 16, '#8a6a7a', { radius: [4, 4, 0, 0] })
    }
    s.rect(-30, -140, 18, 34, '#8a6a7a', { radius: [9, 9, 0, 0] })
    farTree(s, 57, -60, 86, '#5fa85a', { trunk: DARK_WOOD, line: 3 })
  }, { line: 2, edge: s.edge(OLD_WOOD) })
}

function propTable(s: ScenePainter) {
  shadow(s, 150, 704, 160, 14, 0.18, '#2a1a20')
  block(s, 10, 660, 260, 10, RAFTER)
  for (const x of [10, 270]) block(s, x - 7, 590, 14, 112, RAFTER)
  timber(s, -20, 572, 320, 22, '#9a6a42', 4)
  crown(s, 54, 572, 56, { gold: GILT, jewels: ['#4db8ff', '#e0584a', '#4db8ff'] })
  goblet(s, 124, 572, 1.2, '#d9a441')
  ball(s, 276, 557, 14, '#e0584a')
  sword(s, 180, 556, 92, 1.42, { blade: TIN, grip: DARK_WOOD })
}

function trunk(s: ScenePainter) {
  shadow(s, 1130, 702, 130, 14, 0.2, '#2a1a20')
  chest(s, 1130, 700, 190, 92, { open: false, wood: OLD_WOOD, metal: '#c9a85a' })
  const hem = (ctx: Ctx) => {
    ctx.lineTo(1178, 650)
    ctx.quadraticCurveTo(1160, 640, 1146, 664)
    ctx.quadraticCurveTo(1124, 646, 1104, 668)
    ctx.quadraticCurveTo(1086, 646, 1068, 656)
  }
  plump(s, ctx => {
    ctx.moveTo(1066, 590)
    ctx.bezierCurveTo(1066, 544, 1120, 550, 1160, 554)
    ctx.quadraticCurveTo(1178, 560, 1176, 600)
    hem(ctx)
    ctx.closePath()
  }, '#5b8fd8', 5, { line: 3 }, () => {
    strokes(s, [[1096, 570, 1086, 646], [1124, 566, 1124, 648], [1152, 570, 1160, 642]], '#4876b8', 3)
    path(s, hem, null, { line: 14, edge: GILT })
  })
}
