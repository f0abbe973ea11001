// Fills the library of sound effects and the jukebox. The order of loading is the order in which children
// find things. First the engine's own sounds:
import './effects'
// Everyday sounds: silly, animals, action.
// Wonders and machines: magic, space, go.
// Outdoors and on stage: nature, music, game.
// Long ago: olden, troy.
import './effects/olden'
import './effects/troy'
// Fairy tales: tales.
// The first tunes, then the packs a, b, europe, troy and classics.
import './music'
