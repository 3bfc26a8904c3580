import { createElement } from 'react'
import { TextInput } from 'react-native'
import type { NativeFieldProps } from './field.types'

/** Here the choice of what Enter does has its old name, and in a field of several lines it needs a listener. */
const BrowserField = ({ submitBehavior, ...props }: NativeFieldProps) =>
  createElement(TextInput, {
    ...props,
    ...(submitBehavior && {
      blurOnSubmit: submitBehavior === 'blurAndSubmit',
      onSubmitEditing: props.onSubmitEditing ?? (() => {}),
    }),
  })

export const useNativeField = () => BrowserField
