// Fairy tales and theatre: the sounds of storybooks, spells, toys and the stage, in the picker's order.
import { addPack } from '../kit'
import { audienceBoo, audienceGasp, audienceLaugh, standingOvation } from './audience'
import { beanstalk, goldenEgg, goldenHarp } from './beanstalk'
import { fairyGodmother, glassSlipper, midnight, pumpkinCoach } from './royal-ball'
import { frogPrince, magicMirror, poisonedApple, sleepingSpell, spellBroken, spinningWheel } from './spells'
import { curtainUp, jesterBells, stageSwordFight, threeKnocks, thunderSheet, tragicChord } from './stage'
import { onceUponATime, theEnd } from './storybook'
import { noseGrowing, nutcracker, puppetClatter, toyMarch } from './toys'
import { feeFiFoFum, houseBlownDown, huffPuff, wickedLaugh, witchCackle } from './villains'
import { dragonSnore, dwarfsMine, icyWind, trollGrowl } from './woods'

addPack('tales', [
  { id: 'onceUponATime', name: 'Once upon a time', icon: '📖', len: 3.4, fn: onceUponATime },
  { id: 'theEnd', name: 'The end', icon: '📕', len: 3.6, fn: theEnd },

  { id: 'witchCackle', name: "Witch's cackle", icon: '🧙\u200d♀️', len: 2.3, fn: witchCackle },
  { id: 'wickedLaugh', name: 'Wicked laugh', icon: '🦹', len: 3.4, fn: wickedLaugh },
  { id: 'feeFiFoFum', name: 'Fee-fi-fo-fum', icon: '👣', len: 3.9, fn: feeFiFoFum },
  { id: 'huffPuff', name: 'Huff and puff', icon: '🐺', len: 3.8, fn: huffPuff },
  { id: 'houseBlownDown', name: 'House blown down', icon: '🏚️', len: 3.2, fn: houseBlownDown },

  { id: 'midnight', name: 'Midnight', icon: '🕛', len: 5, fn: midnight },
  { id: 'fairyGodmother', name: 'Fairy godmother', icon: '🧚', len: 2.8, fn: fairyGodmother },
  { id: 'pumpkinCoach', name: 'Pumpkin to coach', icon: '🎃', len: 3.2, fn: pumpkinCoach },
  { id: 'glassSlipper', name: 'Glass slipper', icon: '👠', len: 1.6, fn: glassSlipper },

  { id: 'beanstalk', name: 'Beanstalk grows', icon: '🌱', len: 3.4, fn: beanstalk },
  { id: 'goldenHarp', name: 'Golden harp', icon: '🪉', len: 3.6, fn: goldenHarp },
  { id: 'goldenEgg', name: 'Golden egg', icon: '🥚', len: 2.2, fn: goldenEgg },

  { id: 'spinningWheel', name: 'Spinning wheel', icon: '🧶', len: 3, fn: spinningWheel },
  { id: 'sleepingSpell', name: 'Sleeping spell', icon: '😴', len: 3.4, fn: sleepingSpell },
  { id: 'spellBroken', name: 'Spell broken', icon: '⛓️\u200d💥', len: 2.2, fn: spellBroken },
  { id: 'frogPrince', name: 'Frog prince', icon: '🐸', len: 3, fn: frogPrince },
  { id: 'poisonedApple', name: 'Poisoned apple', icon: '🍎', len: 2.6, fn: poisonedApple },
  { id: 'magicMirror', name: 'Magic mirror', icon: '🪞', len: 3.4, fn: magicMirror },

  { id: 'dwarfsMine', name: 'Dwarfs in the mine', icon: '⛏️', len: 4, fn: dwarfsMine },
  { id: 'trollGrowl', name: 'Troll growl', icon: '🧌', len: 2.5, fn: trollGrowl },
  { id: 'dragonSnore', name: 'Dragon snoring', icon: '💤', len: 3.6, fn: dragonSnore },
  { id: 'icyWind', name: 'Icy wind', icon: '❄️', len: 3.6, fn: icyWind },

  { id: 'puppetClatter', name: 'Wooden puppet', icon: '🪆', len: 2, fn: puppetClatter },
  { id: 'noseGrowing', name: 'Nose growing', icon: '👃', len: 1.7, fn: noseGrowing },
  { id: 'toyMarch', name: 'Toy soldiers march', icon: '💂', len: 3.4, fn: toyMarch },
  { id: 'nutcracker', name: 'Nutcracker', icon: '🌰', len: 1.4, fn: nutcracker },

  { id: 'threeKnocks', name: 'Three knocks', icon: '🪵', len: 3.3, fn: threeKnocks },
  { id: 'curtainUp', name: 'Curtain up', icon: '🎭', len: 3.2, fn: curtainUp },
  { id: 'standingOvation', name: 'Standing ovation', icon: '👏', len: 4.4, fn: standingOvation },
  { id: 'audienceLaugh', name: 'Audience laughs', icon: '😂', len: 2.8, fn: audienceLaugh },
  { id: 'audienceGasp', name: 'Audience gasps', icon: '😮', len: 2.1, fn: audienceGasp },
  { id: 'audienceBoo', name: 'Boo the villain', icon: '👎', len: 3, fn: audienceBoo },
  { id: 'thunderSheet', name: 'Thunder sheet', icon: '🌩️', len: 3, fn: thunderSheet },
  { id: 'stageSwordFight', name: 'Stage sword fight', icon: '🤺', len: 2.8, fn: stageSwordFight },
  { id: 'tragicChord', name: 'Tragic chord', icon: '😱', len: 3.4, fn: tragicChord },
  { id: 'jesterBells', name: "Jester's bells", icon: '🃏', len: 2, fn: jesterBells },
])
