// The things of the sticker book, on their ground line, and those that only films have.
import { filmThingIds, GROUND } from '../../app/code/stickers/things/kit'
import { bookSheets } from './book'

export default bookSheets('thing', GROUND, filmThingIds)
