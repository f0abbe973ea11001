// Castles, and the town and tournament ground below them, in the book's order.
import { addThings } from '../../kit'

addThings('places', 'Castles and kingdoms', {
})
