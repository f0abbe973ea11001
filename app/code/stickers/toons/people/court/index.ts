// Kings, queens and castles: what the court wears and holds.
import { addPeopleParts } from '../kit'
import { surcoat } from './surcoat'

addPeopleParts('deco', {
  'court-surcoat': surcoat,
})
