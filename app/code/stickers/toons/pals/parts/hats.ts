// Hats for animals, whose heads are bigger than people's: they sit high, between the ears. All are drawn
// about the top of the head.
import { darker, lighter, type Pen } from '../../../kit'
import { roundCrown } from '../../people/everyday/heads/caps'
import { hatBand } from '../../people/kit/fitting'
import { bowAt, C, choices, flowerAt, GOLD, lumpsAround, puff, RED, WHITE } from '../../people/kit'
import type { HatPart, ToonHead, ToonSpec } from '../../rig'
import { BARE, crease, outline, shaded, streak, symmetric, vane, worn } from '../kit'
import { SHELL, SPECKLE } from './bodies'

export const NIGHT = '#2a2440'

export const onTop = (hat: (g: Pen, head: ToonHead, spec: ToonSpec) => void): HatPart =>
  worn((g, head, spec) => g.at(0, -head.ry, () => hat(g, head, spec)))

/** A turned-up edge that follows the skull, `w` to each side. */
const cuff = (w: number, y: number) => symmetric(
  [0, y], [0.6 * w, y, w - 6, y + 7],
  [w + 2, y + 10, w + 4, y + 27, w - 3, y + 27], [0.6 * w, y + 18, 0, y + 18],
)

function bobble(g: Pen, x: number, y: number, color: string) {
  puff(g, [[x, y, 12], ...lumpsAround({ x, y, rx: 9, ry: 9 }, 0, 309, 7, 7)], color, { lw: 5.5 })
}

// ---------------------------------------------------------------- for every day

export function nightcap(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: '#7fb8ff', band: WHITE })
  const cap = outline(
    [-0.76 * rx, 16], [-0.7 * rx, -34, 0.1 * rx, -50, 0.6 * rx, -30], [rx + 14, -14, rx + 22, 16, rx + 16, 46],
    [rx + 6, 26, rx - 4, 14, 0.74 * rx, 8], [0.76 * rx, 18],
  )
  shaded(g, cap, color, () => {
    for (const u of [-0.4, 0.06, 0.52])
      streak(g, [[u * rx - 8, 14], [u * rx, -24, u * rx + 30, -44]], lighter(color, 0.35), 9)
    crease(g, [[0.74 * rx, 8], [0.68 * rx, -4, 0.54 * rx, -10]], 0.6, 3.5)
  })
  g.path(cuff(0.84 * rx, 3), band, { lw: 6 })
  bobble(g, rx + 16, 52, band)
}

export function beanie(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: RED, band: WHITE })
  const w = 0.86 * rx

  bobble(g, 0, -38, band)
  shaded(g, roundCrown(w - 4, 20, -29), color, () => {
    for (const u of [-0.6, -0.2, 0.2, 0.6]) crease(g, [[0.3 * u * w, -26], [u * w, -14, 1.1 * u * w, 16]], 0.16)
  })
  g.path(cuff(w, 5), band, { lw: 6 })
  for (let i = -3; i <= 3; i++)
    crease(g, [[0.26 * i * w, 11 + 0.6 * i * i], [0.27 * i * w, 17 + 0.6 * i * i]], 0.25, 2.5)
}

/** With its peak to the right, low enough to leave that ear free. */
export function cap(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: RED })
  const w = 0.78 * rx
  const peak = outline(
    [-0.36 * w, 15], [0.1 * w, 5, 0.7 * w, 9, w - 2, 24], [w + 10, 36, w + 4, 45, w - 8, 41],
    [0.6 * w, 28, 0.1 * w, 26, -0.36 * w, 15],
  )

  shaded(g, roundCrown(w, 20, -26), color, () => {
    for (const x of [-0.42, 0.24, 0.74]) crease(g, [[4, -26], [0.8 * x * w, -16, x * w, 16]], 0.25, 2.5)
    g.shine(-0.56 * w, -6, 7, 3, -0.8, 0.5)
  })
  g.circle(4, -28, 5.5, lighter(color, 0.2), { lw: 4 })
  g.path(peak, darker(color, 0.14), { lw: 6 })
}

export function rainhat(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.yellow })
  const brim = symmetric([0, 3], [0.7 * rx, 3, rx + 2, 14, rx + 16, 40], [rx - 6, 34, 0.6 * rx, 24, 0, 24])

  shaded(g, roundCrown(0.72 * rx, 14, -28), color, () => {
    g.mirror(0, () => crease(g, [[3, -28], [20, -18, 22, 8]], 0.25, 2.5))
    g.shine(-0.44 * rx, -8, 8, 3, -0.9, 0.6)
  })
  g.path(brim, color, { lw: 6 })
}

export function strawHat(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: C.straw, band: RED })

  g.ellipse(0, 13, rx + 26, 15, color)
  for (const [x, y] of [[56, 10], [70, 15], [46, 20], [20, 23]])
    g.mirror(0, () => crease(g, [[x * (rx / 72), y], [x * (rx / 72) + 10, y - 1]], 0.25, 2.5))
  shaded(g, roundCrown(42, 11, -30, 5), color, () => {
    for (const [x, y] of [[-16, -20], [3, -21], [-26, -11], [-6, -12], [14, -12]])
      crease(g, [[x, y], [x + 8, y]], 0.25, 2.5)
    hatBand(g, 42, -5, 22, band)
  }, { lw: 6 })
}

