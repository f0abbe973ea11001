// The basic parts that turn a body into an animal: ears, muzzles, tails and marks in the fur.
import { isLight, type Point } from '../../../core/util'
import { darker, FLAT, INK, lighter, type Pen } from '../../kit'
import { drawMouth, faceSpots, inHead, isDark, type ToonHead } from '../rig/faces'
import {
  bodyColor, type HeadPart, type MarkPart, type PartChoice, type ToonParts, type ToonSpec,
} from '../rig/registry'

const SIDES = [-1, 1]

// ---------------------------------------------------------------- ears

const towards = (from: Point, to: Point, t: number): Point => [
  from[0] + (to[0] - from[0]) * t,
  from[1] + (to[1] - from[1]) * t,
]

/** A pair of pointed ears, `reach` tall, standing `spread` head widths out and leaning outwards. */
function pointyEars(reach: number, spread: number, lean: number): HeadPart {
  return {
    back(g, { x, y, rx, ry }, spec) {
      const fur = bodyColor(spec)
      const { inner: pink, tip: end } = spec.ears ?? {}
      const size = spec.ears?.size || 1
      for (const s of SIDES) {
        const base = x + s * rx * spread
        const top = y - 0.62 * ry
        const tip: Point = [base + s * lean * size, top - reach * size]
        // The foot hides behind the head, which is narrower here when it is a pear.
        const outer: Point = [base + s * (30 * size - (spec.headShape === 'pear' ? 8 : 4)), top + 26]
        const inner: Point = [base - s * 26 * size, top + 4]
        const core: Point = [(inner[0] + outer[0]) / 2, (inner[1] + outer[1]) / 2 + 4]
        const shape = { tension: 0.35 }
        g.blob([inner, tip, outer], fur, shape)
        if (end)
          g.blob([towards(tip, inner, 0.42), tip, towards(tip, outer, 0.42)], end, { ...shape, lw: 4.5 })
        const inside = [towards(tip, inner, 0.78), towards(tip, core, 0.4), towards(tip, outer, 0.78)]
        g.blob(inside, pink || lighter(fur, 0.22), { ...shape, lw: 0 })
        g.blob([inner, tip, outer], null, shape) // its edge lies over the inside
      }
    },
  }
}

export const ears: Record<string, HeadPart> = {
  cat: pointyEars(46, 0.6, 10),
  point: pointyEars(64, 0.56, 12),

  round: {
    back(g, { x, y, rx, ry }, spec) {
      const { color, inner } = spec.ears ?? {}
      const size = spec.ears?.size || 1
      for (const s of SIDES) {
        const ex = x + s * 0.74 * rx
        const ey = y - 0.72 * ry
        g.circle(ex, ey, 24 * size, color || bodyColor(spec))
        g.circle(ex, ey + 2, 13 * size, inner || lighter(bodyColor(spec), 0.22), FLAT)
      }
    },
  },

  bunny: {
    back(g, { x, y, rx, ry }, spec) {
      const size = spec.ears?.size || 1
      for (const s of SIDES) {
        const ex = x + s * (0.36 * rx + 8)
        const ey = y - ry - 34 * size
        g.ellipse(ex, ey, 18, 56 * size, bodyColor(spec), { rot: 0.16 * s })
        g.ellipse(ex, ey + 4, 8, 40 * size, spec.ears?.inner || '#ffb3cf', { rot: 0.16 * s, lw: 0 })
      }
    },
  },

  /** Hanging over the sides of the face. */
  floppy: {
    hanging: true,
    front(g, { x, y, rx }, spec) {
      const color = spec.ears?.color || darker(bodyColor(spec), 0.16)
      const size = spec.ears?.size || 1
      for (const s of SIDES)
        g.ellipse(x + s * (rx - 2), y + 2, 21 * size, 44 * size, color, { rot: -0.22 * s })
    },
  },

  /** Small ones that stick out sideways: sheep, cows, deer. */
  leaf: {
    sideways: true,
    back(g, { x, y, rx, ry }, spec) {
      const { color, inner } = spec.ears ?? {}
      const size = spec.ears?.size || 1
      for (const s of SIDES) {
        const ex = x + s * (rx + 10)
        const ey = y - 0.28 * ry
        g.ellipse(ex, ey, 26 * size, 13 * size, color || bodyColor(spec), { rot: -0.35 * s })
        g.ellipse(ex, ey, 14 * size, 6 * size, inner || '#ffb3cf', { rot: -0.35 * s, lw: 0 })
      }
    },
  },

  feelers: {
    back(g, { x, y, rx, ry }, spec) {
      const { color, tip, bent } = spec.ears ?? {}
      const top = y - ry
      for (const s of SIDES) {
        const foot = x + 0.34 * s * rx
        const root: Point = [foot, top + 12]
        const knee: Point = [foot + 20 * s, top - 44]
        const end: Point = bent ? [foot + 52 * s, top - 18] : [foot + 30 * s, top - 48]
        const curve: Point[] = [root, [foot + 6 * s, top - 30], [foot + 28 * s, top - 46]]
        for (const part of bent ? [[root, knee], [knee, end]] : [curve]) g.limb(part, 5, color || INK, { lw: 3 })
        g.circle(...end, 8, tip || bodyColor(spec), { lw: 4.5 })
      }
    },
  },
}

