import { htmlElement } from 'app/platform/html-element'
import { StyleSheet } from 'react-native'
import { convertSource } from './convert-source'
import type { PhotoProps } from './photo.types'

/** A plain `img` element: the component for all kinds of pictures costs a list row more than all else in it. */
export const Photo = ({ source, optimizationParams, resizeMode = 'cover', style }: PhotoProps) => {
  const { uri } = convertSource(source, undefined, optimizationParams)
  return htmlElement('img', {
    key: uri, // a recycled row must not flash the picture of its previous item
    src: uri || NOTHING,
    alt: '',
    decoding: 'async',
    draggable: false,
    onError: clear,
    style: [styles[resizeMode], style],
  })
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
