import {
  type ImageLoadOptions,
  type ImageManipulatorContext,
  ImageManipulator as Module,
  SaveFormat,
} from 'expo-image-manipulator'
import type { PickedMedia } from './image-picker'

/** The package's web types mistake the module for its class. */
const ImageManipulator = Module as unknown as {
  manipulate(path: string, options?: ImageLoadOptions): ImageManipulatorContext
}

/** In pixels of the original picture. */
export interface PicturePart {
  originX: number
  originY: number
  width: number
  height: number
}

/** Cameras take up to 200 megapixels: no screen shows them, the server refuses them, and phones run out of memory. */
const largest = { maxWidth: 4096, maxHeight: 4096 }

/** The same part of the picture as it is loaded. */
function partOfLoaded({ width, height }: PickedMedia, part: PicturePart): PicturePart {
  const scale = Math.min(1, largest.maxWidth / width, largest.maxHeight / height)
  if (scale === 1) return part
  return {
    originX: Math.floor(part.originX * scale),
    originY: Math.floor(part.originY * scale),
    // Phones round: it may be a pixel smaller, and a part beyond its edge is an error.
    width: Math.floor(part.width * scale) - 1,
    height: Math.floor(part.height * scale) - 1,
  }
}

/** Crops a picture into a new JPEG. */
export async function cropPicture(
  picture: PickedMedia,
  part: PicturePart,
  size: { width: number; height: number },
): Promise<PickedMedia> {
  const loaded = ImageManipulator.manipulate(picture.path, largest)
  const cropped = await loaded.crop(partOfLoaded(picture, part)).resize(size).renderAsync()
  const { uri, base64 = '' } = await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 0.9, base64: true })
  return { path: uri, mime: 'image/jpeg', ...size, size: Math.floor((base64.length * 3) / 4) }
}

/** A copy of the picture alone, without what the camera noted in the file. */
export async function redrawPicture(path: string) {
  const drawn = await ImageManipulator.manipulate(path, largest).renderAsync()
  return (await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri
}
