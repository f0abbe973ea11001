// Six knights' shields with their badges, and a round one of boards.
import {
  around, BADGES, C, CX, FLAT, H, heater, INK, type Inside, IRON, knob, oval, type Pen, polar, scaled, shadow,
} from '../../kit'
import { BANNER_RED, seam, smallBadge } from '../props'

function shield(g: Pen, field: string, paint?: Inside, rim?: string) {
  g.at(CX, 206, () => heater(g, field, paint, rim))
}

export function lionShield(g: Pen) {
  shield(g, BANNER_RED)
  scaled(g, 242, 200, 1.14, BADGES.lion)
}

export function eagleShield(g: Pen) {
  shield(g, C.night, null, C.metal)
  scaled(g, CX, 204, 1.2, BADGES.eagle)
}

export function dragonShield(g: Pen) {
  shield(g, C.gold, null, C.leafDark)
  scaled(g, 232, 194, 1.04, BADGES.dragon)
}

export function roseShield(g: Pen) {
  shield(g, C.white)
  scaled(g, CX, 196, 1.1, BADGES.rose)
}

export function towerShield(g: Pen) {
  shield(g, C.purple, null, C.metal)
  scaled(g, CX, 204, 1.12, BADGES.tower)
}

export function quarteredShield(g: Pen) {
  shield(g, C.white, () => {
    g.rect(-200, -200, 200, 200, 0, C.navy, FLAT)
    g.rect(0, 0, 200, 240, 0, C.navy, FLAT)
    g.line([[0, -200], [0, 240]], INK, 5)
    g.line([[-200, 0], [200, 0]], INK, 5)
  })
  smallBadge(g, 168, 136, 0.46, BADGES.lily)
  smallBadge(g, 298, 268, 0.46, BADGES.lily)
}

const GRAIN = [
  [110, 150, 90], [158, 250, 110], [210, 96, 70], [330, 110, 90], [376, 220, 80], [214, 310, 60], [274, 300, 70],
]

export function roundShield(g: Pen) {
  const middle = 222
  const rivets = (count: number, out: number, first: number, r: number, lw: number) => {
    for (const angle of around(count, first)) g.circle(...polar(CX, middle, out, angle), r, C.metalLight, { lw })
  }

  g.circle(CX, middle, 194, IRON)
  oval(g, CX, middle, 166, 166, C.woodLight, () => {
    for (const x of [128, 240, 352]) g.rect(x, 0, 56, H, 0, C.wood, FLAT)
    for (let x = 72; x <= 352; x += 56) seam(g, [x, 0], [x, H], 0.5, 3.5)
    for (const [x, y, long] of GRAIN) seam(g, [x, y], [x, y + long], 0.22)
    shadow(g, 340, 0, 80, H, 0.1)
  }, { lw: 5.5 })
  rivets(12, 180, 0, 6, 3.5)
  g.shine(113, 95, 30, 6, -0.78, 0.4)

  g.circle(CX, middle, 62, IRON)
  knob(g, CX, middle, 40, C.metal, 5)
  rivets(6, 51, 0.5, 4.5, 3)
}
