// The letters tool: a click says where, the keyboard says what. The line being typed stands on the overlay
// with a caret, and becomes paint as soon as it is finished.
import '../../../styles/letters.css'
import { play } from '../../audio/effects'
import { on } from '../../core/bus'
import type { Ctx } from '../../core/canvas'
import { rand } from '../../core/chance'
import { H, W } from '../../core/config'
import { type HistoryStep, newestStep, withdraw } from '../../core/history'
import { clamp } from '../../core/numbers'
import type { Rle } from '../../core/rle'
import { setVariant, state } from '../../core/state'
import { Layer } from '../../model/layer'
import { burst } from '../../widgets/fx'
import { onPulse } from '../../widgets/idle'
import { grid, note } from '../../widgets/optionkit'
import { type Composer, isComposing, openComposer } from './composer'
import { breakText, lettersOf } from './rows'
import {
  activeLayer,
  clearOverlay,
  commit,
  overPart,
  paint,
  pointerPosition,
  registerTool,
  setPending,
  stage,
  stageToClient,
} from '../../paint/engine'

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
/** From one baseline to the next, in letter heights… */
const ROW = 1.12
/** …and how far letters reach above theirs and below it. */
const HEAD = 0.78
const TAIL = 0.17
/** How long a fresh letter takes to settle, in ms. */
const SETTLE = 180
/** How long the caret shows, and how long it doesn't, in ms. */
const BLINK = 420

interface Line {
  /** Where its first baseline starts. */
  x: number
  y: number
  text: string
  /** When the newest letter was typed. */
  typedAt: number
  /** The sheet that it is written on. */
  sheet: Layer
  /** Whether the words stand on the overlay, to be typed on; otherwise they are paint. */
  taken: boolean
  /** What painted them last, and the sheet's picture without them and with them. */
  step?: HistoryStep
  without: Layer
  with: Rle | null
  composer: Composer
  stopWaiting: () => void
}

let line: Line | null = null
let animation = 0

export const isTyping = () => line !== null

const letterSize = () => TEXT_SIZES[state.sizeIndex]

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

type Place = Pick<Line, 'x' | 'y'>
type Row = Pick<Line, 'x' | 'y' | 'text'>

/** The rows of a text, and where the last one ends. What would not fit below begins further up. */
function layOut({ x, y, text }: Row): { rows: Row[]; end: Place } {
  const size = letterSize()
  const broken = breakText(text, x, widthOf)
  const last = broken.rows.length - 1
  const top = Math.min(y, H - (TAIL + last * ROW) * size)
  const rows = broken.rows.map((text, i) => ({ text, x: broken.left, y: top + i * ROW * size }))
  return { rows, end: { x: broken.left + widthOf(rows[last].text), y: rows[last].y } }
}

// ---------------------------------------------------------------- drawing

function drawRows(ctx: Ctx, rows: Row[]) {
  setFont(ctx)
  ctx.fillStyle = state.color
  for (const { text, x, y } of rows) ctx.fillText(text, x, y)
}

function placeCaret({ x, y }: Place) {
  const size = letterSize()
  const w = Math.max(3, 0.06 * size)
  // It stays on the paper, as the letters do.
  const top = clamp(y - HEAD * size, 0, H)
  const h = x < 0 ? 0 : clamp(y + TAIL * size, 0, H) - top
  Object.assign(stage.caret.style, overPart({ x: Math.min(x + 0.06 * size, W - w), y: top, w, h }))
}

/** Shows the line as it is being typed, and again on each displayed frame while its newest letter swells. */
function showLine(now: number) {
  cancelAnimationFrame(animation)
  if (!line) return
  takeUp(line)
  const { overlay } = paint
  const { rows, end } = layOut(line)
  placeCaret(end)
  clearOverlay()

  const age = Math.max(0, now - line.typedAt) / SETTLE
  if (line.text && age < 1) {
    // The newest letter swells where it will stand.
    const last = rows[rows.length - 1]
    const letters = lettersOf(last.text)
    const newest = letters.pop()!
    last.text = letters.join('')
    const half = widthOf(newest) / 2
    const swell = 1 + 0.55 * Math.sin(age * Math.PI) * (1 - age)
    drawRows(overlay, rows)
    overlay.save()
    overlay.translate(end.x - half, end.y)
    overlay.scale(swell, swell)
    overlay.fillText(newest, -half, 0)
    overlay.restore()
    animation = requestAnimationFrame(showLine)
  } else drawRows(overlay, rows)
}

const showAnew = () => showLine(performance.now())
for (const look of ['state:color', 'state:sizeIndex', 'state:variant', 'graphics:back'] as const)
  on(look, showAnew)

/** Between two keys the caret blinks. */
function keepWaiting(now: number) {
  line?.composer.listen()
  stage.caret.classList.toggle('is-out', Math.floor(now / BLINK) % 2 === 1)
}

// ---------------------------------------------------------------- lines

