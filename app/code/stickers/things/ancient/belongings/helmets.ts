// Four crested helmets, with nobody inside. Those seen from the side look to the right.
import {
  BARE, BRONZE, BRONZE_DARK, BRONZE_LIGHT, C, type Ctx, CX, darker, HOLLOW, joined, lerp, lighter, oval,
  type Pen, type Point, polar, SCARLET, type Shape, shaped, traceBand, tube, wash,
} from '../../kit'
import { goldBar } from './props'

const { PI } = Math

/** A plume of horsehair: the piece of a ring about (x, y) between two angles. Its `tail` stays plain. */
function crest(
  g: Pen, x: number, y: number, inner: number, outer: number, from: number, to: number,
  color: string, tail?: Shape,
) {
  const ring: Shape = ctx => traceBand(ctx, x, y, inner, outer, from, to)
  joined(g, tail ? [ring, tail] : [ring], color)
  g.clip(ring, () => {
    g.circle(x, y, outer - 8, null, { lw: 18, ink: lighter(color, 0.08) })
    for (let a = from + 0.1; a < to - 0.04; a += 0.1) {
      g.line([polar(x, y, inner, a), polar(x, y, outer, a)], darker(color, 0.16), 3.5)
    }
  })
}

/** The golden ridge that a crest is seated in. */
function ridge(g: Pen, x: number, y: number, r: number, from: number, to: number) {
  tube(g, ctx => ctx.arc(x, y, r, from, to), 9, C.gold, 5)
}

export function soldierHelmet(g: Pen) {
  g.at(228, 250, () => {
    crest(g, 0, 0, 124, 190, 1.04 * PI, 1.84 * PI, SCARLET)

    // neck guard
    g.poly([[-130, 34], [-190, 100], [-172, 124], [-56, 80], [-56, 34]], C.metal)
    g.line([[-172, 102], [-70, 62]], C.metalDark, 5)

    const cheekPiece = 'M4 30 H112 Q126 96 98 144 Q66 172 38 144 Q-2 96 4 30 Z'
    shaped(g, cheekPiece, C.metal, () => g.ellipse(116, 110, 40, 90, C.metalDark, wash(0.5)))
    g.circle(60, 98, 11, C.gold, { lw: 4.5 })

    const bowl = 'M-136 36 V0 A136 136 0 0 1 136 0 V36 Z'
    shaped(g, bowl, C.metal, () => {
      g.ellipse(104, -20, 70, 160, C.metalDark, wash(0.45))
      g.shine(-72, -70, 15, 44, 0.65, 0.6)
    })
    ridge(g, 0, 0, 142, 1.09 * PI, 1.8 * PI)

    goldBar(g, -146, 10, 292)
    g.path('M92 10 Q92 -14 112 -14 Q160 -14 186 2 Q190 10 180 10 Z', C.gold) // visor
  })
}

/** An officer wears his crest from ear to ear, so this one is seen from the front. */
export function centurionHelmet(g: Pen) {
  const dome = (grown: number) => {
    const side = 112 + grown
    const pull = -150 - 1.3 * grown
    return `M${-side} 40 V0 C${-side} ${pull} ${side} ${pull} ${side} 0 V40 Z`
  }
  g.at(CX, 226, () => {
    crest(g, 0, 6, 100, 192, 1.03 * PI, 1.97 * PI, SCARLET)
    g.path(dome(17), C.gold)

    const cheekGuard = 'M-112 40 H-50 Q-66 104 -26 150 Q-34 188 -70 178 Q-124 140 -112 40 Z'
    g.mirror(0, () => {
      shaped(g, cheekGuard, C.metal, () => g.ellipse(-122, 110, 26, 80, C.metalDark, wash(0.5)))
      g.circle(-80, 92, 9, C.gold, { lw: 4 })
    })

    shaped(g, dome(0), C.metal, () => {
      g.ellipse(100, -20, 50, 150, C.metalDark, wash(0.45))
      g.shine(-62, -62, 13, 38, 0.6, 0.6)
    })

    goldBar(g, -126, 16, 252)
    g.circle(0, 32, 13, SCARLET, { lw: 4.5 })
    g.shine(-4, 28, 4, 3, -0.5, 0.7)
  })
}

