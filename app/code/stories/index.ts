// The story films. Each is a script, from which a movie is built whenever it is watched or taken.
export { buildStory, type StoryBuild } from './builder'
export { poster } from './poster'
export type { StoryScript } from './script'
export { STORIES, storyById } from './scripts'
export { soundsOf } from './soundtrack'
