// Wrapping papers: one small picture over and over, in staggered rows or strewn about.
import { TAU } from '../../../../core/numbers'
import type { ScenePainter } from '../../../painter'
import { blossom, heart, leaf, star } from '../../../scenery/buildings'
import { strewn } from '../props'

const WHITE = '#ffffff'

export function hearts(s: ScenePainter) {
  s.sky('#ffc9dc', '#ffdce8')
  s.scatter(150, 120, (x, y, row, column) => {
    if ((row + column) % 3 === 0) return heart(s, x, y, 38, WHITE, { alpha: 0.85 })
    heart(s, x, y, 56, '#ffb0cb', { line: 2.5, edge: '#fa9dbe' })
    s.arc(x - 10, y - 4, 8, 8, 1.02 * Math.PI, 1.45 * Math.PI, WHITE, 3, { alpha: 0.7 })
  })
}

export function stars(s: ScenePainter) {
  s.sky('#a9d6ff', '#cfe8ff')
  s.scatter(160, 130, (x, y, row, column) => {
    const rot = -Math.PI / 2 + ((3 * row + column) % 5) * 0.25
    if ((row + column) % 2) star(s, x, y, 20, WHITE, { rot })
    else star(s, x, y, 32, '#fff3a8', { rot })
  })
}

export function rainbows(s: ScenePainter) {
  const bows = [[54, '#ff9f9f'], [43, '#ffd08a'], [32, '#a9e8a0'], [21, '#9fd6ff']] as const
  s.fill('#fff8ea')
  s.scatter(220, 150, (x, y) => {
    for (const [radius, color] of bows) s.arc(x, y + 26, radius, radius, Math.PI, TAU, color, 10)
  })
}

export function flowers(s: ScenePainter) {
  const petals = ['#ff9fc0', '#ffb86a', '#b99cff', '#7fc8ff', '#ff8f84']
  s.sky('#fff3c9', '#fffae6')
  s.scatter(170, 140, (x, y, row, column) =>
    blossom(s, x, y, (row + column) % 2 ? 36 : 25, petals[(2 * row + column) % 5], '#fff3a8'),
  )
}

export function clouds(s: ScenePainter) {
  s.sky('#8fd3ff', '#cfeeff')
  s.scatter(300, 170, (x, y, row, column) =>
    s.cloud(x, y + 34, (row + column) % 2 ? 0.92 : 0.64, WHITE, { alpha: 0.85 }),
  )
}

export function bubbles(s: ScenePainter) {
  s.sky('#8fe0da', '#d3f7f1')
  for (const [i, [x, y]] of strewn(s, 46).entries()) {
    const r = s.range(14, 54)
    s.circle(x, y, r, WHITE, { alpha: 0.3 })
    // The soap's sheen, which also keeps a bubble from fading into the pale foot of the paper.
    s.arc(x, y, 0.88 * r, 0.88 * r, -0.1, 0.55 * Math.PI, i % 2 ? '#ffb3e6' : '#8fc4ff', 0.13 * r, { alpha: 0.45 })
    s.circle(x, y, r, null, { line: 3, edge: WHITE, alpha: 0.7 })
    s.arc(x, y, 0.66 * r, 0.66 * r, 1.1 * Math.PI, 1.5 * Math.PI, WHITE, 4, { alpha: 0.85 })
  }
}

export function leaves(s: ScenePainter) {
  s.sky('#c9f0c0', '#e3f8dc')
  for (const [x, y] of strewn(s, 60, -20)) {
    const [length, turn] = [s.range(50, 110), s.range(0, TAU)]
    const green = s.pick(['#8fd88a', '#a6e09a', '#7fcf8a', '#b6e8a8'])
    const [footX, footY] = [x - (length / 2) * Math.cos(turn), y - (length / 2) * Math.sin(turn)]
    leaf(s, footX, footY, length, turn, green, { line: 0 })
    s.placed(footX, footY, { turn, size: length / 100 }, L => stalkAndRibs(s, s.edge(green, 0.14), L(2)))
  }
}

/** For a leaf 100 long that points right. */
function stalkAndRibs(s: ScenePainter, color: string, width: number) {
  s.line([[16, 0], [-2, 0], [-16, 4]], color, 4.5, { smooth: true })
  for (const [along, out] of [[24, 13], [42, 14], [60, 10]])
    s.line([[along + out, -out], [along, 0], [along + out, out]], color, width)
}

export function confetti(s: ScenePainter) {
  s.fill('#fffaf2')
  for (const [x, y] of strewn(s, 170)) {
    const color = s.pick(['#ff6b6b', '#ffd23f', '#59d86b', '#4db8ff', '#b98cff', '#ff8fd0', '#ffa13d'])
    const kind = s.r()
    s.placed(x, y, { turn: s.range(0, TAU), alpha: 0.85 }, () => {
      if (kind < 0.45) s.rect(-9, -5, 18, 10, color, { radius: 2 })
      else if (kind < 0.75) s.circle(0, 0, 7, color)
      else s.arc(0, 0, 12, 12, 0, 1.2 * Math.PI, color, 5)
    })
  }
}
