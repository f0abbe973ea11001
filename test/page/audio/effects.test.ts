// One sweep over every named sound. For a section or a sound alone: -t 'olden:' or -t swordClash.
import { beforeAll, expect, test } from 'vitest'
import { SFX_LIBRARY, SOUNDS, type SoundRecipe, sfxById } from '../../../app/code/audio/effects/registry'
import { noiseBuffer } from '../../../app/code/audio/blocks'
import '../../../app/code/audio/packs'
import { seeded } from '../../../app/code/core/chance'
import { RATE } from '../hear'

const START = 0.01

/** Every sound draws the same numbers, so a run is like the last one and a copy is like its original. */
function withFixedChance(build: () => void) {
  const { random } = Math
  Math.random = seeded(1)
  try {
    build()
  } finally {
    Math.random = random
  }
}

beforeAll(() => withFixedChance(() => noiseBuffer(new OfflineAudioContext(1, 1, RATE))))

async function listen({ len, fn }: SoundRecipe, pitch: number) {
  const ctx = new OfflineAudioContext(2, Math.ceil((len + 0.12) * RATE), RATE)
  withFixedChance(() => fn(ctx, ctx.destination, START, pitch))
  const sound = await ctx.startRendering()
  return [sound.getChannelData(0), sound.getChannelData(1)]
}

/** NaN if any sample is. */
function peakOf(channels: Float32Array[], from = 0) {
  let peak = 0
  for (const x of channels) for (let i = from; i < x.length; i++) peak = Math.max(peak, Math.abs(x[i]))
  return peak
}

const SLICE = 0.02 * RATE
const FLOOR = -50

/** How loud and how bright each side is in every slice, in decibels below the peak. */
function outlineOf(channels: Float32Array[], peak: number) {
  const outline: number[] = []
  const decibels = (sum: number) => Math.max(FLOOR, 10 * Math.log10(sum / SLICE / peak ** 2))
  for (let from = 1; from + SLICE <= channels[0].length; from += SLICE) {
    for (const x of channels) {
      let [level, edge] = [0, 0]
      for (let i = from; i < from + SLICE; i++) {
        level += x[i] ** 2
        edge += (x[i] - x[i - 1]) ** 2
      }
      // The steps between samples are small: raised so that those of a middling note count like its level.
      outline.push(decibels(level), decibels(100 * edge))
    }
  }
  return outline
}

/** The mean difference of two outlines in decibels, where either is heard. */
function difference(a: number[], b: number[]) {
  let [sum, count] = [0, 0]
  for (let i = 0; i < Math.max(a.length, b.length); i++) {
    const [x, y] = [a[i] ?? FLOOR, b[i] ?? FLOOR]
    sum += Math.abs(x - y)
    if (x > FLOOR || y > FLOOR) count++
  }
  return sum / count
}

const outlines = new Map<string, number[]>()

for (const [id, recipe] of SOUNDS) {
  const name = `${sfxById(id)?.cat ?? 'studio'}: ${id} is heard, dies away, and is like no other`
  // Each rendering has a thread of its own, so several sounds are tried side by side.
  test.concurrent(name, async ({ expect }) => {
    const takesPitch = recipe.fn.length > 3
    for (const pitch of takesPitch ? [1, 0.7, 2] : [1]) {
      const sound = await listen(recipe, pitch)
      const peak = peakOf(sound)
      expect(peak, `the peak at pitch ${pitch}`).toBeGreaterThan(pitch === 1 ? 0.02 : 0.005)
      expect(peak, `the peak at pitch ${pitch}`).toBeLessThan(4)
      const rest = peakOf(sound, Math.ceil((START + recipe.len) * RATE))
      expect(rest / peak, `what is left after its length at pitch ${pitch}`).toBeLessThan(0.03)
      if (pitch !== 1) continue

      const outline = outlineOf(sound, peak)
      const alike = [...outlines].filter(([, other]) => difference(outline, other) < 0.5)
      outlines.set(id, outline)
      expect(
        alike.map(([other]) => other),
        'sounds just like it',
      ).toEqual([])
    }
  })
}

test('every icon is one picture, which it would not be if it lost its invisible joiner', () => {
  const pictures = (icon: string) => [...new Intl.Segmenter().segment(icon)].length
  expect(SFX_LIBRARY.filter(({ icon }) => pictures(icon) !== 1)).toEqual([])
})
