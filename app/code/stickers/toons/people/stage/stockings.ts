// Stockings in one colour or two, plain or patterned, pulled over the legs that the rig has drawn.
import type { Pen } from '../../../kit'
import { chosen, drawShoe, type ExtraPart, legsOf } from '../../rig'
import { FLAT } from '../kit/sewing'
import { BLACK } from '../kit'
import { diamond } from './costumes'

/** Draws down a stocking, from the middle of its top at the origin to the ankle at `length`. */
type Pattern = (g: Pen, width: number, length: number, inks: string[]) => void

const diamonds: Pattern = (g, width, length, inks) => {
  for (let i = 0; 24 * i < length; i++) diamond(g, 0, 24 * i + 12, width, 24, inks[i % inks.length])
}

const stripes: Pattern = (g, width, length, inks) => {
  for (let i = 0; 26 * i + 8 < length; i++) g.rect(-width / 2, 26 * i + 8, width, 13, 0, inks[i % inks.length], FLAT)
}

/** Ribbons crossed up the shin and tied below the knee. */
const garters: Pattern = (g, width, length, [ribbon]) => {
  const knee = 0.42 * length
  const step = (length - knee) / 3
  for (let i = 0; i < 3; i++) {
    const y = knee + i * step
    g.mirror(0, () => g.line([[-width / 2, y], [width / 2, y + step]], ribbon, 3))
  }
  g.rect(-width / 2, knee - 5, width, 7, 0, ribbon, FLAT)
}

const PATTERNS = new Map(Object.entries({ diamonds, stripes, garters }))

export const hose: ExtraPart = {
  legs(g, m, spec, pose, choice) {
    const usual = { color: '', colors: ['', ''], pattern: '', inks: [BLACK], from: 0 }
    const { color, colors, pattern, inks, from } = chosen(choice, usual)
    const knit = PATTERNS.get(pattern)
    const width = m.limb + 3

    for (const [i, leg] of legsOf(m, pose).entries()) {
      const wool = colors[i] || color
      if (!wool && !knit) continue
      const [dx, dy] = [leg.ankle[0] - leg.hip[0], leg.ankle[1] - leg.hip[1]]
      const length = (1 - from) * Math.hypot(dx, dy)

      g.at(leg.hip[0] + from * dx, leg.hip[1] + from * dy, () => {
        if (wool) g.limb([[0, 0], [0, length]], width, wool, { cap: from ? 'butt' : 'round' })
        if (knit) g.clip(ctx => ctx.rect(-width / 2, 0, width, length), () => knit(g, width, length, inks))
      }, { rot: Math.atan2(-dx, dy) })
      drawShoe(g, m, spec, leg)
    }
  },
}
