// What the cloud turns into when a story needs a closer look: the white cloud of a thought, empty or with a wish
// in it, and round pictures of what is too small to be seen from where everybody stands.
import { wreath } from '../ancient/belongings/wreaths'
import {
  BARE, C, CX, darker, gem, INK, type Lump, type Pen, puff, scaled, SCARLET, shaped, SKIN_TONES, sparkle, twinkles,
  wash,
} from '../kit'

const SKIN = SKIN_TONES[1]
const BLUSH = '#ff5a8c'

export const VISIONS: { readonly [look: string]: (g: Pen) => void } = {
  thought,
  crown(g) {
    thought(g)
    scaled(g, CX, 178, 1, crown)
  },
  victory(g) {
    thought(g)
    scaled(g, CX, 168, 0.66, p => wreath(p, '#4bbf4f', C.trunk, SCARLET))
    scaled(g, CX, 166, 0.9, crossedSwords)
  },
  heel: g => closeLook(g, '#4b51a8', wetFoot),
  crying: g => closeLook(g, '#bfe6ff', p => baby(p, true)),
  laughing: g => closeLook(g, '#ffe9a8', p => baby(p, false)),
}

const BILLOWS: Lump[] = [
  [240, 172, 150], [112, 150, 78], [368, 150, 78], [160, 84, 66], [250, 72, 62], [334, 90, 62], [92, 218, 66],
  [388, 218, 66], [170, 268, 70], [310, 268, 70], [240, 280, 66],
]

function thought(g: Pen) {
  puff(g, BILLOWS, C.white, { inside: () => g.ellipse(240, 340, 220, 46, '#dcebff', BARE) })
  g.circle(240, 372, 17, C.white)
  g.circle(240, 408, 10, C.white)
}

function crown(g: Pen) {
  const gold = 'M-112 74 L-132 -58 L-66 4 L0 -96 L66 4 L132 -58 L112 74 Q0 98 -112 74 Z'
  shaped(g, gold, C.gold, () => {
    g.path('M-124 34 Q0 62 124 34 V110 H-124 Z', C.goldDark, wash(0.55))
    g.line([[-92, -4], [-84, 24]], C.goldLight, 10)
  })
  for (const [x, y] of [[-132, -62], [0, -102], [132, -62]]) g.circle(x, y, 15, C.goldLight)
  gem(g, 0, 56, 17, C.red)
  for (const x of [-62, 62]) g.circle(x, 52, 11, C.blue, { lw: 5 })
  twinkles(g, [[-104, -104, 18, C.yellow], [96, -112, 15, C.yellow]])
}

function crossedSwords(g: Pen) {
  for (const side of [-1, 1]) {
    g.at(0, 0, () => {
      shaped(g, 'M-13 44 V-92 L0 -118 L13 -92 V44 Z', C.metalLight, () => g.rect(0, -130, 30, 180, 0, C.metal, BARE))
      g.rect(-9, 48, 18, 40, 6, C.wood, { lw: 5 })
      g.rect(-34, 38, 68, 16, 7, C.gold, { lw: 5 })
      g.circle(0, 92, 11, C.gold, { lw: 5 })
    }, { rot: 0.72 * side })
  }
}

const ROUND = { x: CX, y: 214, r: 190 }

/** A round picture in a golden frame. */
function closeLook(g: Pen, color: string, inside: (g: Pen) => void) {
  const { x, y, r } = ROUND
  g.circle(x, y, r + 12, C.gold)
  g.clip(ctx => ctx.arc(x, y, r - 4, 0, 7), () => {
    g.circle(x, y, r, color, BARE)
    g.circle(x, y, 0.74 * r, C.white, wash(0.14))
    inside(g)
  })
  g.circle(x, y, r - 4, undefined, { lw: 6 })
}

/** Where the heel is, which no water has touched. */
const HEEL = { x: 318, y: 300, r: 36 }

