// Ready-made backgrounds: painting one, and a page of the picker's small pictures.
import { makeCanvas } from '../../app/code/core/canvas'
import { H, W } from '../../app/code/core/config'
import {
  BACKDROP_CATEGORIES,
  BACKDROPS,
  type BackdropEntry,
  backdropsIn,
  backdropThumb,
  paintBackdrop,
} from '../../app/code/backdrops/library'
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

let measured: Promise<number[]> | undefined
const times = () => (measured ??= paintingTimes())

const PAGE = 12

/** Every page of every tab of the picker. */
const pages = BACKDROP_CATEGORIES.flatMap(({ id }) => {
  const all = backdropsIn(id)
  return Array.from({ length: Math.ceil(all.length / PAGE) }, (_, i) => all.slice(i * PAGE, (i + 1) * PAGE))
})

function timeToShow(page: BackdropEntry[]) {
  const start = performance.now()
  for (const { id } of page) ctx.drawImage(backdropThumb(id)!, 0, 0)
  settle()
  return performance.now() - start
}

export default [
  {
    name: 'a background, in the median',
    target: 20,
    run: async () => (await times())[BACKDROPS.length >> 1],
  },
  { name: 'the slowest background', target: 50, run: async () => Math.max(...(await times())) },
  {
    name: 'the slowest page of 12 new background thumbnails',
    target: 400,
    run: () => Math.max(...pages.map(timeToShow)),
  },
  { name: 'a page of them again', target: 32, run: () => median(5, () => timeToShow(pages[0])) },
] satisfies Measure[]
