// What the end of the Tale of Troy shows of those who are far away or long gone: the two who wait for Odysseus,
// the statue that Rome has of Aeneas, and the Romans who walk past it.
import { C, CX, GROUND, type Pen, twinkles, wash } from '../kit'
import { person } from './people'
import { haze } from './ships'
import { farHome, thought } from './visions'

/** His wife and his son, before their house. */
export function waitingAtHome(g: Pen) {
  thought(g)
  g.at(CX, 166, () => farHome(g), { sx: 0.9, sy: 0.9 })
  person(g, 'rome-lady', 146, 292, 0.6, { look: 'wave', flip: true })
  person(g, 'rome-boy', 334, 292, 0.6, { look: 'wave' })
}

/** A father on his son's back, and a little boy beside them, in bronze. */
export function statueOfAeneas(g: Pen) {
  person(g, 'troy-aeneas', 226, 300, 0.74, { look: '+carrying+bareheaded' })
  person(g, 'troy-ascanius', 320, 300, 0.74, { look: '+empty' })
  haze(g, '#c98a34', 0.62)

  g.rect(108, 292, 264, 26, 5, C.cream)
  g.rect(126, 318, 228, 74, 3, C.white, { lw: 6 })
  g.rect(290, 321, 61, 68, 0, '#c9b8a6', wash(0.45))
  g.rect(170, 334, 140, 38, 5, C.gold, { lw: 5 })
  for (const y of [347, 359]) g.line([[190, y], [290, y]], C.goldDark, 4)
  g.rect(96, 390, 288, GROUND - 390, 5, C.cream)
  twinkles(g, [[92, 70, 20, C.yellow], [402, 118, 17, C.yellow]])
}

/** A Roman family that looks up to its left. */
export function romans(g: Pen) {
  person(g, 'rome-senator', 126, GROUND, 0.8, { look: 'point+aside', flip: true })
  person(g, 'rome-girl', 246, GROUND, 0.8, { look: 'happy+aside', flip: true })
  person(g, 'rome-boy', 350, GROUND, 0.8, { look: 'cheer' })
}
