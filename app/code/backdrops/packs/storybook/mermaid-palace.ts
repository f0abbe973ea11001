// A palace of shells and pearls on the floor of the sea.
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { box, oval, path, plump, pool, solid, star, strokes, symbol, times } from '../../scenery/buildings'
import { roofTiles } from '../../scenery/buildings/roofing'
import { blendDown, bubbles, fade } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { GOLD, ripples } from './props'
import { footShadow } from '../../scenery/light'

const SHELL = '#ffd9ec'
const SHELL_RIB = '#f0a8c8'
const WEED = '#3fae7a'
const PALE_WEED = '#59c890'
const SEA_SHADE = '#1f5a8a'

export function mermaidPalace(s: ScenePainter) {
  s.sky('#3fc6dc', '#2a93cc', '#2a62ac')
  const beam = blendDown(s, 0, 500, ['rgba(255,255,255,0.2)', 'rgba(255,255,255,0.02)'])
  for (const [x, w, lean] of [[160, 130, 170], [500, 90, 70], [780, 150, -50], [1090, 110, -160]])
    s.shape([[x, 0], [x + w, 0], [x + w + lean + 90, 500], [x + lean - 50, 500]], beam)
  s.hills(440, 100, '#2a7fbe', { line: 0 })
  for (const [x, y, size, color] of [[250, 200, 16, GOLD], [318, 238, 12, GOLD], [980, 160, 16, '#ff9fc8'], [1056, 206, 12, '#ff9fc8'], [752, 96, 12, '#ffffff']] as const)
    symbol(s, 'fish', x, y, size, color)

  palace(s)

  s.hills(490, 26, '#f2dfa8')
  pool(s, 640, 560, 420, 70, '255,250,224', 0.7)
  fade(s, '#2a93cc', 560, 720, 0, 0.2)
  ripples(s, [[420, 584, 160], [760, 644, 220], [520, 696, 180], [900, 566, 120]], 0.06, '#d6bf80')

  seaweed(s, 50, 664, 280, WEED)
  seaweed(s, 124, 704, 210, PALE_WEED, 12)
  coral(s, 240, 654, 1.25, '#ff8a8a')
  coral(s, 340, 704, 0.8, '#ffb347')
  seaweed(s, 1230, 664, 280, WEED)
  seaweed(s, 1160, 708, 200, PALE_WEED, 12)
  coral(s, 1050, 660, 1.25, '#ff8fd0')
  coral(s, 950, 708, 0.8, '#ffa13d')

  star(s, 440, 690, 24, '#ff8a5b', { line: 3 })
  star(s, 440, 690, 12, '#ffb08f', { inner: 0.3 })
  oyster(s, 840, 690)
  for (const [x, count] of [[400, 6], [880, 7], [150, 5], [1130, 5]])
    bubbles(s, times(count, i => [x + 14 * Math.sin(1.7 * i), 440 - 62 * i, 5 + 3 * (i % 3)] as const))
}

function palace(s: ScenePainter) {
  pool(s, 640, 300, 340, 280, '255,240,250', 0.3)
  // A great scallop stands open behind the towers, its middle rib tall enough to show above the highest.
  for (const [i, size] of [[0, 1], [6, 1], [1, 1.04], [5, 1.04], [2, 1.1], [4, 1.1], [3, 1.3]])
    s.placed(640, 490, { size, turn: Math.PI + ((i + 0.5) * Math.PI) / 7 }, () =>
      solid(s, ctx => {
        ctx.moveTo(0, 0)
        ctx.lineTo(262, -60)
        ctx.bezierCurveTo(326, -58, 326, 58, 262, 60)
        ctx.closePath()
      }, SHELL, () => {
        s.ellipse(210, 0, 84, 20, '#fff0f7')
        strokes(s, [[60, -8, 272, -36], [60, 8, 272, 36]], '#f7c4dd', 3)
        // Deeper towards its hinge, or the pale towers would be lost against it.
        pool(s, 150, 0, 176, 176, '214,96,158', 0.75)
      }, { edge: '#e09cbe' }),
    )
  for (const x of [486, 794]) shellTower(s, x, 494, 84, 190, '#d9c6ff', '#a98fdc')
  for (const x of [558, 722]) shellTower(s, x, 494, 92, 270, '#ffc4e1', '#de8fb8')
  shellTower(s, 640, 494, 124, 340, '#fff0f7', '#e5a8c8')
  solid(s, box(604, 406, 72, 90, [36, 36, 0, 0]), '#7a5ab8', () => pool(s, 640, 484, 44, 64, '214,190,255', 0.8), { line: 5, edge: '#ffc4e1' })
  for (let i = 0; i <= 6; i++) pearl(s, 640 - 42 * Math.cos((i * TAU) / 12), 442 - 42 * Math.sin((i * TAU) / 12), 6, 1.5)
}

function pearl(s: ScenePainter, x: number, y: number, r: number, line: number) {
  plump(s, oval(x, y, r), '#fffaf0', 0.22 * r, { line, edge: '#e6cfd9' })
  s.circle(x - 0.35 * r, y - 0.35 * r, 0.24 * r, '#ffffff')
}

