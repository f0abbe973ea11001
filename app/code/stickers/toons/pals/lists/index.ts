// The animal friends' pages. An animal is registered with its list, and from then on others can be its kin.
import { addPals } from '../kit'
import '../../starters'

addPals('Story animals', [
  'hare', 'hare-racer', 'tortoise', 'fox', 'wolf', 'lion', 'mouse', 'town-mouse',
  'country-mouse', 'crow', 'sheep', 'ant', 'grasshopper', 'cat', 'dog', 'bear',
])
