// Beat Lab: a loop made by lighting squares, which plays while it is being made.
import '../../styles/beatlab.css'
import { stop } from '../anim/player'
import { addBeat } from '../anim/soundtrack'
import { BASS_VOICES, LEAD_VOICES, SILLY_SOUNDS } from '../audio/instruments'
import {
  auditionEvents,
  DRUM_ROWS,
  newPattern,
  normalizePattern,
  PatternPlayer,
  patternIsEmpty,
  patternStepEvents,
  randomizePattern,
  SCALES,
} from '../audio/music'
import { play } from '../audio/sfx'
import { state } from '../core/state'
import { clamp, el } from '../core/util'
import type { BeatPattern, DrumRow } from '../model/records'
import { beatGrid } from './beatlab/grid'
import { burstFrom, confetti } from './fx'
import { icon } from './icons'
import { prepare } from './prepare'
import { stepper } from './stepper'
import { button, messageDialog, openModal, say, setOn } from './widgets'

const DRUM_INFO: Record<DrumRow, { name: string; emoji: string; color: string }> = {
  kick: { name: 'Boom', emoji: '🥁', color: '#ff5fa8' },
  snare: { name: 'Snap', emoji: '👏', color: '#ffd23f' },
  hat: { name: 'Tss', emoji: '✨', color: '#2fe0c5' },
  clap: { name: 'Clap', emoji: '🙌', color: '#3fb8ff' },
  silly: { name: 'Silly', emoji: '🤪', color: '#ff8a3d' },
}

/** From the lowest note to the highest. */
const NOTE_COLORS = ['#a04bff', '#5b3bd6', '#3fb8ff', '#2fe0c5', '#9be22d', '#ffd23f', '#ff8a3d', '#ff5fa8']

/** Each page with the instruments to choose from, and the pattern's field that holds the choice. */
const PAGES = [
  { id: 'drums', name: 'Drums', emoji: '🥁', title: 'Silly sound:', field: 'silly', choices: SILLY_SOUNDS },
  { id: 'lead', name: 'Tune', emoji: '🎹', title: 'Played by:', field: 'leadVoice', choices: LEAD_VOICES },
  { id: 'bass', name: 'Bass', emoji: '🎸', title: 'Played by:', field: 'bassVoice', choices: BASS_VOICES },
] as const

type Page = (typeof PAGES)[number]

/** The rows of a page: the drums in their order, notes from low to high. */
const rowsOf = (pattern: BeatPattern, page: Page) =>
  page.id === 'drums' ? DRUM_ROWS.map(row => pattern.drums[row]) : pattern[page.id]

/** How fast a beat may go. */
const holdTempo = (bpm: number) => clamp(Math.round(bpm), 60, 200)

function newBeat(): BeatPattern {
  const { beats = {}, clips = [], bpm = 110 } = state.movie ?? {}
  const pattern = newPattern()
  pattern.name = `My Beat ${Object.keys(beats).length + 1}`
  if (clips.some(clip => clip.track === 'music')) pattern.bpm = holdTempo(bpm)
  return pattern
}

