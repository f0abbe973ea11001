// Hills at the two ends of the day, with the sun half behind the farthest of them.
import { birds, fade, farTree, heightAt, land, mist, onLand, ridge, shadow, shine, streak, sunFan } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { sunlight } from '../../scenery/light'

/** The farther a range, the warmer its colour and the more mist lies before it. */
export function sunriseHills(s: ScenePainter) {
  // The sky has turned gold by the horizon, or the farthest hill would be lost in its pink.
  s.blend(['#7f8fe0', '#f29fc0', '#ffc79a', '#fff2b5'], 0, 440)
  sunFan(s, 640, 380, { count: 11, length: 820, color: '#fff7c9', alpha: 0.2 })
  s.sun(640, 380, 86, '#fff6b8')
  streak(s, 280, 150, 360, 16, '#ffd9e6', 0.8)
  streak(s, 420, 182, 220, 12, '#ffe6d0', 0.7)
  streak(s, 1000, 122, 320, 16, '#ffd9e6', 0.8)
  streak(s, 1100, 204, 200, 10, '#fff0d0', 0.7)
  birds(s, [[860, 230, 0.8], [910, 210, 0.6], [820, 204, 0.5]], '#8a6fa8')

  land(s, ridge([[-20, 380], [220, 336], [470, 384], [640, 400], [820, 378], [1060, 324], [1300, 366]]), '#f2a9b8', { line: 0 })
  mist(s, 408, 30, '#fff3d6', 0.6)
  land(s, ridge([[-20, 426], [260, 404], [560, 440], [860, 414], [1300, 436]]), '#c58fc0', { line: 0 })
  mist(s, 456, 26, '#ffe9e0', 0.5)
  const third = land(s, ridge([[-20, 474], [340, 456], [700, 482], [1040, 454], [1300, 472]]), '#8f86c6', { line: 0 })
  for (const [x, h] of [[300, 56], [356, 40], [1010, 60], [1070, 44], [1130, 52]])
    farTree(s, x, heightAt(third, x) + 3, h, '#766fb5', { trunk: '#766fb5', line: 0 })
  mist(s, 498, 24, '#f6e6f0', 0.45)

  land(s, ridge([[-20, 524], [420, 510], [900, 528], [1300, 512]]), '#6fbf9a')
  sunlight(s, 640, 606, 400, 48, '#92d6aa')
  fade(s, '#2f6f6a', 580, 720, 0, 0.16)
  const tufts = s.grass(50, '#4fa582', { y0: 540, y1: 714 })
  s.flowers(8, { y0: 610, y1: 708, colors: ['#ffffff', '#ffc1dc', '#fff0a8'], clear: tufts })
  shadow(s, 130, 546, 110, 12)
  s.tree(120, 544, 1, 'round', { leaf: '#4f9f86', trunk: '#6f5a6a' })
  s.speckle(46, '#ffffff', { y0: 540, y1: 712, size: [1.5, 3], alpha: 0.7 }) // dew
}

export function sunsetHills(s: ScenePainter) {
  s.sky('#35296f', '#9f3f88', '#ff7654', '#ffc14d')
  s.stars(26, { y1: 170, big: 0.2 })
  shine(s, 900, 410, 330, '#ffb24d', 0.7)
  s.sun(900, 410, 98, '#ffe584', { glow: false })
  streak(s, 330, 200, 420, 18, '#ff8f7a', 0.7)
  streak(s, 520, 236, 260, 12, '#ffb07a', 0.6)
  streak(s, 1010, 150, 360, 16, '#d0629a', 0.7)
  streak(s, 180, 120, 240, 12, '#b85596', 0.7)
  birds(s, [[380, 300, 0.9], [440, 280, 0.7], [330, 276, 0.6], [490, 306, 0.5]], '#4a2a66')

  land(s, ridge([[-20, 420], [240, 380], [520, 430], [820, 392], [1100, 430], [1300, 400]]), '#b0508a', { line: 0 })
  land(s, ridge([[-20, 466], [300, 440], [640, 474], [980, 446], [1300, 470]]), '#7c3f8a', { line: 0 })
  const third = land(s, ridge([[-20, 508], [380, 488], [760, 512], [1100, 490], [1300, 504]]), '#5b337e', { line: 0 })
  for (const [x, h] of [[1000, 90], [1060, 124], [1124, 84], [1184, 108], [1244, 76]])
    farTree(s, x, heightAt(third, x) + 4, h, '#44296a', { kind: 'pine', trunk: '#44296a', line: 0 })

  const near = land(s, ridge([[-20, 548], [500, 536], [1000, 552], [1300, 540]]), '#553a86', { line: 4, edge: '#ff9a6b' })
  onLand(s, near, () => {
    fade(s, '#ff9a6b', 532, 590, 0.36, 0)
    sunlight(s, 900, 548, 260, 34, '#d9786f')
  })
  sunlight(s, 690, 622, 390, 44, '#6f4c9c')
  fade(s, '#1f1440', 600, 720, 0, 0.22)
  s.grass(44, '#6f4f9f', { y0: 566, y1: 714 })
  s.grass(14, '#ff9f6e', { x0: 270, y0: 564, y1: 610 })
  shadow(s, 126, 582, 130, 12, 0.2)
  s.tree(150, 578, 1.22, 'round', { leaf: '#3a2466', trunk: '#33205c' })
}
