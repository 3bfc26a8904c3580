import { htmlElement } from 'app/platform/html-element'
import { StyleSheet } from 'react-native'
import { convertSource } from './convert-source'
import type { PhotoProps } from './photo.types'

/** A plain `img` element: the component for all kinds of pictures costs a list row more than all else in it. */
export const Photo = ({ source, optimizationParams, resizeMode = 'cover', style }: PhotoProps) => {
  const { uri } = convertSource(source, undefined, optimizationParams)
  return htmlElement('img', {
    key: uri, // a recycled row must not flash the picture of its previous item
    src: uri,
    alt: '',
    decoding: 'async',
    draggable: false,
    onError: hide,
    style: [styles[resizeMode], style],
  })
}

/** Browsers draw a torn picture over what stands behind. */
const hide = ({ currentTarget }: { currentTarget: HTMLElement }) => {
  currentTarget.style.visibility = 'hidden'
}

const styles = StyleSheet.create({
  cover: { objectFit: 'cover' } as object,
  contain: { objectFit: 'contain' } as object,
})
