// The half-timbered houses round a castle.
import type { Ctx } from '../../../core/canvas'
import { shine } from '../nature'
import { door, path } from '../buildings'
import { snowOn } from '../buildings/roofing'
import type { MaybeColor, ScenePainter } from '../../painter'
import { type EmblemKind, emblem } from './heraldry'
import { BEAM, BLUE, IRON } from './palette'
import { gableEnd, longRoof, smokestack } from './roofs'
import { type Frame, frameBeam } from './timbers'

const LIT = '#ffe68a'

/** A lattice window that fills the box. */
export function leaded(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  { glass = '#bfe3f2', frame = BEAM, line = 4 }: { glass?: string; frame?: string; line?: number } = {},
) {
  const box = (ctx: Ctx) => ctx.roundRect(x, y, w, h, 2)
  path(s, box, glass)
  s.clip(box, () => {
    s.shape(
      [
        [x, y],
        [x + 0.9 * w, y],
        [x, y + 0.9 * w],
      ],
      '#ffffff',
      { alpha: 0.3 },
    )
    const step = Math.max(9, w / 3)
    path(
      s,
      ctx => {
        for (let at = x - h; at < x + w + h; at += step) {
          ctx.moveTo(at, y)
          ctx.lineTo(at + h, y + h)
          ctx.moveTo(at, y + h)
          ctx.lineTo(at + h, y)
        }
      },
      null,
      { line: 1.5, edge: frame, alpha: 0.55 },
    )
  })
  path(s, box, null, { line, edge: frame })
}

export interface TimberHouseOptions {
  /** The wall between the timbers, and the timbers. */
  plaster?: string
  beam?: string
  roof?: string
  /** The roof shows its pointed end, or its long side. */
  gable?: boolean
  /** No colour, no door. */
  doorColor?: MaybeColor
  /** Where the door is, as a share of the width. */
  doorAt?: number
  lit?: boolean
  glass?: string
  chimney?: boolean
  smoke?: boolean
  /** A ground floor of stone. */
  stone?: MaybeColor
  sign?: EmblemKind | '' | null
  signColor?: string
  snow?: boolean
  line?: number
  /** How far the upper storey juts out on either side. */
  jetty?: number
}

/** A timber-framed house standing on y; x is the left side of its ground floor, and h reaches up to the eaves. */
export function timberHouse(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  {
    plaster = '#fff3dc',
    beam = BEAM,
    roof = '#c9684a',
    gable = true,
    doorColor = '#8a5a35',
    doorAt = 0.5,
    lit = false,
    glass = '#bfe3f2',
    chimney = true,
    smoke = false,
    stone = null,
    sign = null,
    signColor = BLUE,
    snow = false,
    line = 4,
    jetty = 10,
  }: TimberHouseOptions = {},
) {
  const low = 0.46 * h
  const eaves = y - h
  const [left, right] = [x - jetty, x + w + jetty]
  const thick = Math.max(4, 0.034 * w)
  const frame: Frame = {
    s,
    beam,
    thick,
    line: Math.min(line, 2.5),
    pane: (px, py, pw, ph) => {
      if (lit) shine(s, px + pw / 2, py + ph / 2, 1.3 * pw, LIT, 0.5)
      leaded(s, px, py, pw, ph, { glass: lit ? LIT : glass, frame: beam, line: Math.min(line, 0.6 * thick) })
    },
  }

  if (chimney) {
    // On the right, unless the picture ends before it.
    const across = gable ? 0.72 : 0.68
    smokestack(s, x + (x + (across + 0.1) * w > s.W ? 0.9 - across : across) * w, eaves - 0.6 * w, w, s.edge(roof, 0.14), { smoke, snow, line })
  }
  const under = { plaster, roof, snow, line }
  if (gable) gableEnd(frame, left, right, eaves, 0.62 * w, under)
  else longRoof(s, left, right, eaves, 0.4 * w, under)
  upperStorey(frame, left, right, eaves, y - low, plaster)

  // downstairs
  const wall = stone || plaster
  s.rect(x, y - low, w, low, wall)
  s.rect(x + 0.8 * w, y - low, 0.2 * w, low, s.edge(wall, 0.05))
  if (stone) courses(s, x, y, w, low, stone)
  else s.rect(x, y - 0.1 * low, w, 0.1 * low, s.edge(wall, 0.09))
  s.rect(x, y - low, w, thick + 0.14 * low, '#1b1035', { alpha: 0.12 }) // under the upper storey
  for (const px of [x, x + w - thick]) frameBeam(frame, [px + thick / 2, y - low], [px + thick / 2, y])
  const middle = x + w * doorAt
  if (doorColor)
    door(s, middle, y, Math.min(64, 0.26 * w), 0.8 * low, doorColor, { arch: true, knob: '#ffe08a' })
  if (!doorColor || w > 150) {
    const half = Math.min(64, 0.26 * w) / 2
    const [from, to] = !doorColor ? [x, x + w] : doorAt <= 0.5 ? [middle + half, x + w] : [x, middle - half]
    const [pw, ph] = [Math.min(0.2 * w, 0.56 * (to - from)), 0.36 * low]
    const [px, py] = [(from + to - pw) / 2, y - 0.72 * low]
    frame.pane(px, py, pw, ph)
    s.rect(px - 5, py + ph + 1, pw + 10, Math.max(4, 0.7 * thick), beam, { line: frame.line, radius: 2 })
  }
  frameBeam(frame, [left - 2, y - low], [right + 2, y - low], 1.3)
  if (snow) snowOn(s, left - 3, y - low - 0.65 * thick, right - left + 6, 0.9 * thick + 2)
  if (sign) signboard(s, right, eaves + 0.2 * (h - low), signColor, sign)
}

