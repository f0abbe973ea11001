// The robots that the sticker book shows, and the name of any robot. Saved movies keep these refs.
import { kindGroup } from '../groups'
import { type RobotRef, robotSpec } from './maker'
import { spaceSort } from './maker/families'
import { JOB_IDS, makeJob } from './maker/jobs'
import type { JobId, SpaceSort } from './spec'

const WALKER_SEEDS = [
  1, 24, 249, 221, 269, 50, 248, 196, 283, 187, 66, 333,
  30, 151, 139, 15, 392, 396, 102, 336, 316, 142, 312, 125,
  304, 301, 357, 305, 308, 95, 71, 354, 216, 386, 16, 197,
  176, 137, 14, 72, 179, 83, 148, 264, 193, 198, 113, 181,
]
const WALKER_NAMES = [
  'Bolt', 'Sprocket', 'Beep', 'Clank', 'Rivet', 'Widget', 'Gizmo', 'Cog', 'Zap', 'Buzz', 'Pixel', 'Bleep',
  'Bloop', 'Whirr', 'Clunk', 'Fizz', 'Spark', 'Tinker', 'Gadget', 'Doodle', 'Jangle', 'Clatter', 'Blip', 'Bobbin',
  'Ratchet', 'Socket', 'Diode', 'Jolt', 'Wobble', 'Stepper', 'Tiptoe', 'Strider', 'Marcher', 'Trotter', 'Plod',
  'Stroll', 'Amble', 'Hopscotch', 'Shuffle', 'Toddle', 'Waddle', 'Ramble', 'Footsie', 'Clomp', 'Scamper', 'Prance',
  'Trudge', 'Wander',
]

const ROLLER_SEEDS = [
  1, 102, 33, 22, 296, 77, 4, 396, 6, 257, 221, 196,
  188, 41, 222, 305, 397, 276, 178, 125, 373, 346, 234, 302,
  49, 400, 25, 286, 123, 61, 356, 255, 393, 251, 398, 98,
  301, 53, 27, 353, 199, 182, 75, 225, 369, 342, 26, 55,
]
const ROLLER_NAMES = [
  'Rollo', 'Wheelie', 'Scoot', 'Zoom', 'Skid', 'Trundle', 'Dash', 'Vroom', 'Roly', 'Axle', 'Turbo', 'Whizz',
  'Rumble', 'Bumper', 'Gyro', 'Glide', 'Zippy', 'Cruiser', 'Hubcap', 'Sprint', 'Drift', 'Trolley', 'Buggy', 'Nippy',
  'Whirl', 'Twirl', 'Spoke', 'Tumble', 'Marble', 'Pinball', 'Cartwheel', 'Dodgem', 'Scooter', 'Skates', 'Racer',
  'Rally', 'Freewheel', 'Roundabout', 'Castor', 'Pedal', 'Swerve', 'Zigzag', 'Brakes', 'Motor', 'Putt-putt',
  'Piston', 'Throttle', 'Clutch',
]

const FLYER_SEEDS = [
  1, 31, 264, 348, 174, 200, 127, 150, 195, 37, 81, 224,
  291, 184, 217, 63, 261, 180, 393, 28, 320, 93, 209, 24,
  156, 381, 108, 363, 278, 375, 144, 126, 377, 80, 40, 103,
  241, 62, 259, 11, 286, 319, 75, 132, 332, 373, 228, 336,
]
const FLYER_NAMES = [
  'Hover', 'Whoosh', 'Rocket', 'Jet', 'Flutter', 'Swoop', 'Glider', 'Breeze', 'Loop', 'Zephyr', 'Flit', 'Soar',
  'Booster', 'Blast', 'Fizzle', 'Flare', 'Whirly', 'Wingnut', 'Twister', 'Sparkler', 'Skylark', 'Swift', 'Kite',
  'Feather', 'Thruster', 'Float', 'Bubbles', 'Zip', 'Dart', 'Firefly', 'Gnat', 'Midge', 'Hummer', 'Cloudy',
  'Updraft', 'Drifter', 'Flapper', 'Puff', 'Gust', 'Windy', 'Sky', 'Starling', 'Swallow', 'Pilot', 'Ace', 'Looper',
  'Nimbus', 'Jetstream',
]

const TINY_SEEDS = [
  1, 63, 7, 93, 296, 98, 321, 337, 154, 74, 388, 90,
  153, 2, 129, 56, 117, 387, 26, 37, 6, 195, 283, 183,
]
const TINY_NAMES = [
  'Bit', 'Byte', 'Dot', 'Pip', 'Speck', 'Mite', 'Titch', 'Nib', 'Button', 'Bean', 'Peanut', 'Pea',
  'Crumb', 'Smidge', 'Tiddler', 'Squeak', 'Peep', 'Mini', 'Atom', 'Jot', 'Chip', 'Blink', 'Nano', 'Tot',
]

const GIANT_SEEDS = [
  1, 81, 254, 131, 146, 75, 210, 356, 233, 87, 249, 367,
  24, 330, 342, 374, 136, 253, 341, 213, 277, 209, 155, 214,
]
const GIANT_NAMES = [
  'Titan', 'Biggs', 'Boulder', 'Thud', 'Stomper', 'Thumper', 'Mountain', 'Tower', 'Girder', 'Mighty', 'Jumbo',
  'Mammoth', 'Brick', 'Anvil', 'Tonk', 'Bigfoot', 'Goliath', 'Colossus', 'Atlas', 'Max', 'Lofty', 'Digger', 'Hefty',
  'Whopper',
]

