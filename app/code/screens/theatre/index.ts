// The theatre: a whole movie on the big screen, behind a curtain, with its soundtrack. It shows any movie and
// changes none; Show Time plays the open one over and over.
import { stop } from '../../anim/player'
import { preload } from '../../audio/clips'
import type { Movie } from '../../model/movie'
import { state } from '../../model/state'
import { finishPending } from '../../paint/engine'
import { prepare } from '../../widgets/prepare'
import { Show, type TheatreOptions } from './show'

export type { TheatreHandle, TheatreOptions } from './show'

/** Shows the movie; completes when the curtain has closed and the theatre is gone. */
export const theatre = (movie: Movie, options: TheatreOptions = {}) => new Show(movie, options).gone

export const theatreShowing = () => document.querySelector('#overlay > .showtime') !== null

/** Plays the open movie on the big screen until the child leaves. */
export async function showTime() {
  const movie = await prepare(async () => {
    stop()
    finishPending()
    if (state.movie) await preload(state.movie)
    return state.movie
  })
  if (movie) await theatre(movie)
}
