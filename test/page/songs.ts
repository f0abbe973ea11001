// Songs of any length in small files.

/** An MP3 file of silence: frames of MPEG-2 layer III at 16 kHz and 8 kbit/s, each 36 bytes and 36 ms long. */
export function silentSong(seconds: number, channels: 1 | 2 = 2): Uint8Array {
  const file = new Uint8Array(36 * Math.ceil(seconds / 0.036))
  const header = [0xff, 0xf3, 0x18, channels === 1 ? 0xc0 : 0]
  for (let at = 0; at < file.length; at += 36) file.set(header, at)
  return file
}
