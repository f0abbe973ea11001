// Music: what it costs to get a long tune ready, and how long the page stands still meanwhile.
import { renderLoop, type Tune, tuneById, tuneEvents } from '../../app/code/audio/music'
import { type Measure, median } from '../measure'

/** Fifty-two seconds for the whole band: three tunes in a row. */
function longTune(): Tune {
  const parts = ['disco', 'bouncy', 'chip'].map(id => tuneById(id)!)
  const notes = parts.map(tune => tune.lead.notes).join(' ')
  return {
    ...parts[0],
    bpm: 111,
    prog: parts.flatMap(tune => tune.prog),
    lead: { ...parts[0].lead, notes },
    lead2: { voice: 'strings', notes },
  }
}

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
    name: 'a tune of 52 s rendered',
    target: 1200,
    run: () => median(5, () => renderLoop(tuneEvents(longTune()))),
  },
  {
    name: 'the page held meanwhile',
    target: 30,
    why: 'now and then the browser clears up after its audio contexts',
    run: async () => {
      const holds: number[] = []
      for (let i = 0; i < 5; i++) holds.push(await longestHold(() => renderLoop(tuneEvents(longTune()))))
      return holds.sort((a, b) => a - b)[2]
    },
  },
] satisfies Measure[]
