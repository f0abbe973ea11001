// Instruments with keys: the accordion and the painted harpsichord.
import { C, cut, darker, FLAT, INK, lighter, type Pen, type Point, panel, puff, shaped, wash } from '../../kit'
import { DARK_WOOD, EBONY, IVORY, row } from '../props'

const CASE_GREEN = '#2a8f7e'
const CASE_SHADE = darker(CASE_GREEN, 0.12)

/** Whether a short key follows this long one, counted from a C: they come in twos and threes. */
const hasSharp = (key: number) => key % 7 !== 2 && key % 7 !== 6

export function accordion(g: Pen) {
  const top = row(104, 27.2, 11).map((x, i): Point => [x, i % 2 ? 104 : 112])
  const bottom = row(140, 20, 11).map((x, i): Point => [x, i % 2 ? 402 : 394])

  cut(g, [...top, ...bottom.toReversed()], C.navy, () => {
    for (let i = 0; i < 10; i += 2) {
      g.poly([top[i], top[i + 1], bottom[i + 1], bottom[i]], lighter(C.navy, 0.16), FLAT)
    }
    for (let i = 0; i < 10; i++) g.line([top[i], bottom[i]], C.white, 4.5)
  })

  g.at(140, 398, () => {
    const key = 236 / 12
    endBoard(g, -68, 20)
    g.rect(-62, -282, 8, 120, 4, C.white, wash(0.35))
    g.rect(-50, -262, 45, 236, 4, C.white, { lw: 4.5 })
    for (const [i, y] of row(-262 + key, key, 11).entries()) {
      g.line([[-50, y], [-6, y]], INK, 2.5)
      if (hasSharp(i)) g.rect(-50, y - 6, 24, 12, 2, EBONY, FLAT)
    }
  }, { rot: -0.12 })

  g.at(340, 398, () => {
    endBoard(g, 0, 22)
    for (const [i, y] of row(-250, 27, 8).entries()) {
      for (const x of row(i % 2 ? 22 : 18, 16, 3)) g.circle(x, y, 6, C.white, { lw: 3 })
    }
  }, { rot: 0.12 })

  // The strap lies along the board's outer edge, clear of the buttons.
  g.limb([[441, 146], [461, 244], [421, 346]], 14, DARK_WOOD, { lw: 4.5 })
  g.rect(435, 220, 22, 20, 4, C.gold, { lw: 4 })
}

function endBoard(g: Pen, x: number, shade: number) {
  panel(g, x, -292, 68, 292, 12, C.red, () => g.rect(x + 68 - shade, -292, shade, 292, 0, darker(C.red, 0.12), FLAT))
  for (const y of [-300, -12]) g.rect(x, y, 68, 18, 7, C.gold, { lw: 4.5 })
}

export function harpsichord(g: Pen) {
  const lid = (inset: number) => `M${62 + inset} 216 V${52 + inset}
    C196 ${28 + 1.2 * inset} 352 ${62 + inset} ${418 - inset} ${152 + inset / 2} V216 Z`

  g.path(lid(0), CASE_GREEN)
  shaped(g, lid(16), C.sky, () => countryside(g), { lw: 5 })
  g.path(lid(8), null, { lw: 4, ink: C.gold })
  g.limb([[372, 214], [384, 150]], 6, C.goldDark, { lw: 3.5 })

  g.limb([[78, 390], [402, 390]], 7, CASE_SHADE, { lw: 4.5 })
  for (const x of [78, 170, 310, 402]) {
    g.limb([[x, 310], [x, 404]], 12, CASE_GREEN, { lw: 5 })
    g.ellipse(x, 354, 16, 22, CASE_GREEN, { lw: 5 })
    g.rect(x - 15, 322, 30, 10, 4, C.gold, { lw: 4 })
    g.circle(x, 408, 10, C.gold, { lw: 4.5 })
  }

  panel(g, 50, 196, 380, 118, 10, CASE_GREEN, () => {
    g.rect(390, 196, 40, 130, 0, CASE_SHADE, FLAT)
    g.rect(50, 278, 380, 40, 0, CASE_SHADE, FLAT)
  })
  g.rect(42, 192, 396, 16, 8, C.gold, { lw: 5 })

  // The lower keyboard juts out towards whoever plays.
  g.rect(100, 206, 280, 100, 6, darker(CASE_GREEN, 0.34), { lw: 5 })
  manual(g, 112, 212, 256, 38, 18)
  g.rect(42, 302, 396, 16, 8, C.gold, { lw: 5 })
  manual(g, 96, 256, 288, 48, 19)
  g.rect(98, 296, 284, 6, 2, '#6b5a8a', FLAT)
  for (const x of [70, 410]) g.circle(x, 256, 11, C.gold, { lw: 4.5 })
}

function countryside(g: Pen) {
  g.circle(130, 98, 22, C.yellow, { lw: 4 })
  puff(g, [[216, 112, 20], [242, 104, 24], [268, 116, 18]], C.white, { lw: 4 })
  g.ellipse(150, 222, 170, 76, C.leaf, { lw: 4.5 })
  g.ellipse(350, 224, 150, 64, C.leafLight, { lw: 4.5 })
  for (const [x, y] of [[112, 152], [246, 160]]) {
    g.rect(x - 4, y, 8, 18, 3, C.trunk, { lw: 3 })
    g.circle(x, y - 6, 15, C.leafDark, { lw: 3.5 })
  }
}

/** One keyboard, with dark long keys and pale short ones. */
function manual(g: Pen, x: number, y: number, w: number, h: number, keys: number) {
  const key = w / keys
  g.rect(x, y, w, h, 3, EBONY, { lw: 4 })
  for (const [i, gap] of row(x + key, key, keys - 1).entries()) {
    g.line([[gap, y + 3], [gap, y + h - 3]], '#7a6a9a', 2.5)
    if (hasSharp(i)) g.rect(gap - 0.3 * key, y, 0.6 * key, 0.56 * h, 1.5, IVORY, { lw: 2.5 })
  }
}