const TOY_SEEDS = [
  1, 27, 278, 389, 153, 186, 219, 307, 359, 254, 220, 95,
  323, 111, 261, 38, 300, 336, 311, 216, 35, 355, 133, 150,
]
const TOY_NAMES = [
  'Clockwork', 'Tick', 'Tock', 'Winder', 'Rattle', 'Jingle', 'Pop', 'Whistle', 'Yoyo', 'Tinny', 'Clanky', 'Tumbler',
  'Wobbles', 'Trinket', 'Bauble', 'Bobble', 'Poppet', 'Kazoo', 'Hooter', 'Tooter', 'Jigsaw', 'Domino', 'Checkers',
  'Bouncer',
]

/** Two of every job: an even seed for its first tool and name, an odd one for its second. */
const HELPER_SEEDS: Record<JobId, readonly [even: number, odd: number]> = {
  chef: [2, 67], painter: [42, 77], gardener: [44, 59], cleaner: [20, 21], builder: [28, 25], doctor: [20, 71],
  postie: [26, 67], firefighter: [70, 43], waiter: [78, 11], teacher: [76, 75], musician: [56, 65],
  magician: [20, 63], detective: [18, 45], explorer: [50, 49], baker: [74, 77], fisher: [44, 43],
  photographer: [36, 51], scientist: [10, 29], farmer: [36, 77], mechanic: [62, 33], lifeguard: [8, 27],
  librarian: [48, 7], party: [12, 19], iceCream: [10, 61],
}

const SPACE_SEEDS = [
  11, 274, 85, 88, 90, 380, 223, 2, 242, 321, 342, 13,
  202, 28, 102, 394, 119, 93, 59, 352, 377, 109, 262, 37,
]
const SPACE_NAMES: Record<SpaceSort, readonly string[]> = {
  astro: [
    'Astro', 'Cosmo', 'Nova', 'Luna', 'Stardust', 'Zenith', 'Meteor', 'Nebula', 'Moonbeam', 'Starlight', 'Eclipse',
    'Gravity',
  ],
  rover: ['Rover', 'Crater', 'Rocky', 'Dusty', 'Moon buggy', 'Trailblazer', 'Pebble', 'Scout'],
  satellite: ['Orbit', 'Beacon', 'Signal', 'Halo', 'Solar', 'Relay', 'Sunny'],
  probe: ['Comet', 'Pulsar', 'Quasar', 'Photon', 'Twinkle', 'Sputter'],
}

/** A saucer is flown by the alien of the same seed. */
const ALIEN_SEEDS = [1, 93, 104, 85, 174, 177, 150, 126, 66, 169, 140, 15]
const ALIEN_NAMES = ['Zorp', 'Gleep', 'Zib', 'Mook', 'Quib', 'Florp', 'Nerk', 'Yib', 'Zeeb', 'Blorp', 'Meep', 'Oob']

const POOLS = new Map([
  ['walker', WALKER_NAMES],
  ['roller', ROLLER_NAMES],
  ['flyer', FLYER_NAMES],
  ['tiny', TINY_NAMES],
  ['giant', GIANT_NAMES],
  ['toy', TOY_NAMES],
  ['alien', ALIEN_NAMES],
])

type Entry = readonly [ref: string, name: string]

const named = (family: string, seeds: readonly number[], names: readonly string[]) =>
  seeds.map((seed, i): Entry => [`${family}-${seed}`, names[i]])

const helpers = (which: 0 | 1) =>
  JOB_IDS.map((id): Entry => {
    const seed = HELPER_SEEDS[id][which]
    return [`${id}-${seed}`, makeJob(id, seed).name]
  })

/** Each takes the next name of its sort. */
function spaceCrew() {
  const taken = { astro: 0, rover: 0, satellite: 0, probe: 0 }
  return named('space', SPACE_SEEDS, SPACE_SEEDS.map(spaceSort).map(sort => SPACE_NAMES[sort][taken[sort]++]))
}

export const ROBOT_GROUPS = [
  kindGroup('Walking robots', 'robot', named('walker', WALKER_SEEDS, WALKER_NAMES)),
  kindGroup('Rolling robots', 'robot', named('roller', ROLLER_SEEDS, ROLLER_NAMES)),
  kindGroup('Flying robots', 'robot', named('flyer', FLYER_SEEDS, FLYER_NAMES)),
  kindGroup('Tiny bots', 'robot', named('tiny', TINY_SEEDS, TINY_NAMES)),
  kindGroup('Giant bots', 'robot', named('giant', GIANT_SEEDS, GIANT_NAMES)),
  kindGroup('Helper bots', 'robot', [...helpers(0), ...helpers(1)]),
  kindGroup('Space robots and aliens', 'robot', [
    ...spaceCrew(),
    ...named('alien', ALIEN_SEEDS, ALIEN_NAMES),
    ...named('saucer', ALIEN_SEEDS, ALIEN_NAMES.map(name => `${name}'s saucer`)),
  ]),
  kindGroup('Toy robots', 'robot', named('toy', TOY_SEEDS, TOY_NAMES)),
]

const BOOK_NAMES = new Map(ROBOT_GROUPS.flatMap(group => group.items).map(({ ref, name }) => [ref, name]))

/** Its name in the book, or else its job's, or else one of its family's; '' for a ref that is no robot. */
export function robotName(ref: RobotRef): string {
  const listed = BOOK_NAMES.get(String(ref))
  if (listed !== undefined) return listed
  const spec = robotSpec(ref)
  if (!spec) return ''
  if (spec.family === 'saucer') return 'Flying saucer'
  if ('job' in spec && spec.job) return spec.job.name
  const pool = 'space' in spec && spec.space ? SPACE_NAMES[spec.space] : POOLS.get(spec.family)
  return pool?.[spec.seed % pool.length] ?? ''
}
