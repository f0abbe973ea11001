// The golden apple that started the quarrel, with its handwritten tag.
import { C, FLAT, glow, HOLLOW, INK, leaf, type Pen, type Point, seeded, shaped, twinkles, wash } from '../kit'

export const TAG_INK = '#4a2f6e'

export function goldenApple(g: Pen) {
  glow(g, 200, 276, 150, '#ffe36e', 0.26)
  bareApple(g)

  g.at(294, 188, () => tag(g), { rot: 0.34 })
  const string: Point[] = [[206, 116], [262, 102], [311, 194]]
  g.line(string, INK, 9, { smooth: true })
  g.line(string, C.rope, 4, { smooth: true })
  g.circle(206, 118, 7, C.rope, { lw: 3.5 })

  twinkles(g, [[70, 140, 20], [380, 360, 16], [40, 330, 12], [300, 106, 11]])
}

/** Without its note and its light. */
export function bareApple(g: Pen) {
  const apple = `M200 166 C244 132 344 138 346 244 C348 334 290 406 236 404 C218 403 210 394 200 396
    C190 394 182 403 164 404 C110 406 52 334 54 244 C56 138 156 132 200 166 Z`
  shaped(g, apple, C.gold, () => {
    g.ellipse(316, 332, 120, 160, C.goldDark, wash(0.5))
    g.shine(112, 236, 26, 58, 0.35, 0.5)
    g.circle(140, 188, 11, C.white, wash(0.85))
  })
  const dimple: Point[] = [[178, 174], [200, 184], [222, 174]]
  g.line(dimple, C.goldDark, 6, { smooth: true })
  g.limb([[200, 178], [197, 146], [210, 110]], 13, C.trunk)
  leaf(g, 199, 146, 100, -2.6)
}

function tag(g: Pen) {
  g.poly([[0, -24], [24, -48], [166, -48], [166, 48], [24, 48], [0, 24]], '#fff4d8', { lw: 5.5 })
  g.line([[150, -40], [150, 40]], '#ead9b0', 6)
  g.circle(18, 0, 10, C.gold, { lw: 4 })
  g.circle(18, 0, 4.5, HOLLOW, FLAT)
  handwriting(g, 'For the', 92, -16, 32, TAG_INK)
  handwriting(g, 'fairest', 92, 20, 34, TAG_INK)
}

/** Words centred on (x, y) whose letters bob and tip a little, the same way every time. */
export function handwriting(g: Pen, text: string, x: number, y: number, size: number, color: string) {
  const { ctx } = g
  const r = seeded(text.length * 31 + 7)
  ctx.save()
  ctx.font = `600 ${size}px "Fredoka", sans-serif`
  ctx.textAlign = 'center'
  ctx.textBaseline = 'middle'
  ctx.fillStyle = color
  let left = x - ctx.measureText(text).width / 2
  for (const letter of text) {
    const { width } = ctx.measureText(letter)
    const bob = (r() - 0.5) * size * 0.14
    const rot = (r() - 0.5) * 0.26
    g.at(left + width / 2, y + bob, () => ctx.fillText(letter, 0, 0), { rot })
    left += width
  }
  ctx.restore()
}
