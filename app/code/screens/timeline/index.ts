// The panel under the stage where a movie is made: play and speed, and the reel with its two tabs, the
// flipbook's frames and the soundtrack.
import '../../../styles/timeline.css'
import { changeSpeed } from '../../anim/frames'
import { toggle } from '../../anim/player'
import { play } from '../../audio/effects'
import { on } from '../../core/bus'
import { type State, set, state } from '../../core/state'
import { el, formatTime } from '../../core/util'
import { buildFilmstrip } from './filmstrip'
import { frameSideRows } from './frame-buttons'
import { burstFrom } from '../../widgets/fx'
import { icon } from '../../widgets/icons'
import { soundSideRows } from './sound-buttons'
import { buildSoundboard } from './soundboard'
import { type Step, stepper } from '../../widgets/stepper'
import { setMode } from '../studio'
import { button, say, setOn } from '../../widgets'

/** Fills the panel that the studio keeps for it. Called once. */
export function buildTimeline(root: HTMLElement) {
  const body = el('div.reel-body', null, buildFilmstrip())
  buildSoundboard(body)
  const frameRows = frameSideRows()
  const soundRows = soundSideRows()
  const tabs = buildTabs(sound => {
    body.classList.toggle('is-sound', sound)
    for (const row of frameRows) row.hidden = sound
    for (const row of soundRows) row.hidden = !sound
  })
  root.append(
    buildTransport(),
    el('div.reel', null, tabs, body),
    el('div.reel-side', null, frameRows, soundRows),
  )
}

// ---------------------------------------------------------------- play, again, speed

function buildTransport() {
  const again = button({
    icon: 'repeat',
    label: 'Again',
    tip: 'Keep playing over and over',
    cls: 'btn--mini',
    sound: null,
    onClick() {
      set('repeat', !state.repeat)
      play(state.repeat ? 'on' : 'off')
    },
  })
  const lightAgain = () => setOn(again, state.repeat)
  lightAgain()
  on('state:repeat', lightAgain)

  const step =
    (by: number, sound: string): Step =>
    goesOn => {
      const changed = changeSpeed(by, goesOn)
      play(sound, { gain: 0.4, pitch: 1.2 })
      return changed
    }
  const speed = stepper({
    minus: step(-1, 'slideDown'),
    plus: step(1, 'slideUp'),
    minusLabel: '🐢',
    plusLabel: '🐇',
    tip: 'How fast the frames flip',
  })
  const showSpeed = () => {
    if (state.movie) speed.show(String(state.movie.fps), 'a second')
  }
  on('frames:changed', showSpeed)
  on('movie:opened', showSpeed)

  return el('div.transport', null, buildPlay(), el('div.transport-side', null, again, speed))
}

function buildPlay() {
  const tip = 'Play your movie (Space)'
  const element = button({ icon: 'play', tip, cls: 'btn--play', sound: null, toggles: true, onClick: toggle })
  on('state:playing', playing => {
    element.classList.toggle('is-playing', playing)
    element.innerHTML = icon(playing ? 'stop' : 'play')
    element.dataset.tip = playing ? 'Stop (Space)' : tip
    if (playing) {
      play('select', { pitch: 1.4 })
      burstFrom(element, { count: 12, speed: 380 })
    } else play('bloop', { pitch: 0.8 })
  })
  return element
}

// ---------------------------------------------------------------- the tabs' row

function buildTabs(showBody: (sound: boolean) => void) {
  const tab = (id: State['timelineTab'], picture: string, text: string) => {
    const choose = () => {
      if (state.timelineTab === id) return
      set('timelineTab', id)
      play('flip')
    }
    const hover = () => play('tick', { gain: 0.5 })
    const element = el('button.tab', { type: 'button', onpointerenter: hover, onclick: choose })
    element.innerHTML = icon(picture)
    element.append(el('span', { text }))
    return element
  }
  const frames = tab('frames', 'film', 'Frames')
  const sound = tab('sound', 'note', 'Sound')
  const show = () => {
    const onSound = state.timelineTab === 'sound'
    setOn(frames, !onSound)
    setOn(sound, onSound)
    showBody(onSound)
  }
  show()
  on('state:timelineTab', show)
  return el('div.tabs', null, frames, sound, buildReadout(), buildHideTab())
}

/** While a movie plays, the readout changes no more often than an eye can follow, in ms. */
const READABLE = 90

function buildReadout() {
  const element = el('div.time-readout')
  let shown = 0
  const show = () => {
    if (!state.movie) return
    shown = performance.now()
    // A take that runs past the end is making the movie longer.
    const length = Math.max(state.movie.duration, state.time)
    element.textContent = `${formatTime(state.time)} / ${formatTime(length)}`
  }
  on('time', () => {
    if (!state.playing || performance.now() - shown >= READABLE) show()
  })
  on('movie:touch', show)
  on('movie:opened', show)
  return element
}

function buildHideTab() {
  const hide = () => {
    play('slideDown', { gain: 0.5 })
    setMode('picture')
    say('The movie tools are tucked away. Press "Make it move!" to bring them back.', 4800)
  }
  const tip = 'Hide the movie tools and just paint'
  return el('button.tab.tab--hide', { type: 'button', 'data-tip': tip, onclick: hide, html: icon('down') })
}
