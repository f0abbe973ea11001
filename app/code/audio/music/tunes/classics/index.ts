// The famous old tunes, in the jukebox's order. Each starts on its first full bar: where a melody has an
// upbeat, that closes the last bar and is heard on the way round.
import type { Tune } from '../../notation'
import { mountainKing, nightMusic, odeToJoy, spring, toreadorSong, turkishMarch } from './concert'
import { blueDanube, irishWasherwoman, kalinka, minuetInG, scotlandTheBrave, tarantella } from './dances'
import { avignon, cradleSong, frereJacques, funiculi, greensleeves, korobeiniki } from './songs'

const tunes: Tune[] = [
  odeToJoy,
  cradleSong,
  greensleeves,
  blueDanube,
  mountainKing,
  spring,
  toreadorSong,
  funiculi,
  tarantella,
  avignon,
  korobeiniki,
  scotlandTheBrave,
  irishWasherwoman,
  minuetInG,
  turkishMarch,
  nightMusic,
  kalinka,
  frereJacques,
]

export default tunes
