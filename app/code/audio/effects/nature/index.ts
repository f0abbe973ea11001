// Weather and nature: mostly the sounds of a whole place, to lie under a scene. In the picker's order.
import { addPack } from '../kit'
import { dawnChorus, meadow, woodland } from './birds'
import { campfire, earthquake, volcano } from './fire'
import { jungle } from './jungle'
import { nightCrickets, pondNight } from './night'
import { leaves, timber } from './trees'
import { brook, caveDrips, geyser, mud, waterfall, waves } from './water'
import { downpour, gale, hail, rain, seaStorm, thunderCrack } from './weather'
import { avalanche, iceCrack, snowSteps } from './winter'

// Registers the recipes with the kit as a side effect: importing the module is what runs the call.
// Each entry joins an id, a label and an icon to the function that schedules the sound, and `len`
// gives its length in seconds. The birds, the fire scenes, the jungle, the night scenes and the
// trees hand the same number to `fadeOut` themselves. Campfire has 4 in both places and earthquake
// 3.8, so a new length has to be changed here and in the recipe, together with the paths inside it
// that run to the end.
addPack('nature', [
  { id: 'rain', name: 'Gentle rain', icon: '🌦️', len: 4, fn: rain },
  { id: 'downpour', name: 'Pouring rain', icon: '🌧️', len: 4, fn: downpour },
  { id: 'thunderCrack', name: 'Thunder crack', icon: '🌩️', len: 3.4, fn: thunderCrack },
  { id: 'gale', name: 'Howling wind', icon: '🌬️', len: 4, fn: gale },
  { id: 'seaStorm', name: 'Storm at sea', icon: '⛵', len: 4, fn: seaStorm },
  { id: 'hail', name: 'Hailstones', icon: '🌨️', len: 3.2, fn: hail },

  { id: 'waves', name: 'Sea waves', icon: '🏖️', len: 4, fn: waves },
  { id: 'brook', name: 'Babbling brook', icon: '🏞️', len: 3.6, fn: brook },
  { id: 'waterfall', name: 'Waterfall', icon: '💦', len: 3.6, fn: waterfall },
  { id: 'caveDrips', name: 'Cave drips', icon: '💧', len: 3.6, fn: caveDrips },
  { id: 'mud', name: 'Bubbling mud', icon: '🫧', len: 2.8, fn: mud },
  { id: 'geyser', name: 'Geyser', icon: '♨️', len: 3.8, fn: geyser },

  { id: 'campfire', name: 'Campfire', icon: '🔥', len: 4, fn: campfire },
  { id: 'volcano', name: 'Volcano', icon: '🌋', len: 4, fn: volcano },
  { id: 'earthquake', name: 'Earthquake', icon: '🫨', len: 3.8, fn: earthquake },
  { id: 'avalanche', name: 'Avalanche', icon: '🏔️', len: 4, fn: avalanche },
  { id: 'iceCrack', name: 'Cracking ice', icon: '🧊', len: 2.4, fn: iceCrack },
  { id: 'snowSteps', name: 'Snowy steps', icon: '⛄', len: 2.4, fn: snowSteps },
  { id: 'timber', name: 'Timber!', icon: '🌲', len: 3.2, fn: timber },
  { id: 'leaves', name: 'Rustling leaves', icon: '🍂', len: 2.8, fn: leaves },

  { id: 'dawnChorus', name: 'Morning birds', icon: '🌅', len: 4, fn: dawnChorus },
  { id: 'woodland', name: 'Woodland', icon: '🌳', len: 4, fn: woodland },
  { id: 'meadow', name: 'Sunny meadow', icon: '🌼', len: 4, fn: meadow },
  { id: 'jungle', name: 'Jungle', icon: '🌴', len: 4, fn: jungle },
  { id: 'nightCrickets', name: 'Night crickets', icon: '🌙', len: 4, fn: nightCrickets },
  { id: 'pondNight', name: 'Froggy pond', icon: '🪷', len: 4, fn: pondNight },
])
