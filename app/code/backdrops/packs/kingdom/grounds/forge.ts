// The blacksmith's forge: a glowing hearth under its hood, the bellows, the tools and the anvil.
import type { ScenePainter } from '../../../painter'
import { barrel, block, box, flame, floorShadow, lamplight, oval, paving, plump, pole, polygon, pool, SIDES, solid, sparkle, strokes, stud, timber, times, wall, courses } from '../../../scenery/buildings'
import { anvil, DARK_WOOD, GREEN, IRON, leaded, opening, shield, sword, type Vista } from '../../../scenery/kingdom'
import { blendDown } from '../../../scenery/nature'
import { ceilingBeam, horseshoe, PALE_WOOD, rackBar, rackLegs } from '../props'
import { underShade, footShadow } from '../../../scenery/light'

export function blacksmithForge(s: ScenePainter) {
  wall(s, 0, 476, '#b3a6a4', { kind: 'stones', size: 104, second: '#9f9290' })
  paving(s, 476, 720, '#a8988c', { rows: 4, slab: 140 })
  floorShadow(s, 476, 526, 'rgba(40,20,20,0.2)')
  ceilingBeam(s, 32)

  opening(s, 1080, 476, 190, 290, { stone: '#cbbfbd', rim: 18, inside: street(s) })
  s.shape([[985, 478], [1175, 478], [1150, 620], [850, 620]], blendDown(s, 478, 620, ['rgba(255,246,210,0.4)', 'rgba(255,246,210,0)']))

  hearth(s)
  bellows(s)

  timber(s, 590, 150, 340, 16, DARK_WOOD, 5)
  for (const [tool, x, k] of [[hammer, 630, 1], [hammer, 690, 0.85], [tongs, 750, 1], [tongs, 800, 0.85], [hammer, 860, 1.1]] as const) {
    tool(s, x, 166, k)
    stud(s, x, 165, 4, IRON)
  }
  block(s, 610, 292, 300, 8, DARK_WOOD, { line: 2, radius: 4 })
  for (let x = 640; x <= 880; x += 60) horseshoe(s, x, 298)

  footShadow(s, 300, 660, 70)
  anvil(s, 300, 660, 1.1)
  s.line([[214, 524], [330, 520]], '#ff8a3d', 9)
  s.line([[214, 524], [330, 520]], '#ffd23f', 4)
  pool(s, 280, 520, 120, 50, '255,170,70', 0.5)
  for (const [x, y, r] of [[262, 496, 7], [300, 484, 9], [334, 500, 6]]) sparkle(s, x, y, r, '#ffe98a')

  rackLegs(s, [1092, 1238], 516, 686)
  rackBar(s, 1080, 516, 170)
  for (const [x, turn] of [[1120, -0.06], [1165, 0.03], [1210, 0.1]]) sword(s, x, 530, 140, Math.PI + turn)
  rackBar(s, 1080, 640, 170)
  footShadow(s, 1040, 682, 34)
  shield(s, 1040, 580, 84, GREEN, { sign: 'tower' })

  footShadow(s, 84, 714, 55)
  barrel(s, 84, 714, 110, 128, DARK_WOOD)
  s.ellipse(84, 590, 44, 10, '#7fb8d9', { line: 3, edge: s.edge(DARK_WOOD) })
  s.line([[62, 589], [84, 588]], '#dff4ff', 2.5)
  pool(s, 640, 620, 500, 110, '255,180,110', 0.2)
}

/** The sunny street and the house across it, for the open door. */
const street = (s: ScenePainter): Vista => (x, y, w, h) => {
  const [eaves, kerb] = [y + 0.4 * h, y + 0.82 * h]
  s.blend(['#8fd3ff', '#dff4ff'], y, y + h)
  s.ellipse(x + w, kerb, 0.6 * w, 44, '#9fd98a')
  s.rect(x, eaves, 0.7 * w, 0.6 * h, '#fff3dc', { line: 3 })
  strokes(s, [[x, eaves + 56, x + 0.7 * w, eaves + 56], [x + 0.68 * w, eaves, x + 0.68 * w, kerb], [x + 70, eaves, x + 70, eaves + 56], [x + 70, eaves + 56, x + 0.68 * w, eaves]], '#9a7450', 5)
  leaded(s, x + 20, eaves + 14, 32, 30, { line: 3 })
  s.rect(x + 56, kerb - 52, 32, 54, PALE_WOOD, { line: 2.5, radius: [16, 16, 0, 0] })
  plump(s, polygon([[x - 10, eaves], [x + 0.35 * w, y + 0.16 * h], [x + 0.8 * w, eaves]]), '#c9684a', 6, { line: 3 })
  s.rect(x, kerb, w, 0.18 * h, '#e6d8bb')
}

