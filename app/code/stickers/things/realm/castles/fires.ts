// Two fires that light a castle's yard, and that can be put out: a standing torch and a brazier.
import {
  C, CX, FLAT, flame, glow, INK, IRON, knob, type Lump, lighter, oval, type Pen, panel, puff, shadow, roundShade, shaped, wash,
} from '../../kit'
import { seam } from '../props'

const FIRELIGHT = '#ffb43a'
const RIM = lighter(IRON, 0.12)

/** Two wisps that rise from either side of (x, y), the right one `tall`. */
function smoke(g: Pen, x: number, y: number, tall: number) {
  const wisp = 'M-5 0 C-30 -36 20 -56 -2 -100 C44 -58 -4 -32 7 0 Z'
  for (const [foot, rise] of [[x - 22, 0.8 * tall], [x + 14, tall]]) {
    g.path(wisp, '#d9d4e6', { x: foot, y, s: rise / 100, lw: 4 })
  }
}

/** Three big ones keep the torch upright. */
const FOOT_STONES = [
  [146, 411, 14, C.rockDark], [336, 412, 13, C.rockDark],
  [192, 397, 38, C.rock], [290, 398, 37, C.rock], [CX, 400, 33, C.rock],
] as const

function heapedStone(g: Pen, x: number, y: number, rx: number, color: string) {
  oval(g, x, y, rx, 0.58 * rx, color, () => g.ellipse(x, y + 0.6 * rx, rx, 0.4 * rx, INK, wash(0.14)), { lw: 5 })
  g.shine(x - 0.3 * rx, y - 0.2 * rx, 0.3 * rx, 0.11 * rx, -0.2, 0.6)
}

export function standingTorch(g: Pen, look: string) {
  const lit = look !== 'out'
  if (lit) glow(g, CX, 116, 80, FIRELIGHT, 0.45)

  panel(g, 225, 180, 30, 222, 8, C.woodDark, () => {
    g.rect(232, 190, 6, 210, 3, C.wood, FLAT)
    shadow(g, 244, 180, 20, 230)
  })
  for (const y of [218, 272, 326]) g.rect(220, y, 40, 14, 5, IRON, { lw: 5 })
  for (const [x, y, rx, color] of FOOT_STONES) heapedStone(g, x, y, rx, color)

  if (lit) {
    flame(g, 206, 156, 70, { lean: -18 })
    flame(g, 274, 156, 70, { lean: 18 })
    flame(g, CX, 156, 124)
  } else {
    smoke(g, CX, 138, 96)
    g.ellipse(CX, 143, 46, 14, C.night, { lw: 5 }) // cold pitch
  }

  g.poly([[186, 150], [294, 150], [270, 196], [210, 196]], IRON)
  for (const out of [-26, 0, 26]) seam(g, [CX + out, 154], [CX + 0.6 * out, 194], 0.5, 4)
  g.rect(178, 140, 124, 18, 7, RIM)
}

export function brazier(g: Pen, look: string) {
  const lit = look !== 'out'
  if (lit) glow(g, CX, 190, 136, FIRELIGHT, 0.4)

  g.mirror(CX, () => g.limb([[156, 290], [114, 340], [122, 394]], 15, IRON))
  g.limb([[CX, 300], [CX, 394]], 15, IRON)
  for (const x of [124, CX, 356]) knob(g, x, 406, 13, IRON)

  const coals: Lump[] = [[144, 224, 20], [188, 218, 24], [CX, 214, 26], [292, 218, 24], [336, 224, 20]]
  if (lit) {
    flame(g, 164, 226, 104, { lean: -14 })
    flame(g, 316, 226, 104, { lean: 14 })
    flame(g, CX, 226, 196)
    const embers = () => {
      for (const [x, y] of [[184, 210], [236, 204], [288, 210]]) g.circle(x, y, 8, FIRELIGHT, FLAT)
    }
    puff(g, coals, '#ff5a3c', { lw: 5, inside: embers })
  } else {
    smoke(g, 220, 202, 126)
    puff(g, coals, '#4a4560', { lw: 5 })
  }

  shaped(g, 'M90 228 C100 300 160 322 240 322 C320 322 380 300 390 228 Z', IRON, outline => {
    roundShade(g, outline, 62, INK, 0.18)
    g.line([[120, 252], [160, 290]], C.white, 8, { alpha: 0.3 })
    for (let x = 140; x <= 340; x += 40) {
      g.circle(x, 262 - 0.12 * Math.abs(x - CX), 6, lighter(IRON, 0.2), { lw: 3.5 })
    }
  })
  g.rect(78, 218, 324, 22, 9, RIM)
}
