import sharp from 'sharp'

/** The picture drawn anew, of the same kind; of a moving one its first frame. Throws for what can't be drawn. */
export async function drawStill(file: File) {
  const bytes = Buffer.from(await file.arrayBuffer())
  const picture = sharp(bytes, { failOn: 'none' }).autoOrient().jpeg({ quality: 90, force: false })
  return new File([new Uint8Array(await picture.toBuffer())], file.name, { type: file.type })
}
