// The stage with an empty movie, for what is measured on it.
import { el } from '../app/code/core/elements'
import { Movie } from '../app/code/model/movie'
import { set } from '../app/code/model/state'
import { initStage, refreshStage, stage } from '../app/code/paint/engine'

export function openStage(): Movie {
  if (!stage.el) {
    const area = el('.stage-area', { style: { width: '1000px', height: '600px' } })
    document.body.append(area)
    initStage(area)
  }
  const movie = new Movie()
  set('movie', movie)
  refreshStage()
  return movie
}
