// What squirrels and birds eat: an acorn, a heap of nuts and a heap of seeds.
import { C, CX, INK, leaf, oval, type Pen, type Point, puff, shaped, tilted, wash } from '../kit'

/** Faint lines both ways across a band `tall` high from `top`, centred on x: `count` each way, `gap` apart. */
function crossHatch(
  g: Pen, x: number, top: number, tall: number, count: number, gap: number, lw: number, alpha: number,
) {
  g.mirror(x, () => {
    for (let i = 0; i < count; i++) {
      const middle = x + (i - (count - 1) / 2) * gap
      g.line([[middle - tall / 2, top], [middle + tall / 2, top + tall]], INK, lw, { alpha })
    }
  })
}

export function acorn(g: Pen) {
  tilted(g, CX, 240, 0.22, () => {
    g.limb([[CX, 126], [246, 86], [264, 66]], 12, C.trunkDark)

    const nut = 'M128 196 H352 C360 310 322 380 262 402 Q248 408 240 420 Q232 408 218 402 C158 380 120 310 128 196 Z'
    shaped(g, nut, C.woodLight, () => {
      g.path('M304 196 C314 300 290 370 236 424 H370 V196 Z', C.wood, wash(0.7))
      g.shine(168, 292, 13, 42, -0.2, 0.42)
    })

    shaped(g, 'M102 216 C98 156 160 132 240 132 C320 132 382 156 378 216 Q240 244 102 216 Z', C.woodDark, () => {
      crossHatch(g, CX, 124, 112, 12, 32, 3.5, 0.3)
      g.shine(172, 164, 44, 13, -0.3, 0.22)
    })
  })
}

export function nuts(g: Pen) {
  g.at(164, 262, () => walnut(g), { rot: -0.12 })

  oval(g, 336, 266, 78, 78, '#a6602b', () => { // hazelnut
    g.ellipse(336, 196, 62, 24, '#e8c690', { lw: 4 })
    g.path('M392 216 C398 290 350 326 280 322 V350 H420 V216 Z', '#8a4c1f', wash(0.6))
  })
  g.shine(296, 254, 10, 22, 0.3, 0.4)

  g.at(126, 372, () => almond(g), { rot: -0.22 })

  const shell = () => {
    g.rect(210, 392, 176, 30, 0, '#cfa565', wash(0.7))
    crossHatch(g, 299, 324, 94, 9, 22, 3, 0.2)
  }
  puff(g, [[262, 370, 44], [336, 374, 42], [300, 372, 34]], '#e9c78a', { inside: shell }) // peanut
}

function walnut(g: Pen) {
  const wrinkle: Point[] = [[30, -64], [52, -44], [31, -22], [53, 0], [31, 22], [52, 44], [30, 64]]
  oval(g, 0, 0, 97, 92, '#cf9a5e', () => {
    g.path('M70 -70 C84 20 30 76 -64 72 V100 H104 V-70 Z', '#b57f45', wash(0.6))
    g.mirror(0, () => g.line(wrinkle, INK, 4, { smooth: true, alpha: 0.32 }))
  })
  g.line([[0, -90], [-4, -32], [4, 30], [0, 90]], INK, 4.5, { smooth: true, alpha: 0.55 })
  g.shine(-64, -36, 8, 20, 0.6, 0.4)
}

function almond(g: Pen) {
  const kernel = 'M-71 0 C-40 -30 -4 -35 22 -34.5 C56 -34 71 -18 71 0 C71 18 56 34 22 34.5 C-4 35 -40 30 -71 0 Z'
  shaped(g, kernel, C.wood, () => {
    for (const out of [-1, 0, 1]) {
      g.line([[-42, 6 * out], [8, 17 * out], [54, 13 * out]], INK, 3.5, { smooth: true, alpha: 0.3 })
    }
  })
}

const PALE = '#f2d49a'
const TAN = C.woodLight
const STRIPED = '#5a4636'

export function seeds(g: Pen) {
  const heap: [x: number, y: number, rot: number, color: string][] = [
    [104, 386, 1.3, PALE], [172, 384, -1.2, STRIPED], [240, 388, 1.5, TAN],
    [308, 386, -1.4, PALE], [376, 384, 1.25, STRIPED],
    [136, 338, -0.5, TAN], [206, 336, 0.7, PALE], [276, 336, -0.8, STRIPED], [344, 338, 0.5, TAN],
    [172, 288, 0.9, STRIPED], [240, 282, -0.3, PALE], [308, 288, -1, TAN],
  ]
  for (const [x, y, rot, color] of heap) g.at(x, y, () => seed(g, color), { rot })

  // One of them sprouts.
  g.limb([[242, 262], [236, 240], [242, 222]], 7, C.leaf, { lw: 4.5 })
  leaf(g, 242, 224, 46, -0.45, C.leafLight)
  leaf(g, 242, 224, 42, -2.75, C.leaf)
}

/** Stands on its round end, with its point up. */
function seed(g: Pen, color: string) {
  const markings = () => {
    if (color === STRIPED) {
      for (const out of [-1, 0, 1]) g.line([[0, -32], [10 * out, 4], [10 * out, 30]], '#f3ead8', 4.5, { smooth: true })
      return
    }
    g.line([[0, -24], [0, 28]], INK, 3, { alpha: 0.22 })
    g.shine(-10, 8, 3.5, 11, 0.1, 0.55)
  }
  const teardrop = 'M0 -40 C16 -28 23 -8 23 12 C23 32 13 40 0 40 C-13 40 -23 32 -23 12 C-23 -8 -16 -28 0 -40 Z'
  shaped(g, teardrop, color, markings, { lw: 5.5 })
}
