// What is worn and carried to a ball: a mask on a stick, a lace fan and amber beads.
import { rad } from '../../../../core/points'
import {
  around, C, CX, cutOut, darker, FLAT, joined, leaf, lerp, lighter, mirrored, type Pen, type Point, polar, posy,
  rounded, shaped, TAU, type Tracer, traceBand, tube, wash,
} from '../../kit'
import { DARK_WOOD, gleam, row, seam } from '../props'

const AMBERS = ['#f5a623', '#e8891a', '#ffc24a', '#d9731a']

export function carnivalMask(g: Pen) {
  const nose = 216
  const wings = mirrored([[0, 182], [56, 156], [120, 164], [164, 200], [154, 252], [100, 296], [42, 290], [0, 262]])

  feather(g, 350, 196, 170, -0.5, C.pink)
  feather(g, 362, 196, 186, -0.06, C.purple)
  feather(g, 372, 206, 160, 0.42, C.teal)

  g.limb([[330, 270], [404, 410]], 15, DARK_WOOD)
  for (const t of row(0.2, 0.18, 5)) {
    const [x, y] = [lerp(330, 404, t), lerp(270, 410, t)]
    g.line([[x - 7, y + 2], [x + 4, y - 7]], C.gold, 5)
  }

  rounded(g, wings.map(([x, y]): Point => [nose + x, y]), C.gold, () => {
    g.rect(240, 140, 160, 180, 0, C.goldDark, wash(0.4))
    g.shine(110, 186, 30, 9, -0.3, 0.6)
    g.mirror(nose, () => {
      g.line([[246, 270], [306, 282], [356, 252], [366, 214]], C.purple, 5, { smooth: true })
      g.line([[234, 186], [276, 176], [326, 178]], C.purple, 5, { smooth: true })
    })
  })

  g.mirror(nose, () => {
    const eye = 'M236 226 Q276 196 316 226 Q276 252 236 226 Z'
    g.path(eye, null, { lw: 16, ink: C.purple })
    cutOut(g, eye)
    g.path(eye, null, { lw: 4.5 })
  })

  for (const [x, y, color] of [[nose, 214, C.red], [100, 222, C.blue], [332, 222, C.blue]] as const) {
    g.circle(x, y, 10, color, { lw: 4 })
    g.circle(x - 3, y - 3, 3, C.white, FLAT)
  }
}

function feather(g: Pen, x: number, y: number, length: number, rot: number, color: string) {
  const up = (share: number) => -share * length
  const vane = `M0 0 C30 ${up(0.3)} 34 ${up(0.8)} 0 ${up(1)} C-34 ${up(0.8)} -30 ${up(0.3)} 0 0 Z`
  g.at(x, y, () => {
    shaped(g, vane, color, () => {
      g.rect(4, -length, 40, length, 0, darker(color, 0.12), FLAT)
      for (const k of row(0.3, 0.16, 5)) g.mirror(0, () => seam(g, [[0, up(k)], [24, up(k + 0.07)]], 0.3, 2.5))
    }, { lw: 5 })
    gleam(g, [[0, 4], [0, up(0.92)]], 3.5, 0.8)
  }, { rot })
}

export function laceFan(g: Pen) {
  const pivot: Point = [84, 398]
  const reach = 338
  const [from, to] = [-94, -6].map(rad)
  const gap = (to - from) / 15
  const ribs = row(from, gap, 16)
  const at = (angle: number, r: number) => polar(...pivot, r, angle)
  const band: Tracer = ctx => traceBand(ctx, ...pivot, 0.44 * reach, reach - 14, from, to)
  const scallop = (angle: number): Tracer => ctx => ctx.arc(...at(angle, reach - 16), 13, 0, TAU)
  const scallops = row(from + 0.4 * gap, (to - from - 0.8 * gap) / 30, 31).map(scallop)

  for (const angle of ribs) g.limb([at(angle, 14), at(angle, reach / 2)], 9, C.woodPale, { lw: 3.5 })

  joined(g, [band, ...scallops], C.white, { lw: 4.5 })
  g.clip(ctx => traceBand(ctx, ...pivot, 0.44 * reach, reach - 5, from, to), () => {
    for (const angle of ribs.slice(0, -1)) {
      for (const [out, r] of [[0.54, 4], [0.66, 7], [0.79, 4.5], [0.9, 6]]) {
        g.circle(...at(angle + gap / 2, out * reach), r, '#d9cdf5', FLAT)
      }
      seam(g, [at(angle, 0.44 * reach), at(angle, reach)], 0.18, 2.5)
    }
    for (const out of [0.6, 0.72]) g.circle(...pivot, out * reach, null, { lw: 3, ink: C.rose })
    const middle = (from + to) / 2
    posy(g, ...at(middle, 0.66 * reach), 34, C.pink)
    for (const [angle, rot] of [[-0.99, -2.9], [-0.75, 0.2]]) {
      leaf(g, ...at(angle, 0.66 * reach), 38, rot, C.leaf, { lw: 3, vein: false })
    }
  })

  for (const angle of [from, to]) g.limb([at(angle, 14), at(angle, reach - 6)], 12, C.woodLight, { lw: 4 })
  g.circle(...pivot, 13, C.gold, { lw: 4.5 })
  g.circle(81, 395, 4, C.white, wash(0.7))
}

export function amberBeads(g: Pen) {
  const clasp = 13
  // From the front, where the beads are fattest, round by the left.
  const places = around(26, Math.PI / 2).map(angle => {
    const fat = 0.5 + 0.5 * Math.sin(angle)
    const place: Point = [CX + (150 + 20 * fat) * Math.cos(angle), 214 + (130 + 24 * fat) * Math.sin(angle)]
    return { place, r: 14 + 12 * fat }
  })

  // High enough for the front bead to be seen above the pendant.
  g.at(0, -28, () => {
    g.poly(places.map(({ place }) => place), null, { lw: 4, ink: C.goldDark })
    g.rect(222, 73, 36, 22, 8, C.gold, { lw: 4 })
    for (const [i, { place, r }] of places.entries()) {
      if (i !== clasp) bead(g, ...place, r, AMBERS[i % 4])
    }
  })

  tube(g, ctx => ctx.arc(CX, 362, 11, 0, TAU), 5, C.gold, 4)
  // A drop of resin that ran down a tree long ago, with a gnat in it.
  shaped(g, 'M240 366 Q282 394 268 414 Q240 430 212 414 Q198 394 240 366 Z', AMBERS[1], () => {
    g.ellipse(262, 420, 26, 22, AMBERS[3], wash(0.7))
  }, { lw: 4.5 })
  g.path('M240 396 V412 M231 396 L240 404 L249 396 M232 412 L240 406 L248 412', null, { lw: 3, alpha: 0.75 })
  g.shine(222, 400, 4, 8, 0.5, 0.8)
}

function bead(g: Pen, x: number, y: number, r: number, color: string) {
  g.circle(x, y, r, color, { lw: 4.5 })
  g.circle(x + 0.15 * r, y + 0.2 * r, 0.55 * r, lighter(color, 0.2), wash(0.8))
  g.shine(x - 0.35 * r, y - 0.4 * r, 0.28 * r, 0.18 * r, -0.6, 0.75)
}
