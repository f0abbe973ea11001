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
    outline: [[72, GROUND], [264, 34], [458, GROUND]],
    shade: [[264, 34], [470, 430], [330, 430], [346, 338], [300, 252], [308, 190]],
    snowLine: [[180, 170], [216, 140], [238, 174], [264, 136], [292, 176], [316, 142], [350, 172]],
  })
  g.path('M238 212 L224 246 L230 262 L212 300 M230 262 L246 280 M272 306 L278 336 L270 352 L284 390', null, CRACK)

  peak(g, '#a9b0cc', {
    outline: [[22, GROUND], [128, 216], [246, GROUND]],
    shade: [[128, 216], [256, 430], [170, 430], [178, 372], [146, 322]],
    snowLine: [[80, 270], [108, 288], [128, 264], [150, 288], [178, 266]],
  }, '#8f96b8')
}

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
