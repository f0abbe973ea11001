// Shows grown-ups where their files are: in the file manager, or in words on a computer that has none.
import { messageDialog } from '../../widgets'

const sayWhere = (path: string) =>
  messageDialog({
    title: 'Hmm...',
    emoji: '📁',
    text: `This computer can't open folders. Look here: ${path}`,
  })

/** Shows a finished file, selected. */
export async function showFile(path: string) {
  try {
    await mb.exports.reveal(path)
  } catch (error) {
    console.error('Could not show the file:', error)
    await sayWhere(path)
  }
}

/** Opens the folder that holds everything. */
export async function showDataFolder(path: string) {
  const problem = await mb.app.openDataFolder()
  if (!problem) return
  console.error('Could not open the folder:', problem)
  await sayWhere(path)
}
