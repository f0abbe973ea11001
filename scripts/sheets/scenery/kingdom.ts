// Scenery of castles and kingdoms.
import * as k from '../../../app/code/backdrops/scenery/kingdom'
import type { Piece } from '../scenery'

/**
 * These four are used for `on` alone. The heraldic colours, such as `k.RED` and `k.GOLD`, come
 * from the imported module, so the pieces here stay in step with it.
 */
const WALL = '#cdbfae'
const STONE = '#b9b3cc'
const HALL = '#4a4270'
const SKY = '#8fd0ff'

/**
 * The scale is called z in this list because k is the imported module, and naming the parameter k
 * would hide the functions being called. Lengths take the factor z, while the small gaps such as
 * `y + 10` do not. The coloured glass is made by one call and passed to `lancet` as its `view`.
 * The `inside` callback of the opening has its own x and y, which hide the outer ones, so the
 * portcullis is placed by what the opening hands over and fills 0.6 of that height.
 */
export default [
  { name: 'lancet', size: [110, 270], below: 1, on: WALL, draw: (s, x, y, z) => k.lancet(s, x - 45 * z, y + 10, 90 * z, 240 * z, { bars: 1, rails: 2 }) },
  { name: 'lancet night', size: [110, 270], below: 1, on: STONE, draw: (s, x, y, z) => k.lancet(s, x - 45 * z, y + 10, 90 * z, 240 * z, { view: 'night', bars: 1, rails: 1, pointed: false }) },
  { name: 'colouredGlass', size: [140, 270], below: 1, on: WALL, draw: (s, x, y, z) => k.lancet(s, x - 60 * z, y + 10, 120 * z, 250 * z, { view: k.colouredGlass(s, undefined, { jewel: k.RED, across: 3 }) }) },
  { name: 'opening and portcullis', size: [250, 260], on: STONE, draw: (s, x, y, z) => k.opening(s, x, y, 170 * z, 214 * z, { rim: 22 * z, inside: (x, y, w, h) => k.portcullis(s, x, y, w, 0.6 * h) }) },
  { name: 'opening pointed', size: [140, 230], on: STONE, draw: (s, x, y, z) => k.opening(s, x, y, 100 * z, 190 * z, { pointed: true }) },

  { name: 'crown', size: [130, 90], on: STONE, draw: (s, x, y, z) => k.crown(s, x, y, 110 * z) },
  { name: 'emblems', size: [420, 200], on: k.RED, draw: (s, x, y, z) => {
    // Two rows of four: `i % 4` gives the column and 1.5 centres it, for offsets of -150, -50, 50
    // and 150. The bat is i 6, so it lands at x + 50, and as 6 is not below 4 it goes in the lower
    // row at y - 50.
    for (const [i, kind] of (['fleur', 'crown', 'tower', 'star', 'rose', 'sun', 'bat', 'chevron'] as const).entries())
      k.emblem(s, kind, x + ((i % 4) - 1.5) * 100 * z, y - (i < 4 ? 150 : 50) * z, 40 * z)
  } },
  { name: 'shields', size: [440, 120], on: WALL, draw: (s, x, y, z) => {
    // The cast tells the compiler that each item is a pair of colour and options. Without it the
    // inner arrays would be read as lists of mixed values, and `color` and `options` would each
    // get the type of both. The five shields are 88 apart and 80 wide, with the third on x: the
    // green one is i 3 and sits at x + 88.
    for (const [i, [color, options]] of ([
      [k.RED, { sign: 'fleur' }],
      [k.BLUE, { second: '#f4efe6', split: 'chevron' }],
      [k.PURPLE, { second: k.GOLD, split: 'chief', sign: 'crown' }],
      [k.GREEN, { second: k.GOLD, sign: 'tower' }],
      ['#f4efe6', { second: k.RED, split: 'bend' }],
    ] as [string, k.ShieldOptions][]).entries()) k.shield(s, x + (i - 2) * 88 * z, y - 110 * z, 80 * z, color, options)
  } },
  { name: 'standard', size: [340, 220], below: 1, on: STONE, draw: (s, x, y, z) => {
    // The banners are 115 apart and 84 wide, which leaves 31 between neighbours at z 1. The 8
    // under y is unscaled, so they hang at the same drop at every scale.
    k.standard(s, x - 115 * z, y + 8, 84 * z, 200 * z, k.RED)
    k.standard(s, x, y + 8, 84 * z, 200 * z, k.BLUE, { cut: 'point', sign: 'crown' })
    k.standard(s, x + 115 * z, y + 8, 84 * z, 200 * z, k.GREEN, { cut: 'square', sign: 'tower' })
  } },
  { name: 'flag', size: [220, 140], on: SKY, draw: (s, x, y, z) => {
    k.flag(s, x + 6 * z, y, k.BLUE, { tall: 120 * z, w: 90 * z, h: 54 * z, sign: 'fleur' })
    // `dir: -1` turns this flag round. The poles stand 12 apart, 6 to either side of x, so the two
    // cloths fly away from each other and do not overlap.
    k.flag(s, x - 6 * z, y, k.RED, { tall: 120 * z, w: 90 * z, h: 54 * z, sign: 'tower', dir: -1 })
  } },

  { name: 'throne', size: [230, 350], on: WALL, draw: (s, x, y, z) => k.throne(s, x, y, z) },
  { name: 'ringLight', size: [320, 180], below: 0.3, on: HALL, draw: (s, x, y, z) => k.ringLight(s, x, y, z) },
  { name: 'candlestick', size: [220, 330], on: HALL, draw: (s, x, y, z) => k.candlestick(s, x, y, z) },
  { name: 'candlestick one', size: [120, 330], on: WALL, draw: (s, x, y, z) => k.candlestick(s, x, y, z, { arms: 1, glow: false }) },
  { name: 'tapestry', size: [340, 240], below: 1, on: STONE, draw: (s, x, y, z) => {
    // With a width of 150 this one ends at x - 15 and the next starts at x + 15, so the pair is
    // even about x with 30 between them.
    k.tapestry(s, x - 165 * z, y + 8, 150 * z, 220 * z, '#8a3b52')
    k.tapestry(s, x + 15 * z, y + 8, 150 * z, 220 * z, '#3f7a6a', { design: 'hills' })
  } },
  { name: 'tapestry designs', size: [440, 200], below: 1, on: STONE, draw: (s, x, y, z) => {
    // Here the offset is that of the left edge and not of the middle, so it is not symmetric:
    // -215, -105, 5 and 115. Adding the width of 92 to the last gives 207, so the row spans 422 of
    // the 440 in `size`. The colours are matched to the designs by index, as with the rose, i 3,
    // on green.
    for (const [i, design] of (['fleurs', 'diamonds', 'sun', 'rose'] as const).entries())
      k.tapestry(s, x + (i * 110 - 215) * z, y + 8, 92 * z, 180 * z, [k.BLUE, k.PURPLE, k.RED, k.GREEN][i], { design })
  } },
  { name: 'fireBasket', size: [200, 180], on: HALL, draw: (s, x, y, z) => k.fireBasket(s, x, y, z) },
  { name: 'campfire', size: [240, 120], below: 0.2, on: '#6f8f5a', draw: (s, x, y, z) => k.campfire(s, x, y, z) },
  { name: 'chain and cobweb', size: [340, 120], below: 1, on: '#75709a', draw: (s, x, y, z) => {
    // Both ends hang at the same height, so the curve comes from `sag` alone, which is a length
    // and needs z.
    k.chain(s, x - 160 * z, y + 10, x + 20 * z, y + 10, { sag: 60 * z })
    // The last two values are angles a quarter turn apart, and so take no z.
    k.cobweb(s, x + 50 * z, y, 110 * z, 0, Math.PI / 2)
  } },

  { name: 'goblet and tankard', size: [120, 70], on: '#c9975a', draw: (s, x, y, z) => {
    k.goblet(s, x - 30 * z, y, z)
    k.tankard(s, x + 24 * z, y, z)
  } },
  { name: 'dishes', size: [440, 190], on: '#fff3dc', draw: (s, x, y, z) => {
    // The same grid as for the emblems, with columns 108 apart and rows at y - 100 and y - 8. The
    // cake is i 5: 5 % 4 is 1, so it stands at x - 54 in the lower row. The dishes take z itself
    // as their size.
    for (const [i, kind] of (['roast', 'pie', 'fruit', 'loaf', 'cheese', 'cake', 'jug', 'fish'] as const).entries())
      k.dish(s, kind, x + ((i % 4) - 1.5) * 108 * z, y - (i < 4 ? 100 : 8) * z, z)
  } },
  { name: 'sword', size: [190, 200], on: WALL, draw: (s, x, y, z) => {
    k.sword(s, x - 60 * z, y - 40 * z, 150 * z)
    // Math.PI is a half turn, so this sword points the opposite way to the first one and has to
    // start higher, at y - 150, to stay within the height.
    k.sword(s, x, y - 150 * z, 130 * z, Math.PI)
    k.sword(s, x + 40 * z, y - 50 * z, 110 * z, 0.5)
  } },
  { name: 'spear', size: [150, 220], on: WALL, draw: (s, x, y, z) => {
    k.spear(s, x - 40 * z, y, 210 * z)
    k.spear(s, x, y, 210 * z, { head: 'axe' })
    // The same axe as the one before, mirrored by `dir`, so that both sides of the blade can be
    // compared.
    k.spear(s, x + 60 * z, y, 210 * z, { head: 'axe', dir: -1 })
  } },
  { name: 'armourStand', size: [200, 330], on: WALL, draw: (s, x, y, z) => k.armourStand(s, x, y, z) },
  { name: 'anvil', size: [190, 140], on: '#a8988c', draw: (s, x, y, z) => k.anvil(s, x, y, z) },
  { name: 'target', size: [130, 170], draw: (s, x, y, z) => k.target(s, x, y - 100 * z, 54 * z, y) },

  { name: 'gardenRose and hedge', size: [440, 120], draw: (s, x, y, z) => {
    k.gardenRose(s, x - 190 * z, y - 50 * z, 26 * z)
    // The box starts 110 above y and is 110 high, so the hedge stands on y. Both values must
    // change together. The undefined keeps the place of an argument left unset, so that the
    // options arrive after it.
    k.hedge(s, x - 140 * z, y - 110 * z, 350 * z, 110 * z, undefined, { roses: ['#e0486a', '#ff8fb8', '#ffffff', '#ffb347'] })
  } },
  { name: 'fountain', size: [390, 260], draw: (s, x, y, z) => k.fountain(s, x, y, z) },
  { name: 'topiary', size: [230, 240], draw: (s, x, y, z) => {
    k.topiary(s, x - 55 * z, y, z)
    k.topiary(s, x + 55 * z, y, z, { shape: 'ball' })
  } },
  { name: 'leaded', size: [120, 150], below: 1, on: '#f6e6c6', draw: (s, x, y, z) => k.leaded(s, x - 50 * z, y + 5, 100 * z, 130 * z) },
  { name: 'timberHouse', size: [240, 390], on: SKY, draw: (s, x, y, z) => k.timberHouse(s, x - 95 * z, y, 180 * z, 230 * z, { smoke: true, doorAt: 0.36, sign: 'crown' }) },
  { name: 'timberHouse long roof', size: [240, 330], on: SKY, draw: (s, x, y, z) => k.timberHouse(s, x - 95 * z, y, 180 * z, 200 * z, { gable: false, roof: '#7a9a5a', stone: '#d9cfc0', doorAt: 0.62, plaster: '#fbe6c4' }) },
  { name: 'timberHouse snow', size: [440, 330], on: '#8fa3d9', draw: (s, x, y, z) => {
    // This house ends at x - 35 and the next begins at x + 20, so 55 is left between them for
    // roofs that reach past the walls.
    k.timberHouse(s, x - 205 * z, y, 170 * z, 190 * z, { snow: true, lit: true })
    k.timberHouse(s, x + 20 * z, y, 180 * z, 190 * z, { snow: true, lit: true, gable: false, roof: '#8a6a9a' })
  } },
  { name: 'rampart', size: [420, 150], on: SKY, draw: (s, x, y, z) => k.rampart(s, x - 200 * z, x + 200 * z, y, 120 * z, '#dcd6e8', { tooth: 30 * z, gap: 22 * z, rise: 22 * z }) },
  { name: 'turret', size: [420, 460], on: SKY, draw: (s, x, y, z) => {
    // The three towers show different options side by side: a coloured roof, a flat cap, and snow
    // with lit windows. `line: 4` is not scaled, and the third leaves it out, along with the stone
    // and roof colours.
    k.turret(s, x - 130 * z, y, 112 * z, 270 * z, { stone: '#dcd6e8', roof: k.BLUE, flag: k.GOLD, windows: 2, line: 4 })
    k.turret(s, x + 20 * z, y, 104 * z, 290 * z, { stone: '#dcd6e8', cap: 'flat', flag: k.RED, windows: 2, line: 4 })
    k.turret(s, x + 150 * z, y, 80 * z, 230 * z, { snow: '#ffffff', lit: true })
  } },
  { name: 'farCastle', size: [290, 320], on: SKY, draw: (s, x, y, z) => k.farCastle(s, x, y, z) },
  { name: 'farCastle night', size: [290, 320], on: '#2d3384', draw: (s, x, y, z) => k.farCastle(s, x, y, z, { stone: '#b9b6dc', roof: '#5a4a9a', roof2: '#6a5aa8', lit: true, edge: '#7a76a8' }) },
  { name: 'farCastle snow', size: [290, 320], on: '#a9c9ec', draw: (s, x, y, z) => k.farCastle(s, x, y, z, { roof: '#5b8fd8', roof2: '#7a6ac9', snow: '#ffffff' }) },
  { name: 'roundWell', size: [210, 270], below: 0.04, draw: (s, x, y, z) => k.roundWell(s, x, y, z) },
  { name: 'road', picture: s => {
    s.sky('#7fc8f8', '#d6f0ff')
    // The ground starts at 330, which is also the `farY` of the road, so the road ends on the
    // horizon. Changing one without the other would leave it floating in the sky or stopping
    // short.
    s.ground(330, '#9fd98a')
    // `roadLine` turns the near and far ends into a course, and `road` paints it. The width goes
    // from 520 in front to 12 at the horizon, while the middle moves from x 600 to 858, with
    // `sway` bending the way between.
    k.road(s, k.roadLine(s, { x: 600, nearW: 520, farX: 858, farY: 330, farW: 12, sway: -170 }), '#d9cfc0', { stones: true, verge: '#e8dfb0' })
  } },
] satisfies Piece[]
