// A Roman street: a house with a porch, and a shop that is open to the pavement.
import {
  BARE, C, CX, cut, darker, GROUND, HOLLOW, INK, MARBLE, MARBLE_SHADE, mirrored, type Pen, type Point, panel, plank,
  puff, SCARLET, shadow, shaped,
} from '../../kit'
import {
  blocks, column, doubleDoor, FRIEZE, lintel, SHADOW, STONE, STONE_SHADE, TILE, TILE_GROOVE, TILE_RIDGE,
} from './props'

const CRUST = '#e0a050'
const OCHRE = '#f79a3e'

/** A roof whose ridge and eave both begin at the left of the sheet's middle. Each row of tiles ends in a round one. */
function tiledRoof(g: Pen, [ridgeLeft, ridge]: Point, [eaveLeft, eave]: Point) {
  const step = 30
  const count = Math.floor((2 * (CX - eaveLeft)) / step)
  const rows = Array.from({ length: count }, (_, i) => CX + step * (i - (count - 1) / 2))
  cut(g, [[eaveLeft, eave], [ridgeLeft, ridge], [2 * CX - ridgeLeft, ridge], [2 * CX - eaveLeft, eave]], TILE, () => {
    for (const x of rows) {
      g.line([[x - 3, ridge], [x - 3, eave]], TILE_GROOVE, 5)
      g.line([[x + 4, ridge], [x + 4, eave]], TILE_RIDGE, 4)
    }
  })
  for (const x of rows) g.circle(x, eave, 9, TILE, { lw: 4.5 })
}

export function villa(g: Pen) {
  panel(g, 52, 210, 376, 210, 0, C.cream, () => {
    g.rect(52, 210, 376, 22, 0, '#f0dcb8', BARE)
    g.rect(52, 362, 376, 58, 0, '#b8333f', BARE)
    g.line([[52, 362], [428, 362]], INK, 4.5)
  })
  tiledRoof(g, [98, 112], [28, 210])

  for (const x of [118, 362]) {
    for (const shutter of [x - 33, x + 33]) g.rect(shutter - 12, 244, 24, 54, 4, C.green, { lw: 4.5 })
    g.rect(x - 21, 244, 42, 54, 4, HOLLOW, { lw: 5 })
    g.line([[x, 246], [x, 296]], C.woodDark, 5)
  }

  porch(g)
  for (const x of [104, 376]) bayTree(g, x)
}

function porch(g: Pen) {
  g.rect(150, 400, 180, 20, 5, MARBLE_SHADE)
  g.rect(164, 382, 152, 22, 5, MARBLE)
  doubleDoor(g, 384, 64, 118, 344)
  for (const x of [184, 296]) column(g, x, 384, 156, 32)
  lintel(g, 156, 216, 168, 32)
  g.poly([[148, 222], [CX, 158], [332, 222]], MARBLE)
  g.poly([[186, 212], [CX, 176], [294, 212]], FRIEZE, { lw: 4.5 })
}

function bayTree(g: Pen, x: number) {
  puff(g, [[x, 336, 26], [x - 16, 350, 18], [x + 16, 350, 18]], C.leafDark, { lw: 5.5 })
  g.poly([[x - 24, 366], [x + 24, 366], [x + 17, GROUND], [x - 17, GROUND]], C.clay, { lw: 5.5 })
  g.rect(x - 28, 362, 56, 12, 5, C.clayDark, { lw: 4.5 })
}

export function shop(g: Pen) {
  panel(g, 36, 104, 408, 316, 0, STONE, () => {
    g.rect(390, 104, 60, 316, 0, STONE_SHADE, BARE)
    blocks(g, STONE_SHADE, [[56, 120, 30], [400, 130, 26], [52, 300, 22]])
  })
  tiledRoof(g, [52, 56], [22, 104])
  pictureSign(g)
  for (const x of [86, 394]) g.rect(x - 20, 118, 40, 30, 4, HOLLOW, { lw: 4.5 })

  panel(g, 62, 184, 356, 236, 0, SHADOW, () => g.rect(62, 184, 356, 40, 0, '#3c2e5c', BARE))
  plank(g, 70, 262, 340, 16, C.wood, { radius: 5, lw: 5, grain: false })
  jar(g, 96, 50, C.clay)
  jar(g, 138, 42, OCHRE)
  jar(g, 178, 52, C.clay)
  jar(g, 304, 44, OCHRE)
  jar(g, 344, 54, C.clay)
  jar(g, 384, 42, C.clayDark)

  awning(g)
  counter(g)

  for (const [x, r] of [[84, 30], [176, 30], [130, 32]]) roundLoaf(g, x, r)
  g.poly([
    [226, 292], [222, 262], [232, 248], [228, 240], [252, 240], [248, 248], [258, 262], [254, 292],
  ], C.clay, { lw: 4.5 }) // jug
  g.limb([[256, 252], [272, 260], [258, 278]], 5, C.clay, { lw: 3.5 })
  g.rect(282, 270, 30, 22, 5, C.metalLight, { lw: 4.5 }) // money box
}

/** A loaf and a jar, for customers who can't read. */
function pictureSign(g: Pen) {
  g.rect(168, 112, 144, 46, 8, C.woodLight)
  g.circle(212, 135, 14, CRUST, { lw: 4 })
  g.path('M200 135 h24 M212 123 v24', null, { lw: 3, alpha: 0.5 })
  g.poly([[262, 122], [276, 122], [282, 136], [269, 152], [256, 136]], C.clay, { lw: 4 })
}

/** A jar that stands on the shelf. */
function jar(g: Pen, x: number, tall: number, color: string) {
  g.at(x, 262 - tall, () => {
    g.poly(mirrored([[8, 0], [6, 8], [18, 0.45 * tall], [6, tall]]), color, { lw: 4.5 })
    g.rect(-11, -4, 22, 9, 4, color, { lw: 4 })
  })
}

function awning(g: Pen) {
  const stripe = 400 / 12
  const scallop = `q${-stripe / 2} 22 ${-stripe} 0`
  shaped(g, `M48 160 H432 L440 200 ${scallop.repeat(12)} Z`, C.cream, () => {
    for (let i = 0; i < 12; i += 2) g.rect(40 + i * stripe, 150, stripe, 80, 0, SCARLET, BARE)
    shadow(g, 40, 150, 400, 20)
  })
}

function counter(g: Pen) {
  panel(g, 52, 304, 270, 116, 0, MARBLE, () => {
    g.rect(290, 304, 40, 116, 0, MARBLE_SHADE, BARE)
    for (const [i, color] of ['#e9a28f', '#9fd3a6', '#e9a28f'].entries()) {
      g.rect(70 + 84 * i, 326, 66, 74, 5, color, { lw: 4 })
    }
  })
  g.rect(42, 292, 290, 18, 7, MARBLE)
}

function roundLoaf(g: Pen, x: number, r: number) {
  shaped(g, `M${x - r} 294 a${r} ${0.8 * r} 0 0 1 ${2 * r} 0 Z`, CRUST, () => {
    for (const k of [-0.5, 0, 0.5]) {
      g.line([[x + 0.3 * k * r, 294 - 0.78 * r], [x + 1.2 * k * r, 291]], darker(CRUST, 0.22), 4)
    }
  }, { lw: 5 })
}
