import sharp from 'sharp'

export const PLACE = 'GPS 52.5200 N 13.4050 E'

export const blankPicture = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: 'silver' }, limitInputPixels: false })

/** Stored as 40 by 20, but displayed as 20 by 40. The place is in the metadata, and again after the picture. */
export async function photoWithPlace() {
  const notes = { orientation: 6, exif: { IFD0: { ImageDescription: PLACE } } }
  return Buffer.concat([await blankPicture(40, 20).withMetadata(notes).jpeg().toBuffer(), Buffer.from(PLACE)])
}
