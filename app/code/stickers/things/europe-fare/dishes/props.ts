// What the dishes share: the colours of baking, plates and baskets, round shapes seen from a little above,
// and what is sprinkled or set on top.
import {
  C, type Ctx, CX, type Fill, FLAT, GROUND, type Pen, type Point, shaped, type Tracer, W, wicker,
} from '../../kit'

export const CRUST = '#e2a04e'
export const CRUST_DARK = '#c8792e'
export const CRUST_LIGHT = '#f7dca4'
export const CREAM = '#fff8ea'

/** Where dough or batter has risen and stayed pale. */
export const RISEN = '#f4c67a'
export const CHOCOLATE = '#6b3a1f'
export const MELTED_CHOCOLATE = '#4a2412'
export const CINNAMON = '#8a4a1f'
export const RAISIN = '#5a3520'

/** The black iron of pans and stands. */
export const PAN = '#4f4963'

// ---------------------------------------------------------------- round things

/** The point of an ellipse about (x, y) at an angle. */
export function onOval(x: number, y: number, rx: number, ry: number, angle: number): Point {
  return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)]
}

/** The near half of an ellipse, from left to right. */
export function nearRim(x: number, y: number, rx: number, ry: number): Tracer {
  return ctx => ctx.ellipse(x, y, rx, ry, 0, Math.PI, 0, true)
}

/** The side of a cheese, a cake or a pot, between the near rims at two heights. */
export function drum(x: number, rx: number, ry: number, top: number, bottom: number): Tracer {
  return ctx => {
    nearRim(x, top, rx, ry)(ctx)
    ctx.ellipse(x, bottom, rx, ry, 0, 0, Math.PI)
    ctx.closePath()
  }
}

/** Where a drip hangs, and how far below the rim it ends. */
export type Drip = readonly [x: number, reach: number]

/** Adds a topping that spills `band` deep over the near rim of an ellipse. Drips are listed from the left. */
export function traceRun(
  ctx: Ctx, x: number, y: number, rx: number, ry: number, left: number, right: number,
  band: number, drops: readonly Drip[], half = 13,
) {
  const angle = (at: number) => Math.acos((at - x) / rx)
  const follow = (down: number, from: number, to: number) =>
    ctx.ellipse(x, y + down, rx, ry, 0, angle(from), angle(to), from < to)

  follow(0, left, right)
  let reached = right
  for (const [at, reach] of drops.toReversed()) {
    follow(band, reached, at + half)
    ctx.arc(at, y + ry * Math.sin(angle(at)) + reach - half, half, 0, Math.PI)
    reached = at - half
  }
  follow(band, reached, left)
  ctx.closePath()
}

// ---------------------------------------------------------------- what food is served in

export function plate(g: Pen, x: number, y: number, rx: number, ry: number, rim = C.blue) {
  g.ellipse(x, y, rx, ry, C.white)
  g.ellipse(x, y - 0.06 * ry, 0.8 * rx, 0.74 * ry, null, { lw: 4.5, ink: rim })
}

/** A wicker body, woven from (x, y) down to the ground. */
export function basket(g: Pen, outline: string, x: number, y: number) {
  shaped(g, outline, C.woodLight, () => wicker(g, x, y, W - 2 * x, GROUND - y))
}

export function basketRim(g: Pen, left: number, top: number, tall: number) {
  g.rect(left, top, 2 * (CX - left), tall, tall / 2 - 1, C.wood)
  g.line([[left + 23, top + 10.5], [W - left - 23, top + 10.5]], C.woodLight, 5, { alpha: 0.75 })
}

// ---------------------------------------------------------------- on top

/** A little box about (x, y): a grain of salt, a shaving, a piece of fruit. */
export function fleck(
  g: Pen, x: number, y: number, w: number, h: number, radius: number, color: Fill, lw: number, rot = 0,
) {
  g.at(x, y, () => g.rect(-w / 2, -h / 2, w, h, radius, color, { lw }), { rot })
}

/** Specks of icing sugar, spread evenly: `place` finds the point for two shares between 0 and 1. */
export function dusting(g: Pen, next: () => number, count: number, place: (along: number, across: number) => Point) {
  for (let i = 0; i < count; i++) {
    const [x, y] = place((i + next()) / count, (0.618 * i + 0.1 * next()) % 1)
    g.circle(x, y, 2 + 2.6 * next(), C.white, { lw: 0, alpha: 0.9 })
  }
}

/** The upper half of a disc about (0, y): a wedge of lemon or tomato. */
export function halfDisc(g: Pen, y: number, r: number, color: string, lw = 0) {
  g.path(`M${-r} ${y} A${r} ${r} 0 0 1 ${r} ${y} Z`, color, { lw })
}

export function strawberry(g: Pen, x: number, y: number, r: number, rot = 0) {
  const seeds = [[-0.36, -0.2], [0.3, -0.26], [0, 0.1], [-0.3, 0.26], [0.34, 0.2], [0.02, 0.5]]
  g.at(x, y, () => {
    g.heart(0, 0, 2.3 * r, C.red, { lw: 4.5 })
    for (const [dx, dy] of seeds) g.ellipse(dx * r, dy * r, 0.06 * r, 0.1 * r, C.yellow, FLAT)
    g.star(0, -0.6 * r, 0.62 * r, 0.26 * r, 5, C.leaf, { lw: 3.5, rot: Math.PI / 2 })
  }, { rot })
}
