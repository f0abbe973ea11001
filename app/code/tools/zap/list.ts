// Every zap, in the order of the buttons.
import { makeCanvas } from '../../core/canvas'
import { H, W } from '../../core/config'
import { LASTING } from '../../model/graphics'
import type { ZapEffect } from './effect'
import { blurred, filtered, glow, shadow, sticker } from './light'
import { colouring, dots, fisheye, lens, poster, ripple, swirl } from './pixels'
import { melt, wind } from './weather'
import { droste, echo, flip, glitch, jumble, popArt, scaled, slide, standing, tilt } from './pieces'
import { frost, gold, rainbow } from './paints'

export const ZAPS: readonly ZapEffect[] = [
  {
    id: 'mirror',
    name: 'Mirror',
    emoji: '🪞',
    sound: 'whoosh',
    run(ctx, src) {
      const half = () => ctx.drawImage(src, 0, 0, W / 2, H, 0, 0, W / 2, H)
      half()
      flip(ctx, -1, 1, half)
    },
  },
  {
    id: 'flipH',
    name: 'Flip sideways',
    emoji: '↔️',
    sound: 'whoosh',
    run: (ctx, src) => flip(ctx, -1, 1, () => ctx.drawImage(src, 0, 0)),
  },
  {
    id: 'flipV',
    name: 'Upside down',
    emoji: '🙃',
    sound: 'slideDown',
    run: (ctx, src) => flip(ctx, 1, -1, () => ctx.drawImage(src, 0, 0)),
  },
  { id: 'hue', name: 'Colour swap', emoji: '🌈', sound: 'magic', run: filtered('hue-rotate(75deg)') },
  { id: 'invert', name: 'Inside out', emoji: '🌗', sound: 'zap', run: filtered('invert(1)') },
  {
    id: 'pixel',
    name: 'Blocky',
    emoji: '🧱',
    sound: 'robot',
    run(ctx, src) {
      const small = makeCanvas(W / 16, H / 16, LASTING)
      small.ctx.imageSmoothingQuality = 'high'
      small.ctx.drawImage(src, 0, 0, W / 16, H / 16)
      ctx.imageSmoothingEnabled = false
      ctx.drawImage(small.canvas, 0, 0, W, H)
    },
  },
  {
    id: 'wavy',
    name: 'Wobbly',
    emoji: '〰️',
    sound: 'boing',
    run(ctx, src) {
      for (let y = 0; y < H; y += 2) ctx.drawImage(src, 0, y, W, 2, Math.sin(y / 34) * 26, y, W, 2)
    },
  },
  {
    id: 'kaleido',
    name: 'Kaleidoscope',
    emoji: '❄️',
    sound: 'sparkle',
    run(ctx, src) {
      const quarter = () => ctx.drawImage(src, 0, 0, W / 2, H / 2, 0, 0, W / 2, H / 2)
      for (const x of [1, -1] as const) for (const y of [1, -1] as const) flip(ctx, x, y, quarter)
    },
  },
  {
    id: 'tiles',
    name: 'Copies',
    emoji: '🔲',
    sound: 'powerup',
    run(ctx, src) {
      for (const x of [0, W / 2]) for (const y of [0, H / 2]) ctx.drawImage(src, x, y, W / 2, H / 2)
    },
  },
  { id: 'blur', name: 'Blurry', emoji: '😵‍💫', sound: 'wind', run: blurred(5) },
  { id: 'shrink', name: 'Shrink', emoji: '🐜', sound: 'slideDown', run: scaled(0.72) },
  { id: 'grow', name: 'Grow', emoji: '🐘', sound: 'slideUp', run: scaled(1.3) },
  { id: 'gray', name: 'Black and white', emoji: '🎞️', sound: 'shutter', run: filtered('grayscale(1)') },
  { id: 'sepia', name: 'Old photo', emoji: '📜', sound: 'shutter', run: filtered('sepia(1) saturate(1.3)') },
  { id: 'glow', name: 'Glow', emoji: '💡', sound: 'magic', run: glow },
  { id: 'shadow', name: 'Shadow', emoji: '🕶️', sound: 'whoosh', run: shadow },
  { id: 'sticker', name: 'Sticker', emoji: '🏷️', sound: 'stamp', run: sticker },
  { id: 'colouring', name: 'Colouring book', emoji: '🖍️', sound: 'snip', prints: true, run: colouring },
  { id: 'poster', name: 'Poster paint', emoji: '🎨', sound: 'splat', run: poster },
  { id: 'swirl', name: 'Swirly', emoji: '🌀', sound: 'slideDown', run: lens(swirl) },
  { id: 'fisheye', name: 'Fish eye', emoji: '🔍', sound: 'boing', run: lens(fisheye) },
  { id: 'ripple', name: 'Ripples', emoji: '💧', sound: 'splash', run: lens(ripple) },
  { id: 'melt', name: 'Melting', emoji: '🍦', sound: 'slideDown', run: melt },
  { id: 'wind', name: 'Windy', emoji: '🍃', sound: 'wind', run: wind },
  { id: 'echo', name: 'Echo', emoji: '📣', sound: 'whoosh', run: echo },
  { id: 'tilt', name: 'Tilt', emoji: '📐', sound: 'slideUp', run: tilt },
  { id: 'slide', name: 'Slide along', emoji: '➡️', sound: 'swish', run: slide },
  { id: 'jumble', name: 'Jumble', emoji: '🧩', sound: 'crumple', run: jumble },
  { id: 'dots', name: 'Dotty', emoji: '🔵', sound: 'bubble', run: dots },
  { id: 'glitch', name: 'Glitch', emoji: '📺', sound: 'robot', run: glitch },
  { id: 'popart', name: 'Pop art', emoji: '🖼️', sound: 'powerup', run: popArt },
  { id: 'rainbowpaint', name: 'Rainbow paint', emoji: '🍭', sound: 'magic', run: rainbow },
  { id: 'gold', name: 'Solid gold', emoji: '🏆', sound: 'coin', run: gold },
  { id: 'frost', name: 'Frozen', emoji: '🧊', sound: 'plink', run: frost },
  { id: 'droste', name: 'Picture in a picture', emoji: '🪆', sound: 'slideDown', prints: true, run: droste },
  { id: 'wide', name: 'Squash', emoji: '🥞', sound: 'boing', run: standing(1.35, 0.7) },
  { id: 'tall', name: 'Stretch', emoji: '🦒', sound: 'slideUp', run: standing(0.72, 1.3) },
]
