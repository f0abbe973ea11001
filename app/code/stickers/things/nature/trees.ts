// Trees through the year: a fir, an apple tree, one in autumn and one that has lost its leaves.
import {
  above, C, CX, darker, FLAT, GROUND, grassBeside, INK, knob, type Lump, leaf, leafMarks, lerp, lighter, type Pen,
  type Point, puff, shaped, sunnyLeaves, TAU, type Tracer, traceCurve, tuft, wash,
} from '../kit'
import { type Bough, boughs, FAINT } from './props'

const FIR = '#2fa64f'
const AUTUMN_ORANGE = '#ff9a1f'
const RUSSET = '#e8542e'
const WINTER_BARK = '#96643c'

export function pineTree(g: Pen, look: string) {
  const snowy = look === 'snow'

  g.rect(CX - 21, 336, 42, GROUND - 336, 5, C.trunk)
  g.path('M246 380 L248 404', null, FAINT)

  const tiers = [[198, 350, 160, 0.76], [110, 262, 126, 0.74], [22, 174, 92, 0.5]]
  for (const [top, bottom, half, snowLine] of tiers) {
    shaped(g, firTier(top, bottom, half), FIR, () => {
      g.ellipse(CX, bottom + 8, half, 30, darker(FIR, 0.1), FLAT)
      g.ellipse(CX - 0.3 * half, lerp(top, bottom, 0.7), 8, 20, lighter(FIR, 0.12), { lw: 0, rot: 0.5 })
      if (snowy) snowAbove(g, lerp(top, bottom, snowLine), half)
    })
  }

  if (snowy) {
    puff(g, [[200, 422, 26], [168, 426, 20]], C.snow, { floor: GROUND })
    puff(g, [[280, 423, 24], [310, 427, 20]], C.snow, { floor: GROUND })
  } else {
    grassBeside(g, 198, 286)
  }
}

function firTier(top: number, bottom: number, half: number): Tracer {
  const waist = lerp(top, bottom, 0.62)
  return ctx => {
    ctx.moveTo(CX, top)
    ctx.quadraticCurveTo(CX + 0.4 * half, waist, CX + half, bottom)
    for (let i = 1; i <= 4; i++) {
      const join = CX + half - (i * half) / 2
      ctx.quadraticCurveTo(join + half / 4, bottom + 30, join, i < 4 ? bottom - 4 : bottom)
    }
    ctx.quadraticCurveTo(CX - 0.4 * half, waist, CX, top)
    ctx.closePath()
  }
}

function snowAbove(g: Pen, y: number, half: number) {
  const edge = Array.from({ length: 7 }, (_, i): Point => [CX - half + (i * half) / 3, y + (i % 2 ? 14 : -8)])
  g.path(ctx => {
    traceCurve(ctx, edge)
    ctx.lineTo(CX + half, 0)
    ctx.lineTo(CX - half, 0)
    ctx.closePath()
  }, C.snow, { lw: 5 })
}

export function appleTree(g: Pen) {
  g.path('M170 420 Q208 402 212 340 L214 230 H266 L268 340 Q272 402 310 420 Z', C.trunk)
  g.path('M231 296 Q228 320 231 342 M251 348 Q251 376 258 398', null, FAINT)

  const crown: Lump[] = [
    [CX, 156, 116], [138, 176, 78], [342, 176, 78], [184, 98, 70], [296, 98, 70], [182, 226, 56], [298, 226, 56],
  ]
  const inside = () => {
    g.ellipse(CX, 282, 176, 50, C.leafDark, wash(0.5))
    sunnyLeaves(g, [[168, 78, 33], [108, 160, 28], [196, 142, 21]], 0.65)
    leafMarks(g, 14, [[238, 108], [172, 172], [308, 178], [236, 236], [376, 158]])
  }
  puff(g, crown, C.leaf, { inside })

  const apples = [[150, 122], [212, 72], [316, 88], [282, 140], [220, 180], [118, 204], [356, 202], [288, 230]]
  for (const [x, y] of apples) knob(g, x, y, 15, C.red, 4.5)

  g.path('M336 392 Q336 384 341 379', null, { lw: 4.5 })
  knob(g, 336, 404, 14, C.red, 4.5)
  tuft(g, 176, GROUND, 0.8)
}

