// What musicians, magicians and party bots bring along.
import { INK, type Pen } from '../../../kit'
import { BARE, BLUE, NAVY, ORANGE, oval, RED, taper, WHITE, YELLOW } from '../../parts/pieces'
import { stick } from './handles'

export function trumpet(g: Pen) {
  const gleam = '#fff1b8'
  g.at(0, -4, () => {
    g.rect(-5.5, -36, 11, 48, 4, YELLOW, { lw: 4.5 })
    g.poly(taper(0, -60, 18, -34, 6), YELLOW)
    g.ellipse(0, -60, 18, 5.6, gleam, { lw: 4 })
    for (const y of [-22, -12, -2]) g.circle(-9, y, 3.6, gleam, { lw: 2.8 })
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
  g.star(40, -44, 7, 2.6, 4, WHITE, { lw: 2.6 })
  g.star(2, -70, 6, 2.2, 4, WHITE, { lw: 2.6 })
}

export function cards(g: Pen) {
  for (const i of [-1, 0, 1])
    g.at(2, 2, () => {
      g.rect(-12, -56, 24, 38, 4, WHITE, { lw: 3.8 })
      if (i) g.poly([[0, -46], [6, -37], [0, -28], [-6, -37]], i < 0 ? NAVY : RED, BARE)
      else g.heart(0, -37, 13, RED, BARE)
    }, { rot: 0.44 * i + 0.12 })
}

export function balloon(g: Pen) {
  g.line([[0, 0], [9, -44], [4, -86]], INK, 3, { smooth: true })
  g.poly([[-2, -82], [10, -82], [4, -91]], RED, { lw: 4 })
  g.ellipse(4, -118, 28, 33, RED)
  g.shine(-6, -132, 7, 11, -0.4, 0.5)
}

export function present(g: Pen) {
  g.rect(-24, -38, 48, 40, 5, BLUE)
  g.rect(-5.5, -38, 11, 40, 0, YELLOW, { lw: 3 })
  g.rect(-28, -46, 56, 14, 4, '#6fcbff')
  g.rect(-5.5, -46, 11, 14, 0, YELLOW, { lw: 3 })
  g.mirror(0, () => g.ellipse(10, -53, 10, 6.5, YELLOW, { lw: 3.6, rot: -0.4 }))
  g.circle(0, -50, 4.4, '#ffc21f', { lw: 3 })
}
