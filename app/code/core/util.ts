// The page's toolbox: numbers, colours, canvases, elements, timing and a few paths.

export const TAU = Math.PI * 2

export const clamp = (v: number, lo: number, hi: number) => Math.min(Math.max(v, lo), hi)
export const lerp = (a: number, b: number, u: number) => a + (b - a) * u
/** From 0 to 1 with a gentle start and end. */
export const ease = (u: number) => u * u * (3 - 2 * u)

// ---------------------------------------------------------------- values from files

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

// ---------------------------------------------------------------- chance

/** A random number in [0, 1), [0, a) or [a, b); different on every run. */
export function rand(a?: number, b?: number): number {
  if (a === undefined) return Math.random()
  if (b === undefined) return Math.random() * a
  return a + Math.random() * (b - a)
}

/** A random whole number from a to b, both included. */
export const randInt = (a: number, b: number) => a + Math.floor(Math.random() * (b - a + 1))

export const pick = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)]

/**
 * A repeatable source of numbers in [0, 1). Saved movies, stories and backgrounds name their
 * pictures by seeds, so the sequence of a seed must never change.
 */
export function seeded(seed: number): () => number {
  let a = seed >>> 0
  let b = Math.floor(seed / 0x100000000) >>> 0
  let c = 0x9e3779b9
  let counter = 1
  const next = () => {
    const t = (((a + b) >>> 0) + counter++) >>> 0
    a = (b ^ (b >>> 9)) >>> 0
    b = (c + (c << 3)) >>> 0
    c = ((c << 21) | (c >>> 11)) >>> 0
    c = (c + t) >>> 0
    return t / 0x100000000
  }
  // Neighbouring seeds start out alike; a few rounds pull them apart.
  for (let i = 0; i < 15; i++) next()
  return next
}

let made = 0

/** An id for something that is saved: letters and digits after the prefix, never the same twice. */
export function uid(prefix: string): string {
  const chance = Math.floor(Math.random() * 36 ** 5)
  return `${prefix}${Date.now().toString(36)}${chance.toString(36).padStart(5, '0')}${(made++).toString(36)}`
}

// ---------------------------------------------------------------- colours

export type Rgb = [red: number, green: number, blue: number]

export function hexToRgb(color: string): Rgb {
  const n = Number.parseInt(color.slice(1, 7), 16)
  return [(n >> 16) & 255, (n >> 8) & 255, n & 255]
}

const channel = (v: number) =>
  Math.round(clamp(v, 0, 255))
    .toString(16)
    .padStart(2, '0')

export const rgbToHex = (r: number, g: number, b: number) => `#${channel(r)}${channel(g)}${channel(b)}`

/** Hue in degrees, saturation and lightness from 0 to 1. */
export function rgbToHsl(r: number, g: number, b: number): [number, number, number] {
  r /= 255
  g /= 255
  b /= 255
  const max = Math.max(r, g, b)
  const min = Math.min(r, g, b)
  const spread = max - min
  const light = (max + min) / 2
  if (spread === 0) return [0, 0, light]
  const saturation = spread / (1 - Math.abs(2 * light - 1))
  let sixth = (r - g) / spread + 4
  if (max === r) sixth = ((g - b) / spread + 6) % 6
  else if (max === g) sixth = (b - r) / spread + 2
  return [sixth * 60, saturation, light]
}

export function hslToHex(hue: number, saturation: number, light: number): string {
  const reach = saturation * Math.min(light, 1 - light)
  const part = (n: number) => {
    const k = (((n + hue / 30) % 12) + 12) % 12
    return 255 * (light - reach * clamp(Math.min(k - 3, 9 - k), -1, 1))
  }
  return rgbToHex(part(0), part(8), part(4))
}

/**
 * The colour lightened (amount above 0) or darkened (below 0) by that fraction. One with an opacity,
 * `rgba(…)` or eight digits, keeps it.
 */
