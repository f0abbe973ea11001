// What stands on a castle's tables.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { path } from '../buildings'
import { from, plump, solid } from '../buildings/outline'
import type { ScenePainter } from '../../painter'
import { GOLD } from './palette'
import { turned } from './turned'

type At = (dx: number, up: number) => Point

export function goblet(s: ScenePainter, x: number, y: number, k = 1, color = GOLD) {
  s.ellipse(x, y - 3 * k, 11 * k, 3.5 * k, color, { line: 2.5 })
  turned(
    s,
    x,
    y,
    k,
    [
      [7, 3],
      [2.5, 9],
      [2.5, 18],
      [12, 27],
      [13, 46],
    ],
    color,
    2.5,
  )
  s.rect(x - 9 * k, y - 41 * k, 18 * k, 2.5 * k, s.edge(color, 0.14), { radius: k })
}

/** A wooden mug with foam on top. */
export function tankard(s: ScenePainter, x: number, y: number, k = 1, color = '#b98552') {
  const at = from(x, y, k)
  const handle = (ctx: Ctx) => {
    ctx.moveTo(...at(16, 34))
    ctx.bezierCurveTo(...at(35, 36), ...at(35, 9), ...at(16, 10))
  }
  path(s, handle, null, { line: 6 * k + 5, edge: s.edge(color) })
  path(s, handle, null, { line: 6 * k, edge: color })
  solid(
    s,
    ctx => {
      for (const corner of [at(-16, 42), at(16, 42), at(19, 1), at(-19, 1)]) ctx.lineTo(...corner)
      ctx.closePath()
    },
    color,
    () => {
      s.shape([at(7, 44), at(30, 44), at(30, 0), at(8, 0)], s.edge(color, 0.1))
      s.shape([at(-12, 44), at(-6, 44), at(-7, 0), at(-14, 0)], s.shade(color, 0.2))
      for (const dx of [-6, 7]) s.line([at(dx, 44), at(dx * 1.15, 0)], s.edge(color, 0.14), 2 * k)
      for (const up of [34, 13]) {
        s.rect(x - 20 * k, y - up * k, 40 * k, 6 * k, '#7a7f8c')
        s.rect(x - 12 * k, y - up * k, 7 * k, 6 * k, '#a3a8b5')
        s.rect(x + 8 * k, y - up * k, 12 * k, 6 * k, '#666b78')
      }
    },
    { line: 2.5 },
  )
  foam(s, at, k)
}

const FROTH = [
  [-12, 44, 7],
  [12, 44, 7],
  [-3, 47, 8],
  [6, 46, 7],
  [-17, 39, 4],
]

function foam(s: ScenePainter, at: At, k: number) {
  const froth = (ctx: Ctx) => {
    for (const [dx, up, r] of FROTH) {
      const [fx, fy] = at(dx, up)
      ctx.moveTo(fx + r * k, fy)
      ctx.arc(fx, fy, r * k, 0, TAU)
    }
  }
  path(s, froth, null, { line: 5, edge: s.edge('#fff6e6', 0.16) })
  path(s, froth, '#fff6e6')
  s.ellipse(...at(8, 42), 8 * k, 3 * k, s.edge('#fff6e6', 0.06))
}

export type DishKind = 'roast' | 'pie' | 'fruit' | 'loaf' | 'cheese' | 'cake' | 'jug' | 'fish'

const ON_PLATES: readonly DishKind[] = ['roast', 'pie', 'cake', 'fish']

/** A dish of food or a jug, standing on (x, y). */
export function dish(s: ScenePainter, kind: DishKind, x: number, y: number, k = 1) {
  const food = FOOD[kind] ? kind : 'fish'
  if (ON_PLATES.includes(food)) {
    s.ellipse(x, y - 7 * k, 46 * k, 7 * k, '#e3e6ee', { line: 2.5, edge: '#a9b0c4' })
    s.ellipse(x + 2 * k, y - 7 * k, 35 * k, 4 * k, '#cdd2e0')
  }
  FOOD[food](s, from(x, y, k), k)
}

