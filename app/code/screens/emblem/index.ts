// The maker's emblem, which plays over the whole window as the studio starts.
import '../../../styles/emblem.css'
import { el } from '../../core/elements'
import { emblemPainter } from './picture'
import { playSoundtrack } from './sound'

const ENDS_AT = 5.6
const FADE = 0.55
/** The press that started the studio must not skip it. */
const DEAF_MS = 500

/**
 * Completes once the emblem has gone. `onClosing` runs once, as it begins to fade, so that the next screen
 * can be put in place under it.
 */
export function playQuillmoor({ onClosing }: { onClosing?: () => void } = {}): Promise<void> {
  const canvas = el('canvas')
  const root = el('div.quillmoor', null, canvas)
  document.getElementById('overlay')!.append(root)
  const paint = emblemPainter(canvas.getContext('2d', { alpha: false })!)
  const hush = playSoundtrack()
  let firstFrame: number | undefined
  let fadingSince: number | undefined

  function fillWindow() {
    const ratio = Math.min(devicePixelRatio || 1, 2)
    canvas.width = Math.round(innerWidth * ratio)
    canvas.height = Math.round(innerHeight * ratio)
  }

  function beginEnding() {
    if (fadingSince !== undefined) return
    try {
      onClosing?.()
    } catch (error) {
      console.error('The screen after the splash could not be shown:', error)
    }
    // Only now, so that all of the fade is seen however long the next screen took.
    fadingSince = performance.now()
    root.classList.add('is-closing')
    hush()
  }

  function skip(event: Event) {
    if (firstFrame === undefined || performance.now() - firstFrame < DEAF_MS) return
    event.preventDefault()
    event.stopImmediatePropagation()
    beginEnding()
  }

  const showing = new AbortController()
  const { signal } = showing
  fillWindow()
  addEventListener('resize', fillWindow, { signal })
  addEventListener('keydown', skip, { signal, capture: true })
  root.addEventListener('pointerdown', skip, { signal })

  return new Promise(gone => {
    let nextFrame = requestAnimationFrame(frame)
    // A hidden window gets no frames.
    const safety = setTimeout(finish, (ENDS_AT + FADE + 3) * 1000)

    function frame(now: number) {
      firstFrame ??= now
      const t = (now - firstFrame) / 1000
      paint(t)
      if (t >= ENDS_AT) beginEnding()
      if (fadingSince !== undefined && now - fadingSince > FADE * 1000) finish()
      else nextFrame = requestAnimationFrame(frame)
    }

    function finish() {
      beginEnding()
      cancelAnimationFrame(nextFrame)
      clearTimeout(safety)
      showing.abort()
      root.remove()
      gone()
    }
  })
}
