// A kitchen in mint and butter yellow, with a pan on the boil.
import type { ScenePainter } from '../../painter'
import { block, heart, jar, leaf, oval, plump, polygon, pool, solid, star, strokes, stud, tiledFloor, valance, wall, windowOn, pipe, china } from '../../scenery/buildings'
import { ball, CHROME, cupboard, rounded, SLATE, steam } from './props'
import { ledgeShade, gleam, footShadow, wallShadow } from '../../scenery/light'

const MINT = '#8fd6b8'
const STEEL = '#8fa8c0'
const ENAMEL_EDGE = '#b9c1cf'

export function kitchen(s: ScenePainter) {
  wall(s, 0, 250, '#ffe9a8')
  wall(s, 250, 480, '#fffaf0', { kind: 'tiles', second: '#f2e2b8', size: 52 })
  tiledFloor(s, 480, '#fbfdf8', '#cfeedd')

  windowOn(s, 530, 84, 220, 170)
  valance(s, 512, 768, 70, 34, '#f08878', { scallops: 6, trim: null })
  for (const [x, w, doors] of [[70, 390, 3], [820, 240, 2]]) {
    wallShadow(s, x, 66, w, 152)
    cupboard(s, x, 66, w, 150, MINT, { doors, knobAt: 0.8 })
    block(s, x - 8, 56, w + 16, 13, s.shade(MINT, 0.14), { radius: 4 })
  }
  utensils(s)

  ledgeShade(s, 0, 486, 1090, 8)
  cupboard(s, -10, 372, 1096, 114, MINT, { doors: 8, knobAt: 0.22 })
  ledgeShade(s, 0, 374, 1086, 7)
  block(s, -10, 354, 1100, 20, '#e6c79a', { line: 4, radius: 4 })
  sink(s)
  cooker(s, 270, 352, 180, 134)
  kettle(s)
  jar(s, 790, 354, 32, 46, '#ff8a5b')
  jar(s, 832, 354, 32, 46, '#ffd23f')
  fruitBowl(s)
  fridge(s)
}

/** A ladle, a spatula and a frying pan on their rail. */
function utensils(s: ScenePainter) {
  pipe(s, [[70, 258], [250, 258]], STEEL, 3)
  for (const x of [70, 250]) stud(s, x, 258, 6, STEEL, 2)
  strokes(s, [[100, 258, 100, 312], [156, 258, 156, 304]], STEEL, 5)
  plump(s, oval(100, 324, 15, 18), STEEL, 3, { line: 2.5 })
  s.ellipse(101, 325, 9, 12, s.shade(STEEL, 0.35))
  plump(s, rounded(142, 302, 28, 38, 4), STEEL, 3, { line: 2.5 })
  strokes(s, [149, 156, 163].map(x => [x, 311, x, 331]), '#fffaf0', 3)
  s.line([[216, 260], [216, 294]], '#8a5a35', 8)
  s.circle(216, 318, 26, SLATE, { line: 3 })
  s.circle(216, 318, 19, s.shade(SLATE, 0.16))
  s.arc(216, 318, 14, 14, 3.4, 4.5, '#ffffff', 3, { alpha: 0.4 })
}

function sink(s: ScenePainter) {
  pipe(s, [[640, 352], [640, 322], [645, 309], [656, 305], [666, 311], [669, 326]], CHROME, 7, true)
  for (const [x, color] of [[614, '#e0584a'], [688, '#4f8fd8']] as const) {
    s.rect(x - 4, 338, 8, 14, CHROME, { line: 2 })
    s.rect(x - 9, 333, 18, 7, color, { line: 2, radius: 3 })
  }
  china(s, rounded(574, 354, 134, 34, [0, 0, 12, 12]), 5, { line: 3, edge: ENAMEL_EDGE })
  block(s, 566, 350, 150, 9, CHROME, { line: 2, radius: 4 })
}

