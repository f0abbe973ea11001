// The eight pens and the first sixteen magic brushes, in the order of their buttons.
import { clamp, pick, rand, shade, starPoints, TAU, traceHeart, tracePoly } from '../core/util'
import { PARTY } from '../ui/fx'
import type { Brush } from './brush'
import {
  alpha,
  aroundMiddle,
  ball,
  beside,
  besides,
  disc,
  glow,
  level,
  line,
  normal,
  pen,
  RAINBOW,
  shifted,
  shine,
  sideOf,
  split,
  straight,
  strokePiece,
  strokeTapered,
  tapAt,
  tint,
  tracePath,
} from './ink'

export {
  type Brush,
  type BrushEnv,
  type BrushPoint,
  beginStroke,
  brushById,
  drawPreview,
  endStroke,
  extendStroke,
  reachOf,
  type StrokePath,
  type StrokeSegment,
  type StrokeState,
} from './brush'

export const PENS: Brush[] = [
  {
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
  },
  {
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
  },
  {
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
  },
  {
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
  },
  {
    id: 'seethrough',
    name: 'See-through',
    loop: 'soft',
    buffered: true,
    render(ctx, env, { pts }) {
      tracePath(ctx, pts)
      pen(ctx, alpha(env.color, 0.42), env.size * 1.7)
      ctx.stroke()
    },
  },
  {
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
  },
  {
    id: 'dotty',
    name: 'Dotty',
    spacing: 1.7,
    sound: { name: 'pop', gap: 0.05, pitch: [1.2, 1.9], gain: 0.35 },
    dab(ctx, env, _st, p) {
      ctx.fillStyle = env.color
      disc(ctx, p.x, p.y, env.size / 2)
      ctx.fill()
    },
  },
  {
    id: 'pixel',
    name: 'Blocks',
    spacing: 0.4,
    sound: { name: 'blip', gap: 0.06, pitch: [0.8, 1.5], gain: 0.4 },
    dab(ctx, env, st, p) {
      const side = Math.max(8, Math.round(env.size * 1.1))
      const column = Math.floor(p.x / side)
      const row = Math.floor(p.y / side)
      const cell = `${column},${row}`
      if (cell === st.lastCell) return false
      st.lastCell = cell
      ctx.fillStyle = env.color
      ctx.fillRect(column * side, row * side, side, side)
    },
  },
]