// ---------------------------------------------------------------- muzzles

/** Two whiskers fanning out on each cheek. */
export function whiskers(g: Pen, { x, rx }: ToonHead, y: number) {
  for (const s of SIDES)
    for (const d of [-7, 5]) {
      const hair: Point[] = [
        [x + 0.46 * s * rx, y + 0.4 * d],
        [x + 0.82 * s * rx, y + d],
      ]
      g.line(hair, INK, 2.6, { alpha: 0.75 })
    }
}

/** The mouth under an animal's nose: a little w while it is shut. */
export function animalMouth(g: Pen, x: number, y: number, mode: string, size = 1) {
  const k = size
  if (mode !== 'smile' && mode !== 'flat') return drawMouth(g, x, y + 5 * k, mode, 0.86 * k)
  const { ctx } = g
  ctx.beginPath()
  ctx.moveTo(x - 13 * k, y + k)
  ctx.quadraticCurveTo(x - 6 * k, y + 10 * k, x, y + 2 * k)
  ctx.quadraticCurveTo(x + 6 * k, y + 10 * k, x + 13 * k, y + k)
  g.paint(null, { lw: 4.4 * k, ink: INK })
}

/** The groove between nose and mouth. */
const philtrum = (g: Pen, x: number, from: number, to: number) => {
  const line: Point[] = [
    [x, from],
    [x, to],
  ]
  g.line(line, INK, 4)
}

function fangs(g: Pen, x: number, from: number, to: number) {
  for (const s of SIDES) {
    const fang: Point[] = [
      [x + 9 * s, from],
      [x + 4 * s, from],
      [x + 6.5 * s, to],
    ]
    g.poly(fang, '#ffffff', { lw: 3 })
  }
}

const bares = (spec: ToonSpec, mouth: string) => spec.muzzle?.fangs && (mouth === 'grin' || mouth === 'frown')

