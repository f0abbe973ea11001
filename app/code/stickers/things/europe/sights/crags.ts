// High rocks: one with a castle on it, and the Matterhorn.
import { arch, archHole, C, cut, darker, FLAT, GROUND, HOLLOW, INK, type Pen, type Point, traceLines, wash } from '../../kit'
import { gleam, row } from '../props'

const WALL = '#fcf7ec'
const WALL_SHADE = '#e4dfd3'
const ROOF = '#4f86d6'

export function cragCastle(g: Pen) {
  g.rect(166, 20, 5, 30, 2, C.woodDark, { lw: 4 })
  g.poly([[173, 22], [206, 31], [173, 41]], C.red, { lw: 4.5 })
  roundTower(g, 128, 190, 38, 44)
  roundTower(g, 168, 106, 36, 60)

  g.rect(186, 152, 126, 150, 3, WALL)
  g.rect(190, 211, 118, 8, 0, WALL_SHADE, FLAT)
  for (const sill of [202, 256]) {
    for (const x of row(210, 26, 4)) arch(g, x, sill, 14, 30, HOLLOW, { lw: 3.5 })
  }
  g.poly([[178, 158], [196, 106], [300, 106], [320, 158]], ROOF)
  gleam(g, [[212, 116], [200, 148]], 5)
  roundTower(g, 330, 128, 36, 54)

  gatehouse(g)
  crag(g)
  for (const [x, s] of [[76, 1], [118, 0.7], [410, 0.9], [300, 0.6]]) fir(g, x, s)
}

function roundTower(g: Pen, x: number, top: number, w: number, cone: number) {
  g.rect(x - w / 2, top, w, 300 - top, 3, WALL)
  g.rect(x + 0.2 * w - 3, top + 3, 0.3 * w, 290 - top, 0, WALL_SHADE, FLAT)
  g.poly([[x - w / 2 - 8, top + 6], [x, top - cone], [x + w / 2 + 8, top + 6]], ROOF)
  gleam(g, [[x - 4, top - 0.6 * cone], [x - 0.3 * w, top - 6]], 5)
  for (let y = top + 26; y < 250; y += 48) g.rect(x - 4.5, y, 9, 20, 4.5, HOLLOW, { lw: 3.5 })
}

function gatehouse(g: Pen) {
  const stone = '#f0a07c'
  g.rect(348, 212, 70, 90, 3, stone)
  for (const x of row(348, 19, 4)) g.rect(x, 198, 13, 20, 3, stone, { lw: 5 })
  g.rect(351.5, 215, 63, 8, 0, stone, FLAT) // makes the merlons one with the wall
  archHole(g, 383, 300, 30, 66, C.woodDark)
}

function crag(g: Pen) {
  cut(g, [
    [26, 420], [48, 364], [82, 344], [96, 304], [126, 276], [170, 266], [214, 276],
    [262, 264], [318, 274], [366, 262], [408, 278], [426, 320], [446, 350], [456, 420],
  ], C.rock, () => {
    g.poly([[262, 264], [318, 274], [300, 340], [330, 440], [230, 440], [248, 330]], C.rockDark, FLAT)
    g.poly([[408, 278], [426, 320], [446, 350], [460, 440], [392, 440], [398, 340]], C.rockDark, FLAT)
    g.poly([[96, 304], [126, 276], [170, 266], [150, 330], [110, 350]], C.rockLight, FLAT)
    g.poly([[48, 364], [82, 344], [110, 350], [84, 440], [30, 440]], C.rockDark, wash(0.6))
  })
  const cracks: Point[][] = [
    [[170, 266], [150, 330], [172, 376]],
    [[366, 262], [352, 322], [372, 372]],
    [[214, 330], [200, 386]],
  ]
  for (const crack of cracks) g.line(crack, INK, 4, { alpha: 0.35 })
}

function fir(g: Pen, x: number, s: number) {
  g.rect(x - 4 * s, GROUND - 16 * s, 8 * s, 16 * s, 2, C.trunk, { lw: 4 })
  for (const [half, foot, tip] of [[24, 12, 52], [18, 40, 78]]) {
    const y = GROUND - foot * s
    g.poly([[x - half * s, y], [x, GROUND - tip * s], [x + half * s, y]], '#2fa64f', { lw: 5 })
  }
}

export function matterhorn(g: Pen) {
  const rock = '#8f96b8'
  const ridge: Point[] = [[220, 24], [236, 112], [229, 158], [250, 200], [245, 252], [264, 296], [262, 350], [280, 384], [284, 440]]
  const shaded: Point[] = [...ridge, [480, 440], [480, 24]]
  cut(g, [
    [22, 420], [64, 378], [108, 344], [140, 290], [164, 222], [184, 146], [198, 72], [206, 38], [220, 24],
    [234, 44], [248, 92], [274, 116], [292, 172], [332, 220], [352, 276], [398, 328], [432, 380], [458, 420],
  ], rock, () => {
    // The face in the sun and the one in the shade, cut by ribs of rock.
    const ribs = 'M196 150 L172 262 L196 232 L176 360 L214 250 Z M150 292 L112 392 L146 352 L150 400 L170 318 Z'
    g.path(ribs, darker(rock, 0.1), FLAT)
    g.poly(shaded, '#68709a', FLAT)
    const shadedRibs = 'M268 196 L306 330 L316 268 L362 392 L322 236 Z M272 310 L284 400 L300 350 L322 410 L298 286 Z'
    g.path(shadedRibs, '#565d88', FLAT)

    g.at(3, 8, () => snowOnRock(g, '#565d88')) // its shadow
    snowOnRock(g, C.snow)
    g.clip(ctx => traceLines(ctx, shaded), () => snowOnRock(g, C.snowShade))
    g.line(ridge, INK, 4, { alpha: 0.32 })
  })
}

/** Snow covers the summit and the foot, and fills three clefts between them. */
function snowOnRock(g: Pen, color: string) {
  g.poly([
    [150, 0], [150, 236], [176, 196], [194, 226], [214, 178],
    [236, 216], [256, 170], [276, 204], [300, 172], [300, 0],
  ], color, FLAT)
  g.path('M164 254 L190 240 L186 262 L174 292 L148 350 L156 300 Z', color, FLAT)
  g.path('M206 256 L234 244 L232 272 L222 304 L212 362 L206 300 Z', color, FLAT)
  g.path('M280 230 L306 242 L310 272 L338 348 L302 296 Z', color, FLAT)
  g.poly([
    [10, 450], [10, 408], [58, 376], [100, 398], [150, 364], [200, 394], [250, 370],
    [300, 398], [350, 368], [400, 396], [440, 380], [470, 408], [470, 450],
  ], color, FLAT)
}
