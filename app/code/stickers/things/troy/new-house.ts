// A house that is being built, and the same when it is done: the first of a new city.
import { C, darker, type Pen, shaped, twinkles } from '../kit'

const WALL = '#fbf1dc'
const ROOF = '#e2714c'

export const NEW_HOUSE: { readonly [look: string]: (g: Pen) => void } = { 'half-built': halfBuilt, house }

const blocks = (g: Pen) => {
  for (const [i, y] of [250, 292, 334, 376].entries()) {
    g.line([[80, y], [400, y]], darker(WALL, 0.14), 5)
    for (let x = i % 2 ? 120 : 90; x < 400; x += 60) g.line([[x, y], [x, y + 42]], darker(WALL, 0.14), 5)
  }
}

function halfBuilt(g: Pen) {
  shaped(g, 'M104 418 V292 H162 V250 H222 V292 H284 V334 H340 V376 H376 V418 Z', WALL, () => blocks(g))
  g.rect(196, 330, 66, 88, [33, 33, 0, 0], C.woodDark)
  // The scaffold, and a ladder up to it.
  for (const x of [300, 410]) g.rect(x, 150, 14, 268, 5, C.wood)
  g.rect(276, 222, 168, 16, 6, C.woodLight)
  for (const x of [330, 372]) g.limb([[x - 14, 414], [x, 176]], 9, C.wood, { lw: 5 })
  for (const y of [250, 290, 330, 370]) g.limb([[330 - (y - 176) / 17, y], [372 - (y - 176) / 17, y]], 8, C.wood, { lw: 4.5 })
  g.rect(386, 184, 46, 36, 5, WALL)
}

function house(g: Pen) {
  shaped(g, 'M104 418 V212 H376 V418 Z', WALL, () => blocks(g))
  g.rect(198, 306, 84, 112, [42, 42, 0, 0], C.blue)
  for (const x of [126, 308]) g.rect(x, 268, 46, 52, 6, C.sky)
  shaped(g, 'M72 222 L240 104 L408 222 Z', ROOF, () => {
    for (const y of [150, 184]) g.line([[70, y], [410, y]], darker(ROOF, 0.14), 6)
  })
  g.heart(240, 184, 46, C.red)
  twinkles(g, [[84, 130, 22, C.yellow], [402, 140, 18, C.yellow]])
}
