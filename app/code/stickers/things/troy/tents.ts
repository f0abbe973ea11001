// The tents of the Greek camp: a soldier's, and Achilles' grand one. Both open on a lamplit couch.
import {
  bronzeSpear, C, CX, darker, FLAT, flame, H, INK, lerp, meander, type Pen, SCARLET, shaped, sticks, W, wash,
} from '../kit'
import { BLACK, LEATHER, LEATHER_DARK, SEA_BLUE } from './props'

const HEM = 414
const LAMPLIGHT = '#ffd56e'

interface Tent {
  cloth: string
  /** The colour of the roof's edge and of the hem. */
  band: string
  stripe: string
  stripeWidth: number
  /** The opacity of the shade on its right. */
  shade: number
  peak: number
  eave: number
  /** Half the width of the tent, and of its door. */
  half: number
  door: number
  knob: { r: number; color: string }
  /** The colour of a Greek key along the hem. */
  key?: string
}

const PLAIN: Tent = {
  cloth: C.cream, band: '#e0784e', stripe: '#efc39a', stripeWidth: 20, shade: 0.07,
  peak: 124, eave: 306, half: 162, door: 58, knob: { r: 10, color: C.wood },
}
const GRAND: Tent = {
  cloth: SEA_BLUE, band: C.gold, stripe: C.gold, stripeWidth: 14, shade: 0.12,
  peak: 76, eave: 290, half: 204, door: 70, knob: { r: 14, color: C.gold }, key: SEA_BLUE,
}

export function greekTent(g: Pen, look: string) {
  drawTent(g, look, PLAIN)
  plantedSpear(g, 344, 290, 0.04)
}

export function achillesTent(g: Pen, look: string) {
  drawTent(g, look, GRAND)
  plantedSpear(g, 120, 330, -0.04)
  hangingShield(g, 374)
}

/** A tent's parts are measured from its middle line. */
function drawTent(g: Pen, look: string, tent: Tent) {
  const { peak, eave, half, knob } = tent
  g.at(CX, 0, () => {
    g.mirror(0, () => {
      sticks(g, [[[half - 8, eave], [half + 24, 408]]], C.rope, 3, 2)
      g.rect(half + 19, 396, 10, 24, 3, C.woodDark, { lw: 4 })
    })
    g.rect(-7, peak - 36, 14, 44, 5, C.woodDark)
    g.circle(0, peak - 40, knob.r, knob.color, { lw: 5 })

    canvas(g, tent)
    if (look === 'open') openDoor(g, tent)
    else shutDoor(g, tent)
  })
}

function canvas(g: Pen, { cloth, band, stripe, stripeWidth, shade, peak, eave, half, key }: Tent) {
  const sag = lerp(peak, eave, 0.5) + 16
  const roof = `M${8 - half} ${eave} Q${-0.44 * half} ${sag} 0 ${peak} Q${0.44 * half} ${sag} ${half - 8} ${eave}`
  shaped(g, `${roof} L${half} ${HEM} H${-half} Z`, cloth, () => {
    for (let pair = -224; pair <= 224; pair += 112) {
      for (const x of [pair - 28, pair + 28 - stripeWidth]) g.rect(x, 0, stripeWidth, H, 0, stripe, FLAT)
    }
    g.rect(30, 0, 260, H, 0, BLACK, wash(shade))
    g.path(roof, null, { lw: 30, ink: band })
    g.line([[-half, eave], [half, eave]], darker(cloth, 0.12), 6)
    g.rect(-CX, 382, W, 40, 0, band, FLAT)
    g.line([[-CX, 382], [CX, 382]], INK, 4)
    if (key) meander(g, 14 - half, 388, 2 * half - 28, 16, 14, key)
  })
}

function doorOf({ peak, eave, door }: Tent) {
  const top = lerp(peak, eave, 0.4)
  const bulge = 0.9 * door
  const flaps = `M0 ${top} Q${-bulge} ${top + 70} ${-door} ${HEM} H${door} Q${bulge} ${top + 70} 0 ${top} Z`
  return { top, flaps }
}

