// Fruit out of the tales: the apple that must not be eaten, and a golden bowl full of some that may.
import {
  bite, C, CX, FLAT, gem, glow, INK, knob, type Lump, leaf, oval, type Pen, shaped, twinkles, wash,
} from '../../kit'

/**
 * Draws a glowing apple, whole or bitten, and a golden bowl heaped with fruit. The apple's outline
 * is a shared constant, because both the fill and the bite need exactly the same shape. The bowl
 * is assembled in depth: its dark inside first, then the fruit, then the near wall that hides
 * their undersides, and last the grapes and cherries that hang in front. The fruit helpers mostly
 * use the scene's own coordinates; the pear has its own origin.
 */
const POISON = '#d4ff8a'
const APPLE = 'M240 172 C196 124 84 142 84 262 C84 362 170 432 240 408 '
  + 'C310 432 396 362 396 262 C396 142 284 124 240 172 Z'
/**
 * Three overlapping circles down the right edge, as x, y and radius. The flesh reuses their
 * centres and the bite their whole shape, so moving one moves both.
 */
const BITES: Lump[] = [[402, 222, 30], [412, 268, 30], [400, 314, 30]]

export function poisonedApple(g: Pen, look: string) {
  // Only the exact word 'bitten' changes the picture; any other string gives the whole apple.
  const bitten = look === 'bitten'

  glow(g, 196, 236, 164, '#b8ff7a', 0.4)
  for (const [x, y, h] of [[136, 150, 84], [184, 130, 96], [96, 200, 64]]) {
    g.limb([[x, y], [x - 9, y - 0.33 * h], [x + 9, y - 0.66 * h], [x, y - h]], 7, '#d4ff9e', { lw: 4 })
  }

  // The stem comes before the skin, so its foot disappears behind the apple.
  g.limb([[243, 174], [242, 132], [262, 108]], 9, C.trunkDark, { lw: 5 })
  leaf(g, 250, 132, 92, -0.3)

  shaped(g, APPLE, '#c8143c', () => {
    g.ellipse(344, 340, 110, 136, '#8f0b2e', wash(0.7))
    g.shine(150, 232, 26, 52, 0.4, 0.55)
    g.shine(184, 182, 12, 8, -0.4, 0.7)
    // The flesh discs have a radius of 54 and the bites 30, which leaves a pale border 24 wide
    // round the hole. They are painted inside the skin's outline, and before the bite is taken.
    if (bitten) for (const [x, y] of BITES) g.circle(x, y, 54, '#fff4d6', FLAT)
  })
  g.line([[212, 180], [240, 193], [268, 180]], INK, 5, { smooth: true })

  if (bitten) {
    bite(g, APPLE, BITES)
    // The pips lie 45 to 51 from the nearest bite centres: beyond the hole's 30, yet within the
    // flesh's 54.
    for (const [x, y] of [[364, 252], [364, 286]]) g.ellipse(x, y, 5, 9, '#6b3a1f', { lw: 0, rot: 0.3 })
  }
  twinkles(g, [[132, 304, 15, POISON], [96, 88, 12, POISON], [350, 76, 14], [56, 222, 9, POISON]])
}

export function goldenFruitBowl(g: Pen) {
  g.ellipse(CX, 244, 176, 28, C.goldDark)
  leaf(g, 232, 172, 94, -1.75)
  leaf(g, 300, 150, 84, -0.6, C.leafDark)

  g.at(170, 176, () => pear(g), { rot: -0.3 })
  orange(g)
  // The apple follows the pear and the orange, since it overlaps both.
  apple(g)
  jewelledBowl(g)
  grapes(g)
  cherries(g)

  twinkles(g, [[66, 150, 14], [418, 132, 16], [430, 380, 10, C.goldLight]])
}

