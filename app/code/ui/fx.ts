// The particle layer: sparkles, bursts and confetti over the whole window, and a shake for big moments.
import { type Ctx, type Point, pick, rand, starPoints, TAU } from '../core/util'

/** Sparkles and confetti, and the magic brushes, take their colours from here. */
export const PARTY = ['#ffd23f', '#ff4f9f', '#2fe0c5', '#3fb8ff', '#ff8a3d', '#a04bff', '#ffffff']

export type ParticleShape = 'star' | 'dot' | 'rect'

export interface Particle {
  /** Window coordinates in px, and px per second. */
  x: number
  y: number
  vx: number
  vy: number
  gravity: number
  /** The fraction of its speed that it loses each second. */
  drag: number
  rot: number
  spin: number
  size: number
  color: string
  shape: ParticleShape
  /** Seconds left, and at the start. */
  life: number
  max: number
}

export interface BurstOptions {
  count?: number
  colors?: readonly string[]
  shapes?: readonly ParticleShape[]
  speed?: number
  size?: number
  gravity?: number
  life?: number
  /** Radians, clockwise on screen; 0 points right. */
  angle?: number
  spread?: number
  drag?: number
}

const INK = '#1b1035'
const CROWD = 900
const CONFETTI: ParticleShape[] = ['rect', 'rect', 'star', 'dot']

let ctx: Ctx | null = null
let particles: Particle[] = []
let running = false
let last = 0
/** Particles grow and shrink with the whole interface; speeds and sizes are meant for 14 px a rem. */
let unit = 1

export function initFx() {
  const canvas = document.getElementById('fx') as HTMLCanvasElement
  ctx = canvas.getContext('2d')
  const resize = () => {
    const ratio = Math.min(devicePixelRatio || 1, 2)
    canvas.width = Math.round(innerWidth * ratio)
    canvas.height = Math.round(innerHeight * ratio)
    unit = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 14
  }
  resize()
  window.addEventListener('resize', resize)
}

/** Throws particles out from a point of the window. */
export function burst(x: number, y: number, options: BurstOptions = {}) {
  if (!ctx || particles.length > CROWD) return
  const { count = 10, colors = PARTY, shapes = ['star', 'dot'], speed = 260, size = 8 } = options
  const { gravity = 520, life = 0.7, angle = -TAU / 4, spread = TAU, drag = 1.6 } = options
  for (let i = 0; i < count; i++) {
    const direction = angle + rand(-spread / 2, spread / 2)
    const v = speed * rand(0.35, 1) * unit
    const max = life * rand(0.6, 1.2)
    particles.push({
      x,
      y,
      vx: Math.cos(direction) * v,
      vy: Math.sin(direction) * v,
      gravity: gravity * unit,
      drag,
      rot: rand(TAU),
      spin: rand(-8, 8),
      size: size * rand(0.6, 1.2) * unit,
      color: pick(colors),
      shape: pick(shapes),
      life: max,
      max,
    })
  }
  wake()
}

/** Throws them from the middle of an element. */
export function burstFrom(element: Element, options?: BurstOptions) {
  const box = element.getBoundingClientRect()
  burst(box.left + box.width / 2, box.top + box.height / 2, options)
}

/** Lets confetti fall over the whole window. */
export function confetti(count = 150) {
  if (!ctx) return
  for (let i = 0; i < count; i++) {
    const max = rand(1.6, 3)
    particles.push({
      x: rand(innerWidth),
      y: rand(-innerHeight / 2, -10),
      vx: rand(-60, 60) * unit,
      vy: rand(120, 380) * unit,
      gravity: 240 * unit,
      drag: 0.6,
      rot: rand(TAU),
      spin: rand(-6, 6),
      size: rand(5, 10) * unit,
      color: pick(PARTY),
      shape: pick(CONFETTI),
      life: max,
      max,
    })
  }
  wake()
}

export function shake(element: Element, strength = 1) {
  const s = 0.5 * strength
  const steps = [
    [0, 0],
    [-s, 0.6 * s],
    [s, -0.5 * s],
    [-0.6 * s, -0.4 * s],
    [0.4 * s, 0.3 * s],
    [0, 0],
  ]
  const translate = steps.map(([x, y]) => `${x}rem ${y}rem`)
  element.animate({ translate }, { duration: 320, easing: 'ease-out' })
}

