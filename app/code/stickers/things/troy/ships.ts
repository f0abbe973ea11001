// The black ships of the Greeks: one hauled up on the beach, and the fleet at sea.
import {
  C, CX, H, lerp, mound, type Pen, type Point, scaled, SCARLET, shaped, tuft, W, warship, type WarshipOptions,
} from '../kit'
import { SAND, SEA, SEA_LIGHT } from './props'

/** The same ship, once it is afloat. */
const AFLOAT: { readonly [look: string]: WarshipOptions } = {
  sailing: { stripe: SCARLET },
  rowing: { sail: 'furled', stripe: C.navy, canvas: '#cfe4f7', oars: true },
}

export function beachedShip(g: Pen, look: string) {
  if (AFLOAT[look]) {
    g.at(232, 376, () => warship(g, AFLOAT[look]))
    return
  }
  g.at(232, 350, () => warship(g, { sail: 'furled' }))
  for (const x of [150, 236, 322]) {
    for (const foot of [x - 18, x + 18]) g.limb([[foot, 404], [x, 346]], 11, C.wood, { lw: 5 })
  }
  ladder(g)

  mound(g, [[12, 420], [40, 398], [140, 386], [300, 384], [420, 392], [468, 420]], SAND)
  for (const [x, y] of [[180, 404], [300, 400], [380, 410]]) g.ellipse(x, y, 7, 4, '#e0c283', { lw: 3 })
  tuft(g, 30, 418, 0.7, '#9fbf5a')
  tuft(g, 446, 418, 0.8, '#9fbf5a')
}

function ladder(g: Pen) {
  const rung = (k: number): Point[] => [[lerp(96, 54, k), lerp(268, 404, k)], [lerp(124, 84, k), lerp(272, 408, k)]]
  g.limb([[96, 268], [54, 404]], 8, C.wood, { lw: 5 })
  g.limb([[124, 272], [84, 408]], 8, C.wood, { lw: 5 })
  for (const k of [0.15, 0.32, 0.49, 0.66, 0.83]) g.line(rung(k), C.woodDark, 6)
}

const SAFFRON = '#f0a23a'
const LEAF = '#5da64a'

/** Each ship has its own king: he chose the sail, or lets his men row. */
const KINGS: { readonly [king: string]: WarshipOptions } = {
  red: { stripe: SCARLET },
  navy: { stripe: C.navy, canvas: '#cfe4f7' },
  saffron: { stripe: SAFFRON },
  plain: { stripe: C.cream },
  green: { stripe: LEAF },
  dark: { stripe: '#7a2f3f', canvas: '#c8564f' },
  rowed: { sail: 'furled', stripe: SAFFRON, oars: true },
}

interface Band {
  y: number
  size: number
  sea: string
  /** Far ships fade into the haze over the water. */
  far?: number
  ships: [x: number, king: string, size?: number][]
}

/** From the back: the further off a ship is, the higher and smaller it is, on paler water. No sail hides a hull. */
const FLEET: Band[] = [
  { y: 102, size: 0.22, sea: '#8fd8ff', far: 0.32, ships: [[62, 'plain'], [240, 'navy', 0.85], [418, 'dark']] },
  { y: 226, size: 0.34, sea: '#5cbff0', far: 0.1, ships: [[150, 'rowed'], [334, 'green', 1.08]] },
  { y: 396, size: 0.47, sea: SEA, ships: [[116, 'red', 1.06], [356, 'saffron', 0.92]] },
]

/** So many that nobody can count them, in a low line along the horizon. */
const FAR_FLEET: Band[] = [
  {
    y: 370, size: 0.07, sea: '#a9dcf5', far: 0.5,
    ships: [
      [36, 'plain'], [68, 'navy', 0.8], [98, 'dark'], [130, 'plain'], [160, 'red', 0.9], [194, 'navy'], [224, 'plain', 0.8],
      [256, 'dark'], [288, 'green', 0.9], [320, 'plain'], [352, 'navy', 0.8], [384, 'dark'], [414, 'plain'], [444, 'red', 0.8],
    ],
  },
  {
    y: 386, size: 0.09, sea: '#83cdf0', far: 0.3,
    ships: [
      [52, 'red'], [96, 'plain', 0.85], [140, 'rowed'], [186, 'saffron'], [232, 'navy', 0.9], [276, 'plain'],
      [322, 'dark', 0.85], [366, 'rowed'], [404, 'green', 0.9], [438, 'plain', 0.8],
    ],
  },
  {
    y: 404, size: 0.12, sea: '#5cbff0', far: 0.12,
    ships: [
      [46, 'green', 0.95], [114, 'navy'], [166, 'plain', 0.8], [216, 'red', 1.1], [282, 'rowed', 0.9], [342, 'saffron', 1.05],
      [398, 'plain', 0.8], [440, 'navy', 0.85],
    ],
  },
]

export function fleet(g: Pen, look: string) {
  if (look === 'near') return threeShips(g)
  const lw = look === 'far' ? 2.4 : 5.5
  for (const { y, size, sea, far = 0, ships } of look === 'far' ? FAR_FLEET : FLEET) {
    for (const [x, king, grown = 1] of ships) {
      const ship = (p: Pen) => warship(p, { ...KINGS[king], rigging: false })
      scaled(g, x, y, size * grown, ship, { lw })
    }
    const waves = look === 'far' ? 0.2 : 0.45
    scaled(g, CX, y, waves, p => swell(p, 208 / waves, sea), { lw })
    haze(g, sea, far)
  }
}

/** With no water of their own, for a sea of any colour. */
function threeShips(g: Pen) {
  for (const [x, y, size, king] of [[122, 214, 0.5, 'navy'], [350, 226, 0.54, 'saffron'], [228, 388, 0.72, 'red']] as const)
    scaled(g, x, y, size, p => warship(p, { ...KINGS[king], rigging: false, oars: true }), { lw: 5.5 })
}

/** A veil over all that is drawn so far, and over nothing else. */
export function haze({ ctx }: Pen, color: string, alpha: number) {
  ctx.save()
  ctx.globalCompositeOperation = 'source-atop'
  ctx.globalAlpha = alpha
  ctx.fillStyle = color
  ctx.fillRect(0, 0, W, H)
  ctx.restore()
}

const WAVE = 53

/** A band of sea with its waterline through (0, 0), in whole waves that reach at least `half` each way. */
function swell(g: Pen, half: number, color: string) {
  const count = Math.ceil((2 * half) / WAVE)
  const end = (WAVE * count) / 2
  const waves = Array.from({ length: count }, (_, i) => WAVE * i - end)
  const surface = waves.map(x => `Q${x + WAVE / 2} -30 ${x + WAVE} -8`).join(' ')
  shaped(g, `M${-end} -8 ${surface} Q${0.86 * end} 44 ${0.5 * end} 44 H${-0.5 * end} Q${-0.86 * end} 44 ${-end} -8 Z`, color, () => {
    // One path for each kind: the furthest band alone has 27 waves.
    const crests = waves.map(x => `M${x + 7} -4 Q${x + WAVE / 2} -22 ${x + WAVE - 7} -4`)
    const streaks = waves.filter((_, i) => i % 3 === 0).map(x => `M${x + 20} 16 h70`)
    g.path(crests.join(' '), null, { lw: 1.1 * g.lw, ink: C.white })
    g.path(streaks.join(' '), null, { lw: 0.6 * g.lw, ink: SEA_LIGHT })
  })
}
