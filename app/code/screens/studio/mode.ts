// Picture or movie: the studio shows a project as the one or the other, and everything in it stays.
import { emit } from '../../core/bus'
import { set, state } from '../../core/state'
import type { Movie } from '../../model/movie'
import { finishPending } from '../../paint/engine'

export const isPicture = () => state.movie?.mode === 'picture'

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
