// What a traveller steers by: the mountain of the gods, and a milestone on the road to Rome.
import {
  C, CX, FLAT, GROUND, glow, type Lump, MARBLE, MARBLE_SHADE, mound, type Pen, panel, peak, posy, puff, SCARLET,
  roundShade, shaped, tuft, W, word,
} from '../../kit'

export function olympus(g: Pen) {
  peak(g, '#a9b0cc', {
    outline: [[250, GROUND], [386, 166], [458, GROUND]],
    shade: [[386, 166], [470, 430], [404, 430]],
    snowLine: [[330, 262], [356, 240], [378, 262], [400, 236], [426, 258]],
  })
  glow(g, CX, 84, 78, '#ffe36e', 0.45)
  peak(g, '#8f96b8', {
    outline: [[22, GROUND], [180, 136], [204, 118], [276, 118], [300, 136], [440, GROUND]],
    shade: [[276, 118], [300, 136], [450, 430], [320, 430], [300, 240]],
    snowLine: [
      [122, 240], [160, 214], [184, 236], [214, 206], [244, 232], [274, 204], [300, 230], [330, 212], [352, 244],
    ],
  })

  g.rect(186, 108, 108, 16, 4, MARBLE, { lw: 4.5 })
  for (const x of [204, 228, 252, 276]) g.rect(x - 7, 66, 14, 44, 3, MARBLE, { lw: 4 })
  g.rect(190, 58, 100, 13, 3, MARBLE, { lw: 4.5 })
  g.poly([[184, 60], [CX, 28], [296, 60]], C.gold, { lw: 4.5 })
  g.circle(CX, 46, 5, C.white, { lw: 3 })

  cloud(g, 342, [[52, 328, 30], [96, 310, 40], [148, 318, 34], [196, 308, 36], [246, 320, 30]])
  cloud(g, 280, [[222, 266, 24], [262, 252, 32], [304, 260, 28], [340, 268, 20]])
  cloud(g, 186, [[120, 176, 20], [148, 164, 24], [176, 174, 18]])
}

function cloud(g: Pen, floor: number, lumps: readonly Lump[]) {
  const underside = () => g.rect(0, floor - 14, W, 14, 0, C.snowShade, FLAT)
  // Without these, ink shows in the notches between the lumps along the floor.
  const fillers = lumps.slice(1).map(([x], i): Lump => [(x + lumps[i][0]) / 2, floor - 4, 20])
  puff(g, [...lumps, ...fillers], C.white, { lw: 5.5, floor, inside: underside })
}

export function milestone(g: Pen) {
  // A round column beside a paved road: a round-topped slab on a plinth would be a gravestone.
  mound(g, [[36, 396], [92, 362], [CX, 346], [388, 362], [444, 396]], C.leaf)
  shaped(g, 'M164 368 V104 H316 V368 Q240 396 164 368 Z', MARBLE, outline => {
    roundShade(g, outline, 38, MARBLE_SHADE, 1)
    for (const [x, y, r] of [[182, 340, 12], [300, 133, 9], [206, 358, 7]]) {
      g.circle(x, y, r, '#9fc76a', { lw: 0, alpha: 0.7 }) // moss
    }
  })
  g.ellipse(CX, 104, 76, 20, MARBLE)
  word(g, 'ROMA', CX, 162, 38, SCARLET, { lw: 2.5 })
  word(g, 'XII', CX, 236, 76, SCARLET, { lw: 4 })
  g.path('M224 342 H286 M224 355 H286', null, { lw: 4, alpha: 0.3 }) // carved
  g.path('M200 294 H256 V280 L286 303 L256 326 V312 H200 Z', C.gold, { lw: 4 })

  panel(g, 22, 380, 436, 40, 12, C.rock, () => {
    for (const [row, y] of [382, 401].entries()) {
      for (let x = -8 - 27 * row; x < 460; x += 54) {
        g.rect(x + 2, y, 50, 17, 8, row ? MARBLE_SHADE : MARBLE, { lw: 3 })
      }
    }
  })
  for (const [x, s] of [[132, 1], [352, 1], [403, 0.7]]) tuft(g, x, 380, s)
  g.limb([[84, 376], [82, 342]], 4, C.leafDark, { lw: 3 }) // daisy
  posy(g, 82, 336, 15, C.white, { petals: 6, lw: 2.5 })
}
