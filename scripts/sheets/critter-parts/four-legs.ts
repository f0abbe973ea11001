// Every part that a four-legged animal can have, each on a plain head or a plain body.
import { GROUND, mix, paintMerged, poseFor } from '../../../app/code/stickers/critters/kit'
import { BASE, drawQuad, quadLooks } from '../../../app/code/stickers/critters/quad'
import { BACKS } from '../../../app/code/stickers/critters/quad/backs'
import { BADGES } from '../../../app/code/stickers/critters/quad/badges'
import { headOn } from '../../../app/code/stickers/critters/quad/head'
import { EARS } from '../../../app/code/stickers/critters/quad/head/ears'
import { ANTLERS, HORNS } from '../../../app/code/stickers/critters/quad/head/horns'
import { HEAD_MARKS } from '../../../app/code/stickers/critters/quad/head/marks'
import { PORTRAITS } from '../../../app/code/stickers/critters/quad/head/portraits'
import { MARKS } from '../../../app/code/stickers/critters/quad/marks'
import type { Quad, QuadSettings } from '../../../app/code/stickers/critters/quad/settings'
import { TAILS } from '../../../app/code/stickers/critters/quad/tails'
import * as family from '../../../app/code/stickers/critters/species/families'
import type { Pen } from '../../../app/code/stickers/kit'

const { DOG, ELEPHANT, HORSE, LIZARD } = family
const [RED, BLUE, DARK] = ['#e8383a', '#3f6bd8', '#3d3a4e']

/** A name, and a drawing about the middle of its cell. */
type Part = [name: string, draw: (g: Pen) => void]

const head = (name: string, settings: QuadSettings, look = ''): Part => [
  `quad head ${name}`,
  g => {
    const spec = mix<Quad>(BASE, settings, { neck: { blend: false } })
    const place = { N0: [0, 0], HC: [10, 40], nb: 0, nh: 0, R: spec.head.r, headRot: 0 } as const
    const { shapes, finish } = headOn(g, spec, 1, poseFor(look), place)
    paintMerged(g, shapes)
    finish()
  },
]

const body = (name: string, settings: QuadSettings, base = DOG, look = ''): Part => [
  `quad ${name}`,
  g => g.at(-170, 100 - 0.52 * GROUND, () => drawQuad(g, mix(base, settings), look), { s: 0.52 }),
]

const each = <Name extends string>(table: Record<Name, unknown>, part: (name: Name) => Part) =>
  (Object.keys(table) as Name[]).map(part)

const FEATURES: Record<string, QuadSettings['head']> = {
  'pink nose, whiskers': { nose: 'pink', whiskers: true },
  'nostril, ring': { nose: 'nostril', ring: true, muzzle: { tip: '#ffb3c1' } },
  'pig, tusk': { nose: 'pig', tusk: {} },
  'muzzle, buck': { muzzle: { color: '#fff0c9' }, buck: true },
  'teeth, bump': { teeth: true, bump: true, muzzle: { len: 56 }, eye: { at: [0, -0.6] } },
  fang: { fang: {} },
  beak: { beak: { type: 'hook', deep: 0.8 }, nose: 'none', mouth: false, muzzle: { len: 4, r1: 0.3 } },
  'ruff, dewlap': { ruff: { color: '#ffffff' }, dewlap: RED },
  crest: { crest: { color: BLUE } },
  'tuft, beard': { tuft: { color: '#ffffff' }, beard: true },
  'frill, horns': { frill: {}, noseHorn: { second: true }, browHorn: {}, muzzle: { len: 56 } },
  'forelock, plume, bridle': { forelock: DARK, plume: RED, bridle: true, muzzle: { len: 50, drop: 45 } },
  fire: { breath: { size: 0.5 }, muzzle: { len: 20 } },
  frost: { breath: { type: 'frost', size: 0.5 }, muzzle: { len: 20 } },
}

const FEET = { paw: 0, hoof: 0, pad: 0, claw: 0, long: 0, hand: 0, spade: 0 }
const BIPED: QuadSettings = {
  stance: 'biped',
  sit: null,
  legs: { len: 80, foot: 'long', claws: true },
  neck: { ang: 46 },
}

