// Bubbles and signs that float over an actor to show what it says, thinks or feels.
import {
  around, C, CX, darker, H, INK, joined, type Lump, type Pen, type Point, puff, TAU, tilted, traceBox,
  traceHeart, traceLines, word,
} from '../kit'

export function speechBubble(g: Pen, look: string) {
  if (look === 'think') thought(g)
  else if (look === 'shout') shout(g)
  else joined(g, [ctx => traceBox(ctx, 40, 46, 400, 256, 112), 'M132 272 L96 394 L226 290 Z'], C.white)
}

function thought(g: Pen) {
  const billows: Lump[] = [
    [240, 186, 104], [140, 200, 78], [340, 196, 82], [190, 132, 74],
    [292, 126, 78], [196, 248, 72], [290, 250, 74],
  ]
  puff(g, billows, C.white)
  g.circle(142, 336, 24, C.white)
  g.circle(100, 388, 14, C.white)
}

function shout(g: Pen) {
  const longAndShort = [1, 0.72, 0.88, 0.72]
  const burst = around(26).map((angle, i): Point => {
    const reach = longAndShort[i % 4]
    return [CX + 212 * reach * Math.cos(angle), 196 + 158 * reach * Math.sin(angle)]
  })
  joined(g, [ctx => traceLines(ctx, burst), 'M134 276 L92 396 L182 284 Z'], C.white)
}

export function zzz(g: Pen) {
  const snores = [[150, 316, 196], [288, 190, 134], [384, 96, 92]]
  for (const [x, y, size] of snores) {
    word(g, 'Z', x, y, size, '#7fd4ff', { rot: -0.14 })
    g.shine(x - 0.12 * size, y - 0.26 * size, 0.15 * size, 0.035 * size, -0.14, 0.7)
  }
}

export function musicNotes(g: Pen) {
  joined(g, [
    ctx => ctx.ellipse(158, 338, 52, 38, -0.4, 0, TAU),
    ctx => ctx.ellipse(330, 304, 52, 38, -0.4, 0, TAU),
    ctx => ctx.rect(188, 110, 20, 226),
    ctx => ctx.rect(360, 76, 20, 226),
    'M188 98 L380 62 V118 L188 154 Z',
  ], C.purple)
  g.shine(140, 324, 17, 9, -0.6, 0.45)
  g.shine(312, 290, 17, 9, -0.6, 0.45)
}

export function exclaim(g: Pen, look: string) {
  const asking = look === 'question'
  word(g, asking ? '?' : '!', CX, 226, 400, asking ? C.blue : C.red)
  if (asking) g.shine(176, 108, 30, 10, -0.4, 0.5)
  else g.shine(206, 146, 9, 46, -0.04, 0.45)
}

const HEART = [CX, 226, 350] as const
const HEART_TIP = 383.5

export function heart(g: Pen, look: string) {
  if (look !== 'broken') return shinyHeart(g)
  heartHalf(g, -1, () => shinyHeart(g))
  heartHalf(g, 1, () => g.heart(...HEART, darker(C.red, 0.07)))
}

function shinyHeart(g: Pen) {
  g.heart(...HEART, C.red, { lw: 0 })
  g.clip(ctx => traceHeart(ctx, ...HEART), () => {
    g.path('M372 60 C404 200 330 300 190 350 V420 H460 V60 Z', darker(C.red, 0.1), { lw: 0 })
  })
  g.heart(...HEART)
  g.shine(156, 156, 36, 18, -0.6, 0.45)
}

/** What lies on one side of the crack, tipped outward about the heart's point. */
function heartHalf(g: Pen, side: number, whole: () => void) {
  const crack: Point[] = [[CX, 156], [214, 196], [264, 248], [224, 304], [CX, HEART_TIP]]
  const half: Point[] = [[CX, 0], ...crack, [CX, H], [CX + CX * side, H], [CX + CX * side, 0]]
  g.at(12 * side, 0, () => tilted(g, CX, HEART_TIP, 0.12 * side, () => {
    g.clip(ctx => traceLines(ctx, half), whole)
    g.line(crack, INK, g.lw)
  }))
}

export function star(g: Pen) {
  g.star(CX, 228, 196, 94, 5, C.gold)
  g.star(CX, 232, 118, 56, 5, C.goldLight, { lw: 0, alpha: 0.75 })
  g.shine(212, 140, 22, 7, -1.15, 0.6)
}
