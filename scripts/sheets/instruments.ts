// The band: each instrument with a low, a middle and a high note of the same loudness, and each drum.
import { midiHz } from '../../app/code/audio/blocks'
import { DRUMS, VOICES } from '../../app/code/audio/music/instruments'
import sounds, { draw } from './sounds'
import type { SheetItem, SheetSource } from './sources'

const NOTES = [52, 64, 76]
const BEAT = 0.5

export default {
  ...sounds('half'),
  items: (): SheetItem[] => [
    ...Object.entries(VOICES).map(([name, play]) => ({
      name,
      draw: (pen: CanvasRenderingContext2D) =>
        draw(pen, name, {
          len: NOTES.length * BEAT,
          fn: (ctx, out, t) => {
            for (const [i, note] of NOTES.entries()) play(ctx, out, t + i * BEAT, midiHz(note), 0.9 * BEAT)
          },
        }),
    })),
    ...Object.entries(DRUMS).map(([name, hit]) => ({
      name: `drum ${name}`,
      draw: (pen: CanvasRenderingContext2D) =>
        draw(pen, name, { len: 2 * BEAT, fn: (ctx, out, t) => [0, 1].map(i => hit(ctx, out, t + i * BEAT)) }),
    })),
  ],
} satisfies SheetSource
