// On the walls of the great hall: the king's portrait, his coat of arms and a window of coloured glass.
import { HAIR_COLORS } from '../../../kit'
import {
  BADGES, C, CX, type Ctx, darker, FLAT, face, heater, INK, knob, oval, type Pen, panel, polar, SKIN_TONES, scaled,
  shadow, shaped, traceArch, wash,
} from '../../kit'
import { BANNER_RED, gleam, lozenge, seam, VELVET } from '../props'
import { ermine, ermineTail, tassel } from './props'

export function portrait(g: Pen) {
  g.rect(86, 36, 308, 380, 18, C.gold)
  g.rect(102, 52, 276, 348, 8, C.goldDark, { lw: 5 })
  panel(g, 116, 66, 248, 320, 0, '#3f7a5a', () => {
    g.ellipse(CX, 190, 120, 150, '#55966f', FLAT)
    king(g)
  }, { lw: 6 })

  for (const x of [86, 394]) for (const y of [36, 416]) knob(g, x, y, 16)
  knob(g, CX, 36, 18)
}

function king(g: Pen) {
  const [skin, hair] = [SKIN_TONES[1], HAIR_COLORS[2]]

  shaped(g, 'M106 400 Q112 300 180 280 H300 Q368 300 374 400 Z', VELVET, () => {
    g.ellipse(CX + 110, 400, 56, 120, INK, wash(0.14))
    g.rect(CX - 12, 300, 24, 100, 0, C.gold, { lw: 5 })
  })
  g.rect(CX - 26, 236, 52, 56, 10, skin)
  ermine(g, 130, 272, 220, 52)

  g.ellipse(CX, 200, 76, 68, hair)
  oval(g, CX, 194, 62, 62, skin, () => {
    face(g, CX, 190, { gap: 22, size: 0.9, mouthY: 42, mouthSize: 0.8, blush: 0.35 })
  }, { lw: 5.5 })
  const beard = 'M179 206 C172 262 208 288 240 292 C272 288 308 262 301 206'
  g.path(`${beard} Q292 228 270 230 Q266 254 240 254 Q214 254 210 230 Q188 228 179 206 Z`, hair, { lw: 5 })
  g.mirror(CX, () => g.path('M240 214 C252 204 264 220 278 210 C274 232 248 230 240 220', hair, { lw: 4.5 }))
  scaled(g, CX, 130, 0.5, BADGES.crown, { lw: 5 })
}

export function coatOfArms(g: Pen) {
  // A mantle, tied back at both sides like a curtain.
  const mantle = `M240 84 C190 96 110 104 66 168 C96 214 88 300 48 384 H432 C392 300 384 214 414 168
    C370 104 290 96 240 84 Z`
  shaped(g, mantle, VELVET, () => {
    g.mirror(CX, () => g.path('M196 96 Q120 130 92 172 M98 190 Q120 270 90 384', null, { lw: 3.5, alpha: 0.3 }))
    g.mirror(CX, () => g.path('M48 384 C88 300 96 214 66 168', null, { lw: 25, ink: C.gold }))
    shadow(g, 350, 80, 120, 310)
  })
  shaped(g, `M240 100 C196 112 136 130 110 172 C134 230 128 310 102 384 H378 C352 310 346 230 370 172
    C344 130 284 112 240 100 Z`, C.white, () => {
    for (let row = 0; row < 8; row++) {
      for (let x = row % 2 ? 144 : 120; x <= 360; x += 48) ermineTail(g, x, 112 + 36 * row, 6, 18)
    }
  }, { lw: 5.5 })
  g.mirror(CX, () => {
    g.limb([[72, 176], [52, 214], [44, 240]], 6, C.gold, { lw: 4 })
    g.at(42, 238, () => tassel(g))
    g.circle(82, 174, 15, C.gold, { lw: 5.5 })
  })

  scaled(g, CX, 250, 0.6, p => heater(p, BANNER_RED))
  scaled(g, CX + 1, 246, 0.68, BADGES.lion, { lw: 5 })
  scaled(g, CX, 78, 0.56, BADGES.crown, { lw: 5.5 })

  g.mirror(CX, () => g.poly([[360, 356], [450, 346], [430, 374], [452, 402], [360, 408]], darker(C.cream, 0.08)))
  g.path('M110 344 Q240 384 370 344 V392 Q240 432 110 392 Z', C.cream)
  g.line([[146, 379], [190, 389], [CX, 393], [290, 389], [334, 379]], INK, 5, { smooth: true, dash: [14, 8], alpha: 0.45 })
}

const PANES = ['#9fdcff', '#ffe58a', '#c9b3ff', '#a8f0c0']

export function stainedGlass(g: Pen) {
  const arch = (inset: number) => (ctx: Ctx) => traceArch(ctx, CX, 404, 300 - 2 * inset, 376 - inset)

  shaped(g, arch(0), C.stone, () => {
    for (const y of [230, 300, 370]) seam(g, [90, y], [390, y], 0.25)
    for (const angle of [-2.7, -1.95, -1.19, -0.44]) seam(g, [CX, 178], polar(CX, 178, 150, angle), 0.25)
    shadow(g, 352, 20, 60, 390, 0.1)
  })
  shaped(g, arch(26), PANES[0], () => {
    for (let row = 0; row < 14; row++) {
      for (let column = 0; column <= 6; column++) {
        const x = 114 + 42 * column + 21 * (row % 2)
        lozenge(g, x, 40 + 28 * row, 42, 56, PANES[(row + 2 * column) % 4], 4.5)
      }
    }
    g.circle(CX, 206, 109, C.gold, { lw: 6 })
    g.circle(CX, 206, 90, C.navy, { lw: 5 })
    g.line([[140, 420], [400, 60]], C.white, 30, { alpha: 0.18 })
  }, { lw: 6 })
  scaled(g, CX, 206, 0.8, BADGES.rose)

  g.rect(70, 396, 340, 24, 6, C.stone)
  gleam(g, 80, 402, 120, 6, 0.5)
}
