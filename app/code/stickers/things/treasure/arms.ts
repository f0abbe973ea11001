// A young hero's arms: the sword in the stone, a shield, and a bow with its arrows.
import {
  C, type Ctx, CX, cut, FLAT, GROUND, H, INK, knob, panel, type Pen, type Point, shaped, TAU, tuft, twinkles, W,
} from '../kit'

export function swordInStone(g: Pen) {
  const stone: Point[] = [
    [66, GROUND], [50, 374], [88, 330], [104, 290], [178, 268],
    [310, 264], [372, 296], [392, 342], [430, 374], [416, GROUND],
  ]
  cut(g, stone, C.rock, () => {
    g.poly([[88, 330], [104, 290], [178, 268], [310, 264], [372, 296], [296, 324], [172, 330]], C.rockLight, FLAT)
    g.poly([[372, 296], [296, 324], [326, 372], [306, 440], [470, 440], [470, 296]], C.rockDark, FLAT)
    g.path('M88 330 L172 330 L296 324 L372 296 M296 324 L326 372 L306 430', null, { lw: 4.5, alpha: 0.35 })
  })
  g.path('M148 350 L168 378 L154 402 M282 346 L268 374', null, { lw: 4.5, alpha: 0.5 })

  const slot = 294
  const downIntoSlot = (ctx: Ctx) => {
    ctx.rect(0, 0, W, slot)
    ctx.ellipse(CX, slot, 33, 8, 0, 0, TAU)
  }
  g.ellipse(CX, slot, 36, 10, C.night, { lw: 5 })
  g.clip(downIntoSlot, () => panel(g, 221, 110, 38, 220, 0, C.metalLight, () => {
    g.rect(243, 110, 13, 220, 0, C.metal, FLAT)
    g.line([[CX, 122], [CX, 320]], C.metalDark, 3.5)
  }))
  g.path(ctx => ctx.ellipse(CX, slot, 36, 10, 0, 0, Math.PI), null, { lw: 5 })

  g.rect(226, 44, 28, 66, 8, '#a8324a')
  for (const y of [62, 78, 94]) g.line([[227, y + 3], [253, y - 3]], INK, 3, { alpha: 0.45 })
  g.rect(168, 102, 144, 27, 13, C.gold)
  g.circle(CX, 115, 9, C.red, { lw: 4 })
  knob(g, CX, 36, 18)

  twinkles(g, [[306, 72, 17, C.white], [176, 176, 11, C.white]])
  tuft(g, 82, GROUND, 0.8)
  tuft(g, 400, GROUND, 0.7)
}

export function shield(g: Pen) {
  const rim = 'M94 78 Q240 30 386 78 C394 240 336 344 240 412 C144 344 86 240 94 78 Z'
  shaped(g, rim, C.metal, () => g.rect(CX, 0, W, H, 0, C.metalDark, { lw: 0, alpha: 0.4 }))

  const field = new Path2D()
  field.addPath(new Path2D(rim), new DOMMatrix().scale(0.8, 0.8, 1, CX, 214))
  shaped(g, field, C.red, () => {
    g.rect(CX, 0, W, H, 0, C.navy, FLAT)
    g.line([[CX, 0], [CX, H]], INK, 4.5)
    g.shine(170, 110, 40, 12, -0.3, 0.3)
  }, { lw: 5.5 })
  g.star(CX, 198, 60, 26, 5, C.gold, { lw: 5.5 })

  const studs = [[112, 90], [368, 90], [240, 70], [115, 190], [365, 190], [159, 302], [321, 302], [240, 391]]
  for (const [x, y] of studs) g.circle(x, y, 6, C.metalLight, { lw: 3.5 })
}

export function bowAndArrows(g: Pen) {
  arrow(g, 282, 402, 0.38, C.red)
  arrow(g, 404, 402, -0.3, C.blue)

  g.line([[204, 48], [204, 396]], INK, 4.5)
  g.limb([[204, 44], [148, 100], [112, 222], [148, 344], [204, 400]], 17, C.wood)
  g.limb([[116, 188], [109, 222], [116, 256]], 21, C.red, { cap: 'butt' })
  for (const end of [-1, 1]) g.line([[105, 222 + 36 * end], [126, 222 + 32 * end]], INK, 5)
  for (const y of [44, 400]) g.circle(204, y, 9, C.gold, { lw: 4 })
}

/** An arrow that stands on its tail at (x, y). */
function arrow(g: Pen, x: number, y: number, rot: number, feathers: string) {
  g.at(x, y, () => {
    g.limb([[0, 0], [0, -296]], 8, C.woodLight, { lw: 5 })
    g.poly([[-19, -290], [0, -342], [19, -290], [0, -302]], C.metalLight, { lw: 5.5 })
    g.mirror(0, () => g.poly([[4, -70], [25, -50], [25, 0], [4, -16]], feathers, { lw: 4.5 }))
  }, { rot })
}
