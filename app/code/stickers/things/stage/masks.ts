// The laughing and the weeping mask of the theatre, alone and as a pair.
import { roundShade, C, CX, darker, HOLLOW, INK, mirrored, type Pen, rounded, scaled, wash } from '../kit'

export interface Mask {
  happy: boolean
  color: string
  ribbon: string
}

export const COMEDY: Mask = { happy: true, color: C.gold, ribbon: C.red }
export const TRAGEDY: Mask = { happy: false, color: '#8fb4ff', ribbon: C.purple }

type Placed = readonly [mask: Mask, x: number, y: number, rot: number]

/** One mask, or a pair with the rear one first, at the scale s. Ribbons between the two would hide a mouth. */
export function masks(g: Pen, s: number, ...list: Placed[]) {
  for (const [mask, x, y, rot] of list) {
    const sides = [-1, 1].filter(side => list.every(([, other]) => side * (x - other) >= 0))
    scaled(g, x, y, s, p => {
      for (const side of sides) p.at(0, 0, () => ribbons(p, mask), { sx: -side })
      maskFace(p, mask)
    }, { rot })
  }
}

// Every width follows the pen's, so that small copies stay bold.

function ribbons(g: Pen, { ribbon }: Mask) {
  g.limb([[-140, -60], [-182, -10], [-156, 70], [-190, 150]], 2.6 * g.lw, ribbon)
  g.limb([[-140, -60], [-174, 20], [-128, 96], [-146, 168]], 2.2 * g.lw, darker(ribbon, 0.1))
}

function maskFace(g: Pen, { happy, color }: Mask) {
  const outline = mirrored([[0, -176], [96, -166], [150, -112], [156, -24], [130, 70], [78, 144], [0, 178]])
  rounded(g, outline, color, outline => {
    roundShade(g, outline, 46, darker(color, 0.12), 1)
    g.shine(-84, -126, 46, 18, -0.45, 0.45)
    if (happy) for (const x of [-98, 98]) g.circle(x, 40, 30, '#ff5a8c', wash(0.35))
  })

  g.line([[0, -46], [12, 4], [-4, 14]], INK, 0.6 * g.lw, { alpha: 0.4 })
  if (happy) laughing(g)
  else weeping(g)
}

function laughing(g: Pen) {
  const { lw } = g
  g.path('M-96 36 Q0 84 96 36 Q0 196 -96 36 Z', HOLLOW, { lw: 0.8 * lw })
  g.mirror(0, () => {
    g.line([[-112, -78], [-68, -116], [-22, -96]], INK, 0.9 * lw, { smooth: true })
    g.path('M-106 -40 Q-64 -106 -22 -40 Q-64 -60 -106 -40 Z', HOLLOW, { lw: 0.8 * lw })
    g.line([[92, 22], [106, 40], [100, 58]], INK, 0.6 * lw, { smooth: true })
  })
}

function weeping(g: Pen) {
  const { lw } = g
  g.path('M-74 118 Q0 -4 74 118 Q0 72 -74 118 Z', HOLLOW, { lw: 0.8 * lw })
  g.mirror(0, () => {
    g.line([[-114, -66], [-66, -78], [-24, -114]], INK, 0.9 * lw, { smooth: true })
    g.path('M-108 -40 Q-62 -44 -24 -70 Q-52 0 -108 -40 Z', HOLLOW, { lw: 0.8 * lw })
  })
  g.blob([[-66, 2], [-54, 30], [-66, 44], [-78, 30]], '#7fd4ff', { lw: 0.6 * lw })
}

export function comedyMask(g: Pen) {
  masks(g, 1, [COMEDY, CX, 214, -0.06])
}

export function tragedyMask(g: Pen) {
  masks(g, 1, [TRAGEDY, CX, 214, 0.06])
}

export function theatreMasks(g: Pen) {
  masks(g, 0.66, [TRAGEDY, 322, 196, 0.26], [COMEDY, 158, 236, -0.22])
}
