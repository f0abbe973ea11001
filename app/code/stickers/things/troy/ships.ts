// The black ships of the Greeks: one hauled up on the beach, and the fleet at sea.
import {
  C, type Ctx, CX, curve, FLAT, H, lerp, mound, paced, type Pen, type Point, scaled, SCARLET, shaped, tuft, W, warship,
  type WarshipOptions,
} from '../kit'
import { person } from './people'
import { SAND, SEA } from './props'

/** Who is on board, from the stern to the bow. */
const crew = (...people: [id: string, x: number, look?: string, flip?: boolean][]) => (g: Pen) => {
  for (const [id, x, look, flip] of people) person(g, id, x, -22, 0.6, { look, flip })
}

/** The same ship, once it is afloat. */
const AFLOAT: { readonly [look: string]: WarshipOptions } = {
  sailing: { stripe: SCARLET },
  rowing: { sail: 'furled', stripe: C.navy, canvas: '#cfe4f7', oars: true },
  kings: {
    sail: 'furled', oars: true, crew: crew(['troy-menelaus', -62, 'angry+aside'], ['troy-agamemnon', 52, 'angry+point+aside']),
  },
  homeward: {
    stripe: SCARLET, oars: true, sail: 'furled', crew: crew(['troy-menelaus', -62, 'wave'], ['troy-agamemnon', 52, 'wave']),
  },
  moored: { sail: 'furled', stripe: SCARLET },
  guest: { sail: 'furled', stripe: SCARLET, crew: crew(['troy-paris', 50, 'wave']) },
  sweethearts: {
    sail: 'furled', stripe: SCARLET,
    crew: crew(['troy-helen', -48, 'happy+aside'], ['troy-paris', 54, 'happy+aside+empty', true]),
  },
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
const WINE = '#7a2f3f'

function sun(g: Pen) {
  g.star(0, 0, 72, 38, 10, C.gold, FLAT)
  g.circle(0, 0, 34, C.goldLight, FLAT)
}

function waveBands(g: Pen) {
  for (const y of [-40, 6, 52]) g.path('M-150 0 q25 -34 50 0 t50 0 t50 0 t50 0 t50 0 t50 0', null, { y, lw: 20, ink: C.white })
}

const crossBands = (color: string) => (g: Pen) => {
  for (const y of [-60, 24]) g.rect(-150, y, 300, 40, 0, color, FLAT)
}

/** Each ship has its own king: he chose the sail, or lets his men row. */
const KINGS: { readonly [king: string]: WarshipOptions } = {
  red: { stripe: SCARLET, shields: [C.gold, SCARLET, C.gold, SCARLET, C.gold] },
  navy: { canvas: '#5a86d8', device: waveBands },
  saffron: { canvas: SCARLET, device: sun },
  plain: { device: crossBands(SAFFRON) },
  green: { stripe: LEAF, shields: [C.cream, LEAF, C.cream, LEAF, C.cream] },
  dark: { canvas: '#c8564f', device: crossBands(WINE) },
  rowed: { sail: 'furled', stripe: SAFFRON, oars: true },
}

interface Row {
  y: number
  size: number
  /** How far its water reaches to each side. */
  half: number
  sea: string
  /** Far ships fade into the haze over the water. */
  far?: number
  ships: [x: number, king: string, size?: number][]
}

/** One leads, and the further off the others are, the paler, higher and smaller they come after her. */
const FLEET: Row[] = [
  {
    y: 138, size: 0.24, half: 152, sea: '#b9e6fb', far: 0.34,
    ships: [[102, 'plain'], [240, 'green', 0.9], [374, 'dark']],
  },
  { y: 252, size: 0.4, half: 220, sea: '#72c8f2', far: 0.12, ships: [[92, 'navy'], [380, 'saffron']] },
  { y: 388, size: 0.64, half: 226, sea: SEA, ships: [[232, 'red']] },
]

/** So many that nobody can count them, in a low line along the horizon. */
const FAR_FLEET: Row[] = [
  {
    y: 370, size: 0.07, half: 214, sea: '#bfe6f8', far: 0.62,
    ships: [
      [36, 'plain'], [68, 'navy', 0.8], [98, 'dark'], [130, 'plain'], [160, 'red', 0.9], [194, 'navy'], [224, 'plain', 0.8],
      [256, 'dark'], [288, 'green', 0.9], [320, 'plain'], [352, 'navy', 0.8], [384, 'dark'], [414, 'plain'], [444, 'red', 0.8],
    ],
  },
  {
    y: 386, size: 0.09, half: 217, sea: '#8fd2f2', far: 0.36,
    ships: [
      [52, 'red'], [96, 'plain', 0.85], [140, 'rowed'], [186, 'saffron'], [232, 'navy', 0.9], [276, 'plain'],
      [322, 'dark', 0.85], [366, 'rowed'], [404, 'green', 0.9], [438, 'plain', 0.8],
    ],
  },
  {
    y: 404, size: 0.12, half: 220, sea: '#5cbff0', far: 0.1,
    ships: [
      [46, 'green', 0.95], [114, 'navy'], [166, 'plain', 0.8], [216, 'red', 1.1], [282, 'rowed', 0.9], [342, 'saffron', 1.05],
      [398, 'plain', 0.8], [440, 'navy', 0.85],
    ],
  },
]

export function fleet(g: Pen, look: string) {
  if (look === 'near') return threeShips(g)
  if (look === 'far') return farFleet(g)
  for (const row of FLEET) {
    inRow(g, row, 4 + 3 * row.size)
    haze(g, row.sea, row.far ?? 0)
    swell(g, row)
  }
}

function inRow(g: Pen, { y, size, ships }: Row, lw: number) {
  for (const [x, king, grown = 1] of ships) {
    scaled(g, x, y, size * grown, p => warship(p, { ...KINGS[king], rigging: false }), { lw })
  }
}

/** The strip of waves that a row of ships sails on. It hides their keels, and runs out at both ends. */
function swell(g: Pen, { y, size, half, sea }: Row) {
  const count = Math.round(half / (44 * size + 10))
  const wave = (2 * half) / count
  const [left, top, deep] = [CX - half, y - 26 * size, y + 20 + 30 * size]
  const crests = `M${left} ${top} ${`q${0.5 * wave} ${0.5 * wave} ${wave} 0 `.repeat(count)}`
  const water = `${crests} Q${CX + 0.8 * half} ${deep} ${CX} ${deep} Q${CX - 0.8 * half} ${deep} ${left} ${top} Z`
  const foam = () => g.path(crests, null, { lw: 8 + 16 * size, ink: C.white })
  shaped(g, water, sea, foam, { lw: 4 + 3 * size })
}

/** The lines of ships as small as the far ones, and the length of the waves round them. */
const FINE = 2.4
const RIPPLE = 9

/** All on one sea, which is laid under them last: so the haze of the far ones stays off the water. */
function farFleet(g: Pen) {
  const paint = seaPaint(g)
  for (const row of FAR_FLEET) {
    const { y, size, sea, far = 0, ships } = row
    inRow(g, row, FINE)
    g.clip(ctx => ctx.rect(0, y - 350 * size, W, 400 * size), () => haze(g, sea, far))
    for (const [x, , grown = 1] of ships) bowWave(g, x, y, size * grown, paint)
  }
  openSea(g, paint)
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

/** Pale on the horizon, and deeper towards us. */
function seaPaint({ ctx }: Pen) {
  const rows = FAR_FLEET
  const paint = ctx.createLinearGradient(0, rows[0].y, 0, rows[rows.length - 1].y)
  for (const [i, { sea }] of rows.entries()) paint.addColorStop(i / (rows.length - 1), sea)
  return paint
}

/** Water that hides a ship's keel, and the foam along her side. */
function bowWave(g: Pen, x: number, y: number, s: number, paint: CanvasGradient) {
  const crests = `M${x - 204 * s} ${y - 8 * s} ${`q${35 * s} ${-26 * s} ${70 * s} 0 `.repeat(6)}`
  g.ctx.fillStyle = paint
  g.ctx.fill(new Path2D(`${crests} v${12 * s + FINE} H${x - 204 * s} Z`))
  g.path(crests, null, { lw: 1.3 * FINE, ink: C.white })
}

function openSea(g: Pen, paint: CanvasGradient) {
  const [back, front] = [FAR_FLEET[0], FAR_FLEET[FAR_FLEET.length - 1]]
  const foot = front.y + 0.9 * RIPPLE
  const top = back.y - 0.2 * RIPPLE
  // Straight along the horizon; the rest of its rim is lapping waves.
  const side: Point[] = [
    [back.half, top], [front.half - 4, lerp(top, front.y, 0.5)], [front.half - 4, front.y], [0.86 * front.half, foot],
    [0.4 * front.half, foot + 4],
  ]
  const rim = [...side, ...side.map(([out, y]): Point => [-out, y]).reverse()].map(([out, y]): Point => [CX + out, y])
  const lapping = [...paced(curve(rim), 1.9 * RIPPLE), rim[rim.length - 1]]
  const shore = (ctx: Ctx) => {
    ctx.moveTo(...rim[0])
    for (const [i, [x, y]] of lapping.slice(1).entries()) {
      const [x0, y0] = lapping[i]
      const bulge = 0.3
      ctx.quadraticCurveTo((x0 + x) / 2 + bulge * (y - y0), (y0 + y) / 2 - bulge * (x - x0), x, y)
    }
    ctx.closePath()
  }
  const swells: string[] = []
  for (let y = top + 0.8 * RIPPLE, i = 0; y < foot - 0.9 * RIPPLE; i++) {
    const long = (0.5 + (y - top) / (foot - top)) * RIPPLE
    for (let x = CX - front.half + 40 + ((i * 83) % 120); x < CX + front.half - 3 * long; x += 150) {
      swells.push(`M${x} ${y} q${0.5 * long} ${-0.5 * long} ${long} 0 q${0.5 * long} ${-0.5 * long} ${long} 0`)
    }
    y += 0.9 * long
  }
  const { ctx } = g
  ctx.save()
  ctx.globalCompositeOperation = 'destination-over'
  g.path(shore, null, { lw: FINE })
  g.clip(shore, () => {
    g.path(shore, null, { lw: 2.6 * FINE, ink: C.waterLight })
    g.path(swells.join(' '), null, { lw: 0.8 * FINE, ink: C.white, alpha: 0.7 })
    ctx.fillStyle = paint
    ctx.fillRect(0, 0, W, H)
  })
  ctx.restore()
}
