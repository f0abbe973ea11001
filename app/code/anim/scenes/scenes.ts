// A scene is a run of pictures on one background. This reads a film as its scenes, and tells when they show.
import type { Frame, Movie } from '../../model/movie'

/** Two moments closer than this are the same, in seconds. */
export const SLACK = 0.0005

/** A stretch of the film, in seconds. */
export interface Stretch {
  from: number
  to: number
}

export interface Scene extends Stretch {
  bgId: string
  pictures: (Stretch & { frame: Frame })[]
}

/** The scenes of a movie. The last one goes on for as long as the movie does. */
export function scenesOf({ frames, fps }: Movie): Scene[] {
  const scenes: Scene[] = []
  let tick = 0
  for (const frame of frames) {
    const from = tick / fps
    let scene = scenes.at(-1)
    if (scene?.bgId !== frame.bgId) {
      if (scene) scene.to = from
      scene = { bgId: frame.bgId, from, to: Number.POSITIVE_INFINITY, pictures: [] }
      scenes.push(scene)
    }
    scene!.pictures.push({ frame, from, to: (tick + frame.hold) / fps })
    tick += frame.hold + frame.rest
  }
  return scenes
}

/** What is on at a moment. */
export const onAt = <S extends Stretch>(stretches: readonly S[], t: number): S =>
  stretches.findLast(({ from }) => from <= t + SLACK) ?? stretches[0]
