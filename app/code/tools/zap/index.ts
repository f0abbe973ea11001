// The zap tool: effects that rework the whole sheet at a press, one undo step each.
import { play } from '../../audio/effects'
import { emit } from '../../core/bus'
import { makeCanvas } from '../../core/canvas'
import { H, W } from '../../core/config'
import { rleDecode } from '../../core/rle'
import { state } from '../../core/state'
import type { Layer } from '../../model/layer'
import { burstFrom, shake } from '../../widgets/fx'
import { note, pagedGrid } from '../../widgets/optionkit'
import { say } from '../../widgets'
import { activeLayer, commit, curFrame, finishPending, registerTool, stage } from '../../paint/engine'
import { ZAPS } from './list'

export type { ZapEffect } from './effect'
export { ZAPS }

/** The sheet before the zap; made on first use. */
let copy: ReturnType<typeof makeCanvas> | null = null

let unpacked: ImageData | null = null

function unpack(layer: Layer): ImageData {
  unpacked ??= new ImageData(W, H)
  rleDecode(layer.rle, new Uint32Array(unpacked.data.buffer))
  return unpacked
}

/** The sheet being painted. A picture has no switch to its background, so with nothing drawn over it, it is that. */
function sheetToZap(): { which: 'cel' | 'bg'; layer: Layer | null | undefined } {
  const movie = state.movie!
  const layer = activeLayer()
  if (layer.empty && movie.mode === 'picture') return { which: 'bg', layer: movie.backdropOf(curFrame()) }
  return { which: state.layer, layer }
}

/** What a click on the page does again. */
let lastZap = 'mirror'

export function zap(id: string) {
  emit('player:stop') // the frame that the child sees is the one to zap
  finishPending()
  const effect = ZAPS.find(one => one.id === id)
  if (!effect) return
  lastZap = id
  const { which, layer } = sheetToZap()
  if (!layer || layer.empty) {
    play('bonk')
    say('Draw something first, then zap it!')
    return
  }

  copy ??= makeCanvas(W, H, { willReadFrequently: true })
  copy.ctx.clearRect(0, 0, W, H)
  copy.ctx.drawImage(stage.canvas[which], 0, 0)
  const ctx = stage.ctx[which]
  ctx.save()
  ctx.clearRect(0, 0, W, H)
  ctx.imageSmoothingQuality = 'high'
  try {
    effect.run(ctx, copy.canvas, () => unpack(layer))
    ctx.restore()
  } catch (error) {
    console.error(`Zap "${id}" failed:`, error)
    ctx.reset() // it may have left any number of clips and transforms
    ctx.drawImage(copy.canvas, 0, 0)
    play('bonk')
    return
  }
  commit('zap', null, which)

  play(effect.sound, { gain: 0.8 })
  shake(stage.el, 0.9)
  stage.el.animate(
    { filter: ['brightness(2.2) saturate(1.6)', 'none'] },
    { duration: 320, easing: 'ease-out' },
  )
  burstFrom(stage.el, { count: 22, speed: 620, size: 10 })
}

export const zaps = registerTool({
  id: 'zap',
  icon: 'zap',
  label: 'Zap!',
  tip: 'Wild effects for the whole page',
  cursor: () => ({ icon: 'zap', hot: [0.3, 0.9] }),
  down: () => zap(lastZap),
  options(body) {
    const effects = pagedGrid('zap', ZAPS, { momentary: true, sound: null, onPick: zap })
    const hint = 'Zap changes your whole page. Try one, and press Undo if you do not like it!'
    body.append(effects, note(hint))
  },
})
