// More zaps: photo looks, outlines, lenses, weather, jumbles and precious paints.
import { H, INK, W } from '../../core/config'
import { type Ctx, hexToRgb, makeCanvas, rand, randInt, TAU, tracePoly } from '../../core/util'
import { type Bend, bendPixels } from '../lens'
import { blend, RAINBOW_FADE } from '../patterns'
import type { OldPixels, ZapEffect } from './zap'

type Run = ZapEffect['run']

/** The page's middle. */
const CX = W / 2
const CY = H / 2

export const MORE_EFFECTS: readonly ZapEffect[] = [
  { id: 'gray', name: 'Black and white', emoji: '🎞️', sound: 'shutter', run: filtered('grayscale(1)') },
  { id: 'sepia', name: 'Old photo', emoji: '📜', sound: 'shutter', run: filtered('sepia(1) saturate(1.3)') },
  { id: 'glow', name: 'Glow', emoji: '💡', sound: 'magic', run: glow },
  { id: 'shadow', name: 'Shadow', emoji: '🕶️', sound: 'whoosh', run: shadow },
  { id: 'sticker', name: 'Sticker', emoji: '🏷️', sound: 'stamp', run: sticker },
  { id: 'colouring', name: 'Colouring book', emoji: '🖍️', sound: 'snip', run: colouring },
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
  { id: 'droste', name: 'Picture in a picture', emoji: '🪆', sound: 'slideDown', run: droste },
  { id: 'wide', name: 'Squash', emoji: '🥞', sound: 'boing', run: standing(1.35, 0.7) },
  { id: 'tall', name: 'Stretch', emoji: '🦒', sound: 'slideUp', run: standing(0.72, 1.3) },
]

// ---------------------------------------------------------------- light and shadow

/**
 * Draws strip by strip. What works on a whole layer at a time, as filters do, then only needs a small one, and
 * memory for a large one is dearer than the work done in it.
 */
function inStrips(ctx: Ctx, draw: () => void) {
  for (let y = 0; y < H; y += 60) within(ctx, 0, y, W, 60, draw)
}

function within(ctx: Ctx, x: number, y: number, w: number, h: number, draw: () => void) {
  ctx.save()
  ctx.beginPath()
  ctx.rect(x, y, w, h)
  ctx.clip()
  draw()
  ctx.restore()
}

/** For filters that look at each pixel alone. */
export function filtered(filter: string) {
  return (ctx: Ctx, src: HTMLCanvasElement) =>
    inStrips(ctx, () => {
      ctx.filter = filter
      ctx.drawImage(src, 0, 0)
    })
}

let spare: Ctx | null = null

/** An empty sheet to prepare a picture on; there is only this one. */
function spareSheet(): Ctx {
  spare ??= makeCanvas(W, H, { willReadFrequently: true }).ctx
  spare.clearRect(0, 0, W, H)
  return spare
}

let half: Ctx | null = null

/** A blur costs by the pixel, and nobody sees when it was worked out at half the size. */
function halfSheet(): Ctx {
  half ??= makeCanvas(W / 2, H / 2, { willReadFrequently: true }).ctx
  half.clearRect(0, 0, W, H)
  return half
}

export function blurred(blur: number): Run {
  return (ctx, src) => {
    const small = halfSheet()
    small.filter = `blur(${blur / 2}px)`
    small.drawImage(src, 0, 0, W / 2, H / 2)
    small.filter = 'none'
    ctx.drawImage(small.canvas, 0, 0, W, H)
  }
}

/** Draws only the soft shadow of a picture. */
function haze(ctx: Ctx, src: HTMLCanvasElement, color: string, blur: number, dx = 0, dy = 0) {
  const small = halfSheet()
  small.save()
  small.shadowColor = color
  small.shadowBlur = blur
  small.shadowOffsetX = W // the picture itself stays out of sight, to the left
  small.drawImage(src, -W, 0, W / 2, H / 2)
  small.restore()
  ctx.drawImage(small.canvas, dx, dy, W, H)
}

/** Bright colours in a yellow light inside a pink one. */
function glow(ctx: Ctx, src: HTMLCanvasElement) {
  const lit = spareSheet()
  haze(lit, src, '#ffe14d', 5)
  filtered('saturate(1.7)')(lit, src)
  haze(ctx, lit.canvas, '#ff4bd2', 16)
  ctx.drawImage(lit.canvas, 0, 0)
}

function shadow(ctx: Ctx, src: HTMLCanvasElement) {
  haze(ctx, src, 'rgba(27,16,53,0.45)', 3, 14, 16)
  ctx.drawImage(src, 0, 0)
}

