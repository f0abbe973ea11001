// Crowns, thrones and the furnishings of the royal court, in the book's order.
import { addThings } from '../../kit'

addThings('stuff', 'Royal court', {
})
