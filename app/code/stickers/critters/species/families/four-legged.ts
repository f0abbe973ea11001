// The families of four-legged animals.
import type { QuadSettings } from '../../quad/settings'
import { BROWN, CREAM, GINGER, GOLD, PINK, WHITE } from './coats'

// ---------------------------------------------------------------- hunters

export const DOG: QuadSettings = {
  fur: GOLD,
  body: { len: 124, front: 44, back: 38 },
  legs: { len: 78, w: 17, thigh: 1.6 },
  neck: { len: 46, ang: 42, w0: 30, w1: 24, blend: true },
  head: { r: 31, muzzle: { len: 38, drop: 12, r0: 0.66, r1: 0.48 }, nose: 'dot' },
  ears: { type: 'flop', size: 0.9 },
  tail: { type: 'whip' },
}

export const CAT: QuadSettings = {
  fur: GINGER,
  body: { len: 90, front: 35, back: 37 },
  legs: { len: 56, w: 14, thigh: 1.5 },
  neck: { len: 36, ang: 36, w0: 26, w1: 22, blend: true },
  head: {
    r: 36, long: 1.05, muzzle: { len: 20, drop: 16, r0: 0.6, r1: 0.4, gape: 0.8 }, nose: 'pink', whiskers: true,
  },
  ears: { type: 'point', size: 0.85 },
  tail: { type: 'cat' },
}

export const BIG_CAT: QuadSettings = {
  fur: '#e8b04a',
  body: { len: 136, front: 46, back: 42 },
  legs: { len: 70, w: 19, thigh: 1.6 },
  neck: { len: 48, ang: 32, w0: 36, w1: 30, blend: true },
  head: { r: 36, muzzle: { len: 30, drop: 14, r0: 0.68, r1: 0.5 }, nose: 'dot', noseColor: '#7a3b22' },
  ears: { type: 'round', size: 0.7 },
  tail: { type: 'lion' },
}

export const FOX: QuadSettings = {
  fur: '#f08a2e',
  body: { len: 108, front: 36, back: 34 },
  legs: { len: 62, w: 13, thigh: 1.6 },
  neck: { len: 42, ang: 38, w0: 26, w1: 22, blend: true },
  head: { r: 30, muzzle: { len: 40, drop: 12, r0: 0.62, r1: 0.3 }, nose: 'dot' },
  ears: { type: 'point', size: 1.05 },
  tail: { type: 'bushy' },
}

export const BEAR: QuadSettings = {
  fur: BROWN,
  body: { len: 110, front: 58, back: 60, arch: 6 },
  legs: { len: 54, w: 28, thigh: 1.35, gap: 30 },
  neck: { len: 50, ang: 22, w0: 46, w1: 38, blend: true },
  head: { r: 40, muzzle: { len: 36, drop: 16, r0: 0.66, r1: 0.46, color: '#d9b88f' }, nose: 'dot' },
  ears: { type: 'round', size: 0.8 },
  tail: { type: 'stub' },
}

export const WEASEL: QuadSettings = {
  fur: BROWN,
  body: { len: 126, front: 29, back: 33, arch: 14, sag: -5 },
  legs: { front: 26, hind: 30, w: 14, thigh: 1.5 },
  neck: { len: 54, ang: 40, w0: 25, w1: 21, blend: true },
  head: { r: 24, muzzle: { len: 24, drop: 10, r0: 0.72, r1: 0.4 }, nose: 'dot', whiskers: true },
  ears: { type: 'round', size: 0.6 },
  tail: { type: 'point' },
}

// ---------------------------------------------------------------- on hooves

export const HORSE: QuadSettings = {
  fur: '#b0703a',
  sit: 'lie',
  body: { len: 150, front: 50, back: 50, sag: 5 },
  legs: { len: 112, w: 18, thigh: 1.7, foot: 'hoof' },
  neck: { len: 84, ang: 54, w0: 36, w1: 21, blend: true },
  head: { r: 25, muzzle: { len: 58, drop: 50, r0: 0.92, r1: 0.66 }, nose: 'nostril', eye: { at: [-0.1, -0.2] } },
  ears: { type: 'point', size: 0.8, tall: 1.1 },
  tail: { type: 'hair' },
  mane: { type: 'horse' },
}

export const COW: QuadSettings = {
  fur: WHITE,
  sit: 'lie',
  body: { len: 150, front: 54, back: 56, sag: 8 },
  legs: { len: 74, w: 19, thigh: 1.5, foot: 'hoof' },
  neck: { len: 58, ang: 24, w0: 40, w1: 28, blend: true },
  head: { r: 28, muzzle: { len: 46, drop: 40, r0: 0.95, r1: 0.76, tip: PINK }, nose: 'nostril' },
  ears: { type: 'leaf', size: 0.9 },
  horns: { type: 'cow' },
  tail: { type: 'tuft' },
}

export const PIG: QuadSettings = {
  fur: PINK,
  body: { len: 120, front: 54, back: 56, sag: 8 },
  legs: { len: 44, w: 22, thigh: 1.3, foot: 'hoof', footColor: '#b5727f' },
  neck: { len: 48, ang: 18, w0: 44, w1: 34, blend: true },
  head: { r: 40, muzzle: { len: 44, drop: 10, r0: 0.72, r1: 0.46 }, nose: 'pig' },
  ears: { type: 'fold', size: 1.15 },
  tail: { type: 'pig', size: 1.4 },
}

