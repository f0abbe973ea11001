// The colours that fly over a tournament: the lion banner and a line of pennants.
import { BADGES, C, cut, GROUND, H, INK, knob, type Pen, scaled, shadow, shaped, sweep, tube } from '../../kit'
import { BANNER_RED, smallBadge } from '../props'

function pole(g: Pen, x: number, top: number) {
  g.rect(x - 8, top, 16, GROUND - top, 7, C.woodLight)
}

export function lionBanner(g: Pen) {
  const top = 'M100 62 C200 34 330 96 448 60'
  const foot = '448 300 C330 336 200 274 100 302'

  pole(g, 92, 40)
  shaped(g, `${top} L${foot} Z`, BANNER_RED, () => {
    tube(g, `${top} M${foot}`, 46, C.gold, 0)
    shadow(g, 318, 0, 64, H, 0.08)
  })
  scaled(g, 276, 182, 0.84, BADGES.lion, { lw: 6 })

  g.poly([[78, 44], [92, 10], [106, 44]], C.gold, { lw: 5.5 })
  g.rect(77, 40, 30, 16, 6, C.gold, { lw: 5.5 })
}

const PENNANTS = [
  [BANNER_RED, BADGES.lily], [C.navy, BADGES.tower], [C.gold, BADGES.rose], [C.purple, BADGES.crown],
] as const

export function pennantLine(g: Pen) {
  const rope = sweep([46, 84], [240, 180], [434, 84], 40)
  for (const x of [46, 434]) {
    pole(g, x, 60)
    knob(g, x, 54, 15)
  }

  for (const [k, [color, badge]] of PENNANTS.entries()) {
    const hem = rope.slice(3 + 9 * k, 11 + 9 * k)
    const [[left, leftY], [right, rightY]] = [hem[0], hem[hem.length - 1]]
    const middle = (left + right) / 2
    const low = Math.max(leftY, rightY) + 150
    cut(g, [...hem, [right, low], [middle, low - 38], [left, low]], color, () => {
      shadow(g, middle + 16, 0, 60, H, 0.1)
      g.at(0, 14, () => g.line(rope, color === C.gold ? C.goldDark : C.gold, 10))
    }, { lw: 5.5 })
    smallBadge(g, middle, (leftY + rightY) / 2 + 74, 0.27, badge)
  }
  g.line(rope, INK, 7)
}
