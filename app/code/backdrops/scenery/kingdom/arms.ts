// Weapons, the smith's anvil and the archers' target.
import type { Ctx } from '../../../core/canvas'
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { shadow } from '../nature'
import { path, pole } from '../buildings'
import { from, plump, solid } from '../buildings/outline'
import type { ScenePainter } from '../../painter'
import { DARK_WOOD, GOLD, IRON, STEEL, WOOD } from './palette'

/** A sword whose cross-guard has its middle on (x, y), pointing along `angle`: 0 is up, and it turns clockwise. */
export function sword(
  s: ScenePainter,
  x: number,
  y: number,
  length: number,
  angle = 0,
  { blade = STEEL, hilt = GOLD, grip = '#7a4a2a' }: { blade?: string; hilt?: string; grip?: string } = {},
) {
  const w = Math.max(4, 0.045 * length)
  const tip = -length
  const shoulder = -0.88 * length
  // The side that faces away from the light changes as the sword is turned.
  const dark = Math.cos(angle) > Math.sin(angle) ? 1 : -1
  s.ctx.save()
  s.ctx.translate(x, y)
  s.ctx.rotate(angle)

  s.rect(-0.6 * w, 0, 1.2 * w, 0.2 * length, grip, { line: 2.5 })
  path(
    s,
    ctx => {
      for (const u of [0.09, 0.125, 0.16]) {
        ctx.moveTo(-0.6 * w, (u + 0.012) * length)
        ctx.lineTo(0.6 * w, (u - 0.012) * length)
      }
    },
    null,
    { line: 0.3 * w, edge: s.shade(grip, 0.25) },
  )
  s.circle(0, 0.2 * length, 1.1 * w, hilt, { line: 2.5 })
  s.circle(-0.3 * w * dark, 0.2 * length - 0.3 * w * dark, 0.35 * w, s.shade(hilt, 0.6))

  solid(
    s,
    ctx => {
      ctx.moveTo(-w, 0)
      ctx.lineTo(-w, shoulder)
      ctx.lineTo(0, tip)
      ctx.lineTo(w, shoulder)
      ctx.lineTo(w, 0)
      ctx.closePath()
    },
    blade,
    () => s.rect(dark < 0 ? -w : 0, tip, w, length, s.edge(blade, 0.1)),
    { line: 2.5, edge: s.edge(blade, 0.25) },
  )
  s.line(
    [
      [0, 0],
      [0, shoulder + w],
    ],
    s.shade(blade, 0.12),
    0.5 * w,
  )

  const half = 0.15 * length
  solid(
    s,
    ctx => {
      ctx.moveTo(-half, -0.9 * w)
      ctx.quadraticCurveTo(-0.5 * half, -0.5 * w, 0, -0.7 * w)
      ctx.quadraticCurveTo(0.5 * half, -0.5 * w, half, -0.9 * w)
      ctx.quadraticCurveTo(0.8 * half, 0.9 * w, 0, 0.9 * w)
      ctx.quadraticCurveTo(-0.8 * half, 0.9 * w, -half, -0.9 * w)
    },
    hilt,
    () => s.rect(-half, dark > 0 ? 0.2 * w : -w, 2 * half, dark > 0 ? w : 0.9 * w, s.edge(hilt, 0.1)),
    { line: 2.5 },
  )
  s.ctx.restore()
}

/** A spear or a long axe standing upright on (x, y). */
export function spear(
  s: ScenePainter,
  x: number,
  y: number,
  tall: number,
  {
    head = 'spear',
    shaft = WOOD,
    steel = STEEL,
    dir = 1,
  }: { head?: 'spear' | 'axe'; shaft?: string; steel?: string; dir?: 1 | -1 } = {},
) {
  const at = from(x, y - tall, 1)
  const rim = { line: 2.5, edge: s.edge(steel, 0.25) }
  s.rect(x - 3, y - tall + 30, 6, tall - 30, shaft, { line: 2.5 })
  s.rect(x - 2, y - tall + 32, 2, tall - 34, s.shade(shaft, 0.25))
  if (head === 'axe')
    solid(
      s,
      ctx => {
        const to = (dx: number, up: number) => at(dx * dir, up)
        ctx.moveTo(...to(2, -46))
        ctx.quadraticCurveTo(...to(16, -44), ...to(26, -30))
        ctx.quadraticCurveTo(...to(42, -58), ...to(26, -86))
        ctx.quadraticCurveTo(...to(16, -70), ...to(2, -68))
        ctx.closePath()
      },
      steel,
      () =>
        path(
          s,
          ctx => {
            ctx.moveTo(...at(26 * dir, -28))
            ctx.quadraticCurveTo(...at(42 * dir, -58), ...at(26 * dir, -88))
            ctx.quadraticCurveTo(...at(32 * dir, -58), ...at(26 * dir, -28))
          },
          s.shade(steel, 0.55),
        ),
      rim,
    )
  const point = [at(0, 0), at(9, -22), at(3, -42), at(-3, -42), at(-9, -22)]
  s.shape(point, steel)
  s.shape([at(0, 0), at(9, -22), at(3, -42), at(0, -42)], s.edge(steel, 0.13))
  s.shape(point, null, rim)
  s.rect(x - 5, y - tall + 40, 10, 8, s.edge(steel, 0.1), { ...rim, radius: 2 })
}

