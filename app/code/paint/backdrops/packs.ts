// Fills the library of backgrounds, once, as it is loaded. The order is the picker's: keep it.
import { addBackdrops } from './index'
import OUTDOORS from './pack-outdoors'

addBackdrops('outdoors', OUTDOORS)
