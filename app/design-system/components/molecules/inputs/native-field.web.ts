import type { ComponentType } from 'react'
import { TextInput } from 'react-native'
import type { NativeFieldProps } from './field.types'

export const useNativeField = () => TextInput as ComponentType<NativeFieldProps>
