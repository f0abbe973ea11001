// What the helper bots wear. Each piece is drawn from the middle of the body's top edge: either on the body,
// which cuts it off at its outline, or in front of body and chin.
import { darker, INK, type Pen } from '../../kit'
import { sticks, strip, tube } from '../../things/kit/shapes'
import { BODY_INFO, type BodyBox } from '../parts/body-shapes'
import { bowTie } from '../parts/extras'
import {
  BLUE, band, type Drawings, FLAT, GREEN, NAVY, ORANGE, PINK, RED, RUBBER, SILVER, STEEL, WHITE, YELLOW,
} from '../parts/pieces'
import { SIDES } from '../sheet'
import type { JobId, RobotSpec, Wear } from '../spec'

interface Wearer {
  job: JobId
  accent: string
  /** Half the body's width, and its height. */
  w: number
  h: number
  /** How far out the arms start. */
  shoulder: number
  /** The body is a chest and a pelvis, with a gap between them. */
  split: boolean
}

type Layer = 'body' | 'front'

const LEATHER = '#a8743a'
const HEM = { lw: 4.5 }
const SEAM = { lw: 3.4 }

const APRONS: Partial<Record<JobId, string>> = {
  gardener: '#2fbf4a', cleaner: '#9fdcff', baker: '#ffe9f2', iceCream: '#ffd0e4',
}

function apron(g: Pen, { job, w, h, split }: Wearer) {
  const color = APRONS[job] ?? WHITE
  // A pelvis that peeped out beside it would be all outline.
  const [half, bib] = [(split ? 0.74 : 0.6) * w, 0.3 * h]
  sticks(g, SIDES.map(side => [[side * 0.8 * half, bib + 4], [side * 0.5 * half, split ? 3 : -4]]), color, 4, 2.5)
  g.rect(-half, bib, 2 * half, split ? h - bib : h, 10, color, HEM)
  g.rect(-half / 2, bib + 0.26 * h, half, 0.2 * h, 5, darker(color, 0.07), SEAM)
}

const SPLASHES = [[PINK, -0.5, 0.3, 11], [BLUE, 0.46, 0.5, 13], [YELLOW, -0.2, 0.74, 10], [GREEN, 0.5, 0.2, 8]] as const

function splats(g: Pen, { w, h, shoulder }: Wearer) {
  // The upper ones move in with narrow shoulders, and the drops of those on the right fall inwards: the arms would
  // hide them.
  const narrow = shoulder < 0.8 * w
  for (const [color, across, down, r] of SPLASHES)
    g.at(across * (down < 0.4 ? shoulder : w), down * h, () => {
      g.blob([[-1, -0.4], [-0.2, -1], [1, -0.5], [0.6, 0.7], [-0.5, 0.9]], color, FLAT)
      g.circle(narrow && across > 0 ? -1.1 : 1.1, 0.9, 0.26, color, FLAT)
    }, { s: r })
}

function belt(g: Pen, { w, h }: Wearer) {
  const y = 0.7 * h
  band(g, 0, y, 14, '#8a5a2b')
  g.rect(-10, y - 3, 20, 20, 4, YELLOW, { lw: 3.6 })
  for (const side of SIDES) g.rect(side * 0.52 * w - 9, y + 3, 18, 20, 4, LEATHER, SEAM)
}

/** The disc hangs to one side on a tube of its own, or the whole would be taken for a medal. */
function stethoscope(g: Pen) {
  tube(g, 'M-4 34 V46 C-4 66 20 66 20 48', 4, RUBBER, 2.5)
  tube(g, 'M-15 4 Q-23 4 -22 14 C-20 42 12 42 14 14 Q15 4 7 4', 3.4, STEEL, 2.5)
  g.circle(20, 44, 9, STEEL, { lw: 3.6 })
  g.circle(20, 44, 3.4, RUBBER, FLAT)
}

