// Playing and recording.
import { C, circle, glint, line, path, rect, tint } from './kit'

export const PLAYING = {
  play:
    path(C.yellow, 'M12 7.5c0-3 3-4.5 5.5-3L40 20.5c2.5 2 2.5 5 0 7L17.5 43.5c-2.5 1.5-5.5 0-5.5-3z') +
    glint('M17.5 11v11'),
  stop:
    rect(C.white, 7, 7, 34, 34, 6) +
    tint(C.silver, 'M8.5 32h31v3a4.5 4.5 0 0 1-4.5 4.5H13A4.5 4.5 0 0 1 8.5 35z'),
  pause: rect(C.sky, 8, 6, 12, 36, 4) + rect(C.sky, 28, 6, 12, 36, 4) + glint('M13 11v9M33 11v9'),

  repeat: [
    path(C.teal, 'M5 25C5 14 12.5 8.5 22 8.5h7V3L42 13 29 23v-5.5h-7c-5 0-8 2.5-8 7.5z'),
    path(C.teal, 'M43 23c0 11-7.5 16.5-17 16.5h-7V45L6 35l13-10v5.5h7c5 0 8-2.5 8-7.5z'),
  ].join(''),

  record: circle(C.white, 24, 24, 20) + circle(C.red, 24, 24, 12) + glint('M17.5 22c.8-2.5 2.5-4 5-4.5'),

  mic: [
    line('M9.5 20c0 19 29 19 29 0M24 34.5V44M15.5 44.5h17', 4),
    rect(C.pink, 15, 3, 18, 27, 9),
    line('M15.5 17h17', 2.5),
    glint('M20 9.5v3'),
  ].join(''),
}
