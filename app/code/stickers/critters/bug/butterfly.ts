// Butterflies and moths, seen from above and heading up to the left.
import type { Point } from '../../../core/points'
import { INK, lighter, type Pen } from '../../kit'
import {
  type BodyMoves, blob, type CritterPose, capsule, drawFace, drawZzz, FLAT, inside, isDark, mid, oval,
  paintMerged, stoop,
} from '../kit'
import { DARK, feeler, INKY, WHITE } from './parts'
import type { BugSettings } from './settings'

type Butterfly = BugSettings<'butterfly'>

const FORE_WING: readonly Point[] = [[6, -42], [54, -108], [124, -134], [146, -74], [104, -20], [10, -8]]
const HIND_WING: readonly Point[] = [[6, -8], [98, -8], [122, 44], [88, 100], [42, 94], [10, 40]]
const TAILED_WING = HIND_WING.toSpliced(4, 0, [70, 150], [56, 106])

const ROUND = 0.95

export function butterfly(g: Pen, spec: Butterfly, pose: CritterPose, { step, hop, asleep }: BodyMoves) {
  const open = asleep ? 0.34 : step < 0 ? 0.6 : 1
  const draw = () => {
    g.mirror(0, () => wings(g, spec, open))
    body(g, spec, pose)
  }
  g.at(10, -hop, draw, { rot: -0.42 })
  if (asleep) drawZzz(g, 40, -160)
}

/** The right-hand pair. As they close they narrow, but their outline keeps its width. */
function wings(g: Pen, spec: Butterfly, open: number) {
  const { wing = '#ff9a2a', lower = wing, edge = INKY, eyes, spots, veins, bar, tails, moth } = spec
  const bordered = (rim: readonly Point[], middle: Point, color: string, pattern: () => void) => {
    const shape = [blob(rim.map(([x, y]) => [x * open, y]), edge, ROUND)]
    const paint = () => {
      g.blob(rim.map(point => mid(middle, point, moth ? 0.86 : 0.76)), color, { lw: 0, tension: ROUND })
      pattern()
    }
    paintMerged(g, shape)
    inside(g, shape, () => g.at(0, 0, paint, { sx: open }))
  }
  const eyeSpot = (x: number, y: number, r: number, pupil: number) => {
    if (!eyes) return
    g.circle(x, y, r, eyes, FLAT)
    g.circle(x, y, pupil, edge, FLAT)
  }
  const dots = (places: Point[]) => {
    if (spots) for (const place of places) g.circle(...place, 4.5, spots, FLAT)
  }

  bordered(tails ? TAILED_WING : HIND_WING, [50, 40], lower, () => {
    eyeSpot(70, 48, 17, 8)
    dots([[107, 14], [110, 55], [86, 91], [46, 88]])
  })
  bordered(FORE_WING, [70, -64], wing, () => {
    const veinEnds: Point[] = [[72, -108], [116, -118], [128, -70], [96, -30]]
    if (veins) for (const end of veinEnds) g.line([[8, -30], end], veins, 4.5)
    eyeSpot(96, -84, 20, 9)
    if (bar) g.line([[44, -100], [118, -48]], bar, 13)
    dots([[70, -110], [104, -125], [133, -108], [135, -71], [112, -37]])
  })
}

function body(g: Pen, { fur = DARK, moth }: Butterfly, pose: CritterPose) {
  const fat = moth ? 18 : 12
  const nod = 14 * stoop(pose)
  const rightFeeler = () => {
    feeler(g, [[9, -92], [12, -132], [34, -152]], fur, 4.5)
    if (moth)
      for (const [x, y] of [[12, -116], [17, -130], [24, -142]])
        g.line([[x - 8, y - 8], [x, y], [x + 14, y]], INK, 3.4)
    else paintMerged(g, [oval(34, -152, 6, 6, fur)], { lw: 4 })
  }
  g.at(0, nod, () => g.mirror(0, rightFeeler))

  const rear = capsule([0, -30], fat, [0, 62], 0.6 * fat, fur)
  paintMerged(g, [rear, oval(0, nod - 66, 40, 37, fur)])
  if (moth)
    inside(g, [rear], () => {
      for (const y of [-14, 10, 32]) g.line([[-fat, y], [fat, y]], lighter(fur, 0.24), 7)
    })

  const line = isDark(fur) ? WHITE : undefined
  const eye = { white: line, line }
  drawFace(g, 0, nod - 74, 17, 1, pose, { drop: 19, mouthSize: 1, blush: false, eye, line })
}
