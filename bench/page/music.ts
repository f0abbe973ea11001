// Music: what it costs to get the slowest tune ready, and how long the page stands still meanwhile.
import { renderLoop, TUNES, type Tune, tuneEvents } from '../../app/code/audio/music'
import '../../app/code/audio/packs'
import { type Measure, median } from '../measure'

const render = (tune: Tune) => renderLoop(tuneEvents(tune))

/** Not always the longest: many different notes cost more than many seconds. */
async function findSlowest(): Promise<Tune> {
  const times = new Map<Tune, number>()
  for (const tune of TUNES) times.set(tune, await median(1, () => render(tune)))
  return TUNES.reduce((a, b) => (times.get(b)! > times.get(a)! ? b : a))
}

let slowest: Tune | undefined

declare const scheduler: { postTask: (work: () => void, options: object) => Promise<void> }

/** The longest that a press had to wait for its turn: it goes before other work, but not into the middle of it. */
async function longestHold(work: () => Promise<unknown>) {
  const holds: number[] = []
  let working = true
  let last = performance.now()
  const look = () => {
    const now = performance.now()
    holds.push(now - last)
    last = now
    if (working) scheduler.postTask(look, { priority: 'user-blocking', delay: 1 })
  }
  look()
  await work()
  working = false
  return Math.max(...holds)
}

export default [
  {
    name: 'the slowest tune rendered',
    target: 1200,
    run: async () => {
      const tune = (slowest ??= await findSlowest())
      return median(5, () => render(tune))
    },
  },
  {
    name: 'the page held meanwhile',
    target: 30,
    why: 'now and then the browser clears up after its audio contexts',
    run: async () => {
      const tune = (slowest ??= await findSlowest())
      const holds: number[] = []
      for (let i = 0; i < 5; i++) holds.push(await longestHold(() => render(tune)))
      return holds.sort((a, b) => a - b)[2]
    },
  },
] satisfies Measure[]
