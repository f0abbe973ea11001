// How a single house grows into a great city: a village first, and then Rome, with its temple, its round theatre
// and its arches that bring the water.
import { FLAT, C, darker, GROUND, type Pen, shaped } from '../kit'

const WALL = '#fbf1dc'
const SHADE = '#e6d3b4'
const ROOF = '#e2714c'
const GRASS = '#8fce5e'

export const GREAT_CITY: { readonly [look: string]: (g: Pen) => void } = { village, rome }

/** Its foot is on `y`. */
function house(g: Pen, x: number, y: number, w: number, h: number, door = C.blue) {
  shaped(g, `M${x} ${y} V${y - h} H${x + w} V${y} Z`, WALL, () => g.rect(x + 0.72 * w, y - h, w, h, 0, SHADE, FLAT), { lw: 5 })
  g.poly([[x - 8, y - h + 3], [x + w / 2, y - h - 0.42 * w], [x + w + 8, y - h + 3]], ROOF, { lw: 5 })
  g.rect(x + 0.36 * w, y - 0.5 * h, 0.28 * w, 0.5 * h, [0.14 * w, 0.14 * w, 0, 0], door, { lw: 4 })
}

function village(g: Pen) {
  g.path(`M6 ${GROUND} Q24 330 130 298 Q240 270 350 298 Q456 330 474 ${GROUND} Z`, GRASS)
  house(g, 176, 318, 64, 58, C.woodDark)
  house(g, 276, 324, 70, 62)
  house(g, 60, 358, 84, 74, C.woodDark)
  house(g, 336, 368, 92, 80, C.woodDark)
  house(g, 172, GROUND, 126, 106)
  g.heart(235, 276, 30, C.red)
}

function rome(g: Pen) {
  g.path(`M6 ${GROUND} Q30 250 150 176 Q240 130 330 176 Q452 250 474 ${GROUND} Z`, GRASS)

  temple(g)
  theatre(g)
  waterArches(g)
  for (const [x, y, w, h] of [[180, 292, 46, 40], [250, 286, 44, 42], [28, 340, 52, 46], [92, 344, 46, 40], [322, 342, 48, 42], [394, 340, 52, 46]])
    house(g, x, y, w, h, C.woodDark)
  cityGate(g)
  for (const [x, w] of [[24, 58], [104, 54], [320, 54], [396, 58]]) house(g, x, GROUND, w, 50)
}

/** On the top of the hill, and what one sees first. */
function temple(g: Pen) {
  g.rect(146, 170, 188, 20, 3, C.white, { lw: 5 })
  g.rect(162, 88, 156, 84, 0, '#b98f6a', { lw: 5 })
  for (let x = 158; x < 320; x += 36) g.rect(x, 86, 19, 86, 3, C.white, { lw: 4.5 })
  g.poly([[140, 88], [240, 26], [340, 88]], C.white, { lw: 6 })
  g.poly([[182, 78], [240, 43], [298, 78]], C.gold, { lw: 4 })
}

function theatre(g: Pen) {
  shaped(g, 'M334 296 V202 Q398 180 462 202 V296 Z', SHADE, () => g.rect(430, 180, 40, 120, 0, darker(SHADE, 0.12), FLAT), { lw: 5 })
  g.path('M334 204 Q398 226 462 204', null, { lw: 4 })
  for (const y of [226, 262]) for (const x of [344, 373, 402, 431]) g.rect(x, y, 18, 26, [9, 9, 0, 0], C.woodDark, { lw: 3.5 })
}

function waterArches(g: Pen) {
  g.rect(12, 206, 146, 92, 0, SHADE, { lw: 5 })
  g.rect(6, 200, 158, 16, 3, C.water, { lw: 4.5 })
  for (const x of [22, 68, 114]) g.rect(x, 230, 34, 68, [17, 17, 0, 0], GRASS, { lw: 4 })
}

function cityGate(g: Pen) {
  g.rect(176, 304, 128, GROUND - 304, 4, C.white)
  g.rect(168, 296, 144, 24, 4, C.cream, { lw: 6 })
  g.heart(240, 292, 34, C.red)
  g.rect(208, 344, 64, GROUND - 344, [32, 32, 0, 0], C.woodDark, { lw: 5 })
  for (const x of [184, 280]) g.rect(x, 326, 15, GROUND - 326, 3, C.cream, { lw: 4 })
}
