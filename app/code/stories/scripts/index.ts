// Every story, in the order of the shelf. `npm run voices` speaks their lines, and
// `npm run sheets -- films fox-crow` shows a picture of each.
import type { StoryScript } from '../script'
import foxCrow from './fox-crow'

// The long film troy comes first; then tortoise-hare, lion-mouse, fox-crow, ant-grasshopper, boy-wolf,
// crow-pitcher, town-country-mouse and wind-sun.
export const STORIES: readonly StoryScript[] = [
  foxCrow,
]

export const storyById = (id: string) => STORIES.find(story => story.id === id) ?? null
