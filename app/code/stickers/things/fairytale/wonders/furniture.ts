// Where visitors sit and sleep: the three bears' chairs and beds, and the mattresses over the pea.
import {
  C, type Ctx, darker, FLAT, GROUND, INK, knob, lerp, lighter, type Pen, panel, plank, scaled, shadow, shaped, sparkle, traceBox,
  wash,
} from '../../kit'
import { creases, DEEP_SHADE } from '../props'

export function threeChairs(g: Pen, look: string) {
  bearChair(g, 110, 160, 346, C.blue)
  bearChair(g, 272, 124, 262, C.rose)
  finely(g, p => {
    if (look === 'broken') brokenChair(p, 404, 92, 178, C.yellow)
    else bearChair(p, 404, 92, 178, C.yellow)
  })
}

/** Thin posts and rails would be all ink under the usual outline. */
const finely = (g: Pen, draw: (p: Pen) => void) => scaled(g, 0, 0, 1, draw, { lw: 5 })

const seatOf = (h: number) => GROUND - 0.42 * h

/** The two posts, down to the height `foot`, and the board between them with its heart. */
function chairBack(g: Pen, x: number, w: number, h: number, foot: number) {
  const top = GROUND - h
  const left = x - w / 2
  const post = 0.15 * w
  const rise = seatOf(h) - top

  g.mirror(x, () => plank(g, left, top + 16, post, foot - top - 16, C.woodDark, { radius: post / 2, grain: false }))
  panel(g, left + post / 2, top, w - post, 0.66 * rise, [0.24 * w, 0.24 * w, 5, 5], C.wood, () => {
    g.rect(left + 0.62 * w, top, w, h, 0, C.woodDark, wash(0.25))
  })
  g.heart(x, top + 0.34 * rise, 0.27 * w, C.woodDark, { lw: 4 })
}

function bearChair(g: Pen, x: number, w: number, h: number, cushion: string) {
  const half = w / 2
  const seat = seatOf(h)
  const deep = 0.1 * h

  chairBack(g, x, 0.92 * w, h, GROUND - 0.055 * h)
  g.rect(x - 0.4 * w, GROUND - 0.2 * h, 0.8 * w, 0.045 * h, 4, C.woodDark, { lw: 5 })
  g.mirror(x, () => plank(g, x - half - 2, seat, 0.16 * w, GROUND - seat, C.wood, { grain: false }))

  // We look down on the seat, and on the cushion that lies on it.
  const back = seat - deep
  g.poly([[x - 0.88 * half, back], [x + 0.88 * half, back], [x + half + 3, seat], [x - half - 3, seat]], C.woodLight)
  const [top, foot] = [seat - 1.25 * deep, seat - 0.16 * deep]
  const pad = `M${x - 0.7 * half} ${top} H${x + 0.7 * half} Q${x + 0.84 * half} ${top} ${x + 0.9 * half} ${foot - 8}
    Q${x + 0.92 * half} ${foot} ${x + 0.8 * half} ${foot} H${x - 0.8 * half} Q${x - 0.92 * half} ${foot}
    ${x - 0.9 * half} ${foot - 8} Q${x - 0.84 * half} ${top} ${x - 0.7 * half} ${top} Z`
  shaped(g, pad, cushion, () => g.rect(x - half, lerp(top, foot, 0.7), w, deep, 0, darker(cushion, 0.12), FLAT))
  g.shine(x - 0.34 * half, lerp(top, foot, 0.3), 0.3 * half, 0.012 * h, 0, 0.6)
  g.rect(x - half - 6, seat, w + 12, 0.075 * h, 7, C.wood)
}

function brokenChair(g: Pen, x: number, w: number, h: number, cushion: string) {
  const left = x - w / 2
  const seat = seatOf(h)
  const post = 0.15 * w
  const thick = 0.085 * h
  const dip = GROUND - 0.14 * h

  g.mirror(x, () => g.limb([[left + post / 2, seat], [left - 0.06 * w, GROUND - post / 2 - 3]], post, C.woodDark, {
    cap: 'square', lw: 5,
  }))
  chairBack(g, x, w, h, seat - 2)

  g.rect(left, GROUND - 0.09 * h, w, 0.09 * h, 0.04 * h, cushion, { lw: 5 })
  g.shine(x - 0.2 * w, GROUND - 0.065 * h, 0.14 * w, 0.012 * h, 0, 0.5)

  g.mirror(x, () => {
    g.poly([
      [left - 10, seat - 4], [x - 4, dip - 8], [x + 1, dip], [x - 6, dip + 4], [x - 2, dip + thick - 6],
      [left - 10, seat + thick - 4],
    ], C.wood, { lw: 5 })
    g.path('M-3.5 9 L0 -10 L3.5 9 Z', C.woodLight, { x: x - 0.16 * w, y: dip - 0.2 * h, rot: -0.5, lw: 3.5 })
  })
}

