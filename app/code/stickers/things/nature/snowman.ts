// The snowman, with his stick arms, his scarf and his top hat.
import { C, CX, FLAT, face, oval, type Pen, TAU, tilted } from '../kit'
import { IRON } from './props'

export function snowman(g: Pen) {
  g.limb([[116, 178], [112, 142]], 6, C.trunkDark, { lw: 4.5 })
  g.limb([[184, 210], [124, 194], [82, 150]], 8, C.trunkDark, { lw: 5 })
  g.limb([[366, 170], [402, 178]], 6, C.trunkDark, { lw: 4.5 })
  g.limb([[296, 208], [358, 188], [400, 136]], 8, C.trunkDark, { lw: 5 })

  snowball(g, 328, 92)
  snowball(g, 214, 68)
  snowball(g, 122, 50)
  for (const y of [196, 222, 248]) g.circle(CX, y, 7, IRON, FLAT)

  g.limb([[278, 172], [290, 226]], 17, C.red, { lw: 5, cap: 'butt' })
  g.path('M279 228.5 L301 223.5', null, { lw: 5 })
  g.path('M286 228 l2.5 12 M295 226 l2.5 12', null, { lw: 4 })
  g.limb([[194, 160], [CX, 186], [286, 160]], 18, C.red, { lw: 5 })

  // The cheeks are wider than the head.
  g.clip(ctx => ctx.arc(CX, 122, 46.5, 0, TAU), () => face(g, CX, 114, { gap: 20, size: 1.05, mouthY: 31, blush: 0.4 }))
  g.poly([[237, 121], [282, 131], [237, 138]], C.orange, { lw: 4.5 })

  tilted(g, CX, 80, -0.1, () => {
    g.rect(CX - 34, 24, 68, 52, 8, IRON)
    g.rect(CX - 34, 58, 68, 13, 0, C.red, { lw: 4.5 })
    g.rect(CX - 52, 71.5, 104, 17, 8, IRON)
  })
}

function snowball(g: Pen, y: number, r: number) {
  oval(g, CX, y, r, r, C.snowShade, () => g.circle(CX - 0.14 * r, y - 0.16 * r, 1.02 * r, C.snow, FLAT))
}
