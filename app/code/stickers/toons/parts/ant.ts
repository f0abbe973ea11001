// What makes an ant of a small brown figure: its big round hind end on a thin waist, and a second pair of arms.
import { darker } from '../../kit'
import { along, outline, streak } from '../people/kit/fitting'
import { edged, patterned } from '../people/kit'
import { bodyColor, type ExtraPart } from '../rig'

const GASTER = outline(
  [20, -16], [30, -58, 84, -64, 108, -30], [118, -14, 112, 2, 96, 8], [66, 20, 28, 18, 20, -2],
)

export const ant: ExtraPart = {
  back(g, m, spec, pose) {
    const brown = bodyColor(spec)
    g.at(m.cx, m.hipY, () => {
      patterned(g, GASTER, brown, () => {
        for (const x of [50, 74, 96])
          streak(g, [[x - 8, -70], [x + 10, -20, x - 12, 26]], darker(brown, 0.12), 9)
        g.shine(52, -38, 12, 6, -0.35, 0.4)
      })
      g.circle(17, -8, 9, brown, { lw: 6 })
      g.mirror(0, () => {
        edged(g, along([12, -34], [50, -46, 49, -16]), brown, 9, 5)
        g.circle(49, -13, 7, spec.paw || brown, { lw: 5 })
      })
      // It walks head first, as those with a tail do.
    }, { sx: pose.aside ? -1 : 1 })
  },
}
