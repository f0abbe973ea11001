// A robot's head: its shape, what is painted on it, and the face laid out in the room that the shape leaves.
import { clamp } from '../../../core/numbers'
import { drawTear } from '../../critters/kit/faces'
import { INK, lighter, type Pen } from '../../kit'
import type { RobotPose } from '../poses'
import { SIDES } from '../sheet'
import type { Eyes, Hat, HeadDeco, HeadShape, MouthType, RobotSpec } from '../spec'
import { cyclopsRadius, EYES, type FaceBox } from './eyes'
import { type HeadBox, headOutline, headSide, LID, shrink } from './head-shapes'
import { MOUTHS, voiceLights } from './mouths'
import { band, cheek, type Drawings, rivet, shaped, WHITE } from './pieces'
import { screenFace } from './screen-face'

/** How much of the head the face may use, and how far below the head's middle it lies. */
const FACE_BOX: Record<HeadShape, readonly [w: number, h: number, down: number]> = {
  box: [0.8, 0.76, 0],
  wide: [0.8, 0.74, 0],
  tall: [0.78, 0.66, -0.06],
  tv: [0.78, 0.64, -0.12],
  pill: [0.72, 0.72, 0],
  dome: [0.76, 0.6, 0.2],
  round: [0.68, 0.66, 0.02],
  bucket: [0.66, 0.66, 0.02],
  cone: [0.58, 0.6, 0.16],
  chamfer: [0.72, 0.72, 0],
  can: [0.78, 0.6, 0.06],
}

export function faceBox(shape: HeadShape, H: HeadBox): FaceBox {
  const [w, h, down] = FACE_BOX[shape]
  return { x: H.x, y: H.y + H.ry * down, w: H.rx * w, h: H.ry * h }
}

/** Half the height of the mouths that would run into the eyes on a low head, as a fraction of half their width. */
const TALL_MOUTHS: Partial<Record<MouthType, number>> = { wave: 0.52, speaker: 0.6 }

/** The lower edge of eyes, or of the rims and the visor around them. */
function eyeFloor({ type, size }: Eyes, F: FaceBox, y: number, r: number): number {
  if (type === 'cyclops') return y + 0.02 * F.h + cyclopsRadius(F, size) + 9
  if (type === 'slots') return y + 0.5 * r
  return y + (type === 'visor' || type === 'goggles' || type === 'mismatch' ? 1.2 : 1) * r + 2
}

/** The height of a mouth's middle on the sheet, and half the mouth's width. */
function mouthPlace({ eyes, mouth }: RobotSpec, H: HeadBox, F: FaceBox, y: number, r: number) {
  // Eyes in rims push it down.
  const [down, wide] = isRimmed(eyes) ? [0.76, 0.34] : [0.6, 0.42]
  const [middle, w] = [F.y + down * F.h, wide * F.w * mouth.size]
  const tall = TALL_MOUTHS[mouth.type]
  // A loudspeaker is narrow enough to hang between two eyes.
  if (!tall || (mouth.type === 'speaker' && eyes.type !== 'cyclops' && eyes.type !== 'visor')) return [middle, w]
  const [from, to] = [eyeFloor(eyes, F, y, r) + 3, H.bottom - 10]
  const half = clamp((to - from) / 2, 0.76 * tall * w, tall * w)
  return [Math.min(Math.max(middle, from + half), to - half), half / tall]
}

/** How far a frowning mouth reaches from its middle, by half its width. */
const MOUTH_ENDS: Record<MouthType, (w: number) => number> = {
  none: () => 0,
  smile: w => 0.8 * w + 2,
  speaker: w => 0.6 * w + 2,
  led: w => w + 6,
  grille: w => w + 2,
  teeth: w => w + 2,
  wave: w => w + 2,
}

const isRimmed = ({ type }: Eyes) => type === 'cyclops' || type === 'goggles'

function drawFace(g: Pen, spec: RobotSpec, H: HeadBox, P: RobotPose) {
  const { head, eyes, mouth, colors } = spec
  const F = faceBox(head.shape, H)
  if (eyes.type === 'screen') return screenFace(g, F, colors, P)
  // Lids are of the paint around them.
  const C = isPlated(spec) ? { ...colors, head: pale(colors.head) } : colors

  const r = Math.min(0.33 * F.w, 0.44 * F.h) * eyes.size
  const y = F.y - F.h * (mouth.type === 'none' ? 0.04 : isRimmed(eyes) ? 0.3 : 0.24)
  if (P.blush || head.cheeks) {
    // A visor is as wide as the cheeks: they show under it.
    const down = Math.max(F.y + 0.38 * F.h, eyes.type === 'visor' ? eyeFloor(eyes, F, y, r) + 6 : 0)
    for (const side of SIDES) cheek(g, F.x + side * 0.84 * F.w, down, 9, P.blush, colors.head)
  }

  const gap = Math.max(r + 4, Math.min(F.w - r, F.w * eyes.gap))
  const inHead = (draw: () => void) => g.clip(headOutline(head.shape, shrink(H, 3)), draw)
  EYES[eyes.type](g, { F, y, r, gap, inHead }, eyes, C, P.eyes)

  const [middle, lips] = mouthPlace(spec, H, F, y, r)
  if (mouth.type !== 'none') MOUTHS[mouth.type](g, F.x, middle, lips, P.mouth, C, !P.off)
  else if (P.mouth === 'talk') {
    const [from, to] = [eyeFloor(eyes, F, y, r) + 3, H.bottom - 7]
    voiceLights(g, F.x, (from + to) / 2, clamp((to - from) / 2, 6, 0.26 * F.w), C)
  }

  // Lids alone would look cross. The tear rolls down beside the mouth, and stays on the head.
  if (P.eyes === 'sad') {
    const size = clamp(r / 15, 0.9, 1.4)
    const rim = cyclopsRadius(F, eyes.size) + 5
    const [out, down] = eyes.type === 'cyclops' ? [0.8 * rim, 0.6 * rim] : [gap + 0.6 * r, 0.7 * r]
    const top = Math.min(y + down, H.bottom - 36 * size)
    const edge = headSide(head.shape, H, top + 20 * size - H.y) - 11 * size
    drawTear(g, F.x + Math.min(edge, Math.max(out, MOUTH_ENDS[mouth.type](lips) + 8.5 * size)), top, size)
  }
}

