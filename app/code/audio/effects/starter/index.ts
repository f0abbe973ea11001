// The first entries of the sound library. They stand ahead of those of the sound packs, whichever loads first.
import { addSounds, type SfxCategory } from '../registry'

const list = (cat: SfxCategory, rows: [id: string, name: string, icon: string][]) =>
  addSounds(
    cat,
    rows.map(([id, name, icon]) => ({ id, name, icon })),
    true,
  )

list('silly', [
  ['boing', 'Boing', '🤸'],
  ['slideUp', 'Whoop!', '🎢'],
  ['slideDown', 'Wheee', '🛝'],
  ['toot', 'Toot', '💨'],
  ['burp', 'Burp', '😝'],
  ['honk', 'Honk', '🤡'],
  ['squeak', 'Squeak', '🐭'],
  ['pop', 'Pop', '🎈'],
  ['splat', 'Splat', '🍅'],
  ['kiss', 'Smooch', '😘'],
  ['whip', 'Whoosh', '🌪️'],
  ['trombone', 'Wah wah', '🎺'],
  ['rimshot', 'Ba-dum tss', '😂'],
  ['heartbeat', 'Heartbeat', '❤️'],
])

list('animals', [
  ['quack', 'Quack', '🦆'],
  ['meow', 'Meow', '🐱'],
  ['woof', 'Woof', '🐶'],
  ['moo', 'Moo', '🐮'],
  ['ribbit', 'Ribbit', '🐸'],
  ['tweet', 'Tweet', '🐦'],
  ['bee', 'Buzz', '🐝'],
])

list('action', [
  ['explosion', 'Kaboom', '💥'],
  ['splash', 'Splash', '🌊'],
  ['cuckoo', 'Cuckoo', '🕰️'],
  ['ticktock', 'Tick tock', '⏰'],
])

list('magic', [
  ['magic', 'Magic', '✨'],
  ['harp', 'Harp', '🧚'],
])

list('space', [
  ['laser', 'Pew!', '👾'],
  ['zap', 'Zap', '⚡'],
  ['ufo', 'UFO', '🛸'],
  ['robot', 'Robot', '🤖'],
  ['rocket', 'Blast off', '🚀'],
])

list('go', [
  ['siren', 'Siren', '🚨'],
  ['carhorn', 'Beep beep', '🚗'],
  ['train', 'Choo choo', '🚂'],
])

list('nature', [
  ['thunder', 'Thunder', '⛈️'],
  ['wind', 'Wind', '🍃'],
])

list('music', [
  ['ding', 'Ding', '🔔'],
  ['gong', 'Gong', '🛎️'],
  ['drumroll', 'Drum roll', '🥁'],
  ['tada', 'Ta-da!', '🎉'],
  ['fanfare', 'Fanfare', '👑'],
  ['applause', 'Clapping', '👏'],
  ['guitar', 'Rock!', '🎸'],
])

list('game', [
  ['coin', 'Coin', '🪙'],
  ['jump', 'Jump', '🦘'],
  ['powerup', 'Power up', '⭐'],
  ['powerdown', 'Uh oh', '🥀'],
  ['buzzer', 'Wrong!', '❌'],
])
