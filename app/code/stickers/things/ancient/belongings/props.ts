// What several of the Roman and Greek belongings share: the brown of leather, and a bar of gold.
import { C, type Pen, wash } from '../../kit'

export const LEATHER = '#b9793a'

/** A rounded bar 32 tall, shaded along its foot: a helmet's brow band, a torch's rim. */
export function goldBar(g: Pen, x: number, y: number, w: number, radius = 11) {
  g.rect(x, y, w, 32, radius, C.gold)
  g.rect(x + 10, y + 19, w - 20, 7, 3, C.goldDark, wash(0.55))
}
