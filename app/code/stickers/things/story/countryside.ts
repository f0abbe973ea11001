// What stands in the fields of the fables: a rock, the ants' house, an oak, a bush and a haystack.
import { antsRoom } from './ants-room'
import {
  C, CX, cut, FLAT, GROUND, glow, INK, type Lump, leafMarks, type Pen, type Point, puff, seeded, shaped, sticks,
  sunnyLeaves, traceCurve, traceMound, tuft,
} from '../kit'

const LAMPLIGHT = '#ffe36e'
const ANT = '#8a2f2a'

export function rock(g: Pen) {
  const boulder: Point[] = [
    [58, GROUND], [40, 352], [78, 286], [92, 220], [162, 172], [214, 182], [286, 146], [358, 196], [374, 256],
    [430, 312], [440, 376], [424, GROUND],
  ]
  cut(g, boulder, C.rock, () => {
    const top: Point[] = [[78, 286], [92, 220], [162, 172], [214, 182], [286, 146], [358, 196], [262, 236], [158, 242]]
    g.poly(top, C.rockLight, FLAT)
    g.poly([[358, 196], [262, 236], [304, 330], [276, 440], [460, 440], [460, 196]], C.rockDark, FLAT)
    g.path('M78 286 L158 242 L262 236 L358 196 M262 236 L304 330 L276 430', null, { lw: 5, alpha: 0.35 })
  })

  const cracks = 'M160 300 L184 336 L166 376 M184 336 L214 348 M350 300 L372 330'
  g.path(cracks, null, { lw: 4.5, alpha: 0.5 })

  tuft(g, 74, GROUND, 0.9)
  tuft(g, 408, GROUND, 0.8)
}

/** Snowed in, its door can stand `open`; `inside` shows the ants' room as if the hill were cut through. */
export function anthill(g: Pen, look: string) {
  if (look === 'inside') return antsRoom(g)
  const snowy = look === 'snow' || look === 'open'

  const hill: Point[] = [
    [46, 420], [70, 336], [128, 240], [200, 172], [246, 152], [296, 174], [356, 244], [410, 338], [434, 420],
  ]
  const specks = [
    [120, 340, 16, 8], [322, 262, 14, 7], [196, 300, 12, 6], [384, 388, 15, 7],
    [96, 396, 13, 6], [276, 212, 11, 5], [150, 284, 9, 5],
  ]
  shaped(g, ctx => traceMound(ctx, hill), C.earth, () => {
    g.ellipse(180, 226, 62, 24, C.earthLight, { lw: 0, rot: -0.7, alpha: 0.8 })
    for (const [x, y, rx, ry] of specks) g.ellipse(x, y, rx, ry, C.earthDark, FLAT)
    if (snowy) snowCap(g)
  })

  g.circle(CX, 362, 50, C.earthDark)
  if (look === 'open') openDoor(g)
  else {
    g.circle(CX, 362, 39, C.wood, { lw: 5 })
    for (const x of [227, 253]) g.line([[x, 327], [x, 397]], INK, 3, { alpha: 0.3 })
    g.circle(263, 366, 6, C.gold, { lw: 3.5 })
  }
  g.rect(192, 406, 96, 16, 8, snowy ? C.snow : C.rock)

  if (snowy) glow(g, 340, 352, 46, LAMPLIGHT, 0.5)
  g.circle(340, 352, 24, snowy ? LAMPLIGHT : '#6fb6e6')
  g.path('M318 352 H362 M340 330 V374', null, { lw: 4 })
  if (!snowy) g.shine(330, 342, 5, 8, -0.6, 0.5)

  if (snowy) {
    puff(g, [[66, 424, 30], [106, 430, 24]], C.snow, { floor: GROUND })
    puff(g, [[410, 426, 28], [374, 432, 20]], C.snow, { floor: GROUND })
  } else {
    tuft(g, 76, GROUND)
    tuft(g, 404, GROUND, 0.8)
    for (const [x, y, rot] of [[132, 330, -0.95], [208, 240, -0.6], [308, 264, 0.75]]) {
      g.at(x, y, () => ant(g), { rot })
    }
  }
}

function openDoor(g: Pen) {
  g.circle(CX, 362, 39, '#ffd98a', { lw: 5 })
  glow(g, CX, 366, 62, LAMPLIGHT, 0.5)
  g.ellipse(190, 362, 13, 40, C.wood, { lw: 5 })
  g.circle(184, 366, 4, C.gold, { lw: 3 })
}

function ant(g: Pen) {
  const legs = 'M-4 2 L-16 14 L-24 25 M0 2 L1 14 L-3 26 M4 2 L16 13 L19 25'
  g.path(`${legs} M22 -14 Q20 -28 12 -30 M28 -14 Q32 -28 41 -27`, null, { lw: 4 })
  g.ellipse(-24, -2, 18, 13, ANT, { lw: 4 })
  g.circle(0, 0, 9, ANT, { lw: 4 })
  g.circle(23, -5, 14, ANT, { lw: 4 })
  g.shine(-28, -7, 7, 3, -0.2, 0.5)
  g.circle(26, -8, 5.5, C.white, FLAT)
  g.circle(27.5, -8, 3, INK, FLAT)
}

/** A round-lobed leaf that joins its twig at (x, y) and points along `rot`. */
function oakLeaf(g: Pen, x: number, y: number, rot: number, s = 0.7) {
  const lobes: Lump[] = [[8, 0, 6], [19, -6, 7], [19, 6, 7], [35, -9, 9], [35, 9, 9], [30, 0, 12], [52, 0, 10]]
  g.at(x, y, () => {
    puff(g, lobes, C.leafLight, { lw: 3.5 / s })
    g.line([[2, 0], [50, 0]], C.leafDark, 3)
  }, { rot, s })
}

