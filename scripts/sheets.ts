// Puts drawings on contact sheets to look at, and lists the slowest: npm run sheets -- toons fox --looks all
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { withPage } from './page'
import type { SheetChoice } from './sheets/page'

const USAGE = `npm run sheets -- SOURCE [WORD ...] [options]
  WORD           only drawings with one of these words in their names
  --group TEXT   only those of a tab, group or category with this in its name
  --pack PATH    only those whose id is written in this file or folder of code
  --looks LIST   "all", or looks with commas between them ("plain,scared"); otherwise plain pictures only
  --size SIZE    "full", or "small" as in the picker; otherwise half
  --unnamed      shuffles and numbers the cells; the names go into a file beside the pages
  --out FOLDER   where the pages go, in place of sheets/`

/** A word in quotes, or the bare key of a table's row. */
const ID = /'([\w-]+)'|(\w+): \{\s+name:|^ {2}(\w+)(?::|,$|(?=\(.*\{$))/gm

/** What may be an id in a file, or in the files of a folder. */
function idsIn(path: string): string[] {
  if (statSync(path).isDirectory()) return readdirSync(path).flatMap(name => idsIn(join(path, name)))
  return [...readFileSync(path, 'utf8').matchAll(ID)].map(([, quoted, named, key]) => quoted ?? named ?? key)
}

export default async function sheets(args: string[]) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      group: { type: 'string', multiple: true, default: [] },
      pack: { type: 'string', multiple: true },
      looks: { type: 'string', default: 'plain' },
      size: { type: 'string', default: 'half' },
      unnamed: { type: 'boolean', default: false },
      out: { type: 'string', default: 'sheets' },
      help: { type: 'boolean' },
    },
  })
  const [source, ...words] = positionals
  const { size, out, unnamed } = values
  if (values.help || (size !== 'full' && size !== 'half' && size !== 'small')) return console.log(USAGE)
  const ids = values.pack?.flatMap(idsIn)
  const choice: SheetChoice = {
    words,
    groups: values.group,
    ids,
    looks: values.looks.split(','),
    size,
    unnamed,
  }

  await withPage('/scripts/sheets/index.html', async page => {
    await page.waitForFunction(() => 'sheets' in globalThis)
    const names = await page.evaluate(() => globalThis.sheets.sources)
    const chosen = source ? names.filter(name => name === source) : names
    if (!chosen.length) return console.log(`No drawings called "${source}". There are: ${names.join(', ')}`)
    mkdirSync(out, { recursive: true })
    for (const name of chosen) {
      const stale = new RegExp(`^${name}-(\\d+\\.png|names\\.txt)$`)
      for (const file of readdirSync(out)) if (stale.test(file)) rmSync(join(out, file))

      const plan = await page.evaluate(given => globalThis.sheets.open(...given), [name, choice] as const)
      for (let i = 0; i < plan.pages; i++) {
        const png = await page.evaluate(index => globalThis.sheets.png(index), i)
        const file = join(out, `${name}-${String(i + 1).padStart(2, '0')}.png`)
        writeFileSync(file, Buffer.from(png, 'base64'))
        console.log(file)
      }
      if (unnamed)
        writeFileSync(
          join(out, `${name}-names.txt`),
          plan.names.map((one, i) => `${i + 1} ${one}\n`).join(''),
        )

      const times = await page.evaluate(() => globalThis.sheets.times())
      const median = times[times.length >> 1]?.ms.toFixed(1) ?? 0
      console.log(`${name}: ${times.length} drawings, ${median} ms in the median. The slowest:`)
      for (const { name, ms } of times.slice(0, 10)) console.log(`  ${ms.toFixed(1).padStart(7)}  ${name}`)
    }
  })
}
