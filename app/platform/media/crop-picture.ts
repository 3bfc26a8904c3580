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

/** The same part in pixels of the loaded picture, which may be scaled down. */
function partOfLoaded({ width, height }: PickedMedia, part: PicturePart): PicturePart {
  const scale = Math.min(1, largest.maxWidth / width, largest.maxHeight / height)
  if (scale === 1) return part
  return {
    originX: Math.floor(part.originX * scale),
    originY: Math.floor(part.originY * scale),
    // Phones round the size: the loaded picture may be a pixel smaller, and cropping beyond its edge fails.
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

/** Re-encodes a picture, which drops the camera's metadata. */
export async function redrawPicture(path: string) {
  const drawn = await ImageManipulator.manipulate(path, largest).renderAsync()
  return (await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri
}
