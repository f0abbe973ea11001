// What sounds are made of, for tests: their samples, on one channel.

export const RATE = 48000

export async function hear(seconds: number, schedule: (ctx: OfflineAudioContext) => void) {
  const ctx = new OfflineAudioContext(1, Math.ceil(seconds * RATE), RATE)
  schedule(ctx)
  return (await ctx.startRendering()).getChannelData(0)
}

export const loudest = (x: Float32Array) => x.reduce((most, v) => Math.max(most, Math.abs(v)), 0)
