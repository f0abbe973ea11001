// Folk toys, crafts and souvenirs of Europe, in the book's order.
import { addThings } from '../../kit'

addThings('stuff', 'Keepsakes of Europe', {
})
