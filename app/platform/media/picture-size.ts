import { Image } from 'react-native'

interface Size {
  width: number
  height: number
}

/** Of the picture at an address, in pixels. Undefined if there is none. */
export const getPictureSize = (uri: string) =>
  new Promise<Size | undefined>((resolve) => {
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => resolve(undefined),
    )
  })
