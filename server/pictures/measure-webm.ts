/** The elements that lead to the size of the picture: segment, tracks, track entry, video. */
const holders = [0x18538067, 0x1654ae6b, 0xae, 0xe0]
const PIXEL_WIDTH = 0xb0
const PIXEL_HEIGHT = 0xba

/** A limit for broken files: the size is near the start. */
const MOST_ELEMENTS = 10_000

/** The length of a variable-length integer, which its first byte encodes. */
const lengthAt = (bytes: Buffer, at: number) => Math.clz32(bytes.readUInt8(at)) - 23

/** A WebM video is a tree of elements: id, length, content. */
export function measureWebM(bytes: Buffer) {
  const size = { width: 0, height: 0 }
  let at = 0
  for (let elements = 0; !(size.width && size.height); elements++) {
    if (elements > MOST_ELEMENTS) throw new Error('No size')
    const idLength = lengthAt(bytes, at)
    const id = bytes.readUIntBE(at, Math.min(idLength, 4))
    at += idLength
    const length = lengthAt(bytes, at)
    const content = at + length
    if (holders.includes(id)) {
      at = content
      continue
    }
    const end = content + (Number(bytes.readBigUInt64BE(at) >> BigInt(64 - 8 * length)) - 2 ** (7 * length))
    if (end <= at) throw new Error('Not a WebM video') // a broken length could lead backwards, into an endless loop
    if (id === PIXEL_WIDTH) size.width = bytes.readUIntBE(content, end - content)
    if (id === PIXEL_HEIGHT) size.height = bytes.readUIntBE(content, end - content)
    at = end
  }
  return size
}