/** A white rim around everything drawn, with a soft shadow under it. */
function sticker(ctx: Ctx, src: HTMLCanvasElement) {
  const rim = spareSheet()
  for (let i = 0; i < 20; i++) {
    const a = (i / 20) * TAU
    // Whole pixels: a picture that lies between them takes ten times as long.
    rim.drawImage(src, Math.round(Math.cos(a) * 10), Math.round(Math.sin(a) * 10))
  }
  rim.globalCompositeOperation = 'source-atop'
  cover(rim, '#ffffff')
  rim.globalCompositeOperation = 'source-over'
  haze(ctx, rim.canvas, 'rgba(27,16,53,0.55)', 2, 4, 6)
  ctx.drawImage(rim.canvas, 0, 0)
  ctx.drawImage(src, 0, 0)
}

// ---------------------------------------------------------------- pixel by pixel

const pixelsOf = (image: ImageData) => new Uint32Array(image.data.buffer)

/** Where a new page is put together pixel by pixel; kept for the next one. */
let block: ImageData | null = null

/** Leaves only dark outlines, ready for the paint bucket. */
function colouring(ctx: Ctx, _src: HTMLCanvasElement, old: OldPixels) {
  const image = old()
  const from = pixelsOf(image)
  const { data } = image
  const differ = (a: number, b: number) => {
    if (from[a] === from[b]) return false
    let sum = 0
    for (let i = 0; i < 4; i++) sum += Math.abs(data[a * 4 + i] - data[b * 4 + i])
    return sum > 110
  }
  block ??= new ImageData(W, H)
  const to = pixelsOf(block).fill(0)
  const [r, g, b] = hexToRgb(INK)
  const ink = 0xff000000 | (b << 16) | (g << 8) | r
  /** The page's outermost pixels stay empty. */
  const mark = (x: number, y: number) => {
    if (x > 0 && y > 0 && x < W - 1 && y < H - 1) to[y * W + x] = ink
  }
  for (let y = 0; y < H - 1; y++) {
    for (let x = 0; x < W - 1; x++) {
      const i = y * W + x
      if (!differ(i, i + 1) && !differ(i, i + W)) continue
      mark(x, y)
      mark(x - 1, y)
      mark(x + 1, y)
      mark(x, y - 1)
      mark(x, y + 1)
    }
  }
  ctx.putImageData(block, 0, 0)
}

/** Only four steps are left of each red, green and blue. */
function poster(ctx: Ctx, _src: HTMLCanvasElement, old: OldPixels) {
  const image = old()
  const { data } = image
  const steps = Uint8Array.from({ length: 256 }, (_, v) => Math.round(v / 85) * 85)
  for (let i = 0; i < data.length; i += 4) {
    if (data[i + 3] === 0) continue
    data[i] = steps[data[i]]
    data[i + 1] = steps[data[i + 1]]
    data[i + 2] = steps[data[i + 2]]
  }
  ctx.putImageData(image, 0, 0)
}

/** Coloured discs in rows, like a page seen through a magnifying glass. */
function dots(ctx: Ctx, _src: HTMLCanvasElement, old: OldPixels) {
  const { data } = old()
  for (let y = 8; y < H; y += 16) {
    for (let x = 8; x < W; x += 16) {
      const i = (y * W + x) * 4
      if (data[i + 3] < 30) continue
      ctx.fillStyle = `rgb(${data[i]},${data[i + 1]},${data[i + 2]})`
      ctx.beginPath()
      ctx.arc(x, y, 7.36, 0, TAU)
      ctx.fill()
    }
  }
}

// ---------------------------------------------------------------- lenses

function lens(bend: Bend): Run {
  return (ctx, _src, old) => {
    block ??= new ImageData(W, H)
    bendPixels(pixelsOf(old()), pixelsOf(block), W, H, bend)
    ctx.putImageData(block, 0, 0)
  }
}

function swirl(r: number) {
  const reach = H * 0.62
  return { turn: r < reach ? (1 - r / reach) ** 2 * 2.6 : 0 }
}

function fisheye(r: number) {
  const reach = H * 0.6
  return { scale: r < reach ? 0.45 + 0.55 * (r / reach) ** 1.4 : 1 }
}

function ripple(r: number) {
  return { scale: 1 + (Math.sin(r / 16) * 9) / (r || 1) }
}

// ---------------------------------------------------------------- weather

/** Narrow strips of the page run down by different lengths. */
function melt(ctx: Ctx, src: HTMLCanvasElement) {
  const [slow, quick] = [rand(TAU), rand(TAU)]
  for (let x = 0; x < W; x += 4) {
    const sag = 70 + 55 * Math.sin(x / 90 + slow) + 30 * Math.sin(x / 31 + quick)
    ctx.drawImage(src, x, 0, 4, H, x, 0, 4, H + Math.max(0, sag))
  }
}

function wind(ctx: Ctx, src: HTMLCanvasElement) {
  for (let i = 14; i > 0; i--) {
    ctx.globalAlpha = 0.32 * (1 - i / 15)
    ctx.drawImage(src, i * 9, 0)
  }
  ctx.globalAlpha = 1
  ctx.drawImage(src, 0, 0)
}

// ---------------------------------------------------------------- the page in pieces and copies

