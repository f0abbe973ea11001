import { expect, test } from 'vitest'
import { countTurns } from '../../../app/code/widgets/page-wheel'

type Event = [at: number, deltaY: number, deltaX?: number]

/** A swipe's stream: it gathers speed, and runs on long after the finger has left. */
const swipe = (from: number, way: number): Event[] =>
  Array.from({ length: 60 }, (_, i) => [
    from + i * 16,
    way * Math.max(1, 40 * Math.sin(i / 8) ** 2 * (1 - i / 60)),
  ])

test.each<[string, Event[], number[]]>([
  ['one notch of a wheel', [[0, 100]], [1]],
  [
    'three notches, one after the other',
    [
      [0, 100],
      [150, 100],
      [300, -100],
    ],
    [1, 1, -1],
  ],
  ['a long swipe', swipe(0, 1), [1]],
  ['two swipes up', [...swipe(0, -1), ...swipe(1100, -1)], [-1, -1]],
  [
    'a sideways swipe',
    [
      [0, 3, 40],
      [16, 5, 90],
      [32, 0, 60],
    ],
    [],
  ],
  [
    'a finger at rest',
    [
      [0, 1],
      [16, -1],
      [32, 2],
    ],
    [],
  ],
])('turning pages by wheel: %s', (_, events, expected) => {
  const count = countTurns()
  const turns = events.map(([timeStamp, deltaY, deltaX = 0]) => count({ timeStamp, deltaY, deltaX }))
  expect(turns.filter(by => by)).toEqual(expected)
})
