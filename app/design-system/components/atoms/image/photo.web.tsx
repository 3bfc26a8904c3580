import { htmlElement } from 'app/platform/views/html-element.web'
import { StyleSheet } from 'react-native'
import { convertSource } from './convert-source'
import type { PhotoProps } from './photo.types'
import { tryAgain } from './try-again'

/** A plain `img` element: `Image` would cost a list row more than everything else in it. */
export const Photo = ({
  source,
  optimizationParams,
  resizeMode = 'cover',
  accessibilityLabel = '',
  style,
}: PhotoProps) => {
  const { address, load } = pictureOf(source, optimizationParams)
  return htmlElement('img', {
    key: address, // a recycled row must not flash the picture of its previous item
    ref: load,
    alt: accessibilityLabel,
    decoding: 'async',
    draggable: false,
    style: [styles[resizeMode], style],
  })
}

interface Picture {
  address: string
  load: (element: HTMLImageElement | null) => (() => void) | undefined
}

const pictures = new Map<string, Picture>()

/** Cached, because lists repeat the same faces. Sets `src` itself: React does it twice, with a look-up each time. */
function pictureOf(source: PhotoProps['source'], size: PhotoProps['optimizationParams']): Picture {
  const { uri } = typeof source === 'object' ? source : { uri: source }
  const key = `${uri} ${size.width} ${size.height}`
  const known = pictures.get(key)
  if (known) return known
  const address = convertSource(source, undefined, size).uri || NOTHING
  const picture: Picture = {
    address,
    load(element) {
      if (!element) return
      let forget = () => {}
      element.onerror = () => {
        element.src = NOTHING
        forget = tryAgain(() => {
          element.src = address
        })
      }
      element.src = address
      return () => forget()
    },
  }
  pictures.set(key, picture)
  return picture
}

/** A transparent pixel for missing or failed pictures: browsers would draw an icon or a border over what is behind. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw=='

const styles = StyleSheet.create({
  cover: { objectFit: 'cover' } as object,
  contain: { objectFit: 'contain' } as object,
})
