// The open storybook: its first page in the morning and its last at sunset.
import type { ScenePainter } from '../../../painter'
import { battlements, pool, sparkle, tower, wideningBand } from '../../../scenery/buildings'
import { storyBook, words } from '../../../scenery/fairytale'
import { birds, farTree, land, ridge } from '../../../scenery/nature'
import { grit } from '../props'

/** The middles of the two pages. */
const [LEFT, RIGHT] = [362, 918]

interface StoryLand {
  sky: readonly string[]
  sun: readonly [x: number, y: number, color: string]
  far: string
  mid: string
  near: string
  road: string
  roofs: readonly [middle: string, sides: string]
  /** Whether the castle's windows glow. */
  lit?: boolean
}

export function onceUponATime(s: ScenePainter) {
  starryDark(s, '#27286b', '#3d3f98')
  storyBook(s, () => {
    storyLand(s, {
      sky: ['#fdf6dc', '#fbeec6', '#f9e2a6'], sun: [330, 400, '#ffe08a'],
      far: '#c8dda2', mid: '#a9cf85', near: '#8fc26a', road: '#f3e0b4', roofs: ['#5b8fd8', '#e0584a'],
    })
    birds(s, [[520, 300, 0.8], [574, 326, 0.6], [760, 290, 0.7]], '#b0926a')
    s.flowers(7, { x0: 110, x1: 470, y0: 560, y1: 622, colors: ['#e8788a', '#ffffff', '#f2b84b'] })
    s.flowers(7, { x0: 820, x1: 1170, y0: 560, y1: 622, colors: ['#e8788a', '#ffffff', '#7fa8d9'] })
    // A dark edge would clot the red letters and fill their holes.
    words(s, 'Once upon', LEFT, 186, 78, { cap: '#3f6fb0', edge: '#ffffff' })
    words(s, 'a time', RIGHT, 186, 78, { edge: '#ffffff' })
  })
}

export function theEnd(s: ScenePainter) {
  starryDark(s, '#2c1f52', '#4d2f6e')
  storyBook(s, () => {
    storyLand(s, {
      sky: ['#3d3384', '#8a4f9a', '#f08f7a', '#ffd9a0'], sun: [330, 410, '#fff1a8'],
      far: '#8f7fb5', mid: '#6f9480', near: '#5f9a62', road: '#ecd6a6', roofs: ['#c8324a', '#3f6fb0'], lit: true,
    })
    for (const [x, y, r] of [
      [150, 150, 9], [560, 130, 7], [250, 300, 6], [716, 150, 8],
      [1130, 160, 9], [1080, 300, 6], [780, 320, 5], [470, 330, 5],
    ]) sparkle(s, x, y, r, '#fff6c4')
    words(s, 'The', LEFT, 192, 100, { color: '#fff6e0', cap: '#ffd23f', edge: '#2c1f52' })
    words(s, 'End', RIGHT, 192, 100, { color: '#fff6e0', cap: '#ffd23f', edge: '#2c1f52' })
  }, { cover: '#3f6fb0', ribbon: '#e0584a' })
}

function starryDark(s: ScenePainter, above: string, below: string) {
  s.sky(above, below)
  s.stars(70, { y1: s.H, color: '#ffe98a', big: 0.3 })
}

/** The land printed across both pages: three ridges, and a road down from the castle on the farthest. */
function storyLand(s: ScenePainter, { sky, sun: [sunX, sunY, sun], far, mid, near, road, roofs, lit = false }: StoryLand) {
  s.blend(sky, 60, 480)
  pool(s, sunX, sunY, 200, 200, '255,246,190', 0.8)
  s.circle(sunX, sunY, 46, sun)
  land(s, ridge([[60, 452], [300, 410], [560, 450], [800, 432], [960, 418], [1220, 442]]), far, { line: 3 })

  for (const x of [910, 1010]) tower(s, x, 426, 30, 70, { roof: roofs[1], windows: 1, stone: '#ebe6f5', lit })
  tower(s, 960, 424, 40, 92, { roof: roofs[0], windows: 0, stone: '#f4f0fa', flag: '#ffd23f' })
  s.rect(955, 354, 10, 19, lit ? '#ffe68a' : '#5d5a82', { radius: [5, 5, 1, 1], line: 2.5, edge: '#a8a2c0' })
  battlements(s, 922, 998, 428, 36, '#ebe6f5', { tooth: 10, gap: 8, rise: 8 })
  s.rect(949, 407, 18, 21, lit ? '#ffe08a' : '#8a5a35', { radius: [9, 9, 0, 0], line: 2, edge: '#a8a2c0' })

  land(s, ridge([[60, 486], [330, 452], [640, 484], [960, 456], [1220, 480]]), mid, { line: 3 })
  for (const [x, y, h, kind] of [
    [150, 472, 84, 'round'], [220, 466, 60, 'round'], [470, 468, 56, 'round'],
    [1100, 466, 90, 'poplar'], [1146, 470, 66, 'poplar'],
  ] as const) farTree(s, x, y + 4, h, s.edge(mid, 0.12), { trunk: s.edge(mid, 0.3), kind })
  land(s, ridge([[60, 532], [380, 508], [700, 526], [1000, 506], [1220, 522]]), near, { line: 4 })

  wideningBand(s, [[957, 428, 11], [938, 437, 15], [860, 462, 22], [720, 492, 38], [610, 530, 70], [650, 590, 124], [640, 670, 200]], road, { line: 3 })
  grit(s, [[612, 542, 5], [672, 596, 7], [604, 614, 8]], road)
}
