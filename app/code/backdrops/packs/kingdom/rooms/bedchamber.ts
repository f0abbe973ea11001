// The royal bedchamber by night: a four-poster bed, and the crown put down on the dressing table.
import type { ScenePainter } from '../../../painter'
import { block, box, candle, chest, curtain, floorShadow, from, oval, panelling, plump, polygon, pool, rug, SIDES, skirting, solid, star, starryNight, strokes, stud, timber, times, valance, wall, diamond } from '../../../scenery/buildings'
import { candlestick, crown, DARK_WOOD, emblem, GOLD, lancet, RED } from '../../../scenery/kingdom'
import { CREAM, ceilingBeam } from '../props'
import { OAK, turnedLeg } from './fittings'
import { underShade, footShadow } from '../../../scenery/light'

const FLOOR = '#c0915c'
const LINEN_EDGE = '#c9d1de'

export function royalBedchamber(s: ScenePainter) {
  wall(s, 0, 344, '#4a8a8c', { kind: 'diamonds', size: 84, second: '#62a0a0' })
  panelling(s, 340, 470, OAK, { width: 160 })
  ceilingBeam(s, 30)
  s.rect(0, 470, 1280, 250, FLOOR)
  for (let i = -6; i < 6; i += 2) s.shape([[640 + 110 * i, 470], [750 + 110 * i, 470], [840 + 200 * i, 720], [640 + 200 * i, 720]], s.shade(FLOOR, 0.07))
  strokes(s, times(13, i => [110 * i - 20, 470, 200 * i - 560, 720]), s.edge(FLOOR, 0.1), 3)
  floorShadow(s, 470)
  skirting(s, 470, s.edge(OAK, 0.06), 14)

  const glazing = { frame: '#d9cfc0', bars: 1, rails: 2 }
  lancet(s, 716, 84, 84, 232, { ...glazing, view: 'night' })
  lancet(s, 832, 84, 84, 232, { ...glazing, view: starryNight(s, { moon: [0.36, 0.5] }) })
  block(s, 700, 322, 232, 16, '#d9cfc0', { radius: 4 })
  dressingTable(s)

  rug(s, 800, 632, 300, 58, [RED, '#f2d38a', '#3f5fb0'], 'diamonds')
  fourPoster(s, 340, 546)
  footShadow(s, 640, 552, 66)
  chest(s, 640, 552, 124, 72, { open: false, wood: '#8f5a34' })
  footShadow(s, 72, 548, 32)
  candlestick(s, 72, 548, 0.8, { arms: 1, tall: 230 })
  pool(s, 340, 600, 300, 60, '255,236,190', 0.2)
}

function dressingTable(s: ScenePainter) {
  emblem(s, 'fleur', 1096, 118, 18, GOLD)
  plump(s, oval(1096, 216, 62, 84), GOLD, 4)
  for (const turn of times(20, i => (i * Math.PI) / 10)) s.circle(1096 + 55 * Math.cos(turn), 216 + 77 * Math.sin(turn), 2.2, '#fff0b8')
  solid(s, oval(1096, 216, 47, 69), '#d6ecf5', () => {
    s.ellipse(1132, 256, 50, 62, '#bfdcec')
    s.line([[1074, 178], [1088, 246]], '#ffffff', 8, { alpha: 0.6 })
    s.line([[1088, 172], [1095, 206]], '#ffffff', 4, { alpha: 0.6 })
  }, { line: 3, edge: s.edge(GOLD) })

  footShadow(s, 1096, 524, 100)
  for (const x of [1016, 1176]) turnedLeg(s, x, 524, 16, 122, s.shade(OAK, 0.1))
  block(s, 1000, 402, 192, 44, s.shade(OAK, 0.12))
  s.rect(1016, 412, 160, 25, null, { line: 2, edge: s.edge(OAK, 0.14), radius: 4 })
  stud(s, 1096, 424, 6, GOLD, 2)
  block(s, 988, 386, 216, 18, OAK, { line: 4, radius: 4 })
  plump(s, box(1050, 372, 80, 16, 8), RED, 3, { line: 3 })
  for (const x of [1050, 1130]) stud(s, x, 382, 4, GOLD)
  crown(s, 1090, 374, 50)
  for (const x of [1020, 1172]) candle(s, x, 386, 0.9)
}

