// The hats of the helper bots. Each is drawn about the middle of its brim and fits a head `w` wide to either side.
import type { Point } from '../../../core/util'
import { darker, INK, lighter, type Pen } from '../../kit'
import { type HeadBox, headBox, headOutline, headSide } from '../parts/head-shapes'
import {
  BARE, band, cut, type Drawings, dome, GREEN, GREY, NAVY, ORANGE, PINK, RED, RUBBER, roundedPoly, SILVER, taper, WHITE,
  wire, YELLOW,
} from '../parts/pieces'
import type { Hat, HeadShape, JobId, RobotSpec } from '../spec'

/** The heads with a flat top, and how much of their width a hat takes up. */
const FLAT_TOP: Partial<Record<HeadShape, number>> = {
  box: 0.86, wide: 0.72, tall: 0.74, tv: 0.9, chamfer: 0.64, can: 0.92, bucket: 0.94, cone: 0.56,
}

/** On a round top the brim is pulled down to where the head has widened. */
export function hatSpot(shape: HeadShape, H: HeadBox): { y: number; w: number } {
  const flat = FLAT_TOP[shape]
  if (flat) return { y: H.top + 4, w: H.rx * flat }
  return { y: H.top + 0.32 * H.ry, w: headSide(shape, H, -0.68 * H.ry) + 3 }
}

interface Wearer {
  job: JobId
  accent: string
  shape: HeadShape
  /** The head, as it lies under the brim. */
  H: HeadBox
}

const TRIM = { lw: 3.4 }

function toque(g: Pen, w: number) {
  g.blob([
    [-0.84 * w, -20], [-0.98 * w, -50], [-0.4 * w, -70], [0.4 * w, -70], [0.98 * w, -50], [0.84 * w, -20],
  ], WHITE)
  g.rect(-0.8 * w, -24, 1.6 * w, 26, 5, WHITE)
  g.mirror(0, () => g.line([[0.3 * w, -32], [0.39 * w, -54]], INK, 3, { alpha: 0.3 }))
}

function beret(g: Pen, w: number) {
  g.limb([[-2, -20], [4, -31]], 4, RED, { lw: 3.6 })
  g.ellipse(-3, -9, 1.02 * w, 16, RED, { rot: -0.1 })
  g.shine(-0.4 * w, -15, 0.2 * w, 4, -0.2)
}

function straw(g: Pen, w: number, { job }: Wearer) {
  const color = '#f2d16b'
  dome(g, 0, -2, 0.68 * w, 34, color)
  g.rect(-0.62 * w, -15, 1.24 * w, 9, 0, job === 'farmer' ? RED : GREEN, TRIM)
  g.ellipse(0, 0, 1.32 * w, 9.5, color)
}

function scarf(g: Pen, w: number, { accent }: Wearer) {
  for (const rot of [0.5, -0.3]) g.at(w + 1, 4, () => g.ellipse(11, 0, 11, 5.5, accent, { lw: 4 }), { rot })
  g.blob([
    [-w - 3, 8], [-0.9 * w, -14], [-0.3 * w, -26], [0.3 * w, -26], [0.9 * w, -14], [w + 3, 8],
  ], accent, { tension: 0.8 })
  for (const [x, y] of [[-0.5, -8], [0, -16], [0.5, -6], [-0.1, 2]]) g.circle(x * w, y, 3.4, WHITE, BARE)
}

function hardHat(g: Pen, w: number) {
  dome(g, 0, -2, w + 3, 36, YELLOW)
  g.rect(-6, -40, 12, 36, 4, '#ffe066', TRIM)
  g.rect(-w - 11, -8, 2 * w + 22, 12, 6, '#ffc21f')
}

function headband(g: Pen, { shape, H }: Wearer, top: number, height: number, color: string) {
  g.clip(headOutline(shape, headBox(H.x, H.y, H.rx - 3, H.ry - 3)), () => band(g, 0, top, height, color, 3.4))
}

function mirror(g: Pen, w: number, wearer: Wearer) {
  headband(g, wearer, 5, 9, WHITE)
  g.circle(0.36 * w, 6, 13, SILVER, { lw: 4.5 })
  g.circle(0.36 * w, 6, 5, GREY, { lw: 3 })
  g.shine(0.36 * w - 5, 0, 3.4, 2.2, -0.6, 0.9)
}

const CAPS: Partial<Record<JobId, string>> = { postie: '#3f6bd8', photographer: ORANGE }

function cap(g: Pen, w: number, { job, accent }: Wearer) {
  const color = CAPS[job] ?? accent
  dome(g, 0, -2, w + 3, 30, color)
  g.ellipse(0, 1, 0.8 * w, 8.5, darker(color, 0.12))
  g.circle(0, -14, 6, YELLOW, { lw: 3.2 })
}

