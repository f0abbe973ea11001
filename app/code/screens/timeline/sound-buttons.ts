// The two rows of buttons beside the soundtrack: what can be added, and what the chosen sound can do.
import { selectedClip } from '../../anim/soundtrack'
import { VOICE_FX } from '../../audio/clips'
import { micLevel } from '../../audio/recorder'
import { el } from '../../core/elements'
import { on } from '../../model/bus'
import { state } from '../../model/state'
import { icon } from '../../widgets/icons'
import { CONTROLS, controlButton } from '../controls'

export const soundSideRows = (): HTMLElement[] => [buildAdders(), buildChangers()]

const buildAdders = () =>
  el(
    'div.side-row.side-row--even',
    null,
    buildRecord(),
    controlButton('tunes', { cls: 'btn--green' }),
    controlButton('soundEffects', { cls: 'btn--sun' }),
    controlButton('beatLab', { cls: 'btn--purple' }),
  )

/** It swells with the voice while a take runs. */
function buildRecord() {
  const record = controlButton('recordVoice', { cls: 'btn--red' })
  const swell = () => {
    const live = state.recording === 'voice'
    record.style.scale = live ? String(1 + Math.min(0.25, 0.35 * micLevel())) : ''
    if (live) requestAnimationFrame(swell)
  }
  on('state:recording', recording => {
    const live = recording === 'voice'
    const { icon: picture, label } = live ? { icon: 'stop', label: 'Stop' } : CONTROLS.recordVoice
    record.firstElementChild!.outerHTML = icon(picture)
    record.querySelector('.label')!.textContent = label
    record.classList.toggle('is-live', live)
    if (live) swell()
  })
  return record
}

function buildChangers() {
  const forAny = [controlButton('deleteSound'), controlButton('quieter'), controlButton('louder')]
  const voice = controlButton('changeVoice')

  const follow = () => {
    const clip = selectedClip()
    for (const one of forAny) one.classList.toggle('is-off', !clip)
    voice.classList.toggle('is-off', clip?.track !== 'voice')
    const fx = VOICE_FX.find(fx => fx.id === clip?.fx) ?? VOICE_FX[0]
    voice.querySelector('.emoji')!.textContent = fx.emoji
  }
  follow()
  on('state:selectedClip', follow)
  on('clips:changed', follow)
  on('movie:opened', follow)
  return el('div.side-row.side-row--even', null, forAny, voice)
}
