import type { TxKey, TxOptions } from 'app/i18n/translate'
import type { Ref, RefObject } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

export type InputRef = RefObject<TextInput | null>

export type NativeFieldProps = TextInputProps & { ref?: Ref<TextInput> }

export interface PlaceholderTx {
  placeholderTx?: TxKey
  placeholderTxOptions?: TxOptions
}
