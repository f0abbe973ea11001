// A little red train crosses a valley on seven stone arches, towards a tunnel in the cliff.
import type { Ctx } from '../../../core/canvas'
import { block, boughLine, box, firRow, from, path, polygon, solid, strokes, stud, times } from '../../scenery/buildings'
import { craggyPeak, heightAt, land, mist, puff, ridge, shadow, groundedRock } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foliage } from '../../painter/foliage'
import { foreground, glazed, PINK, SHADE, UNDER } from './props'

const STONE = '#c9b8a6'
const TURF = '#5f9f6f'
const PINE = { leaf: '#3f8a5f' }

export function mountainViaduct(s: ScenePainter) {
  s.sky('#4f9eec', '#a6d4f8', '#eaf6ff')
  puff(s, 420, 110, 0.7, '#ffffff', { kind: 0, shadow: UNDER })
  puff(s, 860, 70, 0.45, '#ffffff', { kind: 2 })
  craggyPeak(s, 250, 430, 560, 270, '#b9c8e8', { lean: -0.05 })
  craggyPeak(s, 680, 430, 520, 236, '#c3d0ec')
  craggyPeak(s, 930, 430, 560, 300, '#b3c3e6', { lean: 0.06 })
  // The valley dips below the feet of the peaks.
  s.tint('#c3d0ec', 1, 429, 480)
  mist(s, 428, 30, '#ffffff', 0.5)

  const sides = ridge([[-20, 360], [220, 380], [460, 440], [660, 470], [880, 440], [1100, 380], [1300, 350]])
  firRow(s, sides, [0.18, 0.26], '#7fae96', { gap: 26, sink: 12 })
  land(s, boughLine(sides, 0.22), '#7fae96', { line: 0 })
  mist(s, 520, 40, '#ffffff', 0.3)

  viaduct(s, 160, 1010, 330, 580, 7)
  mountainTrain(s, 600, 318)

  const slope = land(s, ridge([[-20, 290], [90, 298], [166, 326], [212, 380], [262, 440], [340, 496], [440, 540], [560, 566]]), TURF, { line: 4 })
  for (const [x, size] of [[30, 0.34], [80, 0.3], [146, 0.3], [296, 0.32], [366, 0.3]]) s.tree(x, heightAt(slope, x) + 8, size, 'pine', PINE)
  cliff(s)

  const woods = ridge([[-20, 560], [300, 548], [640, 560], [980, 546], [1300, 556]])
  land(s, boughLine(woods, 0.26), '#3f8a66', { line: 0 })
  firRow(s, woods, [0.24, 0.34], ['#3f8a66', '#48946c'], { shift: 8, sink: 14 })
  land(s, woods, '#58a474', { line: 0 })

  foreground(s, [[-20, 584], [400, 572], [860, 586], [1300, 570]], '#8ed868', { line: 4, patch: ['#a0e27c', 640, 655], deepen: ['#2f8f3f', 620, 0.12] })
  shadow(s, 224, 641, 56, 7)
  s.tree(220, 640, 0.6, 'pine', { leaf: '#3a9a66' })
  shadow(s, 100, 690, 110, 12)
  s.tree(100, 690, 1.1, 'pine', { leaf: '#2f8f5b' })
  groundedRock(s, 1140, 680, 150, 76, '#b9b4c0', SHADE)
  const tufts = s.grass(30, '#57b04a', { x0: 300, x1: 1060, y0: 600, y1: 714 })
  s.flowers(14, { x0: 300, x1: 1040, y0: 640, y1: 712, colors: ['#4f7fe8', '#ffffff', '#ffe36e', PINK], clear: tufts })
}

