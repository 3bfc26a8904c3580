import { htmlElement } from 'app/platform/html-element'
import { StyleSheet } from 'react-native'
import { convertSource } from './convert-source'
import type { PhotoProps } from './photo.types'

/** A plain `img` element: the component for all kinds of pictures costs a list row more than all else in it. */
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
    onError: clear,
    style: [styles[resizeMode], style],
  })
}

interface Picture {
  address: string
  load: (element: HTMLImageElement | null) => void
}

const pictures = new Map<string, Picture>()

/** The same faces stand in many rows. React would set `src` twice, and browsers look the picture up each time. */
function pictureOf(source: PhotoProps['source'], size: PhotoProps['optimizationParams']): Picture {
  const { uri } = typeof source === 'object' ? source : { uri: source }
  const key = `${uri} ${size.width} ${size.height}`
  const known = pictures.get(key)
  if (known) return known
  const address = convertSource(source, undefined, size).uri || NOTHING
  const picture: Picture = {
    address,
    load(element) {
      if (element) element.src = address
    },
  }
  pictures.set(key, picture)
  return picture
}

/** Browsers draw a torn picture, or a frame, over what stands behind. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw=='

const clear = ({ currentTarget: picture }: { currentTarget: HTMLImageElement }) => {
  const { src } = picture
  picture.src = NOTHING
  if (navigator.onLine) return
  const retry = () => {
    if (picture.isConnected) picture.src = src
  }
  window.addEventListener('online', retry, { once: true })
}

const styles = StyleSheet.create({
  cover: { objectFit: 'cover' } as object,
  contain: { objectFit: 'contain' } as object,
})
