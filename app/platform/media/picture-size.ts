import { Image } from 'react-native'

interface Size {
  width: number
  height: number
}

/** Returns the size in pixels of the picture at an address; undefined if it can't be loaded. */
export const getPictureSize = (uri: string) =>
  new Promise<Size | undefined>((resolve) => {
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => resolve(undefined),
    )
  })
