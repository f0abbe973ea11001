// The zap tool: effects that rework the whole sheet at a press, one undo step each.
import { play } from '../../audio/sfx'
import { emit } from '../../core/bus'
import { H, W } from '../../core/config'
import { rleDecode } from '../../core/rle'
import { type Ctx, makeCanvas } from '../../core/util'
import { burstFrom, shake } from '../../ui/fx'
import { note, pagedGrid } from '../../ui/optionkit'
import { say } from '../../ui/widgets'
import { activeCanvas, activeLayer, commit, finishPending, paint, registerTool, stage } from '../engine'
import './picker'
import { blurred, filtered, MORE_EFFECTS } from './zap-more'

/** Unpacks the old sheet's pixels, for the effect to use up; reading them back from a canvas takes far longer. */
export type OldPixels = () => ImageData

export interface ZapEffect {
  id: string
  name: string
  emoji: string
  sound: string
  /** Paints the new sheet on the empty `ctx`; `src` shows the old one. */
  run: (ctx: Ctx, src: HTMLCanvasElement, old: OldPixels) => void
}

const scaled =
  (factor: number): ZapEffect['run'] =>
  (ctx, src) =>
    ctx.drawImage(src, (W - W * factor) / 2, (H - H * factor) / 2, W * factor, H * factor)

/** Draws mirrored across the page's middle: -1 flips that direction. */
function flip(ctx: Ctx, x: 1 | -1, y: 1 | -1, draw: () => void) {
  ctx.save()
  ctx.translate(x < 0 ? W : 0, y < 0 ? H : 0)
  ctx.scale(x, y)
  draw()
  ctx.restore()
}

export const ZAPS: readonly ZapEffect[] = [
  {
    id: 'mirror',
    name: 'Mirror',
    emoji: '🪞',
    sound: 'whoosh',
    run(ctx, src) {
      const half = () => ctx.drawImage(src, 0, 0, W / 2, H, 0, 0, W / 2, H)
      half()
      flip(ctx, -1, 1, half)
    },
  },
  {
    id: 'flipH',
    name: 'Flip sideways',
    emoji: '↔️',
    sound: 'whoosh',
    run: (ctx, src) => flip(ctx, -1, 1, () => ctx.drawImage(src, 0, 0)),
  },
  {
    id: 'flipV',
    name: 'Upside down',
    emoji: '🙃',
    sound: 'slideDown',
    run: (ctx, src) => flip(ctx, 1, -1, () => ctx.drawImage(src, 0, 0)),
  },
  { id: 'hue', name: 'Colour swap', emoji: '🌈', sound: 'magic', run: filtered('hue-rotate(75deg)') },
  { id: 'invert', name: 'Inside out', emoji: '🌗', sound: 'zap', run: filtered('invert(1)') },
  {
    id: 'pixel',
    name: 'Blocky',
    emoji: '🧱',
    sound: 'robot',
    run(ctx, src) {
      const small = makeCanvas(W / 16, H / 16)
      small.ctx.imageSmoothingQuality = 'high'
      small.ctx.drawImage(src, 0, 0, W / 16, H / 16)
      ctx.imageSmoothingEnabled = false
      ctx.drawImage(small.canvas, 0, 0, W, H)
    },
  },
  {
    id: 'wavy',
    name: 'Wobbly',
    emoji: '〰️',
    sound: 'boing',
    run(ctx, src) {
      for (let y = 0; y < H; y += 2) ctx.drawImage(src, 0, y, W, 2, Math.sin(y / 34) * 26, y, W, 2)
    },
  },
  {
    id: 'kaleido',
    name: 'Kaleidoscope',
    emoji: '❄️',
    sound: 'sparkle',
    run(ctx, src) {
      const quarter = () => ctx.drawImage(src, 0, 0, W / 2, H / 2, 0, 0, W / 2, H / 2)
      for (const x of [1, -1] as const) for (const y of [1, -1] as const) flip(ctx, x, y, quarter)
    },
  },
  {
    id: 'tiles',
    name: 'Copies',
    emoji: '🔲',
    sound: 'powerup',
    run(ctx, src) {
      for (const x of [0, W / 2]) for (const y of [0, H / 2]) ctx.drawImage(src, x, y, W / 2, H / 2)
    },
  },
  { id: 'blur', name: 'Blurry', emoji: '😵‍💫', sound: 'wind', run: blurred(5) },
  { id: 'shrink', name: 'Shrink', emoji: '🐜', sound: 'slideDown', run: scaled(0.72) },
  { id: 'grow', name: 'Grow', emoji: '🐘', sound: 'slideUp', run: scaled(1.3) },
  ...MORE_EFFECTS,
]

/** The sheet before the zap; made on first use. */
let copy: ReturnType<typeof makeCanvas> | null = null

let unpacked: ImageData | null = null

function unpack(): ImageData {
  unpacked ??= new ImageData(W, H)
  rleDecode(activeLayer().rle, new Uint32Array(unpacked.data.buffer))
  return unpacked
}

/** What a click on the page does again. */
let lastZap = 'mirror'

export function zap(id: string) {
  emit('player:stop') // the frame that the child sees is the one to zap
  finishPending()
  const effect = ZAPS.find(one => one.id === id)
  if (!effect) return
  lastZap = id
  if (activeLayer().empty) {
    play('bonk')
    say('Draw something first, then zap it!')
    return
  }

  copy ??= makeCanvas(W, H, { willReadFrequently: true })
  copy.ctx.clearRect(0, 0, W, H)
  copy.ctx.drawImage(activeCanvas(), 0, 0)
  const { ctx } = paint
  ctx.save()
  ctx.clearRect(0, 0, W, H)
  ctx.imageSmoothingQuality = 'high'
  try {
    effect.run(ctx, copy.canvas, unpack)
    ctx.restore()
  } catch (error) {
    console.error(`Zap "${id}" failed:`, error)
    ctx.reset() // it may have left any number of clips and transforms
    ctx.drawImage(copy.canvas, 0, 0)
    play('bonk')
    return
  }
  commit('zap')

  play(effect.sound, { gain: 0.8 })
  shake(stage.el, 0.9)
  stage.el.animate(
    { filter: ['brightness(2.2) saturate(1.6)', 'none'] },
    { duration: 320, easing: 'ease-out' },
  )
  burstFrom(stage.el, { count: 22, speed: 620, size: 10 })
}

registerTool({
  id: 'zap',
  cursor: () => ({ icon: 'zap', hot: [0.3, 0.9] }),
  down: () => zap(lastZap),
  options(body) {
    const effects = pagedGrid('zap', ZAPS, { momentary: true, sound: null, onPick: zap })
    const hint = 'Zap changes your whole page. Try one, and press Undo if you do not like it!'
    body.append(effects, note(hint))
  },
})
