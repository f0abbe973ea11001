// The thirsty crow's pitcher, cut open to show the water rise, and the pebbles that she drops into it.
import { BARE, C, CX, H, INK, type Pen, type Point, rounded, shaped, tube, turned } from '../kit'

const WATER = '#4cc0ff'
const PEBBLE_COLORS = ['#aab0bf', '#c9ccd6', '#8e94a6', '#c9a88a', '#b7bcc9']

export function pitcher(g: Pen, look: string) {
  if (look === 'half') drawPitcher(g, 262, 2)
  else if (look === 'full') drawPitcher(g, 68, 5)
  else drawPitcher(g, 360, 0)
}

/** The water stands at the height `level`, over so many `rows` of pebbles. */
function drawPitcher(g: Pen, level: number, rows: number) {
  tube(g, 'M276 100 C384 80 396 190 326 250', 16, C.clay)

  const jug: Point[] = [
    [48, 44], [44, 70], [40, 104], [42, 150], [80, 208], [110, 274], [112, 334], [94, 390], [66, 416],
  ]
  shaped(g, turned(CX, jug, 419), C.clay, () => {
    g.rect(298, 0, 90, H, 0, C.clayDark, { lw: 0, alpha: 0.5 })
    g.rect(134, 196, 11, 170, 6, C.white, { lw: 0, alpha: 0.4 })
  })

  const hollow: Point[] = [
    [22, 48], [22, 70], [20, 104], [22, 152], [58, 212], [88, 276], [90, 334], [74, 382], [50, 398],
  ]
  shaped(g, turned(CX, hollow, 400), '#fdebd0', () => {
    g.rect(120, level, 240, H, 0, WATER, BARE)
    g.line([[120, level], [360, level]], INK, 4)
    g.line([[120, level + 7], [360, level + 7]], C.waterLight, 5)
    sunkenPebbles(g, rows)
    g.rect(120, level + 10, 240, H, 0, WATER, { lw: 0, alpha: 0.22 })
  }, { lw: 4.5 })

  g.rect(180, 32, 120, 28, 12, C.clay)
  g.shine(206, 42, 12, 4, 0, 0.45)
}

function sunkenPebbles(g: Pen, rows: number) {
  let dropped = 0
  for (let row = 0; row < rows; row++) {
    for (const out of row % 2 ? [-60, -30, 0, 30, 60] : [-45, -15, 15, 45]) {
      g.ellipse(CX + out, 386 - 22 * row, 17, 12.5, PEBBLE_COLORS[dropped++ % PEBBLE_COLORS.length], { lw: 4 })
    }
  }
}

export function pebble(g: Pen) {
  const outline: Point[] = [
    [150, 250], [176, 192], [250, 170], [318, 198], [336, 252], [300, 298], [220, 306], [166, 290],
  ]
  rounded(g, outline, C.rock, () => g.ellipse(262, 306, 110, 34, C.rockDark, BARE))
  g.shine(208, 212, 30, 13, -0.5, 0.55)
  g.circle(286, 236, 5, C.rockDark, BARE)
  g.circle(262, 256, 3.5, C.rockDark, BARE)
}

export function pebbles(g: Pen) {
  stone(g, 150, 378, 62, 40, '#8e94a6', 0.1)
  stone(g, 332, 380, 64, 38, '#c9a88a', -0.1)
  stone(g, 240, 386, 56, 34, C.rock, 0)
  stone(g, 196, 322, 54, 36, '#c9ccd6', -0.2)
  stone(g, 292, 326, 50, 34, '#9aa3b5', 0.2)
  stone(g, 246, 272, 46, 31, C.rock, 0.06)
}

function stone(g: Pen, x: number, y: number, rx: number, ry: number, color: string, rot: number) {
  g.ellipse(x, y, rx, ry, color, { rot })
  g.shine(x - 0.3 * rx, y - 0.42 * ry, 0.3 * rx, 0.2 * ry, rot - 0.3, 0.5)
}
