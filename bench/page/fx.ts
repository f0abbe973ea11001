// The particle layer over a full window, as crowded as it gets.
import { type Particle, PARTY, fly } from '../../app/code/widgets/fx'
import { makeCanvas } from '../../app/code/core/canvas'
import { pick, rand } from '../../app/code/core/chance'
import { TAU } from '../../app/code/core/numbers'
import { type Measure, median } from '../measure'

function crowd(count: number): Particle[] {
  return Array.from({ length: count }, () => ({
    x: rand(1366),
    y: rand(768),
    vx: rand(-200, 200),
    vy: rand(-200, 200),
    gravity: 520,
    drag: 1.6,
    rot: rand(TAU),
    spin: rand(-8, 8),
    size: rand(5, 10),
    color: pick(PARTY),
    shape: pick(['star', 'dot', 'rect'] as const),
    life: rand(1, 3),
    max: 3,
  }))
}

export default [
  {
    name: '900 particles, one frame',
    target: 4,
    why: 'without a graphics card the browser copies every particle by itself',
    run: () => {
      const { canvas, ctx } = makeCanvas(innerWidth, innerHeight)
      canvas.id = 'fx'
      document.body.append(canvas)
      const particles = crowd(900)
      const time = median(31, () => {
        fly(ctx, particles, 0.016)
        // Drawing is only recorded at first: reading one pixel makes it happen.
        ctx.getImageData(0, 0, 1, 1)
      })
      canvas.remove()
      return time
    },
  },
] satisfies Measure[]
