import type { TxKey, TxOptions } from 'app/i18n/translate'
import type { Ref, RefObject } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

export type InputRef = RefObject<TextInput | null>

export type NativeFieldProps = TextInputProps & { ref?: Ref<TextInput> }

export interface KeptText {
  /** A store saves the text, so it neither delays app updates nor makes browsers ask before closing the tab. */
  isTextKept?: boolean
}

export interface PlaceholderTx {
  placeholderTx?: TxKey
  placeholderTxOptions?: TxOptions
}
