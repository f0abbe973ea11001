// Scenery of Rome, Greece and Troy: openings and pillars, temples, tiles, bowls of fire, trees of the south.
// Every piece takes the painter first, then places and sizes, then one record of options; the look of each
// hangs on these alone, never on chance.
export { archPath, type PiercedOptions, pierced } from './helpers-ancient/arches'
export { brazier } from './helpers-ancient/braziers'
export { MARBLE, type PillarKind, type PillarOptions, pillar } from './helpers-ancient/pillars'
export { meander, ROOF_TILE, type TempleOptions, temple, tileRoof } from './helpers-ancient/temples'
export { cypress, oliveTree, potTree, umbrellaPine } from './helpers-ancient/trees'
