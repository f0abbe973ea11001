// The everyday people: the parts that every other pack of people wears too, and the five pages of ordinary
// children, grown-ups and storybook folk.
import '../../parts'
import { addPeople } from '../kit'

// Hair, faces and hats
import './heads'

// Clothes
import './clothes'

// Things to hold
import './held'

// The pages

const COUNTRY_FOLK = ['villager-man', 'villager-woman', 'traveller', 'traveller-warm', 'shepherd-boy']

addPeople('Storybook', ['princess', 'knight', 'wizard', ...COUNTRY_FOLK])
addPeople('Kids', ['kid-star', 'kid-stripes', 'kid-dress'])
