// Opens a page of the studio's own code in a hidden browser, for tools that draw or measure.
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { createServer } from 'vite'
import { findBrowser } from '../main/desktop/browser'

export async function withPage(path: string, work: (page: Page) => Promise<void>) {
  const executablePath = findBrowser()
  if (!executablePath) throw new Error('No Chromium, Chrome or Edge found. npm start says how to get one.')
  const root = join(import.meta.dirname, '..')
  // A cache of its own: tools and tests that run at the same time would pull it from under each other.
  const cacheDir = join(root, 'node_modules/.vite/pages', String(process.pid))
  const server = await createServer({
    configFile: false,
    root,
    cacheDir,
    publicDir: false,
    logLevel: 'error',
    server: { port: 0, hmr: false, watch: null },
    // Packages that turn up late would otherwise reload the page in the middle of its work.
    optimizeDeps: { include: ['gifenc', 'mediabunny', '@mediabunny/aac-encoder'] },
  })
  await server.listen()
  const browser = await chromium.launch({
    executablePath,
    args: ['--autoplay-policy=no-user-gesture-required', '--mute-audio'],
  })
  try {
    const context = await browser.newContext({ viewport: { width: 1366, height: 768 } })
    context.on('console', message => {
      if (message.type() !== 'debug') console.log(`  ${message.text()}`)
    })
    context.on('weberror', error => console.error(error.error()))
    const page = await context.newPage()
    // The server puts the page together meanwhile, which takes long on a crowded machine.
    await page.goto(new URL(path, server.resolvedUrls?.local[0]).href, { timeout: 120_000 })
    await work(page)
  } finally {
    await browser.close()
    await server.close()
    rmSync(cacheDir, { recursive: true, force: true })
  }
}
