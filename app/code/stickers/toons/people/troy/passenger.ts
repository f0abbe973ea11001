// Somebody on a back, in the looks that carry: the head over the carrier's shoulder, arms round the neck, and
// knees at the carrier's hands.
import { bodyColor, chosen, drawBust, type ExtraPart, type PartChoice, type ToonPose, toonById } from '../../rig'
import { C } from '../kit'

function riderOf(pose: ToonPose, choice: PartChoice) {
  const rider = pose.carrying ? toonById(chosen(choice, { who: '' }).who) : null
  return rider && { rider, cloth: rider.outfit?.top ?? C.sand }
}

export const passenger: ExtraPart = {
  back(g, m, _spec, pose, choice) {
    const on = riderOf(pose, choice)
    if (!on) return
    // Behind a carrier who looks where he goes. Looking there too, the rider would have his face in the helmet.
    const bust = () => drawBust(g, on.rider, { ...pose, aside: undefined })
    g.at(m.cx - 74, m.hipY - 32, () => g.at(-m.cx, -m.hipY, bust), { rot: -0.14 })
  },
  torso(g, m, _spec, pose, choice) {
    const on = riderOf(pose, choice)
    if (!on) return
    for (const side of [-1, 1]) {
      const knee = m.cx + side * (m.torsoW + 27)
      g.ellipse(knee + 4 * side, m.hipY + 34, 12, 9, C.bark, { rot: 0.3 * side })
      g.limb([[m.cx + side * m.torsoW, m.hipY - 22], [knee, m.hipY - 12], [knee + 2 * side, m.hipY + 24]], 21, on.cloth)
    }
  },
  shoulders(g, m, _spec, pose, choice) {
    const on = riderOf(pose, choice)
    if (!on) return
    const clasp = m.shoulderY + 38
    for (const side of [-1, 1]) {
      g.limb([[m.cx + side * (m.torsoW - 4), m.shoulderY + 3], [m.cx + side * 11, clasp - 4]], 17, on.cloth)
    }
    for (const side of [-1, 1]) g.circle(m.cx + 6 * side, clasp, 10, bodyColor(on.rider), { lw: 5 })
  },
}
