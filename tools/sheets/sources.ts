// What can be put on contact sheets. Each source is a module that gives its drawings when asked.

export interface SheetItem {
  name: string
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

/** One file for each source: sheets/<name>.ts with its SheetSource as default. */
export const SOURCES = import.meta.glob<SheetSource>(['./*.ts', '!./page.ts', '!./sources.ts'], {
  import: 'default',
})
