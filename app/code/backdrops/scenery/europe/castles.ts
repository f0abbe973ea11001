// What is built of stone in the country: battlements, a castle on a far hill, a dry wall between fields.
import type { Ctx } from '../../../core/canvas'
import type { Point } from '../../../core/points'
import { from, pennant, polygon, solid } from '../buildings'
import { band, heightAt, ridge } from '../nature'
import type { MaybeColor, ScenePainter } from '../../painter'

/** A few stones that stand out of a wall, each `long` wide. */
function stonesIn(s: ScenePainter, x: number, y: number, w: number, h: number, long: number, stone: string) {
  const count = Math.round((w * h) / (9 * long * long))
  for (let i = 0; i < count; i++) {
    const [u, v] = [(0.2 + 0.618 * i) % 1, (i + 0.5) / count]
    s.rect(x + u * (w - long), y + v * (h - long), long, 0.45 * long, s.edge(stone, 0.09), { radius: 0.15 * long })
  }
}

/** A wall on y, h tall without its teeth, with a tooth at either end. */
export function crenels(
  s: ScenePainter,
  x0: number,
  x1: number,
  y: number,
  h: number,
  color: string,
  { tooth = 10, rise = 8, line = 3 } = {},
) {
  const count = Math.max(2, Math.round((x1 - x0) / (2 * tooth)))
  const [step, top] = [(x1 - x0) / (2 * count - 1), y - h]
  const outline: Point[] = [[x0, y]]
  for (let i = 0; i < 2 * count - 1; i++) {
    const level = i % 2 ? top : top - rise
    outline.push([x0 + i * step, level], [x0 + (i + 1) * step, level])
  }
  solid(s, polygon([...outline, [x1, y]]), color, () => {
    const shaded = Math.min(0.26 * (x1 - x0), 2 * tooth)
    s.rect(x0, top - rise, x1 - x0, 1.8 * rise, s.shade(color, 0.22))
    s.rect(x0, top + 0.8 * rise, x1 - x0, 0.4 * rise, s.edge(color, 0.1))
    stonesIn(s, x0 + 2, top + 2 * rise, x1 - x0 - 4, h - 2 * rise, tooth, color)
    s.rect(x1 - shaded, top - rise, shaded, h + rise, s.edge(color, 0.5), { alpha: 0.16 })
  }, { line })
}

