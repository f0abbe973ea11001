// A king's riches: his treasure chest and its key, his crown and his throne.
import {
  C, type Ctx, CX, coin, cut, cutOut, darker, FLAT, gem, INK, joined, knob, panel, type Pen, type Point, shaped, TAU,
  traceBox, traceMound, twinkles,
} from '../kit'

const SATIN = '#c23b52'
const VELVET = '#d83a5a'

/** The middles of the two gold straps that run over the chest and its lid. */
const STRAPS = [132, 348]

export function treasureChest(g: Pen, look: string) {
  const open = look === 'open'

  if (open) {
    g.rect(68, 54, 344, 204, [72, 72, 6, 6], C.woodDark)
    g.rect(92, 78, 296, 184, [52, 52, 0, 0], SATIN, { lw: 5 })
    hoard(g)
  }

  panel(g, 74, 256, 332, 164, [4, 4, 14, 14], C.wood, () => {
    g.path('M74 312 H406 M74 366 H406', null, { lw: 3.5, alpha: 0.3 })
    g.rect(74, 394, 332, 26, 0, C.woodDark, { lw: 0, alpha: 0.45 })
    straps(g)
    if (open) g.rect(60, 248, 360, 28, 0, C.gold, { lw: 5 })
  })
  rivets(g, 318)
  rivets(g, 390)

  if (open) {
    lock(g, 270)
    coin(g, 424, 400, 20, -0.2)
    coin(g, 438, 411, 22, 0.1)
  } else {
    closedLid(g)
    lock(g, 232)
  }
}

function closedLid(g: Pen) {
  panel(g, 64, 134, 352, 130, [62, 62, 6, 6], C.wood, () => {
    g.line([[64, 192], [416, 192]], INK, 3.5, { alpha: 0.3 })
    g.shine(196, 158, 40, 9, -0.12, 0.28)
    straps(g)
    g.rect(54, 236, 372, 40, 0, C.gold, { lw: 5 })
  })
  rivets(g, 184)
}

function straps(g: Pen) {
  for (const x of STRAPS) g.rect(x - 17, 120, 34, 310, 0, C.gold, { lw: 5 })
}

function rivets(g: Pen, y: number) {
  for (const x of STRAPS) g.circle(x, y, 5, C.goldDark, { lw: 3 })
}

function lock(g: Pen, top: number) {
  g.rect(214, top, 52, 60, 12, C.gold, { lw: 5.5 })
  g.circle(CX, top + 23, 8, INK, FLAT)
  g.poly([[236, top + 24], [244, top + 24], [247, top + 46], [233, top + 46]], INK, FLAT)
}

function hoard(g: Pen) {
  const heap: Point[] = [[90, 274], [112, 218], [170, 178], [240, 162], [310, 178], [368, 218], [390, 274]]
  const coins = [
    [138, 238, -0.3], [198, 202, 0.1], [264, 190, -0.1], [322, 216, 0.3], [172, 254, 0.2],
    [238, 234, 0], [300, 252, -0.2], [356, 248, 0.25], [188, 228, 0],
  ]
  shaped(g, ctx => traceMound(ctx, heap), C.gold, () => {
    g.ellipse(CX, 288, 170, 46, C.goldDark, { lw: 0, alpha: 0.5 })
    for (const [x, y, tilt] of coins) coin(g, x, y, 25, tilt)
  })

  gem(g, 244, 150, 19, C.green)
  gem(g, 166, 196, 16, C.red)
  gem(g, 320, 184, 15, C.blue)
  twinkles(g, [[132, 132, 17, C.white], [352, 118, 14, C.white], [274, 104, 10, C.white]])
}

export function key(g: Pen) {
  g.at(244, 222, () => {
    joined(g, [
      ctx => ctx.arc(-118, 0, 64, 0, TAU),
      ctx => traceBox(ctx, -70, -15, 250, 30, 8),
      ctx => traceBox(ctx, -66, -25, 24, 50, 7),
      ctx => ctx.rect(96, 0, 28, 62),
      ctx => ctx.rect(142, 0, 30, 46),
    ], C.gold)
    g.rect(-36, 3, 210, 9, 4, C.goldDark, { lw: 0, alpha: 0.6 })
    g.rect(-30, -10, 196, 5, 2.5, C.white, { lw: 0, alpha: 0.6 })

    const hole = (ctx: Ctx) => ctx.arc(-118, 0, 31, 0, TAU)
    cutOut(g, hole)
    g.path(hole)
    g.shine(-152, -36, 17, 8, -0.7, 0.65)
  }, { rot: -0.72 })
}

export function crown(g: Pen) {
  g.ellipse(CX, 264, 134, 92, SATIN)

  const tips: Point[] = [[76, 172], [158, 140], [240, 108], [322, 140], [404, 172]]
  const zigzag = tips.flatMap(([x, y], i): Point[] => (i ? [[x - 41, 254], [x, y]] : [[x, y]]))
  cut(g, [[98, 340], ...zigzag, [382, 340]], C.gold, () => {
    g.rect(300, 80, 140, 300, 0, C.goldDark, { lw: 0, alpha: 0.4 })
  })
  for (const [x, y] of tips) knob(g, x, y - 6, 15, C.goldLight)

  g.rect(86, 320, 308, 66, 16, C.gold)
  g.rect(96, 362, 288, 14, 7, C.goldDark, { lw: 0, alpha: 0.55 })
  g.ellipse(CX, 352, 25, 19, C.red, { lw: 4.5 })
  g.shine(232, 345, 7, 4, -0.5, 0.75)
  for (const x of [166, 314]) knob(g, x, 352, 15, C.blue, 4.5)
  for (const x of [116, 364]) g.circle(x, 352, 8, C.white, { lw: 3.5 })

  g.poly([[240, 196], [255, 220], [240, 244], [225, 220]], C.green, { lw: 4 })
}

export function throne(g: Pen) {
  g.rect(130, 52, 220, 272, [86, 86, 6, 6], C.gold)
  g.rect(154, 78, 172, 232, [62, 62, 4, 4], VELVET, { lw: 5.5 })
  const buttons = [[206, 132], [274, 132], [240, 178], [206, 224], [274, 224]]
  for (const [x, y] of buttons) g.circle(x, y, 6, darker(VELVET, 0.18), FLAT)
  g.circle(CX, 46, 19, C.gold)
  g.circle(CX, 46, 8, C.red, { lw: 3.5 })

  for (const x of [144, 336]) g.rect(x - 16, 368, 32, 52, 7, C.goldDark)
  g.rect(120, 326, 240, 54, 8, C.gold)
  g.rect(128, 362, 224, 10, 5, C.goldDark, { lw: 0, alpha: 0.55 })
  g.ellipse(CX, 350, 16, 12, C.blue, { lw: 4 })

  g.rect(114, 286, 252, 50, 24, VELVET)
  g.shine(176, 302, 36, 6, 0, 0.3)

  for (const x of [106, 374]) {
    g.rect(x - 17, 236, 34, 184, 9, C.gold)
    g.rect(x - 11, 252, 8, 150, 4, C.white, { lw: 0, alpha: 0.4 })
    knob(g, x, 226, 23)
  }
}
