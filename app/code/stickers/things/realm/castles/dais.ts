// The steps and the canopy of a throne. The top step is bare: a child chooses the throne.
import { BADGES, C, CX, FLAT, GROUND, knob, type Pen, type Point, panel, scaled, shadow } from '../../kit'
import { ROYAL, seam, VELVET } from '../props'
import { valance } from './props'

export function throneDais(g: Pen) {
  panel(g, 140, 70, 200, 230, 0, ROYAL, () => {
    for (let x = 164; x <= 316; x += 38) {
      for (let y = 86; y <= 276; y += 38) g.star(x, y, 7, 7, 2, C.gold, { lw: 0, alpha: 0.7 })
    }
    shadow(g, 300, 60, 60, 260)
  })
  scaled(g, CX, 152, 0.5, BADGES.crown, { lw: 4.5 })

  g.mirror(CX, () => curtain(g))
  valance(g, 92, 388, 52, 22, C.gold, [VELVET, C.gold], 37)
  for (const x of [92, 388]) knob(g, x, 50, 12)

  step(g, 288, 320, 256, 92)
  step(g, 320, 352, 320, 104)
  step(g, 352, 386, 380, 116)
  step(g, 386, GROUND, 432, 128)
}

function curtain(g: Pen) {
  const cloth: Point[] = [[100, 72], [154, 72], [150, 150], [132, 206], [150, 320], [96, 320], [112, 206], [98, 140]]
  g.blob(cloth, VELVET, { tension: 0.8 })
  seam(g, [110, 100], [118, 180], 0.25)
  g.ellipse(124, 206, 22, 11, C.gold, { lw: 4.5 })
}

/** A marble step w wide, with a runner that is `carpet` wide. */
function step(g: Pen, top: number, foot: number, w: number, carpet: number) {
  const left = CX - w / 2
  const tall = foot - top
  panel(g, left, top, w, tall, 4, '#f4ead8', () => {
    g.rect(left, top, w, 10, 0, C.gold, FLAT)
    shadow(g, left + w - 40, top + 10, 40, tall, 0.08)
  })
  panel(g, CX - carpet / 2, top, carpet, tall, 0, VELVET, () => {
    g.mirror(CX, () => g.rect(CX - carpet / 2 + 8, top, 8, tall, 0, C.gold, FLAT))
  }, { lw: 5 })
}
