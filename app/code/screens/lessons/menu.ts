// "Learn to Play": a card for each lesson, a star on those that were finished, and the way back into a stopped one.
import { stop } from '../../anim/player'
import { el } from '../../core/elements'
import { openModal, wire } from '../../widgets'
import { prepare } from '../../widgets/prepare'
import type { Lesson } from './lesson'
import { LESSONS } from './list'
import { onwardButton, pausedLesson, readSettings, startLesson } from './runner'

export async function openLessons() {
  stop()
  const settings = await prepare(readSettings)
  if (!settings) return
  const start: typeof startLesson = (lesson, options) => {
    modal.close()
    return startLesson(lesson, options)
  }
  const cards = LESSONS.map((lesson, index) =>
    wire(buildPick(lesson, index, settings.lessonsDone?.[lesson.id] === true), {
      sound: 'select',
      onClick: () => void start(lesson),
    }),
  )
  const modal = openModal({
    title: 'Learn to Play',
    icon: 'learn',
    cls: 'modal--lessons',
    body: [
      el('p.hint', {
        text: 'Mibbo shows you how, one step at a time. Each lesson starts a fresh page, and your other work stays safe.',
      }),
      buildCarryOn(start),
      el('div.lesson-picks', null, cards),
    ],
  })
}

function buildCarryOn(start: typeof startLesson) {
  const paused = pausedLesson()
  if (!paused) return null
  const { lesson, at, projectId } = paused
  const label = `Carry on: ${lesson.emoji} ${lesson.title}`
  const carryOn = onwardButton(label, () => void start(lesson, { at, projectId }))
  carryOn.classList.add('lesson-carry-on', 'is-calling')
  carryOn.dataset.tip = `Go back to step ${at + 1} of ${lesson.steps.length}`
  return carryOn
}

const buildPick = ({ emoji, title, blurb }: Lesson, index: number, isDone: boolean) =>
  el(
    'button.btn.lesson-pick',
    { type: 'button', style: { '--place': String(index) } },
    el('span.lesson-number', { text: String(index + 1) }),
    el('span.emoji', { text: emoji }),
    el('span.label', { text: title }),
    el('small', { text: blurb }),
    isDone && el('span.lesson-star', { text: '⭐', 'data-tip': 'You finished this one!' }),
  )