/** An acorn that hangs from (x, y) between two leaves. */
function acornSprig(g: Pen, x: number, y: number) {
  oakLeaf(g, x, y, -0.45)
  oakLeaf(g, x, y, -2.7)
  g.path('M-15 18 Q-17 44 0 51 Q17 44 15 18 Z', C.woodLight, { x, y, s: 0.66, lw: 4 })
  g.path('M-20 22 Q-20 1 0 1 Q20 1 20 22 Z', C.trunkDark, { x, y, s: 0.66, lw: 4 })
}

function snowCap(g: Pen) {
  const edge: Point[] = [
    [30, 304], [86, 322], [130, 292], [178, 318], [226, 290],
    [272, 316], [318, 288], [362, 314], [404, 296], [450, 312],
  ]
  g.path(ctx => {
    traceCurve(ctx, edge)
    ctx.lineTo(450, 100)
    ctx.lineTo(30, 100)
    ctx.closePath()
  }, C.snow, { lw: 5 })
  g.ellipse(292, 236, 40, 12, C.snowShade, { lw: 0, rot: 0.6 })
  g.ellipse(170, 258, 30, 9, C.snowShade, { lw: 0, rot: -0.5 })
}

/** Whoever sits on the outer half of the long branch is seen against open sky. */
export function oakTree(g: Pen) {
  const bough = 'M196 268 Q250 288 330 276 Q392 270 432 258 L438 270 Q400 300 340 312 Q270 326 220 366 Z'
  g.limb([[420, 268], [438, 252], [444, 236]], 6, C.trunk, { lw: 5 })
  g.path(bough, C.trunk)
  for (const [x, y, rot] of [[436, 262, 0.7], [444, 240, -1], [428, 270, 1.7]]) oakLeaf(g, x, y, rot, 0.6)

  g.path('M112 420 Q152 404 156 340 L160 190 H232 L236 340 Q240 404 280 420 Z', C.trunk)
  // The branch once more, over the trunk's outline, so that it grows out without a seam.
  g.clip('M200 250 H252 V360 H200 Z', () => g.path(bough, C.trunk, FLAT))
  g.ellipse(194, 332, 12, 17, C.trunkDark, { lw: 4.5 })
  const bark = 'M176 250 L180 292 M214 356 L218 396 M170 372 L164 404 M280 300 L340 294'
  g.path(bark, null, { lw: 3.5, alpha: 0.35 })

  const crown: Lump[] = [
    [196, 128, 100], [108, 152, 66], [290, 146, 66], [146, 78, 58], [246, 72, 58], [150, 200, 46], [242, 200, 46],
  ]
  const inside = () => {
    g.ellipse(200, 232, 150, 40, C.leafDark, { lw: 0, alpha: 0.5 })
    sunnyLeaves(g, [[146, 70, 32], [100, 140, 30], [238, 62, 26]], 0.7)
    leafMarks(g, 14, [[196, 168], [166, 216], [226, 214]])
  }
  puff(g, crown, C.leaf, { inside })
  for (const [x, y] of [[186, 96], [96, 176], [292, 172], [196, 212]]) acornSprig(g, x, y)

  tuft(g, 122, GROUND, 0.8)
  tuft(g, 272, GROUND, 0.7)
}

export function bush(g: Pen) {
  const leaves: Lump[] = [
    [240, 300, 112], [140, 340, 84], [340, 340, 84], [190, 252, 70],
    [296, 248, 74], [240, 370, 90], [84, 386, 44], [398, 386, 44],
    [146, 408, 40], [334, 408, 40], // these close the gaps along the ground
  ]
  const inside = () => {
    sunnyLeaves(g, [[182, 240, 34], [290, 232, 30], [118, 322, 26]], 0.6)
    g.ellipse(CX, 416, 200, 36, C.leafDark, { lw: 0, alpha: 0.4 })
  }
  puff(g, leaves, C.leaf, { floor: GROUND, inside })
  leafMarks(g, 15, [[236, 280], [320, 316], [160, 356], [262, 352], [372, 372], [96, 384]])

  const berries = [[206, 318], [330, 270], [136, 300], [296, 388]]
  for (const [x, y] of berries) {
    g.circle(x, y, 10, C.red, { lw: 4 })
    g.shine(x - 3, y - 3, 2.6, 3.4, -0.5, 0.7)
  }
}

export function haystack(g: Pen) {
  const looseStraws: Point[][] = [
    [[224, 180], [198, 124]], [[240, 180], [244, 124]], [[255, 180], [283, 124]],
    [[72, 410], [36, 418]], [[80, 396], [44, 392]],
    [[408, 410], [444, 418]], [[400, 396], [436, 392]],
  ]
  sticks(g, looseStraws, C.straw, 5, 4)

  const stack: Point[] = [
    [62, 420], [78, 330], [130, 230], [200, 170], [240, 158], [282, 170], [350, 230], [402, 330], [418, 420],
  ]
  shaped(g, ctx => traceMound(ctx, stack), C.straw, () => {
    g.ellipse(CX, GROUND, 190, 44, C.strawDark, { lw: 0, alpha: 0.45 })
    const random = seeded(11)
    for (let i = 0; i < 44; i++) {
      const x = 70 + 340 * random()
      const y = 176 + 220 * random()
      const lean = 0.14 * (x - CX) + 8 * (random() - 0.5)
      g.line([[x, y], [x + lean, y + 30]], i % 4 ? C.strawDark : '#fff0a8', 5)
    }
  })
}
