// A canvas as one picture of a film, in the colours that every player expects.
import { FILM } from './film-size'

const { width, height } = FILM
const PIXELS = width * height
const rgb = new Uint8Array(PIXELS * 4)
/** The brightness of every pixel, then two planes of colour at half the width and height. */
const planes = new Uint8Array(PIXELS * 1.5)

/**
 * Left to itself the browser films in brightnesses from 0 to 255. Televisions, and many programs that convert
 * films, take them for 16 to 235: dark things go black and light ones white.
 */
export async function filmFrame(canvas: HTMLCanvasElement, timing: { timestamp: number; duration: number }) {
  const shot = new VideoFrame(canvas, timing)
  await shot.copyTo(rgb, { format: 'RGBX' })
  shot.close()
  toPlanes(new Uint32Array(rgb.buffer))
  return new VideoFrame(planes, {
    ...timing,
    format: 'I420',
    codedWidth: width,
    codedHeight: height,
    colorSpace: { primaries: 'bt709', transfer: 'bt709', matrix: 'bt709', fullRange: false },
  })
}

// ITU-R BT.709 in whole numbers, where 65536 stands for 1 and the halves round.

const luma = (pixel: number) =>
  (11966 * (pixel & 255) + 40254 * ((pixel >> 8) & 255) + 4064 * ((pixel >> 16) & 255) + 16.5 * 65536) >> 16

/** Every square of four pixels has one colour. */
function toPlanes(pixels: Uint32Array) {
  let blueness = PIXELS
  let redness = PIXELS * 1.25
  for (let row = 0; row < PIXELS; row += 2 * width) {
    for (let i = row; i < row + width; i += 2) {
      const a = pixels[i]
      const b = pixels[i + 1]
      const c = pixels[i + width]
      const d = pixels[i + width + 1]
      planes[i] = luma(a)
      planes[i + 1] = luma(b)
      planes[i + width] = luma(c)
      planes[i + width + 1] = luma(d)
      // Red and blue are added up together, in the two halves of a number.
      const sums = (a & 0xff00ff) + (b & 0xff00ff) + (c & 0xff00ff) + (d & 0xff00ff)
      const red = sums & 0xffff
      const green = ((a >> 8) & 255) + ((b >> 8) & 255) + ((c >> 8) & 255) + ((d >> 8) & 255)
      const blue = sums >> 16
      planes[blueness++] = (MIDDLE - 6596 * red - 22189 * green + 28785 * blue) >> 18
      planes[redness++] = (MIDDLE + 28785 * red - 26145 * green - 2640 * blue) >> 18
    }
  }
}

const MIDDLE = 128.5 * 4 * 65536
