// How the eyes of some animal friends differ from everybody's.
import { INK } from '../../../kit'
import { type ExtraPart, faceSpots } from '../../rig'
import { SIDES } from '../kit'

export const eyeExtras: Record<string, ExtraPart> = {
  /** Dark middles for eyes given a colour, so that bright eyes shine out of dark fur. */
  'pal-pupils': {
    head(g, { head }, spec, { eyes }) {
      if (!['open', 'sad', 'angry', 'up'].includes(eyes)) return
      const { eyeGap, eyeY, eyeSize: k } = faceSpots(head, spec)
      const looksUp = eyes === 'up'
      for (const side of SIDES) {
        const x = head.x + side * eyeGap - (looksUp ? 3 * k : 0)
        const y = eyeY - (looksUp ? 4 * k : 0)
        g.ellipse(x, y, 8 * k, 11 * k, null, { lw: 3 })
        g.ellipse(x, y + k, 3.6 * k, 7.5 * k, INK, { lw: 0 })
        g.circle(x - 2.6 * k, y - 4.2 * k, 3.1 * k, '#ffffff', { lw: 0 })
      }
    },
  },
}
