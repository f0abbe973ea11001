// Every lesson, in the order of the menu; each leads on to the next.
import type { Lesson } from '../lesson'
import { actors, moves } from './actors'
import { flipbook, share, sound } from './movies'
import { doodle, magic, scene } from './pictures'

export const LESSONS: readonly Lesson[] = [doodle, magic, scene, flipbook, actors, moves, sound, share]
