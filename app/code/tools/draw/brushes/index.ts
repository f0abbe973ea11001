// The pens and the magic brushes, in the order of their buttons.
import type { Brush } from '../brush'
import * as lines from './lines'
import * as sprinkles from './sprinkles'
import * as mirrors from './mirrors'
import * as trails from './trails'
import * as nature from './nature'

export {
  type Brush,
  type BrushEnv,
  type BrushPoint,
  beginStroke,
  brushById,
  drawPreview,
  endStroke,
  extendStroke,
  reachOf,
  type StrokeSegment,
  type StrokeState,
} from '../brush'
export { PENS } from './pens'

export const MAGIC: Brush[] = [
  lines.rainbow,
  lines.colorshift,
  sprinkles.sparkle,
  sprinkles.bubbles,
  sprinkles.spray,
  sprinkles.confetti,
  mirrors.mirror,
  mirrors.snowflake,
  lines.fuzzy,
  trails.beads,
  lines.web,
  lines.zigzag,
  trails.hearts,
  trails.paws,
  lines.ribbon,
  sprinkles.glitter,
  sprinkles.stars,
  nature.flowers,
  nature.vine,
  nature.grass,
  nature.fire,
  lines.lightning,
  lines.stitches,
  trails.tracks,
  trails.road,
  trails.chain,
  nature.caterpillar,
  lines.tube,
  lines.candy,
  lines.shadow,
  lines.hollow,
  lines.ripples,
  sprinkles.fireworks,
  sprinkles.splatter,
  sprinkles.drip,
  trails.scales,
  trails.music,
  trails.letters,
  mirrors.pinwheel,
  mirrors.quad,
  sprinkles.gumballs,
  sprinkles.galaxy,
  sprinkles.crystals,
  lines.spiro,
  trails.bricks,
]
