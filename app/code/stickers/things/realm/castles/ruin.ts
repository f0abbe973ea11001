// A tower that has fallen in, overgrown with ivy.
import { arch, BARE, C, cut, GROUND, HOLLOW, INK, type Lump, type Pen, type Point, puff, tuft } from '../../kit'
import { plinth, STONE, STONE_SHADE, scatterStones } from './stonework'

const IVY = '#3fae4a'

export function ruinedTower(g: Pen) {
  const brokenTop: Point[] = [
    [136, 92], [186, 92], [186, 122], [204, 122], [214, 150], [234, 138],
    [248, 174], [270, 160], [284, 212], [306, 198], [322, 248], [344, 240],
  ]
  cut(g, [[136, GROUND], ...brokenTop, [344, GROUND]], STONE, () => {
    g.rect(300, 0, 44, GROUND, 0, STONE_SHADE, BARE)
    g.rect(156, 0, 16, GROUND, 0, C.white, { lw: 0, alpha: 0.3 })
    scatterStones(g, 136, 120, 208, 270, 41)
    plinth(g, 136, 208)
  })

  g.line([[284, 214], [270, 250], [286, 282], [272, 310]], INK, 4.5) // crack
  g.poly([[196, 336], [228, 330], [234, 356], [204, 364]], HOLLOW, { lw: 5 }) // missing stones
  arch(g, 226, 268, 40, 66, HOLLOW, { lw: 5.5 })

  ivy(g, [
    [150, 404, 30], [186, 410, 20], [134, 372, 24], [164, 362, 20], [140, 332, 20],
    [170, 316, 15], [132, 300, 16], [150, 280, 15], [138, 254, 13], [154, 236, 11],
    [150, 100, 15], [172, 88, 13], [186, 104, 11],
  ])

  fallenBlock(g, 90, 398, 50, 34, -0.2)
  fallenBlock(g, 384, 400, 56, 32, 0.15)
  fallenBlock(g, 414, 376, 34, 26, -0.4)
  fallenBlock(g, 358, 382, 30, 24, 0.5)
  fallenBlock(g, 106, 370, 30, 22, 0.3)

  for (const [x, size] of [[64, 0.8], [432, 0.7], [312, 0.6]]) tuft(g, x, GROUND, size)
}

function ivy(g: Pen, lumps: readonly Lump[]) {
  const inside = () => {
    for (const [x, y, r] of lumps) g.circle(x - 0.3 * r, y - 0.3 * r, 0.45 * r, C.leafLight, { lw: 0, alpha: 0.5 })
    for (const [x, y, r] of lumps) {
      const vein: Point[] = [[x - 0.4 * r, y + 0.1 * r], [x, y + 0.45 * r], [x + 0.4 * r, y + 0.1 * r]]
      g.line(vein, INK, 3, { smooth: true, alpha: 0.3 })
    }
  }
  puff(g, lumps, IVY, { lw: 5, floor: GROUND, inside })
}

function fallenBlock(g: Pen, x: number, y: number, w: number, h: number, rot: number) {
  g.at(x, y, () => g.rect(-w / 2, -h / 2, w, h, 8, STONE), { rot })
}
