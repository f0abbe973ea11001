// The noses and snouts of animal friends, with the mouths that go with them, drawn about the head's middle.
// The head's outline comes after a muzzle, so what hangs past the chin is an extra, as the trunk is.
import { hexToRgb, isLight } from '../../../../core/colors'
import type { Point } from '../../../../core/points'
import { darker, INK, lighter, type Pen } from '../../../kit'
import { patterned, WHITE } from '../../people/kit'
import {
  bodyColor, chosen, drawMouth, faceSpots, inHead, PARTS, type PartChoice, type ToonHead, type ToonParts,
  type ToonPose, type ToonSpec,
} from '../../rig'
import {
  animalMouth, BARE, centred, crease, isOpen, outline, streak, symmetric, tapering, whiskers, wideMouth,
} from '../kit'

export type Face = Pick<ToonPose, 'eyes' | 'mouth' | 'blush'>

export const THROAT = '#7a1f3d'

/** A muzzle that draws the mouth as well. */
export const withMouth =
  (draw: (g: Pen, head: ToonHead, spec: ToonSpec, face: Face) => void): ToonParts['muzzle'] => (...args) => {
    centred(draw)(...args)
    return true
  }

export const gapes = (mouth: string) => isOpen(mouth) || mouth === 'o'

export function nostrils(g: Pen, y: number, gap: number, color = INK, size = 1) {
  g.mirror(0, () => g.ellipse(gap, y, 4.2 * size, 6.2 * size, color, { rot: 0.3, lw: 0, alpha: 0.8 }))
}

/** A long mouth can't wobble: it turns down, or its owner would smile with fright. */
const longMouth = (g: Pen, y: number, half: number, mouth: string, width?: number) =>
  wideMouth(g, 0, y, half, mouth === 'wavy' ? 'frown' : mouth, width)

const paler = (spec: ToonSpec, amount: number) => lighter(bodyColor(spec), amount)

// ---------------------------------------------------------------- furry faces

/** A horse's or a cow's; with a `nose`, a deer's or a goat's; with a `split` upper lip, a camel's. */
export function long(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const usual = { wide: 0.6, color: paler(spec, 0.24), nose: '', nostril: INK, split: false }
  const { wide, color, nose, nostril, split } = chosen(spec.muzzle, usual)
  const { rx, ry } = head
  const { mouthY } = faceSpots(head, spec)

  if (nose) {
    const y = mouthY - 8
    inHead(g, head, spec, () => g.ellipse(0, 0.78 * ry, wide * rx, 0.6 * ry, color, BARE))
    streak(g, [[0, y], [0, y + 9]], INK, 4)
    animalMouth(g, 0, y + 8, mouth)
    g.blob([[-11, y - 8], [11, y - 8], [0, y + 3]], nose, { tension: 0.9, lw: isLight(nose) ? 3.5 : 2 })
    g.shine(-4, y - 6, 3.4, 2, -0.3, 0.5)
    return
  }

  const w = (wide + 0.1) * rx
  const deep = (split ? 0.6 : 0.48) * ry
  inHead(g, head, spec, () => {
    g.ellipse(0, 0.76 * ry, w, deep, color, { lw: 4.5 })
    // Nostrils and mouth would be faint on a brown nose, and vanish on a zebra's black one.
    const gleam = Math.max(...hexToRgb(color)) < 100 ? 0.2 : 0.09
    if (!isLight(color)) g.ellipse(0, 0.76 * ry, w - 7, deep - 6, lighter(color, gleam), BARE)
  })
  nostrils(g, mouthY - 3, 0.38 * w, nostril, 0.9)
  if (!split) return drawMouth(g, 0, mouthY + 12, mouth, 0.85)
  streak(g, [[0, mouthY - 4], [0, mouthY + 7]], INK, 4)
  animalMouth(g, 0, mouthY + 6, mouth)
}

export function monkey(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { color, wide } = chosen(spec.muzzle, { color: '#f6d2b0', wide: 0.7 })
  const { rx, ry } = head
  const { eyeGap, eyeY, mouthY } = faceSpots(head, spec)

  inHead(g, head, spec, () => {
    g.mirror(0, () => g.circle(0.88 * eyeGap, eyeY - 5, 0.39 * rx, color, BARE))
    g.ellipse(0, 0.56 * ry, wide * rx, 0.46 * ry, color, BARE)
  })
  nostrils(g, mouthY - 12, 5, INK, 0.6)
  drawMouth(g, 0, mouthY + 2, mouth, 1.1)
}