function shutDoor(g: Pen, tent: Tent) {
  const { top, flaps } = doorOf(tent)
  shaped(g, flaps, darker(tent.cloth, 0.06), () => g.rect(0, 0, 100, H, 0, BLACK, wash(0.06)), { lw: 5.5 })
  g.line([[0, top + 4], [0, HEM]], INK, 5)
  for (let y = top + 66; y < 384; y += 62) {
    g.rect(-16, y - 5, 32, 10, 5, LEATHER, { lw: 4 })
    g.circle(0, y, 6, LEATHER_DARK, { lw: 3 })
  }
}

function openDoor(g: Pen, tent: Tent) {
  const { top, flaps } = doorOf(tent)
  const { cloth, door } = tent
  const tie = lerp(top, HEM, 0.5)
  const fold = () => {
    g.line([[10, top + 20], [0.72 * door, tie], [0.8 * door, HEM]], INK, 3.5, { smooth: true, alpha: 0.3 })
  }
  shaped(g, flaps, darker(cloth, 0.1), () => g.mirror(0, fold), { lw: 5.5 })

  const opening = `M0 ${top + 18} Q${-0.3 * door} ${tie - 40} ${-0.46 * door} ${tie}
    Q${-0.56 * door} ${tie + 50} ${-0.7 * door} ${HEM} H${0.7 * door}
    Q${0.56 * door} ${tie + 50} ${0.46 * door} ${tie} Q${0.3 * door} ${tie - 40} 0 ${top + 18} Z`
  shaped(g, opening, '#e98a3c', () => {
    g.circle(0, tie - 20, 1.3 * door, LAMPLIGHT, FLAT)
    g.circle(0, tie - 30, 0.7 * door, '#fff3c0', FLAT)
    g.poly([[-70, HEM], [-44, 384], [44, 384], [70, HEM]], SCARLET, { lw: 4.5 })
    g.line([[-52, 400], [52, 400]], C.gold, 4)
    g.at(-0.3 * door, 376, () => pillow(g), { s: door / 64, rot: -0.1 })
  }, { lw: 5.5 })

  g.line([[0, top + 18], [0, tie - 44]], INK, 3.5)
  g.ellipse(0, tie - 38, 16, 8, C.clay, { lw: 4 })
  flame(g, 6, tie - 42, 26, { lean: 3, lw: 3 })

  g.mirror(0, () => {
    g.rect(0.62 * door - 12, tie - 6, 24, 12, 5, LEATHER, { lw: 4 })
    g.circle(0.62 * door, tie, 5, LEATHER_DARK, { lw: 3 })
  })
}

function pillow(g: Pen) {
  shaped(g, 'M-26 -14 Q-12 -15 0 -19 Q12 -15 26 -14 Q21 0 26 14 Q12 15 0 18 Q-12 15 -26 14 Q-21 0 -26 -14 Z', C.white, () => {
    g.path('M-30 20 V4 Q0 14 30 2 V20 Z', C.snowShade, FLAT)
  }, { lw: 4.5 })
}

function plantedSpear(g: Pen, x: number, tall: number, lean: number) {
  g.ellipse(x, 416, 20, 6, C.earth, { lw: 4 })
  bronzeSpear(g, x, 416, tall, lean)
}

function hangingShield(g: Pen, x: number) {
  g.line([[x, 262], [x, 288]], INK, 4)
  g.circle(x, 262, 6, C.woodDark, { lw: 3.5 })
  g.circle(x, 334, 48, C.gold)
  g.circle(x, 334, 34, SEA_BLUE, { lw: 4.5 })
  g.star(x, 334, 24, 11, 8, C.gold, { lw: 4 })
  g.shine(x - 22, 312, 9, 5, -0.6, 0.6)
}
