// Turns a movie into files that other people can watch. The makers of videos and GIFs are large and load
// when they are first needed.
import { makeCanvas } from '../core/canvas'
import { H, W } from '../core/config'
import { graphics } from '../model/graphics'
import type { Movie } from '../model/movie'
import { packCanvas } from '../storage/sheet-files'
import type { ExportJob, ExportResult, Progress } from './pace'
import { renderMovieFrame } from './picture'

export { captionAt, drawCaption } from './captions'
export {
  type ExportJob,
  type ExportResult,
  exportSeconds,
  freeBytes,
  gifEndsEarly,
  LONGEST_GIF,
} from './pace'
export { renderMovieFrame } from './picture'

/** Makes a file, and makes it again if the graphics were lost meanwhile: some of its pictures may lack their actors. */
async function whole<T>(make: () => Promise<T>): Promise<T> {
  const { era } = graphics
  const made = await make()
  return era === graphics.era ? made : whole(make)
}

/** The movie as a video with its soundtrack; null when it was called off. */
export async function exportVideo(movie: Movie, progress: Progress, job: ExportJob = {}) {
  const video = await import('./video')
  return whole(() => video.exportVideo(movie, progress, job))
}

/** The movie as an animated picture without sound; null when it was called off. */
export async function exportGif(movie: Movie, progress: Progress, job: ExportJob = {}) {
  const gif = await import('./gif')
  return whole(() => gif.exportGif(movie, progress, job))
}

/** One moment of the movie as a picture. */
export async function exportPicture(movie: Movie, t: number): Promise<ExportResult> {
  return whole(async () => {
    const { canvas, ctx } = makeCanvas(W, H, { willReadFrequently: true })
    renderMovieFrame(ctx, movie, t)
    return { bytes: await packCanvas(canvas), ext: 'png' }
  })
}
