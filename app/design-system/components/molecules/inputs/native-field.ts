import type { ComponentType } from 'react'
import { useSheetField } from '../bottom-sheet/in-sheet'
import type { NativeFieldProps } from './field.types'

export const useNativeField = () => useSheetField() as ComponentType<NativeFieldProps>
