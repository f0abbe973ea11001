import { afterEach, expect, test, vi } from 'vitest'
import { makeCanvas } from '../../../app/code/core/canvas'
import { H, W } from '../../../app/code/core/config'
import {
  addBackdrops,
  BACKDROP_CATEGORIES,
  backdropById,
  backdropsIn,
  backdropThumb,
  paintBackdrop,
  renderBackdrop,
} from '../../../app/code/backdrops/library'
import { scene } from '../../../app/code/backdrops/painter'
import '../../../app/code/backdrops/packs'

const { ctx } = makeCanvas(W, H, { willReadFrequently: true })
const pixels = () => new Uint32Array(ctx.getImageData(0, 0, W, H).data.buffer)
/** Much faster than comparing a million numbers with `toEqual`. */
const same = (one: Uint32Array, other: Uint32Array) => one.every((pixel, i) => pixel === other[i])
const rgb = (x: number, y: number) => [...ctx.getImageData(x, y, 1, 1).data].slice(0, 3)

afterEach(() => {
  vi.restoreAllMocks()
  ctx.reset()
})

test('the picker finds the backgrounds by category and id', () => {
  expect(BACKDROP_CATEGORIES).toHaveLength(12)
  expect(backdropById('meadow')).toMatchObject({ name: 'Sunny meadow', cat: 'outdoors' })
  expect(backdropsIn('outdoors')).toContain(backdropById('meadow'))
  expect([backdropById('nowhere'), backdropsIn('nowhere')]).toEqual([null, []])
  backdropsIn('outdoors').length = 0
  expect(backdropsIn('outdoors')).not.toEqual([])
})

test('the first of two backgrounds with one id stays', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const draw = () => {}
  addBackdrops('sky', [
    { id: 'test-twice', name: 'First', draw },
    { id: 'test-twice', name: 'Second', draw },
  ])
  expect(backdropById('test-twice')?.name).toBe('First')
  expect(warn.mock.calls).toEqual([['Background "test-twice" is listed twice']])
})

test('an unknown id paints nothing', () => {
  expect([paintBackdrop(ctx, 'nowhere'), renderBackdrop('nowhere'), backdropThumb('nowhere')]).toEqual([
    false,
    null,
    null,
  ])
  expect(pixels().some(Boolean)).toBe(false)
})

test('a background covers the sheet whatever the settings, and leaves them alone', () => {
  paintBackdrop(ctx, 'forest')
  const plain = pixels()
  ctx.reset()
  ctx.translate(300, 200)
  ctx.rotate(1)
  ctx.globalAlpha = 0.2
  ctx.globalCompositeOperation = 'destination-out'
  ctx.filter = 'blur(4px)'
  ctx.lineCap = 'square'
  const before = ctx.getTransform().toString()
  expect(paintBackdrop(ctx, 'forest')).toBe(true)
  expect([
    ctx.getTransform().toString(),
    ctx.globalAlpha,
    ctx.globalCompositeOperation,
    ctx.filter,
    ctx.lineCap,
  ]).toEqual([before, 0.2, 'destination-out', 'blur(4px)', 'square'])
  expect(same(pixels(), plain)).toBe(true)
})

test('a drawing that fails half-way is reported and harms nothing else', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {})
  const mishap = new Error('out of paint')
  addBackdrops('sky', [
    {
      id: 'test-fails',
      name: 'Fails',
      draw: s => {
        s.rect(0, 0, 100, 100, '#ff0000')
        s.ctx.scale(3, 3)
        const corner = () => s.ctx.rect(0, 0, 10, 10)
        s.clip(corner, () =>
          s.clip(corner, () => {
            throw mishap
          }),
        )
      },
    },
  ])
  paintBackdrop(ctx, 'meadow')
  const meadow = pixels()
  expect(paintBackdrop(ctx, 'test-fails')).toBe(true)
  expect(error.mock.calls).toEqual([['Background "test-fails" could not be painted:', mishap]])
  expect([rgb(50, 50), rgb(600, 600)]).toEqual([
    [255, 0, 0],
    [255, 255, 255],
  ])
  ctx.fillRect(1000, 600, 50, 50)
  expect(rgb(1010, 610)).toEqual([0, 0, 0])
  paintBackdrop(ctx, 'meadow')
  expect(same(pixels(), meadow)).toBe(true)
})

test('a thumbnail is made once', () => {
  const thumb = backdropThumb('meadow')!
  expect([thumb.width, thumb.height]).toEqual([320, 180])
  expect(backdropThumb('meadow')).toBe(thumb)
  // The sun, a quarter as far from the corner.
  expect([...thumb.getContext('2d')!.getImageData(272, 32, 1, 1).data]).toEqual([255, 224, 102, 255])
})

test('stories find their places in the pictures', () => {
  // A bird on the oak's long branch is seen against the sky alone.
  const sky = makeCanvas(W, H)
  scene(sky.ctx).sky('#74caff', '#c4edff', '#f2fcec')
  const blue = sky.ctx.getImageData(440, 0, 200, H).data
  paintBackdrop(ctx, 'oak-glade')
  const seen = ctx.getImageData(440, 0, 200, H).data
  for (let i = 145 * 800; i < 226 * 800; i++) expect(Math.abs(seen[i] - blue[i])).toBeLessThan(3)
  expect(rgb(545, 262)).toEqual([141, 97, 64])

  // The race is run along the lane, and the field keeps its fence in every season.
  paintBackdrop(ctx, 'race-track')
  for (const x of [125, 500, 1000]) expect(rgb(x, 625)[0], `lane at ${x}`).toBeGreaterThan(225)
  for (const season of ['summer', 'autumn', 'winter']) {
    paintBackdrop(ctx, `${season}-field`)
    const [r, g, b] = rgb(540, 450)
    expect(r - b, `${season} fence post`).toBeGreaterThan(50)
    expect(g).toBeLessThan(r)
  }
})
