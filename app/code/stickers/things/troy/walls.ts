// The pale walls of Troy: a length of battlement, the great gate and a tower.
import {
  archHole, BRONZE, BRONZE_LIGHT, C, crenellated, cut, CX, FLAT, GROUND, HOLLOW, INK, lerp, lighter, panel, type Pen,
  type Point, SCARLET, stonework, W, wash,
} from '../kit'
import { BLACK, ringHandle } from './props'
import { haze } from './ships'

const STONE = '#f0e0bb'
const STONE_SHADE = '#e2cc9f'
const STONE_DARK = '#c9ae7e'
const BLOCKS = { row: 42, block: 72, shade: STONE_SHADE, mortar: STONE_DARK }
const SHADOW = '#5a4220'
const DOOR = '#9a643a'
const DOOR_JOINT = '#7f5230'

const sum = (widths: readonly number[]) => widths.reduce((total, width) => total + width, 0)

/** A capping stone on each tooth of a battlement, and a sill in each gap. */
function coping(g: Pen, x0: number, top: number, walk: number, widths: readonly number[]) {
  const end = x0 + sum(widths)
  let x = x0
  for (const [i, width] of widths.entries()) {
    const left = Math.max(x0, x - 5)
    const right = Math.min(end, x + width + 5)
    if (i % 2) g.rect(x - 2, walk - 4, width + 4, 12, 4, STONE_SHADE, { lw: 4.5 })
    else g.rect(left, top - 4, right - left, 15, 6, lighter(STONE, 0.04), { lw: 5 })
    x += width
  }
}

/** A tower with a sloping foot, shaded on its right (`inner` 1) or on its left (-1). */
function troyTower(g: Pen, x0: number, top: number, walk: number, widths: number[], seed: number, inner = 1) {
  const w = sum(widths)
  const x1 = x0 + w
  const outline: Point[] = [
    [x0 - 10, GROUND], [x0 - 10, 374], [x0, 344],
    ...crenellated(x0, top, walk, widths).slice(1, -1),
    [x1, 344], [x1 + 10, 374], [x1 + 10, GROUND],
  ]
  cut(g, outline, STONE_DARK, () => {
    stonework(g, x0 - 20, top, w + 40, GROUND - top, seed, STONE, BLOCKS)
    g.rect(inner > 0 ? x1 - 30 : x0 - 20, top - 10, 50, GROUND - top + 20, 0, SHADOW, wash(0.12))
    g.rect(x0 - 20, 374, w + 40, 60, 0, SHADOW, wash(0.08))
  })
  coping(g, x0, top, walk, widths)
}

function arrowSlit(g: Pen, x: number, top: number, tall: number) {
  g.rect(x - 7, top, 14, tall, 7, HOLLOW, { lw: 5 })
}

/** It ends in half teeth, so that two lengths side by side make one battlement. */
export function wall(g: Pen) {
  const teeth = [33, 48, 68, 48, 68, 48, 68, 48, 33]
  cut(g, crenellated(9, 256, 314, teeth), STONE_DARK, () => {
    stonework(g, 9, 256, 462, 58, 23, STONE, { ...BLOCKS, row: 58 })
    stonework(g, 9, 314, 462, 84, 17, STONE, BLOCKS)
    g.rect(9, 398, 462, 22, 0, STONE_SHADE, FLAT)
    g.line([[9, 398], [471, 398]], STONE_DARK, 5)
    g.rect(0, 380, W, 40, 0, SHADOW, wash(0.1))
  })
  coping(g, 9, 256, 314, teeth)
}

/** A cloth in the city's red, with its golden star, that hangs from a rod with its middle on (x, y). */
function hanging(g: Pen, x: number, y: number) {
  g.at(x, y, () => {
    g.poly([[-20, 0], [20, 0], [20, 150], [0, 132], [-20, 150]], SCARLET, { lw: 5.5 })
    g.star(0, 58, 16, 8, 8, C.gold, FLAT)
    g.rect(-28, -6, 56, 12, 6, BRONZE, { lw: 4.5 })
  })
}

export function tower(g: Pen) {
  troyTower(g, 140, 30, 84, [44, 32, 48, 32, 44], 31)

  archHole(g, CX, 176, 44, 64)
  g.rect(212, 172, 56, 10, 4, lighter(STONE, 0.04), { lw: 4.5 })
  arrowSlit(g, CX, 228, 52)
  g.mirror(CX, () => hanging(g, 178, 108))

  archHole(g, CX, GROUND, 62, 92, DOOR)
  g.line([[CX, 338], [CX, 418]], INK, 4)
  for (const x of [229, 251]) g.circle(x, 380, 4.5, BRONZE_LIGHT, { lw: 3 })
}