/** (x, y) is the top left corner of its front. */
function cooker(s: ScenePainter, x: number, y: number, w: number, h: number) {
  steam(s, [[x + 0.5 * w, y - 90, 10], [x + 0.62 * w, y - 116, 13], [x + 0.5 * w, y - 148, 16]])
  for (const handle of [x + 0.2 * w - 22, x + 0.8 * w]) s.rect(handle, y - 36, 22, 9, '#8a93a8', { line: 2, radius: 4 })
  plump(s, rounded(x + 0.2 * w, y - 52, 0.6 * w, 50, [4, 4, 12, 12]), '#e0584a', 8, { line: 4 }, () => {
    for (let i = 0; i < 5; i++) s.circle(x + (0.29 + 0.105 * i) * w, y - 32 + 14 * (i % 2), 4.5, '#fff0e6')
  })
  stud(s, x + w / 2, y - 67, 7, '#ffd23f', 2)
  block(s, x + 0.16 * w, y - 62, 0.68 * w, 12, '#c9483e', { radius: 6 })

  block(s, x, y, w, h, '#f4f6fa', { line: 4, edge: ENAMEL_EDGE, radius: 4 })
  s.rect(x, y, w, 28, '#dfe5ee', { line: 3, edge: ENAMEL_EDGE })
  s.line([[x + 0.18 * w, y - 2], [x + 0.82 * w, y - 2]], '#4a5568', 5)
  for (let i = 0; i < 4; i++) stud(s, x + w * (0.16 + 0.226 * i), y + 14, 6.5, '#e0584a', 2)

  const [middle, rack] = [x + w / 2, y + h - 34]
  solid(s, rounded(x + 14, y + 42, w - 28, h - 56, 8), '#4a5568', () => {
    pool(s, middle, y + 0.66 * h, 0.42 * w, 0.36 * h, '255,170,70', 0.85)
    s.ellipse(middle, rack - 14, 32, 15, '#e9ad5c', { line: 2.5 })
    s.shape([[middle - 38, rack - 13], [middle + 38, rack - 13], [middle + 31, rack], [middle - 31, rack]], '#a85a42', { line: 2 })
    s.line([[x, rack + 2], [x + w, rack + 2]], '#353d4e', 3)
    gleam(s, [[x + 44, y + 52], [x + 26, y + 84]], 6, 0.22)
  })
  s.rect(x + 24, y + 33, w - 48, 7, ENAMEL_EDGE, { line: 2, radius: 3 })
}

function kettle(s: ScenePainter) {
  const blue = '#4f8fd8'
  s.arc(506, 318, 22, 24, Math.PI, 2 * Math.PI, '#2f5f9a', 5)
  s.shape([[474, 328], [448, 318], [448, 328], [470, 344]], blue, { line: 3 })
  stud(s, 505, 312, 5, '#2f5f9a')
  plump(s, rounded(472, 316, 66, 38, [20, 20, 4, 4]), blue, 6, { line: 3 })
  gleam(s, [[481, 342], [483, 331], [491, 324]])
}

function fruitBowl(s: ScenePainter) {
  for (const [x, y, color] of [[944, 311, '#ffa13d'], [918, 317, '#ff5b5b'], [966, 319, '#8fd16a']] as const) ball(s, x, y, 15, color, { line: 2.5 })
  s.line([[918, 305], [916, 296]], '#8a5a35', 2.5)
  leaf(s, 917, 300, 14, -0.6, '#6fa84a', { line: 1.5, vein: false })
  china(s, polygon([[926, 346], [954, 346], [958, 353], [922, 353]]), 2, { line: 3, edge: ENAMEL_EDGE })
  china(s, ctx => {
    ctx.ellipse(940, 324, 44, 26, 0, 0, Math.PI)
    ctx.closePath()
  }, 5, { line: 3, edge: ENAMEL_EDGE })
  s.line([[904, 332], [976, 332]], '#7fb8ff', 3, { dash: [1, 8] })
}

function fridge(s: ScenePainter) {
  wallShadow(s, 1098, 116, 160, 364, 10)
  footShadow(s, 1176, 487, 80, 8)
  plump(s, rounded(1096, 116, 160, 370, [18, 18, 8, 8]), '#d6ecf8', 11, { line: 4 })
  s.line([[1098, 250], [1254, 250]], '#a9c6d9', 4)
  gleam(s, [[1107, 160], [1109, 136], [1130, 127]], 5, 0.8)
  for (const [y, h] of [[186, 46], [270, 80]]) s.rect(1110, y, 9, h, STEEL, { line: 2, radius: 4 })
  strokes(s, [458, 468].map(y => [1130, y, 1216, y]), '#a9c6d9', 3)
  heart(s, 1196, 170, 26, '#ff8fb8', { line: 2 })
  star(s, 1222, 214, 13, '#ffd23f', { line: 2 })
  stud(s, 1170, 214, 10, '#8fd16a', 2)
}
