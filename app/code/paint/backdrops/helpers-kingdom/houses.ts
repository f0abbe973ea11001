// The half-timbered houses round a castle, and the well in their midst.
import { type Ctx, type Point, TAU } from '../../../core/util'
import { shadow, shine } from '../helpers-a'
import { door, path, pole } from '../helpers-b'
import { roofTiles, SNOW_EDGE, snowOn } from '../helpers-b/roofing'
import { from, solid } from '../helpers-b/outline'
import type { MaybeColor, ScenePainter } from '../kit'
import { type EmblemKind, emblem } from './heraldry'
import { BEAM, BLUE, DARK_WOOD, IRON, WOOD } from './palette'

/** A lattice window that fills the box. */
export function leaded(
  s: ScenePainter,
  x: number,
  y: number,
  w: number,
  h: number,
  { glass = '#bfe3f2', frame = BEAM, line = 4 }: { glass?: string; frame?: string; line?: number } = {},
) {
  // The same box serves as fill, clip and outline, so the glass, the lattice and the frame cannot
  // drift apart.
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
    // Lattice lines stand a third of the width apart but never closer than 9, so that small panes
    // do not clog: w = 60 gives 20, while w = 24 would give 8 and gets 9.
    const step = Math.max(9, w / 3)
    path(
      s,
      ctx => {
        // Each line moves h sideways over the height h, so it runs at 45 degrees. Starting at x
        // would leave the left-hand corners without lattice, hence the start at x - h; the clip
        // trims what sticks out.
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
  // The frame is stroked last and outside the clip, which would cut away the outer half of its
  // width. It also covers the ends of the lattice lines.
  path(s, box, null, { line, edge: frame })
}

export interface TimberHouseOptions {
  /** The wall between the timbers, and the timbers. */
  plaster?: string
  beam?: string
  /**
   * The chimney takes its colour from this one too.
   */
  roof?: string
  /** The roof shows its pointed end, or its long side. */
  gable?: boolean
  /** No colour, no door. */
  doorColor?: MaybeColor
  /** Where the door is, as a share of the width. */
  doorAt?: number
  lit?: boolean
  /**
   * Has no effect when the house is lit, because the panes then use LIT.
   */
  glass?: string
  chimney?: boolean
  /**
   * Drawn only together with a chimney.
   */
  smoke?: boolean
  /** A ground floor of stone. */
  stone?: MaybeColor
  /**
   * Null and the empty string both leave the signboard out.
   */
  sign?: EmblemKind | '' | null
  signColor?: string
  snow?: boolean
  /**
   * The outline of roof and chimney. Timbers use at most 2.5 of it, and window frames at most 0.6
   * of a timber's thickness.
   */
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
  // The ground floor takes 0.46 of the height. With h = 200 the upper storey starts 92 above y and
  // the eaves lie at 200.
  const low = 0.46 * h
  const eaves = y - h
  // The upper storey, the roof and the sign go by these jettied sides; the ground floor keeps to x
  // and w.
  const [left, right] = [x - jetty, x + w + jetty]
  const thick = Math.max(4, 0.034 * w)
  const frame: Frame = {
    s,
    beam,
    thick,
    line: Math.min(line, 2.5),
    // The glow goes down before the window, so the glass and its lattice stay crisp on top of it.
    pane: (px, py, pw, ph) => {
      if (lit) shine(s, px + pw / 2, py + ph / 2, 1.3 * pw, LIT, 0.5)
      leaded(s, px, py, pw, ph, { glass: lit ? LIT : glass, frame: beam, line: Math.min(line, 0.6 * thick) })
    },
  }

  // Painted before the roof, which hides the foot of the stack. The top is set by roof type to
  // clear the slope: 0.6 of w against a gable rising 0.62 at its tip, 0.5 of w against a long roof
  // rising 0.4.
  if (chimney)
    smokestack(s, x + (gable ? 0.72 : 0.68) * w, eaves - (gable ? 0.6 : 0.5) * w, w, s.edge(roof, 0.14), {
      smoke,
      snow,
      line,
    })
  const under = { plaster, roof, snow, line }
  if (gable) gableEnd(frame, left, right, eaves, 0.62 * w, under)
  else longRoof(frame, left, right, eaves, 0.4 * w, under)
  // Follows the roof, since its wall covers what the roof paints below the eaves between left and
  // right.
  upperStorey(frame, left, right, eaves, y - low, plaster)

  // downstairs
  const wall = stone || plaster
  s.rect(x, y - low, w, low, wall)
  s.rect(x + 0.8 * w, y - low, 0.2 * w, low, s.edge(wall, 0.05))
  if (stone) courses(s, x, y, w, low, stone)
  else s.rect(x, y - 0.1 * low, w, 0.1 * low, s.edge(wall, 0.09))
  s.rect(x, y - low, w, thick + 0.14 * low, '#1b1035', { alpha: 0.12 }) // under the upper storey
  // The centre line sits half a thickness inside the wall, so the outer edge of each post is flush
  // with it.
  for (const px of [x, x + w - thick]) timber(frame, [px + thick / 2, y - low], [px + thick / 2, y])
  const middle = x + w * doorAt
  if (doorColor)
    door(s, middle, y, Math.min(64, 0.26 * w), 0.8 * low, doorColor, { arch: true, knob: '#ffe08a' })
  // A house with a door gets a downstairs window only when it is wider than 150; without a door
  // the window is centred on the whole front.
  if (!doorColor || w > 150) {
    // Half the door's width. It repeats the width passed to door above, and both must change
    // together or the window will be centred on the wrong stretch.
    const half = Math.min(64, 0.26 * w) / 2
    // The window goes to the wider side of the door, to the right on a tie. With w = 200 and
    // doorAt = 0.5 the free stretch runs from x + 126 to x + 200, the window is 40 wide and starts
    // at x + 143. The local name from hides the imported helper here.
    const [from, to] = !doorColor ? [x, x + w] : doorAt <= 0.5 ? [middle + half, x + w] : [x, middle - half]
    const [pw, ph] = [Math.min(0.2 * w, 0.56 * (to - from)), 0.36 * low]
    const [px, py] = [(from + to - pw) / 2, y - 0.72 * low]
    frame.pane(px, py, pw, ph)
    s.rect(px - 5, py + ph + 1, pw + 10, Math.max(4, 0.7 * thick), beam, { line: frame.line, radius: 2 })
  }
  // Laid over the joint between the storeys, so it covers the lower ends of the upper posts and
  // the tops of the corner posts.
  timber(frame, [left - 2, y - low], [right + 2, y - low], 1.3)
  // The beam below is 1.3 times as thick as the others and centred on the floor line, so 0.65 of a
  // thickness up is its top edge.
  if (snow) snowOn(s, left - 3, y - low - 0.65 * thick, right - left + 6, 0.9 * thick + 2)
  if (sign) signboard(s, right, eaves + 0.2 * (h - low), signColor, sign)
}

const LIT = '#ffe68a'

/** What all timbers of one house share. */
interface Frame {
  s: ScenePainter
  beam: string
  /**
   * The base thickness; timber multiplies it by its own k.
   */
  thick: number
  line: number
  /** Paints one of the house's windows into a box. */
  pane: (x: number, y: number, w: number, h: number) => void
}

/** One timber from end to end, square cut, `k` times as thick as the others. */
function timber({ s, beam, thick, line }: Frame, [x0, y0]: Point, [x1, y1]: Point, k = 1) {
  // The two ends must differ, because the direction is divided by the length. The normal is half a
  // thickness long: a level beam 8 thick drawn left to right gets (0, 4), so its sides lie 4 below
  // and 4 above the line.
  const half = (thick * k) / 2
  const [dx, dy] = [x1 - x0, y1 - y0]
  const length = Math.hypot(dx, dy)
  const [nx, ny] = [(-dy / length) * half, (dx / length) * half]
  const side = (sign: number): Point[] => [
    [x0 + nx * sign, y0 + ny * sign],
    [x1 + nx * sign, y1 + ny * sign],
  ]
  // The second side is reversed so that the outline runs round the beam instead of crossing
  // itself.
  s.shape([...side(1), ...side(-1).toReversed()], beam, { line })
  // Light along the edge that faces up, or to the left.
  const lit = ny * 2 + nx < 0 ? 0.45 : -0.45
  // The sign of lit picks the side whichever way the ends were given. A level beam drawn left to
  // right has its normal pointing down, so -0.45 moves the light up; a post drawn downwards has it
  // pointing left, so 0.45 keeps it there.
  s.line(
    side(lit).map(([px, py]): Point => [px, py]),
    s.shade(beam, 0.16),
    Math.max(1, 0.2 * thick),
  )
}

function upperStorey(
  frame: Frame,
  left: number,
  right: number,
  eaves: number,
  floor: number,
  plaster: string,
) {
  // Works from the back forwards: plaster and shade, then windows and braces, then the posts over
  // their ends, and last the beam under the eaves.
  const { s, thick } = frame
  const [w, h] = [right - left, floor - eaves]
  s.rect(left, eaves, w, h, plaster)
  s.rect(left + 0.8 * w, eaves, 0.2 * w, h, s.edge(plaster, 0.05))
  s.rect(left, eaves, w, thick + 0.1 * h, '#1b1035', { alpha: 0.12 }) // under the eaves
  // Bays are about 64 wide, and at least three, so that there is a middle one for a window between
  // the two braced ends. A width of 220 gives 3 bays; 320 gives 5, with windows in bays 1 and 3
  // and a plain one between.
  const panels = Math.max(3, Math.round(w / 64))
  // One thickness is taken off first, so the last post ends exactly at the right side.
  const step = (w - thick) / panels
  const windows = panels < 4 ? [1] : [1, panels - 2]
  const [top, foot] = [eaves + thick, floor - thick / 2]
  for (let i = 0; i < panels; i++) {
    // The clear space between two posts, without the posts themselves.
    const [from, to] = [left + i * step + thick, left + (i + 1) * step]
    if (windows.includes(i)) {
      const ph = 0.56 * (foot - top)
      frame.pane(from + 0.1 * step, top + 0.16 * (foot - top), to - from - 0.2 * step, ph)
      timber(frame, [from, top + 0.2 * (foot - top) + ph], [to, top + 0.2 * (foot - top) + ph], 0.7)
    } else if (i === 0) timber(frame, [from, foot], [to, top], 0.8)
    else if (i === panels - 1) timber(frame, [to, foot], [from, top], 0.8)
  }
  // One post more than there are bays, hence the <=.
  for (let i = 0; i <= panels; i++) {
    const px = left + thick / 2 + i * step
    timber(frame, [px, eaves], [px, floor])
  }
  timber(frame, [left, eaves + thick / 2], [right, eaves + thick / 2])
}

/**
 * What both roof painters are handed; the long roof makes no use of plaster.
 */
interface Cover {
  plaster: string
  roof: string
  snow: boolean
  line: number
}

/** The pointed end of a roof: timbers in plaster under a thick line of tiles. */
function gableEnd(
  frame: Frame,
  left: number,
  right: number,
  eaves: number,
  rise: number,
  { plaster, roof, snow, line }: Cover,
) {
  const { s } = frame
  const x = (left + right) / 2
  const half = (right - left) / 2
  const tip = eaves - rise
  /** A place on the slope, as far out as u says. */
  const slope = (u: number): Point => [x + u * half, tip + Math.abs(u) * rise]
  const triangle = (ctx: Ctx) => {
    // Canvas treats a lineTo on an empty path as a moveTo, so the first corner needs no call of
    // its own.
    for (const corner of [slope(-1), slope(0), slope(1)]) ctx.lineTo(...corner)
    ctx.closePath()
  }
  path(s, triangle, plaster)
  // The collar runs the full width and the shadow stroke is centred on the slope; the clip cuts
  // the collar to the gable and keeps only the inner half of the shadow.
  s.clip(triangle, () => {
    s.shape([slope(0), slope(1), [x + 0.5 * half, eaves]], s.edge(plaster, 0.05))
    timber(frame, [x, tip], [x, eaves])
    const collar = eaves - 0.42 * rise
    for (const side of [-1, 1]) timber(frame, [x + 0.62 * half * side, eaves], [x, collar], 0.8)
    timber(frame, [x - half, collar], [x + half, collar])
    s.line([slope(-1), slope(0), slope(1)], '#1b1035', 0.24 * half, { alpha: 0.12 })
  })
  const deep = Math.max(9, 0.13 * half)
  // The roof line runs on past the eaves by 0.8 of its depth. With half = 110 it is 14.3 deep and
  // ends about 11.4 further out, at u = 1.104, a little below the eaves.
  const over = 1 + (0.8 * deep) / half
  const edges = [slope(-over), slope(0), slope(over)]
  // A wider stroke underneath leaves an outline of width line on both sides of the roof colour.
  s.line(edges, s.edge(roof), deep + 2 * line)
  s.line(edges, roof, deep)
  // Only the left slope gets the light, since the slice keeps the left end and the tip.
  s.line(
    edges.slice(0, 2).map(([px, py]): Point => [px, py - 0.28 * deep]),
    s.shade(roof, 0.22),
    Math.max(1.5, 0.16 * deep),
  )
  if (!snow) return
  // Moved up by half the roof's depth so that the snow lies on the tiles. The first stroke is 4
  // wider and leaves a rim of 2.
  const drift = edges.map(([px, py]): Point => [px, py - 0.5 * deep])
  s.line(drift, SNOW_EDGE, 0.7 * deep + 4)
  s.line(drift, '#ffffff', 0.7 * deep)
}

/** The long side of a roof. */
function longRoof(
  frame: Frame,
  left: number,
  right: number,
  eaves: number,
  rise: number,
  { roof, snow, line }: Cover,
) {
  const { s } = frame
  // The ridge is a tenth of the width shorter at each end, while the eaves stick out a fixed 8.
  const [over, lean] = [8, 0.1 * (right - left)]
  const top = eaves - rise
  solid(
    s,
    ctx => {
      ctx.lineTo(left + lean, top)
      ctx.lineTo(right - lean, top)
      ctx.lineTo(right + over, eaves + 4)
      ctx.lineTo(left - over, eaves + 4)
      ctx.closePath()
    },
    roof,
    () => {
      roofTiles(s, left - over, right + over, top + 0.16 * rise, eaves - 0.14 * rise, rise / 3, roof)
      s.shape(
        [
          [right - lean - 0.2 * (right - left), top],
          [right, top],
          [right + over, eaves + 4],
          [right - 0.2 * (right - left), eaves + 4],
        ],
        s.edge(roof),
        { alpha: 0.25 },
      )
      s.rect(left - over, eaves - 3, right - left + 2 * over, 9, s.edge(roof, 0.1))
    },
    { line },
  )
  // The ridge cap comes after the roof so that it covers the outline along the top.
  s.rect(left + lean - 4, top - 4, right - left - 2 * lean + 8, 8, s.shade(roof, 0.1), {
    line: Math.min(3, line),
    edge: s.edge(roof),
    radius: 4,
  })
  if (snow) snowOn(s, left + lean - 6, top, right - left - 2 * lean + 12, 12)
}

function smokestack(
  s: ScenePainter,
  x: number,
  top: number,
  house: number,
  color: string,
  { smoke, snow, line }: { smoke: boolean; snow: boolean; line: number },
) {
  // Everything on the stack is measured in its own width, a tenth of the house's. For a house 200
  // wide that is 20, and the highest puff sits 44 to the right, 88 above the top, with a radius of
  // 23.
  const w = 0.1 * house
  if (smoke)
    for (const [dx, up, r] of [
      [0.6, 1, 0.6],
      [1.2, 2.5, 0.85],
      [2.2, 4.4, 1.15],
    ])
      s.circle(x + dx * w, top - up * w, r * w, '#ffffff', { alpha: 0.85 })
  s.rect(x, top, w, 0.5 * house, color, { line })
  // Ends half a line short of the right side, so the shade does not run over the outline.
  s.rect(x + 0.62 * w, top, 0.38 * w - line / 2, 0.5 * house, s.edge(color, 0.1))
  s.rect(x - 0.16 * w, top - 0.1 * w, 1.32 * w, 0.42 * w, s.shade(color, 0.12), {
    line: Math.min(3, line),
    edge: s.edge(color),
    radius: 2,
  })
  if (snow) snowOn(s, x - 0.2 * w, top - 0.08 * w, 1.4 * w, 0.4 * w)
}

/** Three courses of stones. */
const courses = (s: ScenePainter, x: number, y: number, w: number, h: number, stone: string) =>
  path(
    s,
    ctx => {
      // Stone sizes follow the height alone, so a wider house gets more stones, not longer ones.
      const [deep, wide] = [h / 3, 0.44 * h]
      for (let j = 0; j < 3; j++) {
        const top = y - h + j * deep
        // The top course gets no line of its own, as the beam between the storeys lies there.
        if (j) {
          ctx.moveTo(x, top)
          ctx.lineTo(x + w, top)
        }
        // Odd courses start half a stone in, so joints never line up with those of the next
        // course. With h = 100 they stand at 44, 88 and so on, then at 22, 66 and so on.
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
  // The sign has fixed sizes and does not grow with the house. Bracket, hangers, board and emblem
  // all line up on this middle.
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

/** A round well under a little roof. The middle of its mouth lies 70 above (x, y). */
export function roundWell(
  s: ScenePainter,
  x: number,
  y: number,
  k = 1,
  {
    stone = '#bdb7d0',
    roof = '#c9684a',
    wood = DARK_WOOD,
  }: { stone?: string; roof?: string; wood?: string } = {},
) {
  // Offsets are given unscaled, the second one counting upwards from y; k is applied here, so
  // widths and heights passed beside them need their own k.
  const at = from(x, y, k)
  const oval = (up: number, rx: number, ry: number) => (ctx: Ctx) =>
    ctx.ellipse(x, y - up * k, rx * k, ry * k, 0, 0, TAU)
  shadow(s, x + 8 * k, y + 2 * k, 84 * k, 17 * k)

  // posts, axle and crank
  for (const side of [-1, 1]) {
    // The posts reach down to 64, below the rim at 70, and are painted early so that the shaft and
    // the ring hide their feet and the roof their tops.
    s.rect(...at(58 * side - 6, 196), 12 * k, 132 * k, wood, { line: 3 })
    s.rect(...at(58 * side + 1, 194), 4.5 * k, 128 * k, s.edge(wood, 0.12))
  }
  pole(s, [at(-58, 150), at(74, 150), at(74, 132), at(88, 132)], '#7a7488', 5 * k)
  s.rect(...at(-50, 158), 100 * k, 16 * k, WOOD, { line: 3, radius: 4 * k })
  s.rect(...at(-46, 155), 92 * k, 4 * k, s.shade(WOOD, 0.25), { radius: 2 * k })
  for (const dx of [-9, -4, 1, 6])
    s.rect(...at(dx, 160), 5 * k, 20 * k, '#e0cfa0', { line: 1.5, radius: 2 * k })

  // rope and bucket
  s.line([at(0, 142), at(0, 124)], s.edge('#e0cfa0', 0.14), 3.5 * k)
  // The upper half of an ellipse: 108 plus its 16 of height is 124, just where the rope ends. The
  // bucket follows and covers the ends of the handle.
  path(s, ctx => ctx.ellipse(...at(0, 108), 14 * k, 16 * k, 0, Math.PI, TAU), null, {
    line: 3 * k,
    edge: '#7a7488',
  })
  solid(
    s,
    ctx => {
      for (const corner of [at(-17, 110), at(17, 110), at(13, 80), at(-13, 80)]) ctx.lineTo(...corner)
      ctx.closePath()
    },
    WOOD,
    () => {
      s.shape([at(5, 112), at(20, 112), at(20, 78), at(4, 78)], s.edge(WOOD, 0.1))
      s.rect(...at(-20, 102), 40 * k, 4 * k, '#7a7488')
      s.rect(...at(-20, 90), 40 * k, 4 * k, '#7a7488')
    },
    { line: 3 },
  )

  // the roof: a tiled slope, seen a little from below
  const eaves = 188
  solid(
    s,
    ctx => {
      ctx.moveTo(...at(0, 252))
      ctx.quadraticCurveTo(...at(44, 212), ...at(92, eaves))
      ctx.quadraticCurveTo(...at(0, eaves - 16), ...at(-92, eaves))
      ctx.quadraticCurveTo(...at(-44, 212), ...at(0, 252))
    },
    roof,
    () => {
      const [left, top] = at(-92, 246)
      roofTiles(s, left, left + 184 * k, top, y - (eaves - 4) * k, 15 * k, roof)
      s.blob([at(10, 256), at(30, 210), at(50, 170), at(110, 170), at(90, 230)], s.edge(roof), {
        alpha: 0.28,
      })
    },
  )

  // the shaft, and the ring on top of it with the water deep inside
  solid(
    s,
    ctx => {
      // The control point at -20 pulls the foot of the shaft down to 5 below y at the middle,
      // which makes it look round.
      ctx.moveTo(...at(-72, 70))
      ctx.lineTo(...at(-72, 10))
      ctx.quadraticCurveTo(...at(0, -20), ...at(72, 10))
      ctx.lineTo(...at(72, 70))
      ctx.closePath()
    },
    stone,
    () => {
      s.rect(...at(24, 70), 60 * k, 90 * k, s.edge(stone, 0.06))
      s.rect(...at(46, 70), 60 * k, 90 * k, s.edge(stone, 0.12))
      s.rect(...at(-58, 70), 14 * k, 90 * k, s.shade(stone, 0.3))
      path(s, ctx => wellJoints(ctx, at), null, { line: 3, edge: s.edge(stone, 0.16) })
      // The ring's shadow on the shaft: a slightly larger oval set 8 lower, of which the ring
      // painted next leaves only the front edge.
      path(s, oval(62, 74, 19), s.edge(stone, 0.18))
    },
  )
  path(s, oval(70, 72, 18), s.shade(stone, 0.3), { line: 4, edge: s.edge(stone) })
  path(s, oval(70, 55, 12.5), s.edge(stone, 0.45), { line: 3, edge: s.edge(stone, 0.26) })
  // The water lies 5 below the mouth, so a dark strip of the inner wall stays visible at the back.
  // The clip cuts off the water that would spill over the front.
  s.clip(oval(70, 55, 12.5), () => {
    s.ellipse(...at(0, 65), 54 * k, 11 * k, '#4a6a9a')
    s.ellipse(...at(-16, 64), 14 * k, 2.2 * k, '#ffffff', { alpha: 0.4 })
  })
}

/** One course line round the shaft, and the joints above and below it. */
function wellJoints(ctx: Ctx, at: (dx: number, up: number) => Point) {
  // How far the curve hangs at dx: 15 in the middle, nothing at the sides. The course line drops
  // by exactly this much, because a control point 30 lower lowers the middle by 15; change both
  // together or the joints will miss the line.
  const sag = (dx: number) => 15 * (1 - (dx / 72) ** 2)
  ctx.moveTo(...at(-72, 34))
  ctx.quadraticCurveTo(...at(0, 34 - 30), ...at(72, 34))
  for (const [dx, top, foot] of [
    [-44, 70, 34],
    [2, 70, 34],
    [46, 70, 34],
    [-58, 34, 4],
    [-22, 34, 4],
    [24, 34, 4],
    [60, 34, 4],
  ]) {
    // Both ends sag by the same amount, so a joint stays upright and keeps its length. At dx = 24
    // the sag is about 13.3, and the joint runs from 20.7 down to -9.3.
    ctx.moveTo(...at(dx, top - sag(dx)))
    ctx.lineTo(...at(dx, foot - sag(dx)))
  }
}
