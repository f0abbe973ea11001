// The coaches, carts and ships of old Europe, in the book's order.
import { addThings } from '../../kit'

addThings('places', 'Coaches, carts and ships', {
})
