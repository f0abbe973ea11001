// The five pages of everyday people. Saved movies name everybody by their ids, so those never change.
import { addPeople } from '../../kit'
import { DRESS_UP } from './dress-up'
import { JOBS } from './grown-ups'
import { KIDS } from './kids'
import { SPORTS } from './sports'
import { TALES } from './storybook'

addPeople('Storybook', TALES)
addPeople('Kids', KIDS)
addPeople('Grown-ups and jobs', JOBS)
addPeople('Sports and hobbies', SPORTS)
addPeople('Dress-up and holidays', DRESS_UP)