export function gladiatorHelmet(g: Pen) {
  fin(g)

  const visor = 'M190 236 H378 Q398 322 352 398 H226 Q180 330 190 236 Z'
  shaped(g, visor, BRONZE, () => g.rect(180, 356, 220, 50, 0, BRONZE_DARK, wash(0.6)))
  oval(g, 314, 306, 46, 46, HOLLOW, () => {
    for (const off of [-26, 0, 26]) {
      g.line([[314 + off, 256], [314 + off, 356]], BRONZE_LIGHT, 6)
      g.line([[264, 306 + off], [364, 306 + off]], BRONZE_LIGHT, 6)
    }
  }, { lw: 6 })
  for (const [x, y] of [[214, 282], [220, 326], [240, 366]]) g.circle(x, y, 6, BRONZE_LIGHT, { lw: 3.5 })

  g.ellipse(240, 242, 190, 30, BRONZE_LIGHT, { rot: -0.04 }) // brim
  const dome = 'M126 236 A112 112 0 0 1 350 236 A112 17 0 0 1 126 236 Z'
  shaped(g, dome, BRONZE, () => {
    g.ellipse(326, 200, 50, 130, BRONZE_DARK, wash(0.5))
    g.shine(176, 176, 13, 36, 0.6, 0.45)
  })
}

/** The gladiator's crest, like a fish's fin: the skin sags from each spine to the next. */
function fin(g: Pen) {
  const roots: Point[] = [
    [160, 210], [180, 200], [202, 190], [226, 184], [250, 180], [274, 178], [298, 178], [318, 180],
  ]
  const tips: Point[] = [[136, 176], [140, 128], [160, 88], [196, 58], [240, 40], [286, 34], [330, 42], [366, 74]]
  const skin = (ctx: Ctx) => {
    ctx.moveTo(150, 214)
    ctx.lineTo(...tips[0])
    for (let i = 1; i < tips.length; i++) {
      const sag = (axis: 0 | 1) => lerp((tips[i - 1][axis] + tips[i][axis]) / 2, roots[i][axis], 0.16)
      ctx.quadraticCurveTo(sag(0), sag(1), ...tips[i])
    }
    ctx.quadraticCurveTo(326, 84, 322, 190)
    ctx.closePath()
  }
  shaped(g, skin, SCARLET, () => {
    g.ellipse(330, 120, 70, 120, darker(SCARLET, 0.1), BARE)
    for (const [i, tip] of tips.entries()) g.line([roots[i], tip], darker(SCARLET, 0.2), 5)
  })
}

export function greekHelmet(g: Pen) {
  g.at(40, 4, () => {
    crest(g, 226, 240, 124, 186, PI, 1.8 * PI, C.navy, 'M40 236 H98 Q104 330 66 404 Q30 330 40 236 Z')
    g.line([[56, 250], [62, 350]], darker(C.navy, 0.16), 3.5)
    g.line([[76, 250], [72, 350]], darker(C.navy, 0.16), 3.5)

    const bronze = `M96 262 C88 150 152 112 226 112 C300 112 356 160 358 240 V326 Q356 340 342 338 H326
      L320 400 Q262 394 236 350 Q170 350 110 396 Q118 330 96 262 Z`
    shaped(g, bronze, BRONZE, () => {
      g.ellipse(330, 350, 100, 110, BRONZE_DARK, wash(0.4))
      g.shine(150, 178, 15, 44, 0.6, 0.45)
      g.line([[122, 380], [176, 346], [236, 338], [262, 380], [320, 390]], BRONZE_LIGHT, 6, { smooth: true })
    })
    const eyeHole = 'M254 262 Q292 224 338 246 V334 H326 L322 286 Q286 294 254 262 Z'
    g.path(eyeHole, HOLLOW, { lw: 5.5 })

    ridge(g, 226, 240, 134, 1.06 * PI, 1.76 * PI)
  })
}
