// Scenery of rooms, houses and storybook things.
import * as b from '../../../app/code/backdrops/scenery/buildings'
import type { Piece } from '../scenery'

/**
 * The six colours from here down serve purely as `on` values in the list below, while paint used
 * inside a `draw` or `picture` is written out in place. Changing one therefore shifts the tone
 * behind each entry that names it, and leaves the pieces themselves as they were. Entries that
 * need a tone just once spell it inline, and some leave `on` out altogether.
 */
const WALL = '#ffe3bd'
const NIGHT = '#1d2257'
const SKY = '#8fd0ff'
const SEA = '#4f9fd8'
/**
 * Kept dark because most of the burning pieces use it, such as the flame, candle, lantern and
 * torch, and their light would be lost on a pale tone.
 */
const CAVE = '#4a4270'
/**
 * A pale blue and not pure white, so that white paint in the snow entries, such as the shop
 * stripes of the slanted town house, still has an edge against it.
 */
const SNOW = '#cfe0f5'

/**
 * Entries come in two forms. A `draw` entry has a `size` and paints from the point x, y at scale
 * k, so a length or offset needs its factor k or the piece falls apart at other scales: a width of
 * 160 becomes 80 at k 0.5. Small gaps such as `y + 15` and line widths are left unscaled. `below:
 * 1` goes with things placed from y downward, 0.5 with things centred on y. A `picture` entry has
 * no `size` and paints at fixed coordinates. `satisfies` checks each entry against Piece and gives
 * the callback parameters their types.
 */
