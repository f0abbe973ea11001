// People at a sport or a hobby, in the order of their page.
import type { ToonSpec } from '../../../rig'
import { boots, C, dress, HAIR, HANDS_ON_HIPS, HUG, LIFT, LIFT_BOTH, PLAY, SEATED, SKIN, shirt, shorts } from '../../kit'

/**
 * These names are taken from the same SKIN as on the kids' page, again by position, so a change to
 * its order reaches both pages at once: a new first tone would move the goalkeeper (S1) to it, and
 * the tennis player (S2) to the tone that was first. To give one person another tone, change the S
 * name in that entry and leave SKIN alone.
 */
const [S1, S2, S3, S4, S5, S6] = SKIN

/**
 * Gives the two outfit keys of a sleeveless top, to be spread beside helpers such as shorts: the
 * runner's ...vest(C.sky) becomes top: C.sky and sleeves: 'none'. The as const keeps the type of
 * sleeves as the exact word 'none'; without it TypeScript would widen it to string, which a field
 * limited to certain words refuses. Each call builds a new object, so no two outfits share one.
 * Spread it after any helper that sets top or sleeves, since the last key wins. The tennis player
 * wears a dress, so that entry sets sleeves itself, after the spread.
 */
const vest = (top: string) => ({ top, sleeves: 'none' }) as const

/**
 * Unlike KIDS, this list is typed to hold only full specs, so a bare id has no place in it. Hats
 * and hair are tuned as pairs: each hair with a low value sits under a hat with a lift, as the
 * climber has low 0.13 and lift 4, so swap the two together. Some colours are paired too: the
 * boxer's C.blue stands in shorts and again in the trunks deco. A deco can be a word, an object
 * with settings, or an array mixing both. Presets such as LIFT are one shared value used by many
 * entries, so never alter hands in place.
 */
