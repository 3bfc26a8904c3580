import { useEffect, useState } from 'react'
import { Image } from 'react-native'

/** Undefined until the size is known, and after a failure. */
export type ImageSize = { width?: number; height?: number; aspectRatio?: number }

export const sizeWithRatio = (width: number, height: number): ImageSize => ({
  width,
  height,
  aspectRatio: width / height,
})

/** The pixel size of the picture at a URL. */
export const useImageSize = (uri?: string) => {
  const [size, setSize] = useState<ImageSize>({})

  useEffect(() => {
    let isCurrent = true
    const show = (next: ImageSize) => isCurrent && setSize(next)
    if (uri) {
      Image.getSize(
        uri,
        (width, height) => show(sizeWithRatio(width, height)),
        () => show({}),
      )
    } else show({})
    return () => {
      isCurrent = false
    }
  }, [uri])

  return size
}
