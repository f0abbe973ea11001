// The houses of the town: one of timber and plaster, the inn and the mill.
import {
  around, BADGES, C, CX, cut, darker, GROUND, INK, IRON, type Pen, type Point, panel, polar, puff, shadow, shaped,
  sticks, stonework, strip, TAU, tube, tuft,
} from '../../kit'
import { seam, smallBadge } from '../props'
import { boardDoor, chimney, moat, shadySlope } from './props'
import { courses, ROOF } from './stonework'

const TIMBER = '#6e4424'
const SAND = '#ead9b4'
const SLATE = '#6f7d9c'
const LAMPLIGHT = '#ffd95e'

/** A window of diamond panes; (x, y) is its top-left corner. */
function leaded(g: Pen, x: number, y: number, w: number, h: number, glass = C.glass) {
  panel(g, x, y, w, h, 6, glass, () => {
    for (let left = x - h; left < x + w; left += 17) {
      seam(g, [left, y], [left + h, y + h], 0.35, 2.5)
      seam(g, [left + h, y], [left, y + h], 0.35, 2.5)
    }
    shadow(g, x + 0.62 * w, y, w, h, 0.1)
  }, { lw: 5 })
}

/** Beams that run straight down from `top` to `foot`. */
const uprights = (places: readonly number[], top: number, foot: number) =>
  places.map((x): Point[] => [[x, top], [x, foot]])

/** A roof seen from its long side, in rows of tiles or slates. */
function hippedRoof(g: Pen, corners: readonly Point[], color: string, groove: number, shade: readonly Point[]) {
  const [[left, eave], [, ridge], , [right]] = corners
  cut(g, corners, color, () => {
    for (let y = ridge + 22; y < eave; y += 22) g.line([[left, y], [right, y]], darker(color, groove), 4)
    shadySlope(g, shade)
  })
}

/** A wall of the town's honey-coloured stone, from (x, y) to the ground. */
function sandstone(g: Pen, x: number, y: number, w: number, seed: number) {
  const tall = GROUND - y
  panel(g, x, y, w, tall, 0, SAND, () => {
    stonework(g, x, y, w, tall, seed, SAND, courses(SAND))
    shadow(g, x + w - 39, y, 39, tall, 0.08)
  })
}

const doorKnob = (g: Pen, x: number) => g.circle(x, 370, 5.5, C.gold, { lw: 3.5 })

const windowBox = (g: Pen, x: number, y: number, w: number) => g.rect(x, y, w, 14, 6, C.woodDark, { lw: 4.5 })

export function timberedHouse(g: Pen) {
  chimney(g, 300, 66, 40, 90)

  cut(g, [[106, 290], [106, 186], [CX, 64], [374, 186], [374, 290]], C.cream, () => {
    shadow(g, 320, 50, 80, 260, 0.08)
    sticks(g, [
      [[96, 186], [384, 186]],
      ...uprights([112, 200, 280, 368], 186, 290),
      [[200, 286], [CX, 196], [280, 286]],
      [[CX, 64], [CX, 112]],
      [[160, 186], [210, 134]],
      [[320, 186], [270, 134]],
    ], TIMBER, 10, 4)
  })
  leaded(g, 214, 110, 52, 44)
  for (const x of [126, 294]) {
    leaded(g, x, 204, 60, 54)
    windowBox(g, x - 6, 258, 72)
    for (const [i, color] of [C.red, C.pink, C.yellow].entries()) {
      g.circle(x + 12 + 18 * i, 254, 7.5, color, { lw: 3.5 })
    }
  }

  panel(g, 128, 290, 224, 130, 0, C.cream, () => {
    shadow(g, 310, 280, 60, 160, 0.08)
    sticks(g, uprights([134, 346], 290, GROUND), TIMBER, 10, 4)
  })
  g.rect(96, 280, 288, 18, 5, TIMBER)
  leaded(g, 168, 316, 62, 54)
  windowBox(g, 162, 370, 74)
  g.rect(256, 314, 64, 106, 10, C.wood)
  for (const x of [277, 299]) seam(g, [x, 322], [x, 416])
  doorKnob(g, 306)

  strip(g, [[76, 202], [CX, 46], [404, 202]], 26, '#c4553a')
  g.line([[82, 192], [236, 46]], C.white, 5, { alpha: 0.3 })

  for (const x of [114, 368]) tuft(g, x, GROUND, 0.9)
}

