// Animals: the first drawing of a species, which a child waits for as a page of the sticker book opens.
import { makeCanvas } from '../../app/code/core/util'
import { SPECIES } from '../../app/code/stickers/critters/species'
import { kindInfo, trimCanvas } from '../../app/code/stickers/sprites'
import { type Measure, median } from '../measure'
import '../../app/code/stickers/critters'

/** What the sprite cache does for a sticker that it hasn't got. */
function drawAndTrim(id: string) {
  const { w, h, draw } = kindInfo('critter')!
  const { canvas, ctx } = makeCanvas(w, h, { willReadFrequently: true })
  draw(ctx, id, '')
  trimCanvas(canvas)
  canvas.width = 0
}

/** How long each species takes, the quickest first. Three goes each, so that a hiccup isn't taken for one. */
async function times() {
  const taken: number[] = []
  for (const [, list] of SPECIES)
    for (const { id } of list) taken.push(await median(3, () => drawAndTrim(id)))
  return taken.sort((a, b) => a - b)
}

export default [
  {
    name: 'An animal drawn and trimmed, in the median',
    target: 8,
    run: () => times().then(taken => taken[taken.length >> 1] ?? 0),
  },
  {
    name: 'The slowest animal drawn and trimmed',
    target: 25,
    run: () => times().then(taken => taken.at(-1) ?? 0),
  },
] satisfies Measure[]
