// What the shed holds for mending and cleaning: a ladder, a bucket, a broom, and a tool box with its tools.
import {
  around, C, type Ctx, CX, cut, cutOut, darker, FLAT, joined, lighter, panel, type Pen, type Point, plank, polar,
  roundShade, shaped, TAU, traceBox, traceCurve, traceLines, tube,
} from '../kit'

export function ladder(g: Pen) {
  g.at(240, 224, () => {
    for (let y = -164; y <= 156; y += 64) g.rect(-76, y, 152, 18, 6, C.woodLight)
    for (const x of [-95, 69]) plank(g, x, -190, 26, 380, C.wood, { radius: 10 })
  }, { rot: 0.1 })
}

export function bucket(g: Pen) {
  g.limb([[134, 200], [150, 98], [240, 64], [330, 98], [346, 200]], 7, C.metalDark, { lw: 5 })
  g.rect(208, 50, 64, 26, 11, C.wood, { lw: 5.5 })

  shaped(g, 'M126 198 L160 396 Q240 432 320 396 L354 198 Z', C.metal, outline => {
    roundShade(g, outline, 56, C.metalDark, 0.5)
    g.rect(154, 232, 15, 130, 7.5, C.white, { lw: 0, alpha: 0.65 })
    for (const y of [262, 352]) {
      tube(g, ctx => traceCurve(ctx, [[100, y], [240, y + 18], [380, y]]), 7, C.metalLight, 4)
    }
  })

  g.ellipse(CX, 198, 116, 26, C.metalLight)
  g.ellipse(CX, 200, 98, 17, C.metalDark, { lw: 5 })
  for (const x of [132, 348]) g.circle(x, 206, 9, C.metalLight, { lw: 4 })
}

export function broom(g: Pen) {
  const brush: Point[] = [
    [62, -24], [150, -52], [214, -64], [204, -40], [222, -22], [208, -2],
    [222, 18], [204, 36], [214, 64], [150, 52], [62, 24],
  ]
  g.at(232, 226, () => {
    g.limb([[-206, 0], [70, 0]], 15, C.wood)
    g.line([[-184, -3], [-50, -3]], C.white, 3, { alpha: 0.4 })

    cut(g, brush, C.straw, () => {
      g.poly([[62, 6], [230, 20], [230, 80], [62, 40]], C.strawDark, { lw: 0, alpha: 0.4 })
      for (let i = -3; i <= 3; i++) g.line([[84, 7 * i], [214, 19 * i]], C.strawDark, 4)
    })
    g.rect(56, -28, 17, 56, 6, C.red, { lw: 5 })
    g.rect(100, -40, 13, 80, 6, C.red, { lw: 5 })
  }, { rot: 0.74 })
}

export function toolBox(g: Pen) {
  g.limb([[176, 216], [176, 136], [304, 136], [304, 216]], 16, '#4f4963')

  panel(g, 60, 262, 360, 156, [6, 6, 16, 16], C.red, () => {
    g.rect(60, 374, 360, 44, 0, darker(C.red, 0.14), FLAT)
    g.rect(60, 318, 360, 26, 0, C.gold, FLAT)
    g.rect(78, 276, 13, 34, 6.5, C.white, { lw: 0, alpha: 0.35 })
  })
  panel(g, 50, 196, 380, 74, [22, 22, 6, 6], darker(C.red, 0.07), () => {
    g.rect(50, 196, 380, 22, 0, lighter(C.red, 0.08), FLAT)
  })
  for (const x of [176, 304]) g.rect(x - 17, 200, 34, 24, 7, C.metalDark, { lw: 4.5 })

  const catches = [118, 362]
  for (const x of catches) {
    g.rect(x - 20, 240, 40, 56, 8, C.metalLight, { lw: 5 })
    g.rect(x - 10, 262, 20, 11, 4, C.metalDark, { lw: 3.5 })
  }

  g.rect(194, 350, 92, 40, 8, C.white, { lw: 4.5 }) // label
  g.path('M210 363 H270 M210 377 H254', null, { lw: 3, alpha: 0.3 })
}

export function hammer(g: Pen) {
  g.at(224, 214, () => {
    plank(g, -15, -112, 30, 276, C.wood, { radius: 13 })
    g.path('M50 -154 Q112 -158 138 -108 L126 -98 Q102 -124 50 -106 Z', C.metal) // claw

    g.rect(-70, -156, 130, 58, 10, C.metal)
    g.rect(-64, -116, 118, 12, 5, C.metalDark, { lw: 0, alpha: 0.5 })
    g.rect(-58, -148, 104, 7, 3.5, C.white, { lw: 0, alpha: 0.65 })
    g.rect(-104, -164, 42, 74, 9, C.metalLight)
  }, { rot: 0.42 })
}

export function spanner(g: Pen) {
  g.at(240, 222, () => {
    joined(g, [
      ctx => ctx.arc(138, 0, 66, 0, TAU),
      ctx => traceBox(ctx, -120, -22, 240, 44, 8),
      ctx => ctx.arc(-146, 0, 52, 0, TAU),
    ], C.metal)
    g.rect(-92, 7, 176, 9, 4.5, C.metalDark, { lw: 0, alpha: 0.5 })
    g.rect(-92, -15, 176, 7, 3.5, C.white, { lw: 0, alpha: 0.7 })

    g.at(138, 0, () => {
      const jaws = 'M-30 0 L-14 -25 H100 V25 H-14 Z'
      cutOut(g, jaws)
      g.clip(ctx => ctx.arc(0, 0, 66 + g.lw, 0, TAU), () => g.path(jaws))
    }, { rot: -0.42 })

    const nutHole = (ctx: Ctx) => traceLines(ctx, around(6, 0).map(angle => polar(-146, 0, 27, angle)))
    cutOut(g, nutHole)
    g.path(nutHole)

    g.shine(-172, -30, 12, 5, -0.6, 0.7)
    g.shine(106, -44, 14, 5, -0.5, 0.7)
  }, { rot: -0.62 })
}
