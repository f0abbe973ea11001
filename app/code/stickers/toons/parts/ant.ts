// What makes an ant of a small brown figure: its big round hind end on a thin waist, and a second pair of arms.
import { darker } from '../../kit'
import { along, streak, symmetric } from '../people/kit/fitting'
import { edged, patterned } from '../people/kit'
import { bodyColor, type ExtraPart } from '../rig'

const GASTER = symmetric([0, -34], [44, -34, 68, -2, 58, 22], [48, 42, 20, 46, 0, 46])

export const ant: ExtraPart = {
  back(g, m, spec) {
    const brown = bodyColor(spec)
    g.at(m.cx, m.hipY, () => {
      // Whoever sits down sits on it.
      g.at(0, Math.min(0, m.ground - m.hipY - 46), () => patterned(g, GASTER, brown, () => {
        for (const y of [-10, 10, 30]) streak(g, [[-70, y - 10], [0, y + 12, 70, y - 10]], darker(brown, 0.28), 7)
      }))
      g.mirror(0, () => {
        edged(g, along([12, -34], [50, -46, 49, -16]), brown, 9, 5)
        g.circle(49, -13, 7, spec.paw || brown, { lw: 5 })
      })
    })
  },
}
