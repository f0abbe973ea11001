// Two clouds of dust that tumble as they run: one with a scuffle inside, and one that follows a chariot.
import {
  around, BARE, BRONZE, BRONZE_DARK, BRONZE_LIGHT, C, CX, darker, INK, joined, type Lump, type Pen, type Point,
  polar, puff, scaled, SCARLET, shaped, SKIN_TONES, swirl, traceBand, W, wash,
} from '../kit'
import { LEATHER, LEATHER_DARK, NIGHT_BLUE, SEA_BLUE } from './props'

const DUST = '#efe0bf'
const DUST_SHADE = '#d9c398'

/** 0 at rest, then 1 and 2 for the two steps of a run. */
const turnOf = (look: string) => ['run1', 'run2'].indexOf(look) + 1

/** What sticks out of the scuffle. Each is drawn pointing right from (0, 0), `reach` from the middle. */
const BITS = {
  hand: { draw: wavingHand, reach: 146 },
  foot: { draw: sandalledFoot, reach: 142 },
  crest: { draw: crestedTop, reach: 150 },
  spear: { draw: spearPoint, reach: 136 },
  shield: { draw: roundShield, reach: 164 },
}

/** For each turn, the direction in which each bit sticks out. */
const TUMBLES: [keyof typeof BITS, number][][] = [
  [['hand', -2.2], ['crest', 1.95], ['spear', 0.22], ['foot', 1.15], ['shield', 2.75], ['foot', -1.2]],
  [['hand', -2.3], ['crest', -0.55], ['spear', 2.95], ['foot', 0.7], ['shield', 1.75], ['foot', -1.55]],
  [['hand', 0.4], ['crest', -1.55], ['spear', -2.7], ['foot', 2.3], ['shield', -0.3], ['foot', 1.3]],
]

/** For each turn, where the loose puffs fly: between the bits, since on one a puff looks like a hole. */
const GAPS = [[0.7, 3.42, 5.68], [2.45, 3.5, 0.2], [2.8, 4, 5.4]]

export function scuffleCloud(g: Pen, look: string) {
  scaled(g, CX, 222, 0.74, p => drawScuffle(p, turnOf(look)))
}

function drawScuffle(g: Pen, turn: number) {
  for (const [name, rot] of TUMBLES[turn]) {
    const { draw, reach } = BITS[name]
    g.at(reach * Math.cos(rot), 0.94 * reach * Math.sin(rot), () => draw(g), { rot })
  }

  const lumps = around(9, 0.36 * turn).map((a, i): Lump => [
    112 * Math.cos(a), 104 * Math.sin(a), 48 + 9 * ((i + turn) % 3),
  ])
  const curls = [[-56, 10, 52, 0], [58, -40, 44, 2], [26, 74, 40, 4], [-30, -88, 30, 1]]
  const inside = () => {
    g.circle(56, 70, 160, DUST_SHADE, BARE)
    g.circle(-70, -78, 66, C.white, wash(0.45))
    for (const [x, y, r, start] of curls) swirl(g, x, y, r, start + 1.3 * turn)
  }
  puff(g, [[0, 0, 116], ...lumps], DUST, { inside })

  for (const [i, a] of GAPS[turn].entries()) g.circle(200 * Math.cos(a), 180 * Math.sin(a), 18 - 3 * i, DUST)
  for (let i = 0; i < 4; i++) {
    const rot = -0.4 + 1.6 * i + 0.55 * turn
    g.star(150 * Math.cos(rot), 140 * Math.sin(rot), 22, 10, 5, C.yellow, { lw: 5, rot })
  }
}

function wavingHand(g: Pen) {
  const skin = SKIN_TONES[2]
  const fingers = [[-0.85, 40], [-0.29, 48], [0.27, 48], [0.83, 41]].map(([a, length]) => [
    polar(98, 0, 12, a), polar(98, 0, length, a),
  ])
  const thumb: Point[] = [[90, 10], [88, 36]]
  const hand = (color: string, edge: number) => {
    g.line([[60, 0], [96, 0]], color, 22 + 2 * edge)
    for (const finger of [...fingers, thumb]) g.line(finger, color, 13 + 2 * edge)
    g.circle(98, 0, 22 + edge, color, BARE)
  }
  hand(INK, 0.85 * g.lw)
  hand(skin, 0)
  g.limb([[0, 0], [44, 0]], 32, SEA_BLUE)
  for (const s of [-1, 1]) g.line([[128, 56 * s], [150, 46 * s], [162, 26 * s]], INK, 4.5, { smooth: true })
}

