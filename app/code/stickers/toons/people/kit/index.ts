// What the makers of people share. A pack imports all of it from here, and the measurements, outlines and
// types of a character from the rig. Only what hats, clothes and things to hold are put together with lies
// apart: `fitting`, `sewing` and `grips`, each with words of its own trade.
export * from './body'
export * from './colors'
export * from './emblems'
export * from './hair'
export * from './hats'
export * from './held'
export * from './heraldry'
export * from './outfits'
export * from './register'
export * from './shapes'
