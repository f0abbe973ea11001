// Arithmetic that every room needs.

export const TAU = Math.PI * 2

export const clamp = (v: number, lo: number, hi: number) => Math.min(Math.max(v, lo), hi)
export const lerp = (a: number, b: number, u: number) => a + (b - a) * u
/** From 0 to 1 with a gentle start and end. */
export const ease = (u: number) => u * u * (3 - 2 * u)
