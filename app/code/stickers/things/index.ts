// Every thing of the sticker book, in its groups. The book lists things in the order in which their packs
// register them, so the packs load here and always in this order: story, realm, fairytale, ancient, troy,
// europe, europe-fare, stage, nature, places, treasure, home, odds, food.
import { thingGroups } from './kit'

export { allThingIds, thingById } from './kit'

export const THING_GROUPS = {
  food: thingGroups('food', [
    'Feasts and fairy-tale food',
    'A taste of Europe',
    'Things to eat',
    'Sweet treats',
    'Fruit, veg and nuts',
  ]),
  stuff: thingGroups('stuff', [
    'Swords and shields',
    'Royal court',
    'Fairy-tale things',
    'Ancient Rome and Greece',
    'The Trojan War',
    'On the stage',
    'Music of old Europe',
    'Keepsakes of Europe',
    'Treasure and magic',
    'Useful things',
    'Music and gadgets',
    'Around the house',
    'Toys and parties',
    'Bubbles and signs',
    'Odds and ends',
  ]),
  places: thingGroups('places', [
    'Castles and kingdoms',
    'Fairy-tale places',
    'Ancient world',
    'Troy and the Greek camp',
    'Around Europe',
    'Coaches, carts and ships',
    'Trees and plants',
    'Out and about',
    'Buildings',
    'Sky and weather',
    'Things that go',
  ]),
}
