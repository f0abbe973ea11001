// Trees: a bare one that can be dressed for any season, small ones for the distance, an acacia, a snowy fir.
import { type Ctx, type Point, seeded } from '../../../core/util'
import { type MaybeColor, paintPath, type ScenePainter } from '../kit'
import { firTier, firTiers, firTrunk } from '../kit/fir'
import { type BandPoint, clump, type Lump, ribbon } from './ground'

/**
 * A leafless tree about h tall on (x, y). Its shape comes from its seed alone, so that a picture can show
 * the very same tree in every season: leaves, blossom or fruit go on the twig tips that it gives back.
 */
export function bareTree(
  s: ScenePainter,
  x: number,
  y: number,
  h: number,
  color = '#7a5a45',
  {
    seed = 1,
    snow,
    line = 3,
    depth = 4,
    lean = 0,
  }: { seed?: number; snow?: MaybeColor; line?: number; depth?: number; lean?: number } = {},
): Point[] {
  const chance = seeded(seed * 7919 + 13)
  const upright = -Math.PI / 2
  const branches: { from: Point; to: Point; width: number }[] = []
  const tips: Point[] = []
  const grow = (from: Point, towards: number, length: number, width: number, levels: number) => {
    const angle = Math.min(Math.max(towards, upright - 1.35), upright + 1.35)
    const to: Point = [from[0] + Math.cos(angle) * length, from[1] + Math.sin(angle) * length]
    branches.push({ from, to, width })
    if (levels === 0) {
      tips.push(to)
      return
    }
    const forks = levels >= depth - 1 || chance() >= 0.35 ? 2 : 3
    for (let i = 0; i < forks; i++) {
      const turn = angle + (i - (forks - 1) / 2) * 0.85 + (chance() - 0.5) * 0.3
      grow(to, turn, length * (0.64 + 0.14 * chance()), Math.max(1.5, width * 0.62), levels - 1)
    }
  }
  grow([x, y + 0.04 * h], upright + lean, 0.38 * h, 0.09 * h, depth)

  const { ctx } = s
  const wood = (paint: string, limbs: typeof branches, grow: number) => {
    ctx.beginPath()
    for (const { from, to, width } of limbs) traceLimb(ctx, from, to, width / 2 + grow, 0.38 * width + grow)
    traceRoots(ctx, x, y + 2, 0.045 * h + grow, 0.12 * h)
    paintPath(ctx, paint)
  }
  s.clip(
    () => ctx.rect(x - h, y - 1.5 * h, 2 * h, 1.5 * h + 2),
    () => {
      if (line > 0)
        wood(
          s.edge(color),
          branches.filter(({ width }) => width > 3),
          line,
        )
      wood(color, branches, 0)
      if (!snow) return
      for (const { from, to, width } of branches) {
        if (width <= 2.5 || Math.abs(to[0] - from[0]) <= 0.45 * Math.abs(to[1] - from[1])) continue
        const up = 0.36 * width
        s.line(
          [
            [from[0], from[1] - up],
            [to[0], to[1] - up],
          ],
          snow,
          0.5 * width,
        )
      }
    },
  )
  return tips
}

/** Adds a limb with round ends that narrows from r0 to r1 to the current path. */
function traceLimb(ctx: Ctx, [x0, y0]: Point, [x1, y1]: Point, r0: number, r1: number) {
  const across = Math.atan2(y1 - y0, x1 - x0) + Math.PI / 2
  ctx.moveTo(x0 + Math.cos(across) * r0, y0 + Math.sin(across) * r0)
  ctx.arc(x0, y0, r0, across, across + Math.PI)
  ctx.arc(x1, y1, r1, across + Math.PI, across)
  ctx.closePath()
}

/** Adds the foot of a trunk, spreading from `half` its width into the ground. */
function traceRoots(ctx: Ctx, x: number, y: number, half: number, h: number) {
  ctx.moveTo(x + half * 0.9, y - h)
  ctx.quadraticCurveTo(x + half, y - h * 0.1, x + half * 1.75, y)
  ctx.lineTo(x - half * 1.75, y)
  ctx.quadraticCurveTo(x - half, y - h * 0.1, x - half * 0.9, y - h)
  ctx.closePath()
}

