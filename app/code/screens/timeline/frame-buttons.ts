// The two rows of buttons beside the filmstrip: what can be done with the frame on the stage.
import { addFrame, addScene, changeHold, deleteFrame, duplicateFrame } from '../../anim/frames'
import { play } from '../../audio/effects'
import { on } from '../../core/bus'
import { set, state } from '../../core/state'
import { el, retrigger } from '../../core/util'
import { finishPending } from '../../paint/engine'
import { openBackdropPicker } from '../studio/backdrop-picker'
import { icon } from '../../widgets/icons'
import { type Step, stepper } from '../../widgets/stepper'
import { button, say, setOn } from '../../widgets'

export function frameSideRows(): HTMLElement[] {
  return [
    el(
      'div.side-row',
      null,
      button({
        icon: 'frameAdd',
        label: 'New',
        tip: 'Add a new empty frame (N)',
        cls: 'btn--green',
        sound: 'pop',
        onClick: addFrame,
      }),
      button({
        icon: 'copy',
        label: 'Copy',
        tip: 'Copy this frame, then change it a little',
        cls: 'btn--sky',
        sound: 'plink',
        onClick: duplicateFrame,
      }),
      button({
        icon: 'sceneAdd',
        label: 'Scene',
        tip: 'Start a new scene with a new background',
        cls: 'btn--sun',
        sound: 'whoosh',
        onClick: addScene,
      }),
      button({
        icon: 'scenery',
        label: 'Scenery',
        tip: 'Pick a ready-made background for this scene',
        cls: 'btn--mint',
        sound: 'whoosh',
        onClick: openBackdropPicker,
      }),
      button({
        icon: 'trash',
        label: 'Delete',
        tip: 'Throw this frame away',
        sound: 'crumple',
        onClick: deleteFrame,
      }),
    ),
    el('div.side-row', null, buildHold(), buildGhost(), buildLayerSwitch()),
  ]
}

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
    const frame = state.movie?.frames[state.frameIndex]
    if (frame) hold.show(`×${frame.hold}`, 'stay')
  }
  on('frame:changed', show)
  on('frames:changed', show)
  on('movie:opened', show)
  return hold
}

function buildGhost() {
  const ghost = button({
    icon: 'ghost',
    label: 'Ghost',
    tip: 'See a ghost of the frame before, to help you draw the next one',
    cls: 'side-small',
    sound: null,
    onClick() {
      set('onion', !state.onion)
      play(state.onion ? 'on' : 'off')
    },
  })
  const light = () => setOn(ghost, state.onion)
  light()
  on('state:onion', light)
  return ghost
}

let explained = false

/** Which sheet is painted: the scene's background or the frame's own drawing. */
function buildLayerSwitch() {
  const side = (layer: 'bg' | 'cel', picture: string, text: string, tip: string, pitch: number) => {
    const choose = () => {
      finishPending()
      set('layer', layer)
      retrigger(element, 'pop')
      play('select', { pitch })
      if (layer === 'cel' || explained) return
      explained = true
      say('The background stays behind every frame, so you only paint it once!', 4800)
    }
    const element = el('button', { type: 'button', 'data-tip': tip, onclick: choose, html: icon(picture) })
    element.append(el('span', { text }))
    return element
  }
  const bg = side('bg', 'layerBg', 'Background', 'Paint the background: it stays behind every frame', 0.8)
  const cel = side('cel', 'layerCel', 'Frame', 'Paint on this frame only', 1.2)
  const light = () => {
    setOn(bg, state.layer === 'bg')
    setOn(cel, state.layer === 'cel')
  }
  light()
  on('state:layer', light)
  return el('div.layer-switch', null, bg, cel)
}
