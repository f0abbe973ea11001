// The breads, suppers, cakes and sweets of Europe, in the book's order.
import { addThings } from '../../kit'

addThings('food', 'A taste of Europe', {
})
