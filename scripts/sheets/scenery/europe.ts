// Scenery of places around Europe.
import * as e from '../../../app/code/backdrops/scenery/europe'
import { clump } from '../../../app/code/backdrops/scenery/nature'
import type { Piece } from '../scenery'

/**
 * As in the other lists, these four colours are used for `on` alone, so they can be tuned without
 * touching a piece.
 */
const SKY = '#8fd0ff'
const DUSK = '#f7c2a4'
const NIGHT = '#2a2f66'
const SEA = '#6fc0d8'

/**
 * Pieces that take a bare scale get a factor of their own to fit their `size`, as with 0.68 for
 * the Dutch mill, which makes 0.34 at k 0.5. Where a direction depends on `k < 1`, as for the
 * gondola and fishing boat, the smaller drawing faces the other way, so one entry covers both.
 */
export default [
  { name: 'spindleCypress', size: [70, 200], draw: (s, x, y, k) => e.spindleCypress(s, x, y, 120 * k) },
  { name: 'bentPine', size: [150, 150], on: SKY, draw: (s, x, y, k) => e.bentPine(s, x, y, 140 * k) },
  { name: 'plantRow', picture: s => {
    // Eleven rows run together towards the distance: they are 118 apart at y 592 but 2.4 apart at
    // y 208, and shrink from 40 to 1.5. Row 5 goes from x 1230 to 652, row 0 straight up at 640.
    // `plantRow` works out the shape and `clump` paints it.
    for (let i = -5; i <= 5; i++) clump(s, e.plantRow([640 + 118 * i, 592, 40], [640 + 2.4 * i, 208, 1.5], 0.7), '#8a6cd0', { line: 2.5 })
  } },
  { name: 'tulip', size: [70, 130], draw: (s, x, y, k) => e.tulip(s, x, y, 1.5 * k) },
  { name: 'sunflower', size: [130, 240], on: SKY, draw: (s, x, y, k) => e.sunflower(s, x, y, 190 * k, 38 * k, { lean: 12 * k }) },
  { name: 'sails', size: [220, 220], below: 0.5, on: SKY, draw: (s, x, y, k) => e.sails(s, x, y, 100 * k) },
  { name: 'dutchMill', size: [210, 255], on: SKY, draw: (s, x, y, k) => e.dutchMill(s, x, y, 0.68 * k, { turn: Math.PI / 4 }) },
  { name: 'whiteMill', size: [220, 240], on: SKY, draw: (s, x, y, k) => e.whiteMill(s, x, y, k) },
  { name: 'roofline and ironTower', on: DUSK, picture: s => {
    e.roofline(s, 444, '#c88fae', { min: 22, max: 50 })
    // Fills from the foot of the far roofs to 504, in their colour. That is 8 past the near
    // roofline at 496, so no gap opens between them.
    s.rect(0, 444, s.W, 60, '#c88fae')
    // Painted between the two rooflines, which puts the tower behind the near houses and in front
    // of the far ones.
    e.ironTower(s, 770, 456, 376, '#6c507c', { lights: '#ffe9a0' })
    e.roofline(s, 496, '#9a70a4', { min: 26, max: 48, widths: [60, 130] })
  } },
  { name: 'ironTower', size: [130, 240], on: SKY, draw: (s, x, y, k) => e.ironTower(s, x, y, 240 * k) },
  { name: 'timbered', picture: s => {
    // The three houses share the foot 640 and differ in width, height and `across`, with 100 or
    // more left between them.
    e.timbered(s, 60, 640, 290, 176, { across: 3, roof: '#6a4c40' })
    e.timbered(s, 450, 640, 340, 400)
    e.timbered(s, 900, 640, 140, 220, { across: 1 })
  } },
  { name: 'timbered and woodenHouse in the snow', on: NIGHT, picture: s => {
    const winter = { beam: '#6a4636', roof: '#5a4a52', lit: 0.75, snow: true }
    // The spread comes first so that keys written after it win over the shared winter ones.
    e.timbered(s, 60, 640, 180, 230, { ...winter, wall: '#d9c6a8', door: '' })
    e.timbered(s, 300, 640, 240, 300, { ...winter, wall: '#d4b4a0' })
    e.woodenHouse(s, 700, 640, 300, 200, { lit: 1, snow: true })
  } },
  { name: 'woodenHouse', size: [210, 200], draw: (s, x, y, k) => e.woodenHouse(s, x - 90 * k, y, 180 * k, 108 * k) },
  { name: 'crenels', size: [200, 80], on: SKY, draw: (s, x, y, k) => e.crenels(s, x - 90 * k, x + 90 * k, y, 60 * k, '#ddd3c6') },
  { name: 'farKeep', size: [250, 240], on: SKY, draw: (s, x, y, k) => e.farKeep(s, x, y, 0.95 * k, { flag: '#ffd23f' }) },
  { name: 'humpBridge', size: [240, 90], on: SEA, draw: (s, x, y, k) => e.humpBridge(s, x - 120 * k, x + 120 * k, y, { rise: 38 * k, thick: 14 * k, color: '#f0e2cc' }) },
  { name: 'stripedPole', size: [60, 160], on: SEA, draw: (s, x, y, k) => e.stripedPole(s, x, y - 140 * k, y, undefined, 16 * k) },
  { name: 'gondola', size: [250, 80], on: SEA, draw: (s, x, y, k) => e.gondola(s, x, y, 0.72 * k, k < 1 ? -1 : 1) },
  { name: 'fishingBoat', size: [180, 110], on: SEA, draw: (s, x, y, k) => e.fishingBoat(s, x, y, k, { dir: k < 1 ? -1 : 1 }) },
  { name: 'stoneWall', size: [230, 70], draw: (s, x, y, k) => e.stoneWall(s, [[x - 110 * k, y], [x, y - 8 * k], [x + 110 * k, y]], { height: 40 * k }) },
] satisfies Piece[]