function satchel(g: Pen, { w, h }: Wearer) {
  strip(g, [[w, -4], [-0.5 * w, 0.66 * h]], 7, LEATHER, 3)
  g.at(-0.5 * w, 0.56 * h, () => {
    g.rect(-20, 0, 40, 32, 7, '#c98a3c', HEM)
    g.rect(-20, 0, 40, 14, 7, LEATHER, { lw: 4 })
    g.circle(0, 14, 3.6, YELLOW, { lw: 2.8 })
  })
}

function bowtie(g: Pen, { job }: Wearer) {
  bowTie(g, 0, 10, job === 'waiter' ? NAVY : RED)
}

function tie(g: Pen, { accent }: Wearer) {
  g.poly([[-6, 10], [6, 10], [10, 44], [0, 56], [-10, 44]], accent, { lw: 4 })
  g.rect(-8, 2, 16, 12, 4, darker(accent, 0.1), { lw: 4 })
}

function strap(g: Pen, { w, h }: Wearer) {
  strip(g, [[-0.5 * w, -4], [0, 0.5 * h], [0.5 * w, -4]], 4.5, ORANGE, 2.75)
}

function coat(g: Pen, { w, h }: Wearer) {
  g.mirror(0, () => {
    g.rect(8, -10, 1.3 * w, h + 20, 0, WHITE, { lw: 4 })
    g.poly([[8, -4], [30, -4], [8, 0.32 * h]], SILVER, SEAM)
  })
  g.at(0.5 * w, 0.5 * h, () => {
    g.rect(-11, 0, 22, 20, 4, SILVER, SEAM)
    g.line([[-5, -6], [-5, 5]], RED, 4)
    g.line([[3, -6], [3, 5]], BLUE, 4)
  })
}

function dungarees(g: Pen, { w, h }: Wearer) {
  const [denim, bib] = ['#3f6bd8', 0.34 * h]
  g.mirror(0, () => g.limb([[0.36 * w, bib + 6], [0.5 * w, -6]], 10, denim, { lw: 4 }))
  g.rect(-0.46 * w, bib, 0.92 * w, h, 8, denim, HEM)
  band(g, 0, 0.68 * h, h, denim, 4.5)
  g.mirror(0, () => g.circle(0.32 * w, bib + 11, 4.6, YELLOW, { lw: 3 }))
}

/** Two quavers on one beam. */
function notes(g: Pen, { h }: Wearer) {
  g.at(0, 0.44 * h, () => {
    for (const [x, y] of [[-12, 4], [12, -2]]) {
      g.ellipse(x, y + 12, 7.5, 5.6, INK, { lw: 0, rot: -0.3 })
      g.line([[x + 6.5, y + 11], [x + 6.5, y - 14]], INK, 3.6)
    }
    g.line([[-5.5, -10], [18.5, -16]], INK, 6)
  })
}

export const WEAR: Drawings<Wear, Partial<Record<Layer, (g: Pen, wearer: Wearer) => void>>> = {
  apron: { body: apron },
  splats: { body: splats },
  belt: { body: belt },
  stethoscope: { front: stethoscope },
  satchel: { body: satchel },
  bowtie: { front: bowtie },
  tie: { front: tie },
  strap: { body: strap },
  coat: { body: coat },
  dungarees: { body: dungarees },
  notes: { body: notes },
}

export function drawWear(g: Pen, spec: RobotSpec, { x, top, w, h }: BodyBox, layer: Layer) {
  const { job, body, colors: { accent } } = spec
  if (!job || !body || job.wear === 'none') return
  const [split, shoulder] = [body.shape === 'segmented', w * BODY_INFO[body.shape].shoulder[0]]
  // An apron hangs in front of the gap, which would cut it in two.
  const layers = split && job.wear === 'apron' ? { front: apron } : WEAR[job.wear]
  const draw = layers[layer]
  if (draw) g.at(x, top, () => draw(g, { job: job.id, accent, w, h, shoulder, split }))
}
