// The screen that the child works on: the top bar, the tools, the stage, the options and the timeline. A
// picture is made without the movie tools; a slim bar stands in their place.
import '../../../styles/studio.css'
import { emit, on } from '../../core/bus'
import { sillyName } from '../../core/names'
import { set, state } from '../../core/state'
import { el, retrigger } from '../../core/util'
import type { Movie } from '../../model/movie'
import { finishPending, initStage, stage } from '../../paint/engine'
import { burstFrom } from '../../widgets/fx'
import { icon } from '../../widgets/icons'
import { pulseAnimations } from '../../widgets/idle'
import { logoHtml } from '../../widgets/logo'
import { mascotSvg, watchPointer } from '../../widgets/mascot'
import { mibboSays } from '../../widgets/mibbo'
import { buildSidebar } from './sidebar'
import { buildToolbin } from './toolbin'
import { type ButtonOptions, button, promptDialog, say, wire } from '../../widgets'

type Action = NonNullable<ButtonOptions['onClick']>

/** What the buttons around the stage do. One without an action isn't shown. */
export interface StudioActions {
  home?: Action
  save: Action
  gallery: Action
  savePicture: Action
  showTime: Action
  exportMovie: Action
  backdrops: Action
  help?: Action
  settings: Action
  quit: Action
}

/** Builds the studio. The start-up fills the timeline that it gives back. */
export function buildStudio(root: HTMLElement, actions: StudioActions) {
  const area = el('div.stage-area')
  const timeline = el('div.timeline.panel.drop-in')
  root.append(buildTopbar(actions), buildToolbin(), area, buildSidebar(), timeline)
  initStage(area)
  stage.el.classList.add('drop-in')
  root.append(buildPictureBar(actions))

  const showMode = () => root.classList.toggle('is-picture', isPicture())
  on('movie:opened', showMode)
  on('movie:mode', showMode)
  watchPointer()
  pulseAnimations(root)
  return { area, timeline }
}

// ---------------------------------------------------------------- picture or movie

export const isPicture = () => state.movie?.mode === 'picture'

/** Shows the project as a picture or as a movie; everything in it stays. */
export function setMode(mode: Movie['mode']) {
  const { movie } = state
  if (!movie || movie.mode === mode) return
  emit('player:stop')
  finishPending()
  // The switch between drawing and background is one of the movie tools.
  if (mode === 'picture') set('layer', 'cel')
  movie.mode = mode
  movie.touch('mode')
  emit('movie:mode', mode)
}

// ---------------------------------------------------------------- the top bar

function buildTopbar(actions: StudioActions) {
  return el(
    'div.topbar.drop-in',
    null,
    el('div.brand', null, buildMascot(), el('div.logo', { html: logoHtml() })),
    el('div.title-pill', null, buildName()),
    el('div.top-actions', null, buildActions(actions)),
  )
}

function buildMascot() {
  let pokes = 0
  const mascot = el('div.mascot', { html: mascotSvg(), 'data-tip': 'Hello, I am Mibbo!' })
  return wire(mascot, {
    sound: 'boing',
    onClick() {
      retrigger(mascot, 'is-happy')
      mibboSays(++pokes % 3 === 0 ? 'cheer' : 'poke')
    },
  })
}

function buildName() {
  const name = el('span')
  const pill = el('button.title-name', { type: 'button', 'data-tip': 'Give it a name' }, name)
  pill.insertAdjacentHTML('beforeend', icon('rename'))
  const show = () => {
    name.textContent = state.movie?.name ?? ''
  }
  on('movie:opened', show)

  const rename = async () => {
    const { movie } = state
    if (!movie) return
    const title = isPicture() ? 'Name your picture' : 'Name your movie'
    const answer = await promptDialog({ title, icon: 'rename', value: movie.name, random: sillyName })
    // Another project may have been opened from the file manager meanwhile.
    if (!answer || movie !== state.movie) return
    movie.name = answer
    movie.touch('name')
    show()
    burstFrom(pill, { count: 14 })
  }
  return wire(pill, { sound: 'bloop', onClick: rename })
}

function buildActions(actions: StudioActions) {
  const save = button({
    icon: 'save',
    label: 'Save',
    tip: 'Save your work now (it also saves by itself)',
    cls: 'btn--sky btn-save',
    sound: null,
    onClick: actions.save,
  })
  const clean = () => save.classList.remove('is-dirty')
  on('save:dirty', () => save.classList.add('is-dirty'))
  on('movie:opened', clean)
  on('saved', () => {
    clean()
    retrigger(save, 'is-saved')
  })

  const picture = button({
    icon: 'camera',
    label: 'Picture',
    tip: 'Save what you see as a picture',
    cls: 'btn--green btn-picture',
    sound: null,
    onClick: actions.savePicture,
  })
  const nameIt = () => {
    picture.querySelector('.label')!.textContent = isPicture() ? 'Save Picture' : 'Picture'
  }
  on('movie:opened', nameIt)
  on('movie:mode', nameIt)

  return [
    actions.home &&
      button({
        icon: 'home',
        tip: 'Back to the start screen',
        cls: 'btn--round btn--sun',
        sound: 'whoosh',
        onClick: actions.home,
      }),
    save,
    button({
      icon: 'movies',
      label: 'My Stuff',
      tip: 'Open something you made, or start something new',
      cls: 'btn--sun',
      sound: 'whoosh',
      onClick: actions.gallery,
    }),
    picture,
    button({
      icon: 'showtime',
      label: 'Show Time!',
      tip: 'Watch your movie on the big screen',
      cls: 'btn--pink movie-only',
      sound: 'select',
      onClick: actions.showTime,
    }),
    button({
      icon: 'clapper',
      label: 'Make Video',
      tip: 'Save your movie as a video to share',
      cls: 'btn--mint movie-only',
      sound: 'select',
      onClick: actions.exportMovie,
    }),
    actions.help &&
      button({
        icon: 'help',
        tip: 'Learn how to do things',
        cls: 'btn--round',
        sound: 'whoosh',
        onClick: actions.help,
      }),
    button({ icon: 'gear', tip: 'Grown-ups', cls: 'btn--round', onClick: actions.settings }),
    button({ icon: 'door', tip: 'All done', cls: 'btn--round btn--red', onClick: actions.quit }),
  ]
}

// ---------------------------------------------------------------- the picture bar

function buildPictureBar(actions: StudioActions) {
  const animate = () => {
    setMode('movie')
    say('Now you can add frames, record actors and put sounds on! Press the big green button to play.', 6000)
  }
  return el(
    'div.picture-bar.panel',
    null,
    button({
      icon: 'scenery',
      label: 'Backgrounds',
      tip: 'Pick a ready-made background',
      cls: 'btn--big btn--mint',
      sound: 'whoosh',
      onClick: actions.backdrops,
    }),
    button({
      icon: 'camera',
      label: 'Save Picture',
      tip: 'Save your painting as a picture file',
      cls: 'btn--big btn--green',
      sound: null,
      onClick: actions.savePicture,
    }),
    el('div.picture-bar-gap'),
    button({
      icon: 'film',
      label: 'Make it move!',
      tip: 'Turn your picture into a movie: add frames, actors that move, and sound',
      cls: 'btn--big btn--pink btn-animate',
      sound: 'magic',
      onClick: animate,
    }),
  )
}