export const SPORTS: ToonSpec[] = [
  // Ball games
  {
    id: 'sport-footballer', name: 'Footballer', skin: S4,
    hair: { style: 'short', color: HAIR.sandy },
    outfit: { top: C.red, ...shorts(C.white), socks: C.red, shoes: C.black, deco: 'vstripes' },
    held: { r: { type: 'ball', scale: 1.25 } },
  },
  {
    id: 'sport-goalkeeper', name: 'Goalkeeper', skin: S1,
    hair: { style: 'pony', color: HAIR.blond, tie: C.lime },
    outfit: {
      ...shirt(C.lime), ...shorts(C.black), socks: C.lime, shoes: C.black, gloves: C.white,
      deco: { type: 'number', text: 1, color: C.black },
    },
    held: { l: { type: 'ball', scale: 1.25 } },
  },
  {
    id: 'sport-basketball', name: 'Basketball player', build: 'slim', skin: S6,
    hair: { style: 'short', pressed: true, color: HAIR.brown },
    outfit: {
      ...vest(C.yellow), ...shorts(C.yellow), socks: C.white, shoes: C.red,
      deco: { type: 'number', text: 7, color: C.violet },
    },
    extras: [{ type: 'headband', color: C.violet }],
    held: { r: { type: 'ball', kind: 'basket', scale: 1.35 } },
  },
  {
    id: 'sport-wheelchair-basketball', name: 'Wheelchair basketball', skin: S3, shape: SEATED,
    hair: { style: 'topknot', color: HAIR.dark, tie: C.orange },
    outfit: { ...vest(C.violet), ...shorts(C.violet), shoes: C.white, deco: { type: 'number', text: 4 } },
    extras: [{ type: 'wheelchair', color: C.orange, sport: true }],
    held: { r: { type: 'ball', kind: 'basket', scale: 1.3 } },
    hands: { r: 'up' },
  },
  {
    id: 'sport-tennis', name: 'Tennis player', skin: S2,
    hair: { style: 'pony', color: HAIR.brown, tie: C.white },
    outfit: {
      ...dress(C.white, { len: 0.34, flare: 16 }), sleeves: 'none', socks: C.white, shoes: C.white, deco: 'collar',
    },
    extras: [{ type: 'headband', color: C.pink }],
    held: { r: 'racket', l: { type: 'ball', kind: 'tennis' } },
    hands: LIFT,
  },
  {
    id: 'sport-table-tennis', name: 'Table tennis player', skin: S3,
    hair: { style: 'bob', color: HAIR.black },
    outfit: { top: C.sky, ...shorts(C.navy), socks: C.white, shoes: C.red, deco: ['side-stripes', 'collar'] },
    held: { r: { type: 'racket', kind: 'pingpong', scale: 1.3 } },
    hands: LIFT,
  },
  {
    id: 'sport-baseball', name: 'Baseball player', skin: S5,
    hair: { style: 'short', color: HAIR.sandy, pressed: true }, hat: { type: 'cap', color: C.blue },
    outfit: {
      top: C.white, bottom: C.white, socks: C.blue, shoes: C.black,
      deco: [{ type: 'vstripes', color: C.ice }, { type: 'number', text: 8, color: C.blue }],
    },
    held: 'bat',
    hands: LIFT,
  },
  {
    id: 'sport-cricketer', name: 'Cricketer', skin: S6,
    hair: { style: 'side', color: HAIR.black, low: 0.13, locks: true }, hat: { type: 'bucket-hat', color: C.white, lift: 5 },
    outfit: {
      ...shirt(C.cream), bottom: C.white, shoes: C.white, gloves: C.white,
      deco: [{ type: 'collar', color: C.forest }, { type: 'badge', shape: 'shield', color: C.forest, at: 0.42 }],
    },
    held: { r: { type: 'bat', kind: 'cricket', scale: 1.25 }, l: { type: 'ball', kind: 'tennis', color: C.red } },
    hands: LIFT,
  },
  {
    id: 'sport-hockey', name: 'Hockey player', skin: S1,
    hair: { style: 'plaits', color: HAIR.auburn, tie: C.yellow, short: true, before: true },
    outfit: {
      top: C.purple, skirt: { color: C.navy, len: 0.3, flare: 14 }, socks: C.yellow, shoes: C.black,
      deco: [{ type: 'side-stripes', color: C.yellow }, 'collar'],
    },
    held: 'hockey-stick',
    hands: { r: 'out' },
  },
  {
    id: 'sport-rugby', name: 'Rugby player', skin: S5,
    hair: { style: 'curls', color: HAIR.black },
    outfit: {
      ...shirt(C.forest), ...shorts(C.white), socks: C.forest, shoes: C.black,
      deco: [{ type: 'stripes', color: C.yellow }, 'collar'],
    },
    held: { r: { type: 'ball', kind: 'rugby', scale: 1.15 } },
  },
  {
    id: 'sport-golfer', name: 'Golfer', build: 'adult', skin: S4,
    hair: { style: 'short', color: HAIR.grey, low: 0.13, locks: true }, hat: { type: 'flat-cap', color: C.sky, lift: 5 },
    outfit: { top: C.lemon, bottom: C.tan, shoes: C.white, deco: [{ type: 'diamonds', color: C.sky }, 'collar'] },
    held: 'golf-club',
    hands: { r: 'fwd' },
  },
  {
    id: 'sport-referee', name: 'Referee', build: 'adult', skin: S6,
    hair: { style: 'short', color: HAIR.black },
    outfit: {
      top: C.black, ...shorts(C.black), socks: C.black, shoes: C.black,
      deco: [
        { type: 'side-stripes', color: C.yellow }, 'collar',
        { type: 'badge', shape: 'shield', color: C.yellow, at: 0.58 }, // below the whistle
      ],
    },
    extras: ['lanyard'],
    held: { r: { type: 'pennant', color: C.yellow } },
    hands: { r: 'up' },
  },

  // Water and snow
  {
    id: 'sport-swimmer', name: 'Swimmer', skin: S5,
    hat: { type: 'swim-cap', color: C.blue, stripe: C.white },
    outfit: { ...vest(C.navy), deco: { type: 'side-stripes', color: C.sky } },
    extras: [{ type: 'goggles', color: C.red }, { type: 'lanyard', kind: 'medal' }],
    hands: { l: 'up', r: 'up' },
  },
  {
    id: 'sport-surfer', name: 'Surfer', skin: S3,
    hair: { style: 'messy', color: HAIR.blond },
    outfit: { ...shorts(C.teal), deco: { type: 'trunks', color: C.teal } },
    extras: [{ type: 'surfboard', color: C.orange }, { type: 'necklace', color: C.white, drop: 15, pendant: false }],
  },
  {
    id: 'sport-canoeist', name: 'Canoeist', skin: S4,
    hair: { style: 'short', color: HAIR.dark, pressed: true }, hat: { type: 'skate-helmet', color: C.yellow },
    outfit: { top: C.sky, ...shorts(C.navy), deco: 'lifejacket' },
    held: 'paddle',
    hands: { r: 'curtsey' },
  },
  {
    id: 'sport-ice-skater', name: 'Ice skater', skin: S1,
    hair: { style: 'bun', color: HAIR.red }, hat: { type: 'earmuffs', color: C.white },
    outfit: {
      ...dress(C.sky, { len: 0.3, flare: 22, wavy: true }), sleeves: 'long', bottom: C.cream, shoes: C.white,
      deco: { type: 'stars', color: C.white },
    },
    extras: ['skates'],
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'sport-skier', name: 'Skier', skin: S3,
    hair: { style: 'short', color: HAIR.brown, pressed: true }, hat: { type: 'beanie', color: C.pink, pom: C.white, stripe: C.white },
    outfit: { ...shirt(C.violet), bottom: C.black, ...boots(C.pink), gloves: C.pink, deco: 'zip' },
    extras: [{ type: 'goggles', color: C.yellow }, { type: 'skis', color: C.yellow }],
    held: { r: 'ski-pole', l: 'ski-pole' },
    hands: { l: 'fwd', r: 'fwd' },
  },
  {
    id: 'sport-snowboarder', name: 'Snowboarder', skin: S5,
    hair: { style: 'short', color: HAIR.blond, pressed: true }, hat: { type: 'skate-helmet', color: C.black, stripe: C.lime },
    outfit: { ...shirt(C.lime), bottom: C.slate, shoes: C.black, gloves: C.black, deco: ['zip', 'pockets'] },
    extras: [{ type: 'goggles', color: C.orange, up: true }, { type: 'board', kind: 'snow', color: C.orange }],
    hands: { l: 'out', r: 'out' },
  },

  // Boards, wheels, climbing and riding
  {
    id: 'sport-skateboarder', name: 'Skateboarder', skin: S2,
    hair: { style: 'messy', color: HAIR.brown, pressed: true, low: 0.2 }, hat: { type: 'skate-helmet', color: C.red, lift: 4 },
    outfit: {
      top: C.white, ...shorts(C.khaki), socks: C.white, shoes: C.black,
      deco: { type: 'motif', shape: 'fire', color: C.orange },
    },
    extras: [{ type: 'board', kind: 'skate', color: C.sky }],
    hands: { l: 'out', r: 'out' },
  },
  {
    id: 'sport-roller-skater', name: 'Roller skater', skin: S4,
    hair: { style: 'longtails', color: HAIR.dark, tie: C.yellow, low: 0.17 }, hat: { type: 'skate-helmet', color: C.pink, lift: 4 },
    outfit: { top: C.yellow, ...shorts(C.violet), socks: C.pink, shoes: C.white, deco: 'rainbow' },
    extras: [{ type: 'skates', kind: 'roller', color: C.pink }],
    hands: { l: 'fwd', r: 'out' },
  },
  {
    id: 'sport-cyclist', name: 'Cyclist', build: 'slim', skin: S2,
    hair: { style: 'short', color: HAIR.sandy, pressed: true }, hat: 'bike-helmet',
    outfit: {
      top: C.orange, ...shorts(C.black), socks: C.white, shoes: C.white, gloves: C.black,
      deco: ['zip', { type: 'side-stripes', color: C.black }],
    },
    extras: ['sunglasses'],
    held: { r: { type: 'drink', color: C.sky, straw: C.sky } },
  },
  {
    id: 'sport-racing-driver', name: 'Racing driver', skin: S3,
    hair: { style: 'short', color: HAIR.dark, pressed: true }, hat: { type: 'skate-helmet', color: C.red, stripe: C.white },
    outfit: {
      ...shirt(C.red), bottom: C.red, waist: false, shoes: C.black, gloves: C.black,
      deco: ['zip', 'side-stripes', { type: 'badge', shape: 'star', color: C.yellow }],
    },
    held: 'trophy',
    hands: LIFT,
  },
  {
    id: 'sport-climber', name: 'Climber', skin: S6,
    hair: { style: 'sidepony', color: HAIR.black, tie: C.lime, low: 0.13, locks: true },
    hat: { type: 'skate-helmet', color: C.orange, lift: 4 },
    outfit: { ...shirt(C.teal), ...shorts(C.slate), socks: C.red, shoes: C.brown },
    extras: [{ type: 'backpack', color: C.red }, { type: 'belt-bag', color: C.purple }],
    held: { r: { type: 'rope', color: C.yellow, scale: 1.3 } },
  },
  {
    id: 'sport-rider', name: 'Horse rider', skin: S1,
    hair: { style: 'plaits', color: HAIR.blond, tie: C.navy, low: 0.17, longer: true }, hat: { type: 'riding-hat', lift: 4 },
    outfit: {
      ...shirt(C.red), bottom: C.cream, ...boots(C.black), gloves: C.white,
      deco: { type: 'coat', shirt: C.white, deep: 0.35, buttons: C.gold },
    },
    held: { r: { type: 'carrot', scale: 1.5 }, l: { type: 'bucket', color: C.green, scale: 1.35 } },
    hands: LIFT,
  },

  // Running, gymnastics, dance, cheering and fighting sports
  {
    id: 'sport-runner', name: 'Runner', build: 'slim', skin: S6,
    hair: { style: 'short', pressed: true, color: HAIR.dark },
    outfit: { ...vest(C.sky), ...shorts(C.navy), shoes: C.lime, deco: { type: 'number', text: 12, color: C.white } },
    extras: [{ type: 'headband', color: C.lime }],
    legs: 'run1',
    hands: { l: 'fwd', r: 'swing' },
  },
  {
    id: 'sport-champion', name: 'Champion', skin: S4,
    hair: { style: 'sidepony', color: HAIR.blond, tie: C.red, pressed: true }, hat: 'laurel',
    outfit: {
      ...shirt(C.white), bottom: C.blue, shoes: C.red, deco: [{ type: 'side-stripes', color: C.red }, 'medal'],
    },
    held: { r: { type: 'trophy', scale: 1.25 } },
    hands: { r: 'up' },
  },
  {
    id: 'sport-gymnast', name: 'Gymnast', skin: S1,
    hair: { style: 'bun', color: HAIR.brown },
    outfit: { ...shirt(C.violet), deco: { type: 'stars', color: C.pink } },
    held: 'ribbon',
    hands: { l: 'out', r: 'up' },
  },
  {
    id: 'sport-ballet', name: 'Ballet dancer', skin: S5,
    hair: { style: 'buns', color: HAIR.black }, hat: { type: 'tiara', color: C.silver },
    outfit: { ...vest(C.rose), bottom: C.white, waist: false, shoes: C.rose },
    extras: ['tutu'],
    hands: { l: 'up', r: 'up' },
  },
  {
    id: 'sport-street-dancer', name: 'Street dancer', build: 'slim', skin: S6,
    hair: { style: 'short', color: HAIR.black, pressed: true }, hat: { type: 'cap', color: C.purple },
    outfit: { ...vest(C.yellow), bottom: C.black, waist: false, shoes: C.white, deco: { type: 'hoodie', apart: 15 } },
    extras: [{ type: 'necklace', color: C.gold, drop: 16, down: 4 }],
    hands: { l: 'guard', r: 'out' },
  },
  {
    id: 'sport-cheerleader', name: 'Cheerleader', skin: S5,
    hair: { style: 'pigtails', color: HAIR.blond, tie: C.red },
    outfit: {
      ...vest(C.red), skirt: { color: C.white, len: 0.34, flare: 20, trim: C.red }, socks: C.white, shoes: C.white,
      deco: { type: 'motif', shape: 'star', color: C.white },
    },
    held: { r: { type: 'pompom', color: C.yellow, scale: 1.35 }, l: { type: 'pompom', color: C.yellow, scale: 1.35 } },
    hands: { l: 'aloft', r: 'aloft' },
  },
  {
    id: 'sport-karate', name: 'Karate kid', skin: S4,
    hair: { style: 'short', pressed: true, color: HAIR.brown },
    outfit: {
      ...shirt(C.white), bottom: C.white, deco: [{ type: 'wrap', color: C.grey }, { type: 'obi', color: C.black }],
    },
    extras: [{ type: 'headband', color: C.red }],
    hands: { l: 'hip', r: 'out' },
  },
  {
    id: 'sport-judo', name: 'Judo kid', skin: S2,
    hair: { style: 'plaits', color: HAIR.red, tie: C.orange },
    outfit: {
      ...shirt(C.blue), bottom: C.blue, deco: [{ type: 'wrap', color: C.navy }, { type: 'obi', color: C.orange }],
    },
    hands: HANDS_ON_HIPS,
  },
  {
    id: 'sport-boxer', name: 'Boxer', skin: S5,
    hair: { style: 'short', color: HAIR.dark },
    outfit: {
      ...vest(C.white), ...shorts(C.blue), socks: C.white, shoes: C.black, gloves: C.red,
      deco: { type: 'trunks', color: C.blue },
    },
    held: { r: 'boxing-glove', l: 'boxing-glove' },
    hands: LIFT_BOTH,
  },

  // Outdoor hobbies
  {
    id: 'hobby-fishing', name: 'Kid going fishing', skin: S2,
    hair: { style: 'bangs', color: HAIR.sandy, low: 0.14 }, hat: { type: 'bucket-hat', color: C.olive, lift: 5 },
    outfit: { ...shirt(C.orange), bottom: C.navy, ...boots(C.forest), deco: [{ type: 'waistcoat', color: C.khaki }] },
    held: { r: 'fishing-rod', l: { type: 'bucket', color: C.sky } },
    hands: { r: 'fwd' },
  },
  {
    id: 'hobby-scout', name: 'Scout', skin: S6,
    hair: { style: 'short', color: HAIR.black, pressed: true }, hat: { type: 'cap', color: C.forest },
    outfit: {
      top: C.khaki, ...shorts(C.forest), socks: C.khaki, shoes: C.brown,
      deco: [{ type: 'badge', size: 8, at: 0.46 }, 'belt'],
    },
    extras: [{ type: 'backpack', color: C.brown }, { type: 'neckerchief', color: C.red }],
    held: 'lantern',
  },
  {
    id: 'hobby-gardener', name: 'Little gardener', skin: S3,
    hair: { style: 'pigtails', color: HAIR.auburn, tie: C.green },
    outfit: { top: C.lemon, bottom: C.green, ...boots(C.red), gloves: C.orange, deco: 'bib' },
    held: { r: { type: 'watering-can', color: C.sky }, l: 'flower' },
  },
  {
    id: 'hobby-birdwatcher', name: 'Birdwatcher', skin: S1,
    hair: { style: 'longbangs', color: HAIR.brown, low: 0.14 }, hat: { type: 'bucket-hat', color: C.khaki, lift: 5 },
    outfit: { ...shirt(C.lime), bottom: C.brown, ...boots(C.olive) },
    extras: ['binoculars'],
    held: { r: { type: 'pet', kind: 'chick', color: C.sky }, l: { type: 'book', color: C.forest } },
    hands: LIFT,
  },
  {
    id: 'hobby-stargazer', name: 'Stargazer', skin: S5,
    hair: { style: 'curls', color: HAIR.dark, pressed: true, low: 0.14 }, hat: { type: 'beanie', color: C.violet, pom: C.yellow, lift: 4 },
    outfit: { ...shirt(C.navy), bottom: C.slate, shoes: C.yellow, deco: 'stars' },
    held: { r: { type: 'telescope', scale: 1.25 } },
    hands: LIFT,
  },

  // Music, art, games, books and cooking
  {
    id: 'hobby-painter', name: 'Painter', skin: S4,
    hair: { style: 'buns', color: HAIR.red },
    outfit: { ...shirt(C.white), bottom: C.denim, shoes: C.yellow, deco: { type: 'stripes', color: C.sky } },
    extras: [{ type: 'apron', color: C.orange }],
    held: { r: 'brush', l: 'palette' },
    hands: LIFT,
  },
  {
    id: 'hobby-guitarist', name: 'Guitar player', skin: S5,
    hair: { style: 'long', color: HAIR.brown },
    outfit: { top: C.green, bottom: C.denim, shoes: C.white, deco: 'stripes' },
    extras: ['guitar'],
    hands: { l: 'lift', r: 'play' },
  },
  {
    id: 'hobby-drummer', name: 'Drummer', skin: S2,
    hair: { style: 'mohawk', color: HAIR.blue },
    outfit: { ...vest(C.black), bottom: C.red, shoes: C.black },
    extras: [{ type: 'drum', color: C.sky, scale: 1.25 }],
    held: { r: 'drumstick', l: 'drumstick' },
    hands: LIFT_BOTH,
  },
  {
    id: 'hobby-singer', name: 'Singer', skin: S6,
    hair: { style: 'puffs', color: HAIR.dark, tie: C.pink },
    outfit: {
      ...dress(C.pink, { len: 0.42, flare: 24, trim: C.gold }), shoes: C.gold,
      deco: { type: 'motif', shape: 'note', color: C.white },
    },
    held: { r: { type: 'microphone', scale: 1.3 } },
    hands: LIFT,
  },
  {
    id: 'hobby-trumpet', name: 'Trumpet player', skin: S3,
    hair: { style: 'side', color: HAIR.flaxen },
    outfit: { ...shirt(C.blue), bottom: C.white, shoes: C.black, deco: { type: 'double-buttons', bars: C.gold } },
    held: { r: { type: 'horn', scale: 1.15 } },
    hands: LIFT,
  },
  {
    id: 'hobby-flute', name: 'Flute player', skin: S4,
    hair: { style: 'sidepony', color: HAIR.black, tie: C.red },
    outfit: {
      ...dress(C.forest, { len: 0.6, flare: 18 }), socks: C.white, shoes: C.black,
      deco: 'collar',
    },
    held: 'flute',
    hands: PLAY,
  },
  {
    id: 'hobby-juggler', name: 'Juggler', skin: S2,
    hair: { style: 'curls', color: HAIR.sandy },
    outfit: { top: C.white, bottom: C.violet, shoes: C.red, deco: [{ type: 'stripes', color: C.red }, 'braces'] },
    held: { r: 'juggling-balls', l: 'juggling-balls' },
    hands: LIFT_BOTH,
  },
  {
    id: 'hobby-gamer', name: 'Gamer', skin: S1,
    hair: { style: 'messy', color: HAIR.dark }, hat: { type: 'headphones', color: C.lime, mic: true },
    outfit: { ...shirt(C.black), bottom: C.grey, waist: false, shoes: C.white, deco: { type: 'hoodie', hang: 16 } },
    held: { r: { type: 'controller', scale: 1.25 } },
    hands: HUG,
  },
  {
    id: 'hobby-bookworm', name: 'Bookworm', skin: S6,
    hair: { style: 'plaits', color: HAIR.auburn, tie: C.red },
    outfit: {
      ...shirt(C.yellow), skirt: { color: C.forest, len: 0.44, flare: 14 }, bottom: C.white, shoes: C.red,
      deco: { type: 'coat', shirt: C.white, deep: 0.35 },
    },
    extras: [{ type: 'glasses', color: C.red }],
    held: { r: { type: 'book', color: C.red }, l: { type: 'book', color: C.sky } },
  },
  {
    id: 'hobby-cook', name: 'Little cook', skin: S3,
    hair: { style: 'bangs', color: HAIR.black }, hat: 'chef-hat',
    outfit: { top: C.red, bottom: C.denim, shoes: C.white },
    extras: ['apron'],
    held: { r: 'whisk', l: 'cupcake' },
    hands: LIFT,
  },
]
