// The scene painter's trees. Each stands on (x, y) and is about 260 tall at size 1.
import { lerp, type Point, TAU } from '../../core/util'
import { fir } from './fir'
import { foliage, type Lump, lumpsAt } from './foliage'
import { type Limb, traceLimb } from './limbs'
import { paintPath, type Shapes } from './shapes'

export type TreeKind = 'round' | 'pine' | 'palm' | 'bare' | 'poplar' | 'bush' | 'apple' | 'autumn' | 'blossom'

export interface TreeOptions {
  leaf?: string
  trunk?: string
}

const LEAF: Record<TreeKind, string> = {
  round: '#4fb04a',
  pine: '#2f8f5b',
  palm: '#3fae5a',
  bare: '#4fb04a',
  poplar: '#58b34c',
  bush: '#55b550',
  apple: '#4fb04a',
  autumn: '#f08a2e',
  blossom: '#ff9fc6',
}

// Everything is measured at size 1 from the foot of the trunk.
const LEAVES = {
  crown: [
    [[-56, -146, 37], [-4, -136, 50, 34], [54, -144, 37]],
    [[-66, -178, 39], [66, -175, 39], [6, -182, 46, 38]],
    [[-42, -212, 36, 33], [42, -210, 35, 33], [0, -226, 42, 36]],
  ],
  bush: [
    [[-30, -41, 34, 32], [36, -44, 33]],
    [[-52, -19, 27, 22], [54, -19, 27, 22], [0, -20, 40, 24]],
  ],
  poplar: [
    [[0, -104, 36, 44]],
    [[0, -152, 46, 48]],
    [[0, -198, 42, 44]],
    [[0, -242, 27, 37]],
  ],
} satisfies Record<string, Lump[][]>

const FRUIT: Point[] = [[-56, -150], [-20, -210], [30, -160], [60, -200], [-70, -196], [6, -128], [50, -124]]

const PALM_TRUNK: Point[] = [[0, 0], [14, -110], [4, -220]]

/** Where each palm leaf ends and where it bends, from the top of the trunk. */
const PALM_LEAVES: { tip: Point; middle: Point }[] = [
  { tip: [-120, 30], middle: [-60, -22] },
  { tip: [-90, -30], middle: [-45, -58] },
  { tip: [0, -120], middle: [0, -76] },
  { tip: [96, -26], middle: [48, -56] },
  { tip: [124, 36], middle: [62, -19] },
]

/** Where rings run round a palm's trunk. */
const PALM_RINGS: Point[] = [0.12, 0.28, 0.44, 0.6, 0.76, 0.9].map(u => [4 * u + 40 * u * (1 - u), -220 * u])

/** The branches of a bare tree, and the twigs on them: course, and width at the root. */
const BRANCHES: [from: Point, bend: Point, to: Point, width: number][] = [
  [[-2, -96], [-56, -122], [-70, -182], 17],
  [[2, -104], [54, -130], [64, -196], 17],
  [[-3, -112], [-34, -166], [-30, -232], 14],
  [[3, -112], [32, -170], [26, -242], 14],
  [[0, -112], [-6, -170], [0, -222], 12],
  [[-44, -129], [-66, -134], [-82, -152], 7],
  [[44, -139], [66, -144], [80, -166], 7],
  [[-27, -178], [-46, -190], [-52, -214], 6],
  [[26, -186], [44, -198], [48, -224], 6],
]

/** The limbs that carry a round crown. */
const FORK: typeof BRANCHES = [
  [[-3, -70], [-30, -90], [-46, -140], 15],
  [[3, -62], [32, -86], [48, -140], 15],
]

