// The scene painter's trees. Each stands on (x, y) and is about 260 tall at size 1.
import type { Point } from '../../../core/util'
import type { Shapes } from './shapes'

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

// biome-ignore format: points read best in rows
const OUTLINE = {
  // All from the foot of the trunk, at size 1.
  bush: [[-70, 0], [-76, -40], [-34, -72], [6, -60], [44, -78], [78, -36], [70, 0]],
  trunk: [[-17, 0], [-11, -120], [11, -120], [17, 0]],
  crown: [[-96, -130], [-104, -190], [-58, -244], [0, -262], [62, -240], [104, -186], [94, -128], [40, -104], [-44, -104]],
  crownLight: [[-66, -190], [-30, -232], [10, -214], [-16, -176]],
  fruit: [[-56, -150], [-20, -210], [30, -160], [60, -200], [-70, -196], [6, -128], [50, -124]],
  palmTrunk: [[0, 0], [14, -110], [4, -220]],
} satisfies Record<string, Point[]>

/** Where each palm leaf ends and where it bends, from the top of the trunk. */
// biome-ignore format: one leaf a line
const PALM_LEAVES: { tip: Point; middle: Point }[] = [
  { tip: [-120, 30], middle: [-60, -22] },
  { tip: [-90, -30], middle: [-45, -58] },
  { tip: [0, -120], middle: [0, -76] },
  { tip: [96, -26], middle: [48, -56] },
  { tip: [124, 36], middle: [62, -19] },
]

/** How far each bare branch reaches from the top of the trunk, and how thick it is. */
// biome-ignore format: one branch a line
const BRANCHES: [across: number, up: number, width: number][] = [
  [-70, -70, 10],
  [64, -84, 10],
  [-30, -120, 8],
  [26, -130, 8],
  [0, -110, 9],
]

export function trees({ edge, shade, rect, circle, ellipse, shape, blob, line }: Shapes) {
  return function tree(
    x: number,
    y: number,
    size = 1,
    kind: TreeKind = 'round',
    { leaf = LEAF[kind] ?? LEAF.round, trunk = '#8a5a35' }: TreeOptions = {},
  ) {
    const at = (points: readonly Point[], ox = x, oy = y): Point[] =>
      points.map(([dx, dy]) => [ox + dx * size, oy + dy * size])
    /** A limb: a fat line with a darker rim. */
    const limb = (points: Point[], rim: number, width: number) => {
      line(points, edge(trunk), rim * size, { smooth: true })
      line(points, trunk, width * size, { smooth: true })
    }

    if (kind === 'bush') {
      blob(at(OUTLINE.bush), leaf, { line: 4 })
      return
    }
    if (kind === 'pine') {
      rect(x - 11 * size, y - 46 * size, 22 * size, 48 * size, trunk, { line: 4 })
      for (const tier of pineTiers(x, y, size)) shape(tier, leaf, { line: 4 })
      return
    }
    if (kind === 'palm') {
      limb(at(OUTLINE.palmTrunk), 30, 22)
      const [cx, cy] = [x + 4 * size, y - 220 * size]
      for (const { tip, middle } of PALM_LEAVES) {
        const reach = Math.hypot(...tip) / 15
        const [across, down] = [-tip[1] / reach, tip[0] / reach]
        const [mx, my] = middle
        blob(at([[0, 0], [mx + across, my + down], tip, [mx - across, my - down]], cx, cy), leaf, { line: 4 })
      }
      return
    }

    shape(at(OUTLINE.trunk), trunk, { line: 4 })
    if (kind === 'bare') {
      for (const [dx, dy, width] of BRANCHES)
        limb(
          at(
            [
              [0, 0],
              [dx / 2, dy / 2],
              [dx, dy],
            ],
            x,
            y - 112 * size,
          ),
          width + 6,
          width,
        )
      return
    }
    if (kind === 'poplar') {
      ellipse(x, y - 170 * size, 46 * size, 110 * size, leaf, { line: 4 })
      return
    }
    blob(at(OUTLINE.crown), leaf, { line: 4 })
    blob(at(OUTLINE.crownLight), shade(leaf, 0.08), { alpha: 0.7 })
    for (const [fx, fy] of kind === 'apple' || kind === 'blossom' ? at(OUTLINE.fruit) : []) {
      if (kind === 'apple') circle(fx, fy, 9 * size, '#ff4757', { line: 3 })
      else circle(fx, fy, 9 * size, '#ffffff')
    }
  }
}

/** The three triangles of a fir tree, from the top one down. */
export const pineTiers = (x: number, y: number, size: number): Point[][] =>
  [0, 1, 2].map(i => {
    const top = y - (250 - 62 * i) * size
    const half = (50 + 24 * i) * size
    return [
      [x, top],
      [x + half, top + 104 * size],
      [x - half, top + 104 * size],
    ]
  })
