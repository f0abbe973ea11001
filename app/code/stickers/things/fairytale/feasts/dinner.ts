// What comes to the table steaming: the king's roast and the three bears' porridge.
import {
  above, C, CX, darker, FLAT, GROUND, joined, knob, leaf, lighter, oval, type Pen, puff, rounded, roundShade, shaped, steam, TAU,
  traceBox, wash,
} from '../../kit'

/**
 * Draws two hot dishes: a roast on a golden platter, and three bowls of porridge in falling sizes.
 * Steam goes down first, behind the food, and the garnish or the spoon comes last, in front. The
 * roast uses fixed coordinates with mirrored drumsticks and leaves, while a bowl is worked out
 * almost wholly from its width, so one function serves all three sizes.
 */
const ROAST = '#d9822f'
const ROAST_DARK = '#b0601f'
const ROAST_LIGHT = '#f4b860'
const PORRIDGE = '#f6e4bd'

export function royalRoast(g: Pen) {
  steam(g, CX, 176, 104, 3, 54)

  oval(g, CX, 350, 218, 66, C.gold, () => {
    g.ellipse(CX, 390, 236, 40, C.goldDark, FLAT)
    g.ellipse(CX, 342, 180, 40, darker(C.gold, 0.06), { lw: 4.5 })
  })
  const beads = [0.08, 0.92, ...Array.from({ length: 11 }, (_, i) => 0.22 + 0.056 * i)] // clear of the leaves
  for (const turn of beads) {
    // Turn is a fraction of a half circle, and its sine is positive from 0 to 1, so the beads lie
    // only on the near rim. At 0.5 the bead sits at the very front, at y = 409. The radii 200 and
    // 57 keep them inside the platter's 218 and 66.
    g.circle(CX + 200 * Math.cos(Math.PI * turn), 352 + 57 * Math.sin(Math.PI * turn), 5, C.goldLight, { lw: 3 })
  }

  rounded(g, [
    [84, 318], [94, 240], [150, 182], [240, 162], [330, 182], [386, 240], [396, 318], [334, 352], [240, 360],
    [146, 352],
  ], ROAST, () => {
    g.ellipse(270, 380, 210, 76, ROAST_DARK, FLAT)
    g.ellipse(214, 200, 100, 34, ROAST_LIGHT, { lw: 0, rot: -0.1 })
  })
  g.shine(196, 192, 44, 12, -0.2, 0.5)
  g.mirror(CX, () => g.at(150, 286, () => drumstick(g), { rot: -0.5 }))

  garnish(g)
}

/** The origin lies in the fat end of the meat; the bone points up. */
function drumstick(g: Pen) {
  // The shaft ends at -90, below the top of the meat at -98, so the meat drawn next covers its cut
  // end. The frill then hides that joint.
  joined(g, [
    ctx => ctx.rect(-9, -132, 18, 42),
    ctx => ctx.arc(-10, -132, 11, 0, TAU),
    ctx => ctx.arc(10, -132, 11, 0, TAU),
  ], C.cream, { lw: 5 })
  shaped(g, 'M-16 -98 C-30 -62 -52 -30 -48 4 C-44 46 44 46 48 4 C52 -30 30 -62 16 -98 Z', ROAST, () => {
    g.ellipse(34, 10, 34, 70, ROAST_DARK, FLAT)
    g.ellipse(-20, -30, 10, 30, ROAST_LIGHT, { lw: 0, rot: 0.2 })
  })
  g.path('M-20 -86 V-100 L-15 -112 L-8 -102 L0 -114 L8 -102 L15 -112 L20 -100 V-86 Z', C.white, { lw: 4.5 })
  g.line([[-16, -92], [16, -92]], C.red, 4.5) // round the paper frill
}

