// General scenery: land, sky, space, water and plants.
import * as a from '../../../app/code/backdrops/scenery/nature'
import type { Piece } from '../scenery'

const SKY = '#8fd0ff'
const NIGHT = '#1d2257'
const SEA = '#4f9fd8'
const DEEP = '#2a6fa8'
const SAND = '#f2dcae'
const SNOW = '#e6eff9'
const GREENS = ['#4fa843', '#6fc468', '#3f9347']

export default [
  { name: 'boulder', size: [160, 100], draw: (s, x, y, k) => a.boulder(s, x, y, 160 * k, 100 * k, '#5f5a72', '#7d7893') },
  { name: 'mesa', size: [240, 130], on: SAND, draw: (s, x, y, k) => a.mesa(s, x, y, 240 * k, 130 * k, '#e09a6a') },
  { name: 'peak', size: [260, 180], on: SKY, draw: (s, x, y, k) => a.peak(s, x, y, 260 * k, 180 * k, undefined, { lean: 0.08 }) },
  { name: 'railFence', size: [260, 60], draw: (s, x, y, k) => a.railFence(s, y, x - 120 * k, x + 120 * k, { gap: 80 * k }) },
  { name: 'railFence snow', size: [260, 60], on: SNOW, draw: (s, x, y, k) => a.railFence(s, y, x - 120 * k, x + 120 * k, { gap: 80 * k, snow: '#ffffff', color: '#b79a80' }) },
  { name: 'barn', size: [190, 200], draw: (s, x, y, k) => a.barn(s, x, y, 160 * k, 110 * k) },
  { name: 'roundBale', size: [130, 110], draw: (s, x, y, k) => a.roundBale(s, x, y, 50 * k) },

  { name: 'puff 0', size: [230, 125], on: SKY, draw: (s, x, y, k) => a.puff(s, x, y, k, undefined, { shadow: '#d8ecfb' }) },
  { name: 'puff 1', size: [275, 135], on: SKY, draw: (s, x, y, k) => a.puff(s, x, y, k, undefined, { kind: 1, shadow: '#d8ecfb' }) },
  { name: 'puff 2', size: [190, 95], on: SKY, draw: (s, x, y, k) => a.puff(s, x, y, k, undefined, { kind: 2, flip: true }) },
  { name: 'birds', size: [60, 30], on: SKY, draw: (s, x, y, k) => a.birds(s, [[x, y - 10 * k, k * 1.5]]) },
  { name: 'twinkle', size: [60, 60], below: 0.5, on: NIGHT, draw: (s, x, y, k) => a.twinkle(s, x, y, 26 * k) },
  { name: 'streak', size: [240, 30], below: 0.5, on: SKY, draw: (s, x, y, k) => a.streak(s, x, y, 220 * k, 14 * k) },
  { name: 'lightning', size: [200, 260], below: 1, on: NIGHT, draw: (s, x, y, k) => a.lightning(s, x, y, 250 * k, { width: 7 * k }) },
  { name: 'comet', size: [260, 80], below: 0.5, on: NIGHT, draw: (s, x, y, k) => a.comet(s, x - 90 * k, y, 200 * k, -0.2, { head: 12 * k }) },
  { name: 'planet', size: [230, 170], below: 0.5, on: NIGHT, draw: (s, x, y, k) => a.planet(s, x, y, 55 * k, '#f2a65a', { bands: [[-0.4, 0.14, '#f7c283'], [0.25, 0.2, '#d98a45']], ring: '#ffe2b0', glow: 0.3 }) },
  { name: 'planet craters', size: [150, 150], below: 0.5, on: NIGHT, draw: (s, x, y, k) => a.planet(s, x, y, 60 * k, '#d9d6e8', { craters: '#bfbad4' }) },
  { name: 'earth', size: [190, 190], below: 0.5, on: NIGHT, draw: (s, x, y, k) => a.earth(s, x, y, 64 * k) },
  { name: 'galaxy', size: [240, 170], below: 0.5, on: NIGHT, draw: (s, x, y, k) => a.galaxy(s, x, y, 110 * k) },
  { name: 'crater', size: [200, 60], below: 0.5, on: '#c9c6d9', draw: (s, x, y, k) => a.crater(s, x, y, 90 * k) },

  { name: 'bubbles', size: [100, 100], below: 0.5, on: DEEP, draw: (s, x, y, k) => a.bubbles(s, [[x, y, 40 * k], [x + 40 * k, y - 34 * k, 8 * k]]) },
  { name: 'fish', size: [60, 30], below: 0.5, on: DEEP, draw: (s, x, y, k) => a.fish(s, x, y, 1.2 * k) },
  { name: 'seaweed', size: [90, 200], on: DEEP, draw: (s, x, y, k) => a.seaweed(s, x, y, 190 * k, undefined, { width: 16 * k, sway: 16 * k }) },
  { name: 'kelp', size: [110, 250], on: DEEP, draw: (s, x, y, k) => a.kelp(s, x, y, 240 * k, undefined, { width: 10 * k, leaf: 34 * k }) },
  { name: 'coral branch', size: [180, 150], on: DEEP, draw: (s, x, y, k) => a.coral(s, x, y, k) },
  { name: 'coral fan', size: [180, 120], on: DEEP, draw: (s, x, y, k) => a.coral(s, x, y, k, '#ffb35a', 'fan') },
  { name: 'coral brain', size: [140, 60], on: DEEP, draw: (s, x, y, k) => a.coral(s, x, y, k, '#c98be0', 'brain') },
  { name: 'coral tubes', size: [110, 120], on: DEEP, draw: (s, x, y, k) => a.coral(s, x, y, k, '#ffd25a', 'tubes') },
  { name: 'sailboat', size: [160, 160], on: SEA, draw: (s, x, y, k) => a.sailboat(s, x, y, k) },
  { name: 'tallShip', size: [390, 255], on: SEA, draw: (s, x, y, k) => a.tallShip(s, x, y, k) },
  { name: 'rowBoat', size: [190, 70], on: SAND, draw: (s, x, y, k) => a.rowBoat(s, x, y, k, '#5fbf7a') },
  { name: 'lighthouse', size: [120, 330], on: SKY, draw: (s, x, y, k) => a.lighthouse(s, x, y, k) },
  { name: 'lighthouse lit', size: [260, 330], on: NIGHT, draw: (s, x, y, k) => a.lighthouse(s, x, y, k, { beam: '#fff3a8' }) },
  { name: 'starfish', size: [90, 90], below: 0.5, on: SAND, draw: (s, x, y, k) => a.starfish(s, x, y, 36 * k, '#ff8a5b', 0.3) },
  { name: 'shell', size: [90, 60], on: SAND, draw: (s, x, y, k) => a.shell(s, x, y, 36 * k, '#ffc9d6') },
  { name: 'groundedRock', size: [200, 110], on: SAND, draw: (s, x, y, k) => a.groundedRock(s, x, y, 150 * k, 90 * k, '#b9b0a0') },
  { name: 'dinosaurPrint', size: [130, 100], below: 0.4, on: SAND, draw: (s, x, y, k) => a.dinosaurPrint(s, x, y, k, '#d9b67a', '#fbebc4') },
  { name: 'shadedCloud', size: [200, 90], on: SKY, draw: (s, x, y, k) => a.shadedCloud(s, x, y - 30 * k, k) },
  { name: 'pond', size: [220, 70], below: 0.5, draw: (s, x, y, k) => a.pond(s, x, y, 100 * k, 28 * k) },
  { name: 'iceberg', size: [220, 150], on: SEA, draw: (s, x, y, k) => a.iceberg(s, x, y, 200 * k, 140 * k) },
  { name: 'lilyPad', size: [120, 60], below: 0.5, on: SEA, draw: (s, x, y, k) => a.lilyPad(s, x, y, 50 * k, undefined, { flower: '#ffb3d1' }) },
  { name: 'bulrushes', size: [120, 160], on: SEA, draw: (s, x, y, k) => a.bulrushes(s, x, y, k) },

  { name: 'bareTree', size: [260, 280], draw: (s, x, y, k) => a.bareTree(s, x, y, 240 * k, undefined, { seed: 5 }) },
  { name: 'bareTree snow', size: [260, 280], on: SNOW, draw: (s, x, y, k) => a.bareTree(s, x, y, 240 * k, undefined, { seed: 9, snow: '#ffffff' }) },
  { name: 'farTree round', size: [80, 80], draw: (s, x, y, k) => a.farTree(s, x, y, 70 * k) },
  { name: 'farTree pine', size: [80, 80], draw: (s, x, y, k) => a.farTree(s, x, y, 70 * k, '#5fae7f', { kind: 'pine' }) },
  { name: 'farTree poplar', size: [80, 80], draw: (s, x, y, k) => a.farTree(s, x, y, 70 * k, undefined, { kind: 'poplar' }) },
  { name: 'acacia', size: [350, 255], on: SAND, draw: (s, x, y, k) => a.acacia(s, x, y, k) },
  { name: 'snowPine', size: [200, 260], on: SNOW, draw: (s, x, y, k) => a.snowPine(s, x, y, k) },
  { name: 'frond', size: [170, 90], draw: (s, x, y, k) => a.frond(s, x - 70 * k, y - 30 * k, 150 * k, -0.7) },
  { name: 'fern', size: [260, 170], draw: (s, x, y, k) => a.fern(s, x, y, k) },
  { name: 'bamboo', size: [170, 260], draw: (s, x, y, k) => a.bamboo(s, x, y, y - 255 * k, 18 * k, undefined, { lean: 14 * k }) },
  { name: 'liana', size: [90, 240], below: 1, draw: (s, x, y, k) => a.liana(s, [[x, y], [x + 14 * k, y + 60 * k], [x - 4 * k, y + 120 * k], [x + 10 * k, y + 180 * k], [x, y + 225 * k]], undefined, { width: 6 * k, leaf: 16 * k }) },
  { name: 'cactus', size: [170, 235], on: SAND, draw: (s, x, y, k) => a.cactus(s, x, y, k, undefined, { flower: '#ff7fb0' }) },
  { name: 'pricklyPear', size: [150, 180], on: SAND, draw: (s, x, y, k) => a.pricklyPear(s, x, y, k) },
  { name: 'grapes', size: [70, 100], below: 1, draw: (s, x, y, k) => a.grapes(s, x, y, k) },
  { name: 'toadstool', size: [140, 115], draw: (s, x, y, k) => a.toadstool(s, x, y, k, undefined, { lean: 8 }) },

  {
    name: 'land, clouds and weather',
    picture: s => {
      s.sky('#5f78a8', '#a9bcd9', '#e9eef6')
      a.sunFan(s, 900, 470)
      a.cloudRow(s, 110, 0, '#8f9bb5', '#76829e', 60, 90, 110, 18)
      a.lightning(s, 300, 170, 260)
      const far = a.land(s, a.rolling(440, 60), '#a9c9b8', { line: 0 })
      a.farTree(s, 600, a.heightAt(far, 600), 50)
      const near = a.land(s, a.ridge([[-20, 520], [400, 500], [900, 540], [1300, 510]]), '#7ccf5f')
      a.onLand(s, near, () => a.band(s, [[500, 740], [620, 600], [700, 500]], [[800, 740], [740, 600], [730, 500]], '#f3dfb0'))
      a.mist(s, 500, 40)
      a.fade(s, '#2f8f3f', 600, 720, 0, 0.2)
      a.rain(s, 160)
      a.clump(s, [[1080, 600, 50], [1140, 606, 44], [1020, 612, 36]], '#55b550')
      a.shadow(s, 400, 640, 90)
      a.stalks(s, 20, '#a5844f', { y: near })
      a.leaves(s, 40, ['#f08a2e', '#e2622e'], { y0: 560, flat: true })
      a.blades(s, 60, GREENS)
    },
  },
  {
    name: 'night sea',
    picture: s => {
      s.sky('#141a4a', '#2b3a78', '#5a6fb0')
      a.aurora(s, 260, 200, '#5fffc0')
      a.aurora(s, 220, 160, '#b08bff', { phase: 2, alpha: 0.5 })
      a.shine(s, 1000, 120, 160, '#ffe9a8')
      a.swell(s, 420, '#3f6fb0', { amp: 5, foam: 'rgba(255,255,255,0.4)' })
      a.swell(s, 500, '#3560a0', { amp: 8, length: 160, phase: 0.4 })
      a.swell(s, 600, '#2b5090', { amp: 12, length: 200, phase: 0.7 })
      a.shimmer(s, 60)
      a.tallShip(s, 400, 520, 0.7)
    },
  },
  {
    name: 'under the sea',
    picture: s => {
      s.sky('#5fc9f0', '#2f7fc0', '#1d4f8f')
      a.lightShafts(s, [[200, 60], [420, 90], [800, 50]])
      a.cracks(s, '#8fb8d9', { y0: 560 })
      for (const [i, x] of [80, 140, 1100, 1180].entries()) a.kelp(s, x, 740, 420 + 40 * i, undefined, { phase: i })
    },
  },
  { name: 'fieldStrips', picture: s => {
    const crops = ['#c99a62', '#9fdc7c', '#f3d96b', '#7fcf6a', '#d7b06f']
    a.fieldStrips(s, [-420, -120, 150, 420, 690, 960, 1230, 1500], 60, 400, crops, { lean: x => 0.7 * (640 - x), furrows: 5, line: 3, edge: '#7fbf6a' })
    a.fieldStrips(s, [-100, 210, 500, 800, 1080, 1360], 480, x => 600 + 9 * Math.sin(x / 130), crops, { lean: 60, line: 2 })
  } },
] satisfies Piece[]
