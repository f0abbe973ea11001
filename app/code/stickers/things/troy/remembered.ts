// What the end of the Tale of Troy shows of those who are far away: the two who wait for Odysseus,
// and a family in the new city.
import { C, CX, GROUND, type Pen, person } from '../kit'
import { farHome, thought } from './visions'

/** His wife and his son, before their house. */
export function waitingAtHome(g: Pen) {
  thought(g)
  g.at(CX, 166, () => farHome(g), { sx: 0.9, sy: 0.9 })
  person(g, 'rome-lady', 146, 292, 0.6, { look: 'wave', flip: true })
  person(g, 'rome-boy', 334, 292, 0.6, { look: 'wave' })
}

/** A Roman family at work on what is to their left: the father has a hammer. */
export function romans(g: Pen) {
  g.at(72, 240, () => hammer(g), { rot: -0.3 })
  person(g, 'rome-senator', 172, GROUND, 0.74, { look: 'point+aside+empty', flip: true })
  person(g, 'rome-girl', 284, GROUND, 0.74, { look: 'happy+aside+empty', flip: true })
  person(g, 'rome-boy', 382, GROUND, 0.74, { look: 'cheer+empty' })
}

/** Upright, and held at the origin. */
function hammer(g: Pen) {
  g.rect(-6, -62, 12, 92, 5, C.wood, { lw: 5 })
  g.rect(-32, -82, 60, 28, 6, C.metal, { lw: 5.5 })
}
