// Sunny sands: a beach for a day out, and one that looks across a lagoon to an island.
import { TAU } from '../../../core/numbers'
import { block, plump, pole, polygon, solid, strokes, times } from '../../scenery/buildings'
import { birds, fade, puffs, ridge, sailboat, shadow, shimmer, swell, starfish, shell } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foliage } from '../../painter/foliage'
import { BIRD, CORAL, CREAM_SHELL, PINK_SHELL, SUN, shore, waters } from './props'
import { sunlight, WARM_SHADOW } from '../../scenery/light'

export function beach(s: ScenePainter) {
  s.sky('#59c2ff', '#c9efff')
  s.sun(200, 130, 60, SUN, { rays: 12 })
  puffs(s, [[560, 150, 0.8, 1], [900, 96, 0.6, 0], [1190, 170, 0.5, 2]])
  birds(s, [[700, 250, 0.8], [750, 232, 0.6]], BIRD)

  waters(s, 360, 540, ['#2f8fd6', '#3fb5e6', '#86e0f0'], '#2a80c4')
  sailboat(s, 820, 372, 0.3, { line: 2 })
  sailboat(s, 430, 366, 0.2, { hull: '#3f6fd0', line: 1.5 })
  shimmer(s, 46, { y0: 372, y1: 500, alpha: 0.6 })
  swell(s, 486, '#9fe8f2', { amp: 5, length: 150, phase: 0.3, bottom: 560, foam: '#ffffff' })

  shore(s, ridge([[-20, 530], [200, 518], [520, 536], [860, 520], [1300, 534]]), '#e9c98a', '#ffe2a0')
  sunlight(s, 640, 628, 360, 40, '#ffedc2')
  fade(s, '#d9a04a', 600, 720, 0, 0.14)
  s.speckle(160, '#e6c27a', { y0: 556 })

  shadow(s, 1150, 566, 110, 12, 0.14, WARM_SHADOW)
  s.tree(1120, 566, 1.1, 'palm')
  starfish(s, 300, 640, 22, CORAL, 0.3)
  shell(s, 420, 600, 16, PINK_SHELL)
  shell(s, 900, 680, 18, CREAM_SHELL)
  starfish(s, 760, 610, 16, '#ffb03d', 1)
  bucketAndSpade(s)
}

function bucketAndSpade(s: ScenePainter) {
  const [red, blue] = ['#ff6b6b', '#4d9fff']
  shadow(s, 186, 614, 36, 7, 0.16, WARM_SHADOW)
  s.arc(178, 568, 27, 26, Math.PI, TAU, '#c94a4a', 3)
  s.ellipse(178, 566, 24, 9, '#f2d08a', { line: 2 })
  solid(s, polygon([[150, 566], [206, 566], [198, 614], [158, 614]]), red, () => {
    s.rect(150, 586, 56, 9, '#fff3dc')
    s.shape([[192, 566], [206, 566], [198, 614], [187, 614]], '#7a1a2a', { alpha: 0.14 })
  }, { line: 3 })
  block(s, 147, 564, 62, 9, red, { line: 2.5, radius: 4 })

  s.placed(234, 620, { turn: 0.4 }, () => {
    pole(s, [[0, -20], [0, -58]], blue, 2)
    s.rect(-8, -72, 16, 13, null, { line: 5, edge: s.edge(blue, 0.12), radius: [3, 3, 8, 8] })
    plump(s, ctx => ctx.roundRect(-13, -26, 26, 32, [3, 3, 12, 12]), blue, 4, { line: 2.5 })
  })
  s.blob([[212, 625], [224, 618], [242, 617], [258, 625], [236, 631]], '#f2d08a')
}

const ISLAND_SAND = '#ffebb5'

export function tropicalIsland(s: ScenePainter) {
  s.sky('#3fb0f5', '#9fe0fa', '#e6fbf5')
  s.sun(1080, 110, 54, SUN, { rays: 14 })
  puffs(s, [[250, 130, 0.9, 1], [760, 90, 0.5, 2]], '#d8f0fb')
  birds(s, [[900, 230, 0.8], [950, 212, 0.6]], '#4f8fb5')

  waters(s, 380, 590, ['#1f9fd0', '#3fd0d6', '#a5f2e2'], '#1b8cbb')
  shimmer(s, 50, { y0: 392, y1: 540, alpha: 0.6 })
  island(s)
  sailboat(s, 1080, 392, 0.26, { hull: '#ff8a3d', line: 1.5 })
  swell(s, 540, '#bff6ea', { amp: 5, length: 160, phase: 0.6, bottom: 600, foam: '#ffffff' })

  shore(s, ridge([[-20, 578], [260, 566], [600, 584], [940, 568], [1300, 582]]), '#edd598', ISLAND_SAND)
  fade(s, '#d9a04a', 630, 720, 0, 0.14)
  s.speckle(110, '#e6c88a', { y0: 600 })

  shadow(s, 150, 700, 150, 14, 0.14, WARM_SHADOW)
  s.tree(96, 706, 1.5, 'palm')
  for (const [x, y] of [[250, 690], [286, 702], [222, 704]]) coconut(s, x, y)
  starfish(s, 980, 660, 22, CORAL, 0.5)
  shell(s, 820, 700, 16, PINK_SHELL)
  shell(s, 1150, 640, 18, CREAM_SHELL)
}

function island(s: ScenePainter) {
  s.ellipse(640, 456, 320, 22, '#1b8cbb', { alpha: 0.3 })
  s.ellipse(640, 445, 302, 27, '#e6fffa', { alpha: 0.85 })
  s.ellipse(640, 442, 290, 24, ISLAND_SAND, { line: 3, edge: '#edd598' })
  s.tree(650, 330, 0.36, 'palm')
  s.blob([[420, 434], [460, 384], [560, 330], [660, 314], [770, 350], [840, 402], [868, 436], [640, 438]], '#5fc46a', { line: 4 })
  foliage(s.ctx, [
    [[600, 356, 52, 42], [690, 352, 48, 40]],
    [[520, 396, 48, 38], [770, 396, 46, 36], [650, 398, 62, 38]],
  ], '#49ad5e', { line: 0, tuft: 20 })
  s.tree(470, 444, 0.5, 'palm')
  s.tree(826, 444, 0.44, 'palm')

  const [cane, thatch] = ['#d9a86a', '#b98a4a']
  shadow(s, 596, 446, 32, 4, 0.2, WARM_SHADOW)
  block(s, 570, 414, 44, 31, cane, { line: 2 })
  strokes(s, times(5, i => [577 + 7.5 * i, 416, 577 + 7.5 * i, 444]), s.edge(cane, 0.14), 1.2)
  s.rect(585, 425, 14, 20, '#6a4528', { radius: [7, 7, 0, 0] })
  const fringe = times(11, i => [626 - 6.8 * i, i % 2 ? 421 : 417] as const)
  solid(s, polygon([[592, 388], ...fringe]), s.shade(thatch, 0.2), () =>
    strokes(s, fringe.map(([x, y]) => [592, 388, x, y]), thatch, 1.4), { line: 2, edge: s.edge(thatch) })
}

function coconut(s: ScenePainter, x: number, y: number) {
  shadow(s, x + 4, y + 12, 16, 4, 0.16, WARM_SHADOW)
  plump(s, ctx => ctx.ellipse(x, y, 16, 13, -0.3, 0, TAU), '#8a5a35', 4, { line: 3 }, () => {
    for (const ry of [4, 9]) s.ellipse(x, y, 18, ry, null, { rot: -0.3, line: 1.5, edge: '#b08050' })
  })
}
