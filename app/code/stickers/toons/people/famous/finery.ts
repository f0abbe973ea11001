// Fine clothes, and the sword and orb of a ruler.
import { lerp } from '../../../../core/numbers'
import { darker, INK, lighter, type Pen } from '../../../kit'
import { chosen, type ExtraPart, type PartChoice } from '../../rig'
import { type Deco, FLAT, pair } from '../kit/sewing'
import { outline, symmetric } from '../kit/fitting'
import { BOLD, shadow, shaft, streak } from '../kit/grips'
import { BROWN, bowAt, C, chin, GOLD, isSitting, type Lump, patterned, puff, RED, WHITE } from '../kit'

const ERMINE = WHITE

// ---------------------------------------------------------------- clothes

/** Open over a doublet, by `gap` to each side; 0 closes it. */
export const furCoat: Deco = (g, m, _spec, choice) => {
  const { color, fur } = chosen(choice, { color: C.maroon, fur: C.tan })
  const gap = typeof choice.gap === 'number' ? choice.gap : 22
  pair(g, m, m.shoulderY, () => {
    g.rect(gap + 6, -10, 120, m.torsoH + 40, 0, color, FLAT)
    const edging = Array.from({ length: 14 }, (_, i): Lump => [gap + 7, 11 * i, 9])
    puff(g, edging, fur, { lw: 3 })
    for (let i = 0; i < 5; i++) g.ellipse(gap + 7, 10 + 30 * i, 2.4, 4.4, darker(fur, 0.25), FLAT)
  })
}

export const highWaist: Deco = (g, m, _spec, choice) => {
  const { color } = chosen(choice, { color: C.sky })
  const y = chin(m) + 0.32 * m.torsoH
  g.rect(m.cx - 100, y - 6, 200, 12, 0, color, { lw: 3.5 })
  bowAt(g, m.cx, y, 28, color, { lw: 3, tails: true })
}

export const puffedSleeves: ExtraPart = {
  shoulders(g, m, _spec, _pose, choice) {
    const { color, slash } = chosen(choice, { color: C.maroon, slash: GOLD })
    const sleeve = () =>
      patterned(g, ctx => ctx.ellipse(0, 0, 23, 31, 0, 0, 2 * Math.PI), color, () => {
        for (const i of [-1, 0, 1])
          g.path(`M${7 * i} -24 Q${15 * i + 5} 0 ${7 * i} 24 Q${15 * i - 5} 0 ${7 * i} -24Z`, slash, FLAT)
      }, { lw: 6 })
    pair(g, m, m.shoulderY + 27, () => g.at(m.torsoW + 6, 0, sleeve, { rot: -0.16 }))
  },
}

/** Small and without a line, for sewing on by the dozen: the heraldic one would be a blot at this size. */
const FLEUR = `M0 -9 Q5 -3 1.5 2 Q4 -5 8 -2 Q9 2 6 3 Q5 1 3 3 H4 V5 H1.5 L0 9 L-1.5 5 H-4 V3 H-3 Q-5 1 -6 3
  Q-9 2 -8 -2 Q-4 -5 -1.5 2 Q-5 -3 0 -9Z`

export const mantle: ExtraPart = {
  back(g, m, _spec, pose, choice) {
    const { color, flowers, lining } = chosen(choice, { color: C.blue, flowers: GOLD, lining: ERMINE })
    const top = m.shoulderY + 4
    const h = m.ground - (isSitting(pose) ? 6 : 12) - top
    const [neck, foot] = [m.torsoW + 14, m.hipW + 70]

    const [fleur, fleurs] = [new Path2D(FLEUR), new Path2D()]
    for (let row = 0; row < 7 && 22 + 30 * row < h - 8; row++)
      for (let i = -4; i <= 4; i++) fleurs.addPath(fleur, { e: 26 * i + 13 * (row % 2), f: 22 + 30 * row })

    g.at(m.cx, top, () => {
      const cloth = symmetric([0, 0], [neck, 0], [foot, h - 16], [foot + 2, h - 2, foot - 16, h - 1], [0, h])
      patterned(g, cloth, color, () => {
        g.path(fleurs, flowers, FLAT)
        g.mirror(0, () => {
          g.path(outline([neck - 22, 0], [neck + 9, 0], [foot + 12, h + 4], [foot - 20, h + 4]), lining, { lw: 3.5 })
          for (const t of [0.5, 0.68, 0.87])
            g.ellipse(lerp(neck, foot, t) - 10, t * h, 2.4, 4.6, INK, { lw: 0, rot: -0.2 })
        })
      })
    })
  },
}

// ---------------------------------------------------------------- sword and orb

export function sword(g: Pen, item: PartChoice) {
  const { hilt, grip, gem } = chosen(item, { hilt: GOLD, grip: BROWN, gem: RED })
  g.path('M-7.5 -16 V-88 L0 -104 L7.5 -88 V-16Z', '#e3ebf2', BOLD)
  streak(g, 'M0 -24 V-88', WHITE, 3)

  shaft(g, 10, 18, -12, grip)
  g.circle(0, 21, 6.5, hilt, { lw: 4 })
  g.rect(-20, -21, 40, 9, 3, hilt, { lw: 4 })
  g.mirror(0, () => g.circle(21, -16.5, 5.5, hilt, { lw: 3.5 }))
  g.circle(0, -17, 5, gem, { lw: 2.5 })
}

export function orb(g: Pen, item: PartChoice) {
  const { color, gem } = chosen(item, { color: GOLD, gem: RED })
  g.rect(-3.5, -29, 7, 13, 2, color, { lw: 3 })
  g.poly([[0, -41], [7, -33], [0, -25], [-7, -33]], gem, { lw: 3 })

  patterned(g, ctx => ctx.arc(0, 0, 19, 0, 2 * Math.PI), color, () => {
    shadow(g, 'M20 -12 Q14 18 -14 16 L20 24Z')
    g.limb([[-20, -1], [0, 5], [20, -1]], 8, lighter(color, 0.16), { lw: 2 })
    for (const i of [-1, 0, 1]) g.circle(10 * i, 2 - i * i, 3, i ? C.blue : RED, FLAT)
    g.shine(-6, -10, 5, 2.6, -0.5, 0.7)
  }, { lw: 4.5 })
}