/** Each draws the mouth too. */
export const muzzles: Record<string, ToonParts['muzzle']> = {
  cat(g, head, spec, { mouth }) {
    const { x, rx, ry } = head
    const { color, nose, whiskers: hairs } = spec.muzzle ?? {}
    const y = faceSpots(head, spec).mouthY - 8
    const pad = color || lighter(bodyColor(spec), 0.24)
    inHead(g, head, spec, () => g.ellipse(x, y + 8, 0.44 * rx, 0.3 * ry, pad, FLAT))
    if (hairs !== false) whiskers(g, head, y + 4)
    philtrum(g, x, y, y + 8)
    animalMouth(g, x, y + 7, mouth)
    const tip: Point[] = [
      [x - 9, y - 7],
      [x + 9, y - 7],
      [x, y + 3],
    ]
    g.blob(tip, nose || '#ff7aa8', { tension: 0.5, lw: 4 })
    return true
  },

  /** A dog's or a bear's. */
  snout(g, head, spec, { mouth }) {
    const { x, rx, ry } = head
    const { color, nose, size } = spec.muzzle ?? {}
    const y = faceSpots(head, spec).mouthY - 12
    g.ellipse(x, y + 12, (size || 1) * 0.5 * rx, 0.36 * ry, color || lighter(bodyColor(spec), 0.26), {
      lw: 4.5,
    })
    philtrum(g, x, y + 2, y + 13)
    animalMouth(g, x, y + 12, mouth)
    if (bares(spec, mouth)) fangs(g, x, y + 15, y + 26)
    g.ellipse(x, y - 2, 14, 10, nose || INK, FLAT)
    g.shine(x - 5, y - 5, 4, 2.6, -0.3, 0.55)
    return true
  },

  /** A fox's or a wolf's pale cheeks. */
  mask(g, head, spec, { mouth }) {
    const { x, y: middle, rx, ry } = head
    const { color, nose, whiskers: hairs } = spec.muzzle ?? {}
    const y = faceSpots(head, spec).mouthY - 10
    const pale = color || '#ffffff'
    inHead(g, head, spec, () => {
      for (const s of SIDES) {
        const turned = { rot: -0.5 * s, lw: 0 }
        g.ellipse(x + 0.56 * s * rx, middle + 0.62 * ry, 0.6 * rx, 0.58 * ry, pale, turned)
      }
      g.ellipse(x, y + 16, 0.34 * rx, 0.36 * ry, pale, FLAT)
      // A raccoon's dark patches lie over its cheeks.
      for (const mark of spec.marks ?? []) if (mark.type === 'eyes') marks.eyes.head?.(g, head, spec, mark)
    })
    if (hairs) whiskers(g, head, y + 4)
    philtrum(g, x, y, y + 9)
    animalMouth(g, x, y + 8, mouth)
    if (bares(spec, mouth)) fangs(g, x, y + 13, y + 23)
    g.ellipse(x, y - 3, 11, 8.5, nose || INK, FLAT)
    g.shine(x - 4, y - 5.5, 3.2, 2.2, -0.3, 0.55)
    return true
  },

  bunny(g, head, spec, { mouth }) {
    const { x, rx, ry } = head
    const { color, nose, whiskers: hairs } = spec.muzzle ?? {}
    const y = faceSpots(head, spec).mouthY - 9
    inHead(g, head, spec, () => g.ellipse(x, y + 9, 0.4 * rx, 0.3 * ry, color || '#ffffff', FLAT))
    if (hairs !== false) whiskers(g, head, y + 4)
    philtrum(g, x, y, y + 8)
    animalMouth(g, x, y + 7, mouth)
    if (mouth === 'smile' || mouth === 'grin') g.rect(x - 7, y + 11, 14, 12, 3, '#ffffff', { lw: 3.5 }) // teeth
    g.ellipse(x, y - 3, 9, 6.5, nose || '#ff7aa8', { lw: 4 })
    return true
  },

  beak(g, head, spec, { mouth }) {
    const { x } = head
    const y = faceSpots(head, spec).mouthY - 20
    const color = spec.muzzle?.color || '#ffb020'
    const w = 19 * (spec.muzzle?.size || 1)
    const open = mouth === 'grin' || mouth === 'talk' || mouth === 'o'
    const hanging = (half: number, tip: number): Point[] => [
      [x - half * w, y + 14],
      [x + half * w, y + 14],
      [x, y + tip],
    ]
    if (open) {
      g.poly(hanging(0.8, 38), darker(color, 0.16))
      g.poly(hanging(0.5, 26), '#7a1f3d', FLAT)
    }
    const upper: Point[] = [
      [x - w, y + 4],
      [x, y - 6],
      [x + w, y + 4],
      [x, y + (open ? 18 : 26)],
    ]
    g.poly(upper, color)
    return true
  },

  pig(g, head, spec, { mouth }) {
    const { x } = head
    const y = faceSpots(head, spec).mouthY - 11
    g.ellipse(x, y, 22, 14, spec.muzzle?.color || darker(bodyColor(spec), 0.1), { lw: 4.5 })
    for (const s of SIDES) g.ellipse(x + 8 * s, y, 3.5, 5, INK, { lw: 0, alpha: 0.75 })
    drawMouth(g, x, y + 23, mouth, 0.8)
    return true
  },

  /** Just a friendly mouth: frogs, tortoises, dinosaurs. */
  smile(g, head, spec, { mouth }) {
    const { mouthY } = faceSpots(head, spec)
    const pale = lighter(bodyColor(spec), 0.22)
    if (isDark(spec)) g.ellipse(head.x, mouthY - 1, 0.52 * head.rx, 0.4 * head.ry, pale, FLAT)
    for (const s of SIDES) g.circle(head.x + 7 * s, mouthY - 20, 2.6, INK, { lw: 0, alpha: 0.7 })
    drawMouth(g, head.x, mouthY - 2, mouth, 1.25)
    return true
  },
}

// ---------------------------------------------------------------- tails

