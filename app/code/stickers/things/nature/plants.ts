// Plants to stand among: a cactus, a bunch of flowers, a sunflower and tall grass.
import {
  above, around, C, CX, darker, FLAT, GROUND, grassBeside, INK, leaf, lighter, mound, type Pen, type Point, polar,
  tuft, wash,
} from '../kit'
import { type Bough, boughs, grains, NUT_BROWN, SAND } from './props'

const CACTUS_GREEN = '#43bf63'

/** A flower from the front, its petals centred r from (x, y). */
function bloom(g: Pen, x: number, y: number, r: number, petal: string, heart = C.gold, petals = 6) {
  for (const angle of around(petals)) g.circle(...polar(x, y, r, angle), 0.62 * r, petal, { lw: 4.5 })
  g.circle(x, y, 0.6 * r, heart, { lw: 4.5 })
}

export function cactus(g: Pen) {
  const prickles = [
    [190, 128, -2.8], [190, 354, -2.8], [206, 76, -2.2], [290, 104, -0.4], [290, 322, -0.3], [290, 364, -0.3],
    [121, 214, -2.8], [122, 266, -3], [142, 170, -1.9], [360, 170, -0.4], [359, 220, -0.2],
  ]
  for (const [x, y, angle] of prickles) g.line([[x, y], polar(x, y, 18, angle)], INK, 4)

  const body: Bough[] = [
    [[[CX, GROUND + 20], [CX, 112]], 92],
    [[[CX, 302], [186, 300], [156, 280], [150, 240], [150, 198]], 50],
    [[[CX, 254], [296, 252], [326, 232], [332, 194], [332, 152]], 48],
  ]
  above(g, 410, () => {
    boughs(g, body, CACTUS_GREEN)
    const ribs = `M220 104 V400 M242 92 V400 M264 104 V400
      M150 198 V244 Q151 290 184 298 M332 156 V198 Q331 242 298 250`
    g.path(ribs, null, { lw: 5, ink: darker(CACTUS_GREEN, 0.12) })
    g.line([[206, 118], [206, 250]], lighter(CACTUS_GREEN, 0.16), 6)
  })

  bloom(g, 252, 56, 13, C.pink, C.gold, 5)
  bloom(g, 332, 124, 9, C.pink, C.gold, 5)

  mound(g, [[106, GROUND], [160, 398], [CX, 386], [320, 398], [374, GROUND]], SAND)
  grains(g, [[166, 409], [204, 401], [244, 409], [280, 401], [318, 410]])
}

export function flowers(g: Pen) {
  const bunch: { foot: number; bend: Point; head: Point; r: number; color: string }[] = [
    { foot: 176, bend: [124, 320], head: [128, 200], r: 24, color: C.white },
    { foot: 300, bend: [362, 320], head: [350, 184], r: 25, color: C.blue },
    { foot: CX, bend: [250, 270], head: [CX, 124], r: 28, color: C.pink },
    { foot: 208, bend: [206, 350], head: [186, 296], r: 23, color: C.red },
    { foot: 272, bend: [276, 344], head: [300, 284], r: 24, color: C.purple },
  ]
  for (const { foot, bend, head } of bunch) g.limb([[foot, GROUND - 10], bend, head], 8, C.leafDark, { lw: 5 })

  leaf(g, 134, 312, 50, Math.PI + 0.5)
  leaf(g, 241, 250, 46, Math.PI + 0.9)
  leaf(g, 346, 322, 50, -0.4)
  leaf(g, 358, 266, 44, -0.6)

  for (const { head, r, color } of bunch) bloom(g, ...head, r, color)

  for (const x of [150, 330]) tuft(g, x, GROUND, 1.2, C.leafDark)
  tuft(g, CX, GROUND, 1.6)
  for (const x of [190, 292]) tuft(g, x, GROUND, 1.1)
}

export function sunflower(g: Pen) {
  const middle = 138

  g.limb([[242, GROUND - 11], [224, 310], [CX, 196]], 14, C.leafDark)
  leaf(g, 228, 334, 98, Math.PI + 0.45, C.leaf, { lw: 5.5 })
  leaf(g, 238, 276, 92, -0.5, C.leaf, { lw: 5.5 })

  const petals = (out: number, first: number, color: string) => {
    for (const rot of around(14, first)) g.ellipse(...polar(CX, middle, out, rot), 34, 15, color, { lw: 4.5, rot })
  }
  petals(74, Math.PI / 14, C.goldDark)
  petals(70, 0, C.gold)

  g.circle(CX, middle, 55, NUT_BROWN)
  g.circle(CX, middle, 38, '#6f4428', FLAT)
  for (const [ring, seeds] of [[46, 14], [28, 9], [11, 4]]) {
    // Each ring starts somewhere else, so that the seeds form no rays.
    for (const angle of around(seeds, ring)) g.circle(...polar(CX, middle, ring, angle), 3.4, INK, wash(0.45))
  }
  g.shine(218, 112, 17, 9, -0.7, 0.3)

  grassBeside(g, 218, 264)
}

type Blade = readonly [foot: number, height: number, lean: number]

export function tallGrass(g: Pen) {
  blades(g, C.leafDark, 34, [
    [92, 232, -44], [142, 300, -34], [192, 344, -18], [244, 374, 6], [294, 336, 22], [344, 296, 36], [392, 228, 48],
  ])
  blades(g, C.leaf, 34, [
    [70, 130, -38], [118, 208, -30], [166, 256, -22], [216, 292, -10],
    [268, 274, 14], [318, 244, 24], [366, 196, 34], [410, 136, 42],
  ])
  blades(g, C.leafLight, 30, [
    [96, 84, -20], [144, 124, -16], [192, 146, -8], [242, 152, 6], [292, 134, 12], [342, 118, 18], [392, 88, 24],
  ])
  g.line([[54, GROUND], [426, GROUND]], INK, g.lw)
}

function blades(g: Pen, color: string, width: number, row: readonly Blade[]) {
  for (const [x, height, lean] of row) {
    const [left, right] = [x - width / 2, x + width / 2]
    g.path(ctx => {
      ctx.moveTo(left, GROUND)
      ctx.quadraticCurveTo(left + 0.1 * lean, GROUND - 0.6 * height, x + lean, GROUND - height)
      ctx.quadraticCurveTo(right + 0.45 * lean, GROUND - 0.5 * height, right, GROUND)
      ctx.closePath()
    }, color, { lw: 5.5 })
  }
}
