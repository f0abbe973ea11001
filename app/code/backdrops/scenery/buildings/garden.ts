// What grows in storybook gardens: flowers as tall as houses, toadstools and pumpkins.
import { TAU } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { clump, type Lump, shine } from '../nature'
import type { MaybeColor, ScenePainter } from '../../painter'
import { from, path, plump, pole, pool, solid } from './outline'
import { leaf } from './plants'

export interface BigFlowerOptions {
  centre?: string
  stem?: string
  /** How far the head is bent to the right. */
  lean?: number
  petals?: number
}

/** A flower as tall as a house, its foot on (x, y). */
export function bigFlower(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  color = '#ff8fb8',
  { centre = '#ffd23f', stem = '#4fa85a', lean = 0, petals = 8 }: BigFlowerOptions = {},
) {
  const k = size
  const at = from(x, y, k)
  const [hx, hy] = at(lean, 240)
  const stalk = [at(0, 0), at(0.2 * lean, 120), at(lean, 240)]
  // Grass about its foot.
  for (const [dx, up] of [[-34, 24], [34, 24], [-22, 44], [22, 44]])
    path(
      s,
      ctx => {
        ctx.moveTo(...at(0.1 * dx, -3))
        ctx.quadraticCurveTo(...at(0.45 * dx, 0.7 * up), ...at(dx, up))
        ctx.quadraticCurveTo(...at(0.85 * dx, 0.4 * up), ...at(0.5 * dx, -3))
      },
      s.edge(stem, 0.06),
      { line: 2.5 },
    )
  pole(s, stalk, stem, 13 * k, { smooth: true })
  s.line(
    stalk.map(([px, py]): Point => [px + 3.5 * k, py]),
    s.edge(stem, 0.09),
    5 * k,
    { smooth: true },
  )
  leaf(s, ...at(0.05 * lean + 2, 46), 84 * k, -0.62, stem, { line: 4 })
  leaf(s, ...at(0.12 * lean - 2, 82), 78 * k, Math.PI + 0.66, stem, { line: 4 })

  const petal = (i: number) => {
    s.ctx.save()
    s.ctx.translate(hx, hy)
    s.ctx.rotate((i / petals) * TAU)
    const wide = Math.min(34, 200 / petals) * k
    solid(
      s,
      ctx => ctx.ellipse(0, -54 * k, wide, 34 * k, 0, 0, TAU),
      color,
      () => s.ellipse(0, -24 * k, wide * 0.8, 26 * k, s.edge(color, 0.09)),
    )
    s.ctx.restore()
  }
  for (let i = 0; i < petals; i += 2) petal(i)
  for (let i = 1; i < petals; i += 2) petal(i)
  plump(
    s,
    ctx => ctx.arc(hx, hy, 33 * k, 0, TAU),
    centre,
    7 * k,
    {},
    () => {
      for (let i = 0; i < 12; i++) {
        const [a, r] = [i * 2.4, 6.4 * Math.sqrt(i + 0.5) * k]
        s.circle(hx + Math.cos(a) * r, hy + Math.sin(a) * r, 2.6 * k, s.edge(centre, 0.16))
      }
    },
  )
}

