// The long fall down the rabbit hole, past cupboards and bookshelves, to a heap of dry leaves.
import { W } from '../../../../core/config'
import type { ScenePainter } from '../../../painter'
import {
  block, bookcase, box, lantern, oval, picture, plump, pool, SIDES, shelf, solid, strokes, stud, vignette,
} from '../../../scenery/buildings'
import { clockFace } from '../../../scenery/fairytale'
import { clump, leaves, ribbon } from '../../../scenery/nature'
import { GOLD } from '../props'

const EARTH = '#a57852'
const FAR_EARTH = '#8a6046'
const BRASS = '#c9973f'
const ROOT = '#5a3a28'
const DRY_LEAVES = ['#e0a050', '#c97a3a', '#e9c24a']

export function rabbitHole(s: ScenePainter) {
  s.blend(['#7a5640', FAR_EARTH, '#6a4634'])
  // Layers of earth run round the shaft: they bend up above our eyes and down below them.
  for (let i = 0; i < 10; i++) {
    const y = 40 + 66 * i
    const bend = 0.26 * (y - 330)
    s.line([[250, y - bend], [400, y + 0.4 * bend], [640, y + bend], [880, y + 0.4 * bend], [1030, y - bend]], s.shade(FAR_EARTH, i % 2 ? -0.14 : 0.1), 15, { smooth: true, alpha: 0.7 })
  }
  s.speckle(90, '#5a3a28', { x0: 290, x1: 990, alpha: 0.25 })
  const round = s.ctx.createLinearGradient(290, 0, 990, 0)
  for (const [at, dark] of [[0, 0.7], [0.28, 0.18], [0.5, 0], [0.72, 0.18], [1, 0.7]]) round.addColorStop(at, `rgba(40,20,12,${dark})`)
  s.rect(250, 0, 780, 720, round)
  pool(s, 640, -60, 560, 320, '255,240,200', 0.75)
  daylight(s)

  shelf(s, 520, 260, 240, { colors: ['#ff9a3c', '#ffd23f', '#e0584a'] })
  s.line([[640, -10], [640, 80]], '#4a3a2a', 4)
  lantern(s, 640, 80, 1.1)
  bookcase(s, 470, 520, 120, 150, { wood: '#8a5a35', shelves: 3 })
  clockFace(s, 780, 400, 34, 10, 10, { rim: BRASS })

  for (const dir of SIDES) s.about(W / 2, 0, { dir }, () => shaftSide(s))
  cupboard(s)
  picture(s, 70, 330, 140, 110, { kind: 'hills', frame: BRASS })
  map(s)
  clockFace(s, 1140, 120, 52, 3, 0, { rim: GOLD })
  bookcase(s, 1060, 450, 180, 220, { wood: '#a8713f', shelves: 3 })
  for (const [x, y, r] of [[250, 300, 14], [40, 460, 10], [270, 640, 12], [1264, 300, 12], [1030, 660, 14], [1250, 470, 9], [20, 280, 9]])
    plump(s, oval(x, y, 1.4 * r, r), '#b98a62', 3, { line: 2.5, edge: FAR_EARTH })
  picture(s, 1090, 520, 120, 100, { kind: 'flower', frame: BRASS })

  tumbling(s, 408, 330, 0.6, () => marmalade(s))
  tumbling(s, 830, 230, -0.5, () => {
    s.circle(0, -28, 6, null, { line: 3, edge: GOLD })
    clockFace(s, 0, 0, 22, 7, 25, { rim: '#c8584a' })
  })
  leaves(s, 16, DRY_LEAVES, { x0: 340, x1: 940, y0: 120, y1: 560, size: [9, 14] })

  for (const [x, l] of [[380, 90], [470, 50], [720, 70], [880, 110], [940, 60]]) {
    ribbon(s, [[x, -10, 13], [x + 10, l / 2, 7], [x - 6, l, 2]], ROOT, { line: 0 })
    ribbon(s, [[x + 8, 0.3 * l, 5], [x + 22, 0.46 * l, 3], [x + 25, 0.72 * l, 1]], ROOT, { line: 0 })
    ribbon(s, [[x + 4, 0.14 * l, 5], [x - 11, 0.3 * l, 3], [x - 15, 0.5 * l, 1]], ROOT, { line: 0 })
  }
  leafHeap(s)
  vignette(s, '40,20,10', 0.45, 0.45)
}

/** The hole in the meadow, far above. */
function daylight(s: ScenePainter) {
  s.ellipse(640, -6, 176, 56, '#bfe9ff', { line: 9, edge: '#7a5638' })
  s.ellipse(640, -22, 130, 40, '#effaff')
  for (let i = 0; i <= 20; i++) {
    const a = (Math.PI * i) / 20
    const [x, y] = [640 + 178 * Math.cos(a), -6 + 58 * Math.sin(a)]
    s.shape([[x - 8, y - 3], [x + 8, y - 3], [x + 5 * Math.cos(a) + 3 * Math.sin(5 * i), y + 15 + 5 * Math.sin(3 * i)]], i % 2 ? '#6fae4f' : '#8cc763')
  }
}

