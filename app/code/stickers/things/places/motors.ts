// Things with an engine: a car, a bus and a steam engine. All face to the right.
import { C, cut, darker, FLAT, type Pen, panel, puff, shadow, wheel } from '../kit'
import { BLACK, DARK, FAINT, gleam } from './props'

const BUS_YELLOW = '#ffb52e'
const ENGINE_GREEN = '#2fb866'

function glint(g: Pen, x: number, y: number) {
  g.path('M0 16 L13 0', null, { x, y, ...gleam(5, 0.75) })
}

function bumper(g: Pen, x: number, y: number) {
  g.rect(x, y, 40, 18, 9, C.metal, { lw: 5.5 })
}

export function car(g: Pen) {
  const axles = [132, 348]

  g.path('M108 276 L142 214 Q156 190 188 190 H284 Q304 190 318 208 L374 276 Z', C.blue)
  g.path('M136 268 L160 224 Q168 208 190 208 H226 V268 Z', C.glass, { lw: 5 })
  g.path('M244 268 V208 H282 Q294 208 304 220 L343 268 Z', C.glass, { lw: 5 })
  glint(g, 260, 224)

  panel(g, 44, 268, 392, 92, [36, 46, 30, 30], C.blue, () => {
    g.rect(44, 328, 392, 40, 0, darker(C.blue, 0.12), FLAT)
    g.path('M88 286 H196', null, gleam(7))
    for (const x of axles) g.circle(x, 371, 56, BLACK, FLAT)
  })
  g.path('M235 272 V356', null, FAINT)
  g.rect(248, 288, 28, 10, 5, C.metalLight, { lw: 4 })

  g.ellipse(418, 303, 12, 15, C.yellow, { lw: 5, rot: -0.4 })
  g.rect(43, 294, 16, 26, 7, C.red, { lw: 5 })
  for (const x of [34, 406]) bumper(g, x, 338)
  for (const x of axles) wheel(g, x, 371, 46)
}

export function bus(g: Pen) {
  const axles = [110, 388]

  panel(g, 30, 176, 420, 194, [34, 48, 22, 22], BUS_YELLOW, () => {
    g.rect(30, 290, 420, 16, 0, C.white, FLAT)
    g.rect(30, 338, 420, 40, 0, darker(BUS_YELLOW, 0.12), FLAT)
    g.path('M68 191 H330', null, gleam(7))
    for (const x of axles) g.circle(x, 375, 52, BLACK, FLAT)
  })

  for (let x = 46; x < 280; x += 60) {
    g.rect(x, 208, 50, 62, 9, C.glass, { lw: 5 })
    glint(g, x + 11, 220)
  }
  g.rect(287, 208, 52, 148, 7, darker(BUS_YELLOW, 0.1), { lw: 5 })
  for (const x of [294, 316]) g.rect(x, 217, 16, 104, 5, C.glass, { lw: 4 })
  g.rect(356, 204, 76, 72, [9, 28, 9, 9], C.glass, { lw: 5 })
  glint(g, 370, 218)

  g.ellipse(442, 321, 10, 13, C.yellow, { lw: 5 })
  g.rect(26, 310, 14, 26, 6, C.red, { lw: 5 })
  bumper(g, 422, 354)
  for (const x of axles) wheel(g, x, 375, 42)
}

export function trainEngine(g: Pen) {
  puff(g, [[340, 112, 17], [318, 86, 23], [284, 62, 28], [250, 46, 20]], C.white, { lw: 5.5 })
  g.poly([[330, 222], [324, 152], [372, 152], [366, 222]], DARK)
  g.rect(316, 140, 64, 18, 7, C.red)
  g.circle(258, 204, 26, C.gold)

  g.rect(400, 246, 26, 32, [3, 13, 13, 3], C.yellow, { lw: 5.5 })
  panel(g, 176, 206, 232, 122, [16, 52, 52, 16], ENGINE_GREEN, () => {
    g.rect(372, 196, 60, 140, 0, DARK, { lw: 5 })
    for (const x of [216, 300]) g.rect(x, 196, 10, 140, 0, C.gold, { lw: 3.5 })
    shadow(g, 176, 296, 232, 40)
    g.path('M242 228 H284 M326 228 H354', null, gleam(8))
  })

  g.rect(52, 138, 132, 190, 8, ENGINE_GREEN)
  g.rect(78, 172, 80, 68, 12, C.glass, { lw: 5.5 })
  glint(g, 92, 184)
  g.rect(38, 124, 160, 24, 11, C.red)

  const bars = () => g.path('M392 360 L398 412 M404 366 L426 412', null, gleam(4, 0.3))
  cut(g, [[384, 336], [456, 412], [376, 412]], DARK, bars)
  g.poly([[304, 340], [356, 340], [330, 389]], DARK) // holds the front wheel
  g.rect(40, 322, 380, 22, 8, C.red)

  // Turned so that the rod hides no more than one spoke of each.
  for (const [x, turn] of [[112, -0.12], [212, 0.12]]) wheel(g, x, 373, 44, { rim: C.red, spokes: 8, turn })
  wheel(g, 330, 389, 28, { rim: C.red, spokes: 6 })
  g.limb([[112, 385], [212, 385]], 8, C.metal, { lw: 4.5 })
  for (const x of [112, 212]) g.circle(x, 385, 4, DARK, { lw: 2 })
}