function cliff(s: ScenePainter) {
  const rock = '#9d93ad'
  solid(s, polygon([[1008, 580], [1000, 440], [982, 340], [986, 236], [1020, 196], [1086, 182], [1156, 168], [1236, 150], [1300, 130], [1300, 580]]), rock, () => {
    s.shape([[1086, 190], [1300, 120], [1300, 580], [1156, 580], [1162, 470], [1126, 360], [1134, 280]], s.edge(rock, 0.07))
    s.shape([[1226, 170], [1212, 290], [1240, 380], [1222, 470], [1236, 580], [1186, 580], [1192, 450], [1176, 360], [1186, 270]], s.shade(rock, 0.05))
    s.shape([[1300, 200], [1298, 270], [1310, 350], [1280, 440], [1294, 580], [1300, 580]], s.edge(rock, 0.14))
    s.shape([[976, 230], [1010, 220], [1016, 340], [1042, 420], [1060, 480], [1046, 580], [996, 580]], s.shade(rock, 0.14))
    for (const [x, y, w] of [[1182, 292, 96], [1046, 424, 80], [1196, 440, 104]]) {
      // A bush has found a ledge to stand on.
      s.shape([[x - 26, y + 9], [x, y], [x + 0.6 * w, y + 1], [x + w, y - 6], [x + 0.62 * w, y + 11], [x + 2, y + 10]], s.edge(rock, 0.2))
      s.shape([[x - 26, y + 9], [x, y - 1], [x + 0.6 * w, y], [x + w, y - 6], [x + 0.6 * w, y + 5], [x + 2, y + 4]], s.shade(rock, 0.2))
      foliage(s.ctx, [[[x + 12, y - 5, 12, 9], [x + 30, y - 11, 15, 15], [x + 48, y - 4, 11, 8]]], TURF, { line: 2.5, tuft: 10 })
    }
  })
  s.blob([[974, 252], [988, 218], [1022, 184], [1086, 170], [1156, 156], [1236, 138], [1310, 120], [1310, 154], [1276, 172], [1236, 172], [1166, 194], [1102, 206], [1036, 212], [1004, 232]], TURF, { line: 3 })
  const top = ridge([[1016, 190], [1156, 164], [1300, 132]])
  for (const [x, size] of [[1150, 0.26], [1236, 0.3]]) s.tree(x, heightAt(top, x) + 16, size, 'pine', PINE)

  tunnelMouth(s)
}

/** It faces along the line, to the left, so that we see it aslant and the train can run straight in. */
function tunnelMouth(s: ScenePainter) {
  const [stone, dark] = ['#d9cbb8', '#3a3048']
  // A wing wall on a ledge holds back the cliff.
  s.shape([[990, 334], [1146, 330], [1112, 343], [1066, 346], [1036, 356], [1012, 350], [994, 352]], '#7d7390')
  s.shape([[990, 328], [1100, 328], [1148, 325], [1112, 337], [1050, 341], [992, 339]], '#b9b0c6')
  solid(s, polygon([[996, 250], [1022, 250], [1100, 332], [996, 332]]), s.edge(stone, 0.08), () =>
    strokes(s, [[996, 271, 1102, 271], [996, 291, 1102, 291], [996, 312, 1102, 312], [1024, 271, 1024, 291], [1014, 291, 1014, 312], [1050, 291, 1050, 312], [1032, 312, 1032, 332], [1066, 312, 1066, 332]], s.edge(stone, 0.18), 2), { line: 3, edge: s.edge(stone) })
  s.line([[998, 248], [1024, 248], [1102, 330]], s.edge(stone), 11)
  s.line([[998, 248], [1024, 248], [1102, 330]], s.shade(stone, 0.2), 6)
  solid(s, polygon([[962, 332], [962, 236], [1002, 236], [1002, 332]]), stone, () => {
    strokes(s, times(9, i => [982, 288, 982 - 30 * Math.cos((Math.PI * i) / 8), 288 - 60 * Math.sin((Math.PI * i) / 8)]), s.edge(stone, 0.16), 2)
  }, { line: 3 })
  path(s, ctx => {
    ctx.moveTo(969, 332)
    ctx.lineTo(969, 284)
    ctx.bezierCurveTo(970, 242, 994, 242, 995, 284)
    ctx.lineTo(995, 332)
    ctx.closePath()
  }, dark, { line: 3 })
  // The parapet runs on into the tunnel.
  block(s, 956, 318, 110, 14, s.shade(STONE, 0.06), { edge: s.edge(STONE, 0.26), radius: 3 })
}

