// An egg that can crack open, and a nest with three more.
import { C, CX, FLAT, INK, type Pen, type Point, polar, seeded, shaped, traceLines, wash } from '../kit'

const SHELL = '#fff1d6'

const EGG = `M240 80 C312 80 356 194 356 284 C356 362 304 414 240 414
  C176 414 124 362 124 284 C124 194 168 80 240 80 Z`
const CRACK: Point[] = [[96, 270], [146, 242], [182, 274], [220, 244], [256, 276], [294, 244], [330, 272], [384, 248]]

export function egg(g: Pen, look: string) {
  if (look !== 'cracked') return paintEgg(g)

  halfEgg(g, 520)
  g.at(108, 236, () => g.at(-112, -262, () => halfEgg(g, -80)), { rot: -0.17 }) // hinged at its left end
  g.poly([[390, 296], [414, 302], [398, 318]], SHELL, { lw: 4.5 })
  g.poly([[85, 308], [108, 304], [99, 326]], SHELL, { lw: 4.5 })
}

function paintEgg(g: Pen) {
  const freckles = [[196, 304, 5], [296, 306, 5], [268, 222, 4], [228, 362, 4], [250, 150, 3.5], [178, 232, 3.5]]
  shaped(g, EGG, SHELL, () => {
    g.ellipse(322, 330, 100, 156, '#efd9ad', wash(0.8))
    for (const [x, y, r] of freckles) g.circle(x, y, r, '#d9b77a', FLAT)
    g.shine(190, 180, 17, 40, 0.35, 1)
  })
}

/** The shell between the crack and a height far above or below the egg. */
function halfEgg(g: Pen, beyond: number) {
  g.clip(ctx => traceLines(ctx, [...CRACK, [384, beyond], [96, beyond]]), () => paintEgg(g))
  g.line([[125.5, 253.5], ...CRACK.slice(1, -1), [355, 261]], INK, g.lw) // from outline to outline
}

export function nest(g: Pen) {
  g.limb([[70, 290], [32, 262]], 6, C.woodDark, { lw: 4 })
  g.limb([[82, 332], [38, 328]], 6, C.wood, { lw: 4 })
  g.limb([[410, 290], [450, 266]], 6, C.wood, { lw: 4 })
  g.limb([[400, 336], [444, 340]], 6, C.woodDark, { lw: 4 })

  g.ellipse(CX, 250, 188, 42, '#6b4322')
  for (const [x, y, rot] of [[166, 234, -0.2], [314, 234, 0.2], [CX, 220, 0]]) {
    g.ellipse(x, y, 44, 56, '#aee3ff', { rot })
    for (const [dx, dy] of [[14, -20], [-16, 4], [18, 12], [-2, -34]]) g.circle(x + dx, y + dy, 3.5, '#62b0e0', FLAT)
    g.shine(x - 16, y - 26, 7, 14, 0.4, 0.7)
  }

  shaped(g, 'M52 250 C52 362 130 414 240 414 C350 414 428 362 428 250 Q240 318 52 250 Z', C.wood, () => twigs(g))
  g.limb([[52, 250], [CX, 318], [428, 250]], 12, C.woodLight)
}

function twigs(g: Pen) {
  const r = seeded(5)
  const colors = [C.woodDark, C.woodLight, C.trunk]
  for (let i = 0; i < 54; i++) {
    const x = 60 + 360 * r()
    const y = 262 + 150 * r()
    const slant = (r() - 0.5) * 1.2
    const reach = 24 + 30 * r()
    g.line([polar(x, y, -reach, slant), polar(x, y, reach, slant)], colors[i % 3], 6)
  }
}
