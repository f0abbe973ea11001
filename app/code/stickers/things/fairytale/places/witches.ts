// Where witches live: a crooked cottage, and a hut that walks on chicken's legs.
import {
  C, CX, cut, darker, FLAT, GROUND, glow, INK, type Pen, type Point, pane, puff, shaped, stones, swept, tuft, twinkles,
} from '../../kit'
import { creases } from '../props'
import { buttonToadstool, EERIE_GLOW, LIT_WINDOW, logWall } from './props'

const WALL = '#a07fdc'
const ROOF = '#4b3b70'
const CHIMNEY = '#8a6f9e'
const DOOR = '#3d8f5a'
const GREEN_LIGHT = '#e2ff9a'
const SCALES = '#ffb02e'
const FEATHERS = '#c98a5a'

export function drawCrookedCottage(g: Pen) {
  g.limb([[178, 200], [166, 126], [191, 86]], 30, CHIMNEY, { cap: 'butt' })
  g.rect(168, 74, 48, 22, 6, darker(CHIMNEY, 0.15), { lw: 5.5 })
  puff(g, [[184, 54, 17], [166, 42, 15], [150, 32, 12]], '#b9f27a', { lw: 5 })

  cut(g, [[108, GROUND], [128, 252], [348, 236], [376, GROUND]], WALL, () => {
    g.poly([[320, 230], [400, 230], [400, 440], [346, 440]], darker(WALL, 0.12), FLAT)
    stones(g, darker(WALL, 0.1), [[150, 300, 26], [252, 268, 24], [140, 370, 22], [316, 380, 26], [250, 400, 20]], 13)
  })

  glow(g, 302, 316, 66, EERIE_GLOW, 0.4)
  g.circle(302, 316, 34, GREEN_LIGHT)
  g.path('M270 322 L334 308 M298 284 L306 348', null, { lw: 5 })

  cut(g, [[172, GROUND], [166, 328], [196, 292], [228, 326], [232, GROUND]], DOOR, () => {
    creases(g, 'M198 300 L200 420', 0.3, 3)
    for (const y of [340, 386]) g.rect(150, y, 100, 12, 0, darker(DOOR, 0.2), FLAT)
  })
  g.circle(218, 368, 6, C.gold, { lw: 3.5 })

  const droopingRoof = 'M86 270 Q180 200 246 78 Q284 26 334 50 Q364 66 350 92 Q330 70 306 96 Q326 190 398 248 Z'
  shaped(g, droopingRoof, ROOF, () => {
    g.path('M290 96 Q296 190 332 260 H410 V96 Z', darker(ROOF, 0.12), FLAT)
    patch(g, 190, 222, 40, 30, 0.2, '#7a5fa8')
    patch(g, 270, 176, 34, 28, -0.15, '#3f6b5a')
    patch(g, 300, 226, 36, 26, 0.1, '#8a5a2b')
  })
  g.ellipse(262, 128, 15, 20, GREEN_LIGHT, { lw: 5 })
  g.line([[262, 110], [262, 146]], INK, 4)

  buttonToadstool(g, 92, GROUND, 1, C.purple)
  buttonToadstool(g, 70, GROUND, 0.7, C.purple)
  tuft(g, 400, GROUND, 0.8)
}

function patch(g: Pen, x: number, y: number, w: number, h: number, rot: number, color: string) {
  g.at(x, y, () => {
    g.rect(-w / 2, -h / 2, w, h, 3, color, { lw: 4 })
    for (const out of [6 - w / 2, w / 2 - 6]) g.line([[out, -h / 2 - 4], [out, -h / 2 + 5]], INK, 3)
  }, { rot })
}

export function drawChickenHut(g: Pen) {
  chickenLeg(g, [196, 300], [160, 336], [118, 400])
  chickenLeg(g, [284, 300], [292, 340], [330, 400])
  g.at(196, 288, () => thigh(g), { rot: 0.5 })
  g.at(284, 288, () => thigh(g), { rot: -0.2 })

  g.rect(302, 70, 34, 60, 4, C.brick)
  puff(g, [[321, 51, 14], [307, 39, 12]], C.white, { lw: 4.5 })

  logWall(g, 104, 165, 270, 4)
  shingledRoof(g)
  carvedWindow(g)
  twinkles(g, [[52, 96, 14], [430, 230, 12]])
}

function chickenLeg(g: Pen, hip: Point, ankle: Point, foot: Point) {
  g.at(...foot, () => {
    for (const [x, y] of [[-40, 6], [46, -14], [52, 6], [18, 15]]) {
      g.path('M0 -5 Q12 -4 17 5 Q8 4 0 5 Z', INK, { x, y, flip: x < 0, lw: 2 })
      g.limb([[0, 0], [x, y]], 9, SCALES, { lw: 4 })
    }
  })
  g.limb([hip, ankle, foot], 17, SCALES)
  for (const t of [0.5, 0.61, 0.72, 0.83, 0.94]) {
    const [x, y] = swept(hip, ankle, foot, t)
    g.line([[x - 9, y], [x + 9, y]], INK, 3, { alpha: 0.4 })
  }
}

function thigh(g: Pen) {
  g.path('M-36 -40 Q-46 4 -30 46 Q-16 42 -11 26 Q-8 48 2 60 Q13 48 13 24 Q20 38 32 42 Q46 4 36 -40 Z', FEATHERS)
  creases(g, 'M-15 2 q7 12 14 0 M6 8 q7 12 14 0', 0.4)
}

function shingledRoof(g: Pen) {
  cut(g, [[84, 162], [CX, 58], [396, 162]], '#8a5a34', () => {
    for (let row = 0; row < 4; row++) {
      const y = 86 + 22 * row
      for (let x = 60 + 14 * (row % 2); x < 420; x += 28) g.line([[x, y], [x, y + 18]], INK, 3, { alpha: 0.3 })
      g.line([[40, y + 18], [440, y + 18]], INK, 3, { alpha: 0.3 })
    }
  })
  g.mirror(CX, () => g.limb([[78, 166], [CX, 54]], 8, C.cream, { lw: 4.5 }))
}

/** Its gable stands in front of the eaves, which would hide it. */
function carvedWindow(g: Pen) {
  cut(g, [[194, 166], [CX, 132], [286, 166], [286, 248], [194, 248]], C.blue, () => {
    for (let x = 200; x <= 284; x += 14) g.circle(x, 246, 5, C.white, FLAT)
  }, { lw: 5.5 })
  g.circle(CX, 152, 6, C.white, { lw: 3 })
  pane(g, 208, 170, 64, 64, LIT_WINDOW, 4, 5)
  for (const x of [183, 279]) g.rect(x, 168, 18, 68, 4, C.red, { lw: 4.5 })
}
