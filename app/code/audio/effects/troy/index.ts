// The sounds of the Tale of Troy. They have no section of their own, and follow those of the castles.
import { addPack } from '../kit'
import { armyCharge, battleDin, chariotCharge, shieldBeat, shipCreak, troyHorn } from './armies'
import { cityFeast, cityFire, lamentChord } from './city'
import { appleRoll, goddessAppear, goldenArrow } from './gods'
import { trapdoor, woodenWheels } from './wooden-horse'

addPack('olden', [
  { id: 'troyHorn', name: 'Greek war horn', icon: '📢', len: 3, fn: troyHorn },
  { id: 'armyCharge', name: 'Army charges', icon: '🏃', len: 4.4, fn: armyCharge },
  { id: 'shieldBeat', name: 'Shield beat', icon: '👊', len: 3.8, fn: shieldBeat },
  { id: 'battleDin', name: 'Battle', icon: '💥', len: 4.4, fn: battleDin },
  { id: 'chariotCharge', name: 'War chariot', icon: '🛞', len: 4, fn: chariotCharge },
  { id: 'shipCreak', name: 'Creaky ship', icon: '⛵', len: 4.6, fn: shipCreak },

  { id: 'appleRoll', name: 'Golden apple', icon: '🍏', len: 3, fn: appleRoll },
  { id: 'goddessAppear', name: 'A goddess appears', icon: '🌟', len: 3.6, fn: goddessAppear },
  { id: 'goldenArrow', name: 'Golden arrow', icon: '💫', len: 2, fn: goldenArrow },

  { id: 'woodenWheels', name: 'Big wooden wheels', icon: '🪵', len: 4.6, fn: woodenWheels },
  { id: 'trapdoor', name: 'Trapdoor', icon: '🪜', len: 3, fn: trapdoor },

  { id: 'cityFeast', name: 'Street party', icon: '🎊', len: 4.8, fn: cityFeast },
  { id: 'cityFire', name: 'Fire far away', icon: '🌇', len: 4.6, fn: cityFire },
  { id: 'lamentChord', name: 'Sad harp', icon: '💧', len: 4, fn: lamentChord },
])
