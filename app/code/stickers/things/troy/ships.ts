// The black ships of the Greeks: one hauled up on the beach, and the fleet at sea.
import {
  BARE, BRONZE, C, CX, INK, lerp, lighter, type Lump, mound, type Pen, type Point, polar, puff, scaled, SCARLET,
  shaped, tuft, wash,
} from '../kit'
import { BLACK, SAND, SEA, SEA_LIGHT } from './props'

const PITCH = '#2f2a4f'
const SAFFRON = '#f0a23a'

interface ShipOptions {
  sail?: 'full' | 'furled'
  stripe?: string
  rigging?: boolean
}

/** A warship with the middle of its keel on (0, 0). Its thin lines follow the pen's, for small copies. */
function warship(g: Pen, { sail = 'full', stripe = SAFFRON, rigging = true }: ShipOptions) {
  const { lw } = g
  g.rect(-8, -330, 16, 244, 6, C.woodDark)
  if (sail === 'full') fullSail(g, stripe)
  else furledSail(g, stripe)
  if (rigging) g.line([[-168, -98], [0, -326], [180, -104]], INK, 0.5 * lw)

  const coil = Array.from({ length: 13 }, (_, i) => polar(-150, -170, 34 - 2.2 * i, Math.PI + 0.38 * i))
  const sternCurl: Point[] = [[-160, -60], [-182, -110], [-183, -150], ...coil]
  g.limb(sternCurl, 17, PITCH)
  g.line(sternCurl, lighter(PITCH, 0.22), 6, { smooth: true }) // pitch is too near ink to show its coil unlit

  const hull = `M-150 -100 Q10 -80 168 -104 L190 -136 Q188 -64 174 -24 Q140 0 60 0 H-90 Q-158 -4 -176 -64
    Q-170 -90 -150 -100 Z`
  shaped(g, hull, PITCH, () => {
    g.line([[-180, -86], [0, -70], [190, -94]], '#e2574c', 14, { smooth: true })
    g.line([[-170, -28], [176, -28]], lighter(PITCH, 0.12), 5)
    for (let port = -112; port <= 98; port += 30) g.circle(port, -50, 6, '#141024', BARE)
  })

  paintedEye(g)
  g.poly([[168, -42], [216, -24], [166, -8]], BRONZE, { lw: 0.8 * lw })
}

function fullSail(g: Pen, stripe: string) {
  const sail = 'M-104 -294 Q0 -310 104 -294 Q150 -212 102 -134 Q0 -116 -102 -134 Q-150 -212 -104 -294 Z'
  shaped(g, sail, C.cream, () => {
    for (let x = -140; x <= 140; x += 56) g.rect(x, -330, 28, 230, 0, stripe, BARE)
    g.ellipse(80, -200, 70, 110, BLACK, wash(0.08))
  })
  g.limb([[-120, -294], [0, -314], [120, -294]], 10, C.woodDark, { lw: 0.7 * g.lw })
}

function furledSail(g: Pen, stripe: string) {
  const roll = Array.from({ length: 6 }, (_, i): Lump => [-110 + 44 * i, -262 + 3 * Math.abs(i - 2.5), 25])
  const inside = () => {
    for (let x = -150; x <= 114; x += 44) g.rect(x, -300, 18, 80, 0, stripe, BARE)
    g.rect(-150, -254, 300, 40, 0, BLACK, wash(0.08))
  }
  puff(g, roll, C.cream, { inside })
  for (let i = 0; i < 5; i++) g.rect(-92 + 44 * i, -288, 9, 50, 4, C.rope, { lw: 0.5 * g.lw })
  g.limb([[-136, -280], [0, -294], [136, -280]], 10, C.woodDark, { lw: 0.7 * g.lw })
}

function paintedEye(g: Pen) {
  shaped(g, 'M114 -66 Q144 -90 172 -68 Q144 -46 114 -66 Z', C.white, () => {
    g.circle(145, -68, 11, C.blue, { lw: 3.5 })
    g.circle(146, -68, 5.5, INK, BARE)
    g.circle(142, -72, 2.5, C.white, BARE)
  }, { lw: 0.7 * g.lw })
  g.line([[116, -84], [144, -98], [170, -88]], INK, 0.65 * g.lw, { smooth: true })
}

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

/** From the back: the further off a row is, the higher, smaller and paler. */
const FLEET: { y: number; size: number; sea: string; ships: [x: number, stripe: string][] }[] = [
  { y: 150, size: 0.3, sea: '#8fd8ff', ships: [[100, C.navy], [240, SCARLET], [380, SAFFRON]] },
  { y: 262, size: 0.4, sea: '#5cbff0', ships: [[164, SAFFRON], [334, C.navy]] },
  { y: 392, size: 0.52, sea: SEA, ships: [[120, SCARLET], [344, SAFFRON]] },
]

export function fleet(g: Pen) {
  for (const { y, size, sea, ships } of FLEET) {
    for (const [x, stripe] of ships) scaled(g, x, y, size, p => warship(p, { stripe, rigging: false }), { lw: 6 })
    scaled(g, CX, y, size, p => swell(p, 208 / size, sea), { lw: 6 })
  }
}

const WAVE = 53

/** A band of sea with its waterline through (0, 0), in whole waves that reach at least `half` each way. */
function swell(g: Pen, half: number, color: string) {
  const count = Math.ceil((2 * half) / WAVE)
  const end = (WAVE * count) / 2
  const waves = Array.from({ length: count }, (_, i) => WAVE * i - end)
  const surface = waves.map(x => `Q${x + WAVE / 2} -30 ${x + WAVE} -8`).join(' ')
  shaped(g, `M${-end} 30 V-8 ${surface} V30 Q0 44 ${-end} 30 Z`, color, () => {
    // One path for each kind: the furthest band alone has 27 waves.
    const crests = waves.map(x => `M${x + 7} -4 Q${x + WAVE / 2} -22 ${x + WAVE - 7} -4`)
    const streaks = waves.filter((_, i) => i % 3 === 0).map(x => `M${x + 20} 16 h70`)
    g.path(crests.join(' '), null, { lw: 1.1 * g.lw, ink: C.white })
    g.path(streaks.join(' '), null, { lw: 0.6 * g.lw, ink: SEA_LIGHT })
  })
}
