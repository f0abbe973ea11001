// The noise of a blow, written on a spiky burst.
import { C, CX, FLAT, type Pen, type Point, seeded, word } from '../kit'

export function clang(g: Pen, look: string) {
  if (look === 'crash') drawBurst(g, 'CRASH!', C.blue, 8)
  else if (look === 'bonk') drawBurst(g, 'BONK!', C.purple, 11)
  else drawBurst(g, 'CLANG!', C.red, 3)
}

function drawBurst(g: Pen, text: string, color: string, seed: number) {
  const r = seeded(seed)
  const spikes = Array.from({ length: 26 }, (_, i) => ({
    reach: i % 2 ? 0.6 + 0.08 * r() : 0.86 + 0.16 * r(),
    angle: (Math.PI * i) / 13 + (r() - 0.5) * 0.12,
  }))
  const first = 0.4 * r() - Math.PI / 2
  const burst = (size: number) => spikes.map(({ reach, angle }): Point => [
    CX + 224 * reach * size * Math.cos(first + angle),
    222 + 200 * reach * size * Math.sin(first + angle),
  ])

  g.poly(burst(1), C.orange)
  g.poly(burst(0.78), C.yellow, { lw: 5 })
  g.poly(burst(0.5), C.white, FLAT)
  word(g, text, CX, 226, 108, color, { rot: -0.09, fit: 330, lw: 8 })
}
