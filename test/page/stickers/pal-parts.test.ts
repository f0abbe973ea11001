// The box of animal parts on plain animals: the lists put any of them on any build.
import { expect, test } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { pen } from '../../../app/code/stickers/kit'
import '../../../app/code/stickers/toons/pals/parts'
import {
  drawToon,
  PARTS,
  type PartChoice,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
} from '../../../app/code/stickers/toons/rig'
import { boxOf, fingerprint, GREEN, greenOn } from '../pictures'

type Wearing = Partial<ToonSpec>

const { canvas, ctx } = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })

function picture(wearing: Wearing, look = '') {
  ctx.reset()
  drawToon(ctx, { id: 'animal', name: 'Animal', fur: '#e0a05a', ...wearing }, look)
  return canvas
}

const printOf = (wearing: Wearing, look = '') => fingerprint(picture(wearing, look))

const own = (table: Map<string, unknown>) => [...table.keys()].filter(name => name.startsWith('pal-'))

const STYLES: [type: string, option: string, words: string[]][] = [
  ['pal-horns', 'style', ['bull', 'goat', 'dragon', 'nub', 'ram']],
  ['pal-tusks', 'style', ['elephant', 'mammoth', 'boar', 'sabre']],
  ['pal-wings', 'style', ['skin', 'sail', 'butterfly', 'bee', 'cases']],
  ['pal-antlers', 'style', ['moose']],
  ['pal-nosehorn', 'style', ['tri']],
  ['pal-spines', 'shape', ['plate']],
  ['pal-collar', 'tag', ['bell', 'none']],
]

const EXTRAS: PartChoice[] = [
  ...own(PARTS.extra).map(type => ({ type })),
  ...STYLES.flatMap(([type, option, words]) => words.map(word => ({ type, [option]: word }))),
]

const TAILS: PartChoice[] = [
  ...[...PARTS.tail.keys()].map(type => ({ type })),
  { type: 'dino', club: '#8a6a3a', spikes: '#ff8a3d' },
  { type: 'fan', reach: 196, count: 11 },
]

const WORN: Wearing[] = [
  ...[...PARTS.ears.keys()].map(type => ({ ears: { type } })),
  ...TAILS.map(tail => ({ tail })),
  ...EXTRAS.map(extra => ({ extras: [extra] })),
  ...own(PARTS.hat).map(hat => ({ hat })),
]

const IN_BOTH_PAWS: Wearing[] = own(PARTS.held).map(thing => ({ held: { l: thing, r: thing } }))

const titled = (list: Wearing[]) => list.map(wearing => [JSON.stringify(wearing), wearing] as const)

test.each(titled([...WORN, ...IN_BOTH_PAWS]))('%s stays on a big animal’s sheet', (_, wearing) => {
  for (const look of ['run1', 'run2', 'sleep', ...(wearing.held ? ['cheer', 'point', 'surprised'] : [])]) {
    const [left, top, right, bottom] = boxOf(picture({ ...wearing, build: 'big' }, look))!
    expect(Math.min(left, top, SHEET_W - right, SHEET_H - bottom), look).toBeGreaterThan(0)
  }
})

test.each(titled([...IN_BOTH_PAWS, ...own(PARTS.hat).map(hat => ({ hat }))]))(
  '%s leaves eyes and brows free',
  (_, wearing) => {
    for (const build of ['tiny', 'pal', 'big', 'slim'] as const)
      for (const look of wearing.held ? ['', 'cheer', 'scared', 'think'] : ['sad']) {
        const bare = { build, face: { eyeColor: GREEN } }
        const shown = greenOn(picture({ ...bare, ...wearing }, look)) / greenOn(picture(bare, look))
        expect(shown, `${build} ${look}`).toBeGreaterThan(0.93)
      }
  },
)

test.each(STYLES)(
  '%s has a picture for each %s, and its usual one for any other word',
  (type, option, words) => {
    const prints = [undefined, ...words].map(word => printOf({ extras: [{ type, [option]: word }] }))
    expect(new Set(prints).size).toBe(words.length + 1)
    expect(printOf({ extras: [{ type, [option]: 'constructor' }] })).toBe(prints[0])
  },
)

