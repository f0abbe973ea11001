// Both ends of the beanstalk: the cottage garden, and the giant's castle above the clouds.
import type { ScenePainter } from '../../../painter'
import { battlements, block, box, cloudBank, leaf, oval, path, plump, pole, pool, solid, sparkle, strokes, stud, tower, wall, plankDoor } from '../../../scenery/buildings'
import { beanstalk, thatchedCottage } from '../../../scenery/fairytale'
import { DARK_WOOD, GOLD, opening, WOOD } from '../../../scenery/kingdom'
import { clump, fade, farTree, land, type Lump, puff, ridge, shadow, softHeap } from '../../../scenery/nature'
import { gleam } from '../../../scenery/light'
import { grit, strap } from '../props'

const EARTH = '#a8784a'
const CUT_WOOD = '#e3c58a'
const STONE = '#c5bfd6'
const CLOUD_EDGE = '#cfe0f5'

export function beanstalkGarden(s: ScenePainter) {
  s.sky('#6fbcff', '#bfe6ff', '#fff3d6')
  s.sun(1130, 330, 50, '#fff1a8')
  land(s, ridge([[-20, 424], [320, 384], [700, 428], [1000, 388], [1300, 424]]), '#b5e39a', { line: 0 })
  for (const [x, h] of [[520, 70], [570, 54], [1080, 64], [1230, 80]]) farTree(s, x, 424, h, '#8fcf8a', { trunk: '#b09a7a', line: 0 })
  s.hills(476, 22, '#86cc66', { bumps: 2, line: 4 })
  s.grass(24, '#5aa84a', { x0: 60, x1: 1060, y0: 630, y1: 714 })

  shadow(s, 250, 500, 180, 12)
  thatchedCottage(s, 236, 500, 290, 144, { wall: '#f6ead0', doorColor: WOOD, thatch: '#cdaa5c' })
  s.fence(420, 770, 520, { height: 46, color: '#e6cfa0' })
  s.fence(1040, 1260, 520, { height: 46, color: '#e6cfa0' })

  dugBed(s, 560, 596, 170, 44)
  for (const [x, y] of [[510, 574], [630, 576], [450, 590], [570, 592], [680, 598], [520, 612], [600, 616]]) cabbage(s, x, y)
  dugBed(s, 920, 606, 104, 24)
  beanstalk(s, [[920, 610, 78], [876, 500, 66], [944, 394, 58], [884, 290, 52], [940, 190, 46], [896, 90, 42], [916, -20, 40]])
  clump(s, [[882, 614, 26, 15], [916, 616, 28, 13], [952, 609, 26, 20]], EARTH, { line: 2 })

  puff(s, 150, 136, 0.85, '#ffffff', { shadow: '#dbe9f7' })
  puff(s, 590, 130, 0.9, '#ffffff', { kind: 2, shadow: '#dbe9f7' })
  puff(s, 1180, 200, 0.8, '#ffffff', { flip: true, shadow: '#dbe9f7' })
  puff(s, 916, 176, 1.05, '#ffffff', { kind: 1, shadow: '#dbe9f7' })

  s.flowers(6, { x0: 60, x1: 400, y0: 560, y1: 620 })
  choppingBlock(s)
}

function dugBed(s: ScenePainter, x: number, y: number, rx: number, ry: number) {
  plump(s, oval(x, y, rx, ry), EARTH, 6, {}, () => {
    for (const down of [-0.3, 0.2, 0.7]) s.arc(x, y + (down - 0.3) * ry, rx, 0.3 * ry, 0, Math.PI, s.edge(EARTH, 0.12), 3)
    grit(s, [[x - 0.84 * rx, y, 4], [x + 0.86 * rx, y - 2, 5], [x + 0.6 * rx, y + 0.5 * ry, 4]], EARTH)
  })
}

function cabbage(s: ScenePainter, x: number, y: number) {
  const vein = '#d3f0b8'
  shadow(s, x + 3, y + 15, 25, 6, 0.22)
  for (const side of [-1, 1]) s.ellipse(x + 14 * side, y + 5, 14, 9, '#5fae58', { rot: -0.6 * side, line: 2.5 })
  s.circle(x, y, 17, '#7fc96a', { line: 3 })
  s.circle(x + 2, y - 4, 10, '#a5dd86')
  for (const side of [1, -1]) {
    s.blob([[x + 16 * side, y - 7], [x + 4 * side, y + 1], [x - 3 * side, y + 15], [x + 13 * side, y + 11]], '#7fc96a', { line: 2 })
    s.line([[x + 3 * side, y + 13], [x + 9 * side, y + 7], [x + 12 * side, y - 1]], vein, 1.5, { smooth: true })
  }
}

function choppingBlock(s: ScenePainter) {
  shadow(s, 1132, 656, 66, 12)
  plump(s, ctx => {
    ctx.moveTo(1094, 604)
    ctx.quadraticCurveTo(1097, 632, 1090, 652)
    ctx.quadraticCurveTo(1142, 672, 1194, 652)
    ctx.quadraticCurveTo(1187, 632, 1190, 604)
  }, WOOD, 9, {}, () => strokes(s, [[1108, 618, 1106, 646], [1128, 630, 1128, 658], [1152, 622, 1153, 648], [1172, 626, 1175, 654]], s.edge(WOOD, 0.18), 3))
  s.ellipse(1142, 604, 48, 13, CUT_WOOD, { line: 3, edge: WOOD })
  for (const k of [0.35, 0.68]) s.ellipse(1142, 604, 48 * k, 13 * k, null, { line: 1.5, edge: '#c29c5c' })

  // The axe's blade is sunk in the wood, so its handle stands out sideways from the head.
  pole(s, [[1132, 574], [1176, 548], [1222, 528]], '#b98552', 8, { smooth: true, edge: '#6f4526' })
  solid(s, ctx => {
    ctx.moveTo(1124, 562)
    ctx.lineTo(1145, 550)
    ctx.quadraticCurveTo(1154, 578, 1178, 592)
    ctx.quadraticCurveTo(1170, 604, 1156, 606)
    ctx.lineTo(1134, 606)
    ctx.quadraticCurveTo(1136, 582, 1124, 562)
  }, '#aab3c5', () => s.line([[1134, 603], [1158, 602], [1176, 589]], '#eef2f8', 10, { smooth: true }), { line: 3 })
  s.line([[1130, 607], [1162, 607]], '#6f4526', 2.5)
}

