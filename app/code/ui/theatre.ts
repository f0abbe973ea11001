// The theatre: a whole movie on the big screen, behind a curtain, with its soundtrack. It shows any movie and
// changes none; Show Time plays the open one over and over.
import '../../styles/theatre.css'
import { stop } from '../anim/player'
import { preload } from '../audio/clips'
import { play } from '../audio/sfx'
import { emit } from '../core/bus'
import { H, W } from '../core/config'
import { state } from '../core/state'
import { clamp, el, makeCanvas, sleep } from '../core/util'
import { exportSeconds, renderMovieFrame } from '../export/exporters'
import type { Movie } from '../model/movie'
import { finishPending } from '../paint/engine'
import { confetti } from './fx'
import { prepare } from './prepare'
import { type FilmChapter, filmBar } from './theatre/filmBar'
import { Reel } from './theatre/reel'
import { button, keepBusy } from './widgets'

export type { FilmChapter }

/** What a running show lets others do. */
export interface TheatreHandle {
  /** The stage, for elements of the caller's own. */
  readonly node: HTMLElement
  /** The movie time in seconds. */
  readonly time: number
  close: () => void
  replay: () => void
  seek: (t: number) => void
  togglePause: () => void
}

export interface TheatreOptions {
  loop?: boolean
  /** Called each time the end is reached. */
  onFinished?: (show: TheatreHandle) => void
  /** Shows the film bar. */
  chapters?: readonly FilmChapter[]
  startAt?: number
}

/** Shows the movie; completes when the curtain has closed and the theatre is gone. */
export function theatre(movie: Movie, options: TheatreOptions = {}): Promise<void> {
  const { loop = true, onFinished, chapters = [], startAt = 0 } = options
  const duration = Math.max(0.05, exportSeconds(movie).once)
  const { canvas, ctx } = makeCanvas(W, H)
  const reel = new Reel(movie)
  let phase = 'curtain' as 'curtain' | 'showing' | 'closing'
  const closing = () => phase === 'closing'
  /** What happens when the curtain is open. */
  let startsPaused = false
  let applauseDue = startAt <= 0
  let raf = 0

  const paint = () => renderMovieFrame(ctx, movie, reel.time)
  const updateBar = () => bar?.update(reel.time, phase === 'curtain' ? !startsPaused : reel.playing)

  const show: TheatreHandle = {
    get node() {
      return node
    },
    get time() {
      return reel.time
    },
    close,
    replay() {
      applauseDue = false
      playFrom(0)
    },
    seek(t) {
      if (t > 0) applauseDue = false
      playFrom(clamp(t, 0, duration - 0.05))
    },
    togglePause() {
      if (phase === 'curtain') startsPaused = !startsPaused
      else if (phase === 'showing') {
        if (reel.playing) reel.rest()
        else reel.play(reel.time)
        paint()
      }
      updateBar()
    },
  }

  /** Behind the curtain the film is only wound there. */
  function playFrom(t: number) {
    if (closing()) return
    if (phase === 'showing') reel.play(t)
    else {
      reel.rest(t)
      startsPaused = false
      paint()
    }
    updateBar()
  }

  function frame() {
    raf = requestAnimationFrame(frame)
    if (reel.playing && reel.time >= duration) end()
    if (reel.playing) paint()
    updateBar()
  }

  function end() {
    if (applauseDue && duration > 1.5) {
      play('applause', { gain: 0.8 })
      confetti(120)
    }
    applauseDue = false
    reel.rest(duration)
    onFinished?.(show)
    if (loop && phase === 'showing') reel.play(0)
  }

  async function open() {
    reel.rest(startAt)
    paint()
    updateBar()
    play('drumroll')
    await sleep(1050)
    if (closing()) return
    node.classList.add('is-open')
    await sleep(450)
    if (closing()) return
    phase = 'showing'
    if (!startsPaused) reel.play(reel.time)
    frame()
  }

  const release = keepBusy()
  let gone = () => {}
  function close() {
    if (closing()) return
    phase = 'closing'
    cancelAnimationFrame(raf)
    reel.rest()
    removeEventListener('keydown', onKey, true)
    node.classList.remove('is-open')
    play('whoosh', { pitch: 0.7 })
    setTimeout(() => {
      node.remove()
      release()
      emit('showtime:closed')
      gone()
    }, 900)
  }

  /** Before any other listener: whatever lies under the theatre must not hear these. */
  function onKey(event: KeyboardEvent) {
    if (event.key !== 'Escape' && event.key !== ' ') return
    event.preventDefault()
    event.stopImmediatePropagation()
    if (event.repeat) return
    if (event.key === ' ' && bar) show.togglePause()
    else close()
  }

  const bar = chapters.length ? filmBar(chapters, duration, show) : null
  const cls = 'btn--round btn--red bye'
  const node = el(
    'div.showtime',
    null,
    canvas,
    el('div.curtain.left'),
    el('div.curtain.right'),
    el('div.valance'),
    button({ icon: 'close', cls, sound: null, tip: 'Close (Esc)', onClick: close }),
    bar,
  )
  node.classList.toggle('has-film-bar', bar !== null)
  document.getElementById('overlay')!.append(node)
  addEventListener('keydown', onKey, true)
  void open()
  return new Promise(done => {
    gone = done
  })
}

/** Plays the open movie on the big screen until the child leaves. */
export async function showTime() {
  const movie = await prepare(async () => {
    stop()
    finishPending()
    if (state.movie) await preload(state.movie)
    return state.movie
  })
  if (movie) await theatre(movie)
}