/** They grow from the hip on the viewer's right. */
export const tails: Record<string, ToonParts['tail']> = {
  cat(g, m, spec) {
    const x = m.cx + m.hipW - 8
    const y = m.hipY - 2
    const tail: Point[] = [
      [x, y],
      [x + 32, y - 4],
      [x + 46, y - 30],
      [x + 36, y - 56],
      [x + 44, y - 78],
    ]
    g.limb(tail, 15, spec.tail?.color || bodyColor(spec))
  },

  bushy(g, m, spec) {
    const x = m.cx + m.hipW - 10
    const y = m.hipY
    const plume: Point[] = [
      [x, y + 4],
      [x + 40, y + 2],
      [x + 74, y - 24],
      [x + 82, y - 62],
      [x + 66, y - 94],
      [x + 46, y - 66],
      [x + 26, y - 40],
      [x, y - 20],
    ]
    g.blob(plume, spec.tail?.color || bodyColor(spec), { tension: 0.9 })
    if (!spec.tail?.tip) return
    const end: Point[] = [
      [x + 76, y - 48],
      [x + 76, y - 72],
      [x + 66, y - 94],
      [x + 50, y - 74],
      [x + 43, y - 60],
      [x + 58, y - 62],
    ]
    g.blob(end, spec.tail.tip, { lw: 4.5 })
  },

  /** It stands out far enough to show beside a hanging hand. */
  puff(g, m, spec) {
    g.circle(m.cx + m.hipW + 12, m.hipY + 4, 18, spec.tail?.color || '#ffffff')
  },

  /** A mouse's. */
  thin(g, m, spec) {
    const x = m.cx + m.hipW - 8
    const y = m.hipY
    const tail: Point[] = [
      [x, y],
      [x + 34, y + 4],
      [x + 50, y - 18],
      [x + 50, y - 42],
      [x + 70, y - 62],
    ]
    g.limb(tail, 6, spec.tail?.color || '#ffb3cf', { lw: 4.5 })
  },

  lion(g, m, spec) {
    const x = m.cx + m.hipW - 8
    const y = m.hipY
    const tail: Point[] = [
      [x, y],
      [x + 30, y],
      [x + 44, y - 26],
      [x + 56, y - 66],
    ]
    const tuft: Point[] = [
      [x + 50, y - 58],
      [x + 42, y - 76],
      [x + 60, y - 96],
      [x + 72, y - 74],
      [x + 64, y - 58],
    ]
    g.limb(tail, 9, bodyColor(spec), { lw: 5 })
    g.blob(tuft, spec.tail?.tip || '#b0602a', { tension: 0.7 })
  },

  dog(g, m, spec) {
    const x = m.cx + m.hipW - 8
    const y = m.hipY - 4
    const tail: Point[] = [
      [x, y],
      [x + 34, y - 6],
      [x + 46, y - 44],
    ]
    g.limb(tail, 14, spec.tail?.color || bodyColor(spec))
  },

  /** A pig's. */
  curl(g, m, spec) {
    const x = m.cx + m.hipW - 4
    const y = m.hipY
    // It curls beyond the hand that hangs before it.
    const tail: Point[] = [
      [x, y],
      [x + 32, y + 6],
      [x + 52, y - 6],
      [x + 48, y - 26],
      [x + 32, y - 25],
      [x + 34, y - 13],
    ]
    g.limb(tail, 7, spec.tail?.color || bodyColor(spec), { lw: 5 })
  },

  /** Short and pointed: tortoises, dinosaurs, crocodiles. */
  stub(g, m, spec) {
    const x = m.cx + m.hipW - 12
    const y = m.hipY + 2
    const tail: Point[] = [
      [x, y - 14],
      [x + 32, y - 4],
      [x + 62, y + 14],
      [x + 26, y + 16],
      [x, y + 12],
    ]
    g.blob(tail, spec.tail?.color || bodyColor(spec), { tension: 0.6 })
  },

  feathers(g, m, spec) {
    // A bird's body is rounder below.
    const x = m.cx + m.hipW - 12 - 0.5 * (m.rump ?? 0)
    const y = m.hipY - 0.5 * (m.rump ?? 0)
    const color = spec.tail?.color || darker(bodyColor(spec), 0.1)
    g.ellipse(x + 40, y - 6, 30, 11, color, { rot: -0.5 })
    g.ellipse(x + 44, y + 8, 30, 11, color, { rot: -0.15 })
    g.ellipse(x + 36, y + 20, 30, 11, color, { rot: 0.2 })
  },
}

// ---------------------------------------------------------------- marks

const markColor = (spec: ToonSpec, color: string | undefined) => color || darker(bodyColor(spec), 0.3)

