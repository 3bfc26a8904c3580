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

/** Crops a picture into a new JPEG. */
export async function cropPicture(
  path: string,
  part: PicturePart,
  size: { width: number; height: number },
): Promise<PickedMedia> {
  const cropped = await ImageManipulator.manipulate(path).crop(part).resize(size).renderAsync()
  const { uri, base64 = '' } = await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 0.9, base64: true })
  return { path: uri, mime: 'image/jpeg', ...size, size: Math.floor((base64.length * 3) / 4) }
}

/** Cameras take up to 200 megapixels: no screen shows them, and the server refuses them. */
const largest = { maxWidth: 4096, maxHeight: 4096 }

/** A copy of the picture alone, without what the camera noted in the file. */
export async function redrawPicture(path: string) {
  const drawn = await ImageManipulator.manipulate(path, largest).renderAsync()
  return (await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri
}
