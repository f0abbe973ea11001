// Things that are pulled or pushed: a cart, a wheelbarrow and a sledge.
import { C, cut, darker, FLAT, GROUND, type Pen, plank, spokedWheel, strip, wheel } from '../kit'
import { DARK, FAINT, gleam } from './props'

const BARROW_GREEN = '#2fbf6a'

export function cart(g: Pen) {
  g.limb([[320, 308], [390, 300], [452, 270]], 11, C.woodLight)
  g.limb([[104, 310], [94, 410]], 12, C.woodDark)

  for (const [i, color] of [C.woodLight, C.wood, C.woodLight].entries()) plank(g, 92, 190 + 36 * i, 240, 39, color)
  for (const x of [84, 322]) g.rect(x, 176, 18, 132, 6, C.woodDark)
  g.rect(76, 298, 272, 20, 7, C.woodDark)

  spokedWheel(g, 212, 340, 78, { band: 16 })
}

export function wheelbarrow(g: Pen) {
  strip(g, [[112, 365], [172, 308], [304, 308], [444, 238]], 11, C.woodLight)
  g.limb([[410, 255], [444, 238]], 15, DARK, { lw: 5.5 })
  g.limb([[290, 310], [314, 408]], 10, C.metalDark, { lw: 6 })
  g.rect(296, GROUND - 13, 40, 12, 6, C.metalDark, { lw: 6 })

  cut(g, [[92, 192], [352, 206], [312, 300], [150, 300]], BARROW_GREEN, () => {
    g.rect(92, 272, 260, 30, 0, darker(BARROW_GREEN, 0.1), FLAT)
    g.path('M136 222 L220 226', null, gleam(8))
  })
  strip(g, [[88, 192], [356, 206]], 7, darker(BARROW_GREEN, 0.16), 5)

  wheel(g, 112, 365, 52, { rim: C.yellow })
}

export function sledge(g: Pen) {
  g.limb([[366, 308], [412, 262], [452, 278], [456, 336], [440, 392]], 4, C.rope, { lw: 3.5 })

  for (const x of [106, 206, 306]) g.rect(x, 322, 18, 78, 4, C.woodDark)
  g.limb([[70, 406], [200, 406], [330, 406], [398, 390], [424, 346], [408, 312], [378, 310]], 13, C.red)

  plank(g, 72, 298, 300, 30, C.woodLight, { radius: 11 })
  g.path('M147 302 v22 M222 302 v22 M297 302 v22', null, FAINT)
}
