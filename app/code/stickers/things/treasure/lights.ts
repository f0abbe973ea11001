// Lights to carry into the dark: a storm lantern and a candle, each burning or not.
import { C, CX, darker, FLAT, flame, glow, INK, panel, type Pen, TAU, tube } from '../kit'

const GLOW = '#ffe36e'

export function lantern(g: Pen, look: string) {
  const lit = look === 'lit'
  const darkRed = darker(C.red, 0.14)

  if (lit) glow(g, CX, 252, 150, GLOW, 0.4)

  tube(g, 'M196 144 C150 100 180 38 240 38 C300 38 330 100 284 144', 6, C.metalDark, 4.5)
  g.mirror(CX, () => g.limb([[290, 150], [356, 220], [312, 350]], 6, C.metalDark, { lw: 4.5 }))
  g.rect(214, 92, 52, 38, 9, darkRed)
  g.rect(184, 120, 112, 50, [30, 30, 6, 6], C.red)

  panel(g, 172, 164, 136, 178, 36, lit ? '#fff1a8' : '#cfeaff', () => {
    if (lit) flame(g, CX, 330, 108)
    else g.rect(234, 298, 12, 34, 4, '#4f4963', { lw: 4 })
    g.shine(196, 216, 8, 32, 0.12, 0.6)
  })
  g.rect(218, 322, 44, 24, 6, C.metalDark, { lw: 4.5 })

  g.rect(160, 338, 160, 54, [10, 10, 16, 16], C.red)
  g.rect(172, 348, 12, 34, 6, C.white, { lw: 0, alpha: 0.35 })
  g.rect(146, 386, 188, 32, 12, darkRed)

  g.line([[320, 360], [338, 360]], INK, 4.5) // the knob that turns up the wick
  g.circle(342, 360, 9, C.metalLight, { lw: 4 })
}

export function candle(g: Pen, look: string) {
  const burning = look !== 'out'

  if (burning) glow(g, CX, 112, 84, GLOW, 0.45)

  tube(g, ctx => ctx.arc(358, 378, 23, 0, TAU), 8, C.gold, 5)
  g.ellipse(CX, 392, 124, 26, C.gold)
  g.ellipse(CX, 384, 94, 15, C.goldDark, { lw: 4.5 })

  panel(g, 202, 176, 76, 214, 10, C.cream, () => g.rect(252, 176, 26, 214, 0, '#f1d6a8', FLAT))
  const meltedWax = 'M196 190 A24 24 0 0 1 220 166 H260 A24 24 0 0 1 284 190 V224 A10 10 0 0 1 264 224 V212 '
    + 'A12 12 0 0 0 240 212 V261 A11 11 0 0 1 218 261 V214 Q218 202 207 202 Q196 202 196 190 Z'
  g.path(meltedWax, C.cream, { lw: 5.5 })

  if (burning) {
    flame(g, CX, 166, 112)
    g.line([[240, 164], [241, 146]], INK, 5)
  } else {
    g.line([[240, 166], [242, 146]], INK, 5)
    g.limb([[242, 132], [228, 104], [252, 76], [238, 48]], 5, '#c9ccd6', { lw: 4 })
  }
}
