import { createElement } from 'react'
import { TextInput } from 'react-native'
import type { NativeFieldProps } from './field.types'

/** react-native-web uses an older prop for the return key, and multiline inputs need a key listener. */
const BrowserField = ({ submitBehavior: wanted, ...props }: NativeFieldProps) => {
  const submitBehavior = wanted ?? (props.multiline || hasSoftKeyboard() ? undefined : 'submit')
  return createElement(TextInput, {
    ...props,
    ...(submitBehavior && {
      blurOnSubmit: submitBehavior === 'blurAndSubmit',
      onSubmitEditing: props.onSubmitEditing ?? (() => {}),
    }),
  })
}

/** The return key hides it by leaving the field. */
const hasSoftKeyboard = () => Boolean(window.matchMedia?.('(pointer: coarse)').matches)

export const useNativeField = () => BrowserField
