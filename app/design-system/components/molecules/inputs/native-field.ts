import { BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet'
import type { ComponentType } from 'react'
import { TextInput } from 'react-native'
import type { NativeFieldProps } from './field.types'

/** A sheet makes room for the keyboard only when its own kind of field has the focus. */
export const useNativeField = () =>
  (useBottomSheetInternal(true) ? BottomSheetTextInput : TextInput) as ComponentType<NativeFieldProps>
