// Empty armour: two helmets, a whole suit on its stand, and a gauntlet.
import { C, CX, cut, FLAT, HOLLOW, INK, knob, oval, type Pen, panel, plank, shadow, shaped, wash } from '../../kit'
import { BANNER_RED, ballShade, gleam, seam } from '../props'

/** Faces left. */
export function plumedHelmet(g: Pen) {
  const plume = 'M266 112 C256 40 320 8 380 24 Q412 32 426 50 L410 54 Q452 78 456 124'
    + ' L440 114 Q462 166 442 204 L434 188 Q430 224 404 240 C414 170 380 116 330 112 Q300 108 284 118 Z'
  shaped(g, plume, BANNER_RED, () => {
    g.path('M280 100 C300 52 360 44 410 54 M290 106 C330 70 400 76 440 114 M340 104 Q420 112 434 188', null,
      { lw: 4, alpha: 0.3 })
    g.shine(306, 52, 26, 7, -0.6, 0.25)
  })
  g.rect(258, 80, 32, 34, 7, C.gold)

  cut(g, [[152, 296], [366, 296], [394, 398], [126, 398]], C.metal, () => {
    g.rect(100, 372, 320, 40, 0, C.gold, { lw: 5 })
    shadow(g, 300, 280, 120, 130)
  })
  oval(g, 252, 232, 134, 134, C.metal, () => {
    ballShade(g, 252, 232, 134, 0.14)
    g.shine(196, 138, 46, 14, -0.5, 0.55)
  })

  cut(g, [[282, 236], [238, 172], [132, 180], [82, 264], [150, 326], [250, 302]], C.metalLight, () => {
    g.poly([[82, 264], [150, 326], [250, 302], [282, 236], [236, 290], [152, 308]], C.metal, FLAT)
  })
  g.line([[134, 213], [228, 206]], HOLLOW, 13)
  for (const [x, y] of [[126, 256], [152, 252], [178, 254], [140, 282], [166, 280], [192, 280]]) {
    g.circle(x, y, 5.5, HOLLOW, FLAT)
  }
  knob(g, 272, 240, 16)
}

export function greatHelm(g: Pen) {
  shaped(g, 'M100 92 V300 Q104 384 240 414 Q376 384 380 300 V92 Z', C.metal, () => {
    g.rect(CX, 80, 150, 340, 0, C.metalDark, wash(0.45))
    gleam(g, 113, 226, 12, 90)
    seam(g, [CX, 158], [CX, 420], 0.45, 4)
    g.path('M90 114 Q240 154 390 114 v30 Q240 184 90 144 Z', C.gold, { lw: 5 })
  })
  for (const out of [-112, -56, 0, 56, 112]) g.circle(CX + out, 149 - 20 * (out / 150) ** 2, 5, C.goldDark, { lw: 3 })

  for (const x of [120, 260]) g.rect(x, 186, 100, 24, 10, HOLLOW, { lw: 5.5 })
  for (const x of [140, 168, 196]) g.rect(x, 250, 13, 62, 6, HOLLOW, FLAT)
  for (const x of [286, 314, 342]) for (const y of [256, 282, 308]) g.circle(x, y, 6.5, HOLLOW, FLAT)

  g.ellipse(CX, 90, 140, 28, C.metalLight)
  g.shine(190, 86, 40, 7, -0.05, 0.7)
}