export function koala(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { nose } = chosen(spec.muzzle, { nose: '#3a3344' })
  const { eyeY, mouthY } = faceSpots(head, spec)
  const leather = symmetric([0, -20], [9, -20, 12, -6, 14, 6], [16, 17, 8, 20, 0, 20])

  drawMouth(g, 0, mouthY + 12, mouth, 0.7)
  g.path(leather, nose, { y: eyeY + 12, lw: 4 })
  g.shine(-4, eyeY + 4, 3, 7, 0.2, 0.4)
}

/** Cheeks stuffed with seeds, and one front tooth. */
export function hamster(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { color, nose } = chosen(spec.muzzle, { color: WHITE, nose: '#ff7aa8' })
  const { rx, ry } = head
  const y = faceSpots(head, spec).mouthY - 9

  inHead(g, head, spec, () => {
    g.mirror(0, () => g.ellipse(0.52 * rx, 0.62 * ry, 0.56 * rx, 0.46 * ry, color, BARE))
    g.ellipse(0, 0.7 * ry, 0.4 * rx, 0.4 * ry, color, BARE)
  })
  whiskers(g, head, y + 8)
  streak(g, [[0, y], [0, y + 8]], INK, 4)
  if (mouth === 'smile') g.rect(-6, y + 11, 12, 11, 3, WHITE, { lw: 3.5 })
  animalMouth(g, 0, y + 7, mouth)
  if (mouth === 'grin') g.rect(-5, y + 9, 10, 8, 2, WHITE, { lw: 2.5 })
  g.ellipse(0, y - 3, 8, 6, nose, { lw: 4 })
}

export function beaver(g: Pen, head: ToonHead, spec: ToonSpec, face: Face) {
  PARTS.muzzle.get('snout')?.(g, head, spec, face)
  if (face.mouth === 'o') return

  const { mouthY } = faceSpots(head, spec)
  const [top, tall] = isOpen(face.mouth) ? [mouthY + 2, 12] : [mouthY + 5, 15]
  g.rect(-9, top, 18, tall, [1, 1, 4, 4], WHITE, { lw: 3.5 })
  streak(g, [[0, top], [0, top + tall]], INK, 2.5)
}

// ---------------------------------------------------------------- giants

const ELEPHANT = 74

/** An elephant's mouth: wide enough to show on both sides of the trunk, but no wider than its cheeks. */
export function underTrunk(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const y = faceSpots(head, spec).mouthY
  if (!gapes(mouth)) return longMouth(g, y + 1, 0.56 * head.rx, mouth)

  // Beside the trunk a laugh shows by its corners, which curl up: cut off straight, it would look like two patches.
  const [w, corner, deep] = mouth === 'o' ? [30, 2, 22] : mouth === 'grin' ? [46, -11, 25] : [40, -8, 22]
  const lips = mouth === 'o'
    ? symmetric([0, -4], [18, -4, w, -2, w, 5], [w, deep - 4, 18, deep, 0, deep])
    : symmetric([0, 1], [0.6 * w, 1, w, corner], [0.9 * w, 0.9 * deep, 0.5 * w, deep, 0, deep])
  const tongue = () => g.ellipse(0, deep + 3, 0.8 * w, 13, '#ff7aa8', BARE)
  g.at(0, y, () => patterned(g, lips, THROAT, tongue, { lw: 4.6 }), { s: head.rx / ELEPHANT })
}

