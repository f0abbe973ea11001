// How grand people travelled: in a golden coach, by stagecoach, or carried in a chair.
import { C, CX, darker, FLAT, INK, type Pen, type Point, panel, shadow, shaped, sticks, wash } from '../../kit'
import { BROWN, gleam, RED, row, SLATE } from '../props'
import { coachWheel, glazing, harness, LAMPLIGHT, livery, railing } from './props'

export function goldenCoach(g: Pen) {
  const backAxle: Point = [146, 350]
  const frontAxle: Point = [342, 368]
  harness(g, frontAxle, [400, 360], [452, 348])
  g.limb([backAxle, [244, 336], frontAxle], 12, C.goldDark)
  g.limb([backAxle, [94, 326], [100, 282], [134, 274]], 9, C.goldDark, { lw: 5 }) // spring

  // The driver's seat.
  g.limb([[398, 290], [440, 262]], 10, C.woodDark, { lw: 5 }) // for his feet
  g.path('M300 318 Q352 306 352 256 H406 V276 Q404 312 372 322 H300 Z', C.goldDark, { lw: 5.5 })
  panel(g, 344, 210, 64, 50, 6, RED, () => {
    for (const x of row(352, 16, 4)) g.circle(x, 255, 9, C.gold, { lw: 3.5 })
  })
  g.rect(340, 202, 72, 16, 8, C.gold, { lw: 5 })

  crown(g)
  g.path('M122 160 Q225 92 328 160 Z', RED)

  shaped(g, 'M124 168 H326 C334 240 326 296 298 320 Q225 340 152 320 C124 296 116 240 124 168 Z', C.gold, () => {
    g.path('M290 160 H340 V340 H110 V296 H260 Q290 296 290 266 Z', C.goldDark, wash(0.55))
    gleam(g, [[131, 186], [131, 240], [142, 280]], 7, 0.5)
  })
  for (const x of [116, 334]) {
    g.rect(x - 4, 128, 8, 28, 2, C.goldDark, { lw: 4.5 })
    g.circle(x, 124, 9, C.gold, { lw: 5 })
  }
  g.rect(110, 150, 230, 22, 10, C.gold)

  g.rect(188, 182, 74, 136, 10, null, { lw: 4.5 })
  for (const [x, y, w, h] of [[196, 192, 58, 56], [138, 196, 40, 50], [272, 196, 40, 50]]) {
    panel(g, x, y, w, h, 7, C.glass, () => curtains(g, x, y, w, 0.8 * h), { lw: 5 })
  }
  g.ellipse(225, 284, 16, 20, RED, { lw: 4.5 })
  g.star(225, 284, 11, 5, 5, C.gold, FLAT)

  const gilded = { rim: RED, hub: RED, fill: '#fff1c4', spoke: C.gold }
  coachWheel(g, ...backAxle, 70, { ...gilded, spokes: 12 })
  coachWheel(g, ...frontAxle, 52, gilded)
}

function crown(g: Pen) {
  g.rect(213, 110, 24, 20, 0, C.goldDark, { lw: 5 }) // its stand on the roof
  g.poly([[203, 100], [196, 64], [213, 84], [225, 54], [237, 84], [254, 64], [247, 100]], C.gold, { lw: 5 })
  for (const [x, y] of [[196, 61], [225, 51], [254, 61]]) g.circle(x, y, 6, C.gold, { lw: 4 })
  g.rect(201, 98, 48, 16, 5, C.gold, { lw: 5 })
  for (const x of [212, 225, 238]) g.circle(x, 106, 3.8, x === 225 ? C.blue : RED, FLAT)
}

/** Tied back on both sides of a window, from its top-left corner. */
function curtains(g: Pen, x: number, y: number, w: number, drop: number) {
  const curtain = `M${x} ${y} h${0.42 * w} q${-0.1 * w} ${0.6 * drop} ${-0.42 * w} ${drop} Z`
  g.mirror(x + w / 2, () => g.path(curtain, RED, { lw: 3 }))
}

const MAROON = '#b03442'

