// The monsters of the sticker book, and some fresh ones as a child may meet them.
import { drawMonster } from '../../app/code/stickers/monster'
import type { SheetSource } from './sources'

const BOOK = Array.from({ length: 264 }, (_, i) => 1000 + 37 * i)
const FRESH = Array.from({ length: 48 }, (_, i) => 20_011 + i * 20_011)

export default {
  width: 150,
  height: 150,
  columns: 12,
  items: () =>
    [...BOOK, ...FRESH].map(seed => ({
      name: String(seed),
      draw: ctx => ctx.drawImage(drawMonster(seed), 0, 0, 150, 150),
    })),
} satisfies SheetSource