export function suitOfArmour(g: Pen) {
  plank(g, 231, 240, 18, 166, C.woodDark, { radius: 4, grain: false })
  plank(g, 136, 400, 208, 20, C.wood, { radius: 8 })
  g.blob([[232, 44], [234, 16], [270, 10], [300, 30], [304, 66], [278, 42], [252, 46]], BANNER_RED, { lw: 5.5 })
  g.mirror(CX, () => legAndArm(g))

  cut(g, [[186, 246], [294, 246], [310, 306], [170, 306]], C.metal, () => {
    for (const y of [274, 290]) seam(g, [160, y], [320, y], 0.5, 4)
    shadow(g, 270, 240, 60, 80)
  })
  g.rect(210, 122, 60, 32, 8, C.metal) // neck
  shaped(g, 'M174 148 H306 C328 200 302 240 292 256 H188 C178 240 152 200 174 148 Z', C.metalLight, () => {
    g.rect(CX, 140, 100, 130, 0, C.metal, FLAT)
    seam(g, [CX, 150], [CX, 250], 0.4, 3.5)
    g.shine(210, 196, 8, 24, 0.1, 0.8)
  })
  g.rect(184, 242, 112, 18, 8, C.gold, { lw: 5 })
  g.mirror(CX, () => g.ellipse(318, 166, 40, 28, C.metal, { rot: 0.45 }))
  for (const x of [152, 308]) g.shine(x, 155, 13, 5, x < CX ? -0.45 : 0.2, 0.6)

  g.circle(CX, 86, 50, C.metal)
  g.poly([[190, 80], [290, 80], [280, 122], [CX, 140], [200, 122]], C.metalLight, { lw: 5.5 })
  g.rect(206, 90, 68, 11, 5, HOLLOW, FLAT)
  for (const x of [228, 252]) g.circle(x, 118, 3.5, HOLLOW, FLAT)
  g.shine(218, 58, 14, 6, -0.5, 0.7)
}

/** The suit's, on the right of the sheet. */
function legAndArm(g: Pen) {
  const plate = { lw: 6 }
  g.rect(248, 290, 48, 62, 14, C.metal, plate)
  g.rect(254, 346, 36, 46, 8, C.metal, plate)
  g.path('M252 384 H290 Q312 388 322 401 H252 Z', C.metalLight, plate)
  g.circle(272, 346, 18, C.metalLight, plate)

  g.limb([[324, 178], [342, 234]], 28, C.metal, plate)
  g.limb([[342, 246], [342, 296]], 24, C.metal, plate)
  g.circle(342, 240, 19, C.metalLight, plate)
  g.circle(342, 322, 17, C.metal, plate)
  g.poly([[326, 286], [358, 286], [363, 311], [321, 311]], C.metalLight, plate)
}

export function gauntlet(g: Pen) {
  g.at(258, 250, () => {
    g.limb([[-66, 4], [-126, -22], [-130, -92]], 38, C.metalLight)
    for (const [from, to] of [[[-144, -66], [-116, -66]], [[-146, -34], [-112, -44]], [[-122, 0], [-100, -30]]] as const) seam(g, from, to, 0.75, 4.5)
    for (const [x, long] of [[-72, 118], [-35, 146], [2, 132], [39, 100]]) finger(g, x, long)

    panel(g, -80, -80, 160, 140, 30, C.metal, () => {
      shadow(g, 44, -80, 40, 140, 0.1)
      g.path('M-80 -20 Q0 12 80 -20 M-80 10 Q0 42 80 10', null, { lw: 4.5, alpha: 0.45 })
    })
    // One plate guards all the knuckles: loose studs would pass for bones.
    panel(g, -84, -88, 168, 42, [20, 20, 14, 14], C.metalLight, () => shadow(g, 40, -88, 50, 42, 0.1))
    for (const x of [-55, -18, 19, 56]) knob(g, x, -67, 11, C.gold, 4.5)

    cut(g, [[-62, 48], [62, 48], [106, 160], [-106, 160]], C.metal, () => {
      g.rect(-120, 132, 240, 40, 0, C.gold, { lw: 5 })
      g.poly([[30, 40], [120, 40], [120, 170], [76, 170]], INK, wash(0.1))
      g.line([[-48, 76], [-62, 116]], C.white, 10, { alpha: 0.6 })
    })
    g.rect(-70, 38, 140, 22, 9, C.gold)
  }, { rot: -0.12 })
}

/** Plates that overlap like tiles, from the fingertip down to the knuckles. */
function finger(g: Pen, x: number, long: number) {
  const plates = [0, 0.36, 0.7]
  for (const up of plates) {
    const foot = -70 - up * long
    const top = up === 0.7 ? -70 - long : -70 - (up + 0.36) * long - 8
    panel(g, x - 1, top, 38, foot - top, up === 0.7 ? [18, 18, 5, 5] : 5, C.metalLight, () => g.rect(x + 22, top, 18, 200, 0, C.metal, FLAT), { lw: 5.5 })
  }
}
