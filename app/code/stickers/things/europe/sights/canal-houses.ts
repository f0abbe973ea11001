// A row of tall, narrow houses from a Dutch canal, each with a gable of its own.
import { above, C, darker, FLAT, GROUND, type Pen, shaped } from '../../kit'

const GLASS = '#8fd0f5'

interface House {
  x: number
  w: number
  eaves: number
  color: string
  /** Path text from the left corner of the eaves to the right one. */
  gable: string
  door: 'left' | 'right'
}

const STEPPED = 'v-24 h14 v-24 h14 v-24 h44 v24 h14 v24 h14 v24'
const BELL = 'c2 -36 28 -26 28 -62 q2 -32 25 -34 q23 2 25 34 c0 36 26 26 28 62'
const NECK = 'v-10 q24 -2 26 -30 v-44 h-10 l34 -26 l34 26 h-10 v44 q2 28 26 30 v10'
const SPOUT = 'l40 -66 v-16 h26 v16 l40 66'

const HOUSES: House[] = [
  { x: 34, w: 100, eaves: 172, color: '#b9573f', gable: STEPPED, door: 'right' },
  { x: 134, w: 106, eaves: 136, color: '#e9b052', gable: BELL, door: 'left' },
  { x: 240, w: 100, eaves: 190, color: '#8a5068', gable: NECK, door: 'right' },
  { x: 340, w: 106, eaves: 150, color: '#d9704a', gable: SPOUT, door: 'left' },
]

export function canalHouses(g: Pen) {
  for (const house of HOUSES) canalHouse(g, house)
}

function canalHouse(g: Pen, { x, w, eaves, color, gable, door }: House) {
  const right = x + w
  const front = `M${x} ${GROUND} V${eaves} ${gable} V${GROUND} Z`
  shaped(g, front, color, () => {
    above(g, eaves + 1, () => g.path(front, null, { lw: 22, ink: C.white }))
    g.rect(x, eaves - 3, w, 9, 0, C.white, FLAT)
  })
  g.rect(x + w / 2 - 9, eaves - 54, 18, 30, 3, darker(color, 0.25), { lw: 4 }) // hoist door

  const floor = (324 - eaves) / 2
  for (const top of [eaves + 20, eaves + 20 + floor]) {
    for (const left of [x + 15, right - 41]) sashWindow(g, left, top, 26, floor - 20)
  }

  const [doorX, windowX] = door === 'left' ? [x + 15, right - 43] : [right - 43, x + 15]
  g.rect(doorX, 352, 28, 68, 4, '#3f7f6b', { lw: 4.5 })
  g.rect(doorX + 5, 358, 18, 16, 2, GLASS, { lw: 3 })
  g.rect(doorX - 5, 411, 38, 9, 3, C.stone, { lw: 4 })
  sashWindow(g, windowX, 352, 28, 44)
}

function sashWindow(g: Pen, x: number, y: number, w: number, h: number) {
  g.rect(x, y, w, h, 3, C.white, { lw: 4 })
  g.rect(x + 4, y + 4, w - 8, h - 8, 1, GLASS, FLAT)
  g.line([[x + 3, y + h / 2], [x + w - 3, y + h / 2]], C.white, 3.5, { cap: 'butt' })
}
