// The castle's wall, and the two ways through it: a gatehouse and a drawbridge.
import {
  arch, BADGES, C, CX, chain, cut, cutOut, FLAT, GROUND, HOLLOW, IRON, lerp, type Pen, panel, shaped, type Tracer,
  traceArch, wash,
} from '../../kit'
import { seam } from '../props'
import { banner, smallShield } from './props'
import { gateSurround, joiningTeeth, masonry, parapet, portcullis, STRAP, slit } from './stonework'

/** The top of the parapet's band on every length of wall. */
const WALL_TOP = 206

/** Where the drawbridge's wall ends, behind the moat. */
const SILL = 326

/** Where the left chain leaves the wall. */
const CHAIN_HOLE = 154

export function wall(g: Pen) {
  masonry(g, 28, WALL_TOP, 424, 469, { shade: false })
  for (const x of [134, 346]) slit(g, x, 270, 54)
  parapet(g, 28, WALL_TOP, 424, joiningTeeth(28, 424, 5))
  banner(g, CX, 258, 66, 78, C.red, BADGES.lion, 0.27)
}

/** The way through it is a real hole: whoever stands behind shows between the bars. */
export function gatehouse(g: Pen, look: string) {
  masonry(g, 148, 150, 184, 21, { shade: false })
  parapet(g, 148, 150, 184, 4)
  gateSurround(g, GROUND, 162, 208)

  for (const cx of [90, 390]) {
    masonry(g, cx - 58, 112, 116, cx)
    parapet(g, cx - 58, 112, 116, 3, 8)
    slit(g, cx, 172, 48)
  }
  smallShield(g, 90, 306, 0.22, C.red, BADGES.lion)
  smallShield(g, 390, 306, 0.22, C.blue, BADGES.tower)

  const way: Tracer = ctx => traceArch(ctx, CX, 422, 132, 188)
  cutOut(g, way)
  shaped(g, way, null, () => portcullis(g, 186, 294, 220, look === 'open' ? 262 : GROUND - 14))
}

export function drawbridge(g: Pen, look: string) {
  masonry(g, 40, WALL_TOP, 400, 181, { shade: false, foot: SILL, plinth: false })
  parapet(g, 40, WALL_TOP, 400, joiningTeeth(40, 400, 5))
  gateSurround(g, SILL, 124, 88)
  arch(g, CX, SILL, 98, 76, HOLLOW)
  for (const x of [CHAIN_HOLE, 480 - CHAIN_HOLE]) g.circle(x, 254, 10, HOLLOW, { lw: 5 })
  moatAndBanks(g)

  if (look === 'up') raisedBridge(g)
  else loweredBridge(g)
  g.rect(176, SILL - 7, 128, 12, 6, IRON, { lw: 4.5 }) // hinge
}

/** The moat runs on past the wall. The bridge comes down on the near bank. */
function moatAndBanks(g: Pen) {
  const land = `M18 352 C12 326 34 ${SILL - 6} 66 ${SILL - 6} H414 C446 ${SILL - 6} 468 326 462 352
    C470 384 474 420 430 420 H50 C6 420 10 384 18 352 Z`
  const water = 'M-20 338 H500 V384 Q440 376 392 388 Q320 378 240 390 Q160 378 92 388 Q40 376 -20 384 Z'
  shaped(g, land, C.leaf, () => {
    shaped(g, water, C.water, outline => {
      g.rect(0, 368, 480, 40, 0, '#3fb0f0', wash(0.6))
      g.path(outline, null, { lw: 14, ink: C.leafDark })
    }, FLAT)
    for (const [x, y] of [[50, 356], [104, 364], [404, 360]]) {
      g.path('M-16 0 Q-8 -7 0 0 Q8 7 16 0', null, { x, y, lw: 4.5, ink: C.white })
    }
  })
}

function loweredBridge(g: Pen) {
  const board = (k: number) => [[lerp(191, 289, k), SILL], [lerp(132, 348, k), 404]] as const
  g.rect(132, 400, 216, 20, 4, C.woodDark) // the deck is as thick as a beam
  cut(g, [[191, SILL], [289, SILL], [348, 404], [132, 404]], C.wood, () => {
    for (const k of [0.2, 0.4, 0.6, 0.8]) seam(g, ...board(k), 0.4, 4)
    g.rect(130, 352, 220, 10, 0, STRAP, { lw: 4 })
  })
  g.mirror(CX, () => {
    chain(g, [[CHAIN_HOLE, 254], [143, 391]])
    g.circle(142, 398, 9, IRON, { lw: 4.5 })
  })
}

function raisedBridge(g: Pen) {
  g.mirror(CX, () => chain(g, [[CHAIN_HOLE, 254], [184, 254]]))
  panel(g, 176, 234, 128, SILL - 234, 8, C.wood, () => {
    for (const x of [201, 227, 253, 279]) seam(g, [x, 236], [x, SILL], 0.35, 3.5)
  })
  for (const y of [266, 300]) g.rect(176, y, 128, 12, 0, STRAP, { lw: 4.5 })
  for (const x of [190, 290]) g.circle(x, 254, 7, IRON, { lw: 4 })
}
