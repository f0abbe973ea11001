// The pictures on the soundtrack's blocks: how loud a sound is over its length.
import { fxRate, getBuffer, peaksFor } from '../audio/clips'
import { INK } from '../core/config'
import { type Ctx, clamp } from '../core/util'
import type { Clip } from '../model/records'

const HEIGHT = 40

/** Gives the picture its size for a block that wide; which also clears it. */
function sized(canvas: HTMLCanvasElement, blockWidth: number): { ctx: Ctx; width: number } {
  canvas.width = clamp(Math.round(blockWidth), 8, 4000)
  canvas.height = HEIGHT
  return { ctx: canvas.getContext('2d')!, width: canvas.width }
}

/** A thin bar on every second column, as tall as the sound is loud there. */
function bars(ctx: Ctx, width: number, heightAt: (x: number) => number) {
  for (let x = 0; x < width; x += 2) {
    const height = Math.max(1.5, heightAt(x))
    ctx.fillRect(x, (HEIGHT - height) / 2, 1.4, height)
  }
}

/** Shows the clip's sound, or nothing while it isn't loaded. */
export function paintWaveform(canvas: HTMLCanvasElement, clip: Clip, blockWidth: number) {
  const { ctx, width } = sized(canvas, blockWidth)
  const buffer = getBuffer(clip)
  if (!buffer) return
  const peaks = peaksFor(buffer)
  const rate = fxRate(clip.fx)

  ctx.fillStyle = INK
  bars(ctx, width, x => {
    let time = clip.offset + (x / width) * clip.dur * rate
    if (clip.loop) time %= buffer.duration
    const peak = peaks[Math.floor(time * peaks.perSecond)] ?? 0
    return Math.min(1, 1.25 * peak) * HEIGHT * 0.92
  })

  if (!clip.loop) return
  // A notch wherever the sound starts again.
  const round = (buffer.duration / rate / clip.dur) * width
  ctx.fillStyle = 'rgba(255, 255, 255, 0.9)'
  for (let x = round; x < width - 2; x += round) ctx.fillRect(x - 1, 0, 2, HEIGHT)
}

/** Shows what the microphone has heard so far. */
export function paintLiveWaveform(canvas: HTMLCanvasElement, peaks: readonly number[], blockWidth: number) {
  const { ctx, width } = sized(canvas, blockWidth)
  ctx.fillStyle = '#ffffff'
  bars(ctx, width, x => {
    const peak = peaks[Math.floor((x / width) * peaks.length)] ?? 0
    return Math.min(1, 1.3 * peak) * 38
  })
}
