// A bare heath under a storm at dusk: standing stones, bent trees and a cauldron that nobody is watching.
import type { Point } from '../../../core/util'
import type { ScenePainter } from '../../painter'
import { box, cauldron, from, polygon, solid, strokes, vignette } from '../../scenery/buildings'
import {
  bareTree, birds, boulder, clump, heightAt, land, leaves, onLand, rain, ridge, rollingClouds, shadow, shine,
} from '../../scenery/nature'
import { lowSky } from './props'

export function stormyHeath(s: ScenePainter) {
  lowSky(s, 430, '#2c2550', '#5a4a7c', '#b07a84', '#f2b878')
  land(s, ridge([[-20, 400], [200, 376], [460, 392], [700, 364], [960, 386], [1300, 368]]), '#8a7aa2', { line: 0 })
  land(s, ridge([[-20, 434], [260, 414], [560, 428], [840, 408], [1100, 424], [1300, 412]]), '#6f5f7e', { line: 3, edge: '#615270' })

  rollingClouds(s, 230, 0, '#6e5f92', '#5d4f80', 44, 76, 96, 18)
  rollingClouds(s, 140, 0, '#4a3e6e', '#3c315c', 54, 90, 110, 22)
  s.clip(box(760, 250, 520, 180), () => rain(s, 70, { color: '#d9d4f0', alpha: 0.4, slant: 0.3, y0: 250, y1: 430 }))
  const bolt: Point[] = [[566, 268], [548, 306], [570, 312], [546, 352], [566, 356], [550, 392]]
  shine(s, 560, 300, 130, '#fff7b0', 0.3)
  s.line(bolt, '#ffffff', 14, { alpha: 0.2 })
  s.line(bolt, '#fff7b0', 5)
  s.line(bolt, '#ffffff', 2)

  const rise = land(s, ridge([[600, 486], [740, 440], [880, 418], [1040, 426], [1220, 482]]), '#7a6c62', { line: 4, edge: '#685a52' })
  for (const [x, w, h, lean] of [[880, 34, 54, 4], [968, 30, 46, -3], [744, 52, 104, -6], [1112, 48, 84, 8], [818, 64, 150, 6], [1026, 60, 132, -8]])
    standingStone(s, x, heightAt(rise, x) + 14, w, h, lean)
  windBent(s, 452, 0.22, () => bareTree(s, 400, 452, 130, '#5a4b66', { seed: 3, line: 2 }))

  const heath = land(s, ridge([[-20, 478], [300, 468], [640, 484], [980, 470], [1300, 480]]), '#857a5c', { line: 4, edge: '#73694e' })
  onLand(s, heath, () => s.blend(['rgba(40,24,60,0.18)', 'rgba(40,24,60,0)'], 466, 530))
  for (const [x, y, k] of [
    [40, 520, 1], [260, 506, 0.7], [560, 498, 0.5], [760, 500, 0.55], [1230, 516, 1],
    [1150, 500, 0.6], [40, 690, 1.5], [330, 708, 1.2], [930, 712, 1.2], [1240, 700, 1.5],
  ]) heather(s, x, y, k)
  s.speckle(60, '#76694e', { y0: 500, y1: 716, size: [2, 4], alpha: 0.6 })
  for (const [x, y] of [[250, 580], [430, 540], [500, 680], [700, 560], [790, 690], [880, 570], [1190, 590], [90, 570]])
    for (const [dx, long] of [[0, 18], [6, 26], [13, 18], [19, 11]]) s.line([[x + dx, y], [x + 1.3 * dx + 2, y - 0.6 * long], [x + 1.7 * dx + 10, y - long]], '#a3966c', 2.5, { smooth: true })

  shadow(s, 150, 636, 90, 14, 0.18)
  windBent(s, 636, 0.24, () => bareTree(s, 150, 636, 420, '#4f4058', { seed: 7, depth: 5, line: 3 }))
  birds(s, [[700, 330, 0.8], [744, 318, 0.6]], '#2f2648')
  leaves(s, 16, ['#a08a5a', '#8a7a4a', '#b29a6a'], { x0: 200, x1: 1100, y0: 300, y1: 620, size: [6, 10] })

  shadow(s, 1050, 652, 120, 20, 0.2)
  cauldron(s, 1050, 646, 1.15)
  for (const x of [954, 990, 1110, 1146]) boulder(s, x, 662, 40, 22, '#8f88a0', '#6f6884')
  vignette(s, '30,16,50', 0.35, 0.5)
}

/** Shears a drawing to the right above the ground line y, so that a tree leans and its roots stay level. */
function windBent(s: ScenePainter, y: number, lean: number, draw: () => void) {
  s.ctx.save()
  s.ctx.transform(1, 0, -lean, 1, lean * y, 0)
  draw()
  s.ctx.restore()
}

/** A rough upright stone on (x, y), its top moved sideways by `lean`. */
function standingStone(s: ScenePainter, x: number, y: number, w: number, h: number, lean = 0, color = '#a7a1b8') {
  const at = (across: number, up: number, tip = 0): Point => [x + across * w + tip * lean, y - up * h]
  const right = [at(0.34, 0.92, 1), at(0.5, 0.46, 0.4), at(0.48, 0)]
  shadow(s, x + 4, y, 0.75 * w, 5, 0.2)
  solid(s, polygon([at(-0.5, 0), at(-0.56, 0.5), at(-0.42, 0.9, 1), at(-0.12, 1, 1), ...right]), color, () => {
    s.shape([at(0.16, 0.96, 1), ...right, at(0.2, 0)], s.edge(color, 0.1))
    s.line([at(-0.48, 0.5), at(-0.35, 0.87, 1), at(-0.12, 0.95, 1)], s.shade(color, 0.3), 4)
    s.line([at(0.5, 0.6), at(0.14, 0.7, 1), at(0.04, 0.8, 1)], s.edge(color, 0.2), 2)
    s.circle(...at(-0.14, 0.34), 0.13 * w, '#9fb07a', { alpha: 0.6 })
    s.circle(...at(-0.02, 0.62), 0.08 * w, '#9fb07a', { alpha: 0.5 })
  })
}

function heather(s: ScenePainter, x: number, y: number, k: number) {
  const at = from(x, y, k)
  const sprigs = [[-28, 18], [-17, 28], [-5, 34], [8, 32], [20, 26], [31, 15]]
  shadow(s, ...at(2, -9), 34 * k, 5 * k)
  clump(s, [[...at(-16, 0), 15 * k, 11 * k], [...at(12, 2), 17 * k, 12 * k], [...at(0, 10), 14 * k, 11 * k]], '#8f6a98', { line: 3, edge: '#6f5078' })
  strokes(s, sprigs.map(([dx, up]) => [...at(0.3 * dx, -4), ...at(dx, up)]), '#6f5078', 2 * k)
  for (const [dx, up] of sprigs) for (const share of [1, 0.82]) s.circle(...at(share * dx, share * up), (6 - 3.6 * share) * k, '#b685c2')
  for (const [dx, up] of [[-14, 8], [6, 14], [16, 4], [-4, 2]]) s.circle(...at(dx, up), 3.5 * k, '#c79ad0')
}
