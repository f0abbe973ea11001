// The two rows of buttons beside the soundtrack: what can be added, and what the chosen sound can do.
import { louder, nextVoiceFx, removeClip, selectedClip, toggleVoiceRecording } from '../../anim/soundtrack'
import { VOICE_FX } from '../../audio/clips'
import { micLevel } from '../../audio/recorder'
import { on } from '../../core/bus'
import { state } from '../../core/state'
import { el } from '../../core/util'
import type { Clip } from '../../model/records'
import { openBeatLab } from '../sounds/beatlab'
import { icon } from '../../widgets/icons'
import { openJukebox, openSoundEffects } from '../sounds'
import { button } from '../../widgets'

export const soundSideRows = (): HTMLElement[] => [buildAdders(), buildChangers()]

function buildAdders() {
  const openBeat = () => {
    const clip = selectedClip()
    openBeatLab(clip?.kind === 'beat' ? state.movie?.beats[clip.ref] : undefined)
  }
  return el(
    'div.side-row.side-row--even',
    null,
    buildRecord(),
    button({
      icon: 'note',
      label: 'Tunes',
      tip: 'Add a tune from the jukebox, or your own music',
      cls: 'btn--green',
      sound: 'whoosh',
      onClick: () => openJukebox(),
    }),
    button({
      icon: 'boom',
      label: 'Sounds',
      tip: 'Add a silly sound effect',
      cls: 'btn--sun',
      sound: 'whoosh',
      onClick: () => openSoundEffects(),
    }),
    button({
      icon: 'grid',
      label: 'Beat Lab',
      tip: 'Make your own beat',
      cls: 'btn--purple',
      sound: 'whoosh',
      onClick: openBeat,
    }),
  )
}

/** It swells with the voice while a take runs. */
function buildRecord() {
  const record = button({
    icon: 'mic',
    label: 'Record',
    tip: 'Record your voice with the microphone',
    cls: 'btn--red',
    sound: null,
    toggles: true,
    onClick: () => void toggleVoiceRecording(),
  })
  const swell = () => {
    const live = state.recording === 'voice'
    record.style.scale = live ? String(1 + Math.min(0.25, 0.35 * micLevel())) : ''
    if (live) requestAnimationFrame(swell)
  }
  on('state:recording', recording => {
    const live = recording === 'voice'
    record.firstElementChild!.outerHTML = icon(live ? 'stop' : 'mic')
    record.querySelector('.label')!.textContent = live ? 'Stop' : 'Record'
    record.classList.toggle('is-live', live)
    if (live) swell()
  })
  return record
}

function buildChangers() {
  const onClip = (act: (clip: Clip) => void) => () => {
    const clip = selectedClip()
    if (clip) act(clip)
  }
  const forAny = [
    button({
      icon: 'trash',
      label: 'Delete',
      tip: 'Take this sound out of the movie',
      sound: null,
      onClick: onClip(removeClip),
    }),
    button({
      icon: 'quiet',
      label: 'Quieter',
      tip: 'Turn this sound down',
      sound: 'tick',
      onClick: onClip(clip => louder(clip, -0.15)),
    }),
    button({
      icon: 'speaker',
      label: 'Louder',
      tip: 'Turn this sound up',
      sound: 'tick',
      onClick: onClip(clip => louder(clip, 0.15)),
    }),
  ]
  const voice = button({
    icon: VOICE_FX[0].emoji,
    label: 'Voice',
    tip: 'Change the voice: chipmunk, monster, robot or echo',
    sound: 'boing',
    onClick: onClip(nextVoiceFx),
  })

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
