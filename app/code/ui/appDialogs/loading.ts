// The turning film reel over a track that fills up: what the child sees while something long is done.
import '../../../styles/loading.css'
import { clamp, el } from '../../core/util'
import { icon } from '../icons'
import { openModal } from '../widgets'

export const reelSpin = () => el('div.reel-spin', { html: icon('film') })

/** A track whose fill is as wide as the part that is done. */
export function progressTrack() {
  const fill = el('div')
  const set = (done: number) => {
    fill.style.width = `${Math.round(clamp(done, 0, 1) * 100)}%`
  }
  set(0)
  return { track: el('div.progress', null, fill), set }
}

/** A dialog that the child can't close, to be filled and closed by whoever does the work. */
export function loadingModal(title: string) {
  const { track, set } = progressTrack()
  const modal = openModal({
    title,
    cls: 'modal--loading',
    body: [reelSpin(), track],
    closable: false,
    sound: null,
  })
  return { set, close: () => modal.close() }
}
