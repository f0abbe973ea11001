// Ready-made backgrounds: painting one, and a page of the picker's small pictures.
import { H, W } from '../../app/code/core/config'
import { makeCanvas } from '../../app/code/core/util'
import { BACKDROPS, backdropThumb, paintBackdrop } from '../../app/code/backdrops/library'
import { type Measure, median } from '../measure'
import '../../app/code/backdrops/packs'

const { ctx } = makeCanvas(W, H, { willReadFrequently: true })

/** Canvas calls are only recorded at first: reading a pixel back makes them happen. */
const settle = () => ctx.getImageData(0, 0, 1, 1)

/** The median time of each background, the fastest first. */
async function paintingTimes(): Promise<number[]> {
  const times: number[] = []
  for (const { id } of BACKDROPS)
    times.push(
      await median(5, () => {
        paintBackdrop(ctx, id)
        settle()
      }),
    )
  return times.sort((a, b) => a - b)
}

function showPage() {
  for (const { id } of BACKDROPS.slice(0, 12)) ctx.drawImage(backdropThumb(id)!, 0, 0)
  settle()
}

export default [
  {
    name: 'a background, in the median',
    target: 20,
    run: async () => {
      const times = await paintingTimes()
      return times[times.length >> 1]
    },
  },
  { name: 'the slowest background', target: 50, run: async () => (await paintingTimes()).pop()! },
  {
    name: 'a page of 12 new background thumbnails',
    target: 400,
    run: () => {
      const start = performance.now()
      showPage()
      return performance.now() - start
    },
  },
  { name: 'the same page again', target: 32, run: () => median(5, showPage) },
] satisfies Measure[]
