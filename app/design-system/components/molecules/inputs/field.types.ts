import type { TxKey, TxOptions } from 'app/i18n/translate'
import type { RefObject } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

export type InputRef = RefObject<TextInput | null>

export type NativeFieldProps = TextInputProps & { ref?: InputRef }

export interface PlaceholderTx {
  placeholderTx?: TxKey
  placeholderTxOptions?: TxOptions
}
