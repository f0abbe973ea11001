// The worker behind sheet-files: writes and reads PNG files with the browser's own codec.
import { H, W } from '../core/config'
import { serve } from '../core/crew'
import { type Rle, rleDecode, rleEncode } from '../core/rle'

/** `pack` is a sheet's code, or the plain pixels of any picture. */
export type SheetJob = { pack: Rle | ArrayBufferLike; w: number; h: number } | { unpack: Uint8Array }
export type SheetAnswer = Uint8Array | Unpacked

export interface Unpacked {
  /** Null when the sheet is blank. */
  rle: Rle | null
  png: Uint8Array
}

// Kept, since touching fresh memory costs more than unpacking into it.
const sheet = new ImageData(W, H)
const sheetPixels = new Uint32Array(sheet.data.buffer)
const surface = new OffscreenCanvas(W, H).getContext('2d', { willReadFrequently: true })!

serve<SheetJob, SheetAnswer>(async job => {
  if ('unpack' in job) {
    const png = job.unpack
    const rle = await unpack(png)
    return { answer: { rle, png }, transfer: rle ? [rle.buffer, png.buffer] : [png.buffer] }
  }
  const answer = await pack(job.pack, job.w, job.h)
  return { answer, transfer: [answer.buffer] }
})

async function pack(picture: Rle | ArrayBufferLike, w: number, h: number) {
  let pixels = sheet
  if (picture instanceof Uint32Array) rleDecode(picture, sheetPixels)
  else pixels = new ImageData(new Uint8ClampedArray(picture as ArrayBuffer), w, h)
  if (surface.canvas.width !== w || surface.canvas.height !== h)
    Object.assign(surface.canvas, { width: w, height: h })
  surface.putImageData(pixels, 0, 0)
  const file = await surface.canvas.convertToBlob()
  return new Uint8Array(await file.arrayBuffer())
}

async function unpack(png: Uint8Array): Promise<Rle | null> {
  // Reads the pixels as they are in the file, in half the time that drawing and reading back takes.
  const decoder = new ImageDecoder({ data: png as BufferSource, type: 'image/png' })
  const { image } = await decoder.decode()
  try {
    if (image.displayWidth === W && image.displayHeight === H) {
      await image.copyTo(sheetPixels, { format: 'RGBA' })
    } else {
      Object.assign(surface.canvas, { width: W, height: H })
      surface.drawImage(image, 0, 0, W, H)
      sheetPixels.set(new Uint32Array(surface.getImageData(0, 0, W, H).data.buffer))
    }
  } finally {
    image.close()
    decoder.close()
  }
  return rleEncode(sheetPixels)
}
