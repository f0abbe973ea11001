// The pieces that lie on a picture. Whatever takes paint away leaves the page under them whole: nobody wants a hole where
// it can't be seen. In a movie they move on, and show what was rubbed out behind them.
import { BACKSTAGE_X, BACKSTAGE_Y, H, W } from '../core/config'
import { rleDecode } from '../core/rle'
import { state } from '../core/state'
import type { Part } from '../model/layer'
import { isPicture, layerOf, type Sheet, stage } from '../paint/engine'
import { actorAt, type Place } from './actors/aim'

export const ABOUT_PIECES =
  'This piece lies on top of your picture. Pick Actors to move it, or to send it home!'

export const isOnPiece = (p: Place) => isPicture() && actorAt(p) !== null

/** Puts back what was taken from under the pieces since the last step. */
export function mendUnderPieces(sheets: readonly Sheet[], { y, h }: Part) {
  if (!isPicture() || !state.movie!.actors.length) return
  const pieces = stage.ctx.actors.getImageData(BACKSTAGE_X, y + BACKSTAGE_Y, W, h).data
  const before = new Uint32Array(W * H)
  for (const sheet of sheets) {
    rleDecode(layerOf(sheet).rle, before)
    const page = stage.ctx[sheet].getImageData(0, y, W, h)
    const pixels = new Uint32Array(page.data.buffer)
    // Their soft shadows hide nothing.
    for (let i = 0; i < pixels.length; i++) if (pieces[4 * i + 3] > 127) pixels[i] = before[y * W + i]
    stage.ctx[sheet].putImageData(page, 0, y)
  }
}
