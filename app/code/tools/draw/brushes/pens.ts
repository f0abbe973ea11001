// The pens, in the order of their buttons.
import { rand } from '../../../core/chance'
import { shade } from '../../../core/colors'
import { clamp } from '../../../core/numbers'
import type { Brush } from '../brush'
import { alpha, disc, glow, line, normal, pen, split, strokeTapered, tracePath } from '../ink'

const marker: Brush<{ width: number }> = {
  id: 'marker',
  name: 'Marker',
  loop: 'scribble',
  stride: 0.15,
  minStride: 2,
  seg(ctx, env, st, s) {
    const width = env.size * s.pressure
    strokeTapered(ctx, s, st.width ?? width, width, env.color)
    st.width = width
  },
}

const paintBrush: Brush<{ width: number }> = {
  id: 'brush',
  name: 'Paint brush',
  loop: 'soft',
  stride: 0.15,
  minStride: 2,
  seg(ctx, env, st, s) {
    const target = env.size * clamp(1.75 - s.speed / 650, 0.28, 1.75)
    const before = st.width ?? target
    st.width = before + (target - before) * 0.22
    strokeTapered(ctx, s, before, st.width, env.color)
  },
}

const crayon: Brush = {
  id: 'crayon',
  name: 'Crayon',
  loop: 'crayon',
  minStride: 4,
  seg(ctx, env, _st, s) {
    const tap = s.d < 0.1
    const lines = Math.max(3, Math.round(env.size / 2.2)) * (tap ? 3 : 1)
    const jitter = () => rand(-1, 1)
    ctx.save()
    for (const part of split(s, Math.max(6, env.size / 5))) {
      const across = normal(part)
      for (let i = 0; i < lines; i++) {
        const off = rand(-env.size / 2, env.size / 2)
        // The lines overlap the last piece's. On a tap, which has no length, they fill a dot.
        const over = tap ? Math.sqrt(env.size ** 2 / 4 - off * off) : rand(1, 4)
        const x = across.x * off + jitter()
        const y = across.y * off + jitter()
        ctx.globalAlpha = rand(0.3, 0.85)
        pen(ctx, env.color, rand(0.8, 2.4))
        line(
          ctx,
          part.from.x + x - across.y * over,
          part.from.y + y + across.x * over,
          part.to.x + x + across.y * over + jitter(),
          part.to.y + y - across.x * over + jitter(),
        )
      }
    }
    ctx.restore()
  },
}

const chalk: Brush = {
  id: 'chalk',
  name: 'Soft chalk',
  loop: 'soft',
  spacing: 0.16,
  dab(ctx, env, _st, p) {
    const r = env.size * 0.8 + 2
    const dust = ctx.createRadialGradient(p.x, p.y, 0, p.x, p.y, r)
    dust.addColorStop(0, alpha(env.color, 0.3))
    dust.addColorStop(1, alpha(env.color, 0))
    ctx.fillStyle = dust
    ctx.fillRect(p.x - r, p.y - r, r * 2, r * 2)
  },
}

const SEE_THROUGH_WIDTH = 1.7

const seeThrough: Brush = {
  id: 'seethrough',
  name: 'See-through',
  loop: 'soft',
  width: SEE_THROUGH_WIDTH,
  buffered: true,
  render(ctx, env, { pts }) {
    tracePath(ctx, pts)
    pen(ctx, alpha(env.color, 0.42), env.size * SEE_THROUGH_WIDTH)
    ctx.stroke()
  },
}

const neon: Brush = {
  id: 'neon',
  name: 'Glow pen',
  zoom: 0.8,
  loop: 'hum',
  buffered: true,
  render(ctx, env, { pts }) {
    glow(ctx, env, pts, env.size, env.size * 1.4 + 6)
    tracePath(ctx, pts)
    pen(ctx, env.color, env.size)
    ctx.stroke()
    pen(ctx, shade(env.color, 0.38), Math.max(1.5, env.size * 0.4))
    ctx.stroke()
  },
}

const dotty: Brush = {
  id: 'dotty',
  name: 'Dotty',
  spacing: 1.7,
  sound: { name: 'pop', gap: 0.05, pitch: [1.2, 1.9], gain: 0.35 },
  dab(ctx, env, _st, p) {
    ctx.fillStyle = env.color
    disc(ctx, p.x, p.y, env.size / 2)
    ctx.fill()
  },
}

const blocks: Brush<{ cell: string }> = {
  id: 'pixel',
  name: 'Blocks',
  spacing: 0.4,
  sound: { name: 'blip', gap: 0.06, pitch: [0.8, 1.5], gain: 0.4 },
  dab(ctx, env, st, p) {
    const side = Math.max(8, Math.round(env.size * 1.1))
    const column = Math.floor(p.x / side)
    const row = Math.floor(p.y / side)
    const cell = `${column},${row}`
    if (cell === st.cell) return false
    st.cell = cell
    ctx.fillStyle = env.color
    ctx.fillRect(column * side, row * side, side, side)
  },
}

export const PENS: Brush[] = [marker, paintBrush, crayon, chalk, seeThrough, neon, dotty, blocks]
