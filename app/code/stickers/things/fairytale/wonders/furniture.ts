// Where visitors sit and sleep: the three bears' chairs and beds, and the mattresses over the pea.
import {
  C, type Ctx, darker, FLAT, GROUND, INK, knob, lerp, lighter, type Pen, panel, plank, scaled, shadow, shaped, traceBox, wash,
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

export function threeBeds(g: Pen) {
  // Seen from the foot, all three fit side by side on the floor.
  for (const [x, size, color] of [[114, 1, C.blue], [286, 0.76, C.rose], [412, 0.54, C.yellow]] as const) {
    scaled(g, x, GROUND, size, p => bearBed(p, color))
  }
}

/** A bed with the middle of its foot on (0, 0). */
function bearBed(g: Pen, color: string) {
  const posts = (out: number, top: number, tall: number) => g.mirror(0, () => {
    g.rect(out, top, 16, tall, 5, C.woodDark)
    g.circle(out + 8, top - 6, 12, C.woodLight)
  })

  g.path('M-62 -150 V-236 Q0 -292 62 -236 V-150 Z', C.wood)
  posts(56, -250, 150)
  g.path('M-62 -186 H62 L74 -140 H-74 Z', C.white)
  g.path('M-46 -216 Q0 -228 46 -216 Q54 -196 48 -174 Q0 -166 -48 -174 Q-54 -196 -46 -216 Z', C.white)
  shaped(g, 'M-72 -154 Q0 -166 72 -154 Q88 -110 88 -44 H-88 Q-88 -110 -72 -154 Z', color, () => {
    for (const [u, v] of [[-46, -116], [0, -120], [46, -116], [-24, -94], [24, -94]]) g.circle(u, v, 7, C.white, FLAT)
    g.path('M-90 -134 Q0 -150 90 -134 V-170 H-90 Z', lighter(color, 0.18), { lw: 4 })
  })
  g.path('M-76 -24 V-62 Q0 -88 76 -62 V-24 Z', C.wood)
  posts(72, -76, 76)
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
