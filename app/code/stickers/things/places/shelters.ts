// Somewhere to sleep in the open: a tent and an igloo.
import {
  arch, C, CX, cut, FLAT, GROUND, HOLLOW, INK, lighter, type Pen, type Point, puff, shadow, shaped, traceMound,
} from '../kit'

const ICE_JOINT = '#a5bbdc'

export function tent(g: Pen) {
  g.mirror(CX, () => {
    g.line([[316, 262], [CX + 206, 402]], INK, 4.5)
    g.limb([[CX + 209, 394], [CX + 202, 415]], 7, C.woodLight, { lw: 4.5 })
  })
  g.rect(CX - 5, 104, 10, 36, 3, C.woodDark, { lw: 5 })
  g.circle(CX, 100, 9, C.yellow, { lw: 5 })

  cut(g, [[70, GROUND], [CX, 128], [410, GROUND]], C.orange, () => {
    g.rect(60, GROUND - 44, 360, 60, 0, C.yellow, { lw: 4.5 })
    shadow(g, CX, 128, 170, 292, 0.1)
  })

  g.poly([[186, GROUND], [CX, 258], [294, GROUND]], HOLLOW)
  g.mirror(CX, () => g.path('M240 258 Q270 340 330 388 L294 420 Z', lighter(C.orange, 0.12), { lw: 5.5 }))
}

export function igloo(g: Pen) {
  const dome: Point[] = [
    [72, GROUND], [80, 332], [116, 248], [172, 195], [CX, 176], [308, 195], [364, 248], [400, 332], [408, GROUND],
  ]
  for (const [x, rot] of [[396, 0.05], [422, 0.13]]) g.at(x, GROUND, () => ski(g), { rot })
  shaped(g, ctx => traceMound(ctx, dome), C.snowShade, () => {
    g.path(ctx => traceMound(ctx, dome), C.snow, { lw: 0, x: -34, y: 6 })
    g.rect(60, 170, 150, 260, 0, C.snow, FLAT)
    snowBlocks(g)
  })

  arch(g, CX, GROUND, 128, 126, C.snow)
  const joints = 'M240 299 V320 M199 317 L211 332 M281 317 L269 332 M181 376 H197 M299 376 H283'
  g.path(joints, null, { lw: 4.5, ink: ICE_JOINT })
  arch(g, CX, GROUND, 80, 96, HOLLOW)

  g.mirror(CX, () => puff(g, [[404, 422, 30], [368, 428, 24]], C.snow, { floor: GROUND }))
}

/** It stands in the snow on (0, 0). */
function ski(g: Pen) {
  g.path('M-9 0 V-176 Q-9 -200 14 -206 Q6 -196 9 -176 V0 Z', C.red, { lw: 5.5 })
  g.rect(-9, -96, 18, 16, 0, C.yellow, { lw: 4 })
}

function snowBlocks(g: Pen) {
  const drooped = (x: number, y: number): Point => [x, y - 2 + 18 * ((x - CX) / 180) ** 2]
  const rows = [150, 228, 280, 332, 384, 440]

  for (const y of rows.slice(1, -1)) {
    g.line(Array.from({ length: 11 }, (_, i) => drooped(50 + 38 * i, y)), ICE_JOINT, 4.5, { smooth: true })
  }
  for (let band = 0; band < 5; band++) {
    for (let x = band % 2 ? 132 : 96; x < 420; x += 72) {
      g.line([drooped(x, rows[band] + 3), drooped(x, rows[band + 1] - 3)], ICE_JOINT, 4.5)
    }
  }
}
