// What the whole studio holds in memory, seen from outside.
import { execFileSync } from 'node:child_process'
import type { Studio } from '../test/studio/launch'

/** Gives the function that tells what the shell and all of its browser hold in memory, in MB. */
export async function memoryOf({ page }: Studio) {
  const session = await page.context().browser()!.newBrowserCDPSession()
  const { processInfo } = await session.send('SystemInfo.getProcessInfo')
  const browser = processInfo.find(({ type }) => type === 'browser')!.id
  return () => {
    const all = execFileSync('ps', ['-A', '-o', 'pid=,ppid=,rss='], { encoding: 'utf8' })
      .trim()
      .split('\n')
      .map(line => line.trim().split(/\s+/).map(Number))
    const family = (id: number): number =>
      all.reduce((kb, [pid, parent, rss]) => kb + (pid === id ? rss : parent === id ? family(pid) : 0), 0)
    const [, shell] = all.find(([pid]) => pid === browser)!
    return family(shell) / 1024
  }
}
