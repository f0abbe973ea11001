// What the heroes and the little folk of legends have on their heads, drawn about the head's middle.
import { darker, lighter, type Pen } from '../../../kit'
import { headEdge, type ToonHead, type ToonSpec } from '../../rig'
import { BRASS } from '../court/materials'
import { roundCrown } from '../everyday/heads/caps'
import { jewel } from '../everyday/heads/crowns'
import { crease, hemY, outline, type Step, shaded, streak, symmetric } from '../kit/fitting'
import { grooves } from '../kit/grips'
import { bandOver, C, choices, CREAM, drawEmblem, featherAt, RED, SILVER, WHITE } from '../kit'

// ---------------------------------------------------------------- metal

export function wingedHelm(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, wings, gem } = choices(spec, { color: '#f2cf5c', wings: WHITE, gem: C.sky })
  const { rx, ry } = head
  const y = hemY(head)
  const trim = darker(color, 0.1)

  g.mirror(0, () => {
    for (const [length, rot] of [[48, 1.1], [62, 0.7], [72, 0.3]])
      featherAt(g, 0.9 * rx, y - 8, length, wings, { rot })
  })
  shaded(g, roundCrown(rx + 1, y - 6, -ry - 18), color, () => crease(g, [[0, -ry - 18], [0, y]]))
  g.shine(-0.42 * rx, -ry - 1, 10, 3.5, -0.55, 0.6)

  g.rect(-rx - 8, y - 15, 2 * rx + 16, 15, 7, trim, { lw: 6 })
  jewel(g, 0, y - 9, 7.5, gem)
  g.mirror(0, () => g.circle(0.9 * rx, y - 9, 8, lighter(color, 0.25), { lw: 4 }))
}

function bowl(g: Pen, w: number, y: number, top: number, color: string) {
  shaded(g, roundCrown(w, y, top, 4), color, null, { lw: 6 })
  g.shine(-0.42 * w, top + 14, 10, 3.5, -0.55, 0.7)
}

/** A shaving basin worn upside down, with the notch for the customer's neck at the side. */
export function basin(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: BRASS })
  const { rx, ry } = head
  const w = rx + 36
  const y = hemY(head) - 13

  const rim = outline(
    [-w, y], [-w, y - 18, 0.4 * w, y - 20, w - 10, y - 10], [w - 26, y - 7, w - 24, y + 7, w - 6, y + 9],
    [0.5 * w, y + 17, -w, y + 17, -w, y],
  )
  g.path(rim, darker(color, 0.08), { lw: 6 })
  bowl(g, 0.74 * rx, y - 2, -ry - 22, color)
}

/** The same with the notch in front, where the brow shows through it. */
export function barberBasin(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: '#f0b93a' })
  const { rx, ry } = head
  const w = rx + 40
  const y = hemY(head) - 17

  const rim = symmetric(
    [0, y - 16], [0.5 * w, y - 16, w, y - 11, w, y], [w, y + 10, 0.6 * w, y + 15, 18, y + 16],
    [17, y + 5, 9, y + 1, 0, y + 1],
  )
  g.path(rim, darker(color, 0.08), { lw: 6 })
  streak(g, [[-w + 11, y], [-w + 16, y + 5, -w + 34, y + 7]], lighter(color, 0.7), 3)
  bowl(g, 0.8 * rx, y - 9, -ry - 30, color)
  g.shine(-0.56 * rx, y - 16, 2.6, 2.2, 0, 0.7)
}

export function moonCirclet(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, moon, gem, diamond } = choices(spec, { color: SILVER, moon: '', gem: C.teal, diamond: false })
  const top = -head.ry
  bandOver(g, head, color, { from: 207, to: 333, grow: -3 })
  g.path('M-20 -34 C-38 -8 -14 7 0 7 C14 7 38 -8 20 -34 C24 -4 -24 -4 -20 -34Z', moon || color, { y: top, lw: 4.5 })
  if (diamond) g.poly([[0, top - 12], [8, top], [0, top + 12], [-8, top]], gem, { lw: 3.5 })
  else jewel(g, 0, top - 1, 4.8, gem)
}

