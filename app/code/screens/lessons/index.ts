// The lessons, in which the mascot leads a child through the studio one small step at a time.
import '../../../styles/lessons.css'

export { openLessons } from './menu'
export { lessonRunning, startLesson, stopLesson } from './runner'