export function shade(color: string, amount: number): string {
  const target = amount > 0 ? 255 : 0
  const u = Math.abs(amount)
  const mix = (v: number) => lerp(v, target, u)
  if (color[0] === '#') {
    const [r, g, b] = hexToRgb(color)
    return rgbToHex(mix(r), mix(g), mix(b)) + color.slice(7)
  }
  const [r, g, b, alpha = 1] = color.match(/[\d.]+/g)!.map(Number)
  return `rgba(${Math.round(mix(r))},${Math.round(mix(g))},${Math.round(mix(b))},${alpha})`
}

/** Whether a darker tint shows better on the colour than a lighter one. */
export function isLight(color: string): boolean {
  const [r, g, b] = hexToRgb(color)
  return 0.299 * r + 0.587 * g + 0.114 * b > 150
}

/** So near to white that it hardly shows on it. */
export const isPale = (color: string) => Math.min(...hexToRgb(color)) > 200

// ---------------------------------------------------------------- canvases

export type Ctx = CanvasRenderingContext2D

export function makeCanvas(w: number, h: number, options?: CanvasRenderingContext2DSettings) {
  const canvas = document.createElement('canvas')
  canvas.width = w
  canvas.height = h
  const ctx = canvas.getContext('2d', options)
  if (!ctx) throw new Error('The drawing surface could not be made')
  return { canvas, ctx }
}

export type Point = readonly [x: number, y: number]

/** Begins a path that holds the closed polygon through the points. */
export function tracePoly(ctx: Ctx, points: readonly Point[]) {
  ctx.beginPath()
  for (const [x, y] of points) ctx.lineTo(x, y)
  ctx.closePath()
}

/**
 * Begins a path that holds a heart around (x, y), about `size` across. Stickers clip their shading to
 * it, so the stickers' own pen draws its hearts with it too.
 */
export function traceHeart(ctx: Ctx, x: number, y: number, size: number) {
  const s = size / 2
  ctx.beginPath()
  ctx.moveTo(x, y + s * 0.9)
  ctx.bezierCurveTo(x - s * 1.5, y - s * 0.1, x - s * 0.75, y - s * 1.15, x, y - s * 0.4)
  ctx.bezierCurveTo(x + s * 0.75, y - s * 1.15, x + s * 1.5, y - s * 0.1, x, y + s * 0.9)
  ctx.closePath()
}

/**
 * Adds the smooth curve through all points (a uniform Catmull-Rom spline) to the path being built. An
 * open curve takes its end points for the neighbours that they lack; a tension above 1 swings wider.
 */
export function traceSpline(ctx: Ctx, points: readonly Point[], closed = false, tension = 1) {
  ctx.moveTo(points[0][0], points[0][1])
  splineOn(ctx, points, closed, tension)
}

/** The same curve for a path that already stands at its first point. */
export function splineOn(ctx: Ctx, points: readonly Point[], closed = false, tension = 1) {
  const n = points.length
  const at = (i: number) => points[closed ? (i + n) % n : clamp(i, 0, n - 1)]
  const k = tension / 6
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [p0, p1, p2, p3] = [at(i - 1), at(i), at(i + 1), at(i + 2)]
    ctx.bezierCurveTo(
      p1[0] + (p2[0] - p0[0]) * k,
      p1[1] + (p2[1] - p0[1]) * k,
      p2[0] - (p3[0] - p1[0]) * k,
      p2[1] - (p3[1] - p1[1]) * k,
      p2[0],
      p2[1],
    )
  }
  if (closed) ctx.closePath()
}

/** The corners of a star, outer and inner in turn; the first outer one points up unless turned. */
export function starPoints(
  cx: number,
  cy: number,
  outer: number,
  inner: number,
  points: number,
  rotation = -Math.PI / 2,
): [number, number][] {
  return Array.from({ length: points * 2 }, (_, i) => {
    const angle = rotation + (i * Math.PI) / points
    const reach = i % 2 ? inner : outer
    return [cx + Math.cos(angle) * reach, cy + Math.sin(angle) * reach]
  })
}

// ---------------------------------------------------------------- elements

