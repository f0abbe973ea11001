// Bare worlds to land on: the Moon, a red planet, and an icy moon under a ringed giant.
import { TAU } from '../../../core/numbers'
import { solid } from '../../scenery/buildings'
import { type BandPoint, crater, earth, fade, land, mesa, mist, onLand, planet, ribbon, ridge, shine, groundedRock } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { hill, sparkles, spires } from './props'
import { sunlight } from '../../scenery/light'

export function moonSurface(s: ScenePainter) {
  const [dust, shade] = ['#c5c2d6', '#4a4670']
  s.sky('#0b0b2a', '#17174a', '#26266a')
  s.stars(170, { y1: 470 })
  sparkles(s, [[180, 110, 11], [460, 220, 8], [680, 80, 10], [1200, 330, 9]])
  earth(s, 950, 190, 112)

  hill(s, [[-20, 444], [200, 414], [420, 450], [700, 424], [980, 454], [1300, 420]], '#9a97b0')
  for (const [x, y, rx] of [[190, 444, 34], [290, 458, 16], [690, 450, 26], [1210, 452, 28]]) deepCrater(s, x, y, rx, '#9a97b0')
  land(s, ridge([[-20, 490], [400, 474], [860, 494], [1300, 478]]), dust)
  sunlight(s, 640, 608, 360, 40, '#d9d6e8')
  fade(s, shade, 590, 720, 0, 0.2)

  for (const [x, y, rx] of [[190, 620, 150], [1110, 650, 170], [520, 524, 40], [800, 540, 56], [1000, 520, 34], [400, 700, 60]])
    deepCrater(s, x, y, rx, dust)
  s.speckle(60, '#a5a2ba', { y0: 500, y1: 716, size: [1.5, 3.5], alpha: 0.6 })
  groundedRock(s, 64, 540, 110, 70, '#aaa7bf', shade)
  groundedRock(s, 1236, 560, 96, 60, '#aaa7bf', shade)
  groundedRock(s, 700, 690, 70, 36, '#b5b2c8', shade)
}

export function redPlanet(s: ScenePainter) {
  const [sand, shade] = ['#c95f38', '#7a2a1a']
  s.sky('#ee9c62', '#f5bb86', '#fbdcae')
  shine(s, 300, 150, 150, '#fffbe6', 0.7)
  s.circle(300, 150, 30, '#fffdf2')
  s.placed(0, 0, { alpha: 0.85 }, () => {
    planet(s, 900, 110, 14, '#fdebd0', { craters: '#ecc79f', shadow: 0.1 })
    planet(s, 1010, 196, 8, '#fdebd0', { craters: '#ecc79f', shadow: 0.1 })
  })

  oldVolcano(s)
  mesa(s, 180, 450, 220, 120, '#dd7f54')
  mesa(s, 1090, 450, 260, 150, '#dd7f54')
  mist(s, 440, 56, '#fbdcae', 0.5)

  land(s, ridge([[-20, 452], [300, 440], [640, 456], [980, 438], [1300, 450]]), '#db7648', { line: 3 })
  land(s, ridge([[-20, 500], [360, 480], [760, 506], [1100, 478], [1300, 494]]), '#d06a3e', { line: 4 })
  land(s, ridge([[-20, 546], [460, 530], [900, 550], [1300, 532]]), sand)
  sunlight(s, 640, 636, 360, 42, '#d9754a')
  for (const [x, y, w] of [[300, 600, 240], [720, 650, 300], [520, 700, 200], [960, 590, 180]]) {
    const ripple: BandPoint[] = [[x, y, 1], [x + 0.33 * w, y - 8, 6], [x + 0.66 * w, y + 6, 5], [x + w, y - 4, 1]]
    ribbon(s, ripple, '#b04e2c', { line: 0, alpha: 0.5 })
  }
  fade(s, shade, 590, 720, 0, 0.18)

  deepCrater(s, 1040, 650, 110, sand)
  deepCrater(s, 330, 566, 46, sand)
  s.speckle(70, '#a8492c', { y0: 540, y1: 716, size: [1.5, 4], alpha: 0.6 })
  groundedRock(s, 140, 640, 190, 120, '#a8492c', shade)
  groundedRock(s, 290, 690, 110, 60, '#b5553a', shade)
  groundedRock(s, 1210, 600, 130, 80, '#a8492c', shade)
  groundedRock(s, 760, 560, 50, 26, '#b5553a', shade)
}

