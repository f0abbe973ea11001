// Waiting, and time in words.

/** A function that runs `fn` once, `ms` after its last call. */
export function debounce(fn: () => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const later = () => {
    clearTimeout(timer)
    timer = setTimeout(fn, ms)
  }
  later.cancel = () => clearTimeout(timer)
  return later
}

export const sleep = (ms: number) => new Promise<void>(done => setTimeout(done, ms))
export const nextFrame = () => new Promise<void>(done => requestAnimationFrame(() => done()))

/**
 * Lets the page do something else first. Timers would wait for 4 ms, and for a second in a hidden window; a
 * message comes at once.
 */
export function nextTurn(): Promise<void> {
  return new Promise(done => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => {
      port1.close()
      done()
    }
    port2.postMessage(null)
  })
}

/** "4.5", or "1:04.5" from a minute on. */
export function formatTime(seconds: number): string {
  const tenths = Math.floor(Math.max(0, seconds) * 10 + 1e-6)
  const minutes = Math.floor(tenths / 600)
  const rest = ((tenths % 600) / 10).toFixed(1)
  return minutes ? `${minutes}:${rest.padStart(4, '0')}` : rest
}
