// The hero's heel from near by, with the golden arrow in it.
import { C, darker, FLAT, INK, type Pen, shaped, SKIN_TONES } from '../kit'
import { closeLook } from './visions'

const SKIN = SKIN_TONES[1]
const HEEL = { x: 322, y: 292 }

export const struckHeel = (g: Pen) => closeLook(g, '#f0cf8e', sandalledFoot)

function sandalledFoot(g: Pen) {
  const leather = C.wood
  const foot = `M192 -10 L202 142 Q192 208 140 236 Q90 258 76 294 Q74 332 128 334 H304 Q362 332 360 286
    Q356 256 340 226 Q328 188 336 -10 Z`
  shaped(g, foot, SKIN, () => {
    g.path('M338 -10 Q308 130 322 214 Q346 300 306 350 H390 V-10 Z', darker(SKIN, 0.08), FLAT)
    for (const line of [[[190, 60], [340, 104]], [[190, 128], [340, 84]], [[190, 196], [350, 160]], [[150, 230], [230, 350]]] as const) {
      g.line(line, leather, 16)
    }
  })
  for (const [x, y] of [[112, 276], [136, 264], [160, 256]]) g.line([[x, y], [x + 5, y + 16]], INK, 5)
  g.rect(70, 328, 292, 22, 10, leather, { lw: 6 })

  g.star(HEEL.x, HEEL.y, 62, 30, 9, C.orange, { lw: 6 })
  g.limb([[HEEL.x - 2, HEEL.y], [424, 96]], 13, C.gold, { lw: 6 })
  for (const [x, y] of [[388, 160], [402, 134], [416, 108]]) g.line([[x - 20, y - 22], [x, y], [x + 28, y - 6]], C.yellow, 9)
}
