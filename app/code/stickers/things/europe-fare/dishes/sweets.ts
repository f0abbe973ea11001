// Sweet things: a waffle and a crepe with their fruit, macarons and a bar of chocolate.
import {
  C, CX, darker, FLAT, INK, lerp, type Pen, type Point, panel, polar, puff, rounded, seeded, shaped, wash,
} from '../../kit'
import { CHOCOLATE, CREAM, CRUST, CRUST_DARK, RAISIN, strawberry } from './props'

/** A plate seen from straight above. */
function roundPlate(g: Pen, ring: string) {
  g.circle(CX, 228, 190, C.white)
  g.circle(CX, 228, 164, null, { lw: 4.5, ink: ring })
}

export function waffle(g: Pen) {
  roundPlate(g, C.rose)
  g.rect(100, 122, 280, 236, 30, CRUST_DARK)
  panel(g, 100, 106, 280, 236, 30, '#f3b851', () => {
    for (let row = 0; row < 4; row++) {
      for (let column = 0; column < 5; column++) {
        const [x, y] = [116 + 52.5 * column, 122 + 55.4 * row]
        g.rect(x, y, 38, 38, 8, '#d9963c', { lw: 3.5, ink: '#9a5f24' })
        g.rect(x + 3, y + 3, 32, 10, 5, '#b9742a', wash(0.6))
      }
    }
    g.rect(108, 114, 12, 150, 6, C.white, wash(0.3))
  })

  const inside = () => {
    g.line([[204, 232], [240, 250], [276, 232]], INK, 3.5, { smooth: true, alpha: 0.2 })
    g.line([[216, 200], [240, 214], [264, 200]], INK, 3.5, { smooth: true, alpha: 0.2 })
    g.ellipse(270, 250, 40, 22, C.snowShade, wash(0.7))
  }
  puff(g, [[240, 222, 46], [200, 242, 27], [280, 242, 27], [218, 196, 26], [262, 196, 26]], CREAM, { lw: 5.5, inside })

  strawberry(g, 240, 178, 30, 0.1)
  strawberry(g, 152, 172, 27, -0.5)
  strawberry(g, 328, 284, 27, 0.5)
  for (const [x, y] of [[318, 156], [344, 178], [156, 290], [182, 308], [136, 262]]) {
    g.circle(x, y, 13, '#4658c8', { lw: 4 })
    g.shine(x - 4, y - 4, 3.5, 4.5, -0.5, 0.6)
  }
}

export function crepe(g: Pen) {
  const corner: Point = [84, 304]
  const fold = (from: number, to: number, reach: number) => [
    corner,
    ...Array.from({ length: 15 }, (_, i) => polar(...corner, reach + (i % 2 ? 6 : -4), lerp(from, to, i / 14))),
  ]
  // Where the pan browned it, clear of the sauce and the fruit.
  const spots = [
    [272, 121], [297, 138], [267, 141], [232, 155], [282, 158], [256, 164], [229, 176], [203, 183], [281, 185],
    [233, 199], [199, 203], [171, 222], [230, 235], [166, 242], [141, 251], [170, 263], [203, 265], [261, 270],
    [322, 277], [119, 279], [208, 285], [260, 292], [144, 293], [333, 297], [107, 298], [202, 304],
  ]

  roundPlate(g, C.teal)
  g.blob(fold(-0.98, 0.16, 300), CRUST, { tension: 0.5 })
  rounded(g, fold(-0.84, 0.04, 280), '#f8d68c', () => {
    const next = seeded(9)
    for (const [x, y] of spots) {
      g.ellipse(x, y, 7 + 5 * next(), 4.5 + 3 * next(), '#e0a04a', { ...wash(0.8), rot: 3 * next() })
    }
  }, { tension: 0.5 })
  g.limb([[150, 262], [176, 300], [202, 216], [236, 304], [258, 176], [286, 300], [300, 158]], 9, RAISIN, FLAT)

  puff(g, [[328, 232, 34], [300, 250, 20], [354, 252, 20], [326, 208, 20]], CREAM, { lw: 5.5 })
  strawberry(g, 330, 196, 26, 0.3)
  strawberry(g, 366, 290, 24, 0.7)
  for (const [x, y] of [[292, 304], [322, 322]]) {
    g.circle(x, y, 17, '#fff0a8', { lw: 4 })
    g.circle(x, y, 5, '#e8c85a', FLAT)
  }
}

