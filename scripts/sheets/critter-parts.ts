// What animals are put together from: faces in every mood, beaks, and the parts of birds, fish and beasts.
import type { Point } from '../../app/code/core/points'
import { drawBird } from '../../app/code/stickers/critters/bird'
import { HEAD_MARKS, MARKS } from '../../app/code/stickers/critters/bird/marks'
import type { Bird } from '../../app/code/stickers/critters/bird/settings'
import { TAILS } from '../../app/code/stickers/critters/bird/tails'
import { drawFish } from '../../app/code/stickers/critters/fish'
import { SHAPES } from '../../app/code/stickers/critters/fish/body'
import { DORSALS, TAILS as FISH_TAILS } from '../../app/code/stickers/critters/fish/fins'
import { MARKS as FISH_MARKS } from '../../app/code/stickers/critters/fish/marks'
import type { Fish } from '../../app/code/stickers/critters/fish/settings'
import * as kit from '../../app/code/stickers/critters/kit'
import { type Pen, pen } from '../../app/code/stickers/kit'
import { FOUR_LEGS } from './critter-parts/four-legs'
import type { SheetItem, SheetSource } from './sources'

const [PALE, DARK, FEATHERS] = ['#e8c170', '#3d3a4e', '#5fa8d8']
const R = 34
const EYE: Point = [-0.3 * R, -0.14 * R]

const item = (name: string, draw: (g: Pen) => void): SheetItem => ({
  name,
  draw(ctx) {
    ctx.translate(120, 110)
    draw(pen(ctx))
  },
})

const namesOf = <Name extends string>(table: Record<Name, unknown>) => Object.keys(table) as Name[]

function piece(g: Pen, shapes: kit.Shapes, marks: () => void = () => {}) {
  kit.paintMerged(g, shapes)
  kit.inside(g, shapes, marks)
}

function faces(g: Pen, fur: string, look: string) {
  const pose = kit.poseFor(look)
  const line = kit.isDark(fur) ? '#ffffff' : undefined
  piece(g, [kit.oval(-50, -30, 56, 50, fur)])
  kit.drawFace(g, -50, -34, 20, 1.1, pose, { eye: { white: line, line }, line, blush: kit.canBlush(fur) })
  piece(g, [kit.oval(60, 44, 42, 40, fur)])
  kit.sideEye(g, 52, 36, 1.2, pose, fur)
  kit.sideMouth(g, 25, 60, 0.8, pose.mouth, line)
  if (pose.zzz) kit.drawZzz(g, 60, -30)
}

function birdHead(g: Pen, beak: kit.Beak & { len: number }, open: number, marks?: () => void) {
  piece(g, [kit.oval(0, 0, R, R, FEATHERS)], marks)
  kit.drawBeak(g, R, beak, open)
  kit.drawEye(g, ...EYE, 1.1)
}

const BEAKS: (kit.Beak & { len: number })[] = [
  { type: 'cone', len: 24 },
  { type: 'hook', len: 30, deep: 0.9 },
  { type: 'flat', len: 34, deep: 0.9 },
  { type: 'huge', len: 78, deep: 1, color: '#ff9a1f', tip: DARK, tipSize: 0.22, drop: 0.2 },
  { type: 'puffin', len: 34, deep: 0.9, bands: ['#5a6a8a', '#ffd23f', '#ff5a3c'] },
  { type: 'bent', len: 60, deep: 0.74, color: '#f6ecd0', tip: DARK, tipSize: 0.5 },
  { type: 'pouch', len: 96, deep: 0.9 },
]

const TAIL_LENGTHS = {
  fan: 56,
  long: 130,
  fork: 84,
  plume: 84,
  train: 190,
  wheel: 100,
  tuft: 40,
  stub: 34,
  flame: 120,
}

function bird(name: string, settings: kit.Change<Bird>, look = '') {
  const draw = (g: Pen) => drawBird(g, { plan: 'bird', fur: FEATHERS, ...settings }, look)
  return item(`bird ${name} ${look}`, g =>
    g.at(-216, look.startsWith('fly') ? -130 : -200, () => draw(g), { s: 0.7 }),
  )
}

