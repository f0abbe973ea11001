// gifenc comes without types; these are the parts that we use.
declare module 'gifenc' {
  interface FrameOptions {
    /** The file's first frame, which also describes the picture. */
    first?: boolean
    palette?: number[][]
    /** In milliseconds, stored in whole hundredths of a second. */
    delay?: number
    dispose?: number
    transparent?: boolean
    transparentIndex?: number
  }

  interface Encoder {
    writeHeader(): void
    writeFrame(index: Uint8Array, width: number, height: number, options?: FrameOptions): void
    bytes(): Uint8Array
  }

  export function GIFEncoder(options?: { auto?: boolean }): Encoder

  /** The colours that suit the RGBA pixels best, `maxColors` of them or fewer. */
  export function quantize(rgba: Uint8Array | Uint8ClampedArray, maxColors: number): number[][]
}