const FOOD: Record<DishKind, (s: ScenePainter, at: At, k: number) => void> = {
  roast(s, at, k) {
    const brown = '#c9783f'
    const bone = (ends: [Point, Point], knuckle: Point) => {
      s.line(ends, s.edge('#f6ead2'), 6 * k + 4)
      s.line(ends, '#f6ead2', 6 * k)
      for (const [dx, up] of [
        [-1.5, 3.5],
        [3, -2],
      ])
        s.circle(...at(knuckle[0] + dx, knuckle[1] + up), 4.5 * k, '#f6ead2', { line: 2 })
    }
    bone([at(26, 26), at(40, 36)], [41, 37])
    plump(
      s,
      ctx => {
        ctx.moveTo(...at(-36, 12))
        ctx.bezierCurveTo(...at(-42, 34), ...at(-20, 48), ...at(2, 46))
        ctx.bezierCurveTo(...at(24, 45), ...at(38, 30), ...at(34, 14))
        ctx.bezierCurveTo(...at(30, 5), ...at(-30, 3), ...at(-36, 12))
      },
      brown,
      7 * k,
      { line: 3 },
    )
    bone([at(20, 16), at(38, 17)], [40, 17])
    plump(
      s,
      ctx => {
        ctx.moveTo(...at(27, 13))
        ctx.bezierCurveTo(...at(12, 2), ...at(-14, 6), ...at(-12, 18))
        ctx.bezierCurveTo(...at(-10, 32), ...at(12, 32), ...at(28, 20))
        ctx.closePath()
      },
      s.shade(brown, 0.08),
      4 * k,
      { line: 2.5, edge: s.edge(brown) },
    )
    s.ellipse(...at(-18, 35), 9 * k, 4 * k, '#ffffff', { rot: -0.5, alpha: 0.5 })
  },

  pie(s, at, k) {
    const crust = '#e6b566'
    plump(
      s,
      ctx => {
        ctx.moveTo(...at(-34, 16))
        ctx.bezierCurveTo(...at(-30, 42), ...at(30, 42), ...at(34, 16))
        ctx.closePath()
      },
      crust,
      6 * k,
      { line: 3 },
    )
    for (const [dx, up, lean] of [
      [-12, 26, -4],
      [0, 29, 0],
      [12, 26, 4],
    ])
      s.line([at(dx, up - 4), at(dx + lean * 0.5, up + 4)], s.edge(crust, 0.3), 3.5 * k)
    const rim = (ctx: Ctx) => {
      for (let i = 0; i < 8; i++) {
        const [px, py] = at(-35 + 10 * i, 14)
        ctx.moveTo(px + 6 * k, py)
        ctx.ellipse(px, py, 6 * k, 5 * k, 0, 0, TAU)
      }
    }
    path(s, rim, null, { line: 5, edge: s.edge(crust) })
    path(s, rim, s.shade(crust, 0.14))
    path(
      s,
      ctx => {
        for (let i = 0; i < 7; i++) {
          ctx.moveTo(...at(-30 + 10 * i, 18))
          ctx.lineTo(...at(-30 + 10 * i, 11))
        }
      },
      null,
      { line: 1.5 * k, edge: s.edge(crust, 0.1) },
    )
    s.ellipse(...at(-22, 25), 5 * k, 2.6 * k, '#ffffff', { rot: -0.6, alpha: 0.5 })
  },

  fruit(s, at, k) {
    const fruit = (dx: number, up: number, r: number, color: string) => {
      plump(s, ctx => ctx.arc(...at(dx, up), r * k, 0, TAU), color, 0.28 * r * k, { line: 2.5 })
      s.ellipse(...at(dx - 0.4 * r, up + 0.42 * r), 0.24 * r * k, 0.15 * r * k, '#ffffff', {
        rot: -0.7,
        alpha: 0.7,
      })
    }
    fruit(1, 52, 13, '#e0584a')
    s.line([at(1, 63), at(3, 70)], '#8a5a35', 2.5 * k)
    fruit(-21, 42, 13, '#ffa04d')
    fruit(20, 43, 12, '#9ccf52')
    fruit(0, 38, 12, '#ffd23f')
    for (const [dx, up] of [
      [27, 38],
      [35, 40],
      [32, 48],
    ])
      fruit(dx, up, 6, '#8a6bc9')
    const bowl: Point[] = [
      [15, 0],
      [14, 4],
      [5, 8],
      [5, 12],
      [24, 17],
      [40, 32],
    ]
    turned(s, ...at(0, 0), k, bowl, GOLD)
    s.rect(...at(-43, 35), 86 * k, 7 * k, GOLD, { line: 2.5, radius: 3 * k })
    s.rect(...at(-38, 33.5), 34 * k, 2 * k, s.shade(GOLD, 0.5), { radius: k })
  },

  loaf(s, at, k) {
    const crust = '#d9a05a'
    plump(
      s,
      ctx => {
        ctx.moveTo(...at(-42, 12))
        ctx.bezierCurveTo(...at(-44, 40), ...at(44, 40), ...at(42, 12))
        ctx.bezierCurveTo(...at(40, -3), ...at(-40, -3), ...at(-42, 12))
      },
      crust,
      6 * k,
      { line: 3 },
    )
    for (const dx of [-19, 0, 19]) {
      const slash = [at(dx - 5, 15), at(dx - 1, 22), at(dx + 6, 28)]
      s.line(slash, s.edge(crust, 0.14), 6.5 * k, { smooth: true })
      s.line(slash, '#f6dcae', 4 * k, { smooth: true })
    }
  },

  cheese(s, at, k) {
    const color = '#ffd866'
    const top = [at(-42, 18), at(14, 44), at(42, 30)]
    s.shape([...top, at(42, 2), at(-42, 2)], color, { line: 3 })
    s.shape([at(-42, 18), at(14, 44), at(42, 30), at(-40, 18)], s.shade(color, 0.4))
    s.shape([at(-41, 17), at(41, 29), at(41, 2.5), at(-41, 2.5)], color)
    s.shape([at(20, 26), at(41, 29), at(41, 2.5), at(24, 2.5)], s.edge(color, 0.06))
    for (const [dx, up, rx, ry] of [
      [-20, 11, 6, 5],
      [4, 16, 8, 6.5],
      [28, 12, 6, 6],
    ]) {
      s.ellipse(...at(dx, up), rx * k, ry * k, s.edge(color, 0.2))
      s.ellipse(...at(dx + 1, up - 1.2), (rx - 1) * k, (ry - 1.2) * k, s.edge(color, 0.12))
    }
    s.shape([...top, at(42, 2), at(-42, 2)], null, { line: 3, edge: s.edge(color) })
  },

  cake(s, at, k) {
    const sponge = '#f6d9b0'
    solid(
      s,
      ctx => ctx.roundRect(...at(-32, 46), 64 * k, 38 * k, [6 * k, 6 * k, 4 * k, 4 * k]),
      sponge,
      () => {
        s.rect(...at(-40, 24), 80 * k, 5 * k, '#e0486a')
        s.rect(...at(14, 50), 30 * k, 50 * k, s.edge(sponge, 0.4), { alpha: 0.16 })
      },
      { line: 3 },
    )
    solid(
      s,
      ctx => {
        ctx.moveTo(...at(-34, 33))
        ctx.bezierCurveTo(...at(-36, 52), ...at(-30, 52), ...at(-22, 52))
        ctx.lineTo(...at(22, 52))
        ctx.bezierCurveTo(...at(30, 52), ...at(36, 52), ...at(34, 33))
        // The icing runs down the side in drops.
        for (const [i, low] of [30, 26, 31, 25, 30].entries()) {
          const dx = 34 - 13.6 * (i + 1)
          ctx.bezierCurveTo(...at(dx + 11.6, low - 4), ...at(dx + 2, low - 4), ...at(dx, 34))
        }
        ctx.closePath()
      },
      '#ffffff',
      () => s.rect(...at(16, 60), 30 * k, 50 * k, '#e6e0ef'),
      { line: 2.5, edge: '#cfc4d6' },
    )
    for (const [dx, up] of [
      [-18, 55],
      [18, 55],
      [0, 56],
    ]) {
      s.circle(...at(dx, up), 6 * k, '#e0486a', { line: 2.5 })
      s.circle(...at(dx - 2, up + 2), 1.7 * k, '#ffffff', { alpha: 0.85 })
    }
  },

  jug(s, at, k) {
    const glaze = '#c9d1de'
    const handle = (ctx: Ctx) => {
      ctx.moveTo(...at(14, 56))
      ctx.bezierCurveTo(...at(42, 60), ...at(36, 26), ...at(20, 22))
    }
    path(s, handle, null, { line: 6 * k + 5, edge: s.edge(glaze) })
    path(s, handle, null, { line: 6 * k, edge: glaze })
    solid(
      s,
      ctx => {
        ctx.moveTo(...at(-14, 0))
        ctx.bezierCurveTo(...at(-36, 14), ...at(-22, 40), ...at(-12, 50))
        ctx.quadraticCurveTo(...at(-14, 60), ...at(-25, 66))
        ctx.quadraticCurveTo(...at(0, 70), ...at(16, 66))
        ctx.quadraticCurveTo(...at(11, 58), ...at(12, 50))
        ctx.bezierCurveTo(...at(22, 40), ...at(36, 14), ...at(14, 0))
        ctx.closePath()
      },
      glaze,
      () => {
        s.blob([at(6, 70), at(6, 50), at(14, 26), at(6, 0), at(40, -6), at(40, 70)], s.edge(glaze, 0.1))
        s.ellipse(...at(-14, 24), 3.5 * k, 10 * k, '#ffffff', { rot: 0.2, alpha: 0.8 })
        s.rect(...at(-40, 14), 80 * k, 4 * k, '#6f8fc9')
      },
      { line: 3 },
    )
    s.ellipse(...at(-3, 66), 17 * k, 2.6 * k, s.edge(glaze, 0.24))
  },

  fish(s, at, k) {
    const scales = '#b9cbd9'
    solid(
      s,
      ctx => {
        ctx.moveTo(...at(-38, 17))
        ctx.bezierCurveTo(...at(-24, 34), ...at(4, 32), ...at(22, 20))
        ctx.lineTo(...at(40, 31))
        ctx.quadraticCurveTo(...at(34, 18), ...at(40, 7))
        ctx.lineTo(...at(22, 15))
        ctx.bezierCurveTo(...at(4, 4), ...at(-24, 3), ...at(-38, 17))
      },
      scales,
      () => {
        s.blob([at(-40, 15), at(0, 12), at(50, 14), at(40, 0), at(-30, 0)], s.edge(scales, 0.09))
        path(
          s,
          ctx => {
            for (const dx of [-10, 0, 10]) {
              ctx.moveTo(...at(dx, 24))
              ctx.quadraticCurveTo(...at(dx + 6, 17), ...at(dx, 11))
            }
            ctx.moveTo(...at(-22, 26))
            ctx.quadraticCurveTo(...at(-15, 17), ...at(-22, 9))
          },
          null,
          { line: 2 * k, edge: s.edge(scales, 0.16) },
        )
      },
      { line: 3 },
    )
    s.circle(...at(-29, 19), 2.6 * k, '#4a5a70')
  },
}