function garnish(g: Pen) {
  g.mirror(CX, () => {
    leaf(g, 402, 352, 70, -0.3)
    leaf(g, 384, 360, 64, 0.5)
  })
  for (const x of [150, 330]) {
    g.ellipse(x, 372, 32, 22, '#f2c45e') // potato
    g.shine(x - 10, 364, 10, 4, -0.3, 0.6)
  }
  for (const [x, y, r] of [[106, 368, 18], [200, 384, 19], [280, 384, 19], [374, 368, 18]]) {
    knob(g, x, y, r, C.red, 5) // tomato
  }
  // Drawn last, because it overlaps the inner edges of the two middle tomatoes.
  puff(g, [[240, 372, 14], [227, 387, 13], [253, 387, 13]], C.leafDark, { lw: 4.5 }) // parsley
}

export function porridgeBowls(g: Pen) {
  // With the rim, which adds 4 on each side, the bowls span 18 to 202, 203 to 345 and 348 to 456.
  // They almost touch, so a wider one needs the others moved.
  porridgeBowl(g, 110, 176, C.blue)
  porridgeBowl(g, 274, 134, C.rose)
  porridgeBowl(g, 402, 100, C.yellow)
}

function porridgeBowl(g: Pen, x: number, w: number, color: string) {
  const r = w / 2
  // Heights are measured up from GROUND, so bowls of any width stand on the same line: for w = 100
  // the rim is 70 up and the bottom of the bowl 10.
  const top = GROUND - 0.7 * w
  const base = GROUND - 0.1 * w
  const shade = darker(color, 0.12)

  // Widths above 120 get three wisps, so the bowls of 176 and 134 have three and the one of 100
  // has two.
  steam(g, x - 0.14 * w, top - 4, 0.86 * w, w > 120 ? 3 : 2, 0.2 * w)
  g.rect(x - 0.24 * w, base - 4, 0.48 * w, GROUND - base + 4, 8, shade)

  shaped(g, ctx => {
    ctx.moveTo(x - r, top)
    ctx.bezierCurveTo(x - r, top + r, x - 0.5 * r, base, x, base)
    ctx.bezierCurveTo(x + 0.5 * r, base, x + r, top + r, x + r, top)
    ctx.closePath()
  }, color, outline => {
    roundShade(g, outline, 0.16 * w, shade, 1)
    const side = top + 0.16 * w
    // The stripe runs 10 past both sides, so that its ends are cut off by the bowl's outline and
    // do not show.
    g.line([[x - r - 10, side], [x, top + 0.27 * w], [x + r + 10, side]], C.white, 0.09 * w, { smooth: true })
    g.ellipse(x - 0.66 * r, top + 0.34 * w, 0.035 * w, 0.1 * w, C.white, { ...wash(0.45), rot: 0.4 })
  })

  g.ellipse(x, top, r + 4, 0.12 * w, lighter(color, 0.1))
  g.ellipse(x, top + 0.5, r - 0.07 * w, 0.1 * w, PORRIDGE, { lw: 4.5 })
  for (const [dx, dy] of [[-0.31, -0.01], [-0.22, 0.04], [0.01, 0.055], [0.33, 0.01]]) {
    g.ellipse(x + w * dx, top + w * dy, 0.025 * w, 0.012 * w, '#e3c690', FLAT) // oats
  }
  g.line([
    [x - 0.18 * w, top + 2], [x - 0.06 * w, top - 0.02 * w], [x + 0.02 * w, top + 0.03 * w],
    [x - 0.1 * w, top + 0.02 * w],
  ], '#ffb52e', 0.03 * w, { smooth: true }) // syrup

  // The scoop reaches about 0.11 w below the rim line, but the spoon is cut at 0.03 w, so its
  // lower part seems sunk in the porridge. This has to follow the porridge, which would cover it.
  above(g, top + 0.03 * w, () => g.at(x + 0.15 * w, top - 0.03 * w, () => spoon(g, w), { rot: 0.38 }))
}

/** It stands on its scoop, whose middle is the origin, and fits a bowl w wide. */
function spoon(g: Pen, w: number) {
  joined(g, [
    ctx => traceBox(ctx, -0.035 * w, -0.62 * w, 0.07 * w, 0.6 * w, w),
    ctx => ctx.ellipse(0, 0, 0.1 * w, 0.15 * w, 0, 0, TAU),
  ], C.woodLight, { lw: 5 })
  g.ellipse(0, 0, 0.06 * w, 0.1 * w, C.wood, FLAT)
}