export function macarons(g: Pen) {
  macaron(g, 216, 370, C.rose, CREAM)
  macaron(g, 238, 280, '#b9e37c', '#fff3c9')
  macaron(g, 212, 190, '#ffe066', C.rose)
  macaron(g, 232, 100, '#c9a6ff', CREAM)

  const blue = '#8fd6ff'
  g.circle(410, 362, 52, darker(blue, 0.1))
  g.circle(402, 362, 52, CREAM, { lw: 4 })
  g.circle(390, 362, 54, darker(blue, 0.1), { lw: 6 })
  g.circle(388, 360, 44, blue, { lw: 3.5, ink: '#64b4e6' })
  g.shine(378, 340, 14, 7, -0.6, 0.55)
}

function macaron(g: Pen, x: number, y: number, shell: string, filling: string) {
  const w = 124
  const foot = darker(shell, 0.1)
  const half = (side: number, inside: () => void) => {
    // Dashes of next to no length are the beads of the frilly foot.
    const frill: Point[] = [[10 - w, 15 * side], [w - 9, 15 * side]]
    g.line(frill, INK, 22, { dash: [0.1, 12.55] })
    g.line(frill, foot, 14, { dash: [0.1, 12.55] })
    shaped(g, `M${-w} ${19 * side} C${-w} ${56 * side} ${w} ${56 * side} ${w} ${19 * side} Z`, shell, inside, { lw: 6 })
  }
  g.at(x, y, () => {
    g.limb([[16 - w, 0], [w - 16, 0]], 16, filling, { lw: 5 })
    half(1, () => g.rect(-w, 30, 2 * w, 30, 0, foot, wash(0.7)))
    half(-1, () => g.shine(-0.4 * w, -35, 0.26 * w, 6, -0.1, 0.55))
  })
}

export function chocolateBar(g: Pen) {
  const foil: Point[] = [
    [-124, 20], [-124, -2], [-98, -32], [-74, -6], [-48, -38], [-22, -8], [2, -36], [28, -6], [54, -40],
    [80, -8], [104, -30], [124, 0], [124, 20],
  ]
  g.at(CX, 224, () => {
    panel(g, -108, -180, 216, 300, 14, CHOCOLATE, () => {
      for (const y of [-170, -118, -66]) {
        for (const x of [-98, -29, 40]) {
          g.rect(x, y, 58, 44, 9, '#7d4526', { lw: 4, ink: '#3f1e0e' })
          g.rect(x + 8, y + 8, 30, 7, 3.5, '#a86c40', FLAT)
        }
      }
    })

    g.poly(foil, C.metalLight)
    for (const x of [-74, -22, 28, 80]) g.line([[x, -4], [x - 3, 14]], C.metalDark, 3.5, { alpha: 0.6 })

    panel(g, -120, 8, 240, 172, 8, C.navy, () => {
      g.rect(-120, 8, 240, 26, 0, C.gold, FLAT)
      g.poly([[-130, 190], [-70, 96], [-32, 142], [14, 70], [66, 150], [96, 112], [130, 190]], C.white, { lw: 5 })
      g.poly([[-130, 190], [-90, 140], [-56, 164], [-6, 126], [40, 168], [88, 142], [130, 190]], C.snowShade, FLAT)
      g.star(-78, 66, 15, 6, 5, C.gold, { lw: 3.5 })
      g.rect(-108, 44, 9, 110, 4.5, C.white, wash(0.25))
    })
  }, { rot: 0.16 })
}
