// What Romans and Greeks fought with, kept at home and told myths about, in the book's order.
import { addThings } from '../../kit'

addThings('stuff', 'Ancient Rome and Greece', {
})