function hearth(s: ScenePainter) {
  const [hood, brick] = ['#a59896', '#b9776a']
  pool(s, 220, 340, 380, 300, '255,150,60', 0.45)
  // The sooty back of the fire, against which the flames shine.
  solid(s, box(80, 300, 280, 76), '#4a2c2a', () => lamplight(s, 220, 366, 150, '255,110,30', 0.6))
  solid(s, polygon([[150, -10], [290, -10], [290, 150], [380, 300], [60, 300], [150, 150]]), hood, () => {
    courses(s, 60, 380, times(9, j => -4 + 38 * j), hood, { long: 70, first: 150, mortar: s.edge(hood, 0.12) })
    s.shape([[262, -10], [290, -10], [290, 150], [380, 300], [324, 300], [262, 150]], '#3a2430', { alpha: 0.14 })
    pool(s, 220, 300, 130, 110, '58,36,48', 0.3)
  }, { edge: s.edge(hood, 0.3) })

  footShadow(s, 220, 480, 150)
  solid(s, box(70, 380, 300, 98), brick, () => {
    courses(s, 70, 370, [378, 400, 422, 444, 466, 488], brick, { long: 60, first: 100, mortar: s.edge(brick, 0.16), line: 2.5 })
    underShade(s, 70, 388, 300, 18)
  })
  block(s, 56, 368, 328, 20, s.shade(brick, 0.06), { line: 4, radius: 4 })
  s.ellipse(220, 368, 120, 13, '#5a2f24')
  for (const [x, size] of [[170, 50], [260, 46], [216, 70]]) flame(s, x, 362, size)
  // The fire burns under the hood, behind its lip.
  block(s, 46, 292, 348, 20, '#8f8280', { line: 4, radius: 4 })
  for (const [x, r] of [[150, 16], [190, 20], [235, 18], [280, 15], [210, 12]]) {
    plump(s, oval(x, 366, r, 0.6 * r), '#ff8a3d', 3, { line: 2.5, edge: '#c9542a' })
    s.ellipse(x - 0.2 * r, 363, 0.4 * r, 0.18 * r, '#ffd23f')
  }
}

/** Two boards that open like a beak from the nozzle, with pleated leather between them. */
function bellows(s: ScenePainter) {
  const leather = '#8a4f30'
  footShadow(s, 491, 480, 48)
  pole(s, [[460, 430], [522, 430]], DARK_WOOD, 5)
  pole(s, [[470, 360], [452, 476]], DARK_WOOD, 8)
  pole(s, [[510, 370], [530, 476]], DARK_WOOD, 8)
  plump(s, polygon([[368, 349], [426, 338], [426, 358], [368, 356]]), IRON, 2, { line: 2.5 })

  solid(s, polygon([[420, 340], [540, 300], [530, 314], [550, 324], [534, 338], [552, 350], [532, 360], [542, 378], [420, 356]]), leather, () => {
    for (const [y0, y1] of [[314, 324], [338, 350], [360, 378]]) s.shape([[420, 348], [532, y0], [556, y1]], '#6a3f28')
  }, { line: 3, edge: '#4f2e1e' })
  for (const [wood, y0, y1, y2] of [[DARK_WOOD, 357, 379, 386], [PALE_WOOD, 339, 299, 286]] as const) {
    pole(s, [[540, y1], [580, y2]], DARK_WOOD, 6)
    pole(s, [[422, y0], [540, y1]], wood, 9)
    for (const u of [0.2, 0.4, 0.6, 0.8]) s.circle(422 + 118 * u, y0 + (y1 - y0) * u, 2, '#f0d9a0')
  }
  block(s, 414, 332, 14, 32, '#c9973f', { line: 2.5, radius: 4 })
}

/** It hangs from (x, y) by the end of its handle. */
function hammer(s: ScenePainter, x: number, y: number, k = 1) {
  block(s, x - 4 * k, y, 8 * k, 70 * k, PALE_WOOD, { line: 2.5, radius: 3 })
  block(s, x - 18 * k, y + 66 * k, 36 * k, 18 * k, '#6a6478', { line: 2.5, radius: 3 })
}

/** They hang from (x, y), jaws down. */
const tongs = (s: ScenePainter, x: number, y: number, k = 1) =>
  s.placed(x, y, { size: k }, () => {
    for (const side of SIDES) s.line([[-9 * side, 0], [-7 * side, 34], [0, 58], [10 * side, 74], [3 * side, 92]], IRON, 5, { smooth: true })
    s.line([[-9, 0], [9, 0]], IRON, 2.5)
    stud(s, 0, 58, 4, '#8a849a')
  })
