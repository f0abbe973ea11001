// What can be put on contact sheets. Each source is a module that gives its drawings when asked.

export interface SheetItem {
  name: string
  /** Its id in its register, where the name says more than that. */
  id?: string
  /** What children are told that it is. */
  title?: string
  /** The tab, group or category that it belongs to. */
  group?: string
  /** None for the plain picture. */
  look?: string
  /** Draws into a box of the source's cell size, its corner at 0, 0. */
  draw: (ctx: CanvasRenderingContext2D) => void | Promise<void>
}

export interface SheetSource {
  /** The cell's size in pixels, and how many stand side by side. */
  width: number
  height: number
  columns: number
  background?: string
  items: () => SheetItem[] | Promise<SheetItem[]>
}

export type SheetSize = 'full' | 'half' | 'small'

/** One file for each source: sheets/<name>.ts. Its default is a SheetSource, or makes one for a size. */
export const SOURCES = import.meta.glob<SheetSource | ((size: SheetSize) => SheetSource)>(
  ['./*.ts', '!./page.ts', '!./sources.ts', '!./book.ts'],
  { import: 'default' },
)