function startLine(x: number, y: number) {
  line = {
    x,
    y,
    text: '',
    typedAt: 0,
    sheet: activeLayer(),
    taken: false,
    without: new Layer(),
    with: null,
    composer: openComposer(stageToClient(x, y), text => lettersOf(text).forEach(typeLetter)),
    stopWaiting: onPulse(keepWaiting),
  }
  stage.caret.hidden = false
  keepWaiting(performance.now())
  showAnew()
}

/** Takes the words off the paper, to go on with them. */
function takeUp(line: Line) {
  if (line.taken) return
  setPending(land)
  line.taken = true
  if (line.step) line.without.paint(paint.ctx)
}

/**
 * Paints the words where they were typed, before anything else is shown or painted on. The line stays open: whoever
 * types on takes it up again, and it remains one step.
 */
function land() {
  if (!line?.taken) return
  cancelAnimationFrame(animation)
  clearOverlay()
  if (line.step) {
    withdraw(line.step)
    line.without.paint(paint.ctx)
  } else line.without.set(line.sheet.rle)
  if (line.step || line.text.trim()) {
    drawRows(paint.ctx, layOut(line).rows)
    line.step = commit('text') ? newestStep() : undefined
    line.with = line.sheet.rle
    if (line.step) play('pop', { pitch: 0.8 })
  }
  line.taken = false
}

function endLine() {
  if (!line) return
  line.composer.close()
  line.stopWaiting()
  line = null
  stage.caret.hidden = true
}

/** Ends the line being typed; its words become paint. */
export function finishTyping() {
  land()
  endLine()
}

/** A line ends when its sheet is no longer painted on, or was changed under it. */
function keepToSheet() {
  if (!line || line.taken) return
  if (activeLayer() !== line.sheet || (line.step && line.sheet.rle !== line.with)) endLine()
}
on('state:layer', keepToSheet)
on('stage:refreshed', keepToSheet)

// While a movie plays nobody types.
on('state:playing', playing => {
  if (playing) finishTyping()
})

// Keys belong to the dialog that is open, and an Escape too many doesn't reach words that are paint.
on('state:busy', busy => {
  land()
  if (busy) line?.composer.rest()
})

/** Whoever picks a colour from the picture comes back to the words. */
const isInHand = () => state.tool === 'text' || (state.tool === 'picker' && state.previousTool === 'text')

on('state:tool', () => {
  if (!isInHand()) finishTyping()
})

// ---------------------------------------------------------------- keys

/** Whoever types before pressing the paper begins where the pointer is. */
function startAtPointer() {
  const p = pointerPosition()
  if (p && p.x >= 0 && p.x < W && p.y >= 0 && p.y < H) startLine(p.x, p.y + 0.3 * letterSize())
  else play('bonk')
}

function typeLetter(letter: string) {
  if (!line && letter !== ' ') startAtPointer()
  if (!line) return
  const text = line.text + letter
  const { rows, end } = layOut({ ...line, text })
  if (rows[0].y < Math.min(line.y, HEAD * letterSize())) {
    play('bonk') // the paper is full
    return
  }
  line.text = text
  line.typedAt = performance.now()
  showLine(line.typedAt)
  play('type', { pitch: rand(0.85, 1.35) })
  if (letter === ' ') return
  const { x, y } = stageToClient(end.x, end.y - 0.4 * letterSize())
  burst(x, y, { count: 3, size: 5, speed: 160, life: 0.4, colors: [state.color, '#ffffff'] })
}

function eraseLetter() {
  if (!line?.text) return
  line.text = lettersOf(line.text).slice(0, -1).join('')
  showAnew()
  play('type', { pitch: 0.6 })
}

function nextLine({ x, y, text }: Line) {
  const below = layOut({ x, y, text }).end.y + ROW * letterSize()
  if (below > H) {
    play('bonk')
    return
  }
  finishTyping()
  startLine(x, below)
  play('flip')
}

/** Throws away what was typed since the words were painted last. */
function giveUp({ taken, step, sheet }: Line) {
  if (taken) {
    cancelAnimationFrame(animation)
    clearOverlay()
    if (step) sheet.paint(paint.ctx)
  }
  endLine()
  play('bloop', { pitch: 0.7 })
}

/** Letters, blanks and Backspace are never shortcuts while this tool is in hand. */
const isTyped = (key: string) => key === 'Backspace' || lettersOf(key).length === 1

/** Takes a key for the words; false when it stands for something else. */
function press(key: string): boolean {
  if (key === 'Backspace') eraseLetter()
  else if (isTyped(key)) typeLetter(key)
  else if (line && key === 'Enter') nextLine(line)
  else if (line && key === 'Escape') giveUp(line)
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

  key(event) {
    // Shortcuts such as undo still work while typing.
    if (event.ctrlKey || event.metaKey || event.altKey) return false
    if (state.playing) return isTyped(event.key) && event.key !== ' '
    return (line !== null && isComposing(event)) || press(event.key)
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
