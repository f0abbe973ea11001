// How loud each effect is in the films. Children get them all equally loud; on a stage a whistle carries, and
// footsteps are soft. The gains in the scripts come on top of this.

/** In decibels beside the loudness that children get. An effect that isn't here has just that. */
const LEVELS: readonly (readonly [decibels: number, effects: string])[] = [
  [-7, 'footsteps'],
  [-5, 'knockKnock'],
  [-4, 'applause chatter rulerTwang'],
  [-3, 'heartbeat legionMarch munch pop thud trapdoor'],
  [-2, 'hammering runningFeet woodenWheels'],
  [-1, 'castleDoor chariotCharge cityFeast doorSlam shieldBash swordClash'],
  [1, 'arrowVolley bigLaugh caw doorCreak giggle goldenArrow meadow pianoSad shipCreak snore squeak'],
  [1, 'tragicChord'],
  [2, 'armyCharge baa boing icyWind poof slurp theEnd wind'],
  [3, 'cityFire crowdCheer ding gale giantStomps goddessAppear heraldCall lamentChord rowing swoop'],
  [3, 'tada tiptoe transform xyloUp zip zoomPast'],
  [4, 'lionRoar lyre romanHorn seagull'],
  [5, 'appleRoll mystery troyHorn uhOh waves wow yawn'],
  [6, 'boink shimmer'],
  [7, 'beep fanfare gulp hmm violinSad wolfHowl'],
  [8, 'meow mouseSqueaks'],
  [9, 'slideUp'],
  [11, 'beepGo slideDown'],
]

export const STAGE_GAIN: ReadonlyMap<string, number> = new Map(
  LEVELS.flatMap(([decibels, effects]) => effects.split(' ').map(id => [id, 10 ** (decibels / 20)] as const)),
)
