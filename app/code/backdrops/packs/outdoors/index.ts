// The backgrounds that are set out of doors, in the picker's order.
import { addBackdrops } from '../../library'
import { dinosaurValley } from './dinosaurs'
import { dryGarden, forest, hillsidePasture, meadow, oakGlade, savanna, windingLane } from './fables'
import { farmFields, orchard, vineyard } from './farms'
import { field } from './fields'
import { blossomGarden, flowerGarden, parkPond } from './gardens'
import { sunriseHills, sunsetHills } from './hills'
import { campsite, spookyForest } from './nights'
import { countryRoad } from './roads'
import { canyon, desert, volcano } from './rocks'
import { northPole, snowyMountains, snowyPines } from './snow'
import { bambooForest, jungle, mushroomForest } from './thickets'
import { foggyMorning, rainyDay, swamp } from './wetlands'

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
  { id: 'country-road', name: 'Country road', draw: s => countryRoad(s, { cold: false }) },
  { id: 'frosty-road', name: 'Frosty country road', draw: s => countryRoad(s, { cold: true }) },
  { id: 'vineyard', name: 'Sunny vineyard', draw: vineyard },
  { id: 'sunrise-hills', name: 'Sunrise hills', draw: sunriseHills },
  { id: 'sunset-hills', name: 'Sunset hills', draw: sunsetHills },
  { id: 'flower-garden', name: 'Flower garden', draw: flowerGarden },
  { id: 'park-pond', name: 'Park pond', draw: parkPond },
  { id: 'farm-fields', name: 'Farm fields', draw: farmFields },
  { id: 'orchard', name: 'Apple orchard', draw: orchard },
  { id: 'jungle', name: 'Jungle', draw: jungle },
  { id: 'desert', name: 'Cactus desert', draw: desert },
  { id: 'canyon', name: 'Rocky canyon', draw: canyon },
  { id: 'volcano', name: 'Volcano', draw: volcano },
  { id: 'snowy-mountains', name: 'Snowy mountains', draw: snowyMountains },
  { id: 'north-pole', name: 'North Pole', draw: northPole },
  { id: 'snowy-pines', name: 'Snowy pine forest', draw: snowyPines },
  { id: 'spooky-forest', name: 'Spooky forest', draw: spookyForest },
  { id: 'swamp', name: 'Swamp', draw: swamp },
  { id: 'bamboo-forest', name: 'Bamboo forest', draw: bambooForest },
  { id: 'cherry-blossom', name: 'Blossom garden', draw: blossomGarden },
  { id: 'campsite', name: 'Campsite at dusk', draw: campsite },
  { id: 'dinosaur-valley', name: 'Dinosaur valley', draw: dinosaurValley },
  { id: 'mushroom-forest', name: 'Mushroom forest', draw: mushroomForest },
  { id: 'rainy-day', name: 'Rainy day', draw: rainyDay },
  { id: 'foggy-morning', name: 'Foggy morning', draw: foggyMorning },
])
