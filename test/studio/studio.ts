// The whole studio in a test, with a real pointer and keyboard:
//
//   const studio = await startStudio()
//   await studio.page.mouse.click(400, 300)
//   await studio.restart()
import { onTestFinished } from 'vitest'
import { launchStudio, type StartOptions, type Studio } from './launch'

export type { StartOptions, Studio }

/** Opens the studio. It ends with the test, and its data with it. */
export async function startStudio(options?: StartOptions): Promise<Studio> {
  const studio = await launchStudio(options)
  onTestFinished(() => studio.end())
  return studio
}