/** Opens the lab with a new beat, or with one of the movie's to change. */
export function openBeatLab(existing?: BeatPattern) {
  stop()
  // A copy: the movie has its beat until this one is saved.
  const pattern = existing ? normalizePattern(existing) : newBeat()
  let page: Page = PAGES[0]
  let grid = beatGrid([], 0, () => {})
  const player = new PatternPlayer(
    () => pattern,
    step => grid.showStep(step),
  )

  /** Plays one square alone, as it will sound in the loop. */
  const hear = (row: number, step: number) => {
    if (player.playing) return
    const { bpm, scale, silly, leadVoice, bassVoice } = pattern
    const sample = { ...newPattern(), bpm, scale, silly, leadVoice, bassVoice }
    rowsOf(sample, page)[row][step] = 1
    auditionEvents(patternStepEvents(sample, step))
  }

  // ---------------------------------------------------------------- the squares

  const gridPlace = el('div.beat-place')
  const showGrid = () => {
    grid.close()
    const drums = page.id === 'drums'
    const rows = rowsOf(pattern, page).map((cells, row) => {
      const { emoji, name, color } = DRUM_INFO[DRUM_ROWS[row]] ?? {}
      return { cells, color: drums ? color : NOTE_COLORS[row], label: drums ? `${emoji} ${name}` : '' }
    })
    const order = rows.map((_, row) => (drums ? row : rows.length - 1 - row))
    grid = beatGrid(
      order.map(row => rows[row]),
      pattern.steps,
      ([place, step], cell) => {
        burstFrom(cell, { count: 3, size: 5, speed: 150, life: 0.35 })
        hear(order[place], step)
      },
    )
    grid.element.classList.toggle('notes', !drums)
    gridPlace.replaceChildren(grid.element)
  }

  // ---------------------------------------------------------------- the top bar

  const playButton = button({
    icon: 'play',
    label: 'Play',
    cls: 'btn--green',
    sound: null,
    onClick: () => setPlaying(!player.playing),
  })
  const setPlaying = (on: boolean) => {
    if (on) player.start()
    else {
      player.stop()
      grid.showStep(-1)
    }
    playButton.querySelector('.icon')!.outerHTML = icon(on ? 'stop' : 'play')
    playButton.querySelector('.label')!.textContent = on ? 'Stop' : 'Play'
    playButton.classList.toggle('btn--green', !on)
    playButton.classList.toggle('btn--red', on)
  }

  const setTempo = (by: number) => {
    pattern.bpm = holdTempo(pattern.bpm + by)
    tempo.show(String(pattern.bpm), 'speed')
    play('tick', { pitch: 0.6 + pattern.bpm / 160 })
  }
  const tempo = stepper({
    minus: () => setTempo(-8),
    plus: () => setTempo(8),
    minusLabel: '🐢',
    plusLabel: '🐇',
    tip: 'How fast the beat goes',
  })
  tempo.show(String(pattern.bpm), 'speed')

  const lengthName = () => (pattern.steps === 16 ? 'Short' : 'Long')
  const length = button({
    label: lengthName(),
    tip: 'Short loop or long loop',
    cls: 'btn--sky',
    sound: 'flip',
    onClick() {
      pattern.steps = pattern.steps === 16 ? 32 : 16
      length.querySelector('.label')!.textContent = lengthName()
      showGrid()
    },
  })

  const moods = choiceButtons(SCALES, pattern.scale, 'select', id => {
    pattern.scale = id
  })
  for (const [i, mood] of moods.entries()) mood.dataset.tip = `${SCALES[i].name} notes`

  const surprise = button({
    icon: 'dice',
    label: 'Surprise me',
    tip: 'Make up a beat for me',
    cls: 'btn--pink',
    sound: 'boing',
    onClick() {
      randomizePattern(pattern)
      showGrid()
      burstFrom(surprise, { count: 16, speed: 360 })
      if (!player.playing) setPlaying(true)
    },
  })
  const wipe = button({
    icon: 'trash',
    label: 'Clear',
    tip: 'Empty this page',
    sound: 'crumple',
    onClick() {
      for (const cells of rowsOf(pattern, page)) cells.fill(0)
      showGrid()
    },
  })

  // ---------------------------------------------------------------- the pages

  const instruments = el('div.beat-bar')
  const showPage = (next: Page) => {
    page = next
    for (const [i, tab] of tabs.entries()) setOn(tab, PAGES[i] === page)
    const { title, field, choices } = page
    const choose = (id: string) => {
      pattern[field] = id
      hear(4, 0)
    }
    instruments.replaceChildren(
      el('b', { text: title }),
      ...choiceButtons(choices, pattern[field], null, choose),
    )
    showGrid()
  }
  const tabs = PAGES.map(one =>
    button({
      icon: one.emoji,
      label: one.name,
      cls: 'btn--sun beat-tab',
      sound: 'flip',
      onClick: () => showPage(one),
    }),
  )

  // ---------------------------------------------------------------- the dialog

  const modal = openModal({
    title: 'Beat Lab',
    icon: 'grid',
    cls: 'modal--beatlab',
    body: el(
      'div.beatlab',
      null,
      el('div.beat-bar', null, playButton, tempo, length, moods, el('div.spacer'), surprise, wipe),
      el('div.beat-bar', null, tabs, el('div.spacer'), instruments),
      gridPlace,
    ),
    foot: [
      button({
        icon: 'plus',
        label: existing ? 'Save my beat!' : 'Add to my movie!',
        cls: 'btn--big btn--green',
        sound: null,
        onClick() {
          if (patternIsEmpty(pattern)) {
            play('bonk')
            say('Light up some squares first!')
            return
          }
          modal.close()
          void keep(pattern, existing !== undefined)
        },
      }),
    ],
    onClose() {
      player.stop()
      grid.close()
    },
  })
  showPage(page)
}

/** Small buttons of which one is lit. */
function choiceButtons(
  choices: readonly { id: string; name: string; icon: string }[],
  current: string,
  sound: string | null,
  onPick: (id: string) => void,
) {
  const buttons = choices.map(({ id, name, icon }) =>
    button({
      icon,
      label: name,
      cls: 'btn--mini beat-choice',
      sound,
      onClick(_, pressed) {
        for (const one of buttons) setOn(one, one === pressed)
        onPick(id)
      },
    }),
  )
  for (const [i, one] of buttons.entries()) setOn(one, choices[i].id === current)
  return buttons
}

async function keep(pattern: BeatPattern, existing: boolean) {
  const clip = await prepare(() =>
    addBeat(pattern, { existing }).catch(async error => {
      console.error('Could not add the beat:', error)
      await messageDialog({ title: 'Oh no!', emoji: '😵', text: 'That beat could not be added. Try again?' })
    }),
  )
  if (!clip) return
  play('tada', { gain: 0.7 })
  confetti(60)
}
