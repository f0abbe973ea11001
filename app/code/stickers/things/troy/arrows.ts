// Arrows in the air: one alone, plain or golden, and a whole flight.
import {
  BRONZE, BRONZE_DARK, BRONZE_LIGHT, C, CX, darker, FLAT, type Pen, scaled, SCARLET, shaped, sparkle, wash,
} from '../kit'

const WOODEN = {
  feather: SCARLET, barb: darker(SCARLET, 0.22), shaft: C.woodLight, nock: C.woodDark,
  head: BRONZE_LIGHT, underside: BRONZE, socket: BRONZE_DARK,
}
const GOLDEN: typeof WOODEN = {
  feather: C.goldLight, barb: C.goldDark, shaft: C.gold, nock: C.goldDark,
  head: C.goldLight, underside: C.gold, socket: C.goldDark,
}

/** An arrow about 462 long that flies right along y 0. `fat` thickens it, for small copies. */
function arrow(g: Pen, gold = false, fat = 1) {
  const { lw } = g
  const made = gold ? GOLDEN : WOODEN
  for (const k of [-fat, fat]) {
    g.poly([[-196, 4 * k], [-216, 34 * k], [-144, 34 * k], [-104, 4 * k]], made.feather, { lw: 0.8 * lw })
    for (const x of [-168, -142]) g.line([[x, 9 * k], [x - 16, 27 * k]], made.barb, 0.5 * lw)
  }

  g.rect(-226, -7 * fat, 380, 14 * fat, 7 * fat, made.shaft)
  g.rect(-234, -10 * fat, 18, 20 * fat, 6, made.nock, { lw: 0.7 * lw })

  const head = `M150 ${-9 * fat} L142 ${-25 * fat} Q184 ${-17 * fat} 228 0
    Q184 ${17 * fat} 142 ${25 * fat} L150 ${9 * fat} Z`
  shaped(g, head, made.head, () => g.rect(140, 0, 100, 60, 0, made.underside, FLAT), { lw: 0.8 * lw })
  g.line([[156, 0], [212, 0]], made.socket, 0.5 * lw)
  g.rect(134, -10 * fat, 18, 20 * fat, 5, made.socket, { lw: 0.7 * lw })
}

export function flyingArrow(g: Pen, look: string) {
  const gold = look === 'gold'
  if (gold) glitterTrail(g)
  else {
    g.limb([[14, 204], [50, 204]], 9, C.white, { lw: 4.5 })
    g.limb([[26, 236], [54, 236]], 9, C.white, { lw: 4.5 })
  }
  scaled(g, 264, 220, 0.86, p => arrow(p, gold))
}

function glitterTrail(g: Pen) {
  g.ellipse(262, 220, 200, 44, '#ffe36e', wash(0.3))
  g.poly([[100, 204], [28, 214], [14, 222], [28, 230], [100, 238]], C.goldLight, wash(0.7))
  const glitter = [[64, 194, 14], [36, 248, 12], [20, 208, 9], [100, 256, 9], [86, 182, 8]]
  for (const [x, y, r] of glitter) sparkle(g, x, y, r, C.goldLight)
  for (const [x, y] of [[48, 222], [66, 236], [26, 234]]) g.circle(x, y, 4, C.white, { lw: 2.5 })
}

/** Four ranks of three, each in the gaps of the one before it. The flight levels off to the right. */
export function flightOfArrows(g: Pen) {
  g.at(CX - 8, 216, () => {
    for (const [rank, along] of [-123, -41, 41, 123].entries()) {
      for (const row of [-100, 0, 100]) {
        const across = row + (rank % 2 ? 25 : -25) + 12 * (along / 123) ** 2
        scaled(g, along, across, 0.285, p => arrow(p, false, 2.4), { rot: along / 700, lw: 5 })
      }
    }
  }, { rot: -0.62, s: 0.98 })
}
