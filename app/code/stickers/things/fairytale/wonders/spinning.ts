// The spinner's things: her wheel, the spindle that pricks, and straw that is spun into gold.
import {
  around, C, cut, darker, FLAT, INK, type Pen, type Point, panel, polar, puff, seeded, shaped, sticks, traceMound,
  twinkles, wash,
} from '../../kit'
import { creases } from '../props'
import { CREAM_SHADE } from './props'

const HUB: Point = [316, 176]
const CRANK: Point = [342, 206]

export function spinningWheel(g: Pen) {
  g.limb([[76, 404], [394, 406]], 8, C.woodDark, { lw: 5 }) // the bar that the treadle rocks on
  g.limb([[100, 316], [70, 412]], 15, C.woodDark)
  g.limb([[366, 282], [398, 412]], 15, C.woodDark)

  g.limb([[196, 404], [346, 380]], 11, C.wood) // treadle
  g.line([[330, 380], CRANK], INK, 6)
  g.path('M286 66 L150 188 M254 274 L150 212', null, { lw: 3.5 }) // drive band

  g.circle(...HUB, 114, C.woodDark)
  g.circle(...HUB, 94, C.cream, { lw: 5 })
  sticks(g, around(8, 0.2).map(angle => [HUB, polar(...HUB, 92, angle)]), C.wood, 5.5, 3.75)

  g.limb([[308, 292], HUB], 15, C.wood)
  g.limb([HUB, CRANK], 6, C.metalDark, { lw: 4 })
  g.circle(...HUB, 17, C.woodLight)
  g.circle(...HUB, 5, C.metalDark, FLAT)

  g.limb([[78, 318], [398, 274]], 24, C.wood) // bench

  g.limb([[150, 306], [150, 204]], 13, C.woodDark)
  g.rect(118, 184, 64, 32, 8, C.white) // bobbin
  creases(g, 'M134 188 V212 M150 188 V212 M166 188 V212', 0.25, 3)
  for (const x of [108, 178]) g.rect(x, 176, 14, 48, 6, C.woodLight)

  g.limb([[96, 312], [78, 136]], 9, C.woodDark) // distaff
  puff(g, [[76, 104, 34], [60, 134, 24], [94, 138, 24], [76, 76, 22]], C.cream, { lw: 6 })
  creases(g, 'M74 64 Q58 88 62 112 M82 70 Q92 90 88 110 M74 88 V112 M58 134 L54 148 M76 134 V146 M94 132 L98 150')
  g.limb([[50, 124], [104, 118]], 6, C.red, { lw: 4 })
  g.limb([[94, 150], [112, 170], [124, 186]], 3, C.white, { lw: 3 })
}

export function spindle(g: Pen) {
  g.limb([[224, 250], [150, 236], [84, 262], [66, 318], [112, 350], [92, 396]], 5, C.cream, { lw: 4 })

  g.at(244, 236, () => {
    g.rect(-9, 96, 18, 84, 6, C.wood)
    g.circle(0, 180, 15, C.woodLight)

    // The whorl is a thick disc that we look down on, and the thread is wound up on top of it.
    shaped(g, 'M-84 84 V104 A84 24 0 0 0 84 104 V84 Z', darker(C.red, 0.14), () => {
      for (const x of [-54, -18, 18, 54]) g.circle(x, 118 - 0.003 * x * x, 6, C.gold, FLAT)
    })
    g.ellipse(0, 84, 84, 24, C.red)
    shaped(g, 'M0 -96 C14 -62 74 -4 62 76 Q0 108 -62 76 C-74 -4 -14 -62 0 -96 Z', C.cream, () => {
      g.path('M20 -80 C50 0 46 60 0 110 H90 V-80 Z', CREAM_SHADE, FLAT)
      for (let y = -70; y <= 100; y += 19) {
        g.path(`M-80 ${y - 26} Q0 ${y + 18} 80 ${y - 4}`, null, { lw: 4, ink: '#c9a873' })
      }
      g.shine(-34, 16, 8, 34, 0.25, 0.8)
    })

    // The point that pricks.
    g.poly([[-10, -70], [10, -70], [8, -128], [-8, -128]], C.wood)
    cut(g, [[-15, -122], [15, -122], [0, -226]], C.metalLight, () => g.rect(2, -230, 30, 120, 0, C.metalDark, FLAT))
    g.rect(-18, -128, 36, 14, 6, C.gold, { lw: 5 })
  }, { rot: 0.42 })

  twinkles(g, [[386, 62, 24], [404, 118, 12], [292, 24, 11]])
}

