// What witches and wizards work with: a wand, a crystal ball, a cauldron, a book of spells and potions.
import {
  C, CX, darker, FLAT, H, INK, type Lump, lerp, lighter, oval, panel, type Pen, type Point, puff, shaped, sparkle,
  twinkles, W,
} from '../kit'

const BLACK_IRON = '#4f4963'
const BREW = '#8fe33a'
const COVER = '#6a3fd0'
const GLASS = '#e6f6ff'

export function magicWand(g: Pen) {
  const along = (part: number): Point => [lerp(104, 300, part), lerp(392, 164, part)]
  g.limb([along(0), along(1)], 17, C.night)
  for (const [from, to] of [[0.09, 0.16], [0.22, 0.26]]) {
    g.limb([along(from), along(to)], 17, C.gold, { cap: 'butt' })
  }

  const rot = 0.22 - Math.PI / 2
  g.star(318, 144, 82, 36, 5, C.gold, { rot })
  g.star(318, 147, 48, 21, 5, C.goldLight, { lw: 0, rot, alpha: 0.8 })
  g.shine(284, 122, 14, 5, 0.25, 0.7)

  twinkles(g, [[424, 74, 21], [206, 74, 16, C.goldLight], [430, 222, 15, C.goldLight], [384, 286, 12]])
  const dust = [[246, 34, 6], [448, 148, 6], [176, 138, 5], [338, 262, 5]]
  for (const [x, y, r] of dust) g.circle(x, y, r + 1, C.gold, { lw: 2 })
}

export function crystalBall(g: Pen) {
  g.rect(138, 386, 204, 34, 12, C.goldDark)
  g.poly([[158, 318], [322, 318], [304, 392], [176, 392]], C.gold)

  oval(g, CX, 196, 132, 132, C.glass, () => {
    g.ellipse(262, 262, 130, 62, '#b79cff', { lw: 0, rot: -0.3, alpha: 0.75 })
    g.ellipse(212, 208, 78, 34, '#e3d6ff', { lw: 0, rot: -0.5, alpha: 0.85 })
    g.ellipse(296, 150, 46, 20, '#d5f0ff', { lw: 0, rot: -0.4, alpha: 0.9 })
    g.star(284, 214, 24, 9, 4, C.white, FLAT)
    g.circle(232, 268, 5, C.white, FLAT)
    g.circle(318, 252, 4, C.white, FLAT)
  })
  g.shine(172, 122, 44, 17, -0.75, 0.65)
  g.shine(140, 190, 8, 15, 0.2, 0.55)

  g.limb([[156, 300], [240, 336], [324, 300]], 16, C.gold)
  g.circle(CX, 352, 9, C.red, { lw: 4 })
}

export function cauldron(g: Pen, look: string) {
  const bubbling = look === 'bubbling'
  const froth = lighter(BREW, 0.26)

  g.mirror(CX, () => {
    g.poly([[306, 384], [356, 374], [366, 420], [336, 420]], darker(BLACK_IRON, 0.08))
    g.limb([[380, 228], [420, 234], [416, 278], [382, 284]], 9, C.metalDark, { lw: 5 })
  })
  oval(g, CX, 292, 152, 116, BLACK_IRON, () => {
    g.ellipse(310, 352, 150, 90, darker(BLACK_IRON, 0.1), FLAT)
    g.shine(146, 262, 15, 46, 0.4, 0.22)
  })

  g.ellipse(CX, 196, 146, 30, lighter(BLACK_IRON, 0.14))
  g.ellipse(CX, 197, 122, 19, BREW, { lw: 5 })

  if (bubbling) return boilOver(g, froth)
  g.circle(206, 195, 8, froth, { lw: 3 })
  g.circle(276, 200, 6, froth, { lw: 3 })
  g.shine(232, 190, 22, 4, 0, 0.5)
}

function boilOver(g: Pen, froth: string) {
  const runs = (lw: number) => {
    g.limb([[175, 202], [174, 272]], 22, BREW, { lw })
    g.limb([[316.6, 202], [320, 248]], 18, BREW, { lw })
  }
  const foam: Lump[] = [[172, 186, 26], [216, 166, 32], [268, 168, 30], [312, 188, 24], [242, 190, 36]]
  const inside = () => {
    for (const [x, y, r] of [[210, 156, 14], [270, 160, 11], [170, 180, 8]]) g.circle(x, y, r, froth, FLAT)
  }

  // The runs come before the froth and again after it, so that they flow from it unbroken.
  runs(6)
  puff(g, foam, BREW, { lw: 6, inside })
  runs(0)

  risingBubbles(g, [[190, 104, 15], [272, 78, 21], [334, 122, 11], [226, 50, 9]], froth, 5)
}