export function stagecoach(g: Pen) {
  const backAxle: Point = [146, 356]
  const frontAxle: Point = [338, 370]
  harness(g, frontAxle, [400, 360], [452, 346])
  g.limb([backAxle, [240, 330], frontAxle], 12, C.woodDark)

  // The guard sits behind, on the boot, and the driver in front.
  g.rect(80, 204, 44, 102, [4, 4, 4, 16], MAROON)
  g.rect(74, 190, 54, 16, 7, C.night, { lw: 5 })
  g.limb([[364, 263], [420, 228]], 10, C.woodDark, { lw: 5 }) // for his feet
  g.path('M306 216 H372 Q374 300 306 318 Z', C.woodDark) // the bracket under his seat
  g.rect(312, 172, 50, 50, 6, MAROON)
  g.rect(306, 156, 64, 18, 7, C.night, { lw: 5 })

  luggage(g)
  panel(g, 114, 168, 208, 152, [12, 12, 30, 30], MAROON, () => {
    livery(g, 160, 242, C.night, 4.5)
    shadow(g, 290, 168, 40, 152)
    for (const x of [126, 266]) g.rect(x, 254, 44, 50, 8, null, { lw: 3, ink: C.yellow })
  })
  g.rect(106, 162, 224, 16, 7, C.night)

  g.rect(184, 176, 70, 140, 8, MAROON, { lw: 5 })
  g.rect(194, 186, 50, 46, 6, C.glass, { lw: 4.5 })
  g.line([[196, 210], [242, 210]], C.yellow, 4, { cap: 'butt' })
  g.circle(232, 270, 6, C.gold, { lw: 3.5 })
  for (const x of [128, 266]) glazing(g, x, 188, 44, 42)

  g.rect(364, 190, 20, 28, 5, LAMPLIGHT, { lw: 4.5 })
  g.path('M361 192 Q374 174 387 192 Z', C.night, { lw: 4 })

  const painted = { rim: C.night, fill: C.cream, spoke: C.yellow, hub: C.yellow }
  coachWheel(g, ...backAxle, 64, { ...painted, spokes: 12 })
  coachWheel(g, ...frontAxle, 50, painted)
}

function luggage(g: Pen) {
  panel(g, 128, 112, 74, 54, 9, BROWN, () => {
    for (const x of [142, 178]) g.rect(x, 106, 10, 66, 0, darker(C.woodDark, 0.25), { lw: 3 })
  }, { lw: 5.5 })
  g.rect(206, 128, 56, 38, 6, SLATE, { lw: 5.5 })
  g.rect(227, 132, 14, 10, 3, C.gold, { lw: 3 })
  panel(g, 266, 118, 38, 48, 14, '#ef8fb0', () => livery(g, 131, 139, C.white), { lw: 5.5 })
  sticks(g, railing(116, 318, 150, row(120, 28, 8), 170), C.gold, 4, 3)
}

export function sedanChair(g: Pen) {
  g.path('M150 148 Q240 62 330 148 Z', RED)
  gleam(g, [[192, 128], [208, 120], [226, 116]], 5)
  g.limb([[CX, 84], [CX, 62]], 4, C.gold, { lw: 4 })
  g.circle(CX, 92, 13, C.gold, { lw: 5 })
  g.circle(CX, 60, 7, C.gold, { lw: 4 })

  panel(g, 160, 140, 160, 262, 8, '#2f9e78', () => shadow(g, 286, 140, 40, 262))
  g.rect(144, 136, 192, 20, 8, C.gold)
  for (const x of [164, 316]) g.rect(x - 8, 396, 16, 24, 4, C.gold, { lw: 5 })
  g.rect(150, 392, 180, 14, 5, C.gold, { lw: 5 })

  g.rect(180, 168, 120, 112, 10, C.gold, { lw: 5 })
  panel(g, 190, 178, 100, 92, 6, C.glass, () => {
    curtains(g, 190, 178, 100, 72)
    livery(g, 176, 192, darker(RED, 0.12), 3)
    gleam(g, [[244, 222], [226, 254]], 6, 0.6)
  }, { lw: 4.5 })

  g.rect(173, 160, 134, 228, 8, null, { lw: 4 }) // the door
  g.circle(296, 296, 6, C.gold, { lw: 3.5 })

  // A painted rose.
  g.rect(184, 304, 112, 76, 10, null, { lw: 4, ink: C.gold })
  g.mirror(CX, () => g.ellipse(220, 352, 14, 7, C.leaf, { lw: 3.5, rot: -0.4 }))
  g.circle(CX, 336, 15, C.rose, { lw: 4 })
  g.circle(CX, 336, 7, RED, FLAT)

  g.limb([[30, 278], [450, 278]], 13, C.woodDark)
  g.mirror(CX, () => {
    g.circle(30, 278, 9, C.gold, { lw: 4.5 })
    g.rect(160, 266, 24, 24, 5, C.metal, { lw: 4.5 })
    g.circle(172, 278, 3, INK, FLAT)
  })
}
