// A Roman floor of little stones, plain in the middle, with waves running round its border.
import { H, W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import { pool, vignette } from '../../../scenery/buildings'

const STONES = {
  dark: ['#3b3f52', '#33374a', '#43475a'],
  cream: ['#efe3c8', '#e9dbbc', '#f3e9d3', '#e6d6b6'],
  red: ['#b0503a', '#a54834', '#bb5a42'],
}
type Stone = keyof typeof STONES

/** The band of waves lies between these two distances from the picture's edges. */
const [OUTER, INNER] = [20, 100]

/** One wave, stone by stone, with the picture's edge above it. At eight stones deep, a true curve is a blot. */
const WAVE = [
  '##########',
  '####.....#',
  '###.......',
  '.##..###..',
  '.##..#.##.',
  '.###....#.',
  '..###..##.',
  '....####..',
]

export function mosaic(s: ScenePainter) {
  s.fill('#b4a58c')
  // More than nine thousand stones: straight onto the canvas, without a path for each.
  s.ctx.save()
  for (let y = 0; y < H; y += 10)
    for (let x = 0; x < W; x += 10) {
      s.ctx.fillStyle = s.pick(STONES[mosaicColor(x + 5, y + 5)])
      s.ctx.fillRect(x + 1 + s.range(-0.6, 0.6), y + 1 + s.range(-0.6, 0.6), 8, 8)
    }
  s.ctx.restore()
  pool(s, 640, 340, 640, 400, '255,250,235', 0.25)
  vignette(s, '80,60,40', 0.25, 0.55)
}

/** Which stone has its middle at (x, y). */
export function mosaicColor(x: number, y: number): Stone {
  const [fromSide, fromEnd] = [Math.min(x, W - x), Math.min(y, H - y)]
  const inset = Math.min(fromSide, fromEnd)
  if (inset < 10) return 'dark'
  if (inset < OUTER) return 'cream'
  if (inset >= INNER) return inset >= 110 && inset < 120 ? 'red' : 'cream'

  if (Math.max(fromSide, fromEnd) < INNER) {
    const ring = Math.max(Math.abs(fromSide - 60), Math.abs(fromEnd - 60))
    if (ring < 10) return 'red'
    return ring >= 20 && ring < 30 ? 'dark' : 'cream'
  }

  // The waves follow each other clockwise.
  const [along, side] = inset === fromEnd ? [y < H / 2 ? x : W - x, W] : [x > W / 2 ? y : H - y, H]
  return onWave(Math.floor((along - INNER) / 10), Math.floor((inset - OUTER) / 10), (side - 2 * INNER) / 10) ? 'dark' : 'cream'
}

/** All in stones. Only whole waves are laid: a side that they don't fit exactly is evened out at both ends. */
function onWave(along: number, depth: number, run: number) {
  const wide = WAVE[0].length
  const laid = wide * Math.round(run / wide)
  const place = along + (laid - run) / 2
  return place < 0 || place >= laid ? depth === 0 : WAVE[depth][place % wide] === '#'
}
