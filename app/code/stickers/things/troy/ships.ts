// The black ships of the Greeks: one hauled up on the beach, and the fleet at sea.
import { C, lerp, mound, type Pen, type Point, scaled, SCARLET, shaped, tuft, warship } from '../kit'
import { SAND, SEA, SEA_LIGHT } from './props'

export function beachedShip(g: Pen) {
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

/** From the back: the further off a ship is, the higher and smaller it is, on paler water. No sail hides a hull. */
const FLEET: { size: number; sea: string; ships: [x: number, y: number, stripe: string][] }[] = [
  { size: 0.26, sea: '#8fd8ff', ships: [[240, 116, SCARLET], [78, 134, C.navy], [396, 138, SAFFRON]] },
  { size: 0.35, sea: '#5cbff0', ships: [[322, 230, C.navy], [158, 248, SAFFRON]] },
  { size: 0.47, sea: SEA, ships: [[352, 384, SAFFRON], [116, 402, SCARLET]] },
]

export function fleet(g: Pen) {
  for (const { size, sea, ships } of FLEET) {
    for (const [x, y, stripe] of ships) {
      scaled(g, x, y, size, p => {
        warship(p, { stripe, rigging: false })
        swell(p, 208, sea)
      }, { lw: 5.5 })
    }
  }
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
