// The woven unicorn in its meadow of a thousand flowers.
import { around, C, CX, darker, INK, knob, type Pen, panel, polar, shaped, tube, wash } from '../../kit'
import { seam } from '../props'
import { dot, fringe } from './props'

const COAT = '#fbf8ff'
const PETALS = [C.gold, C.white, C.rose, C.leafLight]
const FLOWERS = [
  [118, 98], [186, 80], [240, 104], [300, 84], [356, 104], [326, 148],
  [116, 212], [362, 196], [146, 250], [122, 296], [276, 140], [290, 182],
]

export function unicornTapestry(g: Pen) {
  fringe(g, 93, 22, 395, 411)
  panel(g, 78, 44, 324, 348, 0, '#3f4fa8')
  panel(g, 98, 62, 284, 312, 0, '#c2304a', () => {
    for (const [i, [x, y]] of FLOWERS.entries()) {
      for (const angle of around(5)) dot(g, ...polar(x, y, 6, angle), 4.5, PETALS[i % 4])
      dot(g, x, y, 3, C.gold)
    }
    g.ellipse(CX, 382, 200, 60, C.leafDark, { lw: 5 })
    for (const [x, y] of [[132, 354], [174, 346], [266, 354], [356, 358]]) g.circle(x, y, 6, C.white, { lw: 3 })
    unicorn(g)
  }, { lw: 5 })

  g.rect(56, 30, 368, 22, 11, C.woodDark)
  for (const x of [52, 428]) knob(g, x, 41, 16)
}

/** Side on, facing left. */
function unicorn(g: Pen) {
  const edge = { lw: 5.5 }
  const hoof = (x: number) => g.path(`M${x - 9} 330 h18 l2 14 h-24 Z`, C.gold, { lw: 4.5 })

  tube(g, 'M318 226 Q350 214 354 250', 9, COAT, 5)
  g.path('M352 240 C380 250 362 288 376 312 Q362 312 357 298 Q356 316 344 322 C350 296 326 262 352 240 Z', C.gold, {
    lw: 4.5,
  })
  const farLegs = 'M220 270 L228 332 H246 L250 270 Z M272 270 Q286 292 282 332 H299 Q308 296 304 266 Z'
  g.path(farLegs, darker(COAT, 0.08), edge)
  for (const x of [237, 290]) hoof(x)

  g.path('M180 126 C222 118 238 152 234 170 Q252 184 248 204 Q262 212 262 226 L200 220 Z', C.gold, { lw: 5 }) // mane
  g.path('M178 128 Q180 106 196 100 Q204 118 194 138 Z', COAT, { lw: 4.5 }) // ear
  shaped(g, 'M152 134 L142 74 L174 124 Z', C.gold, () => {
    for (const y of [96, 112]) seam(g, [140, y + 6], [170, y - 8], 0.5)
  }, { lw: 4.5 })

  const head = 'M178 182 Q160 184 146 192 C124 202 108 178 124 162 Q146 122 174 122'
  const back = 'C206 122 212 176 232 206 Q260 214 290 207 C336 200 340 250 324 276 Q334 296 328 332 H310'
  const legs = 'Q312 302 292 280 Q256 294 218 282 L214 332 H196 L194 276 C176 250 178 220 178 182 Z'
  shaped(g, `${head} ${back} ${legs}`, COAT, () => g.ellipse(272, 276, 70, 24, INK, wash(0.06)), edge)
  for (const x of [205, 319]) hoof(x)

  g.path('M190 128 Q170 114 156 134 Q172 144 190 128 Z', C.gold, { lw: 4 }) // forelock
  dot(g, 162, 154, 5)
  dot(g, 129, 172, 3)
  g.path('M134 187 q9 1 14 -6', null, { lw: 3 })
}
