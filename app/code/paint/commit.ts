// How paint on the stage becomes part of the movie: one undoable step for each change of a sheet.
import { emit } from '../core/bus'
import { push } from '../core/history'
import { sameRle } from '../core/rle'
import { state } from '../core/state'
import type { Layer, Part } from '../model/layer'
import type { Frame, Movie } from '../model/movie'
import { curFrame, refreshStage, stage } from './stage'

/** A change outside the sheet that belongs to the same step. */
export interface ExtraChange {
  undo(): void
  redo(): void
}

/**
 * Takes the sheet as it stands on the stage into the movie; false when nothing had changed. With `part`
 * the caller vouches that it painted nowhere else, which makes small changes quick.
 */
export function commit(
  label = 'paint',
  extra: ExtraChange | null = null,
  which: 'cel' | 'bg' = state.layer,
  part?: Part,
): boolean {
  const movie = state.movie!
  const frame = curFrame()
  const { layer, before, after } = take(which, part)
  if (after === before && !extra) return false
  const changed = () => {
    movie.touch('paint')
    emit('layer:changed', layer)
  }
  const show = (rle: typeof before, apply?: () => void) => {
    layer.set(rle)
    apply?.()
    showLayer(movie, layer, frame.id)
    changed()
  }
  push({
    label,
    undo: () => show(before, extra?.undo),
    redo: () => show(after, extra?.redo),
  })
  changed()
  return true
}

/**
 * Takes the other sheet, too, as it stands on the stage: an extra change for the step of the first. Null when
 * nothing had changed there.
 */
export function alsoTake(which: 'cel' | 'bg', part?: Part): ExtraChange | null {
  const { layer, before, after } = take(which, part)
  if (after === before) return null
  const put = (rle: typeof before) => () => {
    layer.set(rle)
    emit('layer:changed', layer)
  }
  emit('layer:changed', layer)
  return { undo: put(before), redo: put(after) }
}

/** `after` is `before` itself when nothing has changed. */
function take(which: 'cel' | 'bg', part?: Part) {
  const layer = which === 'bg' ? state.movie!.backdropOf(curFrame())! : curFrame().cel
  const before = layer.rle
  layer.capture(stage.ctx[which], part)
  if (sameRle(before, layer.rle)) {
    // Nothing that looks at the revision may notice.
    layer.rle = before
    layer.rev--
  }
  return { layer, before, after: layer.rle }
}

/** Shows a sheet that was put back: on the frame where it was painted, or else where it still serves. */
function showLayer(movie: Movie, layer: Layer, frameId: string) {
  const shows = (frame: Frame | undefined) => frame?.cel === layer || frame?.bgId === layer.id
  let index = movie.frames.findIndex(frame => frame.id === frameId)
  if (!shows(movie.frames[index])) index = movie.frames.findIndex(shows)
  if (index >= 0 && index !== state.frameIndex) emit('frame:goto', index)
  else refreshStage()
}
