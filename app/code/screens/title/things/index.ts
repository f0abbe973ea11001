// Everything that lives in the kingdom. Things are drawn by their layers, but their lights in the order below.
import { FRONT, type KingdomWorld, LAND } from '../kingdom/world'
import { birds } from './birds'
import { castle } from './castle'
import { clouds, rainbow } from './clouds'
import { coin } from './coin'
import { flowerBed, meadowFlowers } from './flowers'
import { ground } from './ground'
import { butterflies, fireflies } from './insects'
import { meadow } from './meadow'
import { mountains } from './mountains'
import { parade } from './parade'
import { shootingStars, stars } from './stars'
import { rays, sunAndMoon } from './sun'
import { temple } from './temple'
import { Troupe } from './troupe'

export function buildKingdom(world: KingdomWorld, troupe = new Troupe()) {
  rays(world)
  stars(world)
  shootingStars(world)
  sunAndMoon(world)
  rainbow(world)
  mountains(world)
  clouds(world)
  castle(world)
  temple(world)
  const hill = flowerBed(world, { id: 'hill-flowers', layer: LAND, z: -50, starts: [], scale: 0.6, max: 12 })
  const starts = meadowFlowers()
  const front = flowerBed(world, { id: 'flowers', layer: FRONT, z: 6, starts, scale: 1, max: 16 })
  meadow(world)
  coin(world)
  parade(world, troupe)
  birds(world)
  butterflies(world)
  fireflies(world)
  ground(world, { hill, front })
}
