// The animals of the sticker book, on their ground line.
import { GROUND } from '../../app/code/stickers/critters/kit'
import { bookSheets } from './book'

export default bookSheets('critter', GROUND)
