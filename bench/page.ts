// The page behind `npm run bench`: runs the measures of bench/page/ with the studio's own modules.
import type { Measure } from './measure'

const FILES = import.meta.glob<Measure[]>('./page/*.ts', { import: 'default' })

async function list(file: string) {
  await Promise.all([...document.fonts].map(font => font.load()))
  return (await FILES[file]()).map(({ run: _, ...measure }) => measure)
}

async function run(file: string, index: number) {
  return (await FILES[file]())[index].run()
}

declare global {
  var bench: { files: string[]; list: typeof list; run: typeof run }
}

globalThis.bench = { files: Object.keys(FILES), list, run }
