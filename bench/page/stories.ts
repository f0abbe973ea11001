// The changes of scene in the story films, where a whole new cast may come on at once.
import { drawAhead } from '../../app/code/anim/actors'
import { makeCanvas } from '../../app/code/core/canvas'
import { H, W } from '../../app/code/core/config'
import { nextFrame } from '../../app/code/core/time'
import { renderMovieFrame } from '../../app/code/export/picture'
import { buildStory, STORIES, type StoryScript } from '../../app/code/stories'
import type { Measure } from '../measure'

/** The seconds before and after each change that are played, at the pace of a slow computer. */
const BEFORE = 2
const AFTER = 0.5
const RATE = 30

/** The most that the theatre has to do for one displayed frame. */
async function longestFrame(story: StoryScript): Promise<number> {
  const { movie, timing } = await buildStory(story)
  const { ctx } = makeCanvas(W, H, { willReadFrequently: true })
  let longest = 0
  for (const { t0: change } of timing.slice(1)) {
    for (let t = Math.max(0, change - BEFORE); t < change + AFTER; t += 1 / RATE) {
      await nextFrame()
      const start = performance.now()
      renderMovieFrame(ctx, movie, t)
      drawAhead(movie, t)
      // Canvas calls are only recorded at first: reading a pixel back makes them happen.
      ctx.getImageData(0, 0, 1, 1)
      // The first frames make up for the part of the scene that was skipped.
      if (t > change - BEFORE / 2) longest = Math.max(longest, performance.now() - start)
    }
  }
  return longest
}

export default STORIES.map(story => ({
  name: `The longest frame at a change of scene in "${story.title}"`,
  target: 50,
  run: () => longestFrame(story),
})) satisfies Measure[]
