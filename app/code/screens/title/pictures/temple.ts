// The temple's pictures: the porch on its steps, one pillar, the roof and its golden disc.
import { rgba, type ScenePainter } from '../../../backdrops/painter'
import { MARBLE, pillar } from '../../../backdrops/scenery/ancient'
import { blendDown } from '../../../backdrops/scenery/nature'
import type { Point } from '../../../core/points'
import { TEMPLE } from './places'

const { x, y, w, floor, beam, eave, roofH, span, colH } = TEMPLE

export function templeBase(s: ScenePainter) {
  const porch = '#9a8a96'
  s.rect(x - span / 2, beam, span, colH, porch)
  s.rect(x - 0.11 * span, beam + 0.22 * colH, 0.22 * span, 0.78 * colH, s.edge(porch, 0.14))
  s.rect(x - span / 2, beam, span, 44, blendDown(s, beam, beam + 44, [rgba('#3d3550', 0.4), rgba('#3d3550', 0)]))

  const rise = (y - floor) / 3
  for (const i of [0, 1, 2]) {
    const wide = span + ((w - span) * (i + 1)) / 3
    s.rect(x - wide / 2, floor + rise * i, wide, rise + 1, s.edge(MARBLE, 0.015 * (i + 1)), { line: 3 })
  }
}

export function templePillar(s: ScenePainter) {
  pillar(s, 0, 0, TEMPLE.cw, colH, MARBLE, { kind: 'doric', line: 3, flutes: 0 })
}

export function templeRoof(s: ScenePainter) {
  const half = 0.47 * w
  const groove = eave + 0.52 * (beam - eave)
  s.rect(x - half, eave, 2 * half, beam - eave, MARBLE, { line: 4 })
  s.line([[x - half + 4, groove], [x + half - 4, groove]], s.edge(MARBLE, 0.1), 2)
  for (let i = -9; i <= 9; i++) s.rect(x + i * 9.2 - 2.4, eave + 4.5, 4.8, 5, '#7fa9dc', { radius: 1 })

  s.shape([[x - w / 2, eave], [x, eave - roofH], [x + w / 2, eave]], MARBLE, { line: 4 })
  const sill = eave - 0.1 * roofH
  const field: Point[] = [[x - 0.37 * w, sill], [x, eave - 0.8 * roofH], [x + 0.37 * w, sill]]
  s.shape(field, '#e9806a', { line: 2.5, edge: '#b85a48' })

  // a laurel spray on each side of the disc
  for (const side of [-1, 1]) {
    s.line([[x + side * 14, eave - 16], [x + side * 48, eave - 11]], '#ffe2a6', 1.4)
    for (const [dx, up, size] of [[19, 15.3, 4.6], [28, 14, 4], [36.5, 12.7, 3.3], [44, 11.6, 2.6]]) {
      for (const lift of [-1, 1]) {
        const rot = side * lift * 0.65
        s.ellipse(x + side * dx, eave - up + lift * 0.62 * size, size, 0.4 * size, '#ffe2a6', { rot })
      }
    }
  }

  const tiles = '#d9774a'
  const slopes: Point[] = [[x - w / 2 - 3, eave + 1], [x, eave - roofH - 2], [x + w / 2 + 3, eave + 1]]
  s.line(slopes, s.edge(tiles), 11)
  s.line(slopes, tiles, 7)
  s.circle(x, eave - roofH - 6, 6, '#e9b949', { line: 2.5 })
  for (const side of [-1, 1]) s.circle(x + (side * w) / 2, eave - 6, 4.5, '#e9b949', { line: 2.5 })
}

export function templeDisc(s: ScenePainter) {
  s.circle(0, 0, TEMPLE.disc.r, '#ffd23f', { line: 2.5, edge: '#c9962a' })
  s.circle(-2, -2, 2.8, '#fff6cf')
}