const SEAM = { lw: 3.5, ink: 'rgba(27,16,53,0.45)' }

const pale = (color: string) => lighter(color, 0.48)

/** Ink is lost on the dark paint of a neon robot, so its face lies on a pale plate. */
const isPlated = ({ scheme, eyes }: RobotSpec) => scheme === 'neon' && eyes.type !== 'screen'

/** Rivets and slits are lost in ink on dark paint. */
const inkOn = ({ scheme }: RobotSpec) => (scheme === 'neon' ? WHITE : INK)

const BRIMMED = new Set<Hat>(['straw', 'safari', 'fireHat'])

/** How far up from the middle the upper rivets sit, as a fraction of the head's half height. */
const RIVETS_UNDER_RIM: Partial<Record<HeadShape, number>> = { bucket: 0.6, can: 0.56 }

/** How far in from the edge: clear of corners that are cut off, and of an edge that slopes. */
function rivetInset(shape: HeadShape, upper: boolean): number {
  if (shape === 'chamfer') return 19
  if (shape === 'wide') return 11.5
  return shape === 'round' || shape === 'pill' || (shape === 'dome' && upper) ? 14 : 10
}

export const HEAD_DECOS: Drawings<HeadDeco, (g: Pen, spec: RobotSpec, H: HeadBox) => void> = {
  jaw(g, spec, H) {
    // Its edge is faint and runs above a mouth, or it would be taken for one.
    const F = faceBox(spec.head.shape, H)
    const top = spec.mouth.type === 'none' ? H.y + 0.42 * H.ry : F.y + 0.28 * F.h
    const color = isPlated(spec) ? pale(spec.colors.panel) : spec.colors.panel
    g.rect(H.x - H.rx - 10, top, 2 * H.rx + 20, 2 * H.ry, 0, color, SEAM)
  },
  // Under the rim of a bucket it needs to reach lower.
  brow: (g, { colors, head }, H) =>
    band(g, H.x, H.top - 10, 10 + 0.36 * H.ry + (head.shape === 'bucket' ? 6 : 0), colors.accent),
  plate(g, spec, H) {
    if (spec.eyes.type === 'screen') return
    const { x, y, w, h } = faceBox(spec.head.shape, H)
    const color = isPlated(spec) ? pale(spec.colors.head) : spec.colors.face
    g.rect(x - w - 5, y - h - 3, 2 * w + 10, 2 * h + 6, 14, color, SEAM)
  },
  rivets(g, spec, H) {
    const { shape } = spec.head
    const F = faceBox(shape, H)
    // The upper ones are clear of the rim of a bucket or a can and of a wide brim.
    const up = spec.job && BRIMMED.has(spec.job.hat) ? 0.36 : (RIVETS_UNDER_RIM[shape] ?? 0.72)
    for (const sy of SIDES) {
      const down = sy < 0 ? -up : 0.72
      const out = headSide(shape, H, down * H.ry) - rivetInset(shape, sy < 0)
      for (const sx of SIDES) {
        if (isPlated(spec)) rivet(g, F.x + sx * (F.w - 4), F.y + sy * (F.h - 6))
        else rivet(g, H.x + sx * out, H.y + (down + 0.02 * sy) * H.ry, inkOn(spec))
      }
    }
  },
}

/** Two knobs and a loudspeaker under a television's screen. */
function controls(g: Pen, spec: RobotSpec, { x, bottom, rx, ry }: HeadBox) {
  const y = bottom - 0.2 * ry
  for (const out of [0.62, 0.34]) g.circle(x + out * rx, y, 4.6, spec.colors.accent, { lw: 3.2 })
  const ink = inkOn(spec)
  for (const out of [0.66, 0.52, 0.38]) g.line([[x - out * rx, y - 5], [x - out * rx, y + 5]], ink, 2.6, { alpha: 0.7 })
}

export function drawHead(g: Pen, spec: RobotSpec, H: HeadBox, P: RobotPose) {
  const { head: { shape, deco }, colors: C } = spec
  const { x, top, rx, ry } = H
  shaped(g, headOutline(shape, H), C.head, () => {
    if (isPlated(spec) && deco !== 'plate') HEAD_DECOS.plate(g, spec, H)
    if (deco !== 'none') HEAD_DECOS[deco](g, spec, H)
    if (shape === 'bucket') band(g, x, top - 10, 21, C.panel)
    if (shape === 'can')
      g.path(ctx => ctx.ellipse(x, top + LID * ry, rx, LID * ry, 0, 0, Math.PI), null, { lw: 3.5, alpha: 0.55 })
    g.shine(x - 0.5 * rx, top + 0.3 * ry, 0.24 * rx, 0.12 * ry)
  })
  drawFace(g, spec, H, P)
  if (shape === 'tv') controls(g, spec, H)
}
