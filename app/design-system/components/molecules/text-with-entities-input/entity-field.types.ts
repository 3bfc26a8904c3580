import type { TextStyle } from 'react-native'
import type { TextWithEntitiesProps } from '../../atoms/text-with-entities'
import type { KeptText, NativeFieldProps } from '../inputs/field.types'

export type EntityFieldProps = Omit<NativeFieldProps, 'style' | 'onScroll'> &
  KeptText & {
    value: string
    content: TextWithEntitiesProps
    style: TextStyle
    /** The text's scroll offset within the field. */
    scrolled: number
    onScroll: (offset: number) => void
  }
