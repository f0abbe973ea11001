// A palace of ice crystals beside a frozen lake, under the northern lights.
import type { Point } from '../../../core/points'
import { box, crystal, oval, pool, solid, sparkle, spike, strokes, times } from '../../scenery/buildings'
import { snowOn } from '../../scenery/buildings/roofing'
import { blendDown, fade, mist, peak } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { footShadow } from '../../scenery/light'

const ICE_EDGE = '#9cc7e6'
const BLUE_SHADE = '#3f6fb0'
const FOOT = 452

const SPIRES: [x: number, w: number, h: number, color: string, lean: number][] = [
  [440, 70, 196, '#9fd4f2', -8], [840, 70, 196, '#9fd4f2', 8],
  [530, 100, 296, '#b3e0f7', -6], [750, 100, 296, '#b3e0f7', 6],
  [640, 144, 410, '#cfeeff', 0],
]

/** Those on the left; the right has their mirror images. */
const SHORE_CRYSTALS: [x: number, y: number, w: number, h: number, color: string, lean: number][] = [
  [76, 650, 70, 190, '#a9dcf7', -16], [150, 668, 84, 256, '#c3e9fb', 0], [232, 684, 58, 136, '#9fd4f2', 14],
]

export function icePalace(s: ScenePainter) {
  s.sky('#1a2a6a', '#2f5fa8', '#8fd6e6')
  s.stars(70, { y1: 250 })
  aurora(s, 150, 130, '120,255,200', 0.4)
  aurora(s, 214, 110, '255,140,220', 2.2)
  aurora(s, 104, 90, '120,200,255', 4)
  // All five stand beside the palace, the far one first.
  for (const [x, h, color] of [[1096, 172, '#a6c6e8'], [81, 154, '#8fb8e0'], [293, 206, '#8fb8e0'], [985, 196, '#8fb8e0'], [1206, 208, '#8fb8e0']] as const)
    peak(s, x + s.range(-8, 8), 470, s.range(250, 280), h + s.range(-8, 8), color, { snow: '#f2fbff', lean: s.range(-0.03, 0.03), snowLine: s.range(0.36, 0.44) })
  mist(s, 456, 90, '#5f8fd0', 0.45)
  palace(s)

  s.rect(0, FOOT, s.W, s.H - FOOT, '#eef8ff')
  s.line(s.hills(466, 18, '#f8fcff', { line: 0 }), '#cfe6f5', 4, { smooth: true })
  fade(s, '#8fb8e0', 500, 720, 0, 0.3)
  lake(s)

  for (const side of [1, -1])
    for (const [left, y, w, h, color, lean] of SHORE_CRYSTALS) {
      const x = 640 + side * (left - 640)
      footShadow(s, x, y, 0.7 * w, 0.12 * w, BLUE_SHADE)
      crystal(s, x, y, w, h, color, side * lean)
    }
  s.speckle(90, '#ffffff', { size: [2, 4], alpha: 0.9 })
}

/** A curtain of light across the sky, brightest just above y. The colour is "red,green,blue". */
function aurora(s: ScenePainter, y: number, height: number, rgb: string, phase: number) {
  const wave = (x: number) => y + 30 * Math.sin(x / 150 + phase) + 12 * Math.sin(x / 67 + 2 * phase)
  const [top, hem] = [y - height, y + 0.4 * height]
  const light = s.ctx.createLinearGradient(0, top, 0, hem)
  for (const [at, alpha] of [[0, 0], [0.62, 0.55], [1, 0]]) light.addColorStop(at, `rgba(${rgb},${alpha})`)
  // Painted in narrow strips that ride the wave, so that the light has no rim and hangs in folds.
  const strip = 4
  for (let x = 0; x < s.W; x += strip) {
    const fold = 0.72 + 0.18 * Math.sin(x / 43 + 3 * phase) + 0.1 * Math.sin(x / 11 + phase)
    s.placed(0, wave(x) - y, { alpha: fold }, () => {
      s.ctx.fillStyle = light
      s.ctx.fillRect(x, top, strip, hem - top)
    })
  }
}

function palace(s: ScenePainter) {
  pool(s, 640, 300, 380, 300, '200,240,255', 0.5)
  for (const [x, w, h, color, lean] of SPIRES) crystal(s, x, FOOT, w, h, color, lean)
  for (const [x, y] of [[640, 160], [640, 230], [530, 250], [750, 250], [440, 330], [840, 330]]) {
    pool(s, x, y + 18, 30, 38, '255,236,160', 0.7)
    s.rect(x - 9, y, 18, 34, '#fff3c4', { line: 3, edge: ICE_EDGE, radius: [9, 9, 2, 2] })
  }

  solid(s, box(468, 372, 344, 82, [12, 12, 0, 0]), '#dff4ff', () => {
    s.rect(468, 372, 344, 82, blendDown(s, 372, 454, ['#b9def5', '#dff4ff', '#dff4ff']))
    strokes(s, times(6, i => [500 + 50 * i, 378, 500 + 50 * i, 450] as const), '#c3e4f5', 3)
    for (let i = 0; i < 19; i++) {
      if (i > 6 && i < 12) continue // the door's arch would leave scraps of these
      spike(s, 478 + 18 * i, 374, 15, 22 + 9 * Math.sin(2.4 * i), '#f8fcff', 1, { line: 1.5, edge: ICE_EDGE })
    }
  }, { edge: ICE_EDGE })
  snowOn(s, 462, 376, 356, 10)
  pool(s, 640, 440, 90, 70, '255,243,196', 0.7)
  solid(s, box(598, 364, 84, 90, [42, 42, 0, 0]), '#ffe9a8', () => s.rect(614, 384, 52, 70, '#fff6d6', { radius: [26, 26, 0, 0] }), { line: 6, edge: ICE_EDGE })

  for (const [x, y, r] of [[640, 30, 14], [520, 140, 10], [757, 143, 10], [436, 240, 8], [846, 246, 8]]) sparkle(s, x, y, r)
}

function lake(s: ScenePainter) {
  solid(s, oval(640, 646, 560, 150), '#cdeaf7', () => {
    // The spires are mirrored in the ice.
    for (const [x, w, h] of SPIRES) {
      const [half, tip] = [0.46 * w, 496 + 0.54 * h]
      const spire: Point[] = [[x - half, 490], [x + half, 490], [x + 0.9 * half, tip - 0.95 * w], [x, tip], [x - 0.9 * half, tip - 0.95 * w]]
      s.shape(spire, blendDown(s, 490, tip, ['#9accec', 'rgba(154,204,236,0.5)']))
      s.shape([[x, 490], [x + half, 490], [x + 0.9 * half, tip - 0.95 * w], [x, tip]], '#7fb8e0', { alpha: 0.25 })
    }
    s.rect(468, 490, 344, 46, '#b5def4', { alpha: 0.8 })
    pool(s, 640, 560, 170, 60, '255,255,255', 0.5)
    pool(s, 640, 510, 50, 44, '255,233,168', 0.8)
  }, { line: 5, edge: '#a9d3ea' })
  strokes(s, [[410, 610, 540, 602], [700, 676, 870, 668], [880, 600, 970, 592], [540, 716, 650, 708]], '#ffffff', 5, 0.8)
}