/** A keep, a wall and two towers, 252 wide and 216 tall at size 1; (x, y) is the middle of the wall's foot. */
export function farKeep(
  s: ScenePainter,
  x: number,
  y: number,
  size = 1,
  { stone = '#ddd3c6', roof = '#b5553f', flag = '', line = 3 }: { stone?: string; roof?: string; flag?: MaybeColor; line?: number } = {},
) {
  const k = size
  const at = from(x, y, k)
  const dark = s.edge(stone, 0.44)
  const slit = (dx: number, up: number) => s.rect(...at(dx - 3.5, up), 7 * k, 15 * k, dark, { radius: 3.5 * k })
  const square = (left: number, right: number, h: number) =>
    crenels(s, x + left * k, x + right * k, y, h * k, stone, { tooth: 9 * k, rise: 8 * k, line })
  /** A round tower about dx, under a pointed roof that juts out over it. */
  const round = (dx: number, half: number, foot: number, top: number, jut: number, tip: number) => {
    const [left, up, w, h] = [...at(dx - half, top), 2 * half * k, (top - foot) * k]
    solid(s, ctx => ctx.rect(left, up, w, h), stone, () => {
      s.rect(left + 0.14 * w, up, 0.2 * w, h, s.shade(stone, 0.26))
      stonesIn(s, left, up + 36 * k, w, h - 36 * k, 9 * k, stone)
      s.rect(left + 0.68 * w, up, w, h, s.edge(stone, 0.5), { alpha: 0.18 })
      s.rect(left, up, w, 9 * k, s.edge(stone, 0.5), { alpha: 0.2 })
    }, { line })
    const [eaves, reach] = [top - 2, half + jut]
    solid(s, polygon([at(dx - reach, eaves), at(dx, tip), at(dx + reach, eaves)]), roof, () => {
      s.shape([at(dx, tip), at(dx - 0.7 * reach, eaves), at(dx - 0.3 * reach, eaves)], s.shade(roof, 0.18))
      s.shape([at(dx, tip), at(dx + 0.35 * reach, eaves), at(dx + reach, eaves)], s.edge(roof, 0.12))
      for (let row = eaves + 12; row < tip - 8; row += 11)
        s.arc(...at(dx, row + 3), reach * k, 6 * k, 0, Math.PI, s.edge(roof), 1.3 * k)
    }, { line })
  }

  round(5, 11, 126, 186, 5, 216)
  if (flag) pennant(s, ...at(5, 214), flag, { pole: 26 * k, size: 20 * k })
  square(-12, 60, 146)
  for (const [dx, up] of [[12, 124], [36, 124], [24, 92]]) slit(dx, up)

  square(-104, 104, 58)
  const gate = (ctx: Ctx) => ctx.roundRect(...at(-52, 38), 30 * k, 38 * k, [15 * k, 15 * k, 0, 0])
  solid(s, gate, dark, () => {
    for (const dx of [-44.5, -37, -29.5]) s.line([at(dx, 38), at(dx, 12)], s.edge(stone, 0.2), 1.5 * k)
    for (const up of [18, 27]) s.line([at(-52, up), at(-22, up)], s.edge(stone, 0.2), 1.5 * k)
  }, { line: 0.8 * line })

  round(-102, 20, 0, 112, 8, 164)
  slit(-102, 92)
  square(78, 122, 92)
  slit(100, 76)
}

/** Two courses of piled stones and a row set on edge on top, along the ground through the points. */
export function stoneWall(s: ScenePainter, points: readonly Point[], { height = 40, color = '#bdb8b0' } = {}) {
  const ground = ridge(points, 12)
  const [x0, x1, course, dark] = [ground[0][0], ground[ground.length - 1][0], height / 2, s.edge(color, 0.24)]
  band(s, ground.map(([x, y]): Point => [x, y - height]), ground, dark, { line: 5, edge: dark })

  for (const row of [0, 1])
    for (let x = row ? x0 : x0 - 0.3 * height; x < x1 - 4; ) {
      const left = Math.max(x, x0)
      x = Math.min(x1, x + s.range(0.55 * height, 1.05 * height))
      if (x - left <= 8) continue
      const tone = s.shade(color, s.range(-0.05, 0.05))
      const [top, w, h] = [heightAt(ground, (left + x) / 2) - (row + 1) * course + 1.5, x - left - 3, course - 3]
      // No two corners of a field stone are worn alike.
      const radius = [1, 2, 3, 4].map(corner => h * (0.2 + 0.3 * ((corner * 0.618 * w) % 1)))
      s.rect(left + 1.5, top, w, h, s.edge(tone, 0.09), { radius })
      s.rect(left + 1.5, top, w - 2, 0.8 * h, tone, { radius })
      if (w > h) s.line([[left + 0.45 * h, top + 0.24 * h], [left + 0.55 * w, top + 0.2 * h]], s.shade(tone, 0.16), 0.12 * h)
    }

  for (let i = 0, x = x0; x < x1 - 8; i++, x += 15)
    s.placed(x + 7.5, heightAt(ground, x + 7) - height + 2, { turn: 0.12 * Math.sin(2.4 * i) }, () => {
      const tall = 12.5 + 1.5 * Math.sin(3.9 * i)
      s.rect(-6.5, -tall, 13, tall, s.shade(color, i % 3 ? 0.04 : 0.18), { line: 2, edge: dark, radius: 4 })
    })
}
