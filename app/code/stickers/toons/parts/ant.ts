// What makes an ant of a small brown figure: its big round hind end on a thin waist, a second pair of arms, and
// pincers at the mouth.
import { darker } from '../../kit'
import { along, onFace, outline, streak } from '../people/kit/fitting'
import { edged, patterned } from '../people/kit'
import { bodyColor, type ExtraPart } from '../rig'

/** It lies from the waist to the right, and ends in a point. */
const GASTER = outline(
  [-44, 6], [-46, -38, 22, -46, 48, -12], [58, 2, 58, 12, 50, 20], [22, 40, -42, 44, -44, 6],
)

export const ant: ExtraPart = {
  back(g, m, spec) {
    const brown = bodyColor(spec)
    g.at(m.cx, m.hipY, () => {
      // Whoever sits down sits beside it.
      const y = Math.min(-12, m.ground - m.hipY - 42)
      g.circle(20, y + 6, 9, brown, { lw: 6 })
      g.at(70, y, () => patterned(g, GASTER, brown, () => {
        for (const x of [-24, -2, 20]) streak(g, [[x - 6, -50], [x + 14, 0, x - 6, 50]], darker(brown, 0.28), 7)
        g.shine(-20, -20, 9, 5, -0.4, 0.4)
      }))
      g.mirror(0, () => {
        edged(g, along([12, -34], [50, -46, 49, -16]), brown, 9, 5)
        g.circle(49, -13, 7, spec.paw || brown, { lw: 5 })
      })
    })
  },
  ...onFace((g, { ry }, spec) => {
    const pincer = outline([6, -7], [24, -6, 24, 12, 7, 15], [13, 7, 12, 2, 4, 2])
    g.mirror(0, () => g.path(pincer, spec.paw || bodyColor(spec), { y: ry, lw: 4.5 }))
  }),
}
