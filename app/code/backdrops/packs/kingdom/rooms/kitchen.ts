// The castle's kitchen: soup over the great hearth, a bread oven, and a table full of food.
import type { ScenePainter } from '../../../painter'
import { barrel, block, crate, flame, floorShadow, herbs, leaf, oval, path, paving, plump, pole, polygon, pool, sack, shelf, smoke, solid, strokes, stud, timber, wall, courses } from '../../../scenery/buildings'
import { BEAM, dish, IRON, opening, WOOD } from '../../../scenery/kingdom'
import { ceilingBeam, PALE_WOOD } from '../props'
import { FIRELIGHT, turnedLeg } from './fittings'
import { INK, underShade, footShadow } from '../../../scenery/light'

const HEARTH_STONE = '#d6cbbd'
const COPPER = '#e09a5a'

export function castleKitchen(s: ScenePainter) {
  wall(s, 0, 474, '#c9bcae', { kind: 'stones', size: 100, second: '#b5a797' })
  paving(s, 474, 720, '#c2b29c', { rows: 4, slab: 140 })
  floorShadow(s, 474, 520, 'rgba(27,16,53,0.14)')
  ceilingBeam(s, 34)
  hearth(s)
  breadOven(s)

  block(s, 686, 96, 150, 8, IRON, { line: 2, radius: 4 })
  for (const [x, radius] of [[712, 28], [770, 22], [818, 17]]) pan(s, x, 100, radius)
  stud(s, 672, 250, 4, IRON)
  s.line([[672, 250], [672, 384]], WOOD, 3)
  for (let i = 0; i < 6; i++) onion(s, i % 2 ? 681 : 663, 300 + 19 * i, i % 3 ? '#e9c9a0' : '#d98a9a')
  for (const [i, color] of ['#7fb069', '#b39ddb', '#e6c15a', '#7fb069', '#e48fa3'].entries()) herbs(s, 892 + 80 * i, 34, 0.95, color)
  shelf(s, 886, 268, 344, { wood: BEAM, things: 'jars' })

  footShadow(s, 1056, 544, 180)
  for (const x of [894, 1218]) turnedLeg(s, x, 544, 20, 124, s.edge(PALE_WOOD, 0.1))
  block(s, 880, 422, 352, 24, s.edge(PALE_WOOD, 0.06))
  timber(s, 862, 402, 388, 22, PALE_WOOD, 4)
  dish(s, 'loaf', 920, 404, 1.05)
  dish(s, 'pie', 1016, 404, 1.05)
  dish(s, 'cheese', 1112, 402)
  dish(s, 'jug', 1196, 402)

  footShadow(s, 982, 560, 50)
  for (const [x, color] of [[958, '#8fbf4a'], [1014, '#8fbf4a'], [988, '#e0453a']] as const) apple(s, x, 457, color)
  crate(s, 936, 560, 92)
  footShadow(s, 1118, 564, 52)
  barrel(s, 1118, 564, 104, 132)
}

function hearth(s: ScenePainter) {
  // The chimney breast carries the hood down to the floor.
  s.rect(646, 172, 14, 302, INK, { alpha: 0.12 })
  s.rect(212, 170, 436, 304, s.edge(HEARTH_STONE, 0.07), { line: 4 })
  courses(s, 214, 646, [172, 210, 248, 286, 324], s.edge(HEARTH_STONE, 0.07), { long: 62 })
  const hood = s.edge(HEARTH_STONE, 0.04)
  solid(s, polygon([[280, -6], [580, -6], [662, 172], [198, 172]]), hood, () => {
    courses(s, 198, 662, [-6, 30, 66, 102, 138, 172], hood, { long: 76 })
    s.shape([[546, -6], [580, -6], [662, 172], [606, 172]], INK, { alpha: 0.1 })
    underShade(s, 198, 0, 464, 70, 0.2)
  })
  underShade(s, 222, 132, 416, 18)
  timber(s, 208, 110, 444, 24, BEAM, 4)

  opening(s, 430, 474, 380, 300, { stone: HEARTH_STONE, dark: '#3d2c3a', rim: 34, inside: () => fire(s) })
  pool(s, 430, 514, 300, 70, FIRELIGHT, 0.35)
}

