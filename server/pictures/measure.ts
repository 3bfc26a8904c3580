import sharp from 'sharp'
import { measureWebM } from './measure-webm'

interface Size {
  width: number
  height: number
}

/** The size of a picture or a video in pixels, as it is shown; null for what can't be read. Nothing is decoded. */
export async function measure(file: Blob): Promise<Size | null> {
  const bytes = Buffer.from(await file.arrayBuffer())
  try {
    if (file.type === 'video/webm') return measureWebM(bytes)
    if (file.type.startsWith('video/')) return measureVideo(bytes)
    return (await sharp(bytes, { limitInputPixels: false }).metadata()).autoOrient
  } catch {
    return null
  }
}

/** The "tkhd" box of each track ends with a matrix and the size, as fixed-point numbers. Sound has no size. */
function measureVideo(bytes: Buffer): Size | null {
  for (let at = bytes.indexOf('tkhd'); at > 3; at = bytes.indexOf('tkhd', at + 4)) {
    const end = at - 4 + bytes.readUInt32BE(at - 4)
    if (end > bytes.length || end < at + 60) continue
    const [width, height] = [bytes.readUInt16BE(end - 8), bytes.readUInt16BE(end - 4)]
    const isUpright = bytes.readInt32BE(end - 44) !== 0 // phones film sideways and say so in the matrix
    if (width && height) return isUpright ? { width, height } : { width: height, height: width }
  }
  return null
}
