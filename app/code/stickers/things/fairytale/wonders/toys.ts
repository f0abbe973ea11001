// Toys that come alive at night: a nutcracker, a music box, a marionette and the puppets' booth.
import {
  C, CX, darker, FLAT, face, GROUND, HOLLOW, INK, type Pen, type Point, panel, puff, quaver, SKIN_TONES, shadow, shaped,
  type Tracer, twinkles, wash,
} from '../../kit'
import { creases } from '../props'

const BLACK_PAINT = '#2a2540'
const CHEEK = '#ff5a8c'

export function nutcracker(g: Pen) {
  g.rect(146, 394, 188, 26, 9, C.leafDark)
  g.mirror(CX, () => {
    g.rect(192, 280, 36, 62, 4, C.white)
    g.rect(190, 332, 40, 66, 8, BLACK_PAINT)

    g.rect(137, 186, 34, 96, 12, C.red)
    g.circle(154, 294, 16, C.white)
    g.rect(134, 264, 40, 16, 5, C.gold, { lw: 4.5 })
    g.rect(129, 172, 50, 22, 10, C.gold)
  })

  panel(g, 174, 176, 132, 118, 12, C.red, () => {
    g.rect(226, 176, 28, 120, 0, C.white, FLAT)
    for (const y of [212, 240]) g.line([[189, y], [291, y]], C.gold, 6)
  })
  for (const y of [212, 240]) g.mirror(CX, () => g.circle(189, y, 7, C.gold, { lw: 3.5 }))
  g.rect(168, 258, 144, 22, 6, BLACK_PAINT)
  g.rect(226, 254, 28, 30, 6, C.gold, { lw: 4.5 })

  nutcrackerHead(g)

  g.rect(196, 28, 88, 72, 10, C.night)
  g.rect(196, 72, 88, 14, 0, C.gold, { lw: 4.5 })
  g.star(CX, 52, 14, 6, 5, C.gold, { lw: 3.5 })
  g.rect(180, 88, 120, 17, 8, C.night)
}

function nutcrackerHead(g: Pen) {
  g.mirror(CX, () => puff(g, [[294, 150, 17], [298, 176, 15]], C.white, { lw: 5 }))
  g.blob([[204, 180], [240, 190], [276, 180], [262, 212], [240, 230], [218, 212]], C.white, { lw: 5.5 })

  g.rect(188, 92, 104, 100, 22, SKIN_TONES[2])
  g.mirror(CX, () => {
    g.circle(262, 128, 6.5, INK, FLAT)
    g.line([[252, 114], [274, 111]], INK, 5)
    g.circle(280, 161, 8.5, CHEEK, wash(0.45))
    g.limb([[CX, 153], [266, 152], [280, 142]], 7, C.white, { lw: 4 }) // moustache
  })
  g.circle(CX, 143, 8, SKIN_TONES[3], { lw: 4 })

  g.rect(212, 160, 56, 28, 5, C.white, { lw: 5 })
  g.path('M226 162 V186 M240 162 V186 M254 162 V186 M214 174 H266', null, { lw: 3.5 }) // teeth
}

export function musicBox(g: Pen) {
  g.poly([[100, 320], [380, 320], [392, 144], [88, 144]], darker(C.rose, 0.08))
  panel(g, 108, 162, 264, 150, 12, C.sky, () => {
    g.poly([[150, 150], [196, 150], [136, 330], [90, 330]], C.white, wash(0.55))
    g.poly([[214, 150], [232, 150], [172, 330], [154, 330]], C.white, wash(0.4))
  }, { lw: 5 })
  g.ellipse(CX, 304, 36, 9, C.goldDark, { lw: 5 })
  g.at(CX, 300, () => boxDancer(g))

  for (const x of [122, 358]) g.circle(x, 410, 11, C.goldDark)
  panel(g, 96, 322, 288, 88, [4, 4, 14, 14], C.rose, () => {
    g.rect(96, 384, 288, 30, 0, darker(C.rose, 0.12), FLAT)
    for (const [x, size] of [[150, 22], [240, 30], [330, 22]]) g.heart(x, 366, size, C.white, FLAT)
  })
  g.rect(86, 308, 308, 22, 9, C.gold)

  g.limb([[386, 368], [418, 368]], 8, C.gold, { lw: 4.5 }) // winding key
  g.ellipse(432, 368, 13, 27, C.gold, { lw: 5 })
  g.ellipse(432, 368, 4, 14, C.goldDark, { lw: 3 })

  quaver(g, 78, 112, 1.05, C.purple)
  quaver(g, 394, 104, 1.2, C.blue)
  twinkles(g, [[148, 96, 11], [330, 62, 10]])
}

