// Twenty-nine more magic brushes, in the order of their buttons. Many of them draw things, not lines.
import {
  type Ctx,
  hslToHex,
  hexToRgb,
  pick,
  rand,
  rgbToHsl,
  shade,
  starPoints,
  TAU,
  tracePoly,
} from '../core/util'
import { INK } from '../core/config'
import { PARTY } from '../ui/fx'
import type { Brush, BrushEnv, BrushPoint, StrokeSegment } from './brush'
import {
  alpha,
  aroundMiddle,
  ball,
  beside,
  besides,
  disc,
  level,
  line,
  newest,
  normal,
  pen,
  recent,
  RAINBOW,
  shifted,
  shine,
  sideOf,
  spareSheet,
  split,
  straight,
  strokePiece,
  strokePieces,
  tapAt,
  tint,
  tracePath,
} from './ink'

const GOLD = '#ffd23f'
const WHITE = '#ffffff'

/** The palette's near-black, on which a road's own colour would not show. */
const ASPHALT_LIKE = '#17131f'

/** Draws a thing at its place, turned. */
function at(ctx: Ctx, x: number, y: number, angle: number, draw: () => void) {
  // The origin moves to (x, y) before the turn, so the thing turns about its own middle and `draw`
  // can work from (0, 0). The restore takes back the move and the turn, and also any pen, font or
  // scale that `draw` has set.
  ctx.save()
  ctx.translate(x, y)
  ctx.rotate(angle)
  draw()
  ctx.restore()
}

/**
 * Only lays the path, dropping the one before it; the caller still has to fill or stroke it.
 */
function ellipse(ctx: Ctx, x: number, y: number, rx: number, ry: number, angle = 0) {
  ctx.beginPath()
  ctx.ellipse(x, y, rx, ry, angle, 0, TAU)
}

/**
 * (x, y) is near the foot: the tip is h above it and the rounded bottom 0.18 h below. The second
 * curve mirrors the first back to the tip. The control points at w are not reached, so a flame
 * bulges only about 0.7 w to each side.
 */
function flame(ctx: Ctx, x: number, y: number, w: number, h: number, color: string) {
  ctx.beginPath()
  ctx.moveTo(x, y - h)
  ctx.bezierCurveTo(x + w * 0.9, y - h * 0.45, x + w, y + h * 0.1, x, y + h * 0.18)
  ctx.bezierCurveTo(x - w, y + h * 0.1, x - w * 0.9, y - h * 0.45, x, y - h)
  ctx.fillStyle = color
  ctx.fill()
}

/**
 * Each rail runs 0.8 of the size plus 5 from the middle, so 13 at size 10. The sleepers in
 * 'tracks' reach 1.2 of the size plus 8, which is 20, and so stick out past the rails; change the
 * two together.
 */
function rails(ctx: Ctx, env: BrushEnv, pieces: readonly StrokeSegment[]) {
  for (const side of [-1, 1]) {
    const rail = pieces.map(piece => beside(piece, side * (env.size * 0.8 + 5)))
    strokePieces(ctx, rail, Math.max(2.5, env.size * 0.26), env.color)
  }
}

/**
 * The vine's one measure: leaves, flowers and the distance at which a flower is let go all come
 * from it. At size 10 it is 18.
 */
const leafLength = (env: BrushEnv) => env.size * 0.9 + 9

/**
 * Nothing here is random, because the vine paints the same flower again and again while its stem
 * passes, and each copy must fall exactly on the last.
 */
function vineFlower(ctx: Ctx, env: BrushEnv, { x, y }: BrushPoint) {
  const length = leafLength(env)
  ball(ctx, x, y, length * 0.5, env.color, shade(env.color, -0.28), Math.max(1.2, length * 0.09))
  ctx.fillStyle = GOLD
  disc(ctx, x, y, length * 0.2)
  ctx.fill()
}

/**
 * `r` is the radius of a body segment; the head itself is 1.2 times as wide, and every feature is
 * measured in `r`, so it keeps its proportions at any size.
 */
function caterpillarHead(ctx: Ctx, x: number, y: number, r: number, color: string) {
  const ink = Math.max(1.6, r * 0.16)
  ball(ctx, x, y, r * 1.2, color, INK, ink)
  for (const side of [-1, 1]) {
    ball(ctx, x + side * 0.42 * r, y - 0.15 * r, r * 0.3, WHITE, INK, ink)
    ctx.fillStyle = INK
    disc(ctx, x + side * 0.42 * r, y - 0.1 * r, r * 0.13)
    ctx.fill()
    line(ctx, x + side * 0.4 * r, y - 1.05 * r, x + side * 0.75 * r, y - 1.8 * r)
    disc(ctx, x + side * 0.75 * r, y - 1.85 * r, r * 0.16)
    ctx.fill()
  }
  // With y pointing down, this arc runs through the bottom of its circle and makes a smile. It
  // sets no pen and is stroked with whatever the calls above have left on the context.
  ctx.beginPath()
  ctx.arc(x, y + 0.25 * r, r * 0.5, Math.PI * 0.15, Math.PI * 0.85)
  ctx.stroke()
}

