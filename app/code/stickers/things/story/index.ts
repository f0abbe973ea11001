// The props and set pieces that the fables are told with. Story films name them and their looks, so no id
// ever changes.
import { addThings } from '../kit'
import { exclaim, heart, musicNotes, speechBubble, star, zzz } from './bubbles'
import { anthill, bush, haystack, oakTree, rock } from './countryside'
import { cloak, grainSack, suitcase } from './luggage'
import { net } from './net'
import { pebble, pebbles, pitcher } from './pitcher'
import { finishLine, signpost, startFlag, trophy } from './race'
import { northWind, sun } from './sun-and-wind'
import { cheese, feastTable, grapes, mouseHole, plainTable } from './supper'

addThings('places', 'Out and about', {
  'finish-line': { name: 'Finish line', draw: finishLine, filmLooks: ['ribbon', 'won'], lacy: 'film' },
  'start-flag': { name: 'Start flag', draw: startFlag },
  'signpost': { name: 'Signpost', draw: signpost },
  'rock': { name: 'Rock', draw: rock },
  'anthill': { name: 'Anthill', draw: anthill, looks: ['snow'], filmLooks: ['quiet', 'shut', 'open', 'inside'] },
})

addThings('places', 'Trees and plants', {
  'oak-tree': { name: 'Oak tree', draw: oakTree },
  'bush': { name: 'Bush', draw: bush },
  'haystack': { name: 'Haystack', draw: haystack },
})

addThings('places', 'Sky and weather', {
  'sun-face': { name: 'Sun', draw: sun, looks: ['happy', 'shine', 'sad', 'sleep'], filmLooks: ['down', 'talk'], lookNames: { down: 'Looks down' } },
  'north-wind': { name: 'North Wind', draw: northWind, looks: ['blow', 'tired', 'angry'], filmLooks: ['down', 'amazed', 'snow', 'shout', 'talk'], lookNames: { down: 'Looks down' } },
})

addThings('stuff', 'Useful things', {
  'net': { name: 'Net', draw: net, looks: ['torn'], filmLooks: ['caught', 'gnawed', 'over', 'opened', 'heap', 'hung', 'paw'], lacy: true },
  'grain-sack': { name: 'Sack of grain', draw: grainSack, filmLooks: ['lifted'] },
  'pitcher': {
    name: 'Pitcher',
    draw: pitcher,
    looks: ['half', 'full'],
    filmLooks: ['one', 'two', 'three', 'rising', 'sipped', 'reach', 'drink', 'dip', 'too-deep', 'sip'],
    lookNames: {
      one: 'One pebble', two: 'Two pebbles', three: 'Three pebbles', rising: 'Still rising', sipped: 'Nearly full', reach: 'Too deep for a beak', drink: 'A bird drinks',
      dip: 'The crow tries', sip: 'The crow drinks',
    },
  },
  'pebble': { name: 'Pebble', draw: pebble },
  'pebbles': { name: 'Pebbles', draw: pebbles, filmLooks: ['most', 'some', 'few', 'last'], lookNames: { last: 'The last one' } },
  'cloak': { name: 'Cloak', draw: cloak, filmLooks: ['dropped'] },
  'suitcase': { name: 'Suitcase', draw: suitcase },
  'trophy': { name: 'Trophy', draw: trophy },
})

addThings('stuff', 'Bubbles and signs', {
  'speech-bubble': { name: 'Speech bubble', draw: speechBubble, looks: ['think', 'shout'] },
  'zzz': { name: 'Zzz', draw: zzz },
  'music-note': { name: 'Music notes', draw: musicNotes },
  'exclaim': { name: 'Surprise mark', draw: exclaim, looks: ['question'] },
  'heart': { name: 'Heart', draw: heart, looks: ['broken'] },
  'star': { name: 'Star', draw: star },
})

addThings('stuff', 'Around the house', {
  'mouse-hole': { name: 'Mouse hole', draw: mouseHole, filmLooks: ['wall', 'hiding'], lookNames: { wall: 'For two' }, lacy: 'film' },
})

addThings('food', 'Things to eat', {
  'cheese': { name: 'Cheese', draw: cheese },
  'feast-table': { name: 'Feast table', draw: feastTable },
  'plain-table': { name: 'Plain table', draw: plainTable },
})

addThings('food', 'Fruit, veg and nuts', {
  'grapes': { name: 'Grapes', draw: grapes },
})
