// Getting about town: Lisbon's yellow tram and London's red bus.
import { C, darker, H, HOLLOW, INK, type Pen, panel, shadow, wheel, word } from '../../kit'
import { gleam, LONDON_RED, row, SLATE, seam } from '../props'
import { COACH_YELLOW, glazing, LAMPLIGHT, livery } from './props'

const CREAM = '#fbf3df'

export function lisbonTram(g: Pen) {
  g.limb([[200, 140], [96, 36]], 6, C.night, { lw: 4 }) // trolley pole
  g.circle(96, 36, 9, C.metal, { lw: 4 })
  g.rect(170, 126, 60, 20, 7, C.metalDark, { lw: 5 })

  g.rect(30, 412, 420, 8, 3, C.metal, { lw: 4 })
  g.rect(110, 362, 260, 30, 8, C.night)

  panel(g, 46, 146, 388, 222, [44, 44, 14, 14], COACH_YELLOW, () => {
    livery(g, 140, 246, CREAM, 4.5)
    livery(g, 140, 160, C.metal, 4)
    livery(g, 336, H, darker(COACH_YELLOW, 0.12), 4)
    gleam(g, [[66, 270], [330, 270]], 6, 0.45)
  })
  for (const x of row(84, 62, 4)) glazing(g, x, 174, 48, 56)
  for (const x of [56, 408]) g.rect(x, 174, 18, 56, 7, C.glass, { lw: 4.5 })

  g.rect(340, 172, 58, 164, 5, COACH_YELLOW, { lw: 5 })
  for (const x of [345, 372]) g.rect(x, 180, 21, 74, 4, C.glass, { lw: 3.5 })
  g.line([[369, 174], [369, 334]], INK, 3.5)

  g.rect(300, 108, 92, 38, 7, C.night)
  g.rect(308, 114, 76, 26, 4, C.white, { lw: 0 })
  word(g, '28', 346, 128, 26, INK, { lw: 0 })

  g.circle(428, 304, 11, LAMPLIGHT, { lw: 4.5 })
  for (const x of [36, 444]) g.rect(x - 14, 344, 28, 16, 6, C.night, { lw: 5 })
  for (const x of [150, 330]) {
    g.circle(x, 384, 28, C.night)
    g.circle(x, 384, 12, C.metal, { lw: 4 })
  }
}

export function londonBus(g: Pen) {
  const axles = [130, 352]
  panel(g, 30, 66, 416, 304, [34, 34, 12, 12], LONDON_RED, () => {
    livery(g, 190, 212, CREAM, 4)
    livery(g, 336, H, darker(LONDON_RED, 0.12), 4)
    shadow(g, 410, 66, 40, 304, 0.08)
    for (const x of axles) g.circle(x, 376, 54, HOLLOW, { lw: 5 })
  })
  for (const x of row(48, 66, 5)) glazing(g, x, 90, 54, 76)
  for (const x of row(116, 66, 4)) glazing(g, x, 228, 54, 74)
  glazing(g, 382, 228, 50, 60)

  // The open platform.
  panel(g, 36, 222, 66, 140, [8, 8, 0, 0], HOLLOW, () => {
    livery(g, 220, 268, '#4a3f6e')
    livery(g, 330, H, SLATE, 4)
  }, { lw: 5 })
  g.limb([[98, 224], [98, 330]], 6, C.yellow, { lw: 3 })
  g.rect(32, 356, 76, 14, 5, C.metal, { lw: 5 })

  g.rect(412, 300, 34, 48, 6, C.metalLight, { lw: 4.5 })
  for (const y of row(313, 11, 3)) seam(g, [[419, y], [439, y]], 0.4)
  g.circle(426, 290, 9, LAMPLIGHT, { lw: 4 })
  g.rect(400, 350, 50, 16, 6, C.night, { lw: 5 })

  g.rect(380, 90, 54, 22, 5, C.night, { lw: 4 })
  word(g, 'TOWN', 407, 101.5, 15, C.white, { lw: 0, fit: 44 })

  for (const x of axles) wheel(g, x, 376, 44)
}