function risingBubbles(g: Pen, bubbles: readonly Lump[], color: string, lw: number) {
  for (const [x, y, r] of bubbles) {
    g.circle(x, y, r, color, { lw })
    g.shine(x - 0.3 * r, y - 0.35 * r, 0.3 * r, 0.2 * r, -0.5, 0.8)
  }
}

export function spellBook(g: Pen) {
  g.at(234, 212, () => {
    g.rect(-116, -150, 258, 326, 12, darker(COVER, 0.14))
    g.rect(-110, -146, 240, 310, 6, C.cream, { lw: 5 })
    g.path('M122 -130 V150 M-90 158 H120', null, { lw: 2.6, alpha: 0.3 })
    g.poly([[-30, 160], [-30, 196], [-17, 184], [-4, 196], [-4, 160]], C.red, { lw: 5 }) // bookmark

    panel(g, -128, -162, 244, 312, [10, 16, 16, 10], COVER, () => {
      g.rect(-128, -162, 40, 312, 0, darker(COVER, 0.1), FLAT)
      g.line([[-88, -162], [-88, 150]], INK, 4, { alpha: 0.5 })
      g.poly([[124, -170], [56, -170], [124, -102]], C.gold, { lw: 5 })
      g.poly([[124, 158], [56, 158], [124, 90]], C.gold, { lw: 5 })
      g.rect(-78, -150, 10, 120, 5, C.white, { lw: 0, alpha: 0.22 })
    })

    g.circle(14, -6, 66, darker(COVER, 0.12), { lw: 5 })
    g.star(14, -6, 46, 20, 5, C.gold, { lw: 5 })
    sparkle(g, -50, -124, 12, C.goldLight)
    sparkle(g, 70, 112, 10, C.goldLight)

    g.rect(88, -30, 58, 46, 9, C.gold, { lw: 5 }) // clasp
    g.circle(126, -7, 7, C.goldDark, { lw: 3.5 })
  }, { rot: -0.09 })
}

export function potions(g: Pen) {
  const tallBottle = 'M224 128 V208 Q202 216 202 242 V402 Q202 418 218 418 H262 Q278 418 278 402 V242 '
    + 'Q278 216 256 208 V128 Z'
  g.rect(226, 92, 28, 34, 7, C.woodLight)
  potionBottle(g, tallBottle, '#5fe06a', 262, [[222, 300, 7], [256, 350, 9], [232, 388, 5], [258, 290, 4]])
  g.rect(214, 116, 52, 18, 8, GLASS)
  g.shine(215, 332, 4, 22, 0, 0.6)

  const roundFlask = 'M102 234 V267.35 A74 74 0 1 0 146 267.35 V234 Z'
  g.rect(107, 200, 34, 34, 8, C.woodLight)
  potionBottle(g, roundFlask, '#ff4f7a', 322, [[96, 360, 9], [146, 384, 7], [132, 346, 5], [160, 352, 4]])
  g.rect(93, 224, 62, 18, 8, GLASS)
  g.shine(84, 300, 18, 7, -0.8, 0.9)

  const coneFlask = 'M350 226 V290 L302 398 Q295 418 316 418 H424 Q445 418 438 398 L390 290 V226 Z'
  potionBottle(g, coneFlask, '#a070ff', 344, [[344, 384, 9], [392, 398, 7], [372, 364, 6], [410, 380, 4]])
  g.rect(340, 214, 60, 18, 8, GLASS)
  g.shine(329, 370, 4, 18, 0.42, 0.55)
  risingBubbles(g, [[368, 186, 10], [386, 150, 14], [362, 118, 8]], '#c5a8ff', 4)
}

/** A bottle that holds its potion from the height `level` down. */
function potionBottle(g: Pen, glass: string, color: string, level: number, bubbles: readonly Lump[]) {
  shaped(g, glass, GLASS, () => {
    g.rect(0, level, W, H, 0, color, FLAT)
    g.line([[0, level], [W, level]], INK, 4)
    g.line([[0, level + 7], [W, level + 7]], lighter(color, 0.16), 5)
    for (const [x, y, r] of bubbles) g.circle(x, y, r, lighter(color, 0.2), FLAT)
  })
}