function wetFoot(g: Pen) {
  const foot = `M212 -10 L216 150 Q206 214 150 240 Q96 256 84 288 Q78 330 128 334 L300 338
    Q352 336 352 290 Q350 262 334 232 Q322 190 326 -10 Z`
  const wet = '#8fe8ee'
  shaped(g, foot, wet, () => {
    g.path('M330 -10 Q300 130 316 214 Q340 300 300 350 H380 V-10 Z', darker(wet, 0.1), BARE)
    g.line([[236, 20], [240, 150], [226, 200]], C.white, 13, { smooth: true, alpha: 0.8 })
    g.circle(HEEL.x, HEEL.y, HEEL.r, SKIN, BARE)
  })
  for (const [x, y] of [[112, 276], [136, 264], [160, 256]]) g.line([[x, y], [x + 5, y + 16]], INK, 5)
  for (const [x, y, r] of [[150, 300, 9], [210, 290, 11], [262, 100, 10], [290, 170, 8], [246, 236, 9]]) {
    g.circle(x, y, r, '#e6fdff', { lw: 4 })
  }
  twinkles(g, [[118, 180, 20], [170, 120, 13], [372, 120, 15], [96, 232, 10]])

  g.circle(HEEL.x, HEEL.y, HEEL.r + 13, undefined, { lw: 18 })
  g.circle(HEEL.x, HEEL.y, HEEL.r + 13, undefined, { lw: 9, ink: C.yellow })
}

function baby(g: Pen, cries: boolean) {
  const [x, y] = [CX, 216]
  g.path('M60 440 Q64 280 150 268 H330 Q416 280 420 440 Z', C.cream)
  g.line([[78, 356], [240, 384], [402, 356]], C.blue, 15, { smooth: true })
  g.mirror(x, () => g.circle(x + 116, y + 6, 24, SKIN))
  g.circle(x, y, 118, SKIN)
  g.path('M226 100 C170 116 190 164 226 152 Q250 142 238 124', null, { lw: 13 })

  g.mirror(x, () => {
    g.circle(x + 76, y + 40, 21, BLUSH, wash(0.35))
    if (cries) {
      g.path(`M${x + 72} ${y - 20} L${x + 32} ${y - 6} L${x + 72} ${y + 8}`, null, { lw: 10 })
      g.path(`M${x + 74} ${y + 18} Q${x + 104} ${y + 62} ${x + 76} ${y + 74} Q${x + 50} ${y + 62} ${x + 74} ${y + 18} Z`, C.water, { lw: 5 })
    } else g.path(`M${x + 30} ${y + 4} Q${x + 52} ${y - 28} ${x + 74} ${y + 4}`, null, { lw: 10 })
  })
  const mouth = cries
    ? `M198 ${y + 80} Q196 ${y + 30} 240 ${y + 28} Q284 ${y + 30} 282 ${y + 80} Q240 ${y + 96} 198 ${y + 80} Z`
    : `M188 ${y + 30} H292 Q288 ${y + 88} 240 ${y + 90} Q192 ${y + 88} 188 ${y + 30} Z`
  shaped(g, mouth, '#9c2747', () => g.ellipse(x, y + 90, 34, 20, '#ff7d8e', BARE))
  if (!cries) sparkle(g, 96, 100, 18, C.white)
}

/** A splash in the river, in front of whoever is bathing in it. */
export function splash(g: Pen) {
  const water = `M14 352 Q48 300 86 330 Q112 262 150 322 Q196 300 240 326 Q284 300 330 322
    Q366 262 394 330 Q432 300 466 352 Q470 396 400 408 Q240 424 80 408 Q10 396 14 352 Z`
  shaped(g, water, '#74e6da', () => {
    g.ellipse(CX, 398, 200, 26, '#4fd0cb', BARE)
    for (const [x, y, w] of [[90, 366, 70], [210, 352, 90], [340, 372, 60]]) g.line([[x, y], [x + w, y]], C.white, 7)
  })
}