export function trees({ ctx, edge, shade, rect, circle, blob, line }: Shapes) {
  return function tree(
    x: number,
    y: number,
    size = 1,
    kind: TreeKind = 'round',
    { leaf = LEAF[kind] ?? LEAF.round, trunk = '#8a5a35' }: TreeOptions = {},
  ) {
    const at = (points: readonly Point[], ox = x, oy = y): Point[] =>
      points.map(([dx, dy]) => [ox + dx * size, oy + dy * size])
    const bark = edge(trunk)

    const leaves = (layers: readonly Lump[][]) =>
      foliage(
        ctx,
        layers.map(lumps => lumpsAt(x, y, size, lumps)),
        leaf,
        { tuft: Math.max(14, 26 * size) },
      )

    /** Draws lines cut off straight at the ground, which the tree grows out of. */
    function rooted(draw: () => void) {
      ctx.save()
      ctx.lineCap = 'butt'
      draw()
      ctx.restore()
    }

    function palm() {
      const stem = at(PALM_TRUNK)
      rooted(() => {
        line(stem, bark, 22 * size + 8, { smooth: true })
        line(stem, trunk, 22 * size, { smooth: true })
        for (const [rx, ry] of PALM_RINGS)
          line(at([[rx - 10, ry - 3], [rx, ry], [rx + 10, ry - 3]]), edge(trunk, 0.12), 3, { smooth: true })
      })
      const [cx, cy] = at([[4, -220]])[0]
      for (const { tip, middle: [mx, my] } of PALM_LEAVES) {
        const reach = Math.hypot(...tip) / 15
        const [across, down] = [-tip[1] / reach, tip[0] / reach]
        blob(at([[0, 0], [mx + across, my + down], tip, [mx - across, my - down]], cx, cy), leaf, { line: 4 })
        const rib = at([[0, 0], [mx, my], [lerp(mx, tip[0], 0.6), lerp(my, tip[1], 0.6)]], cx, cy)
        line(rib, edge(leaf, 0.12), 3, { smooth: true })
      }
    }

    /** The trunk with the limbs that grow from it, in one outline. */
    function wood(branches: typeof BRANCHES) {
      const limbs = branches.map(([start, middle, end, width]): Limb => {
        const [from, bend, to] = at([start, middle, end])
        return { from, bend, to, r0: (width * size) / 2, r1: 0.12 * width * size }
      })
      const on = (dx: number, dy: number): Point => [x + dx * size, y + dy * size]
      const rightSide = () => {
        ctx.lineTo(...on(11, -120))
        ctx.bezierCurveTo(...on(12, -50), ...on(12, -12), ...on(25, 1))
        ctx.quadraticCurveTo(...on(16, 3), ...on(9, 0))
      }
      const trace = () => {
        ctx.beginPath()
        ctx.moveTo(...on(-11, -120))
        rightSide()
        ctx.quadraticCurveTo(...on(1, 6), ...on(-8, 0))
        ctx.quadraticCurveTo(...on(-16, 3), ...on(-25, 1))
        ctx.bezierCurveTo(...on(-12, -12), ...on(-12, -50), ...on(-11, -120))
        ctx.closePath()
        for (const limb of limbs) traceLimb(ctx, limb)
      }
      trace()
      paintPath(ctx, null, { line: 6, edge: bark })
      paintPath(ctx, trunk)
      // The side away from the light.
      ctx.beginPath()
      rightSide()
      ctx.quadraticCurveTo(...on(0, -50), ...on(11, -120))
      paintPath(ctx, edge(trunk, 0.1))
    }

    function apple([fx, fy]: Point) {
      line(at([[0, -7], [2, -13]], fx, fy), bark, 2.5 * size)
      circle(fx, fy, 9 * size, '#ff4757', { line: 3 })
      circle(fx - 3 * size, fy - 3 * size, 2.2 * size, '#ffffff', { alpha: 0.7 })
    }

    function blossom([fx, fy]: Point) {
      for (let i = 0; i < 5; i++) {
        const a = (i / 5) * TAU
        circle(fx + Math.sin(a) * 5.5 * size, fy - Math.cos(a) * 5.5 * size, 4.2 * size, '#ffffff')
      }
      circle(fx, fy, 2.8 * size, '#ffd23f')
    }

    if (kind === 'bush') leaves(LEAVES.bush)
    else if (kind === 'pine') fir({ ctx, edge, shade, rect }, x, y, size, { leaf, trunk, line: 4 })
    else if (kind === 'palm') palm()
    else if (kind === 'bare') wood(BRANCHES)
    else {
      wood(kind === 'poplar' ? [] : FORK)
      leaves(kind === 'poplar' ? LEAVES.poplar : LEAVES.crown)
      if (kind === 'apple') at(FRUIT).forEach(apple)
      if (kind === 'blossom') at(FRUIT).forEach(blossom)
    }
  }
}
