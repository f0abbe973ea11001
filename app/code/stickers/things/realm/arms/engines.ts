// The engines of a siege, all aimed to the right: catapult, cannon and battering ram.
import { C, CX, cut, FLAT, INK, IRON, oval, type Pen, panel, plank, shadow, shaped, wheel } from '../../kit'
import { ballShade, gleam, seam } from '../props'
import { LEATHER } from './props'

const GUN_METAL = '#5b6677'

function cartWheel(g: Pen, x: number, y: number, r: number, spokes = 8) {
  wheel(g, x, y, r, { tyre: C.woodDark, rim: C.woodPale, hub: C.woodDark, spokes })
}

export function catapult(g: Pen) {
  g.limb([[366, 346], [288, 128]], 20, C.woodDark, { cap: 'butt' }) // brace
  plank(g, 268, 92, 30, 256, C.wood, { radius: 5 })
  g.rect(254, 84, 58, 30, 13, LEATHER)

  g.limb([[150, 222], [78, 328]], 5, C.rope, { lw: 3 })
  g.limb([[254, 334], [100, 160]], 20, C.woodLight)
  oval(g, 86, 122, 36, 36, C.rock, () => ballShade(g, 86, 122, 36))
  g.shine(73, 106, 11, 6, -0.6, 0.6)
  g.line([[96, 104], [104, 116], [96, 128]], INK, 3.5, { alpha: 0.45 })
  g.path('M40 140 A46 46 0 0 0 132 140 Z', C.woodDark) // cup

  plank(g, 52, 338, 380, 30, C.wood, { radius: 8 })
  g.circle(76, 328, 20, C.woodDark) // winch
  g.limb([[76, 328], [46, 298]], 7, C.metalDark, { lw: 4.5 })
  g.circle(254, 338, 25, C.rope) // the twisted skein
  g.path('M240 326 L268 350 M240 344 L262 324', null, { lw: 4.5, ink: C.ropeDark })
  for (const x of [136, 364]) cartWheel(g, x, 376, 44)
}

export function cannon(g: Pen) {
  g.poly([[214, 300], [240, 352], [60, 420], [40, 394]], C.wood) // trail

  g.at(226, 250, () => {
    g.limb([[-126, -52], [-134, -78], [-118, -92]], 5, C.rope, { lw: 4 })
    g.star(-114, -100, 19, 8, 6, C.yellow, { lw: 4.5 })
    g.circle(-180, 0, 18, GUN_METAL)
    shaped(g, 'M-126 -54 L160 -38 V38 L-126 54 C-182 56 -182 -56 -126 -54 Z', GUN_METAL, () => {
      g.line([[-138, -33], [160, -22]], C.white, 10, { alpha: 0.3 })
      shadow(g, -180, 16, 350, 50, 0.2)
      for (const x of [-104, 14]) g.rect(x, -70, 24, 140, 0, C.gold, { lw: 5 })
    })
    g.rect(150, -48, 32, 96, 10, C.gold)
    gleam(g, 158, -38, 7, 30)
  }, { rot: -0.45 })

  cartWheel(g, 214, 328, 92, 10)
  for (const [x, y] of [[380, 392], [436, 392], [408, 344]]) {
    g.circle(x, y, 28, GUN_METAL)
    g.shine(x - 9, y - 10, 7, 5, -0.5, 0.6)
  }
}

/** Films drive it head first to the right without flipping it. */
export function batteringRam(g: Pen) {
  for (const x of [92, 362]) plank(g, x, 128, 26, 224, C.woodDark, { radius: 4, grain: false })
  for (const x of [150, 330]) g.limb([[x, 116], [x, 236]], 5, C.rope, { lw: 3 })

  panel(g, 36, 214, 380, 68, 10, C.trunk, () => {
    g.rect(30, 258, 400, 30, 0, C.trunkDark, FLAT)
    for (const [x, y, long] of [[68, 232, 58], [190, 244, 90], [250, 230, 56]]) seam(g, [x, y], [x + long, y], 0.3, 3.5)
    for (const x of [138, 318]) g.rect(x, 200, 24, 100, 0, IRON, { lw: 5 })
  })
  g.ellipse(40, 248, 15, 34, C.woodPale)
  g.ellipse(40, 248, 7, 17, null, { lw: 3.5, alpha: 0.5 })
  panel(g, 388, 206, 70, 84, [8, 40, 40, 8], IRON, () => shadow(g, 388, 262, 70, 30, 0.16))
  g.shine(426, 226, 16, 6, 0.5, 0.5)
  seam(g, [402, 212], [402, 284], 0.4, 4)

  // Under a roof of hides, stones and arrows can't reach those who push.
  cut(g, [[104, 52], [376, 52], [426, 136], [54, 136]], C.woodLight, () => {
    for (const [i, y] of [80, 108].entries()) {
      seam(g, [40, y], [440, y], 0.45, 4)
      for (let x = 66 + 28 * i; x < 440; x += 56) {
        seam(g, [CX + 0.8 * (x - CX), y - 28], [CX + 0.9 * (x - CX), y], 0.4, 3.5)
      }
    }
    for (let x = 66; x < 440; x += 56) seam(g, [CX + 0.94 * (x - CX), 108], [x, 136], 0.4, 3.5)
  })
  g.rect(94, 44, 292, 16, 7, C.woodDark, { lw: 5.5 })
  plank(g, 76, 338, 328, 28, C.wood, { radius: 8 })
  for (const x of [136, 344]) cartWheel(g, x, 378, 42)
}
