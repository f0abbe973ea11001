// The two rows of buttons beside the filmstrip: what can be done with the frame on the stage.
import { changeHold } from '../../anim/frames'
import { play } from '../../audio/effects'
import { el, retrigger } from '../../core/elements'
import { CONTROLS, controlButton } from '../controls'
import { on } from '../../model/bus'
import { state } from '../../model/state'
import { icon } from '../../widgets/icons'
import { type Step, stepper } from '../../widgets/stepper'
import { setOn } from '../../widgets'

export const frameSideRows = (): HTMLElement[] => [
  el(
    'div.side-row',
    null,
    controlButton('newFrame', { cls: 'btn--green' }),
    controlButton('copyFrame', { cls: 'btn--sky' }),
    controlButton('newScene', { cls: 'btn--sun' }),
    controlButton('scenery', { cls: 'btn--mint' }),
    controlButton('deleteFrame'),
  ),
  el('div.side-row', null, buildHold(), buildGhost(), buildLayerSwitch()),
]

function buildHold() {
  const change =
    (by: number, pitch: number): Step =>
    goesOn => {
      const changed = changeHold(by, goesOn)
      play('tick', { pitch })
      return changed
    }
  const hold = stepper({
    minus: change(-1, 0.8),
    plus: change(1, 1.3),
    minusLabel: '−',
    plusLabel: '+',
    tip: 'How long this frame stays on screen',
  })
  const show = () => {
    const { movie, frameIndex } = state
    if (movie?.frames[frameIndex]) hold.show(`×${movie.stayOf(frameIndex)}`, 'stay')
  }
  on('frame:changed', show)
  on('frames:changed', show)
  on('movie:opened', show)
  return hold
}

function buildGhost() {
  const ghost = controlButton('ghost', { cls: 'side-small' })
  const light = () => setOn(ghost, state.onion)
  light()
  on('state:onion', light)
  return ghost
}

/** Which sheet is painted: the scene's background or the frame's own drawing. */
function buildLayerSwitch() {
  const side = (id: 'paintBackground' | 'paintFrame') => {
    const { icon: picture, label, tip, action } = CONTROLS[id]
    const choose = () => {
      action()
      retrigger(element, 'pop')
    }
    const element = el('button', { type: 'button', 'data-tip': tip, onclick: choose, html: icon(picture) })
    element.dataset.control = id
    element.append(el('span', { text: label }))
    return element
  }
  const bg = side('paintBackground')
  const cel = side('paintFrame')
  const light = () => {
    setOn(bg, state.layer === 'bg')
    setOn(cel, state.layer === 'cel')
  }
  light()
  on('state:layer', light)
  return el('div.layer-switch', null, bg, cel)
}
