// The actors as the rest of the studio knows them: stickers that float above the drawings, dance, and follow
// the path that a child has drawn for them.
import { on } from '../../core/bus'
import { state } from '../../core/state'
import { drawAhead } from './ahead'
import { fitCanvas, redrawActors, stopPreview } from './layer'
import { finishDrag, forgetDrag } from './tool'

export { DANCES } from '../dances'
export { drawAhead }
export {
  addActor,
  addPin,
  bringToFront,
  danceNow,
  duplicateActor,
  eraseMoves,
  extractActor,
  flipActor,
  hasPinHere,
  insertActor,
  looksOf,
  lookNow,
  makeActor,
  nearbyPin,
  pinning,
  pinsOf,
  removeActor,
  removePin,
  setDance,
  setGlide,
  setLook,
  stageIsFull,
} from './edits'
export {
  actorScreenBox,
  handleScreenBox,
  previewDance,
  previewLook,
  selectActor,
  selectedActor,
} from './layer'
export { renderActors } from './pictures'
export { basePose, fullPose } from './poses'
export { stateAt } from './tracks'

/** Keeps the actors on the stage up to date. Called once, after the player has started. */
export function initActors() {
  on('time', redrawActors)
  on('time', t => state.playing && drawAhead(state.movie!, t))
  on('stage:refreshed', redrawActors)
  on('state:playing', fitCanvas)
  on('state:selectedActor', redrawActors)
  on('state:actorMode', redrawActors)
  on('state:tool', redrawActors)
  on('state:recording', redrawActors)
  on('state:busy', redrawActors)
  on('player:stopped', finishDrag)
  on('movie:opened', () => {
    stopPreview()
    forgetDrag()
    redrawActors()
  })
}