// ---------------------------------------------------------------- the little folk's

/** It is pulled down over the eyes: only a nose and a beard show. */
export function tomteCap(g: Pen, { rx, ry }: ToonHead, spec: ToonSpec) {
  const { color, nose } = choices(spec, { color: RED, nose: C.peach })
  const w = rx + 9
  const y = 0.3 * ry
  const top = -ry

  const cone = outline(
    [-w, y + 2], [-w + 2, top + 6, -0.5 * rx, top - 30, -0.1 * rx, top - 70],
    [0.14 * rx, top - 94, 0.62 * rx, top - 90], [0.34 * rx, top - 78, 0.4 * rx, top - 54],
    [0.56 * rx, top - 20, w - 2, top + 10, w, y + 2],
    [0.7 * rx, y + 10, 0.3 * rx, y + 6, 0, y - 2], [-0.3 * rx, y + 6, -0.7 * rx, y + 10, -w, y + 2],
  )
  shaded(g, cone, color, () => {
    g.mirror(0, () => crease(g, [[0, y - 22], [0.3 * rx, y - 16, 0.6 * rx, y - 6, w, y - 14]]))
    crease(g, [[0.4 * rx, top - 48], [0.2 * rx, top - 46, 0.08 * rx, top - 54]])
  })

  g.ellipse(0, y + 3, 15, 13.5, nose, { lw: 4.5 })
  g.shine(-5, y - 1, 4.5, 2.8, -0.4, 0.6)
}

export function bellCap(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color, stalk } = choices(spec, { color: '#7f8cff', stalk: C.green })
  const { rx, ry } = head
  const w = rx + 22
  const y = hemY(head)
  const top = -ry - 30

  g.limb([[0, top + 4], [1, top - 14], [12, top - 24], [24, top - 18], [20, top - 10]], 6, stalk, { lw: 4 })

  /** From the notch at `from` down to a petal's tip and up to the next notch. */
  const petal = (from: number, to: number): Step[] => [
    [from - 2, y - 6, (from + to) / 2, y + 1], [to + 2, y - 6, to, y - 16],
  ]
  const bell = symmetric(
    [0, top], [0.8 * rx, top, 0.8 * rx, y - 18, w, y - 8], [w - 8, y + 4, 0.86 * rx, y - 1, 0.74 * rx, y - 14],
    ...petal(0.74 * rx, 0.25 * rx), [0.22 * rx, y - 6, 0, y + 1],
  )
  shaded(g, bell, color, () => {
    g.mirror(0, () => {
      streak(g, [[0.25 * rx, y - 16], [0.24 * rx, top + 20, 3, top + 6]], darker(color, 0.22))
      streak(g, [[0.74 * rx, y - 14], [0.56 * rx, top + 14, 8, top + 5]], darker(color, 0.22))
    })
  }, { lw: 6 })
  g.shine(-0.38 * rx, top + 22, 9, 3, -1, 0.5)
  g.path('M-15 7 Q-10 -5 0 -5 Q10 -5 15 7 L6 4 L0 11 L-6 4Z', stalk, { y: top, lw: 3.5 })
}

export function horns(g: Pen, head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: CREAM })
  g.mirror(0, () =>
    g.at(...headEdge(head, 310, -2), () => {
      g.path('M-11 -4 Q4 -12 8 -32 Q26 -10 10 10 Q-3 8 -11 -4Z', color, { lw: 5 })
      grooves(g, 'M0 -9 Q6 -3 14 -3', 2.2)
    }),
  )
}

export function appleOnHead(g: Pen, { ry }: ToonHead, spec: ToonSpec) {
  drawEmblem(g, 'apple', 0, -ry - 22, 22, choices(spec, { color: RED }).color, 4.5)
}