/** Seen from its foot end; (x, y) is the floor under the middle of the footboard. */
function fourPoster(s: ScenePainter, x: number, y: number, { cloth = RED, cover = '#3f5fb0', wood = DARK_WOOD } = {}) {
  const at = from(x, y, 1)
  const panel = (left: number, up: number, w: number, h: number, radius: number | number[]) =>
    plump(s, box(...at(left, up), w, h, radius), s.shade(wood, 0.12), -3, { line: 2.5, edge: s.edge(wood, 0.14) })

  s.shape([at(-176, 80), at(176, 80), at(204, 0), at(-204, 0)], '#3a2430', { alpha: 0.45 })
  footShadow(s, x, y, 214)
  solid(s, box(...at(-176, 430), 352, 300), s.edge(cloth, 0.1), () => {
    for (const dx of [-110, -55, 0, 55, 110]) {
      s.line([at(dx + 12, 424), at(dx + 12, 140)], s.edge(cloth, 0.04), 14)
      s.line([at(dx, 424), at(dx, 140)], s.edge(cloth, 0.17), 4)
    }
    underShade(s, x - 176, y - 410, 352, 80, 0.35)
  }, { line: 3 })
  for (const side of SIDES) block(s, ...at(176 * side - 7, 436), 14, 310, wood)

  plump(s, box(...at(-160, 310), 320, 190, [70, 70, 0, 0]), wood, 5)
  panel(-136, 286, 272, 150, [56, 56, 0, 0])
  crown(s, ...at(0, 228), 62, { gold: GOLD, jewels: [] })
  for (const side of SIDES)
    plump(s, box(...at(74 * side - 62, 200), 124, 62, 22), '#ffffff', 6, { line: 3, edge: LINEN_EDGE }, () =>
      s.arc(...at(74 * side, 184), 30, 12, 0.5, 2.6, '#e1e6ef', 3))

  solid(s, polygon([at(-164, 150), at(164, 150), at(190, 76), at(-190, 76)]), cover, () => underShade(s, x - 190, y - 130, 380, 14, 0.3))
  s.shape([at(-164, 150), at(164, 150), at(171, 130), at(-171, 130)], CREAM, { line: 3, edge: LINEN_EDGE })
  s.line([at(-160, 136), at(160, 136)], GOLD, 2, { dash: [5, 7] })
  for (const [dx, up] of [[-116, 104], [-44, 112], [36, 102], [116, 110]]) star(s, ...at(dx, up), 9, '#ffd98a')

  block(s, ...at(-198, 86), 396, 68, wood, { line: 4, radius: [8, 8, 0, 0] })
  for (const dx of [-132, -44, 44, 132]) {
    panel(dx - 37, 74, 74, 42, 5)
    s.shape(diamond(...at(dx, 53), 14, 10), GOLD, { line: 2 })
  }
  for (const side of SIDES) {
    timber(s, ...at(198 * side - 10, 440), 20, 440, wood, 4)
    block(s, ...at(198 * side - 14, 104), 28, 18, wood, { radius: 6 })
    curtain(s, ...at(188 * side, 424), 82, 334, cloth, { side: side < 0 ? 'left' : 'right', tie: 0.6, tieColor: GOLD, folds: 2 })
  }

  timber(s, ...at(-214, 456), 428, 30, wood, 5)
  valance(s, x - 208, x + 208, y - 428, 38, cloth, { scallops: 7, trim: GOLD })
  for (const side of SIDES) stud(s, ...at(204 * side, 466), 12, GOLD, 3)
}
