// The arithmetic under the voices: a Fourier transform and repeatable chance.

/** How many samples the transform takes. */
export const SIZE = 1024

const BITS = Math.log2(SIZE)
const cosines = Float64Array.from({ length: SIZE / 2 }, (_, i) => Math.cos((2 * Math.PI * i) / SIZE))
const sines = Float64Array.from({ length: SIZE / 2 }, (_, i) => Math.sin((2 * Math.PI * i) / SIZE))
const mirrored = Uint16Array.from({ length: SIZE }, (_, i) => {
  let out = 0
  for (let bit = 0; bit < BITS; bit++) if ((i >> bit) & 1) out |= 1 << (BITS - 1 - bit)
  return out
})

/** Transforms SIZE complex numbers in place; backwards it divides by SIZE. */
export function transform(re: Float64Array, im: Float64Array, backwards = false) {
  for (let i = 0; i < SIZE; i++) {
    const j = mirrored[i]
    if (j <= i) continue
    ;[re[i], re[j]] = [re[j], re[i]]
    ;[im[i], im[j]] = [im[j], im[i]]
  }
  for (let half = 1; half < SIZE; half *= 2) {
    const stride = SIZE / half / 2
    for (let k = 0; k < half; k++) {
      const wr = cosines[k * stride]
      const wi = backwards ? sines[k * stride] : -sines[k * stride]
      for (let a = k; a < SIZE; a += 2 * half) {
        const b = a + half
        const xr = re[b] * wr - im[b] * wi
        const xi = re[b] * wi + im[b] * wr
        re[b] = re[a] - xr
        im[b] = im[a] - xi
        re[a] += xr
        im[a] += xi
      }
    }
  }
  if (!backwards) return
  for (let i = 0; i < SIZE; i++) {
    re[i] /= SIZE
    im[i] /= SIZE
  }
}

/** The same chance every time, so that the same words always give the same sound. */
export function chance() {
  let state = 7
  const uniform = () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    return (state >>> 0) / 2 ** 32
  }
  const normal = () => {
    let sum = 0
    for (let i = 0; i < 6; i++) sum += uniform()
    return (sum - 3) * Math.SQRT2
  }
  return { uniform, normal }
}
