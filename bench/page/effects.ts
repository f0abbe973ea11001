// Sound effects: how long a child waits for one, and how long the page stands still meanwhile.
import { render } from '../../app/code/audio/effects'
import { SFX_LIBRARY, SOUNDS } from '../../app/code/audio/effects/registry'
import '../../app/code/audio/packs'
import { nextTurn } from '../../app/code/core/time'
import { type Measure, median } from '../measure'

let copies = 0

/** A sound is rendered once for each name, so each run has a name of its own. */
function renderAnew(id: string) {
  const name = `bench-${copies++}`
  SOUNDS.set(name, SOUNDS.get(id)!)
  return render(name)
}

/** The longest time between two turns of the page while the work goes on; the middle one of three tries. */
async function longestHold(work: () => Promise<unknown>) {
  const holds: number[] = []
  while (holds.length < 3) {
    let busy = true
    const done = work().finally(() => (busy = false))
    let longest = 0
    while (busy) {
      const before = performance.now()
      await nextTurn()
      longest = Math.max(longest, performance.now() - before)
    }
    await done
    holds.push(longest)
  }
  return holds.sort((a, b) => a - b)[1]
}

const HEAVIEST = ['armyCharge', 'shieldBeat']

/** As many as a long film asks for as it opens, from all over the library. */
const MANY = Array.from({ length: 40 }, (_, i) => SFX_LIBRARY[Math.floor((i * SFX_LIBRARY.length) / 40)].id)

export default [
  { name: 'a light effect rendered', target: 15, run: () => median(15, () => renderAnew('boing')) },
  ...HEAVIEST.flatMap(id => [
    { name: `the effect ${id} rendered`, target: 1000, run: () => median(3, () => renderAnew(id)) },
    { name: `the page held by ${id}`, target: 100, run: () => longestHold(() => renderAnew(id)) },
  ]),
  {
    name: 'the page held by 40 effects asked for together',
    target: 100,
    run: () => longestHold(() => Promise.all(MANY.map(renderAnew))),
  },
] satisfies Measure[]
