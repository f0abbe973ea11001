// The page behind the contact sheets: draws the chosen items of one source into a grid and times each.
import { makeCanvas } from '../../app/code/core/canvas'
import { seeded } from '../../app/code/core/chance'
import { SOURCES, type SheetItem, type SheetSize, type SheetSource } from './sources'

export interface SheetChoice {
  words: string[]
  groups: string[]
  ids?: string[]
  looks: string[]
  size: SheetSize
  unnamed: boolean
}

const LABEL = 18
const PAGE_HEIGHT = 1500

const nameOf = (path: string) => path.slice(2, -3)

let source: SheetSource
let items: SheetItem[] = []
let perPage = 1
let numbered = false
let taken: { name: string; ms: number }[] = []

const hasAny = (text: string, words: string[]) =>
  !words.length || words.some(word => text.toLowerCase().includes(word.toLowerCase()))

function isChosen(
  { name, id = name, group = '', look }: SheetItem,
  { words, groups, ids, looks }: SheetChoice,
) {
  if (!looks.includes('all') && !looks.includes(look || 'plain')) return false
  return hasAny(name, words) && hasAny(group, groups) && (ids?.includes(id) ?? true)
}

function shuffled<T>(list: T[]): T[] {
  const random = seeded(list.length)
  return list
    .map(item => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item)
}

async function open(name: string, choice: SheetChoice) {
  await Promise.all([...document.fonts].map(font => font.load()))
  const loaded = await SOURCES[`./${name}.ts`]()
  source = typeof loaded === 'function' ? loaded(choice.size) : loaded
  items = (await source.items()).filter(item => isChosen(item, choice))
  numbered = choice.unnamed
  if (numbered) items = shuffled(items)
  perPage = source.columns * Math.max(1, Math.floor(PAGE_HEIGHT / (source.height + LABEL)))
  taken = []
  const names = items.map(({ name, title }) => (title ? `${name}: ${title}` : name))
  return { names, pages: Math.ceil(items.length / perPage) }
}

/** On a canvas of its own, so that its holes and washes can't reach the page. */
async function drawAlone(item: SheetItem) {
  const { canvas, ctx } = makeCanvas(source.width, source.height, { willReadFrequently: true })
  const start = performance.now()
  await item.draw(ctx)
  // Canvas calls are only recorded at first: reading a pixel back makes them happen.
  ctx.getImageData(0, 0, 1, 1)
  taken.push({ name: item.name, ms: performance.now() - start })
  return canvas
}

async function png(page: number): Promise<string> {
  const { width, height, columns } = source
  const shown = items.slice(page * perPage, (page + 1) * perPage)
  const rows = Math.ceil(shown.length / columns)
  const { canvas, ctx } = makeCanvas(Math.min(columns, shown.length) * width, rows * (height + LABEL))
  ctx.fillStyle = source.background ?? '#ffffff'
  ctx.fillRect(0, 0, canvas.width, canvas.height)
  ctx.fillStyle = '#000000'
  ctx.font = `${numbered ? 15 : 12}px sans-serif`
  ctx.textAlign = 'center'
  for (const [i, item] of shown.entries()) {
    const x = (i % columns) * width
    const y = Math.floor(i / columns) * (height + LABEL)
    ctx.drawImage(await drawAlone(item), x, y)
    const label = numbered ? String(page * perPage + i + 1) : item.name
    ctx.fillText(label, x + width / 2, y + height + 13, width - 4)
  }
  return canvas.toDataURL('image/png').split(',')[1]
}

/** How long the drawings took, the slowest first. */
const times = () => taken.toSorted((a, b) => b.ms - a.ms)

declare global {
  var sheets: { sources: string[]; open: typeof open; png: typeof png; times: typeof times }
}

globalThis.sheets = { sources: Object.keys(SOURCES).map(nameOf), open, png, times }
