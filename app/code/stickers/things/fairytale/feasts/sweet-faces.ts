// Treats that look back at you: the bun who ran away, and a lucky pig of marzipan.
import {
  around, C, FLAT, face, INK, type Lump, oval, type Pen, type Point, paced, puff, quaver, shaped, tube, wash,
} from '../../kit'
import { dust, streaks } from '../hurry'

const BUN = '#f0b14a'
const PIG = '#ffb3c6'
const PIG_SHADE = '#f28aa8'

export function kolobok(g: Pen, look: string) {
  streaks(g, 4, [[30, 180, 84], [24, 240, 76], [36, 300, 88]])
  g.ellipse(258, 412, 120, 10, INK, wash(0.15))
  dust(g, [[78, 404, 22], [108, 396, 28], [140, 408, 18]])

  const flour = [[162, 320], [198, 358], [348, 154], [374, 190], [328, 370]]
  oval(g, 258, 250, 150, 150, '#d98f2c', () => {
    g.circle(242, 232, 146, BUN, FLAT)
    g.ellipse(228, 154, 100, 34, '#f8cf7a', { lw: 0, rot: -0.15 })
    for (const [x, y] of flour) g.ellipse(x, y, 5, 3, C.cream, wash(0.8))
  })
  g.shine(178, 158, 36, 14, -0.7, 0.6)

  if (look === 'singing') singing(g)
  else if (look === 'scared') scared(g)
  else winking(g)
}

function bunFace(g: Pen, eyes: string, mouth: string) {
  face(g, 264, 236, { gap: 46, size: 1.7, mouthY: 62, mouthSize: 2, blush: 0.5, eyes, mouth })
}

function winking(g: Pen) {
  bunFace(g, 'happy', 'grin')
  g.circle(218, 236, 24, BUN, FLAT) // covers one shut eye, for an open one
  g.ellipse(218, 236, 13.6, 18.7, INK, FLAT)
  g.circle(213.6, 229, 5.3, C.white, FLAT)
  g.line([[198, 198], [218, 188], [238, 196]], INK, 6, { smooth: true })
}

function singing(g: Pen) {
  bunFace(g, 'happy', 'o')
  quaver(g, 106, 92, 1.1, C.purple)
  quaver(g, 412, 84, 1, C.blue)
  quaver(g, 436, 196, 0.8, C.pink)
}

function scared(g: Pen) {
  bunFace(g, 'wide', 'wavy')
  for (const [x, y, s] of [[392, 132, 1], [422, 180, 0.8]]) {
    g.path('M0 -18 C16 2 12 14 0 14 C-12 14 -16 2 0 -18 Z', C.glass, { x, y, s, lw: 4 }) // sweat
  }
}

export function marzipanPig(g: Pen) {
  doily(g)

  tube(g, 'M66 280 C30 284 14 250 34 240 C54 232 60 262 38 262 Q16 260 18 226', 7, PIG, 4.5) // tail
  oval(g, 196, 298, 148, 90, PIG, () => {
    g.ellipse(214, 392, 180, 54, PIG_SHADE, FLAT)
    g.ellipse(150, 240, 74, 24, '#ffd3df', { lw: 0, rot: -0.15 })
    g.rect(230, 190, 26, 220, 0, C.red, { lw: 4.5 })
    g.rect(236, 190, 6, 220, 0, '#ff8a96', FLAT)
  })

  // Its hind leg is tucked under it.
  shaped(g, 'M70 352 Q64 296 116 286 Q172 290 168 346 Q166 380 190 382 H96 Q72 382 70 352 Z', PIG, () => {
    g.ellipse(130, 384, 70, 24, PIG_SHADE, FLAT)
  }, { lw: 5 })
  g.path('M176 368 V380', null, { lw: 4 })

  g.mirror(243, () => {
    g.limb([[243, 216], [269, 252]], 10, C.red, { lw: 4 })
    g.ellipse(273, 202, 30, 17, C.red, { lw: 5, rot: 0.35 })
  })
  g.circle(243, 208, 11, '#d92f45', { lw: 4.5 })

  for (const x of [296, 352]) {
    g.ellipse(x, 366, 24, 18, PIG, { lw: 5 }) // trotter
    g.line([[x, 368], [x, 382]], INK, 4)
  }
  pigHead(g)

  g.limb([[346, 322], [382, 320], [404, 304]], 5, C.leafDark, { lw: 3.5 })
  g.line([[322, 318], [340, 325], [358, 318]], INK, 4.5, { smooth: true })
  clover(g, 414, 288, 30, 0.3)
}

function doily(g: Pen) {
  // Evenly along the rim, so that each scallop meets the next.
  const rim = [...around(48, 0), 0].map((angle): Point => [240 + 196 * Math.cos(angle), 372 + 32 * Math.sin(angle)])
  const frill = paced(rim, 24).map(([x, y]): Lump => [x, y, 16])
  puff(g, frill, C.white, { lw: 5 })
  g.ellipse(240, 372, 198, 34, C.white, FLAT)
  for (const angle of around(18, 0)) {
    g.circle(240 + 172 * Math.cos(angle), 372 + 26 * Math.sin(angle), 4, '#e3dcf3', FLAT)
  }
}

function pigHead(g: Pen) {
  g.mirror(340, () => {
    g.path('M278 226 Q256 196 268 156 Q308 160 324 196 Z', PIG, { lw: 5.5 })
    g.path('M284 210 Q274 192 279 170 Q300 176 308 194 Z', PIG_SHADE, FLAT)
  })
  oval(g, 340, 264, 78, 78, PIG, () => g.circle(362, 292, 72, PIG_SHADE, wash(0.4)))
  g.shine(304, 222, 18, 8, -0.6, 0.5)

  face(g, 340, 246, { eyes: 'happy', mouth: '', blush: 0.55 })
  g.ellipse(340, 290, 34, 23, '#ffc9d6', { lw: 5 })
  for (const x of [329, 351]) g.ellipse(x, 290, 4.5, 7.5, '#d1607f', FLAT)
}

function clover(g: Pen, x: number, y: number, s: number, turn: number) {
  for (const rot of around(4, turn)) g.at(x, y, () => g.heart(0, -0.46 * s, s, C.leaf, { lw: 4 }), { rot })
  g.circle(x, y, 0.12 * s, C.leafDark, FLAT)
}
