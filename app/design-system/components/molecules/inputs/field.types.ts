import type { TxKey, TxOptions } from 'app/i18n/translate'
import type { Ref, RefObject } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

export type InputRef = RefObject<TextInput | null>

export type NativeFieldProps = TextInputProps & { ref?: Ref<TextInput> }

export interface KeptText {
  /** A store saves the text: updates don't wait for it, and browsers close the tab without a question. */
  isTextKept?: boolean
}

export interface PlaceholderTx {
  placeholderTx?: TxKey
  placeholderTxOptions?: TxOptions
}
