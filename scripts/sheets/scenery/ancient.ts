// Scenery of Rome, Greece and Troy.
import * as a from '../../../app/code/backdrops/scenery/ancient'
import type { Piece } from '../scenery'

const SKY = '#8fd0ff'
const SAND = '#f2dcae'
const NIGHT = '#2a2f66'

export default [
  { name: 'pillar', size: [70, 265], on: SKY, draw: (s, x, y, k) => a.pillar(s, x, y, 40 * k, 260 * k) },
  { name: 'pillar ionic', size: [80, 265], on: SKY, draw: (s, x, y, k) => a.pillar(s, x, y, 44 * k, 260 * k, undefined, { kind: 'ionic' }) },
  { name: 'pillar leafy', size: [80, 265], on: SKY, draw: (s, x, y, k) => a.pillar(s, x, y, 44 * k, 260 * k, undefined, { kind: 'leafy', flutes: 5 }) },
  { name: 'pillar red and gold', size: [80, 265], on: SAND, draw: (s, x, y, k) => a.pillar(s, x, y, 44 * k, 260 * k, '#b8564b', { kind: 'leafy', cap: '#e9b949', flutes: 0 }) },
  { name: 'temple', size: [330, 250], on: SKY, draw: (s, x, y, k) => a.temple(s, x, y, 300 * k, 240 * k) },
  { name: 'temple painted', size: [330, 250], on: SKY, draw: (s, x, y, k) => a.temple(s, x, y, 300 * k, 240 * k, { kind: 'ionic', panel: '#7fa8d9', columns: 4 }) },
  { name: 'pierced', size: [260, 170], on: SKY, draw: (s, x, y, k) => a.pierced(s,
    c => c.rect(x - 120 * k, y - 160 * k, 240 * k, 160 * k),
    c => { for (const dx of [-80, 0, 80]) a.archPath(c, x + dx * k, y, 56 * k, (dx ? 90 : 120) * k) },
    '#f1e6d2', { depth: 7 * k }) },
  { name: 'tileRoof', size: [260, 90], on: SKY, draw: (s, x, y, k) => a.tileRoof(s, x - 120 * k, y - 86 * k, 240 * k, 70 * k, undefined, { gap: 22 * k, slope: 20 * k }) },
  { name: 'meander', size: [240, 40], on: SAND, draw: (s, x, y, k) => a.meander(s, x - 110 * k, x + 110 * k, y - 34 * k, 8 * k, '#4f6f9f', 4 * k) },
  { name: 'brazier', size: [200, 230], on: NIGHT, draw: (s, x, y, k) => a.brazier(s, x, y, k) },
  { name: 'potTree', size: [130, 200], on: SAND, draw: (s, x, y, k) => a.potTree(s, x, y, k) },
  { name: 'cypress', size: [80, 260], draw: (s, x, y, k) => a.cypress(s, x, y, 250 * k) },
  { name: 'umbrellaPine', size: [300, 280], on: SAND, draw: (s, x, y, k) => a.umbrellaPine(s, x, y, k) },
  { name: 'oliveTree', size: [240, 220], on: SAND, draw: (s, x, y, k) => a.oliveTree(s, x, y, k, { fruit: true }) },
] satisfies Piece[]
