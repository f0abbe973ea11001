// The screen that the child works on: the top bar, the tools, the stage, the options and the timeline. A
// picture is made without the movie tools; a slim bar stands in their place.
import '../../../styles/studio.css'
import { el, retrigger } from '../../core/elements'
import { on } from '../../model/bus'
import { state } from '../../model/state'
import { initStage, isPicture, stage } from '../../paint/engine'
import { icon } from '../../widgets/icons'
import { pulseAnimations } from '../../widgets/idle'
import { logoHtml } from '../../widgets/logo'
import { mascotSvg, watchPointer } from '../../widgets/mascot'
import { mibboSays } from '../../widgets/mibbo'
import { CONTROLS, controlButton, type StudioActions, setWays } from '../controls'
import { buildSidebar } from './sidebar'
import { buildToolbin } from './toolbin'
import { wire } from '../../widgets'

/** Builds the studio. The start-up fills the timeline that it gives back. */
export function buildStudio(root: HTMLElement, actions: StudioActions) {
  setWays(actions)
  const area = el('div.stage-area')
  const timeline = el('div.timeline.panel.drop-in')
  root.append(buildTopbar(), buildToolbin(), area, buildSidebar(), timeline)
  initStage(area)
  stage.el.classList.add('drop-in')
  root.append(buildPictureBar())

  const showMode = () => root.classList.toggle('is-picture', isPicture())
  on('movie:opened', showMode)
  on('movie:mode', showMode)
  watchPointer()
  pulseAnimations(root)
  return { area, timeline }
}

// ---------------------------------------------------------------- the top bar

function buildTopbar() {
  return el(
    'div.topbar.drop-in',
    null,
    el('div.brand', null, buildMascot(), el('div.logo', { html: logoHtml() })),
    el('div.title-pill', null, buildName()),
    el('div.top-actions', null, buildActions()),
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
  const { icon: picture, tip, sound, action } = CONTROLS.rename
  const name = el('span')
  const pill = el('button.title-name', { type: 'button', 'data-tip': tip, 'data-control': 'rename' }, name)
  pill.insertAdjacentHTML('beforeend', icon(picture))
  const show = () => {
    name.textContent = state.movie?.name ?? ''
  }
  on('movie:opened', show)
  on('movie:touch', label => label === 'name' && show())
  return wire(pill, { sound, onClick: () => void action(pill) })
}

function buildActions() {
  const save = controlButton('save', { cls: 'btn--sky btn-save' })
  const clean = () => save.classList.remove('is-dirty')
  on('save:dirty', () => save.classList.add('is-dirty'))
  on('movie:opened', clean)
  on('saved', () => {
    clean()
    retrigger(save, 'is-saved')
  })

  const picture = controlButton('savePicture', { cls: 'btn--green btn-picture' })
  const nameIt = () => {
    const { label } = isPicture() ? CONTROLS.savePainting : CONTROLS.savePicture
    picture.querySelector('.label')!.textContent = label
  }
  on('movie:opened', nameIt)
  on('movie:mode', nameIt)

  return [
    controlButton('home', { cls: 'btn--round btn--sun' }),
    save,
    controlButton('gallery', { cls: 'btn--sun' }),
    picture,
    controlButton('showTime', { cls: 'btn--pink movie-only' }),
    controlButton('exportMovie', { cls: 'btn--mint movie-only' }),
    controlButton('help', { cls: 'btn--round' }),
    controlButton('settings', { cls: 'btn--round' }),
    controlButton('quit', { cls: 'btn--round btn--red' }),
  ]
}

const buildPictureBar = () =>
  el(
    'div.picture-bar.panel',
    null,
    controlButton('backdrops', { cls: 'btn--big btn--mint' }),
    controlButton('savePainting', { cls: 'btn--big btn--green' }),
    el('div.picture-bar-gap'),
    controlButton('makeItMove', { cls: 'btn--big btn--pink btn-animate' }),
  )
