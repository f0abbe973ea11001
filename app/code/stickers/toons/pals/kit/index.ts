// What the makers of animal friends share: making one animal out of another, costumes, and the shapes of
// their parts. Things to hold are added with the people kit's `addHeld`, for paws as for hands.
export { animalMouth, whiskers } from '../../parts/muzzles'
export {
  along, centred, crease, onFace, onHead, onSkin, outline, shaded, streak, symmetric, worn,
} from '../../people/kit/fitting'
export { SIDES, strandColor } from '../../people/kit'
export { withHead } from '../../rig'
export * from './clothes'
export * from './fitting'
export * from './kin'
export * from './register'
export * from './shapes'
