// The royal bedchamber by night: a four-poster bed, and the crown put down on the dressing table.
import type { ScenePainter } from '../../../painter'
import { block, box, candle, chest, curtain, floorShadow, from, oval, panelling, plump, pool, rug, SIDES, skirting, solid, star, starryNight, strokes, stud, timber, times, valance, wall } from '../../../scenery/buildings'
import { bed } from '../../../scenery/fairytale'
import { candlestick, crown, DARK_WOOD, emblem, GOLD, lancet, RED } from '../../../scenery/kingdom'
import { ceilingBeam } from '../props'
import { OAK, turnedLeg } from './fittings'
import { INK, underShade, footShadow } from '../../../scenery/light'

const FLOOR = '#c0915c'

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
  footShadow(s, 664, 552, 66)
  chest(s, 664, 552, 124, 72, { open: false, wood: '#8f5a34' })
  footShadow(s, 58, 548, 32)
  candlestick(s, 58, 548, 0.8, { arms: 1, tall: 230 })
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

/** Seen from its side, with its head at the left; (x, y) is the floor under its middle. */
function fourPoster(s: ScenePainter, x: number, y: number, { cloth = RED, cover = '#3f5fb0', wood = DARK_WOOD } = {}) {
  const at = from(x, y, 1)
  const post = (dx: number, foot: number, w: number) => {
    timber(s, ...at(dx - w / 2, 440), w, 440 - foot, wood, 4)
    for (const up of [foot + 18, 300]) block(s, ...at(dx - w / 2 - 4, up), w + 8, 14, s.shade(wood, 0.08), { line: 3, radius: 5 })
  }

  s.shape([at(-196, 34), at(196, 34), at(232, -4), at(-232, -4)], INK, { alpha: 0.18 })
  solid(s, box(...at(-184, 430), 368, 396), s.edge(cloth, 0.1), () => {
    for (const dx of times(8, i => 46 * i - 160)) {
      s.line([at(dx + 12, 424), at(dx + 12, 40)], s.edge(cloth, 0.04), 14)
      s.line([at(dx, 424), at(dx, 40)], s.edge(cloth, 0.17), 4)
    }
    underShade(s, x - 184, y - 410, 368, 90, 0.35)
  }, { line: 3 })
  crown(s, ...at(0, 262), 84, { gold: GOLD, jewels: [] })
  for (const side of SIDES) post(184 * side, 34, 13)

  bed(s, ...at(-192, 0), 384, { frame: wood, cover })
  for (const [dx, up] of [[-8, 104], [34, 76], [76, 106], [118, 76]]) star(s, ...at(dx, up), 10, '#ffd98a')
  s.line([at(-46, 54), at(-4, 52), at(64, 54), at(150, 52)], GOLD, 5, { smooth: true })

  for (const side of SIDES) {
    post(212 * side, 0, 20)
    curtain(s, ...at(206 * side, 424), 64, 372, cloth, { side: side < 0 ? 'left' : 'right', tie: 0.52, tieColor: GOLD, folds: 2 })
  }
  timber(s, ...at(-232, 456), 464, 30, wood, 5)
  valance(s, x - 226, x + 226, y - 428, 38, cloth, { scallops: 8, trim: GOLD })
  for (const side of SIDES) stud(s, ...at(220 * side, 466), 12, GOLD, 3)
}
