// Two warships under sail: a Roman galley, and the dark ship of the Greeks.
import { BRONZE, C, darker, FLAT, HOLLOW, type Pen, SCARLET, shaped, warship } from '../../kit'

export function galley(g: Pen) {
  g.rect(232, 30, 14, 230, 6, C.woodDark)
  g.poly([[246, 32], [290, 42], [246, 54]], C.gold, { lw: 5 })
  shaped(g, 'M150 72 H328 Q346 146 330 214 Q240 196 152 214 Q134 146 150 72 Z', SCARLET, () => {
    g.rect(290, 72, 60, 150, 0, darker(SCARLET, 0.09), FLAT)
    g.rect(130, 168, 220, 14, 0, C.gold, FLAT)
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
  g.circle(port, 300, 6, HOLLOW, FLAT)
  g.limb([[port, 300], [port - 42, 396]], 6, C.woodLight, { lw: 4 })
  g.ellipse(port - 46, 404, 8, 18, C.woodLight, { lw: 4.5, rot: 0.42 })
}

export function greekShip(g: Pen) {
  g.at(242, 364, () => warship(g, { oars: true }))
}
