// Bends a picture around its middle, as if a lens lay on the page.

/** What a lens shows at a distance from the middle: the place at `scale` times the distance, turned by radians. */
export type Bend = (distance: number) => { scale?: number; turn?: number }

/** The lens is worked out for so many steps of each pixel's distance. */
const FINE = 8

/** Fills `to` with what the lens shows of `from`; both hold the 32-bit pixels of pictures of the same size. */
export function bendPixels(from: Uint32Array, to: Uint32Array, width: number, height: number, bend: Bend) {
  const cx = width / 2
  const cy = height / 2
  const along = new Float64Array(Math.ceil(Math.hypot(cx, cy)) * FINE + 1)
  const across = new Float64Array(along.length)
  for (let i = 0; i < along.length; i++) {
    const { scale = 1, turn = 0 } = bend(i / FINE)
    along[i] = scale * Math.cos(turn)
    across[i] = scale * Math.sin(turn)
  }
  for (let y = 0, i = 0; y < height; y++) {
    const dy = y - cy
    for (let x = 0; x < width; x++, i++) {
      const dx = x - cx
      const r = (Math.sqrt(dx * dx + dy * dy) * FINE + 0.5) | 0
      const sx = cx + dx * along[r] - dy * across[r]
      const sy = cy + dx * across[r] + dy * along[r]
      if (sx < 0 || sy < 0 || sx >= width - 1 || sy >= height - 1) {
        to[i] = atEdge(from, width, height, Math.round(sx), Math.round(sy))
        continue
      }
      const left = sx | 0
      const top = sy | 0
      const at = top * width + left
      const a = from[at]
      const b = from[at + 1]
      const c = from[at + width]
      const d = from[at + width + 1]
      // Most of a drawing is even.
      to[i] = a === b && a === c && a === d ? a : mix(a, b, c, d, sx - left, sy - top)
    }
  }
}

/** There is nothing beyond the page. */
const atEdge = (from: Uint32Array, width: number, height: number, x: number, y: number) =>
  x >= 0 && y >= 0 && x < width && y < height ? from[y * width + x] : 0

/** Mixes four neighbours by their nearness; what is see-through adds little of its colour. */
function mix(a: number, b: number, c: number, d: number, u: number, v: number): number {
  const wa = (a >>> 24) * (1 - u) * (1 - v)
  const wb = (b >>> 24) * u * (1 - v)
  const wc = (c >>> 24) * (1 - u) * v
  const wd = (d >>> 24) * u * v
  const alpha = wa + wb + wc + wd
  if (alpha < 0.5) return 0
  const blue =
    wa * ((a >> 16) & 255) + wb * ((b >> 16) & 255) + wc * ((c >> 16) & 255) + wd * ((d >> 16) & 255)
  const green = wa * ((a >> 8) & 255) + wb * ((b >> 8) & 255) + wc * ((c >> 8) & 255) + wd * ((d >> 8) & 255)
  const red = wa * (a & 255) + wb * (b & 255) + wc * (c & 255) + wd * (d & 255)
  const whole = (v: number) => (v + 0.5) | 0
  return (whole(alpha) << 24) | (whole(blue / alpha) << 16) | (whole(green / alpha) << 8) | whole(red / alpha)
}
