// Far out at sea, in fair weather and in a storm.
import { birds, blendDown, boulder, clump, heightAt, type Lump, lighthouse, lightning, puffs, rain, ribbon, rollers, rollingClouds, sailboat, shimmer, shine, tallShip } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { BIRD, SUN, waters } from './props'

/** Rows of waves from the horizon to the front. */
type Waves = readonly (readonly [y: number, amp: number, length: number, color: string])[]

const FAIR_WAVES: Waves = [
  [352, 3, 60, '#2f88d6'],
  [380, 5, 84, '#2a7fd0'],
  [414, 7, 110, '#3391dc'],
  [456, 9, 140, '#2a84d2'],
  [506, 12, 176, '#3a9be2'],
  [566, 15, 216, '#2f8cd8'],
  [636, 18, 260, '#3fa5e8'],
]

/** The sun's glitter on the water below it, wider towards us. */
function sunPath(s: ScenePainter, middle: number) {
  for (let i = 0; i < 46; i++) {
    const u = i / 45
    const [x, y, half] = [middle + (28 + 52 * u) * (2 * ((0.618 * i) % 1) - 1) + s.range(-6, 6), 342 + 266 * u ** 1.15 + s.range(-2, 2), (8 + 20 * u) * s.range(0.5, 1.5)]
    s.line([[x - half, y], [x + half, y]], '#fff6cf', 2 + 2.5 * u, { alpha: 0.9 })
  }
}

export function openSea(s: ScenePainter) {
  s.sky('#4aa8f5', '#a5dcff', '#e9f8ff')
  s.sun(980, 124, 60, SUN, { rays: 14 })
  puffs(s, [[250, 170, 1.1, 1], [640, 290, 0.44, 2], [150, 310, 0.5, 0], [1160, 300, 0.56, 1, { flip: true }]])
  birds(s, [[520, 200, 1], [590, 174, 0.8], [460, 170, 0.6], [760, 240, 0.6]], BIRD)

  waters(s, 330, s.H, ['#2a7fd0'], '#2572c0')
  sailboat(s, 300, 344, 0.24, { line: 1.5 })
  tallShip(s, 1040, 342, 0.2, { line: 1.5 })
  for (const [i, [y, amp, length, color]] of FAIR_WAVES.entries())
    rollers(s, y, color, {
      amp: 0.8 * amp, length, phase: 0.37 * i, bottom: y + 120, lip: 2 + 0.6 * i, light: i > 1 ? '#bfe6ff' : s.shade(color, 0.18),
      foam: high => (i > 1 && high > 0.55 ? 0.75 * high ** 2 : 0),
    })
  shimmer(s, 30, { y0: 350, y1: 700, alpha: 0.4, clear: [[850, 330, 1110, 620]] })
  sunPath(s, 980)
}

const STORM_WAVES: Waves = [
  [372, 8, 120, '#245580'],
  [410, 14, 180, '#1f4a70'],
  [462, 20, 240, '#2a6090'],
  [530, 26, 310, '#235582'],
  [612, 32, 390, '#2f6a9c'],
]

export function stormySea(s: ScenePainter) {
  // At their full depth the clouds would rest on the sea and hide the lightning.
  const clouds = (draw: () => void) => s.placed(0, 0, { squash: 0.7 }, draw)
  s.sky('#2f3560', '#4a5585', '#7f8fb5')
  clouds(() => rollingClouds(s, 250, 0, '#737aa5', '#6269a0', 78, 104, 120, 22))
  for (const [x, y, reach, glow, seed] of [[320, 260, 240, 0.45, 5], [900, 250, 220, 0.4, 12]]) {
    shine(s, x, y, reach, '#f4efff', glow)
    lightning(s, x, 160, 184, { seed, width: 5, branches: 1 })
  }
  clouds(() => {
    rollingClouds(s, 160, 0, '#565c8a', '#474d78', 96, 126, 150, 24)
    rollingClouds(s, 60, 0, '#484e78', '#3d4268', 108, 130, 170, 20)
  })

  s.rect(0, 350, s.W, 370, '#1f4a70')
  boulder(s, 1136, 374, 164, 50, '#414c70', '#333c5c')
  s.placed(1130, 330, { size: 0.34 }, () => lighthouse(s, 0, 0, 1, { beam: '#fff3a8' }))
  s.about(560, 372, { turn: -0.14 }, () => tallShip(s, 560, 372, 0.32, { hull: '#3a2f4a', sail: '#cfd6e6', line: 1.5 }))
  for (const [i, [y, amp, length, color]] of STORM_WAVES.entries()) stormWave(s, y, color, amp, length, 0.41 * i + 0.2)
  rain(s, 240, { color: '#cfd6f5', slant: 0.34, length: [22, 46] })
}

/** A row of waves that rear up, curl over to the right and break, the high ones most of all. */
function stormWave(s: ScenePainter, y: number, color: string, amp: number, length: number, phase: number) {
  const foam = '#eaf6ff'
  /** A low wave doesn't break. */
  const low = 0.25
  const { top: water, crests } = rollers(s, y, color, { amp, length, phase, lip: 2 + 0.14 * amp, light: '#a9cbe0', foam: high => (high < low ? 0.25 : 0) })
  for (const { x, y: top, high } of crests) {
    if (high < low) continue
    const size = (amp / 20) * (0.55 + 0.6 * high)
    const foot = top + 0.2 * amp
    /** The row's own water beside the wave, so that its back and its front grow out of it. */
    const level = (dx: number) => (heightAt(water, x + dx * size) - foot) / size
    s.placed(x, foot, { size }, () => {
      s.blob([[-84, level(-84) + 8], [-44, 6], [-14, -20], [16, -28], [38, -14], [22, -10], [16, 2], [30, level(30) + 4], [48, level(48) + 8], [0, 38]], blendDown(s, -28, 18, [s.shade(color, 0.3), color]))
      ribbon(s, [[-92, level(-92) + 2, 3], [-69, 0.6 * level(-69) + 6, 4], [-46, 4, 5], [-14, -19, 9], [16, -26, 10]], foam, { line: 0 })
      ribbon(s, [[-50, 24, 1], [-20, 6, 3], [4, -10, 1]], '#cfe6f5', { line: 0, alpha: 0.5 })
      const spray: Lump[] = [[-8, -23, 7], [5, -28, 9], [20, -27, 10], [33, -20, 9], [40, -9, 6], [52, -22, 2.6], [53, -5, 2.2], [42, -36, 2], [62, -13, 1.6]]
      clump(s, spray, foam, { line: 0 })
    })
  }
}