/** A tower with a ribbed shell for a dome, a pearl on top and scales on its wall. */
function shellTower(s: ScenePainter, x: number, y: number, w: number, h: number, color: string, edge: string) {
  const top = y - h
  const eaves = top + 0.52 * w
  pool(s, x, top - 0.1 * w, 0.5 * w, 0.5 * w, '255,255,255', 0.6)
  pearl(s, x, top - 0.08 * w, 0.15 * w, 3)
  plump(s, box(x - w / 2, top, w, h, [w / 2, w / 2, 0, 0]), color, 0.11 * w, { edge }, () => {
    roofTiles(s, x - w / 2, x + w / 2, top + 1.35 * w, y, 0.17 * w, s.shade(color, 0.1))
    // Four lobes, with three ribs between them.
    for (const u of [-0.375, 0.375, -0.125, 0.125])
      path(s, ctx => {
        ctx.moveTo(x, top + 2)
        ctx.quadraticCurveTo(x + 1.1 * (u - 0.125) * w, top + 0.12 * w, x + (u - 0.125) * w, eaves)
        ctx.arc(x + u * w, eaves, 0.125 * w, Math.PI, 0, true)
        ctx.quadraticCurveTo(x + 1.1 * (u + 0.125) * w, top + 0.12 * w, x, top + 2)
      }, s.shade(color, u > 0.3 ? -0.03 : 0.4), { line: 3, edge: s.shade(edge, 0.2) })
  })
  s.rect(x - 0.14 * w, top + 0.7 * w, 0.28 * w, 0.5 * w, '#fff3c4', { line: 3, edge, radius: [0.14 * w, 0.14 * w, 2, 2] })
}

/** An open shell with its pearl. */
function oyster(s: ScenePainter, x: number, y: number) {
  footShadow(s, x, y + 10, 42, 8, SEA_SHADE)
  solid(s, ctx => {
    ctx.arc(x, y, 34, Math.PI, TAU)
    ctx.closePath()
  }, SHELL, () => strokes(s, [[x, y - 2, x - 23.8, y - 21.2], [x, y - 2, x, y - 28], [x, y - 2, x + 23.8, y - 21.2]], SHELL_RIB, 3))
  s.ellipse(x, y + 4, 35, 10, SHELL_RIB, { line: 3, edge: s.edge(SHELL) })
  pearl(s, x, y - 1, 9, 2.5)
}

const BRANCHES: [width: number, ...course: Point[]][] = [
  [18, [0, 0], [2, -60], [0, -132]],
  [14, [0, -38], [-44, -72], [-58, -96], [-84, -118]],
  [14, [0, -54], [40, -76], [64, -104], [80, -140]],
  [12, [0, -92], [-18, -124], [-40, -160]],
  [12, [0, -100], [24, -130], [30, -172]],
]
/** Short knobs that sprout from the branches. */
const BUDS: [width: number, ...course: Point[]][] = [
  [9, [-46, -74], [-59, -71]], [8, [-62, -100], [-61, -113]], [9, [40, -78], [53, -77]], [8, [66, -108], [56, -118]],
  [7, [-26, -136], [-37, -135]], [7, [27, -144], [37, -148]], [9, [0, -22], [14, -30]],
]

function coral(s: ScenePainter, x: number, y: number, k: number, color: string) {
  footShadow(s, x, y + 6 * k, 44 * k, 9 * k, SEA_SHADE)
  s.placed(x, y, { size: k }, () => {
    // All rims first, so that the branches grow together.
    for (const [paint, rim] of [[s.edge(color), 6], [color, 0]] as const)
      for (const [width, ...course] of [...BUDS, ...BRANCHES]) s.line(course, paint, width + rim, { smooth: true })
    for (const [width, ...course] of BRANCHES)
      s.line(course.map(([dx, dy]) => [dx - 0.12 * width, dy]), s.shade(color, 0.5), 0.36 * width, { smooth: true, dash: [0, 13] })
  })
}

/** A strand that sways more towards its tip, with a blade at every bend. */
function seaweed(s: ScenePainter, x: number, y: number, h: number, color: string, sway = 16) {
  const strand = times(7, (i): Point => [x + Math.sin(1.4 * i) * sway * (i / 6 + 0.3), y - (h * i) / 6])
  footShadow(s, x, y + 5, 28, 6, SEA_SHADE)
  for (const [i, [bx, by]] of strand.slice(0, 6).entries())
    s.placed(bx, by - 8, { dir: i % 2 ? 1 : -1 }, () => s.blob([[0, 0], [26, -12], [34, -34], [44, -54], [20, -42], [10, -22]], s.shade(color, 0.12), { line: 3, edge: s.edge(color) }))
  s.line(strand, s.edge(color), 17, { smooth: true })
  s.line(strand, color, 11, { smooth: true })
  s.line(strand, s.shade(color, 0.3), 2.5, { smooth: true })
}
