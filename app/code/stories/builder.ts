// Makes an ordinary movie of a story's script, in memory: nothing is saved, and the open project is left alone.
import '../audio/packs'
import '../backdrops/packs'
import '../stickers/catalog'
import { tuneById } from '../audio/music'
import { type Progress, pacer } from '../export/pace'
import { Movie } from '../model/movie'
import type { SoundFile } from '../storage'
import { dress, rehearse } from './cast'
import { scenePainter } from './flipbook'
import { narration } from './narration'
import { withRecordings } from './recordings'
import type { StoryScript } from './script'
import { effectClips, musicClips, voiceClips } from './soundtrack'
import { chaptersOf, FPS, type SceneTiming, timeStory } from './timing'

export interface StoryBuild {
  movie: Movie
  /** The recordings that its voice clips play. */
  sounds: SoundFile[]
  /** What the script asks for and the studio doesn't have, which was left out. */
  problems: string[]
  seconds: number
  timing: SceneTiming[]
  chapters: ReturnType<typeof chaptersOf>
}

/** Fails only for a script that lacks what every script must have. */
export async function buildStory(story: StoryScript, onProgress: Progress = () => {}): Promise<StoryBuild> {
  const problems: string[] = []
  const pause = pacer()
  const [spoken] = await Promise.all([
    withRecordings(narration(story), problems, done => onProgress(0.6 * done)),
    dress(story, pause),
  ])
  const lengths = spoken.map(line => line.seconds)
  const timing = timeStory(story, lengths)

  const movie = new Movie({ blank: false })
  movie.name = story.title
  movie.fps = FPS
  movie.loopFlip = false
  const tune = story.tune ? tuneById(story.tune) : null
  if (tune) movie.bpm = tune.bpm
  else if (story.tune) problems.push(`no tune called "${story.tune}"`)

  const paintScene = scenePainter(movie, problems, pause)
  for (const [k, scene] of story.scenes.entries()) {
    await paintScene(scene, k, timing[k].t1 - timing[k].t0)
    onProgress(0.6 + (0.25 * (k + 1)) / story.scenes.length)
  }

  await pause()
  const { actors, cues } = await rehearse(story, timing, problems, pause)
  movie.actors = [...actors.values()]
  const voices = voiceClips(story, timing, spoken, actors)
  movie.clips = [...voices, ...musicClips(story, timing, problems), ...effectClips(cues, voices)]
  onProgress(1)
  await pause()

  const sounds = spoken.flatMap(line => line.sound ?? [])
  const seconds = timing.at(-1)?.t1 ?? 0
  return { movie, sounds, problems, seconds, timing, chapters: chaptersOf(story, timing) }
}
