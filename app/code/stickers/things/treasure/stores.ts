// What stores are kept in, and actors hide behind: a crate, a barrel and a sack.
import { C, CX, darker, INK, type Pen, type Point, plank, rounded, shaped } from '../kit'

const SACKCLOTH = '#c79b5e'

export function crate(g: Pen) {
  g.poly([[72, 130], [116, 90], [406, 90], [362, 130]], C.woodLight)
  g.line([[100, 110], [378, 110]], INK, 3.5, { alpha: 0.35 })
  g.poly([[362, 130], [406, 90], [406, 380], [362, 420]], C.woodDark)

  g.rect(72, 130, 290, 290, 4, C.wood)
  g.clip(ctx => ctx.rect(110, 168, 214, 214), () => {
    for (const y of [202.5, 275, 347.5]) g.line([[72, y], [362, y]], INK, 4, { alpha: 0.45 })
    g.poly([[92, 364], [306, 150], [342, 186], [128, 400]], C.woodLight, { lw: 5.5 }) // brace
  })

  const frame = { radius: 3, lw: 5.5 }
  for (const x of [72, 324]) plank(g, x, 130, 38, 290, C.woodLight, frame)
  for (const y of [130, 382]) plank(g, 72, y, 290, 38, C.woodLight, frame)
  const nails = [[91, 149], [343, 149], [91, 401], [343, 401]]
  for (const [x, y] of nails) g.circle(x, y, 5, C.metal, { lw: 3 })
  g.rect(72, 130, 290, 290, 4)
}

export function barrel(g: Pen) {
  shaped(g, 'M330 74 H150 Q82 245 150 406 Q240 432 330 406 Q398 245 330 74 Z', C.wood, () => {
    g.rect(306, 60, 70, 370, 0, C.woodDark, { lw: 0, alpha: 0.45 })
    g.rect(140, 110, 16, 250, 8, C.white, { lw: 0, alpha: 0.25 })
    for (const out of [-66, -22, 22, 66]) {
      const joint: Point[] = [[CX + 0.86 * out, 74], [CX + 1.34 * out, 245], [CX + 0.86 * out, 412]]
      g.line(joint, INK, 3.5, { smooth: true, alpha: 0.35 })
    }
    for (const top of [104, 166, 300, 362]) {
      g.path(`M60 ${top} q180 20 360 0 v24 q-180 20 -360 0 Z`, C.metalDark, { lw: 5 })
      g.circle(CX, top + 22, 4, C.metalLight, { lw: 2.5 })
    }
  })

  g.ellipse(CX, 74, 91, 20, C.woodLight)
  g.path('M210 57 V91 M270 57 V91', null, { lw: 3, alpha: 0.3 })
  g.circle(CX, 246, 12, C.woodDark, { lw: 4.5 }) // bung
}

export function sack(g: Pen) {
  const neck: Point[] = [
    [232, 152], [224, 112], [252, 88], [302, 78], [350, 96], [372, 136], [344, 122], [320, 160],
  ]
  g.blob(neck, SACKCLOTH, { tension: 0.8 })
  g.line([[262, 112], [300, 104], [336, 112]], INK, 3.5, { smooth: true, alpha: 0.35 })

  const body: Point[] = [
    [110, 410], [82, 332], [98, 244], [150, 176], [222, 146], [300, 154],
    [362, 204], [398, 292], [386, 380], [350, 412], [240, 420],
  ]
  const weave = [[236, 214], [308, 250], [168, 378], [330, 352], [252, 372], [130, 320]]
  rounded(g, body, SACKCLOTH, () => {
    g.ellipse(390, 360, 90, 130, darker(SACKCLOTH, 0.12), { lw: 0, rot: 0.2 })
    g.shine(134, 256, 16, 50, 0.3, 0.28)
    for (const [x, y] of weave) g.path('M-9 0 H9 M0 -9 V9', null, { x, y, lw: 3, alpha: 0.25 })
  })

  g.limb([[228, 148], [272, 146], [314, 159]], 10, C.woodDark, { lw: 4.5 })
  g.limb([[318, 158], [344, 186], [334, 214]], 5, C.woodDark, { lw: 4 })
  g.limb([[312, 160], [316, 196], [300, 216]], 5, C.woodDark, { lw: 4 })

  g.at(206, 296, () => patch(g), { rot: -0.14 })
}

function patch(g: Pen) {
  g.rect(-40, -36, 80, 72, 7, C.red, { lw: 5 })
  for (const side of [-1, 1]) {
    for (const x of [-24, 0, 24]) g.line([[x, 28 * side], [x, 44 * side]], INK, 3.5)
    for (const y of [-22, 0, 22]) g.line([[32 * side, y], [48 * side, y]], INK, 3.5)
  }
}
