// What makes a thing speak: chunky words, the characters' face, and a note of music.
import { TAU } from '../../../core/numbers'
import { INK, type Pen } from '../../kit'
import { drawEyes, drawMouth } from '../../toons/rig/faces'
import { joined } from './shapes'

export interface WordOptions {
  rot?: number
  lw?: number
  /** The width that a longer word is shrunk to. */
  fit?: number
  ink?: string
}

/** A chunky word with a dark edge, centred on (x, y). */
export function word(
  g: Pen,
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  { rot = 0, lw = g.lw, fit = 0, ink = INK }: WordOptions = {},
) {
  const { ctx } = g
  ctx.save()
  ctx.font = `${size}px "Titan One", "Fredoka", sans-serif`
  ctx.textAlign = 'center'
  ctx.textBaseline = 'middle'
  ctx.lineJoin = 'round'
  ctx.translate(x, y)
  ctx.rotate(rot)
  const { width } = ctx.measureText(text)
  if (fit > 0 && width > fit) ctx.scale(fit / width, fit / width)
  if (lw > 0) {
    ctx.strokeStyle = ink
    ctx.lineWidth = 2 * lw
    ctx.strokeText(text, 0, 0)
  }
  ctx.fillStyle = color
  ctx.fillText(text, 0, 0)
  ctx.restore()
}

export interface FaceOptions {
  /** From the middle to each eye. */
  gap?: number
  size?: number
  eyes?: string
  /** '' for none. */
  mouth?: string
  mouthY?: number
  mouthSize?: number
  /** The cheeks' opacity. */
  blush?: number
}

/** The characters' friendly face on a thing; (x, y) lies between the eyes. */
export function face(g: Pen, x: number, y: number, opts: FaceOptions = {}) {
  const { gap = 30, size = 1, eyes = 'open', mouth = 'smile', mouthY = 40, blush = 0 } = opts
  if (blush > 0) {
    for (const side of [-1, 1]) {
      const out = side * (gap + 24 * size)
      g.ellipse(x + out, y + 0.6 * mouthY, 14 * size, 9 * size, '#ff5a8c', { lw: 0, alpha: blush })
    }
  }
  const head = { x, y, rx: 0, ry: 0 }
  drawEyes(g, head, { face: { eyeGap: gap, eyeY: 0, eyeSize: size } }, eyes)
  if (mouth) drawMouth(g, x, y + mouthY, mouth, opts.mouthSize ?? size)
}

/** A note with one flag, its head on (x, y); 46 by 59 at the scale 1. */
export function quaver(g: Pen, x: number, y: number, s: number, color: string) {
  g.at(x, y, () => joined(g, [
    ctx => ctx.ellipse(0, 0, 14, 10.5, -0.4, 0, TAU),
    ctx => ctx.rect(8, -46, 5, 46),
    'M8 -48 Q34 -42 32 -16 Q24 -30 10 -30 Z',
  ], color, { lw: 4.5 / s }), { s })
}
