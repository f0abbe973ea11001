// The small creatures of the garden, in book order.
import type { BugBodies, BugSettings } from '../bug/settings'
import type { CritterSpec } from '../plans'
import { INKY } from './families'

/** Whiter than any coat. */
const WHITE = '#ffffff'

const SPOTS = [[-0.5, 0.42, 12], [0.05, 0.56, 14], [0.56, 0.34, 12], [-0.08, 0.12, 9]] as const

function bug<Body extends keyof BugBodies>(
  body: Body,
  id: string,
  name: string,
  settings?: BugBodies[Body] & { fur?: string },
) {
  return { plan: 'bug', body, id, name, ...settings } as BugSettings<Body> & { id: string; name: string }
}

export const BUGS: readonly CritterSpec[] = [
  bug('butterfly', 'butterfly', 'Orange butterfly', { wing: '#ff9a2a', edge: INKY, veins: INKY, spots: WHITE }),
  bug('butterfly', 'butterfly-blue', 'Blue butterfly', {
    wing: '#3fa8ff', lower: '#6fc8ff', edge: INKY, spots: WHITE,
  }),
  bug('butterfly', 'butterfly-yellow', 'Yellow butterfly', {
    wing: '#ffe14d', edge: INKY, bar: INKY, tails: true, spots: '#3f8fe0',
  }),
  bug('butterfly', 'butterfly-red', 'Red butterfly', { wing: '#e8483a', edge: '#6b3a2a', eyes: '#ffe14d' }),
  bug('butterfly', 'butterfly-white', 'White butterfly', {
    wing: '#fbfaf5', lower: '#fff9d9', edge: '#c9c4d4', fur: '#5a5868', eyes: '#5a5868',
  }),
  bug('butterfly', 'butterfly-pink', 'Pink butterfly', {
    wing: '#ff8fc4', lower: '#ffc2e0', edge: '#8f5bff', spots: WHITE,
  }),
  bug('butterfly', 'moth', 'Moth', {
    moth: true, wing: '#b08a62', lower: '#d9b88f', edge: '#7a5a3c', eyes: '#f1e3c8', fur: '#8a6a4a',
  }),

  bug('flyer', 'bee', 'Bee', { fur: '#ffd23f', fuzz: '#f0b82a', stripes: INKY, sting: true }),
  bug('flyer', 'bumblebee', 'Bumblebee', {
    fur: '#ffc21f', fuzz: INKY, head: INKY, stripes: INKY, stripeAt: [18, 54], rump: WHITE,
  }),
  bug('flyer', 'fly', 'Fly', { fur: '#5a5868', fuzz: '#4a4658', eye: '#e8483a', stripes: '#817e94', knob: false }),
  bug('flyer', 'firefly', 'Firefly', { fur: '#4a3a44', head: '#e8483a', shell: '#8a3a2a', glow: true }),

  bug('beetle', 'ladybird', 'Ladybird', { shell: '#e8383a', cheeks: WHITE, spots: SPOTS }),
  bug('beetle', 'ladybird-yellow', 'Yellow ladybird', { shell: '#ffd23f', cheeks: WHITE, spots: SPOTS }),
  bug('beetle', 'beetle', 'Green beetle', { shell: '#2fbf6a', fur: '#1f5a3a', shine: '#9bf0b8', long: 1.1 }),
  bug('beetle', 'beetle-blue', 'Blue beetle', {
    shell: '#3f6be0', fur: '#2a2f5a', shine: '#9fc0ff', long: 1.25,
    spots: [[-0.56, 0.3, 9], [0, 0.2, 10], [0.06, 0.78, 8], [0.6, 0.3, 9]],
  }),
  bug('beetle', 'stag-beetle', 'Stag beetle', {
    shell: '#6b3a2a', fur: '#3d2a22', jaws: '#8a4a2a', shine: '#a86a4a', long: 1.2,
  }),
  bug('beetle', 'rhino-beetle', 'Rhino beetle', {
    shell: '#5a4a3a', fur: '#3a2f28', horn: '#3a2f28', shine: '#8a7a6a', long: 1.15,
  }),

  bug('ant', 'ant', 'Ant'),
  bug('ant', 'ant-red', 'Red ant', { fur: '#c8532e' }),
  bug('spider', 'spider', 'Spider'),
  bug('spider', 'spider-garden', 'Garden spider', { fur: '#c98d52', head: '#a8743a', mark: '#fff3dd' }),
  bug('caterpillar', 'caterpillar', 'Caterpillar', { dots: '#ffe14d' }),
  bug('caterpillar', 'caterpillar-fuzzy', 'Fuzzy caterpillar', {
    fur: '#e09a3c', stripe: '#3d3a4e', head: '#3d3a4e', fuzzy: true,
  }),
  bug('caterpillar', 'centipede', 'Centipede', {
    fur: '#e0762a', stripe: '#c8602a', head: '#c8532e', n: 11, r: 17, gap: 25, legs: true, arch: 0, wave: 9,
  }),
  { id: 'snail-garden', name: 'Garden snail', plan: 'odd', body: 'snail', fur: '#d9c9a0', shell: '#ffd23f' },
  { id: 'worm', name: 'Worm', plan: 'odd', body: 'worm' },

  bug('dragonfly', 'dragonfly', 'Dragonfly'),
  bug('dragonfly', 'dragonfly-red', 'Red dragonfly', { fur: '#e8483a', eye: '#ffb020' }),
  bug('hopper', 'grasshopper', 'Grasshopper'),
  bug('hopper', 'cricket', 'Cricket', { fur: '#6b4a34', belly: '#a8825a', wing: '#5a3d2b', back: true }),
  bug('mantis', 'mantis', 'Praying mantis'),
  bug('stick', 'stick-insect', 'Stick insect'),
]
