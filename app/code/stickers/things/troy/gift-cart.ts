// King Priam's cart, piled with the gifts that he takes to Achilles.
import {
  BRONZE, BRONZE_DARK, BRONZE_LIGHT, C, FLAT, INK, panel, type Pen, SCARLET, shaped, twinkles, wash,
} from '../kit'
import { goblet, PURPLE, ringHandle, SEA_BLUE, trojanWheel } from './props'

export function giftCart(g: Pen) {
  g.limb([[300, 322], [400, 318], [452, 290]], 14, C.woodDark)
  g.rect(436, 276, 36, 22, 8, C.wood, { lw: 5.5 })

  foldedCloak(g, 60, 190, 118, PURPLE, C.gold)
  foldedCloak(g, 66, 160, 106, SCARLET, C.gold)
  foldedCloak(g, 73, 132, 92, SEA_BLUE, C.white)
  goblet(g, 119, 134, 50)
  g.at(-12, 14, () => cauldron(g), { s: 0.94 })
  for (const [x, y] of [[310, 200], [342, 200], [326, 182]]) g.at(x, y, () => goldBar(g), { s: 0.84 })
  goblet(g, 326, 178, 42)

  panel(g, 58, 230, 300, 76, 8, C.wood, () => {
    g.rect(50, 284, 320, 30, 0, C.woodDark, wash(0.4))
    const boards = 'M58 256 H358 M58 280 H358 M150 236 V300 M262 236 V300'
    g.path(boards, null, { lw: 3.5, alpha: 0.3 })
  })
  g.rect(48, 222, 320, 16, 8, C.woodDark)
  g.rect(48, 298, 320, 22, 8, C.woodDark)
  trojanWheel(g, 202, 346, 70, { spokes: 8, hub: C.woodDark })

  twinkles(g, [[240, 104, 16], [400, 170, 13], [40, 160, 11]])
}

function foldedCloak(g: Pen, x: number, y: number, w: number, cloth: string, border: string) {
  g.rect(x, y, w, 32, 11, cloth)
  g.rect(x + 10, y + 20, w - 20, 6, 3, border, FLAT)
  g.line([[x + 14, y + 10], [x + w - 14, y + 10]], INK, 3, { alpha: 0.25 })
}

function cauldron(g: Pen) {
  for (const [hip, foot] of [[240, 226], [296, 312], [268, 268]]) {
    g.limb([[hip, 196], [foot, 242]], 9, BRONZE_DARK, { lw: 5 })
  }
  shaped(g, 'M330 160 A62 50 0 0 1 206 160 Z', BRONZE, () => {
    g.ellipse(300, 196, 50, 40, BRONZE_DARK, wash(0.5))
    g.shine(232, 176, 8, 16, 0.5, 0.5)
  })
  for (const x of [226, 310]) ringHandle(g, x, 140, 15, 7)
  g.ellipse(268, 160, 64, 14, BRONZE_LIGHT)
  g.ellipse(268, 160, 50, 7, BRONZE_DARK, FLAT)
}

function goldBar(g: Pen) {
  g.poly([[-23, 22], [-17, 0], [17, 0], [23, 22]], C.gold, { lw: 5 })
  g.line([[-10, 6], [6, 6]], C.white, 4, { alpha: 0.6 })
}
