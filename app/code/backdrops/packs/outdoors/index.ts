// The backgrounds that are set out of doors, in the picker's order.
import { addBackdrops } from '../../library'
import { dryGarden, forest, hillsidePasture, meadow, oakGlade, savanna, windingLane } from './fables'
import { field } from './fields'

addBackdrops('outdoors', [
  { id: 'meadow', name: 'Sunny meadow', draw: meadow },
  { id: 'forest', name: 'Deep forest', draw: forest },
  { id: 'race-track', name: 'Winding lane', draw: windingLane },
  { id: 'oak-glade', name: 'Old oak tree', draw: oakGlade },
  { id: 'savanna', name: 'Golden savanna', draw: savanna },
  { id: 'hillside-pasture', name: 'Grassy hillside', draw: hillsidePasture },
  { id: 'summer-field', name: 'Summer field', draw: s => field(s, 'summer') },
  { id: 'autumn-field', name: 'Autumn field', draw: s => field(s, 'autumn') },
  { id: 'winter-field', name: 'Winter field', draw: s => field(s, 'winter') },
  { id: 'dry-garden', name: 'Dry garden', draw: dryGarden },
])
