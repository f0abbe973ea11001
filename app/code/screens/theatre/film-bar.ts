// The bar under a long film: pause, a chip for each chapter, and how far the film has come.
import { el } from '../../core/elements'
import { clamp } from '../../core/numbers'
import { icon } from '../../widgets/icons'
import { button, setOn, wire } from '../../widgets'

/** One chapter of a long film. */
export interface FilmChapter {
  title: string
  /** Where it starts, in seconds of movie time. */
  t: number
  /** Its number; 0 for an opening or a closing part. */
  n: number
}

interface Film {
  togglePause(): void
  seek(t: number): void
}

export function filmBar(chapters: readonly FilmChapter[], duration: number, film: Film) {
  const pause = button({
    icon: 'pause',
    cls: 'btn--round btn--sun film-pause',
    sound: 'select',
    tip: 'Pause (Space)',
    toggles: true,
    onClick: () => film.togglePause(),
  })
  const chips = chapters.map(({ title, t, n }) => {
    const face = n ? { text: String(n) } : { html: icon(t ? 'heart' : 'book') }
    const chip = el('button.film-chip', { type: 'button', 'data-tip': title, ...face })
    return wire(chip, { sound: 'flip', onClick: () => film.seek(t) })
  })
  const title = el('div.film-title')
  const fill = el('div')
  const middle = el(
    'div.film-middle',
    null,
    el('div.film-chips', null, chips),
    title,
    el('div.film-progress', null, fill),
  )

  let shownChapter: number | null = null
  let shownPlaying: boolean | null = null
  const showChapter = (index: number) => {
    if (index === shownChapter) return
    shownChapter = index
    for (const [i, chip] of chips.entries()) setOn(chip, i === index)
    const chapter = chapters[index]
    title.textContent = chapter ? (chapter.n ? `Chapter ${chapter.n}: ${chapter.title}` : chapter.title) : ''
  }
  const showPlaying = (playing: boolean) => {
    if (playing === shownPlaying) return
    shownPlaying = playing
    pause.querySelector('.icon')!.outerHTML = icon(playing ? 'pause' : 'play')
    pause.dataset.tip = playing ? 'Pause (Space)' : 'Play (Space)'
  }
  return {
    element: el('div.film-bar', null, pause, middle),
    /** Shows where the film is, and whether it plays. */
    update(t: number, playing: boolean) {
      fill.style.width = `${clamp(t / duration, 0, 1) * 100}%`
      showChapter(chapters.findLastIndex(chapter => chapter.t <= t + 0.05))
      showPlaying(playing)
    },
  }
}
