// A fountain of two bowls in a round pool.
import { C, CX, FLAT, INK, MARBLE, MARBLE_SHADE, oval, type Pen, type Point, panel, puff, shaped } from '../../kit'

type Jet = readonly [course: readonly Point[], width: number]

/** Water that rises or falls on both sides of the fountain. Where jets meet, they run into one another. */
function jets(g: Pen, list: readonly Jet[]) {
  for (const [color, part, edge] of [[INK, 1, 8], [C.water, 1, 0], [C.waterLight, 0.35, 0]] as const) {
    g.mirror(CX, () => {
      for (const [course, width] of list) g.line(course, color, part * width + edge, { smooth: true })
    })
  }
}

/** The foam where a jet comes down. */
function splash(g: Pen, x: number, y: number) {
  puff(g, [[x - 11, y + 2, 8], [x, y - 2, 10], [x + 11, y + 2, 8]], C.white, { lw: 3.5, floor: y + 6 })
}

export function fountain(g: Pen) {
  g.ellipse(CX, 318, 194, 36, MARBLE)
  oval(g, CX, 322, 172, 25, C.water, () => {
    for (const [x, y, long] of [[152, 319, 40], [286, 318, 46], [220, 337, 46]]) {
      g.line([[x, y], [x + long, y]], C.waterLight, 5)
    }
  }, { lw: 5 })

  panel(g, 218, 210, 44, 118, 8, MARBLE, () => g.rect(CX, 210, 22, 118, 0, MARBLE_SHADE, FLAT))
  g.rect(204, 306, 72, 22, 8, MARBLE)

  jets(g, [
    [[[352, 190], [376, 206], [388, 260], [390, 318]], 12],
    [[[332, 204], [348, 224], [356, 270], [358, 324]], 9],
  ])

  const shadySide = () => g.rect(290, 190, 80, 60, 0, MARBLE_SHADE, FLAT)
  shaped(g, 'M122 190 Q140 246 240 246 Q340 246 358 190 Z', MARBLE, shadySide)
  g.ellipse(CX, 190, 118, 20, MARBLE)
  g.ellipse(CX, 191, 100, 12, C.water, { lw: 4 })

  g.rect(230, 144, 20, 48, 6, MARBLE, { lw: 5 })
  jets(g, [
    [[[CX, 142], [CX, 112], [CX, 94]], 14],
    [[[CX, 110], [248, 72], [274, 58], [304, 92], [318, 182]], 11],
  ])
  g.path('M212 140 H268 Q262 156 240 156 T212 140 Z', MARBLE, { lw: 5 }) // the little dish

  g.circle(CX, 53, 9, C.water, { lw: 2.5 })
  g.mirror(CX, () => {
    for (const [x, y] of [[316, 186], [386, 320], [354, 328]]) splash(g, x, y)
    for (const [x, y, r] of [[338, 150, 5.5], [412, 276, 5.5], [332, 300, 7.5]]) g.circle(x, y, r, C.water, { lw: 2.5 })
  })

  nearWall(g)
}

function nearWall(g: Pen) {
  shaped(g, 'M46 318 V398 A194 22 0 0 0 434 398 V318 A194 36 0 0 1 46 318 Z', MARBLE, () => {
    g.rect(340, 318, 110, 110, 0, MARBLE_SHADE, FLAT)
    for (const x of [120, CX, 360]) g.line([[x, 360], [x, 420]], INK, 3.5, { alpha: 0.2 })
    g.path('M46 330 A194 36 0 0 0 434 330', null, { lw: 4, ink: MARBLE_SHADE })
  })
}
