// Magic: spells, glitter, dragons and eerie moods, in the picker's order.
import { addPack } from '../kit'
import { broomstick, dragonFire, dragonRoar, genie, ghost } from './creatures'
import { cauldron, fireball, freeze, potion } from './elements'
import { bellTree, crystal, fairyDust, heal, shimmer, shootingStar, sparkleBurst, wish } from './glitter'
import { curse, magicChoir, magicDoor, mystery, spookyOrgan } from './moods'
import { fizzle, poof, spell, timeWarp, transform, vanish, wandZing } from './spells'

addPack('magic', [
  { id: 'wandZing', name: 'Wand zing', icon: '🪄', len: 1, fn: wandZing },
  { id: 'spell', name: 'Cast a spell', icon: '🧙', len: 1.7, fn: spell },
  { id: 'transform', name: 'Transform!', icon: '🦋', len: 1.6, fn: transform },
  { id: 'fizzle', name: 'Spell gone wrong', icon: '🙈', len: 1.3, fn: fizzle },
  { id: 'poof', name: 'Poof!', icon: '💨', len: 0.8, fn: poof },
  { id: 'vanish', name: 'Vanish', icon: '🎩', len: 1, fn: vanish },
  { id: 'timeWarp', name: 'Time warp', icon: '⏳', len: 2.2, fn: timeWarp },

  { id: 'fairyDust', name: 'Fairy dust', icon: '💫', len: 1.6, fn: fairyDust },
  { id: 'sparkleBurst', name: 'Sparkle burst', icon: '🎇', len: 1.1, fn: sparkleBurst },
  { id: 'shimmer', name: 'Shimmer', icon: '🌈', len: 2.2, fn: shimmer },
  { id: 'bellTree', name: 'Bell tree', icon: '🎐', len: 1.8, fn: bellTree },
  { id: 'crystal', name: 'Crystal chime', icon: '💎', len: 2.2, fn: crystal },
  { id: 'wish', name: 'Wish come true', icon: '🌟', len: 2.4, fn: wish },
  { id: 'heal', name: 'Healing glow', icon: '💖', len: 2, fn: heal },
  { id: 'shootingStar', name: 'Shooting star', icon: '🌠', len: 1.5, fn: shootingStar },

  { id: 'dragonRoar', name: 'Dragon roar', icon: '🐉', len: 2, fn: dragonRoar },
  { id: 'dragonFire', name: 'Dragon fire', icon: '🐲', len: 2, fn: dragonFire },
  { id: 'fireball', name: 'Fireball', icon: '🔥', len: 1.3, fn: fireball },
  { id: 'freeze', name: 'Freeze!', icon: '🧊', len: 1.6, fn: freeze },
  { id: 'potion', name: 'Bubbling potion', icon: '🧪', len: 2.2, fn: potion },
  { id: 'cauldron', name: 'Cauldron', icon: '🍲', len: 2.6, fn: cauldron },
  { id: 'ghost', name: 'Friendly ghost', icon: '👻', len: 2.3, fn: ghost },
  { id: 'genie', name: 'Genie', icon: '🧞', len: 1.8, fn: genie },
  { id: 'broomstick', name: 'Broomstick', icon: '🧹', len: 1.6, fn: broomstick },
  { id: 'magicDoor', name: 'Magic door', icon: '🚪', len: 2.3, fn: magicDoor },

  { id: 'magicChoir', name: 'Magic choir', icon: '😇', len: 2.4, fn: magicChoir },
  { id: 'curse', name: 'Bad spell', icon: '😈', len: 1.9, fn: curse },
  { id: 'mystery', name: 'Mystery', icon: '🔮', len: 2.4, fn: mystery },
  { id: 'spookyOrgan', name: 'Spooky organ', icon: '🦇', len: 2.4, fn: spookyOrgan },
])
