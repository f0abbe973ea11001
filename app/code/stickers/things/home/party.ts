// For a party and its show: balloons, a present, a banner, bunting and a stage curtain.
import {
  bow, C, CX, cut, darker, FLAT, INK, lerp, lighter, type Pen, type Point, panel, polar, shaped, sweep, twinkles, word,
} from '../kit'

export function balloons(g: Pen) {
  const bunch = [
    [116, 130, C.red], [242, 90, C.yellow], [370, 138, C.blue],
    [184, 208, C.green], [302, 216, C.pink],
  ] as const
  const knot = 400

  for (const [x, y] of bunch) g.path(`M${x} ${y + 80} Q${lerp(x, CX, 0.04)} 326 ${CX} ${knot}`, null, { lw: 3.5 })
  for (const [x, y, color] of bunch) {
    g.poly([[x, y + 66], [x + 10, y + 84], [x - 10, y + 84]], color, { lw: 4.5 })
    g.ellipse(x, y, 58, 70, color)
    g.shine(x - 24, y - 30, 10, 20, 0.5, 0.55)
  }

  bow(g, CX, knot, 30, 30, C.rose)
  g.circle(CX, knot, 7, C.pink, { lw: 4 })
}

export function present(g: Pen, look: string) {
  const open = look === 'open'
  if (open) g.rect(124, 222, 232, 34, 8, darker(C.purple, 0.3))

  const dots = [[150, 284], [190, 326], [152, 378], [292, 290], [330, 332], [294, 380]]
  panel(g, 118, 240, 244, 176, 8, C.purple, () => {
    g.rect(322, 240, 40, 176, 0, darker(C.purple, 0.1), FLAT)
    for (const [x, y] of dots) g.circle(x, y, 13, lighter(C.purple, 0.16), FLAT)
    g.rect(CX - 20, 230, 40, 196, 0, C.yellow, { lw: 4.5 })
  })

  const lid = () => presentLid(g, lighter(C.purple, 0.07), C.yellow)
  if (!open) return g.at(CX, 223, lid)

  g.at(322, 116, lid, { rot: 0.42 })
  twinkles(g, [[158, 154, 34, C.yellow], [226, 178, 17, C.white], [102, 196, 15, C.white]])
  g.star(112, 104, 19, 10, 5, C.pink, { lw: 3, rot: -1.9 })
  g.star(284, 190, 17, 9, 5, C.yellow, { lw: 3, rot: -1.3 })
}

/** The lid with its bow, centred on the origin. */
function presentLid(g: Pen, paper: string, ribbon: string) {
  panel(g, -136, -27, 272, 54, 10, paper, () => g.rect(-20, -30, 40, 60, 0, ribbon, { lw: 4.5 }))
  g.mirror(0, () => {
    g.ellipse(-42, -58, 44, 25, ribbon, { rot: 0.45 })
    g.ellipse(-44, -57, 21, 9, darker(ribbon, 0.16), { lw: 4, rot: 0.45 })
  })
  g.rect(-18, -64, 36, 38, 12, ribbon)
}

export function birthdayBanner(g: Pen) {
  g.mirror(CX, () => {
    g.poly([[116, 190], [24, 198], [52, 242], [28, 292], [116, 284]], darker(C.pink, 0.14))
    g.poly([[80, 260], [116, 284], [116, 252]], darker(C.pink, 0.3), { lw: 5 })
  })
  shaped(g, 'M80 164 Q240 140 400 164 V260 Q240 236 80 260 Z', C.pink, () => {
    g.path('M80 174 Q240 150 400 174 M80 250 Q240 226 400 250', null, { lw: 5, ink: lighter(C.pink, 0.16) })
  })
  for (const [i, letter] of [...'PARTY'].entries()) {
    const out = 56 * (i - 2)
    const k = out / 160
    word(g, letter, CX + out, 212 - 12 * (1 - k ** 2), 72, C.white, { lw: 6, rot: 0.15 * k })
  }
}

export function bunting(g: Pen) {
  const [left, sag, right]: Point[] = [[26, 104], [CX, 252], [454, 104]]
  const fine = sweep(left, sag, right, 700) // a hundred steps to a flag

  for (const [i, color] of [C.red, C.yellow, C.green, C.blue, C.purple, C.pink, C.orange].entries()) {
    const [[x1, y1], [x2, y2]] = [fine[100 * i + 7], fine[100 * i + 93]]
    const tip = polar((x1 + x2) / 2, (y1 + y2) / 2, 86, Math.atan2(y2 - y1, x2 - x1) + Math.PI / 2)
    cut(g, [[x1, y1], [x2, y2], tip], color, () => { // the half that is turned away
      g.poly([[(x1 + x2) / 2, (y1 + y2) / 2], [x2, y2], tip], darker(color, 0.12), FLAT)
    })
  }
  g.line(sweep(left, sag, right, 24), INK, 6.5)
  for (const end of [left, right]) g.circle(...end, 8, C.gold, { lw: 4.5 })
}

/** The left one of a pair. */
export function stageCurtain(g: Pen) {
  const red = '#e8324a'
  const deep = darker(red, 0.12)
  const drape = 'M44 40 H320 C312 150 226 232 132 262 C170 306 196 360 204 420 H44 Z'
  shaped(g, drape, red, () => {
    const gathered = 'M92 60 Q86 170 64 258 M148 60 Q138 180 82 256 M204 60 Q190 186 100 254 M262 60 Q244 190 118 254'
    const spreading = 'M66 280 Q76 350 78 420 M90 278 Q116 346 122 420 M112 274 Q154 340 164 420'
    g.path(`${gathered} ${spreading}`, null, { lw: 11, ink: deep })
    g.rect(36, 400, 180, 30, 0, C.gold, { lw: 4.5 })
  })

  g.limb([[132, 262], [142, 280], [142, 308]], 5, C.gold, { lw: 3.5 })
  g.path('M136 314 H148 L157 352 Q142 359 127 352 Z', C.gold, { lw: 4.5 }) // tassel
  g.path('M139 332 L137 352 M145 332 L147 352', null, { lw: 2.5, alpha: 0.4 })
  g.circle(142, 312, 9, C.gold, { lw: 4.5 })
  g.at(90, 264, () => g.rect(-54, -13, 108, 26, 13, C.gold), { rot: -0.16 })

  const scallops = 'q-39.5 50 -79 0 '.repeat(4)
  shaped(g, `M24 22 H340 V72 ${scallops} Z`, deep, () => g.path(`M340 58 ${scallops}`, null, { ink: C.gold }))
  for (const x of [103, 182, 261]) g.circle(x, 70, 8, C.gold, { lw: 4 })
}
