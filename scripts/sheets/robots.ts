// The robots, aliens and saucers of the sticker book, on their ground line.
import { GROUND } from '../../app/code/stickers/robots/sheet'
import { bookSheets } from './book'

export default bookSheets('robot', GROUND)
