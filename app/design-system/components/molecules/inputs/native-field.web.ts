import { createElement } from 'react'
import { TextInput } from 'react-native'
import type { NativeFieldProps } from './field.types'

/** react-native-web uses an older prop for the return key, and multiline inputs need a key listener. */
const BrowserField = ({ submitBehavior, ...props }: NativeFieldProps) =>
  createElement(TextInput, {
    ...props,
    ...(submitBehavior && {
      blurOnSubmit: submitBehavior === 'blurAndSubmit',
      onSubmitEditing: props.onSubmitEditing ?? (() => {}),
    }),
  })

export const useNativeField = () => BrowserField