export function strawToGold(g: Pen) {
  for (const [foot, tip] of [[72, 52], [88, 92], [102, 128]]) g.limb([[foot, 214], [tip, 164]], 5, C.straw, { lw: 4 })
  const heap: Point[] = [[22, 420], [28, 330], [52, 236], [92, 200], [134, 236], [168, 330], [178, 420]]
  shaped(g, ctx => traceMound(ctx, heap), C.straw, () => {
    g.ellipse(104, 424, 100, 36, C.strawDark, wash(0.45))
    const r = seeded(23)
    for (let i = 0; i < 26; i++) {
      const x = 30 + 150 * r()
      const top = 216 + 190 * r()
      const lean = 0.16 * (x - 96) + 8 * (r() - 0.5)
      g.line([[x, top], [x + lean, top + 28]], i % 4 ? C.strawDark : '#fff0a8', 5)
    }
  })

  // In goes straw, and out comes gold.
  g.limb([[126, 250], [160, 196], [214, 182]], 11, C.straw, { lw: 4.5 })
  littleWheel(g)
  g.limb([[318, 276], [344, 190], [386, 196]], 6, C.gold, { lw: 4.5 })
  for (const y of [416, 330, 244]) goldReel(g, 410, y)

  twinkles(g, [
    [340, 118, 20], [440, 110, 13], [280, 78, 11, C.goldLight], [152, 122, 10, C.goldLight], [372, 68, 14],
  ])
}

function littleWheel(g: Pen) {
  const hub: Point = [244, 252]
  for (const [top, foot] of [[204, 182], [300, 326]]) g.limb([[top, 350], [foot, 414]], 11, C.woodDark, { lw: 6 })
  g.limb([[318, 340], [318, 292]], 10, C.woodDark, { lw: 5.5 })
  g.circle(...hub, 84, C.woodDark)
  g.circle(...hub, 66, C.cream, { lw: 5 })
  sticks(g, around(8, 0.2).map(angle => [hub, polar(...hub, 64, angle)]), C.wood, 5.5, 3.75)
  g.limb([hub, [244, 344]], 11, C.wood, { lw: 6 })
  g.circle(...hub, 14, C.gold, { lw: 5 })
  g.limb([[178, 358], [330, 340]], 18, C.wood)
  g.rect(298, 264, 40, 28, 8, C.gold, { lw: 5 }) // bobbin
  g.path('M309 266 v24 M318 266 v24 M327 266 v24', null, { lw: 3, alpha: 0.3 })
}

/** (x, y) is the middle of its base. */
function goldReel(g: Pen, x: number, y: number) {
  g.at(x, y, () => {
    g.ellipse(0, -10, 46, 13, C.wood)
    panel(g, -34, -84, 68, 74, 6, C.gold, () => {
      g.rect(10, -90, 30, 90, 0, C.goldDark, wash(0.5))
      for (let i = 1; i <= 5; i++) g.line([[-40, 12.5 * i - 80], [40, 12.5 * i - 88]], INK, 2.6, { alpha: 0.3 })
      g.rect(-24, -80, 8, 66, 4, C.white, wash(0.6))
    })
    g.ellipse(0, -86, 46, 13, C.woodLight)
    g.ellipse(0, -87, 12, 4, C.woodDark, FLAT)
  })
}
