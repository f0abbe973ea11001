// The movies behind film.test.ts, made and exported in a page.
import { initAudio } from '../../app/code/audio/engine'
import { makeClip, setBuffer } from '../../app/code/audio/clips'
import { H, W } from '../../app/code/core/config'
import { exportGif, exportVideo } from '../../app/code/export/exporters'
import { Frame, Movie } from '../../app/code/model/movie'

const SAMPLE_RATE = 48000

/** Frames of one colour each, given with how long they are held. */
function flipbook(frames: [color: number, hold: number][]) {
  const movie = new Movie()
  const [{ bgId }] = movie.frames
  movie.frames = frames.map(([color, hold]) => {
    const frame = Object.assign(new Frame(bgId), { hold })
    frame.cel.set(Uint32Array.of(W * H, color))
    return frame
  })
  return movie
}

const [RED, GREEN, BLUE, YELLOW, BLACK, WHITE] = [
  0xff0000ff, 0xff00ff00, 0xffff0000, 0xff00ffff, 0xff000000, 0xffffffff,
]

/** A white picture and a click together, at each of these times. */
function flashing(flashes: number[]) {
  const frames: [number, number][] = []
  let now = 0
  const until = (seconds: number, color: number) => {
    // A frame is held for 96 ticks at most.
    for (let left = Math.round(seconds * 24) - now; left > 0; left -= 96)
      frames.push([color, Math.min(left, 96)])
    now = Math.round(seconds * 24)
  }
  const dur = Math.max(...flashes) + 2
  const clicks = new AudioBuffer({ length: SAMPLE_RATE * dur, sampleRate: SAMPLE_RATE })
  for (const at of flashes) {
    until(at, BLACK)
    until(at + 1 / 24, WHITE)
    const samples = clicks.getChannelData(0).subarray(at * SAMPLE_RATE)
    for (let i = 0; i < 480; i++) samples[i] = i % 8 < 4 ? 0.8 : -0.8
  }
  until(dur, BLACK)
  const movie = flipbook(frames)
  movie.fps = 24
  movie.clips = [makeClip({ track: 'music', kind: 'file', ref: 'clicks', name: '', dur, gain: 1 })]
  setBuffer('file:clicks', clicks)
  return movie
}

const MOVIES = {
  six: () =>
    flipbook([
      [RED, 1],
      [GREEN, 2],
      [BLUE, 3],
      [YELLOW, 1],
      [BLACK, 4],
      [WHITE, 1],
    ]),

  /** A flipbook that would stay on its last frame in a longer movie. */
  unlooped: () =>
    Object.assign(
      flipbook([
        [RED, 1],
        [GREEN, 2],
      ]),
      { fps: 24, loopFlip: false },
    ),

  click: () => flashing([2]),
  short: () => flashing([1]),
  flashes: () => flashing([2, 60, 600]),
}

/** The exported file, in the form in which it can leave the page. */
export async function film(name: keyof typeof MOVIES, kind: 'video' | 'webm' | 'gif') {
  initAudio()
  if (kind === 'webm') {
    const ask = VideoEncoder.isConfigSupported.bind(VideoEncoder)
    VideoEncoder.isConfigSupported = async config =>
      config.codec.startsWith('avc') ? { supported: false } : ask(config)
  }
  const { bytes, ext } = (await (kind === 'gif' ? exportGif : exportVideo)(MOVIES[name](), () => {}))!
  const reader = new FileReader()
  const read = new Promise(done => reader.addEventListener('load', done))
  reader.readAsDataURL(new Blob([bytes as BlobPart]))
  await read
  return { ext, data: (reader.result as string).split(',')[1] }
}