function echo(ctx: Ctx, src: HTMLCanvasElement) {
  for (let i = 4; i > 0; i--) {
    ctx.globalAlpha = 0.55 - 0.1 * i
    ctx.drawImage(src, -26 * i, -18 * i)
  }
  ctx.globalAlpha = 1
  ctx.drawImage(src, 0, 0)
}

function tilt(ctx: Ctx, src: HTMLCanvasElement) {
  ctx.translate(CX, CY)
  ctx.rotate(-0.2)
  ctx.drawImage(src, -CX, -CY)
}

/** What leaves on the right comes back on the left. */
function slide(ctx: Ctx, src: HTMLCanvasElement) {
  ctx.drawImage(src, W / 4, 0)
  ctx.drawImage(src, W / 4 - W, 0)
}

function jumble(ctx: Ctx, src: HTMLCanvasElement) {
  const [w, h] = [W / 4, H / 3]
  const tiles = Array.from({ length: 12 }, (_, i) => i)
  for (let i = tiles.length - 1; i > 0; i--) {
    const j = randInt(0, i)
    ;[tiles[i], tiles[j]] = [tiles[j], tiles[i]]
  }
  const x = (i: number) => (i % 4) * w
  const y = (i: number) => Math.floor(i / 4) * h
  for (const [place, tile] of tiles.entries()) {
    ctx.drawImage(src, x(tile), y(tile), w, h, x(place), y(place), w, h)
  }
}

/** Bands of the page slip sideways, some of them in other colours. */
function glitch(ctx: Ctx, src: HTMLCanvasElement) {
  for (let y = 0; y < H; ) {
    const height = Math.round(rand(8, 46))
    const shift = rand() < 0.55 ? 0 : Math.round(rand(-70, 70))
    const filter = shift && rand() < 0.5 ? `hue-rotate(${randInt(40, 320)}deg)` : 'none'
    within(ctx, 0, y, W, height, () => {
      ctx.filter = filter
      ctx.drawImage(src, shift, 0)
    })
    y += height
  }
}

function popArt(ctx: Ctx, src: HTMLCanvasElement) {
  for (const [x, y, turn] of [
    [0, 0, 0],
    [CX, 0, 90],
    [0, CY, 200],
    [CX, CY, 290],
  ]) {
    within(ctx, x, y, CX, CY, () => {
      ctx.filter = `hue-rotate(${turn}deg) saturate(1.5)`
      ctx.drawImage(src, x, y, CX, CY)
    })
  }
}

function droste(ctx: Ctx, src: HTMLCanvasElement) {
  for (let k = 0; k < 5; k++) {
    const scale = 0.56 ** k
    ctx.drawImage(src, CX - CX * scale, CY - CY * scale, W * scale, H * scale)
  }
}

/** Scaled so that the page still stands on its bottom edge. */
function standing(across: number, down: number): Run {
  return (ctx, src) => ctx.drawImage(src, CX - CX * across, H - H * down, W * across, H * down)
}

// ---------------------------------------------------------------- precious paints

/** Lets `paint` go over the whole page, mixed in by a blend mode, and keeps it only where there is drawing. */
function colourOver(
  ctx: Ctx,
  src: HTMLCanvasElement,
  mode: GlobalCompositeOperation,
  paint: (ctx: Ctx) => void,
) {
  const page = spareSheet()
  page.drawImage(src, 0, 0)
  page.save()
  page.globalCompositeOperation = mode
  paint(page)
  page.globalCompositeOperation = 'destination-in'
  inStrips(page, () => page.drawImage(src, 0, 0))
  page.restore()
  ctx.drawImage(page.canvas, 0, 0)
}

function cover(ctx: Ctx, style: string | CanvasGradient) {
  ctx.fillStyle = style
  ctx.fillRect(0, 0, W, H)
}

function rainbow(ctx: Ctx, src: HTMLCanvasElement) {
  colourOver(ctx, src, 'color', page => cover(page, blend(page, RAINBOW_FADE, 0, 0, W, H)))
}

function gold(ctx: Ctx, src: HTMLCanvasElement) {
  colourOver(ctx, src, 'color', page => {
    cover(page, blend(page, ['#ffd54a', '#f2a900', '#c98a00'], 0, 0, W * 0.6, H))
    page.globalCompositeOperation = 'soft-light'
    page.fillStyle = '#ffffff'
    for (const x of [W * 0.18, W * 0.5, W * 0.82]) {
      tracePoly(page, [
        [x, 0],
        [x + 70, 0],
        [x - 150, H],
        [x - 220, H],
      ])
      page.fill()
    }
  })
}

function frost(ctx: Ctx, src: HTMLCanvasElement) {
  colourOver(ctx, src, 'color', page => {
    cover(page, '#7fd0ff')
    page.globalCompositeOperation = 'source-over'
    cover(page, 'rgba(255,255,255,0.28)')
    page.fillStyle = 'rgba(255,255,255,0.85)'
    for (let i = 0; i < 1400; i++) {
      page.beginPath()
      page.arc(rand(W), rand(H), rand(0.8, 2.6), 0, TAU)
      page.fill()
    }
  })
}
