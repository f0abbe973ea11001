// The people and the animal friends of the sticker book.
import { bookSheets } from './book'

export default bookSheets('toon')
