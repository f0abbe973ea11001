// What musicians, magicians and party bots bring along.
import { INK, type Pen } from '../../../kit'
import { BLUE, FLAT, NAVY, ORANGE, oval, RED, WHITE, YELLOW } from '../../parts/pieces'
import { carried, type Grip, hoop, stick } from './handles'

export function trumpet(g: Pen) {
  const gleam = '#fff1b8'
  g.at(0, 0, () => {
    hoop(g, 8, -20, 8, 19, YELLOW, 0, 3.4)
    for (const y of [-32, -24, -16]) {
      g.rect(-12, y - 1.5, 10, 3, 0, gleam, { lw: 2 })
      g.rect(-15, y - 3, 4, 6, 2, gleam, { lw: 2 })
    }
    g.path('M-4 22 V-38 Q-5 -58 -19 -66 H19 Q5 -58 4 -38 V22Z', YELLOW, { lw: 3.6 })
    g.ellipse(0, -66, 19, 5.6, gleam, { lw: 3.4 })
    g.rect(-7, 21, 14, 6, 3, gleam, { lw: 3 })
  }, { rot: 0.55 })
}

export function maraca(g: Pen) {
  stick(g, [-3, 14], [3, -16])
  oval(g, 6, -38, 17, 22, ORANGE, () => {
    g.line([[-12, -44], [25, -40]], YELLOW, 5)
    g.line([[-12, -32], [24, -28]], RED, 5)
  }, { rot: 0.2 })
}

export function wand(g: Pen) {
  stick(g, [-5, 14], [15, -42], NAVY)
  stick(g, [11.5, -32], [15, -42], WHITE)
  g.star(20, -60, 16, 7, 5, YELLOW, { lw: 4.2 })
  g.star(41, -43, 10, 3.9, 4, WHITE, { lw: 2.2 })
  g.star(-3, -75, 9, 3.5, 4, WHITE, { lw: 2.2 })
}

/** Fanned out so far that each shows its sign. */
export function cards(g: Pen) {
  for (const i of [-1, 0, 1])
    g.at(2, 8, () => {
      g.rect(-12, -56, 24, 38, 4, WHITE, { lw: 3.8 })
      if (i) g.poly([[0, -46], [6, -37], [0, -28], [-6, -37]], i < 0 ? NAVY : RED, FLAT)
      else g.heart(0, -37, 13, RED, FLAT)
    }, { rot: 0.58 * i + 0.12 })
}

/** It drifts aside rather than float in front of the face. */
export function balloon(g: Pen, { head }: Grip) {
  const x = Math.max(4, head + 34)
  g.line([[0, 0], [x / 2 + 7, -36], [x, -70]], INK, 2.6, { smooth: true })
  g.poly([[x - 7, -61.5], [x + 7, -61.5], [x, -75]], RED, { lw: 3 })
  g.ellipse(x, -102, 26, 31, RED)
  g.shine(x - 10, -114, 6, 10, 0.4, 0.5)
}

export function present(g: Pen) {
  carried(g, () => {
    g.rect(-24, -38, 48, 40, 5, BLUE)
    g.rect(-5.5, -38, 11, 40, 0, YELLOW, { lw: 3 })
    g.rect(-28, -46, 56, 14, 4, '#6fcbff')
    g.rect(-5.5, -46, 11, 14, 0, YELLOW, { lw: 3 })
    g.mirror(0, () => g.ellipse(10, -53, 10, 6.5, YELLOW, { lw: 3.6, rot: -0.4 }))
    g.circle(0, -50, 4.4, '#ffc21f', { lw: 3 })
  })
}
