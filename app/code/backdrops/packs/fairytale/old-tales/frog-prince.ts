// The palace garden where the golden ball falls into the water.
import type { ScenePainter } from '../../../painter'
import { foliage } from '../../../painter/foliage'
import { battlements, oval, path, solid, strokes, times, tower, arched } from '../../../scenery/buildings'
import { rose, well } from '../../../scenery/fairytale'
import { blendDown, bulrushes, land, lilyPad, type Lump, pond, ridge, shadow, shadedCloud, tufts } from '../../../scenery/nature'
import { bush, grit } from '../props'

const HEDGE = '#4f9f55'
const GRAVEL = '#f3e6c4'

export function frogPrinceGarden(s: ScenePainter) {
  s.sky('#8fd3ff', '#e6f7ff')
  shadedCloud(s, 300, 100, 1)
  shadedCloud(s, 1060, 130, 0.8)
  land(s, ridge([[-20, 350], [320, 318], [460, 312], [700, 366], [1040, 292], [1300, 330]]), '#b5e39a', { line: 0 })
  // Half as big again as its measures, to show above the hedge.
  s.about(880, 386, { size: 1.5 }, () => palace(s))
  trimmedHedge(s)

  s.ground(478, '#8fd16a')
  s.path(GRAVEL, { x: 640, nearW: 380, farX: 640, farY: 477, farW: 76, sway: 50 })
  s.shape([[602, 484], [678, 484], [644, 427], [636, 427]], GRAVEL)
  grit(s, [[630, 520, 5], [676, 590, 7], [610, 640, 8], [560, 700, 10]], GRAVEL)
  tufts(s, '#5fb851', [[450, 558, 2], [508, 552, 2], [480, 586, 2], [704, 516, 2], [726, 552, 2], [832, 514, 2], [874, 542, 2], [1120, 550, 2], [1168, 556, 2], [1222, 576, 2]])
  for (const [x, color] of [[57, '#e8455f'], [1000, '#ff8fb8'], [1180, '#e8455f'], [476, '#ffffff']] as const) roseBush(s, x, color)

  s.ellipse(250, 624, 270, 46, '#74bf5c')
  s.tree(150, 604, 2, 'round', { leaf: '#4fa84f' })
  shadow(s, 352, 624, 100, 16)
  well(s, 340, 628, 1.1)
  lilyPond(s)
  s.flowers(6, { x0: 330, x1: 470, y0: 664, y1: 706 })
}

function palace(s: ScenePainter) {
  for (const x of [818, 942]) tower(s, x, 386, 36, 96, { roof: '#5b8fd8', windows: 1, stone: '#f2eef8' })
  tower(s, 880, 386, 50, 130, { roof: '#5b8fd8', stone: '#fbf8ff', flag: '#ffd23f', hidden: 59 })
  battlements(s, 832, 928, 386, 50, '#f2eef8', { tooth: 12, gap: 9, rise: 9 })
}

function trimmedHedge(s: ScenePainter) {
  for (const x of [392, 456, 520, 1050, 1150, 1250]) foliage(s.ctx, [[[x, 356, 28]]], HEDGE, { tuft: 14 })
  solid(s, ctx => ctx.rect(-10, 372, 1300, 112), HEDGE, () => {
    s.rect(0, 372, s.W, 112, blendDown(s, 372, 484, [s.shade(HEDGE, 0.14), HEDGE, s.edge(HEDGE, 0.1)]))
    for (let row = 0; row < 5; row++)
      path(s, ctx => {
        for (let i = 0; i < 34; i++) {
          const [x, y] = [39 * i + 19 * (row % 2) + 6 * Math.sin(7 * i + row), 386 + 19 * row + 4 * Math.sin(5 * i)]
          ctx.moveTo(x - 8, y)
          ctx.quadraticCurveTo(x, y + 10, x + 8, y)
        }
      }, null, { line: 2.5, edge: row < 2 ? s.shade(HEDGE, 0.26) : s.edge(HEDGE, 0.16) })
  })

  foliage(s.ctx, [times(11, (i): Lump => [640 - 80 * Math.cos((i * Math.PI) / 10), 456 - 80 * Math.sin((i * Math.PI) / 10), 24])], HEDGE, { line: 3, tuft: 16 })
  solid(s, arched(566, 384, 148, 104), '#cfeeff', () => {
    for (const x of [596, 684]) s.tree(x, 440, 0.2, 'round', { leaf: '#8fcf85', trunk: '#a98f6a' })
    s.ellipse(640, 500, 130, 74, '#a5dd86')
  }, { line: 8, edge: '#3f8a47' })
}

function roseBush(s: ScenePainter, x: number, color: string) {
  shadow(s, x + 14, 526, 86, 10)
  bush(s, [[x - 34, 500, 40, 30], [x + 20, 494, 46, 36], [x + 60, 506, 30, 22]], '#3f9a45')
  for (const [dx, y] of [[-40, 482], [-8, 496], [22, 476], [50, 494], [-20, 470]]) rose(s, x + dx, y, 11, color)
}

function lilyPond(s: ScenePainter) {
  const kerb = '#d9d3c4'
  s.ellipse(960, 639, 286, 78, s.edge(kerb, 0.12), { line: 4, edge: s.edge(kerb, 0.26) })
  solid(s, oval(960, 632, 286, 78), kerb, () =>
    strokes(s, times(26, i => [960, 632, 960 + 300 * Math.cos((i * Math.PI) / 13), 632 + 82 * Math.sin((i * Math.PI) / 13)]), s.edge(kerb, 0.18), 2.5), { line: 3 })
  pond(s, 960, 632, 262, 62, '#6fc4e6', { edge: '#4f9fc4' })
  lilyPad(s, 946, 606, 28, '#6fc468', { notch: 3 })
  lilyPad(s, 1080, 622, 38, '#5fb85a', { notch: 1.2 })
  lilyPad(s, 860, 630, 44, '#5fb85a', { flower: '#ffffff' })
  lilyPad(s, 990, 654, 50, '#6fc468', { flower: '#ff9fc8', notch: 2.4 })
  bulrushes(s, 1174, 640, 0.6)
  bulrushes(s, 790, 596, 0.7, { count: 3 })
}
