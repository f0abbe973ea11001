// Snowy peaks, and the volcano that smokes or erupts.
import { C, CX, darker, FLAT, GROUND, type Lump, lighter, type Pen, type Point, peak, puff, shaped } from '../kit'
import { SMOKE } from './props'

const CINDER = '#8a6a5c'
const LAVA = '#ff6a1f'

const FOOTHILLS: Lump[][] = [
  [[70, 412, 16], [94, 408, 20], [120, 414, 14]],
  [[352, 412, 15], [378, 406, 22], [404, 412, 16]],
]

const CRACK = { lw: 4, alpha: 0.3 }

export function mountain(g: Pen) {
  peak(g, '#8f96b8', {
    outline: [
      [80, GROUND], [122, 346], [158, 300], [182, 226], [214, 166], [236, 92], [264, 34],
      [288, 80], [318, 132], [340, 200], [384, 264], [408, 340], [460, GROUND],
    ],
    shade: [[264, 34], [276, 112], [258, 186], [288, 262], [270, 336], [300, 440], [480, 440], [480, 34]],
    snowLine: [[150, 242], [222, 182], [240, 222], [262, 154], [292, 218], [316, 168], [370, 212]],
  }, '#6d7499')
  ribs(g, 'M236 214 L198 300 L226 270 L208 380 L252 262 Z M318 216 L338 300 L352 262 L404 390 L368 262 Z')
  g.path('M266 284 L256 306 L265 328 M244 350 L256 374 L248 396', null, CRACK)

  peak(g, '#abb2ce', {
    outline: [
      [22, GROUND], [58, 362], [76, 308], [104, 266], [128, 214], [152, 252], [172, 306], [212, 356], [248, GROUND],
    ],
    shade: [[128, 214], [138, 268], [124, 320], [148, 372], [140, 440], [280, 440], [280, 214]],
    snowLine: [[40, 332], [102, 286], [124, 322], [144, 276], [194, 316]],
  }, '#858cb0')
  ribs(g, 'M98 318 L72 384 L96 360 L100 404 L116 330 Z')
}

/** Edges of rock that stand out from a slope. */
const ribs = (g: Pen, edges: string) => g.path(edges, '#5d648c', { lw: 0, alpha: 0.4 })

export function volcano(g: Pen, look: string) {
  const erupting = look === 'erupt'

  if (!erupting) {
    puff(g, [[234, 140, 20], [256, 146, 14]], SMOKE, { lw: 5 })
    puff(g, [[262, 94, 16], [280, 99, 11]], SMOKE, { lw: 5 })
  }

  shaped(g, 'M26 420 Q160 340 194 180 H286 Q320 340 454 420 Z', CINDER, () => {
    g.path('M264 180 Q280 340 344 424 H460 V180 Z', darker(CINDER, 0.1), FLAT)
    g.path('M20 430 Q150 340 190 176 L216 180 Q196 330 96 430 Z', lighter(CINDER, 0.08), FLAT)
    g.path(`M180 170 H300 V216 Q286 202 274 222 Q260 204 244 224 Q226 206 212 222 Q200 206 180 218
      Z`, '#5f463e', FLAT) // scorched
    if (erupting) lavaStreams(g)
    else g.path('M214 204 Q204 284 160 352 M242 210 Q248 290 232 372 M270 204 Q284 280 322 338', null, CRACK)
  })

  for (const bush of FOOTHILLS) puff(g, bush, C.leaf, { lw: 5, floor: GROUND })
  g.ellipse(CX, 180, 48, 13, erupting ? '#ffb02e' : '#c8402a', { lw: 6 })
  if (erupting) fountain(g)
}

function lavaStreams(g: Pen) {
  const left: Point[] = [[212, 184], [202, 240], [180, 286], [166, 330]]
  const middle: Point[] = [[CX, 186], [246, 252], [232, 320], [242, 388]]
  const right: Point[] = [[268, 184], [280, 246], [296, 296], [324, 352]]
  g.limb(left, 15, LAVA, { lw: 5 })
  g.limb(right, 16, LAVA, { lw: 5 })
  g.limb(middle, 17, LAVA, { lw: 5 })
  for (const stream of [middle, right]) g.line(stream.slice(0, 3), C.gold, 5, { smooth: true })
}

function fountain(g: Pen) {
  const spout: Point[] = [
    [216, 194], [198, 128], [156, 72], [212, 90], [CX, 26], [270, 86], [324, 64], [284, 126], [264, 194],
  ]
  const core: Point[] = [
    [230, 194], [218, 138], [196, 106], [226, 116], [CX, 72], [256, 114], [286, 100], [264, 138], [250, 194],
  ]
  g.clip('M0 0 H480 V180 H288 A48 13 0 0 1 192 180 H0 Z', () => {
    g.blob(spout, LAVA, { tension: 0.85 })
    g.blob(core, C.gold, { lw: 0, tension: 0.85 })
  })
  g.path('M192 180 A48 13 0 0 0 288 180', null, { lw: 6 })

  for (const [x, y, r] of [[118, 104, 13], [142, 156, 9], [184, 36, 8], [362, 96, 12], [338, 150, 10]]) {
    g.circle(x, y, r, LAVA, { lw: 4.5 })
    g.circle(x - 0.2 * r, y - 0.2 * r, 0.36 * r, C.gold, FLAT)
  }
}