export default [
  { name: 'spike', size: [60, 130], on: CAVE, draw: (s, x, y, k) => b.spike(s, x, y, 50 * k, 120 * k, '#8a80b0', -1) },
  { name: 'spike hanging', size: [60, 130], below: 1, on: '#9cc6ea', draw: (s, x, y, k) => b.spike(s, x, y, 30 * k, 120 * k, '#e6f4ff') },
  { name: 'pole, star, heart and sparkle', size: [240, 120], on: NIGHT, draw: (s, x, y, k) => {
    // Three corner points make a bent pole: from y straight up 100, then 40 to the right, so at k
    // 1 it turns at x - 100, y - 100 and stops at x - 60. The four shapes use offsets from -100 to
    // +100, which leaves 40 of the 240 width for what sticks out past them.
    b.pole(s, [[x - 100 * k, y], [x - 100 * k, y - 100 * k], [x - 60 * k, y - 100 * k]], '#c9973f', 10 * k)
    // `line: 4` has no factor k, here and for the heart, so both get the same value at every scale
    // while their size shrinks or grows.
    b.star(s, x - 20 * k, y - 50 * k, 36 * k, '#ffd23f', { line: 4 })
    b.heart(s, x + 50 * k, y - 50 * k, 60 * k, '#ff5b7f', { line: 4 })
    b.sparkle(s, x + 100 * k, y - 80 * k, 20 * k)
  } },
  { name: 'pool', size: [240, 120], below: 0.5, on: CAVE, draw: (s, x, y, k) => b.pool(s, x, y, 120 * k, 60 * k) },
  { name: 'firShadow', size: [200, 255], on: '#5f8f9a', draw: (s, x, y, k) => b.firShadow(s, x, y, k) },
  { name: 'smilingMoon', size: [150, 150], below: 0.5, on: NIGHT, draw: (s, x, y, k) => b.smilingMoon(s, x, y, 52 * k) },
  { name: 'pumpkin', size: [100, 80], on: '#3a3560', draw: (s, x, y, k) => b.pumpkin(s, x, y, k) },
  { name: 'pumpkin unlit', size: [100, 80], draw: (s, x, y, k) => b.pumpkin(s, x, y, k, { lit: false }) },
  { name: 'bat', size: [70, 40], below: 0.5, on: '#7a7ac0', draw: (s, x, y, k) => b.bat(s, x, y, k) },
  { name: 'leaf and blossom', size: [200, 80], below: 0.5, on: WALL, draw: (s, x, y, k) => {
    // The -0.5 is the one number here without k, since it has to stay the same whatever the scale.
    // The leaf starts 90 left of x and 20 under y, clear of the blossom at x + 40.
    b.leaf(s, x - 90 * k, y + 20 * k, 80 * k, -0.5)
    b.blossom(s, x + 40 * k, y, 34 * k)
  } },
  { name: 'vine', size: [420, 60], below: 0.5, on: '#fff6e6', draw: (s, x, y, k) => b.vine(s, x - 200 * k, y, x + 200 * k, y, { size: k, sway: 10 * k }) },
  { name: 'flame', size: [40, 60], on: CAVE, draw: (s, x, y, k) => b.flame(s, x, y, 56 * k) },
  { name: 'candle', size: [90, 90], on: CAVE, draw: (s, x, y, k) => b.candle(s, x, y, k) },
  { name: 'lantern', size: [130, 90], below: 1, on: CAVE, draw: (s, x, y, k) => b.lantern(s, x, y, k) },
  { name: 'torch', size: [130, 110], below: 0.45, on: CAVE, draw: (s, x, y, k) => b.torch(s, x, y, k) },

  { name: 'windowOn', size: [200, 190], below: 1, on: WALL, draw: (s, x, y, k) => b.windowOn(s, x - 80 * k, y + 15, 160 * k, 130 * k) },
  { name: 'windowOn arch night', size: [180, 240], below: 1, on: '#aebcf0', draw: (s, x, y, k) => b.windowOn(s, x - 65 * k, y + 15, 130 * k, 190 * k, { arch: true, view: 'night', bars: [2, 3], frame: '#f6ecd6' }) },
  { name: 'roundWindow sea', size: [180, 180], below: 0.5, on: WALL, draw: (s, x, y, k) => b.roundWindow(s, x, y, 76 * k, { view: 'sea', frame: '#b07a46' }) },
  { name: 'pane', size: [90, 120], below: 1, on: WALL, draw: (s, x, y, k) => b.pane(s, x - 35 * k, y + 10, 70 * k, 90 * k, { arch: true }) },
  { name: 'curtain', size: [150, 260], below: 1, on: WALL, draw: (s, x, y, k) => b.curtain(s, x - 70 * k, y + 5, 140 * k, 250 * k, '#e0584a') },
  { name: 'curtain right', size: [150, 260], below: 1, on: WALL, draw: (s, x, y, k) => b.curtain(s, x + 70 * k, y + 5, 140 * k, 250 * k, '#5b8fd8', { side: 'right', folds: 4 }) },
  { name: 'curtainPair', size: [340, 270], below: 1, on: WALL, draw: (s, x, y, k) => {
    // Window and curtains are given the same box, x - 100, y + 50, 200 by 160, so a change to one
    // call has to be made in the other too. The 50 is not scaled, so the room kept above the
    // window for the curtains is the same at each k.
    b.windowOn(s, x - 100 * k, y + 50, 200 * k, 160 * k)
    // Comes after the window so that the cloth hangs over the frame and glass and is not painted
    // over by them.
    b.curtainPair(s, x - 100 * k, y + 50, 200 * k, 160 * k, '#f08878')
  } },
  { name: 'valance', size: [330, 80], below: 1, on: WALL, draw: (s, x, y, k) => b.valance(s, x - 160 * k, x + 160 * k, y + 5, 60 * k, '#c8324a', { scallops: 5 }) },
  { name: 'door', size: [120, 210], on: WALL, draw: (s, x, y, k) => b.door(s, x, y, 100 * k, 190 * k, undefined, { frame: '#fff6e6' }) },
  { name: 'door arch glass', size: [120, 210], on: WALL, draw: (s, x, y, k) => b.door(s, x, y, 100 * k, 180 * k, '#4f8a6a', { arch: true, glass: true, frame: '#fff6e6' }) },
  { name: 'plankDoor', size: [120, 190], on: WALL, draw: (s, x, y, k) => b.plankDoor(s, x, y, 100 * k, 170 * k, '#9a643a') },
  { name: 'shutter', size: [60, 130], on: WALL, draw: (s, x, y, k) => b.shutter(s, x - 20 * k, y - 120 * k, 40 * k, 120 * k, '#4f9a62') },
  { name: 'shutter hearted', size: [60, 130], on: WALL, draw: (s, x, y, k) => b.shutter(s, x - 20 * k, y - 120 * k, 40 * k, 120 * k, '#e0584a', { hearted: true }) },
  { name: 'picture hills', size: [150, 120], below: 1, on: WALL, draw: (s, x, y, k) => b.picture(s, x - 70 * k, y + 5, 140 * k, 110 * k) },
  { name: 'picture sea', size: [150, 120], below: 1, on: WALL, draw: (s, x, y, k) => b.picture(s, x - 70 * k, y + 5, 140 * k, 110 * k, { kind: 'sea', frame: '#ffffff' }) },
  { name: 'picture flower', size: [130, 150], below: 1, on: WALL, draw: (s, x, y, k) => b.picture(s, x - 55 * k, y + 5, 110 * k, 130 * k, { kind: 'flower', frame: '#8a5a35' }) },
  { name: 'picture portrait', size: [150, 180], below: 1, on: '#4f9d94', draw: (s, x, y, k) => b.picture(s, x - 70 * k, y + 5, 140 * k, 170 * k, { kind: 'portrait' }) },
  { name: 'picture oval ears', size: [130, 160], below: 1, on: WALL, draw: (s, x, y, k) => b.picture(s, x - 60 * k, y + 5, 120 * k, 150 * k, { kind: 'portrait', oval: true, ears: true, skin: '#c9bfb4', back: '#b8c9a8' }) },

  { name: 'jar, bottle and flask', size: [160, 80], on: WALL, draw: (s, x, y, k) => {
    b.jar(s, x - 54 * k, y, 44 * k, 56 * k, '#ff8a5b')
    b.bottle(s, x, y, 32 * k, 68 * k, '#6fbf8a')
    // The flask takes one scale where the jar and bottle take a width and a height, so its 1.2 is
    // a factor on k and not a length: at k 0.5 it is drawn at 0.6.
    b.flask(s, x + 50 * k, y, 1.2 * k, '#b98cff')
  } },
  { name: 'potPlant', size: [130, 120], on: WALL, draw: (s, x, y, k) => b.potPlant(s, x, y, k) },
  { name: 'shelf', size: [320, 110], below: 0.35, on: WALL, draw: (s, x, y, k) => b.shelf(s, x - 150 * k, y, 300 * k, { things: 'mixed' }) },
  { name: 'bookcase', size: [230, 340], on: WALL, draw: (s, x, y, k) => b.bookcase(s, x - 110 * k, y, 220 * k, 330 * k) },
  { name: 'rug', size: [340, 90], below: 0.5, on: '#c98d52', draw: (s, x, y, k) => b.rug(s, x, y, 165 * k, 40 * k, ['#e0584a', '#ffd23f', '#4fb0c6']) },
  { name: 'hangingLamp', size: [200, 140], below: 0.8, on: '#d9a873', draw: (s, x, y, k) => b.hangingLamp(s, x, y, k) },
  { name: 'fireplace', size: [330, 310], on: '#4f9d94', draw: (s, x, y, k) => b.fireplace(s, x, y, 280 * k, 270 * k) },
  { name: 'chandelier', size: [400, 160], below: 0.4, on: '#4f9d94', draw: (s, x, y, k) => b.chandelier(s, x, y, k) },
  { name: 'column', size: [90, 260], on: WALL, draw: (s, x, y, k) => b.column(s, x, y, 56 * k, 240 * k) },
  { name: 'toys', size: [420, 110], on: WALL, draw: (s, x, y, k) => {
    // `i - 1.5` centres four toys on x, as 1.5 is the middle of the indexes 0 to 3: the offsets
    // are -157.5, -52.5, 52.5 and 157.5 at k 1. A fifth kind would need 2 there, and a wider
    // `size`. `as const` keeps `kind` a union of these four names where a plain array would widen
    // it to string.
    for (const [i, kind] of (['ball', 'blocks', 'rocket', 'teddy'] as const).entries()) b.toy(s, kind, x + (i - 1.5) * 105 * k, y, k)
  } },
  { name: 'more toys', size: [420, 110], on: WALL, draw: (s, x, y, k) => {
    // The colours are matched to the kinds by index, so the two arrays must keep the same length
    // and order: the car is i 2 and gets '#59c86b'. A kind without a partner would be handed
    // undefined. The spacing is that of the first row of toys, so the two entries line up.
    for (const [i, kind] of (['drum', 'robot', 'car', 'top'] as const).entries()) b.toy(s, kind, x + (i - 1.5) * 105 * k, y, k, ['#ff6b6b', '#4db8ff', '#59c86b', '#b98cff'][i])
  } },
  { name: 'armchair', size: [210, 200], on: WALL, draw: (s, x, y, k) => b.armchair(s, x, y, k) },
  { name: 'sack', size: [120, 130], on: '#d9b98f', draw: (s, x, y, k) => b.sack(s, x, y, 104 * k, 112 * k) },
  { name: 'herbs', size: [90, 90], below: 1, on: WALL, draw: (s, x, y, k) => b.herbs(s, x, y, k) },
  { name: 'crate', size: [110, 110], on: '#d9d0c0', draw: (s, x, y, k) => b.crate(s, x - 50 * k, y, 100 * k) },
  { name: 'barrel', size: [140, 160], on: WALL, draw: (s, x, y, k) => b.barrel(s, x, y, 124 * k, 150 * k) },
  { name: 'hayBale', size: [190, 110], on: '#c9975a', draw: (s, x, y, k) => b.hayBale(s, x - 85 * k, y, 170 * k, 96 * k) },

  { name: 'cottage', size: [240, 230], draw: (s, x, y, k) => b.cottage(s, x, y, 190 * k, 120 * k, { smoke: true }) },
  { name: 'cottage thatched', size: [240, 230], draw: (s, x, y, k) => b.cottage(s, x, y, 190 * k, 120 * k, { thatch: true, roof: '#e3b85a', wall: '#ffe9c4' }) },
  { name: 'cottage snow', size: [240, 230], on: SNOW, draw: (s, x, y, k) => b.cottage(s, x, y, 190 * k, 120 * k, { snow: true, lit: true, boxes: false }) },
  { name: 'awning', size: [300, 80], below: 1, on: WALL, draw: (s, x, y, k) => b.awning(s, x - 130 * k, y + 5, 260 * k, 50 * k) },
  { name: 'symbols', size: [420, 170], on: '#5b8fd8', draw: (s, x, y, k) => {
    // Ten symbols fall into two rows of five. The remainder `i % 5` gives the column, shifted by 2
    // so that the middle one sits on x, and `i < 5` picks the upper row. The note is i 8: 8 % 5 is
    // 3, so it lands at x + 80 and y - 45, while the fish, i 3, is in the same column at y - 125.
    // An eleventh symbol would land on top of the ice.
    for (const [i, kind] of (['star', 'heart', 'flower', 'fish', 'loaf', 'ice', 'book', 'cup', 'note', 'apple'] as const).entries())
      b.symbol(s, kind, x + ((i % 5) - 2) * 80 * k, y - (i < 5 ? 125 : 45) * k, 30 * k)
  } },
  { name: 'townHouse shop', size: [240, 430], on: SKY, draw: (s, x, y, k) => b.townHouse(s, x - 110 * k, y, 220 * k, 320 * k, { shop: ['#ff6b6b', '#ffffff'], sign: 'loaf', floors: 1, wall: '#cfe8ff', tiles: '#5b8fd8' }) },
  { name: 'townHouse step', size: [240, 430], on: SKY, draw: (s, x, y, k) => b.townHouse(s, x - 95 * k, y, 190 * k, 320 * k, { roof: 'step', wall: '#ffd9c2', shutters: '#4f8a6a' }) },
  { name: 'townHouse curve', size: [240, 430], on: NIGHT, draw: (s, x, y, k) => b.townHouse(s, x - 80 * k, y, 160 * k, 300 * k, { roof: 'curve', lit: 0.5, wall: '#b8a8d0' }) },
  { name: 'townHouse flat', size: [240, 430], on: SNOW, draw: (s, x, y, k) => b.townHouse(s, x - 110 * k, y, 220 * k, 330 * k, { roof: 'flat', snow: true, tiles: '#c9684a' }) },
  { name: 'townHouse slant', size: [240, 430], on: SNOW, draw: (s, x, y, k) => b.townHouse(s, x - 100 * k, y, 200 * k, 320 * k, { roof: 'slant', snow: true, shop: ['#59d86b', '#ffffff'], sign: 'fish' }) },
  { name: 'lampPost', size: [130, 290], draw: (s, x, y, k) => b.lampPost(s, x, y, 230 * k) },
  { name: 'lampPost lit', size: [200, 290], on: NIGHT, draw: (s, x, y, k) => b.lampPost(s, x, y, 230 * k, { lit: true, color: '#3a3f70' }) },
  { name: 'bunting', size: [320, 80], below: 1, on: SKY, draw: (s, x, y, k) => b.bunting(s, x - 150 * k, y, x + 150 * k, y, { size: 26 * k, sag: 40 * k }) },
  { name: 'fairyLights', size: [320, 80], below: 0.7, on: NIGHT, draw: (s, x, y, k) => b.fairyLights(s, x - 150 * k, y, x + 150 * k, y, { sag: 30 * k, size: 6 * k, gap: 34 * k }) },
  { name: 'sailBoat', size: [200, 200], on: SEA, draw: (s, x, y, k) => b.sailBoat(s, x, y, k) },
  { name: 'bench', size: [170, 100], draw: (s, x, y, k) => b.bench(s, x, y, 150 * k) },

  { name: 'pennant', size: [80, 60], on: SKY, draw: (s, x, y, k) => b.pennant(s, x - 20 * k, y, undefined, { pole: 44 * k, size: 32 * k }) },
  { name: 'battlements', size: [300, 140], on: SKY, draw: (s, x, y, k) => b.battlements(s, x - 140 * k, x + 140 * k, y, 100 * k, '#d9d3e6', { tooth: 30 * k, gap: 24 * k, rise: 22 * k }) },
  { name: 'tower', size: [140, 390], on: SKY, draw: (s, x, y, k) => b.tower(s, x, y, 96 * k, 236 * k, { flag: '#ff6fb5', windows: k === 1 ? 2 : 1 }) },
  { name: 'tower flat', size: [140, 320], on: SKY, draw: (s, x, y, k) => b.tower(s, x, y, 110 * k, 236 * k, { roof: '', flag: '#ff6fb5', lit: true, windows: k === 1 ? 2 : 1 }) },
  { name: 'mushroom', size: [120, 115], draw: (s, x, y, k) => b.mushroom(s, x, y, k) },
  { name: 'mushroom glow', size: [200, 150], on: NIGHT, draw: (s, x, y, k) => b.mushroom(s, x, y, k, '#7fd6ff', { glow: '#7fd6ff' }) },
  { name: 'lollipop', size: [140, 260], on: '#ffe0ef', draw: (s, x, y, k) => b.lollipop(s, x, y, k) },
  { name: 'candyCane', size: [120, 190], on: '#d6f2e6', draw: (s, x, y, k) => b.candyCane(s, x - 34 * k, y, k) },
  { name: 'iceCream', size: [110, 270], on: '#ffe0ef', draw: (s, x, y, k) => b.iceCream(s, x, y, k) },
  { name: 'bigFlower', size: [200, 340], on: SKY, draw: (s, x, y, k) => b.bigFlower(s, x, y, k, undefined, { lean: 20 }) },
  { name: 'gem and crystal', size: [200, 130], on: CAVE, draw: (s, x, y, k) => {
    b.gem(s, x - 50 * k, y, 70 * k, 60 * k)
    // The undefined holds the place of an argument left unset, so that `14 * k` arrives as the one
    // after it. Dropping it would shift the 14 into the wrong parameter.
    b.crystal(s, x + 40 * k, y, 44 * k, 120 * k, undefined, 14 * k)
  } },
  { name: 'banner', size: [110, 210], below: 1, on: '#cfc9de', draw: (s, x, y, k) => b.banner(s, x, y + 8, 90 * k, 190 * k, '#c8324a') },
  { name: 'shipWheel', size: [200, 200], below: 0.5, on: WALL, draw: (s, x, y, k) => b.shipWheel(s, x, y, 70 * k) },
  { name: 'cauldron', size: [220, 190], on: CAVE, draw: (s, x, y, k) => b.cauldron(s, x, y, k) },
  { name: 'chest', size: [190, 190], on: '#f2dcae', draw: (s, x, y, k) => b.chest(s, x, y, 176 * k, 96 * k) },
  { name: 'chest shut', size: [190, 170], on: '#f2dcae', draw: (s, x, y, k) => b.chest(s, x, y, 170 * k, 92 * k, { open: false }) },
  { name: 'goldPile', size: [290, 150], on: CAVE, draw: (s, x, y, k) => b.goldPile(s, x, y, 280 * k, 130 * k) },
  { name: 'pavilion', size: [200, 280], draw: (s, x, y, k) => b.pavilion(s, x, y, 170 * k, 220 * k) },

  { name: 'wallpaper', picture: s => {
    // Four strips of 320 fill a width of 1280 without a gap, each starting where the last one
    // ends: tiles, i 3, run from 960 to 1280. The main and second colours sit in parallel arrays
    // read by the same i, so a new kind needs a colour in both, and narrower strips to fit.
    for (const [i, kind] of (['stripes', 'dots', 'diamonds', 'tiles'] as const).entries())
      b.wall(s, 0, 360, ['#ffd9a8', '#aebcf0', '#4f9d94', '#eefaf8'][i], { kind, second: ['#ffcf96', '#c6d0f7', '#66b0a5', '#c3e9e4'][i], x0: 320 * i, x1: 320 * i + 320 })
    // The lower row begins at 360, exactly where the upper one stops, and reaches 720. No second
    // colour is passed here, but each kind has its own `size`: the stones, i 1, cover 320 to 640
    // with a size of 96, against 54 for the bricks.
    for (const [i, kind] of (['bricks', 'stones', 'planks', 'plain'] as const).entries())
      b.wall(s, 360, 720, ['#e8876a', '#cfc9de', '#c9975a', '#ffe9a8'][i], { kind, x0: 320 * i, x1: 320 * i + 320, size: [54, 96, 60, 64][i] })
  } },
  { name: 'wooden floor', picture: s => {
    // The wall goes first because the panelling from 300 to 480 is painted over its lower part. In
    // the other order the wall would hide it.
    b.wall(s, 0, 480, '#bfe6d6')
    b.panelling(s, 300, 480, '#f6ecd6')
    b.boards(s, 480, '#c98d52')
    // 480 is the foot of the wall and panelling, the top of the boards and the line of the
    // skirting, so these four calls must move together. The skirting comes last to cover the join.
    b.skirting(s, 480, '#fff3dc')
  } },
  { name: 'tiled floor', picture: s => {
    b.wall(s, 0, 480, '#ffe9a8')
    // Begins at the 480 where the wall ends, and a different value in one of the calls would leave
    // a gap or an overlap.
    b.tiledFloor(s, 480, '#fbfdf8', '#cfeedd')
  } },
  { name: 'street', picture: s => {
    s.sky('#8fd3ff', '#e6f7ff')
    // The street is built from far to near: sky, skyline, crowd, then the pavement and the road. A
    // call moved forward would be covered by the ones that follow it.
    b.skyline(s, 300, { lit: 0.4 })
    b.crowd(s, 100, 1180, 240, 320)
    // Starts at the same 300 as the skyline and is painted after the crowd, so whatever those two
    // leave under that line is hidden by the pavement.
    b.paving(s, 300, 500, '#ece4d6')
    // The last number but one is a height, so the rectangle runs from 500 to 720, while the
    // cobbles on the next line are given both of those edges. Both use '#c9bfae', so the stones
    // blend into the road under them.
    s.rect(0, 500, s.W, 220, '#c9bfae')
    b.cobbles(s, 500, 720, '#c9bfae')
    // Last, so that the rain falls in front of the houses, the crowd and the stones.
    b.rainfall(s, 120)
  } },
  { name: 'clouds, a lane and dark corners', picture: s => {
    s.sky('#ffc9d9', '#fff0e0')
    // The bottom at 470 lies 10 lower than the top of the ground, which is painted next and covers
    // the overlap. Ending the clouds at or above 460 could let a strip of sky show through.
    b.cloudBank(s, 260, { bottom: 470 })
    s.ground(460, '#9bdc7a')
    // Each triple is x, y and width. The lane starts on the ground line at 460 with a width of 20
    // and grows to 320 at y 760, past the 720 where the other pictures stop, so its end is out of
    // sight. The x values swing from side to side to make it wind.
    b.wideningBand(s, [[700, 460, 20], [640, 520, 70], [720, 620, 160], [600, 760, 320]], '#f3dfb0', { line: 4 })
    // Darkens what is already there, so it has to follow the rest.
    b.vignette(s)
  } },
  { name: 'ropeCoil', size: [150, 70], below: 0.4, on: '#c9975a', draw: (s, x, y, k) => b.ropeCoil(s, x, y, 60 * k) },
  { name: 'biscuit', size: [140, 60], below: 0.5, draw: (s, x, y, k) => b.biscuit(s, x, y, k) },
  { name: 'starryNight and floorShadow', on: WALL, picture: s => {
    // `starryNight` is called before `windowOn` starts, as it is an argument, and its result goes
    // in as `view`, which takes a name such as 'night' in other entries. It needs the same `s` as
    // the window.
    b.windowOn(s, 300, 96, 200, 270, { arch: true, view: b.starryNight(s, { stars: 22, moon: [0.74, 0.34], radius: 26 }) })
    // The same box moved 480 to the right, without the arch and with `crescent` off. The two
    // windows stand 300 from either edge of a 1280 wide picture.
    b.windowOn(s, 780, 96, 200, 270, { view: b.starryNight(s, { moon: [0.74, 0.28], radius: 24, crescent: false }) })
    b.paving(s, 470, s.H, '#c9c3d8')
    // Follows the paving, which would otherwise paint over the shadow. Both start at 470, the line
    // where wall and floor meet.
    b.floorShadow(s, 470)
  } },
  { name: 'firRow, farPines and fireflies', on: NIGHT, picture: s => {
    // Each pair is a point on the line the pines follow across the width, dipping to 340 in the
    // middle. The clearing from 500 to 780 lies 140 to either side of that middle point at 640.
    // These go first, as the furthest trees.
    b.farPines(s, [[0, 300], [640, 340], [1280, 280]], [50, 84], ['#4a5494', '#55609f'], { gap: 46, clearing: [500, 780] })
    b.firRow(s, 560, [0.8, 1.1], '#343f7a', { x0: 20, gap: 104, shift: 20 })
    // Comes after both rows of trees so that no light is hidden behind them.
    b.fireflies(s, 14, { y0: 400 })
  } },
] satisfies Piece[]
