// What a horse pulls in the country: the hay wagon in summer, and the sleigh in winter.
import {
  around, C, darker, FLAT, H, type Lump, type Pen, type Point, polar, puff, shaped, sticks, tube, wash,
} from '../../kit'
import { gleam, row, seam } from '../props'
import { coachWheel, harness, livery } from './props'

export function hayWagon(g: Pen) {
  const backAxle: Point = [128, 358]
  const frontAxle: Point = [334, 368]
  harness(g, frontAxle, [400, 358], [452, 342])
  hay(g)
  g.at(300, 120, () => pitchfork(g), { rot: 0.577 })

  const staves = row(84, 37, 9).map((x): Point[] => [[x - 6, 250], [x, 300]])
  sticks(g, [[[68, 250], [392, 250]], ...staves], C.woodLight, 6, 3.5)
  g.limb([backAxle, [230, 340], frontAxle], 12, C.woodDark)
  g.rect(76, 296, 312, 34, 7, C.wood)
  seam(g, [[196, 313], [290, 313]])

  coachWheel(g, ...backAxle, 62)
  coachWheel(g, ...frontAxle, 52)
}

function hay(g: Pen) {
  const stalks = [
    [88, 222, -0.7], [140, 172, -0.9], [176, 142, -0.5], [160, 218, -0.3], [206, 186, -0.8], [250, 104, 0.3],
    [240, 166, 0.5], [250, 216, 0.2], [308, 204, 0.7], [344, 168, 0.8], [380, 222, 0.6],
  ]
  const inside = () => {
    g.rect(50, 236, 380, 70, 0, C.strawDark, wash(0.5))
    g.circle(220, 112, 26, '#fff0a8', wash(0.6))
    for (const [x, y, rot] of stalks) {
      g.path('M-14 4 Q0 -8 14 1', null, { x, y, rot, lw: 5, ink: C.strawDark })
      g.path('M-8 11 Q1 4 10 9', null, { x, y, rot, lw: 2, ink: C.strawDark })
    }
  }
  const wisps: Point[][] = [
    [[130, 140], [112, 122]], [[136, 136], [128, 110]], [[212, 94], [196, 72]], [[220, 90], [216, 64]],
    [[368, 152], [388, 134]], [[372, 160], [398, 154]], [[74, 208], [58, 192]],
  ]
  sticks(g, wisps, C.straw, 4, 3.5)
  puff(g, [
    [102, 236, 46], [170, 180, 64], [250, 150, 74], [326, 186, 60], [382, 236, 42], [210, 236, 56], [300, 240, 50],
    [150, 244, 24], ...row(112, 40, 7).map((x): Lump => [x, 274, 34]), // packed down to the bed
  ], C.straw, { inside })
}

/** Upright, with the foot of its handle on (0, 0). */
function pitchfork(g: Pen) {
  g.limb([[0, 0], [0, -102]], 8, C.woodLight, { lw: 5 })
  tube(g, 'M-14 42 V14 Q-14 4 0 4 Q14 4 14 14 V42 M0 -2 V44', 4.5, C.metal, 3.5)
  const hay = 'M-21 37 q6 -8 13 -1 q8 -9 16 0 q7 -7 13 1' // that it is stuck in
  g.path(`${hay} v16 h-42 Z`, C.straw, FLAT)
  g.path(hay, null, { lw: 3, ink: C.strawDark })
}

export function sleigh(g: Pen) {
  const red = '#d93a3a'
  harness(g, [352, 330], [400, 316], [452, 296])
  for (const x of [118, 220, 318]) g.rect(x - 7, 340, 14, 64, 3, C.woodDark, { lw: 5 })
  g.limb([[60, 404], [200, 410], [330, 408], [404, 388], [428, 348], [410, 318], [388, 330], [396, 346]], 12, C.gold)

  const body = `M98 150 Q120 138 140 150 C150 210 160 284 186 284 H318 C346 280 362 260 356 234 C350 198 406 194 402 238
    C400 300 376 352 318 352 H112 C62 330 66 220 98 150 Z`
  shaped(g, body, red, () => {
    livery(g, 314, H, darker(red, 0.12))
    g.path('M90 322 H310 Q380 322 388 250', null, { lw: 6, ink: C.gold })
    gleam(g, [[104, 170], [92, 222], [90, 276]], 7, 0.35)
  })
  g.circle(378, 226, 10, C.gold, { lw: 4 })
  g.circle(378, 226, 4, C.goldDark, FLAT)
  for (const angle of around(5)) g.circle(...polar(362, 290, 11, angle), 8, C.white, { lw: 3 })
  g.circle(362, 290, 7, C.yellow, { lw: 3 })

  g.rect(108, 196, 58, 92, 20, C.navy)
  g.rect(150, 262, 180, 28, 13, C.navy)
  for (const [x, y] of [[137, 222], [134, 254], [194, 276], [240, 276], [286, 276]]) g.circle(x, y, 4.5, C.gold, FLAT)
}
