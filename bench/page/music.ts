// Music: what it costs to get a long tune ready, and how long the page stands still meanwhile.
import { renderLoop, type Tune, TUNES, tuneEvents } from '../../app/code/audio/music'
import { type Measure, median } from '../measure'

/** Fifty-two seconds for the whole band, with a note or two on every step. */
function longTune(): Tune {
  const disco = TUNES.find(tune => tune.id === 'disco')!
  const bars = 26
  const line = 'a5:2 c6:2 d6:4 [f5 a5]:8 |'.repeat(bars)
  return {
    ...disco,
    prog: Array.from({ length: bars }, (_, i) => disco.prog[i % disco.prog.length]),
    lead: { ...disco.lead, notes: line },
    lead2: { voice: 'strings', notes: line },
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
