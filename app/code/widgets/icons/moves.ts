// What can be done with an actor.
import { C, disc, glint, line, path, rect } from './kit'

/** Most of a turn, clockwise. */
const ROUND = 'M31.5 38A15 15 0 1 1 36.5 17'

export const MOVES = {
  flip: [
    path(C.sky, 'M18.5 9v30H3.5z'),
    path(C.white, 'M29.5 9v30h15z'),
    path('none', 'M24 4v40', { 'stroke-dasharray': '4 5.5' }),
  ].join(''),

  front: rect(C.grey, 4, 4, 27, 27, 4) + rect(C.pink, 15, 15, 29, 29, 4) + glint('M21 21h9'),
  grow: disc(C.green, 24, 24, 20, 'plus'),
  shrink: disc(C.orange, 24, 24, 20, 'minus'),

  spin: [
    line(ROUND, 12.5),
    path(C.pink, 'M42 28 28.5 22 45 12z'),
    path('none', ROUND, { stroke: C.pink, 'stroke-width': 7 }),
    glint('M10.5 19.5A15 15 0 0 1 16 13'),
  ].join(''),

  hand: [
    path(
      C.white,
      'M17.5 27V8a4.2 4.2 0 0 1 8.4 0v11c3-1 5 0 5.5 1.5 3-.8 5 .3 5.5 2 3-.5 5 1 5 4V34c0 6-4 10.5-10.5 10.5h-6c-4 0-6.5-1.5-8.5-4.5L8.5 29c-2-3.5 2-6.5 5-3.5z',
    ),
    line('M25.9 19v6M31.4 20.5V26M36.9 22.5V27', 2.4),
  ].join(''),
}