function fire(s: ScenePainter) {
  courses(s, 240, 620, [174, 216, 259, 302, 345, 388, 431, 474], '#4a3038', { long: 76, mortar: '#33222e' })
  underShade(s, 240, 174, 380, 170, 0.7)
  pool(s, 430, 424, 250, 230, FIRELIGHT, 0.8)
  block(s, 240, 252, 380, 9, IRON, { line: 2 })
  s.line([[430, 258], [430, 278]], IRON, 5)

  // Two dim tongues fill the gaps between the three flames.
  for (const x of [393, 468]) flame(s, x, 462, 44, ['#e8602c', '#e8602c'])
  for (const [x, size] of [[352, 92], [506, 86], [430, 96]]) flame(s, x, 462, size)
  for (const [x, turn] of [[386, -0.1], [474, 0.1]])
    plump(s, oval(x, 464, 80, 13, turn), '#7a4a2e', 4, { line: 3 }, () => s.line([[x - 44, 461 - 44 * turn], [x + 36, 461 + 36 * turn]], '#f2a04a', 2.5, { dash: [16, 10] }))

  path(s, ctx => {
    ctx.moveTo(372, 336)
    ctx.quadraticCurveTo(430, 224, 488, 336)
  }, null, { line: 5, edge: IRON })
  solid(s, ctx => {
    ctx.moveTo(368, 334)
    ctx.bezierCurveTo(344, 400, 390, 416, 430, 416)
    ctx.bezierCurveTo(470, 416, 516, 400, 492, 334)
    ctx.closePath()
  }, '#4a4468', () => {
    pool(s, 430, 424, 90, 40, FIRELIGHT, 0.6)
    s.arc(430, 366, 56, 38, 2.5, 3.3, '#8a84ac', 6)
  })
  s.ellipse(430, 334, 66, 13, '#5f5980', { line: 3, edge: '#332d4a' })
  s.ellipse(430, 334, 52, 8, '#e0a45a')
  for (const [x, y, color] of [[402, 334, '#e0673a'], [424, 337, '#8fbf4a'], [444, 332, '#f6d89a'], [462, 335, '#e0673a']] as const) s.ellipse(x, y, 5, 2.5, color)
  smoke(s, [[416, 306, 10], [440, 282, 13], [422, 254, 16]], '#ffffff', 0.5)
}

function breadOven(s: ScenePainter) {
  opening(s, 104, 404, 124, 92, { stone: HEARTH_STONE, dark: '#5a2f24', rim: 16 })
  pool(s, 104, 380, 60, 44, FIRELIGHT, 0.8)
  dish(s, 'loaf', 104, 404, 0.8)
  block(s, 20, 402, 168, 13, HEARTH_STONE, { radius: 3 })

  s.about(196, 478, { turn: -0.06 }, () => {
    pole(s, [[196, 478], [196, 250]], '#c9a472', 8)
    block(s, 174, 170, 44, 84, '#d9b98a', { radius: [10, 10, 20, 20] })
    strokes(s, [[186, 186, 186, 232], [198, 196, 198, 242], [208, 184, 208, 218]], '#c29f6c', 2)
  })
  for (const [x, y, w, h, color] of [[74, 596, 116, 124, '#e9dfc8'], [178, 624, 98, 100, '#e0d4b8']] as const) {
    footShadow(s, x, y, w / 2)
    sack(s, x, y, w, h, color)
  }
}

/** A copper pan hung by its handle from the hook at (x, y). */
function pan(s: ScenePainter, x: number, y: number, radius: number) {
  const middle = y + 40 + radius
  s.circle(x + 4, middle + 4, radius, INK, { alpha: 0.14 })
  block(s, x - 5, y, 10, 42, '#b9743a', { line: 2.5, radius: 3 })
  s.circle(x, y + 6, 2.2, IRON)
  plump(s, oval(x, middle, radius), COPPER, 3, { line: 3 })
  plump(s, oval(x, middle, 0.68 * radius), '#eeb47a', -3, { line: 1.5, edge: s.edge(COPPER, 0.1) })
  s.arc(x, middle, 0.84 * radius, 0.84 * radius, 3.4, 4.4, '#ffe6c4', 2.5)
}

function onion(s: ScenePainter, x: number, y: number, color: string) {
  plump(s, ctx => {
    ctx.moveTo(672, y - 19)
    ctx.arc(x, y, 12, -0.8, Math.PI + 0.8)
    ctx.closePath()
  }, color, 3, { line: 2.5 }, () => s.ellipse(x, y - 2, 5, 14, null, { line: 1.2, edge: s.edge(color, 0.16) }))
}

function apple(s: ScenePainter, x: number, y: number, color: string) {
  plump(s, oval(x, y, 17), color, 4, { line: 3 }, () => s.arc(x, y, 11, 11, 3.4, 4.1, s.shade(color, 0.5), 3))
  s.line([[x, y - 12], [x + 2, y - 22]], BEAM, 2.5)
  leaf(s, x + 2, y - 19, 13, -0.5, '#5f9a4a', { line: 1.5, vein: false })
}