/** The left one. */
function shaftSide(s: ScenePainter) {
  s.line([[340, -10], [300, 360], [340, 730]], '#3a2418', 44, { smooth: true, alpha: 0.22 })
  solid(s, ctx => {
    ctx.moveTo(-10, -10)
    ctx.lineTo(330, -10)
    ctx.quadraticCurveTo(250, 360, 330, 730)
    ctx.lineTo(-10, 730)
    ctx.closePath()
  }, EARTH, () => {
    for (let i = 0; i < 7; i++) {
      const y = 60 + 104 * i
      ribbon(s, [[-10, y + 30, 26], [120, y + 20, 14 + 10 * (i % 3)], [230, y - 2, 20], [340, y - 30, 8]], s.shade(EARTH, i % 2 ? -0.07 : 0.07), { line: 0 })
      for (const [dx, dy, r] of [[0, 0, 4], [13, 8, 2.5], [-9, 13, 2]]) s.circle(246 + 11 * (i % 3) + dx, y + 34 + dy, r, FAR_EARTH)
    }
    s.line([[322, -10], [282, 360], [322, 730]], s.shade(EARTH, 0.16), 8, { smooth: true })
  }, { line: 5, edge: '#7a5638' })
}

function cupboard(s: ScenePainter) {
  s.rect(48, 80, 170, 190, '#3a2418', { radius: 6, alpha: 0.22 })
  block(s, 40, 70, 170, 190, '#b98552', { line: 4, radius: 6 })
  s.rect(52, 84, 70, 162, '#4a3428')
  s.clip(box(52, 84, 70, 162), () => shelf(s, 60, 150, 70, { colors: ['#ff9a3c'] }))
  for (let i = 0; i < 4; i++) s.rect(62, 238 - 7 * i, 50, 6, '#f4fbff', { radius: [0, 0, 6, 6], line: 1.5, edge: '#7fa8d9' })
  s.rect(52, 84, 146, 162, null, { line: 3, edge: '#8a5a35' })
  block(s, 122, 84, 76, 162, '#c99a6a', { edge: '#8a5a35' })
  for (const y of [98, 172]) s.rect(140, y, 44, 60, '#bd8d5c', { line: 2, edge: '#a8713f', radius: 4 })
  stud(s, 130, 166, 5, GOLD)
}

function map(s: ScenePainter) {
  s.rect(36, 507, 200, 130, '#3a2418', { radius: 4, alpha: 0.22 })
  s.rect(30, 500, 200, 130, '#f4e6c4', { line: 3, edge: '#c9b08a', radius: 4 })
  for (const [x, y, r] of [[90, 550, 40], [170, 590, 34], [150, 540, 16]])
    s.blob([[-1, 0], [-0.6, -0.5], [-0.1, -0.4], [0.5, -0.6], [1, -0.1], [0.6, 0.25], [0.3, 0.6], [-0.2, 0.4], [-0.7, 0.5]].map(([dx, dy]) => [x + dx * r, y + dy * r]), '#9fd08a', { line: 2, edge: '#7aa86a' })
  s.line([[60, 610], [110, 580], [140, 600], [190, 560]], '#c8584a', 3, { dash: [8, 6] })
  strokes(s, [[190, 547, 202, 559], [202, 547, 190, 559]], '#c8584a', 3)
  for (const x of [40, 220]) stud(s, x, 510, 4, BRASS)
}

/** Something on its way down, with the rush of air above it. */
function tumbling(s: ScenePainter, x: number, y: number, turn: number, draw: () => void) {
  strokes(s, [[x - 16, y - 66, x - 16, y - 42], [x + 2, y - 84, x + 2, y - 48], [x + 20, y - 64, x + 20, y - 44]], '#fff0c8', 3, 0.4)
  s.placed(x, y, { turn }, draw)
}

function marmalade(s: ScenePainter) {
  s.rect(-18, -24, 36, 48, '#f4fbff', { line: 2.5, edge: '#9fb6c9', radius: 8 })
  s.rect(-15, -10, 30, 31, '#ff9a3c', { radius: [2, 2, 6, 6] })
  s.ellipse(0, 6, 10, 7, '#fff6e6')
  s.circle(0, 6, 4, '#ff9a3c')
  block(s, -19, -30, 38, 9, BRASS, { line: 2, radius: 3 })
}

function leafHeap(s: ScenePainter) {
  const colors = [...DRY_LEAVES, '#b06a34']
  const heap = [[200, 720, 140, 60], [420, 690, 170, 66], [640, 680, 200, 70], [860, 690, 170, 66], [1080, 720, 140, 60]] as const
  clump(s, heap, '#c98a4a', { line: 4, edge: '#9a6236' })
  // Leaves all along its top, or it would pass for sand.
  for (const [x, y, rx, ry] of heap)
    for (let i = 0; i <= 12; i++) {
      const a = Math.PI * (1.12 + 0.063 * i)
      const [lx, ly] = [x + Math.cos(a) * rx, y + Math.sin(a) * ry]
      leaves(s, 2, colors, { x0: lx - 8, x1: lx + 8, y0: ly, y1: ly + 20, size: [13, 19] })
    }
  leaves(s, 60, colors, { x0: 220, x1: 1060, y0: 640, y1: 712, size: [10, 16], flat: true })
  for (const [x, y, turn] of [[300, 680, -0.3], [520, 660, 0.2], [760, 664, -0.15], [960, 684, 0.35]])
    s.placed(x, y, { turn }, () => {
      s.line([[-50, 0], [-6, -3], [50, 0]], '#6a4630', 7)
      s.line([[6, -3], [30, -17]], '#6a4630', 4.5)
    })
}
