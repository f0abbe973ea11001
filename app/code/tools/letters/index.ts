// The letters tool: a click says where, the keyboard says what. The line being typed stands on the overlay
// with a caret, and becomes paint as soon as it is finished.
import '../../../styles/letters.css'
import { play } from '../../audio/effects'
import { on } from '../../core/bus'
import type { Ctx } from '../../core/canvas'
import { rand } from '../../core/chance'
import { H, W } from '../../core/config'
import { graphics } from '../../core/graphics'
import { clamp } from '../../core/numbers'
import { setVariant, state } from '../../core/state'
import { beforeFlush } from '../../storage'
import { burst } from '../../widgets/fx'
import { onPulse } from '../../widgets/idle'
import { grid, note } from '../../widgets/optionkit'
import { type Composer, isComposing, openComposer } from './composer'
import { clearOverlay, commit, overPart, paint, registerTool, stage, stageToClient } from '../../paint/engine'

export interface LetteringFont {
  id: string
  name: string
  family: string
  weight?: string
  /** Brings fonts that come out larger or smaller than the others to the same size. */
  scale?: number
}

/** The start-up loads each of them: text in a font that is still loading is drawn in another one. */
export const FONTS: readonly LetteringFont[] = [
  { id: 'fredoka', name: 'Friendly', family: 'Fredoka', weight: '600' },
  { id: 'titan', name: 'Chunky', family: 'Titan One' },
  { id: 'castle', name: 'Castle', family: 'Grenze Gotisch', weight: '800', scale: 1.1 },
  { id: 'roman', name: 'Roman', family: 'Cinzel Decorative', weight: '900', scale: 0.84 },
  { id: 'olden', name: 'Olden', family: 'MedievalSharp' },
  { id: 'fairy', name: 'Fairy', family: 'Henny Penny', scale: 0.9 },
  { id: 'legend', name: 'Legend', family: 'Uncial Antiqua', scale: 0.84 },
  { id: 'bangers', name: 'Comic', family: 'Bangers' },
  { id: 'luckiest', name: 'Cartoon', family: 'Luckiest Guy' },
  { id: 'creepster', name: 'Spooky', family: 'Creepster' },
  { id: 'pixel', name: 'Pixels', family: 'Press Start 2P', scale: 0.62 },
  { id: 'pacifico', name: 'Fancy', family: 'Pacifico' },
  { id: 'marker', name: 'Marker', family: 'Permanent Marker' },
  { id: 'shade', name: 'Blocky', family: 'Bungee Shade', scale: 0.8 },
  { id: 'bubbles', name: 'Bubbly', family: 'Rubik Bubbles' },
]

/** The letter height in stage pixels, for each brush size. */
const TEXT_SIZES = [34, 52, 76, 110, 160]
/** In UTF-16 units, as `length` counts. */
const MAX_LENGTH = 80
/** How long a fresh letter takes to settle, in ms. */
const SETTLE = 180
/** How long the caret shows, and how long it doesn't, in ms. */
const BLINK = 420

interface Line {
  /** Where its baseline starts. */
  x: number
  y: number
  /** Where the next line starts. */
  margin: number
  text: string
  /** When the newest letter was typed. */
  typedAt: number
  composer: Composer
  /** The look that it has on the overlay. */
  shown: string
  stopWaiting: () => void
}

let line: Line | null = null
let animation = 0

export const isTyping = () => line !== null

const letterSize = () => TEXT_SIZES[state.sizeIndex]

/** The letters one by one: an emoji is one, though it takes several units. */
const lettersOf = (text: string) => [...text]

function setFont(ctx: Ctx) {
  const { family, weight = '400', scale = 1 } = FONTS.find(({ id }) => id === state.variant.text) ?? FONTS[0]
  const size = Math.round(letterSize() * scale)
  ctx.font = `${weight} ${size}px "${family}", "Fredoka", "Noto Color Emoji", sans-serif`
}

/** How wide a text comes out in the chosen letters. */
function widthOf(text: string) {
  setFont(paint.overlay)
  return paint.overlay.measureText(text).width
}

// ---------------------------------------------------------------- drawing

function drawText(ctx: Ctx, { x, y, text }: Line) {
  setFont(ctx)
  ctx.fillStyle = state.color
  ctx.fillText(text, x, y)
}

function placeCaret({ x, y, text }: Line) {
  const size = letterSize()
  const bar = {
    x: x + widthOf(text) + 0.06 * size,
    y: y - 0.78 * size,
    w: Math.max(3, 0.06 * size),
    h: 0.95 * size,
  }
  // It ends with the paper, as the letters do.
  const top = clamp(bar.y, 0, H)
  const h = bar.x < 0 || bar.x > W ? 0 : clamp(bar.y + bar.h, 0, H) - top
  Object.assign(stage.caret.style, overPart({ ...bar, y: top, h }))
}

/** Everything that the look of a line depends on, but for the time. */
const lookOf = ({ text }: Line) =>
  [text, state.variant.text, state.sizeIndex, state.color, graphics.era].join('\n')

