// The page behind the contact sheets: draws one source's items into a grid and times each.
import { SOURCES, type SheetItem, type SheetSource } from './sources'

export interface SheetReport {
  count: number
  pages: number
  slowest: { name: string; ms: number }[]
}

const LABEL = 18
const PAGE_HEIGHT = 1500

const nameOf = (path: string) => path.slice(2, -3)

let source: SheetSource
let items: SheetItem[] = []
let perPage = 1
const times = new Map<string, number>()

async function open(name: string, word: string): Promise<SheetReport> {
  await Promise.all([...document.fonts].map(font => font.load()))
  source = await SOURCES[`./${name}.ts`]()
  items = (await source.items()).filter(item => item.name.includes(word))
  perPage = source.columns * Math.max(1, Math.floor(PAGE_HEIGHT / (source.height + LABEL)))
  times.clear()
  for (const item of items) times.set(item.name, await time(item))
  const slowest = [...times].map(([name, ms]) => ({ name, ms })).sort((a, b) => b.ms - a.ms)
  return { count: items.length, pages: Math.ceil(items.length / perPage), slowest: slowest.slice(0, 10) }
}

/** Canvas calls are only recorded at first: reading a pixel back makes them happen. */
async function time(item: SheetItem) {
  const ctx = new OffscreenCanvas(source.width, source.height).getContext('2d')
  const start = performance.now()
  await item.draw(ctx as unknown as CanvasRenderingContext2D)
  ctx?.getImageData(0, 0, 1, 1)
  return performance.now() - start
}

async function png(page: number): Promise<string> {
  const shown = items.slice(page * perPage, (page + 1) * perPage)
  const rows = Math.ceil(shown.length / source.columns)
  const canvas = document.createElement('canvas')
  canvas.width = source.columns * source.width
  canvas.height = rows * (source.height + LABEL)
  const ctx = canvas.getContext('2d')!
  ctx.fillStyle = source.background ?? '#ffffff'
  ctx.fillRect(0, 0, canvas.width, canvas.height)
  for (const [i, item] of shown.entries()) {
    const x = (i % source.columns) * source.width
    const y = Math.floor(i / source.columns) * (source.height + LABEL)
    ctx.save()
    ctx.beginPath()
    ctx.rect(x, y, source.width, source.height)
    ctx.clip()
    ctx.translate(x, y)
    await item.draw(ctx)
    ctx.restore()
    ctx.save()
    ctx.fillStyle = '#000000'
    ctx.font = '12px sans-serif'
    ctx.textAlign = 'center'
    ctx.fillText(item.name, x + source.width / 2, y + source.height + 13, source.width - 4)
    ctx.restore()
  }
  return canvas.toDataURL('image/png').split(',')[1]
}

declare global {
  var sheets: { sources: string[]; open: typeof open; png: typeof png }
}

globalThis.sheets = { sources: Object.keys(SOURCES).map(nameOf), open, png }
