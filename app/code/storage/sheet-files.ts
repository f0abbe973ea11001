// Sheets and other pictures as the PNG files of a project, packed and unpacked off the page's thread.
import { makeCanvas } from '../core/canvas'
import { H, W } from '../core/config'
import { makeCrew } from '../core/crew'
import type { Rle } from '../core/rle'
import { LASTING } from '../model/graphics'
import { checkPicture } from './limits'
import type { SheetAnswer, SheetJob, Unpacked } from './sheet-files.worker'

const ask = makeCrew<SheetJob, SheetAnswer>(
  () => new Worker(new URL('./sheet-files.worker.ts', import.meta.url), { type: 'module' }),
)

/** The PNG file of a sheet. */
export async function packSheet(rle: Rle): Promise<Uint8Array> {
  return (await ask({ pack: rle, w: W, h: H })) as Uint8Array
}

/**
 * The sheet in a PNG file, stretched to the sheet's size. The file's bytes go to the worker and come back with
 * the answer, since copying hundreds of files would hold up the page. Fails for damaged files.
 */
export async function unpackSheet(png: Uint8Array): Promise<Unpacked> {
  checkPicture(png)
  return (await ask({ unpack: png }, [png.buffer])) as Unpacked
}

/** The PNG file of any picture, as it stands now. */
export async function packCanvas(canvas: HTMLCanvasElement): Promise<Uint8Array> {
  const { width: w, height: h } = canvas
  const { buffer } = canvas.getContext('2d')!.getImageData(0, 0, w, h).data
  return (await ask({ pack: buffer, w, h }, [buffer])) as Uint8Array
}

/** A PNG file as a picture of its own size. Fails for damaged files. */
export async function unpackCanvas(png: Uint8Array): Promise<HTMLCanvasElement> {
  checkPicture(png)
  const picture = await createImageBitmap(new Blob([png as BlobPart]))
  const { canvas, ctx } = makeCanvas(picture.width, picture.height, LASTING)
  ctx.drawImage(picture, 0, 0)
  picture.close()
  return canvas
}
