// How the lessons find the studio's controls: by their classes and the words on them, as a child would.
import { actorScreenBox } from '../../anim/actors'
import type { Box } from './boxes'
import { lessonActor } from './snapshot'

/** A control, or a part of the stage such as an actor. */
export type Place = Element | Box | null | undefined

/** What must be pressed first, since the step's own control is not there. */
export interface Detour {
  via: Place
  /** The title of the dialog that it opens. */
  dialog?: string
}

/** `age` is the time since the step began, in ms. */
export type Finder = (age: number) => Place | Detour

export const isDetour = (found: Place | Detour): found is Detour => Boolean(found && 'via' in found)

export const locate = (point: string | Finder | undefined, age: number) =>
  typeof point === 'string' ? document.querySelector(point) : point?.(age)

export const shown = (element: Element) => element.isConnected && element.getClientRects().length > 0

/** A control's words, without its emoji or the letters in its icon. */
export function labelOf(element: Element): string {
  const words = element.querySelector('.label') ?? element.querySelector(':scope > span:not(.emoji)')
  return (words ?? element).textContent.trim()
}

export const find = (selector: string) => () => document.querySelector(selector)

export const byText = (selector: string, words: string) => () =>
  [...document.querySelectorAll(selector)].find(element => labelOf(element) === words && shown(element))

export const toolButton = (words: string) => byText('.toolbin .tool', words)
export const topButton = (words: string) => byText('.top-actions .btn', words)
export const sideButton = (words: string) => byText('.side-row .btn', words)
export const optionButton = (words: string) => byText('.options .btn', words)
export const barButton = (words: string) => byText('.picture-bar .btn', words)
export const actorTabButton = (words: string) => byText('.actor-tab', words)

export const PAPER = '.stage .paper'
export const PLAY = '.btn--play'
/** The pens, brushes, patterns, stickers or zaps of the tool in hand. */
export const CHOICES = '.options .opt-grid'

export const paper = find(PAPER)
export const helpButton = find('.top-actions .btn[data-tip="Learn how to do things"]')
export const actorBox = () => actorScreenBox(lessonActor())

// ---------------------------------------------------------------- over the studio

/** The newest dialog that is not rolling up. */
export const topModal = () =>
  [...document.querySelectorAll('#overlay > .backdrop:not(.is-closing) > .modal')].at(-1)

export const showTimeStage = find('#overlay > .showtime')

export const closeButton = (dialog: Element) => dialog.querySelector('.modal-head .btn--red')

/** In a dialog for picking something: the choices, until its green button can be pressed. */
export function autoInside(dialog: Element) {
  const green = dialog.querySelector('.modal-foot .btn--green')
  if (green && !green.classList.contains('is-off')) return green
  return dialog.querySelector('.pick-grid, .backdrop-grid, .sticker-picker .opt-grid--big, .gallery') ?? green
}