export function beanstalkTop(s: ScenePainter) {
  s.sky('#3f7fd8', '#8fc4f5', '#ffe9c9')
  pool(s, 380, 440, 420, 300, '255,236,222', 0.8) // rosy, for yellow light would turn the blue sky green
  puff(s, 200, 452, 1.2, '#e6f1fc', { kind: 1 })
  puff(s, 520, 470, 0.9, '#e6f1fc')

  giantsCastle(s)
  cloudBank(s, 486, { size: [84, 130] })
  boot(s)
  fade(s, '#b0cef6', 560, s.H, 0, 0.5)
  for (const [x, y, rx] of [[420, 600, 90], [860, 596, 100], [1190, 600, 80], [640, 650, 120], [1040, 664, 130], [500, 700, 80], [700, 706, 90]])
    softHeap(s, x, y, rx, CLOUD_EDGE)

  beanstalk(s, [[214, 760, 96], [176, 650, 84], [236, 548, 70], [190, 452, 54], [226, 372, 36], [214, 318, 16]])
  pole(s, [[216, 330], [208, 302], [214, 276], [232, 262], [252, 265], [262, 280], [256, 295], [242, 297], [237, 286], [245, 281]], '#5fb84a', 7, { smooth: true })
  leaf(s, 212, 318, 50, -2.4, '#5fb84a', { line: 3 })
  leaf(s, 216, 322, 38, -0.2, '#5fb84a', { line: 3 })
  const rim: Lump[] = [[90, 704, 70], [200, 724, 84], [320, 708, 66], [400, 730, 50]]
  clump(s, rim, '#e6f1fc', { edge: CLOUD_EDGE })
  clump(s, rim.map(([x, y, r]): Lump => [x - 0.08 * r, y - 0.1 * r, 0.86 * r]), '#ffffff', { line: 0 })
  for (const [x, y, r] of [[560, 150, 9], [420, 250, 7], [1230, 300, 8], [620, 330, 6]]) sparkle(s, x, y, r)
}

function giantsCastle(s: ScenePainter) {
  for (const [x, h] of [[720, 420], [1116, 380]]) tower(s, x, 520, 124, h, { stone: STONE, roof: '#6a6f9a', windows: 3, lit: true })
  battlements(s, 764, 1072, 520, 340, STONE, { tooth: 44, gap: 33, rise: 30 })
  wall(s, 184, 520, STONE, { kind: 'stones', size: 84, second: '#aaa4c0', x0: 767, x1: 1069 })

  opening(s, 918, 524, 160, 280, { stone: '#9a94b0', rim: 14, inside: (x, y, w, h) => plankDoor(s, x + w / 2, y + h, w, h, '#7a4a2e') })
  s.line([[918, 248], [918, 520]], '#5a3420', 4)
  for (const y of [310, 420]) for (const x of [842, 932]) strap(s, x, y, 62, 13, '#4a4458')
  s.circle(944, 372, 15, null, { line: 6, edge: GOLD })
  stud(s, 944, 357, 7, GOLD, 1.5)
}

/** The giant's boot, left outside his door. */
function boot(s: ScenePainter) {
  s.about(1014, 340, { size: 1.3 }, () => {
    shadow(s, 1086, 474, 84, 9, 0.3, '#7f9fd0')
    plump(s, ctx => {
      ctx.moveTo(1014, 466)
      ctx.bezierCurveTo(1004, 436, 1022, 420, 1016, 340)
      ctx.lineTo(1070, 340)
      ctx.quadraticCurveTo(1066, 380, 1072, 404)
      ctx.quadraticCurveTo(1084, 420, 1106, 418)
      ctx.bezierCurveTo(1140, 408, 1152, 440, 1146, 466)
      ctx.closePath()
    }, DARK_WOOD, 7, { line: 3 }, () => {
      s.line([[1106, 418], [1100, 440], [1104, 464]], '#5a3420', 2, { smooth: true, dash: [4, 4] })
      s.line([[1012, 428], [1034, 438], [1042, 464]], '#5a3420', 2, { smooth: true, dash: [4, 4] })
      gleam(s, [[1116, 425], [1128, 426], [1135, 434]], 4, 0.35)
    })
    path(s, box(1010, 460, 140, 9, 4), '#5a3420', { line: 2 })
    block(s, 1012, 466, 36, 9, '#5a3420', { line: 2, radius: 2 })
    block(s, 1010, 328, 66, 20, WOOD, { line: 2.5, radius: 7 })
    for (const y of [358, 380]) {
      strokes(s, [[1044, y, 1066, y + 16], [1044, y + 16, 1066, y]], CUT_WOOD, 3)
      for (const dy of [0, 16]) stud(s, 1044, y + dy, 2.8, GOLD)
    }
  })
}
