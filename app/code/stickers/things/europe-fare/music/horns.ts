// Horns: the hunter's of brass, and the herdsman's long one of wood.
import { C, cut, FLAT, lerp, type Pen, type Point, quaver, shaped, sweep, TAU, tube } from '../../kit'
import { DARK_WOOD, gleam } from '../props'
import { along, HONEY, taper, tassel } from './props'

export function huntingHorn(g: Pen) {
  const glint = { lw: 6, ink: C.white, alpha: 0.6 }

  g.limb([[112, 140], [62, 90]], 14, C.gold)
  along(g, 62, 90, -1, -1, () => {
    g.poly(taper(40, -22, 18, 6), C.goldLight, { lw: 4.5 })
    g.ellipse(0, -22, 20, 6, C.goldDark, { lw: 4 })
  })

  tube(g, ctx => ctx.ellipse(188, 200, 136, 128, 0, 0, TAU), 24, C.gold)
  tube(g, ctx => ctx.ellipse(189, 201, 95, 89, 0, 0, TAU), 17, C.gold)
  g.path(ctx => ctx.ellipse(188, 200, 136, 128, 0, 3.4, 4.5), null, glint)
  g.path(ctx => ctx.ellipse(189, 201, 95, 89, 0, 3.5, 4.4), null, glint)

  // The bell's outline stays open at its throat, so that it grows out of the coil.
  g.at(304, 267, () => {
    const flare = 'M10 16 C65 16 78.5 74 108.5 74 V-74 C78.5 -74 65 -16 10 -16'
    g.rect(0, -12.5, 16, 25, 0, C.gold, FLAT)
    shaped(g, flare, C.gold, () => {
      g.line([[22, -20], [66, -34], [108, -78]], C.goldDark, 26, { smooth: true, alpha: 0.6 })
      gleam(g, [[16, 4], [60, 14], [90, 36]], 6, 0.5)
    })
    g.ellipse(108.5, 0, 17, 74, C.goldDark)
    g.ellipse(111.5, 0, 10, 58, '#c98a00', FLAT)
  }, { rot: 0.84 })

  g.limb([[80, 282], [70, 318], [66, 340]], 7, C.red, { lw: 3.5 })
  g.limb([[88, 284], [104, 324], [110, 350]], 7, C.red, { lw: 3.5 })
  tassel(g, 66, 336, C.red)
  tassel(g, 110, 346, C.red)
  g.at(84, 278, () => g.rect(-26, -15, 52, 30, 9, C.red, { lw: 4.5 }), { rot: 2.4 })
}

export function alphorn(g: Pen) {
  const middle = [
    ...sweep([44, 84], [177, 222], [310, 360], 20),
    ...sweep([310, 360], [356, 408], [420, 350], 16).slice(1),
  ]
  /** The middle line moved sideways: 1 is the horn's underside, and -1 its upper edge. */
  const beside = (out: number) =>
    middle.map(([x, y], i): Point => {
      const half = i <= 20 ? lerp(7, 16, i / 20) : 16 + 38 * ((i - 20) / 16) ** 3.6
      const [before, after] = [middle[i - 1] ?? [x, y], middle[i + 1] ?? [x, y]]
      const heading = Math.atan2(after[1] - before[1], after[0] - before[0])
      return [x - out * half * Math.sin(heading), y + out * half * Math.cos(heading)]
    })
  const [under, over] = [beside(1), beside(-1)]
  const band = (i: number, color: string, width: number) => g.line([under[i], over[i]], color, width)
  const flower = (place: Point, color: string, petals: number) => {
    g.star(...place, 11, 6, petals, color, { lw: 3 })
    g.circle(...place, 4, C.yellow, FLAT)
  }

  g.path('M342 386 L330 420 H380 L368 386 Z', C.woodDark, { lw: 5 }) // foot
  g.at(44, 84, () => g.path('M4 -5 H-8 Q-12 -14 -22 -14 V14 Q-12 14 -8 5 H4 Z', DARK_WOOD, { lw: 5 }), { rot: 0.8 })
  cut(g, [...under, ...over.toReversed()], '#e3a75e', () => {
    g.line(beside(0.5), HONEY, 10, { alpha: 0.6 })
    g.line(beside(-2 / 3).slice(2, 30), C.white, 4, { alpha: 0.45 })
    for (const i of [4, 9, 14, 19]) band(i, C.woodDark, 7)
    band(21, C.red, 9)
    band(23, C.green, 6)
    flower(middle[26], C.white, 6)
    flower(middle[30], C.red, 5)
    flower(middle[33], C.white, 6)
  })

  g.at(420, 350, () => {
    g.ellipse(0, 0, 15, 54, HONEY)
    g.ellipse(3, 0, 8, 43, DARK_WOOD, FLAT)
  }, { rot: -0.74 })

  // Without its music it could be a tobacco pipe.
  quaver(g, 410, 272, 1.1, C.red)
  quaver(g, 338, 222, 1.2, C.blue)
  quaver(g, 400, 160, 1, C.purple)
}
