// Things: the first drawing of each.
import { getSprite } from '../../app/code/stickers/sprites'
import { allThingIds } from '../../app/code/stickers/things'
import type { Measure } from '../measure'

let times: number[] | undefined

/** How long each thing took, the quickest first. A sprite is kept, so there is only one first time. */
function firstDrawings() {
  return (times ??= allThingIds()
    .map(id => {
      const start = performance.now()
      getSprite('thing', id)
      return performance.now() - start
    })
    .sort((a, b) => a - b))
}

/** The time that this share of all things stays within. */
const within = (share: number) => firstDrawings()[Math.floor(share * firstDrawings().length)] ?? 0

export default [
  { name: 'A thing drawn and trimmed for the first time', target: 15, run: () => within(0.5) },
  { name: 'The same for the slow ones, 95th percentile', target: 15, run: () => within(0.95) },
] satisfies Measure[]
