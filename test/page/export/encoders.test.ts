import { CustomVideoEncoder, registerEncoder } from 'mediabunny'
import { afterEach, expect, test, vi } from 'vitest'
import { makeClip, setBuffer } from '../../../app/code/audio/clips'
import { exportVideo } from '../../../app/code/export/exporters'
import { Movie } from '../../../app/code/model/movie'

const canFilm = VideoEncoder.isConfigSupported.bind(VideoEncoder)
const canRecord = AudioEncoder.isConfigSupported.bind(AudioEncoder)
const nameOf = ({ codec, hardwareAcceleration }: VideoEncoderConfig) =>
  `${codec.split('.')[0]} ${hardwareAcceleration}`

afterEach(() => void vi.restoreAllMocks())

test.each([
  ['has every encoder', /^$/, 'mp4', 'avc1 prefer-software'],
  ['makes MP4 only with the graphics card', /avc1 prefer-software/, 'mp4', 'avc1 no-preference'],
  ['makes no MP4', /avc1/, 'webm', 'vp09 prefer-software'],
  ['makes WebM only with the graphics card', /avc1|vp09 prefer-software/, 'webm', 'vp09 no-preference'],
])('a film where the browser %s', async (_, lacks, kind, encoder) => {
  // The browser's answers are remembered until another encoder joins.
  abstract class Idle extends CustomVideoEncoder {}
  registerEncoder(Idle)
  vi.spyOn(VideoEncoder, 'isConfigSupported').mockImplementation(async config =>
    lacks.test(nameOf(config)) ? { supported: false } : canFilm(config),
  )
  // The system says that it can make the sound of MP4, too.
  vi.spyOn(AudioEncoder, 'isConfigSupported').mockImplementation(async config =>
    config.codec.startsWith('mp4a') ? { supported: true } : canRecord(config),
  )
  const filming = vi.spyOn(VideoEncoder.prototype, 'configure')
  const recording = vi.spyOn(AudioEncoder.prototype, 'configure')

  const movie = new Movie()
  movie.clips = [makeClip({ track: 'voice', kind: 'caption', ref: 'cap1', name: '', dur: 0.05 })]
  setBuffer('caption:cap1', new AudioBuffer({ length: 2400, sampleRate: 48000 }))
  const { ext } = (await exportVideo(movie, () => {}))!
  expect([ext, ...filming.mock.calls.map(([config]) => nameOf(config))]).toEqual([kind, encoder])
  // The studio's own encoder makes the sound all the same.
  expect(recording.mock.calls.some(([{ codec }]) => codec.startsWith('mp4a'))).toBe(false)
})
