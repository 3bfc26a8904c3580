import sharp from 'sharp'
import { measureWebM } from './measure-webm'

interface Size {
  width: number
  height: number
}

/** The displayed size of a picture or video in pixels, read without decoding. Null for unreadable files. */
export async function measure(file: Blob): Promise<Size | null> {
  const bytes = Buffer.from(await file.arrayBuffer())
  try {
    if (file.type === 'video/webm') return measureWebM(bytes)
    if (file.type.startsWith('video/')) return measureVideo(bytes)
    const { autoOrient: size } = await sharp(bytes, { limitInputPixels: false }).metadata()
    if (file.type !== 'image/gif') return size
    // Browsers allocate the canvas that the file claims; sharp ignores a claim that seems too large.
    return { width: Math.max(size.width, bytes.readUInt16LE(6)), height: Math.max(size.height, bytes.readUInt16LE(8)) }
  } catch {
    return null
  }
}

/** The number of frames in a readable picture. Every device that shows it decodes them all. */
export async function countFrames(file: Blob) {
  const bytes = Buffer.from(await file.arrayBuffer())
  if (file.type !== 'image/png') return (await sharp(bytes, { limitInputPixels: false }).metadata()).pages ?? 1
  let frames = 0
  for (let at = bytes.indexOf('fcTL'); at > 0; at = bytes.indexOf('fcTL', at + 4)) frames++
  return Math.max(1, frames)
}

/** More than any video has. */
const MOST_TRACKS = 1000

/** The "tkhd" box of each track ends with a matrix and the size, as fixed-point numbers. Sound has no size. */
function measureVideo(bytes: Buffer): Size | null {
  let at = bytes.indexOf('tkhd')
  for (let track = 0; track < MOST_TRACKS && at > 3; track++, at = bytes.indexOf('tkhd', at + 4)) {
    const end = at - 4 + bytes.readUInt32BE(at - 4)
    if (end > bytes.length || end < at + 60) continue
    const [width, height] = [bytes.readUInt16BE(end - 8), bytes.readUInt16BE(end - 4)]
    const isUpright = bytes.readInt32BE(end - 44) !== 0 // phones film sideways and say so in the matrix
    if (width && height) return isUpright ? { width, height } : { width: height, height: width }
  }
  return null
}
