// The landmarks, houses, trees and street corners of Europe, in the book's order.
import { addThings } from '../../kit'

addThings('places', 'Around Europe', {
})
