// Scenery of the fairy tales.
import * as f from '../../../app/code/backdrops/scenery/fairytale'
import type { Piece } from '../scenery'

/**
 * SKY, WALL and NIGHT serve as `on` values. The two after them go into the drawing itself: WOOD
 * fills the forest picture and ROSES is handed to the briar, so changing those alters a piece and
 * not just what lies behind it.
 */
const SKY = '#bfe6ff'
const WALL = '#f8e3c8'
const NIGHT = '#2a2f66'
const WOOD = '#cfe8b0'
const ROSES = ['#e8455f', '#ff8fb8', '#ffffff']

/**
 * A mirrored piece also needs its starting point moved. The beds start at x - 150 and are 300
 * long, but the one with `dir: -1` starts at x + 150 and runs back to the left, so it fills the
 * same span. The beanstalk and briar take a list of points from the ground up, each with x, y and
 * a width that gets smaller, and all three numbers need k.
 */
export default [
  { name: 'gableHouse', size: [160, 330], on: SKY, draw: (s, x, y, k) => f.gableHouse(s, x, y, 130 * k, 210 * k) },
  { name: 'gableHouse boxes and lights', size: [190, 330], on: NIGHT, draw: (s, x, y, k) => f.gableHouse(s, x, y, 150 * k, 190 * k, { floors: 2, lean: -0.04, lit: 0.6, wall: '#f6e0c0', roof: '#6f7fa8', boxes: ['#ff6fb5', '#ffd23f'] }) },
  { name: 'thatchedCottage', size: [310, 290], draw: (s, x, y, k) => f.thatchedCottage(s, x, y, 230 * k, 116 * k) },
  { name: 'thatchedCottage lit', size: [310, 290], on: NIGHT, draw: (s, x, y, k) => f.thatchedCottage(s, x, y, 230 * k, 116 * k, { lit: true, smoke: false, thatch: '#cdaa5c', doorColor: '#a8713f' }) },
  { name: 'gingerHouse', size: [320, 270], on: '#2d5a58', draw: (s, x, y, k) => f.gingerHouse(s, x, y, 250 * k, 125 * k) },
  { name: 'pigHouse straw', size: [240, 260], draw: (s, x, y, k) => f.pigHouse(s, 'straw', x, y, 210 * k, 120 * k) },
  { name: 'pigHouse sticks', size: [240, 260], draw: (s, x, y, k) => f.pigHouse(s, 'sticks', x, y, 210 * k, 120 * k) },
  { name: 'pigHouse bricks', size: [240, 260], draw: (s, x, y, k) => f.pigHouse(s, 'bricks', x, y, 210 * k, 120 * k) },
  { name: 'peppermint and gumdrop', size: [180, 80], on: SKY, draw: (s, x, y, k) => {
    f.peppermint(s, x - 45 * k, y - 34 * k, 32 * k)
    f.gumdrop(s, x + 45 * k, y, 74 * k, '#8fe0a0')
  } },

  { name: 'bed patches', size: [330, 200], on: WALL, draw: (s, x, y, k) => f.bed(s, x - 150 * k, y, 300 * k, { quilt: 'patches', cover: '#d9737f', second: '#fff0c4' }) },
  { name: 'bed spots, head on the right', size: [330, 200], on: WALL, draw: (s, x, y, k) => f.bed(s, x + 150 * k, y, 300 * k, { dir: -1, quilt: 'spots', second: '#ffd6d0' }) },
  { name: 'bed stripes', size: [330, 200], on: WALL, draw: (s, x, y, k) => f.bed(s, x - 150 * k, y, 300 * k, { quilt: 'stripes', cover: '#5b8fd8', second: '#8fb4ea' }) },
  { name: 'bedEnd', size: [140, 170], on: WALL, draw: (s, x, y, k) => f.bedEnd(s, x, y, 120 * k) },
  { name: 'chair', size: [130, 220], on: WALL, draw: (s, x, y, k) => f.chair(s, x, y, k, undefined, { cushion: '#5b8fd8' }) },
  { name: 'rockingChair', size: [240, 250], on: WALL, draw: (s, x, y, k) => f.rockingChair(s, x, y, k) },
  { name: 'table with bowls', size: [330, 240], on: WALL, draw: (s, x, y, k) => {
    // The table is 130 high and the bowls are placed at y - 130, so they stand on its top. A new
    // height has to be changed in all three calls, and the table has to be painted first.
    f.table(s, x, y, 300 * k, 130 * k)
    f.bowl(s, x - 70 * k, y - 130 * k, 100 * k)
    f.bowl(s, x + 70 * k, y - 130 * k, 60 * k, '#e0584a')
  } },
  { name: 'spinningWheel', size: [270, 290], on: WALL, draw: (s, x, y, k) => f.spinningWheel(s, x, y, k) },
  { name: 'clockFace', size: [140, 140], below: 0.5, on: WALL, draw: (s, x, y, k) => f.clockFace(s, x, y, 60 * k, 10, 10) },

  { name: 'beanstalk', size: [260, 290], on: SKY, draw: (s, x, y, k) => f.beanstalk(s, [[x, y, 56 * k], [x - 26 * k, y - 90 * k, 48 * k], [x + 26 * k, y - 180 * k, 38 * k], [x, y - 270 * k, 22 * k]]) },
  { name: 'briar', size: [220, 290], draw: (s, x, y, k) => f.briar(s, [[x, y, 20 * k], [x + 40 * k, y - 70 * k, 18 * k], [x - 20 * k, y - 140 * k, 16 * k], [x + 40 * k, y - 210 * k, 13 * k], [x + 10 * k, y - 270 * k, 9 * k]], { roses: ROSES }) },
  { name: 'rose', size: [90, 80], below: 0.5, draw: (s, x, y, k) => f.rose(s, x, y, 30 * k) },
  { name: 'well', size: [220, 285], draw: (s, x, y, k) => f.well(s, x, y, k) },
  { name: 'fieldPumpkin', size: [120, 95], draw: (s, x, y, k) => f.fieldPumpkin(s, x, y, k) },
  { name: 'strawHeap', size: [250, 180], on: '#b9b3cc', draw: (s, x, y, k) => f.strawHeap(s, x, y, 230 * k, 150 * k) },
  { name: 'eyes', size: [90, 40], below: 0.5, on: '#16305f', draw: (s, x, y, k) => f.eyes(s, x, y, 14 * k, -1) },

  {
    name: 'deep wood',
    picture: s => {
      // The wood is layered from far to near, and each layer is painted over the ones before it.
      // Trunks that stand lower are also wider: 34 to 44 at y 492, 74 at 520, then 160 and 176 at
      // 610 and 630.
      s.fill(WOOD)
      // These far trunks end at 492, 4 under the top of the ground, and are painted before it so
      // that the ground hides their cut ends. Their pale green sets them back into the distance.
      for (const [x, w] of [[420, 34], [560, 40], [820, 36], [980, 44]]) f.trunk(s, x, 492, w, '#7fb574', { edge: '#699f62', line: 3 })
      s.ground(488, '#5d9c50')
      f.trunk(s, 340, 520, 74, '#7d5b42', { edge: '#4d3424' })
      f.birch(s, 700, 560, 60)
      f.birch(s, 930, 540, 40, { lean: 30 })
      // The lighter leaves cover the tops of the trunks painted so far, but come before the two
      // big ones, which therefore stand in front of them.
      f.canopy(s, 26, '#5fa954', { step: 110 })
      // The big trunks frame the picture close to its left and right edges, with leans of opposite
      // sign so that they mirror each other.
      f.trunk(s, 120, 610, 160, '#6f4e38', { edge: '#4d3424', lean: -20 })
      f.trunk(s, 1170, 630, 176, '#6f4e38', { edge: '#4d3424', lean: 24 })
      // Last and darkest, set higher than the other leaves at -6, so that it also covers the tops
      // of the two near trunks.
      f.canopy(s, -6, '#3f8a45', { edge: '#2f6f38', step: 130 })
    },
  },
  {
    name: 'storyBook and words',
    picture: s => {
      s.sky('#27286b', '#3d3f98')
      // What is inside the arrow function runs when `storyBook` calls it, so the book decides at
      // which moment its pages are filled. The second `sky` call belongs to the pages, and moving
      // it out would paint over the night sky.
      f.storyBook(s, () => {
        s.sky('#fdf6dc', '#fbeec6', '#f9e2a6')
        // The two phrases share the line y 186 and the size 78, and stand 278 to either side of
        // 640, one for each page. Just the first gets a `cap`, as the opening of the story.
        f.words(s, 'Once upon', 362, 186, 78, { cap: '#3f6fb0' })
        f.words(s, 'a time', 918, 186, 78)
      })
    },
  },
] satisfies Piece[]
