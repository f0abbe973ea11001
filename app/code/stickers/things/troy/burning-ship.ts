// What a friend who comes running has seen: a ship in flames, in the cloud over his head.
import { CX, flame, type Pen, scaled } from '../kit'
import { shipFarAway } from './beliefs'
import { thought } from './visions'

export function burningShip(g: Pen) {
  thought(g)
  scaled(g, CX, 186, 1, p => {
    shipFarAway(p)
    for (const [x, y, tall] of [[-96, 30, 118], [92, 26, 112], [-44, 44, 92], [46, 44, 96], [0, 52, 118]])
      flame(p, x, y, tall, { lw: 6 })
  })
}
