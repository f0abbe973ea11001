// The wings of fairies, angels and children dressed up. Each is the right one, drawn from its root behind the
// shoulder blade; the arm and the head hide about the first 60 of it.
import { darker, lighter } from '../../../../kit'
import { choicesOf, chosen, type ExtraPart } from '../../../rig'
import { BLACK, C, WHITE } from '../../kit'
import { creases, folds, pair } from '../../kit/sewing'

export const fairyWings: ExtraPart = {
  back(g, m, _spec, _pose, choice) {
    const color = choice.color || '#c9f3ff'
    const { alpha = 0.9 } = choicesOf<{ alpha?: number }>(choice)
    pair(g, m, m.shoulderY + 18, () => {
      g.path('M8 2 C50 -8 100 6 106 64 C60 70 24 40 8 2Z', lighter(color, 0.06), { alpha, lw: 6 })
      g.path('M8 0 C30 -54 84 -58 122 -82 C132 -20 90 18 8 0Z', color, { alpha, lw: 6 })
      creases(g, 'M20 -4 Q80 -20 110 -62 M56 -14 Q84 -8 102 -22 M24 10 Q70 22 94 52')
    })
  },
}

export const butterflyWings: ExtraPart = {
  back(g, m, _spec, _pose, choice) {
    const { color } = chosen(choice, { color: C.rose })
    const { spots } = chosen(choice, { spots: lighter(color, 0.45) })
    pair(g, m, m.shoulderY + 20, () => {
      g.path('M8 0 C60 -14 112 2 110 38 C108 78 40 90 8 0Z', darker(color, 0.08))
      g.path('M8 0 C24 -60 80 -96 114 -86 C138 -76 126 -50 122 -36 C118 4 70 14 8 0Z', color)
      g.circle(99, -56, 15, spots, { lw: 3.5 })
      g.circle(86, -19, 8, spots, { lw: 3 })
      g.circle(85, 38, 11, spots, { lw: 3 })
    })
  },
}

export const angelWings: ExtraPart = {
  back(g, m, _spec, _pose, choice) {
    const { color } = chosen(choice, { color: WHITE })
    pair(g, m, m.shoulderY + 16, () => {
      g.path(
        `M8 0 C40 -20 56 -72 94 -70 C122 -68 132 -30 130 2 C129 20 115 20 111 4 C118 26 115 46 104 46 C95 46 92 38 91 28
         C95 50 92 68 79 67 C68 66 62 54 60 40 Q30 34 8 0Z`,
        color,
      )
      folds(g, color, 'M111 2 Q109 -10 106 -20 M91 26 Q90 10 87 -4 M67 21 Q70 10 70 -3', 0.3, 3)
      folds(g, color, 'M70 -12 Q78 4 87 -8 Q100 -6 101 -24 Q114 -24 113 -42', 0.3, 3)
    })
  },
}

export const bugWings: ExtraPart = {
  back(g, m, _spec, _pose, { color }) {
    const film = color || '#dff6ff'
    pair(g, m, m.shoulderY, () => {
      g.ellipse(68, 36, 38, 18, film, { rot: 0.35, alpha: 0.9, lw: 6 })
      g.ellipse(72, -6, 48, 23, film, { rot: -0.5, alpha: 0.9, lw: 6 })
      creases(g, 'M40 12 L100 -21 M74 -7 L96 -5 M50 30 L92 44')
    })
  },
}

export const batWings: ExtraPart = {
  back(g, m, _spec, _pose, { color }) {
    const skin = color || BLACK
    pair(g, m, m.shoulderY + 14, () => {
      g.path('M8 0 Q60 -14 92 -58 Q124 -40 132 6 Q108 2 104 36 Q82 24 70 58 Q44 34 8 40Z', skin)
      g.path('M92 -48 Q106 -10 102 22 M90 -48 Q84 0 71 42', null, { lw: 3, ink: lighter(skin, 0.3) })
    })
  },
}