export const FOUR_LEGS: Part[] = [
  ...each(EARS, type => head(`ears ${type}`, { ears: { type, tip: type === 'point' ? DARK : undefined } })),
  ...each({ ...HORNS, ...ANTLERS, moose: 0 }, type => head(`horns ${type}`, { horns: { type } })),
  ...each(HEAD_MARKS, type => head(`mark ${type}`, { head: { marks: [{ type }] } })),
  ...each(FEATURES, name => head(name, { head: FEATURES[name] })),
  ...each(FEATURES, name => head(`${name} talk`, { head: FEATURES[name] }, 'talk')),
  head('ear tassels', { ears: { type: 'point', tassel: true } }),
  ...each(PORTRAITS, type => head(`facing ${type}`, { head: { r: 40, facing: { type, color: '#fff0c9' } } })),
  head('lion', { mane: { type: 'lion' } }),
  ...['', 'talk', 'sleep'].map(look => body(`trunk ${look}`, {}, ELEPHANT, look)),

  ...quadLooks({}).map(look => body(`look ${look}`, {}, DOG, look)),
  ...['', 'walk1', 'run1', 'sit', 'sleep'].map(look => body(`biped ${look}`, BIPED, LIZARD, look)),
  ...each(FEET, foot =>
    body(`foot ${foot}`, { legs: { foot, w: 24, footColor: foot === 'spade' ? '#ffb3cf' : undefined } }),
  ),
  body('socks, poms', { legs: { sock: { color: '#ffffff' }, pom: { color: '#ffffff' } } }),
  body('leg rings', { legs: { rings: {} } }),
  body('haunch', { legs: { haunch: true } }),
  body('sagging neck', { neck: { len: 120, sag: 0.3, blend: true } }),
  body('legs under', { legs: { under: true } }),
  body('eight legs', { legs: { pairs: 2, gap: 26 } }, HORSE),

  ...each(TAILS, type => body(`tail ${type}`, { tail: { type, tip: {} } })),
  body('tail rings', { tail: { type: 'cat', rings: {} } }),
  body('thick tail, club, rings', { tail: { len: 110, club: true, rings: {} } }, LIZARD),
  body('thick tail, arrow, spikes', { tail: { len: 110, arrow: RED, spikes: true } }, LIZARD),

  ...each(MARKS, type => body(`mark ${type}`, { marks: [{ type }] })),
  ...each(BACKS, type => body(`back ${type}`, { back: { type }, tail: { len: 110 } }, LIZARD)),
  body('humps', {
    body: {
      humps: [
        [0.3, 30],
        [0.74, 30],
      ],
    },
  }),
  body('wool', { wool: { neck: true } }),
  body('shag', { shag: {} }),
  body('mane horse', {}, HORSE),
  body('mane short', { mane: { type: 'short' } }, HORSE),
  body('shell', { shell: { rim: '#d9a05e' } }),
  body('shell bands', { shell: { bands: 6 } }),
  body('spines', { spines: {} }),
  ...(['feather', 'bat'] as const).flatMap(type =>
    ['', 'fly2'].map(look => body(`wings ${type} ${look}`, { wings: { type } }, DOG, look)),
  ),
  body('extra heads', {
    neck: { len: 80 },
    heads: [
      { ang: 90, len: 110, bend: 0.1 },
      { ang: -12, front: true },
    ],
  }),

  body('collar', { extras: [{ type: 'collar', studs: '#ffffff' }] }),
  body('collar, chain', { extras: [{ type: 'collar', chain: true }] }),
  body('collar, barrel', { extras: [{ type: 'collar', barrel: true }] }),
  body('udder', { extras: ['udder'] }, family.COW),
  body('saddle, reins', { head: { bridle: true }, extras: [{ type: 'saddle', cloth: BLUE }] }, HORSE),
  body('baskets', { extras: [{ type: 'baskets', cloth: RED }] }, HORSE),
  body('cloth', { extras: [{ type: 'cloth', color2: RED, badge: 'fleur' }] }, HORSE),
  ...each(BADGES, badge => [
    `quad badge ${badge}`,
    g => g.at(0, 0, () => BADGES[badge](g, 28, '#ffd23f'), { s: 2.5 }),
  ]),
]
