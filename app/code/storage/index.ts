// The projects on disk: `saving` keeps the open one there, `opening` brings one up, `leaving` sees that nothing is left
// behind, and `projects` is what My Stuff does with all of them.
//
// None of the rooms that an opened project fills may import this one; what must be finished before a save says so
// through `beforeFlush`.
import { on } from '../model/bus'
import { close } from './leaving'
import { type ActorPainter, setCoverActors } from './project-files'
import { save, saveAsset, touched } from './saving'

export { freeName } from './free-name'
export { beforeClosing, keepOpenFor, mayLeave, setLeaveQuestion } from './leaving'
export { adoptMovie, newMovie, openMovie, type SoundFile } from './opening'
export {
  deleteMovie,
  duplicateMovie,
  exportProject,
  importPending,
  importProject,
  isSaved,
  listMovies,
  movieThumb,
  versionOnDisk,
} from './projects'
export { FromNewerStudio } from './reading'
export { beforeFlush, flush, growAudio, takePartingNews, save, unsaved, writeAudioAsset } from './saving'

/** Ties saving to the movie, the window and the shell. Called once, at start-up. */
export function initStorage(drawActors: ActorPainter) {
  setCoverActors(drawActors)
  on('movie:touch', touched)
  on('asset:cut', (id, picture) => {
    saveAsset(`cutouts/${id}.png`, picture)
  })
  addEventListener('blur', save)
  mb.app.onBeforeClose(close)
}
