// What every body plan draws its animals with: the sheet, shapes that share one outline, patterns, faces,
// beaks and the looks.
export * from './beaks'
export * from './faces'
export * from './looks'
export * from './mix'
export * from './patterns'
export * from '../../../core/points'
export * from './shapes'
export * from './sheet'
