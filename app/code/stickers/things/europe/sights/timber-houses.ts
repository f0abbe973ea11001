// Wooden houses of the far north: a log cabin under turf, and the hall of the Vikings.
import {
  arch, C, CX, cut, darker, FLAT, GROUND, type Pen, panel, shadow, shaped, traceArch, tube, tuft, wash,
} from '../../kit'
import { beastHead, roundShield, row, seam, smoke } from '../props'
import { framedWindow, grass } from './props'

/**
 * Draws two wooden houses, a log cabin with a turf roof and a long hall with a shingled one. Both
 * build up from back to front: walls or chimney first, then the roof over their upper edges, then
 * the trim that hides the joints. The cabin hands its roof to a helper that must run after the
 * logs and before the eaves board. Repeated parts come from evenly spaced rows, with the index
 * choosing between two looks.
 */
export function norwegianCabin(g: Pen) {
  // The seven tufts end at 286 and one more stands at 378, which leaves room for the chimney.
  // Tufts and chimney are drawn before the turf, so its top edge at 154 hides their feet.
  for (const [i, x] of [...row(100, 31, 7), 378].entries()) tuft(g, x, 158, i % 2 ? 0.86 : 0.7, C.leafLight)
  g.rect(306, 96, 42, 70, 5, C.rock)
  g.rect(299, 86, 56, 16, 6, C.rockDark)

  const logs = row(266, 26, 6)
  // Each log is 27 high at a step of 26, so neighbours overlap by one and no gap opens between
  // them.
  for (const [i, y] of logs.entries()) g.rect(72, y, 336, 27, 9, i % 2 ? '#96592c' : '#a86a36', { lw: 5 })
  for (const y of logs) {
    for (const x of [72, 408]) {
      g.circle(x, y + 13, 14, C.woodLight, { lw: 5 })
      g.circle(x, y + 13, 5.5, null, { lw: 3, ink: C.woodDark })
    }
  }

  g.rect(198, 310, 74, 110, 4, C.white, { lw: 4.5 })
  g.rect(206, 318, 58, 102, 2, '#c9382f', { lw: 4.5 })
  seam(g, [[235, 320], [235, GROUND]], 0.35)
  g.circle(254, 372, 4.5, C.gold, { lw: 3 })
  for (const x of [115, 313]) framedWindow(g, x, 323, 48, 40, C.white)

  turf(g)
  g.rect(28, 264, 424, 17, 7, C.woodDark)
  grass(g, [[44, 0.8], [436, 0.7]])
}

function turf(g: Pen) {
  const flowers: [x: number, y: number, color: string][] = [
    [128, 196, C.white], [190, 237, C.yellow], [250, 186, C.white],
    [330, 238, C.pink], [372, 190, C.yellow], [92, 244, C.pink],
  ]
  cut(g, [[36, 272], [86, 154], [394, 154], [444, 272]], C.leaf, () => {
    g.rect(30, 240, 420, 40, 0, C.leafDark, wash(0.5))
    for (const [i, x] of row(92, 19.8, 16).entries()) {
      // Scatters the blades without randomness, so the picture is the same each time. The heights
      // run 176, 205, 234, 201 and so on; they stay from 176 to 237 and do not repeat within the
      // sixteen.
      const y = 176 + ((29 * i) % 62)
      g.line([[x - 6, y + 8], [x, y - 8], [x + 6, y + 8]], i % 2 ? C.leafLight : C.leafDark, 4)
    }
    for (const [x, y, color] of flowers) {
      g.circle(x, y, 7, color, { lw: 3 })
      g.circle(x, y, 2.5, color === C.yellow ? C.orange : C.gold, FLAT)
    }
  })
}

export function longhouse(g: Pen) {
  panel(g, 56, 322, 368, 98, 0, C.wood, () => {
    for (const x of row(78, 24, 15)) seam(g, [[x, 322], [x, GROUND]], 0.25)
    shadow(g, 56, 322, 368, 30, 0.15)
  })

  const shingle = '#b07a48'
  shaped(g, 'M26 338 Q42 246 92 216 Q240 146 388 216 Q438 246 454 338 Z', shingle, () => {
    for (const [course, y] of row(196, 26, 6).entries()) {
      // Odd courses start 19 further right, half of the 38 wide shingle, so the joints are
      // staggered. Both starts still cover the roof from edge to edge.
      for (const x of row(course % 2 ? 39 : 20, 38, 12)) {
        g.line([[x - 19, y], [x, y + 12], [x + 19, y]], darker(shingle, 0.16), 4.5, { smooth: true })
      }
    }
  })
  smoke(g, [[242, 158, 11], [256, 138, 15], [280, 116, 19]])
  // The boards along the roof's edges cross the ridge beam, which runs out into a dragon's head at each end.
  g.mirror(CX, () => {
    tube(g, 'M452 334 Q436 248 398 214 L376 186', 11, C.woodDark, 5.5)
    // The tip is drawn pointing up and turned to follow the board's last stretch, from (398, 214)
    // to (376, 186): atan(22 / 28) is about 0.67.
    g.path('M-9 8 Q-18 -12 0 -36 Q18 -12 9 8 Q0 14 -9 8 Z', C.woodDark, { x: 372, y: 181, rot: -0.67, lw: 5.5 })
  })
  tube(g, 'M46 150 Q46 206 96 214 Q240 148 384 214 Q434 206 434 150', 15, C.woodDark, 5.5)
  g.rect(222, 168, 40, 16, 5, C.woodDark, { lw: 5 })
  g.mirror(CX, () => g.circle(400, 213, 5, C.gold, { lw: 3.5 })) // the peg through both
  g.mirror(CX, () => g.at(430, 142, () => beastHead(g, C.woodDark, C.red, 5), { s: 0.96, rot: -0.5 }))

  arch(g, CX, GROUND, 78, 92, C.woodLight)
  shaped(g, ctx => traceArch(ctx, CX, GROUND, 56, 80), C.woodDark, () => {
    for (const y of [362, 398]) g.rect(200, y, 80, 9, 0, C.metalDark, { lw: 3.5 })
  }, { lw: 5 })
  g.circle(253, 382, 6, null, { lw: 4, ink: C.gold })

  // The constant assertion keeps each pair a number and a colour; a plain array would mix the two
  // types and x would no longer be a number.
  const shields = [[104, C.red], [162, C.yellow], [318, C.navy], [376, C.green]] as const
  for (const [x, color] of shields) roundShield(g, x, 382, 24, color, 0.7)
}
