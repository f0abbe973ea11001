// What a benchmark file gives: a list of figures with the target that each has to meet.

export interface Measure {
  name: string
  /** The most it may be (or, with `atLeast`, the least). */
  target: number
  unit?: string
  atLeast?: true
  /** What keeps it from its target, where something does. */
  why?: string
  /** It is given up after this many minutes: 10, unless it says otherwise. */
  minutes?: number
  /** Works the figure out, in milliseconds unless `unit` says otherwise. */
  run: () => number | Promise<number>
}

/** Gives up on what may never come, and says what that was. */
export async function within<T>(seconds: number, what: string, coming: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Late(`waited ${seconds} s for ${what}`)), seconds * 1000)
  })
  return Promise.race([coming, late]).finally(() => clearTimeout(timer))
}

export class Late extends Error {}

/** The median time of some runs in milliseconds, after one that doesn't count. */
export async function median(runs: number, work: (run: number) => unknown): Promise<number> {
  await work(0)
  const times: number[] = []
  for (let i = 1; i <= runs; i++) {
    const start = performance.now()
    await work(i)
    times.push(performance.now() - start)
  }
  return times.sort((a, b) => a - b)[runs >> 1]
}