function fish(name: string, settings: kit.Change<Fish>, look = '') {
  const draw = (g: Pen) => drawFish(g, { plan: 'fish', fur: FEATHERS, ...settings }, look)
  return item(`fish ${name} ${look}`, g => g.at(-156, -125, () => draw(g), { s: 0.56 }))
}

const birdParts = () => [
  bird('comb, wattle, thighs', { comb: {}, wattle: {}, legs: { thigh: true } }),
  bird('tufts, no wing', { tufts: {}, wing: { none: true } }),
  bird('swept crest', { crest: { color: PALE } }),
  bird('fan crest', { crest: { type: 'fan', dots: PALE } }),
  bird('horn crest', { crest: { type: 'horn', color: PALE }, head: { long: 1.15 } }),
  bird('neck, ring, webs', { neck: { len: 70, bend: 0.2, ring: '#ffffff' }, legs: { foot: 'web' } }, 'walk1'),
  bird('flightless', { fly: false }, 'surprised'),
  ...['', 'surprised', 'fly1', 'fly2'].map(look =>
    bird('wing', { wing: { tip: DARK, bar: '#ffffff' } }, look),
  ),
  ...['surprised', 'fly1', 'fly2'].map(look => bird('skin wing', { wing: { type: 'skin' } }, look)),
]

const fishParts = () => [
  ...namesOf(SHAPES).map(shape => fish(`body ${shape}`, { body: { shape } })),
  ...namesOf(FISH_TAILS).map(type => fish(`tail ${type}`, { tail: { type, tip: PALE } })),
  ...namesOf(DORSALS).map(type =>
    fish(`dorsal ${type}`, { dorsal: { type, to: 0.56, high: 48, tip: PALE } }),
  ),
  ...namesOf(FISH_MARKS).map(type => fish(`mark ${type}`, { marks: [{ type }] })),
  fish('wave', { body: { len: 280, deep: 52, shape: 'long', wave: 17 }, tail: { type: 'none' } }),
  fish('beak, grooves', { beak: {}, grooves: true, gill: false }),
  fish('bill', { bill: {}, at: [24] }),
  fish('tusk', { tusk: { len: 90 }, at: [24] }),
  fish('lure, barbels', { lure: {}, barbels: true }),
  fish('spikes', { spikes: {}, dorsal: { type: 'none' } }),
  fish('spout', { spout: {} }, 'talk'),
  ...['', 'happy', 'angry'].flatMap(look => [
    fish('teeth', { teeth: true, fur: DARK }, look),
    fish('shark mouth', { mouth: 'shark', gills: true }, look),
  ]),
]

export default {
  width: 240,
  height: 220,
  columns: 7,
  background: '#cfe8ff',
  items: () => [
    ...[PALE, DARK].flatMap(fur =>
      ['', ...kit.FACES].map(look => item(`face ${look}`, g => faces(g, fur, look))),
    ),
    ...BEAKS.map(beak =>
      item(`beak ${beak.type}`, g => {
        g.at(40, -56, () => birdHead(g, beak, 0))
        g.at(40, 36, () => birdHead(g, beak, kit.BEAK_OPEN.talk))
      }),
    ),
    ...namesOf(HEAD_MARKS).map(type =>
      item(`head mark ${type}`, g => birdHead(g, BEAKS[0], 0, () => HEAD_MARKS[type](g, R, { type }, EYE))),
    ),
    ...namesOf(MARKS).map(type =>
      item(`mark ${type}`, g =>
        piece(g, [kit.oval(0, 0, 60, 43, FEATHERS)], () => MARKS[type](g, 120, 86, { type })),
      ),
    ),
    ...namesOf(TAILS).map(type => {
      const len = TAIL_LENGTHS[type]
      const tail = { type, len, tip: '#ffffff', bars: DARK }
      return item(`tail ${type}`, g =>
        g.at(type === 'wheel' ? 0 : -len / 2, 20, () => TAILS[type].draw(g, len, '#2fa86a', tail)),
      )
    }),
    ...birdParts(),
    ...fishParts(),
    ...FOUR_LEGS.map(part => item(...part)),
  ],
} satisfies SheetSource
