// The temples, ships and landmarks of the ancient world, in the book's order.
import { addThings } from '../../kit'

addThings('places', 'Ancient world', {
})
