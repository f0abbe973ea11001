// The icons on buttons, tabs, dialogs and cursors: a name becomes markup that is ready to insert.
import { INK } from '../../core/config'
import { DESK } from './desk'
import { FRAMES } from './frames'
import { MOVES } from './moves'
import { PLAYING } from './playing'
import { SOUND } from './sound'
import { POUR, TEXT_POINTER, TOOLS } from './tools'

const ICONS: Record<string, string> = {
  ...TOOLS,
  ...PLAYING,
  ...FRAMES,
  ...SOUND,
  ...MOVES,
  ...DESK,
  pour: POUR,
  textPointer: TEXT_POINTER,
}

export const iconNames = Object.keys(ICONS)

/** The outline that every shape inherits. */
const OUTLINE = `stroke="${INK}" stroke-width="3" stroke-linejoin="round" stroke-linecap="round"`

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;')

/** The drawing of that name; any other name, such as an emoji, is shown as it stands. */
export function icon(name: string, extraClass = ''): string {
  const cls = (own: string) => (extraClass ? `${own} ${extraClass}` : own)
  if (!Object.hasOwn(ICONS, name)) return `<span class="${cls('emoji')}">${escaped(name)}</span>`
  return `<svg class="${cls('icon')}" viewBox="0 0 48 48" aria-hidden="true" ${OUTLINE}>${ICONS[name]}</svg>`
}
