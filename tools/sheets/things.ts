// The things of the sticker book, on their ground line.
import { GROUND } from '../../app/code/stickers/things/kit'
import { bookSheets } from './book'

export default bookSheets('thing', GROUND)
