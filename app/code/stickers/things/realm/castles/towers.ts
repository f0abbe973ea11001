// The castle's tall pieces: a whole castle, a round tower and a square keep.
import {
  arch, archHole, BADGES, C, CX, FLAT, GROUND, HOLLOW, knob, lighter, grassBeside, type Pen, panel, shaped,
  traceArch, tuft,
} from '../../kit'
import { banner, boardDoor, pennant } from './props'
import {
  gateSurround, masonry, parapet, portcullis, roundTower, STONE, STONE_SHADE, STRAP, slit, spire,
} from './stonework'

const ROOF_BLUE = '#4f7be8'

export function grandCastle(g: Pen) {
  pennant(g, CX, 20, 36, C.yellow)
  masonry(g, 184, 132, 112, 4, { plinth: false })
  spire(g, CX, 138, 74, 50)
  archHole(g, CX, 210, 30, 46)

  for (const x of [134, 346]) {
    roundTower(g, x, 176, 64, 100, { roof: ROOF_BLUE, eave: 13, seed: x, tiles: false })
    knob(g, x, 98, 8, C.gold, 4.5)
  }

  masonry(g, 100, 254, 280, 7, { shade: false })
  parapet(g, 100, 254, 280, 6)
  gateSurround(g, GROUND, 128, 138)
  shaped(g, ctx => traceArch(ctx, CX, GROUND, 100, 118), HOLLOW, () => portcullis(g, 200, 280, 290, 394))
  for (const x of [149, 331]) banner(g, x, 302, 36, 50, C.red, BADGES.lily, 0.15)

  for (const x of [78, 402]) {
    pennant(g, x, 60, 40, C.red, 0.85)
    roundTower(g, x, 188, 84, 94, { seed: x + 1 })
    slit(g, x, 240)
    archHole(g, x, 356, 30, 48)
  }

  tuft(g, 150, GROUND, 0.9)
  tuft(g, 330, GROUND, 0.8)
}

export function loneTower(g: Pen) {
  pennant(g, CX, 20, 40, C.yellow, 1.1)
  roundTower(g, CX, 160, 148, 54, { roof: ROOF_BLUE, eave: 22, seed: 193 })

  const shadedEnd = () => g.rect(273, 186, 50, 20, 0, STONE_SHADE, FLAT)
  panel(g, 158, 186, 164, 20, 6, lighter(STONE, 0.05), shadedEnd, { lw: 5.5 }) // the band under the eaves

  arch(g, CX, 278, 36, 56, HOLLOW, { lw: 5.5 })
  slit(g, 198, 286, 44)
  slit(g, 290, 303, 44)

  boardDoor(g, CX, 68, 92, [228, 252], () => g.rect(200, 372, 80, 11, 0, STRAP, { lw: 4 }))
  g.circle(260, 360, 5.5, C.gold, { lw: 3.5 })
  grassBeside(g, 162, 320)
}

export function keep(g: Pen) {
  pennant(g, CX, 22, 112, C.red, 1.3)
  masonry(g, 112, 132, 256, 11, { shade: false })
  parapet(g, 112, 132, 256, 5)

  for (const x of [56, 360]) {
    masonry(g, x, 98, 64, x)
    parapet(g, x, 98, 64, 2, 8)
    for (const y of [160, 270]) slit(g, x + 32, y, 44)
  }

  banner(g, CX, 178, 64, 84, C.red, BADGES.lion, 0.26)
  for (const x of [166, 314]) {
    for (const sill of [252, 352]) arch(g, x, sill, 38, 62, HOLLOW, { lw: 5.5 })
  }

  boardDoor(g, CX, 84, 116, [226, 254], () => {
    for (const y of [348, 392]) g.rect(190, y, 100, 11, 0, STRAP, { lw: 4 })
  })
  g.circle(264, 372, 6.5, C.gold, { lw: 3.5 })
}
