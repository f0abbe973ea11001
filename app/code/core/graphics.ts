// Most canvases lie on the graphics card. When the browser's graphics end, by a driver's hiccup or as a laptop wakes
// up, all of them go blank and stay so. Here the studio learns of it, and whoever keeps pictures draws them anew.
import { emit } from './bus'
import { makeCanvas } from './util'

/** A picture that was drawn in another era than this one may be blank. */
export const graphics = { era: 0 }

/** For a small picture that is drawn once and shown for long: in main memory it outlives the graphics. */
export const LASTING: CanvasRenderingContext2DSettings = { willReadFrequently: true }

/** The other canvases come back within so many ms of the first. */
const TOGETHER = 50

/** It is lost and comes back with all others. */
let witness: ReturnType<typeof makeCanvas> | null = null

/** New canvases can be drawn on as soon as the old ones are lost; those come back a moment later, and empty. */
export function watchGraphics() {
  const { canvas, ctx } = (witness ??= makeCanvas(1, 1))
  // Only what was drawn on takes its place on the card.
  ctx.fillRect(0, 0, 1, 1)
  canvas.addEventListener('contextlost', () => graphics.era++)
  canvas.addEventListener('contextrestored', () => {
    ctx.fillRect(0, 0, 1, 1)
    setTimeout(() => {
      graphics.era++
      emit('graphics:back')
    }, TOGETHER)
  })
}
