// The palaces, cottages and woods where fairy tales happen, in the book's order.
import { addThings } from '../../kit'

addThings('places', 'Fairy-tale places', {
})