function fireHat(g: Pen, w: number) {
  dome(g, 0, -2, w + 2, 38, RED)
  g.rect(-5, -46, 10, 18, 4, YELLOW, { lw: 3.6 })
  g.ellipse(0, 0, 1.34 * w, 10, RED)
  g.poly([[-10, -27], [10, -27], [10, -14], [0, -5], [-10, -14]], YELLOW, TRIM)
}

/** It perches on the very top, also of a round head. */
function mortar(g: Pen, w: number, { H }: Wearer) {
  g.at(0, H.top + 9, () => {
    g.rect(-0.6 * w, -16, 1.2 * w, 20, 4, NAVY)
    g.poly([[-1.08 * w, -22], [0, -38], [1.08 * w, -22], [0, -6]], NAVY)
    wire(g, [[0, -22], [0.72 * w, -19], [0.76 * w, 4]], YELLOW, 3)
    g.rect(0.76 * w - 4.5, 2, 9, 13, 2, YELLOW, { lw: 3 })
    g.circle(0, -22, 4, YELLOW, { lw: 3 })
  })
}

function headphones(g: Pen, _: number, { accent, H: { y, rx, ry } }: Wearer) {
  const bow = Array.from({ length: 13 }, (_, k): Point => {
    const angle = Math.PI * (1 + k / 12)
    return [(rx + 5) * Math.cos(angle), y + (ry + 9) * Math.sin(angle)]
  })
  wire(g, bow, RUBBER, 6, true)
  g.mirror(0, () => {
    g.rect(rx - 8, y - 19, 22, 38, 10, accent)
    g.rect(rx - 9, y - 13, 8, 26, 4, RUBBER, TRIM)
  })
}

function topHat(g: Pen, w: number) {
  g.at(0, 0, () => {
    g.rect(-0.64 * w, -60, 1.28 * w, 60, 5, NAVY)
    g.rect(-0.64 * w, -24, 1.28 * w, 13, 0, RED, TRIM)
    g.ellipse(0, 0, 1.14 * w, 9, NAVY)
    g.shine(-0.36 * w, -46, 5, 9, 0, 0.2)
  }, { rot: 0.07 })
}

function flatCap(g: Pen, w: number) {
  const tweed = '#b58a5a'
  g.blob([
    [-1.02 * w, 2], [-0.9 * w, -20], [-0.2 * w, -30], [0.6 * w, -26], [w, -12], [1.04 * w, 2],
  ], tweed, { tension: 0.8 })
  g.ellipse(-0.2 * w, 4, 0.72 * w, 7.5, darker(tweed))
  g.circle(0, -28, 3.8, darker(tweed, 0.2), { lw: 2.6 })
}

function safari(g: Pen, w: number) {
  const [cream, brown] = ['#f0e2b0', '#b58a4a']
  dome(g, 0, -2, 0.9 * w, 36, cream)
  g.rect(-0.84 * w, -15, 1.68 * w, 9, 0, brown, TRIM)
  g.ellipse(0, 0, 1.36 * w, 9.5, cream)
  g.circle(0, -39, 4.6, brown, { lw: 3.2 })
}

function paperHat(g: Pen, w: number, { accent }: Wearer) {
  cut(g, taper(0, -32, 0.66 * w, 0, 0.9 * w), WHITE, () => band(g, 0, -13, 10, accent, 3.4))
}

function bucketHat(g: Pen, w: number) {
  const green = '#8fb86a'
  roundedPoly(g, taper(0, -32, 0.62 * w, -2, 0.84 * w), 8, green)
  roundedPoly(g, taper(0, -9, 0.86 * w, 9, 1.36 * w), 7, lighter(green, 0.06))
  g.circle(0.4 * w, -20, 3.6, RED, { lw: 2.6 }) // a fishing fly
}

function visor(g: Pen, w: number, wearer: Wearer) {
  headband(g, wearer, 2, 11, RED)
  g.ellipse(0, 15, 0.88 * w, 8.5, RED)
}

function party(g: Pen) {
  g.at(8, 2, () => {
    cut(g, [[-27, 2], [0, -70], [27, 2]], PINK, () => {
      for (let y = -6; y > -70; y -= 20) g.line([[-40, y], [40, y - 14]], YELLOW, 7)
    })
    g.circle(0, -72, 9, WHITE)
  }, { rot: 0.16 })
}

export const HATS: Drawings<Hat, (g: Pen, w: number, wearer: Wearer) => void> = {
  toque, beret, straw, scarf, hardHat, mirror, cap, fireHat, mortar, headphones, topHat, flatCap, safari, paperHat,
  bucketHat, visor, party,
}

export function drawHat(g: Pen, { job, head: { shape }, colors: { accent } }: RobotSpec, H: HeadBox) {
  if (!job || job.hat === 'none') return
  const draw = HATS[job.hat]
  const { y, w } = hatSpot(shape, H)
  g.at(H.x, y, () => draw(g, w, { job: job.id, accent, shape, H: headBox(0, H.y - y, H.rx, H.ry) }))
}