/** A spotted toadstool; one with a `glow` shines in the dark. */
export function mushroom(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  cap = '#ff5b5b',
  {
    stalk = '#fff3dc',
    spots = '#ffffff',
    glow = '',
  }: { stalk?: string; spots?: string; glow?: MaybeColor } = {},
) {
  const k = size
  const at = from(x, y, k)
  if (glow) shine(s, ...at(0, 62), 130 * k, glow, 0.65)
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(-14, 60))
      ctx.bezierCurveTo(...at(-14, 30), ...at(-24, 14), ...at(-23, 3))
      ctx.quadraticCurveTo(...at(0, -3), ...at(23, 3))
      ctx.bezierCurveTo(...at(24, 14), ...at(14, 30), ...at(14, 60))
      ctx.closePath()
    },
    stalk,
    () => {
      s.blob([at(6, 60), at(7, 30), at(12, 0), at(40, 0), at(30, 60)], s.edge(stalk, 0.08))
      s.ellipse(...at(0, 46), 26 * k, 12 * k, s.edge(stalk, 0.14))
    },
  )
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(-54, 50))
      ctx.bezierCurveTo(...at(-56, 88), ...at(-30, 108), ...at(0, 108))
      ctx.bezierCurveTo(...at(30, 108), ...at(56, 88), ...at(54, 50))
      ctx.quadraticCurveTo(...at(0, 34), ...at(-54, 50))
      ctx.closePath()
    },
    cap,
    () => {
      path(
        s,
        ctx => {
          ctx.moveTo(...at(-60, 46))
          ctx.bezierCurveTo(...at(0, 50), ...at(36, 62), ...at(38, 112))
          ctx.lineTo(...at(62, 112))
          ctx.lineTo(...at(62, 20))
          ctx.lineTo(...at(-60, 20))
          ctx.closePath()
        },
        s.edge(cap, 0.08),
      )
      s.ellipse(...at(-26, 90), 17 * k, 8 * k, s.shade(cap, 0.18), { rot: -0.6, alpha: 0.8 })
      for (const [dx, up, rx, ry, rot] of SPOTS) s.ellipse(...at(dx, up), rx * k, ry * k, spots, { rot })
    },
  )
}

const SPOTS = [
  [-35, 66, 9, 11, 0.2],
  [-6, 84, 13, 11, 0],
  [13, 58, 10, 8, 0],
  [38, 74, 8, 11, -0.35],
]

/** A pumpkin's ribs from the outside in, at size 1 from its foot. */
const RIBS: Lump[] = [
  [-29, 27, 13, 22],
  [29, 27, 13, 22],
  [-17, 27, 14, 25],
  [17, 27, 14, 25],
  [0, 27, 14, 27],
]

/** A pumpkin with a friendly carved face, lit from inside. */
export function pumpkin(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  { lit = true, color = '#ff9a3c' }: { lit?: boolean; color?: string } = {},
) {
  const k = size
  const at = from(x, y, k)
  if (lit) pool(s, ...at(0, 28), 92 * k, 74 * k, '255,205,100', 0.6)
  pole(s, [at(0, 50), at(1, 58), at(7, 65)], '#6f9a4a', 6 * k, { smooth: true })
  const ribs = RIBS.map(([dx, up, rx, ry]): Lump => [...at(dx, up), rx * k, (ry ?? rx) * k])
  clump(s, ribs, color, { line: 4 })
  for (const [i, [rx, ry, wide, high]] of ribs.entries())
    s.ellipse(rx, ry, wide, high ?? wide, i % 2 ? s.edge(color, 0.07) : color, {
      line: Math.min(2.5, 2.5 * k),
      edge: s.edge(color, 0.13),
    })
  s.ellipse(...at(-19, 41), 4 * k, 7 * k, s.shade(color, 0.25), { rot: 0.3, alpha: 0.8 })

  const hole = lit ? '#ffe98a' : '#8a4a1a'
  const rim = { line: Math.min(2.5, 2.5 * k), edge: s.edge(color, 0.28) }
  for (const dx of [-15, 15]) s.shape([at(dx - 7, 32), at(dx + 7, 32), at(dx * 0.93, 44)], hole, rim)
  path(
    s,
    ctx => {
      ctx.moveTo(...at(-24, 25))
      ctx.quadraticCurveTo(...at(-12, 17), ...at(-7, 17))
      ctx.lineTo(...at(-6, 12.5))
      ctx.lineTo(...at(2, 12))
      ctx.lineTo(...at(3, 16.5))
      ctx.quadraticCurveTo(...at(14, 17), ...at(24, 25))
      ctx.bezierCurveTo(...at(16, 3), ...at(-16, 3), ...at(-24, 25))
      ctx.closePath()
    },
    hole,
    rim,
  )
}
