// The instruments of old Europe, in the book's order.
import { addThings } from '../../kit'

addThings('stuff', 'Music of old Europe', {
})