/** A smith's anvil on a block of wood, its face 121 up. */
export function anvil(
  s: ScenePainter,
  x: number,
  y: number,
  k = 1,
  { iron = IRON, wood = DARK_WOOD }: { iron?: string; wood?: string } = {},
) {
  const at = from(x, y, k)
  shadow(s, x + 4 * k, y - 1, 62 * k, 9 * k)
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(-50, 58))
      ctx.lineTo(...at(50, 58))
      ctx.quadraticCurveTo(...at(50, 20), ...at(55, 5))
      ctx.quadraticCurveTo(...at(0, -7), ...at(-55, 5))
      ctx.quadraticCurveTo(...at(-50, 20), ...at(-50, 58))
    },
    wood,
    () => {
      s.shape([at(18, 60), at(60, 60), at(60, -6), at(22, -6)], s.edge(wood, 0.1))
      path(
        s,
        ctx => {
          for (const [dx, top, foot] of [
            [-30, 50, 12],
            [-16, 54, 24],
            [-3, 46, 6],
            [12, 52, 18],
            [29, 48, 10],
          ]) {
            ctx.moveTo(...at(dx, top))
            ctx.quadraticCurveTo(...at(dx * 1.02, (top + foot) / 2), ...at(dx * 1.12, foot))
          }
        },
        null,
        { line: 2.5, edge: s.edge(wood, 0.18) },
      )
      s.ellipse(...at(0, 55), 52 * k, 12 * k, '#1b1035', { alpha: 0.12 })
    },
  )
  s.ellipse(...at(0, 58), 50 * k, 9 * k, s.shade(wood, 0.28), { line: 4, edge: s.edge(wood) })
  s.ellipse(...at(6, 56), 40 * k, 6 * k, s.edge(wood, 0.06))
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(-88, 116))
      ctx.quadraticCurveTo(...at(-60, 121), ...at(-36, 121))
      ctx.lineTo(...at(58, 121))
      ctx.lineTo(...at(58, 101))
      ctx.bezierCurveTo(...at(30, 99), ...at(20, 92), ...at(20, 82))
      ctx.quadraticCurveTo(...at(22, 72), ...at(40, 68))
      ctx.lineTo(...at(40, 58))
      ctx.quadraticCurveTo(...at(0, 51), ...at(-40, 58))
      ctx.lineTo(...at(-40, 68))
      ctx.quadraticCurveTo(...at(-22, 72), ...at(-20, 82))
      ctx.bezierCurveTo(...at(-22, 94), ...at(-56, 102), ...at(-88, 116))
    },
    iron,
    () => {
      s.blob([at(4, 104), at(8, 82), at(16, 50), at(60, 50), at(70, 104)], s.edge(iron, 0.14))
      s.blob(
        [at(-14, 92), at(-12, 80), at(-26, 66), at(-34, 66), at(-20, 78), at(-20, 90)],
        s.shade(iron, 0.16),
      )
      s.rect(...at(-40, 108), 100 * k, 5 * k, s.edge(iron, 0.18))
      s.line([at(-80, 115.5), at(-40, 116.5), at(52, 116.5)], s.shade(iron, 0.45), 3.5 * k)
    },
  )
}

/** An archery target on legs that reach down to the ground line `foot`. */
export function target(
  s: ScenePainter,
  x: number,
  y: number,
  radius: number,
  foot: number,
  { wood = WOOD }: { wood?: string } = {},
) {
  const r = radius
  const thick = Math.max(5, 0.14 * r)
  pole(
    s,
    [
      [x, y - 0.3 * r],
      [x + 0.12 * r, foot - 0.2 * r - thick / 2 - 2.5],
    ],
    s.edge(wood, 0.14),
    thick,
  )
  for (const side of [-1, 1])
    pole(
      s,
      [
        [x + 0.26 * r * side, y - 0.5 * r],
        // The end is round: it touches the ground with its rim.
        [x + 0.62 * r * side, foot - thick / 2 - 2.5],
      ],
      wood,
      thick,
    )
  const straw = '#e9cf8a'
  s.circle(x + 0.07 * r, y + 0.03 * r, r, s.edge(straw, 0.14), { line: 3, edge: s.edge(straw, 0.26) })
  plump(
    s,
    ctx => ctx.arc(x, y, r, 0, TAU),
    straw,
    0.04 * r,
    { line: 3 },
    () => {
      // The ties of the coiled straw.
      path(
        s,
        ctx => {
          for (let i = 0; i < 18; i++) {
            const a = (i / 18) * TAU
            const to = (reach: number, turn: number): Point => [
              x + Math.cos(a + turn) * r * reach,
              y + Math.sin(a + turn) * r * reach,
            ]
            ctx.moveTo(...to(0.86, 0))
            ctx.lineTo(...to(1, 0.07))
          }
        },
        null,
        { line: 2, edge: s.edge(straw, 0.14) },
      )
    },
  )
  s.circle(x, y, 0.86 * r, '#ffffff', { line: 2, edge: '#c9b98a' })
  for (const [reach, color] of [
    [0.65, '#4f9be0'],
    [0.44, '#e0584a'],
    [0.23, '#ffd23f'],
  ] as const)
    s.circle(x, y, reach * r, color)
  const face = (ctx: Ctx) => ctx.arc(x, y, 0.86 * r, 0, TAU)
  s.clip(face, () =>
    path(
      s,
      ctx => {
        ctx.arc(x, y, r, 0, TAU)
        ctx.arc(x - 0.1 * r, y - 0.1 * r, 0.86 * r, 0, TAU, true)
      },
      '#1b1035',
      { alpha: 0.09 },
    ),
  )
}