export const MAGIC: Brush[] = [
  {
    id: 'rainbow',
    name: 'Rainbow',
    zoom: 0.75,
    loop: 'sing',
    stride: 0.3,
    minStride: 3,
    seg(ctx, env, _st, s) {
      const band = (env.size * 1.6 + 6) / 6
      for (const [i, color] of RAINBOW.entries()) {
        strokePiece(ctx, beside(s, (i - 2.5) * band), band + 1.2, color)
      }
    },
  },
  {
    id: 'colorshift',
    name: 'Colour changer',
    loop: 'sing',
    stride: 0.15,
    minStride: 2,
    seg(ctx, env, st, s) {
      for (const part of split(s, 4)) {
        st.hue = (st.hue ?? st.luck * 360) + part.d * 0.9
        strokePiece(ctx, part, env.size * 1.2, `hsl(${st.hue % 360} 100% 55%)`)
      }
    },
  },
  {
    id: 'sparkle',
    name: 'Sparkles',
    zoom: 1.15,
    sample: straight(0.22, 0.76, 0.8, 0.22),
    spacing: 0.8,
    minSpacing: 12,
    sound: { name: 'twinkle', gap: 0.05, gain: 0.9 },
    sparkles: true,
    dab(ctx, env, _st, p) {
      for (let i = 0; i < 2; i++) {
        const outer = env.size * rand(0.35, 1) + 3
        const x = p.x + rand(-1.2, 1.2) * env.size
        const y = p.y + rand(-1.2, 1.2) * env.size
        ctx.fillStyle = pick([env.color, env.color, '#ffffff', '#ffe066', shade(env.color, 0.25)])
        tracePoly(ctx, starPoints(x, y, outer, outer * 0.26, 4, rand(TAU)))
        ctx.fill()
      }
    },
  },
  {
    id: 'bubbles',
    name: 'Bubbles',
    zoom: 1.3,
    sample: straight(0.28, 0.72, 0.72, 0.28),
    spacing: 1,
    minSpacing: 10,
    sound: { name: 'bubble', gap: 0.06, pitch: [0.7, 1.8], gain: 0.6 },
    dab(ctx, env, _st, p) {
      const r = env.size * rand(0.4, 1.1) + 3
      const x = p.x + rand(-0.6, 0.6) * env.size
      const y = p.y + rand(-0.6, 0.6) * env.size
      disc(ctx, x, y, r)
      ctx.fillStyle = alpha(env.color, 0.2)
      ctx.fill()
      pen(ctx, env.color, Math.max(1.5, r * 0.12))
      ctx.stroke()
      pen(ctx, 'rgba(255,255,255,0.95)', Math.max(1.2, r * 0.14)) // the window's light on it
      ctx.beginPath()
      ctx.arc(x, y, r * 0.62, Math.PI * 1.05, Math.PI * 1.5)
      ctx.stroke()
    },
  },
  {
    id: 'spray',
    name: 'Spray can',
    zoom: 1.8,
    sample: tapAt(0.5),
    loop: 'hiss',
    tick(ctx, env, _st, seconds, p) {
      const dots = Math.min(400, Math.round(seconds * 2200 * (0.4 + env.size / 30)))
      const reach = env.size * 1.5 + 8
      ctx.fillStyle = env.color
      for (let i = 0; i < dots; i++) {
        const angle = rand(TAU)
        const far = reach * rand() * rand() // twice, so that they crowd in the middle
        const side = rand(0.8, 2.2)
        ctx.globalAlpha = rand(0.4, 0.9)
        ctx.fillRect(p.x + Math.cos(angle) * far, p.y + Math.sin(angle) * far, side, side)
      }
      ctx.globalAlpha = 1
    },
  },
  {
    id: 'confetti',
    name: 'Confetti',
    zoom: 1.1,
    sample: straight(0.2, 0.8, 0.8, 0.2),
    spacing: 0.6,
    minSpacing: 8,
    sound: { name: 'tick', gap: 0.04, pitch: [0.6, 1.6], gain: 1.4 },
    dab(ctx, env, _st, p) {
      for (let i = 0; i < 2; i++) {
        const w = env.size * 0.5 + 4
        ctx.save()
        ctx.translate(p.x + rand(-1.5, 1.5) * env.size, p.y + rand(-1.5, 1.5) * env.size)
        ctx.rotate(rand(TAU))
        ctx.fillStyle = pick(PARTY.slice(0, 6))
        ctx.fillRect(-w / 2, -w * 0.22, w, w * 0.45)
        ctx.restore()
      }
    },
  },
  {
    id: 'mirror',
    name: 'Mirror',
    zoom: 0.8,
    everywhere: true,
    loop: 'scribble',
    stride: 0.15,
    minStride: 2,
    seg(ctx, env, _st, s) {
      for (const side of [1, -1] as const) {
        // Mirrored left to right is mirrored top to bottom and turned half round.
        aroundMiddle(ctx, env, side === 1 ? 0 : Math.PI, side, () =>
          strokePiece(ctx, s, env.size * s.pressure, env.color),
        )
      }
    },
  },
  {
    id: 'snowflake',
    name: 'Snowflake',
    zoom: 0.62,
    // biome-ignore format: corners read best in a row
    sample: [[0.5, 0.5], [0.5, 0.08], [0.5, 0.27], [0.6, 0.17], [0.6, 0.17]],
    everywhere: true,
    loop: 'sing',
    stride: 0.1,
    minStride: 2,
    seg(ctx, env, _st, s) {
      for (let k = 0; k < 6; k++) {
        for (const side of [1, -1] as const) {
          aroundMiddle(ctx, env, (k * TAU) / 6, side, () =>
            strokePiece(ctx, s, Math.max(1.5, env.size * 0.6), env.color),
          )
        }
      }
    },
  },
  {
    id: 'fuzzy',
    name: 'Fuzzy',
    zoom: 0.75,
    loop: 'crayon',
    spacing: 0.2,
    minSpacing: 2,
    dab(ctx, env, _st, p) {
      for (let i = 0; i < 2; i++) {
        const angle = rand(TAU)
        const length = env.size * rand(0.6, 1.9) + 4
        pen(ctx, tint(env, -0.14, 0.14), rand(1, 2.2))
        line(ctx, p.x, p.y, p.x + Math.cos(angle) * length, p.y + Math.sin(angle) * length)
      }
    },
  },
  {
    id: 'beads',
    name: 'Beads',
    spacing: 1.08,
    minSpacing: 8,
    sound: { name: 'pop', gap: 0.05, pitch: [0.9, 1.7], gain: 0.4 },
    dab(ctx, env, _st, p) {
      const r = env.size * 0.5 + 2
      ball(ctx, p.x, p.y, r, env.color, shade(env.color, -0.28), Math.max(1.2, r * 0.16))
      shine(ctx, p.x - r * 0.3, p.y - r * 0.32, r * 0.24)
    },
  },
  {
    id: 'web',
    name: 'Spider web',
    zoom: 0.9,
    // biome-ignore format: corners read best in a row
    sample: [[0.1, 0.08], [0.1, 0.9], [0.92, 0.9]],
    loop: 'scribble',
    minStride: 3,
    seg(ctx, env, st, s) {
      strokePiece(ctx, s, Math.max(1, env.size * 0.12), env.color)

      // Cross threads to where the spider was a while ago, from knots as dense on a swift line as on a slow.
      const reach = env.size * 4 + 50
      const knots = (st.trail ?? []).slice(-240)
      ctx.beginPath()
      for (const { to } of split(s, 8)) {
        knots.push(to)
        for (let i = 0; i < knots.length - 4; i += 2) {
          const p = knots[i]
          const squared = (p.x - to.x) ** 2 + (p.y - to.y) ** 2
          if (squared >= reach * reach || squared <= 60 || rand() < 0.5) continue
          ctx.moveTo(to.x, to.y)
          ctx.lineTo(p.x, p.y)
        }
      }
      st.trail = knots
      pen(ctx, alpha(env.color, 0.28), Math.max(0.6, env.size * 0.05))
      ctx.stroke()
    },
  },
  {
    id: 'zigzag',
    name: 'Zigzag',
    zoom: 0.95,
    sample: level(0.5, 0.08),
    aimed: true,
    minStride: 7,
    spacing: 0.9,
    minSpacing: 7,
    sound: { name: 'blip', gap: 0.05, pitch: [0.7, 1.4], gain: 0.4 },
    dab(ctx, env, st, p, angle) {
      const corner = besides(p, angle, sideOf(st) * (env.size * 1.1 + 4))
      if (st.zig) {
        pen(ctx, env.color, Math.max(2, env.size * 0.36))
        line(ctx, st.zig.x, st.zig.y, corner.x, corner.y)
      }
      st.zig = corner
    },
  },
  {
    id: 'hearts',
    name: 'Hearts',
    zoom: 1.6,
    sample: straight(0.34, 0.64, 0.68, 0.34),
    spacing: 1.5,
    minSpacing: 16,
    sound: { name: 'kiss', gap: 0.09, gain: 0.5 },
    sparkles: true,
    dab(ctx, env, _st, p) {
      const size = env.size * rand(1.3, 2.1) + 8
      ctx.save()
      ctx.translate(p.x + rand(-0.4, 0.4) * env.size, p.y + rand(-0.4, 0.4) * env.size)
      ctx.rotate(rand(-0.4, 0.4))
      traceHeart(ctx, 0, 0, size)
      ctx.fillStyle = pick([env.color, shade(env.color, 0.16)])
      ctx.fill()
      pen(ctx, shade(env.color, -0.25), Math.max(1.2, size * 0.06))
      ctx.stroke()
      ctx.restore()
    },
  },
  {
    id: 'paws',
    name: 'Paw prints',
    zoom: 1.45,
    sample: straight(0.5, 0.74, 0.5, 0.1),
    aimed: true,
    minStride: 8,
    spacing: 2,
    minSpacing: 18,
    sound: { name: 'stamp', gap: 0.08, pitch: [1.3, 1.8], gain: 0.35 },
    dab(ctx, env, st, p, angle) {
      const s = env.size * 0.9 + 6
      const at = besides(p, angle, sideOf(st) * 0.9 * s)
      ctx.save()
      ctx.translate(at.x, at.y)
      ctx.rotate(angle + Math.PI / 2) // toes forward
      ctx.fillStyle = env.color
      ctx.beginPath()
      ctx.ellipse(0, s * 0.3, s * 0.52, s * 0.42, 0, 0, TAU)
      ctx.fill()
      for (const [x, y] of [
        [-0.55, -0.2],
        [-0.2, -0.55],
        [0.2, -0.55],
        [0.55, -0.2],
      ]) {
        disc(ctx, x * s, y * s, s * 0.19)
        ctx.fill()
      }
      ctx.restore()
    },
  },
  {
    id: 'ribbon',
    name: 'Ribbon',
    zoom: 0.6,
    loop: 'soft',
    minStride: 5,
    seg(ctx, env, st, s) {
      for (const part of split(s, 6)) {
        st.travel = (st.travel ?? 0) + part.d
        const twist = Math.sin(st.travel * 0.022)
        const half = env.size * (0.2 + 0.95 * Math.abs(twist)) + 1
        const across = normal(part)
        const edge = [shifted(part, across, half).to, shifted(part, across, -half).to] as const
        if (st.edge) {
          const [right, left] = st.edge
          const color = twist > 0 ? env.color : shade(env.color, -0.16)
          tracePoly(ctx, [
            [right.x, right.y],
            [edge[0].x, edge[0].y],
            [edge[1].x, edge[1].y],
            [left.x, left.y],
          ])
          ctx.fillStyle = color
          ctx.fill()
          pen(ctx, color, 1) // hides the seams
          ctx.stroke()
        }
        st.edge = edge
      }
    },
  },
  {
    id: 'glitter',
    name: 'Glitter glue',
    zoom: 1.5,
    sample: straight(0.22, 0.78, 0.78, 0.22),
    spacing: 0.12,
    minSpacing: 2,
    sound: { name: 'twinkle', gap: 0.09, gain: 0.5 },
    sparkles: true,
    dab(ctx, env, _st, p) {
      const flecks = Math.max(4, env.size / 4) // a broad line glitters as densely as a fine one
      for (let i = 0; i < flecks; i++) {
        const angle = rand(TAU)
        const far = (env.size * 0.6 + 2) * Math.sqrt(rand())
        const side = rand(1.2, 3.2)
        ctx.fillStyle = rand() < 0.2 ? '#ffffff' : tint(env, -0.18, 0.3)
        ctx.fillRect(p.x + Math.cos(angle) * far, p.y + Math.sin(angle) * far, side, side)
      }
    },
  },
]