function wake() {
  if (running) return
  running = true
  last = performance.now()
  requestAnimationFrame(frame)
}

function frame(now: number) {
  if (!ctx) return
  // A long pause must not make them jump, and the frame's clock may lie just before the throw.
  const step = Math.min(Math.max(now - last, 0) / 1000, 0.05)
  last = now
  particles = fly(ctx, particles, step)
  running = particles.length > 0
  if (running) requestAnimationFrame(frame)
}

// ---------------------------------------------------------------- one frame

/** Clears the surface, moves and draws the living particles, and gives them back. */
export function fly(ctx: Ctx, particles: Particle[], step: number): Particle[] {
  const { canvas } = ctx
  ctx.setTransform(1, 0, 0, 1, 0, 0)
  ctx.clearRect(0, 0, canvas.width, canvas.height)
  const ratio = canvas.width / innerWidth
  const alive = particles.filter(p => p.life > 0)
  for (const p of alive) {
    p.life -= step
    const kept = 1 - p.drag * step
    p.vx *= kept
    p.vy = p.vy * kept + p.gravity * step
    p.x += p.vx * step
    p.y += p.vy * step
    p.rot += p.spin * step
    draw(ctx, p, ratio)
  }
  return alive
}

function draw(ctx: Ctx, p: Particle, ratio: number) {
  // Solid for most of its life, then fading and shrinking away.
  const fade = Math.max(0, Math.min(1, p.life / (p.max * 0.35)))
  const size = p.size * (0.4 + 0.6 * fade)
  const cos = Math.cos(p.rot) * size * ratio
  const sin = Math.sin(p.rot) * size * ratio
  ctx.setTransform(cos, sin, -sin, cos, p.x * ratio, p.y * ratio)
  ctx.globalAlpha = fade
  if (p.shape === 'rect') {
    const flutter = Math.cos(p.rot * 2.3)
    ctx.fillStyle = p.color
    ctx.fillRect(-1, -0.5 * flutter, 2, flutter)
    return
  }
  const { edge, face } =
    p.shape === 'star' ? outlined(STARS, size, starPaths) : outlined(DOTS, size, dotPaths)
  ctx.fillStyle = INK
  // Where it can be seen through, the ink must not lie under the colour.
  ctx.fill(edge, fade < 1 ? 'evenodd' : 'nonzero')
  ctx.fillStyle = p.color
  ctx.fill(face)
}

// Outlines are filled shapes: stroking hundreds of small stars takes the browser three times as long.

interface Outlined {
  /** The shape with its outline, and within it the face once more. */
  edge: Path2D
  /** What the outline leaves free. */
  face: Path2D
}

const STARS: Outlined[] = []
const DOTS: Outlined[] = []

/** The paths for a size: an outline is 16% of it wide but at least 1 px, in steps of 4%. */
function outlined(made: Outlined[], size: number, make: (half: number) => Outlined): Outlined {
  const steps = Math.min(Math.max(4, Math.ceil(25 / size)), 15)
  return (made[steps] ??= make(steps / 50))
}

/** How far the edges of a star of radius 1 run from its middle. */
const STAR_EDGE = 0.384

function starPaths(half: number): Outlined {
  const star = (scale: number) => starPoints(0, 0, scale, 0.45 * scale, 5)
  const corners = star(1 + half / STAR_EDGE).flatMap(([x, y], i): Point[] => {
    if (i % 2) return [[x, y]]
    // The tips are round.
    const tip = Math.atan2(y, x)
    return [-1.18, 0, 1.18].map(turn => [
      Math.cos(tip) + half * Math.cos(tip + turn),
      Math.sin(tip) + half * Math.sin(tip + turn),
    ])
  })
  const face = `M${star(1 - half / STAR_EDGE).join('L')}Z`
  return { edge: new Path2D(`M${corners.join('L')}Z${face}`), face: new Path2D(face) }
}

function dotPaths(half: number): Outlined {
  const disc = (r: number) => `M${r} 0A${r} ${r} 0 1 0 ${-r} 0A${r} ${r} 0 1 0 ${r} 0Z`
  const face = disc(0.7 - half)
  return { edge: new Path2D(disc(0.7 + half) + face), face: new Path2D(face) }
}
