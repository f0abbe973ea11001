// Treasure and magic, and the useful things of everyday adventures.
import { addThings } from '../kit'
import { bowAndArrows, shield, swordInStone } from './arms'
import { fishingRod, map, rope, rucksack, telescope, umbrella } from './exploring'
import { candle, lantern } from './lights'
import { cauldron, crystalBall, magicWand, potions, spellBook } from './magic'
import { easel, paintPot } from './painting'
import { crown, key, throne, treasureChest } from './riches'
import { barrel, crate, sack } from './stores'
import { broom, bucket, hammer, ladder, spanner, toolBox } from './tools'

addThings('stuff', 'Treasure and magic', {
  'treasure-chest': { name: 'Treasure chest', draw: treasureChest, looks: ['open'] },
  'key': { name: 'Key', draw: key },
  'crown': { name: 'Crown', draw: crown },
  'magic-wand': { name: 'Magic wand', draw: magicWand },
  'crystal-ball': { name: 'Crystal ball', draw: crystalBall },
  'cauldron': { name: 'Cauldron', draw: cauldron, looks: ['bubbling'] },
  'spell-book': { name: 'Spell book', draw: spellBook },
  'potions': { name: 'Potions', draw: potions },
  'sword-in-stone': { name: 'Sword in the stone', draw: swordInStone },
  'shield': { name: 'Shield', draw: shield },
  'bow-and-arrows': { name: 'Bow and arrows', draw: bowAndArrows },
  'throne': { name: 'Throne', draw: throne },
})

addThings('stuff', 'Useful things', {
  'telescope': { name: 'Telescope', draw: telescope },
  'map': { name: 'Map', draw: map },
  'lantern': { name: 'Lantern', draw: lantern, looks: ['lit'] },
  'candle': { name: 'Candle', draw: candle, looks: ['out'] },
  'ladder': { name: 'Ladder', draw: ladder },
  'rope': { name: 'Rope', draw: rope },
  'bucket': { name: 'Bucket', draw: bucket },
  'broom': { name: 'Broom', draw: broom },
  'fishing-rod': { name: 'Fishing rod', draw: fishingRod },
  'umbrella': { name: 'Umbrella', draw: umbrella, looks: ['open'] },
  'rucksack': { name: 'Rucksack', draw: rucksack },
  'tool-box': { name: 'Tool box', draw: toolBox },
  'hammer': { name: 'Hammer', draw: hammer },
  'spanner': { name: 'Spanner', draw: spanner },
  'paint-pot': { name: 'Paint pot', draw: paintPot },
  'easel': { name: 'Easel', draw: easel },
  'crate': { name: 'Crate', draw: crate },
  'barrel': { name: 'Barrel', draw: barrel },
  'sack': { name: 'Sack', draw: sack },
})
