// The body of a robot or an alien, with all that is painted, stuck or rusted on it.
import { INK, type Pen } from '../../kit'
import type { RobotPose } from '../poses'
import { SIDES } from '../sheet'
import type { Body, BodyDeco, BodyShape, BodySticker, RobotColors, RobotSpec, Scheme } from '../spec'
import { BODY_INFO, BODY_SHAPES, type BodyBox } from './body-shapes'
import { CHEST, ROWS } from './chests'
import { around, band, FLAT, PINK, polar, rivet, shaped, WHITE, wash, YELLOW } from './pieces'

/** `ink` is for faint lines and rivets. */
type Deco = (g: Pen, B: BodyBox, C: RobotColors, body: Body, ink: string) => void

export const BODY_DECOS: Record<Exclude<BodyDeco, 'plain'>, Deco> = {
  panel(g, { x, top, w, h }, C, { shape }) {
    const half = w * (BODY_INFO[shape].chest[1] + 0.1)
    const height = (shape === 'segmented' ? 0.38 : 0.56) * h
    g.rect(x - half, top + 0.13 * h, 2 * half, height, 12, C.panel, { lw: 3.6, ink: 'rgba(27,16,53,0.5)' })
  },
  bands(g, { x, top, h }, C, { shape, chest }) {
    band(g, x, top + 0.1 * h, Math.max(8, 0.07 * h), C.accent2, 3.6)
    // The lower one is a hem: a gap under it would be a second black line. Low hips have their row on it,
    // and its edge clear of that.
    const hem = shape === 'segmented' && chest.row !== 'none' ? 0.765 : 0.87
    band(g, x, top + hem * h, h, C.accent2, 3.6)
  },
  twoTone: (g, { x, top, h }, C) => band(g, x, top + 0.66 * h, h, C.body2),
  collar: (g, { x, top, h }, C) => band(g, x, top - 12, 12 + 0.15 * h, C.accent),
  seam(g, { x, top, bottom, h }, _, __, ink) {
    g.line([[x, top], [x, bottom]], ink, 3, { alpha: 0.45 })
    for (const down of [0.14, 0.86]) for (const side of SIDES) rivet(g, x + side * 9, top + down * h, ink)
  },
  hazard(g, { x, top, w, h }, _, { chest }) {
    const t = top + (chest.row === 'none' ? 0.8 : 0.87) * h
    band(g, x, t, h, YELLOW)
    g.clip(ctx => ctx.rect(x - w - 12, t + 1, 2 * w + 24, h), () => {
      for (let sx = x - w - 42; sx < x + w + 42; sx += 26)
        g.poly([[sx, t + 60], [sx + 26, t - 4], [sx + 39, t - 4], [sx + 13, t + 60]], INK, FLAT)
    })
  },
  checks(g, { x, top, w, h }, C) {
    const [size, t] = [0.08 * h - 1, top + 0.83 * h]
    const reach = Math.ceil(w / size)
    for (let i = -reach; i < reach; i++) g.rect(x + i * size, i % 2 ? t + size : t, size, size, 0, C.accent2, FLAT)
    g.line([[x - w - 12, t], [x + w + 12, t]], INK, 3.4)
  },
}

/** Four patches, which `v` alone places and sizes. */
function rust(g: Pen, cx: number, cy: number, w: number, h: number, v: number) {
  for (let i = 0; i < 4; i++) {
    const a = 9 * v + 2.4 * i
    const r = 7 + ((31 * v + 5 * i) % 7)
    g.at(cx + Math.cos(a) * w * (0.5 + 0.3 * Math.sin(1.7 * a)), cy + Math.sin(1.3 * a) * h * 0.72, () => {
      g.blob([[-1, -0.5], [-0.2, -1], [1, -0.4], [0.7, 0.7], [-0.4, 0.6]], '#9a5230', wash(0.82))
      g.circle(0.1, 0, 0.28, '#6f3a24', wash(0.7))
    }, { s: r })
  }
}

const DIE_CUT = { lw: 3.2, ink: WHITE }

