// The band: a drum, a guitar, a trumpet, a piano and the singer's microphone.
import {
  C, CX, darker, FLAT, GROUND, INK, oval, type Pen, type Point, panel, roundShade, shaped, traceBox, tube, wash,
} from '../kit'

export function drum(g: Pen) {
  const [skin, bottom] = [206, 378]
  const band = (from: number, to: number) => `M90 ${from} A150 38 0 0 0 390 ${from} V${to} A150 38 0 0 1 90 ${to} Z`
  const cord = Array.from({ length: 9 }, (_, i): Point => {
    const across = i / 4 - 1
    return [CX + 150 * across, (i % 2 ? bottom - 28 : skin + 30) + 38 * Math.sqrt(1 - across ** 2)]
  })

  shaped(g, band(skin, bottom), C.red, outline => {
    roundShade(g, outline, 86, darker(C.red, 0.1), 1)
    g.line(cord, INK, 10)
    g.line(cord, C.white, 4.5)
  })
  g.path(band(skin, skin + 26), C.gold)
  g.path(band(bottom - 24, bottom), C.gold)
  g.ellipse(CX, skin, 150, 38, C.cream)
  g.shine(CX - 14, skin - 4, 106, 22, 0, 0.7)

  g.mirror(CX, () => {
    g.limb([[CX - 64, 214], [CX + 92, 86]], 12, C.woodPale)
    g.circle(CX + 92, 86, 13, C.woodLight)
  })
}

export function guitar(g: Pen) {
  const [varnish, fitting] = ['#f0a63c', '#5a3520']
  const body = `M0 -44 C36 -44 56 -24 56 2 C56 24 46 28 46 44 C46 62 76 66 76 106 C76 146 44 168 0 168
    C-44 168 -76 146 -76 106 C-76 66 -46 62 -46 44 C-46 28 -56 24 -56 2 C-56 -24 -36 -44 0 -44 Z`

  g.at(224, 244, () => {
    shaped(g, body, varnish, () => {
      g.path('M24 -48 C52 -14 30 14 30 40 C30 70 92 130 6 172 H90 V-48 Z', darker(varnish, 0.12), FLAT)
      g.shine(-56, 108, 6, 26, 0.05, 0.4)
    })
    g.circle(0, 36, 31, null, { lw: 3.5, ink: darker(varnish, 0.26) })
    g.circle(0, 36, 22, fitting, { lw: 5 })
    g.rect(-32, 108, 64, 15, 5, fitting, { lw: 5 }) // bridge

    for (const x of [-27, 27]) for (const y of [-217, -195]) g.circle(x, y, 6.5, C.metal, { lw: 4 })
    g.rect(-20, -230, 40, 50, 9, fitting)
    const frets = () => {
      for (let i = 0; i < 6; i++) g.line([[-12, -156 + 27 * i], [12, -156 + 27 * i]], C.metalLight, 3)
    }
    panel(g, -12, -182, 24, 194, 3, C.woodDark, frets, { lw: 5 })
    for (const x of [-6.6, -2.2, 2.2, 6.6]) g.line([[x, -204], [1.3 * x, 115]], C.cream, 2)
  }, { rot: 0.6 })
}

export function trumpet(g: Pen) {
  const y = 202
  tube(g, ctx => traceBox(ctx, 142, y, 186, 84, 40), 15, C.gold)
  tube(g, `M70 ${y} H310`, 15, C.gold)
  g.path('M72 194 Q54 194 46 184 H38 V220 H46 Q54 210 72 210 Z', C.goldDark)

  shaped(g, 'M296 191 C360 191 408 172 432 112 V292 C408 232 360 213 296 213 Z', C.gold, () => {
    g.rect(290, y, 150, 94, 0, C.goldDark, wash(0.45))
    g.shine(396, 180, 18, 5, -0.7, 0.75)
  })
  g.ellipse(434, y, 11, 90, C.goldDark)

  for (const x of [196, 234, 272]) {
    g.rect(x - 5, 130, 10, 22, 0, C.metal, { lw: 4.5 })
    g.rect(x - 14, 119, 28, 13, 6, C.white, { lw: 5 })
    g.rect(x - 13, 150, 26, 112, 7, C.goldLight, { lw: 6 })
    g.line([[x - 12, 167], [x + 12, 167]], INK, 4)
    g.line([[x - 3, 180], [x - 3, 246]], C.white, 4.5, { alpha: 0.85 })
  }
  g.line([[88, y - 2], [166, y - 2]], C.white, 4, { alpha: 0.7 })
}

export function piano(g: Pen) {
  panel(g, 74, 100, 332, 318, 8, C.wood, () => g.rect(384, 100, 24, 318, 0, C.woodDark, wash(0.35)))
  g.rect(98, 128, 284, 106, 9, C.woodLight, { lw: 5 })
  g.rect(98, 328, 284, 66, 9, C.woodLight, { lw: 5 })

  g.rect(194, 144, 92, 72, 4, C.white, { lw: 4.5 }) // the music
  for (const y of [166, 181, 196]) g.line([[204, y], [276, y]], INK, 2.5, { alpha: 0.35 })
  for (const [x, y] of [[213, 196], [231, 181], [249, 188], [266, 173]]) {
    g.ellipse(x, y, 5.5, 4.2, INK, { lw: 0, rot: -0.4 })
    g.line([[x + 4.2, y - 1], [x + 4.2, y - 17]], INK, 2)
  }
  g.rect(182, 214, 116, 11, 5, C.woodDark, { lw: 4.5 })

  for (const x of [206, 248]) g.rect(x, 404, 26, 15, 7, C.gold, { lw: 4.5 }) // pedals
  g.rect(60, 82, 360, 28, 10, C.woodDark)

  g.mirror(CX, () => g.rect(62, 306, 26, GROUND - 306, 7, C.woodDark))
  g.rect(54, 250, 372, 66, 10, C.woodDark)
  g.rect(72, 258, 336, 46, 3, C.white, { lw: 4.5 })
  for (let key = 1; key < 14; key++) g.line([[72 + 24 * key, 258], [72 + 24 * key, 304]], INK, 3)
  for (const key of [1, 2, 4, 5, 6, 8, 9, 11, 12, 13]) g.rect(64.5 + 24 * key, 258, 15, 28, 2, '#2a1d3a', FLAT)
}

export function microphone(g: Pen) {
  g.path('M252 192 C300 260 270 330 316 382 C346 416 380 396 416 414', null, { lw: 5 }) // cable

  g.ellipse(CX, 402, 86, 14, C.night)
  g.rect(CX - 7, 170, 14, 220, 4, C.metal, { lw: 5.5 })
  g.rect(CX - 11, 286, 22, 108, 4, C.metalDark, { lw: 5.5 })
  g.rect(CX - 17, 276, 34, 20, 7, C.night, { lw: 5.5 })
  g.rect(CX - 24, 380, 48, 22, [12, 12, 5, 5], C.night, { lw: 5.5 })

  const grille = () => g.mirror(0, () => {
    for (let i = -6; i <= 6; i++) g.line([[15 * i - 46, -140], [15 * i + 46, -48]], INK, 2.5, { alpha: 0.3 })
  })
  g.at(227.5, 151.6, () => {
    g.rect(-17, -66, 34, 124, 14, C.night)
    oval(g, 0, -94, 46, 46, C.metal, grille)
    g.shine(-6, -118, 16, 8, -0.1, 0.75)
    g.rect(-27, -58, 54, 19, 7, C.blue, { lw: 5.5 })
    g.rect(-23, 12, 46, 28, 8, C.metalDark, { lw: 5.5 })
  }, { rot: -0.55 })
}
