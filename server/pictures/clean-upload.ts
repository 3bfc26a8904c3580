import { stripPicture } from 'app/utils/strip-picture'
import { blankVideoNotes } from 'app/utils/video-notes'
import sharp from 'sharp'
import { stripJpeg } from './strip-jpeg'

async function cleanVideo(bytes: Buffer<ArrayBuffer>) {
  const notes = await blankVideoNotes((at, length) => bytes.subarray(at, at + length), bytes.length)
  for (const { at, bytes: blank } of notes) bytes.set(blank, at)
  return bytes
}

/** Some phones record QuickTime files. HEIF photos use the same container, so their brands are excluded. */
function videoType(bytes: Buffer) {
  if (bytes.readUInt32BE() === 0x1a45dfa3) return 'video/webm'
  const [box, brand] = [bytes.toString('latin1', 4, 8), bytes.toString('latin1', 8, 12)]
  if (box !== 'ftyp' || /^(hei|hev|mif1|msf1|avi)/.test(brand)) return
  return brand === 'qt  ' ? 'video/quicktime' : 'video/mp4'
}

/** Detected by the file's first bytes. */
export async function isVideo(file: File) {
  const head = Buffer.from(await file.slice(0, 12).arrayBuffer())
  return head.length === 12 && Boolean(videoType(head))
}

/**
 * Detects pictures and videos by their content, whatever the file is called, and removes metadata such as the location.
 * Undefined for all other files, and for broken ones.
 */
export async function cleanUpload(file: File) {
  const bytes = Buffer.from(await file.arrayBuffer())
  try {
    const picture = stripPicture(bytes)
    if (picture) return new File([picture.bytes], file.name, { type: picture.type })
    if (bytes.readUInt16BE() === 0xffd8) {
      const { orientation } = await sharp(bytes, { limitInputPixels: false }).metadata()
      return new File([stripJpeg(bytes, orientation)], file.name, { type: 'image/jpeg' })
    }
    const type = videoType(bytes)
    return type && new File([await cleanVideo(bytes)], file.name, { type })
  } catch {
    return undefined
  }
}
