// Every lettering font with a few letters and a joined emoji.
import type { SheetSource } from './sources'

export default {
  width: 360,
  height: 90,
  columns: 3,
  items: () =>
    [...new Set([...document.fonts].map(font => `${font.weight} 44px "${font.family}"`))].map(font => ({
      name: font,
      draw: ctx => {
        ctx.font = `${font}, "Noto Color Emoji"`
        ctx.fillStyle = '#1b1035'
        ctx.fillText('Zoë 123 \u{1f3f4}\u200d\u2620\ufe0f', 12, 58)
      },
    })),
} satisfies SheetSource