/** The biggest stands furthest back. They step down steeply, so that none hides much of the quilt behind it. */
export function threeBeds(g: Pen) {
  for (const [x, ground, size, color] of [[150, 282, 1, C.blue], [276, 358, 0.77, C.rose], [396, GROUND - 4, 0.57, C.yellow]] as const) {
    scaled(g, x, ground, size, p => bearBed(p, color), { lw: 5.5 })
  }
}

/** A bed from its side, 260 long, with its head to the left and the middle of its foot on (0, 0). */
function bearBed(g: Pen, color: string) {
  g.ellipse(0, 2, 146, 12, INK, wash(0.15))
  plank(g, -110, -76, 220, 34)
  g.rect(-104, -106, 208, 38, 10, C.white)
  g.path('M-98 -112 C-104 -150 -84 -152 -64 -148 C-34 -146 -22 -134 -26 -114 C-30 -96 -92 -94 -98 -112 Z', C.white)
  creases(g, 'M-82 -122 Q-62 -116 -46 -124', 0.25, 4)

  shaped(g, `M-34 -114 Q32 -152 104 -116 V-42 ${'q-17.25 24 -34.5 0 '.repeat(4)}Z`, color, () => {
    g.rect(-40, -66, 150, 10, 0, darker(color, 0.12), FLAT)
    for (const [x, y] of [[18, -112], [56, -122], [86, -98], [38, -86], [70, -76], [6, -82]]) {
      g.circle(x, y, 7.5, lighter(color, 0.3), FLAT)
    }
    g.path('M-44 -160 H-10 Q-16 -90 -10 0 H-44 Z', C.white, { lw: 5 }) // the sheet, folded back
  })

  bedEnd(g, -130, 34, 185)
  bedEnd(g, 102, 28, 124)
}

function bedEnd(g: Pen, x: number, wide: number, tall: number) {
  panel(g, x, -tall, wide, tall, [wide / 2, wide / 2, 4, 4], C.wood, () => {
    g.rect(x + 0.62 * wide, -tall, wide, tall, 0, C.woodDark, wash(0.4))
  })
  knob(g, x + wide / 2, -tall - 6, 0.42 * wide, C.woodLight)
}

export function peaMattresses(g: Pen) {
  for (const x of [62, 298]) g.rect(x, 392, 26, 28, 6, C.woodDark)

  const pile = [
    [0, C.rose], [9, C.blue], [-7, C.yellow], [5, '#b79cff'], [-9, C.teal], [6, C.orange], [-3, C.pink],
  ] as const
  g.rect(62, 356, 260, 20, 0, DEEP_SHADE, FLAT)
  knob(g, 118, 361, 13, C.green, 5) // the pea, which lifts the whole pile
  for (const [i, [shift, color]] of pile.entries()) {
    const w = 276 - 3 * i
    const left = 192 + shift - w / 2
    const top = 335 - 39 * i
    const lowest = `M${left + 15} ${top} H${left + w - 15} q15 0 15 15 v9 q0 15 -15 15 H170 Q146 372 140 358
      Q118 334 96 358 Q90 374 69 374 q-15 0 -15 -15 V${top + 15} q0 -15 15 -15 Z`
    const shape = i ? (ctx: Ctx) => traceBox(ctx, left, top, w, 39, 15) : lowest
    shaped(g, shape, color, () => {
      g.at(left, top, () => TICKINGS[i % 3](g, w))
      shadow(g, left + w - 34, top, 40, 38, 0.08)
    })
  }
  g.rect(106, 68, 150, 34, 16, C.white)
  creases(g, 'M142 88 L212 86', 0.2, 3)

  plank(g, 46, 372, 294, 26, C.wood, { radius: 8 })
  sparkle(g, 78, 352, 12, C.white)

  // The ladder leans on the top mattress.
  for (let i = 0; i < 8; i++) {
    const up = 0.08 + 0.118 * i
    const y = 414 - 336 * up
    g.limb([[386 - 104 * up, y], [440 - 104 * up, y]], 7, C.woodLight, { lw: 4.5 })
  }
  for (const x of [386, 440]) g.limb([[x, 414], [x - 104, 78]], 10, C.wood)
}

/** The patterns of the mattresses, from the top-left corner of one that is w wide. */
const TICKINGS = [stripes, dots, stitches]

function stripes(g: Pen, w: number) {
  for (let x = 14; x < w; x += 28) g.rect(x, 0, 10, 38, 0, C.white, wash(0.6))
}

function dots(g: Pen, w: number) {
  for (let x = 22; x < w; x += 34) g.circle(x, 19.5, 6, C.white, wash(0.8))
}

function stitches(g: Pen, w: number) {
  g.line([[0, 19.5], [w, 19.5]], INK, 3, { alpha: 0.3, dash: [10, 9] })
}
