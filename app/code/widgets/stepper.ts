// A value between two buttons that make it smaller and larger: the speed, how long a frame stays, a tempo.
import '../../styles/stepper.css'
import { el, retrigger } from '../core/util'

export interface StepperOptions {
  minus: () => void
  plus: () => void
  /** What stands on the buttons. */
  minusLabel: string
  plusLabel: string
  tip: string
}

export function stepper({ minus, plus, minusLabel, plusLabel, tip }: StepperOptions) {
  const value = el('b')
  const step = (label: string, change: () => void) =>
    el('button.emoji', {
      type: 'button',
      text: label,
      onclick() {
        change()
        retrigger(value, 'pop')
      },
    })
  const element = el(
    'div.stepper',
    { 'data-tip': tip },
    step(minusLabel, minus),
    value,
    step(plusLabel, plus),
  )
  return Object.assign(element, {
    value,
    /** Shows the value, with what it means in small letters under it. */
    show: (text: string, unit: string) => value.replaceChildren(text, el('small', { text: unit })),
  })
}