function upperStorey(
  frame: Frame,
  left: number,
  right: number,
  eaves: number,
  floor: number,
  plaster: string,
) {
  const { s, thick } = frame
  const [w, h] = [right - left, floor - eaves]
  s.rect(left, eaves, w, h, plaster)
  s.rect(left + 0.8 * w, eaves, 0.2 * w, h, s.edge(plaster, 0.05))
  s.rect(left, eaves, w, thick + 0.1 * h, '#1b1035', { alpha: 0.12 }) // under the eaves
  const panels = Math.max(3, Math.round(w / 64))
  const step = (w - thick) / panels
  const windows = panels < 4 ? [1] : [1, panels - 2]
  const [top, foot] = [eaves + thick, floor - thick / 2]
  for (let i = 0; i < panels; i++) {
    const [from, to] = [left + i * step + thick, left + (i + 1) * step]
    if (windows.includes(i)) {
      const ph = 0.56 * (foot - top)
      frame.pane(from + 0.1 * step, top + 0.16 * (foot - top), to - from - 0.2 * step, ph)
      frameBeam(frame, [from, top + 0.2 * (foot - top) + ph], [to, top + 0.2 * (foot - top) + ph], 0.7)
    } else if (i === 0) frameBeam(frame, [from, foot], [to, top], 0.8)
    else if (i === panels - 1) frameBeam(frame, [to, foot], [from, top], 0.8)
  }
  for (let i = 0; i <= panels; i++) {
    const px = left + thick / 2 + i * step
    frameBeam(frame, [px, eaves], [px, floor])
  }
  frameBeam(frame, [left, eaves + thick / 2], [right, eaves + thick / 2])
}

/** Three courses of stones. */
const courses = (s: ScenePainter, x: number, y: number, w: number, h: number, stone: string) =>
  path(
    s,
    ctx => {
      const [deep, wide] = [h / 3, 0.44 * h]
      for (let j = 0; j < 3; j++) {
        const top = y - h + j * deep
        if (j) {
          ctx.moveTo(x, top)
          ctx.lineTo(x + w, top)
        }
        for (let at = x + (j % 2 ? 0.5 : 1) * wide; at < x + w; at += wide) {
          ctx.moveTo(at, top)
          ctx.lineTo(at, top + deep)
        }
      }
    },
    null,
    { line: 2.5, edge: s.edge(stone, 0.1) },
  )

/** A board hanging from an iron bracket on the right-hand wall at x. */
function signboard(s: ScenePainter, x: number, y: number, color: string, sign: EmblemKind) {
  const middle = x + 20
  s.line(
    [
      [x, y + 16],
      [x + 20, y + 1],
    ],
    IRON,
    3,
  )
  s.line(
    [
      [x, y],
      [x + 34, y],
    ],
    IRON,
    4,
  )
  s.circle(x + 35, y, 3.5, IRON)
  for (const dx of [-9, 9])
    s.line(
      [
        [middle + dx, y],
        [middle + dx, y + 8],
      ],
      IRON,
      2,
    )
  s.rect(middle - 16, y + 8, 32, 34, color, { line: 3, radius: [3, 3, 12, 12] })
  s.rect(middle - 12, y + 11, 24, 2.5, s.shade(color, 0.3), { radius: 1 })
  emblem(s, sign, middle, y + 26, 9, '#ffd23f')
}
