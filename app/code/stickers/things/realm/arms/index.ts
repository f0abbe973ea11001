// A knight's swords, shields and armour, and the engines of war, in the book's order.
import { addThings } from '../../kit'

addThings('stuff', 'Swords and shields', {
})