export function trunk(g: Pen, head: ToonHead, spec: ToonSpec, choice: PartChoice) {
  const { color, size } = chosen(choice, { color: bodyColor(spec), size: 1 })
  const { eyeY } = faceSpots(head, spec)
  const chin = head.ry
  const w = 0.47 * head.rx * size
  // A baby's ends before its arm begins.
  const k = (size * head.rx) / 74
  const spine: Point[] = [
    [0, eyeY], [0, (eyeY + chin) / 2], [0, chin + 6 * k],
    [9 * k, chin + 35 * k], [29 * k, chin + 44 * k], [47 * k, chin + 34 * k],
  ]
  const wrinkles = () => {
    for (const y of [eyeY + 26, eyeY + 39, eyeY + 52])
      crease(g, [[-0.24 * w, y], [0, y + 5, 0.24 * w, y]], 0.45, 2.6)
  }

  // Cut off below the eyes, so that it grows out of the face.
  g.clip(outline([-100, eyeY + 17], [100, eyeY + 17], [100, 200], [-100, 200]), () =>
    patterned(g, tapering(spine, w + 3, 0.58 * w), color, wrinkles, { lw: 6 }))
  g.ellipse(51 * k, chin + 31 * k, 0.33 * w, 0.2 * w, darker(color, 0.2), { rot: 1, lw: 5 })
}

export function hippo(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { color, teeth } = chosen(spec.muzzle, { color: paler(spec, 0.14), teeth: false })
  const [y, w] = [0.5 * head.ry, 0.92 * head.rx]
  const snout = symmetric(
    [0, y - 19], [0.12 * w, y - 19, 0.18 * w, y - 21], [0.3 * w, y - 28, 0.48 * w, y - 26, 0.56 * w, y - 18],
    [1.1 * w, y - 12, 1.2 * w, y + 44, 0, y + 44],
  )

  inHead(g, head, spec, () => g.path(snout, color, { lw: 4.5 }))
  nostrils(g, y - 13, 0.36 * w)
  if (mouth === 'smile') {
    if (teeth) g.mirror(0, () => g.rect(17, y + 7, 11, 12, [0, 0, 4, 4], WHITE, { lw: 3 }))
    wideMouth(g, 0, y + 6, 0.6 * w, mouth)
  } else if (mouth === 'grin') {
    g.at(0, y + 5, () => drawMouth(g, 0, 0, mouth, 1.05), { sx: 2 })
    if (teeth) g.mirror(0, () => g.rect(12, y + 2, 10, 9, [0, 0, 3, 3], WHITE, { lw: 3 }))
  } else drawMouth(g, 0, y + 6, mouth, 1.05)
}

/** Whiskery pads. The tusks are an extra. */
export function walrus(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { color, nose } = chosen(spec.muzzle, { color: paler(spec, 0.2), nose: INK })
  const y = faceSpots(head, spec).mouthY - 4

  drawMouth(g, 0, y + 20, mouth, 0.7)
  g.mirror(0, side => {
    g.ellipse(21, y + 2, 23, 15, color, { rot: 0.15, lw: 4.5 })
    // Like freckles, they aren't mirrored.
    for (const [x, dy] of [[-6, -3], [4, -6], [-1, 5], [9, 2]])
      g.circle(22 + side * x, y + 2 + dy, 1.8, INK, { lw: 0, alpha: 0.7 })
    for (const dy of [0, 8]) crease(g, [[42, y + dy], [50, y + dy, 56, y + 1.4 * dy + 1]], 0.75, 2.6)
  })
  g.ellipse(0, y - 11, 11, 8, nose, BARE)
  g.shine(-4, y - 14, 3.2, 2, -0.3, 0.55)
}

// ---------------------------------------------------------------- scaly and slippery faces

/** The long toothy smile of crocodiles, dinosaurs and dragons. */
export function croc(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { wide, color, teeth } = chosen(spec.muzzle, { wide: 0.74, color: paler(spec, 0.14), teeth: true })
  const { rx, ry } = head
  const { eyeY, mouthY } = faceSpots(head, spec)
  const bridge = Math.max(mouthY - 23, eyeY + 18)
  const y = Math.max(mouthY - 1, bridge + 15)
  const snout = symmetric(
    [0, bridge - 3], [4, bridge - 13, 20, bridge - 11, 23, bridge],
    [0.7 * rx, bridge, 0.94 * rx, bridge + 6, 0.94 * rx, y + 8], [0.94 * rx, 1.3 * ry, 0, 1.3 * ry],
  )
  const fang = symmetric([0, 0], [6, 0], [4, 8, 0, 11])
  const tooth = ([x, top]: Point) => g.path(fang, WHITE, { x, y: top, s: rx / 76, lw: 2.5 })

  inHead(g, head, spec, () => g.path(snout, color, { lw: 4.5 }))
  nostrils(g, bridge, 11, INK, 0.7)
  if (gapes(mouth)) {
    const stretch = ((mouth === 'grin' ? 0.85 : 0.6) * wide * rx) / 18
    g.at(0, y - 1, () => drawMouth(g, 0, 0, 'grin', 1.2), { sx: stretch })
    if (teeth) for (const x of [-12, -4, 4, 12]) tooth([x * stretch, y - 4])
    return
  }
  const lineAt = longMouth(g, y, wide * rx, mouth)
  if (teeth) for (const t of [0.14, 0.32, 0.68, 0.86]) tooth(lineAt(t))
}

