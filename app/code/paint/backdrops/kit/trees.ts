// The scene painter's trees. Each stands on (x, y) and is about 260 tall at size 1.
import { lerp, type Point, TAU, traceSpline } from '../../../core/util'
import { firTier, firTiers, firTrunk } from './fir'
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

// Everything is measured at size 1 from the foot of the trunk. The light comes from the upper left: the
// lumps of a crown are lit there, and what they leave in shade is its lower right.
// biome-ignore format: points read best in rows
const OUTLINE = {
  bush: [[-70, 0], [-76, -40], [-34, -72], [6, -60], [44, -78], [78, -36], [70, 0]],
  trunk: [[-17, 0], [-11, -120], [11, -120], [17, 0]],
  trunkShade: [[3, 0], [4, -86], [-11, -104], [-11, -120], [11, -120], [17, 0]],
  crown: [[-96, -130], [-104, -190], [-58, -244], [0, -262], [62, -240], [104, -186], [94, -128], [40, -104], [-44, -104]],
  crownLight: [[-66, -190], [-30, -232], [10, -214], [-16, -176]],
  fruit: [[-56, -150], [-20, -210], [30, -160], [60, -200], [-70, -196], [6, -128], [50, -124]],
  palmTrunk: [[0, 0], [14, -110], [4, -220]],
} satisfies Record<string, Point[]>

type Lump = [x: number, y: number, r: number]

// biome-ignore format: one lump a line
const CROWN_LUMPS: Lump[] = [
  [-62, -200, 62],
  [0, -214, 64],
  [52, -206, 46],
  [-64, -160, 48],
  [4, -166, 50],
]
// biome-ignore format: one lump a line
const BUSH_LUMPS: Lump[] = [
  [-44, -40, 42],
  [10, -40, 36],
  [46, -52, 26],
]

// biome-ignore format: one lump a line
const POPLAR_LUMPS: Lump[] = [
  [-14, -246, 36],
  [-18, -200, 44],
  [-16, -150, 44],
  [-18, -104, 36],
]

/** Where each palm leaf ends and where it bends, from the top of the trunk. */
// biome-ignore format: one leaf a line
const PALM_LEAVES: { tip: Point; middle: Point }[] = [
  { tip: [-120, 30], middle: [-60, -22] },
  { tip: [-90, -30], middle: [-45, -58] },
  { tip: [0, -120], middle: [0, -76] },
  { tip: [96, -26], middle: [48, -56] },
  { tip: [124, 36], middle: [62, -19] },
]

/** Where rings run round a palm's trunk. */
const PALM_RINGS: Point[] = [0.12, 0.28, 0.44, 0.6, 0.76, 0.9].map(u => [4 * u + 40 * u * (1 - u), -220 * u])

/** How far each bare branch reaches from the top of the trunk, and how thick it is. */
// biome-ignore format: one branch a line
const BRANCHES: [across: number, up: number, width: number][] = [
  [-70, -70, 10],
  [64, -84, 10],
  [-30, -120, 8],
  [26, -130, 8],
  [0, -110, 9],
]

export function trees({ ctx, edge, shade, rect, circle, shape, blob, line }: Shapes) {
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

    /** Leaves in one outline, lit where the lumps are and a little darker elsewhere. */
    function foliage(trace: () => void, lumps: readonly Lump[]) {
      ctx.save()
      ctx.beginPath()
      trace()
      paintPath(ctx, edge(leaf, 0.08))
      ctx.clip()
      ctx.beginPath()
      for (const [dx, dy, r] of lumps) {
        ctx.moveTo(x + (dx + r) * size, y + dy * size)
        ctx.arc(x + dx * size, y + dy * size, r * size, 0, TAU)
      }
      paintPath(ctx, leaf)
      ctx.restore()
      ctx.beginPath()
      trace()
      paintPath(ctx, null, { line: 4, edge: edge(leaf) })
    }

    /** Draws lines cut off straight at the ground, which the tree grows out of. */
    function rooted(draw: () => void) {
      ctx.save()
      ctx.lineCap = 'butt'
      draw()
      ctx.restore()
    }

    function pine() {
      firTrunk({ rect, edge }, x, y, size, trunk, 4)
      for (const tier of firTiers(x, y, size)) firTier({ shape, edge }, tier, leaf, { line: 4 })
    }

    // biome-ignore format: points read best in rows
    function palm() {
      const stem = at(OUTLINE.palmTrunk)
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

    function bare() {
      const [top] = at([[0, -112]])
      const branches = BRANCHES.map(([dx, dy, width]) => ({
        points: at(
          [
            [0, 0],
            [dx * 0.6, dy * 0.44],
            [dx, dy],
          ],
          ...top,
        ),
        width: width * size,
      }))
      // All rims first, then all the wood, so that the limbs join without seams.
      rooted(() => line(at(OUTLINE.trunk), bark, 8))
      for (const { points, width } of branches) line(points, bark, width + 8, { smooth: true })
      shape(at(OUTLINE.trunk), trunk)
      for (const { points, width } of branches) line(points, trunk, width, { smooth: true })
    }

    function bole() {
      shape(at(OUTLINE.trunk), trunk)
      shape(at(OUTLINE.trunkShade), edge(trunk, 0.1)) // under the crown, and away from the light
      rooted(() => line(at(OUTLINE.trunk), bark, 4))
    }

    function crown() {
      foliage(() => traceSpline(ctx, at(OUTLINE.crown), true), CROWN_LUMPS)
      blob(at(OUTLINE.crownLight), shade(leaf, 0.08), { alpha: 0.7 })
      if (kind === 'apple')
        for (const [fx, fy] of at(OUTLINE.fruit)) circle(fx, fy, 9 * size, '#ff4757', { line: 3 })
      if (kind === 'blossom') for (const [fx, fy] of at(OUTLINE.fruit)) circle(fx, fy, 9 * size, '#ffffff')
    }

    if (kind === 'bush') foliage(() => traceSpline(ctx, at(OUTLINE.bush), true), BUSH_LUMPS)
    else if (kind === 'pine') pine()
    else if (kind === 'palm') palm()
    else if (kind === 'bare') bare()
    else {
      bole()
      if (kind === 'poplar')
        foliage(() => ctx.ellipse(x, y - 170 * size, 46 * size, 110 * size, 0, 0, TAU), POPLAR_LUMPS)
      else crown()
    }
  }
}
