// Two iced cakes: one that asks to be eaten, and one for the wedding at the end of the tale.
import {
  C, CX, FLAT, joined, lerp, type Pen, panel, roseHead, roundShade, shaped, TAU, type Tracer, traceBox, twinkles, word,
} from '../../kit'
import { CURRANT, JAM, plate } from './props'

const ICING = '#fffaf2'

export function eatMeCake(g: Pen) {
  plate(g, 372, 206, 40, C.blue)

  // The layers run on past the sides: else they would turn upwards there.
  const layer = (y: number, lw: number, ink: string) =>
    g.path(ctx => ctx.ellipse(CX, y - 51, 176, 105, 0, 0, Math.PI), null, { lw, ink })
  shaped(g, 'M86 176 V326 A154 54 0 0 0 394 326 V176 Z', '#f2c070', outline => {
    layer(268, 24, ICING)
    layer(284, 10, JAM)
    roundShade(g, outline, 64, '#8a4a1f', 0.25)
  })

  const drip = ([dx, long]: number[]): Tracer => {
    const edge = 176 + 54 * Math.sqrt(1 - (dx / 154) ** 2)
    return ctx => traceBox(ctx, CX + dx - 14, edge - 20, 28, long + 20, 14)
  }
  const drips = [[-128, 34], [-86, 62], [-40, 40], [6, 70], [52, 44], [96, 66], [134, 30]].map(drip)
  joined(g, [ctx => ctx.ellipse(CX, 176, 157, 56, 0, 0, TAU), ...drips], C.rose)
  g.shine(144, 170, 30, 9, -0.2, 0.45)

  // Squashed, the words lie flat on the icing.
  g.at(CX, 178, () => word(g, 'EAT ME', 0, 0, 80, CURRANT, { lw: 0, fit: 236 }), { sy: 0.6 })
  twinkles(g, [[72, 112, 16], [410, 126, 18], [240, 70, 12, C.goldLight], [418, 250, 10]])
}

export function weddingCake(g: Pen) {
  g.rect(178, 394, 124, 26, 10, C.goldDark)
  g.rect(218, 370, 44, 30, 6, C.gold)
  g.ellipse(CX, 368, 186, 18, C.gold)
  g.shine(142, 376, 40, 3.5, 0.03, 0.75)

  tier(g, 282, 300, 80)
  tier(g, 212, 230, 70)
  tier(g, 150, 166, 62)
  tier(g, 96, 108, 54)
  sugarRoses(g, 362, 280, 6)
  sugarRoses(g, 286, 202, 4)
  sugarRoses(g, 216, 138, 3)
  sugarRoses(g, 154, 80, 2)

  g.heart(CX, 66, 64, C.red)
  g.shine(226, 56, 7, 4, -0.6, 0.7)
  twinkles(g, [[110, 96, 16], [370, 80, 18], [400, 196, 10, C.goldLight], [76, 214, 10, C.goldLight]])
}

function tier(g: Pen, top: number, w: number, h: number) {
  const left = CX - w / 2
  const swags = Math.round(w / 56)
  const along = (k: number) => left + (w * k) / swags

  panel(g, left, top, w, h, 10, ICING, () => {
    g.rect(left + 0.76 * w, top, w, h, 0, '#efe2d6', FLAT)
    for (let k = 0; k < swags; k++) {
      g.limb([[along(k), top + 20], [along(k + 0.5), top + 1.12 * h - 6], [along(k + 1), top + 20]], 6, C.rose, { lw: 3.5 })
    }
  })
  g.rect(left - 4, top - 6, w + 8, 16, 8, C.rose, { lw: 5 })
  for (let k = 1; k < swags; k++) g.circle(along(k), top + 25, 5.5, C.white, { lw: 3 }) // below the sugar roses
}

function sugarRoses(g: Pen, y: number, span: number, count: number) {
  for (let i = 0; i < count; i++) {
    // Drawn large and shrunk: at its usual width, the outline would drown so small a rose.
    g.at(CX + span * lerp(-0.5, 0.5, i / (count - 1)), y, () => roseHead(g, 0, 0, 0.34, C.pink), { s: 0.6 })
  }
}