type TagOf<S extends string> = S extends `${infer Tag}.${string}` ? Tag : S
type ElementOf<S extends string> =
  TagOf<S> extends keyof HTMLElementTagNameMap ? HTMLElementTagNameMap[TagOf<S>] : HTMLDivElement

export type Child = Node | string | null | undefined | false | readonly Child[]

export interface Props {
  style?: Partial<CSSStyleDeclaration> | Record<string, string> | string
  html?: string
  text?: string
  data?: Record<string, string>
  [name: string]: unknown
}

/** Makes an element: `el('button.btn.btn--big', { onclick }, 'Play')`. */
export function el<S extends string>(spec: S, props?: Props | null, ...children: Child[]): ElementOf<S> {
  const [tag, ...classes] = spec.split('.')
  const element = document.createElement(tag || 'div')
  if (classes.length) element.className = classes.join(' ')
  for (const [name, value] of Object.entries(props ?? {})) {
    if (value !== undefined && value !== null && value !== false) apply(element, name, value)
  }
  append(element, children)
  return element as ElementOf<S>
}

function apply(element: HTMLElement, name: string, value: unknown) {
  if (name === 'style' && typeof value === 'object') {
    for (const [key, part] of Object.entries(value as Record<string, string>)) {
      // Variables such as --paint can only be set by name.
      if (key.startsWith('--')) element.style.setProperty(key, part)
      else Object.assign(element.style, { [key]: part })
    }
  } else if (name === 'html') element.innerHTML = String(value)
  else if (name === 'text') element.textContent = String(value)
  else if (name === 'data') Object.assign(element.dataset, value)
  else if (name.startsWith('on') && typeof value === 'function')
    element.addEventListener(name.slice(2), value as EventListener)
  else if (name in element && name !== 'list') Object.assign(element, { [name]: value })
  else element.setAttribute(name, value === true ? '' : String(value))
}

function append(parent: Node, child: Child) {
  if (child === null || child === undefined || child === false) return
  if (typeof child === 'string') parent.appendChild(document.createTextNode(child))
  else if (child instanceof Node) parent.appendChild(child)
  else for (const one of child) append(parent, one)
}

export function clear(element: Element) {
  element.replaceChildren()
}

/** Gives an element these children in this order, and touches only those that are not there already. */
export function arrange(parent: Element, children: readonly Element[]) {
  const staying = new Set(children)
  for (const child of [...parent.children]) if (!staying.has(child)) child.remove()
  let next = parent.firstChild
  for (const child of children) {
    if (child === next) next = child.nextSibling
    else parent.insertBefore(child, next)
  }
}

/** The same for its text. */
export function write(element: Element, text: string) {
  if (element.textContent !== text) element.textContent = text
}

/** Plays the one-shot animation that a class switches on, from its start. */
export function retrigger(element: HTMLElement | SVGElement, className: string) {
  element.classList.remove(className)
  element.getBoundingClientRect() // lets the page notice that the class was gone
  element.classList.add(className)
}

// ---------------------------------------------------------------- time

/** A function that runs `fn` once, `ms` after its last call. */
export function debounce(fn: () => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const later = () => {
    clearTimeout(timer)
    timer = setTimeout(fn, ms)
  }
  later.cancel = () => clearTimeout(timer)
  return later
}

export const sleep = (ms: number) => new Promise<void>(done => setTimeout(done, ms))
export const nextFrame = () => new Promise<void>(done => requestAnimationFrame(() => done()))

/**
 * Lets the page do something else first. Timers would wait for 4 ms, and for a second in a hidden window; a
 * message comes at once.
 */
export function nextTurn(): Promise<void> {
  return new Promise(done => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => {
      port1.close()
      done()
    }
    port2.postMessage(null)
  })
}

/** "4.5", or "1:04.5" from a minute on. */
export function formatTime(seconds: number): string {
  const tenths = Math.floor(Math.max(0, seconds) * 10 + 1e-6)
  const minutes = Math.floor(tenths / 600)
  const rest = ((tenths % 600) / 10).toFixed(1)
  return minutes ? `${minutes}:${rest.padStart(4, '0')}` : rest
}