export function shark(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { color } = chosen(spec.muzzle, { color: WHITE })
  const { rx, ry } = head
  const y = faceSpots(head, spec).mouthY - 4
  const half = 0.6 * rx

  inHead(g, head, spec, () => g.ellipse(0, 0.92 * ry, 1.15 * rx, 0.66 * ry, color, BARE))
  if (mouth === 'o') return drawMouth(g, 0, y + 6, mouth, 1.2)

  const down = mouth === 'frown' || mouth === 'wavy' ? -1 : 1
  const deep = (isOpen(mouth) ? 0.8 : 0.62) * ry
  const jaws = outline([-half, 0], [0, 8, half, 0], [0, deep, -half, 0])
  const zigzag = (sag: number, drop: number) => Array.from({ length: 9 }, (_, i): Point => {
    const t = i / 8
    return [half * (2 * t - 1), sag * t * (1 - t) + drop + (i % 2 ? 4 : -4)]
  })
  const teeth = () => {
    if (isOpen(mouth)) g.poly([...zigzag(16, 7), ...zigzag(1.7 * deep, 0).reverse()], THROAT, { lw: 2.5 })
    else g.line(zigzag(deep + 2, 2), INK, 3)
  }
  g.at(0, down > 0 ? y : y + 19, () => patterned(g, jaws, WHITE, teeth, { lw: 4.6 }), { sy: down })
}

/** A mouth from one side of the head to the other. */
export function frog(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { eyeY, mouthY } = faceSpots(head, spec)
  // Under eyes that stand on top of the head, the mouth moves up into the empty face.
  const y = Math.min(mouthY - 2, eyeY + 66)

  nostrils(g, y - 16, 6, INK, 0.6)
  if (isOpen(mouth)) drawMouth(g, 0, y, mouth, 1.6)
  else if (mouth === 'o' || mouth === 'wavy') drawMouth(g, 0, y, mouth, 1.4)
  else {
    const [x, corner] = wideMouth(g, 0, y, 0.7 * head.rx, mouth)(1)
    if (mouth === 'smile')
      g.mirror(0, () => streak(g, [[x - 3, corner - 5], [x + 2, corner - 2, x + 4, corner + 4]], INK, 3.5))
  }
}

/** A dolphin's round beak, with its long smile running back into the cheeks. */
export function bottle(g: Pen, head: ToonHead, spec: ToonSpec, { mouth }: Face) {
  const { color } = chosen(spec.muzzle, { color: paler(spec, 0.2) })
  const { rx, ry } = head
  const y = faceSpots(head, spec).mouthY
  const corner = y + (mouth === 'frown' || mouth === 'wavy' ? 10 : mouth === 'flat' ? 0 : -9)
  const smile = [[0, y + 12], [14, y + 12, 19, y + 7, 23, y + 1], [0.5 * rx, y + 2, 0.66 * rx, corner]]
  const jaw = symmetric(...smile, [rx, corner], [rx, ry], [0, ry])

  inHead(g, head, spec, () => g.path(jaw, lighter(color, 0.4), BARE))
  if (gapes(mouth)) drawMouth(g, 0, y + (mouth === 'o' ? 11 : 8), mouth, mouth === 'o' ? 0.85 : 1.15)
  g.ellipse(0, y - 1, 22, 13, color, BARE)
  g.mirror(0, () => streak(g, smile, INK, 4.2))
  crease(g, [[-19, y - 8], [0, y - 21, 19, y - 8]], 0.8, 3.5)
  g.shine(-6, y - 3, 7, 3, -0.15, 0.7)
}
