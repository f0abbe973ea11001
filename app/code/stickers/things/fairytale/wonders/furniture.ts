// Where visitors sit and sleep: the three bears' chairs and beds, and the mattresses over the pea.
import {
  BARE, C, darker, GROUND, INK, knob, lerp, lighter, type Pen, panel, plank, scaled, shadow, shaped,
  sparkle, type Tracer, wash,
} from '../../kit'
import { creases } from '../props'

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
  const left = x - w / 2
  const seat = seatOf(h)

  chairBack(g, x, w, h, GROUND)
  g.rect(left + 0.105 * w, GROUND - 0.2 * h, 0.79 * w, 0.045 * h, 4, C.woodDark, { lw: 5 })
  g.rect(left - 6, seat, w + 12, 0.075 * h, 7, C.wood)
  g.rect(left + 2, seat - 0.07 * h, w - 4, 0.085 * h, 0.04 * h, cushion)
  g.shine(left + 0.3 * w, seat - 0.04 * h, 0.14 * w, 0.012 * h, 0, 0.5)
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
  // They step down steeply, so that no bed hides much of the quilt behind it.
  finely(g, p => {
    bearBed(p, 150, 268, 260, 206, C.blue)
    bearBed(p, 274, 356, 200, 160, C.rose)
    bearBed(p, 392, GROUND, 148, 118, C.yellow)
  })
}

function bearBed(g: Pen, x: number, ground: number, w: number, h: number, color: string) {
  const left = x - w / 2
  const deck = ground - 0.5 * h

  plank(g, left + 0.08 * w, ground - 0.36 * h, 0.84 * w, 0.16 * h)
  g.rect(left + 0.1 * w, deck, 0.8 * w, 0.18 * h, 10, C.white)
  g.rect(left + 0.13 * w, deck - 0.15 * h, 0.26 * w, 0.2 * h, 0.08 * h, C.white)
  g.line([[left + 0.18 * w, deck - 0.05 * h], [left + 0.32 * w, deck - 0.05 * h]], INK, 3, { alpha: 0.2 })

  g.at(left, deck, () => quilt(g, w, h, color))
  bedEnd(g, left, ground, 0.13 * w, 0.9 * h)
  bedEnd(g, left + 0.89 * w, ground, 0.11 * w, 0.6 * h)
}

/** For a bed w by h; the origin is at its head, level with the top of the mattress. */
function quilt(g: Pen, w: number, h: number, color: string) {
  const head = 0.38 * w
  const foot = 0.92 * w
  const hem = 0.3 * h
  const outline: Tracer = ctx => {
    ctx.moveTo(head, -0.06 * h)
    ctx.quadraticCurveTo((head + foot) / 2, -0.16 * h, foot, -0.04 * h)
    ctx.lineTo(foot, hem)
    for (let i = 1; i <= 4; i++) {
      ctx.quadraticCurveTo(lerp(foot, head, (i - 0.5) / 4), hem + 0.1 * h, lerp(foot, head, i / 4), hem)
    }
    ctx.closePath()
  }
  shaped(g, outline, color, () => {
    g.rect(head, hem - 0.1 * h, w, 0.05 * h, 0, darker(color, 0.12), BARE)
    g.rect(head - 4, -h, 0.08 * w + 4, 2 * h, 0, C.white, { lw: 4 }) // the sheet, folded back
    for (const [along, down] of [[0.58, -0.04], [0.76, 0.02], [0.66, 0.13], [0.86, 0.12], [0.52, 0.12]]) {
      g.circle(along * w, down * h, 0.026 * w, lighter(color, 0.22), BARE)
    }
  })
}

function bedEnd(g: Pen, x: number, ground: number, w: number, h: number) {
  const top = ground - h
  panel(g, x, top, w, h, [w / 2, w / 2, 4, 4], C.wood, () => g.rect(x + 0.62 * w, top, w, h, 0, C.woodDark, wash(0.3)))
  g.circle(x + w / 2, top - 0.2 * w, 0.4 * w, C.woodLight)
}

export function peaMattresses(g: Pen) {
  for (const x of [62, 298]) g.rect(x, 392, 26, 28, 6, C.woodDark)

  const pile = [
    [0, C.rose], [9, C.blue], [-7, C.yellow], [5, '#b79cff'], [-9, C.teal], [6, C.orange], [-3, C.pink],
  ] as const
  for (const [i, [shift, color]] of pile.entries()) {
    const w = 276 - 3 * i
    const left = 192 + shift - w / 2
    const top = 335 - 39 * i
    panel(g, left, top, w, 39, 15, color, () => {
      g.at(left, top, () => TICKINGS[i % 3](g, w))
      shadow(g, left + w - 34, top, 40, 38, 0.08)
    })
  }
  g.rect(106, 68, 150, 34, 16, C.white)
  creases(g, 'M142 88 L212 86', 0.2, 3)

  plank(g, 46, 372, 294, 26, C.wood, { radius: 8 })
  knob(g, 108, 368, 13, C.green, 5) // the pea

  for (let i = 0; i < 8; i++) {
    const up = 0.08 + 0.118 * i
    const y = 414 - 344 * up
    g.limb([[384 - 46 * up, y], [440 - 46 * up, y]], 7, C.woodLight, { lw: 4.5 })
  }
  for (const x of [384, 440]) g.limb([[x, 414], [x - 46, 70]], 10, C.wood)
  sparkle(g, 76, 346, 10)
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
