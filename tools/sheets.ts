// Puts drawings on contact sheets to look at, and lists the slowest: npm run sheets -- stickers fox
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { withPage } from './page'
import type { SheetReport } from './sheets/page'

const OUT = 'sheets'

export default async function sheets([source = '', ...words]: string[]) {
  await withPage('/tools/sheets/index.html', async page => {
    await page.waitForFunction(() => 'sheets' in globalThis)
    const names = await page.evaluate(() => globalThis.sheets.sources)
    const chosen = source ? names.filter(name => name === source) : names
    if (!chosen.length) {
      console.log(`No drawings called "${source}". There are: ${names.join(', ')}`)
      return
    }
    mkdirSync(OUT, { recursive: true })
    for (const name of chosen) {
      const report: SheetReport = await page.evaluate(([name, word]) => globalThis.sheets.open(name, word), [
        name,
        words.join(' '),
      ] as const)
      rmSync(`${OUT}/${name}-01.png`, { force: true })
      for (let i = 0; i < report.pages; i++) {
        const png = await page.evaluate(index => globalThis.sheets.png(index), i)
        const file = `${OUT}/${name}-${String(i + 1).padStart(2, '0')}.png`
        writeFileSync(file, Buffer.from(png, 'base64'))
        console.log(file)
      }
      console.log(`${name}: ${report.count} drawings. The slowest, in ms:`)
      for (const { name, ms } of report.slowest) console.log(`  ${ms.toFixed(1).padStart(7)}  ${name}`)
    }
  })
}
