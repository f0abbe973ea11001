// An old ship on the sea bed, with its anchor.
import type { Ctx } from '../../../core/canvas'
import { block, path, pole, polygon, SIDES, type Stroke, solid, strokes, stud, times } from '../../scenery/buildings'
import { boulder, bubbles, coral, fade, heightAt, land, lightShafts, ridge, seaweed, shadow, groundedRock, starfish, shell } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { CORAL, groundLine, IRON, PINK_SHELL, rootedWeed, sandRipples, shoal } from './props'

const WOOD = '#7d6f78'
const DARK = '#3f4a6a'
const WEED = '#3fae7a'
const PALE_WEED = '#56c08a'
const SAND = '#d9cf9a'

export function shipwreck(s: ScenePainter) {
  s.sky('#56d3d9', '#2fa5c9', '#1f78b0', '#185f9a')
  lightShafts(s, [[240, 90], [520, 70], [800, 120], [1060, 80]], { y1: 600, slant: 0.2, alpha: 0.2 })
  land(s, ridge([[-20, 540], [220, 500], [460, 530], [760, 470], [960, 500], [1140, 440], [1300, 470]]), '#2c8ec4', { line: 0 })
  shoal(s, [[840, 300, 0.9], [896, 282, 0.7], [930, 312, 0.8], [870, 330, 0.6], [980, 290, 0.6]], '#bfeaf5', -1)

  // The bow rests on the rock that sank the ship.
  boulder(s, 462, 606, 170, 74, '#5f789c')
  wreck(s, 330, 560, 0.9)
  const bed = land(s, groundLine(598, 584, 602, 586, 596), SAND)
  sandRipples(s, [[380, 640, 220], [740, 664, 260], [560, 700, 180], [980, 634, 160]], '#c2b780')
  anchor(s, 930, 616)
  fade(s, '#6a6a3a', 640, 720, 0, 0.14)

  rootedWeed(s, 60, 640, 250, WEED, { phase: 1 })
  rootedWeed(s, 120, 620, 170, PALE_WEED, { phase: 2.4 })
  rootedWeed(s, 560, heightAt(bed, 560) + 6, 150, WEED, { phase: 0.3, width: 12 })
  rootedWeed(s, 1230, 650, 280, WEED, { phase: 0.4 })
  rootedWeed(s, 1170, 640, 190, PALE_WEED, { phase: 3 })
  shadow(s, 1083, 618, 50, 6, 0.16, DARK)
  coral(s, 1078, 616, 0.8, CORAL, 'fan')
  groundedRock(s, 1150, 690, 220, 110, '#7f93b0', DARK)
  shadow(s, 216, 701, 56, 7, 0.16, DARK)
  coral(s, 210, 700, 0.9, '#ffb03d', 'brain')

  starfish(s, 760, 660, 20, CORAL, 0.4)
  shell(s, 640, 700, 16, PINK_SHELL)
  bubbles(s, [[470, 300, 9], [490, 250, 6], [462, 210, 7], [1100, 380, 8], [1116, 330, 5]])
}

/** Lies aslant with its bow lifted to the right; (x, y) is a little above the middle of its keel. */
function wreck(s: ScenePainter, x: number, y: number, k: number) {
  s.placed(x, y, { turn: -0.16, size: k }, () => {
    rigging(s)
    strokes(s, [[-166, -104, -40, -100], [84, -100, 176, -106], ...[-140, -110, -80, -50, -12, 100, 130, 160].map((at): Stroke => [at, -101, at, -80])], s.edge(WOOD, 0.25), 6)
    pole(s, [[240, -108], [326, -146]], DARK, 6)
    hull(s)
    for (const [at, top, long, phase] of [[-204, -124, 52, 1], [-184, -124, 34, 3], [210, -112, 44, 2]])
      seaweed(s, at, top, long, PALE_WEED, { phase, width: 8, sway: 6, line: 2 })
  })
}