export const STICKERS: Record<BodySticker, (g: Pen) => void> = {
  star: g => g.star(0, 0, 12, 5.4, 5, YELLOW, DIE_CUT),
  heart: g => g.heart(0, 0, 21, PINK, DIE_CUT),
  flower(g) {
    for (const angle of around(5, 0)) g.circle(...polar(0, 0, 7, angle), 5, WHITE, FLAT)
    g.circle(0, 0, 4.4, YELLOW, FLAT)
  },
  plaster(g) {
    shaped(g, ctx => ctx.roundRect(-14, -6, 28, 12, 6), '#ffd9b0', () => {
      g.rect(-5, -6, 10, 12, 0, '#f3bd8a', FLAT)
    }, { lw: 2.6 })
  },
}

/** Between arm, chest and row, in fractions of the body's half width and height. */
function stickerSpot(shape: BodyShape): readonly [out: number, down: number] {
  if (shape === 'segmented') return [0.68, 0.42]
  return [shape === 'vee' ? 0.48 : BODY_INFO[shape].shoulder[0] < 0.7 ? 0.55 : 0.62, 0.6]
}

/** `neckline` is how far a chin or a collar hides the body: the chest's drawing slips out from under it. */
function drawChest(g: Pen, { shape, chest }: Body, C: RobotColors, { x, top, w, h }: BodyBox, P: RobotPose, neckline: number) {
  const { chest: [down, wide], row: [rowDown, rowWide] } = BODY_INFO[shape]
  const { main, row } = chest
  const [lift, high] = row === 'none' ? [0, 0.26] : [0.03, 0.22]
  const size = Math.min(w * wide, h * high) * chest.size
  const hidden = Math.max(0, neckline - (top + h * (down - lift) - size))
  if (main !== 'none') {
    const half = size - 0.3 * hidden
    // The outlines shrink with a small one, or they would leave no room for its colours.
    const s = Math.min(1, half / 18)
    g.at(x, top + h * (down - lift) + 0.7 * hidden, () => CHEST[main](g, half / s, { ...chest, C, P }), { s })
  }
  if (row !== 'none') g.at(x, top + h * rowDown, () => ROWS[row](g, w * rowWide, C, !P.off))
}

type Bodied = Pick<RobotSpec, 'seed' | 'colors' | 'extras' | 'sticker'> & { scheme?: Scheme; body: Body }

/** `inside` draws clothes: over all but a sticker, and under the body's shine and outline. */
export function drawBody(g: Pen, spec: Bodied, B: BodyBox, P: RobotPose, neckline: number, inside?: () => void) {
  const { body, colors: C, extras, sticker = 'star' } = spec
  const { shape, deco } = body
  const { x, y, top, w, h } = B
  const { shoulder: [wide], hip } = BODY_INFO[shape]
  const ink = spec.scheme === 'neon' ? WHITE : INK // which is lost on the dark paint of a neon robot

  if (shape === 'segmented') g.rect(x - 0.3 * w, y, 0.6 * w, 0.3 * h, 3, C.trim, { lw: 5 })
  shaped(g, ctx => BODY_SHAPES[shape](ctx, B), C.body, () => {
    if (deco !== 'plain') BODY_DECOS[deco](g, B, C, body, ink)
    if (extras.includes('rust')) rust(g, x, y, w, h / 2, (spec.seed % 97) / 97 + 0.1)
    drawChest(g, body, C, B, P, neckline)
    // Below the chin, inside the arms, and on the body also where that is round.
    if (extras.includes('rivets'))
      for (const side of SIDES) {
        rivet(g, x + side * (wide - 0.3) * w, top + 0.2 * h, ink)
        rivet(g, x + side * (hip - 0.22) * w, top + 0.9 * h, ink)
      }
    inside?.()
    const [out, down] = stickerSpot(shape)
    if (extras.includes('sticker')) g.at(x + out * w, top + down * h, () => STICKERS[sticker](g), { rot: 0.3 })
    g.shine(x - 0.5 * wide * w, top + 0.15 * h, 0.22 * w, Math.max(5, 0.06 * h))
  })
}
