// What runs on a line: one of the first steam engines, and a cable car up a mountain.
import { C, CX, darker, FLAT, H, HOLLOW, type Pen, type Point, panel, shadow, wash, word } from '../../kit'
import { gleam, RED, row, smoke } from '../props'
import { COACH_YELLOW, coachWheel, livery } from './props'

export function locomotive(g: Pen) {
  const copper = '#d9804a'
  smoke(g, [[384, 62, 15], [356, 46, 18], [324, 38, 14]])
  for (const [x, y, r] of [[172, 372, 40], [356, 346, 66]]) g.circle(x, y, r, C.night) // the far wheels
  panel(g, 366, 90, 38, 184, 3, C.white, () => {
    g.rect(390, 90, 14, 184, 0, C.snowShade, FLAT)
    for (const y of [150, 206]) g.rect(360, y, 50, 9, 0, C.gold, FLAT)
  })
  g.poly([[354, 68], [366, 96], [404, 96], [416, 68], [400, 78], [385, 64], [370, 78]], C.gold, { lw: 5 }) // its crown
  g.rect(80, 270, 340, 34, 7, C.night)

  panel(g, 150, 200, 236, 80, 40, COACH_YELLOW, () => {
    livery(g, 254, H, darker(COACH_YELLOW, 0.12))
    gleam(g, [[176, 218], [356, 218]], 6, 0.5)
    for (const x of row(196, 60, 3)) g.rect(x, 200, 10, 80, 0, C.night, FLAT)
  })
  panel(g, 88, 190, 76, 120, [30, 30, 6, 6], copper, () => {
    g.rect(136, 190, 30, 120, 0, darker(copper, 0.12), FLAT)
    gleam(g, [[110, 206], [103, 222], [102, 262]], 6, 0.45)
  })
  g.rect(108, 278, 34, 22, 7, HOLLOW, { lw: 4 })
  g.rect(62, 290, 44, 12, 4, C.woodLight, { lw: 5 })
  g.rect(408, 264, 16, 46, 4, RED, { lw: 5 })
  g.limb([[428, 287], [440, 287]], 12, C.metalDark, { lw: 4 })
  g.rect(440, 270, 11, 34, 5, C.metal, { lw: 5 }) // buffer

  g.poly([[128, 308], [164, 308], [152, 376], [140, 376]], C.night, { lw: 5 }) // hangs the back axle from the frame
  const painted = { rim: C.night, hub: C.night, fill: C.cream, spoke: COACH_YELLOW }
  coachWheel(g, 146, 376, 44, painted)
  coachWheel(g, 328, 348, 72, { ...painted, spokes: 14 })

  g.limb([[226, 270], [352, 344]], 8, C.metal, { lw: 4 })
  g.at(206, 257, () => {
    g.rect(-34, -17, 68, 34, 8, copper, { lw: 5 }) // cylinder
    for (const x of [-22, 14]) g.rect(x, -17, 8, 34, 0, C.gold, FLAT)
    g.rect(-34, -17, 68, 34, 8, null, { lw: 5 })
  }, { rot: 0.53 })
  g.circle(352, 344, 9, C.gold, { lw: 4 })
}

const CLIMB = 0.11

/** The point that lies so far `below` the cable. */
const onCable = (x: number, below = 0): Point => [x, 86 - CLIMB * (x - 24) + below]

export function cableCar(g: Pen) {
  g.limb([onCable(CX, 6), [244, 112], [CX, 150]], 10, C.night, { lw: 5 })
  g.at(...onCable(CX, 2), () => g.rect(-48, -14, 96, 26, 8, C.metalDark, { lw: 5 }), { rot: -CLIMB })
  for (const x of [212, 268]) g.circle(...onCable(x, -6), 13, C.metal, { lw: 4.5 })
  g.limb([onCable(24), onCable(456)], 4, C.metalLight, { lw: 3 })

  panel(g, 120, 148, 240, 230, 26, RED, () => {
    livery(g, 300, 314, C.white, 4)
    livery(g, 340, H, darker(RED, 0.12))
    shadow(g, 330, 148, 30, 230, 0.1)
  })
  g.rect(130, 138, 220, 22, 10, C.metalLight)

  panel(g, 138, 176, 204, 104, 12, C.glass, () => {
    g.poly([[146, 280], [206, 176], [232, 176], [172, 280]], C.white, wash(0.35))
    g.poly([[254, 280], [314, 176], [328, 176], [268, 280]], C.white, wash(0.35))
    for (const x of [206, 274]) g.limb([[x, 170], [x, 286]], 9, RED, { lw: 3.5 })
  }, { lw: 5 })

  g.rect(150, 328, 30, 8, 4, C.metalLight, { lw: 3.5 })
  word(g, '7', 300, 346, 30, C.white, { lw: 4 })
}