function rigging(s: ScenePainter) {
  const sail = '#cfdcdc'
  s.shape([[-157, -80], [-163, -190], [-157, -180], [-154, -202], [-149, -176], [-143, -80]], DARK, { line: 2 })
  s.line([[54, -300], [130, -190], [250, -112]], DARK, 2.5, { smooth: true })
  s.line([[54, -300], [-40, -186], [-96, -160], [-150, -170]], DARK, 2.5, { smooth: true })
  pole(s, [[30, -80], [58, -326]], DARK, 10)
  block(s, 34, -306, 42, 20, WOOD, { radius: [2, 2, 9, 9] })
  solid(s, polygon([
    [-8, -254], [108, -266], [112, -226], [104, -186], [92, -204], [76, -162], [66, -190], [56, -208],
    [44, -176], [34, -186], [20, -150], [10, -184], [0, -176], [2, -216],
  ]), sail, () => {
    for (const at of [18, 52, 86]) s.shape([[at, -266], [at + 12, -150], [at - 3, -150]], s.edge(sail, 0.12))
    s.shape([[76, -246], [90, -240], [86, -224], [80, -230], [72, -226]], '#2a92c0')
  }, { line: 2, alpha: 0.92 })
  pole(s, [[-16, -256], [116, -270]], DARK, 5)
}

function hull(s: ScenePainter) {
  const strake = (y: number) => (ctx: Ctx) => {
    ctx.moveTo(-260, y - 18)
    ctx.quadraticCurveTo(0, y + 18, 270, y - 22)
  }
  const trim = s.shade(WOOD, 0.26)
  solid(s, ctx => {
    for (const [x, y] of [[-250, -126], [-170, -122], [-164, -84], [-20, -80], [-8, -66], [4, -78], [14, -70], [24, -81], [170, -86], [190, -110], [264, -116]])
      ctx.lineTo(x, y)
    ctx.quadraticCurveTo(250, 10, 160, 30)
    ctx.lineTo(-190, 30)
    ctx.quadraticCurveTo(-244, -10, -250, -126)
  }, WOOD, () => {
    path(s, strake(24), null, { line: 44, edge: s.edge(WOOD, 0.14) })
    for (const [row, y] of [-44, -21, 2].entries()) {
      path(s, strake(y), null, { line: 2.5, edge: s.edge(WOOD, 0.24) })
      strokes(s, times(3, i => [-150 + 104 * i + 34 * row, y + 1, -150 + 104 * i + 34 * row, y + 17]), s.edge(WOOD, 0.24), 2)
    }
    path(s, strake(-67), null, { line: 8, edge: trim })
    strokes(s, [[-250, -121, -170, -117], [190, -105, 264, -111]], trim, 8)
    for (const at of [-232, -204]) s.rect(at, -110, 18, 20, DARK, { line: 2, edge: trim, radius: [9, 9, 0, 0] })
  }, { edge: s.edge(WOOD, 0.32) })

  for (const at of [-110, -40, 30]) {
    s.circle(at, -42, 13, DARK, { line: 4, edge: trim })
    s.arc(at, -42, 7, 7, 3.4, 4.6, '#8fd0e6', 2)
  }
  solid(s, polygon([[78, -30], [100, -36], [96, -48], [126, -42], [144, -52], [146, -34], [170, -26], [150, -14], [158, 2], [130, 0], [118, 16], [104, 2], [84, 6], [94, -14]]), '#2a3352', () =>
    strokes(s, [[112, -50, 108, 16], [140, -50, 134, 16]], s.edge(WOOD, 0.2), 6), { line: 2.5, edge: trim })
  for (const [x, y, r] of [[-196, -20, 6], [-184, -10, 4], [-198, -6, 3.5], [200, -50, 5], [210, -60, 3.5]]) stud(s, x, y, r, '#b09a8c')
}

/** Its crown is dug into the sand at (x, y). */
function anchor(s: ScenePainter, x: number, y: number) {
  shadow(s, x + 8, y + 6, 60, 7, 0.16, DARK)
  s.placed(x, y, { turn: 0.34 }, () => {
    s.circle(0, -112, 13, null, { line: 8, edge: IRON })
    pole(s, [[0, 0], [0, -94]], IRON, 8)
    pole(s, [[-24, -80], [24, -80]], IRON, 5)
    pole(s, [[-46, -30], [-28, -7], [0, 0], [28, -7], [46, -30]], IRON, 8, { smooth: true })
    for (const side of SIDES) s.shape([[54 * side, -50], [58 * side, -20], [32 * side, -30]], IRON, { line: 2.5 })
    s.line([[-2, -12], [-2, -70]], s.shade(IRON, 0.25), 2.5)
  })
  s.blob([[x - 20, y + 10], [x + 4, y - 1], [x + 32, y], [x + 62, y + 12], [x + 20, y + 15]], SAND)
}