test.each([...PARTS.muzzle.keys()].filter(type => type !== 'none'))('the muzzle %s opens to talk', type => {
  const [shut, talking] = (['smile', 'talk'] as const).map(mouth => {
    ctx.reset()
    const spec = { id: 'animal', name: 'Animal', fur: '#e0a05a', muzzle: { type } }
    const head = { x: 170, y: 200, rx: 72, ry: 62 }
    expect(PARTS.muzzle.get(type)!(pen(ctx), head, spec, { eyes: 'open', mouth })).toBe(true)
    return fingerprint(canvas)
  })
  expect(talking).not.toBe(shut)
})

test.each<[string, (value?: number) => Wearing]>([
  ['a horn’s lean', lean => ({ extras: [{ type: 'pal-unicorn', lean }] })],
  ['the first spine’s angle', from => ({ extras: [{ type: 'pal-spines', from }] })],
  ['the first ring’s place', from => ({ marks: [{ type: 'rings', from }] })],
])('%s may be 0', (_, wearing) => expect(printOf(wearing(0))).not.toBe(printOf(wearing())))

test('legs grow out of a bare body, but not out of a shirt', () => {
  const hem = makeCanvas(12, 12, { willReadFrequently: true })
  const [bare, dressed] = [undefined, { top: GREEN }].map(outfit => {
    hem.ctx.drawImage(picture({ fur: GREEN, outfit }), -142, -383)
    return greenOn(hem.canvas)
  })
  expect(bare).toBe(144)
  expect(dressed).toBeLessThan(100)
})

test('whoever has nothing but spread wings lifts them to cheer', () => {
  const bat: Wearing = {
    arms: { type: 'spread' },
    extras: [{ type: 'pal-wings', style: 'skin', color: GREEN }],
  }
  const above = makeCanvas(SHEET_W, 250, { willReadFrequently: true })
  const [plain, cheering] = ['', 'cheer'].map(look => {
    above.ctx.reset()
    above.ctx.drawImage(picture(bat, look), 0, 0)
    return greenOn(above.canvas)
  })
  expect(cheering).toBeGreaterThan(plain + 1000)
})

test('what grows behind the head tips with it', () => {
  const [sitting, asleep] = ['sit', 'sleep'].map(look => {
    const tip = makeCanvas(SHEET_W / 2, SHEET_H, { willReadFrequently: true })
    tip.ctx.drawImage(picture({ extras: [{ type: 'pal-horns', style: 'bull', size: 1.4 }] }, look), 0, 0)
    return boxOf(tip.canvas)![1]
  })
  expect(asleep).toBeLessThan(sitting - 8)
})

test('a lifted crown shows a frog’s eyes', () => {
  const frog = { face: { eyeSize: 0, eyeY: -50, eyeGap: 36, eyeColor: GREEN }, extras: ['pal-popeyes'] }
  const crowned = greenOn(picture({ ...frog, hat: { type: 'crown', lift: 24 } }))
  expect(crowned / greenOn(picture(frog))).toBeGreaterThan(0.95)
})

test('a head turned aside raises its brow towards the beak when sad, and lowers it when angry', () => {
  const bird = {
    face: { eyeSize: 0, eyeGap: 20, eyeColor: GREEN },
    extras: [{ type: 'pal-popeyes', lone: true }],
  }
  const green = 0xff00d000
  const [sad, angry] = ['sad', 'angry'].map(look => {
    picture(bird, look)
    const { buffer } = ctx.getImageData(0, 0, SHEET_W, SHEET_H).data
    return new Uint32Array(buffer).indexOf(green) % SHEET_W // where the brow is highest
  })
  expect(sad).toBeGreaterThan(angry + 10)
})

test('pale cheeks leave a raccoon its patches', () => {
  const marks = [{ type: 'eyes', color: GREEN }]
  const masked = greenOn(picture({ marks, muzzle: { type: 'mask' } }))
  expect(masked / greenOn(picture({ marks }))).toBeGreaterThan(0.9)
})

test('a waving arm leaves collar and belly whole', () => {
  const collar: Wearing = { extras: [{ type: 'pal-collar', color: GREEN }] }
  const belly: Wearing = { build: 'tiny', belly: GREEN }
  for (const wearing of [collar, belly])
    expect(greenOn(picture(wearing, 'wave'))).toBeGreaterThan(0.97 * greenOn(picture(wearing)))
})
