/** Returns the parts of a picture file to keep, in order. */
type Strip = (bytes: Uint8Array, view: DataView) => Uint8Array[]

function joinBytes(pieces: Uint8Array[]) {
  const joined = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0))
  let at = 0
  for (const piece of pieces) {
    joined.set(piece, at)
    at += piece.length
  }
  return joined
}

const nameAt = (bytes: Uint8Array, at: number, length = 4) => String.fromCharCode(...bytes.subarray(at, at + length))

/**
 * PNG chunks have a length, name, content and checksum. A capital first letter marks the essential ones; the others
 * kept here affect how the picture looks.
 */
const stripPng: Strip = (bytes, view) => {
  const kept = [bytes.subarray(0, 8)]
  for (let at = 8, name = ''; name !== 'IEND'; ) {
    const end = at + 12 + view.getUint32(at)
    name = nameAt(bytes, at + 4)
    if (/^([A-Z]|acTL|fcTL|fdAT|tRNS|gAMA|cHRM|sRGB|iCCP|cICP|sBIT|pHYs)/.test(name)) kept.push(bytes.subarray(at, end))
    at = end
  }
  return kept
}

/** WebP chunks have a name, length and content, padded to an even length. */
const stripWebP: Strip = (bytes, view) => {
  const head = bytes.slice(0, 12)
  const kept = [head]
  for (let at = 12; at < bytes.length; ) {
    const end = at + 8 + view.getUint32(at + 4, true) + (view.getUint32(at + 4, true) % 2)
    const name = nameAt(bytes, at)
    const chunk = bytes.slice(at, end)
    if (name === 'VP8X') chunk[8] = (chunk[8] ?? 0) & ~0b1100 // no longer says that metadata follows
    if (/^(VP8.|ALPH|ANIM|ANMF|ICCP)$/.test(name)) kept.push(chunk)
    at = end
  }
  const length = kept.reduce((sum, chunk) => sum + chunk.length, -8)
  new DataView(head.buffer).setUint32(4, length, true)
  return kept
}

/** The first byte of a GIF block tells its type. Each ends with a chain of sub-blocks. */
const stripGif: Strip = (bytes) => {
  const byte = (at: number) => bytes[at] ?? 0
  const colours = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)
  let at = 13 + colours(byte(10))
  const kept = [bytes.subarray(0, at)]
  while (byte(at) === 0x21 || byte(at) === 0x2c) {
    const isImage = byte(at) === 0x2c
    let end = at + (isImage ? 11 + colours(byte(at + 9)) : 2)
    while (byte(end)) end += 1 + byte(end)
    end++
    // Of the extensions, only frame times and the number of repetitions are kept.
    const isRepeat = byte(at + 1) === 0xff && /^(NETSCAPE|ANIMEXTS)/.test(nameAt(bytes, at + 3, 8))
    if (isImage || byte(at + 1) === 0xf9 || isRepeat) kept.push(bytes.subarray(at, end))
    at = end
  }
  return [...kept, Uint8Array.of(0x3b)]
}

const kinds = [
  { type: 'image/png', start: /^\x89PNG/, strip: stripPng },
  { type: 'image/webp', start: /^RIFF.{4}WEBP/s, strip: stripWebP },
  { type: 'image/gif', start: /^GIF8/, strip: stripGif },
]

/**
 * Removes metadata from a picture, such as where it was taken, without loss of quality or animation. Undefined for
 * other file formats. Throws for broken files.
 */
export function stripPicture(bytes: Uint8Array) {
  const kind = kinds.find(({ start }) => start.test(nameAt(bytes, 0, 12)))
  if (!kind) return
  const pieces = kind.strip(bytes, new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength))
  return { type: kind.type, bytes: joinBytes(pieces) }
}

/** In bytes. The server refuses larger pictures, since everybody who comes across one downloads it whole. */
export const LARGEST_PICTURE = 15 * 1024 * 1024

/**
 * `stripPicture` for uploads. Also undefined for still PNGs that the server would refuse, such as screenshots of large
 * screens: re-encoded as JPEGs they take a fraction of the size.
 */
export function stripForUpload(bytes: Uint8Array) {
  const stripped = stripPicture(bytes)
  const isTooLarge = stripped?.type === 'image/png' && stripped.bytes.length > LARGEST_PICTURE
  const isMoving = nameAt(bytes, 0, 4096).includes('acTL')
  return isTooLarge && !isMoving ? undefined : stripped
}
