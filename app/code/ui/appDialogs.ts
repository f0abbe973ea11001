// The dialogs that the studio's buttons, its start-up and its keys open.
export { exportDialog, runExport } from './appDialogs/export'
export { finished } from './appDialogs/finished'
export { openGallery } from './appDialogs/gallery'
export { quitDialog } from './appDialogs/goodbye'
export { loadingModal, reelSpin } from './appDialogs/loading'
export { savePicture } from './appDialogs/picture'
export {
  loadFromFile,
  openLastMovie,
  openWithProgress,
  saveProject,
  startNew,
  tellNoRoom,
} from './appDialogs/projects'
export { applySettings, openSettings } from './appDialogs/settings'
export { showTime } from './theatre'
