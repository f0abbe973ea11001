// Two ships under sail: the dragon ship of the Vikings, and a galleon.
import { C, cut, darker, H, HOLLOW, INK, type Inside, type Pen, shadow, shaped } from '../../kit'
import { beastHead, RED, roundShield, row, seam } from '../props'
import { LAMPLIGHT, livery } from './props'

/** Full of wind, on a yard whose middle is (x, y). */
function squareSail(g: Pen, x: number, y: number, w: number, h: number, color: string, inside?: Inside) {
  const cloth = `M${x - w / 2} ${y} h${w} q20 ${h / 2} 6 ${h} q${-w / 2} -16 ${-w} 0 q10 ${-h / 2} -6 ${-h} Z`
  shaped(g, cloth, color, () => {
    inside?.()
    shadow(g, x + 0.1 * w, y, w, h, 0.08)
  })
  g.rect(x - w / 2 - 10, y - 6, w + 20, 12, 6, C.woodDark, { lw: 4.5 })
}

export function longship(g: Pen) {
  const wood = '#a86a36'
  g.line([[48, 236], [232, 46], [410, 250]], INK, 3.5)
  g.rect(225, 40, 14, 270, 6, C.woodDark)
  squareSail(g, 232, 70, 220, 176, C.white, () => {
    for (const x of row(140, 72, 3)) g.path('M0 70 h36 q18 88 6 176 h-36 q12 -88 -6 -176 Z', RED, { x, lw: 0 })
  })
  for (const x of row(120, 46, 6)) {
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
  pennant(g, 124, 52, 46, C.yellow)
  pennant(g, 240, 30, 70, RED)
  pennant(g, 344, 70, 52, C.blue)
  g.path('M54 160 L236 36 L408 228 M340 76 L452 196', null, { lw: 3, alpha: 0.6 })
  g.limb([[372, 232], [452, 196]], 9, C.woodDark, { lw: 5 }) // bowsprit

  for (const [x, top, foot] of [[120, 44, 200], [236, 22, 260], [340, 62, 250]]) {
    g.rect(x - 6, top, 12, foot - top, 5, C.woodDark, { lw: 5 })
  }
  g.rect(218, 118, 36, 12, 4, C.woodDark, { lw: 4.5 })

  // The lateen sail is set high, clear of the stern castle.
  shaped(g, 'M152 74 L76 134 Q116 130 150 142 Q164 108 152 74 Z', C.cream, () => shadow(g, 132, 70, 40, 80, 0.08))
  g.limb([[158, 70], [72, 136]], 6, C.woodDark, { lw: 4 })

  squareSail(g, 236, 70, 100, 50, C.cream)
  squareSail(g, 236, 140, 150, 88, C.cream, () => livery(g, 196, 210, RED))
  squareSail(g, 340, 100, 80, 46, C.cream)
  squareSail(g, 340, 162, 116, 70, C.cream, () => livery(g, 210, 222, RED))

  galleonHull(g)
  g.rect(42, 118, 8, 34, 2, C.woodDark, { lw: 4 })
  cut(g, [[34, 108], [46, 100], [58, 108], [55, 126], [37, 126]], C.gold, () => {
    g.rect(41, 110, 10, 12, 3, LAMPLIGHT, { lw: 2 })
  }, { lw: 4.5 })
}

function galleonHull(g: Pen) {
  const wood = '#9a5b2e'
  const hull = `M36 150 H132 L138 196 L182 204 L188 240 H316 L324 214 H392 L440 236 L410 254 L398 312
    Q388 366 352 378 H120 Q62 364 50 300 Z`
  shaped(g, hull, wood, () => {
    livery(g, 140, 262, '#2f63b8')
    livery(g, 262, 275, C.gold, 4)
    seam(g, [[40, 314], [410, 314]])
    livery(g, 340, H, darker(wood, 0.14))
    for (const y of [166, 226]) livery(g, y, y + 6, C.gold)
  })

  for (const x of [58, 86, 114]) g.rect(x - 9, 184, 18, 26, [8, 8, 2, 2], LAMPLIGHT, { lw: 4 })
  for (const x of [356, 380]) g.rect(x - 7, 226, 14, 18, 3, LAMPLIGHT, { lw: 3.5 })
  for (const x of row(178, 48, 4)) {
    g.rect(x - 11, 290, 22, 18, 3, HOLLOW, { lw: 4 })
    g.rect(x - 12, 280, 24, 8, 2, RED, { lw: 3.5 })
  }
}

/** A swallow-tailed streamer that flies to the right from (x, y). */
function pennant(g: Pen, x: number, y: number, length: number, color: string) {
  const half = length / 2
  const cloth = `M0 -9 Q${half} -16 ${length} -4 L${length - 14} 2 L${length - 2} 8 Q${half} 2 0 9 Z`
  g.path(cloth, color, { x, y, lw: 4.5 })
}
