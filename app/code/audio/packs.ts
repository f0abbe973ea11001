// Fills the library of sound effects and the jukebox. The order of loading is the order in which children
// find things: the engine's own sounds first, then the packs silly, animals, action, magic, space, go,
// nature, music, game, olden, troy and tales; the first tunes, then the packs a, b, europe, troy and classics.
import './effects'
import './music'
