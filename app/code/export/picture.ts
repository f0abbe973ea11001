// One finished picture of a movie, as the theatre, every export and the title screen show it.
import { basePose, fullPose, renderActors } from '../anim/actors'
import { beatAt } from '../anim/beat'
import type { Ctx } from '../core/canvas'
import type { Movie } from '../model/movie'
import { drawFrame } from '../model/pictures'
import { type Moment, shotAt } from '../model/shots'
import { captionAt, drawCaption } from './captions'

/** Paints the movie at a moment, or a time of its first round, over whatever the context holds. */
export function renderMovieFrame(ctx: Ctx, movie: Movie, when: Moment | number, { captions = true } = {}) {
  const moment = typeof when === 'number' ? { time: when } : when
  const t = moment.time
  const { frame, danceTime } = shotAt(movie, moment)
  drawFrame(ctx, movie, frame)
  renderActors(ctx, movie, danceTime)
  const said = captions && movie.captions && captionAt(movie, t)
  if (!said) return
  const speaker = said.speaker && movie.actors.find(({ id }) => id === said.speaker)
  drawCaption(ctx, said, speaker ? basePose(speaker, t).x : undefined)
}

/** Two moments with the same key look the same, as long as nobody changes the movie. */
export function pictureKey(movie: Movie, moment: Moment): string {
  const { index, danceTime } = shotAt(movie, moment)
  const beat = beatAt(movie, danceTime)
  const poses = movie.actors.map(actor => Object.values(fullPose(actor, danceTime, beat)).join())
  const said = movie.captions ? captionAt(movie, moment.time)?.id : ''
  return [index, said, ...poses].join('|')
}
