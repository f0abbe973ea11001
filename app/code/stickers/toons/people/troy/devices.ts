// The pictures on the round shields that no other pack has: the Trojans' horse, the octopus of the old Aegean
// jars and the Myrmidons' ant. Each fills a circle of `DEVICE_R` about the origin.
import { INK, type Pen } from '../../../kit'
import { FLAT, streak } from '../kit/grips'
import { WHITE } from '../kit'

export const DEVICE_R = 22

/** `facing` is the side that a beast seen in profile may look to. */
type Device = (g: Pen, color: string, facing: number, mane: string) => void

const horse: Device = (g, color, facing, mane) => g.at(0, 0, () => {
  const tufts = `M2 -18 Q-7 -23 -13 -17 L-10 -15 Q-18 -14 -20 -7 L-16 -7 Q-22 -2 -21 5 L-17 3
    Q-21 9 -18 15 L-6 16Z`
  g.path(tufts, mane, { lw: 1.5 })
  const head = `M-13 18 Q-14 -4 -5 -14 L-4 -24 Q2 -21 3 -16 Q10 -14 14 -7 L21 2 Q23 10 15 10 Q11 6 6 4
    Q3 3 2 0 Q2 10 9 18 Q-2 23 -13 18Z`
  g.path(head, color, { lw: 2.4 })
  g.circle(6, -7.5, 2.1, INK, FLAT)
  g.circle(17.5, 3.5, 1.2, INK, FLAT)
}, { sx: facing })

const octopus: Device = (g, color) => {
  const arms = 'M5 -1 C13 4 21 1 20 -6 C19 -10 15 -9 16 -6 M4 1 C8 11 19 14 19 8 M2 2 C2 12 4 22 11 18'
  g.mirror(0, () => streak(g, arms, INK, 6.8))
  g.ellipse(0, -9, 10.5, 11.5, color, { lw: 3 })
  g.mirror(0, () => streak(g, arms, color, 3.8))
  g.mirror(0, () => {
    g.circle(4.2, -7, 3.4, WHITE, FLAT)
    g.circle(4, -6.6, 1.9, INK, FLAT)
  })
}

const ant: Device = (g, color) => {
  streak(g, 'M-3 2 L-8 10 L-13 16 M0 2 L0 11 L-2 18 M3 2 L8 9 L10 17', INK, 2.2) // legs
  streak(g, 'M-3 0 L-6 -8 L-12 -13 M0 0 L-1 -9 L-4 -16 M2 0 L4 -8 L3 -14', INK, 2.2)
  streak(g, 'M12 -7 Q10 -15 14 -18 M15 -6 Q17 -13 21 -12', INK, 1.8) // feelers
  g.ellipse(-13.5, 2, 8.5, 6.2, color, { lw: 2, rot: -0.2 })
  g.ellipse(0.5, 1, 5, 3.6, color, { lw: 2 })
  g.circle(13, -1.5, 6.2, color, { lw: 2 })
  g.circle(14.5, -2.5, 2, WHITE, FLAT)
}

export const DEVICES = new Map(Object.entries({ horse, octopus, ant }))
