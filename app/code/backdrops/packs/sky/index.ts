// The backgrounds of the sky and of space, in the picker's order.
import { addBackdrops } from '../../library'
import { alienPlanet } from './alien-planet'
import { balloonSky } from './balloons'
import { blueSky, cloudTops, openSky, rainbowSky, stormySky } from './days'
import { cometSky, nightSky, northernLights } from './nights'
import { moonSurface, redPlanet, ringedPlanet } from './planets'
import { asteroidField, deepSpace } from './space'
import { spaceStation } from './space-station'
import { sunriseSky, sunsetSky } from './twilight'

addBackdrops('sky', [
  { id: 'night-sky', name: 'Starry night', draw: nightSky },
  { id: 'blue-sky', name: 'Fluffy clouds', draw: blueSky },
  { id: 'open-sky', name: 'Open sky', draw: openSky },
  { id: 'sunset-sky', name: 'Sunset sky', draw: sunsetSky },
  { id: 'sunrise-sky', name: 'Sunrise sky', draw: sunriseSky },
  { id: 'stormy-sky', name: 'Stormy sky', draw: stormySky },
  { id: 'rainbow-sky', name: 'Rainbow sky', draw: rainbowSky },
  { id: 'cloud-tops', name: 'Above the clouds', draw: cloudTops },
  { id: 'moon-surface', name: 'On the Moon', draw: moonSurface },
  { id: 'red-planet', name: 'Red planet', draw: redPlanet },
  { id: 'alien-planet', name: 'Alien planet', draw: alienPlanet },
  { id: 'deep-space', name: 'Deep space', draw: deepSpace },
  { id: 'space-station', name: 'Space station', draw: spaceStation },
  { id: 'northern-lights', name: 'Northern lights', draw: northernLights },
  { id: 'comet-sky', name: 'Comet night', draw: cometSky },
  { id: 'ringed-planet', name: 'Ringed planet', draw: ringedPlanet },
  { id: 'balloon-sky', name: 'Balloon sky', draw: balloonSky },
  { id: 'asteroid-field', name: 'Asteroid field', draw: asteroidField },
])
