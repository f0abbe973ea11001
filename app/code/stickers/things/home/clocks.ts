// A clock for the wall and one for the bedside.
import { around, C, CX, INK, type Pen, polar, TAU } from '../kit'

/** The direction of a hand that has gone this share of the way round from twelve. */
const pointing = (share: number) => (share - 0.25) * TAU

/** The marks and hands of a dial; `hour` and `minute` are shares of a full turn. */
function clockFace(g: Pen, x: number, y: number, r: number, hour: number, minute: number) {
  for (const [i, angle] of around(12).entries()) {
    const [from, width] = i % 3 ? [0.84, 0.036] : [0.76, 0.062]
    g.line([polar(x, y, from * r, angle), polar(x, y, 0.92 * r, angle)], INK, width * r)
  }
  g.line([[x, y], polar(x, y, 0.5 * r, pointing(hour))], INK, 0.09 * r)
  g.line([[x, y], polar(x, y, 0.74 * r, pointing(minute))], INK, 0.062 * r)
}

/** A streak of light on the upper left of a round rim. */
function rimLight(g: Pen, y: number, r: number) {
  g.path(ctx => ctx.arc(CX, y, r, 1.12 * Math.PI, 1.36 * Math.PI), null, { lw: 9, ink: C.white, alpha: 0.55 })
}

export function clock(g: Pen) {
  const y = 220
  g.circle(CX, y, 176, C.blue)
  rimLight(g, y, 161)
  g.circle(CX, y, 146, C.white, { lw: 5 })
  clockFace(g, CX, y, 146, (10 + 10 / 60) / 12, 10 / 60)
  g.line([[CX, y], polar(CX, y, 116, pointing(35 / 60))], C.red, 4)
  g.circle(CX, y, 12, C.red, { lw: 4.5 })
}

export function alarmClock(g: Pen, look: string) {
  const y = 264
  g.mirror(CX, () => {
    g.limb([[176, 364], [142, 408]], 16, C.metalDark)
    g.limb([[152, 118], [178, 162]], 12, C.metalDark, { lw: 5.5 })
    g.at(150, 114, () => {
      g.path('M-54 12 A54 50 0 0 1 54 12 Z', C.gold)
      g.shine(-18, -16, 16, 7, -0.6, 0.65)
    }, { rot: -0.52 })
  })
  g.limb([[CX, 136], [CX, 98]], 9, C.metalDark, { lw: 5 }) // hammer
  g.circle(CX, 94, 14, C.metal, { lw: 5.5 })

  g.circle(CX, y, 132, C.red)
  rimLight(g, y, 117.5)
  g.circle(CX, y, 104, C.white, { lw: 5 })
  clockFace(g, CX, y, 104, 7 / 12, 0)
  g.circle(CX, y, 10, C.red, { lw: 4.5 })

  if (look !== 'ring') return
  g.mirror(CX, () => g.path('M84 134 Q80 90 116 64 M61 128 Q58 76 100 45', null, { lw: 6 }))
  for (const share of [-0.09, 0, 0.09]) {
    g.line([polar(CX, 94, 30, pointing(share)), polar(CX, 94, 52, pointing(share))], INK, 6)
  }
}
