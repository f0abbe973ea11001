// Where squires learn: an archery target, a dummy of sacking and a rack of weapons.
import { around, C, CX, FLAT, INK, knob, type Pen, plank, polar, rounded, scaled, shadow } from '../../kit'
import { BANNER_RED, seam } from '../props'
import { uprightAxe, uprightMace, uprightSpear } from './hand-weapons'
import { vanes } from './props'
import { uprightSword } from './swords'

const SACKING = '#ecd09a'

export function archeryTarget(g: Pen) {
  g.limb([[CX, 200], [255, 408]], 16, C.woodDark)
  g.mirror(CX, () => g.limb([[316, 80], [392, 406]], 18, C.wood))

  g.circle(CX, 200, 176, C.straw)
  for (const angle of around(14, 0)) g.line([polar(CX, 200, 156, angle), polar(CX, 200, 170, angle)], C.strawDark, 5)
  for (const [r, color] of [[150, C.white], [113, C.navy], [76, BANNER_RED], [38, C.gold]] as const) {
    g.circle(CX, 200, r, color, { lw: 5.5 })
  }

  g.ellipse(244, 198, 8, 6, INK, FLAT)
  g.limb([[248, 195], [372, 82]], 8, C.woodLight, { lw: 5 })
  g.at(372, 82, () => vanes(g, [[5, 52], [22, 34], [22, -14], [5, 4]], C.green, 4.5), { rot: 0.83 })
}

export function practiceDummy(g: Pen) {
  plank(g, 227, 300, 26, 106, C.woodDark, { radius: 4, grain: false })
  plank(g, 140, 400, 200, 20, C.wood, { radius: 8 })

  g.mirror(CX, () => {
    for (const spread of [-18, 18, 0]) g.limb([[390, 194], [430, 194 + spread]], 5, C.straw, { lw: 4 })
  })
  g.limb([[92, 194], [388, 194]], 30, SACKING)
  scaled(g, 376, 174, 0.42, p => {
    p.rect(-16, 0, 32, 130, 10, C.woodDark)
    p.rect(-30, -290, 60, 300, 26, C.woodLight)
    p.rect(-80, -18, 160, 36, 10, C.wood)
  }, { lw: 5.5 })
  for (const x of [352, 366]) g.limb([[x, 180], [x + 34, 208]], 5, C.rope, { lw: 3.5 }) // ties the sword on
  g.circle(112, 214, 50, C.wood) // shield
  seam(g, [112, 166], [112, 262], 0.4, 3.5)
  knob(g, 112, 214, 17, C.metal, 5)

  rounded(g, [[176, 168], [304, 168], [324, 250], [302, 322], [CX, 334], [178, 322], [156, 250]], SACKING, () => {
    shadow(g, 280, 150, 80, 200, 0.1)
  }, { tension: 0.7 })
  g.circle(CX, 244, 40, C.white, { lw: 5 })
  g.circle(CX, 244, 20, BANNER_RED, { lw: 5 })
  g.limb([[186, 172], [CX, 190], [294, 172]], 9, C.ropeDark, { lw: 4.5 })
  g.rect(266, 286, 30, 26, 4, C.clay, { lw: 4 }) // patch

  g.circle(CX, 112, 58, SACKING)
  for (const x of [218, 262]) g.circle(x, 122, 7, INK, FLAT)
  g.line([[218, 142], [CX, 152], [262, 142]], INK, 4.5, { smooth: true, dash: [6, 8] })
  g.path('M176 98 A64 64 0 0 1 304 98 Z', C.metal)
  g.rect(164, 88, 152, 18, 8, C.metalLight)
  g.shine(214, 58, 16, 6, -0.4, 0.7)
}

export function weaponsRack(g: Pen) {
  const fine = { lw: 5 }
  plank(g, 60, 140, 360, 24, C.woodDark, { grain: false })

  plank(g, 60, 396, 360, 16, C.woodDark, { grain: false }) // the sill they stand on
  scaled(g, 106, 238, 0.66, p => uprightSpear(p, -150, 232), fine)
  scaled(g, 174, 156, 0.56, uprightSword, { ...fine, rot: Math.PI })
  scaled(g, 256, 312, 0.54, uprightAxe, fine)
  scaled(g, 358, 318, 0.5, uprightMace, fine)

  plank(g, 60, 318, 360, 26, C.wood)
  for (const x of [52, 404]) {
    plank(g, x, 112, 26, 300, C.wood, { radius: 8 })
    plank(g, x - 22, 402, 70, 18, C.woodDark, { radius: 7, grain: false })
  }
}
