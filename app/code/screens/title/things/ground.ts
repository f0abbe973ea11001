// What answers where nothing else does: the sky sparkles, hills and meadow grow flowers, the road is dusty.
import { rand } from '../../../core/chance'
import { clamp } from '../../../core/numbers'
import { type KingdomWorld, LAND, SKY } from '../kingdom/world'
import { HILLS, hillY, ROAD_Y, skylineY } from '../pictures/places'
import type { FlowerBed } from './flowers'
import { puffs } from './pokes'

export function ground(world: KingdomWorld, beds: { hill: FlowerBed; front: FlowerBed }) {
  world.add({
    id: 'sky', layer: SKY, z: -100, cursor: false,
    hit: () => true,
    click(x, y) {
      if (world.night > 0.5) {
        world.addStar?.(x, y)
        world.play('twinkle', { pitch: 1.5 - 0.6 * clamp((y + 300) / 700, 0, 1) })
      } else {
        world.sparks(x, y, 7, ['#ffffff', '#fff3b0', '#bfe9ff'], { speed: 120, size: 5 })
        world.play('twinkle', { gain: 0.45 })
      }
    },
    spot: () => [[1262, 300], [40, 40], [1000, 252], [300, 252], [640, 262], [1262, 200]],
  })

  world.add({
    id: 'hills', layer: LAND, z: -100, cursor: false,
    hit: (x, y) => y >= skylineY(x) - 1,
    click: beds.hill.sprout,
    spot: () => [[440, 545], [660, 530], [900, 540], [300, 560], [1000, 590]],
  })

  world.add({
    id: 'meadow', layer: LAND, z: -99, cursor: false,
    hit: (x, y) => y >= hillY(HILLS.front, x) - 1 && y < ROAD_Y,
    click: (x, y) => beds.front.sprout(x, Math.max(y, hillY(HILLS.front, x) + 8)),
    spot: () => [[420, 626], [690, 626], [1000, 626], [200, 628], [1220, 626], [60, 626]],
  })

  world.add({
    id: 'road', layer: LAND, z: -98, cursor: false,
    hit: (_x, y) => y >= ROAD_Y - 1,
    click(x, y) {
      puffs(world, x, y, 6, '#e8d09a', { size: 6, rise: 40, spread: 50, life: 0.8 })
      world.play('thud', { gain: 0.3, pitch: rand(0.9, 1.25) })
    },
    spot: () => [[200, 714], [470, 716], [700, 714], [1000, 716], [60, 712], [1200, 714]],
  })
}
