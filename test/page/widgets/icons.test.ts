import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { icon, iconNames } from '../../../app/code/widgets/icons'

const SIDE = 96

test('every icon is drawn, and inside its box', async () => {
  expect([iconNames.length, iconNames[0], iconNames.at(-1)]).toEqual([76, 'pen', 'textPointer'])
  const { ctx } = makeCanvas(SIDE, SIDE, { willReadFrequently: true })
  const wrong: string[] = []
  for (const name of iconNames) {
    const image = new Image()
    const svg = icon(name).replace(
      '<svg ',
      `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" `,
    )
    image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`
    await image.decode()
    ctx.clearRect(0, 0, SIDE, SIDE)
    ctx.drawImage(image, 0, 0)
    const { data } = ctx.getImageData(0, 0, SIDE, SIDE)
    let inked = 0
    let cut = 0
    for (let i = 0; i < SIDE * SIDE; i++) {
      if (data[i * 4 + 3] < 128) continue
      const x = i % SIDE
      const y = Math.floor(i / SIDE)
      inked++
      if (x === 0 || y === 0 || x === SIDE - 1 || y === SIDE - 1) cut++
    }
    if (inked < 1000 || cut > 2) wrong.push(`${name}: ${inked} pixels, ${cut} at the edge`)
  }
  expect(wrong).toEqual([])
})

test('any other name is shown as it stands', () => {
  const box = document.createElement('div')
  for (const name of ['🦄', '<b>&', 'constructor']) {
    box.innerHTML = icon(name, 'face')
    expect([box.textContent, box.firstElementChild?.className]).toEqual([name, 'emoji face'])
  }
  box.innerHTML = icon('gear', 'big')
  expect(box.firstElementChild?.matches('svg.icon.big[viewBox="0 0 48 48"]')).toBe(true)
})
