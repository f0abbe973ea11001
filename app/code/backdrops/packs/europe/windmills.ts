// Two lands of windmills: a dry ridge in Spain, and the flat tulip fields of Holland.
import { W } from '../../../core/config'
import { lerp } from '../../../core/numbers'
import type { Point } from '../../../core/points'
import { box, path, polygon, solid, times } from '../../scenery/buildings'
import { dutchMill, tulip, whiteMill } from '../../scenery/europe'
import { bareTree, birds, bulrushes, farTree, fieldStrips, heightAt, type Lump, land, mist, puff, ridge, shadow, shimmer, groundedRock } from '../../scenery/nature'
import type { ScenePainter } from '../../painter'
import { foliage } from '../../painter/foliage'
import { foreground } from './props'
import { WARM_SHADOW } from '../../scenery/light'

const DRY_FIELDS = ['#f0d383', '#e2a86a', '#f6e3a4', '#d98f5c', '#cfc57c']

export function spanishWindmills(s: ScenePainter) {
  s.sky('#3d98ee', '#8ecbfa', '#fdeccc')
  s.sun(200, 118, 62, '#fff0a0', { rays: 16 })
  puff(s, 640, 110, 0.6, '#ffffff', { kind: 0, shadow: '#e9eef5' })
  puff(s, 1080, 180, 0.45, '#ffffff', { kind: 2 })

  land(s, ridge([[-20, 372], [240, 350], [520, 378], [800, 346], [1060, 372], [1300, 352]]), '#dccbd0', { line: 0 })
  mist(s, 384, 24, '#fff3d6', 0.5)

  const crest = land(s, ridge([[-20, 426], [220, 394], [480, 374], [760, 390], [1000, 368], [1300, 400]]), '#e6bd6c', { line: 4 })
  for (let i = 0; i < 22; i++) {
    const x = 30 + 58 * i
    s.ellipse(x, heightAt(crest, x) + 22 + 30 * ((i * 0.618) % 1), 9 + 3 * (i % 3), 3.5, i % 2 ? '#d4a75a' : '#bfae68')
  }
  for (const [x, size, turn] of [[300, 0.6, 0.2], [520, 0.78, 0.6], [752, 0.62, 0.95], [990, 0.95, 0.35]]) {
    const foot = heightAt(crest, x) + 7
    shadow(s, x + 20 * size, foot + 3, 54 * size, 6 * size, 0.16, WARM_SHADOW)
    whiteMill(s, x, foot, size, { turn })
  }

  land(s, ridge([[-20, 468], [400, 458], [860, 470], [1300, 456]]), '#f0d383', { line: 4 })
  for (const [row, [far, near, x0, wide, count]] of [[474, 498, -210, 210, 9], [498, 552, -250, 320, 6]].entries()) {
    const colors = times(count, i => DRY_FIELDS[(2 * i + 3 * row + 9) % 5])
    fieldStrips(s, times(count + 1, i => x0 + i * wide), far, near, colors, { lean: 0.9 * (near - far), furrows: 7, line: 2, edge: '#cf9f58' })
  }
  for (const [x, y, h] of [[330, 492, 26], [362, 496, 22], [394, 490, 24], [860, 494, 26], [894, 498, 22], [930, 492, 26], [964, 496, 20]])
    farTree(s, x, y, h, '#9db07c', { trunk: '#8a735e', line: 1.5 })

  foreground(s, [[-20, 546], [420, 536], [900, 548], [1300, 534]], '#f2cf8a', { patch: ['#f8dda2', 640, 620], deepen: ['#b97a1e', 590, 0.14] })
  const tufts = s.grass(30, '#c99a45', { x0: 310, x1: 990, y0: 566, y1: 712 })
  s.speckle(70, '#cf9f58', { y0: 556, y1: 712, size: [1.5, 3.4], alpha: 0.6, clear: [...tufts, [70, 540, 130, 616], [1180, 540, 1232, 606], [194, 636, 306, 696], [998, 596, 1142, 672]] })
  oliveTree(s, 100, 612, 250, 4)
  oliveTree(s, 1206, 600, 190, 11)
  groundedRock(s, 1070, 664, 120, 60, '#c9b8a6')
  groundedRock(s, 250, 690, 90, 44, '#d3c2b0')
}

/** Its shape comes from the seed alone. */
function oliveTree(s: ScenePainter, x: number, y: number, h: number, seed: number) {
  shadow(s, x + 8, y + 2, 0.42 * h, 0.05 * h, 0.14, WARM_SHADOW)
  const tips = bareTree(s, x, y, h, '#8a735e', { seed, depth: 3 })
  const crown = tips.map(([tx, ty]): Lump => [tx, ty, 0.17 * h, 0.14 * h])
  foliage(s.ctx, [crown.filter((_, i) => i % 2), crown.filter((_, i) => i % 2 === 0)], '#93ab72', { tuft: 0.075 * h })
  for (const [i, [tx, ty]] of tips.entries()) s.ellipse(tx + 0.05 * h * Math.sin(2.4 * i), ty + 0.06 * h, 3, 4.2, '#5a4f6a', { rot: 0.3 })
}

const TULIPS = ['#ff5b5b', '#ffd23f', '#ff8fc0', '#ff8a3d', '#b98cff', '#ffe36e', '#e0453a', '#ff9fd0']
const VANISH: Point = [420, 398]
/** The line on which the fields and the canal are measured, hidden by the dyke. */
const FRONT = 570