export const SHEEP: QuadSettings = {
  fur: CREAM,
  sit: 'lie',
  body: { len: 104, front: 46, back: 48, color: WHITE },
  legs: { len: 50, w: 14, thigh: 1.1, foot: 'hoof' },
  neck: { len: 42, ang: 30, w0: 30, w1: 22, color: WHITE },
  head: {
    r: 24, muzzle: { len: 34, drop: 34, r0: 0.85, r1: 0.62 }, nose: 'nostril', tuft: { color: WHITE, size: 1.1 },
  },
  ears: { type: 'leaf', size: 0.9 },
  tail: { type: 'lamb', color: WHITE },
  wool: { size: 15 },
}

export const GOAT: QuadSettings = {
  fur: WHITE,
  sit: 'lie',
  body: { len: 110, front: 42, back: 40 },
  legs: { len: 64, w: 14, thigh: 1.5, foot: 'hoof' },
  neck: { len: 50, ang: 48, w0: 26, w1: 19, blend: true },
  head: { r: 22, muzzle: { len: 36, drop: 36, r0: 0.86, r1: 0.6 }, nose: 'nostril', beard: true },
  ears: { type: 'leaf', size: 0.9 },
  horns: { type: 'goat' },
  tail: { type: 'stub' },
}

export const DEER: QuadSettings = {
  fur: '#c58a4f',
  sit: 'lie',
  body: { len: 116, front: 40, back: 42 },
  legs: { len: 96, w: 12, thigh: 1.7, foot: 'hoof' },
  neck: { len: 70, ang: 62, w0: 26, w1: 17, blend: true },
  head: { r: 21, muzzle: { len: 38, drop: 30, r0: 0.85, r1: 0.5 }, nose: 'dot', noseSize: 0.8 },
  ears: { type: 'leaf', size: 1, lean: -40 },
  tail: { type: 'stub', color: WHITE },
  marks: [{ type: 'belly', color: CREAM, depth: 0.3 }],
}

export const LLAMA: QuadSettings = {
  fur: WHITE,
  sit: 'lie',
  body: { len: 104, front: 44, back: 44 },
  legs: { len: 84, w: 15, thigh: 1.5, foot: 'hoof' },
  neck: { len: 92, ang: 76, w0: 28, w1: 19, blend: true },
  head: { r: 20, muzzle: { len: 34, drop: 24, r0: 0.85, r1: 0.6 }, nose: 'nostril' },
  ears: { type: 'point', size: 1, tall: 1.3, wide: 0.8, lean: -0.05 },
  tail: { type: 'stub' },
}

// ---------------------------------------------------------------- nibblers

export const RABBIT: QuadSettings = {
  fur: '#b89a7a',
  body: { len: 74, front: 38, back: 48, arch: 6 },
  legs: {
    front: 25, hind: 13, w: 15, thigh: 1.3, hindW: 1.25, haunch: true, foot: 'long', footLen: 24,
    toes: true, fore: { foot: 'paw' },
  },
  neck: { len: 38, ang: 30, w0: 30, w1: 26, blend: true },
  head: { r: 30, muzzle: { len: 20, drop: 12, r0: 0.68, r1: 0.46, gape: 0.8 }, nose: 'pink', whiskers: true },
  ears: { type: 'long', size: 1.25 },
  tail: { type: 'puff', color: WHITE },
}

export const MOUSE: QuadSettings = {
  fur: '#b9bcc9',
  body: { len: 70, front: 40, back: 48, sag: 2 },
  legs: { len: 16, w: 13, thigh: 1.2, color: '#ffc2d6' },
  neck: { len: 40, ang: 8, w0: 36, w1: 26, blend: true },
  head: { r: 30, muzzle: { len: 34, drop: 6, r0: 0.7, r1: 0.22 }, nose: 'pink', whiskers: true },
  ears: { type: 'round', size: 1.5, inner: '#ffc2d6' },
  tail: { type: 'rat', color: '#ffb3cf' },
}

// ---------------------------------------------------------------- from hot lands

export const ELEPHANT: QuadSettings = {
  fur: '#9aa3b5',
  sit: 'lie',
  body: { len: 120, front: 72, back: 68, sag: 4 },
  legs: { len: 76, w: 34, thigh: 1.15, ankle: 1, foot: 'pad', gap: 30, bend: 1.01 },
  neck: { len: 46, ang: 16, w0: 52, w1: 44, blend: true },
  head: {
    r: 50, muzzle: { len: 34, drop: 58, r0: 0.6, r1: 0.36 }, nose: 'none',
    trunk: { len: 96 }, tusks: { len: 40 }, eye: { at: [-0.34, -0.1] },
  },
  ears: { type: 'fan', size: 1.4 },
  tail: { type: 'tuft' },
}

export const LIZARD: QuadSettings = {
  fur: '#5fae4d',
  sit: 'lie',
  body: { len: 116, front: 40, back: 42 },
  legs: { len: 22, w: 19, thigh: 1.6, foot: 'claw', gap: 30, sprawl: true },
  neck: { len: 50, ang: 4, w0: 32, w1: 26, blend: true },
  head: { r: 27, muzzle: { len: 60, drop: 3, r0: 0.86, r1: 0.62, mouth: 0.9 }, nose: 'nostril' },
  tail: { type: 'thick', len: 160, rise: -10 },
}

export const MONKEY: QuadSettings = {
  fur: BROWN,
  body: { len: 76, front: 34, back: 34, arch: 6 },
  legs: { front: 66, hind: 56, w: 13, thigh: 1.3, foot: 'hand', bendF: 1.04 },
  neck: { len: 34, ang: 40, w0: 26, w1: 24 },
  head: {
    r: 33, muzzle: { len: 16, drop: 30, r0: 0.72, r1: 0.56 }, nose: 'nostril',
    marks: [{ type: 'face', color: '#f3d2a6' }],
  },
  ears: { type: 'side', color: '#f3d2a6' },
  tail: { type: 'monkey' },
}
