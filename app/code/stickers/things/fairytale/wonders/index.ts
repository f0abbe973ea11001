// The enchanted things, treasures and toys of fairy tales, in the book's order.
import { addThings } from '../../kit'

addThings('stuff', 'Fairy-tale things', {
})
