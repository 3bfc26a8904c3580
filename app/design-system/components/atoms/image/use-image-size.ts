import { getPictureSize } from 'app/platform/media/picture-size'
import { useEffect, useState } from 'react'
import { tryAgain } from './try-again'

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
    let forget = () => {}
    const measure = async () => {
      const found = uri && (await getPictureSize(uri))
      if (!isCurrent) return
      setSize(found ? sizeWithRatio(found.width, found.height) : {})
      if (uri && !found) forget = tryAgain(() => void measure())
    }
    void measure()
    return () => {
      isCurrent = false
      forget()
    }
  }, [uri])

  return size
}
