// Signs in front of everybody, which say what a face alone can't: a heart, a splash, men who hide, a prize that
// two want, and the rope that something is pulled by.
import { C, CX, FLAT, type Pen, type Point, roundShade, SKIN_TONES, shaped, twinkles } from '../kit'
import { person } from './people'
import { closeLook } from './visions'

export const SIGNS: { readonly [look: string]: (g: Pen) => void } = { splash, heart, hidden, prize, rope, pebble, ouch }

/** A look through the wood at those who hide behind it. */
function hidden(g: Pen) {
  closeLook(g, '#5a3a22', p => {
    for (const y of [66, 124, 182, 330, 380]) p.line([[30, y], [450, y]], '#46290f', 7)
    quietMen(p)
  })
}

/** Odysseus and two of his men. */
export function quietMen(g: Pen) {
  person(g, 'troy-greek-spearman', 138, 402, 1, { look: '+empty+aside' })
  person(g, 'troy-greek-spearman', 342, 402, 1, { look: '+empty+aside', flip: true })
  person(g, 'troy-odysseus', CX, 500, 1.14, { look: '+empty+call' })
  // Hush!
  g.limb([[218, 238], [237, 206]], 13, SKIN_TONES[4], { lw: 5 })
  g.circle(214, 242, 13, SKIN_TONES[4], FLAT)
}

function prize(g: Pen) {
  g.mirror(CX, () => g.limb([[350, 90], [452, 104], [434, 196], [322, 226]], 20, C.goldDark))
  g.rect(216, 260, 48, 96, 6, C.goldDark)
  g.rect(150, 346, 180, 50, 16, C.gold)
  g.circle(CX, 296, 32, C.gold)
  shaped(g, 'M108 56 H372 Q372 262 240 270 Q108 262 108 56 Z', C.gold, outline => {
    roundShade(g, outline, 64, C.goldDark, 0.5)
    g.rect(100, 40, 280, 44, 0, C.goldLight, FLAT)
    g.shine(146, 140, 12, 36, 0.1, 0.7)
  })
  for (const [x, color] of [[172, C.red], [CX, C.blue], [308, C.red]] as const) g.circle(x, 144, 19, color, { lw: 6 })
  twinkles(g, [[52, 56, 26, C.yellow], [426, 300, 20, C.yellow]])
}

function rope(g: Pen) {
  g.limb([[20, 340], [230, 420], [460, 366]], 17, C.rope, { lw: 6 })
}

/** A stone that falls, with the air behind it. */
function pebble(g: Pen) {
  shaped(g, 'M150 330 Q140 236 224 226 Q318 214 336 300 Q348 386 262 396 Q160 404 150 330 Z', '#9a93ad', () => {
    g.ellipse(270, 392, 110, 46, '#756d8c', FLAT)
    g.shine(206, 272, 16, 30, 0.7, 0.6)
  })
}

/** A little star of pain, without a word. */
function ouch(g: Pen) {
  const spike = (k: number): Point => {
    const reach = k % 2 ? 104 : 196
    return [CX + reach * Math.cos((Math.PI * k) / 8 + 0.2), 214 + reach * Math.sin((Math.PI * k) / 8 + 0.2)]
  }
  g.poly(Array.from({ length: 16 }, (_, k) => spike(k)), C.red)
  g.circle(CX, 214, 66, C.yellow, FLAT)
}

/** Two who love each other have it over them. */
function heart(g: Pen) {
  g.heart(CX, 216, 360, '#ff4f8b', { lw: 9 })
  g.shine(166, 150, 18, 34, 0.6, 0.7)
  twinkles(g, [[88, 96, 22, C.yellow], [404, 120, 18, C.yellow], [380, 330, 16, C.white]])
}

/** A splash in the river, in front of whoever is bathing in it. */
function splash(g: Pen) {
  const water = `M14 352 Q48 300 86 330 Q112 262 150 322 Q196 300 240 326 Q284 300 330 322
    Q366 262 394 330 Q432 300 466 352 Q470 396 400 408 Q240 424 80 408 Q10 396 14 352 Z`
  shaped(g, water, '#74e6da', () => {
    g.ellipse(CX, 398, 200, 26, '#4fd0cb', FLAT)
    for (const [x, y, w] of [[90, 366, 70], [210, 352, 90], [340, 372, 60]]) g.line([[x, y], [x + w, y]], C.white, 7)
  })
}