export function dutchWindmills(s: ScenePainter) {
  s.sky('#4fa6f2', '#a5d6fa', '#eef8ff')
  for (const [x, y, size, kind] of [[620, 150, 1.1, 1], [980, 96, 0.8, 0], [1190, 230, 0.6, 2], [330, 70, 0.5, 2]])
    puff(s, x, y, size, '#ffffff', { kind, shadow: '#d8e8f5' })
  birds(s, [[820, 250, 0.7], [866, 232, 0.5]])

  s.rect(0, 398, W, 322, '#93d373')
  for (const [x, h] of [[548, 34], [760, 30], [1010, 30], [1040, 36], [520, 26], [580, 24], [790, 22], [1072, 26], [1230, 28]])
    farTree(s, x, 400, h, '#7fbf80', { kind: h > 28 ? 'poplar' : 'round', trunk: '#7fbf80', line: 0 })
  s.rect(880, 382, 40, 18, '#fff4dc', { line: 1.5, edge: '#cdb893' })
  for (const x of [886, 897, 908]) s.rect(x, 388, 6, x === 897 ? 11 : 6, '#7f9a8a')
  s.shape([[874, 383], [900, 364], [926, 383]], '#e0705a', { line: 1.5 })
  s.line([[0, 398], [W, 398]], '#7cc264', 3)
  tulipFields(s)

  for (const x of [-1300, -500, -60]) s.shape([VANISH, [x, FRONT], [x + 170, FRONT]], '#a3dc82')
  s.shape([[416, 398], [424, 398], [584, FRONT], [226, FRONT]], '#b9cf8a')
  solid(s, polygon([[418, 398], [422, 398], [560, FRONT], [250, FRONT]]), '#7cc4ec', () => {
    s.blend(['#cfeaf8', '#8fd0f0', '#5fb0e0'], 398, FRONT)
    // The banks mirror themselves along both sides.
    for (const [near, inner] of [[250, 282], [560, 534]]) s.shape([VANISH, [near, FRONT], [inner, FRONT]], '#4f9a7a', { alpha: 0.3 })
    // Between the bulrushes on its banks.
    const banks = times(8, (i): [number, number][] => [[0, 380 - 14 * i], [452 + 7 * i, W]])
    const clear = banks.flatMap((sides, i) => sides.map(([x0, x1]) => [x0, 450 + 13 * i, x1, 463 + 13 * i] as const))
    shimmer(s, 16, { x0: 310, x1: 520, y0: 470, y1: 552, alpha: 0.6, clear })
  }, { line: 3, edge: '#5ea9d6' })
  for (const [x, y, size] of [[352, 470, 0.22], [486, 474, 0.24], [316, 506, 0.36], [522, 512, 0.4], [262, 562, 0.62], [556, 566, 0.66]]) bulrushes(s, x, y, size)
  dutchMill(s, 372, 418, 0.2, { turn: 0.2 })
  shadow(s, 296, 453, 40, 5)
  dutchMill(s, 292, 452, 0.46, { turn: 0.75, body: '#7f8a66' })
  shadow(s, 130, 524, 90, 10)
  dutchMill(s, 126, 522, 0.95, { turn: Math.PI / 4 })

  foreground(s, [[-20, 566], [400, 556], [860, 568], [1300, 554]], '#7fcb5d', { patch: ['#92d870', 640, 634], deepen: ['#2f8f3f', 610, 0.12] })
  s.grass(34, '#57b04a', { x0: 150, x1: 1090, y0: 580, y1: 714 })
  for (const [x, y, size, color] of [[40, 716, 1.5, 0], [96, 724, 1.25, 1], [150, 718, 1.05, 2], [1130, 720, 1.05, 1], [1186, 724, 1.3, 0], [1244, 716, 1.5, 4]])
    tulip(s, x, y, size, TULIPS[color])
}

/** Sixteen beds that run to the horizon, each with its rows of single flowers. */
function tulipFields(s: ScenePainter) {
  const towards = (x: number, t: number): Point => [lerp(VANISH[0], x, t), lerp(VANISH[1], FRONT, t)]
  for (let i = 0, x = 610; i < 16; x += 96 + 46 * i, i++) {
    const [color, wide] = [TULIPS[i % 8], 0.8 * (96 + 46 * i)]
    s.shape([VANISH, [x, FRONT], [x + wide, FRONT]], s.edge(color, 0.1))
    // The farther beds are seen so flat that only a few rows stand apart.
    const rows = i < 4 ? 4 + i : Math.max(2, 9 - i)
    for (let n = 0; n < rows; n++) {
      const foot = x + ((n + 0.5) * wide) / rows
      const [reach, nearest] = [foot - VANISH[0], Math.min(1, (W + 10 - VANISH[0]) / (foot - VANISH[0]))]
      // All flowers of a row are one shape: there are thousands.
      path(s, ctx => {
        for (let t = nearest; t > 0.14 * nearest; t *= 1 - (i < 4 ? 24 : 15) / Math.hypot(reach, 172)) {
          const [hx, hy] = towards(foot, t)
          if (t < 0.45) ctx.rect(hx - 4.5 * t, hy - 9 * t, 9 * t, 9 * t)
          else ctx.roundRect(hx - 5 * t, hy - 9 * t, 10 * t, 10 * t, [t, t, 5 * t, 5 * t])
        }
      }, s.shade(color, n % 2 ? 0.06 : 0.22))
    }
  }
  // Here and there the light catches a flower.
  s.clip(box(0, 398, W, 172), () => {
    for (let i = 0; i < 260; i++) {
      const t = s.range(0.12, 1) ** 1.6
      s.ellipse(...towards(s.range(610, 3200), t), 1 + 3 * t, 1 + 3 * t, '#ffffff', { alpha: 0.45 })
    }
  })
}
