// Making films and GIFs, and playing a crowded stage.
import { initActors } from '../../app/code/anim/actors'
import { initPlayer, play, stop } from '../../app/code/anim/player'
import { makeClip, setBuffer } from '../../app/code/audio/clips'
import { initAudio } from '../../app/code/audio/engine'
import { on } from '../../app/code/core/bus'
import { H, W } from '../../app/code/core/config'
import { state } from '../../app/code/core/state'
import { makeCanvas, rand, TAU } from '../../app/code/core/util'
import { exportGif, exportVideo } from '../../app/code/export/exporters'
import { Frame, Movie } from '../../app/code/model/movie'
import type { Actor } from '../../app/code/model/records'
import { initStage } from '../../app/code/paint/engine'
import '../../app/code/stickers/catalog'
import type { Measure } from '../measure'

const CAST = ['fox', 'cat', 'dog', 'bear', 'lion', 'wolf', 'mouse', 'sheep', 'crow', 'hare']
const DANCES = ['bounce', 'sway', 'walk', 'spin', 'wave']

/** A flipbook on a painted background, with actors that go to and fro and dance. */
function film(seconds: number, actors: number) {
  const movie = new Movie()
  const { ctx } = makeCanvas(W, H, { willReadFrequently: true })
  const sky = ctx.createLinearGradient(0, 0, 0, H)
  sky.addColorStop(0, '#3fb8ff')
  sky.addColorStop(1, '#ffe7d1')
  ctx.fillStyle = sky
  ctx.fillRect(0, 0, W, H)
  movie.backdropOf(movie.frames[0])!.capture(ctx)

  movie.frames = Array.from({ length: 8 }, () => {
    const frame = new Frame(movie.frames[0].bgId)
    ctx.clearRect(0, 0, W, H)
    for (let i = 0; i < 40; i++) {
      ctx.fillStyle = `hsl(${rand(360)} 80% 60%)`
      ctx.beginPath()
      ctx.arc(rand(W), rand(H), rand(5, 40), 0, TAU)
      ctx.fill()
    }
    frame.cel.capture(ctx)
    return frame
  })
  movie.actors = Array.from({ length: actors }, (_, i): Actor => {
    const pose = { s: 0.5, r: 0, f: i % 2 > 0 }
    const [x, y] = [150 + ((i * 137) % 980), 250 + ((i * 71) % 320)]
    return {
      id: `a${i}`,
      kind: 'toon',
      ref: CAST[i % CAST.length],
      x,
      y,
      scale: 0.5,
      rot: 0,
      flip: false,
      dance: DANCES[i % DANCES.length],
      look: '',
      glide: true,
      track: [0, seconds / 2, seconds].map((t, at) => ({ t, x: x + (at % 2) * 200, y, ...pose })),
    }
  })
  return movie
}

function addSong(movie: Movie, seconds: number) {
  const song = new AudioBuffer({ length: 48000 * 8, sampleRate: 48000, numberOfChannels: 2 })
  for (const channel of [0, 1]) {
    const samples = song.getChannelData(channel)
    for (let i = 0; i < samples.length; i++) samples[i] = Math.sin(i / 20) * Math.sin(i / 9000) * 0.3
  }
  setBuffer('file:song', song)
  const clip = { track: 'music', kind: 'file', ref: 'song', name: '', dur: seconds, loop: true } as const
  movie.clips = [makeClip(clip)]
}

/** How many times faster than it plays a film is made. The first one loads the encoders. */
async function speed(movie: Movie) {
  const warm = film(0.5, 2)
  addSong(warm, 0.5)
  await exportVideo(warm, () => {})
  const start = performance.now()
  await exportVideo(movie, () => {})
  return (movie.duration * 1000) / (performance.now() - start)
}

export default [
  {
    name: 'film with 20 moving actors and sound, times real time',
    target: 2,
    unit: '×',
    atLeast: true,
    run: () => {
      initAudio()
      const movie = film(20, 20)
      addSong(movie, 20)
      return speed(movie)
    },
  },
  {
    name: 'film in which the picture stays the same, times real time',
    target: 8,
    unit: '×',
    atLeast: true,
    run: () => {
      initAudio()
      const movie = film(1, 0)
      movie.frames.length = 1
      addSong(movie, 40)
      return speed(movie)
    },
  },
  {
    name: 'GIF of 200 pictures',
    target: 6000,
    run: async () => {
      const movie = film(20, 5)
      await exportGif(film(1, 1), () => {})
      const start = performance.now()
      await exportGif(movie, () => {})
      return performance.now() - start
    },
  },
  {
    name: 'playing frame with 80 actors, 95th percentile',
    target: 8,
    run: async () => {
      initAudio()
      initStage(document.body)
      initPlayer()
      initActors()
      Object.assign(state, { movie: film(10, 80), frameIndex: 0, time: 0 })
      const times: number[] = []
      // The player's tick announces the time; the actors are drawn in a callback that follows it.
      const real = globalThis.requestAnimationFrame
      let spent = 0
      globalThis.requestAnimationFrame = fn =>
        real(now => {
          const start = performance.now()
          fn(now)
          spent += performance.now() - start
        })
      const off = on('time', () => {
        times.push(spent)
        spent = 0
      })
      play()
      await new Promise(done => setTimeout(done, 5000))
      stop()
      off()
      globalThis.requestAnimationFrame = real
      return times.slice(10).sort((a, b) => a - b)[Math.floor((times.length - 10) * 0.95)]
    },
  },
] satisfies Measure[]
