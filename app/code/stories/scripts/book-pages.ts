// The two pages of the storybook between which every fable is told.
import type { StoryLine, StoryScene } from '../script'

type Page = Pick<StoryScene, 'set'> & Pick<StoryLine, 'do'>

/** Reads the title aloud. It comes in two or three lines, which keep clear of the page's flowers. */
export function titlePage(title: string, { set, do: actions }: Page): StoryScene {
  const lines = title.split('\n')
  const layout = lines.length > 2 ? { y: 235, size: 76 } : { y: 212 }
  return {
    bg: 'storybook-page',
    card: { title, sub: 'A very old fable', ...layout },
    set,
    lines: [{ say: `This is the story of ${lines.join(' ').replace(/^The/, 'the')}.`, hold: 0.8, do: actions }],
  }
}

/** Shows the moral, and says it unless there are other last words. */
export function lastPage(moral: string, { set, say = moral, do: actions }: Page & { say?: string }): StoryScene {
  return {
    bg: 'storybook-page',
    card: { title: 'The End', sub: moral, y: 165 },
    set,
    lines: [{ say, hold: 1.5, do: actions }],
  }
}
