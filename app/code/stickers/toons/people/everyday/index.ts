// The everyday people: the parts that every other pack of people wears too, and the five pages of ordinary
// children, grown-ups and storybook folk.
import '../../parts'

// Hair, faces and hats
import './heads'

// Clothes
import './clothes'

// Things to hold
import './held'

// The pages
import './lists'