/** Shows the line as it is being typed, and again on each displayed frame while its newest letter swells. */
function showLine(now: number) {
  cancelAnimationFrame(animation)
  if (!line) return
  const { overlay } = paint
  const { x, y, text, typedAt } = line
  line.shown = lookOf(line)
  placeCaret(line)
  clearOverlay()

  const age = Math.max(0, now - typedAt) / SETTLE
  if (text && age < 1) {
    // The newest letter swells where it will stand.
    const letters = lettersOf(text)
    const newest = letters.pop()!
    const half = widthOf(newest) / 2
    const swell = 1 + 0.55 * Math.sin(age * Math.PI) * (1 - age)
    drawText(overlay, { ...line, text: letters.join('') })
    overlay.save()
    overlay.translate(x + widthOf(text) - half, y)
    overlay.scale(swell, swell)
    overlay.fillText(newest, -half, 0)
    overlay.restore()
    animation = requestAnimationFrame(showLine)
  } else drawText(overlay, line)
}

/** Between two keys the caret blinks, and the line is drawn only when its font, size or colour has changed. */
function keepWaiting(now: number) {
  if (!line) return
  line.composer.listen()
  stage.caret.classList.toggle('is-out', Math.floor(now / BLINK) % 2 === 1)
  if (line.shown !== lookOf(line)) showLine(now)
}

// ---------------------------------------------------------------- lines

function startLine(x: number, y: number, margin = x) {
  const composer = openComposer(stageToClient(x, y), text => {
    for (const letter of lettersOf(text)) typeLetter(line!, letter)
  })
  line = {
    x,
    y,
    margin,
    text: '',
    typedAt: 0,
    composer,
    shown: '',
    stopWaiting: onPulse(keepWaiting),
  }
  stage.caret.hidden = false
  keepWaiting(performance.now())
}

/** Turns the line being typed into paint. For whoever reads the picture, as `finishPending` is. */
export function finishTyping() {
  if (!line) return
  const done = line
  line = null
  done.composer.close()
  done.stopWaiting()
  stage.caret.hidden = true
  cancelAnimationFrame(animation)
  clearOverlay()
  if (!done.text.trim()) return
  drawText(paint.ctx, done)
  commit('text')
  play('pop', { pitch: 0.8 })
}

// A save for good has the words in it, and the child types on behind them.
beforeFlush(() => {
  if (!line?.text.trim()) return
  const { x, y, margin, text } = line
  const end = x + widthOf(text)
  finishTyping()
  startLine(end, y, margin)
})

// While a movie plays, or a dialog or a show is open, nobody types.
on('state:playing', playing => {
  if (playing) finishTyping()
})
on('state:busy', busy => {
  if (busy) finishTyping()
})

on('movie:opened', () => {
  if (line) line.text = '' // it was saved with the movie that is gone
  finishTyping()
})

// ---------------------------------------------------------------- keys

function typeLetter(line: Line, letter: string) {
  if (line.text.length >= MAX_LENGTH) {
    play('bonk')
    return
  }
  line.text += letter
  line.typedAt = performance.now()
  showLine(line.typedAt)
  play('type', { pitch: rand(0.85, 1.35) })
  if (letter === ' ') return
  const { x, y } = stageToClient(line.x + widthOf(line.text), line.y - 0.4 * letterSize())
  burst(x, y, { count: 3, size: 5, speed: 160, life: 0.4, colors: [state.color, '#ffffff'] })
}

/** Takes a key for the line; false when it stands for something else. */
function press(line: Line, key: string): boolean {
  if (key === 'Enter') {
    finishTyping()
    startLine(line.margin, line.y + 1.12 * letterSize())
    play('flip')
  } else if (key === 'Escape') {
    line.text = ''
    finishTyping()
    play('bloop', { pitch: 0.7 })
  } else if (key === 'Backspace') {
    if (line.text) play('type', { pitch: 0.6 })
    line.text = lettersOf(line.text).slice(0, -1).join('')
    showLine(performance.now())
  } else if (lettersOf(key).length === 1) typeLetter(line, key)
  else return false
  return true
}

export const letters = registerTool({
  id: 'text',
  icon: 'text',
  label: 'Letters',
  tip: 'Type words',
  cursor: () => ({ icon: 'textPointer', hot: [1, 0.5] }), // just behind its bar

  down(p) {
    finishTyping()
    startLine(p.x, p.y + 0.3 * letterSize())
    play('bloop', { pitch: 1.3 })
  },

  leave: finishTyping,

  key(event) {
    // Shortcuts such as undo still work while typing.
    if (!line || event.ctrlKey || event.metaKey || event.altKey) return false
    return isComposing(event) || press(line, event.key)
  },

  options(body) {
    const fonts = grid(
      FONTS.map(({ id, name }) => ({ id, name, label: name })),
      { cols: 3, current: state.variant.text, onPick: id => setVariant('text', id) },
    )
    fonts.classList.add('letter-fonts')
    for (const [i, label] of fonts.querySelectorAll<HTMLElement>('.label').entries()) {
      const { family, weight = '400', scale } = FONTS[i]
      label.style.fontFamily = `"${family}", "Fredoka"`
      label.style.fontWeight = weight
      if (scale) label.style.fontSize = `${0.96 * scale}rem`
    }
    body.append(fonts, note('Click on your picture, then type. Press Enter for a new line.'))
  },
})
