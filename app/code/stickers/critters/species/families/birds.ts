// The families of birds.
import type { BirdSettings } from '../../bird/settings'
import { CREAM, WHITE } from './coats'

export const SONGBIRD: BirdSettings = {
  plan: 'bird',
  fur: '#8a6a4a',
  body: { len: 112, deep: 86, tilt: 20 },
  head: { r: 34 },
  beak: { type: 'cone', len: 22, deep: 0.5, color: '#4a3a34' },
  tail: { type: 'fan', len: 46, ang: -6 },
  legs: { len: 34, w: 5, color: '#8a5a34', toe: 13 },
}

export const HEN: BirdSettings = {
  plan: 'bird',
  fur: '#b5713a',
  body: { len: 124, deep: 100, tilt: 14 },
  head: { r: 27 },
  neck: { len: 34, ang: 70, w: 30, w0: 60 },
  beak: { type: 'cone', len: 18, deep: 0.5, color: '#ffb020' },
  tail: { type: 'fan', len: 50, ang: -46 },
  legs: { len: 40, w: 6, color: '#ffb020', toe: 15, thigh: true },
  comb: { size: 0.9 },
  wattle: { size: 0.9 },
}

export const DUCK: BirdSettings = {
  plan: 'bird',
  fur: WHITE,
  body: { len: 128, deep: 90, tilt: 12 },
  head: { r: 33 },
  neck: { len: 28, ang: 74, w: 34, w0: 56, bend: 0.06 },
  beak: { type: 'flat', len: 34, deep: 0.9, color: '#ffa41f' },
  tail: { type: 'stub', len: 34, ang: -30 },
  legs: { len: 26, w: 6, color: '#ff8a3d', foot: 'web', toe: 18, at: 0.1 },
}

export const PARROT: BirdSettings = {
  plan: 'bird',
  fur: '#2fbf4a',
  perch: 40,
  body: { len: 116, deep: 82, tilt: 46 },
  head: { r: 36 },
  beak: { type: 'hook', len: 30, deep: 0.9, color: '#4a4658', drop: 0.16 },
  tail: { type: 'long', len: 90 },
  legs: { len: 22, w: 7, color: '#7a7484', toe: 15 },
}

export const OWL: BirdSettings = {
  plan: 'bird',
  fur: '#a8743a',
  body: { len: 104, deep: 96, tilt: 64 },
  head: {
    r: 44, eye: { size: 1.3, white: '#ffd23f', at: [-0.34, -0.06] },
    marks: [{ type: 'disc', color: CREAM, size: 0.6 }],
  },
  beak: { type: 'hook', len: 16, deep: 0.4, color: '#ffb020', drop: 0.34, root: 0.9 },
  tail: { type: 'stub', len: 30 },
  legs: { len: 12, w: 7, toe: 14 },
  tufts: {},
  marks: [{ type: 'belly', color: CREAM, size: 0.5 }, { type: 'speckles', color: '#6b4426' }],
}

export const EAGLE: BirdSettings = {
  plan: 'bird',
  fur: '#6b4a34',
  body: { len: 132, deep: 92, tilt: 46 },
  head: { r: 30, color: WHITE },
  neck: { len: 14, ang: 60, w: 40, color: WHITE },
  beak: { type: 'hook', len: 30, deep: 0.8, color: '#ffc21f' },
  wing: { span: 1.15 },
  tail: { type: 'fan', len: 50, color: WHITE },
  legs: { len: 26, w: 8, color: '#ffc21f', toe: 18, thigh: 1.2 },
}

export const PENGUIN: BirdSettings = {
  plan: 'bird',
  fur: '#34324a',
  fly: false,
  waddle: 5,
  body: { len: 150, deep: 96, tilt: 80 },
  head: { r: 34 },
  beak: { type: 'cone', len: 26, deep: 0.44, color: '#4a4658' },
  wing: { size: 0.74 },
  tail: { type: 'stub', len: 22, ang: -60 },
  legs: { len: 6, w: 7, color: '#ffa41f', foot: 'web', toe: 20, at: -0.02, gap: 26 },
  marks: [{ type: 'front', color: WHITE }],
}

export const WADER: BirdSettings = {
  plan: 'bird',
  fur: '#aab4c8',
  body: { len: 110, deep: 66, tilt: 28 },
  head: { r: 20 },
  neck: { len: 110, ang: 80, w: 16, w0: 34, bend: 0.2 },
  beak: { type: 'cone', len: 56, deep: 0.62, color: '#ffc21f' },
  wing: { span: 1.4 },
  tail: { type: 'stub', len: 30 },
  legs: { len: 120, w: 5, color: '#8a8894', toe: 16 },
}
