// The worker behind the GIF export: turns one picture into one frame of the file.
import { GIFEncoder, quantize } from 'gifenc'
import { serve } from '../core/crew'

export interface GifFrame {
  picture: VideoFrame
  /** The picture before this one; null for the first. */
  before: VideoFrame | null
  /** In hundredths of a second. */
  delay: number
}

type Color = [red: number, green: number, blue: number]

/** The first colour of every frame: here the picture before shows through. */
const SEE_THROUGH: Color = [0, 0, 0]

/** What happens to a frame when its time is over: it stays, so that the next one may let it show. */
const STAY = 1

serve<GifFrame, Uint8Array>(async ({ picture, before, delay }) => {
  const { displayWidth: w, displayHeight: h } = picture
  const now = await pixelsOf(picture)
  // Only pixels that changed get new colours. With a palette for each frame the others would flicker.
  const places = changedPlaces(now, before && (await pixelsOf(before)))
  const colors = new Uint32Array(places.length)
  for (let i = 0; i < places.length; i++) colors[i] = now[places[i]]
  const palette = places.length ? (quantize(sample(colors), 255) as Color[]) : []

  const index = new Uint8Array(now.length)
  paintWith(palette, colors, places, w, index)
  const encoder = GIFEncoder({ auto: false })
  if (!before) encoder.writeHeader()
  encoder.writeFrame(index, w, h, {
    first: !before,
    palette: [SEE_THROUGH, ...palette],
    delay: delay * 10,
    dispose: STAY,
    transparent: before !== null,
    transparentIndex: 0,
  })
  const answer = encoder.bytes()
  return { answer, transfer: [answer.buffer] }
})

async function pixelsOf(picture: VideoFrame): Promise<Uint32Array> {
  const pixels = new Uint32Array(picture.displayWidth * picture.displayHeight)
  await picture.copyTo(pixels, { format: 'RGBA' })
  picture.close()
  return pixels
}

function changedPlaces(now: Uint32Array, before: Uint32Array | null): Uint32Array {
  const places = new Uint32Array(now.length)
  let count = 0
  for (let i = 0; i < now.length; i++) if (!before || now[i] !== before[i]) places[count++] = i
  return places.subarray(0, count)
}

// ---------------------------------------------------------------- colours

/** This many pixels say as much about a picture's colours as all of them, in a fraction of the time. */
const ENOUGH = 80_000

function sample(colors: Uint32Array): Uint8Array {
  const step = Math.ceil(colors.length / ENOUGH)
  if (step < 2) return new Uint8Array(colors.buffer)
  const some = new Uint32Array(Math.floor(colors.length / step))
  for (let i = 0; i < some.length; i++) some[i] = colors[i * step]
  return new Uint8Array(some.buffer)
}

/** How far neighbouring pixels are pushed apart, in colour levels: as far as two palette colours are. */
const SPREAD = 10

/** An 8 by 8 pattern of pushes that add up to nothing: every threshold from 0 to 63 once. */
const PUSH = Float32Array.from({ length: 64 }, (_, i) => {
  let rank = 0
  for (let x = i & 7, y = i >> 3, bit = 0; bit < 3; bit++) {
    rank = rank * 4 + (((x ^ y) >> bit) & 1) * 2 + ((y >> bit) & 1)
  }
  return ((rank + 0.5) / 64 - 0.5) * SPREAD
})

/**
 * Finds each pixel's colour in the palette. What lies between two colours becomes a fine mixture of
 * both, always the same at the same place, so that skies stay smooth and still.
 */
function paintWith(palette: Color[], colors: Uint32Array, places: Uint32Array, w: number, index: Uint8Array) {
  const exact = new Map(palette.map(([r, g, b], i) => [(b << 16) | (g << 8) | r, i + 1]))
  // The nearest palette colour of each cell of 4 by 4 by 4 levels, found when it is first asked for.
  const nearest = new Uint8Array(1 << 18)
  let last = -1
  let lastExact = 0
  for (let i = 0; i < colors.length; i++) {
    const color = colors[i] & 0xffffff
    if (color !== last) {
      last = color
      lastExact = exact.get(color) ?? 0
    }
    const place = places[i]
    if (lastExact) {
      index[place] = lastExact
      continue
    }
    const push = PUSH[((Math.floor(place / w) & 7) << 3) | ((place % w) & 7)]
    const r = level((color & 255) + push)
    const g = level(((color >> 8) & 255) + push)
    const b = level((color >> 16) + push)
    const cell = (r << 12) | (g << 6) | b
    nearest[cell] ||= nearestColor(palette, r * 4 + 2, g * 4 + 2, b * 4 + 2) + 1
    index[place] = nearest[cell]
  }
}

/** One of 64 steps. */
const level = (value: number) => (value < 0 ? 0 : value > 255 ? 63 : value >> 2)

function nearestColor(palette: Color[], r: number, g: number, b: number): number {
  let best = 0
  let least = Number.POSITIVE_INFINITY
  for (let i = 0; i < palette.length; i++) {
    const [pr, pg, pb] = palette[i]
    const distance = (pr - r) ** 2 + (pg - g) ** 2 + (pb - b) ** 2
    if (distance < least) {
      least = distance
      best = i
    }
  }
  return best
}