/**
 * What a stroke has to remember from one call to the next is kept in `st`, not in the brush, since
 * these objects are shared by all strokes. Sizes are mostly a share of `env.size` plus a constant,
 * and thin lines have a floor through `Math.max`, so that the smallest pen still draws something
 * that can be made out.
 */
export const MORE_MAGIC: Brush[] = [
  {
    id: 'stars',
    name: 'Shooting stars',
    zoom: 1.3,
    sample: straight(0.32, 0.66, 0.72, 0.3),
    spacing: 1.3,
    minSpacing: 14,
    sound: { name: 'twinkle', gap: 0.06, gain: 0.9 },
    sparkles: true,
    dab(ctx, env, _st, p) {
      const r = env.size * rand(0.7, 1.3) + 6
      const x = p.x + rand(-0.5, 0.5) * env.size
      const y = p.y + rand(-0.5, 0.5) * env.size
      tracePoly(ctx, starPoints(x, y, r, r * 0.45, 5, rand(TAU)))
      ctx.fillStyle = pick([env.color, GOLD, shade(env.color, 0.18)])
      ctx.fill()
      pen(ctx, INK, Math.max(1.5, r * 0.14))
      ctx.stroke()
    },
  },
  {
    id: 'flowers',
    name: 'Flower chain',
    zoom: 1.8,
    sample: tapAt(0.5),
    spacing: 1.7,
    minSpacing: 18,
    sound: { name: 'pop', gap: 0.07, pitch: [1.1, 1.8], gain: 0.4 },
    dab(ctx, env, st, p) {
      const r = env.size * 0.5 + 6
      const edge = shade(env.color, -0.28)
      const width = Math.max(1.2, r * 0.12)
      const petal = st.n % 2 ? env.color : shade(env.color, 0.16)
      const turn = rand(TAU)
      // Neighbouring petals stand about 1.18 r apart and are 1.44 r wide, so they overlap into a
      // closed ring. The turn is drawn once for the whole flower, which keeps them evenly spread.
      for (let i = 0; i < 5; i++) {
        const angle = turn + (i * TAU) / 5
        ball(ctx, p.x + Math.cos(angle) * r, p.y + Math.sin(angle) * r, r * 0.72, petal, edge, width)
      }
      // Last, as it hides the inner ends of the petals, which reach to 0.28 r from the middle.
      ball(ctx, p.x, p.y, r * 0.62, GOLD, edge, width)
    },
  },
  {
    id: 'vine',
    name: 'Jungle vine',
    zoom: 0.85,
    sample: straight(0.16, 0.9, 0.66, 0.28),
    loop: 'soft',
    aimed: true,
    spacing: 1.5,
    minSpacing: 14,
    minStride: 7,
    seg(ctx, env, st, s) {
      strokePiece(ctx, s, env.size * 0.34 + 2, '#2f8f4a')
      // The stem grows on over the newest flowers, which are put on again until it has left them behind.
      for (const flower of st.blooms ?? []) vineFlower(ctx, env, flower)
      // Tested only after the flowers are painted, so a flower gets one more coat over the very
      // piece of stem that leaves it behind. At size 10 it is dropped once the stem's end is 18 or
      // more away.
      st.blooms = st.blooms?.filter(({ x, y }) => Math.hypot(x - s.to.x, y - s.to.y) < leafLength(env))
    },
    dab(ctx, env, st, p, angle) {
      const length = leafLength(env)
      // 1.1 radians is about 63 degrees, so a leaf slants forward from the stem instead of
      // standing square to it.
      const turn = angle + sideOf(st) * 1.1
      const x = p.x + Math.cos(turn) * length * 0.8
      const y = p.y + Math.sin(turn) * length * 0.8
      // The leaf's middle is 0.8 of its length away and it reaches a whole length both ways, so
      // its near end lies 0.2 of a length beyond the stem's middle and no gap shows.
      at(ctx, x, y, turn, () => {
        ellipse(ctx, 0, 0, length, length * 0.45)
        ctx.fillStyle = st.n % 3 ? '#4fbf5a' : '#6fd96a'
        ctx.fill()
        pen(ctx, '#237a3b', Math.max(1.2, length * 0.09))
        ctx.stroke()
        line(ctx, -length * 0.8, 0, length * 0.8, 0)
      })
      // One dab in four, counting 3, 7, 11 and so on, also bears a flower. It comes after the leaf
      // to lie on top, and its point is stored so that `seg` can put it on again over later stem.
      if (st.n % 4 === 3) {
        vineFlower(ctx, env, p)
        st.blooms = [...(st.blooms ?? []), p]
      }
    },
  },
  {
    id: 'grass',
    name: 'Grass',
    zoom: 1.6,
    sample: level(0.86, 0.25),
    loop: 'crayon',
    spacing: 0.3,
    minSpacing: 4,
    dab(ctx, env, _st, p) {
      for (let i = 0; i < 2; i++) {
        const x = p.x + rand(-0.4, 0.4) * env.size
        const height = env.size * rand(1.2, 2.4) + 8
        pen(ctx, tint(env, -0.16, 0.12), Math.max(1.5, env.size * 0.16))
        ctx.beginPath()
        ctx.moveTo(x, p.y)
        // The control point is straight above the root, so a blade leaves the ground upright and
        // bends only towards its tip, by up to half its height.
        ctx.quadraticCurveTo(x, p.y - height * 0.6, x + rand(-0.5, 0.5) * height, p.y - height)
        ctx.stroke()
      }
    },
  },
  {
    id: 'fire',
    name: 'Fire',
    zoom: 1.45,
    sample: level(0.8, 0.28),
    loop: 'hiss',
    spacing: 0.45,
    minSpacing: 5,
    dab(ctx, env, _st, p) {
      const w = env.size * rand(0.55, 0.9) + 4
      const h = env.size * rand(1.6, 2.8) + 10
      const x = p.x + rand(-0.35, 0.35) * env.size
      // Largest first, or the inner flames would be covered. All three share one random x, width
      // and height, which keeps them nested on the same foot.
      flame(ctx, x, p.y, w, h, '#ff4b2b')
      flame(ctx, x, p.y, w * 0.68, h * 0.7, '#ff9a1f')
      flame(ctx, x, p.y, w * 0.36, h * 0.42, '#ffe14d')
    },
  },
  {
    id: 'lightning',
    name: 'Lightning',
    zoom: 1.2,
    sample: straight(0.72, 0.1, 0.28, 0.9),
    loop: 'hum',
    stride: 0.9,
    minStride: 10,
    seg(ctx, env, st, s) {
      const across = normal(s)
      const off = rand(-1.1, 1.1) * env.size
      // `st.bolt` holds the last kink and the last end, so each bolt starts where the one before
      // it stopped. The first has none and uses its own start for both.
      const [before, start] = st.bolt ?? [s.from, s.from]
      const kink = {
        x: (start.x + s.to.x) / 2 + across.x * off,
        y: (start.y + s.to.y) / 2 + across.y * off,
      }
      const trace = (...points: BrushPoint[]) => {
        ctx.beginPath()
        // On an empty path the first `lineTo` acts as a `moveTo`, so no point needs special care.
        for (const p of points) ctx.lineTo(p.x, p.y)
        ctx.stroke()
      }
      pen(ctx, env.color, Math.max(2.5, env.size * 0.5))
      ctx.shadowColor = env.color
      ctx.shadowBlur = env.size * 0.9 + 6
      trace(start, kink, s.to)
      // Off before the white core is drawn, or the core would glow in the colour too, and so would
      // whatever is drawn on this context next.
      ctx.shadowBlur = 0
      pen(ctx, WHITE, Math.max(1.2, env.size * 0.2))
      trace(before, start, kink, s.to) // the new bolt has covered the end of the last one's light
      st.bolt = [kink, s.to]
    },
  },
  {
    id: 'stitches',
    name: 'Stitches',
    zoom: 1.15,
    sample: straight(0.2, 0.8, 0.92, 0.08),
    aimed: true,
    minStride: 7,
    spacing: 2,
    minSpacing: 12,
    sound: { name: 'tick', gap: 0.05, pitch: [0.9, 1.3], gain: 1.2 },
    dab(ctx, env, _st, p, angle) {
      // Half a stitch, along the stroke: at size 10 it is 7.5 each way, so 15 from end to end
      // before the pen's own width.
      const x = Math.cos(angle) * (env.size * 0.45 + 3)
      const y = Math.sin(angle) * (env.size * 0.45 + 3)
      pen(ctx, env.color, Math.max(2, env.size * 0.36))
      line(ctx, p.x - x, p.y - y, p.x + x, p.y + y)
    },
  },
  {
    id: 'tracks',
    name: 'Train track',
    zoom: 1.15,
    sample: level(0.5, 0.04),
    loop: 'scribble',
    spacing: 1.1,
    minSpacing: 12,
    stride: 0.3,
    minStride: 7,
    sound: { name: 'tick', gap: 0.07, pitch: [0.5, 0.7], gain: 1.2 },
    seg(ctx, env, st, s) {
      rails(ctx, env, recent(st, s, env.size + 12))
      const across = normal(s)
      const before = st.across ?? across
      // Seven parts of the old direction to three of the new, so sleepers swing round gently when
      // the hand shakes. The blend gets shorter as the two differ: (1, 0) and (0, 1) give (0.7,
      // 0.3), about 0.76 long, which is why `dab` divides by its length.
      st.across = { x: before.x * 0.7 + across.x * 0.3, y: before.y * 0.7 + across.y * 0.3 }
    },
    dab(ctx, env, st, p) {
      // Until a piece has been drawn there is no direction to lay a sleeper across. This also
      // guards the `st.recent!` below, as `seg` calls `recent` before it sets `st.across`.
      if (!st.across) return false
      // The `|| 1` keeps a zero direction from dividing by zero; the sleeper then shrinks to a
      // point.
      const reach = (env.size * 1.2 + 8) / (Math.hypot(st.across.x, st.across.y) || 1)
      const x = st.across.x * reach
      const y = st.across.y * reach
      pen(ctx, '#8a5a35', Math.max(3, env.size * 0.4))
      line(ctx, p.x - x, p.y - y, p.x + x, p.y + y)
      rails(ctx, env, st.recent!) // trains run on the rails, not on the wood
    },
  },
  {
    id: 'road',
    name: 'Road',
    zoom: 0.45,
    loop: 'soft',
    buffered: true,
    render(ctx, env, { pts }) {
      tracePath(ctx, pts)
      pen(ctx, '#4a4a5c', env.size * 2.4 + 14)
      ctx.stroke()
      // A mere tap leaves a dot of asphalt, with no line down its middle.
      if (pts.length === 1) return
      // The path traced above is still there, since stroking does not use it up, so the middle
      // line follows the road exactly.
      pen(ctx, env.color === ASPHALT_LIKE ? WHITE : env.color, Math.max(2.5, env.size * 0.28))
      // Round ends would stick out of each dash into the gaps. At size 10 the dashes are 22 long
      // and the gaps 21.
      ctx.lineCap = 'butt'
      ctx.setLineDash([env.size * 1.2 + 10, env.size * 1.1 + 10])
      ctx.stroke()
      // The dash pattern stays on the context until it is changed, and would break up later lines.
      ctx.setLineDash([])
    },
  },
  {
    id: 'chain',
    name: 'Chain',
    zoom: 1.25,
    sample: straight(0.28, 0.72, 0.78, 0.22),
    aimed: true,
    minStride: 7,
    spacing: 1.15,
    minSpacing: 11,
    sound: { name: 'tick', gap: 0.05, pitch: [1.4, 1.9], gain: 1.3 },
    dab(ctx, env, st, p, angle) {
      const r = env.size * 0.62 + 5
      // Links are seen by turns edge on, as a thin sliver, and face on, as an open ring. Neither
      // is filled, so the picture shows through the ring.
      if (st.n % 2) ellipse(ctx, p.x, p.y, r * 0.9, r * 0.2, angle)
      else ellipse(ctx, p.x, p.y, r * 1.15, r * 0.62, angle)
      // The same outline is stroked twice, dark and then lighter and thinner. At size 10 that is
      // 3.4 under 1.8, which leaves a dark rim of 0.8 on both sides.
      pen(ctx, shade(env.color, -0.3), Math.max(3, env.size * 0.34))
      ctx.stroke()
      pen(ctx, env.color, Math.max(1.6, env.size * 0.18))
      ctx.stroke()
    },
  },
  {
    id: 'caterpillar',
    name: 'Caterpillar',
    zoom: 1.3,
    sample: straight(0.32, 0.46, 0.86, 0.68),
    minStride: 7,
    spacing: 0.92,
    minSpacing: 10,
    sound: { name: 'pop', gap: 0.06, pitch: [0.7, 1.1], gain: 0.4 },
    dab(ctx, env, st, p, angle) {
      const r = env.size * 0.62 + 6
      // The first dab makes the head and keeps its place; every later one is a body segment.
      if (!st.head) {
        st.head = p
        caterpillarHead(ctx, p.x, p.y, r, env.color)
        return
      }
      // Measured from (0, 0), this is an offset and not a place. One line makes both legs: it runs
      // right through the body, which is painted over it, and 0.35 r stays in sight at each side.
      const leg = besides({ x: 0, y: 0 }, angle, r * 1.35)
      pen(ctx, INK, Math.max(1.5, r * 0.16))
      line(ctx, p.x - leg.x, p.y - leg.y, p.x + leg.x, p.y + leg.y)
      ball(ctx, p.x, p.y, r, st.n % 2 ? shade(env.color, 0.14) : env.color, INK, Math.max(1.6, r * 0.16))
      // The first segment would cover an eye.
      if (st.n === 1) caterpillarHead(ctx, st.head.x, st.head.y, r, env.color)
    },
  },
  {
    id: 'tube',
    name: 'Squeezy tube',
    loop: 'soft',
    stride: 0.15,
    minStride: 2,
    seg(ctx, env, st, s) {
      const w = env.size * 1.25 + 4
      const upLeft = { x: -w, y: -w }
      const lit = (pieces: StrokeSegment[], by: number) => pieces.map(piece => shifted(piece, upLeft, by))
      // The round end of each piece covers the light on those before it, which is put on again.
      const lately = recent(st, s, w * 1.5)
      strokePiece(ctx, s, w, shade(env.color, -0.22))
      // Putting the colour on again also covers the highlight there, so the highlight has to come
      // after it and go back further: 1.5 w against 0.6 w.
      strokePieces(ctx, lit(newest(lately, w * 0.6), 0.07), w * 0.78, env.color)
      strokePieces(ctx, lit(lately, 0.2), w * 0.2, shade(env.color, 0.3))
    },
  },
  {
    id: 'candy',
    name: 'Candy stripes',
    zoom: 1.15,
    sample: straight(0.2, 0.8, 0.8, 0.2),
    spacing: 0.42,
    minSpacing: 4,
    dab(ctx, env, st, p) {
      const r = env.size * 0.6 + 3
      ctx.fillStyle = shade(env.color, -0.3)
      disc(ctx, p.x, p.y, r + Math.max(1.5, r * 0.14))
      ctx.fill()
      // The stripes are two dabs wide: 0 and 1 are coloured, 2 and 3 white, 4 and 5 coloured
      // again. Each dab covers part of the last, rim and all, so the dark rims part the stripes.
      ctx.fillStyle = Math.floor(st.n / 2) % 2 ? WHITE : env.color
      disc(ctx, p.x, p.y, r)
      ctx.fill()
    },
  },
  {
    id: 'shadow',
    name: 'Shadow pen',
    loop: 'scribble',
    buffered: true,
    render(ctx, env, { pts }) {
      // The whole shadow goes down before any of the line. Drawn piece by piece, the shadow of a
      // new piece would fall on the line already there wherever the stroke crosses itself.
      const drop = env.size * 0.32 + 3
      tracePath(
        ctx,
        pts.map(p => ({ x: p.x + drop, y: p.y + drop })),
      )
      pen(ctx, INK, env.size + 2)
      ctx.stroke()
      tracePath(ctx, pts)
      pen(ctx, env.color, env.size + 2)
      ctx.stroke()
    },
  },
  {
    id: 'hollow',
    name: 'Hollow pen',
    loop: 'scribble',
    buffered: true,
    render(ctx, env, { pts }) {
      // The middle is rubbed out on a sheet of its own, because on `ctx` the same step would rub
      // out the picture under the stroke too.
      const sheet = spareSheet(env.w, env.h)
      tracePath(sheet, pts)
      pen(sheet, env.color, env.size * 1.3 + 6)
      sheet.stroke()
      sheet.globalCompositeOperation = 'destination-out'
      pen(sheet, INK, env.size * 0.7 + 1)
      sheet.stroke()
      // The mode stays on the sheet's context, and the next thing drawn there would erase instead
      // of paint.
      sheet.globalCompositeOperation = 'source-over'
      ctx.drawImage(sheet.canvas, 0, 0)
    },
  },
  {
    id: 'ripples',
    name: 'Ripples',
    zoom: 1.18,
    sample: tapAt(0.5),
    spacing: 2.6,
    minSpacing: 22,
    sound: { name: 'bubble', gap: 0.08, pitch: [0.5, 0.9], gain: 0.6 },
    dab(ctx, env, _st, p) {
      // Rings grow in equal steps and fade outwards: at size 10 the radii are 10, 20 and 30, with
      // an opacity of 0.74, 0.48 and 0.22.
      for (let i = 1; i <= 3; i++) {
        disc(ctx, p.x, p.y, (env.size * 0.5 + 5) * i)
        pen(ctx, alpha(env.color, 1 - 0.26 * i), Math.max(1.5, env.size * 0.2))
        ctx.stroke()
      }
    },
  },
  {
    id: 'fireworks',
    name: 'Fireworks',
    zoom: 0.85,
    sample: tapAt(0.5),
    spacing: 5,
    minSpacing: 60,
    sound: { name: 'sparkle', gap: 0.12, gain: 0.8 },
    sparkles: true,
    dab(ctx, env, _st, p) {
      const reach = env.size * 2 + 26
      const turn = rand(TAU)
      // Picked once, outside the loop, so that a burst has a single colour and only its tips are
      // yellow.
      const color = pick([env.color, ...PARTY.slice(0, 6)])
      for (let i = 0; i < 14; i++) {
        const x = Math.cos(turn + (i * TAU) / 14)
        const y = Math.sin(turn + (i * TAU) / 14)
        // Each ray has its own length, 32 to 46 at size 10, and starts at 0.3 of it, which leaves
        // the middle of the burst open.
        const far = reach * rand(0.7, 1)
        pen(ctx, color, Math.max(1.5, env.size * 0.14))
        line(ctx, p.x + x * far * 0.3, p.y + y * far * 0.3, p.x + x * far, p.y + y * far)
        ctx.fillStyle = '#ffe14d'
        disc(ctx, p.x + x * far, p.y + y * far, Math.max(2, env.size * 0.16))
        ctx.fill()
      }
    },
  },
  {
    id: 'splatter',
    name: 'Splat!',
    zoom: 1.1,
    sample: tapAt(0.5),
    spacing: 3,
    minSpacing: 30,
    sound: { name: 'splat', gap: 0.1, pitch: [0.9, 1.5], gain: 0.5 },
    dab(ctx, env, _st, p) {
      const r = env.size * 0.9 + 8
      const on = (angle: number, far: number) =>
        [p.x + Math.cos(angle) * far, p.y + Math.sin(angle) * far] as const
      const step = TAU / 9
      ctx.fillStyle = env.color
      ctx.beginPath()
      ctx.moveTo(...on(0, r * rand(0.7, 1.5)))
      // Nine curves, one to each tip, the last of them back at the starting angle. The control
      // points lie halfway between tips and only 0.5 r out, which pulls the edge in and makes the
      // arms.
      for (let i = 1; i < 10; i++) {
        ctx.quadraticCurveTo(...on((i - 0.5) * step, r * 0.5), ...on(i * step, r * rand(0.7, 1.5)))
      }
      ctx.fill()
      pen(ctx, env.color, r * 0.3) // wet paint has round tips
      ctx.stroke()
      for (let i = 0; i < 7; i++) {
        disc(ctx, ...on(rand(TAU), r * rand(1.5, 2.8)), r * rand(0.08, 0.26))
        ctx.fill()
      }
    },
  },
  {
    id: 'drip',
    name: 'Drippy paint',
    zoom: 1.05,
    sample: level(0.18, 0.12),
    loop: 'soft',
    spacing: 1.1,
    minSpacing: 10,
    stride: 0.15,
    minStride: 2,
    seg(ctx, env, _st, s) {
      strokePiece(ctx, s, env.size, env.color)
    },
    dab(ctx, env, _st, p) {
      // Nearly half of the dabs let nothing run down, so the drips are unevenly spaced along the
      // line that `seg` draws.
      if (rand() < 0.45) return false
      const end = p.y + env.size * rand(1, 4) + 10
      const width = Math.max(2.5, env.size * rand(0.22, 0.4))
      pen(ctx, env.color, width)
      line(ctx, p.x, p.y, p.x, end)
      ctx.fillStyle = env.color
      disc(ctx, p.x, end, width * 0.85)
      ctx.fill()
    },
  },
  {
    id: 'scales',
    name: 'Dragon scales',
    sample: straight(0.26, 0.7, 0.76, 0.3),
    aimed: true,
    minStride: 7,
    spacing: 0.62,
    minSpacing: 7,
    sound: { name: 'tick', gap: 0.05, pitch: [0.6, 0.9], gain: 1.2 },
    dab(ctx, env, st, p, angle) {
      const r = env.size * 0.6 + 5
      // Scales go down three abreast, at -0.9 r, 0 and 0.9 r across the stroke, so neighbours
      // overlap. As the shades alternate by two and the places by three, each place gets the other
      // shade on its next turn.
      const { x, y } = besides(p, angle, ((st.n % 3) - 1) * 0.9 * r)
      const color = st.n % 2 ? env.color : shade(env.color, 0.1)
      ball(ctx, x, y, r, color, shade(env.color, -0.3), Math.max(1.4, r * 0.16))
    },
  },
  {
    id: 'music',
    name: 'Music notes',
    zoom: 1.3,
    sample: tapAt(0.5),
    spacing: 2.3,
    minSpacing: 22,
    sound: { name: 'plink', gap: 0.09, pitch: [0.5, 1.6], gain: 0.5 },
    dab(ctx, env, _st, p) {
      const x = p.x + rand(-0.5, 0.5) * env.size
      const y = p.y + rand(-0.8, 0.8) * env.size
      at(ctx, x, y, rand(-0.35, 0.35), () => {
        // The note is drawn in fixed units and scaled as a whole, pen included: at size 10 the
        // scale is 1.4 and the stem about 4.8 wide. `at` undoes the scale.
        const k = env.size * 0.07 + 0.7
        ctx.scale(k, k)
        ctx.fillStyle = env.color
        ellipse(ctx, -5, 10, 8, 6, -0.35)
        ctx.fill()
        pen(ctx, env.color, 3.4)
        ctx.beginPath()
        ctx.moveTo(2, 9)
        ctx.lineTo(2, -18)
        ctx.quadraticCurveTo(10, -14, 13, -4)
        ctx.stroke()
      })
    },
  },
  {
    id: 'letters',
    name: 'A B C',
    zoom: 1.2,
    sample: straight(0.2, 0.3, 0.84, 0.72),
    spacing: 1.7,
    minSpacing: 20,
    sound: { name: 'type', gap: 0.06, pitch: [0.8, 1.4], gain: 1 },
    dab(ctx, env, st, p) {
      // Dab 0 is A and 25 is Z, and 26 starts again at A.
      const letter = String.fromCharCode(65 + (st.n % 26))
      const height = Math.round(env.size * 1.5 + 16)
      at(ctx, p.x, p.y, rand(-0.25, 0.25), () => {
        ctx.font = `${height}px "Titan One", "Fredoka", sans-serif`
        ctx.textAlign = 'center'
        ctx.textBaseline = 'middle'
        // The outline goes first, as the fill then covers its inner half and the letter keeps its
        // shape. At size 10 the letter is 31 high and its outline about 5, of which half stays in
        // sight.
        pen(ctx, INK, Math.max(3, height * 0.16))
        ctx.strokeText(letter, 0, 0)
        ctx.fillStyle = env.color
        ctx.fillText(letter, 0, 0)
      })
    },
  },
  {
    id: 'pinwheel',
    name: 'Pinwheel',
    zoom: 0.7,
    everywhere: true,
    loop: 'sing',
    stride: 0.1,
    minStride: 2,
    seg(ctx, env, _st, s) {
      const [hue] = rgbToHsl(...hexToRgb(env.color))
      for (let k = 0; k < 8; k++) {
        // The copy under the finger keeps the chosen colour exactly. The other seven step round
        // the hues by 45 with a set strength and lightness, so they are bright even when the
        // chosen colour is black or grey.
        const color = k ? hslToHex(hue + k * 45, 0.9, 0.55) : env.color
        aroundMiddle(ctx, env, (k * TAU) / 8, 1, () =>
          strokePiece(ctx, s, Math.max(1.5, env.size * 0.6), color),
        )
      }
    },
  },
  {
    id: 'quad',
    name: 'Four mirrors',
    zoom: 0.8,
    everywhere: true,
    loop: 'scribble',
    stride: 0.15,
    minStride: 2,
    seg(ctx, env, _st, s) {
      // Two turns, each plain and mirrored, make the four copies. Their width follows the
      // pressure, with no floor.
      for (const turn of [0, Math.PI]) {
        for (const side of [1, -1] as const) {
          aroundMiddle(ctx, env, turn, side, () => strokePiece(ctx, s, env.size * s.pressure, env.color))
        }
      }
    },
  },
  {
    id: 'gumballs',
    name: 'Gumballs',
    zoom: 0.85,
    spacing: 1.12,
    minSpacing: 10,
    sound: { name: 'pop', gap: 0.05, pitch: [0.8, 1.9], gain: 0.4 },
    dab(ctx, env, st, p) {
      const r = env.size * 0.6 + 4
      const color = RAINBOW[st.n % 6]
      ball(ctx, p.x, p.y, r, color, shade(color, -0.25), Math.max(1.2, r * 0.14))
      shine(ctx, p.x - r * 0.32, p.y - r * 0.34, r * 0.24)
    },
  },
  {
    id: 'galaxy',
    name: 'Galaxy',
    sample: straight(0.22, 0.78, 0.78, 0.22),
    loop: 'hum',
    spacing: 0.4,
    minSpacing: 6,
    dab(ctx, env, st, p) {
      const r = env.size * 1.2 + 10
      const cloud = ctx.createRadialGradient(p.x, p.y, 0, p.x, p.y, r)
      cloud.addColorStop(0, 'rgba(43, 24, 110, 0.9)')
      cloud.addColorStop(0.6, alpha(env.color, 0.35))
      // Fully clear at the rim, and a gradient keeps its last colour beyond it, so the corners of
      // the square filled below do not show.
      cloud.addColorStop(1, alpha(env.color, 0))
      ctx.fillStyle = cloud
      ctx.fillRect(p.x - r, p.y - r, r * 2, r * 2)

      // Stars come out only where no more clouds will cover them.
      st.trail ??= []
      // A queue of the newest places. The first five dabs only add to it; from the sixth on, the
      // oldest is taken out and gets its stars. The last five places of a stroke stay without any.
      st.trail.push(p)
      if (st.trail.length <= 5) return
      const old = st.trail.shift()!
      for (let i = 0; i < 2; i++) {
        const angle = rand(TAU)
        // The square root spreads the stars evenly over the disc; a plain random distance would
        // crowd them in the middle.
        const far = 0.7 * r * Math.sqrt(rand())
        const x = old.x + Math.cos(angle) * far
        const y = old.y + Math.sin(angle) * far
        ctx.fillStyle = pick([WHITE, '#fff3b0', '#bfeaff'])
        if (rand() < 0.25) tracePoly(ctx, starPoints(x, y, rand(3, 6), 1.2, 4, rand(TAU)))
        else disc(ctx, x, y, rand(0.8, 2))
        ctx.fill()
      }
    },
  },
  {
    id: 'crystals',
    name: 'Crystals',
    zoom: 1.4,
    sample: level(0.76, 0.28),
    spacing: 1.2,
    minSpacing: 12,
    sound: { name: 'plink', gap: 0.07, pitch: [1.4, 2.2], gain: 0.35 },
    sparkles: true,
    dab(ctx, env, _st, p) {
      const tall = env.size * rand(1.2, 2.2) + 10
      const wide = tall * rand(0.28, 0.42)
      at(ctx, p.x + rand(-0.4, 0.4) * env.size, p.y, rand(-0.6, 0.6), () => {
        tracePoly(ctx, [
          [0, -tall],
          [wide, -tall * 0.55],
          [wide * 0.8, tall * 0.25],
          [-wide * 0.8, tall * 0.25],
          [-wide, -tall * 0.55],
        ])
        ctx.fillStyle = tint(env, 0.05, 0.25)
        ctx.fill()
        pen(ctx, shade(env.color, -0.3), Math.max(1.3, tall * 0.05))
        ctx.stroke()
        // Only the colour changes, so the facets keep the width of the outline. One runs from tip
        // to foot, and the others join the shoulders to it.
        ctx.strokeStyle = 'rgba(255,255,255,0.8)' // facets
        ctx.beginPath()
        ctx.moveTo(0, -tall)
        ctx.lineTo(0, tall * 0.25)
        ctx.moveTo(-wide, -tall * 0.55)
        ctx.lineTo(0, -tall * 0.3)
        ctx.lineTo(wide, -tall * 0.55)
        ctx.stroke()
      })
    },
  },
  {
    id: 'spiro',
    name: 'Curly wurly',
    zoom: 0.75,
    sample: level(0.5, 0.16),
    loop: 'sing',
    seg(ctx, env, st, s) {
      const r = env.size * 1.1 + 8
      pen(ctx, env.color, Math.max(1.5, env.size * 0.26))
      ctx.beginPath()
      // Carries on from where the last piece left the curl. On the first piece there is no such
      // point, and the first `lineTo` starts the path instead.
      if (st.curl) ctx.moveTo(st.curl.x, st.curl.y)
      for (const part of split(s, 2)) {
        // The turn is kept between pieces so that the loops run on without a jump. A bigger pen
        // turns more slowly: at size 10 each unit of `part.d` adds about 0.17 radians, a full loop
        // in about 38.
        st.turn = (st.turn ?? 0) + (part.d * 0.2) / (1 + env.size * 0.02)
        st.curl = { x: part.to.x + Math.cos(st.turn) * r, y: part.to.y + Math.sin(st.turn) * r }
        ctx.lineTo(st.curl.x, st.curl.y)
      }
      ctx.stroke()
    },
  },
  {
    id: 'bricks',
    name: 'Brick wall',
    // biome-ignore format: corners read best in a row
    sample: [[0.1, 0.25], [0.9, 0.25], [0.8, 0.42], [0.2, 0.42], [0.1, 0.58], [0.9, 0.58], [0.8, 0.75], [0.2, 0.75]],
    spacing: 0.4,
    minSpacing: 5,
    sound: { name: 'stamp', gap: 0.07, pitch: [1.1, 1.5], gain: 0.4 },
    dab(ctx, env, st, p) {
      // A whole number, so that the bricks sit on a regular grid fixed to the sheet and not to the
      // stroke. Separate strokes of one size therefore line up.
      const h = Math.max(12, Math.round(env.size * 1.1))
      const row = Math.floor(p.y / h)
      // Odd rows move by h, half a brick. With h at 12, the point (50, 30) is in row 2, column 2,
      // a brick from x = 48 to 72; (50, 40) is in row 3, column 1, from 36 to 60.
      const shift = row % 2 ? h : 0
      const column = Math.floor((p.x - shift) / (2 * h))
      const brick = `${column},${row}`
      st.laid ??= new Set()
      // Dabs come closer together than bricks, so most places are met repeatedly. Without this, a
      // brick would be painted over each time in a new random tint.
      if (st.laid.has(brick)) return false
      st.laid.add(brick)
      ctx.beginPath()
      ctx.rect(column * 2 * h + shift + 1.5, row * h + 1.5, 2 * h - 3, h - 3)
      ctx.fillStyle = tint(env, -0.05, 0.05)
      ctx.fill()
      pen(ctx, shade(env.color, -0.3), Math.max(1.5, h * 0.1))
      ctx.stroke()
    },
  },
]