/** The arches are cut out of its face, so that what was painted before shows through them. */
function viaduct(s: ScenePainter, x0: number, x1: number, deck: number, foot: number, spans: number, stone = STONE) {
  const span = (x1 - x0) / spans
  const [pier, r, edge] = [0.28 * span, 0.36 * span, s.edge(stone, 0.26)]
  const [middles, spring] = [times(spans, i => x0 + (i + 0.5) * span), deck + 34 + r]
  const face = (ctx: Ctx) => {
    ctx.moveTo(x1, foot)
    ctx.lineTo(x1, deck)
    ctx.lineTo(x0, deck)
    ctx.lineTo(x0, foot)
    for (const x of middles) {
      ctx.lineTo(x - r, foot)
      ctx.arc(x, spring, r, Math.PI, 0)
      ctx.lineTo(x + r, foot)
    }
    ctx.closePath()
  }
  solid(s, face, stone, () => {
    // Every other joint is a strong one.
    for (let row = 0, y = deck + 23; y < foot; row++, y += 17) {
      s.rect(x0, y, x1 - x0, row % 2 ? 2.5 : 1, s.edge(stone, 0.14), { alpha: row % 2 ? 0.9 : 0.5 })
      s.line([[x0 - 15 * (row % 2), y + 9], [x1, y + 9]], s.edge(stone, 0.12), 16, { dash: [1.5, span / 4 - 1.5], cap: 'butt', alpha: 0.7 })
    }
    for (const x of middles) {
      s.rect(x + r, spring, 0.45 * pier, foot - spring, SHADE, { alpha: 0.13 })
      s.arc(x, spring, r + 6, r + 6, Math.PI, 0, s.shade(stone, 0.28), 13, { cap: 'butt' })
      s.arc(x, spring, r + 6, r + 6, Math.PI, 0, s.edge(stone, 0.14), 13, { cap: 'butt', dash: [1.5, 12.5] })
    }
    s.rect(x0, deck, x1 - x0, 11, SHADE, { alpha: 0.13 })
  }, { line: 3, edge })
  block(s, x0 - 8, deck - 12, x1 - x0 + 16, 16, s.shade(stone, 0.06), { edge, radius: 3 })
}

/** Three cars and an engine, 300 long at size 1, running to the right from x along y. */
function mountainTrain(s: ScenePainter, x: number, y: number, k = 1) {
  const [red, grey] = ['#d9453a', '#4a4f62']
  s.line([[x + 10 * k, y - 14 * k], [x + 290 * k, y - 14 * k]], grey, 4 * k)
  for (let car = 0; car < 4; car++) {
    const at = from(x + 76 * car * k, y, k)
    const engine = car === 3
    s.line([at(18, 50), at(34, 62), at(50, 50)], grey, 2.5)
    solid(s, box(...at(0, 50), 70 * k, 42 * k, engine ? [6, 18, 4, 4] : 6), red, () => {
      s.rect(...at(0, 50), 70 * k, 4 * k, s.shade(red, 0.25))
      s.rect(...at(0, 43), 70 * k, 6 * k, '#fff3dc')
      s.rect(...at(0, 15), 70 * k, 7 * k, s.edge(red, 0.14))
    }, { line: 2.5 })
    for (let j = 0; j < (engine ? 2 : 3); j++) glazed(s, ...at(8 + 20 * j, 34), 13 * k, 13 * k, '#bfe3f7', { line: 1.5, edge: s.edge(red, 0.25) })
    for (const dx of [14, 56]) stud(s, ...at(dx, 6), 6 * k, grey)
  }
  s.circle(x + 296 * k, y - 22 * k, 4 * k, '#fff2b0')
}
