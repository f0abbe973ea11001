// Each dance as a strip of moments: four beats of one character, six moments to the beat.
import { makeActor } from '../../app/code/anim/actors'
import { drawActor } from '../../app/code/anim/actors/pictures'
import { DANCES } from '../../app/code/anim/dances'
import { getSprite } from '../../app/code/stickers/sprites'
import type { SheetSource } from './sources'
import '../../app/code/stickers/toons/starters'

const BEATS = 4
const MOMENTS = 6
const CELL = 84
const HEIGHT = 136
const ZOOM = 0.36

export default {
  width: BEATS * MOMENTS * CELL,
  height: HEIGHT,
  columns: 1,
  background: '#cfe8ff',
  items: () =>
    DANCES.map(({ id, name }) => ({
      name: `${id}: ${name}`,
      draw(ctx) {
        const actor = { ...makeActor('toon', 'fox', 0, 0), dance: id }
        const feet = ((getSprite('toon', 'fox')?.h ?? 0) * actor.scale) / 2
        ctx.translate(0, HEIGHT - 16)
        ctx.fillStyle = '#8fce7a'
        ctx.fillRect(0, 0, BEATS * MOMENTS * CELL, 16)
        for (let i = 0; i < BEATS * MOMENTS; i++) {
          ctx.save()
          ctx.translate((i + 0.5) * CELL, 0)
          ctx.scale(ZOOM, ZOOM)
          ctx.translate(0, -feet)
          drawActor(ctx, actor, i / MOMENTS, { bpm: 60, from: 0 }, 0)
          ctx.restore()
        }
      },
    })),
} satisfies SheetSource
