// Every icon, large and as small as it gets on a button.
import titanOne from '@fontsource/titan-one/files/titan-one-latin-400-normal.woff2?inline'
import { icon, iconNames } from '../../app/code/widgets/icons'
import type { SheetSource } from './sources'

// A picture can't see the page's fonts, so the lettering brings its own.
const FONT = `<style>@font-face{font-family:"Titan One";src:url(${titanOne})}</style>`

async function drawing(name: string, side: number) {
  const svg = icon(name)
    .replace('<svg ', `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" `)
    .replace('</svg>', `${FONT}</svg>`)
  const image = new Image()
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`
  await image.decode()
  return image
}

export default {
  width: 150,
  height: 112,
  columns: 10,
  items: () =>
    iconNames.map(name => ({
      name,
      draw: async ctx => {
        ctx.drawImage(await drawing(name, 96), 6, 8)
        ctx.drawImage(await drawing(name, 24), 114, 12)
        ctx.fillStyle = '#ffd23f'
        ctx.fillRect(108, 46, 36, 58)
        ctx.drawImage(await drawing(name, 24), 114, 48)
        ctx.drawImage(await drawing(name, 32), 110, 72)
      },
    })),
} satisfies SheetSource
