// Every story, in the order of the shelf. `npm run voices` speaks their lines, and
// `npm run sheets -- films fox-crow` shows a picture of each.
import type { StoryScript } from '../script'
import antGrasshopper from './ant-grasshopper'
import boyWolf from './boy-wolf'
import crowPitcher from './crow-pitcher'
import foxCrow from './fox-crow'
import lionMouse from './lion-mouse'
import tortoiseHare from './tortoise-hare'
import townCountryMouse from './town-country-mouse'
import troy from './troy'
import windSun from './wind-sun'

export const STORIES: readonly StoryScript[] = [
  troy,
  tortoiseHare,
  lionMouse,
  foxCrow,
  antGrasshopper,
  boyWolf,
  crowPitcher,
  townCountryMouse,
  windSun,
]

export const storyById = (id: string) => STORIES.find(story => story.id === id) ?? null
