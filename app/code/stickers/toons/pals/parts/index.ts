// The box of parts that the animal friends are made of, on top of the basic one.
import { addParts } from '../../rig'
import { eyeExtras } from './eyes'
import '../../parts'

addParts('extra', eyeExtras)
