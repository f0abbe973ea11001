// Measures what must be fast and prints it beside its targets: npm run bench -- paint
import { execFileSync } from 'node:child_process'
import { readdirSync, writeFileSync } from 'node:fs'
import { cpus } from 'node:os'
import { resolve } from 'node:path'
import { runnerImport } from 'vite'
import type { Measure } from '../bench/measure'
import { withPage } from './page'

const RESULTS = 'bench/results.md'

interface Row extends Omit<Measure, 'run'> {
  value: number | string
}

export default async function bench([word = '']: string[]) {
  const rows: Row[] = []
  const add = async (measure: Omit<Measure, 'run'>, run: () => number | Promise<number>) => {
    const value = await Promise.resolve()
      .then(run)
      .catch(error => `failed: ${error instanceof Error ? error.message.split('\n')[0] : error}`)
    rows.push({ ...measure, value })
    console.log(line(rows[rows.length - 1]))
  }

  await withPage('/bench/index.html', async page => {
    await page.waitForFunction(() => 'bench' in globalThis)
    for (const file of await page.evaluate(() => globalThis.bench.files)) {
      if (!file.includes(word)) continue
      const measures = await page.evaluate(file => globalThis.bench.list(file), file)
      for (const [index, measure] of measures.entries()) {
        await add(measure, () => page.evaluate(at => globalThis.bench.run(...at), [file, index] as const))
      }
    }
  })

  // The whole program is measured from outside, each file with a studio of its own, built anew if it has to be.
  execFileSync(process.execPath, ['scripts/setup.mjs'], { stdio: 'inherit' })
  for (const file of readdirSync('bench/studio').filter(name => name.endsWith('.ts'))) {
    if (!file.includes(word)) continue
    const { module } = await runnerImport<{ default: Measure[] }>(resolve('bench/studio', file), {
      configFile: false,
      logLevel: 'warn',
    })
    for (const { run, ...measure } of module.default) await add(measure, run)
  }

  if (!word) {
    const head = `Measured with \`npm run bench\` on ${cpus().length} cores of ${cpus()[0]?.model.trim()}, without a graphics card.`
    writeFileSync(
      RESULTS,
      `# What must be fast\n\n${head}\n\n| what | measured | target | |\n| --- | ---: | ---: | --- |\n${rows.map(line).join('\n')}\n`,
    )
    console.log(`\nWritten to ${RESULTS}`)
  }
}

function line({ name, target, unit = 'ms', atLeast, why, value }: Row) {
  const met = typeof value === 'number' && (atLeast ? value >= target : value <= target)
  const shown = typeof value === 'number' ? `${value.toFixed(value < 10 ? 1 : 0)} ${unit}` : value
  return `| ${name} | ${shown} | ${atLeast ? 'at least ' : ''}${target} ${unit} | ${met ? '' : why ? `missed: ${why}` : 'missed'} |`
}
