// Sunlit water with a sandy bed: a coral reef and a forest of kelp.
import { bubbles, coral, fade, heightAt, kelp, land, lightShafts, ridge, shadow, groundedRock, starfish, shell } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { CORAL, CREAM_SHELL, groundLine, PINK_SHELL, rootedWeed, sandRipples, shoal } from './props'

export function coralReef(s: ScenePainter) {
  s.sky('#86e6f0', '#3fbfe0', '#2a8fd0', '#1f6fb5')
  lightShafts(s, [[160, 90], [400, 60], [660, 110], [930, 70], [1120, 90]], { y1: 620, slant: 0.2, alpha: 0.22 })

  const reef = ridge([[-20, 520], [200, 470], [420, 512], [640, 492], [900, 522], [1100, 470], [1300, 502]])
  for (const [x, size, kind] of [
    [150, 0.8, 'branch'], [330, 0.6, 'fan'], [560, 0.7, 'tubes'], [820, 0.6, 'branch'], [1060, 0.9, 'fan'], [1220, 0.7, 'brain'],
  ] as const)
    coral(s, x, heightAt(reef, x) + 8, size, '#62b0e8', kind, { seed: x, line: 0 })
  land(s, reef, '#3f9bdc', { line: 0 })
  shoal(s, [[520, 250, 0.9], [570, 232, 0.7], [600, 262, 0.8], [640, 240, 0.6], [556, 280, 0.7], [470, 270, 0.6]], '#bfeaf5', 1)
  shoal(s, [[900, 360, 0.8], [950, 340, 0.6], [860, 344, 0.6]], '#ffe08a', -1)

  const bed = land(s, groundLine(600, 586, 604, 588, 598), '#f2dfa8')
  sandRipples(s, [[340, 640, 220], [720, 664, 260], [560, 700, 180], [806, 628, 160]], '#dcc487')
  fade(s, '#b58a3a', 640, 720, 0, 0.12)

  // The old reef: weed and the two tallest corals grow behind its rocks, the others on them and in front of them.
  for (const [x, y, h, color, phase] of [
    [40, 640, 260, '#3fae7a', 1], [90, 650, 190, '#56c08a', 2.4], [1250, 650, 280, '#3fae7a', 0.4], [1196, 640, 200, '#56c08a', 3],
  ] as const)
    rootedWeed(s, x, y, h, color, { phase })
  colony(s, 150, heightAt(bed, 150) + 14, 1.5, '#ff7f9f', 'branch', { seed: 3 })
  colony(s, 1120, heightAt(bed, 1120) + 14, 1.4, CORAL, 'fan')
  for (const [x, y, w, h] of [[186, 668, 180, 84], [34, 692, 310, 122], [1082, 672, 170, 86], [1242, 696, 310, 128]]) s.rock(x, y, w, h, '#7f9ccb')
  colony(s, 286, heightAt(bed, 286) + 14, 1, '#ffb03d', 'brain')
  colony(s, 60, 700, 1.1, '#b98cff', 'tubes')
  colony(s, 380, 700, 0.8, '#ff9fd6', 'fan')

  colony(s, 1000, heightAt(bed, 1000) + 14, 0.9, '#b98cff', 'branch', { seed: 9 })
  s.blob([[966, 607], [984, 601], [1000, 599], [1018, 602], [1034, 608], [1000, 611]], '#f2dfa8')
  colony(s, 1230, 706, 1.1, '#ffd23f', 'tubes')
  colony(s, 900, 706, 0.8, '#ff7f9f', 'brain')

  starfish(s, 560, 650, 20, CORAL, 0.4)
  shell(s, 760, 690, 16, PINK_SHELL)
  bubbles(s, [[230, 420, 10], [250, 380, 6], [222, 340, 8], [1060, 400, 9], [1080, 350, 6], [700, 180, 7], [716, 140, 5]])
}

/** A coral with its shadow on the sand. */
const colony: typeof coral = (s, x, y, size = 1, ...rest) => {
  shadow(s, x + 6 * size, y + 2, 62 * size, 7 * size, 0.16, '#6a5a3a')
  coral(s, x, y, size, ...rest)
}

export function kelpForest(s: ScenePainter) {
  s.sky('#a5f2dc', '#45c9b5', '#1f9a9a', '#157a86')
  lightShafts(s, [[180, 80], [460, 60], [740, 100], [1010, 70]], { y1: 620, slant: 0.18, alpha: 0.22 })

  const nearer = [[110, 620, 0], [250, 520, 2], [380, 600, 4], [900, 560, 1], [1030, 640, 3], [1180, 540, 5]]
  for (let i = 0; i < 16; i++) {
    let x = 30 + 82 * i + s.range(-20, 20)
    // Behind a nearer strand it would be lost.
    for (const [other] of nearer) if (Math.abs(x - other) < 34) x = other + (x < other ? -34 : 34)
    kelp(s, x, 612, s.range(380, 660), '#4cc09e', { sway: 10, width: 6, leaf: 16, line: 0, phase: 1.7 * i })
  }
  for (const [x, h, phase] of nearer) kelp(s, x, 620, h, '#2fa08c', { sway: 14, width: 9, leaf: 26, line: 2, phase })
  shoal(s, [[560, 240, 0.9], [612, 222, 0.7], [640, 254, 0.8], [690, 232, 0.6], [596, 274, 0.7]], '#d9fbf2', 1)
  shoal(s, [[760, 400, 0.9], [812, 380, 0.7], [722, 384, 0.6]], '#ffb86a', -1)

  const bed = land(s, groundLine(604, 590, 608, 592, 602), '#e6dca0')
  sandRipples(s, [[380, 642, 220], [720, 666, 260], [540, 702, 180]], '#cfc488')
  fade(s, '#5f7a3a', 640, 720, 0, 0.14)
  groundedRock(s, 330, heightAt(bed, 330) + 70, 150, 80, '#8fa5a8', '#3a5a3a')
  groundedRock(s, 990, heightAt(bed, 990) + 76, 130, 70, '#8fa5a8', '#3a5a3a')

  for (const [x, h, phase] of [[190, 720, 3], [1096, 700, 0.6]]) kelp(s, x, 730, h, '#2a8f6c', { sway: 20, width: 13, leaf: 44, phase })
  for (const [x, phase] of [[60, 1], [1226, 4.2]]) kelp(s, x, 750, 820, '#237f62', { sway: 22, width: 16, leaf: 54, phase })

  starfish(s, 620, 660, 20, CORAL, 0.4)
  shell(s, 800, 696, 16, PINK_SHELL)
  shell(s, 470, 690, 14, CREAM_SHELL)
  bubbles(s, [[300, 430, 9], [318, 384, 6], [292, 340, 8], [960, 300, 8], [978, 250, 5], [660, 150, 7]])
}
