// On the royal writing desk: a decree, the seal, an hourglass, and a quill in its ink.
import {
  around, BADGES, C, CX, darker, FLAT, INK, knob, type Pen, type Point, panel, plank, polar, shadow, shaped, wash,
} from '../../kit'
import { gleam, seam, smallBadge } from '../props'
import { eitherSide, goldShade } from './props'

const PARCHMENT = '#fbe9bf'
const SEALING_WAX = '#e0303f'

/** A line of pretend handwriting, w long. */
function scribble(g: Pen, x: number, y: number, w: number, color = INK) {
  const strokes = Array.from({ length: Math.floor(w / 8) + 1 }, (_, i): Point =>
    [x + 8 * i, y + (i % 2 ? -5 : 4) * (0.6 + 0.4 * Math.abs(Math.sin(1.9 * i)))])
  g.line(strokes, color, 4, { smooth: true, alpha: 0.55 })
}

/** A blob of wax with a crown pressed into it. */
function waxSeal(g: Pen, x: number, y: number, r: number) {
  const pressed = darker(SEALING_WAX, 0.3)
  const edge = around(14, 0).map((angle, i) =>
    polar(x, y, r * (1 + (i % 2 ? -0.05 : 0.04) + 0.03 * Math.sin(2.7 * i)), angle))
  g.blob(edge, SEALING_WAX)
  g.circle(x, y, 0.7 * r, darker(SEALING_WAX, 0.1), { lw: Math.max(3, 0.06 * r), ink: pressed })
  g.path('M-44 30 L-50 -32 L-22 -4 L0 -44 L22 -4 L50 -32 L44 30 Z', pressed, { x, y, s: r / 100, lw: 0 })
  g.shine(x - 0.42 * r, y - 0.5 * r, 0.26 * r, 0.12 * r, -0.6, 0.55)
}

export function decree(g: Pen) {
  panel(g, 124, 72, 232, 290, 0, PARCHMENT, () => {
    g.rect(306, 72, 60, 290, 0, darker(PARCHMENT, 0.07), FLAT)
    smallBadge(g, CX, 136, 0.3, BADGES.crown)
    for (const [i, w] of [184, 168, 184, 140, 172].entries()) scribble(g, 148, 184 + 28 * i, w)
  })

  for (const y of [68, 362]) {
    for (const x of [94, 386]) knob(g, x, y, 15)
    g.rect(104, y - 22, 272, 44, 22, darker(PARCHMENT, 0.1))
    gleam(g, 122, y - 14, 220, 7, 0.45)
    g.ellipse(360, y, 10, 18, PARCHMENT, { lw: 4 })
  }

  for (const [x, lean] of [[282, -16], [306, 14]]) {
    const end = x + lean
    g.poly([[x - 11, 352], [x + 11, 352], [end + 13, 426], [end, 414], [end - 13, 426]], C.blue, { lw: 5 })
  }
  waxSeal(g, 294, 352, 44)
}

export function royalSeal(g: Pen) {
  g.rect(330, 250, 36, 74, 8, C.goldDark) // neck
  shaped(g, 'M300 318 H396 L410 404 H286 Z', C.gold, () => goldShade(g, 372))
  g.rect(278, 398, 140, 22, 9, C.goldDark)
  shaped(g, 'M330 252 C330 214 298 196 298 146 C298 68 398 68 398 146 C398 196 366 214 366 252 Z', C.woodDark, () => {
    g.ellipse(400, 180, 34, 100, INK, wash(0.16))
    g.shine(324, 138, 10, 28, 0.2, 0.4)
  })
  g.rect(320, 246, 56, 20, 8, C.gold)
  knob(g, 348, 74, 22)

  g.at(170, 324, () => {
    panel(g, -126, -84, 252, 168, 8, C.white, () => {
      for (const side of [-1, 1]) seam(g, [126 * side, 84], [30 * side, 4], 0.3, 3.5)
      g.poly([[-126, -84], [0, 16], [126, -84]], '#eef1f8', { lw: 5 })
    })
    waxSeal(g, 0, 16, 48)
  }, { rot: -0.1 })
}

export function hourglass(g: Pen) {
  const [glass, sand] = ['#e4f5ff', '#f5c451']
  const bulbs = 'M144 64 C128 172 226 190 228 226 C226 262 128 280 144 388 H336'
    + ' C352 280 254 262 252 226 C254 190 352 172 336 64 Z'
  shaped(g, bulbs, glass, () => {
    g.path('M140 146 H186 Q240 176 294 146 H340 V226 H252 L240 244 L228 226 H140 Z', sand, FLAT)
    g.path('M140 146 H186 Q240 176 294 146 H340', null, { lw: 5 })
    g.line([[CX, 220], [CX, 380]], sand, 7)
    g.path('M110 392 Q240 270 370 392 Z', sand, { lw: 5 })
    shadow(g, CX + 30, 60, 100, 330, 0.07)
    g.path('M163 88 Q162 110 171 130 M186 296 Q166 318 162 346', null, { lw: 10, ink: C.white })
  })

  for (const x of eitherSide(128)) {
    g.limb([[x, 70], [x, 380]], 18, C.wood)
    for (const y of [128, 226, 324]) g.ellipse(x, y, 19, 12, C.woodLight, { lw: 5 })
  }
  for (const y of [34, 384]) {
    plank(g, CX - 152, y, 304, 34, C.woodDark, { radius: 12 })
    gleam(g, CX - 136, y + 7, 150, 6, 0.3)
  }
}

export function quillAndInkwell(g: Pen) {
  shaped(g, 'M84 410 Q72 300 154 296 H258 Q340 300 328 410 Z', C.navy, () => {
    g.shine(122, 346, 12, 28, 0.4, 0.35)
    g.path('M258 290 Q296 330 284 412 H350 V290 Z', INK, wash(0.14))
  })
  g.rect(76, 402, 260, 20, 10, C.gold)
  g.rect(158, 262, 96, 40, 10, C.gold)
  gleam(g, 168, 278, 12, 18, 0.5)
  g.ellipse(206, 262, 48, 13, C.gold, { lw: 5.5 })
  g.ellipse(206, 262, 34, 7, INK, FLAT)

  g.at(206, 274, () => quill(g), { rot: 0.62 })
}

/** Its shaft rises from the ink, just above (0, 0). */
function quill(g: Pen) {
  const vane = 'M0 -70 Q-24 -84 -33 -126 L-18 -124 L-38 -146 Q-48 -190 -42 -216 L-26 -206 L-39 -234 Q-28 -278 4 -304'
    + ' Q32 -258 35 -196 L22 -178 L35 -180 Q34 -100 0 -70 Z'
  g.limb([[-4, -18], [0, -80]], 8, C.cream, { lw: 5 })
  shaped(g, vane, C.white, () => {
    g.rect(0, -310, 50, 250, 0, '#dfe6f3', FLAT)
    for (let y = -94; y > -280; y -= 28) g.line([[-46, y - 34], [0, y], [46, y - 30]], INK, 3, { alpha: 0.22 })
  }, { lw: 6 })
  g.line([[0, -72], [0, -276], [3, -299]], INK, 4, { alpha: 0.7, smooth: true })
}
