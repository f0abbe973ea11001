// What is eaten at feasts and in fairy tales, in the book's order.
import { addThings } from '../../kit'

addThings('food', 'Feasts and fairy-tale food', {
})
