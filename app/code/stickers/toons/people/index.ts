// The People pages of the sticker book. A part or a character that loads first keeps its name, so the
// packs load here and always in this order: parts, court-parts, legends-parts, fairy-parts,
// ancient-parts, troy-parts, lands-parts, famous-parts, and then the lists in the order of their pages.
import { type StickerGroup, toonGroup } from '../../groups'
import { addToons, type ToonSpec, toonById } from '../rig'
import '../parts'
import '../starters'

/** The characters of one page in order. A plain id places one that somebody else has made. */
export type PeopleList = readonly (ToonSpec | string)[]

const COUNTRY_FOLK = ['villager-man', 'villager-woman', 'traveller', 'traveller-warm', 'shepherd-boy']

/** In book order. The title screen looks pages up by these titles. */
const PAGES: readonly [title: string, people: PeopleList][] = [
  ['Kings, queens and castles', []],
  ['Fairy tales', []],
  ['Legends and heroes', []],
  ['Ancient Rome and Greece', []],
  ['Heroes of Troy', []],
  ['Playhouse and the stage', []],
  ['Around Europe', []],
  ['Famous faces', []],
  ['Storybook', ['princess', 'knight', 'wizard', ...COUNTRY_FOLK]],
  ['Kids', ['kid-star', 'kid-stripes', 'kid-dress']],
  ['Grown-ups and jobs', []],
  ['Sports and hobbies', []],
  ['Dress-up and holidays', []],
]

/** Registers the characters of a page and makes its group. A taken id shows whoever took it first. */
export function peopleGroup(title: string, people: PeopleList): StickerGroup {
  const fresh: ToonSpec[] = []
  for (const toon of people) {
    if (typeof toon === 'string') continue
    if (toonById(toon.id)) console.warn(`Sticker book: there is already a character called "${toon.id}"`)
    else fresh.push(toon)
  }
  addToons(fresh)
  return toonGroup(
    title,
    people.map(toon => (typeof toon === 'string' ? toon : toon.id)),
  )
}

export const PEOPLE_GROUPS = PAGES.map(([title, people]) => peopleGroup(title, people))
