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

/** The longest time in which nothing else could run on the page. */
async function longestHold(work: () => Promise<unknown>) {
  const { port1, port2 } = new MessageChannel()
  let last = performance.now()
  let longest = 0
  port1.onmessage = () => {
    const now = performance.now()
    longest = Math.max(longest, now - last)
    last = now
    port2.postMessage(null)
  }
  port2.postMessage(null)
  await work()
  longest = Math.max(longest, performance.now() - last)
  port1.close()
  return longest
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
    run: async () => {
      const holds: number[] = []
      for (let i = 0; i < 5; i++) holds.push(await longestHold(() => renderLoop(tuneEvents(longTune()))))
      return holds.sort((a, b) => a - b)[2]
    },
  },
] satisfies Measure[]
