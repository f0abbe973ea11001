// All music in one place: how tunes are written and arranged, the jukebox, and the Beat Lab's patterns.
export * from './arranger'
export * from './jukebox'
export * from './loops'
export * from './mixer'
export * from './notation'
export * from './pattern-player'
export * from './patterns'
export * from './styles'
