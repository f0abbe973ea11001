// Two ships under sail: the dragon ship of the Vikings, and a galleon.
import { C, cut, darker, FLAT, H, HOLLOW, INK, type Inside, type Pen, shadow, shaped } from '../../kit'
import { beastHead, RED, roundShield, row } from '../props'
import { LAMPLIGHT, livery } from './props'

/** Full of wind, on a yard whose middle is (x, y). */
function squareSail(g: Pen, x: number, y: number, w: number, h: number, color: string, inside?: Inside) {
  const cloth = `M${x - w / 2} ${y} h${w} q20 ${h / 2} 6 ${h} q${-w / 2} -16 ${-w} 0 q10 ${-h / 2} -6 ${-h} Z`
  shaped(g, cloth, color, outline => {
    inside?.(outline)
    shadow(g, x + 0.1 * w, y, w, h, 0.08)
  })
  g.rect(x - w / 2 - 10, y - 6, w + 20, 12, 6, C.woodDark, { lw: 4.5 })
}

export function longship(g: Pen) {
  const wood = '#a86a36'
  g.line([[60, 262], [232, 70], [410, 250]], INK, 3.5)
  g.rect(225, 40, 14, 270, 6, C.woodDark)
  squareSail(g, 232, 70, 220, 176, C.white, () => {
    for (const x of row(140, 72, 3)) g.path('M0 70 h36 q18 88 6 176 h-36 q12 -88 -6 -176 Z', RED, { x, lw: 0 })
  })
  for (const x of row(132, 44, 6)) {
    g.limb([[x + 10, 326], [x - 40, 382]], 7, C.woodLight, { lw: 4.5 })
    g.ellipse(x - 38, 380, 8, 16, C.woodLight, { lw: 4.5, rot: 0.73 })
  }

  // The posts are one piece of timber with the hull.
  const posts = (lw: number) => {
    g.limb([[54, 272], [44, 240], [28, 206], [44, 184], [62, 196], [52, 212]], 13, wood, { lw })
    g.limb([[400, 284], [434, 222], [410, 178]], 20, wood, { lw })
  }
  posts(g.lw)
  const hull = 'M40 232 Q70 306 140 306 H340 Q396 306 418 246 C426 310 400 370 352 370 H128 C70 370 34 310 40 232 Z'
  shaped(g, hull, wood, () => {
    livery(g, 352, H, darker(wood, 0.14))
    for (const plank of [0, 1, 2]) {
      const [end, middle] = [266 + 22 * plank, 328 + 14 * plank]
      const line = `M36 ${end} Q70 ${middle} 140 ${middle} H340 Q400 ${middle} 428 ${end}`
      g.path(line, null, { lw: 3.5, alpha: 0.3 })
    }
  })
  posts(0)

  g.at(406, 154, () => {
    g.poly([[-14, -6], [-32, -34], [-2, -18]], darker(wood, 0.14), { lw: 4.5 }) // horn
    beastHead(g, wood, RED, 5)
  }, { s: 1.3 })

  const colors = [RED, C.yellow, C.white, C.navy, C.green, RED, C.yellow]
  for (const [i, color] of colors.entries()) roundShield(g, 118 + 40 * i, 302, 20, color, 0.5)
}

export function galleon(g: Pen) {
  g.path('M54 176 L128 62 L236 26 L340 62 L452 196 M128 62 L194 262 M236 26 L396 240', null, { lw: 3, alpha: 0.6 })
  pennant(g, 132, 58, 44, C.yellow)
  pennant(g, 240, 28, 62, RED)
  pennant(g, 344, 60, 50, C.blue)
  g.limb([[392, 240], [454, 192]], 9, C.woodDark, { lw: 5 }) // bowsprit
  for (const [x, top] of [
    [128, 48], [236, 20], [340, 50],
  ]) g.rect(x - 6, top, 12, 264 - top, 5, C.woodDark, { lw: 5 })

  // Each mast has its own room: no sail reaches over to the next.
  lateenSail(g)
  squareSail(g, 232, 62, 74, 44, C.cream)
  g.path('M208 100 H256 L248 125 H216 Z', C.woodDark, { lw: 4.5 }) // the lookout's basket
  squareSail(g, 232, 134, 96, 96, C.cream, () => livery(g, 172, 190, RED))
  squareSail(g, 336, 86, 60, 44, C.cream)
  squareSail(g, 336, 150, 78, 72, C.cream, () => livery(g, 180, 194, RED))

  galleonHull(g)
  g.rect(42, 136, 8, 34, 2, C.woodDark, { lw: 4 })
  cut(g, [[35, 124], [46, 116], [57, 124], [54, 142], [38, 142]], C.gold, () => {
    g.rect(41, 126, 10, 12, 3, LAMPLIGHT, { lw: 2 })
  }, { lw: 4.5 })
}

/** The three-cornered one on the mast at the stern, under a slanting yard. */
function lateenSail(g: Pen) {
  shaped(g, 'M154 94 L70 172 Q114 186 164 200 Q174 146 154 94 Z', C.cream, () => shadow(g, 122, 70, 60, 140, 0.08))
  g.limb([[162, 86], [62, 179]], 5, C.woodDark, { lw: 4 })
}

/** High at the stern, low in the waist, and drawn out to a beak at the bow. */
function galleonHull(g: Pen) {
  const wood = '#9a5b2e'
  const hull = `M36 166 L104 176 L110 216 L172 224 L180 258 Q250 268 312 256 L318 230 L396 224 L446 206
    Q440 240 412 258 Q404 342 336 378 H130 Q70 368 56 300 Q40 240 36 166 Z`
  const along = (y: number) => `M20 ${y - 26} Q230 ${y + 22} 460 ${y - 30}`
  shaped(g, hull, wood, () => {
    g.path(`${along(290)} V100 H20 Z`, '#2f63b8', FLAT)
    g.path('M20 340 Q230 372 460 330 V400 H20 Z', darker(wood, 0.16), FLAT)
    g.path(along(322), null, { lw: 3, alpha: 0.35 })
    g.path(along(290), null, { lw: 17 })
    g.path(along(290), null, { lw: 9, ink: C.gold })
    g.path('M30 184 L108 194 M30 239 L184 252 M314 246 L460 232', null, { lw: 6, ink: C.gold })
  })

  for (const x of [48, 69, 90]) g.rect(x, 206, 13, 26, [7, 7, 2, 2], LAMPLIGHT, { lw: 4 })
  for (const x of [346, 372]) g.rect(x, 250, 14, 16, 3, LAMPLIGHT, { lw: 4 })
  for (const [x, y] of [[146, 321], [204, 327], [262, 327], [320, 320]]) {
    g.rect(x - 10, y, 20, 17, 3, HOLLOW, { lw: 4 })
    g.rect(x - 12, y - 9, 24, 8, 2, RED, { lw: 3.5 })
  }
}

/** A swallow-tailed streamer that flies to the right from (x, y). */
function pennant(g: Pen, x: number, y: number, length: number, color: string) {
  const half = length / 2
  const cloth = `M0 -9 Q${half} -16 ${length} -4 L${length - 14} 2 L${length - 2} 8 Q${half} 2 0 9 Z`
  g.path(cloth, color, { x, y, lw: 4.5 })
}
