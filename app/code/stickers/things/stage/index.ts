// The props and painted scenery of a company of players, and the playhouse they act in.
import { addThings } from '../kit'
import { friendlySkull, lovePotion, roses } from './big-scenes'
import { costumeTrunk, donkeyMask } from './costumes'
import { comedyMask, theatreMasks, tragedyMask } from './masks'
import { globeTheatre } from './playhouse'
import { bookOfPlays, playbill } from './print'
import { sceneryCastle, sceneryMoon, sceneryTree, sceneryWaves } from './scenery'
import { balcony, footlights, stageFront } from './staging'

addThings('stuff', 'On the stage', {
  'comedy-mask': { name: 'Comedy mask', draw: comedyMask },
  'tragedy-mask': { name: 'Tragedy mask', draw: tragedyMask },
  'theatre-masks': { name: 'Theatre masks', draw: theatreMasks },
  'stage-front': { name: 'Wooden stage', draw: stageFront },
  'stage-balcony': { name: 'Balcony', draw: balcony },
  'scenery-tree': { name: 'Painted tree', draw: sceneryTree },
  'scenery-castle': { name: 'Painted castle', draw: sceneryCastle },
  'scenery-moon': { name: 'Moon on a string', draw: sceneryMoon },
  'scenery-waves': { name: 'Rolling waves', draw: sceneryWaves },
  'costume-trunk': { name: 'Dressing-up trunk', draw: costumeTrunk },
  'stage-skull': { name: 'Friendly skull', draw: friendlySkull },
  'book-of-plays': { name: 'Book of plays', draw: bookOfPlays },
  'playbill': { name: 'Playbill', draw: playbill },
  'footlights': { name: 'Footlights', draw: footlights },
  'donkey-mask': { name: "Donkey's head", draw: donkeyMask },
  'stage-love-potion': { name: 'Love potion', draw: lovePotion },
  'stage-roses': { name: 'Bunch of roses', draw: roses },
})

addThings('places', 'Around Europe', {
  'globe-theatre': { name: 'Globe theatre', draw: globeTheatre },
})