/** Her toes are on the origin. */
function boxDancer(g: Pen) {
  const skin = SKIN_TONES[1]
  const hair = '#8a5a2b'

  g.limb([[0, 0], [0, -46]], 8, skin, { lw: 4.5 })
  g.ellipse(0, -50, 46, 14, C.white, { lw: 5 })
  g.ellipse(0, -54, 30, 7, '#ffd9ec', FLAT)
  g.mirror(0, () => g.limb([[9, -80], [58, -106], [15, -140]], 6.5, skin, { lw: 3.5 }))
  g.poly([[-12, -54], [12, -54], [9, -86], [-9, -86]], C.pink, { lw: 5 })

  g.circle(0, -127, 8, hair, { lw: 4 })
  g.circle(0, -106, 16, skin, { lw: 4 })
  g.path('M-15.8 -108.5 A16 16 0 0 1 15.8 -108.5 Q6 -108 0 -115 Q-6 -108 -15.8 -108.5 Z', hair, { lw: 3 })
  g.mirror(0, () => g.circle(6, -102, 2.2, INK, FLAT))
}

export function marionette(g: Pen) {
  g.path('M236 66 V24 M128 244 L150 24 M356 222 L330 24 M200 330 L192 24 M286 322 L290 24', null, { lw: 3 })
  g.rect(112, 12, 256, 24, 10, C.wood)
  creases(g, 'M140 24 H220', 0.28, 3)

  puppetLeg(g, [226, 276], [200, 332], [196, 388])
  puppetLeg(g, [254, 276], [286, 324], [300, 380])
  g.ellipse(190, 398, 24, 13, C.woodDark, { rot: -0.1 })
  g.ellipse(310, 388, 24, 13, C.woodDark, { rot: 0.25 })
  puppetArm(g, [214, 208], [168, 234], [122, 252])
  puppetArm(g, [266, 208], [316, 226], [362, 228])

  g.rect(208, 254, 64, 36, 10, C.purple)
  panel(g, 208, 190, 64, 76, 14, C.teal, () => {
    for (const [x, y] of [[222, 206], [258, 214], [226, 242], [254, 248]]) g.circle(x, y, 5, C.yellow, FLAT)
  })
  for (const y of [214, 240]) g.circle(CX, y, 5, C.white, { lw: 3 })

  g.circle(CX, 150, 44, C.woodPale)
  for (const x of [212, 264]) g.circle(x, 166, 9, CHEEK, wash(0.5))
  g.poly([[244, 146], [314, 158], [244, 164]], C.woodLight, { lw: 5 })
  for (const x of [218, 254]) g.circle(x, 138, 6, INK, FLAT)
  g.line([[220, 172], [236, 182], [254, 174]], INK, 4.5, { smooth: true })

  g.poly([[200, 118], [236, 66], [280, 118]], C.red)
  g.circle(236, 67, 9, C.yellow, { lw: 4 })
  g.rect(194, 112, 92, 14, 7, C.red, { lw: 5 })
}

function puppetLeg(g: Pen, hip: Point, knee: Point, ankle: Point) {
  g.limb([hip, knee], 15, C.woodPale)
  g.limb([knee, ankle], 15, C.woodPale)
  g.circle(...knee, 9, C.woodLight, { lw: 4 })
}

function puppetArm(g: Pen, shoulder: Point, elbow: Point, hand: Point) {
  g.limb([shoulder, elbow], 15, C.teal)
  g.limb([elbow, hand], 13, C.woodPale)
  g.circle(...elbow, 9, C.woodLight, { lw: 4 })
  g.circle(...hand, 13, C.woodPale)
}