function pear(g: Pen) {
  const skin = 'M0 -92 C28 -92 30 -40 46 -10 C70 30 62 86 0 86 C-62 86 -70 30 -46 -10 C-30 -40 -28 -92 0 -92 Z'
  shaped(g, skin, '#c5e04a', () => {
    g.ellipse(36, 40, 40, 70, '#9cc23a', FLAT)
    g.shine(-24, 10, 10, 30, 0.2, 0.4)
  })
  g.limb([[0, -92], [6, -118]], 7, C.trunkDark, { lw: 4 })
}

function orange(g: Pen) {
  // The pores all lie at x = 324 or more, beyond the apple's right side at 312, so the apple does
  // not cover them.
  const pores = [[324, 140], [352, 168], [326, 178], [352, 204], [328, 218]]
  oval(g, 310, 184, 64, 64, C.orange, () => {
    g.circle(334, 208, 60, '#ef6f1f', FLAT)
    for (const [x, y] of pores) g.circle(x, y, 2.5, '#d4581a', FLAT)
  })
  g.shine(288, 156, 16, 8, -0.6, 0.45)
  g.limb([[312, 122], [316, 112]], 7, C.leafDark, { lw: 4 })
}

function apple(g: Pen) {
  const skin = 'M240 168 C214 142 168 152 168 210 C168 258 210 284 240 270 '
    + 'C270 284 312 258 312 210 C312 152 266 142 240 168 Z'
  shaped(g, skin, C.red, () => g.ellipse(286, 240, 50, 60, '#d92f45', wash(0.7)))
  g.shine(200, 196, 12, 22, 0.4, 0.5)
  g.line([[228, 172], [240, 178], [252, 172]], INK, 4.5, { smooth: true })
  g.limb([[240, 172], [246, 144]], 7, C.trunkDark, { lw: 4 })
}

function jewelledBowl(g: Pen) {
  g.rect(142, 396, 196, 22, 10, C.goldDark)
  g.ellipse(CX, 396, 98, 20, C.gold)
  g.rect(218, 344, 44, 50, [6, 6, 12, 12], C.gold)
  g.ellipse(CX, 352, 34, 12, C.goldDark)

  // The near wall begins at the lip, so that the fruit lies down inside the bowl.
  shaped(g, 'M64 244 C68 316 144 346 240 346 C336 346 412 316 416 244 A176 22 0 0 1 64 244 Z', C.gold, () => {
    g.circle(390, 300, 90, C.goldDark, wash(0.6))
    g.line([[60, 270], [240, 304], [420, 270]], C.goldDark, 26, { smooth: true })
    g.shine(122, 290, 12, 26, -0.6, 0.45)
  })
  g.path('M418 244 A178 28 0 0 1 62 244 H80 A160 16 0 0 0 400 244 Z', C.goldLight, { lw: 5 })

  // Between the grapes and the cherries, which hang over the rim.
  gem(g, 168, 297, 12, C.red)
  // The stones dip from 297 to 302 and back, following the curve of the dark band.
  gem(g, 204, 301, 12, C.blue)
  gem(g, 240, 302, 12, C.green)
  gem(g, 276, 301, 12, C.purple)
  gem(g, 312, 297, 12, C.red)
}

function grapes(g: Pen) {
  const bunch = [[96, 250], [124, 254], [80, 274], [108, 280], [136, 278], [92, 304], [120, 306], [104, 330]]
  // The list runs roughly from top to bottom, so lower grapes overlap those above. The leaf comes
  // last and covers the top of the bunch.
  for (const [x, y] of bunch) knob(g, x, y, 17, C.purple, 4.5)
  leaf(g, 116, 244, 52, -2.6, C.leafLight, { lw: 4.5 })
}

function cherries(g: Pen) {
  g.limb([[388, 232], [372, 290]], 4, C.leafDark, { lw: 3.5 })
  g.limb([[388, 232], [412, 302]], 4, C.leafDark, { lw: 3.5 })
  leaf(g, 388, 232, 44, -0.8, C.leaf, { lw: 4.5 })
  // The cherries follow their stalks, whose lower ends at 290 and 302 lie inside the fruit and are
  // hidden by it.
  knob(g, 370, 304, 20, C.red, 5)
  knob(g, 414, 314, 20, C.red, 5)
}
