// Gets a story ready behind a dialog: its movie is built, and its music and sound effects are made.
import { clipKey, loadBuffer } from '../../audio/clips'
import type { Progress } from '../../export/pace'
import type { Movie } from '../../model/movie'
import { buildStory, type StoryBuild, type StoryScript } from '../../stories'
import { loadingModal } from '../dialogs'

/** So much of the track is the build's; the rest is for the sounds. */
const BUILDING = 0.8

/**
 * The built story; null when it could not be built, or when `mayGoOn`, which is asked first, says no. The
 * dialog is there at once.
 */
export async function prepareStory(
  story: StoryScript,
  mayGoOn = async () => true,
): Promise<StoryBuild | null> {
  const loading = loadingModal('Opening the storybook...', 'book')
  try {
    if (!(await mayGoOn())) return null
    const built = await buildStory(story, done => loading.set(BUILDING * done))
    for (const problem of built.problems) console.warn(`Story "${story.id}": ${problem}`)
    await makeSounds(built.movie, done => loading.set(BUILDING + (1 - BUILDING) * done))
    loading.set(1)
    return built
  } catch (error) {
    console.error('The story could not be built:', error)
    return null
  } finally {
    loading.close()
  }
}

/** One that can't be made stays silent. */
async function makeSounds(movie: Movie, progress: Progress) {
  const made = movie.clips.filter(clip => clip.track !== 'voice')
  const different = [...new Map(made.map(clip => [clipKey(clip), clip])).values()]
  let done = 0
  await Promise.all(
    different.map(async clip => {
      await loadBuffer(clip, movie).catch(error => console.error('A story sound could not be made:', error))
      progress(++done / different.length)
    }),
  )
}
