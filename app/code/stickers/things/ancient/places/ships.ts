// Two warships under sail: a Roman galley, and the dark ship of the Greeks.
import {
  BARE, BRONZE, C, darker, HOLLOW, INK, lighter, type Pen, type Point, polar, SCARLET, shadow, shaped,
} from '../../kit'

const PITCH = '#2f2a4f'

export function galley(g: Pen) {
  g.rect(232, 30, 14, 230, 6, C.woodDark)
  g.poly([[246, 32], [290, 42], [246, 54]], C.gold, { lw: 5 })
  shaped(g, 'M150 72 H328 Q346 146 330 214 Q240 196 152 214 Q134 146 150 72 Z', SCARLET, () => {
    g.rect(290, 72, 60, 150, 0, darker(SCARLET, 0.09), BARE)
    g.rect(130, 168, 220, 14, 0, C.gold, BARE)
  })
  g.rect(130, 62, 218, 16, 7, C.woodDark)

  g.limb([[78, 286], [46, 240], [50, 180], [84, 150], [104, 170]], 18, C.wood) // stern post
  g.circle(104, 170, 10, C.gold, { lw: 4.5 })

  shaped(g, 'M70 250 H392 Q418 270 424 308 V334 Q300 346 128 342 Q70 336 52 262 Z', C.wood, () => {
    g.rect(40, 266, 400, 16, 0, SCARLET, { lw: 4 })
    g.rect(40, 318, 400, 40, 0, C.woodDark, { lw: 4 })
  })
  g.poly([[410, 306], [458, 322], [410, 340]], BRONZE, { lw: 5.5 }) // ram
  g.line([[420, 322], [446, 322]], darker(BRONZE, 0.2), 4)
  g.limb([[392, 252], [412, 228], [436, 222]], 12, C.wood) // bow post

  for (let i = 0; i < 8; i++) {
    g.circle(104 + 40 * i, 248, 17, i % 2 ? C.gold : SCARLET, { lw: 5 })
    g.circle(104 + 40 * i, 248, 6, C.metalLight, { lw: 3.5 })
  }
  for (let x = 124; x <= 380; x += 32) oar(g, x)
}

function oar(g: Pen, port: number) {
  g.circle(port, 300, 6, HOLLOW, BARE)
  g.limb([[port, 300], [port - 42, 396]], 6, C.woodLight, { lw: 4 })
  g.ellipse(port - 46, 404, 8, 18, C.woodLight, { lw: 4.5, rot: 0.42 })
}

export function greekShip(g: Pen) {
  g.limb([[128, 228], [76, 380]], 10, C.woodLight, { lw: 5.5 }) // steering oar
  g.ellipse(72, 388, 16, 36, C.woodLight, { lw: 5.5, rot: 0.32 })

  g.rect(252, 34, 14, 240, 6, C.woodDark)
  shaped(g, 'M166 76 Q258 58 352 76 Q366 160 348 228 Q258 210 170 228 Q152 160 166 76 Z', C.cream, () => {
    for (let x = 180; x <= 348; x += 56) g.rect(x, 60, 28, 170, 0, '#f0a23a', BARE)
    shadow(g, 300, 60, 80, 170, 0.08)
  })
  g.limb([[150, 76], [258, 58], [368, 76]], 10, C.woodDark, { lw: 5 })

  const coil = Array.from({ length: 15 }, (_, i) => polar(102, 160, 40 - 2.1 * i, Math.PI + 0.36 * i))
  const sternPost: Point[] = [[96, 262], [70, 222], [62, 180], ...coil]
  g.limb(sternPost, 18, PITCH)
  g.line(sternPost, lighter(PITCH, 0.22), 6, { smooth: true }) // unlit, the coil is lost in its own outline

  const hull = `M414 330 L420 296 Q426 262 448 244 L420 250 Q300 280 160 272 Q110 268 84 236 Q90 340 170 360
    H370 Q402 356 414 330 Z`
  shaped(g, hull, PITCH, () => {
    g.line([[80, 252], [160, 284], [300, 292], [430, 262]], '#e2574c', 14, { smooth: true })
    g.line([[100, 318], [400, 318]], lighter(PITCH, 0.12), 5)
  })

  shaped(g, 'M360 300 Q392 274 424 296 Q392 320 360 300 Z', C.white, () => {
    g.circle(394, 298, 12, C.blue, { lw: 3.5 })
    g.circle(395, 298, 6, INK, BARE)
    g.circle(391, 294, 2.5, C.white, BARE)
  }, { lw: 5 })
  g.line([[362, 284], [392, 270], [420, 280]], INK, 4.5, { smooth: true }) // brow
  g.poly([[408, 320], [456, 334], [396, 350]], BRONZE, { lw: 5.5 }) // ram
}
