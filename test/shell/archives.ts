// Makes ZIP archives as other tools make them, and as somebody makes them who means harm.
import { crc32, deflateRawSync } from 'node:zlib'

export interface Piece {
  name: string
  data: string | Buffer
  deflate?: boolean
  /** What the archive says of the size, when that isn't true. */
  claims?: number
}

export function makeArchive(pieces: Piece[]): Buffer {
  const files: Buffer[] = []
  const directory: Buffer[] = []
  let offset = 0
  for (const { name, data, deflate = false, claims } of pieces) {
    const plain = Buffer.from(data)
    const packed = deflate ? deflateRawSync(plain) : plain
    const fields = Buffer.alloc(26)
    fields.writeUInt16LE(20, 0)
    fields.writeUInt16LE(deflate ? 8 : 0, 4)
    fields.writeUInt32LE(crc32(plain), 10)
    fields.writeUInt32LE(packed.length, 14)
    fields.writeUInt32LE(claims ?? plain.length, 18)
    fields.writeUInt16LE(Buffer.byteLength(name), 22)
    const extra = Buffer.from([0x55, 0x54, 1, 0, 0])
    fields.writeUInt16LE(extra.length, 24)
    const file = Buffer.concat([Buffer.from('PK\x03\x04'), fields, Buffer.from(name), extra, packed])

    const tail = Buffer.alloc(14)
    tail.writeUInt32LE(offset, 10)
    // Only the local header has the extra field.
    const head = Buffer.from(fields)
    head.writeUInt16LE(0, 24)
    directory.push(Buffer.from('PK\x01\x02\x14\x00'), head, tail, Buffer.from(name))
    files.push(file)
    offset += file.length
  }
  const list = Buffer.concat(directory)
  const end = Buffer.alloc(18)
  end.writeUInt16LE(pieces.length, 4)
  end.writeUInt16LE(pieces.length, 6)
  end.writeUInt32LE(list.length, 8)
  end.writeUInt32LE(offset, 12)
  end.writeUInt16LE(5, 16)
  return Buffer.concat([...files, list, Buffer.from('PK\x05\x06'), end, Buffer.from('hello')])
}