export function inn(g: Pen) {
  innSign(g)
  chimney(g, 368, 40, 38, 80)
  hippedRoof(g, [[126, 168], [178, 70], [400, 70], [454, 168]], SLATE, 0.16, [[400, 60], [470, 180], [380, 180]])

  panel(g, 142, 166, 298, 104, 0, '#ffe3a8', () => {
    sticks(g, uprights([148, 218, 292, 362, 434], 166, 270), TIMBER, 9, 3.5)
  })
  for (const x of [160, 232, 304, 375]) leaded(g, x, 188, 46, 54, LAMPLIGHT)

  sandstone(g, 152, 272, 278, 86)
  g.rect(134, 262, 314, 18, 5, TIMBER)
  for (const x of [172, 262]) leaded(g, x, 304, 64, 54, LAMPLIGHT)
  boardDoor(g, 380, 66, 110, [369, 391])
  doorKnob(g, 398)

  barrel(g, 94, GROUND, 62, 80)
  tuft(g, 150, GROUND, 0.8)
}

function innSign(g: Pen) {
  g.limb([[148, 248], [142, 212], [116, 196]], 6, IRON, { lw: 4.5 }) // brace
  for (const x of [56, 110]) g.line([[x, 192], [x, 226]], INK, 4.5)
  g.limb([[146, 192], [44, 192]], 7, IRON, { lw: 4.5 })
  g.rect(38, 226, 90, 80, 12, C.gold)
  g.rect(48, 236, 70, 60, 8, C.navy, { lw: 4 })
  smallBadge(g, 83, 270, 0.24, BADGES.crown)
}

/** An open barrel with the middle of its base on (x, foot). */
function barrel(g: Pen, x: number, foot: number, w: number, h: number) {
  const [end, belly] = [0.4 * w, 0.62 * w]
  const outline = `M${-end} ${-h} Q${-belly} ${-h / 2} ${-end} 0 H${end} Q${belly} ${-h / 2} ${end} ${-h} Z`
  g.at(x, foot, () => {
    shaped(g, outline, C.wood, () => {
      for (const stave of [-0.18 * w, 0.18 * w]) {
        g.line([[stave, -h], [1.3 * stave, -h / 2], [stave, 0]], INK, 3, { smooth: true, alpha: 0.3 })
      }
      shadow(g, 0.18 * w, -h, w, h)
      for (const hoop of [-0.8 * h, -0.2 * h]) strip(g, [[-w, hoop], [w, hoop]], 6, IRON, 3.5)
    })
    g.ellipse(0, -h, end, 7, C.woodDark, { lw: 5 })
  })
}

export function watermill(g: Pen) {
  sandstone(g, 204, 206, 234, 287)
  hippedRoof(g, [[188, 212], [238, 104], [404, 104], [454, 212]], ROOF, 0.15, [[404, 96], [470, 220], [384, 220]])
  leaded(g, 312, 238, 54, 56)
  boardDoor(g, 390, 58, 96, [390])

  // A wooden channel brings the stream to the top of the wheel.
  g.rect(44, 154, 14, 250, 3, C.woodDark, { lw: 5 })
  g.path('M36 134 H152 Q200 138 206 206 L184 214 Q180 160 142 156 H36 Z', C.water, { lw: 5 })
  g.rect(28, 148, 122, 20, 5, C.wood, { lw: 5.5 })
  g.at(168, 286, () => millWheel(g))
  moat(g, 30, 312, 382)
  puff(g, [[94, 384, 15], [112, 378, 12], [230, 380, 14], [248, 386, 11]], C.white, { lw: 4.5 })

  for (const x of [346, 438]) tuft(g, x, GROUND, 0.8)
}

function millWheel(g: Pen) {
  sticks(g, around(8, 0.2).map((angle): Point[] => [[0, 0], polar(0, 0, 96, angle)]), C.wood, 9, 4.5)
  for (const rot of around(16)) g.at(0, 0, () => g.rect(94, -11, 36, 22, 4, C.woodLight, { lw: 5 }), { rot })
  tube(g, ctx => ctx.arc(0, 0, 94, 0, TAU), 14, C.wood)
  g.circle(0, 0, 24, C.woodDark)
  g.circle(0, 0, 9, IRON, { lw: 4 })
}
