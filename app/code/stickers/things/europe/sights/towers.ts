// Three famous towers: of iron, with a clock, and leaning.
import {
  above, arch, around, C, CX, darker, FLAT, GROUND, HOLLOW, INK, lighter, mound, type Pen, panel, polar, shadow,
  shaped,
} from '../../kit'
import { gleam, row, SLATE, seam } from '../props'
import { doubleDoor, grass } from './props'

/**
 * Draws three towers, each from simple shapes stacked so that a later one covers the joint below
 * or behind it. The iron one is a single outline filled with lattice, the clock tower a shaft with
 * a wider case over its top, and the leaning one a pile of storeys built upright about an origin
 * and then turned as a whole. Heights in that pile are negative, since y grows downwards.
 */
export function ironTower(g: Pen) {
  const iron = '#b98a5e'
  const dark = darker(iron, 0.2)
  const rail = lighter(iron, 0.22)
  g.rect(236, 18, 8, 56, 3, dark, { lw: 4.5 })

  const body = `M231 78 C222 236 178 332 88 408 H144 C156 352 190 334 240 334 C290 334 324 352 336 408 H392
    C302 332 258 236 249 78 Z`
  shaped(g, body, iron, () => {
    // The lines cross at 45 degrees, 400 across for 400 down. The row runs far past both sides,
    // from -240 to 720, so that slanted lines still reach the top and the feet; the outline cuts
    // off the rest.
    for (const x of row(-240, 40, 25)) {
      for (const slant of [200, -200]) g.line([[x - slant, 40], [x + slant, 440]], dark, 4.5)
    }
  })
  for (const x of [116, 364]) g.rect(x - 38, 403, 76, 17, 6, C.stone)

  g.rect(156, 296, 168, 23, 7, dark)
  g.line([[168, 304], [312, 304]], rail, 4.5)
  g.rect(195, 208, 90, 18, 6, dark)
  g.line([[205, 214], [275, 214]], rail, 4)
  g.rect(223, 66, 34, 19, 6, dark)
}

export function bigBen(g: Pen) {
  const stone = '#f2d291'
  const shade = darker(stone, 0.13)
  g.rect(236.5, 18, 7, 30, 3, C.gold, { lw: 4 })
  g.poly([[217, 68], [CX, 32], [263, 68]], SLATE)
  g.rect(211, 62, 58, 14, 5, C.gold)
  g.poly([[186, 108], [205, 74], [275, 74], [294, 108]], SLATE)
  gleam(g, [[214, 82], [202, 100]], 5)

  panel(g, 194, 212, 92, 208, 0, stone, () => {
    // The grooves run to 436, past the foot of the shaft, and the plinth covers their lower part.
    for (const x of row(213, 18, 4)) g.rect(x - 5.5, 236, 11, 200, 5, shade, FLAT)
    for (const y of [284, 338]) {
      g.rect(190, y, 100, 12, 0, stone, FLAT)
      for (const edge of [y, y + 12]) seam(g, [[190, edge], [290, edge]])
    }
    shadow(g, 264, 212, 30, 208, 0.08)
  })
  g.rect(183, 396, 114, 24, 6, shade)
  doubleDoor(g, CX, GROUND, 34, 52, C.woodDark, 5)

  for (const x of [188, 292]) g.poly([[x - 9, 112], [x, 82], [x + 9, 112]], C.gold, { lw: 5 })
  g.rect(179, 104, 122, 116, 8, stone)
  clock(g, CX, 162)
}

function clock(g: Pen, x: number, y: number) {
  g.circle(x, y, 48, C.gold)
  g.circle(x, y, 37, C.white, { lw: 5 })
  for (const [hour, angle] of around(12).entries()) {
    const quarter = hour % 3 === 0
    // Every third mark starts at 24 instead of 29. The longer hand reaches about 22.9, so it stops
    // just inside the longest marks.
    g.line([polar(x, y, quarter ? 24 : 29, angle), polar(x, y, 32, angle)], INK, quarter ? 4.5 : 3)
  }
  // The hands end short of the hours, so that all twelve can be read.
  g.line([[x, y], [x + 19.5, y - 12]], INK, 5)
  g.line([[x, y], [x - 12, y - 11.5]], INK, 6.5)
  g.circle(x, y, 4.5, C.gold, { lw: 3 })
}

const LEDGE = '#e4d9c3'
const ARCADE = '#a99fc4'

export function leaningTower(g: Pen) {
  // From the top down, so that each ledge covers the foot of the storey above.
  const tower = () => {
    storey(g, -342, 50, 54, 4, ARCADE, 34)
    // Floors run from -298 to -78 in steps of 44, the height of a storey, so each top meets the
    // next floor: the highest at -342, the lowest on the 78 high ground storey.
    for (const floor of row(-298, 44, 6)) storey(g, floor, 44, 76, 6, ARCADE, 30)
    storey(g, 0, 78, 76, 5, LEDGE, 56)
    arch(g, 0, 0, 24, 50, HOLLOW, { lw: 4 })
  }
  // The tilt carries the top about 59 to the right and sinks the right foot to about 435, hence
  // the cut at 418. The mound then buries the base.
  above(g, 418, () => g.at(210, 424, tower, { rot: 0.15 }))

  mound(g, [[98, 420], [142, 400], [240, 394], [338, 400], [382, 420]], C.leaf)
  grass(g, [[150, 0.6], [330, 0.7]], C.leafLight)
}

function storey(g: Pen, floor: number, tall: number, half: number, arches: number, color: string, archTall: number) {
  const top = floor - tall
  // With half = 76 and six arches, the step is 138 / 6 = 23 and each arch is 16 wide. The centres
  // run from -57.5 to 57.5, so the arcade stays centred.
  const step = (2 * half - 14) / arches
  g.rect(-half, top, 2 * half, tall, 3, '#fcf6e8')
  for (const x of row(7 - half + step / 2, step, arches)) arch(g, x, floor - 4, step - 7, archTall, color, { lw: 3.5 })
  shadow(g, half / 2, top + 3, half / 2 - 3, tall - 6, 0.07)
  g.rect(-half - 5, top - 4, 2 * half + 10, 9, 4, LEDGE, { lw: 4.5 })
}
