// The shield and the weapons of a castle's knights. A weapon stands up from the fist at the origin, and its +x
// points outwards.
import { TAU } from '../../../../core/numbers'
import { darker, INK, lighter, type Pen, type Tracer } from '../../../kit'
import { choicesOf, chosen, type PartChoice } from '../../rig'
import { jewel } from '../everyday/heads/crowns'
import { BOLD, FLAT, GLOW, STEEL, shadow, shaft, streak } from '../kit/grips'
import {
  BROWN, C, type CoatOfArms, edged, GOLD, type HeldThing, paintCharge, paintField, patterned, RED,
  raise, SILVER, sparkleAt, WHITE,
} from '../kit'

// ---------------------------------------------------------------- shields

function roundShield(g: Pen, arms: CoatOfArms) {
  const { rim } = chosen(arms, { rim: STEEL })
  g.circle(0, 0, 34, rim, { lw: 6 })
  const field: Tracer = ctx => ctx.arc(0, 0, 26, 0, TAU)
  patterned(g, field, arms.color || RED, () => paintField(g, -26, -26, 52, 52, arms), { lw: 3 })
  if (arms.charge && arms.charge !== 'none') return paintCharge(g, 0, 0, 18, arms, 2.5)

  g.circle(0, 0, 8, rim, { lw: 3.5 })
  g.shine(-2, -2.5, 2.8, 1.6, -0.6, 0.7)
}

function heaterShield(g: Pen, arms: CoatOfArms) {
  patterned(g, 'M-31 -38 H31 V2 Q30 32 0 46 Q-30 32 -31 2Z', arms.color || RED, () => {
    paintField(g, -31, -38, 62, 76, arms)
    g.rect(-12, 40.5, 24, 8, 0, INK, { lw: 0, alpha: 0.14 })
  }, { lw: 6 })
  paintCharge(g, 0, -4, 21, arms, 2.5)
}

/** Never mirrored. */
export const shield: HeldThing = (g, x, y, side, _spec, m, item) => {
  const draw = item.shape === 'round' ? roundShield : heaterShield
  g.at(x + 5 * side, y - 2 - raise(y, m, 46), () => draw(g, choicesOf<CoatOfArms>(item)))
}

// ---------------------------------------------------------------- swords

const HILT = { hilt: GOLD, grip: BROWN, gem: RED, shine: false }

function broadSword(g: Pen, item: PartChoice) {
  const { hilt, grip, gem, shine } = chosen(item, HILT)
  patterned(g, 'M-8 -12 V-92 L0 -108 L8 -92 V-12Z', item.color || (shine ? '#f4fbff' : '#e3ebf2'), () => {
    if (!shine) shadow(g, 'M1 -110 H10 V-10 H1Z')
    streak(g, 'M0 -24 V-90', shine ? GLOW : WHITE, 3)
  }, { lw: 4.5 })

  shaft(g, 9, 14, -12, grip)
  g.circle(0, 18, 7, hilt, { lw: 3.5 })
  g.limb([[-20, -19], [0, -10], [20, -19]], 6, hilt, { lw: 3.5 })
  jewel(g, 0, -15, 4.5, gem)
  if (shine) for (const [x, y, r] of [[17, -94, 10], [-14, -68, 7], [18, -48, 7]]) sparkleAt(g, x, y, r, GLOW, 2.2)
}

function rapier(g: Pen, item: PartChoice) {
  const { hilt, grip } = chosen(item, HILT)
  g.path('M-3.5 -14 L-2.5 -92 L0 -106 L2.5 -92 L3.5 -14Z', item.color || SILVER, { lw: 3 })
  g.limb([[13, -11], [26, 12], [2, 16]], 3.5, hilt, { lw: 2.8 }) // knuckle bow
  shaft(g, 8, 14, -12, grip, 3.5)
  g.circle(0, 17, 5, hilt, { lw: 3 })
  g.path('M-15 -10 A15 15 0 0 1 15 -10Z', hilt, { lw: 3.5 })
  g.shine(-5, -18, 4, 1.8, -0.6, 0.7)
}

export const blade = (g: Pen, item: PartChoice) => (item.kind === 'rapier' ? rapier : broadSword)(g, item)

// ---------------------------------------------------------------- other arms

export function mace(g: Pen, item: PartChoice) {
  const { color, handle } = chosen(item, { color: STEEL, handle: BROWN })
  shaft(g, 9, 16, -48, handle)
  g.rect(-8, -44, 16, 8, 3, GOLD, { lw: 3 })

  const flange = () => g.path('M-6.5 -11 L-3 -21 Q0 -24 3 -21 L6.5 -11Z', lighter(color, 0.4), { lw: 3.5 })
  for (let i = 0; i < 6; i++) g.at(0, -62, flange, { rot: ((i + 0.5) * TAU) / 6 })
  g.circle(0, -62, 14, color, { lw: 4.5 })
  g.shine(-4, -67, 5, 3, -0.6, 0.7)
}

export function battleAxe(g: Pen, item: PartChoice) {
  const { color, handle, double } = chosen(item, { color: SILVER, handle: BROWN, double: false })
  const bit = () =>
    patterned(g, 'M2 -73 Q16 -74 25 -89 C41 -74 41 -50 25 -35 Q16 -52 2 -53Z', color, () => {
      shadow(g, 'M0 -90 H17 C32 -72 32 -52 17 -34 H0Z')
    }, { lw: 4.5 })
  double ? g.mirror(0, bit) : bit()
  shaft(g, 9, 16, -90, handle)
  g.rect(-7, -76, 14, 26, 3, darker(color, 0.16), { lw: 3.5 })
}

/** Loaded, with its string drawn back: without that it would be taken for a pickaxe. */
export function crossbow(g: Pen, item: PartChoice) {
  const { color, bow } = chosen(item, { color: BROWN, bow: C.slate })
  g.limb([[6, -21], [18, -23], [23, -12]], 3, STEEL, { lw: 2.2 }) // trigger, clear of the fist
  g.path('M-8 -76 H8 V-2 L11 22 H-11 L-8 -2Z', color, BOLD)

  edged(g, ctx => {
    for (const [x, y] of [[-44, -47], [0, -28], [44, -47]]) ctx.lineTo(x, y)
  }, C.cream, 2, 1.6)
  g.limb([[-44, -47], [0, -88], [44, -47]], 6.5, bow, { lw: 4 })

  g.path('M0 -48 L9.5 -38 V-27 L0 -33 L-9.5 -27 V-38Z', RED, { lw: 2.5 })
  g.limb([[0, -33], [0, -84]], 3, C.sand, { lw: 2 })
  g.path('M0 -98 L7 -82 H-7Z', SILVER, { lw: 3 })
  g.circle(0, -20, 1.8, INK, FLAT)
}
