// The lights of the great hall, which can be blown out: a candelabra and a chandelier.
import {
  around, C, CX, type Ctx, chain, cut, darker, FLAT, flame, glow, INK, knob, lerp, type Pen, type Point, panel, TAU, tube,
} from '../../kit'
import { gleam, lozenge } from '../props'
import { goldShade, ring } from './props'

const WAX = '#fff3dc'
const CANDLELIGHT = '#ffe36e'

/** A candle with the middle of its foot on (x, y). */
function candle(g: Pen, x: number, y: number, tall: number, lit: boolean, wide = 26) {
  const top = y - tall
  const shadySide = () => g.rect(x + 0.16 * wide, top, wide, tall, 0, '#f1d6a8', FLAT)
  panel(g, x - wide / 2, top, wide, tall, 5, WAX, shadySide, { lw: 5 })

  if (lit) flame(g, x, top - 3, 2.2 * wide, { lw: 5 })
  else g.limb([[x + 1, top - 24], [x - 8, top - 42], [x + 8, top - 60], [x, top - 78]], 4.5, '#c9ccd6', { lw: 3.5 })
  g.line([[x, top - 1], [x + 1, top - 13]], INK, 4)
}

export function candelabra(g: Pen, look: string) {
  const lit = look !== 'out'
  const cups: Point[] = [[CX - 148, 216], [CX - 76, 186], [CX, 162], [CX + 76, 186], [CX + 148, 216]]
  if (lit) for (const [x, y] of cups) glow(g, x, y - 100, 50, CANDLELIGHT, 0.4)

  g.mirror(CX, () => {
    tube(g, 'M240 266 C280 336 388 336 388 224', 15, C.gold)
    tube(g, 'M240 230 C266 282 316 274 316 194', 13, C.gold)
  })
  cut(g, [[CX - 24, 350], [CX + 24, 350], [CX + 96, 404], [CX - 96, 404]], C.gold, () => goldShade(g, CX + 20))
  g.rect(CX - 112, 398, 224, 22, 9, C.goldDark)
  g.rect(CX - 13, 166, 26, 190, 6, C.gold)
  gleam(g, CX - 8, 182, 5, 46, 0.55)
  knob(g, CX, 258, 22)
  knob(g, CX, 340, 18)

  for (const [x, y] of cups) {
    candle(g, x, y - 4, 70, lit, 30)
    g.ellipse(x, y, 30, 10, C.gold, { lw: 5 })
  }
}

/** The chandelier's hoop. */
const HOOP = { y: 284, rx: 182, ry: 44 }

const onHoop = (angle: number): Point => [CX + HOOP.rx * Math.cos(angle), HOOP.y + HOOP.ry * Math.sin(angle)]

export function chandelier(g: Pen, look: string) {
  const lit = look !== 'out'
  // Five, so that no far candle stands behind a near one.
  const spots = around(5, Math.PI / 2).map(onHoop)
  const far = spots.filter(([, y]) => y < HOOP.y)
  const near = spots.filter(([, y]) => y > HOOP.y)
  // The arms swoop low, to pass under the far candles.
  const arm = ([x, y]: Point) => g.limb([[CX, 172], [lerp(CX, x, 0.3), y + 8], [x, y - 4]], 11, C.gold, { lw: 5 })
  const light = ([x, y]: Point) => {
    candle(g, x, y - 6, 58, lit, 24)
    g.ellipse(x, y - 6, 26, 9, C.gold, { lw: 5 })
  }
  const hoop = (from: number, to: number) => (ctx: Ctx) => ctx.ellipse(CX, HOOP.y, HOOP.rx, HOOP.ry, 0, from, to)

  if (lit) for (const [x, y] of spots) glow(g, x, y - 90, 44, CANDLELIGHT, 0.4)
  ring(g, CX, 28, 12, 6, C.gold, 4)
  chain(g, [[CX, 44], [CX, 140]], C.gold)

  far.forEach(arm)
  tube(g, hoop(Math.PI, TAU), 17, darker(C.gold, 0.1), 6.5)
  far.forEach(light)

  near.forEach(arm)
  g.rect(CX - 12, 150, 24, 210, 8, C.gold)
  knob(g, CX, 168, 30)
  tube(g, hoop(0, Math.PI), 17, C.gold, 6.5)
  knob(g, CX, 356, 20)

  for (const [x, y] of [0.94, 2.2].map(onHoop)) glassDrop(g, x, y + 14)
  lozenge(g, CX, 396, 24, 42, C.glass, 4.5)
  near.forEach(light)
}

function glassDrop(g: Pen, x: number, y: number) {
  g.line([[x, y], [x, y + 12]], INK, 3.5)
  lozenge(g, x, y + 33, 22, 42, C.glass, 4.5)
  g.shine(x - 3, y + 28, 3, 7, 0.4, 0.8)
}
