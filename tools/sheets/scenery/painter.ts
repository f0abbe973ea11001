// The scene painter's own pieces.
import type { TreeKind } from '../../../app/code/backdrops/painter'
import type { Piece } from '../scenery'

/**
 * The annotation rejects a kind that TreeKind lacks but doesn't notice one left out, so a new kind
 * gets its piece only once it is added here.
 */
const TREES: TreeKind[] = ['round', 'apple', 'autumn', 'blossom', 'poplar', 'bare', 'pine', 'palm', 'bush']

export default [
  ...TREES.map(
    (kind): Piece => ({
      name: `tree ${kind}`,
      size: [260, 265],
      draw: (s, x, y, k) => s.tree(x, y, k, kind),
    }),
  ),
  { name: 'rock', size: [150, 90], draw: (s, x, y, k) => s.rock(x, y, 150 * k, 90 * k) },
  { name: 'house', size: [200, 190], draw: (s, x, y, k) => s.house(x, y, 160 * k, 120 * k) },
  {
    name: 'building',
    size: [140, 220],
    // Shifted left by half the 140 width, so that the piece is centred on x: at x 200 and k 0.5 it
    // starts at 165 and is 70 wide.
    draw: (s, x, y, k) => s.building(x - 70 * k, y, 140 * k, 220 * k, '#b9a3d9'),
  },
  {
    name: 'fence',
    size: [240, 60],
    // The fence runs 110 to each side of x, 220 in all within a size of 240. The gap grows with k
    // too, so the same number of gaps fits at any scale.
    draw: (s, x, y, k) => s.fence(x - 110 * k, x + 110 * k, y, { height: 60 * k, gap: 34 * k }),
  },
  { name: 'flower', size: [60, 45], draw: (s, x, y, k) => s.flower(x, y, k * 1.5) },
  { name: 'cloud', size: [170, 80], on: '#8fd0ff', draw: (s, x, y, k) => s.cloud(x, y, k) },
  {
    name: 'sun',
    size: [200, 200],
    below: 0.5,
    on: '#6ec6ff',
    // The undefined holds the fourth argument's place, so that the options arrive as the fifth.
    draw: (s, x, y, k) => s.sun(x, y, 50 * k, undefined, { rays: 14 }),
  },
  { name: 'moon', size: [200, 200], below: 0.5, on: '#27306b', draw: (s, x, y, k) => s.moon(x, y, 60 * k) },
  {
    name: 'moon crescent',
    size: [200, 200],
    below: 0.5,
    on: '#27306b',
    draw: (s, x, y, k) => s.moon(x, y, 60 * k, undefined, { crescent: true }),
  },
  {
    name: 'land by day',
    // A picture gets no position or scale, so its numbers are fixed. The calls run from back to
    // front, as later paint covers earlier, and the path's far end at 520 meets the ground's edge.
    picture: s => {
      s.sky('#6ec6ff', '#eaf8ff')
      s.sun(1080, 130, 60, undefined, { rays: 12 })
      s.clouds()
      s.mountains(420, 260, '#a9b8d9')
      s.hills(480, 70, '#9bdc7a')
      s.ground(520, '#7ccf5f')
      s.path('#f0dcae', { farY: 520 })
      s.grass(60, '#55ae49')
      s.flowers(20)
      s.speckle(40, '#2f7a45')
    },
  },
  {
    name: 'water by night',
    // The tint comes last so that it lies over all that was painted before it.
    picture: s => {
      s.sky('#1b1f55', '#4a4f9a')
      s.stars()
      s.rainbow(640, 520, 400)
      s.water(440, '#3f6fb0', { waves: 5, line: 4 })
      s.tint('#1b1035', 0.2, 600)
    },
  },
  { name: 'stripes', picture: s => s.stripes(['#ffd1e6', '#fff6e6', '#bfeaff'], 80, 0.5) },
  {
    name: 'dots on checks',
    picture: s => {
      s.checks('#fff6e6', '#ffe2b8')
      s.dots('#ff8fb8')
    },
  },
  { name: 'burst', picture: s => s.burst(640, 420, ['#ffe066', '#ffb84d']) },
] satisfies Piece[]