function oldVolcano(s: ScenePainter) {
  const cone = hill(s, [[-20, 436], [260, 414], [520, 334], [640, 320], [760, 334], [1000, 424], [1300, 404]], '#e79266')
  onLand(s, cone, () => {
    s.shape([[690, 310], [716, 352], [706, 380], [770, 416], [790, 470], [1100, 470], [900, 310]], '#df865a')
    for (const [top, foot] of [[560, 430], [604, 550], [656, 670]])
      ribbon(s, [[top, 346, 2], [(2 * top + foot) / 3, 382, 9], [foot, 430, 2]], '#df865a', { line: 0 })
    s.ellipse(640, 332, 66, 7, '#d3784e')
  })
}

export function ringedPlanet(s: ScenePainter) {
  const [ice, shade] = ['#93a3d6', '#2a2f6e']
  s.sky('#0c1030', '#1a1f58', '#3a3f8a')
  s.stars(150, { y1: 480 })
  planet(s, 760, 250, 190, '#f2c98a', {
    ring: '#e9d9b5',
    tilt: -0.3,
    bands: [[-0.6, 0.1, '#e5b06a'], [-0.22, 0.13, '#f9dfae'], [0.22, 0.11, '#e5b06a'], [0.62, 0.1, '#d99a5a']],
    shadow: 0.28,
    glow: 0.25,
  })
  planet(s, 210, 150, 34, '#cfd6f0', { craters: '#b5bfe0', shadow: 0.3 })

  spires(s, 480, [[80, 150, 120, 'crag'], [250, 110, 70, 'needle'], [1080, 130, 90, 'crag'], [1220, 170, 140, 'needle']], '#6f7fbd', '#5f6fae')
  hill(s, [[-20, 470], [300, 456], [640, 474], [980, 454], [1300, 468]], '#7c8cc6')
  land(s, ridge([[-20, 512], [400, 498], [860, 516], [1300, 500]]), ice)
  sunlight(s, 640, 622, 360, 42, '#a9b8e6')
  fade(s, shade, 590, 720, 0, 0.22)

  for (const [x, y, rx] of [[250, 600, 120], [1060, 660, 150], [820, 548, 44], [500, 690, 60]]) deepCrater(s, x, y, rx, ice)
  s.speckle(50, '#c5d0f2', { y0: 520, y1: 716, size: [1.5, 3.5], alpha: 0.6 })
  groundedRock(s, 90, 690, 150, 90, '#7c8cc6', shade)
  groundedRock(s, 1220, 580, 110, 70, '#7c8cc6', shade)
}

/** A crater whose far wall lies in shade, on a low swelling of what was thrown out of it. */
function deepCrater(s: ScenePainter, x: number, y: number, rx: number, color: string) {
  const ry = 0.3 * rx
  s.ellipse(x + 0.03 * rx, y + 0.2 * ry, 1.1 * rx, 1.08 * ry, s.edge(color, 0.5), { alpha: 0.16 })
  crater(s, x, y, rx, s.shade(color, 0.08))
  solid(s, ctx => ctx.ellipse(x, y + 0.04 * ry, 0.82 * rx, 0.72 * ry, 0, 0, TAU), s.edge(color, 0.26), () => {
    s.ellipse(x + 0.07 * rx, y + 0.32 * ry, 0.82 * rx, 0.68 * ry, s.edge(color, 0.15))
    s.ellipse(x + 0.1 * rx, y + 0.56 * ry, 0.62 * rx, 0.46 * ry, s.edge(color, 0.07))
  }, { line: 0 })
}
