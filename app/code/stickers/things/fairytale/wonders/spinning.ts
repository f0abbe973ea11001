// The spinner's things: her wheel, the spindle that pricks, and straw that is spun into gold.
import {
  around, BARE, C, darker, INK, type Pen, type Point, panel, polar, puff, seeded, shaped, sticks, traceMound,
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
  g.circle(...HUB, 5, C.metalDark, BARE)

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
  g.limb([[236, 198], [150, 250], [92, 236], [70, 290], [110, 330], [84, 380]], 4, C.cream, { lw: 3.5 })

  g.at(258, 226, () => {
    g.poly([[-9, 178], [9, 178], [5, -150], [-5, -150]], C.woodDark)
    g.poly([[-6, -150], [0, -196], [6, -150]], C.metalLight, { lw: 3.5 })
    g.circle(0, 184, 13, C.wood)

    shaped(g, 'M0 -122 C26 -96 66 20 54 82 Q0 104 -54 82 C-66 20 -26 -96 0 -122 Z', C.cream, () => {
      g.ellipse(46, 20, 26, 120, CREAM_SHADE, BARE)
      for (let y = -96; y <= 91; y += 17) {
        g.line([[-70, y - 4], [0, y + 9], [70, y - 4]], '#c9a873', 3.5, { smooth: true })
      }
      g.shine(-30, -10, 7, 40, 0.25, 0.7)
    })

    g.ellipse(0, 118, 74, 26, darker(C.red, 0.14)) // whorl
    g.ellipse(0, 110, 74, 24, C.red)
    g.ellipse(0, 108, 50, 13, C.gold, { lw: 4 })
    g.ellipse(0, 106, 12, 4, C.woodDark, BARE)
    g.rect(-7, 86, 14, 21, [0, 0, 5, 5], C.woodDark, { lw: 4 })
  }, { rot: 0.32 })

  twinkles(g, [[352, 44, 20], [384, 92, 11], [284, 34, 9]])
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
    g.ellipse(0, -87, 12, 4, C.woodDark, BARE)
  })
}
