// What the end of the Tale of Troy shows of those who are far away: the two who wait for Odysseus,
// and a family in the new city.
import { CX, GROUND, type Pen, person } from '../kit'
import { farHome, thought } from './visions'

/** His wife and his son, before their house. */
export function waitingAtHome(g: Pen) {
  thought(g)
  g.at(CX, 166, () => farHome(g), { sx: 0.9, sy: 0.9 })
  person(g, 'rome-lady', 146, 292, 0.6, { look: 'wave', flip: true })
  person(g, 'rome-boy', 334, 292, 0.6, { look: 'wave' })
}

/** A Roman family that looks up to its left. */
export function romans(g: Pen) {
  person(g, 'rome-senator', 126, GROUND, 0.8, { look: 'point+aside', flip: true })
  person(g, 'rome-girl', 246, GROUND, 0.8, { look: 'happy+aside', flip: true })
  person(g, 'rome-boy', 350, GROUND, 0.8, { look: 'cheer' })
}