function sandalledFoot(g: Pen) {
  const skin = SKIN_TONES[4]
  g.at(98, 0, () => {
    const leg = 'M-98 -13 H-32 Q-16 -13 -14 -28 Q-12 -50 12 -50 V18 Q0 22 -16 13 H-98 Z'
    joined(g, [leg], skin)
    g.clip(leg, () => g.path('M-16 -30 H14 M-22 -14 L14 -2 M-22 -14 V18', null, { lw: 7, ink: LEATHER }))
    g.rect(12, -56, 15, 80, 6, LEATHER_DARK, { lw: 0.75 * g.lw })
  })
}

function crestedTop(g: Pen) {
  shaped(g, ctx => traceBand(ctx, 10, 0, 48, 90, -1.25, 1.25), SCARLET, () => {
    for (let i = -8; i <= 8; i++) {
      g.line([polar(10, 0, 48, 0.15 * i), polar(10, 0, 92, 0.15 * i)], darker(SCARLET, 0.16), 4)
    }
  })
  shaped(g, 'M6 -56 A50 56 0 0 1 6 56 Z', BRONZE, () => g.ellipse(40, 26, 30, 40, BRONZE_DARK, wash(0.4)))
}

function spearPoint(g: Pen) {
  g.rect(-30, -8, 150, 16, 8, C.wood)
  const blade = 'M112 -8 L122 -26 L174 0 L122 26 L112 8 Z'
  shaped(g, blade, BRONZE_LIGHT, () => g.rect(100, 0, 90, 40, 0, BRONZE, BARE))
  g.rect(108, -10, 16, 20, 5, BRONZE_DARK, { lw: 4.5 })
}

function roundShield(g: Pen) {
  g.circle(42, 0, 62, BRONZE)
  g.circle(42, 0, 46, NIGHT_BLUE, { lw: 5 })
  g.circle(42, 0, 16, BRONZE_LIGHT, { lw: 4.5 })
}

const BILLOWS: Lump[] = [
  [410, 390, 26], [356, 376, 40], [290, 356, 52], [216, 336, 62], [140, 330, 58],
  [76, 350, 44], [186, 384, 44], [306, 394, 34], [110, 270, 40], [190, 262, 34],
]

/** These keep still, and close the chinks between the billows and along the ground. */
const CORE: Lump[] = [
  [136, 302, 44], [186, 298, 36], [126, 388, 38], [160, 396, 34], [250, 388, 42], [330, 396, 34], [384, 398, 28],
]

/** For each turn, the puffs that have come loose. */
const LOOSE_PUFFS: Lump[][] = [
  [[36, 262, 15], [72, 206, 12], [446, 340, 8]],
  [[40, 250, 16], [70, 196, 11], [440, 330, 9]],
  [[30, 280, 13], [64, 214, 15], [452, 352, 8]],
]

export function dustCloud(g: Pen, look: string) {
  const turn = turnOf(look)
  const drift = turn === 1 ? -6 : 6
  const billow = ([x, y, r]: Lump, i: number): Lump =>
    (i + turn) % 2 ? [x + drift, y - 6, 1.16 * r] : [x + drift, y + 4, 0.86 * r]
  const inside = () => {
    g.rect(0, 360, W, 60, 0, DUST_SHADE, BARE)
    g.circle(150, 280, 50, C.white, wash(0.4))
    swirl(g, 200, 320, 34, 1.4 * turn)
    swirl(g, 320, 360, 26, 2 + 1.4 * turn)
    // Round billows, or it would pass for a dune.
    for (const [x, y, r, from] of [[92, 352, 40, 3.4], [246, 330, 44, 3.9], [346, 384, 30, 3.8], [172, 282, 34, 0.1]]) {
      g.path(ctx => ctx.arc(x + 4 * turn, y, r, from, from + 1.7), null, { lw: 5, alpha: 0.35 })
    }
  }
  puff(g, [...CORE, ...(turn ? BILLOWS.map(billow) : BILLOWS)], DUST, { floor: 412, inside })

  for (const [x, y, r] of LOOSE_PUFFS[turn]) g.circle(x, y, r, DUST)
  // Grit flies up with it.
  for (const [x, y, r] of [[250, 236, 7], [292, 262, 5], [330, 286, 7], [376, 312, 5], [226, 196, 5]]) {
    g.circle(x + 6 * turn, y - 5 * turn, r, '#b99a6e', { lw: 4 })
  }
}