/** A glove puppet whose hem is on (x, y). */
function jesterPuppet(g: Pen, x: number, y: number) {
  g.at(x, y, () => {
    for (const side of [-1, 1]) g.limb([[0, -26], [26 * side, -38]], 11, C.yellow, { lw: 4 })
    g.poly([[-22, 0], [-13, -38], [13, -38], [22, 0]], C.teal, { lw: 5 })
    g.circle(0, -54, 20, SKIN_TONES[1], { lw: 5 })
    face(g, 0, -54, { gap: 8, size: 0.7, mouthY: 10, eyes: 'open', mouth: 'smile' })
    g.path('M-21 -62 Q-42 -62 -40 -84 Q-24 -94 0 -78 Q24 -94 40 -84 Q42 -62 21 -62 Q0 -72 -21 -62 Z', C.red, { lw: 5 })
    for (const side of [-1, 1]) g.circle(40 * side, -80, 6, C.yellow, { lw: 3.5 })
  }, { s: 1.14 })
}

/** It snaps to the left. */
function crocodilePuppet(g: Pen, x: number, y: number) {
  g.at(x, y, () => {
    g.poly([[-16, 0], [-14, -24], [14, -24], [18, -40], [24, -40], [28, 0]], C.green, { lw: 5 })
    g.path('M14 -34 L-52 -34 Q-60 -26 -48 -20 L16 -18 Z', C.green, { lw: 5 })
    g.poly([[-46, -34], [-39, -44], [-32, -34], [-25, -44], [-18, -34], [-11, -44], [-4, -34]], C.white, { lw: 3.5 })
    g.path('M26 -30 Q34 -76 6 -80 Q-4 -78 -10 -70 L-52 -64 Q-62 -56 -52 -50 L4 -46 Z', C.green, { lw: 5 })
    g.circle(4, -78, 10, C.white, { lw: 4.5 })
    g.circle(2, -78, 4, INK, FLAT)
  }, { s: 1.14 })
}

export function puppetBooth(g: Pen) {
  for (const [x, color] of [[124, C.yellow], [356, C.blue]] as const) {
    g.rect(x - 4, 36, 8, 50, 3, C.woodDark, { lw: 4.5 })
    g.poly([[x + 6, 38], [x + 44, 50], [x + 6, 62]], color, { lw: 5 })
  }

  panel(g, 112, 86, 256, GROUND - 86, 6, C.white, () => {
    for (let x = 112; x < 368; x += 64) g.rect(x, 80, 32, 360, 0, C.red, FLAT)
    shadow(g, 318, 80, 60, 360, 0.08)
  })
  panel(g, 140, 124, 200, 120, 8, HOLLOW, () => {
    g.ellipse(CX, 252, 90, 26, '#4b3b70', FLAT)
    g.mirror(CX, () => g.path('M344 116 H270 Q288 190 344 204 Z', C.purple, { lw: 5 }))
    jesterPuppet(g, 193, 250)
    crocodilePuppet(g, 304, 250)
  })
  g.rect(124, 240, 232, 20, 8, C.woodLight)

  const edging: Tracer = ctx => {
    ctx.moveTo(104, 88)
    ctx.lineTo(376, 88)
    ctx.lineTo(376, 104)
    for (let x = 376; x > 104; x -= 34) ctx.quadraticCurveTo(x - 17, 130, x - 34, 104)
    ctx.closePath()
  }
  g.path(edging, C.yellow)
  shaped(g, 'M98 92 Q240 2 382 92 Z', C.blue, () => g.ellipse(CX, 100, 150, 24, C.navy, FLAT))
  g.star(CX, 68, 20, 9, 5, C.yellow, { lw: 4 })

  for (const [x, y] of [[180, 300], [300, 300], [240, 348], [180, 392], [300, 392]]) {
    g.star(x, y, 13, 6, 5, C.yellow, { lw: 3.5 })
  }
}
