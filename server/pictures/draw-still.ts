import sharp from 'sharp'

/** Re-encodes a picture in its own format; of an animation, only the first frame. Throws if it can't be decoded. */
export async function drawStill(file: File) {
  const bytes = Buffer.from(await file.arrayBuffer())
  const picture = sharp(bytes, { failOn: 'none' }).autoOrient().jpeg({ quality: 90, force: false })
  return new File([new Uint8Array(await picture.toBuffer())], file.name, { type: file.type })
}
