// Silly sounds: what people say without words, what their bodies add, and how cartoons move.
import { addPack } from '../kit'
import { chatter, hiccup, sneeze, snore, yawn } from './bodies'
import { dizzy, jellyWobble, kazooFanfare, slip, sproing, squeakyToy, tiptoe, zip } from './cartoons'
import { gulp, gumPop, munch, raspberry, slurp } from './mealtime'
import { aww, bigLaugh, blahBlah, giggle, hmm, phweet, uhOh, wow, yooHoo } from './talk'

addPack('silly', [
  { id: 'giggle', name: 'Giggle', icon: '🤭', len: 1.2, fn: giggle },
  { id: 'bigLaugh', name: 'Ha ha ha!', icon: '🤣', len: 1.85, fn: bigLaugh },
  { id: 'uhOh', name: 'Uh-oh!', icon: '😬', len: 0.85, fn: uhOh },
  { id: 'wow', name: 'Wow!', icon: '🤩', len: 0.95, fn: wow },
  { id: 'aww', name: 'Aww', icon: '🥰', len: 1.4, fn: aww },
  { id: 'hmm', name: 'Hmm?', icon: '🤔', len: 0.95, fn: hmm },
  { id: 'yooHoo', name: 'Yoo-hoo!', icon: '👋', len: 1.1, fn: yooHoo },
  { id: 'blahBlah', name: 'Blah blah', icon: '🗣️', len: 1.45, fn: blahBlah },
  { id: 'phweet', name: 'Phweet!', icon: '😗', len: 0.7, fn: phweet },

  { id: 'hiccup', name: 'Hiccup', icon: '🫢', len: 0.42, fn: hiccup },
  { id: 'sneeze', name: 'Achoo!', icon: '🤧', len: 1.6, fn: sneeze },
  { id: 'yawn', name: 'Yawn', icon: '🥱', len: 2, fn: yawn },
  { id: 'snore', name: 'Snore', icon: '😴', len: 2.35, fn: snore },
  { id: 'chatter', name: 'Brrr!', icon: '🥶', len: 1.3, fn: chatter },

  { id: 'raspberry', name: 'Raspberry', icon: '😛', len: 0.95, fn: raspberry },
  { id: 'slurp', name: 'Slurp', icon: '🥤', len: 0.9, fn: slurp },
  { id: 'gulp', name: 'Gulp', icon: '😳', len: 0.4, fn: gulp },
  { id: 'munch', name: 'Munch', icon: '🍪', len: 1.35, fn: munch },
  { id: 'gumPop', name: 'Bubble gum', icon: '🍬', len: 1.38, fn: gumPop },

  { id: 'tiptoe', name: 'Tiptoe', icon: '🤫', len: 1.75, fn: tiptoe },
  { id: 'slip', name: 'Whoops!', icon: '🍌', len: 1.3, fn: slip },
  { id: 'zip', name: 'Zip!', icon: '⚡', len: 0.45, fn: zip },
  { id: 'sproing', name: 'Sproing', icon: '🌀', len: 0.95, fn: sproing },
  { id: 'jellyWobble', name: 'Wobble', icon: '🍮', len: 1.3, fn: jellyWobble },
  { id: 'squeakyToy', name: 'Squeaky toy', icon: '🧸', len: 0.8, fn: squeakyToy },
  { id: 'dizzy', name: 'Dizzy', icon: '💫', len: 1.8, fn: dizzy },
  { id: 'kazooFanfare', name: 'Kazoo ta-da', icon: '🥳', len: 2, fn: kazooFanfare },
])
