// The scene painter's own pieces.
import type { ScenePainter, TreeKind } from '../../../app/code/backdrops/painter'
import { dim, haze, layer } from '../../../app/code/backdrops/painter/layers'
import { lamplight } from '../../../app/code/backdrops/scenery/buildings'
import { peak } from '../../../app/code/backdrops/scenery/nature'
import type { Piece } from '../scenery'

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
    draw: (s, x, y, k) => s.building(x - 70 * k, y, 140 * k, 220 * k, '#b9a3d9'),
  },
  {
    name: 'fence',
    size: [240, 60],
    draw: (s, x, y, k) => s.fence(x - 110 * k, x + 110 * k, y, { height: 60 * k, gap: 34 * k }),
  },
  { name: 'flower', size: [60, 45], draw: (s, x, y, k) => s.flower(x, y, k * 1.5) },
  { name: 'cloud', size: [170, 80], on: '#8fd0ff', draw: (s, x, y, k) => s.cloud(x, y, k) },
  {
    name: 'sun',
    size: [200, 200],
    below: 0.5,
    on: '#6ec6ff',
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
  { name: 'arc and flat ends', size: [200, 120], draw: (s, x, y, k) => {
    s.arc(x, y - 70 * k, 90 * k, 30 * k, 1.1 * Math.PI, 1.9 * Math.PI, '#3f7d55', 4)
    s.circle(x - 50 * k, y - 34 * k, 24 * k, null, { line: 13 * k, edge: '#ffffff' })
    for (let i = 0; i < 4; i++)
      s.arc(x - 50 * k, y - 34 * k, 24 * k, 24 * k, (i * Math.PI) / 2 + 0.4, (i * Math.PI) / 2 + 1.1, '#ef5b5b', 13 * k, { cap: 'butt' })
    s.line([[x, y - 10 * k], [x, y - 50 * k], [x + 60 * k, y - 50 * k], [x + 60 * k, y - 10 * k]], '#4f6f9f', 10 * k, { cap: 'square' })
  } },
  { name: 'placed', size: [220, 200], draw: (s, x, y, k) => s.placed(x, y - 20 * k, { size: k, turn: -0.15, dir: -1, squash: 0.8 }, () => s.house(0, 0, 160, 120)) },
  { name: 'scatter', picture: s => s.scatter(160, 120, (x, y, row) => s.circle(x, y, 24, row % 2 ? '#ff8fb8' : '#ffffff')) },
  { name: 'layer mirrored', picture: s => {
    const peaks = (sheet: ScenePainter) => {
      peak(sheet, 380, 412, 600, 300, '#8fa3cc')
      peak(sheet, 760, 412, 680, 340, '#8397c4')
    }
    s.sky('#74b9f0', '#f2f6e4')
    peaks(s)
    s.blend(['#5f9fdc', '#a9dcf5'], 412)
    s.about(0, 412, { squash: -0.62, alpha: 0.35 }, () => layer(s, 'peaks', peaks))
  } },
  { name: 'layer with haze, dim and lamplight', picture: s => {
    s.sky('#121848', '#3e4894')
    s.moon(1000, 120, 40)
    layer(s, 'village', sheet => {
      sheet.hills(440, 120, '#8fd672')
      haze(sheet, '#eef6ff', 0.4)
      sheet.ground(520, '#e8d4a8')
      sheet.house(500, 560, 340, 240)
      dim(sheet, '#8e98de')
    })
    lamplight(s, 500, 460, 200)
  } },
] satisfies Piece[]
