// The tunes of castles and courts, in the jukebox's order. Those of the Tale of Troy follow them as a pack
// of their own.
import type { Tune } from '../../notation'
import { crossedSwords, dragonsLair, enchantedForest, herosQuest, vikingVoyage } from './adventures'
import { danceOnTheGreen, fairiesWaltz, royalBall, tavernJig, villageFair } from './dances'
import { romanTriumph, royalProcession, tournamentDay, welcome } from './fanfares'
import { littlePrincess, minstrelsSong, sadKing, songOfTheLyre } from './songs'

const tunes: Tune[] = [
  welcome,
  royalProcession,
  danceOnTheGreen,
  minstrelsSong,
  tournamentDay,
  herosQuest,
  dragonsLair,
  enchantedForest,
  fairiesWaltz,
  royalBall,
  littlePrincess,
  romanTriumph,
  songOfTheLyre,
  tavernJig,
  vikingVoyage,
  crossedSwords,
  sadKing,
  villageFair,
]

export default tunes
