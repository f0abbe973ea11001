// What the thing packs draw with, each routine once or in its variants.
import { type Pen, pen } from '../../app/code/stickers/kit'
import {
  C,
  face,
  flame,
  GROUND,
  glow,
  joined,
  leaf,
  mound,
  plank,
  puff,
  scaled,
  sparkle,
  steam,
  tuft,
  wheel,
  word,
} from '../../app/code/stickers/things/kit'
import type { SheetSource } from './sources'

/**
 * Shared by both puffs, so that they differ only in their options. The const assertion keeps each
 * entry a triple of numbers rather than a list of any length.
 */
const CLOUD = [
  [150, 260, 70],
  [240, 210, 90],
  [330, 260, 70],
] as const

/**
 * Each key becomes the label of a cell. Coordinates are in a space of 480 by 440, twice the cell,
 * because items halves the scale; x 240 is therefore the middle.
 */
const DRAWINGS: Record<string, (g: Pen) => void> = {
  puff: g => puff(g, CLOUD, C.white, { inside: () => g.ellipse(240, 330, 220, 60, C.snowShade, { lw: 0 }) }),
  'puff on a floor': g => puff(g, CLOUD, C.leaf, { floor: 290 }),
  mound: g =>
    mound(
      g,
      [
        [60, GROUND],
        [150, 260],
        [260, 320],
        [340, 220],
        [430, GROUND],
      ],
      C.earth,
    ),
  // An end angle of 7 is past a full turn of about 6.28, and the canvas then draws the whole
  // circle.
  joined: g =>
    joined(
      g,
      [
        ctx => ctx.rect(90, 260, 300, 90),
        ctx => ctx.arc(180, 250, 70, 0, 7),
        ctx => ctx.arc(300, 250, 90, 0, 7),
      ],
      C.rose,
    ),
  word: g => {
    word(g, 'START', 240, 120, 90, C.yellow)
    word(g, 'Everybody!', 240, 240, 90, C.teal, { fit: 300, rot: -0.1 })
    word(g, 'z', 240, 340, 60, C.purple, { lw: 0 })
  },
  // The head has to be painted first, or it would cover the face.
  face: g => {
    g.circle(240, 220, 150, C.gold)
    face(g, 240, 200, { blush: 0.5, size: 1.4, gap: 44, mouthY: 56, mouth: 'grin' })
  },
  flame: g => {
    glow(g, 240, 300, 130)
    flame(g, 240, GROUND, 220, { lean: 20 })
  },
  steam: g => {
    steam(g, 240, 250, 120, 4)
    g.rect(140, 260, 200, 130, 30, C.red)
  },
  plants: g => {
    tuft(g, 110, GROUND, 1.6)
    leaf(g, 200, 360, 170, -0.9)
    leaf(g, 230, 360, 140, -0.3, C.leafLight)
  },
  wheels: g => {
    wheel(g, 150, 300, 100, { spokes: 6 })
    wheel(g, 360, 340, 60)
  },
  planks: g => {
    plank(g, 40, 120, 300, 70)
    plank(g, 370, 100, 70, 300, C.woodLight)
  },
  scaled: g => {
    for (const [x, s] of [
      [90, 0.4],
      [210, 0.7],
      [380, 1],
    ]) {
      // The star is drawn around 0, 0 and placed by the call around it. Its 90 shrinks to 36, 63
      // and 90 for the three scales, so the stars stay apart and the last ends at 470, just inside
      // 480.
      scaled(g, x, 240, s, p => p.star(0, 0, 90, 44, 5, C.gold))
    }
  },
  sparkles: g => {
    sparkle(g, 160, 200, 90)
    sparkle(g, 330, 280, 50, C.goldLight)
  },
}

export default {
  width: 240,
  height: 220,
  columns: 7,
  items: () =>
    Object.entries(DRAWINGS).map(([name, draw]) => ({
      name,
      draw: ctx => {
        // Must come before the drawing, since a canvas scale affects only what is painted after
        // it.
        ctx.scale(0.5, 0.5)
        draw(pen(ctx))
      },
    })),
} satisfies SheetSource