export function bow(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.pink })
  g.at(0.5 * rx, 8, () => {
    bowAt(g, 0, 0, 62, color, { lw: 5 })
    g.mirror(0, () => crease(g, [[10, -1], [19, -5]], 0.4))
    g.circle(0, 0, 8, darker(color, 0.14), { lw: 4.5 })
  }, { rot: 0.3 })
}

export function flower(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.pink })
  flowerAt(g, 0.56 * rx, 16, 21, color, { lw: 4 })
}

/** The top of the egg, on a baby that has just hatched. */
export function shellcap(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: SHELL })
  const w = 0.74 * rx
  const shell = symmetric([0, -32], [0.55 * w, -32, 0.94 * w, -6, w, 14], [0.66 * w, 25], [0.33 * w, 10], [0, 25])

  g.at(0, 0, () => shaded(g, shell, color, () => {
    g.circle(-0.42 * w, -6, 5, SPECKLE, BARE)
    g.circle(0.26 * w, -16, 4, SPECKLE, BARE)
  }, { lw: 6 }), { rot: -0.1 })
}

// ---------------------------------------------------------------- for dressing up

export function tophat(g: Pen, _head: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: NIGHT, band: RED })
  const crown = symmetric([0, -68], [24, -68, 34, -64], [28, -34, 29, 0], [14, 4, 0, 4])
  const brim = symmetric([0, -6], [40, -6], [54, -14, 56, 2, 42, 7], [22, 12, 0, 12])

  g.at(2, 9, () => {
    g.path(brim, color, { lw: 6 })
    shaded(g, crown, color, () => {
      streak(g, [[-19, -56], [-17, -32]], lighter(color, 0.3), 5)
      hatBand(g, 30, -23, 15, band, 3)
    }, { lw: 6 })
  }, { rot: 0.1 })
}

export function chefHat(g: Pen) {
  const puffs = symmetric([0, -80], [16, -80, 26, -72, 28, -62], [58, -72, 70, -24, 36, -18], [36, 0], [0, 0])
  shaded(g, puffs, WHITE, () => g.mirror(0, () => {
    crease(g, [[28, -62], [29, -54, 26, -48]], 0.5)
    crease(g, [[14, -14], [14, -24, 18, -34]], 0.25)
  }))
  g.path(symmetric([0, -12], [22, -12, 38, -9], [40, 16], [22, 12, 0, 12]), WHITE, { lw: 6 })
}

export function pirateHat(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color, band } = choices(spec, { color: NIGHT, band: GOLD })
  const hat = symmetric(
    [0, -50], [0.46 * rx, -50, 0.5 * rx, -12, rx + 12, -6], [rx + 16, 12, rx - 4, 26], [0.5 * rx, 16, 0, 16],
  )
  shaded(g, hat, color, () => streak(g, [[-rx - 6, 19], [-0.5 * rx, 3, 0.5 * rx, 3, rx + 6, 19]], band, 5))

  // Crossed bones
  g.mirror(0, () => {
    streak(g, [[-11, -31], [11, -13]], WHITE, 5)
    for (const [x, y] of [[-14, -30], [-10, -35], [14, -14], [10, -9]]) g.circle(x, y, 3.2, WHITE, BARE)
  })
}

export function cowboyHat(g: Pen, { rx }: ToonHead, spec: ToonSpec) {
  const { color, band, feather } = choices(spec, { color: '#a8743a', band: '#5a3520', feather: '' })
  const crown = symmetric([0, -32], [10, -32, 12, -41, 23, -40], [36, -38, 40, -10, 41, 14], [0, 14])
  const brim = symmetric(
    [0, 11], [0.6 * rx, 11, rx + 4, 10, rx + 20, -7],
    [rx + 28, -12, rx + 32, -3, rx + 27, 4], [rx + 10, 28, 0.5 * rx, 28, 0, 28],
  )

  shaded(g, crown, color, () => {
    crease(g, [[0, -30], [-2, -24, 0, -17]])
    hatBand(g, 41, -7, 22, band, 3)
  })
  if (feather) g.at(28, 4, () => {
    g.path(vane(80, 26), feather, { lw: 5 })
    crease(g, [[6, 0], [66, 0]], 0.4, 2.5)
  }, { rot: -0.85 })
  g.path(brim, color, { lw: 6 })
}

export function sailorCap(g: Pen, _head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: C.blue })
  g.at(0, 0, () => {
    shaded(g, symmetric([0, -27], [30, -27, 52, -22, 50, -12], [48, -4, 36, 4], [0, 4]), WHITE, null, { lw: 6 })
    g.path(symmetric([0, -3], [20, -3, 37, 1], [38, 16], [20, 11, 0, 11]), color, { lw: 5 })
  }, { rot: -0.08 })
}

export function gradCap(g: Pen, _head: ToonHead, spec: ToonSpec) {
  const { color } = choices(spec, { color: NIGHT })

  g.path(symmetric([0, -12], [33, -12], [35, 14], [18, 19, 0, 19]), color, { lw: 6 })
  g.poly([[0, -35], [60, -16], [0, 2], [-60, -16]], lighter(color, 0.14), { lw: 6 })

  g.line([[0, -17], [44, -11], [46, 8]], GOLD, 4)
  g.circle(0, -17, 4, GOLD, BARE)
  g.path(symmetric([0, 0], [4, 0], [7, 18], [0, 18]), GOLD, { x: 46, y: 9, lw: 3.5 })
  g.circle(46, 8, 6, GOLD, { lw: 3.5 })
}
