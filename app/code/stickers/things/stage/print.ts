// The theatre in print: a book of plays and a playbill, each with the two masks on it.
import { C, CX, cut, darker, FLAT, type Pen, panel, wash, word } from '../kit'
import { COMEDY, masks, TRAGEDY } from './masks'
import { VELVET } from './props'

const LEATHER = '#b5452f'
const PAGE_EDGE = '#e5d2a8'

export function bookOfPlays(g: Pen) {
  g.at(CX, 222, () => {
    g.rect(-112, -170, 252, 356, 14, darker(LEATHER))
    panel(g, -118, -176, 244, 346, 8, C.cream, () => {
      for (let y = -160; y <= 164; y += 12) g.line([[110, y], [130, y]], PAGE_EDGE, 3)
      for (let x = -100; x <= 124; x += 14) g.line([[x, 154], [x, 176]], PAGE_EDGE, 3)
    }, { lw: 5 })
    g.limb([[-40, 160], [-36, 190], [-48, 200]], 14, C.gold, { lw: 5 })

    panel(g, -140, -196, 252, 356, 16, LEATHER, () => {
      g.rect(-140, -196, 34, 356, 0, darker(LEATHER, 0.1), FLAT)
      for (const y of [-150, -90, 90, 140]) g.rect(-146, y, 40, 10, 0, C.gold, { lw: 4 })
      g.rect(-90, -186, 14, 320, 7, C.white, wash(0.18))
      g.poly([[116, -200], [62, -200], [116, -146]], C.gold, { lw: 5 })
      g.poly([[116, 164], [62, 164], [116, 110]], C.gold, { lw: 5 })
    })
    g.rect(96, -30, 48, 40, 8, C.gold, { lw: 5 })
    g.circle(126, -10, 6, C.goldDark, { lw: 3.5 })

    g.rect(-80, -160, 164, 70, 10, C.cream, { lw: 5 })
    g.rect(-72, -152, 148, 54, 6, null, { lw: 3, ink: C.goldDark })
    word(g, 'PLAYS', 2, -124, 46, VELVET, { fit: 130, lw: 4 })

    g.circle(2, 40, 82, darker(LEATHER, 0.12), { lw: 5, ink: C.gold })
    const gilded = { ribbon: C.goldDark }
    masks(
      g, 0.24,
      [{ ...TRAGEDY, ...gilded, color: C.goldLight }, 34, 26, 0.24],
      [{ ...COMEDY, ...gilded }, -26, 50, -0.22],
    )
  }, { rot: -0.04 })
}

export function playbill(g: Pen) {
  g.at(CX, 220, () => {
    cut(g, [[-170, -190], [170, -190], [170, 130], [116, 190], [-170, 190]], '#fff1cf', () => {
      g.path('M180 120 H116 Q106 160 60 200 H180 Z', '#f3dfae', FLAT)
      g.rect(-150, -170, 300, 340, 6, null, { lw: 6, ink: VELVET })
      g.rect(-138, -158, 276, 316, 4, null, { lw: 3, ink: C.gold })
    })
    g.poly([[170, 130], [116, 190], [124, 140]], '#e9cf98', { lw: 5.5 })

    word(g, 'A PLAY!', 0, -104, 86, VELVET, { fit: 260 })
    masks(g, 0.32, [TRAGEDY, 42, 22, 0.24], [COMEDY, -38, 34, -0.2])
    word(g, 'TODAY', -6, 140, 50, C.blue, { fit: 190, lw: 5 })
    for (const x of [-116, 118]) g.star(x, -16, 18, 8, 5, C.gold, { lw: 4 })

    for (const x of [-150, 150]) {
      g.circle(x, -172, 11, C.red, { lw: 4.5 })
      g.circle(x - 3, -175, 3, C.white, wash(0.8))
    }
  }, { rot: -0.04 })
}