export function gate(g: Pen, look: string) {
  const teeth = [30, 36, 36, 36, 36, 36, 30] // the end teeth and their caps are behind the towers
  cut(g, crenellated(120, 112, 150, teeth), STONE_DARK, () => {
    stonework(g, 100, 112, 280, 320, 41, STONE, { ...BLOCKS, row: 38 })
    g.rect(100, 150, 280, 40, 0, SHADOW, wash(0.08))
  })
  coping(g, 120, 112, 150, teeth)

  if (look === 'outwards') openDoorway(g, plain)
  else if (look.endsWith('open')) openDoorway(g)
  else shutDoors(g)
  g.rect(146, 192, 188, 36, 6, lighter(STONE, 0.05))
  g.rect(154, 198, 172, 6, 3, C.white, wash(0.5))

  for (const [x, seed, inner] of [[22, 5, 1], [322, 9, -1]]) {
    troyTower(g, x, 36, 76, [32, 20, 32, 20, 32], seed, inner)
    archHole(g, x + 68, 170, 34, 56)
    arrowSlit(g, x + 68, 236, 50)
  }
  if (look.startsWith('night')) haze(g, '#343a96', 0.5)
}

function shutDoors(g: Pen) {
  for (const x of [168, 240]) {
    panel(g, x, 226, 72, 194, 0, DOOR, () => {
      for (const joint of [x + 18, x + 36, x + 54]) g.line([[joint, 226], [joint, GROUND]], DOOR_JOINT, 4)
      g.rect(x + 50, 220, 30, 210, 0, BLACK, wash(0.1))
    }, { lw: 5.5 })
  }
  for (const y of [266, 330, 394]) {
    g.rect(170, y - 10, 140, 20, 4, BRONZE, { lw: 4.5 })
    for (const x of [192, 216, 240, 264, 288]) g.circle(x, y, 4.5, BRONZE_LIGHT, { lw: 2.5 })
  }
  for (const x of [224, 256]) ringHandle(g, x, 360, 12, 5, BRONZE_LIGHT, 3.5)
}

/** What lies beyond it is the town, unless somebody looks out from within. */
export function openDoorway(g: Pen, beyond = town) {
  panel(g, 168, 226, 144, 194, 0, C.sky, () => {
    beyond(g)

    const street: Point[] = [[199, 352], [281, 352], [312, 420], [168, 420]]
    g.poly(street, '#f6e7bf', { lw: 4.5 })
    g.path('M214 366 H266 M196 386 H284 M182 406 H298 M240 358 V420', null, { lw: 3.5, ink: '#dcc48c' })
    g.poly([[221, 355], [259, 355], [282, 420], [198, 420]], '#fffbe6', wash(0.5))

    const ceiling: Point[] = [[168, 226], [312, 226], [282, 254], [198, 254]]
    g.poly(ceiling, '#8a7350', { lw: 4.5 })
    g.mirror(CX, () => foldedDoor(g))
  }, { lw: 5.5 })
}

function town(g: Pen) {
  g.circle(262, 250, 54, '#fff6c2', wash(0.8))
  house(g, 197, 300, 22, '#f6e6c8')
  house(g, 219, 278, 21, '#f4c9a8')
  house(g, 240, 294, 22, '#f6e6c8')
  house(g, 262, 282, 21, '#eebca4')
}

/** The open country, and the tents of the Greeks by the sea. */
function plain(g: Pen) {
  g.rect(160, 284, 160, 24, 0, '#3f8fd8', FLAT)
  g.rect(160, 298, 160, 70, 0, '#a9cc6a', { lw: 3.5 })
  g.poly([[237, 298], [245, 298], [274, 354], [206, 354]], '#f0dca6', { lw: 3 })
  for (const [x, y] of [[213, 312], [268, 312]]) {
    g.poly([[x - 14, y], [x, y - 23], [x + 14, y]], C.cream, { lw: 3 })
    g.poly([[x - 4, y], [x, y - 12], [x + 4, y]], HOLLOW, FLAT)
  }
}

function house(g: Pen, x: number, top: number, w: number, color: string) {
  g.rect(x, top, w, 400 - top, 0, color, { lw: 4 })
  g.rect(x - 3, top - 7, w + 6, 10, 3, '#d98a66', { lw: 3.5 })
  g.rect(x + w / 2 - 5, top + 14, 10, 15, 2, HOLLOW, FLAT)
}

/** The right door, swung back along the side of the passage. */
function foldedDoor(g: Pen) {
  const near = 312
  const deep = 282
  g.poly([[near, 226], [deep, 254], [deep, 352], [near, 420]], DOOR, { lw: 4.5 })
  for (const k of [0.3, 0.65]) {
    const x = lerp(near, deep, k)
    g.line([[x, lerp(226, 254, k) + 4], [x, lerp(420, 352, k) - 4]], DOOR_JOINT, 3.5)
  }
  for (const [from, to] of [[262, 268], [318, 314], [384, 362]]) {
    g.line([[near - 3, from], [deep + 5, lerp(254, 352, (to - 254) / 120)]], BRONZE, 7)
  }
}
