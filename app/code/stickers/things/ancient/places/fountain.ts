// A fountain of two bowls in a round pool.
import { BARE, C, CX, INK, MARBLE, MARBLE_SHADE, oval, type Pen, type Point, panel, shaped } from '../../kit'

function jet(g: Pen, points: readonly Point[], width = 12) {
  g.limb(points, width, C.water, { lw: 5 })
  g.line(points, C.waterLight, 0.35 * width, { smooth: true })
}

export function fountain(g: Pen) {
  g.ellipse(CX, 318, 194, 36, MARBLE)
  oval(g, CX, 322, 172, 25, C.water, () => {
    for (const [x, y, long] of [[120, 322, 40], [330, 316, 50], [220, 336, 46]]) {
      g.line([[x, y], [x + long, y]], C.waterLight, 5)
    }
  }, { lw: 5 })

  panel(g, 218, 210, 44, 118, 8, MARBLE, () => g.rect(CX, 210, 22, 118, 0, MARBLE_SHADE, BARE))
  g.rect(204, 300, 72, 22, 8, MARBLE)

  g.mirror(CX, () => {
    jet(g, [[352, 190], [376, 206], [388, 260], [390, 318]])
    jet(g, [[332, 204], [348, 224], [356, 270], [358, 324]], 9)
  })

  shaped(g, 'M122 190 Q140 246 240 246 Q340 246 358 190 Z', MARBLE, () => g.rect(290, 190, 80, 60, 0, MARBLE_SHADE, BARE))
  g.ellipse(CX, 190, 118, 20, MARBLE)
  g.ellipse(CX, 191, 100, 12, C.water, { lw: 4 })

  g.rect(230, 144, 20, 46, 6, MARBLE)
  g.ellipse(CX, 146, 28, 9, MARBLE, { lw: 5 })
  jet(g, [[CX, 146], [CX, 112], [CX, 82]], 14)
  g.mirror(CX, () => jet(g, [[CX, 84], [274, 58], [306, 92], [320, 182]], 11))

  const drops = [[CX, 66, 9], [118, 336, 7], [362, 334, 7], [100, 312, 5], [384, 310, 5], [160, 176, 5], [322, 176, 5]]
  for (const [x, y, r] of drops) g.circle(x, y, r, C.water, { lw: 3.5 })

  nearWall(g)
}

function nearWall(g: Pen) {
  shaped(g, 'M46 318 V398 A194 22 0 0 0 434 398 V318 A194 36 0 0 1 46 318 Z', MARBLE, () => {
    g.rect(340, 318, 110, 110, 0, MARBLE_SHADE, BARE)
    for (const x of [120, CX, 360]) g.line([[x, 360], [x, 420]], INK, 3.5, { alpha: 0.2 })
    g.path('M46 330 A194 36 0 0 0 434 330', null, { lw: 4, ink: MARBLE_SHADE })
  })
}