export const marks: Record<string, MarkPart> = {
  /** A tiger's or a tabby's. */
  stripes: {
    head(g, { x, y, rx, ry }, spec, mark) {
      const color = markColor(spec, mark.color)
      for (const dx of [-20, 0, 20])
        wedge(
          g,
          [x + dx - 7, y - ry - 4],
          [x + dx + 7, y - ry - 4],
          [x + dx, y - 0.5 * ry + 0.3 * Math.abs(dx)],
          color,
        )
      for (const s of SIDES)
        for (const d of [-0.05, 0.3]) {
          const edge = x + s * (rx + 4)
          const at = y + d * ry
          wedge(g, [edge, at - 7], [edge, at + 7], [x + 0.6 * s * rx, at + 2], color)
        }
    },
    body(g, m, spec, mark) {
      for (const s of SIDES)
        for (let i = 0; i < 3; i++) {
          const y = m.shoulderY + 20 + 24 * i
          const edge = m.cx + s * (m.hipW + 16)
          wedge(
            g,
            [edge, y - 7],
            [edge, y + 7],
            [m.cx + 0.42 * s * m.hipW, y + 3],
            markColor(spec, mark.color),
          )
        }
    },
    limb: (g, half, spec, mark) =>
      wedge(g, [half, -5], [half, 5], [-0.6 * half, 1], markColor(spec, mark.color)),
  },

  /** Dark patches round the eyes: pandas, raccoons. */
  eyes: {
    head(g, head, spec, mark) {
      const { eyeGap, eyeY, eyeSize: k } = faceSpots(head, spec)
      const color = mark.color || INK
      // Dark eyes would vanish in a dark patch.
      const ring = k && !isLight(color) && !isLight(spec.face?.eyeColor || INK)
      for (const s of SIDES) {
        g.ellipse(head.x + 1.05 * s * eyeGap, eyeY + 2, 19, 23, color, { rot: 0.35 * s, lw: 0 })
        if (ring) g.circle(head.x + s * eyeGap, eyeY, 12.5 * k, RING, FLAT)
      }
    },
  },

  /** Of another colour, or on a soft toy `sewn` on. */
  patch: {
    head(g, head, spec, mark) {
      const { eyeGap, eyeY } = faceSpots(head, spec)
      patch(g, head.x + 1.1 * eyeGap, eyeY - 8, 30, 34, 0.3, spec, mark)
    },
    body(g, m, spec, mark) {
      patch(g, m.cx - 0.7 * m.hipW, m.hipY - 20, 30, 24, -0.4, spec, mark)
    },
  },

  spots: {
    head(g, { x, y, rx, ry }, spec, mark) {
      for (const [a, b, r] of HEAD_SPOTS)
        g.circle(x + a * rx, y + b * ry, r, markColor(spec, mark.color), FLAT)
    },
    body(g, m, spec, mark) {
      for (const [a, b, r] of BODY_SPOTS)
        g.circle(m.cx + a * m.hipW, m.shoulderY + b * m.torsoH, r, markColor(spec, mark.color), FLAT)
    },
    limb: (g, half, spec, mark) => g.circle(0.35 * half, 0, 0.4 * half, markColor(spec, mark.color), FLAT),
  },

  /** A pale stripe down the face. */
  blaze: {
    head(g, { x, y, rx, ry }, _spec, mark) {
      g.ellipse(x, y - 0.3 * ry, 0.2 * rx, 0.9 * ry, mark.color || '#ffffff', FLAT)
    },
  },
}

function patch(
  g: Pen, x: number, y: number, rx: number, ry: number, rot: number, spec: ToonSpec, mark: PartChoice,
) {
  g.ellipse(x, y, rx, ry, markColor(spec, mark.color), { rot, lw: mark.sewn ? 3.5 : 0 })
  if (!mark.sewn) return
  const { ctx } = g
  ctx.save()
  ctx.setLineDash([4, 7])
  g.ellipse(x, y, rx - 7, ry - 7, null, { rot, lw: 2.5 })
  ctx.restore()
}

const wedge = (g: Pen, a: Point, b: Point, tip: Point, color: string) => g.poly([a, b, tip], color, FLAT)

const HEAD_SPOTS = [
  [-0.7, -0.6, 10],
  [0.62, -0.72, 9],
  [0.86, -0.1, 8],
  [-0.9, 0.2, 7],
  [0.1, -0.9, 8],
]

const BODY_SPOTS = [
  [-0.8, 0.2, 9],
  [0.84, 0.36, 10],
  [-0.74, 0.7, 8],
  [0.7, 0.8, 8],
  [-0.3, 0.06, 6],
  [0.4, 0.1, 7],
]

const RING = '#ffffff'