export function autumnTree(g: Pen) {
  g.path('M186 420 Q216 404 220 346 L223 240 H257 L261 346 Q265 404 296 420 Z', '#8a5a34')
  g.path('M242 312 Q238 346 244 380', null, FAINT)

  const crown: Lump[] = [
    [CX, 142, 106], [157, 168, 72], [323, 168, 72], [182, 100, 62], [294, 96, 64], [CX, 202, 62],
  ]
  const inside = () => {
    patch(g, [[164, 82, 38], [204, 66, 28], [196, 106, 26], [140, 116, 26]], C.gold)
    patch(g, [[276, 52, 22], [302, 58, 20]], C.gold)
    patch(g, [[366, 172, 42], [326, 180, 28], [344, 216, 36], [382, 132, 22]], RUSSET)
    patch(g, [[106, 198, 28], [144, 204, 27], [168, 226, 22], [130, 232, 24]], RUSSET, 0.85)
    g.ellipse(CX, 262, 170, 44, RUSSET, wash(0.5))
    leafMarks(g, 14, [[182, 92], [274, 118], [208, 168], [348, 176], [262, 186]])
  }
  puff(g, crown, AUTUMN_ORANGE, { inside })

  const loose: [x: number, y: number, length: number, turn: number, color: string][] = [
    [84, 318, 34, -0.7, RUSSET], [408, 286, 32, 2.2, C.gold], [366, 352, 30, 0.6, AUTUMN_ORANGE],
    [112, 414, 34, -0.2, C.gold], [176, 412, 30, -2.2, RUSSET],
    [304, 410, 28, -0.9, AUTUMN_ORANGE], [338, 415, 34, -0.1, RUSSET],
  ]
  for (const [x, y, length, turn, color] of loose) leaf(g, x, y, length, turn, color, { lw: 4.5 })
}

/** Leaves of another colour in a crown: one lumpy shape without an outline. */
function patch(g: Pen, lumps: readonly Lump[], color: string, alpha = 1) {
  g.path(ctx => {
    for (const [x, y, r] of lumps) {
      ctx.moveTo(x + r, y)
      ctx.arc(x, y, r, 0, TAU)
    }
  }, color, wash(alpha))
}

export function bareTree(g: Pen) {
  leaf(g, 88, 172, 42, 1.9, AUTUMN_ORANGE, { lw: 4.5 })

  const limbs: Bough[] = [
    [[[CX, GROUND + 40], [241, 340], [CX, 266]], 46],
    [[[232, 272], [184, 214], [146, 160], [122, 98]], 22],
    [[[250, 272], [296, 214], [330, 158], [350, 94]], 20],
    [[[CX, 266], [234, 196], [250, 128], [250, 58]], 17],
    [[[176, 204], [128, 194], [88, 164]], 11],
    [[[146, 160], [170, 124], [174, 84]], 9],
    [[[302, 206], [358, 196], [402, 160]], 11],
    [[[332, 152], [368, 138], [392, 108]], 8],
    [[[246, 146], [282, 118], [298, 78]], 9],
    [[[250, 116], [222, 96], [210, 66]], 8],
  ]
  const roots = 'M222 360 Q216 406 194 420 L190 440 H292 L288 420 Q266 406 258 360 Z'
  above(g, GROUND + g.lw / 2, () => boughs(g, limbs, WINTER_BARK, [roots]))

  g.line([[190, GROUND], [292, GROUND]], INK, g.lw)
  g.ellipse(242, 326, 10, 15, darker(WINTER_BARK, 0.16), { lw: 4.5 })
  g.path('M230 272 L229 300 M252 356 Q252 380 259 400 M230 366 Q229 386 223 402', null, FAINT)
}
