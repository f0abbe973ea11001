// What chefs, bakers, waiters and ice-cream sellers carry.
import { darker, INK, type Pen } from '../../../kit'
import {
  band, cut, dome, FLAT, PINK, panel, RED, RUBBER, SILVER, STEEL, WHITE, YELLOW,
} from '../../parts/pieces'
import { carried, DARK_WOOD, hoop, IRON, ROSE, stick } from './handles'

const WAFER = '#e3a878'

export function whisk(g: Pen) {
  stick(g, [-3, 12], [4, -18])
  for (const across of [15, 6]) hoop(g, 8, -42, across, 24, STEEL, 0.16, 2.4)
}

export function pan(g: Pen) {
  stick(g, [-4, 12], [6, -16], RUBBER, 7)
  g.ellipse(14, -40, 28, 23, IRON)
  g.ellipse(14, -40, 21, 16.5, RUBBER, FLAT)
  g.blob([[2, -42], [10, -52], [24, -48], [26, -36], [12, -30]], WHITE, FLAT)
  g.circle(15, -41, 6, '#ffc21f', FLAT)
}

export function tray(g: Pen) {
  dome(g, 0, -15, 27, 25, STEEL)
  g.shine(-11, -28, 6, 3.4, -0.6, 0.7)
  g.circle(0, -42, 4.6, STEEL, { lw: 3.4 })
  g.ellipse(0, -13, 37, 7, SILVER)
}

export function teapot(g: Pen) {
  const lid = darker(ROSE, 0.08)
  hoop(g, -20, -26, 9, 12, ROSE, 0, 4)
  g.limb([[14, -20], [30, -28], [33, -42]], 6.5, ROSE, { lw: 4 })
  g.ellipse(0, -24, 23, 20, ROSE)
  dome(g, 0, -40, 13, 7, lid, { lw: 4 })
  g.circle(0, -49, 4.4, lid, { lw: 3.2 })
  for (const [x, y] of [[-9, -26], [8, -18], [3, -31]]) g.circle(x, y, 3, WHITE, FLAT)
}

export function cake(g: Pen) {
  carried(g, () => {
    g.ellipse(0, -8, 31, 6.5, WHITE)
    g.rect(-22, -36, 44, 27, 6, '#f6c9a0')
    g.rect(-22, -39, 44, 13, 6, ROSE, { lw: 4.5 })
    for (const x of [-12, 2, 14]) g.circle(x, -25, 4.4, ROSE, FLAT)
    g.circle(0, -45, 6.5, RED, { lw: 3.6 })
  })
}

/** Held by its middle, so steep that the arm doesn't cover it. */
export function rollingPin(g: Pen) {
  g.at(6, -8, () => {
    g.rect(-48, -5, 96, 10, 5, DARK_WOOD, { lw: 4 })
    g.rect(-31, -12, 62, 24, 6, WAFER, { lw: 4.5 })
    g.line([[-23, -5], [23, -5]], WHITE, 2.6, { alpha: 0.5 })
  }, { rot: -1 })
}

export function iceCream(g: Pen) {
  cut(g, [[-15, -31], [15, -31], [0, 24]], WAFER, () => {
    for (const y of [-44, -20]) g.mirror(0, () => g.line([[-14, y], [14, y + 26]], INK, 1.4, { alpha: 0.25 }))
    g.mirror(0, () => g.line([[-14, -33], [14, -9]], INK, 2.4, { alpha: 0.6 }))
  }, { lw: 4.5 })
  g.circle(0, -44, 16, ROSE)
  g.circle(1, -65, 13, '#fff1b8')
  g.circle(1, -80, 5, RED, { lw: 3.2 })
}

export function lolly(g: Pen) {
  g.limb([[0, 14], [0, -14]], 5.5, '#e3c9a0', { lw: 3.6 })
  panel(g, -15, -60, 30, 48, 14, PINK, () => band(g, 0, -36, 30, YELLOW, 3))
  g.shine(-6, -48, 3, 7, 0, 0.5)
}
