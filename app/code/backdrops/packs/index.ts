// Fills the library of backgrounds, once, as it is loaded. The order is the picker's: keep it.
import { addBackdrops } from '../library'
import OUTDOORS from './outdoors'

addBackdrops('outdoors', OUTDOORS)
