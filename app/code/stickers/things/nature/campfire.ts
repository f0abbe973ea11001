// A campfire in its ring of stones, burning or gone cold.
import { C, CX, darker, FLAT, flame, mound, type Pen, type Point } from '../kit'
import { SANDSTONE, SMOKE } from './props'

export function campfire(g: Pen, look: string) {
  const out = look === 'out'

  if (out) smoke(g)
  else fire(g)

  const [bark, sawn] = out ? ['#6e5747', '#a3927f'] : [C.trunk, C.woodPale]
  firewood(g, [118, 396], [322, 338], bark, sawn)
  firewood(g, [362, 396], [158, 338], bark, sawn)

  if (out) {
    mound(g, [[170, 404], [198, 372], [CX, 358], [282, 372], [310, 404]], '#b7bcc9', { lw: 5.5 })
    for (const [x, y] of [[210, 380], [234, 370], [250, 382], [272, 379]]) g.circle(x, y, 4, C.rockDark, FLAT)
  }

  const stones: [x: number, rx: number, ry: number, color: string][] = [
    [84, 34, 19, C.rock], [148, 31, 16, C.rockLight], [210, 30, 15, SANDSTONE],
    [272, 31, 15, C.rock], [334, 30, 16, C.rockLight], [398, 34, 19, C.rock],
  ]
  for (const [x, rx, ry, color] of stones) {
    g.ellipse(x, 420 - ry, rx, ry, color)
    g.shine(x - 10, 415 - ry, 9, 4, -0.3, 0.5)
  }
}

function fire(g: Pen) {
  g.ellipse(CX, 394, 60, 14, '#c8402a', FLAT) // embers
  flame(g, CX, 392, 264, { lean: 8 })
  firewood(g, [236, 396], [246, 300], darker(C.trunk, 0.07), C.woodPale) // stands up behind the others
  flame(g, 178, 388, 142, { lean: -18 })
  flame(g, 304, 388, 152, { lean: 20 })
  for (const [x, y, r] of [[184, 164, 8], [306, 146, 9], [218, 112, 7]]) g.circle(x, y, r, C.gold, { lw: 2.5 })
}

function smoke(g: Pen) {
  g.limb([[CX, 356], [228, 298], [252, 250], [230, 202], [246, 160]], 9, SMOKE, { lw: 5 })
  g.circle(260, 126, 12, SMOKE, { lw: 5 })
  g.circle(246, 94, 8, SMOKE, { lw: 5 })
}

function firewood(g: Pen, foot: Point, end: Point, bark: string, sawn: string) {
  const [dx, dy] = [end[0] - foot[0], end[1] - foot[1]]
  const length = Math.hypot(dx, dy)
  g.at(...foot, () => {
    g.rect(-20, -22, length + 20, 44, [20, 0, 0, 20], bark)
    g.ellipse(length, 0, 12, 22, sawn)
  }, { rot: Math.atan2(dy, dx) })
}
