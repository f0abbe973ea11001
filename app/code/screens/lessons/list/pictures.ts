// The lessons about painting a picture.
import { state } from '../../../core/state'
import type { Box } from '../boxes'
import { differs, drawingRose, toolIs } from '../checks'
import { dragFrom } from '../demos'
import { onDrawing, paperWith, withDrawing, withHistory, withPictureBar, withTool } from '../detours'
import { CHOICES, control, find, paper } from '../finders'
import { choose, type Lesson, stepsOf } from '../lesson'

/** The biggest that is not chosen yet. */
const biggestDot = () => [...document.querySelectorAll('.size-dot:not(.is-on)')].at(-1)

export const doodle: Lesson = {
  id: 'doodle',
  title: 'My first doodle',
  emoji: '🖍️',
  blurb: 'Pens, colours, undo and saving a picture',
  mode: 'picture',
  steps: stepsOf('doodle', {
    colour: choose('.swatches', differs('color')),
    scribble: { point: paperWith('pen'), until: drawingRose, help: 'scribble' },
    size: { ...choose('.sizes', differs('sizeIndex')), point: biggestDot },
    pen: choose(withTool('pen', CHOICES), (now, start) => now.variant.pen !== start.variant.pen),
    draw: { point: paperWith('pen'), until: drawingRose, help: 'scribble' },
    undo: { point: withHistory(control('undo')), until: now => now.canRedo },
    redo: { point: control('redo'), until: now => !now.canRedo },
    save: {
      point: withPictureBar(control('savePainting')),
      // The camera flashes before its dialog opens.
      until: (now, _, seen) => seen('picture:saved') > 0 && !now.busy,
      dialog: 'finished',
      inside: 'auto',
    },
  }),
}

/** The hand stretches a shape from the paper's middle by these shares of it, and later pours paint into that. */
const SHAPE = { dx: -0.12, dy: -0.14 }

const pourIntoShape = ({ left, top, width, height }: Box) => [
  { x: left + (width * (1 + SHAPE.dx)) / 2, y: top + (height * (1 + SHAPE.dy)) / 2 },
]

const patternsThenPaper = () => (state.variant.fill === 'solid' ? find(CHOICES)() : paper())

export const magic: Lesson = {
  id: 'magic',
  title: 'Magic, shapes and paint pots',
  emoji: '🪄',
  blurb: 'Singing brushes, stretchy shapes and pouring paint',
  mode: 'picture',
  steps: stepsOf('magic', {
    wand: { point: control('magic'), until: toolIs('magic') },
    brush: {
      point: paperWith('magic'),
      until: drawingRose,
      look: withTool('magic', CHOICES),
      help: 'scribble',
    },
    shapes: { point: control('shape'), until: toolIs('shape') },
    stretch: {
      point: paperWith('shape'),
      until: drawingRose,
      help: 'scribble',
      demo: box => dragFrom(box, SHAPE.dx, SHAPE.dy),
    },
    pot: { point: control('fill'), until: toolIs('fill') },
    pour: {
      point: paperWith('fill'),
      until: drawingRose,
      look: '.swatches',
      help: 'click',
      demo: pourIntoShape,
    },
    pattern: {
      point: onDrawing(withTool('fill', patternsThenPaper)),
      until: (now, start) => now.variant.fill !== 'solid' && drawingRose(now, start),
      help: 'click',
      demo: pourIntoShape,
    },
    rub: {
      point: withDrawing(paperWith('eraser')),
      until: (now, start) => now.tool === 'eraser' && drawingRose(now, start),
      help: 'scribble',
    },
    smash: { point: onDrawing(withTool('eraser', control('shatter'))), until: now => now.celEmpty },
  }),
}

export const scene: Lesson = {
  id: 'scene',
  title: 'Make a scene',
  emoji: '🏝️',
  blurb: 'Backgrounds, stamps, letters and zaps',
  mode: 'picture',
  steps: stepsOf('scene', {
    background: {
      point: withPictureBar(control('backdrops')),
      // One that looks like the page so far is a choice, too.
      until: (_now, _start, seen) => seen('background:chosen') > 0,
      dialog: 'backdrops',
      inside: 'auto',
    },
    stamps: { point: control('stamp'), until: toolIs('stamp') },
    stamp: { point: paperWith('stamp'), until: drawingRose, look: withTool('stamp', CHOICES), help: 'click' },
    letters: { point: control('text'), until: toolIs('text') },
    name: { point: paperWith('text'), until: drawingRose, help: 'click' },
    lightning: { point: control('zap'), until: toolIs('zap') },
    zap: { point: withDrawing(onDrawing(withTool('zap', CHOICES))), until: drawingRose },
  }),
}
