// Painting in the studio under test, and what came of it.
import type { Studio } from './studio'

export async function scribble({ page }: Studio, y: number) {
  await page.mouse.move(400, y)
  await page.mouse.down()
  await page.mouse.move(800, y + 60, { steps: 8 })
  await page.mouse.up()
}

/** What is painted, as numbers that differ with every pixel. */
export const painted = ({ page }: Studio) =>
  page.evaluate(() => {
    const sum = (pixels: Uint32Array | null) =>
      pixels?.reduce((hash, one) => Math.imul(hash ^ one, 16777619), 7) ?? 0
    const { frames, backdrops } = __mb!.state.movie!
    return [
      ...frames.map(frame => sum(frame.cel.rle)),
      ...[...backdrops.values()].map(sheet => sum(sheet.rle)),
    ]
  })