export type FarTreeKind = 'round' | 'pine' | 'poplar'

/** A small tree for the middle distance, h tall from its foot at (x, y). */
export function farTree(
  s: ScenePainter,
  x: number,
  y: number,
  h: number,
  leaf = '#6dbb68',
  {
    trunk = '#9a7450',
    line = 2.5,
    kind = 'round',
  }: { trunk?: string; line?: number; kind?: FarTreeKind } = {},
) {
  s.rect(x - 0.04 * h, y - 0.5 * h, 0.08 * h, 0.5 * h + 2, trunk)
  if (kind === 'pine')
    s.shape(
      [
        [x, y - h],
        [x + 0.26 * h, y - 0.2 * h],
        [x - 0.26 * h, y - 0.2 * h],
      ],
      leaf,
      { line },
    )
  else if (kind === 'poplar') s.ellipse(x, y - 0.58 * h, 0.16 * h, 0.42 * h, leaf, { line })
  else
    clump(
      s,
      [
        [x, y - 0.66 * h, 0.33 * h],
        [x - 0.2 * h, y - 0.52 * h, 0.22 * h],
        [x + 0.2 * h, y - 0.5 * h, 0.22 * h],
      ],
      leaf,
      { line },
    )
}

/** At size 1, from the foot of the trunk. */
// biome-ignore format: points read best in rows
const ACACIA = {
  limbs: [
    [[-2, 16, 36], [0, 2, 28], [6, -70, 20], [-6, -124, 15], [-66, -184, 8]],
    [[6, -76, 16], [34, -132, 13], [92, -186, 8]],
    [[-2, -112, 12], [12, -160, 9], [16, -198, 7]],
  ] as BandPoint[][],
  crown: [[-74, -196, 88, 28], [84, -200, 98, 28], [4, -190, 150, 22], [2, -220, 112, 30]] as Lump[],
  light: [[-30, -230, 70, 11], [92, -212, 52, 9], [-96, -204, 40, 8]] as Lump[],
}

/** A savanna tree with a broad flat crown, about 240 tall and 300 wide. */
export function acacia(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  { leaf = '#7f9f45', trunk = '#8b6b4a', line = 4 }: { leaf?: string; trunk?: string; line?: number } = {},
) {
  const limbs = ACACIA.limbs.map(limb =>
    limb.map(([dx, dy, width]): BandPoint => [x + dx * size, y + dy * size, width * size]),
  )
  const aboveGround = () => s.ctx.rect(x - 200 * size, y - 300 * size, 400 * size, 302 * size)
  s.clip(aboveGround, () => {
    // Edged first, then plain: the limbs join without a seam.
    for (const limb of limbs) ribbon(s, limb, trunk, { line })
    for (const limb of limbs) ribbon(s, limb, trunk, { line: 0 })
  })
  const place = (lumps: Lump[]) =>
    lumps.map(([dx, dy, rx, ry = rx]): Lump => [x + dx * size, y + dy * size, rx * size, ry * size])
  clump(s, place(ACACIA.crown), leaf, { line })
  clump(s, place(ACACIA.light), s.shade(leaf, 0.09), { line: 0, alpha: 0.75 })
}

/** The painter's fir with snow on every tier. */
export function snowPine(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  {
    leaf = '#3f8f73',
    snow = '#ffffff',
    trunk = '#8a5a35',
    line = 4,
    edge,
  }: { leaf?: string; snow?: string; trunk?: string; line?: number; edge?: string } = {},
) {
  const k = size
  firTrunk(s, x, y, k, trunk, line)
  for (const tier of firTiers(x, y, k)) {
    firTier(s, tier, leaf, { line, edge })
    const [[, top], [right, foot]] = tier
    const [w, drop] = [right - x, foot - top]
    s.shape(
      [
        [x, top - 3 * k],
        [x + 0.58 * w, top + 0.58 * drop],
        [x + 0.29 * w, top + 0.46 * drop],
        [x + 0.1 * w, top + 0.63 * drop],
        [x - 0.2436 * w, top + 0.46 * drop],
        [x - 0.58 * w, top + 0.58 * drop],
      ],
      snow,
      { line: Math.max(1.5, 0.6 * line), edge: '#c5d9ee' },
    )
  }
}
